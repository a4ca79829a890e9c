namespace Modes;

/// <summary>A run without an episode: its stages are drawn at the start, and lie in its extra data.</summary>
public sealed class GigaGrindMode(GigaGrindModule module, GigaGrindConfig config, BattleEntry battles, LocksResolver locks, StartOptions options)
    : BattleMode(EpisodeType.GigaGrind)
{
    readonly Random random = new(options.Get("seed", Environment.TickCount));

    public static GigaGrindBattleRunData Grind(BattleRunData run) =>
        run.GetExtraData<GigaGrindBattleRunData>() ?? throw new InvalidOperationException("a giga grind run needs its data");

    public override bool ShowsTrack(BattleRunData run) => true;
    public override (int Index, int Count) StageOf(BattleRunData run) => (Grind(run).CurrentStage, Grind(run).TotalStages);
    public override bool IsLastStage(BattleRunData run) => Grind(run).CurrentStage + 1 == Grind(run).TotalStages;
    public override string NextStage(BattleRunData run) => Grind(run).Levels[++Grind(run).CurrentStage];
    public override string Label(BattleRunData run, Level level) => $"P_{Grind(run).LevelNumber}_S-{Grind(run).CurrentStage}";
    public override void OnRunWon(BattleRunData run) => Grind(run).Granted = module.SetPassedAndGetRewards(run.starsCount);
    public override Task Reopen(UiWindowsManager windows) => windows.Show<GigaGrindWindow>().DisplayTask;

    public override ILevelScenario? CreateScenario(BaseLevelData data) => data switch
    {
        BossLevelData => null,
        BattleLevelData => new GigaGrindLevelScenario(),
        _ => throw new InvalidOperationException("Level must be BattleLevelData when gigagrind"),
    };

    public override async void ShowVictory(Scope battle)
    {
        var run = battle.Get<BattleRunData>();
        var found = run.GetCollectedItemsDefinitions(battle.Get<DefinitionsProvider>())
            .Select(item => new ResourceRewardData(item.Resource, 1, item.Guid, item.Grade));
        // An item that the win paid is among those collected already.
        var paid = Grind(run).Granted.Where(reward => reward.Resource is not IUnStackableItem);
        await battle.Get<UiWindowsManager>().Show<ExtraItemRewardsWindow>(w => w.SetParameters([.. paid, .. found])).DisplayTask;
        battle.Get<SceneLoader>().LoadMetaOrTutor();
    }

    /// <summary>At the chosen difficulty. It starts without the energy too, but then has no energy boosters.</summary>
    public bool TryStart()
    {
        var grind = new GigaGrindBattleRunData { LevelingData = module.Leveling, LevelNumber = module.GetDifficulty(), Levels = DrawScenes() };
        if (!module.IsDifficultyOpen || grind.Levels.Count == 0) return false;
        bool energized = module.HasEnergyToStartGrind;
        return battles.TryStart(new(Type, Episode: null)
        {
            Scene = grind.Levels[0],
            Stars = grind.LevelNumber - 1,
            Fee = energized ? new(module.TrySpendEnergyToStartGrind, module.RefundEnergy) : null,
            Fill = run => Fill(run, grind, energized),
        });
    }

    /// <summary>None twice: with too few open scenes the run is shorter.</summary>
    string[] DrawScenes() =>
    [
        .. config.LevelsPool.Where(level => locks.IsUnlocked(level.Lock)).OrderBy(_ => random.Next())
            .Take(module.Leveling.StagesCount).Select(level => level.SceneName),
    ];

    void Fill(BattleRunData run, GigaGrindBattleRunData grind, bool energized)
    {
        run.SetExtraData(grind);
        grind.LevelingData.SpecialProperty?.ChallengeProperty.AddTo(run);
        if (!energized) return;
        foreach (var (booster, stacks) in module.GetEnergyBoosters()) run.playerBoosters.AddRange(Enumerable.Repeat(booster, stacks));
    }
}
