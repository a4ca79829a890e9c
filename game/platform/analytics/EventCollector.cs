/*
 * Defines the collector of player events and a local version that passes them to the analytics
 * journal while collection is enabled.
 */
namespace Platform;

/// <summary>Collects what players do. Values are texts, whole numbers or doubles.</summary>
public interface IEventCollector
{
    bool IsCollectionEnabled { get; set; }

    void LogEvent(string name, params (string Name, object? Value)[] parameters);
    void SetUserProperty(string name, string? value);
    Task<string> GetInstanceId();
    Task<long> GetSessionId();
}

sealed class LocalEventCollector(AnalyticsJournal journal, ITimeProvider time) : IEventCollector
{
    const string Name = "events";

    public bool IsCollectionEnabled { get; set; } = true;

    public void LogEvent(string name, params (string Name, object? Value)[] parameters)
    {
        if (IsCollectionEnabled) journal.Write(Name, name, parameters);
    }

    /// <summary>
    /// Goes through LogEvent, so switching collection off silences properties too.
    /// </summary>
    public void SetUserProperty(string name, string? value) => LogEvent("user_property", (name, value));
    public Task<string> GetInstanceId() => Task.FromResult("local");
    /// <summary>
    /// The game's start time in whole seconds serves as the session's id; the fraction is cut off.
    /// </summary>
    public Task<long> GetSessionId() => Task.FromResult((long)time.GetStartGameTime().ConvertToUnixTimestamp().TotalSeconds);
}
