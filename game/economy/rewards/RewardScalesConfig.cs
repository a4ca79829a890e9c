/*
 * Works out by how much a reward is multiplied, from the open scales and from two lists that say
 * which resources take part. Both GetScaledRewards overloads go through GetRewardMultiplier, which
 * asks CanBeScaled first and gives 1 for a resource that stays constant. One scales the number of
 * picks of a setting, the other the count of each reward.
 */
namespace Data.GameResources;

public sealed class RewardScale
{
    public Lock? openLock { get; init; }
    public required float multiplier { get; init; }
}

/// <summary>Lets rewards grow with the player: the largest open multiplier counts, and it is never below 1.</summary>
public sealed class RewardScalesConfig : Definition
{
    const string NoExceptions = "The list of exceptions for resources is not specified";

    public IReadOnlyList<RewardScale> rewardScales { get; init; } = [];

    /// <summary>If this list is set, all resources but these are scaled.</summary>
    public IReadOnlyList<GameResourceBase>? resourcesWithConstCount { get; init; }

    /// <summary>If resourcesWithConstCount is null, only these are scaled.</summary>
    public IReadOnlyList<GameResourceBase>? resourcesWithoutConstCount { get; init; }

    public float GetMaxAvailableMultiplier(LocksResolver locks)
    {
        float largest = 1;
        for (int i = 0; i < rewardScales.Count; i++)
            if (rewardScales[i].multiplier > largest && locks.IsUnlocked(rewardScales[i].openLock)) largest = rewardScales[i].multiplier;
        return largest;
    }

    /// <summary>
    /// A null list passes the question on, an empty one does not: an empty resourcesWithConstCount
    /// scales everything. When both lists are set, only resourcesWithConstCount is read.
    /// </summary>
    public bool CanBeScaled(GameResourceBase resource) =>
        !resourcesWithConstCount?.Contains(resource) ?? resourcesWithoutConstCount?.Contains(resource)
            ?? throw new InvalidOperationException(NoExceptions);

    public float GetRewardMultiplier(LocksResolver locks, GameResourceBase resource) =>
        CanBeScaled(resource) ? GetMaxAvailableMultiplier(locks) : 1;

    /// <summary>
    /// The first reward of the first set decides for the whole setting, so that set must not be
    /// empty. Picks are rounded down: 3 at 1.5 become 4.
    /// </summary>
    public List<ScaledRewardSetting> GetScaledRewards(LocksResolver locks, IEnumerable<IRewardSetting> settings) =>
        [.. settings.Select(setting => new ScaledRewardSetting(setting, GetRewardMultiplier(locks, setting.GetFirstReward().resource)))];

    public List<ResourceRewardData> GetScaledRewards(LocksResolver locks, IEnumerable<ResourceRewardData> rewards) =>
        [.. rewards.Select(reward => reward.Scaled(GetRewardMultiplier(locks, reward.resource)))];

    protected override void Check(Action<string> fault)
    {
        // With both lists null, CanBeScaled throws for any resource.
        if (resourcesWithConstCount == null && resourcesWithoutConstCount == null) fault(NoExceptions);
    }
}
