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

    /// <summary>Without the sets that are still locked; null when there is no such chest.</summary>
    IReadOnlyList<IRewardSetting>? GetRewardsForTooltips(int points);
}

/// <summary>Tasks for one period. Claiming a task pays points, here and in the quest pass; only the chests pay goods.</summary>
public abstract class DailyWeeklyQuestModuleBase<TState> : MetaModuleBase<TState>, IDailyWeeklyQuestModule, IStart, IDisposable
    where TState : DailyWeeklyQuestModuleBaseState
{
    readonly TaskServices services;
    readonly RewardSaveModule rolls;
    readonly LocksResolver locks;
    readonly VipCardModule club;

    protected DailyWeeklyQuestModuleBase(
        TState state, BaseDailyWeeklyConfig config, string type, TaskServices services, RewardSaveModule rolls, LocksResolver locks,
        VipCardModule club) : base(state)
    {
        Config = config;
        this.services = services;
        this.rolls = rolls;
        this.locks = locks;
        this.club = club;
        Tasks = new(services, config.tasks, state.progresses, state.claimedTasks, RewardSource.Quests)
        {
            QuestType = type,
            FeedsQuestPass = true,
            Claimed = task => State.points += task.points,
        };
    }

    public BaseDailyWeeklyConfig Config { get; }
    public TaskList Tasks { get; }
    public (int Points, int MaxPoints) TotalProgress => (State.points, Config.rewards.Max(chest => (int?)chest.points) ?? 0);

    public virtual bool ShouldShowPoi
    {
        get
        {
            for (int i = 0; i < Tasks.Tasks.Count; i++)
                if (Tasks.CanClaim(Tasks.Tasks[i]) && (!Tasks.Tasks[i].shouldBeLockedByMonthlyCard || club.IsCardActive)) return true;
            return HasChestToCollect;
        }
    }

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
        State.gettedRewards.Add(points);
        services.Applier.Grant(rolls.GetRewards(Config, chest.rewards, RewardSource.Quests), RewardSource.Quests);
        services.Events.Publish(new QuestOrAchievementClaimedEvent());
        return true;
    }

    // The settings themselves, not copies: a kept roll is found by its setting, and a roll heeds the locks of the sets by itself.
    public IReadOnlyList<IRewardSetting>? GetRewardsForTooltips(int points) =>
        ChestAt(points)?.rewards.Where(setting => setting.HasUnlockedRewards(locks)).ToList();

    public void Reset()
    {
        rolls.RemoveAllRewards(Config);
        State.points = 0;
        State.gettedRewards.Clear();
        Tasks.Clear();
        Tasks.Start();
        services.Events.Publish(new QuestOrAchievementUpdatedEvent());
    }

    DailyWeeklyQuestsRewardData? ChestAt(int points) => Config.rewards.FirstOrDefault(chest => chest.points == points);
}
