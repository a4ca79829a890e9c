/*
 * Answers with a fixed session number and the running time of the loop, and writes events as text.
 */
namespace Core;

/// <summary>Can be registered in place of AndroidAnalyticsProvider, for a build that reports only to the log.</summary>
public sealed class EditorAnalyticsProvider(MainLoop loop, ByDeviceIdProvider device) : IAnalyticsProvider
{
    public int SessionNumber => 1;
    /// <summary>
    /// The cast comes before the division, so both round down: 119.9 seconds give 119, and then 1
    /// minute.
    /// </summary>
    public int CumulativeMinutes => (int)loop.RealTime / 60;

    public string GetId() => device.GetHashedDeviceId();
    public void TrackAdRevenue(AdInfo adInfo, string platform, string currency, AnalyticsNetworkType networks) { }

    public void TrackEvent(string name, AnalyticsNetworkType networks, params ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        var values = string.Join(',', parameters.ToArray().Select(pair => $"{pair.Name}:{pair.Value}"));
        // All is left out, so that the log names the single networks that it covers.
        var reached = Enum.GetValues<AnalyticsNetworkType>().Where(type => type != AnalyticsNetworkType.All && networks.HasFlag(type));
        loop.Log.Info($"Tracking event: {name}: {values}\nIn networks: {string.Concat(reached.Select(type => $" {type}"))}");
    }
}
