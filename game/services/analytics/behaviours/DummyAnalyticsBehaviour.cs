/*
 * Logs the analytics calls that it overrides and adds up currency changes in a dictionary that
 * outlives the run through the preferences. Initialize has to come before the first
 * CurrencyAccrual: a change booked earlier would start from an empty dictionary and overwrite the
 * stored balances.
 */
namespace Services.Analytics;

/// <summary>Writes every call to the log, and keeps a balance of each currency. It never takes part in the composite.</summary>
public sealed class DummyAnalyticsBehaviour : AnalyticsBehaviour
{
    const string Prefix = "<color=#00FFFF>[Analytics]</color> :", CurrenciesKey = "DummyAnalyticsCurrencies";

    [Inject] readonly PreferencesProvider preferences = null!;

    public Dictionary<string, int> Currencies { get; private set; } = [];

    public override Task Initialize(ServicesManager servicesManager)
    {
        Log.Info($"{Prefix} Dummy Initialize");
        // On a first run nothing is stored, so the null default turns into an empty dictionary.
        Currencies = preferences.Read<Dictionary<string, int>?>(CurrenciesKey, null) ?? [];
        return Task.CompletedTask;
    }

    public override void PushEvent(string name) => Log.Info($"{Prefix} {name}");
    public override void PushEvent(string name, string paramName, string paramValue) =>
        Log.Info($"{Prefix} {name} {paramName}:{paramValue}");

    public override void PushEvent(string name, AnalyticsParam[] parameters) =>
        Log.Info($"{Prefix} {name}\n{string.Concat(parameters.Select(one => $"{one.Name}:{one.Value}\n"))}");

    public override void CurrencyAccrual(int amount, string name, ChangeType changeType, string source)
    {
        Log.Info($"{Prefix} : {name} {amount} {changeType}");
        // An unknown currency starts at 0. Earned and Bought add, and any other type subtracts,
        // None included: 100 Earned and then 30 Spent leave 70.
        Currencies[name] = Currencies.GetValueOrDefault(name) + (changeType is ChangeType.Earned or ChangeType.Bought ? amount : -amount);
        preferences.Write(CurrenciesKey, Currencies);
    }

    public override void SetUserProperty(string key, string value) => Log.Info($"User.{key} = {value}");
}
