/*
 * Sells the goods of the current farm event, one set at a time. The state holds the set's index
 * and which of its items are bought, by their place in it. TryClaimShopItem checks, spends, grants
 * and records, then opens the next set once this one is bought out. When a farm event that was
 * played is cleared, the shop goes back to the first set.
 */
namespace Meta.Farm;

public readonly record struct OnFarmShopUpdated;

/// <summary>The farm's shop: each good once, and the next set when all are gone.</summary>
public sealed class FarmShopModule(FarmShopState state, FarmServices services, TemporaryEventsModule schedules)
    : MetaModuleBase<FarmShopState>(state), IStart
{
    const RewardSource Source = RewardSource.FarmShop;

    /// <summary>The items of the current set.</summary>
    public IReadOnlyList<FarmShopItem> Items => Sets.Count == 0 ? [] : Sets[Math.Min(State.setIndex, Sets.Count - 1)].FarmShopItems;

    /// <summary>
    /// Empty while no farm event is current; then Items is empty too and no claim succeeds.
    /// </summary>
    IReadOnlyList<FarmShopSet> Sets => schedules.Current<FarmTemporaryEventConfig>()?.FarmShopConfig.FarmShopSets ?? [];

    public bool WasShopItemClaimed(int index) => State.claimedIndices.Contains(index);

    /// <summary>Whether the player has the price of the item, even if he has bought it already.</summary>
    public bool CanClaimShopItem(int index) => Items.ElementAtOrDefault(index) is { } item && services.Resources.Has(item.Price);

    /// <summary>
    /// The index must lie within Items, or the lookup throws; CanClaimShopItem takes any index.
    /// </summary>
    public ResourceRewardData GetReward(int index) => services.Applier.PickScaledReward(Items[index].Reward, Source);

    public bool TryClaimShopItem(int index)
    {
        if (WasShopItemClaimed(index) || !CanClaimShopItem(index)) return false;
        using var step = services.Saves.InOneStep();
        if (!services.Resources.TrySpend(Items[index].Price, Source.ToString())) return false;
        services.Applier.Grant([GetReward(index)], Source);
        State.claimedIndices.Add(index);
        State.SetChanged();
        // With three sets, buying out set 0 opens Min(1, 2) = 1. Buying out set 2 opens Min(3, 2)
        // = 2 again with its claims emptied, so the last set can be bought anew.
        if (State.claimedIndices.Count >= Items.Count) OpenSet(Math.Min(State.setIndex + 1, Sets.Count - 1));
        services.Account.Publish(new OnFarmShopUpdated());
        return true;
    }

    void IStart.Start()
    {
        services.Account.Listen<WasPastEventCleared>(e =>
        {
            if (schedules.EndsPlayed<FarmTemporaryEventConfig>(e.ScheduleIndex)) OpenSet(0);
        });
        services.Account.Listen<WasEventChanged>(e =>
        {
            if (schedules.IsFarm(e.ScheduleIndex)) services.Account.Publish(new OnFarmShopUpdated());
        });
    }

    void OpenSet(int index)
    {
        State.setIndex = index;
        State.claimedIndices.Clear();
        State.SetChanged();
    }
}
