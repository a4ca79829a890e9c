/*
 * Holds the AppMetrica settings for AnalyticsService; ad revenue tracking is None unless set.
 */
namespace Services.Analytics;

public enum TrackingMode { None, Auto, Manual }

public sealed class AppMetricaSettings : IServiceSettings<AnalyticsService>
{
    public string ApiKey { get; init; } = "";
    public TrackingMode AdRevenueTrackingMode { get; init; }
}
