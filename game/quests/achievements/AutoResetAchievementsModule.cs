/*
 * Counts the tasks that pay for shop boxes, and lets each box be claimed again and again within
 * its limit. CreateTasks gives the tasks wrappers that read and write State.progresses, and Write
 * marks a box as completed once its count reaches the goal. GetRewards takes the goal off the
 * count, grants the goods and builds the tasks anew. Each day or week, Reset mails what was left
 * unclaimed and clears the boxes of that period.
 */
namespace Meta.DailyAchievements;

/// <summary>All by the achievement's id.</summary>
public sealed class AutoResetAchievementsModuleState : StateBase
{
    public List<string> completedTasks { get; set; } = [];
    /// <summary>
    /// In the task's stored unit, which task.CountOf turns into the count that is compared with the
    /// goal.
    /// </summary>
    public Dictionary<string, int> progresses { get; set; } = [];
    /// <summary>
    /// Claims in the current period; Reset removes the entry, and no entry means none.
    /// </summary>
    public Dictionary<string, int> claimedTimes { get; set; } = [];
}

public sealed class AutoResetAchievementsModule(
    AutoResetAchievementsModuleState state, TaskServices services, RewardSaveModule rolls, ShopModule shop, LocalMailModule mailbox)
    : MetaModuleBase<AutoResetAchievementsModuleState>(state), IStart, IDailyResettable, IWeeklyResettable, IDisposable
{
    const RewardSource Source = RewardSource.MetaShop;

    readonly AutoResetAchievement[] configs = [.. services.Definitions.GetAllOf<AutoResetAchievement>()];
    readonly List<ITaskWrapper> activeTasks = [];

    public bool CanGetAnyRewards
    {
        get
        {
            foreach (var achievement in configs)
                if (CanGetRewards(achievement)) return true;
            return false;
        }
    }

    public bool IsCompleted(string id) => State.completedTasks.Contains(id);
    /// <summary>
    /// A box can be completed and still locked, when its claims for the period are used up.
    /// </summary>
    public bool CanGetRewards(AutoResetAchievement achievement) => IsCompleted(achievement.Id) && HasClaimsLeftForToday(achievement, out _);

    /// <summary>A count beyond the goal is shown as it is.</summary>
    public (int Current, int Needed) GetProgress(AutoResetAchievement achievement) =>
        (achievement.task.CountOf(State.progresses.GetValueOrDefault(achievement.Id)), achievement.task.neededCount);

    public bool HasClaimsLeftForToday(AutoResetAchievement achievement, out int countLeft)
    {
        // With a limit of 3 and 2 claims, 1 is left; after the third, 0 are left and the answer is
        // false. A negative countLeft means no limit.
        countLeft = achievement.maxClaimsPerDay;
        if (countLeft < 0 || !State.claimedTimes.TryGetValue(achievement.Id, out int claims)) return true;
        countLeft -= claims;
        return countLeft > 0;
    }

    public bool GetRewards(AutoResetAchievement achievement)
    {
        if (!CanGetRewards(achievement)) return false;
        // Keeps the claim and its goods together in the save.
        using var step = services.Saves.InOneStep();
        services.Applier.Grant(Take(achievement), "MetaShop_10AdChest");
        // Needed after each claim: a surplus may complete the box again, and a task that stopped
        // counting at its goal has to start once more.
        CreateTasks();
        services.Events.Publish(new QuestOrAchievementClaimedEvent());
        return true;
    }

    /// <summary>
    /// CreateTasks calls this too, so the module must stay usable afterwards.
    /// </summary>
    public void Dispose()
    {
        foreach (var wrapper in activeTasks) wrapper.Dispose();
        activeTasks.Clear();
    }

    void IStart.Start() => CreateTasks();
    void IDailyResettable.Reset() => Reset(AutoResetAchievement.ResetMode.Day);
    void IWeeklyResettable.Reset() => Reset(AutoResetAchievement.ResetMode.Week);

    void Reset(AutoResetAchievement.ResetMode period)
    {
        var due = configs.Where(achievement => achievement.ResetType == period).ToList();
        // Has to come before the removal below, because TakeUnclaimed reads those entries.
        // SelectMany is lazy: the rewards are taken only as the mailbox goes through them.
        mailbox.PostUnclaimed(due.SelectMany(TakeUnclaimed));
        foreach (var achievement in due)
        {
            State.progresses.Remove(achievement.Id);
            State.completedTasks.Remove(achievement.Id);
            State.claimedTimes.Remove(achievement.Id);
        }
        // Rebuilds the boxes of the other period as well, from their saved counts.
        CreateTasks();
    }

    /// <summary>A surplus may have earned it more than once.</summary>
    List<ResourceRewardData> TakeUnclaimed(AutoResetAchievement achievement)
    {
        List<ResourceRewardData> left = [];
        while (CanGetRewards(achievement))
        {
            left.AddRange(Take(achievement));
            // Take has struck off the completion, so without this the loop would end after one
            // claim. Where a goal of 5 is stored one to one, 12 gives two claims, by way of 7, and
            // leaves 2, if the limit allows both.
            Write(achievement, State.progresses[achievement.Id]);
        }
        return left;
    }

    /// <summary>Marks the achievement as claimed, and returns what it holds, without giving it.</summary>
    List<ResourceRewardData> Take(AutoResetAchievement achievement)
    {
        var id = achievement.Id;
        var task = achievement.task;
        State.completedTasks.Remove(id);
        State.claimedTimes[id] = State.claimedTimes.GetValueOrDefault(id) + 1;
        // The goal is converted to the stored unit first: a goal of 10 at 60 per count takes 600
        // from 750 and leaves 150.
        State.progresses[id] = Math.Max(0, State.progresses.GetValueOrDefault(id) - task.neededCount * task.StoredPerCount);
        return TakeRewards(achievement);
    }

    List<ResourceRewardData> TakeRewards(AutoResetAchievement achievement)
    {
        List<ResourceRewardData> rewards = [];
        // If the shop has single-pass rewards to give, they replace the usual ones for this claim.
        if (shop.PopSinglePassRewards(achievement, Source, rewards)) return rewards;
        // The reward is not null here, since the definition's Check reports a box that has
        // neither.
        if (achievement.rewards.Count == 0) return [services.Applier.PickScaledReward(achievement.reward!, Source)];
        rewards = rolls.GetRewards(achievement, achievement.rewards, Source);
        // Removed because the same rewards are claimed again next time, unlike the steps of an
        // Achievement.
        rolls.RemoveRewards(achievement, achievement.rewards);
        return rewards;
    }

    void CreateTasks()
    {
        // Otherwise the old wrappers would go on counting beside the new ones.
        Dispose();
        foreach (var achievement in configs)
        {
            // Creates the missing entry, which the wrapper's reader below relies on, and completes
            // a box whose carried-over count already suffices.
            Write(achievement, State.progresses.GetValueOrDefault(achievement.Id));
            // Only tasks that keep tracking gather a surplus while their box waits to be claimed.
            if (IsCompleted(achievement.Id) && !achievement.task.keepTrackingProgressAfterCompletion) continue;
            activeTasks.Add(services.Factory.Create(
                achievement.task, () => State.progresses[achievement.Id],
                count => Write(achievement, count), null, fireEventOnComplete: false));
        }
    }

    /// <summary>
    /// Completion is decided here: a wrapper would miss a count that jumps past the goal, or that was carried over beyond it.
    /// </summary>
    void Write(AutoResetAchievement achievement, int count)
    {
        State.progresses[achievement.Id] = count;
        State.SetChanged();
        // The count is stored in any case, but the event goes out just once per completion, until
        // Take or Reset clears it.
        if (achievement.task.CountOf(count) < achievement.task.neededCount || IsCompleted(achievement.Id)) return;
        State.completedTasks.Add(achievement.Id);
        services.Events.Publish(new QuestOrAchievementCompletedEvent());
    }
}
