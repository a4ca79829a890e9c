namespace Meta.GameResources;

/// <summary>Published by a feature after it gave something: the player gets to see it, and analytics to know.</summary>
public readonly record struct RewardsClaimedEvent(IEnumerable<IRewardCellData> rewards, string source)
{
    public RewardsClaimedEvent(IEnumerable<IRewardCellData> rewards, RewardSource source) : this(rewards, source.ToString()) { }
    public RewardsClaimedEvent(IRewardCellData reward, string source) : this([reward], source) { }
    public RewardsClaimedEvent(IRewardCellData reward, RewardSource source) : this([reward], source) { }
}
