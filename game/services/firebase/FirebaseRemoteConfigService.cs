namespace Services;

public sealed record FirebaseDefaultConfigValue(string ParameterId, string Value);

/// <summary>The defaults of the remote values. Of two with the same key, the first counts.</summary>
public sealed class FirebaseRemoteConfigValuesSettings : Definition
{
    public IReadOnlyList<FirebaseDefaultConfigValue> DefaultValues { get; init; } = [];
}

public sealed class FirebaseRemoteConfigSettings : IServiceSettings<FirebaseRemoteConfigService>
{
    /// <summary>Milliseconds for connecting and fetching together; below 1 there is no limit.</summary>
    public int InitializationTimeout { get; init; } = 10000;

    public FirebaseRemoteConfigValuesSettings? DefaultValuesSettings { get; init; }
}

/// <summary>Other remote values count from now on. With a slow server that may be long after the start.</summary>
public readonly record struct RemoteConfigActivatedEvent;

/// <summary>
/// Fetches the remote values at the start. It answers in every state: with the last values that came, or with the defaults.
/// </summary>
[RequiresService(typeof(FirebaseService))]
public sealed class FirebaseRemoteConfigService : AbstractService
{
    const string Prefix = "[FirebaseRemoteConfigService]";

    [Inject] readonly IRemoteValues remote = null!;

    FirebaseRemoteConfigSettings settings = new();
    FirebaseService? firebase;

    public override bool IsNecessary => false;

    IReadOnlyList<FirebaseDefaultConfigValue> Defaults => settings.DefaultValuesSettings?.DefaultValues ?? [];

    public override void Inject(ServicesManager manager)
    {
        settings = manager.SettingsCollection.GetServiceSettingsBaseOnType<FirebaseRemoteConfigSettings>() ?? settings;
        firebase = manager.GetService<FirebaseService>();
    }

    public override async Task<bool> Initialize()
    {
        await remote.SetDefaults(GetConfigDefaults());
        double due = settings.InitializationTimeout < 1
            ? double.PositiveInfinity : Scope.Loop.RealTime + settings.InitializationTimeout / 1000.0;
        if (await Connect(due) is { IsFailed: true } connect) Log.Error($"{Prefix} {(IsOver(due) ? "Connect timeout" : connect.Error)}");
        else if (await FetchAndActivate(due) is { IsFailed: true } fetch) Log.Error($"{Prefix} Fetch error: {fetch.Error}");
        else
        {
            Log.Info($"{Prefix} Initialized");
            return EndInitialization(true);
        }
        return EndInitialization(false);
    }

    public RemoteConfigValue? GetValue(string key)
    {
        try
        {
            if (remote.GetValue(key) is { Length: > 0 } text) return new(text);
        }
        catch (Exception e) { Log.Warn($"{Prefix} Failed to get value for key '{key}': {e.Message}"); }
        return GetDefaultValue(key);
    }

    public RemoteConfigValue? GetDefaultValue(string key)
    {
        if (Defaults.FirstOrDefault(entry => entry.ParameterId == key) is not { } found) return null;
        Log.Info($"{Prefix} Using default value for '{key}'");
        return new(found.Value);
    }

    public Dictionary<string, string> GetConfigDefaults() =>
        Defaults.DistinctBy(entry => entry.ParameterId).ToDictionary(entry => entry.ParameterId, entry => entry.Value);

    protected override bool IsEnoughSettingsHandler(ServiceSettings settings, List<Exception> exceptions) =>
        exceptions.Require(settings.GetSetting<FirebaseRemoteConfigSettings>() != null, "Firebase Remote Config Settings is missing");

    bool IsOver(double due) => Scope.Loop.RealTime >= due;

    /// <summary>A core that has failed will never connect, and is not waited for.</summary>
    async Task<Callback> Connect(double due)
    {
        while (firebase is { IsConnected: false, State: not ServiceState.Failed } && !IsOver(due)) await Scope.NextFrame();
        return firebase is { IsConnected: true } ? Callback.Success : Callback.Failed.WithError("Connection cancelled");
    }

    /// <summary>A fetch that fails is no failure: the last values stay. One that is late goes on.</summary>
    async Task<Callback> FetchAndActivate(double due)
    {
        var fetch = FetchAndActivateInternal();
        while (!fetch.IsCompleted && !IsOver(due)) await Scope.NextFrame();
        if (fetch.Exception is { } fault) Log.Info($"{Prefix} nothing fetched: {fault.GetBaseException().Message.Trim()}");
        return fetch.IsCompleted ? Callback.Success : Callback.Failed.WithError("Cancelled");
    }

    async Task FetchAndActivateInternal()
    {
        await remote.Fetch(TimeSpan.Zero);
        if (await remote.Activate()) Scope.Publish(new RemoteConfigActivatedEvent());
    }
}
