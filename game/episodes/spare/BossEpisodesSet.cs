namespace Data.Episodes;

/// <summary>An episode that is about one boss.</summary>
public sealed class BossEpisodeConfig : EpisodeConfig
{
    /// <summary>The little scene that stands for it.</summary>
    [Names(Asset.Shape)] public string? diorama { get; init; }
}

/// <summary>Bosses that belong together, with their countdown. It is loaded and checked; no mode plays one.</summary>
public sealed class BossEpisodesSet : Definition, IDefinitionRoot
{
    public required string setName { get; init; }
    public required string idForAnalytics { get; init; }
    public required IReadOnlyList<BossEpisodeConfig> episodes { get; init; }
    public FinishByTimerData? finishByTimerData { get; init; }
}
