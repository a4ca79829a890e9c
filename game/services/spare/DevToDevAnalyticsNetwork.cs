/*
 * Reports events and ad revenue to IUserMetrics through one queue for each kind. Start initialises
 * the metrics and then sets initialized; until then the Track methods only fill their queues, and
 * afterwards each call empties its own queue, oldest first. Events pass through Send, which
 * converts their parameters, while ad revenue goes to the metrics directly.
 */
namespace Services.Analytics;

/// <summary>Not in use. What comes before it is ready is sent with the next of its kind. With `--dev` it reports nothing.</summary>
public sealed class DevToDevAnalyticsNetwork(IUserMetrics metrics, ServicesManager services, BuildMode build, Log log)
    : IAnalyticsNetwork, IADTracker, IParamHandler, IStart
{
    readonly record struct SendCache(string Key, IReadOnlyDictionary<string, object?> SendData);

    readonly Queue<SendCache> sendQueue = [];
    readonly Queue<AdInfo> adRevenueEventsQueue = [];
    bool initialized;

    public AnalyticsNetworkType Type => AnalyticsNetworkType.DevToDev;
    public string? UserId { get; private set; }

    public async void Start()
    {
        if (build.IsDevelopment) return;
        await metrics.Initialize(
            services.SettingsCollection.GetServiceSettingsBaseOnType<DevToDevSettings>()?.AppKey ?? "", verbose: false);
        // Set only after Initialize has ended, as it opens both queues for sending.
        initialized = true;
        metrics.SetUserCard("InstallSource", metrics.InstallerName);
        UserId = await metrics.GetUserId();
        log.Info($"DevToDev id is {UserId}");
    }

    public void SetParam(string key, string value) => metrics.SetUserCard(key, value);

    public void TrackEvent(string key, IReadOnlyDictionary<string, object?> parameters)
    {
        if (build.IsDevelopment) return;
        // Queued even when ready, so that earlier events go out before this one.
        sendQueue.Enqueue(new(key, parameters));
        while (initialized && sendQueue.TryDequeue(out var next)) Send(next);
    }

    public void TrackAdRevenue(AdInfo adInfo, string platform, string currency)
    {
        if (build.IsDevelopment) return;
        adRevenueEventsQueue.Enqueue(adInfo);
        while (initialized && adRevenueEventsQueue.TryDequeue(out var ad))
            metrics.AdImpression(ad.NetworkName, ad.Revenue, ad.Placement, ad.AdUnitIdentifier);
    }

    void Send(SendCache cached)
    {
        var parameters = new Dictionary<string, object>();
        // Leaves out the device id and whatever converts to null or an empty text.
        foreach (var (key, value) in cached.SendData)
            if (key != AnalyticsConstants.DeviceIDParamName && Convert(value) is { } converted and not "") parameters[key] = converted;
        metrics.CustomEvent(cached.Key, parameters);
    }

    /// <summary>
    /// Widens int to long and float to double, so 3 becomes 3L. Other kinds become text: true is
    /// sent as True.
    /// </summary>
    static object? Convert(object? value) => value switch
    {
        int whole => (long)whole,
        float number => (double)number,
        long or double => value,
        _ => value?.ToString(),
    };
}
