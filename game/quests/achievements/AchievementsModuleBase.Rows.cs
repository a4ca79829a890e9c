namespace Meta.Achievements;

partial class AchievementsModuleBase<TState, TConfig>
{
    public string? GetLocalizedTitleKey() => Config?.TitleLocalizationKey;

    /// <summary>One row for each entry, at its next step. Each row's OnClaim claims that.</summary>
    public IReadOnlyList<IProgressableData> GetAllAchievements() => IProgressableData.Sorted(Entries.Select(CurrentOf).Select(RowOf));

    QuestData RowOf(Achievement achievement)
    {
        var next = NextStep(achievement);
        var step = next ?? achievement.steps[^1];
        var setting = step.rewards[0];
        var kept = setting.ShouldBeSaved ? rolls.GetReward(achievement, setting, RewardSource).FirstOrDefault() : null;
        int count = step.shouldDisplayCount ? kept?.Count ?? setting.Count : IProgressableData.NoCount;
        var progress = (Math.Min(CountOf(achievement), step.step), step.step);
        var further = step.rewards.Skip(1).Select(more => more.GetFirstReward() * more.Count);
        return new(
            achievement.Id, achievement.task.TitleLocalizationKey, count, progress, IsClaimed: next == null, Rewards: [.. further],
            achievement.task.shouldBeLockedByMonthlyCard, RewardSource)
        {
            RewardIcon = kept?.Icon ?? setting.BaseIcon,
            TaskIcon = achievement.task.icon,
            Steps = (achievement.steps.TakeWhile(passed => passed != next).Count(), achievement.steps.Count),
            OnClaim = () => Claim(achievement),
        };
    }

    void Claim(Achievement achievement)
    {
        if (GetRewards(achievement) is (true, _, var step))
            services.Analytics.TrackEvent("achievementRewardCollected", ("achievementId", achievement.Id), ("achievementStep", step));
    }
}
