namespace Meta.Tasks;

/// <summary>What all lists of tasks work with. A module takes it in its constructor and hands it to each of its lists.</summary>
public sealed record TaskServices(
    TaskWrapperFactory Factory, DefinitionsProvider Definitions, RewardsApplier Applier, SavesManager Saves, IAnalyticsProvider Analytics,
    EventBroker Events, VipCardModule Club);

/// <summary>
/// The counts, claims and wrappers of one list of tasks. The two collections belong to the owner's saved state, and are changed in place.
/// It answers from them at any time, and counts between Start and Dispose. Reading its properties changes and allocates nothing.
/// </summary>
public sealed class TaskList(
    TaskServices services, IReadOnlyList<TaskBase> tasks, Dictionary<string, int> progresses, List<string> claimed, RewardSource source)
    : IDisposable
{
    readonly TaskBase[] tasks = [.. tasks.Distinct()];
    readonly List<ITaskWrapper> wrappers = [];

    /// <summary>Its name in analytics.</summary>
    public string QuestType { get; init; } = source.ToString();

    /// <summary>Its tasks pay no goods, but points for the quest pass.</summary>
    public bool FeedsQuestPass { get; init; }

    /// <summary>
    /// How long ago the list's time was over, if its owner hears of that late. Players who were in the club then may still claim its tasks.
    /// </summary>
    public Func<TimeSpan>? TimeSinceEnd { get; init; }

    /// <summary>A count or a claim has changed: the owner's SetChanged. It may come with every kill.</summary>
    public Action? Changed { get; init; }
    public Action<TaskBase>? Completed { get; init; }

    /// <summary>Called in the step that saves a claim, before anybody hears of it. Here the owner adds the task's points.</summary>
    public Action<TaskBase>? Claimed { get; init; }

    public IReadOnlyList<TaskBase> Tasks => tasks;
    public int CompletedCount => Count(static (list, task) => list.IsCompleted(task));
    public bool HasClaimable => Count(static (list, task) => list.CanClaim(task)) > 0;
    public bool AllClaimed => Count(static (list, task) => list.IsClaimed(task)) == tasks.Length;

    public bool IsCompleted(TaskBase task) => progresses.TryGetValue(task.Id, out int stored) && task.CountOf(stored) >= task.neededCount;
    public bool IsClaimed(TaskBase task) => claimed.Contains(task.Id);
    public bool CanClaim(TaskBase task) => IsCompleted(task) && !IsClaimed(task) && IsOpen(task);

    public (int Current, int Needed) GetProgress(TaskBase task) =>
        (IsCompleted(task) ? task.neededCount : task.CountOf(progresses.GetValueOrDefault(task.Id)), task.neededCount);

    /// <summary>Begins to count for all tasks that are not completed yet. Calling it again does no harm.</summary>
    public void Start()
    {
        Dispose();
        foreach (string id in progresses.Keys.Where(IsGone).ToArray()) progresses.Remove(id);
        claimed.RemoveAll(IsGone);
        foreach (var task in tasks)
        {
            progresses.TryAdd(task.Id, 0);
            if (!IsCompleted(task)) wrappers.Add(Wrap(task));
        }
        Changed?.Invoke();
    }

    /// <summary>Stops counting, and forgets all counts and claims.</summary>
    public void Clear()
    {
        Dispose();
        progresses.Clear();
        claimed.Clear();
        Changed?.Invoke();
    }

    /// <summary>Stops counting.</summary>
    public void Dispose()
    {
        foreach (var wrapper in wrappers) wrapper.Dispose();
        wrappers.Clear();
    }

    /// <summary>In the order in which a window shows them; each row's OnClaim claims it.</summary>
    public List<IProgressableData> GetRows() => IProgressableData.Sorted(tasks.Select(RowOf));

    public int Claim(string id) => Claim(services.Definitions.Get<TaskBase>(id));

    /// <summary>Gives and shows its rewards. Returns its points; 0 when it is not completed, or was claimed before.</summary>
    public int Claim(TaskBase task)
    {
        if (!CanClaim(task)) return 0;
        using var step = services.Saves.InOneStep();
        services.Applier.Grant(Take(task), source);
        Report("questRewardCollected", task);
        services.Events.Publish(new QuestOrAchievementClaimedEvent(FeedsQuestPass ? task.points : 0, FeedsQuestPass));
        return task.points;
    }

    /// <summary>
    /// For the letter at an event's end: all that could be claimed counts as claimed, and its rewards are returned, not given.
    /// </summary>
    public List<ResourceRewardData> TakeUnclaimed() => [.. tasks.Where(CanClaim).SelectMany(Take)];

    bool IsOpen(TaskBase task) => !task.shouldBeLockedByMonthlyCard
        || services.Club.WasActive(TimeSinceEnd?.Invoke() is { Ticks: > 0 } ago ? ago : TimeSpan.Zero);

    QuestData RowOf(TaskBase task) => new(
        task.Id, task.TitleLocalizationKey, task.points, GetProgress(task), IsClaimed(task),
        services.Applier.PickScaledRewards(Goods(task), source), task.shouldBeLockedByMonthlyCard)
    {
        TaskIcon = task.icon,
        OnClaim = () => Claim(task),
    };

    List<ResourceRewardData> Take(TaskBase task)
    {
        claimed.Add(task.Id);
        Claimed?.Invoke(task);
        Changed?.Invoke();
        return services.Applier.PickScaledRewards(Goods(task), source);
    }

    IEnumerable<ResourceRewardData> Goods(TaskBase task) => FeedsQuestPass ? [] : task.GetRewards();
    bool IsGone(string id) => services.Definitions.TryGet<TaskBase>(id) == null && !Array.Exists(tasks, task => task.Id == id);

    ITaskWrapper Wrap(TaskBase task) => services.Factory.Create(
        task, () => progresses.GetValueOrDefault(task.Id), count => Write(task, count), () => OnComplete(task), fireEventOnComplete: true);

    void Write(TaskBase task, int count)
    {
        progresses[task.Id] = count;
        Changed?.Invoke();
    }

    void OnComplete(TaskBase task)
    {
        Report("questCompleted", task);
        Completed?.Invoke(task);
    }

    void Report(string name, TaskBase task) => services.Analytics.TrackEvent(name, ("questId", task.Id), ("questType", QuestType));

    int Count(Func<TaskList, TaskBase, bool> test)
    {
        int count = 0;
        foreach (var task in tasks)
            if (test(this, task)) count++;
        return count;
    }
}
