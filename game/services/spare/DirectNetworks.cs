/*
 * Passes game events on to one collector per class; two of the classes also report the revenue of
 * advertisements. The first drops an event while its collector is not initialized, the second
 * sends at once, and the third holds each event until a check started in its constructor has
 * ended. The two TrackEvent methods that convert values to text leave the caller's dictionary as
 * it is.
 */
namespace Services.Analytics;

// These networks talk to their collectors directly. None is in use; the application's installer can add any of them.

public sealed class AppMetricaAnalyticsNetwork(IMetrics metrics) : IAnalyticsNetwork
{
    public AnalyticsNetworkType Type => AnalyticsNetworkType.AppMetrica;

    public void TrackEvent(string key, IReadOnlyDictionary<string, object?> parameters)
    {
        if (metrics.IsInitialized) metrics.ReportEvent(key, parameters);
    }
}

public sealed class AppsFlyerAnalyticsNetwork(IAttribution attribution, PreferencesProvider preferences) : IAnalyticsNetwork, IADTracker
{
    static readonly Dictionary<string, string> none = [];

    public AnalyticsNetworkType Type => AnalyticsNetworkType.AppsFlyer;

    /// <summary>
    /// The collector takes only text: a float keeps one decimal, so 2.34f goes out as 2.3, other
    /// types use their own format, and null becomes an empty string.
    /// </summary>
    public void TrackEvent(string key, IReadOnlyDictionary<string, object?> parameters) => attribution.SendEvent(key,
        parameters.ToDictionary(pair => pair.Key, pair => pair.Value is float number ? $"{number:F1}" : $"{pair.Value}"));

    /// <summary>The revenue of the second rewarded advertisement puts the player into a segment, once.</summary>
    public void TrackAdRevenue(AdInfo adInfo, string platform, string currency)
    {
        attribution.SendEvent("af_ad_revenue_IAE", new Dictionary<string, string> { ["af_revenue"] = $"{adInfo.Revenue:F30}" });
        attribution.LogAdRevenue(new(adInfo.NetworkName, AdRevenue.MediationNetwork, currency, adInfo.Revenue), none);
        if (preferences.Read(AnalyticsConstants.SegmentSentPreferencesKey, false)) return;
        // The test is for equality, so a call that finds a count of 3 sends no segment, and a
        // missing count reads as 0.
        if (preferences.Read(AnalyticsConstants.ADWatchedCountKeyForSegment, 0) != 2) return;
        attribution.SendEvent($"{AdRevenue.MediationNetwork}_cpm_segment_{AnalyticsConstants.GetSegmentKey(adInfo.Revenue)}", none);
        preferences.Write(AnalyticsConstants.SegmentSentPreferencesKey, true);
    }
}

/// <summary>An event waits for the check of the dependencies, and is dropped if that fails or takes more than some seconds.</summary>
public sealed class FirebaseAnalyticsNetwork : IAnalyticsNetwork, IADTracker
{
    const string Prefix = "[FirebaseAnalyticsNetwork]";
    const int EVENT_HOLD_TIMEOUT = 4;

    readonly Scope application;
    readonly IEventCollector events;
    readonly Task<bool> check;

    public FirebaseAnalyticsNetwork(Scope application, IAppBackend backend, IEventCollector events, Log log)
    {
        (this.application, this.events) = (application, events);
        // The check starts here, once for all events. It uses the events field and may run in part
        // before the constructor returns, so the fields must be set first.
        check = Check(backend, log);
    }

    public AnalyticsNetworkType Type => AnalyticsNetworkType.FireBase;

    public async void TrackEvent(string key, IReadOnlyDictionary<string, object?> parameters)
    {
        if (await ValidateFirebaseState())
            events.LogEvent(key, [.. parameters.Select(pair => (pair.Key, (object?)pair.Value?.ToString()))]);
    }

    public async void TrackAdRevenue(AdInfo adInfo, string platform, string currency)
    {
        if (!await ValidateFirebaseState()) return;
        events.LogEvent(AdRevenue.AdImpressionEventName, adInfo.Impression(platform, currency));
        events.LogEvent(AdRevenue.MediationPurchaseEventName, adInfo.Impression(platform, currency));
    }

    /// <summary>
    /// The limit runs for each event apart. If the check ends after 6 seconds, an event from second
    /// 0 is dropped at 4, but one from second 3 may wait until 7 and is sent.
    /// </summary>
    async Task<bool> ValidateFirebaseState() =>
        await check.EndsWithin(application, TimeSpan.FromSeconds(EVENT_HOLD_TIMEOUT)) && await check;

    async Task<bool> Check(IAppBackend backend, Log log)
    {
        try
        {
            if (await backend.CheckAndFixDependencies() == DependencyStatus.Available)
            {
                events.IsCollectionEnabled = true;
                events.LogEvent("login");
                return true;
            }
        }
        catch (Exception e) { log.Error($"{Prefix} Firebase dependencies error: {e.Message}"); }
        // Reached by an exception as well as by a status other than Available, so an exception
        // leaves two errors in the log. Waiting events then see false and are dropped.
        log.Error($"{Prefix} Firebase is not available");
        return false;
    }
}
