/*
 * Pairs two lock conditions with the evaluators that answer them from TemporaryEventsModule.
 * Nothing is stored here, so each check sees the schedules as they are at that moment.
 */
namespace Data.Locks;

/// <summary>Open while the current event of some schedule is of that type, its rest included.</summary>
public sealed class ByCurrentTemporaryEventTypeLock : Lock
{
    public TemporaryEventType CurrentTemporaryEventType { get; init; }
}

public sealed class ByTemporaryEventEverStartedLock : Lock;

sealed class ByCurrentTemporaryEventTypeLockEvaluator(TemporaryEventsModule schedules) : LockEvaluator<ByCurrentTemporaryEventTypeLock>
{
    protected override bool IsOpen(ByCurrentTemporaryEventTypeLock condition)
    {
        // Schedules run side by side, so one match in any of them is enough; those without a
        // current event are passed over.
        for (int i = 0; i < schedules.ScheduleCount; i++)
            if (schedules.TryGetCurrentEvent(i, out var current) && current.TemporaryEventType == condition.CurrentTemporaryEventType)
                return true;
        return false;
    }
}

sealed class ByTemporaryEventEverStartedLockEvaluator(TemporaryEventsModule schedules) : LockEvaluator<ByTemporaryEventEverStartedLock>
{
    /// <summary>
    /// True as soon as one saved record has its period start set, whatever its event.
    /// </summary>
    protected override bool IsOpen(ByTemporaryEventEverStartedLock condition) => schedules.WasTemporaryEventsEverStarted();
}
