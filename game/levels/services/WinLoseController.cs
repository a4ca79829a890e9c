namespace Levels;

/// <summary>Turns the end of a stage into its consequences: pay, statistics and a save after a win; a revive or the lose screen after a fall.</summary>
public sealed class WinLoseController
{
    const float LoseDelay = 1.5f;

    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly LevelPassStatisticModule levelPasses = null!;
    [Inject] readonly EpisodePassStatisticModule episodePasses = null!;
    [Inject] readonly PiggyBanksModule piggyBanks = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly BattleGlobals globals = null!;
    [Inject] readonly ReviveConfig reviveConfig = null!;
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly RunProgress progress = null!;
    [Inject] readonly EpisodeRewards rewards = null!;
    [Inject] readonly PlayerFinder playerFinder = null!;

    readonly Scope scope;
    readonly Level level;
    readonly double loadedAt;
    bool expReceived, defeated;
    int fall;               // counts up, so that a delayed lose screen knows when it is no longer meant

    public WinLoseController(Scope scope, Level level)
    {
        (this.scope, this.level, loadedAt) = (scope, level, scope.Loop.GameTime);
        scope.Inject(this);
        scope.Listen<PlayerStartDeathEvent>(Handle);
        scope.Listen<TimeOutEvent>(Handle);
        scope.Listen<DefeatEvent>(Handle);
        level.LevelScenario.OnFinished += FinishLogic;
    }

    public GameResourceBase ExpRes => definitions.Get<GameResourceBase>("AccountProgressionExpRes");

    /// <summary>Experience and piggy-bank progress for as much of the level as was done: once in a scene, and only where the mode pays any.</summary>
    public void AddLevelCompletionProgressRewards(EpisodeConfig.LevelData? levelData)
    {
        if (expReceived || levelData == null || !run.Mode.PaysExperience(run)) return;
        expReceived = true;
        int exp = (int)(levelData.expReward * level.LevelScenario.ProgressData.Progress * run.Entry.waveCapacityMultiplier);
        if (exp > 0) resources.Add(ExpRes, exp);
        piggyBanks.AddProgressInBattle(level.LevelScenario switch
        {
            SetScenario set when set == progress.WholeRunSet => set.CurrentIndex,
            EndlessBattleLevelScenario => 0,
            var other => other.ProgressData.Progress,
        });
    }

    /// <summary>Whoever has revived the hero by other means calls this.</summary>
    public void CancelShowLoseWithDelay() => fall++;

    void FinishLogic()
    {
        if (defeated) return;
        if (globals.killAllMonstersAudioClip is { } sound) sounds.Play(sound);
        using var whole = saves.InOneStep();
        AddLevelCompletionProgressRewards(run.CurrentLevelData);
        run.totalTime += TimeSpan.FromSeconds(scope.Loop.GameTime - loadedAt);
        if (level.IsLastScenario) WinRun();
        if (run.CurrentLevelData is { } levelData) levelPasses.OnLevelWin(levelData, run.starsCount, silence: false, run.episodeType);
        _ = saves.Save(sendToServer: false);
    }

    void WinRun()
    {
        if (run.levelsOrderConfig is { } episode)
        {
            episodePasses.OnEpisodeWin(episode.id, run.totalTime);
            scope.Publish(new EpisodePassedEvent(run.episodeType, episode.id));
            if (run.episodeType == EpisodeType.EpisodeDefault) might.TryIterateLaggingMight(episode.id);
        }
        rewards.Pay();
    }

    async void Handle(PlayerStartDeathEvent fallen)
    {
        int own = ++fall;
        _ = saves.Save(sendToServer: false);
        windows.HideAll();
        await scope.WaitGame(LoseDelay);
        if (own != fall || defeated) return;
        if (run.freeRevives < 1)
        {
            ShowLoseScreen(LoseState.PlayerDead);
            return;
        }
        run.freeRevives--;
        playerFinder.P.Revive(reviveConfig.invulnerabilityTimeAfterRevive, reviveConfig.hpPercentAfterRevive);
    }

    void Handle(TimeOutEvent timeOut)
    {
        if (timeOut.TimeOutCondition == TimeOutCondition.Lose) ShowLoseScreen(LoseState.TimeOut);
    }

    void Handle(DefeatEvent defeat)
    {
        defeated = true;
        AddLevelCompletionProgressRewards(run.CurrentLevelData);
        _ = saves.Save(sendToServer: false);
    }

    void ShowLoseScreen(LoseState state) => windows.Show<LoseScreen>(w => w.SetParameters(state));
}
