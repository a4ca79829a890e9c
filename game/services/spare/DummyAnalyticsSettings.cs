/*
 * Holds one switch for the analytics service, off unless set.
 */
namespace Services.Analytics;

public sealed class DummyAnalyticsSettings : IServiceSettings<AnalyticsService>
{
    public bool enabled { get; init; }
}
