using Data.Locks;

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
    public required string Icon { get; init; }
    public string TitleLocalizationKey => Id + "_title";
    public string DescLocalizationKey => Id + "_desc";
}
