/*
 * Sends game events, advertisement revenue and player parameters to the registered networks. The
 * constructor indexes the networks by type and counts the session. TrackEvent builds one map for
 * each event and gives it to the networks chosen by the mask, while revenue and parameters go to
 * those that implement the matching interface. All three run through TellEach, which keeps a
 * failure to the network that caused it.
 */
namespace Core;

/// <summary>Adds the parameters that every event carries, and hands it to the networks. One that throws is only logged.</summary>
public sealed class AndroidAnalyticsProvider : IAnalyticsProvider
{
    const string SessionKey = "SessionNumber";

    readonly Dictionary<AnalyticsNetworkType, IAnalyticsNetwork> analyticsNetworks;
    readonly ByDeviceIdProvider device;
    readonly PlayTime playTime;
    readonly Log log;

    public AndroidAnalyticsProvider(
        IReadOnlyList<IAnalyticsNetwork> networks, ByDeviceIdProvider device, PlayTime playTime, PreferencesProvider preferences, Log log)
    {
        (this.device, this.playTime, this.log) = (device, playTime, log);
        // Two networks of the same Type make this throw.
        analyticsNetworks = networks.ToDictionary(network => network.Type);
        // The first run reads 1 and stores 2, the second reads 2 and stores 3.
        SessionNumber = preferences.Read(SessionKey, 1);
        preferences.Write(SessionKey, SessionNumber + 1);
    }

    public int SessionNumber { get; }
    public int CumulativeMinutes => playTime.CumulativeMinutes;

    string DeviceId => field ??= device.GetHashedDeviceId();

    public string GetId() => "NA";

    public void TrackEvent(string name, AnalyticsNetworkType networks, params ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        // A span cannot be captured by the lambda below, so its entries are copied. Of two with
        // the same name the later value stays.
        var map = new OrderedDictionary<string, object?>();
        foreach (var (key, value) in parameters) map[key] = value;
        log.Info($"[Analytics] {name} {string.Join(' ', map.Select(pair => $"{pair.Key}={pair.Value}"))}");
        // TryAdd lets an event's own value win over the common one. Both are added after the log
        // line, which therefore lacks them.
        map.TryAdd(SessionKey, SessionNumber);
        map.TryAdd(AnalyticsConstants.DeviceIDParamName, DeviceId);
        TellEach<IAnalyticsNetwork>(network =>
        {
            if (networks.HasFlag(network.Type)) network.TrackEvent(name, map);
        });
    }

    /// <summary>Goes to all that take revenue, whatever the mask.</summary>
    public void TrackAdRevenue(AdInfo adInfo, string platform, string currency, AnalyticsNetworkType networks) =>
        TellEach<IADTracker>(tracker => tracker.TrackAdRevenue(adInfo, platform, currency));

    public void SetParam(string key, string val) => TellEach<IParamHandler>(handler => handler.SetParam(key, val));

    void TellEach<T>(Action<T> tell)
    {
        foreach (var network in analyticsNetworks.Values.OfType<T>())
            try { tell(network); }
            catch (Exception e) { log.Error(network, e); }
    }
}
