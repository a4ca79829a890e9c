/*
 * Checks the backend's dependencies at the start and, only if they are available, passes on the
 * log level and the crash and analytics switches, publishes the hashed device id and raises
 * OnConnected. IsConnected is set last, together with the end of the initialization;
 * FirebaseRemoteConfigService polls it frame by frame. A check that fails or throws ends as a
 * failed initialization and not as an exception.
 */
namespace Services;

/// <summary>Brings up what analytics and remote values stand on. Both must do without it when it fails.</summary>
public sealed class FirebaseService : AbstractService, IServiceReadme, IServiceReadmeProperties
{
    const string Prefix = "[FirebaseService]", DeviceIdPropertyName = "device_id";

    [Inject] readonly IAppBackend backend = null!;
    [Inject] readonly IEventCollector events = null!;
    [Inject] readonly ByDeviceIdProvider device = null!;
    [Inject] readonly BuildMode build = null!;

    /// <summary>Comes before IsConnected is true.</summary>
    public event Action? OnConnected;

    public BackendLogLevel logLevel { get; init; } = BackendLogLevel.Error;
    public bool analyticsCollectionEnabled { get; init; } = true;
    public bool isCrashlyticsCollectionEnabled { get; init; } = true;
    public bool reportUncaughtExceptionsAsFatal { get; init; }

    public override bool IsNecessary => false;
    public bool IsConnected { get; private set; }
    public string HashedDeviceId { get; private set; } = "";

    public override async Task<bool> Initialize()
    {
        // A development build counts as connected without touching the backend: no switches are
        // applied, HashedDeviceId stays empty and OnConnected is not raised.
        if (build.IsDevelopment) return EndInitialization(IsConnected = true);
        // A check that is already running is waited out before a second one starts. This wait has
        // no time limit of its own.
        if (backend.IsDependencyCheckRunning) await Scope.Until(() => !backend.IsDependencyCheckRunning);
        bool available = await CheckDependencies();
        if (available)
        {
            backend.LogLevel = logLevel;
            backend.IsCrashCollectionEnabled = isCrashlyticsCollectionEnabled;
            backend.ReportUncaughtExceptionsAsFatal = reportUncaughtExceptionsAsFatal;
            events.IsCollectionEnabled = analyticsCollectionEnabled;
            PublishDeviceId();
            // Handlers run here synchronously, after the switches and the device id are in place,
            // so they can already read HashedDeviceId.
            OnConnected?.Invoke();
        }
        // Not awaited, so slow analytics ids do not hold up the start; they are logged whenever
        // they arrive.
        LogStatus();
        return EndInitialization(IsConnected = available);
    }

    public (string Title, string Description) GetHeader() => ("Firebase Service", "");

    public IEnumerable<(string Name, object? Value)> GetProperties() =>
    [
        ("Log Level", logLevel),
        ("Is Crashlytics Collection Enabled", isCrashlyticsCollectionEnabled),
        ("Analytics Collection Enabled", analyticsCollectionEnabled),
        ("Device Id User Property", DeviceIdPropertyName),
    ];

    /// <summary>
    /// Turns both an exception and a status other than Available into false, so Initialize has a
    /// single failure path.
    /// </summary>
    async Task<bool> CheckDependencies()
    {
        Log.Info($"{Prefix} CheckAndFixDependenciesAsync");
        try
        {
            var status = await backend.CheckAndFixDependencies();
            Log.Info($"DependencyStatus.Available {status == DependencyStatus.Available} Status: {status}");
            return status == DependencyStatus.Available;
        }
        catch (Exception e)
        {
            Log.Warn($"{Prefix} {e.Message}");
            return false;
        }
    }

    void PublishDeviceId()
    {
        HashedDeviceId = device.GetHashedDeviceId();
        events.SetUserProperty(DeviceIdPropertyName, HashedDeviceId);
        Log.Info($"{Prefix} {DeviceIdPropertyName}: {HashedDeviceId}");
    }

    async void LogStatus()
    {
        Log.Info($"{Prefix}\nDefaultName: {backend.DefaultName}\nLogLevel: {backend.LogLevel}\n" +
            $"IsCrashlyticsCollectionEnabled:{backend.IsCrashCollectionEnabled}");
        var (instance, session) = await TaskExtensions.WhenAll(events.GetInstanceId(), events.GetSessionId());
        Log.Info($"{Prefix} analyticsInstanceId {instance}, sessionId {session}");
    }
}
