using Data.GameResources;
using Data.Patrol;
using Meta.GameResources;
using Meta.Locks;
using Meta.RewardSave;

namespace Meta.PatrolSystem;

/// <summary>What a ride of some length brings. A saved roll only fixes what an entry gives; how much follows from the time at the claim.</summary>
public sealed class PatrolCargo(PatrolConfig config, PatrolPerks perks, RewardsApplier applier, RewardSaveModule rolls, LocksResolver locks)
{
    public List<IRewardCellData> GetRewardsByTime(int seconds, RewardSource source) => [.. Earned(seconds).Select(entry => Preview(entry, source))];

    public List<ResourceRewardData> ClaimRewardsByTime(int seconds, RewardSource source)
    {
        var rewards = applier.PickRandomScaledRewards([.. Earned(seconds).Select(entry => Settle(entry, source))], source);
        applier.ApplyRewards(rewards);
        rolls.RemoveAllRewards(config);
        return rewards;
    }

    IEnumerable<PatrolReward> Earned(int seconds) =>
        config.Rewards.Where(entry => entry.TryUpdateRewardCount(seconds, perks.PatrolBonusPercent) && entry.HasUnlockedRewards(locks));

    IRewardCellData Preview(PatrolReward entry, RewardSource source)
    {
        var sample = Settle(entry, source).RewardsSets.First(set => locks.IsUnlocked(set.@lock)).list[0];
        int count = (int)(applier.GetRewardMultiplier(sample.resource, source) * ((long)sample.resCount * entry.Count));
        if (entry.placeholderIcon == null) return new ResourceRewardData(sample.resource, count, sample.grade);
        var tooltip = entry.tooltipData is { } text ? new TooltipDataList(text) : null;
        return new HiddenRewardData(entry.placeholderIcon, count, sample.resource, tooltip, Grade: sample.grade);
    }

    /// <summary>An entry that keeps its roll, narrowed down to that.</summary>
    IRewardSetting Settle(PatrolReward entry, RewardSource source)
    {
        if (!entry.ShouldBeSaved || rolls.GetReward(config, entry, source) is not [var kept, ..]) return entry;
        var rolled = entry.sets.SelectMany(set => set.list).FirstOrDefault(one => one.resource == kept.resource && one.grade == kept.grade);
        return rolled is null ? entry : new RewardSetting(entry.Count, [new RewardsSet { list = [rolled] }]);
    }
}
