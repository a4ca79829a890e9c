namespace Data.Locks;

/// <summary>Compares the days since the player's group on a board began with `ActiveDayCount`. Closed without a group.</summary>
public sealed class ByGlobalLeaderboardActiveLock : Lock
{
    public string LeaderboardType { get; init; } = "Base";
    public ComparisonSign ComparisonSign { get; init; } = ComparisonSign.MoreOrEqualThen;
    public int ActiveDayCount { get; init; }
}

sealed class ByGlobalLeaderboardActiveLockEvaluator(GlobalLeaderboardsModule boards) : LockEvaluator<ByGlobalLeaderboardActiveLock>
{
    protected override bool IsOpen(ByGlobalLeaderboardActiveLock condition) =>
        boards.TryGetTimePassed(condition.LeaderboardType, out var passed)
            && condition.ComparisonSign.Compare(passed.Days, condition.ActiveDayCount);
}
