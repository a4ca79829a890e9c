/*
 * Keeps the rules of a progress bar whose milestones are identified by their required count; a
 * subclass supplies the points, the milestones and the saved list of collected counts. Views ask
 * CanGetRewards, IsCollected and GetReward what to show, and claim through TryClaimProgressReward.
 * Both that and TakeUnclaimed end in Take, which marks a milestone as collected and returns its
 * contents. The rising order of Milestones matters to GetMainReward and GetProgress.
 */
namespace Meta.GameResources;

/// <summary>A module whose bar is the usual one: points, milestones, and a list of those that were collected.</summary>
public abstract class ProgressRewardsModule<TState>(TState state, RewardsApplier applier, RewardSaveModule rolls, SavesManager saves)
    : MetaModuleBase<TState>(state), IWithProgressRewards where TState : StateBase
{
    public abstract RewardSource ProgressRewardSource { get; }
    public abstract IWithRewards? Config { get; }
    public abstract int Points { get; }

    /// <summary>In rising order; none while there is no bar.</summary>
    protected abstract IReadOnlyList<ProgressReward> Milestones { get; }

    /// <summary>The state's list of required counts.</summary>
    protected abstract List<int> Collected { get; }

    public virtual IEnumerable<int> RequiredPoints => Milestones.Select(milestone => milestone.requiredCount);
    public virtual bool ShouldFlipEvenRewards => false;
    /// <summary>
    /// Points are not capped: with milestones at 10 and 30 and 42 points it gives (42, 30).
    /// </summary>
    public (int Points, int MaxPoints) TotalProgress => GetMainReward() is { } last ? (Points, last.requiredCount) : (0, 0);

    public bool CanClaimRewards
    {
        get
        {
            // Read once, so the loop walks one list even if a subclass builds it on each access.
            var milestones = Milestones;
            for (int i = 0; i < milestones.Count; i++)
                if (CanGetRewards(milestones[i].requiredCount)) return true;
            return false;
        }
    }

    public ProgressReward? GetMainReward() => Milestones is [.., var last] ? last : null;
    public int GetProgressRewardsCount() => Milestones.Count;
    /// <summary>
    /// CanClaimRewards, TryClaimProgressReward and TakeUnclaimed all ask this, so an override
    /// changes the three together. It does not test that such a milestone exists.
    /// </summary>
    public virtual bool CanGetRewards(int requiredCount) => Points >= requiredCount && !IsCollected(requiredCount);
    public bool IsCollected(int requiredCount) => Collected.Contains(requiredCount);
    public virtual bool IsMonthlyCardPoint(int requiredCount) => false;

    /// <summary>
    /// The first match wins; -1 means that no milestone asks for this count.
    /// </summary>
    public int GetIndexOfCurrentProgressReward(int requiredCount)
    {
        var milestones = Milestones;
        for (int i = 0; i < milestones.Count; i++)
            if (milestones[i].requiredCount == requiredCount) return i;
        return -1;
    }

    /// <summary>
    /// At most one of the two is set. An unknown count falls to the second case and gives two
    /// nulls.
    /// </summary>
    public (ResourceRewardData? Reward, IRewardSetting? Setting) GetReward(int requiredCount) => Find(requiredCount) switch
    {
        { enableReward: true } milestone => (milestone.reward, null),
        var milestone => (null, milestone?.rewardSetting),
    };

    /// <summary>
    /// Each milestone takes an equal share of the bar, however far apart the counts are. With
    /// milestones at 10 and 30, 15 points give (1 + 5/20) / 2 = 0.625.
    /// </summary>
    public virtual float GetProgress()
    {
        var milestones = Milestones;
        for (int i = 0; i < milestones.Count; i++)
        {
            int from = i == 0 ? 0 : milestones[i - 1].requiredCount, to = milestones[i].requiredCount;
            // Earlier rounds have ruled out Points below `from`, so a repeated count is passed
            // over and never divides by zero.
            if (Points < to) return (i + (float)(Points - from) / (to - from)) / milestones.Count;
        }
        return milestones.Count > 0 ? 1 : 0;
    }

    public bool TryClaimProgressReward(int requiredCount)
    {
        if (!CanGetRewards(requiredCount) || Find(requiredCount) is not { } milestone) return false;
        // Held until the method returns, so the collected mark, the grant and the subclass's hook
        // belong to one save step.
        using var step = saves.InOneStep();
        applier.Grant(Take(milestone, Config!), ProgressRewardSource);
        OnProgressRewardClaimed(requiredCount);
        return true;
    }

    protected virtual void OnProgressRewardClaimed(int requiredCount) { }

    /// <summary>
    /// For the letter before a bar is cleared: all that could be claimed counts as collected, and is returned, not given.
    /// </summary>
    protected List<ResourceRewardData> TakeUnclaimed(IWithRewards owner, IEnumerable<ProgressReward> milestones) =>
        [.. milestones.Where(milestone => CanGetRewards(milestone.requiredCount)).SelectMany(milestone => Take(milestone, owner))];

    /// <summary>It counts as collected from now on; what it holds is returned, not given.</summary>
    protected List<ResourceRewardData> Take(ProgressReward milestone, IWithRewards owner)
    {
        // Nothing here prevents a second entry, so the caller must have asked CanGetRewards first.
        // TakeUnclaimed asks it for each milestone just before taking it, and so sees the marks
        // made for earlier ones.
        Collected.Add(milestone.requiredCount);
        State.SetChanged();
        // A fixed reward becomes a list of one. Without it rewardSetting must be set, and `owner`
        // matters in that case alone.
        return milestone.reward is { } reward
            ? [applier.PickScaledReward(reward, ProgressRewardSource)]
            : rolls.GetReward(owner, milestone.rewardSetting!, ProgressRewardSource);
    }

    ProgressReward? Find(int requiredCount) =>
        GetIndexOfCurrentProgressReward(requiredCount) is >= 0 and var index ? Milestones[index] : null;
}
