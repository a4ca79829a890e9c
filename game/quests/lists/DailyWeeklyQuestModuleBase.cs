namespace Meta.DailyWeeklyQuests;

public abstract class DailyWeeklyQuestModuleBaseState : IState
{
    [Within(0)] public int points { get; set; }

    /// <summary>The points of the chests that were collected.</summary>
    public List<int> gettedRewards { get; set; } = [];
    public List<string> claimedTasks { get; set; } = [];
    public Dictionary<string, int> progresses { get; set; } = [];
}

/// <summary>A list as its window sees it. A chest is known by its points.</summary>
public interface IDailyWeeklyQuestModule
{
    BaseDailyWeeklyConfig Config { get; }
    (int Points, int MaxPoints) TotalProgress { get; }

    IReadOnlyList<IProgressableData> GetAllQuests();
    bool CanGetRewards(int points);
    bool IsCollected(int points);
    bool TryGetRewards(int points);

    /// <summary>The chest's settings, without those of which every set is still locked; null when there is no such chest.</summary>
    IReadOnlyList<IRewardSetting>? GetRewardsForTooltips(int points);
}

/// <summary>
/// Tasks for one period. Claiming a task pays points, here and in the quest pass; only the chests pay goods. At the period's end, completed
/// tasks are claimed for the player, and the goods of all chests that he could have opened come by letter.
/// </summary>
public abstract class DailyWeeklyQuestModuleBase<TState> : MetaModuleBase<TState>, IDailyWeeklyQuestModule, IStart, IDisposable
    where TState : DailyWeeklyQuestModuleBaseState
{
    readonly TaskServices services;
    readonly RewardSaveModule rolls;
    readonly LocksResolver locks;
    readonly LocalMailModule mailbox;

    protected DailyWeeklyQuestModuleBase(
        TState state, BaseDailyWeeklyConfig config, string type, TaskServices services, RewardSaveModule rolls, LocksResolver locks,
        LocalMailModule mailbox, Core.ResettableModule resets) : base(state)
    {
        Config = config;
        this.services = services;
        this.rolls = rolls;
        this.locks = locks;
        this.mailbox = mailbox;
        Tasks = new(services, config.tasks, state.progresses, state.claimedTasks, RewardSource.Quests)
        {
            QuestType = type,
            FeedsQuestPass = true,
            TimeSinceEnd = this is IResettable period ? () => -resets.GetTimeUntilReset(period) : null,
            Claimed = task => State.points += task.points,
        };
    }

    public BaseDailyWeeklyConfig Config { get; }
    public TaskList Tasks { get; }
    public (int Points, int MaxPoints) TotalProgress => (State.points, Config.rewards.Max(chest => (int?)chest.points) ?? 0);

    public virtual bool ShouldShowPoi => Tasks.HasClaimable || HasChestToCollect;

    protected bool HasChestToCollect
    {
        get
        {
            for (int i = 0; i < Config.rewards.Count; i++)
                if (CanGetRewards(Config.rewards[i].points)) return true;
            return false;
        }
    }

    public virtual void Start() => Tasks.Start();
    public void Dispose() => Tasks.Dispose();
    public IReadOnlyList<IProgressableData> GetAllQuests() => Tasks.GetRows();
    public int Claim(string id) => Tasks.Claim(id);
    public bool CanGetRewards(int points) => State.points >= points && !IsCollected(points);
    public bool IsCollected(int points) => State.gettedRewards.Contains(points);

    public bool TryGetRewards(int points)
    {
        if (!CanGetRewards(points) || ChestAt(points) is not { } chest) return false;
        using var step = services.Saves.InOneStep();
        services.Applier.Grant(Take(chest), RewardSource.Quests);
        services.Events.Publish(new QuestOrAchievementClaimedEvent());
        return true;
    }

    // Not copies without the locked sets, because RewardSaveModule finds a saved roll by the setting object. Each roll skips locked sets.
    public IReadOnlyList<IRewardSetting>? GetRewardsForTooltips(int points) =>
        ChestAt(points)?.rewards.Where(setting => setting.HasUnlockedRewards(locks)).ToList();

    public void Reset()
    {
        if (locks.IsUnlocked(Config.OpenLock)) mailbox.PostUnclaimed(TakeUnclaimed(), Config.LocalMailItemTemplate);
        rolls.RemoveAllRewards(Config);
        State.points = 0;
        State.gettedRewards.Clear();
        Tasks.Clear();
        Tasks.Start();
        services.Events.Publish(new QuestOrAchievementUpdatedEvent());
    }

    /// <summary>Claims all completed tasks for the player, who can't do it himself any more.</summary>
    protected void ClaimTasks()
    {
        foreach (var task in Tasks.Tasks) Tasks.Claim(task);
    }

    /// <summary>Claims the tasks, whose points may open more chests, and returns what all open chests hold.</summary>
    List<ResourceRewardData> TakeUnclaimed()
    {
        ClaimTasks();
        return [.. Config.rewards.Where(chest => CanGetRewards(chest.points)).SelectMany(Take)];
    }

    List<ResourceRewardData> Take(DailyWeeklyQuestsRewardData chest)
    {
        State.gettedRewards.Add(chest.points);
        return rolls.GetRewards(Config, chest.rewards, RewardSource.Quests);
    }

    DailyWeeklyQuestsRewardData? ChestAt(int points) => Config.rewards.FirstOrDefault(chest => chest.points == points);
}
