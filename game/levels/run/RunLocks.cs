namespace Data.Locks;

/// <summary>Open in runs of at least that difficulty.</summary>
public sealed class ByEpisodeStarsCountLock : Lock
{
    public required int starsCount { get; init; }
}

/// <summary>Open in runs of that kind.</summary>
public sealed class ByEpisodeTypeLock : Lock
{
    public required EpisodeType episodeType { get; init; }
}

/// <summary>Open in the stage that plays this level data; closed where no stage runs.</summary>
public sealed class ByCurrentLevelDataLock : Lock
{
    [Names<BaseLevelData>] public required string LevelDataName { get; init; }
}

sealed class ByEpisodeStarsCountLockEvaluator(Current<BattleRunData> run) : LockEvaluator<ByEpisodeStarsCountLock>
{
    protected override bool IsOpen(ByEpisodeStarsCountLock condition) => run.Value.starsCount >= condition.starsCount;
}

sealed class ByEpisodeTypeLockEvaluator(Current<BattleRunData> run) : LockEvaluator<ByEpisodeTypeLock>
{
    protected override bool IsOpen(ByEpisodeTypeLock condition) => run.Value.episodeType == condition.episodeType;
}

sealed class ByCurrentLevelDataLockEvaluator(Current<Level> level) : LockEvaluator<ByCurrentLevelDataLock>
{
    protected override bool IsOpen(ByCurrentLevelDataLock condition) => level.OrNull?.Data.Label == condition.LevelDataName;
}
