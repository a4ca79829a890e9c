namespace Data.BossRush;

public sealed class BossShopConfig : Definition, IDefinitionSingle
{
    /// <summary>For each level, how much must have been spent in this event.</summary>
    public IReadOnlyList<int> ResourceCountToUnlock { get; init; } = [];
    public required GameResourceBase Resource { get; init; }
    /// <summary>
    /// Each can be bought once a day, except those of level 0, which are always on sale. One whose price is 0 is free. Saves know an offer
    /// by its place here: add new ones at the end.
    /// </summary>
    public IReadOnlyList<ByInGameBossShopData> Offers { get; init; } = [];
    public IReadOnlyList<BossShopData> RealMoneyOffers { get; init; } = [];

    protected override void Check(Action<string> fault)
    {
        if (!ResourceCountToUnlock.SequenceEqual(ResourceCountToUnlock.Order())) fault("the levels must ask for more and more");
        foreach (var offer in Offers)
            if (offer.Level < 0 || offer.Level > ResourceCountToUnlock.Count) fault($"there is no level {offer.Level} for {offer.Id}");
    }
}
