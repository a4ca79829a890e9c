/*
 * Locks that depend on the clock or on the moment of the player's first start. The lock classes
 * hold only data from the configuration; their evaluators take the current time and the first
 * start from the same ITimeProvider, and compare anew at each call.
 */
namespace Data.Locks;

/// <summary>Open from a moment on, or only until then.</summary>
public sealed class ByCurrentTimeLock : Lock
{
    /// <summary>How Time compares with now.</summary>
    public enum CompareMode { LessOrEqual = 0, Great = 1 }

    /// <summary>
    /// LessOrEqual opens at Time itself and stays open after it; Great is open before Time and
    /// closes at that very moment.
    /// </summary>
    public CompareMode Mode { get; init; }
    public required UDateTime Time { get; init; }
}

/// <summary>Opens some time after the player's first start.</summary>
public sealed class ByTimeFromFirstStartLock : Lock
{
    public required SerializedTime time { get; init; }

    /// <summary>
    /// Falls below zero once the wait is over: first start 10:00, time 2 hours, now 11:30 leaves 30
    /// minutes; at 12:30 it is minus 30.
    /// </summary>
    public TimeSpan TimeLeft(ITimeProvider clock) => clock.GetFirstStartGameTime() + time - clock.GetTime();
}

/// <summary>Open for players who began between two moments.</summary>
public sealed class ByLoadDateRangeLock : Lock
{
    public required UDateTime minDateTime { get; init; }
    public required UDateTime maxDateTime { get; init; }
}

sealed class ByCurrentTimeLockEvaluator(ITimeProvider clock) : LockEvaluator<ByCurrentTimeLock>
{
    protected override bool IsOpen(ByCurrentTimeLock condition) => condition.Mode switch
    {
        ByCurrentTimeLock.CompareMode.LessOrEqual => condition.Time <= clock.GetTime(),
        ByCurrentTimeLock.CompareMode.Great => condition.Time > clock.GetTime(),
        _ => throw new ArgumentOutOfRangeException(null, condition.Mode, null),
    };
}

sealed class ByTimeFromFirstStartLockEvaluator(ITimeProvider clock) : LockEvaluator<ByTimeFromFirstStartLock>
{
    /// <summary>
    /// Strictly less: with exactly zero left the lock is still closed.
    /// </summary>
    protected override bool IsOpen(ByTimeFromFirstStartLock condition) => condition.TimeLeft(clock) < TimeSpan.Zero;
}

sealed class ByLoadDateRangeLockEvaluator(ITimeProvider clock) : LockEvaluator<ByLoadDateRangeLock>
{
    /// <summary>
    /// Both ends belong to the range, and now plays no part, so the answer changes only if the
    /// first start does.
    /// </summary>
    protected override bool IsOpen(ByLoadDateRangeLock condition) =>
        clock.GetFirstStartGameTime() is var first && condition.minDateTime <= first && first <= condition.maxDateTime;
}
