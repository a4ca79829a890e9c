namespace Meta.HeroRoulette;

public sealed class ExtraItemQuestState : StateBase
{
    public Dictionary<string, int> progresses { get; set; } = [];
    public List<string> claimedTasks { get; set; } = [];
}

/// <summary>The tasks have begun to count, or one of them was completed or claimed.</summary>
public readonly record struct WasExtraItemQuestChanged;

/// <summary>The tasks that teach lucky things. Each is done once.</summary>
public sealed class ExtraItemQuestModule(ExtraItemQuestState state, ExtraItemQuestConfig config, TaskServices services, LocksResolver locks)
    : MetaModuleBase<ExtraItemQuestState>(state), IDisposable
{
    bool isCounting;

    public TaskList Tasks { get; } = new(services, config.Tasks, state.progresses, state.claimedTasks, RewardSource.ExtraItemQuests)
    {
        QuestType = "ExtraItem",
        Changed = state.SetChanged,
        Completed = _ => services.Events.Publish(new WasExtraItemQuestChanged()),
        Claimed = _ => services.Events.Publish(new WasExtraItemQuestChanged()),
    };

    public bool ShouldShowPoi => Tasks.HasClaimable;
    public bool WasClaimedAndCompletedAllQuests => Tasks.AllClaimed;

    /// <summary>Starts the tasks, unless the challenge is locked or they have been started already.</summary>
    public void CreateTasks()
    {
        if (isCounting || !locks.IsUnlocked(config.OpenLock)) return;
        isCounting = true;
        Tasks.Start();
        services.Events.Publish(new WasExtraItemQuestChanged());
    }

    public void Dispose() => Tasks.Dispose();
}
