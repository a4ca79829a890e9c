/*
 * Chooses and starts the battles of a regular player from a list of kinds, each with a daily limit
 * and some behind a door. `StartNext` takes the first kind that has tries left, whose door is
 * shown and that agrees to start; the helpers pick the episode, parcel or boss for it. The counts
 * last as long as the object, so the caller must call `NewDay` each morning and `NoteFirstWin`
 * after the first win of an episode.
 */
using Data.Episodes;
using Episodes;
using Meta.BossShop;
using Meta.Missions;
using Meta.TrainEnter;
using Meta.VisualTutorials;
using Modes;

namespace Moments;

/// <summary>What a regular plays: a few tries at the newest episode, each open mode, and then the episode that he won last.</summary>
public sealed class Outings
{
    const int TriesADay = 3, ParcelsADay = 4;

    /// <summary>
    /// Battles started today by the names used in `StartNext`; a missing name means none.
    /// `NoteFirstWin` relies on the exact name "newest".
    /// </summary>
    readonly Dictionary<string, int> today = [];

    public void NewDay() => today.Clear();

    /// <summary>The next episode gets tries of its own.</summary>
    public void NoteFirstWin() => today.Remove("newest");

    /// <summary>Starts the next battle and names it; null when nothing can be started.</summary>
    public string? StartNext(Scope dock)
    {
        var doors = dock.Get<VisualTutorialsModule>();
        (string Name, string? Door, int Times, Func<bool> Start)[] all =
        [
            ("newest", null, TriesADay, () => Start(dock, dock.Get<EpisodeEntry>().Newest)),
            ("parcel", "Parcels", ParcelsADay, () => StartParcel(dock)),
            ("sports", "SportsDay", 2, () => dock.Get<ArenaRushMode>().TryStart()),
            ("train", "Train", 1, () => dock.Get<TrainMode>().TryStart(dock.Get<TrainEnterModule>().GetNumberOfLastOpenedLevel())),
            ("meeting", "Events", 1, () => StartMeeting(dock)),
            ("soup", "Events", 1, () => dock.Get<SupplyRunMode>().TryStart()),
            ("cleaning", "SpringCleaning", 1, () => dock.Get<GigaGrindMode>().TryStart()),
            ("overtime", "Overtime", 1, () => StartOvertime(dock)),
            ("won before", null, int.MaxValue, () => Start(dock, LastWon(dock))),
        ];
        // Each call begins at the top, so the order is the priority: if the newest episode is lost
        // three times, the fourth call moves on to the parcels.
        foreach (var (name, door, times, start) in all)
        {
            // `start` must be asked last, because it really starts the battle. A refusal is not
            // counted, so the kind is tried again at the next call.
            if (today.GetValueOrDefault(name) >= times || door != null && !doors.IsShown(door) || !start()) continue;
            today[name] = today.GetValueOrDefault(name) + 1;
            return name;
        }
        // Reached only when even "won before", which has no practical limit, refuses to start.
        return null;
    }

    static bool Start(Scope dock, EpisodeConfig episode) => dock.Get<EpisodeEntry>().TryStart(episode, EpisodeType.EpisodeDefault);

    /// <summary>
    /// With episode 5 the newest this is 4; it never goes below 1, so episode 0 is not replayed.
    /// </summary>
    static EpisodeConfig LastWon(Scope dock) => dock.Episode(Math.Max(1, dock.Get<EpisodeEntry>().Newest.episodeNumber - 1));

    static bool StartParcel(Scope dock)
    {
        var (missions, mode) = (dock.Get<MissionsModule>(), dock.Get<MissionMode>());
        if (missions.GetMissionTicketRemainCount() == 0 || missions.WasMissionLimitReached) return false;
        // Comes before the displayed missions are read, as the choice below is made from them; it
        // takes the lowest grade.
        mode.UpdateDisplay();
        return mode.TryStart(missions.GetMissionsForDisplay().MinBy(mission => mission.Grade)!);
    }

    static bool StartMeeting(Scope dock)
    {
        var meetings = dock.Get<BossRushModule>();
        // The first boss that is not locked and has a record of 0. Without an event config this is
        // null, and no meeting starts.
        var boss = meetings.BossRushTemporaryEventConfig?.BossConfigsWithDelay
            .FirstOrDefault(entry => !meetings.TryGetLockedTimeLeft(entry, out _) && meetings.GetRecord(entry.BossConfig) == 0);
        return boss != null && meetings.TimeLeft > TimeSpan.Zero && dock.Get<BossRushMode>().TryStart(boss.BossConfig, difficulty: 1);
    }

    /// <summary>The first star of the earliest episode that lacks it.</summary>
    static bool StartOvertime(Scope dock)
    {
        var mode = dock.Get<EpisodeChallengeMode>();
        // Episode 0 is left out. An episode whose first star cannot be played for is passed over.
        var episode = dock.Get<DefinitionsProvider>().NumberedEpisodes().FirstOrDefault(episode => episode.episodeNumber > 0 && mode.CanPlay(episode, stars: 1));
        return episode != null && mode.TryStart(episode, stars: 1);
    }
}
