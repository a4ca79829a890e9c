using Newtonsoft.Json;

namespace Services;

public sealed class CheckVersionServiceSettings : IServiceSettings<CheckVersionService>
{
    /// <summary>A number is added to its end, against caches, so it should end in "?r=". Empty: nothing is checked.</summary>
    public string CheckUrl { get; init; } = "";
}

/// <summary>Compares the game's version with the least one that may still be played. A document that cannot be read lets it pass.</summary>
[RequiresService(typeof(InternetService))]
public sealed class CheckVersionService : AbstractService
{
    string checkUrl = "";
    InternetService? internet;

    public static string CurrentVersion => AppRoot.GameVersion.ToString(3);

    public override bool IsNecessary => true;
    public bool IsTooOld { get; private set; }

    public override void Inject(ServicesManager manager)
    {
        internet = manager.GetService<InternetService>();
        checkUrl = manager.SettingsCollection.GetServiceSettingsBaseOnType<CheckVersionServiceSettings>()?.CheckUrl ?? "";
    }

    /// <summary>Without the document, State stays Null, and the manager does not try again.</summary>
    public override async Task<bool> Initialize()
    {
        if (State != ServiceState.Null) return State == ServiceState.Success;
        if (checkUrl == "") return EndInitialization(true);
        var answer = internet == null ? default : await internet.Request(checkUrl + new Random().Next(100_000_000));
        if (!answer.IsSuccess || answer.Text == "") return false;
        try
        {
            IsTooOld = SaverLoaderObjectBase.FromJson(answer.Text).TryGetValue(GetPlatformBasedKey(), out var least)
                && IsUpdateNeeded(CurrentVersion, least);
        }
        catch (Exception e) { Log.Error(this, e); }
        return EndInitialization(!IsTooOld);
    }

    public static string GetPlatformBasedKey() => "minversionandroid";

    /// <summary>Versions with different numbers of parts cannot be compared, which counts as too old.</summary>
    public bool IsUpdateNeeded(string appVersion, string minVersion)
    {
        var have = appVersion.Split('.');
        var need = minVersion.Split('.');
        if (have.Length == need.Length)
            return have.Zip(need, (a, b) => int.Parse(a).CompareTo(int.Parse(b))).FirstOrDefault(order => order != 0) < 0;
        Log.Error("[VersionControl] Wrong Version Naming. ");
        return true;
    }

    protected override bool IsEnoughSettingsHandler(ServiceSettings settings, List<Exception> exceptions)
    {
        exceptions.Require(settings.GetSetting<CheckVersionServiceSettings>() != null, "Can't find CheckVersionServiceSettings");
        return true;
    }
}

/// <summary>Texts by key, in the form of the version document.</summary>
public static class SaverLoaderObjectBase
{
    sealed record StringStringDictionary(string key, string value);
    sealed record StringStringDictionaryArray(StringStringDictionary[] items);

    public static Dictionary<string, string> FromJson(string json) =>
        JsonConvert.DeserializeObject<StringStringDictionaryArray>(json)!.items.ToDictionary(item => item.key, item => item.value);

    public static string ToJson(IReadOnlyDictionary<string, string> map) =>
        JsonConvert.SerializeObject(
            new StringStringDictionaryArray([.. map.Select(pair => new StringStringDictionary(pair.Key, pair.Value))]));
}
