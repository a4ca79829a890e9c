using Newtonsoft.Json;

namespace Core;

/// <summary>
/// One jump of the clock by more than a week, ahead or back, with each saved date as it was before and after the jump. If the clock comes
/// back to the time before the jump, these dates get their old values back.
/// </summary>
public sealed class ClockSetBack
{
    /// <summary>By how much the clock was set back; negative if it jumped ahead.</summary>
    [Within(int.MinValue, int.MaxValue)] public int Days { get; set; }

    /// <summary>What the clock showed after the jump, in ticks, because a saved DateTime would be moved by TimeRepair.</summary>
    public long Day { get; set; }

    /// <summary>From each date after the jump to the same date before it, in ticks. A date that is no key here was written later.</summary>
    public Dictionary<long, long> Before { get; set; } = [];

    /// <summary>About what the clock showed before the jump.</summary>
    [JsonIgnore] public long TicksBefore => Day + Days * TimeSpan.TicksPerDay;
}

/// <summary>
/// Compares the clock with what it last showed, and tells how far saved dates have to move. If the clock returns to the time before an
/// earlier jump, that jump is undone: dates from before it get their old values back, and later ones move with the clock. Any other jump
/// back moves only dates that were written ahead of the new time, because the clock was wrong then.
/// </summary>
sealed class ClockJump
{
    /// <summary>A jump up to this size moves no dates: if it was one back, the player waits until the clock has caught up.</summary>
    public static readonly TimeSpan Tolerance = TimeSpan.FromDays(7);

    /// <summary>After so long without a jump the clock counts as right, and its earlier jumps are forgotten.</summary>
    static readonly TimeSpan trustPeriod = TimeSpan.FromDays(30);

    /// <summary>The most jumps that are kept: each holds all dates, and is written with every save.</summary>
    const int MostRemembered = 10;

    readonly ClockSetBack? jump;
    readonly ClockSetBack[] undone = [];

    /// <summary>
    /// Days that the player was away: what is left of the clock's change without the `undone` jumps. He was away before the clock went
    /// wrong or before it was put right; nobody can tell which.
    /// </summary>
    readonly long absence;

    /// <summary>`jumps`: the earlier ones, the latest last. If the clock has jumped again, that jump is added.</summary>
    public ClockJump(DateTime last, DateTime now, List<ClockSetBack> jumps)
    {
        if (jumps.Count > 0 && last.Ticks - jumps[^1].Day > trustPeriod.Ticks) jumps.Clear();
        jumps.RemoveAll(old => old.Days == 0);          // earlier versions saved a return as 0 days, and removed the jumps that it undid
        var difference = now - last;
        if (last == default || difference.Duration() <= Tolerance) return;
        // The clock may be put right to another hour of the day, so a return may show up to a day less than before the jump.
        var returned = jumps
            .Where(old => old.TicksBefore - now.Ticks < TimeSpan.TicksPerDay && now.Ticks - old.TicksBefore < difference.Duration().Ticks)
            .MaxBy(old => old.TicksBefore);
        if (returned != null) undone = [.. jumps.Skip(jumps.IndexOf(returned)).Reverse()];
        jumps.Add(jump = new() { Days = (int)Math.Round(-difference.TotalDays), Day = now.Ticks });
        long known = undone.Sum(old => (long)old.Days), remainder = -jump.Days - known;
        // If more days are left than the undone jumps had, the clock was right and the player away for long: no absence is added to dates.
        if (remainder <= Math.Abs(known)) absence = Math.Max(0, remainder);
        if (jumps.Count > MostRemembered) jumps.RemoveAt(0);
    }

    /// <summary>
    /// How far `date` has to move. `written`: when it was saved; for the end of a period, when the period began. Nobody knows whether that
    /// was before or after the `absence`. What is paid counts as bought after it, so that no paid day is lost, and all else as older, so
    /// that a new day's gifts are due.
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
    /// Notes a date's change, so that it can be undone, and returns the new date. Two dates that would become equal are kept a tick apart.
    /// </summary>
    public DateTime Note(DateTime original, DateTime repaired)
    {
        while (jump?.Before.TryAdd(repaired.Ticks, original.Ticks) == false && jump.Before[repaired.Ticks] != original.Ticks)
            repaired = repaired.AddTicks(1);
        return repaired;
    }
}
