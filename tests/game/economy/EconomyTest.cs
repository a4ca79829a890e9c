/*
 * Gives each economy test a game of its own, with short ways to build prices, rewards and
 * definitions from resource ids. The game can be replaced, as after a restart, so the helpers ask
 * the current one at each call. Dispose ends whichever game is held last.
 */
using Lock = Data.Locks.Lock;

namespace Tests.Game.Economy;

/// <summary>A new player at the dock, and short words for prices, rewards and locks.</summary>
public abstract class EconomyTest : IDisposable
{
    protected const string Coins = "Coins_Res", Crystals = "Crystals_Res",
        Energy = "Energy_Res", Sandwich = "Sandwich_Res", Weapon = "Riveter_Wpn";
    protected static readonly Lock Open = new CompositeLock(), Closed = new CompositeLock { type = CompositeLock.Type.OR };

    protected TestGame Game { get; set; } = new();
    protected GameResourcesModule Ledger => Game.Get<GameResourcesModule>();

    protected GameResourceBase Res(string id) => Game.Get<DefinitionsProvider>().Get<GameResourceBase>(id);
    protected PriceData Price(params (string Id, uint Count)[] amounts) =>
        new(amounts.Select(a => new PriceData.PriceElement(Res(a.Id), a.Count)));
    protected ResourceRewardData Reward(string id, int count = 1, int weight = 1, Grade grade = Grade.Common) =>
        new(Res(id), count, weight, grade);
    protected static RewardsSet Set(params ResourceRewardData[] entries) => new() { list = entries };
    /// <summary>
    /// Cuts the last four characters of the id, so five of Coins_Res read "5 Coins". Ids must end
    /// in a suffix of that length.
    /// </summary>
    protected static string Describe(IEnumerable<IRewardCellData> rewards) =>
        string.Join(", ", rewards.Select(r => $"{r.Count} {r.Id[..^4]}"));

    /// <summary>
    /// The list goes on filling after the call, but hears only the game that was current then, not
    /// one restarted later.
    /// </summary>
    protected List<T> Record<T>()
    {
        List<T> heard = [];
        Game.Get<EventBroker>().Listen<T>(heard.Add);
        return heard;
    }

    /// <summary>Definitions of a test's own: for each kind, what its file holds.</summary>
    protected static DefinitionsProvider Define(params (string Kind, string Json)[] files)
    {
        var folder = Directory.CreateTempSubdirectory("ironwake").FullName;
        foreach (var (kind, json) in files) File.WriteAllText(Path.Combine(folder, kind + ".json"), json);
        var (definitions, faults) = DefinitionReader.Read(folder, typeof(IronwakeGame).Assembly);
        Directory.Delete(folder, true);
        // Checked after the folder is deleted, so faulty definitions leave nothing behind.
        Assert.Empty(faults);
        return definitions;
    }

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }
}
