namespace Meta.GameResources;

/// <summary>
/// Turns configured rewards into real ones. What is rolled or picked is not given yet: the feature passes it to Grant, or to ApplyRewards
/// and shows it itself. This file draws from drop lists.
/// </summary>
public sealed partial class RewardsApplier(
    GameResourcesModule resources, LocksResolver locks, GlobalRewardScalableConfig scales, SavesManager saves, RandomStreams streams,
    EventBroker events)
{
    readonly Random random = streams["Rewards"];

    public float GetRewardMultiplier(GameResourceBase resource, RewardSource source) => scales.GetRewardMultiplier(locks, resource, source);
    public ResourceRewardData PickScaledReward(ResourceRewardData reward, RewardSource source) =>
        scales.GetScaledReward(locks, reward, source);
    public List<ResourceRewardData> PickScaledRewards(IEnumerable<ResourceRewardData> rewards, RewardSource source) =>
        scales.GetScaledRewards(locks, rewards, source);

    public List<(GameResourceBase Resource, int Count, Grade Grade)> ApplyRewards(IResourceRewardList drops) =>
        ApplyRewards(RollRewards(drops));

    /// <summary>Gives them all, and notes in each which item it became.</summary>
    public List<(GameResourceBase Resource, int Count, Grade Grade)> ApplyRewards(
        IEnumerable<ResourceRewardData> rewards, bool isLoot = true)
    {
        using var step = saves.InOneStep();
        List<(GameResourceBase, int, Grade)> given = [];
        foreach (var reward in rewards)
        {
            reward.Guid = resources.Add(reward, isLoot);
            given.Add((reward.resource, reward.resCount, reward.grade));
        }
        return given;
    }

    public void Grant(IReadOnlyList<ResourceRewardData> rewards, RewardSource source) => Grant(rewards, source.ToString());

    /// <summary>Gives the rewards, if there are any, and publishes the event that shows and reports them.</summary>
    public void Grant(IReadOnlyList<ResourceRewardData> rewards, string source)
    {
        if (rewards.Count == 0) return;
        ApplyRewards(rewards);
        events.Publish(new RewardsClaimedEvent(rewards, source));
    }

    public List<ResourceRewardData> RollRewards(IResourceRewardList drops)
    {
        List<ResourceRewardData> all = drops.Rewards(locks), picked = [];
        if (drops.GuaranteedDropsCount > 0) Draw(all.FindAll(entry => entry.IsGuaranteed), drops.GuaranteedDropsCount);
        Draw(all, drops.DropsCount);
        foreach (var set in drops.OnTop.Where(set => locks.IsUnlocked(set.@lock)))
            picked.AddRange(set.list.Select(entry => new ResourceRewardData(entry)));
        return picked;

        void Draw(List<ResourceRewardData> from, int times)
        {
            for (int i = 0; i < times && from.RandomElementByWeight(random) is { } pick; i++)
            {
                picked.Add(new(pick) { IsGuaranteed = pick.IsGuaranteed });
                if (!drops.ExcludeRepeat) continue;
                // Compared by reference, so that another entry that gives the same can still be drawn.
                from.RemoveAll(entry => ReferenceEquals(entry, pick));
                all.RemoveAll(entry => ReferenceEquals(entry, pick));
            }
        }
    }

    /// <summary>The places of `count` different cells of a wheel, or of all that are left.</summary>
    public HashSet<int> RollRewards<T>(IReadOnlyList<T> cells, int count, IReadOnlySet<int>? ignore = null) where T : IRandomByWeight
    {
        var left = cells.Select((cell, place) => (cell, place)).Where(entry => ignore?.Contains(entry.place) != true).ToList();
        HashSet<int> picked = [];
        while (picked.Count < count && left.Count > 0)
        {
            int place = left.RandomElementByWeight(random).Value;
            left.RemoveAll(entry => entry.place == place);
            picked.Add(place);
        }
        return picked;
    }
}
