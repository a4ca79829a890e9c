/*
 * Answers the settings check for collectors that cannot work as they are: the list of exceptions
 * carries the reasons back to the caller, and the returned bool is the verdict.
 * NotImportedBehaviour holds the refusal shared by Adjust and AppMetrica, while
 * DTDAnalyticsBehaviour really looks at its keys. HMSAnalyticsBehaviour adds no check and keeps
 * the last event's parameters in memory.
 */
namespace Services.Analytics;

// Collectors whose libraries are not part of the game. None sends anything: EngineAnalyticsBehaviour drops its events, the others get none.

public sealed class EngineAnalyticsBehaviour : AnalyticsBehaviour
{
    public override bool InjectSettings(ServiceSettings settings) => true;

    /// <summary>
    /// Entries already in the caller's list stay there, unlike in NotImportedBehaviour. Without a
    /// list the reason goes into a temporary one, and only the verdict remains.
    /// </summary>
    public override bool IsEnoughSettings(ServiceSettings settings, List<Exception>? exceptions = null) =>
        (exceptions ?? []).Require(false, "The engine's analytics package is not present");
}

public abstract class NotImportedBehaviour(string package) : AnalyticsBehaviour
{
    public override bool IsEnoughSettings(ServiceSettings settings, List<Exception>? exceptions = null)
    {
        // Afterwards the caller's list holds this one reason, whatever an earlier check had left
        // in it.
        exceptions?.Clear();
        return (exceptions ?? []).Require(false, $"{package} package not imported");
    }
}

public sealed class AdjustAnalyticsBehaviour() : NotImportedBehaviour("Adjust")
{
    const string Fallback = "publisher_sdk";

    static readonly Dictionary<string, string> validAdsSdkNames = new()
    {
        [Fallback] = "Generic source",
        [AdRevenue.MediationNetwork] = "The game's mediation",
    };

    /// <summary>
    /// A known name comes back unchanged, and any other becomes "publisher_sdk". The lookup minds
    /// upper and lower case.
    /// </summary>
    public static string GetAdRevenueSdkName(string revenueAdSdk) => validAdsSdkNames.ContainsKey(revenueAdSdk) ? revenueAdSdk : Fallback;
}

public sealed class AppMetricaAnalyticsBehaviour() : NotImportedBehaviour("AppMetrica");

public class DTDAnalyticsBehaviour : AnalyticsBehaviour
{
    public override bool IsEnoughSettings(ServiceSettings settings, List<Exception>? exceptions = null)
    {
        exceptions ??= [];
        // The verdict below is the count of this list, so leftovers of an earlier check would make
        // good keys fail.
        exceptions.Clear();
        // Ends here, as there are no keys to look at. With settings present both keys are checked,
        // so two blank ones give two reasons at once.
        if (settings.GetSetting<DevToDevSettings>() is not { } keys) return exceptions.Require(false, "Can't find DevToDevSettings");
        exceptions.Require(!string.IsNullOrWhiteSpace(keys.AppKey), "App Key is empty");
        exceptions.Require(!string.IsNullOrWhiteSpace(keys.SecretKey), "Secret Key is empty");
        return exceptions.Count == 0;
    }
}

public sealed class DevToDevAnalyticsBehaviour : DTDAnalyticsBehaviour
{
    public override void SetUserProperty(string key, string value) =>
        Log.Error("DevToDevAnalyticsBehaviour doesn't implement string SetUserProperty");
    public override void SetUserProperty(string key, bool value) =>
        Log.Error("DevToDevAnalyticsBehaviour doesn't implement bool SetUserProperty");
}

public sealed class HMSAnalyticsBehaviour : AnalyticsBehaviour
{
    /// <summary>The parameters of the last event, as they would be sent.</summary>
    public Dictionary<string, object?> Buffer { get; } = [];

    public override void PushEvent(string name, AnalyticsParam[] parameters)
    {
        // One dictionary serves all events, so without this the parameters of the previous event
        // would mix with the new ones. If a name comes twice, its last value wins.
        Buffer.Clear();
        foreach (var one in parameters) Buffer[one.Name] = one.Value;
    }
}
