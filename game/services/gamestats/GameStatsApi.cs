/*
 * Connects the statistics to a platform transport through a factory that can be registered at any
 * time. The bootstrap makes one Google Play runtime at the start and registers a factory that
 * returns that same instance. Resolve falls back to the null transport, which swallows everything
 * and reports itself unavailable. Recording events and requesting their upload are separate calls.
 */
namespace Services.GameStats;

public interface IGameStatsApi
{
    string Name { get; }
    bool IsAvailable { get; }

    void RecordEvents(IReadOnlyList<GameStatRecord> batch);
    void RequestUpload();
}

public sealed class NullGameStatsApi : IGameStatsApi
{
    public static readonly NullGameStatsApi Instance = new();

    public string Name => "Null";
    public bool IsAvailable => false;

    public void RecordEvents(IReadOnlyList<GameStatRecord> batch) { }
    public void RequestUpload() { }
}

/// <summary>Where a platform that has statistics registers its transport.</summary>
public sealed class GameStatsApiProvider
{
    Func<IGameStatsApi?>? factory;

    public bool HasFactory => factory != null;

    public void Register(Func<IGameStatsApi?> factory) => this.factory = factory;
    public void Reset() => factory = null;
    /// <summary>
    /// Nothing is cached here, so a caller that got the null transport can ask again after a
    /// registration.
    /// </summary>
    public IGameStatsApi Resolve() => factory?.Invoke() ?? NullGameStatsApi.Instance;
}

sealed class GooglePlayGameStatsBootstrap(GameStatsApiProvider provider, IPlayGames account, IPlayerEvents events, Log log) : IStart
{
    public void Start()
    {
        var runtime = new GooglePlayGameStatsRuntime(account, events, log);
        provider.Register(() => runtime);
    }
}

sealed class GooglePlayGameStatsRuntime(IPlayGames account, IPlayerEvents events, Log log) : IGameStatsApi
{
    const string Prefix = "[GooglePlayGameStatsRuntime]";

    public string Name => "GPGS";
    /// <summary>
    /// Read afresh on each access, so a later sign-in counts without resolving again.
    /// </summary>
    public bool IsAvailable => account is { HasInstance: true, IsAuthenticated: true };

    public void RecordEvents(IReadOnlyList<GameStatRecord> batch)
    {
        // Records that Build could not turn into events drop out; if none is left, the platform is
        // not called.
        if (batch.Select(Build).OfType<PlayerEvent>().ToArray() is { Length: > 0 } built) events.RecordEvents(built);
    }

    public void RequestUpload() => events.RequestUpload();

    PlayerEvent? Build(GameStatRecord record)
    {
        try
        {
            var properties = new Dictionary<string, object>();
            // Add throws an ArgumentException on a repeated key. The catch below then gives up
            // this one record and the rest of the batch still goes. A value of unknown type costs
            // only that property.
            foreach (var value in record.Properties)
                if (value.Boxed is { } boxed) properties.Add(value.Key, boxed);
                else log.Error($"{Prefix} unsupported property type {value.Type} for '{value.Key}'");
            return new(record.EventName, properties);
        }
        catch (ArgumentException e)
        {
            log.Error($"{Prefix} failed to build '{record.EventName}': {e.GetType().Name}: {e.Message}");
            return null;
        }
    }
}
