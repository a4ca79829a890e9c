namespace Meta.TemporaryEvents;

/// <summary>
/// The clock of all temporary events: which one of each schedule is current, and when the next is due. It starts none by itself. The
/// starters of the dock do, so an event that ends during a run is cleared only after it.
/// </summary>
public sealed partial class TemporaryEventsModule : MetaModuleBase<TemporaryEventsState>, IStart, ITick
{
    const int NoEntry = -1;
    const double CheckInterval = 0.25;

    readonly GlobalTemporaryEventConfig config;
    readonly LocksResolver locks;
    readonly ITimeProvider clock;
    readonly MainLoop loop;
    readonly Dictionary<Type, HashSet<int>> scheduleIndices = [];
    readonly bool[] hasEventNotStartedYet;
    double nextCheck;

    public TemporaryEventsModule(
        TemporaryEventsState state, GlobalTemporaryEventConfig config, LocksResolver locks, ITimeProvider clock, MainLoop loop)
            : base(state)
    {
        this.config = config;
        this.locks = locks;
        this.clock = clock;
        this.loop = loop;
        hasEventNotStartedYet = new bool[ScheduleCount];
        for (int i = 0; i < ScheduleCount; i++)
        {
            // Events that take turns lie ahead only if the clock was set back. They must not begin a second time.
            hasEventNotStartedYet[i] = config.TemporarySchedules[i].ShouldConsiderDaysOfWeek && HasEventNotStartedYet(i);
            foreach (var one in config.TemporarySchedules[i].AllEvents)
            {
                scheduleIndices.TryAdd(one.KindKey, []);
                scheduleIndices[one.KindKey].Add(i);
            }
        }
    }

    public int ScheduleCount => config.TemporarySchedules.Count;

    /// <summary>
    /// True from when a schedule is seen to be due until none is. In that time the dock does not reopen an event's window after a battle,
    /// unless rewards wait there.
    /// </summary>
    public bool WasSceneRebooted { get; private set; }

    /// <summary>Returns the event that is current now; null when none can begin.</summary>
    public TemporaryEventConfigBase? StartNextEvent(int scheduleIndex)
    {
        if (!TryGetNextAvailableEvent(scheduleIndex, out var next) || !TryGetStartDateOfNextPeriod(scheduleIndex, out var period))
            return null;
        loop.Events.Publish(new WasPastEventCleared(scheduleIndex));
        TryGetCurrentEvent(scheduleIndex, out var past);
        while (State.temporaryEvents.Count <= scheduleIndex) State.temporaryEvents.Add(new());
        var record = State.temporaryEvents[scheduleIndex];
        record.eventIndex = next.Index;
        record.startSchedulePeriodTime = period;
        record.wasStartConfigPassed |= next.Index != NoEntry;
        State.SetChanged();
        if (!IsAnyDue(except: scheduleIndex)) WasSceneRebooted = false;
        loop.Events.Publish(new WasEventChanged(scheduleIndex, past));
        hasEventNotStartedYet[scheduleIndex] = HasEventNotStartedYet(scheduleIndex);
        return next.Config;
    }

    /// <summary>Lets the current event begin afresh: its listeners clear their progress, and the schedule stays where it is.</summary>
    public void ClearEvent(int scheduleIndex, Action? afterPastClear = null)
    {
        loop.Events.Publish(new WasPastEventCleared(scheduleIndex));
        afterPastClear?.Invoke();
        loop.Events.Publish(new WasEventChanged(scheduleIndex));
    }

    /// <summary>
    /// What is already due is started by the first dock. It counts as seen, or the dock would be built a second time for it.
    /// </summary>
    void IStart.Start() => WasSceneRebooted = IsAnyDue();

    void ITick.Tick(float dt)
    {
        if (loop.RealTime < nextCheck) return;
        nextCheck = loop.RealTime + CheckInterval;
        for (int i = 0; i < ScheduleCount; i++)
        {
            if (!hasEventNotStartedYet[i] || HasEventNotStartedYet(i)) continue;
            hasEventNotStartedYet[i] = false;
            loop.Events.Publish(new WasEventChanged(i));
        }
        bool wasDue = WasSceneRebooted;
        WasSceneRebooted = IsAnyDue();
        if (WasSceneRebooted && !wasDue) loop.Events.Publish(new TemporaryEventBecameDue());
    }

    bool IsAnyDue(int except = -1)
    {
        for (int i = 0; i < ScheduleCount; i++)
            if (i != except && ShouldEventStart(i)) return true;
        return false;
    }

    TemporarySchedule? ScheduleAt(int index) => index >= 0 && index < ScheduleCount ? config.TemporarySchedules[index] : null;

    TemporaryEventData? RecordAt(int index) => index >= 0 && index < State.temporaryEvents.Count ? State.temporaryEvents[index] : null;

    bool RunsStartEvent(int index) =>
        ScheduleAt(index)?.StartTemporaryEventConfig != null
            && RecordAt(index) is null or { wasStartConfigPassed: false, eventIndex: NoEntry };
}
