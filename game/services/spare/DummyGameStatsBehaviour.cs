/*
 * Stands in for a statistics service: it is ready from the start, sends nothing and answers
 * success.
 */
namespace Services.GameStats;

public sealed class DummyGameStatsBehaviour : IGameStatsBehaviour
{
    const string Prefix = "[DummyGameStatsBehaviour]";

    [Inject] readonly Log log = null!;

    public bool logEachEvent { get; init; } = true;

    public string Name => "Dummy";
    public bool IsReady => true;

    public Task<bool> Initialize() => Task.FromResult(true);

    public Callback Submit(IReadOnlyList<GameStatRecord> batch)
    {
        // With logEachEvent off the loop runs over an empty list, and the batch still counts as
        // submitted.
        foreach (var record in logEachEvent ? batch : []) log.Info($"{Prefix} record {record}");
        return Callback.Success;
    }

    public Callback Upload()
    {
        if (logEachEvent) log.Info($"{Prefix} upload");
        return Callback.Success;
    }
}
