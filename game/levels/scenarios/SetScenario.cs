/*
 * Steps through the entries of a set, with one child scenario alive at a time. Begin starts the
 * countdown and calls UpdateScenarioOrFinish, which drops the old entry, moves CurrentIndex on and
 * starts the next; that entry's OnFinished calls the same method again. Past the last entry the
 * set itself finishes.
 */
namespace Levels;

/// <summary>Plays the levels of a set one after another in one scene, under one countdown.</summary>
public sealed class SetScenario : LevelScenarioWithTimer
{
    [Inject] readonly ScenarioResolver scenarioResolver = null!;

    BaseLevelDataWithRewards[] entries = [];
    ILevelScenario? currentScenario;

    public event Action? OnLocalStarted;
    /// <summary>Also raised once when the set starts, with a CurrentIndex of -1.</summary>
    public event Action? OnLocalFinished;

    public int CurrentIndex { get; private set; } = -1;
    /// <summary>
    /// Throws before the set starts and after its last entry, when the index is -1 or the length.
    /// </summary>
    public BaseLevelDataWithRewards Current => entries[CurrentIndex];
    public bool IsAtLastEntry => CurrentIndex >= entries.Length - 1;

    public override float Progress => entries.Length == 0 ? 1 : Math.Max(0, CurrentIndex) / (float)entries.Length;
    public override bool UpdateProgressBar => battleRunData.Mode.ShowsTrackInSetScenario;

    public override (List<BoosterEffectData> Boosters, List<(BoosterEffectData Booster, int Count)> ForAll) GetLevelBoostersForEnemy(
        EnemyTemplate enemy) =>
        currentScenario?.GetLevelBoostersForEnemy(enemy) ?? ([], []);

    /// <summary>Ends only the running entry.</summary>
    public override void ForceFinish() => currentScenario?.ForceFinish();

    public override void Dispose()
    {
        EndEntry();
        base.Dispose();
    }

    protected override void Begin(BaseLevelData data)
    {
        entries = ((LevelDataSet)data).LevelDataCollection;
        TryStartTimer();
        UpdateScenarioOrFinish();
    }

    protected override void WinByTimeOut()
    {
        // The base would force only the running entry to finish, and the set would go on with the
        // next.
        EndEntry();
        Finish();
    }

    void UpdateScenarioOrFinish()
    {
        EndEntry();
        OnLocalFinished?.Invoke();
        CurrentIndex++;
        FirstWaveSpawned = true;
        ShowProgress($"{CurrentIndex}/{entries.Length}");
        if (CurrentIndex == entries.Length)
        {
            Finish();
            return;
        }
        var entry = currentScenario = scenarioResolver.Resolve(Current.LevelData);
        entry.OnFinished += UpdateScenarioOrFinish;
        entry.Start(Level, Current.LevelData, isSubScenario: true);
        // An entry may finish inside Start; the nested call has then put another one, or none, in
        // its place, and this event is no longer due.
        if (entry == currentScenario) OnLocalStarted?.Invoke();
    }

    void EndEntry()
    {
        if (currentScenario is not { } entry) return;
        currentScenario = null;
        // Removed before the dispose, so an entry that is dropped cannot move the set on.
        entry.OnFinished -= UpdateScenarioOrFinish;
        entry.Dispose();
    }
}
