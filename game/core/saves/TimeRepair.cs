namespace Core;

/// <summary>
/// Puts right what a wrong clock has left in a state, as that is read. Whatever was written by it moves by as much as the clock did, and
/// stays as the player last saw it.
/// </summary>
sealed class TimeRepair(DateTime now, ClockJump? jump)
{
    /// <summary>Beyond it modules could not reckon with years to both sides.</summary>
    static readonly DateTime last = new(2199, 12, 31, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>Something was moved, and the state has to be written again.</summary>
    public bool WasNeeded { get; private set; }

    /// <summary>What has happened cannot lie in the future. A midnight stands for its day, and stays one.</summary>
    public TimeMark Repaired(TimeMark mark, bool isPaid = false)
    {
        var shift = ShiftOf(mark.Time, mark.Time, isPaid);
        var moved = Later(mark.Time, shift);
        bool isAhead = moved - now > (shift == default ? ClockJump.Tolerance : default);
        return Note(mark.Time, !isAhead ? moved : moved.TimeOfDay == default ? now.Date : now);
    }

    /// <summary>An end of which no beginning is known: nearer to this clock than to the wrong one, it was written by a right one.</summary>
    public DateTime Repaired(DateTime end) =>
        Moved(end, ShiftOf(end, end) is var shift && (shift > TimeSpan.Zero || end - now > -shift / 2) ? shift : TimeSpan.Zero);

    /// <summary>The time between the two may be paid for, so it never becomes shorter.</summary>
    public DateTime Repaired(DateTime end, object? beginning) =>
        Moved(end, ShiftOf(end, beginning is TimeMark mark ? mark.Time : (DateTime)beginning!, isPaid: true));

    TimeSpan ShiftOf(DateTime date, DateTime written, bool isPaid = false) =>
        date == default ? default : jump?.ShiftOf(date, written, now, isPaid) ?? default;

    DateTime Moved(DateTime end, TimeSpan shift) => Note(end, Later(end, shift));

    /// <summary>A date from before all clocks only counts from "never", and stays.</summary>
    static DateTime Later(DateTime date, TimeSpan shift) =>
        shift >= last - date ? last : date.Ticks + shift.Ticks > 0 ? date + shift : date;

    DateTime Note(DateTime was, DateTime repaired)
    {
        if (was != default) repaired = jump?.Note(was, repaired) ?? repaired;
        WasNeeded |= repaired != was;
        return repaired;
    }
}
