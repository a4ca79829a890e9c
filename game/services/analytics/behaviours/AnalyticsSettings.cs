namespace Services.Analytics;

// Entries of the analytics service's record. Keys are filled in by whoever builds the game for a collector; none is shipped.

public sealed class AppsFlyerSettings : IServiceSettings<AnalyticsService>
{
    public string DevKey { get; init; } = "";
    public string AppBundle { get; init; } = "";
    public bool IsDebug { get; init; }
    public bool EnableAdRevenue { get; init; }
}

public sealed class FirebaseAnalyticsSettings : IServiceSettings<AnalyticsService>
{
    public bool EnableAdRevenue { get; init; }
}

public sealed class DevToDevSettings : IServiceSettings<AnalyticsService>
{
    public string AppKey { get; init; } = "";
    public string SecretKey { get; init; } = "";
}
