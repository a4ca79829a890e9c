namespace Data.Advertisement;

/// <summary>How often the player is offered an end to advertisements, and from when on for less.</summary>
public sealed class NoAdsConfig : Definition, IDefinitionSingle
{
    /// <summary>After a day's first offer, the next comes only when the day's advertisements are a multiple of this.</summary>
    public int cumulativeAdsWatchedCountPerDayDelay { get; init; } = 10;
    public int maxToShowDefaultBundleOfferPerDay { get; init; } = 2;

    /// <summary>Open: the player has no advertisements.</summary>
    public required ByNoAdsLock byNoAdsLock { get; init; }
    public required Lock noAdsWindow50Lock { get; init; }
    public required Lock noAdsWindow80Lock { get; init; }

    /// <summary>Nothing is offered in front of an advertisement before the player knows the shop.</summary>
    public Lock? shopLock { get; init; }

    public required NoAdsShopData noAdsShopData { get; init; }
    public required NoAdsShopData noAds50ShopData { get; init; }
    public required NoAdsShopData noAds80ShopData { get; init; }

    /// <summary>How often each reduced offer comes up by itself between two starts of the game.</summary>
    public int maxShowCountInMetaPerSession { get; init; }
}
