namespace Data.Inventory;

/// <summary>The turrets from which one is chosen when a battle starts.</summary>
public sealed class ExtraItemTurretConfig : Definition, IDefinitionSingle
{
    public Lock? OpenLock { get; init; }
    public IReadOnlyList<TurretData> TurretsData { get; init; } = [];
}

/// <summary>A turret as the choice shows it.</summary>
public sealed class TurretData : Definition
{
    [Names(Asset.Picture)] public required string Icon { get; init; }
    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";
}
