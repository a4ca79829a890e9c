namespace Meta.ResourceSpend;

public sealed class ResourceSpendSnakeOffersState : StateBase
{
    /// <summary>By schedule; no entry while none is claimed.</summary>
    public Dictionary<int, int> lastClaimedIndices { get; set; } = [];
}

public readonly record struct OnSnakeOffersUpdated;

/// <summary>The chain of a spending event: offers that are taken in their order.</summary>
public sealed class ResourceSpendSnakeOffersModule(
    ResourceSpendSnakeOffersState state, ResourceSpendModule spending, RewardSaveModule rolls, RewardsApplier applier, SavesManager saves,
    Scope account, EventBroker events)
    : MetaModuleBase<ResourceSpendSnakeOffersState>(state), IPurchaseHandler<ResourceSpendSnakeOfferByRealShopData>, IStart
{
    public const RewardSource Source = RewardSource.ResourceSpendSnakeOffers;

    public ResourceSpendSnakeOffersConfig? ConfigOf(int scheduleIndex) => spending.ConfigOf(scheduleIndex)?.ResourceSpendSnakeOffersConfig;

    public IReadOnlyList<ResourceSpendOffer> GetOffers(int scheduleIndex) => ConfigOf(scheduleIndex)?.ResourceSpendOffers ?? [];

    public bool TryGetOfferIndex(int scheduleIndex, ResourceSpendOffer offer, out int index)
    {
        var chain = GetOffers(scheduleIndex);
        index = chain.Count - 1;
        while (index >= 0 && chain[index] != offer) index--;
        return index >= 0;
    }

    public bool CanClaimOffer(int scheduleIndex, ResourceSpendOffer offer) => offer == Next(scheduleIndex);

    public bool WasOfferClaimed(int scheduleIndex, ResourceSpendOffer offer) =>
        TryGetOfferIndex(scheduleIndex, offer, out int index) && index <= LastClaimed(scheduleIndex);

    public bool ShouldShowPoi(int scheduleIndex) => Next(scheduleIndex) is { ByRealShopData: null };

    /// <summary>What a link shows if it is no item of the store.</summary>
    public List<IRewardCellData> GetPreview(int scheduleIndex, ResourceSpendOffer offer) =>
        ConfigOf(scheduleIndex) is { } config ? rolls.Preview(config, offer.OwnRewards, Source) : [];

    public bool TryClaimNoRealOffer(int scheduleIndex, ResourceSpendOffer offer)
    {
        if (offer.ByRealShopData != null || !CanClaimOffer(scheduleIndex, offer)) return false;
        using var step = saves.InOneStep();
        applier.Grant(rolls.GetRewards(ConfigOf(scheduleIndex)!, offer.OwnRewards, Source), Source);
        MarkOfferWasClaimed(scheduleIndex, offer);
        return true;
    }

    /// <summary>The links before it count as taken, too. The chain never goes back, or they could be taken twice.</summary>
    public void MarkOfferWasClaimed(int scheduleIndex, ResourceSpendOffer offer)
    {
        if (!TryGetOfferIndex(scheduleIndex, offer, out int index)) return;
        State.lastClaimedIndices[scheduleIndex] = Math.Max(index, LastClaimed(scheduleIndex));
        State.SetChanged();
        events.Publish(new OnSnakeOffersUpdated());
    }

    /// <summary>
    /// An empty note says that the link was the next one when it was ordered. If it is not the next one at the delivery, another event's
    /// chain has begun.
    /// </summary>
    public OrderNote Note(ResourceSpendSnakeOfferByRealShopData item) => new();

    public void Handle(ResourceSpendSnakeOfferByRealShopData item, Purchase purchase)
    {
        purchase.KeepsRolls = true;
        foreach (int index in spending.ScheduleIndices)
            if (GetOffers(index).Skip(LastClaimed(index) + 1).FirstOrDefault(link => link.ByRealShopData == item) is { } bought
                && (purchase.Note == null || CanClaimOffer(index, bought)))
                MarkOfferWasClaimed(index, bought);
    }

    public void ClearProgress(int scheduleIndex)
    {
        if (ConfigOf(scheduleIndex) is { } config)
        {
            foreach (var link in config.ResourceSpendOffers)
                if (link.ByRealShopData is { } item) rolls.RemoveAllRewards(item);
            rolls.RemoveAllRewards(config);
        }
        State.lastClaimedIndices.Clear();
        State.SetChanged();
    }

    void IStart.Start() => account.Listen<OnResourceSpendDataCleared>(e => ClearProgress(e.ScheduleIndex));

    int LastClaimed(int scheduleIndex) => State.lastClaimedIndices.GetValueOrDefault(scheduleIndex, -1);

    ResourceSpendOffer? Next(int scheduleIndex) => GetOffers(scheduleIndex).ElementAtOrDefault(LastClaimed(scheduleIndex) + 1);
}
