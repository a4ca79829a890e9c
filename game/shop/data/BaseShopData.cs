namespace Data.Shop;

/// <summary>Something on sale. Its class says how it is paid.</summary>
public abstract class BaseShopData : Definition, IShopData
{
    public ResourceRewardData? reward { get; init; }
    public IReadOnlyList<RewardSetting> rewards { get; init; } = [];
    public IReadOnlyList<LockedRewards> lockedRewards { get; init; } = [];
    public bool triggerChestOpenedEvent { get; init; }
    public ResourceRewardData? firstPurchaseReward { get; init; }

    /// <summary>So often it can be bought in all.</summary>
    public int maxBuyCount { get; init; } = int.MaxValue;

    /// <summary>Its picture, where that of its first reward will not do.</summary>
    [Names(Asset.Picture)] public string? icon { get; init; }

    public string SOId => Id;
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

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (!Contents.Any() && this is not IWithOwnGoods) fault("whoever buys it gets nothing: it needs a \"reward\" or \"rewards\"");
        if (icon != null) return;
        foreach (var setting in AllRewards.SelectMany(settings => settings))
            if (setting is { ShouldBeSaved: false, HasBaseIcon: false }
                && setting.RewardsSets.SelectMany(set => set.list).DistinctBy(thing => (thing.resource, thing.grade)).Count() > 1)
                fault($"it shows the {setting.GetFirstReward().resource.Id} and may give another thing: "
                    + "\"shouldBeSaved\" draws beforehand what is shown, and a \"baseIcon\" keeps it a surprise");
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

/// <summary>What it gives is not, or not only, among its rewards: a pass, a hero, a list of its own.</summary>
public interface IWithOwnGoods;
