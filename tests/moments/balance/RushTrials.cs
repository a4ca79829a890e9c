/*
 * Lists named steps, each of which brings a scope to the state that a mode needs and then tries to
 * start that mode. Events are started in turn until the wanted one is reached, and carriages
 * before the chosen one are marked as passed. Each start hands back the result of TryStart.
 */
namespace Moments;

/// <summary>The rows of the train and of the two events.</summary>
static class RushTrials
{
    public static readonly ModeStep[] Steps =
    [
        .. new[] { "Crabby", "Hold", "Gull", "Told", "Pill" }.SelectMany((name, boss) => new ModeStep[]
        {
            new($"Meeting {name} 1", 3, dock => StartMeeting(dock, boss, difficulty: 1)),
            new($"Meeting {name} 3", 3, dock => StartMeeting(dock, boss, difficulty: 3)),
        }),
        new("Soup Run", 6, StartSoupRun),
        new("Night Train 1", 4, dock => Board(dock, 1)),
        new("Night Train 10", 4, dock => Board(dock, 10)),
        new("Night Train 5, day 8", 8, dock => Board(dock, 5)),
    ];

    static bool StartMeeting(Scope dock, int boss, int difficulty)
    {
        // Each meeting has three bosses, and a Soup Run lies between the two.
        for (int i = 0; i <= boss / 3 * 2; i++) dock.Get<TemporaryEventsModule>().StartNextEvent(0);
        // Boss 4 waits for the third event (4 / 3 * 2 = 2, so i runs from 0 to 2) and is entry 4 %
        // 3 = 1 there.
        var entry = dock.Get<BossRushModule>().BossRushTemporaryEventConfig!.BossConfigsWithDelay[boss % 3];
        var clock = dock.Get<ITimeProvider>();
        // Moves the clock on by the delay of this boss, which must have passed before the start.
        clock.SyncTime(SystemTimer.GetTicks(), clock.GetTime() + entry.DelayOpenTime);
        return dock.Get<BossRushMode>().TryStart(entry.BossConfig, difficulty);
    }

    static bool StartSoupRun(Scope dock)
    {
        dock.Get<TemporaryEventsModule>().StartNextEvent(0);
        dock.Get<TemporaryEventsModule>().StartNextEvent(0);
        return dock.Get<SupplyRunMode>().TryStart();
    }

    static bool Board(Scope dock, int carriage)
    {
        for (int before = 1; before < carriage; before++) dock.Get<TrainEnterModule>().MarkPassedLevel(before);
        return dock.Get<TrainMode>().TryStart(carriage);
    }
}
