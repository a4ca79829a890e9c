namespace Data.GameResources;

/// <summary>What a victory or a chest may drop, and how often it draws.</summary>
public interface IResourceRewardList
{
    int DropsCount { get; }

    /// <summary>Draws among the guaranteed entries only, before the others.</summary>
    int GuaranteedDropsCount { get; }
    bool ExcludeRepeat { get; }

    /// <summary>Sets that are given whole while they are open, beside all draws.</summary>
    IReadOnlyList<RewardsSet> OnTop => [];

    /// <summary>Fresh copies of all open entries. The weight of each is multiplied by that of its RewardData.</summary>
    List<ResourceRewardData> Rewards(LocksResolver locks);
}

public sealed class RewardData
{
    public int weight { get; init; } = 1;
    public required RewardsSet rewardsSet { get; init; }
    public bool guaranteed { get; init; }
}

public class ResourceRewardList : IResourceRewardList
{
    public int dropsCount { get; init; }
    public int guaranteedDropsCount { get; init; }
    public bool excludeRepeat { get; init; }
    public IReadOnlyList<RewardData> rewards { get; init; } = [];
    public IReadOnlyList<RewardsSet> onTop { get; init; } = [];

    public virtual int DropsCount => dropsCount;
    public int GuaranteedDropsCount => guaranteedDropsCount;
    public bool ExcludeRepeat => excludeRepeat;
    public IReadOnlyList<RewardsSet> OnTop => onTop;

    /// <summary>True when a guaranteed entry may never be drawn: there are more of them than draws, or one may be drawn twice.</summary>
    public bool MayMissGuaranteed
    {
        get
        {
            var guaranteed = rewards.Where(entry => entry is { guaranteed: true, rewardsSet.@lock: null });
            int count = guaranteed.Sum(entry => entry.rewardsSet.list.Count);
            return count > guaranteedDropsCount || count > 1 && !excludeRepeat;
        }
    }

    public List<ResourceRewardData> Rewards(LocksResolver locks)
    {
        List<ResourceRewardData> candidates = [];
        foreach (var data in rewards)
        {
            if (!locks.IsUnlocked(data.rewardsSet.@lock)) continue;
            foreach (var entry in data.rewardsSet.list)
                candidates.Add(new(entry) { weight = entry.weight * data.weight, IsGuaranteed = data.guaranteed });
        }
        return candidates;
    }
}

public sealed class ChestRewardList : ResourceRewardList
{
    public int bonusRewards { get; init; } = 1;

    public override int DropsCount => dropsCount + bonusRewards;
}
