namespace Services;

public sealed class InternetSettings : IServiceSettings<InternetService>
{
    public string SyncServer { get; init; } = InternetService.TimeEndpoint;
    public int SyncAttempts { get; init; } = 3;
}

public readonly record struct RequestAnswer(bool IsSuccess, string Text);

/// <summary>Checks whether the network can be used, and carries other services' requests. A failed one sets State to Failed.</summary>
public sealed class InternetService : AbstractService
{
    public const string TimeEndpoint = "api/datetime";

    [Inject] readonly IWeb web = null!;

    InternetSettings settings = new() { SyncAttempts = 15 };
    bool isManualCheck = true;
    Task<bool>? checkTask;

    public override bool IsNecessary => true;

    public override void Inject(ServicesManager manager) =>
        settings = manager.SettingsCollection.GetServiceSettingsBaseOnType<InternetSettings>() ?? settings;

    /// <summary>Checks the network the first time, and then only once after each Retry. Otherwise it returns the state at once.</summary>
    public override async Task<bool> Initialize()
    {
        if (!isManualCheck) return State == ServiceState.Success;
        isManualCheck = false;
        State = ServiceState.Initialization;
        return EndInitialization(await CheckInternet());
    }

    public void Retry() => isManualCheck = true;

    /// <summary>Those who ask at the same time share one answer.</summary>
    public Task<bool> CheckInternet() => checkTask is { IsCompleted: false } ? checkTask : checkTask = Probe();

    public async Task<RequestAnswer> Request(string address)
    {
        var answer = await Get(address);
        if (!answer.IsSuccess) State = ServiceState.Failed;
        return answer;
    }

    async Task<bool> Probe()
    {
        for (int left = settings.SyncAttempts; left > 0; left--)
            if ((await Get(settings.SyncServer)).IsSuccess) return EndInitialization(true);
        return false;
    }

    async Task<RequestAnswer> Get(string address)
    {
        try { return new(true, await web.Get(address)); }
        catch (EngineWebRequestException) { return new(false, ""); }
    }
}
