/*
 * Defines how installs and advertisement revenue are reported, with a local version that writes
 * each report to the analytics journal under one collector name. Initialize only remembers the app
 * id, which Start then writes, so it has to come first.
 */
namespace Platform;

public sealed record AttributedRevenue(string MonetizationNetwork, string MediationNetwork, string Currency, double Revenue);

/// <summary>Tells where players came from, and what they bring in.</summary>
public interface IAttribution
{
    bool IsDebug { get; set; }

    void Initialize(string devKey, string appId);
    void Start();
    void SendEvent(string name, IReadOnlyDictionary<string, string> parameters);
    void SetAdditionalData(IReadOnlyDictionary<string, string> data);
    void LogAdRevenue(AttributedRevenue revenue, IReadOnlyDictionary<string, string> parameters);
}

/// <summary>The key is never written down.</summary>
sealed class LocalAttribution(AnalyticsJournal journal) : IAttribution
{
    const string Name = "attribution";

    string appId = "";

    public bool IsDebug { get; set; }

    public void Initialize(string devKey, string appId) => this.appId = appId;
    public void Start() => journal.Write(Name, "start", ("app", appId));
    /// <summary>
    /// The dictionary goes through as it is, each pair becoming one entry under the line's
    /// parameters.
    /// </summary>
    public void SendEvent(string name, IReadOnlyDictionary<string, string> parameters) => journal.Write(Name, name, parameters);
    public void SetAdditionalData(IReadOnlyDictionary<string, string> data) => journal.Write(Name, "additional_data", data);

    /// <summary>
    /// Puts the four revenue fields first and the caller's parameters after them. Nothing merges
    /// equal names, so the caller's should differ from these four. The cast gives both halves the
    /// same tuple type.
    /// </summary>
    public void LogAdRevenue(AttributedRevenue revenue, IReadOnlyDictionary<string, string> parameters) => journal.Write(Name, "ad_revenue",
    [
        ("network", revenue.MonetizationNetwork), ("mediation", revenue.MediationNetwork), ("currency", revenue.Currency),
        ("revenue", revenue.Revenue), .. parameters.Select(pair => (pair.Key, (object?)pair.Value)),
    ]);
}
