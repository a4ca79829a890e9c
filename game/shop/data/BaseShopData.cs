namespace Data.Shop;

/// <summary>Something on sale. Its class says how it is paid.</summary>
public abstract class BaseShopData : Definition, IShopData
{
    public ResourceRewardData? reward { get; init; }
    public IReadOnlyList<RewardSetting> rewards { get; init; } = [];
    public IReadOnlyList<LockedRewards> lockedRewards { get; init; } = [];
    public bool triggerChestOpenedEvent { get; init; }
    public ResourceRewardData? firstPurchaseReward { get; init; }

    /// <summary>How often it can be bought in all. Only for items on a shelf: other places would still offer what is sold out.</summary>
    public int maxBuyCount { get; init; } = int.MaxValue;

    /// <summary>Its picture, where that of its first reward will not do.</summary>
    [Names(Asset.Picture)] public string? icon { get; init; }

    public string SOId => Id;
    public bool HidesRewards => icon != null;
    public ResourceRewardData? FirstPurchaseReward => firstPurchaseReward;
    public ResourceRewardData? SingleReward => reward;
    public IReadOnlyList<IRewardSetting> MultipleRewards => rewards;
    public bool TriggerChestOpenedEvent => triggerChestOpenedEvent;
    public int MaxPurchases => maxBuyCount;
    public virtual string Icon => icon ?? (rewards.Count > 0 ? rewards[0].BaseIcon : reward?.Icon ?? "gift");

    public virtual IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards =>
        [rewards, .. (this as IWithSinglePassRewards)?.SinglePassRewards.Select(entry => entry.rewards) ?? []];

    /// <summary>What a purchase may bring, whatever is drawn; without the extras of a first purchase and of open locks.</summary>
    internal IEnumerable<GameResourceBase> Contents => AllRewards
        .SelectMany(settings => settings).SelectMany(setting => setting.RewardsSets).SelectMany(set => set.list)
        .Concat(rewards.Count == 0 && reward != null ? [reward] : [])
        .Select(thing => thing.resource);

    /// <summary>True if its feature decides how often it is sold, and would offer it even after `maxBuyCount` purchases.</summary>
    protected virtual bool HasPlaceOfItsOwn => false;

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (!Contents.Any() && this is not IWithOwnGoods) fault("whoever buys it gets nothing: it needs a \"reward\" or \"rewards\"");
        if (HasPlaceOfItsOwn && maxBuyCount != int.MaxValue) fault("its place decides how often it is sold: it takes no \"maxBuyCount\"");
    }

    public virtual RewardSource GetRewardSource(RewardSource asked) => asked;

    public IReadOnlyList<ResourceRewardData> GetLockedRewards(LocksResolver locks) =>
        [.. lockedRewards.Where(entry => locks.IsUnlocked(entry.ClaimLock)).Select(entry => entry.LockedReward)];
}

/// <summary>An extra that comes along while its lock is open.</summary>
public sealed class LockedRewards
{
    public Lock? ClaimLock { get; init; }
    public required ResourceRewardData LockedReward { get; init; }
}

/// <summary>Marks an item that gives something other than its rewards, or besides them: a pass, a hero, a list of its own.</summary>
public interface IWithOwnGoods;
