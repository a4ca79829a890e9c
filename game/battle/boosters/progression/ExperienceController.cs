/*
 * Adds up the experience of a run and turns it into levels, using thresholds built from the sorted
 * table. AddExp and AddBonusLvl both raise the level and then publish NewLevelReachedEvent, so
 * listeners read the new state. Bonus levels leave the experience and the next threshold as they
 * are.
 */
namespace Battle;

public readonly record struct NewLevelReachedEvent(int NewLevel);

/// <summary>Turns the experience of a run into levels.</summary>
public sealed class ExperienceController(LevelProgressionTable table, EventBroker events)
{
    readonly LevelProgression[] levels = [.. table.Rows.OrderBy(row => row.Level)];
    /// <summary>
    /// Both the count of rows passed and the index of the next one, so levels[reachedRows] exists
    /// only while IsLastLevel is false.
    /// </summary>
    int reachedRows;
    double previousLevelExp;
    double experienceCount;

    /// <summary>Levels that were given, not earned.</summary>
    public int BonusLevels { get; private set; }
    public int ByExpLevels => reachedRows == 0 ? 0 : levels[reachedRows - 1].Level;
    public int CurrentLevel => BonusLevels + ByExpLevels;
    public int ExpCount => (int)experienceCount;
    public int ExpToNextLevelLeft => IsLastLevel ? 0 : (int)(NextLevelExp - experienceCount);

    /// <summary>Stays full at the last level.</summary>
    public float NormalizedProgressToNextLevel =>
        IsLastLevel ? 1 : (float)((experienceCount - previousLevelExp) / levels[reachedRows].Cost);

    bool IsLastLevel => reachedRows == levels.Length;
    double NextLevelExp => previousLevelExp + levels[reachedRows].Cost;

    /// <summary>Reaches one new level at most. Experience beyond that is lost.</summary>
    public void AddExp(int count, UnitParameters? parameters = null)
    {
        experienceCount += count * (parameters?.ExpModifier ?? 1);
        if (IsLastLevel || experienceCount < NextLevelExp) return;
        // The threshold must be read before reachedRows moves on. With costs of 10 and 20, a first
        // gain of 25 leaves 10, and the next level comes at 30.
        experienceCount = previousLevelExp = NextLevelExp;
        reachedRows++;
        events.Publish(new NewLevelReachedEvent(CurrentLevel));
    }

    public void AddBonusLvl()
    {
        BonusLevels++;
        events.Publish(new NewLevelReachedEvent(CurrentLevel));
    }
}
