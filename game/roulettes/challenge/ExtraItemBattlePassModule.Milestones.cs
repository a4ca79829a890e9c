namespace Meta.BattlePass;

// Shows the levels as milestones, which are identified by their points. They cannot be claimed here, only through the lanes.
partial class ExtraItemBattlePassModule : IWithProgressRewards
{
    public RewardSource ProgressRewardSource => RewardSource;
    public IEnumerable<int> RequiredPoints => Config.steps.Select(step => step.pointsToUnlock);

    IWithRewards IWithProgressRewards.Config => Config;

    public int GetProgressRewardsCount() => GetActiveSteps().Count;
    public int GetIndexOfCurrentProgressReward(int requiredCount) => StepAt(requiredCount) is { } step ? IndexOf(step.level) : -1;
    public bool TryClaimProgressReward(int requiredCount) => false;
    public bool CanGetRewards(int requiredCount) => Points >= requiredCount && !IsCollected(requiredCount);
    public float GetProgress() => GetFirstLockedLevel() < 0
        ? 1 : (GetIndexOfLastOpenedLevel() + 1 + GetCurrentProgress()) / Config.steps.Count;

    /// <summary>The reward of the best lane that the player owns.</summary>
    public (ResourceRewardData? Reward, IRewardSetting? Setting) GetReward(int requiredCount) =>
        (null, StepAt(requiredCount)?.GetRewardToDisplay(BattlePassStep.Lanes.Last(IsPurchased)));

    public bool IsCollected(int requiredCount) =>
        Points >= requiredCount && StepAt(requiredCount) is { } step && !BattlePassStep.Lanes.Any(lane => CanClaim(step.level, lane));

    QuestBattlePassStep? StepAt(int points) => Config.steps.FirstOrDefault(step => step.pointsToUnlock == points);
}
