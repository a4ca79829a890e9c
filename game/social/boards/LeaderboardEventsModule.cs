using System.Diagnostics.CodeAnalysis;

namespace Meta.GlobalLeaderboards;

public readonly record struct OnCurrentLeaderboardEventConfigsUpdated(int ScheduleIndex);

/// <summary>
/// Says which spending event, and so which board, is current for each schedule. Once the schedules are over for good, the server's
/// periodical boards take their place.
/// </summary>
public sealed class LeaderboardEventsModule(
    LeaderboardEventsState state, TemporaryEventsModule schedules, GlobalLeaderboardEventsConfig eventsConfig, ServerManager server,
    ITimeProvider clock, Scope account) : MetaModuleBase<LeaderboardEventsState>(state), IStart
{
    public const string HintLockKey = "LeaderboardHintWindow_header";

    readonly HashSet<int> indices = schedules.GetScheduleIndices(typeof(ResourceSpendTemporaryEventConfigBase)) ?? [];

    public Dictionary<int, ResourceSpendTemporaryEventConfigBase> CurrentLeaderboardEventConfigs { get; } = [];

    /// <summary>What was last taken over from the server is missing or out of date.</summary>
    public bool IsStartInfoStale => State.nearestLeaderboardType == null || clock.GetTime() > State.nextDateTime;

    public bool TryGetCurrentEvent(int scheduleIndex, [NotNullWhen(true)] out ResourceSpendTemporaryEventConfigBase? config) =>
        CurrentLeaderboardEventConfigs.TryGetValue(scheduleIndex, out config);

    /// <summary>The first current event that has that board.</summary>
    public bool TryGetEntry(string type, out int scheduleIndex, [NotNullWhen(true)] out ResourceSpendTemporaryEventConfigBase? config)
    {
        foreach (var entry in CurrentLeaderboardEventConfigs)
        {
            (scheduleIndex, config) = entry;
            if (config.ResourceSpendLeaderboardType == type) return true;
        }
        scheduleIndex = -1;
        config = null;
        return false;
    }

    /// <summary>A schedule that has not begun yet is not over.</summary>
    public bool WasTemporaryLeaderboardEventsOverForever()
    {
        foreach (int index in indices)
            if (!schedules.TryGetStartDate(index, out var start) || start == default || !schedules.WasEventOverForever(index)) return false;
        return true;
    }

    public bool TryGetActiveTimeLeft(string type, out TimeSpan timeLeft) =>
        TryGetActiveTimeLeft(TryGetEntry(type, out int index, out _) ? index : null, type, out timeLeft);

    /// <summary>Goes by the event of that schedule, because several events may have the same board, or none.</summary>
    public bool TryGetActiveTimeLeft(int? scheduleIndex, string type, out TimeSpan timeLeft)
    {
        timeLeft = TimeSpan.Zero;
        if (!WasTemporaryLeaderboardEventsOverForever())
            return scheduleIndex is { } index && schedules.TryGetActiveTimeLeft(index, out timeLeft);
        if (server.GetCachedGroupDataShared(type) is { } group) timeLeft = group.EndTime - clock.GetTime();
        return timeLeft > TimeSpan.Zero;
    }

    public bool CanRequestCycleEventLeaderboard(string type) => WasTemporaryLeaderboardEventsOverForever()
        ? server.GetNearestLeaderboardStartInfo(out var nearest) && nearest.Key == type && nearest.Value.Active
        : TryGetActiveTimeLeft(type, out _);

    public void UpdateConfigs(int scheduleIndex)
    {
        if (!indices.Contains(scheduleIndex)) return;
        CurrentLeaderboardEventConfigs.Clear();
        if (WasTemporaryLeaderboardEventsOverForever() && server.GetNearestLeaderboardStartInfo(out var nearest))
            Put(scheduleIndex, nearest.Key);
        else
        {
            foreach (int index in indices) Put(index, type: null);
        }
        account.Publish(new OnCurrentLeaderboardEventConfigsUpdated(scheduleIndex));
    }

    /// <summary>Makes the event that is over current once more, so that what is left of it can be settled.</summary>
    public void SetPastConfigs(int scheduleIndex, string? pastType)
    {
        if (!indices.Contains(scheduleIndex)) return;
        CurrentLeaderboardEventConfigs.Clear();
        Put(scheduleIndex, pastType);
        account.Publish(new OnCurrentLeaderboardEventConfigsUpdated(scheduleIndex));
    }

    /// <summary>Takes over which board is the server's nearest. True when it is another one, or has begun or ended.</summary>
    public bool TryUpdateLastStartActiveTime(out string? pastType)
    {
        pastType = State.nearestLeaderboardType;
        if (!server.GetNearestLeaderboardStartInfo(out var nearest)) return false;
        if (nearest.Key == pastType && nearest.Value == (State.active, State.nextDateTime)) return false;
        (State.nearestLeaderboardType, (State.active, State.nextDateTime)) = nearest;
        State.SetChanged();
        return true;
    }

    void IStart.Start() => account.Listen<OnLeaderboardUpdated>(e =>
    {
        if (TryGetEntry(e.Type, out int index, out _)) account.Publish(new OnCurrentLeaderboardEventConfigsUpdated(index));
    });

    /// <summary>Makes the event of that board current, or without a board the schedule's own.</summary>
    void Put(int scheduleIndex, string? type)
    {
        schedules.TryGetCurrentEvent(scheduleIndex, out var scheduled);
        if ((type == null ? scheduled : eventsConfig.Find(type)) is ResourceSpendTemporaryEventConfigBase config)
            CurrentLeaderboardEventConfigs[scheduleIndex] = config;
    }
}
