namespace Data.TemporaryEvents;

public sealed class GlobalTemporaryEventConfig : Definition, IDefinitionSingle
{
    /// <summary>While it is closed no event begins; those that run go on.</summary>
    public Lock? StartLock { get; init; }
    [Names(Asset.Text)] public string? OpensKey => StartLock?.DescLocalizationKey;
    /// <summary>Saves know a schedule by its place in this list: add new ones at the end.</summary>
    public IReadOnlyList<TemporarySchedule> TemporarySchedules { get; init; } = [];

    protected override void Check(Action<string> fault)
    {
        for (int i = 0; i < TemporarySchedules.Count; i++)
            if ((TemporarySchedules[i].FindFault() ?? FindHidden(i)) is { } what) fault($"schedule {i} {what}");
    }

    /// <summary>
    /// Finds an event that can never be played: of two farms, boss rushes or supply runs at a time, only the one of the lower schedule is.
    /// Events of the type ResourceSpend don't hide each other.
    /// </summary>
    string? FindHidden(int schedule)
    {
        var lower = TemporarySchedules.Take(schedule).Where(one => one.ScheduleDays.Count > 0);
        var always = lower.Select(one => one.OnlyType).Where(type => type is not (null or TemporaryEventType.ResourceSpend)).ToHashSet();
        var hidden = TemporarySchedules[schedule].AllEvents.FirstOrDefault(one => always.Contains(one.TemporaryEventType));
        return hidden == null ? null : $"never plays {hidden.Id}: a lower schedule always has an event of that kind";
    }
}

/// <summary>Events that take turns for ever: back to back, or each on its day of the week.</summary>
public sealed class TemporarySchedule
{
    public bool ShouldConsiderDaysOfWeek { get; init; }
    /// <summary>Runs once, before the first of the days.</summary>
    public TemporaryEventConfigBase? StartTemporaryEventConfig { get; init; }
    public required IReadOnlyList<ScheduleDay> ScheduleDays { get; init; }

    public IEnumerable<TemporaryEventConfigBase> AllEvents =>
        ScheduleDays.Select(day => day.TemporaryEventConfig).Append(StartTemporaryEventConfig).OfType<TemporaryEventConfigBase>();

    /// <summary>The type of all its events; null when types take turns, or when a lock may leave it without any event.</summary>
    internal TemporaryEventType? OnlyType =>
        ScheduleDays[0].TemporaryEventConfig.TemporaryEventType is var first
            && AllEvents.All(one => one.TemporaryEventType == first && one.OpenLock == null) ? first : null;

    /// <summary>The length of a weekly schedule, rounded up to whole weeks.</summary>
    public int GetSchedulePeriodInDays() => (ScheduleDays[^1].DayOfWeek + 6) / 7 * 7;

    /// <summary>How long after the start of its period an entry begins.</summary>
    public TimeSpan OffsetOf(int entry) =>
        ShouldConsiderDaysOfWeek ? TimeSpan.FromDays(ScheduleDays[entry].DayOfWeek) : LengthOfFirst(entry);

    /// <summary>In a weekly schedule, the time from the start of one entry to the next start of another.</summary>
    public TimeSpan FromTo(int entry, int other) =>
        OffsetOf(other) - OffsetOf(entry) + TimeSpan.FromDays(other < entry ? GetSchedulePeriodInDays() : 0);

    public TimeSpan LengthOfFirst(int entries)
    {
        var length = TimeSpan.Zero;
        for (int i = 0; i < entries; i++) length += ScheduleDays[i].TemporaryEventConfig.FullLength;
        return length;
    }

    /// <summary>
    /// The start of a period whose entry begins today, or in a weekly schedule on its weekday of this week, which ends on a Sunday.
    /// </summary>
    public DateTime PeriodStartFor(int entry, DateTime today) => ShouldConsiderDaysOfWeek
        ? today.AddDays(-((int)(today - TimeSpan.FromDays(1)).DayOfWeek + 1 + (ScheduleDays[entry].DayOfWeek - 1) / 7 * 7))
        : today - LengthOfFirst(entry);

    /// <summary>The first day from this one on that has the entry's weekday.</summary>
    public DateTime OnWeekdayOf(int entry, DateTime from) => from.AddDays((ScheduleDays[entry].DayOfWeek + 7 - (int)from.DayOfWeek) % 7);

    internal string? FindFault()
    {
        if (ScheduleDays.Count == 0) return "has no days";
        // Events begin at midnight: a shorter one could be over, and the next one due, as soon as it has begun.
        bool anyIsShort = AllEvents.Any(one => one.FullLength < TimeSpan.FromDays(1));
        if (anyIsShort && !ShouldConsiderDaysOfWeek) return "has an event that lasts, with its rest, less than a day";
        bool ascends = ScheduleDays.Zip(ScheduleDays.Skip(1)).All(pair => pair.First.DayOfWeek < pair.Second.DayOfWeek);
        return ShouldConsiderDaysOfWeek && (ScheduleDays[0].DayOfWeek < 1 || !ascends) ? "must have its days in order, from 1 on" : null;
    }
}

public sealed class ScheduleDay
{
    /// <summary>1 is Monday, 7 Sunday, 8 the Monday of the second week. The period begins on the Sunday before day 1.</summary>
    public int DayOfWeek { get; init; }
    public required TemporaryEventConfigBase TemporaryEventConfig { get; init; }
}
