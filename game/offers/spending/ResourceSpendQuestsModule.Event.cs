/*
 * Keeps one set of task lists per schedule: built from the config, started once the event is on,
 * and paid out and dropped when it is over. The map `eventTasks` holds the live lists, while
 * counts and claims are kept in State, so a rebuilt list takes up the same progress.
 * OnResourceSpendChanged leads to TryGenerateTasks, and OnPastResourceSpendDataCleared to
 * UpdateTasks, which has to collect what is unclaimed before ClearProgress removes the state it is
 * worked out from.
 */
namespace Meta.DailyWeeklyQuests;

// Starts the tasks of an event, and settles them when it is over.
partial class ResourceSpendQuestsModule : IStart, IDailyResettable, IDisposable
{
    /// <summary>The lists of a schedule's current event. They exist also while it is not on, but count only from when it is.</summary>
    sealed class EventTasks(ResourceSpendQuestsConfig config, TaskList[] phases)
    {
        public ResourceSpendQuestsConfig Config => config;
        public TaskList[] Phases => phases;
        public bool IsCounting { get; set; }
    }

    readonly Dictionary<int, EventTasks> eventTasks = [];

    /// <summary>True when the tasks have begun to count just now.</summary>
    public bool TryGenerateTasks(int scheduleIndex)
    {
        // The lists are built here even if the event is not on yet, so Phase can already return
        // them. A repeated call finds IsCounting true and stops, so a set of lists is started only
        // once.
        if (GetOrCreateTasks(scheduleIndex) is not { IsCounting: false } lists || !spending.IsOn(scheduleIndex)) return false;
        lists.IsCounting = true;
        foreach (var phase in lists.Phases) phase.Start();
        services.Events.Publish(new OnEventQuestsUpdated());
        return true;
    }

    /// <summary>Settles the event that is over.</summary>
    public void UpdateTasks(int scheduleIndex)
    {
        using var step = services.Saves.InOneStep();
        if (GetOrCreateTasks(scheduleIndex) is { } lists)
            mailbox.Post(lists.Config.LocalMailItemTemplate, TakeUnclaimed(scheduleIndex, lists.Phases));
        ClearProgress(scheduleIndex);
        TryGenerateTasks(scheduleIndex);
    }

    public void ClearProgress(int scheduleIndex)
    {
        // The lists were given the collections that are removed below. They must go first, or they
        // would go on counting into entries that State no longer holds.
        DropTasks(scheduleIndex);
        State.progresses.Remove(scheduleIndex);
        State.dayClaimedTasks.Remove(scheduleIndex);
        State.stageRewardsClaimed.Remove(scheduleIndex);
        State.SetChanged();
        if (ConfigOf(scheduleIndex) is { } config) rolls.RemoveAllRewards(config);
    }

    /// <summary>No progress is reset with the day, but the pages are refreshed.</summary>
    public void Reset() => services.Events.Publish(new OnEventQuestsUpdated());

    public void Dispose()
    {
        // DropTasks removes from the dictionary, so the loop walks a copy of its keys.
        foreach (int index in eventTasks.Keys.ToArray()) DropTasks(index);
    }

    void IStart.Start()
    {
        account.Listen<OnResourceSpendChanged>(e => TryGenerateTasks(e.ScheduleIndex));
        account.Listen<OnPastResourceSpendDataCleared>(e => UpdateTasks(e.ScheduleIndex));
        // Covers events that were already on before the listeners above were added.
        foreach (int index in spending.ScheduleIndices) TryGenerateTasks(index);
    }

    List<ResourceRewardData> TakeUnclaimed(int scheduleIndex, TaskList[] phases)
    {
        List<ResourceRewardData> left = [.. phases.SelectMany(phase => phase.TakeUnclaimed())];
        for (int day = 0; day < phases.Length; day++)
            if (CanClaimPhaseReward(scheduleIndex, day)) left.AddRange(TakePhaseReward(scheduleIndex, day));
        return left;
    }

    /// <summary>
    /// Reuses the lists while the schedule has the same config; otherwise the old ones are disposed
    /// and new ones built. Null when the schedule has no quests.
    /// </summary>
    EventTasks? GetOrCreateTasks(int scheduleIndex)
    {
        var config = ConfigOf(scheduleIndex);
        if (eventTasks.TryGetValue(scheduleIndex, out var lists) && lists.Config == config) return lists;
        DropTasks(scheduleIndex);
        if (config == null) return null;
        return eventTasks[scheduleIndex] =
            new(config, [.. config.AllDaysTasks.Select((phase, day) => MakeList(scheduleIndex, day, phase))]);
    }

    TaskList MakeList(int scheduleIndex, int day, Data.Tasks.DayTasks phase)
    {
        var counts = GetOrAdd(GetOrAdd(State.progresses, scheduleIndex), day).progresses;
        var claimed = GetOrAdd(GetOrAdd(State.dayClaimedTasks, scheduleIndex), day);
        return new(services, phase.Tasks, counts, claimed, Source) { Changed = State.SetChanged };
    }

    void DropTasks(int scheduleIndex)
    {
        if (!eventTasks.Remove(scheduleIndex, out var lists)) return;
        foreach (var phase in lists.Phases) phase.Dispose();
    }
}
