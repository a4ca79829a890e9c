using System.Diagnostics.CodeAnalysis;
using Data.TemporaryEvents;
using Meta.TemporaryEvents;

namespace Meta.GlobalLeaderboards;

public readonly record struct OnCurrentLeaderboardEventConfigsUpdated(int ScheduleIndex);

/// <summary>Says which spending event, and so which board, is current for each schedule.</summary>
public sealed class LeaderboardEventsModule(TemporaryEventsModule schedules, EventBroker events)
{
    public const string HintLockKey = "LeaderboardHintWindow_header";

    public Dictionary<int, ResourceSpendTemporaryEventConfigBase> CurrentLeaderboardEventConfigs { get; } = [];

    public bool TryGetCurrentEvent(int scheduleIndex, [NotNullWhen(true)] out ResourceSpendTemporaryEventConfigBase? config) =>
        CurrentLeaderboardEventConfigs.TryGetValue(scheduleIndex, out config);

    public bool TryGetActiveTimeLeft(string type, out TimeSpan timeLeft)
    {
        foreach (var (index, config) in CurrentLeaderboardEventConfigs)
            if (config.ResourceSpendLeaderboardType == type) return schedules.TryGetActiveTimeLeft(index, out timeLeft);
        timeLeft = TimeSpan.Zero;
        return false;
    }

    public void UpdateConfigs(int scheduleIndex)
    {
        if (schedules.GetScheduleIndices(typeof(ResourceSpendTemporaryEventConfigBase)) is not { } all || !all.Contains(scheduleIndex)) return;
        CurrentLeaderboardEventConfigs.Clear();
        foreach (int index in all)
            if (schedules.TryGetCurrentEvent(index, out var current) && current is ResourceSpendTemporaryEventConfigBase config)
                CurrentLeaderboardEventConfigs[index] = config;
        events.Publish(new OnCurrentLeaderboardEventConfigsUpdated(scheduleIndex));
    }
}
