namespace Services.Advertisements.Common;

/// <summary>A kind of advertisement that the service can be asked for, by its id. The game's many buttons all share one.</summary>
public sealed class AdPlacement : Definition
{
    /// <summary>A note for those who edit the data.</summary>
    public string description { get; init; } = "";
    public float delayBeforeShow { get; init; }
    public bool preloadOnStart { get; init; }
    public bool loadAfterShow { get; init; }

    public float Delay => delayBeforeShow;
}

public sealed class AdPlacementCollection : IdsCollection<AdPlacement>;

public sealed class AdsSettings : IServiceSettings
{
    public AdPlacementCollection? AdsPlacementCollection { get; init; }

    public IEnumerable<AdPlacement> GetDescriptions() => AdsPlacementCollection?.collection ?? [];
}

public sealed class AdsDelaySettings : IServiceSettings
{
    /// <summary>The least seconds from one showing of a placement to the next.</summary>
    public IdRelations<AdPlacement, float> delayBetweenSettings { get; init; } = [];
}
