namespace Data.TemporaryEvents;

public enum TemporaryEventType { SupplyRun = 0, BossRush = 1, Farm = 2, ResourceSpend = 3 }

/// <summary>Something that is on for a few days. Each kind is a class in its feature's folder, with what that feature needs.</summary>
public abstract class TemporaryEventConfigBase : Definition
{
    /// <summary>While it is closed, a schedule passes the event over.</summary>
    public Lock? OpenLock { get; init; }
    public abstract TemporaryEventType TemporaryEventType { get; }
    public required SerializedTime EventDuration { get; init; }
    /// <summary>The rest after it. Between the days of a weekly schedule there is none.</summary>
    public SerializedTime EventCooldown { get; init; }
    /// <summary>Samples, for the window that announces it.</summary>
    public IReadOnlyList<ResourceRewardData> RewardsToShowAtStart { get; init; } = [];

    public TimeSpan FullLength => TimeSpan.FromSeconds(EventDuration.Seconds + EventCooldown.Seconds);

    /// <summary>It begins by being shown to the player. The others begin silently, with the dock.</summary>
    public bool IsAnnounced => TemporaryEventType is TemporaryEventType.SupplyRun or TemporaryEventType.BossRush;

    /// <summary>The class by which its schedules are found: its own, or the base that it shares with events like it.</summary>
    public Type KindKey => GetType().BaseType == typeof(TemporaryEventConfigBase) ? GetType() : GetType().BaseType!;
}
