namespace Core;

[Flags]
public enum AnalyticsNetworkType { AppMetrica = 1, AppsFlyer = 2, DevToDev = 4, FireBase = 8, Services = 16, All = int.MaxValue }

/// <summary>One advertisement that was shown, and what it brought in.</summary>
public sealed record AdInfo(string NetworkName, double Revenue, string? Placement, string AdUnitIdentifier, string AdFormat);

/// <summary>Where the game reports what players do. It all ends in a file in the player's folder.</summary>
public interface IAnalyticsProvider
{
    /// <summary>How often the game was started on this machine, this time included.</summary>
    int SessionNumber { get; }

    /// <summary>Played over all runs, the current minute included.</summary>
    int CumulativeMinutes { get; }

    void TrackEvent(string name, params ReadOnlySpan<(string Name, object? Value)> parameters) =>
        TrackEvent(name, AnalyticsNetworkType.All, parameters);

    void TrackEvent(string name, AnalyticsNetworkType networks, params ReadOnlySpan<(string Name, object? Value)> parameters);
    string GetId();
    void TrackAdRevenue(AdInfo adInfo, string platform, string currency, AnalyticsNetworkType networks = AnalyticsNetworkType.All);

    /// <summary>Something about the player, and not about one event.</summary>
    void SetParam(string key, string val) { }
}

/// <summary>Gets the events that have its bit. Adding it to the application is all it takes.</summary>
public interface IAnalyticsNetwork
{
    AnalyticsNetworkType Type { get; }

    /// <summary>Each event has a map of its own, which may be kept.</summary>
    void TrackEvent(string key, IReadOnlyDictionary<string, object?> parameters);
}

public interface IADTracker
{
    void TrackAdRevenue(AdInfo adInfo, string platform, string currency);
}

public interface IParamHandler
{
    void SetParam(string key, string value);
}

public static class AnalyticsConstants
{
    public const string DeviceIDParamName = "DeviceId";
    public const string SegmentSentPreferencesKey = "SegmentSentKey";
    public const string ADWatchedCountKeyForSegment = "ADWatchedCountKeyForSegment";

    static readonly (double Bound, string Key)[] segments =
    [
        (0.25, "huge3"), (0.2, "huge2"), (0.15, "huge1"), (0.1, "high3"), (0.07, "high2"), (0.05, "high1"),
        (0.03, "med3"), (0.02, "med2"), (0.01, "med1"), (0.006, "low3"), (0.003, "low2"),
    ];

    public static string GetSegmentKey(double revenue) => Array.Find(segments, segment => revenue >= segment.Bound).Key ?? "low1";
}
