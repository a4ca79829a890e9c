namespace Data.Episodes;

/// <summary>How a stage's chest looks: small on a track, whole, and in two halves for its opening.</summary>
public sealed class ChestViewSettings
{
    [Names(Asset.Picture)] public required string ProgressBarIcon { get; init; }
    [Names(Asset.Picture)] public required string ChestIcon { get; init; }
    [Names(Asset.Picture)] public required string ChestTop { get; init; }
    [Names(Asset.Picture)] public required string ChestBottom { get; init; }

    /// <summary>The colour of its light, from common (0) upwards.</summary>
    public int Rarity { get; init; }
}

/// <summary>The chests of the stages in their order; after the last they begin again.</summary>
public sealed class GlobalChestViewSettings : Definition, IDefinitionSingle
{
    public required IReadOnlyList<ChestViewSettings> DefaultChestViewSettings { get; init; }
    public required IReadOnlyList<ChestViewSettings> SupplyRunChestViewSettings { get; init; }

    protected override void Check(Action<string> fault)
    {
        if (DefaultChestViewSettings.Count == 0 || SupplyRunChestViewSettings.Count == 0) fault("each list needs a chest");
    }
}
