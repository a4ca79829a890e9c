/*
 * Counts how often the free reward and each store offer of a spending event were taken, and
 * refuses more than their limits. The config comes from the schedule's current event, so without
 * an event or an offers page everything reads as used up. Claims come in through
 * TryClaimFreeReward and purchases through Handle; Reset puts daily counts back to zero, and
 * ClearProgress drops them when the spending module announces a new event. The rolled rewards are
 * kept elsewhere, so these methods must also remove them at the right moments.
 */
namespace Meta.ResourceSpend;

/// <summary>Claims and purchases in the current period, by schedule.</summary>
public sealed class ResourceSpendOffersState : StateBase
{
    public Dictionary<int, int> freeOfferData { get; set; } = [];
    /// <summary>
    /// Schedule index, then the id of the ResettableOffer (not of the shop item inside it), then
    /// the purchases.
    /// </summary>
    public Dictionary<int, Dictionary<string, int>> offerData { get; set; } = [];
}

/// <summary>
/// Carries no schedule, so a listener has to read its counts again.
/// </summary>
public readonly record struct OnEventOffersUpdated;

/// <summary>The offers page of a spending event: one that is free, and some of the store, each with its limit.</summary>
public sealed class ResourceSpendOffersModule(
    ResourceSpendOffersState state, ResourceSpendModule spending,
    RewardSaveModule rolls, RewardsApplier applier, DefinitionsProvider definitions,
    SavesManager saves, Scope account, EventBroker events)
    : MetaModuleBase<ResourceSpendOffersState>(state), IPurchaseHandler<ResourceSpendOfferByRealShopData>, IDailyResettable, IStart
{
    public const RewardSource Source = RewardSource.ResourceSpendOffers;

    public ResourceSpendOffersConfig? ConfigOf(int scheduleIndex) => spending.ConfigOf(scheduleIndex)?.ResourceSpendOffersConfig;

    /// <summary>
    /// With no page the pair is (0, 0), which HasLeft takes as nothing left.
    /// </summary>
    public (int Used, int Allowed) GetFreeOfferResetCount(int scheduleIndex) =>
        ConfigOf(scheduleIndex) is { } config ? (State.freeOfferData.GetValueOrDefault(scheduleIndex), config.FreeOfferResetCount) : (0, 0);

    /// <summary>
    /// An unknown offer id gives (0, 0) and so cannot be bought; a known one without purchases
    /// gives 0 of its ResetCount.
    /// </summary>
    public (int Used, int Allowed) GetOfferResetCount(int scheduleIndex, string offerId) =>
        definitions.TryGet<ResettableOffer>(offerId) is { } offer
        ? (State.offerData.GetValueOrDefault(scheduleIndex)?.GetValueOrDefault(offerId) ?? 0, offer.ResetCount)
        : (0, 0);

    public bool CanClaimFreeReward(int scheduleIndex) => HasLeft(GetFreeOfferResetCount(scheduleIndex));

    public bool CanBuyResettableOffer(int scheduleIndex, string offerId) => HasLeft(GetOfferResetCount(scheduleIndex, offerId));

    public bool ShouldShowPoi(int scheduleIndex) => CanClaimFreeReward(scheduleIndex);

    /// <summary>
    /// Daily is also the answer when the event is gone, so Reset still zeroes a count that was left
    /// behind.
    /// </summary>
    public ResetType GetFreeOfferResetType(int scheduleIndex) => ConfigOf(scheduleIndex)?.FreeOfferResetType ?? ResetType.Daily;

    public ResetType GetOfferResetType(string offerId) => definitions.TryGet<ResettableOffer>(offerId)?.ResetType ?? ResetType.Daily;

    /// <summary>
    /// Passes the same owner, reward and source as the claim does; keep the two calls alike, so
    /// that the preview concerns the same roll.
    /// </summary>
    public List<IRewardCellData> GetFreeOffer(int scheduleIndex) =>
        ConfigOf(scheduleIndex) is { } config ? rolls.Preview(config, config.FreeOffer, Source) : [];

    public bool TryClaimFreeReward(int scheduleIndex)
    {
        if (!CanClaimFreeReward(scheduleIndex) || ConfigOf(scheduleIndex) is not { } config) return false;
        // Held until the method returns, so the count and the reward fall within the same step.
        using var step = saves.InOneStep();
        State.freeOfferData[scheduleIndex] = State.freeOfferData.GetValueOrDefault(scheduleIndex) + 1;
        applier.Grant(rolls.GetRewards(config, config.FreeOffer, Source), Source);
        Changed();
        return true;
    }

    /// <summary>
    /// Looks through every schedule, because the purchase does not say which page it came from; an
    /// item on two current pages counts on both.
    /// </summary>
    public void Handle(ResourceSpendOfferByRealShopData item, Purchase purchase)
    {
        foreach (int index in spending.ScheduleIndices)
        {
            if (ConfigOf(index)?.ResettableOffers.FirstOrDefault(offer => offer.Offer == item) is not { } bought) continue;
            State.offerData.TryAdd(index, []);
            State.offerData[index][bought.Id] = State.offerData[index].GetValueOrDefault(bought.Id) + 1;
            // Tested after the count went up: with a ResetCount of 2 the first purchase leaves the
            // flag as it was, and the second sets it, since 2 < 2 is false. One sold-out schedule
            // is enough.
            purchase.KeepsRolls |= !CanBuyResettableOffer(index, bought.Id);
        }
        Changed();
    }

    public void Reset()
    {
        // The keys are copied because the loop writes to the dictionary.
        foreach (int index in State.freeOfferData.Keys.ToArray())
            if (GetFreeOfferResetType(index) == ResetType.Daily) State.freeOfferData[index] = 0;
        foreach (var (index, counts) in State.offerData)
            foreach (string id in counts.Keys.ToArray())
            {
                if (GetOfferResetType(id) != ResetType.Daily) continue;
                // Must come before the count is zeroed, as it reads that count to see whether the
                // offer was sold out. Those are the offers whose rolls Handle asked to keep, so
                // they are removed here for the new day.
                if (!CanBuyResettableOffer(index, id) && definitions.TryGet<ResettableOffer>(id) is { } soldOut)
                    rolls.RemoveAllRewards(soldOut.Offer);
                counts[id] = 0;
            }
        Changed();
    }

    public void ClearProgress(int scheduleIndex)
    {
        State.freeOfferData.Clear();
        State.offerData.Remove(scheduleIndex);
        // Without a current event the counts are still dropped, but no rolls are removed.
        if (ConfigOf(scheduleIndex) is { } config)
        {
            foreach (var offer in config.ResettableOffers) rolls.RemoveAllRewards(offer.Offer);
            rolls.RemoveAllRewards(config);
        }
        Changed();
    }

    /// <summary>
    /// The spending module publishes this for each of its schedules when one gets a new event, so
    /// ClearProgress runs once for each.
    /// </summary>
    void IStart.Start() => account.Listen<OnResourceSpendDataCleared>(e => ClearProgress(e.ScheduleIndex));

    /// <summary>
    /// Strictly less, so 1 of 2 has one left, while 2 of 2 and 0 of 0 have none.
    /// </summary>
    static bool HasLeft((int Used, int Allowed) count) => count.Used < count.Allowed;

    void Changed()
    {
        State.SetChanged();
        events.Publish(new OnEventOffersUpdated());
    }
}
