namespace Core;

/// <summary>
/// The clock was set back once by more than a week, and the dates in the states with it. If it was the earlier clock that was right, the
/// next one jumps ahead by as much, and the dates return.
/// </summary>
public sealed class ClockSetBack
{
    /// <summary>0: the clock jumped ahead again, and the dates returned. If that was wrong, they go back to what they were.</summary>
    public int Days { get; set; }

    /// <summary>What the clock showed then, in ticks: as a date it would be repaired itself.</summary>
    public long Day { get; set; }

    /// <summary>What all dates were, by what they are now. In ticks. One that lacks here was written since.</summary>
    public Dictionary<long, long> Before { get; set; } = [];
}

/// <summary>
/// How the game's clock went on since it was last seen. By more than a week back, and ahead again after that, it takes dates along.
/// </summary>
sealed class ClockJump
{
    /// <summary>A clock that is set back by less is the player's own business: he waits until it has caught up.</summary>
    public static readonly TimeSpan Tolerance = TimeSpan.FromDays(7);

    /// <summary>A clock that was used for so long is the right one: a jump ahead is then a time in which nobody played.</summary>
    static readonly TimeSpan trial = TimeSpan.FromDays(30);

    readonly DateTime last;
    readonly TimeSpan way;
    readonly ClockSetBack? setBack, returned, returning;
    readonly List<(Dictionary<long, long> Before, long Way)> undone = [];

    /// <summary>`setBacks`: the player's, the latest last. This one is added, or those that it undoes are taken out.</summary>
    public ClockJump(DateTime last, DateTime now, List<ClockSetBack> setBacks)
    {
        this.last = last;
        way = now.Date - last.Date;
        setBacks.RemoveAll(old => last.Ticks - old.Day > trial.Ticks);
        if (-way > Tolerance)
        {
            returned = setBacks.Find(one => one.Days == 0);
            setBacks.RemoveAll(one => one.Days == 0);
            setBacks.Add(setBack = new() { Days = -way.Days, Day = now.Date.Ticks });
        }
        // The two clocks need not show the same hour, so a day can lack.
        for (int rest = way.Days; setBacks.FindLast(one => one.Days > 0) is { } latest && rest >= latest.Days - 1; rest -= latest.Days)
        {
            // Of a longer jump, the rest is time in which nobody played.
            undone.Add((latest.Before, Math.Min(rest, latest.Days) * TimeSpan.TicksPerDay));
            setBacks.Remove(latest);
        }
        if (undone.Count == 0) return;
        setBacks.RemoveAll(one => one.Days == 0);
        setBacks.Add(returning = new() { Day = now.Date.Ticks });
    }

    /// <summary>By how much a date has to move that was written then: it may be an end.</summary>
    public TimeSpan ShiftOf(DateTime date, DateTime written, DateTime now)
    {
        if (returned?.Before.TryGetValue(date.Ticks, out long right) == true) return new(right - date.Ticks);
        if (setBack != null) return written > now ? way : TimeSpan.Zero;
        long moved = date.Ticks;
        foreach (var (before, back) in undone)
            if (before.TryGetValue(moved, out long was)) moved = was;
            else if (written <= last || moved != date.Ticks) moved += back;
        return new(moved - date.Ticks);
    }

    /// <summary>What the date is from now on. Two that would become alike stay a tick apart, or they could not return.</summary>
    public DateTime Note(DateTime was, DateTime repaired)
    {
        while (setBack?.Before.TryAdd(repaired.Ticks, was.Ticks) == false && setBack.Before[repaired.Ticks] != was.Ticks)
            repaired = repaired.AddTicks(1);
        returning?.Before.TryAdd(repaired.Ticks, was.Ticks);
        return repaired;
    }
}
