namespace Core;

/// <summary>
/// Puts right what a wrong clock has left in a state, as that is read. `ahead`: how far the clock of the last save was ahead of this one,
/// if that was more than a week, in whole days. Whatever was written by it moves back by so much, and stays as the player last saw it.
/// </summary>
sealed class TimeRepair(DateTime now, TimeSpan ahead)
{
    /// <summary>A clock that is set back by less is the player's own business: he waits until it has caught up.</summary>
    public static readonly TimeSpan Tolerance = TimeSpan.FromDays(7);

    /// <summary>Beyond it modules could not reckon with years to both sides.</summary>
    static readonly DateTime last = new(2199, 12, 31, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>Something was moved, and the state has to be written again.</summary>
    public bool WasNeeded { get; private set; }

    /// <summary>What has happened cannot lie in the future.</summary>
    public TimeMark Repaired(TimeMark mark)
    {
        if (ahead < TimeSpan.Zero && mark.IsSet && mark.Time <= now) return Note(mark.Time, Sooner(mark.Time - ahead, now));
        if (mark.Time <= now) return mark;
        var moved = mark.Time - ahead;
        return Note(mark.Time, moved - now > Tolerance ? now : moved);
    }

    /// <summary>An end of which no beginning is known: nearer to this clock than to the wrong one, it was written by a right one.</summary>
    public DateTime Repaired(DateTime end) => Moved(end, ahead < TimeSpan.Zero ? end != default : end - now > ahead / 2);

    /// <summary>The time between the two may be paid for, so it stays as long as it is.</summary>
    public DateTime Repaired(DateTime end, object? beginning) =>
        Moved(end, ahead < TimeSpan.Zero ? end != default : (beginning is TimeMark mark ? mark.Time : (DateTime)beginning!) > now);

    static DateTime Sooner(DateTime one, DateTime other) => one < other ? one : other;

    DateTime Moved(DateTime end, bool isWrong)
    {
        var moved = isWrong ? end - ahead : end;
        return Note(end, moved > last ? last : moved);
    }

    DateTime Note(DateTime was, DateTime repaired)
    {
        WasNeeded |= repaired != was;
        return repaired;
    }
}
