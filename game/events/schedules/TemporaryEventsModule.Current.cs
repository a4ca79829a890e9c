using System.Diagnostics.CodeAnalysis;

namespace Meta.TemporaryEvents;

// What is on now. An event stays current through its rest, until the next one is started.
partial class TemporaryEventsModule
{
    /// <summary>In ascending order; null when no schedule has an event of that kind.</summary>
    public HashSet<int>? GetScheduleIndices(Type temporaryConfigType) => scheduleIndices.GetValueOrDefault(temporaryConfigType);

    public bool IsScheduleIndexRefersToEvent(Type temporaryConfigType, int index) =>
        GetScheduleIndices(temporaryConfigType)?.Contains(index) ?? false;

    /// <summary>
    /// The lowest schedule that has events of a kind. Without any it is -1, an index for which all other methods answer "no".
    /// </summary>
    public int FirstScheduleOf<TKind>() where TKind : TemporaryEventConfigBase
    {
        if (GetScheduleIndices(typeof(TKind)) is not { } indices) return -1;
        foreach (int index in indices) return index;
        return -1;
    }

    /// <summary>
    /// The lowest schedule whose current event is of a kind: that one is played. Without any, the lowest that can have one.
    /// </summary>
    public int CurrentScheduleOf<TKind>() where TKind : TemporaryEventConfigBase
    {
        if (GetScheduleIndices(typeof(TKind)) is not { } indices) return -1;
        foreach (int index in indices)
            if (TryGetCurrentEvent(index, out var current) && current is TKind) return index;
        return FirstScheduleOf<TKind>();
    }

    public TKind? Current<TKind>() where TKind : TemporaryEventConfigBase =>
        TryGetCurrentEvent(CurrentScheduleOf<TKind>(), out var current) ? current as TKind : null;

    /// <summary>How long the kind's event is still on; zero when it is not.</summary>
    public TimeSpan TimeLeftOf<TKind>() where TKind : TemporaryEventConfigBase =>
        Current<TKind>() != null && TryGetActiveTimeLeft(CurrentScheduleOf<TKind>(), out var left) ? left : TimeSpan.Zero;

    public bool IsOn<TKind>() where TKind : TemporaryEventConfigBase => TimeLeftOf<TKind>() > TimeSpan.Zero;

    public bool TryGetCurrentEvent(int scheduleIndex, [NotNullWhen(true)] out TemporaryEventConfigBase? currentEventConfig)
    {
        currentEventConfig = null;
        if (ScheduleAt(scheduleIndex) is not { } schedule || RecordAt(scheduleIndex) is not { eventIndex: var day }) return false;
        if (RunsStartEvent(scheduleIndex)) currentEventConfig = schedule.StartTemporaryEventConfig;
        else if (day >= 0 && day < schedule.ScheduleDays.Count) currentEventConfig = schedule.ScheduleDays[day].TemporaryEventConfig;
        return currentEventConfig != null;
    }

    public bool TryGetFirstAvailableCurrentEvent(
        HashSet<int>? indices, [NotNullWhen(true)] out TemporaryEventConfigBase? currentEventConfig)
    {
        currentEventConfig = null;
        if (indices == null) return false;
        foreach (int index in indices)
            if (TryGetCurrentEvent(index, out currentEventConfig)) return true;
        return false;
    }

    public List<TemporaryEventConfigBase> GetAllCurrentEvents()
    {
        List<TemporaryEventConfigBase> all = [];
        for (int i = 0; i < ScheduleCount; i++)
            if (TryGetCurrentEvent(i, out var current)) all.Add(current);
        return all;
    }

    public bool TryGetStartDate(int scheduleIndex, out DateTime dateTime)
    {
        dateTime = default;
        if (!TryGetCurrentEvent(scheduleIndex, out _)) return false;
        var record = RecordAt(scheduleIndex)!;
        dateTime = record.startSchedulePeriodTime.Time;
        if (!RunsStartEvent(scheduleIndex)) dateTime += ScheduleAt(scheduleIndex)!.OffsetOf(record.eventIndex);
        return true;
    }

    /// <summary>`timeLeft` is the time until its end even when it is not on: negative after it, longer than the event before it.</summary>
    public bool TryGetActiveTimeLeft(int scheduleIndex, out TimeSpan timeLeft)
    {
        timeLeft = TimeSpan.Zero;
        if (!TryGetCurrentEvent(scheduleIndex, out var current) || !TryGetStartDate(scheduleIndex, out var start)) return false;
        timeLeft = start + current.EventDuration - clock.GetTime();
        return timeLeft > TimeSpan.Zero && timeLeft <= current.EventDuration;
    }

    public bool HasEventNotStartedYet(int scheduleIndex) => TryGetStartDate(scheduleIndex, out var start) && clock.GetTime() < start;

    public bool WasTemporaryEventsEverStarted() => State.temporaryEvents.Exists(static record => record.startSchedulePeriodTime.IsSet);
}
