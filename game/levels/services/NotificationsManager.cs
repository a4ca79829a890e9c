namespace Levels;

/// <summary>Turns what happens in a stage into banners and the card choice.</summary>
public sealed class NotificationsManager(
    Scope scope, UiWindowsManager windows, RunProgress progress, QuickBuffsController quickBuffs, Level level, PlayerFinder playerFinder) : IStart
{
    int choicesOwed;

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
        bool stageGoesOn = progress.WholeRunSet == null && level.LevelScenario is SetScenario { IsAtLastEntry: false };
        if (!stageGoesOn && progress.GetCurrentStageIndex() is >= 0 and var index) windows.Show<NotificationsWindow>().ShowNewLevel(index + 1);
    }

    void Handle(NewLevelReachedEvent _)
    {
        choicesOwed++;
        if (playerFinder.P.IsAlive) OfferCards();
    }

    /// <summary>A fall closes all windows, also a choice that was earned in the same frame.</summary>
    async void Handle(PlayerStartDeathEvent _)
    {
        await scope.Until(() => playerFinder.P.IsAlive);
        for (int i = choicesOwed; i > 0; i--) OfferCards();
    }

    void OfferCards()
    {
        if (level is { IsLastScenario: true, LevelScenario.IsFightOver: true } || level.QuickBuffsSet is not { } cards) return;
        windows.Show<ProgressionWindow>(w => w.SetParameters(new(() => quickBuffs.TakeThreeRandom(cards.quickBuffs), () => choicesOwed--, ShowTakeAll: true)));
    }
}
