/*
 * Turns key-value pairs and ad impressions into AnalyticsParam arrays for AnalyticsService. Send
 * looks the service up anew on each call, and while there is none the event is dropped.
 */
namespace Services.Analytics;

/// <summary>The one network in use: it leads to the analytics service, and from there to its behaviours.</summary>
public sealed class ServicesAnalyticsNetwork(ServicesManager services) : IAnalyticsNetwork, IADTracker
{
    public AnalyticsNetworkType Type => AnalyticsNetworkType.Services;

    public void TrackEvent(string key, IReadOnlyDictionary<string, object?> parameters) =>
        Send(key, [.. parameters.Select(pair => new AnalyticsParam(pair.Key, pair.Value))]);

    public void TrackAdRevenue(AdInfo adInfo, string platform, string currency)
    {
        AnalyticsParam[] parameters = [.. adInfo.Impression(platform, currency).Select(pair => new AnalyticsParam(pair.Name, pair.Value))];
        // One impression goes out as two events with different names. Both get the same array, so
        // a receiver must not change it.
        Send(AdRevenue.AdImpressionEventName, parameters);
        Send(AdRevenue.MediationPurchaseEventName, parameters);
    }

    void Send(string name, AnalyticsParam[] parameters) => services.GetService<AnalyticsService>()?.SendAnalyticsEvent(name, parameters);
}
