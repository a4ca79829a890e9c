/*
 * Runs the boss shop: which levels are open, which offers were bought today, and how much of the
 * shop's resource was spent in this event. Spending is counted from the account's resource
 * changes, not from purchases here. A purchase marks its offer through Handle or TryTakeFree,
 * Reset clears those marks, and a boss rush update clears the spending too. Changes end in
 * Changed, which flags the state and tells the windows.
 */
namespace Meta.BossShop;

public sealed class BossShopState : StateBase, IWithVersionState
{
    public int Version => 1;
    /// <summary>The offers that were bought since midnight, by their place in BossShopConfig.Offers, from 1.</summary>
    public List<int> boughtLevelOffers { get; set; } = [];
    /// <summary>
    /// Total for the event. Reset leaves it alone; only ClearFullProgress puts it back to 0.
    /// </summary>
    public int resourceSpent { get; set; }
}

public readonly record struct WasBossShopUpdated;

/// <summary>
/// The meeting's shop. Its levels open by what was spent, not by what is held; the next event takes the memos and closes them again.
/// </summary>
public sealed class BossShopModule(
    BossShopState state, Scope account, BossShopConfig config, BossRushModule bossRush, GameResourcesModule resources, ShopModule shop,
    RewardSaveModule rolls, SavesManager saves)
    : MetaModuleBase<BossShopState>(state), IPurchaseHandler<ByInGameBossShopData>, IDailyResettable, IStart
{
    public int LevelCount => config.ResourceCountToUnlock.Count;

    /// <summary>Level 0 is always open, one beyond the last never.</summary>
    public bool WasLevelUnlocked(int level) =>
        level < 1 || level <= LevelCount && State.resourceSpent >= config.ResourceCountToUnlock[level - 1];

    /// <summary>
    /// With levels at 100 and 300 and 150 spent, level 2 gives (150, 300). Level 0 and levels past
    /// the last give (0, 0), so callers must not divide by Needed unchecked.
    /// </summary>
    public (int Spent, int Needed) GetLevelPointBorders(int level) =>
        level >= 1 && level <= LevelCount ? (State.resourceSpent, config.ResourceCountToUnlock[level - 1]) : (0, 0);

    public int GetLastUnlockedLevel()
    {
        // Ends at the first closed level, and at the latest past the last one, which is never
        // open.
        int level = 0;
        while (WasLevelUnlocked(level + 1)) level++;
        return level;
    }

    public bool WasAllLevelsUnlocked() => GetLastUnlockedLevel() >= LevelCount;

    public bool WasLevelOfferBought(ByInGameBossShopData offer) => State.boughtLevelOffers.Contains(IndexOf(offer));

    /// <summary>Something can be had now.</summary>
    public bool ShouldShowPoi()
    {
        for (int i = 0; i < config.Offers.Count; i++)
            if (config.Offers[i] is var offer && shop.CanSell(offer)
                && (resources.Has(offer.Price) || shop.AlternativePriceOf(offer) != null)) return true;
        return false;
    }

    public bool CanSell(ByInGameBossShopData item) => item.Enabled && WasLevelUnlocked(item.Level) && !WasLevelOfferBought(item);

    public void Handle(ByInGameBossShopData item, Purchase purchase)
    {
        MarkLevelOfferWasBought(item);
        // Must follow the marking: it is true for an offer just recorded, and false for level 0,
        // which is never recorded.
        purchase.KeepsRolls = WasLevelOfferBought(item);
    }

    public bool TryTakeFree(ByInGameBossShopData offer)
    {
        using var step = saves.InOneStep();
        // ProcessFree stands last so that nothing is handed out when the price or the sale check
        // refuses.
        if (offer.Price.count > 0 || !CanSell(offer) || !shop.ProcessFree(offer, RewardSource.MetaShop)) return false;
        MarkLevelOfferWasBought(offer);
        return true;
    }

    public void Reset()
    {
        // The rolls go first, because the list cleared below is what tells which offers were
        // bought.
        foreach (var offer in config.Offers)
            if (WasLevelOfferBought(offer)) rolls.RemoveAllRewards(offer);
        State.boughtLevelOffers.Clear();
        Changed();
    }

    void IStart.Start()
    {
        account.Listen<GameResourceCountChanged>(CountSpending);
        account.Listen<WasBossRushUpdated>(ClearFullProgress);
    }

    void MarkLevelOfferWasBought(ByInGameBossShopData offer)
    {
        // Level 0 is left out so that it stays on sale, but listeners are told all the same.
        if (offer.Level > 0) State.boughtLevelOffers.Add(IndexOf(offer));
        Changed();
    }

    void ClearFullProgress(WasBossRushUpdated _)
    {
        resources.TakeAllSilently(config.Resource);
        State.resourceSpent = 0;
        // Goes last, so that the update it publishes finds the spending already at 0.
        Reset();
    }

    void CountSpending(GameResourceCountChanged change)
    {
        if (change.Resource != config.Resource || bossRush.BossRushTemporaryEventConfig == null) return;
        // Only losses count: a Diff of -30 adds 30, while a gain of 50 gives Min(0, 50) = 0 and
        // adds nothing.
        State.resourceSpent -= Math.Min(0, change.Diff);
        Changed();
    }

    int IndexOf(ByInGameBossShopData offer)
    {
        // Places start at 1, and 0 means not in the config. Saves hold these numbers.
        for (int i = 0; i < config.Offers.Count; i++)
            if (config.Offers[i] == offer) return i + 1;
        return 0;
    }

    void Changed()
    {
        State.SetChanged();
        account.Publish(new WasBossShopUpdated());
    }
}
