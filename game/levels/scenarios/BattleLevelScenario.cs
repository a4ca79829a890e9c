/*
 * Drives a stage of waves from the first spawn to the win. Begin subscribes to the enemy
 * container, and BeginWaves builds the spawner and then the wave flows, which call back into
 * SpawnNextWave and SpawnExtraWave. Spawned strength gathers in sentStrength, and UpdProgress sets
 * it against WavesTotalStrength to get the progress. A change in the number of enemies leads to
 * CheckLevelFinish, which calls the base's Finish, and that comes back through OnGoalReached to
 * stop the spawner and the flows.
 */
namespace Levels;

/// <summary>
/// Waves one after another, with extra ones beside them. It is won when all main waves have come and nobody who counts is left.
/// </summary>
public class BattleLevelScenario : LevelScenarioWithTimer
{
    [Inject] protected readonly EnemiesContainer enemies = null!;
    [Inject] readonly BattleGlobals globals = null!;
    [Inject] protected readonly QuickBuffsController quickBuffs = null!;
    [Inject] readonly TutorData tutorData = null!;

    readonly List<ExtraWavesFlow> extraWavesFlows = [];
    MainWavesFlow mainWavesFlow = null!;
    BattleLevelData levelData = null!;
    /// <summary>The strength of all enemies that have come with the waves, and what was left of the waves' budgets.</summary>
    int sentStrength;
    /// <summary>
    /// True while a check waits out its two frames, so several deaths in one frame lead to a single
    /// check.
    /// </summary>
    bool checkPending;
    float progress;

    public override float Progress => progress;

    public override bool UpdateProgressBar => !IsTutorial && battleRunData.Mode.ShowsTrack(battleRunData);

    protected UnitSpawner Spawner { get; private set; } = null!;
    protected int WavesTotalStrength { get; private set; }
    protected bool IsTutorial => battleRunData.levelsOrderConfig is { } episode && episode == tutorData.tutorLevels;

    public override (List<BoosterEffectData> Boosters, List<(BoosterEffectData Booster, int Count)> ForAll) GetLevelBoostersForEnemy(
        EnemyTemplate enemy) =>
        Spawner.GetBoosters(enemy);

    public override void Dispose()
    {
        enemies.OnEnemyCountChanged -= CheckLevelFinish;
        enemies.OnEnemyRemoved -= UpdProgress;
        base.Dispose();
    }

    protected override void Begin(BaseLevelData data)
    {
        enemies.OnEnemyCountChanged += CheckLevelFinish;
        if (battleRunData.Entry.finishScenarioData == null)
        {
            ShowProgress("0%");
            enemies.OnEnemyRemoved += UpdProgress;
        }
        BeginWaves((BattleLevelData)data, null);
    }

    /// <summary>
    /// The order matters: the spawner must exist before its event is hooked, and the hook must be
    /// there before StartSpawn, or the first enemies would be missing from sentStrength.
    /// </summary>
    protected void BeginWaves(BattleLevelData data, FSMDataObject? bossOverrideAI)
    {
        levelData = data;
        TryStartTimer();
        SetupUnitSpawner(bossOverrideAI);
        Spawner.OnEnemySpawned += enemy => sentStrength += EnemiesContainer.Counts(enemy) ? enemy.Strength : 0;
        SetupAllWaves();
        CalculateWavesTotalStrength();
        StartSpawn();
    }

    protected override void OnGoalReached()
    {
        // State is Won by now, so deaths that follow the kill event cannot finish the stage again:
        // CheckLevelFinish may still run, but Finish returns at once.
        Spawner.IsActive = false;
        mainWavesFlow.IsFinished = true;
        foreach (var flow in extraWavesFlows) flow.IsFinished = true;
        Level.Publish(new KillAllEnemyEvent());
        ShowFinalProgress();
        battleRunData.Mode.OnStageWon(Level);
    }

    protected virtual void ShowFinalProgress() => UpdProgress(0, false);

    protected virtual void SetupUnitSpawner(FSMDataObject? bossOverrideAI)
    {
        int cap = levelData.TryGetOverrideEnemiesCount(out int own) ? own : globals.MaxEnemiesAtTimeCount;
        var boosters = battleRunData.Mode.BoostersOf(levelData, battleRunData, quickBuffs);
        Spawner = new(Owner, levelData.EnemyTemplates, cap, boosters, bossOverrideAI);
    }

    void SetupAllWaves()
    {
        mainWavesFlow = new(levelData.LevelStagesData, SpawnNextWave, CreateConditions(forExtraWaves: false));
        mainWavesFlow.FillWaves();
        foreach (var list in levelData.ExtraStagesDataList)
        {
            // A copy for each pass: the callback finds its flow by this index later, as the flow
            // does not exist yet while its own constructor arguments are made.
            int index = extraWavesFlows.Count;
            extraWavesFlows.Add(new(
                list.ExtraLevelStagesData, wave => SpawnExtraWave(extraWavesFlows[index], wave), CreateConditions(forExtraWaves: true)));
            extraWavesFlows[index].FillWaves();
        }
    }

    void CalculateWavesTotalStrength() =>
        WavesTotalStrength = (int)levelData.LevelStagesData.Select(stage => stage.WaveData).Concat(levelData.StartSpawnData)
        .Where(wave => !wave.IsChestWave).Sum(wave => wave.WaveCapacity * battleRunData.GetWaveCapacityMultiplier(!wave.IsBossWave));

    /// <summary>
    /// An enemy that bursts into others is beaten only when they are, so progress goes by who is left, not by who has fallen.
    /// </summary>
    void UpdProgress(int strength, bool ignored)
    {
        if (ignored) return;
        int beaten = sentStrength - enemies.CurrentEnemiesStrength;
        // With 150 sent, 50 still standing and a total of 200 it is 0.5, shown as 50%. The old
        // progress is the lower bound, so the bar stays put when new arrivals raise the strength
        // that is left.
        progress = IsGoalReached ? 1 : Math.Clamp(beaten / (float)Math.Max(1, WavesTotalStrength), progress, 1);
        ShowProgress(battleRunData.Entry.finishScenarioData == null ? $"{(int)(progress * 100)}%" : progressText);      // the time left
    }

    async void StartSpawn()
    {
        await Owner.NextFrame();
        foreach (var wave in levelData.StartSpawnData)
        {
            // Set before the spawn, so a countdown that waits for the first wave need not wait
            // until the whole wave has come.
            FirstWaveSpawned = true;
            await Spawner.SpawnWave(null, wave, battleRunData.GetWaveCapacityMultiplier(!wave.IsBossWave), isExtraWave: false);
        }
        mainWavesFlow.TrySpawnNextWave();
        CheckLevelFinish(enemies.EnemiesCount);
        foreach (var flow in extraWavesFlows) flow.TrySpawnNextWave();
    }

    async void SpawnNextWave(WaveData wave)
    {
        if (IsGoalReached) return;
        // Read before the wait, as the flow may have moved on to another wave by the time this one
        // is spawned.
        int number = mainWavesFlow.CurrentWaveNumber;
        int unspent = await SpawnWave(mainWavesFlow, wave, isExtraWave: false);
        FirstWaveSpawned = true;
        if (IsGoalReached) return;
        if (!wave.IsChestWave)
        {
            Level.Publish(new SpawnNewWaveEvent(wave, number, levelData.LevelStagesData.Length, wave.WaveCapacity, unspent));
            // Strength that the budget allowed but no enemy used counts as beaten at once, or the
            // progress would stop short. A budget of 50 of which 45 is spawned adds 45 through the
            // spawner's event and 5 here.
            sentStrength += unspent;
        }
        if (wave.showAirdropNotification) Level.Publish(new AirdropEvent());
        // A last wave that brings no enemy to be beaten does not change their count, so no event would lead to this check.
        if (number == levelData.LevelStagesData.Length) CheckLevelFinish(enemies.EnemiesCount);
    }

    async void SpawnExtraWave(ExtraWavesFlow flow, WaveData wave)
    {
        if (!IsGoalReached) await SpawnWave(flow, wave, isExtraWave: true);
    }

    Task<int> SpawnWave(ISpawnable flow, WaveData wave, bool isExtraWave)
    {
        bool regular = !wave.IsBossWave && (!wave.IsChestWave || battleRunData.IsBonusLevel(battleRunData.CurrentLevelData));
        return Spawner.SpawnWave(flow, wave, battleRunData.GetWaveCapacityMultiplier(regular), isExtraWave);
    }

    /// <summary>Two frames later, as the last one to fall may still burst into others.</summary>
    async void CheckLevelFinish(int count)
    {
        if (count > 0 || checkPending) return;
        checkPending = true;
        await Owner.NextFrame();
        await Owner.NextFrame();
        checkPending = false;
        // Looked at again, since enemies may have come during the two frames. Without the test for
        // the end of the main waves, a pause between two waves would win the stage.
        if (enemies.EnemiesCount == 0 && mainWavesFlow.WasEnded) Finish();
    }
}
