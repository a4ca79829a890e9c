namespace UI.BundleOffers;

public static class SubscriptionPrices
{
    /// <summary>The introductory price, for one who has never subscribed; else the usual one.</summary>
    public static string GetSubPrice(this IStoreManager store, string inAppId) =>
        store.GetSubscriptionInfo(inAppId) is { IsSubscribed: false, IsExpired: false, IntroductoryPrice: not null } info
            ? info.IntroductoryPriceText
            : store.GetLocalizedPrice(inAppId);
}
