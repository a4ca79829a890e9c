/*
 * Defines two collectors, one for plain events and one that also knows the player, and lets a
 * single local class serve as both. Its reports all go to the analytics journal under the same
 * collector name, so there the two can be told apart only by event names and parameters.
 */
namespace Platform;

/// <summary>A collector that takes events as they are.</summary>
public interface IMetrics
{
    bool IsInitialized { get; }

    void ReportEvent(string name, IReadOnlyDictionary<string, object?> parameters);
}

/// <summary>A collector that keeps a card about each player.</summary>
public interface IUserMetrics
{
    /// <summary>The store that installed the game.</summary>
    string InstallerName { get; }

    Task Initialize(string appKey, bool verbose);
    Task<string> GetUserId();
    void SetUserCard(string key, string value);
    void CustomEvent(string name, IReadOnlyDictionary<string, object> parameters);
    void AdImpression(string network, double revenue, string? placement, string unit);
}

sealed class LocalMetrics(AnalyticsJournal journal) : IMetrics, IUserMetrics
{
    const string Name = "metrics";

    /// <summary>
    /// True from the start, so events may be reported without calling Initialize.
    /// </summary>
    public bool IsInitialized => true;
    public string InstallerName => "none";

    public void ReportEvent(string name, IReadOnlyDictionary<string, object?> parameters) => journal.Write(Name, name, parameters);

    /// <summary>
    /// Ignores both arguments and is complete on return, as the journal needs no setup.
    /// </summary>
    public Task Initialize(string appKey, bool verbose) => Task.CompletedTask;
    public Task<string> GetUserId() => Task.FromResult("local");
    public void SetUserCard(string key, string value) => journal.Write(Name, "user_card", (key, value));
    public void CustomEvent(string name, IReadOnlyDictionary<string, object> parameters) => journal.Write(Name, name, parameters);

    /// <summary>
    /// A null placement is still written, as a JSON null, so each impression has the same four
    /// keys.
    /// </summary>
    public void AdImpression(string network, double revenue, string? placement, string unit) =>
        journal.Write(Name, "ad_impression", ("network", network), ("revenue", revenue), ("placement", placement), ("unit", unit));
}
