/*
 * Holds the Adjust keys and switches for AnalyticsService; left unset, Environment is Sandbox and
 * EventTokens is null.
 */
namespace Services.Analytics;

public enum AdjustEnvironment { Sandbox, Production }

/// <summary>
/// Counts from 1, so a default of 0 names no level; LogLevel starts at Info instead.
/// </summary>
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
