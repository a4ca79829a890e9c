using Newtonsoft.Json;

namespace Core;

/// <summary>
/// The clock jumped once by more than a week, ahead or back, and dates may have gone with it. If what it showed before was right, it comes
/// back to that, and so does each date.
/// </summary>
public sealed class ClockSetBack
{
    /// <summary>By how much it was set back: less than nothing if it jumped ahead.</summary>
    [Within(int.MinValue, int.MaxValue)] public int Days { get; set; }

    /// <summary>What the clock showed then, in ticks: as a date it would be repaired itself.</summary>
    public long Day { get; set; }

    /// <summary>What all dates were, by what they became. In ticks. One that lacks here was written since.</summary>
    public Dictionary<long, long> Before { get; set; } = [];

    /// <summary>What the clock would show now if it had not jumped, as far as was known then.</summary>
    [JsonIgnore] public long Left => Day + Days * TimeSpan.TicksPerDay;
}

/// <summary>
/// How the game's clock went on since it was last seen. If it comes back to a time that it has left by a jump, each date is again what it
/// was there. Else dates that now lie ahead were written by a wrong clock, and are set back with it.
/// </summary>
sealed class ClockJump
{
    /// <summary>A clock that is set back by less is the player's own business: he waits until it has caught up.</summary>
    public static readonly TimeSpan Tolerance = TimeSpan.FromDays(7);

    /// <summary>A clock that was used for so long is the right one: a jump ahead is then a time in which nobody played.</summary>
    static readonly TimeSpan trial = TimeSpan.FromDays(30);

    /// <summary>Each of them holds all dates, and is saved with every save.</summary>
    const int MostRemembered = 10;

    readonly ClockSetBack? jump;
    readonly ClockSetBack[] undone = [];

    /// <summary>
    /// Days on which nobody played, hidden in those jumps: before the clock went wrong, or before it was put right. Nobody can tell which.
    /// </summary>
    readonly long absence;

    /// <summary>`jumps`: the player's, the latest last. This one is added.</summary>
    public ClockJump(DateTime last, DateTime now, List<ClockSetBack> jumps)
    {
        if (jumps.Count > 0 && last.Ticks - jumps[^1].Day > trial.Ticks) jumps.Clear();
        jumps.RemoveAll(old => old.Days == 0);          // earlier versions noted a return so, and took out what it undid
        var way = now - last;
        if (last == default || way.Duration() <= Tolerance) return;
        // The two clocks need not show the same hour, so a day can lack.
        var returned = jumps.Where(old => old.Left - now.Ticks < TimeSpan.TicksPerDay && now.Ticks - old.Left < way.Duration().Ticks)
            .MaxBy(old => old.Left);
        if (returned != null) undone = [.. jumps.Skip(jumps.IndexOf(returned)).Reverse()];
        jumps.Add(jump = new() { Days = (int)Math.Round(-way.TotalDays), Day = now.Ticks });
        long known = undone.Sum(old => (long)old.Days), rest = -jump.Days - known;
        if (rest <= Math.Abs(known)) absence = Math.Max(0, rest);       // where it is more, the clock was right, and the player away
        if (jumps.Count > MostRemembered) jumps.RemoveAt(0);
    }

    /// <summary>
    /// By how much a date has to move that was written then: it may be an end. Paid days count as bought after that absence, so none is
    /// lost; all else as before it, so a new day's gifts are due.
    /// </summary>
    public TimeSpan ShiftOf(DateTime date, DateTime written, DateTime now, bool isPaid)
    {
        if (undone is []) return jump?.Days > 0 && written > now ? TimeSpan.FromDays(-jump.Days) : TimeSpan.Zero;
        long moved = date.Ticks;
        bool isOlder = false;
        foreach (var old in undone)
            moved = (isOlder = old.Before.TryGetValue(moved, out long was)) ? was : moved + old.Days * TimeSpan.TicksPerDay;
        return new(moved - date.Ticks + (isPaid && !isOlder ? absence * TimeSpan.TicksPerDay : 0));
    }

    /// <summary>What the date is from now on. Two that would become alike stay a tick apart, or they could not return.</summary>
    public DateTime Note(DateTime was, DateTime repaired)
    {
        while (jump?.Before.TryAdd(repaired.Ticks, was.Ticks) == false && jump.Before[repaired.Ticks] != was.Ticks)
            repaired = repaired.AddTicks(1);
        return repaired;
    }
}
