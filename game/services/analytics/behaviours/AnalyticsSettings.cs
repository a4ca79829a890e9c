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

public sealed class DummyAnalyticsSettings : IServiceSettings<AnalyticsService>
{
    public bool enabled { get; init; }
}

public enum AdjustEnvironment { Sandbox, Production }

public enum AdjustLog { Verbose = 1, Debug, Info, Warn, Error, Assert, Suppress }

public sealed class AdjustEventToken : Definition
{
    public string Token { get; init; } = "";
}

public sealed class AdjustEventTokensContainer : IdsCollection<AdjustEventToken>;

public sealed class AdjustSettings : IServiceSettings<AnalyticsService>
{
    public string AppToken { get; init; } = "";
    public bool EnableAdRevenue { get; init; }
    public AdjustEnvironment Environment { get; init; }
    public AdjustLog LogLevel { get; init; } = AdjustLog.Info;
    public AdjustEventTokensContainer? EventTokens { get; init; }
}

public enum TrackingMode { None, Auto, Manual }

public sealed class AppMetricaSettings : IServiceSettings<AnalyticsService>
{
    public string ApiKey { get; init; } = "";
    public TrackingMode AdRevenueTrackingMode { get; init; }
}

public sealed class DevToDevSettings : IServiceSettings<AnalyticsService>
{
    public string AppKey { get; init; } = "";
    public string SecretKey { get; init; } = "";
}
