namespace UI.Hub;

/// <summary>The windows that open by themselves in the hub.</summary>
public enum WindowType
{
    AccountLevelRewardsWindow, VisualTutorialUI, VisualTutorialMeta,
    BundleOffersWindow, PiggyBankWindow, DailyRewardsWindow, AfterBattleWindows,
    TopUpWindow, EnablePushNotificationsWindow, SevenDaysEventWindow, NoAdsOfferWindow, HalloweenStartWindow, TemporaryEventsInfoWindow,
    SupplyRunLeaderboardInfo, ChristmasStartWindow, GlobalLeaderboard, GiftOffersWindow, SpecialOffersWindow,
}

/// <summary>The order in which they are offered. A kind that is not listed never opens by itself.</summary>
public sealed class UIWindowOrderConfig : Definition, IDefinitionSingle
{
    public required IReadOnlyList<WindowType> Windows { get; init; }
}

/// <summary>
/// A feature's place in the hub's queue of pop-ups; its installer adds it to the hub. Asking whether it is due must change nothing, because
/// it may be held back until the next visit: only `Show` notes that it was shown.
/// </summary>
public interface IStartWindow
{
    WindowType Type { get; }
    PopUpRank Rank { get; }
    bool CanShow { get; }

    /// <summary>The player can buy or take something there, so a gift or a rewards window may follow it.</summary>
    bool HasFollowUps => true;

    /// <summary>It is due while other windows are open. Only offers ever are.</summary>
    bool CanShowWhenHudNotOnTop => false;

    /// <summary>It offers the same until the player buys it, so it comes at most once a day.</summary>
    bool IsOncePerDay => false;

    /// <summary>It only goes on with what the player has just done: it is neither counted nor held back.</summary>
    bool IsSequel => false;

    /// <summary>For a feature that has to ask the server. `considerTryCount`: the queue only looks whether anything is due.</summary>
    ValueTask<bool> CanShowAsync(bool considerTryCount) => new(CanShow);

    /// <summary>Done when its windows have closed.</summary>
    Task Show();
}

/// <summary>A gift that a purchase has earned. It comes before the queue of pop-ups, and right after each that `HasFollowUps`.</summary>
public interface IFirstPurchaseGift
{
    bool CanShowWhenCanReceive { get; }

    Task ShowFirstPurchaseWindow();
}
