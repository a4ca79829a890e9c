namespace UI.Hub;

/// <summary>How much of the player's patience a kind of pop-up may claim.</summary>
public enum PopUpRank
{
    /// <summary>Showing it starts or pays something: it is never held back.</summary>
    Owed,

    /// <summary>While fewer than two windows have opened in this visit.</summary>
    News,

    /// <summary>Only as the first window of a visit, and as SalesPacing allows.</summary>
    Sale,
}

public static class WindowTypeExtensions
{
    public static PopUpRank Rank(this WindowType type) => type switch
    {
        WindowType.AfterBattleWindows or WindowType.AccountLevelRewardsWindow or WindowType.TemporaryEventsInfoWindow
            or WindowType.HalloweenStartWindow or WindowType.ChristmasStartWindow => PopUpRank.Owed,
        WindowType.VisualTutorialMeta or WindowType.VisualTutorialUI or WindowType.DailyRewardsWindow or WindowType.SevenDaysEventWindow
            or WindowType.GiftOffersWindow or WindowType.GlobalLeaderboard or WindowType.SupplyRunLeaderboardInfo
            or WindowType.EnablePushNotificationsWindow => PopUpRank.News,
        WindowType.PiggyBankWindow or WindowType.BundleOffersWindow or WindowType.SpecialOffersWindow or WindowType.TopUpWindow
            or WindowType.NoAdsOfferWindow => PopUpRank.Sale,
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    /// <summary>The player can buy or take something there, so a gift or a rewards window may follow it.</summary>
    public static bool HasFollowUps(this WindowType type) => type is not (WindowType.AccountLevelRewardsWindow or WindowType.VisualTutorialUI
        or WindowType.VisualTutorialMeta or WindowType.TopUpWindow or WindowType.EnablePushNotificationsWindow);
}
