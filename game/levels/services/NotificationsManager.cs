namespace Levels;

/// <summary>Turns what happens in a stage into banners and the card choice.</summary>
public sealed class NotificationsManager(
    Scope scope, UiWindowsManager windows, RunProgress progress, QuickBuffsController quickBuffs, Level level, PlayerFinder playerFinder)
        : IStart
{
    void IStart.Start()
    {
        scope.Listen<KillAllEnemyEvent>(Handle);
        scope.Listen<SpawnNewWaveEvent>(wave => { if (wave.Data.showSwarmNotification) windows.Show<NotificationsWindow>().ShowSwarm(); });
        scope.Listen<AirdropEvent>(_ => windows.Show<NotificationsWindow>().ShowAirdrop());
        scope.Listen<NewLevelReachedEvent>(Handle);
        scope.Listen<PlayerStartDeathEvent>(Handle);
    }

    void Handle(KillAllEnemyEvent _)
    {
        if (!progress.HasMoreRounds && progress.GetCurrentStageIndex() is >= 0 and var index)
            windows.Show<NotificationsWindow>().ShowNewLevel(index + 1);
    }

    /// <summary>
    /// A fall closes all windows, also a card choice that was earned in the same frame: that is shown again after the revive.
    /// </summary>
    async void Handle(PlayerStartDeathEvent _)
    {
        await scope.Until(() => playerFinder.P.IsAlive);
        if (windows.Get<ProgressionWindow>() is { Open: false }) windows.Show<ProgressionWindow>();
    }

    async void Handle(NewLevelReachedEvent _)
    {
        if (!playerFinder.P.IsAlive) await scope.Until(() => playerFinder.P.IsAlive);
        if (level is { IsLastScenario: true, LevelScenario.IsFightOver: true } || level.QuickBuffsSet is not { } cards) return;
        windows.Show<ProgressionWindow>(w => w.SetParameters(new(() => quickBuffs.TakeThreeRandom(cards.quickBuffs), ShowTakeAll: true)));
    }
}
