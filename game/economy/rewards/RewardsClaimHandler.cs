namespace Meta.GameResources;

/// <summary>Shows and reports whatever was claimed.</summary>
sealed class RewardsClaimHandler(
    Scope scene, UiWindowsManager windows, IAnalyticsProvider analytics, GameResourcesModule resources, Log log) : IStart
{
    public void Start() => scene.Listen<RewardsClaimedEvent>(Handle);

    void Handle(RewardsClaimedEvent claimed)
    {
        if (claimed.rewards?.ToArray() is not { Length: > 0 } rewards)
        {
            log.Error("RewardsClaimedEvent: rewards list is null or empty");
            return;
        }
        windows.ShowRewards(rewards);
        analytics.TrackRewardsReceived(resources, rewards, claimed.source);
    }
}

public static class RewardWindows
{
    /// <summary>Shows rewards in a window. If there are lucky things among them, it is one in which they can be taken apart.</summary>
    public static void ShowRewards(this UiWindowsManager windows, IReadOnlyList<IRewardCellData> rewards)
    {
        if (rewards.Any(reward => reward.Resource is ExtraItemObject)) windows.Show<ExtraItemRewardsWindow>(w => w.SetParameters(rewards));
        else windows.Show<RewardsWindow>(w => w.SetParameters(rewards));
    }
}

public static class AnalyticsUtils
{
    /// <summary>Features that give something without the rewards window call this themselves.</summary>
    public static void TrackRewardsReceived(
        this IAnalyticsProvider analytics, GameResourcesModule resources, IEnumerable<IRewardCellData> rewards, string source)
    {
        foreach (var reward in rewards)
        {
            analytics.TrackEvent("rewardReceived",
                ("item", reward.Resource is IUnStackableItem ? $"{reward.Id}_{reward.Grade}" : reward.Id),
                ("quantity", reward.Count), ("source", source),
                ("currentBalance", resources.Count(reward.Id)), ("resourceType", reward.RewardType));
        }
    }
}
