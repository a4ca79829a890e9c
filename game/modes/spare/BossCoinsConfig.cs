namespace Data.BossRush;

/// <summary>A ceiling for the boss coins that rises as locks open.</summary>
public sealed class BossCoinsConfig : Definition
{
    public required GameResourceBase gameResource { get; init; }
    public IReadOnlyList<CoinsMaxData> coinsMaximums { get; init; } = [];

    public int GetCoinsMaximum(LocksResolver locks) =>
        coinsMaximums.TakeWhile(entry => locks.IsUnlocked(entry.@lock)).LastOrDefault()?.count ?? 0;

    public sealed record CoinsMaxData(int count, Lock? @lock);
}
