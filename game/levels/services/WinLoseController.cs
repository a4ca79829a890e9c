namespace Levels;

/// <summary>
/// Runs the end of a stage. `Win` leads from the last foe through the exit to the next scene, `Lose` from a fall, or the last second, to a
/// revive or the way home.
/// </summary>
public sealed class WinLoseController
{
    const float LoseDelay = 1.5f;

    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly SceneLoader loader = null!;
    [Inject] readonly PlayerDeathCounterModule deaths = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly BattleGlobals globals = null!;
    [Inject] readonly ReviveConfig reviveConfig = null!;
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly RunProgress progress = null!;
    [Inject] readonly EpisodeRewards rewards = null!;
    [Inject] readonly PlayerFinder playerFinder = null!;

    readonly Scope scope;
    readonly Level level;
    readonly TaskCompletionSource departure = new();
    int deathId;            // counts up; a delayed lose screen is dropped when this has changed

    public WinLoseController(Scope scope, Level level)
    {
        (this.scope, this.level) = (scope, level);
        scope.Inject(this);
        scope.Listen<PlayerStartDeathEvent>(_ => OnHeroDeath());
        scope.Listen<TimeOutEvent>(timeOut => { if (timeOut.TimeOutCondition == TimeOutCondition.Lose) Lose(LoseState.TimeOut); });
        // A player who closes the game in a fight gets what giving up would pay.
        scope.Listen<GameAside>(change => { if (change.Aside && !RestartsAfterDeath) rewards.PayUnfinishedStage(); });
        level.LevelScenario.OnFinished += Win;
    }

    /// <summary>After a fall the stage begins again, and has earned nothing.</summary>
    bool RestartsAfterDeath => level.Data is BattleLevelData { CanRestartAfterDeath: true };

    /// <summary>To be called when the hero is revived by other means: no lose screen follows.</summary>
    public void CancelShowLoseWithDelay() => deathId++;

    /// <summary>The hero goes from a stage that is won: out of its exit, or home.</summary>
    public void Leave()
    {
        scope.Publish(new StageLeftEvent());
        departure.TrySetResult();
    }

    /// <summary>The player wants to go home. A run that is won cannot be lost any more.</summary>
    public async void GiveUp()
    {
        if (!rewards.IsPaid)
        {
            Lose(LoseState.PlayerDead, gaveUp: true);
            return;
        }
        if (progress.IsChestComing) await scope.Until(() => !progress.IsChestComing);
        Leave();
    }

    async void Win()
    {
        if (globals.killAllMonstersAudioClip is { } sound) sounds.Play(sound);
        rewards.PayWin();
        await departure.Task;
        if (level.IsLastScenario)
        {
            await run.Mode.ShowVictory(scope);
            loader.LoadMetaOrTutor();
        }
        else loader.LoadScene(new BattleScene(run.Mode.NextStage(run)));
    }

    async void OnHeroDeath()
    {
        int id = ++deathId;
        if (RestartsAfterDeath) _ = saves.Save(sendToServer: false);
        else rewards.PayUnfinishedStage();
        windows.HideAll();
        await scope.WaitGame(LoseDelay);
        if (id != deathId) return;
        if (run.freeRevives < 1)
        {
            Lose(LoseState.PlayerDead);
            return;
        }
        run.freeRevives--;
        playerFinder.P.Revive(reviveConfig.invulnerabilityTimeAfterRevive, reviveConfig.hpPercentAfterRevive);
    }

    async void Lose(LoseState state, bool gaveUp = false)
    {
        if (windows.IsActive<LoseScreen>()) return;
        var screen = windows.Show<LoseScreen>();
        if (!gaveUp && RestartsAfterDeath)
        {
            playerFinder.P.DeathNotRevive();
            await scope.NextFrame();
            loader.RestartStage(level.Scene.Id, run);
            return;
        }
        rewards.PayUnfinishedStage();
        if (!gaveUp && await screen.OfferRevive(state)) return;

        level.LevelScenario.OnFinished -= Win;
        if (run.CurrentLevelData is { } entry && run.Mode.CountsDefeats) deaths.IncrementDeathCountOnLevel(entry);
        playerFinder.P.DeathNotRevive();
        scope.Publish(new DefeatEvent(state));
        _ = saves.Save(sendToServer: false);
        await screen.ShowSummary(run.Mode.CreateDefeatSummary());
        loader.LoadMeta();
    }
}
