namespace Meta.TemporaryEvents;

public sealed class TemporaryEventsState : StateBase, IWithVersionState
{
    public int Version => 1;
    /// <summary>By schedule index. One that is missing at the end has never begun.</summary>
    public List<TemporaryEventData> temporaryEvents { get; set; } = [];
}

public sealed class TemporaryEventData
{
    /// <summary>Among the schedule's days; -1 before the first of them.</summary>
    public int eventIndex { get; set; } = -1;
    public TimeMark startSchedulePeriodTime { get; set; }
    public bool wasStartConfigPassed { get; set; }
}

/// <summary>
/// The schedule is about to move on, or its event to begin afresh. The old event is still the current one: now is the time to clear what
/// was earned in it.
/// </summary>
public readonly record struct WasPastEventCleared(int ScheduleIndex);

/// <summary>
/// The schedule has another current event after its `Past` one. Also published when an event that lay ahead begins, or one begins afresh.
/// </summary>
public readonly record struct WasEventChanged(int ScheduleIndex, TemporaryEventConfigBase? Past = null);

/// <summary>A schedule waits to be moved on, and none did before.</summary>
public readonly record struct TemporaryEventBecameDue;
