namespace Data.Farm;

public sealed class FarmOffersConfig : Definition, IWithRewards
{
    /// <summary>They are taken in this order.</summary>
    public required IReadOnlyList<FarmOffer> FarmOffers { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards =>
        [[.. FarmOffers.Select(offer => offer.RewardSetting).OfType<RewardSetting>()]];

    protected override void Check(Action<string> fault)
    {
        if (FarmOffers.Count < FarmOffersModule.FARM_OFFER_VIEW_MAX_COUNT) fault("the offers do not fill a page");
        if (FarmOffers.Any(offer => offer is { ByRealShopData: null, RewardSetting: null })) fault("an offer gives nothing");
    }
}

/// <summary>An item of the store, or else a reward for nothing or for an advertisement.</summary>
public sealed class FarmOffer
{
    public FarmOfferByRealShopData? ByRealShopData { get; init; }
    public bool ShouldBeAds { get; init; }
    public RewardSetting? RewardSetting { get; init; }
}

public sealed class FarmOfferByRealShopData : ByRealShopData
{
    protected override bool HasPlaceOfItsOwn => true;
    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.FarmOffer;
}

public sealed class FarmShopConfig : Definition
{
    /// <summary>Each follows when the one before is bought out; the last repeats.</summary>
    public required IReadOnlyList<FarmShopSet> FarmShopSets { get; init; }
}

public sealed class FarmShopSet
{
    public required IReadOnlyList<FarmShopItem> FarmShopItems { get; init; }
}

public sealed class FarmShopItem
{
    public required ResourceRewardData Reward { get; init; }
    public required PriceData.PriceElement Price { get; init; }
}
