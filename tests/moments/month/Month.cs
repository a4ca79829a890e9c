namespace Moments;

/// <summary>
/// A player's days on one save: two sittings each, with the game restarted between them. The save of each evening is kept, to be
/// opened with --player and a --clock that leads to its day.
/// </summary>
public sealed class Month(string content, int seed, Skill skill)
{
    const double MinutesPerSitting = 22.5;
    const int EarliestBell = 8, LatestBell = 14;

    static readonly int[] sittingHours = [9, 19];

    /// <summary>A Monday with no festival in sight.</summary>
    static readonly DateTime firstDay = new(2027, 3, 1, 0, 0, 0, DateTimeKind.Utc);

    readonly Life life = new(content);
    readonly PlayerHistory history = new(seed, skill);
    readonly Income income = new();
    int complaints;
    bool hasBellRung;

    /// <summary>When the last sitting of that day is over.</summary>
    public static DateTime NightOf(int day) => firstDay.AddDays(day - 1).AddHours(sittingHours[^1] + 1);

    /// <summary>Prints a line for each day, then the doors and the income. False when anything went wrong.</summary>
    public bool Play(int days)
    {
        Console.WriteLine(Standing.Heading);
        for (int day = 1; day <= days; day++) PlayDay(day);

        foreach (string door in history.Doors.NeverEntered) Complain($"{door} opened, and was never entered");
        history.Doors.Print();
        history.Campaign.Print();
        foreach (int monday in new[] { 1, 8, 22 }.Where(monday => monday + 6 <= days)) income.Print(monday, monday + 6);
        Console.WriteLine($"{complaints} complaints; the saves are in {life.Folders.Player}-day*");
        life.End();
        return complaints == 0;
    }

    void PlayDay(int day)
    {
        Standing? standing = null;
        history.NewDay();
        foreach (int hour in sittingHours)
        {
            var troubles = life.PlaySitting(firstDay.AddDays(day - 1).AddHours(hour), seed * 1000 + day * 24 + hour, tester =>
            {
                using var books = income.ListenTo(tester, day);
                new RegularPlayer(tester, history).Play(MinutesPerSitting);
                standing = new(tester.Game.Scenes.Scope);
            });
            foreach (string trouble in troubles) Complain($"day {day}: {trouble}");
        }
        life.CopyTo($"{life.Folders.Player}-day{day}");
        if (standing == null) return;

        var news = history.Diary.Close(standing);
        Console.WriteLine($"{standing.Line(day)}  {history.Diary.Battles}\n{"",4}new: {string.Join(", ", news)}");
        if (news.Count == 0) Complain($"day {day}: nothing is new, and nothing is better");
        hasBellRung |= news.Contains("episode 12 won");
        if (day == EarliestBell - 1 && hasBellRung) Complain($"the bell rang before day {EarliestBell}");
        if (day == LatestBell && !hasBellRung) Complain($"the bell has not rung by day {LatestBell}");
    }

    void Complain(string what)
    {
        complaints++;
        Console.WriteLine(what);
    }
}
