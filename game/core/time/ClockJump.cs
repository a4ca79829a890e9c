using Newtonsoft.Json;

namespace Core;

/// <summary>
/// One jump of the clock by more than a week, ahead or back, with the dates that were changed then. If the clock comes back to the time
/// before the jump, each of them gets its old value back.
/// </summary>
public sealed class ClockSetBack
{
    /// <summary>By how much the clock was set back; negative if it jumped ahead.</summary>
    [Within(int.MinValue, int.MaxValue)] public int Days { get; set; }

    /// <summary>What the clock showed after the jump, in ticks: a DateTime would be repaired itself.</summary>
    public long Day { get; set; }

    /// <summary>The dates before the jump, by what they became, in ticks. A date that is not among them was written later.</summary>
    public Dictionary<long, long> Before { get; set; } = [];

    /// <summary>About what the clock showed before the jump.</summary>
    [JsonIgnore] public long TicksBefore => Day + Days * TimeSpan.TicksPerDay;
}

/// <summary>
/// Compares the game's clock with what it last showed. If it is back at a time that it left by an earlier jump, each date becomes again
/// what it was then. Otherwise, after a jump back, dates that lie ahead were written by a wrong clock, and are set back with it.
/// </summary>
sealed class ClockJump
{
    /// <summary>A clock that is set back by less is the player's own business: he waits until it has caught up.</summary>
    public static readonly TimeSpan Tolerance = TimeSpan.FromDays(7);

    /// <summary>After so long without a jump the clock counts as right, and its earlier jumps are forgotten.</summary>
    static readonly TimeSpan trustPeriod = TimeSpan.FromDays(30);

    /// <summary>The most jumps that are kept: each holds all dates, and is written with every save.</summary>
    const int MostRemembered = 10;

    readonly ClockSetBack? jump;
    readonly ClockSetBack[] undone = [];

    /// <summary>
    /// Days without play within the `undone` jumps: before the clock went wrong, or before it was put right. Nobody can tell which.
    /// </summary>
    readonly long absence;

    /// <summary>`jumps`: the player's, the latest last. This one is added.</summary>
    public ClockJump(DateTime last, DateTime now, List<ClockSetBack> jumps)
    {
        if (jumps.Count > 0 && last.Ticks - jumps[^1].Day > trustPeriod.Ticks) jumps.Clear();
        jumps.RemoveAll(old => old.Days == 0);          // earlier versions noted a return like this, and removed the jumps that it undid
        var difference = now - last;
        if (last == default || difference.Duration() <= Tolerance) return;
        // The clock may come back to another hour of the day, so up to a day may be missing.
        var returned = jumps
            .Where(old => old.TicksBefore - now.Ticks < TimeSpan.TicksPerDay && now.Ticks - old.TicksBefore < difference.Duration().Ticks)
            .MaxBy(old => old.TicksBefore);
        if (returned != null) undone = [.. jumps.Skip(jumps.IndexOf(returned)).Reverse()];
        jumps.Add(jump = new() { Days = (int)Math.Round(-difference.TotalDays), Day = now.Ticks });
        long known = undone.Sum(old => (long)old.Days), remainder = -jump.Days - known;
        if (remainder <= Math.Abs(known)) absence = Math.Max(0, remainder);       // a larger one: the clock was right, and the player away
        if (jumps.Count > MostRemembered) jumps.RemoveAt(0);
    }

    /// <summary>
    /// By how much `date` has to move. `written`: when it was written, which for an end is its beginning. Paid days count as bought after
    /// the `absence`, so that none is lost; all else as written before it, so that a new day's gifts are due.
    /// </summary>
    public TimeSpan ShiftOf(DateTime date, DateTime written, DateTime now, bool isPaid)
    {
        if (undone is []) return jump?.Days > 0 && written > now ? TimeSpan.FromDays(-jump.Days) : TimeSpan.Zero;
        long moved = date.Ticks;
        bool isOlder = false;
        foreach (var old in undone)
            moved = (isOlder = old.Before.TryGetValue(moved, out long original)) ? original : moved + old.Days * TimeSpan.TicksPerDay;
        return new(moved - date.Ticks + (isPaid && !isOlder ? absence * TimeSpan.TicksPerDay : 0));
    }

    /// <summary>
    /// Notes a date's change, so that it can be undone, and returns the new one. Two that would become equal are kept a tick apart.
    /// </summary>
    public DateTime Note(DateTime original, DateTime repaired)
    {
        while (jump?.Before.TryAdd(repaired.Ticks, original.Ticks) == false && jump.Before[repaired.Ticks] != original.Ticks)
            repaired = repaired.AddTicks(1);
        return repaired;
    }
}
