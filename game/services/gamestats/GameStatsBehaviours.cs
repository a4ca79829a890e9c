namespace Services.GameStats;

/// <summary>How records get to where they are counted.</summary>
public interface IGameStatsBehaviour
{
    string Name { get; }
    bool IsReady { get; }

    void Inject(ServicesManager manager) { }
    Task<bool> Initialize();

    /// <summary>The caller uses the list again afterwards, so it must not be kept.</summary>
    Callback Submit(IReadOnlyList<GameStatRecord> batch);
    Callback Upload();
}

/// <summary>Hands records to the player's platform account. It keeps looking for a transport until one is registered.</summary>
public sealed class GooglePlayGamesGameStats : IGameStatsBehaviour
{
    [Inject] readonly GameStatsApiProvider provider = null!;
    [Inject] readonly Log log = null!;

    IGameStatsApi? api;

    public string Name => api == null ? "GooglePlayGames" : $"GooglePlayGames ({api.Name})";
    public bool IsReady => Api.IsAvailable;

    IGameStatsApi Api => api is null or NullGameStatsApi ? api = provider.Resolve() : api;

    public Task<bool> Initialize()
    {
        if (Api is NullGameStatsApi)
            log.Info(
                "[GooglePlayGamesGameStats] Game Stats transport is not registered, events will be queued and then dropped on overflow. " +
                "Reason: Google Play Games plugin is older than 2.2.0, missing, or the build is not Android.");
        return Task.FromResult(true);
    }

    public Callback Submit(IReadOnlyList<GameStatRecord> batch) => WhenReady(() => Api.RecordEvents(batch));
    public Callback Upload() => WhenReady(Api.RequestUpload);

    Callback WhenReady(Action send)
    {
        if (!IsReady) return Callback.Failed.WithError("Google Play Games is not authenticated");
        send();
        return Callback.Success;
    }
}
