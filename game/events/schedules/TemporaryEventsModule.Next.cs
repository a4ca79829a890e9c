namespace Meta.TemporaryEvents;

/// <summary>`Index`: among the schedule's days; -1 for its start event.</summary>
public readonly record struct ScheduleEntry(int Index, TemporaryEventConfigBase? Config);

// What comes next, and when.
partial class TemporaryEventsModule
{
    /// <summary>The next entry whose lock is open. A schedule that has not begun looks no further than its second.</summary>
    public bool TryGetNextAvailableEvent(int scheduleIndex, out ScheduleEntry nextEventConfig)
    {
        nextEventConfig = default;
        if (ScheduleAt(scheduleIndex) is not { ScheduleDays: var days } schedule) return false;
        var record = RecordAt(scheduleIndex);
        if (RunsStartEvent(scheduleIndex) && (record == null || !record.startSchedulePeriodTime.IsSet))
        {
            nextEventConfig = new(NoEntry, schedule.StartTemporaryEventConfig);
            return locks.IsUnlocked(nextEventConfig.Config!.OpenLock);
        }
        int current = Math.Clamp(record?.eventIndex ?? NoEntry, NoEntry, days.Count - 1);         // the schedule may have been shortened
        int entriesToTry = current == NoEntry ? Math.Min(2, days.Count) : days.Count;
        for (int step = 1; step <= entriesToTry; step++)
        {
            int entry = (current + step) % days.Count;
            nextEventConfig = new(entry, days[entry].TemporaryEventConfig);
            if (locks.IsUnlocked(nextEventConfig.Config!.OpenLock)) return true;
        }
        return false;
    }

    /// <summary>
    /// The period start that would be saved if the next event were started today. Days on which the player didn't come are not made up for.
    /// </summary>
    public bool TryGetStartDateOfNextPeriod(int scheduleIndex, out DateTime startDateOfNexPeriod)
    {
        startDateOfNexPeriod = default;
        if (!TryGetNextAvailableEvent(scheduleIndex, out var next)) return false;
        startDateOfNexPeriod = next.Index == NoEntry
            ? clock.GetDay() : ScheduleAt(scheduleIndex)!.PeriodStartFor(next.Index, clock.GetDay());
        return true;
    }

    /// <summary>When the event after the current one is due.</summary>
    public bool TryGetNextStartOfPeriod(int scheduleIndex, out DateTime nextPeriod)
    {
        nextPeriod = default;
        if (!TryGetCurrentEvent(scheduleIndex, out var current) || !TryGetNextAvailableEvent(scheduleIndex, out var next)) return false;
        var schedule = ScheduleAt(scheduleIndex)!;
        var record = RecordAt(scheduleIndex)!;
        nextPeriod = record.startSchedulePeriodTime.Time;
        if (RunsStartEvent(scheduleIndex))
        {
            nextPeriod += current.FullLength;
            if (schedule.ShouldConsiderDaysOfWeek && next.Index != NoEntry) nextPeriod = schedule.OnWeekdayOf(next.Index, nextPeriod);
        }
        else if (schedule.ShouldConsiderDaysOfWeek)
        {
            if (next.Index <= record.eventIndex) nextPeriod = nextPeriod.AddDays(schedule.GetSchedulePeriodInDays());
            nextPeriod += schedule.OffsetOf(next.Index);
        }
        else nextPeriod += schedule.LengthOfFirst(record.eventIndex + 1);
        return true;
    }

    /// <summary>When the schedule goes on, while its current event is of this kind.</summary>
    public DateTime? NextStartAfter<TKind>() where TKind : TemporaryEventConfigBase =>
        Current<TKind>() != null && TryGetNextStartOfPeriod(CurrentScheduleOf<TKind>(), out var next) ? next : null;

    /// <summary>When the next event of a kind begins, after whatever comes before it. Null while no schedule of it has begun.</summary>
    public DateTime? NextStartOf<TKind>() where TKind : TemporaryEventConfigBase =>
        GetScheduleIndices(typeof(TKind))?.Min(NextStartIn<TKind>);

    DateTime? NextStartIn<TKind>(int index) where TKind : TemporaryEventConfigBase
    {
        if (TryGetStartDate(index, out var start) && clock.GetTime() < start
            && TryGetCurrentEvent(index, out var coming) && coming is TKind) return start;
        if (!TryGetNextStartOfPeriod(index, out start) || !TryGetNextAvailableEvent(index, out var next) || next.Index == NoEntry)
            return null;
        var schedule = ScheduleAt(index)!;
        int days = schedule.ScheduleDays.Count;
        for (int entry = next.Index; entry < next.Index + days; entry++)
        {
            var config = schedule.ScheduleDays[entry % days].TemporaryEventConfig;
            if (!locks.IsUnlocked(config.OpenLock)) continue;
            if (config is TKind) return schedule.ShouldConsiderDaysOfWeek ? start + schedule.FromTo(next.Index, entry % days) : start;
            if (!schedule.ShouldConsiderDaysOfWeek) start += config.FullLength;
        }
        return null;
    }

    /// <summary>A current event that has not begun yet counts as a rest, too.</summary>
    public bool TryGetCooldownTimeLeft(int scheduleIndex, out TimeSpan timeLeft)
    {
        timeLeft = TimeSpan.Zero;
        if (TryGetActiveTimeLeft(scheduleIndex, out _) || !TryGetNextStartOfPeriod(scheduleIndex, out var next)) return false;
        timeLeft = next - clock.GetTime();
        return timeLeft > TimeSpan.Zero;
    }

    /// <summary>
    /// To be asked on `WasPastEventCleared`: must the progress in this kind of event be cleared? It belongs to the event that is played,
    /// however many schedules have one. So it ends with that event, or when this schedule begins one that is played instead.
    /// </summary>
    public bool EndsPlayed<TKind>(int scheduleIndex) where TKind : TemporaryEventConfigBase
    {
        int played = CurrentScheduleOf<TKind>();
        return scheduleIndex == played
            || scheduleIndex < played && TryGetNextAvailableEvent(scheduleIndex, out var next) && next.Config is TKind;
    }

    /// <summary>To be asked on `WasEventChanged`: is another event of that kind played now, or none?</summary>
    public bool ChangesPlayed<TKind>(WasEventChanged change) where TKind : TemporaryEventConfigBase
    {
        int played = CurrentScheduleOf<TKind>();
        return change.ScheduleIndex == played
            || change.Past is TKind && (change.ScheduleIndex < played || Current<TKind>() == null);
    }

    public bool WasCurrentEventEmptyOrPast(int scheduleIndex) =>
        !TryGetActiveTimeLeft(scheduleIndex, out _) && !TryGetCooldownTimeLeft(scheduleIndex, out _);

    public bool CanStartEvent(int scheduleIndex) => TryGetStartDateOfNextPeriod(scheduleIndex, out _);

    public bool ShouldEventStart(int scheduleIndex) =>
        WasCurrentEventEmptyOrPast(scheduleIndex) && locks.IsUnlocked(config.StartLock) && CanStartEvent(scheduleIndex);

    public bool ShouldAnyEventsStart(HashSet<int>? indices)
    {
        if (indices == null) return false;
        foreach (int index in indices)
            if (ShouldEventStart(index)) return true;
        return false;
    }

    public bool WasEventOverForever(int scheduleIndex) =>
        locks.IsUnlocked(config.StartLock) && !TryGetActiveTimeLeft(scheduleIndex, out _) && !CanStartEvent(scheduleIndex);
}
