namespace Meta.Might;

/// <summary>
/// The player's power rating. `baseMight` has only the multiplier of the hero's levels. `defaultMight` has all of them, and is shown.
/// </summary>
public readonly record struct Might(int baseMight, int defaultMight)
{
    public static bool operator >(Might a, Might b) => a.baseMight > b.baseMight || a.defaultMight > b.defaultMight;
    public static bool operator <(Might a, Might b) => b > a;

    public static Might Max(Might a, Might b) => new(Math.Max(a.baseMight, b.baseMight), Math.Max(a.defaultMight, b.defaultMight));
}

/// <summary>Which might scales the enemies of a battle mode.</summary>
public enum MightType { None = 0, Lagging = 1, Max = 2, Current = 3, BossDependent = 4 }

public enum LaggingMightIterateState { AtStartOfDay = 0, AtStartOfMission = 1, AtEndOfDefaultEpisode = 2 }

/// <summary>A scales the enemies' health, B their damage.</summary>
public enum FormulaType { A = 0, B = 1 }
