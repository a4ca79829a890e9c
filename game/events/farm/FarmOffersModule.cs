namespace Meta.Farm;

/// <summary>The chain has changed, without a claim that moves the page on.</summary>
public readonly record struct OnFarmOffersUpdated;

/// <summary>A claim has moved the page on. It began at `PreviousStartIndex` before, with `PreviousCount` offers.</summary>
public readonly record struct OnFarmOffersBought(int PreviousStartIndex, int PreviousCount);

/// <summary>The farm's chain of offers, which are taken in their order and shown six at a time.</summary>
public sealed class FarmOffersModule(FarmOffersState state, FarmServices services, TemporaryEventsModule schedules)
    : MetaModuleBase<FarmOffersState>(state), IPurchaseHandler<FarmOfferByRealShopData>, IStart
{
    public const int FARM_OFFER_VIEW_MAX_COUNT = 6, FARM_OFFER_COUNT_TO_SWITCH_VIEW = 3;
    public const RewardSource Source = RewardSource.FarmOffer;

    public FarmOffersConfig? FarmOffersConfig => schedules.Current<FarmTemporaryEventConfig>()?.FarmOffersConfig;
    public IReadOnlyList<FarmOffer> Offers => FarmOffersConfig?.FarmOffers ?? [];
    public bool ShouldShowPoi => Next is { ByRealShopData: null };

    FarmOffer? Next => Offers.ElementAtOrDefault(State.lastClaimedIndex + 1);

    public bool TryGetOfferIndex(FarmOffer offer, out int index)
    {
        index = Offers.ToList().IndexOf(offer);
        return index >= 0;
    }

    public bool CanClaimOffer(FarmOffer offer) => offer == Next;
    public bool WasOfferClaimed(FarmOffer offer) => TryGetOfferIndex(offer, out int index) && index <= State.lastClaimedIndex;

    /// <summary>
    /// The page moves on with each third claim. Then the last claimed offer is at its top, unless the chain ends with this page.
    /// </summary>
    public int GetStartOfferIndexToShow()
    {
        int start = (State.lastClaimedIndex + 1) / FARM_OFFER_COUNT_TO_SWITCH_VIEW * FARM_OFFER_COUNT_TO_SWITCH_VIEW - 1;
        return Math.Max(0, Math.Min(start, Offers.Count - FARM_OFFER_VIEW_MAX_COUNT));
    }

    public List<FarmOffer> GetOffersToShow(int? from = null) =>
        [.. Offers.Skip(from ?? GetStartOfferIndexToShow()).Take(FARM_OFFER_VIEW_MAX_COUNT)];

    /// <summary>The rewards to show for an offer that is not the store's.</summary>
    public IReadOnlyList<IRewardCellData> GetPreview(FarmOffer offer) =>
        services.Rolls.Preview(FarmOffersConfig!, offer.RewardSetting!, Source);

    public bool TryClaimNoRealOffer(FarmOffer offer)
    {
        if (offer.ByRealShopData != null || !CanClaimOffer(offer)) return false;
        using var step = services.Saves.InOneStep();
        services.Applier.Grant(services.Rolls.GetReward(FarmOffersConfig!, offer.RewardSetting!, Source), Source);
        MarkOfferWasClaimed(offer);
        return true;
    }

    /// <summary>The chain never goes back, or a purchase that is delivered late would open the offers after it again.</summary>
    public void MarkOfferWasClaimed(FarmOffer offer)
    {
        if (!TryGetOfferIndex(offer, out int index)) return;
        var before = new OnFarmOffersBought(GetStartOfferIndexToShow(), GetOffersToShow().Count);
        State.lastClaimedIndex = Math.Max(index, State.lastClaimedIndex);
        State.SetChanged();
        if (GetStartOfferIndexToShow() == before.PreviousStartIndex) services.Account.Publish(new OnFarmOffersUpdated());
        else services.Account.Publish(before);
    }

    /// <summary>
    /// Notes that the offer was the next one when the store was asked. If it no longer is on delivery, another garden's chain has begun.
    /// </summary>
    public OrderNote Note(FarmOfferByRealShopData item) => new();

    public void Handle(FarmOfferByRealShopData item, Purchase purchase)
    {
        purchase.KeepsRolls = true;
        if (Offers.FirstOrDefault(offer => offer.ByRealShopData == item) is { } bought && (purchase.Note == null || CanClaimOffer(bought)))
            MarkOfferWasClaimed(bought);
    }

    void IStart.Start()
    {
        services.Account.Listen<WasPastEventCleared>(e => ClearFullProgress(e.ScheduleIndex));
        services.Account.Listen<WasEventChanged>(e =>
        {
            if (schedules.IsFarm(e.ScheduleIndex)) services.Account.Publish(new OnFarmOffersUpdated());
        });
    }

    void ClearFullProgress(int scheduleIndex)
    {
        if (!schedules.EndsPlayed<FarmTemporaryEventConfig>(scheduleIndex)) return;
        if (FarmOffersConfig is { } chain)
        {
            foreach (var item in chain.FarmOffers.Select(offer => offer.ByRealShopData).OfType<FarmOfferByRealShopData>())
                services.Rolls.RemoveAllRewards(item);
            services.Rolls.RemoveAllRewards(chain);
        }
        State.lastClaimedIndex = -1;
        State.SetChanged();
    }
}
