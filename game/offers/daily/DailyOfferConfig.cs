/*
 * Settings for the daily board and its period bar, with the checks that they must pass. The config
 * holds slots, each slot holds weighted offers, and each offer wraps shop data that says how it is
 * paid. DailyOffersModule draws one offer for a slot by weight and stores only ids, which
 * GetPossibleOffer turns back into offers. The three shop data classes at the end cover payment by
 * ad, by game resources and by real money, and share an interface through which the module handles
 * their purchases.
 */
namespace Data.DailyOffers;

/// <summary>
/// The board that is drawn anew each day, and the milestones for the days of a period on which something was bought in the store.
/// </summary>
public sealed class DailyOfferConfig : Definition, IDefinitionSingle, IWithRewards
{
    public required int periodInDays { get; init; }
    public required IReadOnlyList<Slot> slots { get; init; }
    /// <summary>One of them heads the window.</summary>
    public IReadOnlyList<SpriteWithWeight> bgSprites { get; init; } = [];
    public required IReadOnlyList<ProgressReward> periodRewards { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => ProgressReward.Settings(periodRewards);

    protected override void Check(Action<string> fault)
    {
        // PeriodIndex divides by this number, so zero would throw there.
        if (periodInDays < 1) fault("a period lasts at least a day");
        ProgressReward.Check(periodRewards, fault);
    }
}

public sealed class SpriteWithWeight : IRandomByWeight
{
    [Names(Asset.Picture)] public required string sprite { get; init; }
    public int weight { get; init; } = 1;

    int IRandomByWeight.Weight => weight;
}

/// <summary>A place on the board.</summary>
public sealed class Slot : Definition
{
    public Lock? openLock { get; init; }
    [Names(Asset.Text)] public string? OpensKey => openLock?.DescLocalizationKey;
    public required IReadOnlyList<PossibleOffer> possibleOffers { get; init; }

    /// <summary>
    /// Null if no offer has this id, which also covers a slot without a record. TryFillSlots takes
    /// null as the sign to draw anew.
    /// </summary>
    public PossibleOffer? GetPossibleOffer(string? id)
    {
        for (int i = 0; i < possibleOffers.Count; i++)
            if (possibleOffers[i].Id == id) return possibleOffers[i];
        return null;
    }

    protected override void Check(Action<string> fault)
    {
        // One positive weight is enough. Offers of weight 0 may stand beside it, but a slot with
        // nothing else is reported.
        if (!possibleOffers.Any(offer => offer.weight > 0)) fault("nothing can be drawn for it");
    }
}

public sealed class PossibleOffer : Definition, IRandomByWeight
{
    public int weight { get; init; } = 1;
    public required BaseShopData baseShopData { get; init; }
    /// <summary>Only the colour of its card.</summary>
    public Grade grade { get; init; }

    /// <summary>A picture for its card. Without one, the card shows the rewards' own cells.</summary>
    [Names(Asset.Picture)] public string? iconTemplate { get; init; }

    /// <summary>
    /// True when there is no picture of its own, so the card then shows the rewards' cells.
    /// </summary>
    public bool hasOverrideVisual => iconTemplate == null;
    /// <summary>
    /// Only a price of zero in game resources counts. An offer paid by watching an ad is not free
    /// in this sense.
    /// </summary>
    public bool IsFree => baseShopData is ByInGameShopData { price.count: 0 };
    int IRandomByWeight.Weight => weight;

    protected override void Check(Action<string> fault)
    {
        // Both the class and its source are checked, since the source can be set in the data and
        // GetRewards scales rewards by it.
        if (baseShopData is not IDailyOfferShopData { RewardSource: RewardSource.DailyOffers or RewardSource.DailyOffersAds })
            fault($"{baseShopData} must be of the board's own classes, with the source DailyOffers or DailyOffersAds");
    }
}

public interface IDailyOfferShopData : IShopData
{
    RewardSource RewardSource { get; }
}

public sealed class DailyOfferAdShopData : ByAdShopData, IDailyOfferShopData
{
    public RewardSource RewardSource { get; init; } = RewardSource.DailyOffersAds;

    protected override bool HasPlaceOfItsOwn => true;
    /// <summary>
    /// The asked source is ignored, so the rewards are always counted under the item's own one.
    /// </summary>
    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource;
}

public sealed class DailyOfferGameShopData : ByInGameShopData, IDailyOfferShopData
{
    public RewardSource RewardSource { get; init; } = RewardSource.DailyOffers;

    protected override bool HasPlaceOfItsOwn => true;
    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource;
}

public sealed class DailyOfferRealShopData : ByRealShopData, IDailyOfferShopData
{
    public RewardSource RewardSource { get; init; } = RewardSource.DailyOffers;

    protected override bool HasPlaceOfItsOwn => true;
    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource;
}
