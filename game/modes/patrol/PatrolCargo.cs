namespace Meta.PatrolSystem;

/// <summary>
/// What a ride of some length brings. A saved roll only fixes what an entry gives; how much follows from the time at the claim.
/// </summary>
public sealed class PatrolCargo(PatrolConfig config, PatrolPerks perks, RewardsApplier applier, RewardSaveModule rolls, LocksResolver locks)
{
    public List<IRewardCellData> GetRewardsByTime(int seconds, RewardSource source) =>
        [.. EarnedRewards(seconds).Select(entry => Preview(entry, WithEarnedCount(entry, seconds, source), source))];

    public List<ResourceRewardData> ClaimRewardsByTime(int seconds, RewardSource source)
    {
        var rewards = applier.PickRandomScaledRewards(
            [.. EarnedRewards(seconds).Select(entry => WithEarnedCount(entry, seconds, source))], source);
        applier.ApplyRewards(rewards);
        rolls.RemoveAllRewards(config);
        return rewards;
    }

    IEnumerable<PatrolReward> EarnedRewards(int seconds) =>
        config.Rewards.Where(entry => entry.GetRewardCount(seconds, perks.PatrolBonusPercent) > 0 && entry.HasUnlockedRewards(locks));

    IRewardCellData Preview(PatrolReward entry, RewardSetting earned, RewardSource source)
    {
        var sample = earned.sets.First(set => locks.IsUnlocked(set.@lock)).list[0];
        int count = (int)(applier.GetRewardMultiplier(sample.resource, source) * ((long)sample.resCount * earned.count));
        if (entry.placeholderIcon == null) return new ResourceRewardData(sample.resource, count, sample.grade);
        var tooltip = entry.tooltipData is { } text ? new TooltipDataList(text) : null;
        return new HiddenRewardData(entry.placeholderIcon, count, sample.resource, tooltip, Grade: sample.grade)
        {
            Background = entry.backgroundSprite,
            BackgroundColor = entry.backgroundColor,
        };
    }

    /// <summary>The reward with the count that the time has earned. An entry that keeps its roll gives only what was rolled.</summary>
    RewardSetting WithEarnedCount(PatrolReward entry, int seconds, RewardSource source)
    {
        var kept = entry.ShouldBeSaved ? rolls.GetReward(config, entry, source).FirstOrDefault() : null;
        var rolled = entry.sets.SelectMany(set => set.list)
            .FirstOrDefault(one => one.resource == kept?.resource && one.grade == kept.grade);
        return new(entry.GetRewardCount(seconds, perks.PatrolBonusPercent), rolled is null
            ? entry.sets : [new RewardsSet { list = [rolled] }]);
    }
}
