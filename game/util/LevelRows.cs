namespace Util;

/// <summary>For tables with a row for each level.</summary>
public static class LevelRows
{
    /// <summary>The levels must count up from 1. `withGaps`: some may be left out.</summary>
    public static void CheckLevels(this IEnumerable<int> levels, Action<string> fault, bool withGaps = false)
    {
        int before = 0;
        foreach (int level in levels)
        {
            if (level <= before || level > before + 1 && !withGaps) fault($"level {level} cannot follow level {before}");
            before = level;
        }
    }

    /// <summary>Reports a level that costs less than half of the one before it: probably a digit is missing or too many.</summary>
    public static void CheckCost(int level, int cost, int previousCost, Action<string> fault)
    {
        if (cost < previousCost / 2)
            fault($"level {level} costs {cost}, and the one before {previousCost}: one has a digit too few or too many");
    }
}
