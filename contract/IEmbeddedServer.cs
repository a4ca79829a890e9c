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

    /// <summary>What is wrong with its mail, codes and boards, for a game that has these items, pictures and languages.</summary>
    IEnumerable<(string File, string Fault)> Audit(
        Func<ItemData, bool> isItem, Func<string, bool> isPicture, IReadOnlyList<string> languages);
}
