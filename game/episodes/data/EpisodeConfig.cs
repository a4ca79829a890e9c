using Data.Locks;

namespace Data.Episodes;

/// <summary>One playable battle: its levels in order, what it costs, what opens it and what it pays.</summary>
public class EpisodeConfig : Definition
{
    /// <summary>The key of all its saved statistics: never renamed.</summary>
    public required string id { get; init; }
    public int episodeNumber { get; init; }
    public Lock? episodeLock { get; init; }
    public required IReadOnlyList<LevelData> levels { get; init; }

    public Lock? firstStarLock { get; init; }
    public Lock? secondStarLock { get; init; }
    public Lock? thirdStarLock { get; init; }

    public string episodeImage { get; init; } = "";

    /// <summary>Pictures of what the episode unlocks, paired by index with <see cref="rewardsKey"/>.</summary>
    public IReadOnlyList<string> rewardsImages { get; init; } = [];
    public IReadOnlyList<string> rewardsKey { get; init; } = [];

    /// <summary>With fewer enemies alive than this, arrows point to them.</summary>
    public int? enemiesCountToShowTargets { get; init; }

    public string TitleLocalizationKey => Id + "_title";
    public string DescLocalizationKey => Id + "_desc";

    protected override void Check(Action<string> fault)
    {
        if (levels.All(level => level.isBonus)) fault("it needs a level that is no bonus level");
        if (rewardsImages.Count != rewardsKey.Count) fault("rewardsImages and rewardsKey must be equally long");
    }

    /// <summary>One stage of an episode.</summary>
    public sealed class LevelData
    {
        public required string sceneName { get; init; }

        /// <summary>Not counted among the run's levels for progress.</summary>
        public bool isBonus { get; init; }
        public int expReward { get; init; }
        public string? overrideSaveName { get; init; }
        public IReadOnlyList<TransformsToActivate> transformActiveList { get; init; } = [];

        /// <summary>The key of its wins and deaths; levels of the same save name share them.</summary>
        public string GetSaveName() => overrideSaveName ?? sceneName;
    }
}

/// <summary>An object of a level's scene that is there exactly while the lock is open.</summary>
public sealed class TransformsToActivate
{
    public Lock? Lock { get; init; }
    public required string TransformName { get; init; }
}

/// <summary>The episodes of one kind, in the order in which they are shown.</summary>
public sealed class EpisodesSet : Definition
{
    public required IReadOnlyList<EpisodeConfig> levelsOrderConfigs { get; init; }
    public EpisodeType episodeType { get; init; }
}
