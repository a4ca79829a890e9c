/*
 * Defines the concrete items that the shop and its features sell, each built on one of the three
 * ways of paying. The classes add only what differs: the source that rewards are scaled for,
 * rewards for the first purchases, or the kind of store product. Those that override
 * GetRewardSource ignore the source they are asked with, so their rewards scale alike wherever
 * they are sold.
 */
namespace Data.Shop;

public class InGameShopDataWithSinglePassRewards : ByInGameShopData, IWithSinglePassRewards
{
    public IReadOnlyList<SinglePassReward> singlePassRewards { get; init; } = [];
    public RewardSource RewardSource { get; init; }

    public IReadOnlyList<SinglePassReward> SinglePassRewards => singlePassRewards;

    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource;
}

public sealed class MetaShopAdPackData : ByAdShopData, IWithSinglePassRewards
{
    public IReadOnlyList<SinglePassReward> singlePassRewards { get; init; } = [];

    public IReadOnlyList<SinglePassReward> SinglePassRewards => singlePassRewards;
}

/// <summary>
/// Having its own goods lets it pass the base class's Audit with no rewards at all.
/// </summary>
public sealed class NoAdsShopData : ByRealShopData, IWithOwnGoods
{
    public override ProductType ProductType => ProductType.NonConsumable;
}

public sealed class SupplyRunShopConfig : ByRealShopData
{
    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.SupplyRunShop;
}

public sealed class BossShopData : ByRealShopData
{
    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.BossShop;
}

public sealed class ByInGameBossShopData : ByInGameShopData, IDefinitionRoot
{
    public int Level { get; init; }
    public bool Enabled { get; init; } = true;
}

public enum OfferColor { Red = 0, Green = 1, Blue = 2, Purple = 3, Yellow = 4 }

/// <summary>A card in the shop's carousel, from when its lock opens until it is bought out.</summary>
public sealed class MetaShopOffer : ByRealShopData, ILocalizableItem
{
    /// <summary>
    /// Runs after the base class has set int.MaxValue and before any initializer, so one purchase
    /// is the limit unless the item sets its own.
    /// </summary>
    public MetaShopOffer() => maxBuyCount = 1;

    public Lock? @lock { get; init; }
    public OfferColor offerColor { get; init; }

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";

    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.MetaShopOffer;
}
