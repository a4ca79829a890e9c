namespace Core;

/// <summary>
/// Repairs the dates that a wrong clock has left in a state, when that is read. They move by as much as the clock did, so that the player
/// sees the same time left as before.
/// </summary>
sealed class TimeRepair(DateTime now, ClockJump? jump)
{
    /// <summary>The latest date that is kept. Modules add years to dates, which must not overflow.</summary>
    static readonly DateTime last = new(2199, 12, 31, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>Something was moved, and the state has to be written again.</summary>
    public bool WasNeeded { get; private set; }

    /// <summary>
    /// A mark stands for something that has happened, so one too far ahead becomes now, or today's midnight if it stands for a whole day.
    /// </summary>
    public TimeMark Repaired(TimeMark mark, bool isPaid = false)
    {
        var shift = ShiftOf(mark.Time, mark.Time, isPaid);
        var moved = Shifted(mark.Time, shift);
        bool isAhead = moved - now > (shift == default ? ClockJump.Tolerance : default);
        return Note(mark.Time, !isAhead ? moved : moved.TimeOfDay == default ? now.Date : now);
    }

    /// <summary>An end without a known beginning. One nearer to this clock than to the wrong one was written by a right clock.</summary>
    public DateTime Repaired(DateTime end) =>
        Moved(end, ShiftOf(end, end) is var shift && (shift > TimeSpan.Zero || end - now > -shift / 2) ? shift : TimeSpan.Zero);

    /// <summary>An end moves with its `beginning`: the time between them may be paid for, and never becomes shorter.</summary>
    public DateTime Repaired(DateTime end, object? beginning) =>
        Moved(end, ShiftOf(end, beginning is TimeMark mark ? mark.Time : (DateTime)beginning!, isPaid: true));

    TimeSpan ShiftOf(DateTime date, DateTime written, bool isPaid = false) =>
        date == default ? default : jump?.ShiftOf(date, written, now, isPaid) ?? default;

    DateTime Moved(DateTime end, TimeSpan shift) => Note(end, Shifted(end, shift));

    /// <summary>Moves a date, at most to `last`. One that would fall before the first year stays: it only stands for "never".</summary>
    static DateTime Shifted(DateTime date, TimeSpan shift) =>
        shift >= last - date ? last : date.Ticks + shift.Ticks > 0 ? date + shift : date;

    DateTime Note(DateTime original, DateTime repaired)
    {
        if (original != default) repaired = jump?.Note(original, repaired) ?? repaired;
        WasNeeded |= repaired != original;
        return repaired;
    }
}
