/*
 * Turns achievements into the rows that a window lists. For each entry it takes the member from
 * CurrentOf and the step from NextStep, and previews the rewards without claiming them. A row's
 * OnClaim leads through Claim to GetRewards.
 */
namespace Meta.Achievements;

partial class AchievementsModuleBase<TState, TConfig>
{
    public string? GetLocalizedTitleKey() => Config?.TitleLocalizationKey;

    /// <summary>One row for each entry, at its next step. Each row's OnClaim claims that.</summary>
    public IReadOnlyList<IProgressableData> GetAllAchievements() => IProgressableData.Sorted(Entries.Select(CurrentOf).Select(RowOf));

    QuestData RowOf(Achievement achievement)
    {
        // With steps at 10, 25 and 50 and the first claimed, this is the step at 25, and Steps
        // becomes (1, 3). Null means that all are claimed, and the last step is shown.
        var next = NextStep(achievement);
        var step = next ?? achievement.steps[^1];
        var setting = step.rewards[0];
        var main = rolls.Preview(achievement, setting, RewardSource).FirstOrDefault();
        int count = step.shouldDisplayCount ? main?.Count ?? 0 : IProgressableData.NoCount;
        // Capped at the step: a count of 37 shows as 25 of 25.
        var progress = (Math.Min(CountOf(achievement), step.step), step.step);
        var further = rolls.Preview(achievement, step.rewards.Skip(1), RewardSource);
        return new(
            achievement.Id, achievement.task.TitleLocalizationKey, count, progress, IsClaimed: next == null, further,
            achievement.task.shouldBeLockedByMonthlyCard)
        {
            RewardIcon = setting.HasBaseIcon ? setting.BaseIcon : main?.Icon,
            TaskIcon = achievement.task.icon,
            Steps = (achievement.steps.TakeWhile(passed => passed != next).Count(), achievement.steps.Count),
            OnClaim = () => Claim(achievement),
        };
    }

    void Claim(Achievement achievement)
    {
        // Tracks nothing if the step was not reached, for instance on a second click.
        if (GetRewards(achievement) is (true, _, var step))
            services.Analytics.TrackEvent("achievementRewardCollected", ("achievementId", achievement.Id), ("achievementStep", step));
    }
}
