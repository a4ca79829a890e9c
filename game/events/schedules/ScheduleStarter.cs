namespace Meta.TemporaryEvents;

/// <summary>
/// Moves the schedules of a kind on when the dock is built, up to an event that is to be announced. Each kind that begins silently adds a
/// starter like this to the hub.
/// </summary>
public abstract class ScheduleStarter<TKind>(TemporaryEventsModule schedules, SavesManager saves)
    : IStart where TKind : TemporaryEventConfigBase
{
    public bool CanStart => schedules.GetScheduleIndices(typeof(TKind))?.Any(IsDue) == true;

    public void Start()
    {
        if (!CanStart) return;
        using var step = saves.InOneStep();
        foreach (int index in schedules.GetScheduleIndices(typeof(TKind))!)
        {
            // After a long absence the next entry of a weekly schedule can be over already, with the one after it due.
            while (IsDue(index)) schedules.StartNextEvent(index);
        }
    }

    bool IsDue(int index) =>
        schedules.ShouldEventStart(index) && schedules.TryGetNextAvailableEvent(index, out var next) && !next.Config!.IsAnnounced;
}

/// <summary>Builds the dock anew when an event falls due there, so that its starters run; but never under the player's hands.</summary>
sealed class DueEventReloader(Scope hub, TemporaryEventsModule schedules, HubAttention attention, SceneLoader scenes) : IStart
{
    /// <summary>Long enough for an event that announces itself to do so: that one needs no new dock.</summary>
    const float QuietSeconds = 1.5f;

    public void Start() => hub.Listen<TemporaryEventBecameDue>(ReloadWhenQuiet);

    async void ReloadWhenQuiet(TemporaryEventBecameDue _)
    {
        double busyAt = hub.Loop.RealTime;
        while (schedules.WasSceneRebooted && hub.Loop.RealTime < busyAt + QuietSeconds)
        {
            await hub.NextFrame();
            if (!attention.IsFree) busyAt = hub.Loop.RealTime;
        }
        if (schedules.WasSceneRebooted) scenes.LoadMeta();
    }
}
