/*
 * Turns paid advertisements into what analytics needs: Subscribe converts the ads service's
 * revenue events to AdInfo for a handler, and Impression lays out an AdInfo as event parameters.
 */
namespace Services.Analytics;

static class AdRevenue
{
    public const string AdImpressionEventName = "ad_impression", MediationPurchaseEventName = "mediation_purchase";
    public const string MediationNetwork = "applovin";

    public static (string Name, object? Value)[] Impression(this AdInfo ad, string platform, string currency) =>
    [
        ("ad_platform", platform), ("ad_source", ad.NetworkName), ("ad_unit_name", ad.AdUnitIdentifier), ("ad_format", ad.AdFormat),
        ("value", ad.Revenue), ("currency", currency),
    ];

    /// <summary>The handler gets each paid advertisement, the mediation that showed it, and the currency.</summary>
    public static void Subscribe(ServicesManager manager, string prefix, Action<AdInfo, string, string> handler)
    {
        // Without an ads service there is only a warning, and the handler is never called.
        if (manager.GetService<AdsService>() is not { } ads)
        {
            manager.Scope.Loop.Log.Warn($"{prefix} EnableAdRevenue is true but AdvertisementManager is not found.");
            return;
        }
        // Missing texts become empty, but Placement may reach the handler as null. Each call of
        // Subscribe adds one more handler.
        ads.OnRevenue += paid => handler(
            new(paid.NetworkName ?? "", paid.Revenue, paid.Placement, paid.AdUnitIdentifier ?? "", paid.AdFormat.ToString()),
            paid.SdkName ?? "", paid.Currency ?? "");
    }
}
