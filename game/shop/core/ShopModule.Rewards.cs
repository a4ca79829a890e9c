namespace Meta.Shop;

partial class ShopModule
{
    /// <summary>Gives the item's own rewards, without a price and without counting a purchase.</summary>
    public bool ProcessFree(IShopData data, RewardSource source)
    {
        using var step = saves.InOneStep();
        if (!HasOwnRewards(data)) WarnOfNoRewards(data);
        var rewards = TakeOwnRewards(data, source);
        applier.Grant(rewards, ClaimSourceOf(data));
        return rewards.Count > 0;
    }

    /// <summary>Adds the item's next single-pass entry to `rewards` and uses it up. False when none is left.</summary>
    public bool PopSinglePassRewards(IShopData item, RewardSource source, List<ResourceRewardData> rewards)
    {
        if (NextSinglePass(item) is not { } entry) return false;
        rewards.AddRewards(TakeRolls(item, entry.rewards, source));
        State.singlePassRewardCount[item.Id] = State.singlePassRewardCount.GetValueOrDefault(item.Id) + 1;
        State.SetChanged();
        return true;
    }

    /// <summary>What its next purchase gives in place of its usual rewards, if anything.</summary>
    public SinglePassReward? NextSinglePass(IShopData item)
    {
        int next = State.singlePassRewardCount.GetValueOrDefault(item.Id);
        return item is IWithSinglePassRewards { SinglePassRewards: var entries } && next < entries.Count ? entries[next] : null;
    }

    /// <summary>
    /// What the item's next purchase gives, as cells show it. Rolls that are saved are made now; those that are only made at the purchase
    /// stay hidden.
    /// </summary>
    public List<IRewardCellData> Preview(IShopData item, RewardSource asked = RewardSource.MetaShop)
    {
        var source = item.GetRewardSource(asked);
        if (NextSinglePass(item) is { } entry)
            return [.. entry.rewards.SelectMany(setting => rolls.Preview(item, setting, SinglePassSource(item, source)))];
        if (item.MultipleRewards.Count > 0) return [.. item.MultipleRewards.SelectMany(setting => rolls.Preview(item, setting, source))];
        return item.SingleReward is { } single ? [applier.PickScaledReward(single, source)] : [];
    }

    static RewardSource SinglePassSource(IShopData item, RewardSource source) =>
        item is MetaShopAdPackData ? RewardSource.MetaShopAdPackData : source;

    static bool HasOwnRewards(IShopData item) => item.MultipleRewards.Count > 0 || item.HasSingleReward;

    bool GivesAnything(IShopData item) => HasOwnRewards(item) || NextSinglePass(item) != null || HandlersOf(item).Length > 0;

    void WarnOfNoRewards(IShopData item) => log.Warn("No rewards in " + item.Id);

    /// <summary>Each pack holds something special, or else the next single-pass entry, or else the item's usual rewards.</summary>
    void Collect(Purchase purchase)
    {
        var item = purchase.Item;
        var rewards = purchase.Rewards;
        int usualPacks = purchase.Count;
        if (!GivesAnything(item)) WarnOfNoRewards(item);
        for (int pack = 0; pack < purchase.Count; pack++)
            if (purchase.TryOpenSpecial?.Invoke(rewards) == true) usualPacks--;
        var singlePassSource = SinglePassSource(item, purchase.Source);
        for (int pack = 0; pack < usualPacks; pack++)
        {
            if (PopSinglePassRewards(item, singlePassSource, rewards)) continue;
            bool keepsRolls = pack == usualPacks - 1 && (purchase.KeepsRolls || IsLast(item));
            rewards.AddRewards(keepsRolls ? GetOwnRewards(item, purchase.Source) : TakeOwnRewards(item, purchase.Source));
        }
    }

    /// <summary>True if this purchase sells the item out, for good or for this period: its card goes on showing what was bought.</summary>
    bool IsLast(IShopData item) => PurchaseCount(item) + 1 >= item.MaxPurchases || item is ByAdShopData byAd && IsUsedUp(byAd);

    /// <summary>Only an advertisement pays for it, and none is left in this period.</summary>
    bool IsUsedUp(ByAdShopData item) => item is { alternativePrice: null, lowPriorityAlternativePrice: null } && !HasAdsLeft(item);

    void Claim(Purchase purchase)
    {
        var item = purchase.Item;
        var rewards = purchase.Rewards;
        if (HasFirstPurchaseBonus(item)) rewards.AddReward(applier.PickScaledReward(item.FirstPurchaseReward!, RewardSource.firstPayment));
        for (int pack = 0; pack < purchase.Count; pack++)
            rewards.AddRewards(applier.PickScaledRewards(item.GetLockedRewards(locks), purchase.Source));
        applier.Grant(rewards, purchase.ClaimSource);
    }

    List<ResourceRewardData> TakeOwnRewards(IShopData item, RewardSource source)
    {
        var rewards = GetOwnRewards(item, source);
        rolls.RemoveRewards(item, item.MultipleRewards);
        return rewards;
    }

    List<ResourceRewardData> GetOwnRewards(IShopData item, RewardSource source)
    {
        if (item.MultipleRewards.Count > 0) return rolls.GetRewards(item, item.MultipleRewards, source);
        return item.SingleReward is { } single ? [applier.PickScaledReward(single, source)] : [];
    }

    /// <summary>What was shown is given once: the next purchase has rolls of its own.</summary>
    List<ResourceRewardData> TakeRolls(IShopData item, IReadOnlyList<IRewardSetting> settings, RewardSource source)
    {
        var rewards = rolls.GetRewards(item, settings, source);
        rolls.RemoveRewards(item, settings);
        return rewards;
    }

    internal static string ClaimSourceOf(IShopData item) => "MetaShop_" + item.Id;
}
