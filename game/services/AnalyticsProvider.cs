using Engine.Files;

namespace Core;

/// <summary>Where the game reports what players do.</summary>
public interface IAnalyticsProvider
{
    /// <summary>How often the game was started on this machine, this time included.</summary>
    int SessionNumber { get; }

    void TrackEvent(string name, params ReadOnlySpan<(string Name, object? Value)> parameters);
}

/// <summary>No analytics service is connected: events go to the log, and nowhere else.</summary>
sealed class AnalyticsProvider : IAnalyticsProvider
{
    readonly Log log;

    public AnalyticsProvider(PreferencesProvider preferences, Log log)
    {
        this.log = log;
        SessionNumber = preferences.Read("SessionNumber", 1);
        preferences.Write("SessionNumber", SessionNumber + 1);
    }

    public int SessionNumber { get; }

    public void TrackEvent(string name, params ReadOnlySpan<(string Name, object? Value)> parameters) =>
        log.Info($"[Analytics] {name} {string.Join(' ', parameters.ToArray().Select(p => $"{p.Name}={p.Value}"))}");
}
