namespace Levels;

/// <summary>Runs one stage from its start to its end: spawns what its data asks for, tells its progress and says when it is won.</summary>
public interface ILevelScenario : IDisposable
{
    /// <summary>`isSubScenario`: it is one entry of a set.</summary>
    void Start(Level level, BaseLevelData data, bool isSubScenario);

    bool ShowProgressContainer => true;
    bool UpdateProgressBar { get; }
    bool UpdateBulletTimer => false;
    (float Progress, string Text) ProgressData => (1, "--");
    event Action? OnProgressChanged;

    StageState State { get; }
    /// <summary>The stage is won, or the time is up.</summary>
    bool IsFinished => State is StageState.Won or StageState.TimedOut or StageState.Overtime;
    bool IsFightOver => State is StageState.Won or StageState.TimedOut;
    bool ShowExitArrow => true;
    bool AllowRevive => true;

    /// <summary>Raised once, when the stage is won.</summary>
    event Action? OnFinished;

    /// <summary>
    /// The boosters for an enemy that does not come with a wave: its own, and the run's for all enemies with their stacks.
    /// </summary>
    (List<BoosterEffectData> Boosters, List<(BoosterEffectData Booster, int Count)> ForAll) GetLevelBoostersForEnemy(
        EnemyTemplate enemy) => ([], []);

    /// <summary>Ends the stage as won.</summary>
    void ForceFinish();
}
