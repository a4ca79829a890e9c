using IronwakeServerShared.Services;

namespace Meta.DailyWeeklyQuests;

/// <summary>All but the two dates belongs to the run that was started last. Days count from 0.</summary>
public sealed class SevenDaysEventQuestModuleState : StateBase
{
    public TimeMark startDate { get; set; }
    [Within(0)] public int points { get; set; }
    public List<int> gettedRewards { get; set; } = [];
    public Dictionary<int, List<string>> dayClaimedTasks { get; set; } = [];
    public Dictionary<int, DayEventQuestProgress> dayProgress { get; set; } = [];
    public TimeMark startDate2 { get; set; }

    /// <summary>The run's letter has been written. The run stays over, even if the clock is set back.</summary>
    public bool wasSettled { get; set; }
}

/// <summary>A run that was started: its config, and the midnight with which it began.</summary>
public readonly record struct SevenDaysRun(SevenDaysEventQuestConfig Config, DateTime Start)
{
    public DateTime End => Start.AddDays(Config.AllDaysTasks.Count);

    /// <summary>Counted from 0. If the clock was set back to before its start, this is the first day.</summary>
    public int DayAt(DateTime now) => Math.Max(0, (now - Start).Days);
}

/// <summary>
/// A player's first week, and later a second: a list of tasks for each day, and a bar of their points. This file keeps the runs.
/// </summary>
public sealed partial class SevenDaysEventQuestModule(
    SevenDaysEventQuestModuleState state, GlobalSevenDaysEventQuestConfig runs, TaskServices services, RewardSaveModule rolls,
    LocalMailModule mailbox, ITimeProvider time, LocksResolver locks, DailyRewardsModule calendar)
    : ProgressRewardsModule<SevenDaysEventQuestModuleState>(state, services.Applier, rolls, services.Saves),
        IStart, IDailyResettable, IUnclaimedRewardsToMailModule, IDisposable
{
    readonly RewardSaveModule rolls = rolls;

    public override RewardSource ProgressRewardSource => RewardSource.SevenDaysEvent;
    public override IWithRewards Config => Run.Config;
    public override int Points => State.points;
    public override bool ShouldFlipEvenRewards => true;

    /// <summary>Without the main reward, which has a place of its own.</summary>
    public override IEnumerable<int> RequiredPoints => base.RequiredPoints.SkipLast(1);
    public bool IsStartEvent => GetSevenDaysEventQuestConfig() == runs.StartSevenDaysEventQuestConfig;

    /// <summary>A run is open to the player, and waits to be started.</summary>
    public bool CanStart => GetSevenDaysEventQuestConfig() is { } run && !WasEventStarted(run);

    /// <summary>Null unless a run is on.</summary>
    public int? CurrentDay => WasStarted && !IsOver ? Run.DayAt(time.GetTime()) : null;

    protected override IReadOnlyList<ProgressReward> Milestones => CurrentDay == null ? [] : Run.Config.PeriodRewards;
    protected override List<int> Collected => State.gettedRewards;

    /// <summary>The run that the state belongs to: the first, and from its start on the second.</summary>
    SevenDaysRun Run => State.startDate2.IsSet
        ? new(runs.SevenDaysEventQuestConfig, State.startDate2.Time)
        : new(runs.StartSevenDaysEventQuestConfig, State.startDate.Time);

    bool WasStarted => State.startDate.IsSet || State.startDate2.IsSet;
    bool IsOver => WasStarted && (State.wasSettled || time.GetTime() >= Run.End);

    public bool WasEventStarted(SevenDaysEventQuestConfig run) =>
        (run == runs.StartSevenDaysEventQuestConfig ? State.startDate : State.startDate2).IsSet;

    public TimeSpan GetTimeUntilEventEnded() => CurrentDay == null ? TimeSpan.Zero : Run.End - time.GetTime();

    /// <summary>The run that is on or could be started now.</summary>
    public SevenDaysEventQuestConfig? GetSevenDaysEventQuestConfig()
    {
        if (CurrentDay != null) return Run.Config;
        var next = IsOver ? runs.SevenDaysEventQuestConfig : runs.StartSevenDaysEventQuestConfig;
        return !WasEventStarted(next) && locks.IsUnlocked(next.OpenLock) ? next : null;
    }

    public bool TryInitEvent()
    {
        if (!CanStart) return false;
        using var step = services.Saves.InOneStep();
        if (IsStartEvent) State.startDate = time.GetDay();
        else BeginSecondRun();
        CreateTasks();
        return true;
    }

    public bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems) =>
        Run.Config.LocalMailItemTemplate.TryWrite(Settle(), time.GetTime(), out mailItems);

    void IStart.Start()
    {
        if (WasStarted || CanStart) CreateTasks();
    }

    void IDailyResettable.Reset()
    {
        if (IsOver) Dispose();
        services.Events.Publish(new QuestOrAchievementUpdatedEvent());
    }

    protected override void OnProgressRewardClaimed(int requiredCount) => services.Events.Publish(new QuestOrAchievementClaimedEvent());

    /// <summary>Settles the first run, if that has not been done yet: it may have ended while the player stood at the dock.</summary>
    void BeginSecondRun()
    {
        mailbox.Post(Run.Config.LocalMailItemTemplate, Settle());
        State.dayProgress.Clear();
        State.dayClaimedTasks.Clear();
        State.gettedRewards.Clear();
        State.points = 0;
        State.wasSettled = false;
        State.startDate2 = time.GetDay();
    }

    /// <summary>
    /// Returns the unclaimed rewards of a run that is over, once. The points of its last tasks may still reach milestones.
    /// </summary>
    List<ResourceRewardData> Settle()
    {
        if (!IsOver || State.wasSettled) return [];
        Dispose();
        State.wasSettled = true;
        State.SetChanged();
        List<ResourceRewardData> left = [.. days.SelectMany(day => day.TakeUnclaimed())];
        left.AddRange(TakeUnclaimed(Run.Config, Run.Config.PeriodRewards));
        if (State.startDate2.IsSet) left.AddRange(calendar.TakeUnclaimedGift(Run.End));
        rolls.RemoveAllRewards(Run.Config);
        return left;
    }
}
