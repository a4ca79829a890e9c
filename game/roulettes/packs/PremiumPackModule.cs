namespace Meta.ChestSystem;

public sealed class PremiumPackState : StateBase
{
    /// <summary>The player has opened the window while he could afford a pack. Reset when he no longer can.</summary>
    public bool seenAvailableTry { get; set; }
    [Within(0, 10_000)] public int epicOpenPoints { get; set; }
    [Within(0, 10_000)] public int legendaryOpenPoints { get; set; }

    /// <summary>The next legendary reward; none until it is first asked for.</summary>
    public ResourceRewardDataForSave? rewardDataForSave { get; set; }
}

/// <summary>Opens packs through the shop, and counts them towards the two rewards that are guaranteed.</summary>
public sealed class PremiumPackModule(
    PremiumPackState state, PremiumPackConfig config, ShopModule shop, GameResourcesModule resources, RewardsApplier applier,
    DefinitionsProvider definitions, LocksResolver locks, SavesManager saves, Scope account)
        : MetaModuleBase<PremiumPackState>(state), IStart
{
    const RewardSource Source = RewardSource.PremiumPackWindow;

    public PremiumPackConfig Config => config;
    public bool ShouldShowPoi => !State.seenAvailableTry && resources.Has(config.Price);

    public (int Epic, int Legendary) GetOpenPoints() => (State.epicOpenPoints, State.legendaryOpenPoints);
    public int GetMinAvailableEpicOpenCount() => config.GetMinAvailableEpicOpenCount(locks);
    public bool HasAlternativePrice(int packs) => shop.AlternativePriceOf(config, packs) != null;

    /// <summary>What the shop would take now.</summary>
    public PriceData.PriceElement GetPrice(int packs) => (shop.AlternativePriceOf(config, packs) ?? config.Price) * packs;

    public bool TryOpen(int packs) => shop.Process(new Purchase(config) { Count = packs, TryOpenSpecial = rewards => Handle(1, rewards) });

    /// <summary>
    /// Counts packs that were paid, and adds the guaranteed rewards that are now due. True if there are any: they replace the usual ones.
    /// </summary>
    public bool Handle(int count, List<ResourceRewardData> rewards)
    {
        for (int pack = 0; pack < count; pack++)
        {
            ClaimOpenPoints();
            account.Publish(new ChestOpenedEvent(config.Id));
        }
        account.Publish(new PremiumPackOpenedEvent(count));
        var (epicGiven, legendaryGiven) = GetExtraRewards(rewards);
        if (legendaryGiven && applier.PickRandomScaledRewards(config.legendaryRewardSet, Source) is [var next, ..]) SaveLegendary(next);
        return epicGiven || legendaryGiven;
    }

    /// <summary>Gives what has become due without a purchase, as when a lower threshold has opened.</summary>
    public void ClaimRewardsIfNeeded()
    {
        using var step = saves.InOneStep();
        List<ResourceRewardData> rewards = [];
        GetExtraRewards(rewards);
        applier.Grant(rewards, Source);
    }

    public ResourceRewardData GetLegendaryReward()
    {
        if (State.rewardDataForSave?.GetRewardFromSave(definitions) is { } kept) return kept;
        SaveLegendary(applier.PickScaledReward(config.LegendaryDefaultReward, Source));
        return State.rewardDataForSave!.GetRewardFromSave(definitions)!;
    }

    public IReadOnlyList<ResourceRewardData> GetLegendaryRewardsList() =>
        [.. config.legendaryRewardSet.sets.Where(set => locks.IsUnlocked(set.@lock)).SelectMany(set => set.list)];

    /// <summary>Only an object from GetLegendaryRewardsList can be chosen.</summary>
    public bool SelectLegendaryReward(ResourceRewardData reward)
    {
        if (!GetLegendaryRewardsList().Any(entry => ReferenceEquals(entry, reward))) return false;
        SaveLegendary(reward);
        return true;
    }

    public bool TryMarkAvailableTrySeen()
    {
        if (!ShouldShowPoi) return false;
        MarkSeen(true);
        return true;
    }

    void IStart.Start() => account.Listen<GameResourceCountChanged>(e =>
    {
        if (State.seenAvailableTry && e.Resource == config.Price.res && !resources.Has(config.Price)) MarkSeen(false);
    });

    void ClaimOpenPoints()
    {
        State.epicOpenPoints++;
        State.legendaryOpenPoints++;
    }

    (bool EpicGiven, bool LegendaryGiven) GetExtraRewards(List<ResourceRewardData> rewards)
    {
        (int epics, State.epicOpenPoints) = Divide(State.epicOpenPoints, GetMinAvailableEpicOpenCount());
        (int legendaries, State.legendaryOpenPoints) = Divide(State.legendaryOpenPoints, config.legendaryOpenCount);
        State.SetChanged();
        for (int hit = 0; hit < epics; hit++) rewards.AddRange(applier.PickRandomScaledRewards(config.epicRewardSet, Source));
        for (int hit = 0; hit < legendaries; hit++) rewards.Add(GetLegendaryReward());
        return (epics > 0, legendaries > 0);
    }

    /// <summary>Without a threshold the points are kept.</summary>
    static (int Hits, int Left) Divide(int points, int threshold) => threshold > 0 ? Math.DivRem(points, threshold) : (0, points);

    void SaveLegendary(ResourceRewardData legendary)
    {
        State.rewardDataForSave = legendary.GetRewardForSave();
        State.SetChanged();
    }

    void MarkSeen(bool seen)
    {
        State.seenAvailableTry = seen;
        State.SetChanged();
    }
}
