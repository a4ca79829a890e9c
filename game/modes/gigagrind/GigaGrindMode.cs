/*
 * Governs a giga grind run from start to victory. TryStart draws the scenes into a plan, which
 * travels in the run's entry and answers which stage comes next, which is last and which boosters
 * apply. What changes during the run lives in its extra data: the queue of special drops, shared
 * by all stages, and what the win paid. Enemies take drops from that queue through the scenario,
 * and OnStageWon drops the rest after the last stage. OnRunWon must store the payment before
 * ShowVictory lists it.
 */
namespace Modes;

/// <summary>A run without an episode: its stages are drawn at the start.</summary>
public sealed class GigaGrindMode(
    GigaGrindModule module, GigaGrindConfig config, GigaGrindRewardsByGrade rewardsByGrade, BattleEntry battles, LocksResolver locks,
    RandomStreams streams)
    : BattleMode(EpisodeType.GigaGrind, drops: null)
{
    readonly Random random = streams["GigaGrind"];

    public static GigaGrindPlan Plan(BattleRunData run) =>
        run.Entry.modeData as GigaGrindPlan ?? throw new InvalidOperationException("a giga grind run needs its plan");

    /// <summary>
    /// The first call creates the data and stores it in the run, so later stages get the same
    /// object.
    /// </summary>
    public static GigaGrindBattleRunData GetRunData(BattleRunData run)
    {
        if (run.GetExtraData<GigaGrindBattleRunData>() is { } grind) return grind;
        run.SetExtraData(grind = new());
        return grind;
    }

    /// <summary>
    /// A run that has not moved on yet has no index, and counts as stage 0.
    /// </summary>
    public static int CurrentStage(BattleRunData run) => run.currentLevelDataIndex ?? 0;

    public override bool ShowsTrack(BattleRunData run) => true;
    public override (int Index, int Count) StageOf(BattleRunData run) => (CurrentStage(run), Plan(run).TotalStages);
    public override bool IsLastStage(BattleRunData run) => CurrentStage(run) + 1 == Plan(run).TotalStages;
    public override string Label(BattleRunData run, Level level) => $"P_{Plan(run).LevelNumber}_S-{CurrentStage(run)}";

    public override string NextStage(BattleRunData run)
    {
        // Nothing checks the bound here, so call it only when IsLastStage is false: with 3 scenes,
        // from stage 0 or 1.
        int next = CurrentStage(run) + 1;
        run.currentLevelDataIndex = next;
        return Plan(run).Levels[next];
    }

    public override EnemyBoosterRule BoostersOf(BattleLevelData data, BattleRunData run, QuickBuffsController cards) =>
        new(run, cards, Plan(run).LevelingData.OverrideStageBoosters, []);

    /// <summary>
    /// Special drops that no enemy has carried fall at the hero's feet after the last stage, because the window has promised them.
    /// </summary>
    public override void OnStageWon(Level level)
    {
        if (!level.IsLastScenario) return;
        // This draws the drops, too, if no spawn has asked for them yet.
        while (DropsLeft(level).TryDequeue(out var reward))
            level.Publish(new ResourceDropEvent(reward.Drop, level.Scope.Get<PlayerFinder>().P.Position));
    }

    /// <summary>The run's special drops are drawn when they are first needed: by then the hero has her boosters.</summary>
    public Queue<GigaGrindRewardsByGrade.Pair> DropsLeft(Level level)
    {
        var run = level.Scope.Get<BattleRunData>();
        var grind = GetRunData(run);
        // Null means not drawn, empty means used up. An empty queue must be returned as it is, or
        // the run would draw its drops again.
        if (grind.Rewards != null) return grind.Rewards;
        grind.Rewards = [];
        var plan = Plan(run);
        var hero = level.Scope.Get<PlayerFinder>().P;
        var chance = level.Scope.Get<Random>();
        // The lock is read only at this one draw, so a pass that starts or ends later in the run
        // changes nothing.
        var extra = locks.IsUnlocked(config.PassRewardsLock) ? plan.LevelingData.PassRewards : [];
        foreach (var monster in plan.LevelingData.Rewards.Concat(extra))
        {
            var (fewest, most) = monster.CountFor(hero.EffectsHolder);
            // Next leaves out its upper bound, hence the plus one. Min 1 and Max 2 without
            // boosters become 2 and 3, and Next(2, 4) gives 2 or 3.
            for (int left = chance.Next(fewest, most + 1); left > 0; left--) grind.Rewards.Enqueue(rewardsByGrade[monster.Grade]);
        }
        // Whole division, then one more: 7 drops in 3 stages give 3. The extra one keeps the spawn
        // chance above zero when there are fewer drops than stages.
        grind.StagesRewardsCount = grind.Rewards.Count / Math.Max(1, plan.TotalStages) + 1;
        return grind.Rewards;
    }

    /// <summary>
    /// starsCount holds the difficulty less one, which is the index that the module expects:
    /// difficulty 4 is stored as 3 and counted as 4.
    /// </summary>
    public override void OnRunWon(BattleRunData run) => GetRunData(run).Granted = module.SetPassedAndGetRewards(run.starsCount);
    public override Task Reopen(UiWindowsManager windows) => windows.Show<GigaGrindWindow>().DisplayTask;

    public override ILevelScenario? CreateScenario(BaseLevelData data) => data switch
    {
        BossLevelData => null,
        BattleLevelData => new GigaGrindLevelScenario(),
        _ => throw new InvalidOperationException("Level must be BattleLevelData when gigagrind"),
    };

    public override Task ShowVictory(Scope battle)
    {
        var run = battle.Get<BattleRunData>();
        var found = run.GetCollectedItemsDefinitions(battle.Get<DefinitionsProvider>())
            .Select(item => new ResourceRewardData(item.Resource, 1, item.Guid, item.Grade));
        // An item that the win paid is among those collected already.
        var paid = GetRunData(run).Granted.Where(reward => reward.Resource is not IUnStackableItem);
        return battle.Get<UiWindowsManager>().Show<ExtraItemRewardsWindow>(
            w => w.SetParameters([.. paid, .. found], wereClaimed: false)).DisplayTask;
    }

    /// <summary>At the chosen difficulty. It starts without the energy too, but then has no energy boosters.</summary>
    public bool TryStart()
    {
        var plan = new GigaGrindPlan(module.Leveling, module.GetDifficulty(), DrawScenes());
        // There are no stages when every scene is locked; the run is then refused before any fee
        // is set.
        if (!module.IsDifficultyOpen || plan.TotalStages == 0) return false;
        // Read once, so that the fee and the energy boosters cannot disagree.
        bool hasEnergy = module.HasEnergyToStartGrind;
        return battles.TryStart(new(Entry(plan, hasEnergy))
        {
            Scenes = plan.Levels,
            Fee = hasEnergy ? battles.Fee(config.StartGrindPrice, nameof(RewardSource.GigaGrind)) : null,
        });
    }

    /// <summary>No scene is drawn twice, so with too few open scenes the run is shorter.</summary>
    string[] DrawScenes() =>
    [
        .. config.LevelsPool.Where(level => locks.IsUnlocked(level.Lock)).OrderBy(_ => random.Next())
            .Take(module.Leveling.StagesCount).Select(level => level.SceneName),
    ];

    RunEntry Entry(GigaGrindPlan plan, bool hasEnergy)
    {
        var entry = new RunEntry(Type, null) { starsCount = plan.LevelNumber - 1, modeData = plan };
        if (plan.LevelingData.SpecialProperty is { } special) entry = special.ChallengeProperty.AddTo(entry);
        if (!hasEnergy) return entry;
        // A booster is added once per stack: one with 3 stacks appears three times.
        return entry.Boosted([], module.GetEnergyBoosters().SelectMany(pair => Enumerable.Repeat(pair.Booster, pair.Stacks)));
    }
}
