namespace Data.GameResources;

/// <summary>A milestone on a bar. It gives either a fixed reward or a roll.</summary>
public sealed class ProgressReward
{
    public required int requiredCount { get; init; }
    public ResourceRewardData? reward { get; init; }
    public RewardSetting? rewardSetting { get; init; }

    public bool enableReward => reward is not null;

    /// <summary>The settings of `milestones`, for the AllRewards of their config.</summary>
    public static IReadOnlyList<IReadOnlyList<IRewardSetting>> Settings(IEnumerable<ProgressReward> milestones) =>
        [[.. milestones.Select(milestone => milestone.rewardSetting).OfType<RewardSetting>()]];

    /// <summary>Checks `milestones`, for the Check of their config.</summary>
    public static void Check(IReadOnlyList<ProgressReward> milestones, Action<string> fault)
    {
        if (milestones.Count == 0) fault("the bar has no milestones");
        int before = 0;
        foreach (var milestone in milestones)
        {
            if (milestone.requiredCount <= before) fault($"the milestone at {milestone.requiredCount} must lie beyond {before}");
            if (milestone is { reward: null, rewardSetting: null }) fault($"the milestone at {milestone.requiredCount} gives nothing");
            before = milestone.requiredCount;
        }
    }
}

/// <summary>A module that has a bar with rewards along it. A milestone is identified by its required count.</summary>
public interface IWithProgressRewards
{
    RewardSource ProgressRewardSource { get; }

    /// <summary>The owner under whose id the rolls of the milestones are kept.</summary>
    IWithRewards? Config { get; }

    /// <summary>The milestones that get a cell on the bar, in its order.</summary>
    IEnumerable<int> RequiredPoints { get; }

    /// <summary>Every second cell hangs below the bar.</summary>
    bool ShouldFlipEvenRewards => false;

    /// <summary>-1 when there is no such milestone.</summary>
    int GetIndexOfCurrentProgressReward(int requiredCount);
    int GetProgressRewardsCount();
    bool TryClaimProgressReward(int requiredCount);

    /// <summary>Either a fixed reward or a setting; neither for an unknown milestone.</summary>
    (ResourceRewardData? Reward, IRewardSetting? Setting) GetReward(int requiredCount);
    bool CanGetRewards(int requiredCount);
    bool IsCollected(int requiredCount);

    /// <summary>The bar's fill. Milestones lie evenly apart, the last at 1.</summary>
    float GetProgress();
    bool IsMonthlyCardPoint(int requiredCount) => false;
}
