namespace IronwakeServerShared.Services;

/// <summary>A server within the game's own process. It speaks the same bytes as a host, but heeds neither deadlines nor tokens.</summary>
public interface IEmbeddedServer : IDisposable
{
    CallInvoker Invoker { get; }
    HttpMessageHandler Files { get; }

    /// <summary>
    /// From now on it goes by the game's clock. While `hurried`, a call comes back with its answer. `log` is called on any thread.
    /// </summary>
    void Join(Func<DateTime> clock, Func<bool> hurried, Action<Exception> log);

    /// <summary>What is wrong with its mail, codes and boards.</summary>
    IEnumerable<(string File, string Fault)> Audit(KnownToGame game);
}

/// <summary>
/// What a game can do with whatever a server hands out. `Code`: a player can type it. `Chest`: a board's rows can show it. `Boards`: those
/// that it asks for.
/// </summary>
public sealed record KnownToGame(IReadOnlyList<string> Languages)
{
    public required Func<ItemData, bool> Item { get; init; }
    public required Func<string, bool> Picture { get; init; }
    public required Func<string, bool> Code { get; init; }
    public required Func<string, bool> Chest { get; init; }
    public required IEnumerable<string> Boards { get; init; }
}
