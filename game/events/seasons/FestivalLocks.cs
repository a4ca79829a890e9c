/*
 * Pairs each festival lock, which is plain data, with an evaluator that asks the festival's module
 * whether it is open.
 */
namespace Data.Locks;

public sealed class ByHalloweenEventContinuesLock : Lock;

/// <summary>The winter festival is on, and has been for at least that long.</summary>
public sealed class ChristmasActiveLock : Lock
{
    public SerializedTime TimeFromStart { get; init; }
}

sealed class ByHalloweenEventContinuesLockEvaluator(HalloweenModule halloween) : LockEvaluator<ByHalloweenEventContinuesLock>
{
    protected override bool IsOpen(ByHalloweenEventContinuesLock condition) => halloween.IsOn;
}

sealed class ChristmasActiveLockEvaluator(ChristmasModule christmas, ITimeProvider time) : LockEvaluator<ChristmasActiveLock>
{
    /// <summary>
    /// The wait counts from the current schedule's start, not the season's, and its last moment
    /// passes: a wait of 60 seconds opens at 60.
    /// </summary>
    protected override bool IsOpen(ChristmasActiveLock condition) =>
        christmas.IsChristmasActive && christmas.StartTime + (TimeSpan)condition.TimeFromStart <= time.GetTime();
}
