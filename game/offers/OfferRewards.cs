namespace Meta.Offers;

/// <summary>Gives what an offer holds. A PersistentBuffItem, such as a drone or a frame, can be left out of the rewards window.</summary>
public sealed class OfferRewards(RewardsApplier applier, EventBroker events)
{
    public void Give(IEnumerable<ResourceRewardData> rewards, RewardSource source)
    {
        // ApplyRewards writes the new item into its reward, so the definition's own rewards must not be passed to it.
        List<ResourceRewardData> copies = [.. rewards.Select(reward => new ResourceRewardData(reward))];
        applier.ApplyRewards(copies);
        copies.RemoveAll(reward => reward.resource is PersistentBuffItem { ShowInRewardsWindow: false });
        if (copies.Count > 0) events.Publish(new RewardsClaimedEvent(copies, source));
    }
}
