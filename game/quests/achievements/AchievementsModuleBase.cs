namespace Meta.Achievements;

public abstract class AchievementsStateBase : IState
{
    public sealed class AchievementData
    {
        [Within(0)] public int totalProgress { get; set; }

        /// <summary>The count of the last step that was claimed.</summary>
        [Within(0)] public int lastRewardGetsStep { get; set; }
    }

    public Dictionary<string, AchievementData> progress { get; set; } = [];
}

/// <summary>A list of achievements, whose steps are claimed one by one, the lowest first. This file counts and claims.</summary>
public abstract partial class AchievementsModuleBase<TState, TConfig>(
    TState state, TConfig? config, TaskServices services, RewardSaveModule rolls)
    : MetaModuleBase<TState>(state), IDisposable where TState : AchievementsStateBase where TConfig : AchievementsConfigBase
{
    readonly List<ITaskWrapper> activeTasks = [];

    /// <summary>An event's list may have none while its event is off.</summary>
    public TConfig? Config { get; protected set; } = config;
    public abstract RewardSource RewardSource { get; }

    public bool HasCompletedAchievements
    {
        get
        {
            for (int i = 0; i < Entries.Count; i++)
                if (CanGetRewards(CurrentOf(Entries[i]))) return true;
            return false;
        }
    }

    IReadOnlyList<AchievementBase> Entries => Config?.Achievements ?? [];
    IEnumerable<Achievement> AllAchievements => Entries.SelectMany(entry => entry.Members);

    public bool CanGetRewards(Achievement achievement) => NextStep(achievement)?.step <= CountOf(achievement);
    public bool CanGetRewards(string id) => CanGetRewards(services.Definitions.Get<Achievement>(id));
    public (bool Claimed, IReadOnlyList<ResourceRewardData> Rewards, int Step) GetRewards(string id) =>
        GetRewards(services.Definitions.Get<Achievement>(id));

    public (bool Claimed, IReadOnlyList<ResourceRewardData> Rewards, int Step) GetRewards(Achievement achievement)
    {
        if (!CanGetRewards(achievement)) return (false, [], 0);
        using var oneStep = services.Saves.InOneStep();
        var step = NextStep(achievement)!;
        var rewards = Take(achievement, step);
        services.Applier.Grant(rewards, RewardSource);
        services.Events.Publish(new QuestOrAchievementClaimedEvent());
        return (true, rewards, step.step);
    }

    /// <summary>Begins to count; false when it counts already.</summary>
    public virtual bool TryGenerateTasks()
    {
        if (activeTasks.Count > 0) return false;
        foreach (string id in State.progress.Keys.Where(id => services.Definitions.TryGet<Achievement>(id) == null).ToArray())
            State.progress.Remove(id);
        foreach (var achievement in AllAchievements.Where(achievement => !IsCompleted(achievement)))
            activeTasks.Add(services.Factory.Create(
                achievement.task, () => Read(achievement), count => Write(achievement, count), null, fireEventOnComplete: false));
        return true;
    }

    /// <summary>Stops counting. The saved counts stay.</summary>
    public void ClearProgress()
    {
        foreach (var wrapper in activeTasks) wrapper.Dispose();
        activeTasks.Clear();
    }

    public void ClearSavedRewards()
    {
        foreach (var achievement in AllAchievements) rolls.RemoveAllRewards(achievement);
    }

    public void Dispose() => ClearProgress();

    /// <summary>
    /// For the letter at an event's end: steps that were reached count as claimed, and their rewards are returned, not given.
    /// </summary>
    protected List<ResourceRewardData> TakeUnclaimed() =>
        TakeUnclaimed(State.progress.Keys.ToArray().Select(services.Definitions.TryGet<Achievement>).OfType<Achievement>());

    /// <summary>Claims these achievements for the player, as far as he has reached them, without a window.</summary>
    protected void GiveUnclaimed(IEnumerable<Achievement> achievements) =>
        services.Applier.ApplyRewards(TakeUnclaimed(achievements), isLoot: false);

    List<ResourceRewardData> TakeUnclaimed(IEnumerable<Achievement> achievements)
    {
        List<ResourceRewardData> left = [];
        foreach (var achievement in achievements)
            while (CanGetRewards(achievement)) left.AddRewards(Take(achievement, NextStep(achievement)!));
        return left;
    }

    List<ResourceRewardData> Take(Achievement achievement, Achievement.RewardData step)
    {
        State.progress[achievement.Id].lastRewardGetsStep = step.step;
        return rolls.GetRewards(achievement, step.rewards, RewardSource);
    }

    int Read(Achievement achievement) => State.progress.TryGetValue(achievement.Id, out var data) ? data.totalProgress : 0;
    int CountOf(Achievement achievement) => achievement.task.CountOf(Read(achievement));
    bool IsCompleted(Achievement achievement) => CountOf(achievement) >= achievement.Goal;

    void Write(Achievement achievement, int count)
    {
        if (!State.progress.TryGetValue(achievement.Id, out var data)) State.progress[achievement.Id] = data = new();
        data.totalProgress = count;
        if (CanGetRewards(achievement)) services.Events.Publish(new QuestOrAchievementCompletedEvent());
    }

    /// <summary>The lowest that was not claimed.</summary>
    Achievement.RewardData? NextStep(Achievement achievement)
    {
        int claimed = State.progress.TryGetValue(achievement.Id, out var data) ? data.lastRewardGetsStep : 0;
        for (int i = 0; i < achievement.steps.Count; i++)
            if (achievement.steps[i].step > claimed) return achievement.steps[i];
        return null;
    }

    /// <summary>The first member that has something left to do or to claim, or else the last.</summary>
    Achievement CurrentOf(AchievementBase entry)
    {
        var members = entry.Members;
        for (int i = 0; i < members.Count - 1; i++)
            if (!IsCompleted(members[i]) || CanGetRewards(members[i])) return members[i];
        return members[^1];
    }
}
