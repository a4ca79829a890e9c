namespace Episodes;

/// <summary>
/// Pays for a stage, and with the last one for the run, in the same save as the win. The end screens only show it: whoever closes the game
/// on the way to the exit has lost nothing.
/// </summary>
public sealed class EpisodeRewards
{
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly RunProgress progress = null!;
    [Inject] readonly LevelPassStatisticModule levelPasses = null!;
    [Inject] readonly EpisodePassStatisticModule episodePasses = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly RewardsApplier applier = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly SavesManager saves = null!;

    readonly Dictionary<string, int> granted = [];
    readonly Scope scope;
    readonly Level level;
    readonly double loadedAt;
    int paidExp;
    float countedStages;

    public EpisodeRewards(Scope scope, Level level)
    {
        (this.scope, this.level) = (scope, level);
        loadedAt = scope.Loop.GameTime;
        scope.Inject(this);
    }

    /// <summary>The whole run is won.</summary>
    public bool IsPaid { get; private set; }

    /// <summary>Rewards are being paid that were not found in the battle, so they get no note over the hero's head.</summary>
    public bool IsPaying { get; private set; }

    /// <summary>What the episode gave, by resource id.</summary>
    public IReadOnlyDictionary<string, int> Granted => granted;

    public GameResourceBase ExpRes => definitions.Get<GameResourceBase>("AccountProgressionExpRes");

    public void PayWin()
    {
        using var step = saves.InOneStep();
        PayProgress();
        run.totalTime += TimeSpan.FromSeconds(scope.Loop.GameTime - loadedAt);
        if (level.IsLastScenario) PayRun();
        if (run.CurrentLevelData is { } levelData) levelPasses.OnLevelWin(levelData, run.starsCount, silence: false, run.episodeType);
        _ = saves.Save(sendToServer: false);
    }

    /// <summary>
    /// The run may end here, or go on after a revive. Many players close the game now: what the stage has earned is theirs already.
    /// </summary>
    public void PayUnfinishedStage()
    {
        using var step = saves.InOneStep();
        IsPaying = true;
        PayProgress();
        run.Mode.OnPossibleDefeat(run);
        IsPaying = false;
        _ = saves.Save(sendToServer: false);
    }

    /// <summary>
    /// Pays experience and counts stages played, for the part of this stage that is done by now. A later call adds the difference. Does
    /// nothing in a mode that pays no experience.
    /// </summary>
    void PayProgress()
    {
        if (run.CurrentLevelData is not { } levelData || !run.Mode.PaysExperience(run)) return;
        int exp = (int)(levelData.expReward * level.LevelScenario.ProgressData.Progress * run.Entry.waveCapacityMultiplier);
        if (exp > paidExp)
        {
            resources.Add(ExpRes, exp - paidExp);
            paidExp = exp;
        }
        float stages = progress.StagesPlayed;
        if (stages > countedStages)
        {
            scope.Publish(new StagesPlayedEvent(stages - countedStages));
            countedStages = stages;
        }
    }

    /// <summary>Called before the last level's win is counted.</summary>
    void PayRun()
    {
        IsPaid = true;
        if (run.levelsOrderConfig is { } won)
        {
            episodePasses.OnEpisodeWin(won.id, run.totalTime);
            scope.Publish(new EpisodePassedEvent(run.episodeType, won.id));
            if (run.episodeType == EpisodeType.EpisodeDefault) might.TryIterateLaggingMight(won.id);
        }
        IsPaying = true;
        run.Mode.OnRunWon(run);
        if (run.levelsOrderConfig is { } episode) PayFor(episode);
        IsPaying = false;
    }

    void PayFor(EpisodeConfig episode)
    {
        var given = applier.ApplyRewards(episode.winRewards);
        bool isFirst = run.starsCount == 0 && levelPasses.WinCount(episode.levels[^1], starsCount: 0) == 0;
        if (isFirst) given.AddRange(applier.ApplyRewards(episode.firstCompleteRewards));
        foreach (var (resource, count, _) in given) granted[resource.Id] = granted.GetValueOrDefault(resource.Id) + count;
    }
}
