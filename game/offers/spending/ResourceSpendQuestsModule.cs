/*
 * Answers what the pages ask about a phase's tasks and pays the reward for completing a phase.
 * Reads go through Phase, which looks only at lists that the event half of the class has already
 * built, so before that every phase counts as missing and yields empty results. A claim runs from
 * CanClaimPhaseReward to TakePhaseReward, which records it in State, and then to the applier and
 * the events that refresh the pages.
 */
namespace Meta.DailyWeeklyQuests;

/// <summary>All collections are keyed by schedule, and then by phase.</summary>
public sealed class ResourceSpendQuestsState : StateBase
{
    /// <summary>
    /// Holds the zero-based indices of the phases whose own reward was taken; claims of single
    /// tasks are in `dayClaimedTasks`.
    /// </summary>
    public Dictionary<int, List<int>> stageRewardsClaimed { get; set; } = [];
    public Dictionary<int, Dictionary<int, List<string>>> dayClaimedTasks { get; set; } = [];
    public Dictionary<int, Dictionary<int, DayEventQuestProgress>> progresses { get; set; } = [];
}

public readonly record struct OnEventQuestsUpdated;

/// <summary>
/// The tasks of the spending events. A "day" is a phase here. What was earned and not claimed comes as a letter at the end.
/// </summary>
public sealed partial class ResourceSpendQuestsModule(
    ResourceSpendQuestsState state, ResourceSpendModule spending, TaskServices services, RewardSaveModule rolls, LocalMailModule mailbox,
    Scope account) : MetaModuleBase<ResourceSpendQuestsState>(state)
{
    public const RewardSource Source = RewardSource.ResourceSpendQuests;

    public ResourceSpendQuestsConfig? ConfigOf(int scheduleIndex) => spending.ConfigOf(scheduleIndex)?.ResourceSpendQuestsConfig;

    /// <summary>The tasks of a phase, to show and claim them one by one. Null when there is no such phase.</summary>
    public TaskList? Phase(int scheduleIndex, int day) => eventTasks.GetValueOrDefault(scheduleIndex)?.Phases.ElementAtOrDefault(day);

    public List<IProgressableData> GetDayQuests(int scheduleIndex, int day) => Phase(scheduleIndex, day)?.GetRows() ?? [];

    /// <summary>
    /// A missing phase gives (0, 0), which looks like a finished one. CanClaimPhaseReward therefore
    /// asks for the phase itself and does not rely on these numbers.
    /// </summary>
    public (int Completed, int All) GetDayQuestsCompletedAndAllCount(int scheduleIndex, int day) =>
        Phase(scheduleIndex, day) is { } phase ? (phase.CompletedCount, phase.Tasks.Count) : (0, 0);

    public bool HasCompletedAndNotClaimedQuests(int scheduleIndex, int day) => Phase(scheduleIndex, day) is { HasClaimable: true };

    public bool WasPhaseRewardClaimed(int scheduleIndex, int day) =>
        State.stageRewardsClaimed.GetValueOrDefault(scheduleIndex)?.Contains(day) == true;

    /// <summary>Its tasks must be done; their own rewards may still wait.</summary>
    public bool CanClaimPhaseReward(int scheduleIndex, int day) =>
        Phase(scheduleIndex, day) is { } phase && phase.CompletedCount == phase.Tasks.Count
        && day < ConfigOf(scheduleIndex)?.StageRewards.Count && !WasPhaseRewardClaimed(scheduleIndex, day);

    public bool ShouldShowPhasePoi(int scheduleIndex, int day) =>
        HasCompletedAndNotClaimedQuests(scheduleIndex, day) || CanClaimPhaseReward(scheduleIndex, day);

    public bool ShouldShowPoi(int scheduleIndex)
    {
        // Phases are numbered without gaps, so the first null marks the end.
        for (int day = 0; Phase(scheduleIndex, day) != null; day++)
            if (ShouldShowPhasePoi(scheduleIndex, day)) return true;
        return false;
    }

    public List<IRewardCellData> GetPhaseRewards(int scheduleIndex, int day) =>
        ConfigOf(scheduleIndex) is { } config && day < config.StageRewards.Count
            ? rolls.Preview(config, config.StageRewards[day].Rewards, Source) : [];

    /// <summary>
    /// Fails for a phase without a reward of its own: with three phases of tasks and two
    /// StageRewards, day 2 can be completed but has nothing to claim here.
    /// </summary>
    public bool TryClaimPhaseReward(int scheduleIndex, int day)
    {
        if (!CanClaimPhaseReward(scheduleIndex, day)) return false;
        using var step = services.Saves.InOneStep();
        services.Applier.Grant(TakePhaseReward(scheduleIndex, day), Source);
        services.Events.Publish(new QuestOrAchievementClaimedEvent(0, false));
        services.Events.Publish(new OnEventQuestsUpdated());
        return true;
    }

    /// <summary>
    /// Checks nothing itself: callers must have seen CanClaimPhaseReward return true, which also
    /// guarantees the config and a valid index. It only records the claim and returns the rewards,
    /// so that they can be granted at once or put in the closing letter.
    /// </summary>
    List<ResourceRewardData> TakePhaseReward(int scheduleIndex, int day)
    {
        GetOrAdd(State.stageRewardsClaimed, scheduleIndex).Add(day);
        State.SetChanged();
        var config = ConfigOf(scheduleIndex)!;
        return rolls.GetRewards(config, config.StageRewards[day].Rewards, Source);
    }

    /// <summary>
    /// The new entry is stored before it is returned, so changes to it land in the map. It does not
    /// call SetChanged.
    /// </summary>
    static T GetOrAdd<T>(Dictionary<int, T> map, int key) where T : new() => map.TryGetValue(key, out var entry) ? entry : map[key] = new();
}
