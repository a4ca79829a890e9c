namespace Meta.QuickFarm;

public sealed class QuickFarmConfig : Definition, IDefinitionSingle
{
    public Lock? Lock { get; init; }
}

/// <summary>An errand to an episode that was won.</summary>
public sealed record QuickFarmOrder(EpisodeConfig Episode)
{
    /// <summary>A difficulty, which may have rewards of its own.</summary>
    public Leveling? Leveling { get; init; }
    /// <summary>A factor for each resource, by its id.</summary>
    public Func<string, float>? Modifiers { get; init; }
    public bool IgnoreEnterCost { get; init; }
    /// <summary>If the caller takes an entry of his own, such as a ticket: whether the player has one.</summary>
    public Func<bool>? HasEntry { get; init; }

    public PriceData.PriceElement? Cost => IgnoreEnterCost ? null : Episode.enterCost;
    public IReadOnlyList<RewardSetting> Rewards => Leveling?.overrideQuickFarmsRewards ?? Episode.quickFarmRewards;
}

public sealed class QuickFarmState : StateBase
{
    public bool doublesCoins { get; set; }
}

/// <summary>Errands: the entry of an episode buys a little of its pay, without the fight.</summary>
public sealed class QuickFarmModule(
    QuickFarmState state, QuickFarmConfig config, LevelPassStatisticModule wins, LocksResolver locks, GameResourcesModule resources,
    RewardsApplier applier, RewardSaveModule rolls, GlobalCurrencySettings currencies, SavesManager saves)
    : MetaModuleBase<QuickFarmState>(state)
{
    /// <summary>An advertisement was watched: the coins of the next errand count twice, wherever it leads.</summary>
    public bool DoublesCoins
    {
        get => State.doublesCoins;
        set
        {
            if (value == DoublesCoins) return;
            State.doublesCoins = value;
            State.SetChanged();
        }
    }

    /// <summary>Errands are unlocked, and the episode was won at some difficulty.</summary>
    public bool QuickFarmAvailable(EpisodeConfig episode) => locks.IsUnlocked(config.Lock)
        && Enumerable.Range(0, episode.leveling.Count + 1).Any(stars => wins.WinCount(episode.levels[^1], stars) > 0);

    public bool CanPay(QuickFarmOrder order) => order.Cost is not { } cost || resources.Has(cost);

    public bool CanQuickFarm(QuickFarmOrder order) => order.Rewards.Count > 0 && QuickFarmAvailable(order.Episode) && CanPay(order);

    /// <summary>The rewards that are shown before the next errand.</summary>
    public List<IRewardCellData> GetPreview(QuickFarmOrder order) =>
        rolls.Preview(order.Episode, order.Rewards, RewardSource.QuickFarm)
            .ConvertAll(reward => reward is ResourceRewardData known ? Modified(known, order) : reward);

    /// <summary>Gives, and returns what it gave; null when it cannot be done.</summary>
    public List<ResourceRewardData>? TryQuickFarm(QuickFarmOrder order, Func<bool>? enterCondition = null)
    {
        using var step = saves.InOneStep();
        if (!CanQuickFarm(order) || enterCondition?.Invoke() == false) return null;
        if (order.Cost is { } cost && !resources.TrySpend(cost, "QuickFarm")) return null;
        var rewards = rolls.GetRewards(order.Episode, order.Rewards, RewardSource.QuickFarm).ConvertAll(reward => Modified(reward, order));
        DoublesCoins = false;
        applier.ApplyRewards(rewards);
        rolls.RemoveRewards(order.Episode, order.Rewards);
        return rewards;
    }

    ResourceRewardData Modified(ResourceRewardData reward, QuickFarmOrder order)
    {
        float factor = order.Modifiers?.Invoke(reward.Id) ?? 1;
        if (DoublesCoins && reward.resource == currencies.softCurrency) factor *= 2;
        return factor == 1 ? reward : reward.Scaled(factor);
    }
}
