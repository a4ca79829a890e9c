namespace UI.Hub;

/// <summary>The windows that open by themselves in the hub.</summary>
public enum WindowType
{
    AccountLevelRewardsWindow, VisualTutorialUI, VisualTutorialMeta, BundleOffersWindow, PiggyBankWindow, DailyRewardsWindow, AfterBattleWindows,
    TopUpWindow, EnablePushNotificationsWindow, SevenDaysEventWindow, NoAdsOfferWindow, HalloweenStartWindow, TemporaryEventsInfoWindow,
    SupplyRunLeaderboardInfo, ChristmasStartWindow, GlobalLeaderboard, GiftOffersWindow, SpecialOffersWindow,
}

/// <summary>The order in which they are offered. A kind that is not listed never opens by itself.</summary>
public sealed class UIWindowOrderConfig : Definition, IDefinitionSingle
{
    public required IReadOnlyList<WindowType> Windows { get; init; }
}

/// <summary>A feature's place in the hub's queue of pop-ups; its installer adds it to the hub. Asking changes nothing: what was shown is noted by Show.</summary>
public interface IStartWindow
{
    WindowType Type { get; }
    bool CanShow { get; }

    /// <summary>It is due even while other windows are open. Only offers ever are.</summary>
    bool CanShowWhenHudNotOnTop => false;

    /// <summary>Done when its windows have closed.</summary>
    Task Show();
}

/// <summary>Offers the hub's pop-ups one after the other, for as long as the hub stands, and only while the player is not busy with something else.</summary>
public sealed class MetaSceneStarter(
    Scope hub, UiWindowsManager windows, SceneLoader scenes, UIWindowOrderConfig order, IReadOnlyList<IStartWindow> features, Log log) : IStart
{
    const float Pause = 0.25f;

    public async void Start()
    {
        IStartWindow[] queue = [.. order.Windows.SelectMany(Of)];
        await hub.Until(() => !scenes.IsLoading);
        foreach (var left in Of(WindowType.AfterBattleWindows)) await Offer(left);
        while (true)
        {
            await hub.WaitReal(Pause);
            // From the top after each one: what the player has just taken may have made an earlier kind due.
            foreach (var feature in queue) if (await Offer(feature)) break;
        }
    }

    IEnumerable<IStartWindow> Of(WindowType type) => features.Where(feature => feature.Type == type);

    async ValueTask<bool> Offer(IStartWindow feature)
    {
        try
        {
            if (scenes.IsLoading || !(feature.CanShowWhenHudNotOnTop || feature.CanShow && windows.IsHudOnTop && !windows.IsBlocked)) return false;
            await feature.Show();
            return true;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            log.Error(feature, e);      // the others get their turn all the same
            return false;
        }
    }
}
