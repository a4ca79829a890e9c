namespace Data.Locks;

/// <summary>Open once the level of that save name was won so often with that many stars.</summary>
public sealed class ByLvlLockCondition : Lock
{
    [LevelName] public required string lvlName { get; init; }
    public int starsCount { get; init; }
    public int lvlPassCount { get; init; } = 1;
}

/// <summary>Open once the episode was started so often.</summary>
public sealed class ByEpisodeStartedCountLock : Lock
{
    [EpisodeId] public required string episodeId { get; init; }
    public int startedCount { get; init; } = 1;
}

/// <summary>Open while the battle started last was of that kind.</summary>
public sealed class ByPrevEpisodeTypeLock : Lock
{
    public EpisodeType PreviousEpisodeType { get; init; }
}

/// <summary>Compares the chests taken in an episode with a number.</summary>
public sealed class ByProgressRewardsClaimedLock : Lock
{
    public required EpisodeConfig EpisodeConfig { get; init; }
    public ComparisonSign ComparisonSign { get; init; }
    public int RewardsCount { get; init; }
}

/// <summary>Compares the defeats in an episode with a number.</summary>
public sealed class ByPlayerDeathOnEpisodeLock : Lock
{
    public enum CompareType { Equal = 0, Great = 1, Less = 2 }

    [EpisodeId] public required string EpisodeId { get; init; }
    public int DeathCount { get; init; }
    public CompareType TypeOfCompare { get; init; }
}
