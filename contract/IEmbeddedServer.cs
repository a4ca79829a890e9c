namespace IronwakeServerShared.Services;

/// <summary>A server within the game's own process. It speaks the same bytes as a host, but ignores deadlines and cancellations.</summary>
public interface IEmbeddedServer : IDisposable
{
    CallInvoker Invoker { get; }
    HttpMessageHandler Files { get; }

    /// <summary>
    /// The server goes by `clock` from now on. While `hurried`, a call returns only when answered. `log` is called on any thread.
    /// </summary>
    void Join(Func<DateTime> clock, Func<bool> hurried, Action<Exception> log);

    /// <summary>Everything that is wrong with the server's content.</summary>
    IEnumerable<(string File, string Fault)> Audit(KnownToGame game);
}

/// <summary>
/// Tells the server's audit what the game can use. `Code`: whether a player can type it. `Chest`: whether a board's rows can show it.
/// `Boards`: the boards that the game asks for.
/// </summary>
public sealed record KnownToGame(IReadOnlyList<string> Languages)
{
    public required Func<ItemData, bool> Item { get; init; }
    public required Func<string, bool> Picture { get; init; }
    public required Func<string, bool> Code { get; init; }
    public required Func<string, bool> Chest { get; init; }
    public required IEnumerable<string> Boards { get; init; }
}
