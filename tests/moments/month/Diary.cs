namespace Moments;

/// <summary>
/// Says what a day brought that a player would notice: a door, a hero or a star, a better grade on something worn, the first win of an
/// episode or of a mode's step, or markedly more might. Levels, coins and repeated wins do not count.
/// </summary>
public sealed class Diary
{
    const double NoticedGrowth = 0.02;

    readonly HashSet<string> known = [];
    readonly List<string> firstWins = [];
    readonly List<(string Step, bool Won)> today = [];
    int lastMight;

    /// <summary>Today's battles: each step with its wins and its tries.</summary>
    public string Battles =>
        string.Join(", ", today.GroupBy(battle => battle.Step)
            .Select(step => $"{step.Key} {step.Count(battle => battle.Won)}/{step.Count()}"));

    public void NewDay()
    {
        today.Clear();
        firstWins.Clear();
    }

    /// <summary>True for the first win of that step.</summary>
    public bool NoteBattle(string step, bool won)
    {
        today.Add((step, won));
        if (!won || !known.Add(step)) return false;
        firstWins.Add($"{step} won");
        return true;
    }

    /// <summary>The day's news.</summary>
    public List<string> Close(Standing evening)
    {
        List<string> news = [.. firstWins, .. evening.Possessions.Where(known.Add)];
        double growth = lastMight == 0 ? 0 : (double)evening.Might / lastMight - 1;
        if (growth >= NoticedGrowth) news.Add($"{growth:P0} more might");
        lastMight = evening.Might;
        return news;
    }
}
