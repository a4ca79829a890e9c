/*
 * Translates analytics calls into events, user data and revenue records for the attribution
 * client. InjectSettings must have returned true before Initialize, which configures and starts
 * the client and then, if the settings ask for it, listens for advertisement revenue. Events pass
 * through Send and AsTexts, as the client takes its parameters as texts.
 */
namespace Services.Analytics;

/// <summary>Takes part only where the settings have an entry for it.</summary>
public sealed class AppsFlyerBehaviour : AnalyticsBehaviour
{
    [Inject] readonly IAttribution client = null!;

    /// <summary>
    /// Holds all properties set so far, because the whole set is handed to the client at each
    /// change. It also supplies the previous value for the update method.
    /// </summary>
    readonly Dictionary<string, string> userProperties = [];
    AppsFlyerSettings? settings;

    public override bool InjectSettings(ServiceSettings settings) => (this.settings = settings.GetSetting<AppsFlyerSettings>()) != null;
    /// <summary>
    /// This also replaces the stored settings, as it runs InjectSettings.
    /// </summary>
    public override bool IsEnoughSettings(ServiceSettings settings, List<Exception>? exceptions = null) => InjectSettings(settings);

    public override Task Initialize(ServicesManager servicesManager)
    {
        // The debug flag is set before the client is initialized and started. Revenue is
        // subscribed to last, so none is logged on a client that has not started.
        client.IsDebug = settings!.IsDebug;
        client.Initialize(settings.DevKey, settings.AppBundle);
        client.Start();
        if (settings.EnableAdRevenue) AdRevenue.Subscribe(servicesManager, "[AppsFlyerBehaviour]", OnRevenue);
        return Task.CompletedTask;
    }

    public override void PushEvent(string name, AnalyticsParam[] parameters) =>
        Send(name, [.. parameters.Select(one => (one.Name, one.Value))]);
    public override void Tutorial(int step) => Send("af_tutorial_completion", ("af_step", step));
    /// <summary>
    /// Reported just like SetLevel; the currencies are not sent.
    /// </summary>
    public override void LevelUp(int level, IReadOnlyDictionary<string, long> currencies) => SetLevel(level);
    public override void SetLevel(int level) => Send("af_level_achieved", ("af_level", level));

    public override void CurrencyAccrual(int amount, string name, ChangeType changeType, string source) =>
        Send("af_currency_accrual", ("af_amount", amount), ("af_name", name), ("af_change_type", changeType), ("af_source", source));

    public override void SetUserProperty(string key, string value)
    {
        userProperties[key] = value;
        client.SetAdditionalData(userProperties);
    }

    public override void SetUserProperty(string key, bool value) => SetUserProperty(key, value ? "true" : "false");

    /// <summary>
    /// A property not yet set counts as false. With a method that returns previous || next, a
    /// stored "true" and a new false give true, which the base then sets through the bool overload
    /// above as "true".
    /// </summary>
    public override void SetUserProperty(
        string key, bool value, UpdateMethod<bool> checkUpdateMethodFunc, Action<IAnalyticsBehaviour>? onSetAction) =>
        base.SetUserProperty(
            key, checkUpdateMethodFunc(userProperties.GetValueOrDefault(key) == "true", value), checkUpdateMethodFunc, onSetAction);

    void OnRevenue(AdInfo ad, string platform, string currency) => client.LogAdRevenue(
        new(ad.NetworkName, AdRevenue.MediationNetwork, currency, ad.Revenue),
        AsTexts(("country", ""), ("ad_unit", ad.AdUnitIdentifier), ("ad_type", ad.AdFormat), ("placement", ad.Placement)));

    /// <summary>
    /// Spaces are taken out of the name, so "level up" goes out as "levelup".
    /// </summary>
    void Send(string name, params (string Name, object? Value)[] parameters) =>
        client.SendEvent(name.Replace(" ", ""), AsTexts(parameters));

    static Dictionary<string, string> AsTexts(params (string Name, object? Value)[] parameters)
    {
        var texts = new Dictionary<string, string>();
        // Null becomes an empty text, as with a missing placement, and a repeated name keeps its
        // last value.
        foreach (var (name, value) in parameters) texts[name] = $"{value}";
        return texts;
    }
}
