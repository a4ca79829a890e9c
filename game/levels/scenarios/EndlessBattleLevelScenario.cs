/*
 * Runs a stage against its own clock while waves repeat. Begin builds the spawner and the flows,
 * then starts Timer and StartSpawn, which go on side by side: one counts RemainingSeconds down,
 * the other sends the start waves and sets the flows going. A cycle that the main flow ends raises
 * WaveCapacityMultiplier, which later waves, extra ones too, are spawned with. When the clock is
 * empty Timer calls Finish, and OnGoalReached stops the spawning.
 */
namespace Levels;

/// <summary>Waves come in ever stronger cycles; a hero who is still up when the time is over has won.</summary>
public sealed class EndlessBattleLevelScenario : LevelScenarioBase
{
    [Inject] readonly BattleGlobals globals = null!;
    [Inject] readonly QuickBuffsController quickBuffs = null!;

    readonly List<EndlessWavesFlow> flows = [];
    EndlessBattleLevelData levelData = null!;
    EndlessUnitSpawner spawner = null!;
    float progress = 1;

    /// <summary>It has a place on the track, and a chest, only if the episode has several stages.</summary>
    public override bool UpdateProgressBar =>
        battleRunData.levelsOrderConfig is { levels.Count: > 1 } && battleRunData.Mode.ShowsTrack(battleRunData);
    public override float Progress => progress;

    public float WaveCapacityMultiplier { get; private set; } = 1;
    public float RemainingSeconds { get; private set; }

    protected override void Begin(BaseLevelData data)
    {
        levelData = (EndlessBattleLevelData)data;
        if (levelData.overridePlayerWeapon is { } weapon) playerFinder.P.Hands.Claim(weapon.AsZeroLevelWeaponData, WeaponType.Main);
        int cap = levelData.TryGetOverrideEnemiesCount(out int own) ? own : globals.MaxEnemiesAtTimeEndlessCount;
        spawner = new(Owner, levelData, cap, new(battleRunData, quickBuffs, levelData.EnemyStageBoosters, []));
        flows.Add(new MainEndlessWavesFlow(
            levelData.levelStagesData, wave => SpawnWave(wave, false), CreateConditions(forExtraWaves: false), OnWavesCycleEnded));
        foreach (var list in levelData.extraStagesDataList)
            flows.Add(new(list.extraEndlessStagesData, wave => SpawnWave(wave, true), CreateConditions(forExtraWaves: true)));
        foreach (var flow in flows) flow.FillWaves();
        Timer();
        StartSpawn();
    }

    protected override void OnGoalReached()
    {
        spawner.IsActive = false;
        foreach (var flow in flows) flow.IsFinished = true;
        Level.Publish(new KillAllEnemyEvent());
    }

    /// <summary>
    /// With a growth of 2, a call for cycle 1 takes the multiplier from 1 to 3, and one for cycle 2
    /// then takes it to 7.
    /// </summary>
    void OnWavesCycleEnded(int cycle) => WaveCapacityMultiplier += MathF.Pow(levelData.growth, cycle);

    async void StartSpawn()
    {
        foreach (var wave in levelData.startSpawnData) await spawner.SpawnWave(wave, WaveCapacityMultiplier, isExtraWave: false);
        foreach (var flow in flows) flow.TrySpawnNextWave();
    }

    async void SpawnWave(EndlessWaveData wave, bool isExtraWave)
    {
        if (!IsGoalReached) await spawner.SpawnWave(wave, WaveCapacityMultiplier, isExtraWave);
    }

    /// <summary>It stands still while the hero is down.</summary>
    async void Timer()
    {
        RemainingSeconds = levelData.LevelDurationSec;
        progress = 0;
        ShowProgress(ClockText(TimeSpan.FromSeconds(RemainingSeconds)));        // or the track is full for the first second
        while (RemainingSeconds > 0 && !IsGoalReached)
        {
            // Taken before the second is counted off, so the track runs one second behind the
            // clock: of 60 seconds, the first pass gives progress 0 with the text 00:59, and both
            // are shown after the wait.
            progress = 1 - RemainingSeconds / levelData.LevelDurationSec;
            progressText = ClockText(TimeSpan.FromSeconds(--RemainingSeconds));
            await Owner.WaitGame(1);
            InvokeOnProgressChanged();
            if (!IsHeroAlive) await Owner.Until(() => IsHeroAlive);
        }
        // After an early win time is still left; the progress then stays as it is, and Finish
        // returns at once.
        if (RemainingSeconds <= 0) progress = 1;
        Finish();
    }
}
