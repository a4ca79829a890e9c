using System.Diagnostics.CodeAnalysis;

namespace Meta.BundleOffersSystem;

// What an offer costs and gives, and its purchase.
partial class BundleOffersModule : IPurchaseHandler<BundleOfferBase>
{
    const RewardSource Source = RewardSource.BundleOffers;

    public void AddBundleOverride(BundleOfferBase offer, BundleOfferOverrideData data)
    {
        State.overrideData[offer.Id] = data;
        State.SetChanged();
    }

    public bool TryGetOverrideInAppId(string offerId, out string inAppId)
    {
        bool found = State.overrideData.TryGetValue(offerId, out var data);
        inAppId = data?.InAppId ?? "";
        return found;
    }

    /// <summary>The product id under which the offer is priced and bought now.</summary>
    public string GetInAppId(BundleOfferBase offer) => TryGetOverrideInAppId(offer.Id, out string inAppId) ? inAppId : offer.InAppId;

    /// <summary>Finds the offer that is sold under this product id in place of its own.</summary>
    public bool TryGetShopData(string inAppId, [NotNullWhen(true)] out ByRealShopData? offer)
    {
        string? id = State.overrideData.FirstOrDefault(entry => entry.Value.InAppId == inAppId).Key;
        offer = id == null ? null : definitions.TryGet<BundleOfferBase>(id);
        return offer != null;
    }

    public bool TryGetOverrideRewards(string offerId, out List<ResourceRewardData> rewards)
    {
        bool found = State.overrideData.TryGetValue(offerId, out var data);
        rewards = found ? AsRewards(data!.Rewards) : choices.GetOverrideRewards(offerId);
        return found || rewards.Count > 0;
    }

    public bool TryGetAdditionalData(string offerId, out List<ResourceRewardData> items)
    {
        bool found = State.overrideData.TryGetValue(offerId, out var data);
        items = AsRewards(data?.AdditionalData ?? []);
        return found;
    }

    /// <summary>What its window shows.</summary>
    public IReadOnlyList<IRewardCellData> GetPreview(BundleOfferBase offer) =>
        [.. GetFixedRewards(offer), .. rolls.Preview(offer, RandomRewardsOf(offer), Source)];

    /// <summary>What is given when it is bought.</summary>
    public IReadOnlyList<ResourceRewardData> GetRewardsForBundle(BundleOfferBase offer) =>
        [.. GetFixedRewards(offer), .. rolls.GetRewards(offer, RandomRewardsOf(offer), Source)];

    /// <summary>Overrides are not scaled here: their items never are, and the player's choices were scaled when they were made.</summary>
    List<ResourceRewardData> GetFixedRewards(BundleOfferBase offer) =>
        TryGetOverrideRewards(offer.Id, out var rewards) ? rewards : applier.PickScaledRewards(offer.GetRewards() ?? [], Source);

    static IReadOnlyList<IRewardSetting> RandomRewardsOf(BundleOfferBase offer) =>
        (offer as IBundleOfferWithRandomRewards)?.RandomRewards ?? [];

    /// <summary>
    /// The offer may run out while the store takes its time, and lose its override, choices and rolls: the order keeps what was shown.
    /// </summary>
    public OrderNote Note(BundleOfferBase item) =>
        new() { Rewards = [.. GetRewardsForBundle(item).Select(reward => reward.GetRewardForSave())] };

    public void Handle(BundleOfferBase item, Purchase purchase)
    {
        log.Info("Handle to remove bundle with inappid " + item.InAppId);
        var rewards = purchase.GetNotedRewards(definitions) ?? GetRewardsForBundle(item);
        foreach (var offer in definitions.GetAllOf<BundleOfferBase>())
            if (IsEndedBy(offer, item)) RemoveBundle(offer);
        grants.Give(rewards, Source);
        purchase.IsInVain |= IsTooLate(item);
    }

    /// <summary>The offer belongs to an event that is over, so its goods are of no use any more.</summary>
    bool IsTooLate(BundleOfferBase offer) =>
        offer is TemporaryEventBundleOffer { Event: var itsEvent } && !schedules.GetAllCurrentEvents().Contains(itsEvent);

    static bool IsEndedBy(BundleOfferBase offer, BundleOfferBase bought)
    {
        bool isSame = bought.InAppId == "" ? offer == bought : offer.InAppId == bought.InAppId;
        if (isSame && !offer.doNotRemoveBundleWhenBought) return true;
        return bought.InAppId != "" && offer is IByRealWithMultipleIDs many && many.MultipleInAppIds.Contains(bought.InAppId);
    }

    List<ResourceRewardData> AsRewards(List<BaseInventoryData> items) =>
        [.. items.Select(item => new ResourceRewardData(definitions, item.DefId, item.Grade)).Where(reward => reward.Count > 0)];
}
