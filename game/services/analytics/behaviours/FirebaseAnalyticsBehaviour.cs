/*
 * Forwards events, level-ups, currency changes and user properties to the injected collector. What
 * goes through Send is checked against the connection at that moment, and nothing is queued; user
 * properties and ad revenue go to the client directly. InjectSettings has to run before
 * Initialize, which reads the stored settings, and Initialize before Send, which needs the service
 * found there.
 */
namespace Services.Analytics;

/// <summary>Always takes part. Events that come before the core service has connected are dropped.</summary>
public sealed class FirebaseAnalyticsBehaviour : AnalyticsBehaviour
{
    const string Prefix = "[FirebaseAnalyticsBehaviour]";

    [Inject] readonly IEventCollector client = null!;

    FirebaseAnalyticsSettings? settings;
    FirebaseService? firebase;

    public override bool InjectSettings(ServiceSettings settings)
    {
        this.settings = settings.GetSetting<FirebaseAnalyticsSettings>();
        return true;
    }

    public override bool IsEnoughSettings(ServiceSettings settings, List<Exception>? exceptions = null) => true;

    public override Task Initialize(ServicesManager servicesManager)
    {
        firebase = servicesManager.GetService<FirebaseService>();
        firebase?.OnConnected += () => Log.Info($"{Prefix} FirebaseAnalytics Inited");
        // A missing connection is only logged. Send looks at the service again on each call, so
        // events pass once it has connected later.
        if (firebase is not { IsConnected: true }) Log.Error("FirebaseAnalytics Init while FirebaseService Not Init");
        if (settings is { EnableAdRevenue: true }) AdRevenue.Subscribe(servicesManager, Prefix, OnRevenue);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Numeric parameters stay numbers, and the rest become text; a null value stays null.
    /// </summary>
    public override void PushEvent(string name, AnalyticsParam[] parameters) => Send(name,
        [.. parameters.Select(
            one => (one.Name, one is AnalyticsParamNumeric number ? number.NumericValue : (object?)one.Value?.ToString()))]);

    public override void LevelUp(int level, IReadOnlyDictionary<string, long> currencies) => Send("level_up", ("level", (long)level));

    public override void CurrencyAccrual(int amount, string name, ChangeType changeType, string source)
    {
        // None is dropped, Spent picks the spend event, and any other type, Bought included,
        // counts as earned. The currency's name becomes the parameter's name: 50 Coins spent give
        // spend_virtual_currency with Coins = 50.
        if (changeType != ChangeType.None)
            Send(changeType == ChangeType.Spent ? "spend_virtual_currency" : "earn_virtual_currency", (name, (long)amount));
    }

    public override void SetUserProperty(string key, string value) => client.SetUserProperty(key, value);

    void OnRevenue(AdInfo ad, string platform, string currency) =>
        client.LogEvent(AdRevenue.AdImpressionEventName, ad.Impression(platform, currency));

    void Send(string name, params (string Name, object? Value)[] parameters)
    {
        // Only the event's name loses its spaces, so "Boss Won" goes out as "BossWon"; parameter
        // names stay as they are.
        if (firebase is { IsConnected: true }) client.LogEvent(name.Replace(" ", ""), parameters);
    }
}
