namespace Services;

public readonly record struct InitializationCheckService(string ServiceName, ServiceState Status, bool IsNecessary);

/// <summary>`InitializationStep` counts from 1.</summary>
public readonly record struct ServicesInitializationData(int TotalCount, int InitializedCount, int InitializationStep);

public interface ServiceInitializtionListener
{
    event Action<InitializationCheckService> OnInitializationMessage;
}

partial class ServicesManager : ServiceInitializtionListener
{
    const int MostTries = 3;
    const float RetryPauseSec = 0.25f;

    /// <summary>A frame counts for no more than this against a time-out: loading is not the services' fault.</summary>
    const float MaxTimeoutStepSec = 0.5f;

    readonly Dictionary<IService, int> tries = [];
    readonly TaskCompletionSource initialized = new();

    public event Action<InitializationCheckService>? OnInitializationMessage;
    public event Action<ServicesInitializationData>? OnUpdateServiceInitializationData;

    /// <summary>Done when every service has started or failed. Waiting for it starts none of them.</summary>
    public Task WhenInitialized => initialized.Task;

    public bool IsInitialzied => WhenInitialized.IsCompleted;
    public ServicesInitializationData ServiceInitializationData { get; private set; }
    public Task? Initialization { get; private set; }

    /// <summary>
    /// Starts the services one after the other; later calls get the same task. It always ends: the game goes on without a service that
    /// fails, throws or never answers.
    /// </summary>
    public Task InitializeServices() => Initialization ??= Run();

    /// <summary>
    /// Waits only for those that are not marked for the background. False when that takes longer than `timeoutSec`; 0 is no limit.
    /// </summary>
    public async Task<bool> InitializeStartupServices(float timeoutSec)
    {
        var run = InitializeServices();
        for (float elapsed = 0; !run.IsCompleted;)
        {
            if (backgroundServices.Count > 0 && Services.Except(backgroundServices).All(s => s.State >= ServiceState.Success))
            {
                var rest = string.Join(", ", Services.Where(backgroundServices.Contains));
                log.Info($"{Prefix} Startup services ready, background ones continue: {rest}");
                return true;
            }
            await application.NextFrame();
            elapsed += Math.Min(application.Loop.RealDelta, MaxTimeoutStepSec);
            if (timeoutSec <= 0 || elapsed < timeoutSec) continue;
            log.Warn($"{Prefix} Startup services are not ready in {timeoutSec}s, continue without them");
            return false;
        }
        await run;
        return true;
    }

    async Task Run()
    {
        for (int i = 0; i < Services.Count; i++)
        {
            Publish(ServiceInitializationData with { InitializationStep = i + 1 });
            log.Info($"{Prefix} Initialize ({i + 1}/{Services.Count}): {Services[i]}");
            if (MayStart(Services[i])) await Start(Services[i]);
            var settled = Services.Take(i).TakeWhile(service => !IsDueAgain(service)).ToArray();
            Publish(ServiceInitializationData with { InitializedCount = settled.Count(service => service.State == ServiceState.Success) });
            if (settled.Length == i) continue;
            await application.WaitReal(RetryPauseSec * tries.GetValueOrDefault(Services[settled.Length]));
            i = settled.Length - 1;
        }
        log.Info($"{Prefix} Services Initialization End");
        initialized.SetResult();
    }

    bool MayStart(IService service) =>
        service.State is ServiceState.Null or ServiceState.Failed
            && !broken.Contains(service) && tries.GetValueOrDefault(service) < MostTries;

    bool IsDueAgain(IService service) => service is { IsNecessary: true, State: ServiceState.Failed } && MayStart(service);

    async Task Start(IService service)
    {
        tries[service] = tries.GetValueOrDefault(service) + 1;
        Tell(service, ServiceState.Initialization);
        try
        {
            var answer = service.Initialize();
            if (await answer.EndsWithin(application, TimeSpan.FromSeconds(SettingsCollection.AnswerTimeoutSec))) await answer;
            else
            {
                tries[service] = MostTries;         // its first try is still under way
                throw new TimeoutException($"no answer within {SettingsCollection.AnswerTimeoutSec} s");
            }
        }
        catch (Exception e) when (application.Alive)
        {
            log.Error(service, e);
            SetState(service, ServiceState.Failed);
        }
        if (service.State == ServiceState.Failed) log.Warn($"{Prefix} {service} failed");
        if (application.TryGet<DummyDelays>() is { } delays) await delays.ServiceInitialize();
        Tell(service, service.State);
    }

    void Tell(IService service, ServiceState state) =>
        OnInitializationMessage.SafeInvoke(log, new(service.GetType().Name, state, service.IsNecessary));

    void Publish(ServicesInitializationData data)
    {
        ServiceInitializationData = data;
        OnUpdateServiceInitializationData.SafeInvoke(log, data);
    }
}
