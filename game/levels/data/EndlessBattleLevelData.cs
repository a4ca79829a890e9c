/*
 * Holds the data of a level whose waves repeat in cycles, and checks it. AllStages joins the main
 * stages with those of each extra list, and AllWaves puts the start waves, which wait for no
 * condition here, before the waves of those stages. Check judges the data alone, while
 * CheckAgainst compares it with a scene; both walk these two sequences, so a new source of waves
 * must be joined there to be checked.
 */
namespace Data.LevelData;

/// <summary>Waves in ever stronger cycles, won by staying up until the time is over.</summary>
public sealed class EndlessBattleLevelData : BaseLevelData, IQuickBuffsSetOverride, IMainResourcesOverrider
{
    /// <summary>Each new cycle c adds growth^c to the multiplier of all waves.</summary>
    public float growth = 1;
    public float LevelDurationSec { get; init; } = 60;
    public EndlessWaveData[] startSpawnData = [];
    public EndlessLevelStageData[] levelStagesData = [];
    public ExtraEndlessStagesDataList[] extraStagesDataList = [];
    public float minFromPlayerSpawnDistance = 1;
    public float maxFromPlayerSpawnDistance = 10;
    public WeaponDataConfig? overridePlayerWeapon;
    public int overridenMaxEnemiesCount;
    public QuickBuffsSet? OverrideQuickBuffsSet { get; init; }
    public BoosterEffectData[] enemyBoostersForStage = [];
    public GameResourceBase? overrideResToCount;

    public override IReadOnlyList<BoosterEffectData> EnemyStageBoosters => enemyBoostersForStage;
    public GameResourceBase? OverrideMainResource => overrideResToCount;

    /// <summary>
    /// The count is stored before it is compared: 25 gives true, while the default 0 gives false
    /// and means no override.
    /// </summary>
    public bool TryGetOverrideEnemiesCount(out int count) => (count = overridenMaxEnemiesCount) > 0;

    IEnumerable<EndlessLevelStageData> AllStages =>
        levelStagesData.Concat(extraStagesDataList.SelectMany(list => list.extraEndlessStagesData));

    IEnumerable<EndlessWaveData> AllWaves => startSpawnData.Concat(AllStages.Select(stage => stage.WaveData));

    internal override void CheckAgainst(SceneCheck scene)
    {
        // An array, because the waves are read twice below and AllWaves joins its sources anew
        // each time it is walked.
        var waves = AllWaves.ToArray();
        scene.AddThings(waves.SelectMany(wave => wave.objectsToSpawn));
        foreach (var stage in AllStages) stage.CheckInvoker(scene);
        foreach (var wave in waves)
            scene.CheckWave(wave.enemies, wave.groupName, wave.objectsSpawnCount, wave.objectTag, wave.objectsGroupName);
    }

    protected override void Check(Action<string> fault)
    {
        foreach (var stage in AllStages) stage.CheckCondition(fault);
        // A count of 3 with an empty list is a fault; a count of 0 passes with or without objects.
        if (AllWaves.Any(wave => wave is { objectsSpawnCount: > 0, objectsToSpawn.Length: 0 }))
            fault("a wave counts objects, but names none");
    }
}

/// <summary>A wave of an endless level: it names its enemies itself.</summary>
public sealed class EndlessWaveData : ICyclicWave
{
    public int waveCapacity;
    public EnemyTemplate[] enemies = [];
    public string? groupName;
    public int startCycleNum;
    public int endCycleNum = 10;
    public SceneObject[] objectsToSpawn = [];
    public string? objectsGroupName;
    public string? objectTag;
    public int objectsSpawnCount;
    public WaveRegularity? waveRegularity;

    /// <summary>
    /// Both ends count: 3 and 5 let it run in cycles 3, 4 and 5. A start above the end, such as 11
    /// with the default 10, means it never runs.
    /// </summary>
    public bool RunsInCycle(int cycle) => cycle >= startCycleNum && cycle <= endCycleNum;
}
