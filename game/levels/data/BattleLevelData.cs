/*
 * Describes a wave fight as data and finds mistakes in it before it is played. Waves come from
 * three places, the start, the main stages and the extra queues, and AllWaves joins them so that
 * the checks treat them alike. Check looks for waves that cannot be filled, Audit for templates
 * and waits that make no sense together, and CheckAgainst for things missing from the scene.
 * BossLevelData adds the rules for bosses on top.
 */
namespace Data.LevelData;

/// <summary>A fight of waves, won when all main ones are beaten.</summary>
public class BattleLevelData : BaseLevelData, IQuickBuffsSetOverride, IMainResourcesOverrider
{
    /// <summary>The lose screen starts the level again instead of offering a revive.</summary>
    public bool CanRestartAfterDeath { get; init; }
    public WaveData[] StartSpawnData { get; init; } = [];
    public LevelStageData[] LevelStagesData { get; init; } = [];
    public ExtraStagesDataList[] ExtraStagesDataList { get; init; } = [];
    public EnemyTemplate[] EnemyTemplates { get; init; } = [];
    public QuickBuffsSet? OverrideQuickBuffsSet { get; init; }
    /// <summary>
    /// Zero or less means no override; see TryGetOverrideEnemiesCount.
    /// </summary>
    public int overridenMaxEnemiesCount;
    public BoosterEffectData[] enemyBoostersForStage = [];
    public BoosterEffectData[] byStackLvlDependentEnemiesBoosters = [];
    public BoosterEffectData[] playerOnPowerUpBoosters = [];
    public GameResourceBase? overrideResToCount;

    public override IReadOnlyList<BoosterEffectData> EnemyStageBoosters => enemyBoostersForStage;
    public override IReadOnlyList<BoosterEffectData> ByStackLvlDependentEnemiesBoosters => byStackLvlDependentEnemiesBoosters;
    public override IReadOnlyList<BoosterEffectData> PlayerOnPowerUpBoosters => playerOnPowerUpBoosters;
    public GameResourceBase? OverrideMainResource => overrideResToCount;
    /// <summary>
    /// Looks at the first starting wave only, and is false when there is none.
    /// </summary>
    public bool IsBossWave => StartSpawnData is [{ IsBossWave: true }, ..];

    /// <summary>
    /// The count is set even when the answer is false, so use it only after true.
    /// </summary>
    public bool TryGetOverrideEnemiesCount(out int count) => (count = overridenMaxEnemiesCount) > 0;

    IEnumerable<ExtraLevelStageData> ExtraStages => ExtraStagesDataList.SelectMany(list => list.ExtraLevelStagesData);

    /// <summary>
    /// Built anew each time it is enumerated: starting waves first, then main stages, then extra
    /// ones.
    /// </summary>
    protected IEnumerable<WaveData> AllWaves =>
        StartSpawnData.Concat(LevelStagesData.Select(stage => stage.WaveData)).Concat(ExtraStages.Select(stage => stage.WaveData));

    internal override void CheckAgainst(SceneCheck scene)
    {
        scene.AddThings(AllWaves.SelectMany(wave => wave.ObjectsToSpawn));
        foreach (var stage in LevelStagesData) stage.CheckInvoker(scene);
        foreach (var stage in ExtraStages) stage.CheckInvoker(scene);
        foreach (var wave in AllWaves)
            scene.CheckWave([.. wave.TemplatesAmong(EnemyTemplates)],
                wave.GroupName, wave.objectsSpawnCount, wave.objectTag, wave.objectsGroupName);
    }

    protected override void Check(Action<string> fault)
    {
        foreach (var stage in LevelStagesData) stage.CheckCondition(fault);
        foreach (var stage in ExtraStages) stage.CheckCondition(fault);
        foreach (var wave in AllWaves)
        {
            // WaveCapacity is a budget and Strength the price of one foe. A wave of 5 with
            // templates of 6 and 8 could bring nobody, so it is a fault; one template of 5 or less
            // is enough. A wave without capacity needs no template.
            if (wave.WaveCapacity > 0 && !wave.TemplatesAmong(EnemyTemplates).Any(template => template.Strength <= wave.WaveCapacity))
                fault($"no template fits into the wave of {wave.WaveCapacity} from {string.Join(", ", wave.EnemyTags)}");
            if (wave.objectsSpawnCount > 0 && wave.ObjectsToSpawn.Length == 0) fault("a wave counts objects, but names none");
        }
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        // What remains after taking away the templates that at least one wave selects could never
        // appear.
        foreach (var template in EnemyTemplates.Except(AllWaves.SelectMany(wave => wave.TemplatesAmong(EnemyTemplates))))
            fault($"no wave asks for \"{template.Label}\", which is a {template.Tag} one");
        // An empty queue passes: All is true for it, but Any is not.
        foreach (var list in ExtraStagesDataList)
            if (list.ExtraLevelStagesData.All(stage => stage.FoesLeft != null)
                && list.ExtraLevelStagesData.Any(stage => stage.WaveData.endCycleNum > 1))
                fault("a queue of extra waves that only waits for foes to be left comes with all its cycles at once");
        // Starts at 1, because the first wave has none before it. The texts count from 1, so index
        // 2 is reported as wave 3 and compared with wave 2. A previous wave with no foes at all is
        // left out by the test for more than 0.
        for (int i = 1; i < LevelStagesData.Length; i++)
            if (LevelStagesData[i].FoesLeft is { } left && MostFoes(LevelStagesData[i - 1]) is > 0 and var most && most <= left)
                fault($"wave {i + 1} waits for {left} foes to be left, and wave {i} has no more than {most}: both come at once");
    }

    /// <summary>The most foes that there can be once its wave has come, with those that may be left from before.</summary>
    int MostFoes(LevelStageData stage)
    {
        // Dividing the budget by the cheapest template gives the largest crowd: a capacity of 10,
        // a weakest strength of 2 and 1 foe left over make 10 / 2 + 1 = 6. A next wave that waits
        // for 6 is then a fault, one that waits for 5 is not.
        var foes = stage.WaveData.TemplatesAmong(EnemyTemplates);
        int weakest = foes.Select(template => template.Strength).DefaultIfEmpty(int.MaxValue).Min();
        return stage.WaveData.WaveCapacity / Math.Max(1, weakest) + (stage.FoesLeft ?? 0);
    }
}

/// <summary>A fight that is won when its last boss is beaten.</summary>
public sealed class BossLevelData : BattleLevelData
{
    /// <summary>
    /// The most bosses of one template that a wave's budget may pay for. Capacity 10 at strength 2
    /// gives 5 and passes; 12 gives 6 and is a fault.
    /// </summary>
    const int MostBosses = 5;

    /// <summary>Replaces the behaviour of every boss of the level.</summary>
    public FSMDataObject? BossOverrideAI { get; init; }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        base.Audit(all, fault);
        // A boss wave with no capacity does not count, since it has no budget for a boss and the
        // level could not be won.
        if (!AllWaves.Any(wave => wave is { IsBossWave: true, WaveCapacity: > 0 }))
            fault("it ends with its last boss, and no wave brings one");
        foreach (var wave in AllWaves.Where(wave => wave.IsBossWave))
            foreach (var foe in wave.TemplatesAmong(EnemyTemplates).Where(foe => foe.Tag == EnemyTag.Boss))
                if (wave.WaveCapacity / Math.Max(1, foe.Strength) is > MostBosses and var room)
                    fault($"a wave has room for {room} of the boss \"{foe.Label}\": his \"Strength\" is his price there");
    }

    internal override void CheckAgainst(SceneCheck scene)
    {
        // The base check covers the waves and their objects; only the replaced behaviour, which
        // may be null, is added here.
        base.CheckAgainst(scene);
        scene.AddMind(BossOverrideAI);
    }
}
