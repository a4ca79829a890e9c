using System.Diagnostics.CodeAnalysis;

namespace Meta.GameResources;

/// <summary>Finds a deal that covers what the player lacks, and multiplies it as often as needed.</summary>
public sealed class ResourceExchangeDealFinder(ResourceExchangeConfig config, GameResourcesModule resources, RewardsApplier applier)
{
    /// <summary>The first deal for the resource that the player can pay, or else the last one.</summary>
    public bool TryFindClosestDeal(IPriceElement needed, [NotNullWhen(true)] out ExchangeDeal? deal, out bool isEnough)
    {
        deal = null;
        isEnough = false;
        long missing = needed.Count - resources.Count(needed.Res);
        if (missing <= 0) return false;
        foreach (var offer in config.deals.Where(offer => offer.reward.resource == needed.Res))
        {
            var unit = Scaled(offer);
            deal = unit * (int)Math.Ceiling((double)missing / unit.reward.resCount);
            isEnough = resources.Has(deal.price);
            if (isEnough) break;
        }
        return deal != null;
    }

    /// <summary>Scales the reward as the shop does, so that a price buys the same amount here as there.</summary>
    ExchangeDeal Scaled(ExchangeDeal offer) => new()
    {
        price = offer.price,
        reward = new()
        {
            resource = offer.reward.resource,
            resCount = applier.PickScaledReward(offer.reward.ToRewardData(), RewardSource.MetaShop).resCount,
        },
    };
}
