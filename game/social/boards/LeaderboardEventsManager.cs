/*
 * Polls the server for the periodical boards and switches the spending events' schedule over to
 * the nearest one. Tick decides when to look; the asynchronous part requests each configured type
 * in turn, then lets the module compare the answer with its saved state. A changed answer goes
 * through ChangeOver, any other only rebuilds the current configs.
 */
namespace Meta.GlobalLeaderboards;

/// <summary>
/// Once the schedules of the spending events are over for good: asks the server which board is next, and changes over to it.
/// </summary>
sealed class LeaderboardEventsManager(
    LeaderboardEventsModule module, TemporaryEventsModule schedules,
    GlobalLeaderboardEventsConfig eventsConfig, GlobalLeaderboardsConfig config,
    ServerManager server, SavesManager saves, Scope hub) : ITick
{
    readonly int firstSchedule = schedules.FirstScheduleOf<ResourceSpendTemporaryEventConfigBase>();
    float untilLook;
    bool isSendingUpdate, wasAsked;

    void ITick.Tick(float dt)
    {
        // The countdown comes last in the condition, so no time is counted while a request runs or
        // the loop is aside. It starts at zero, so the first tick with a positive dt that gets
        // this far looks at once.
        if (isSendingUpdate || firstSchedule < 0 || hub.Loop.IsAside || (untilLook -= dt) > 0) return;
        untilLook = config.LeaderboardsUpdateDelay;
        if (server.IsOnline && module.WasTemporaryLeaderboardEventsOverForever() && (!wasAsked || module.IsStartInfoStale))
            TryUpdateStartLeaderboardsInfo();
    }

    async void TryUpdateStartLeaderboardsInfo()
    {
        isSendingUpdate = true;
        try
        {
            foreach (string type in eventsConfig.Types)
                if (hub.Alive) await server.GetEventLeaderboardInfo(type, hub.EndToken);
        }
        finally { isSendingUpdate = false; }
        if (!hub.Alive) return;
        // Stays false while the server names no nearest board, so the next look asks again even if
        // the saved info is not stale.
        wasAsked = server.GetNearestLeaderboardStartInfo(out _);
        if (module.TryUpdateLastStartActiveTime(out string? pastType)) ChangeOver(pastType);
        else module.UpdateConfigs(firstSchedule);
    }

    void ChangeOver(string? pastType)
    {
        // The past event has to be current before its schedule is cleared; only the callback of
        // the clearing puts the new board in its place.
        using var step = saves.InOneStep();
        module.SetPastConfigs(firstSchedule, pastType);
        schedules.ClearEvent(firstSchedule, () => module.UpdateConfigs(firstSchedule));
    }
}
