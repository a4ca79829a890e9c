namespace Moments;

/// <summary>What a regular plays, in this order: a mode that is new to him, the daily round, the next episode, the rest.</summary>
public sealed class Outings
{
    /// <summary>`Start` begins a battle and names it, or returns null. `Times`: how many battles at most within `Days`.</summary>
    sealed record Outing(Way Way, int Times, Func<Scope, string?> Start, int Days = 1);

    static readonly Outing campaign = new(Way.Over("Ferry_Spot"), Times: 3, StartUnwonEpisode);
    static readonly Outing replay = new(Way.Over("Ferry_Spot"), int.MaxValue, StartEpisodeWonLast);

    /// <summary>
    /// The order of play. What should be played daily stands above the campaign, because the player may run out of time after that. A mode
    /// on the Timetable with a door of its own, such as MilkRound_Door, has the Way `Way.Over("Timetable_Spot").With("MilkRound")`.
    /// </summary>
    static readonly Outing[] all =
    [
        new(Way.Over("PostVan_Spot"), Times: 4, StartParcel),
        new(Way.Over("Podium_Spot"), Times: 2, StartSportsDay),
        campaign,
        new(Way.Over("Soup_Spot"), Times: 2, dock => StartMeeting(dock) ?? Named("Soup Run", dock.Get<SupplyRunMode>().TryStart())),
        new(Way.Over("NightTrain_Spot"), Times: 1, StartCarriage),
        new(Way.Over("Dares_Spot"), Times: 1, StartOvertime),
        new(Way.Over("Broom_Spot"), Times: 1, StartCleaning),
        new(Way.Over("Dares_Spot").ThenTab("dares_title", "DoubleDare"), Times: 1, StartDare, Days: 2),
        new(Way.Over("Crystals_Spot"), Times: 1, dock => Named("Glitter Cellar", dock.Get<GemFarmMode>().TryStart()), Days: 3),
    ];

    readonly Dictionary<Outing, List<int>> daysPlayed = all.Append(replay).ToDictionary(outing => outing, _ => new List<int>());
    readonly HashSet<Outing> nothingThere = [];
    int day;

    public static IEnumerable<Way> Ways => all.Select(outing => outing.Way);

    public void NewDay()
    {
        day++;
        nothingThere.Clear();
    }

    /// <summary>Today's tries of an episode that has just been won do not count for the next one.</summary>
    public void NoteFirstWin(string step)
    {
        if (step.StartsWith("episode")) daysPlayed[campaign].RemoveAll(played => played == day);
    }

    /// <summary>Goes to the next battle's door, starts it and names it; null when nothing can be started.</summary>
    public string? StartNext(Rounds rounds, bool withReplays = true)
    {
        foreach (var outing in all.OrderBy(outing => daysPlayed[outing].Count > 0).Append(replay).Where(IsDue))
        {
            if (!rounds.IsOpen(outing.Way) || outing == replay && !withReplays) continue;
            if (rounds.SetOut(outing.Way, outing.Start) is { } step)
            {
                daysPlayed[outing].Add(day);
                return step;
            }
            nothingThere.Add(outing);
        }
        return null;
    }

    bool IsDue(Outing outing) =>
        (outing == replay || !nothingThere.Contains(outing))
            && daysPlayed[outing].Count(played => played > day - outing.Days) < outing.Times;

    static string? Named(string step, bool hasStarted) => hasStarted ? step : null;

    static bool IsWon(Scope dock, EpisodeConfig episode) => dock.Get<EpisodePassStatisticModule>().Passed(episode.id);

    static string? Start(Scope dock, EpisodeConfig? episode) =>
        Named($"episode {episode?.episodeNumber}", episode != null
            && dock.Get<EpisodeEntry>().TryStart(episode, EpisodeType.EpisodeDefault));

    static string? StartUnwonEpisode(Scope dock) =>
        dock.Get<EpisodeEntry>().Newest is var newest && IsWon(dock, newest) ? null : Start(dock, newest);

    static string? StartEpisodeWonLast(Scope dock) =>
        Start(dock, dock.Get<EpisodeEntry>().MainSet.levelsOrderConfigs.LastOrDefault(episode => IsWon(dock, episode)));

    static string? StartParcel(Scope dock)
    {
        var missions = dock.Get<MissionsModule>();
        var mode = dock.Get<MissionMode>();
        if (missions.GetMissionTicketRemainCount() == 0 || missions.WasMissionLimitReached) return null;
        mode.UpdateDisplay();
        var easiest = missions.GetMissionsForDisplay().MinBy(mission => mission.Grade)!;
        return Named($"{easiest.Grade} parcel", mode.TryStart(easiest));
    }

    static string? StartSportsDay(Scope dock)
    {
        var arena = dock.Get<ArenaRushModule>();
        if (arena.CanRaiseDifficulty) arena.IncrementDifficulty();
        return Named($"Sports Day {arena.GetDifficulty()}", dock.Get<ArenaRushMode>().TryStart());
    }

    static string? StartCarriage(Scope dock) => dock.Get<TrainEnterModule>().GetNumberOfLastOpenedLevel() is > 0 and var carriage
        ? Named($"carriage {carriage}", dock.Get<TrainMode>().TryStart(carriage))
        : null;

    /// <summary>The boss with the lowest record, one difficulty above the last that he has beaten.</summary>
    static string? StartMeeting(Scope dock)
    {
        var meetings = dock.Get<BossRushModule>();
        var present = meetings.BossRushTemporaryEventConfig?.BossConfigsWithDelay.Where(
            entry => !meetings.TryGetLockedTimeLeft(entry, out _));
        if (present?.Select(entry => entry.BossConfig).MinBy(meetings.GetRecord) is not { } boss) return null;
        int difficulty = Enumerable.Range(1, boss.DifficultySettings.Count)
            .FirstOrDefault(step => meetings.GetRecord(boss) < boss.Score(100, step));
        return Named($"{boss.Id} {difficulty}", difficulty > 0 && dock.Get<BossRushMode>().TryStart(boss, difficulty));
    }

    /// <summary>The star with the weakest foes.</summary>
    static string? StartOvertime(Scope dock)
    {
        const int MightPerStar = 500;
        var mode = dock.Get<EpisodeChallengeMode>();
        var open = from episode in dock.Get<EpisodeEntry>().MainSet.levelsOrderConfigs
                   from stars in Enumerable.Range(1, 3)
                   where episode.episodeNumber > 0 && mode.CanPlay(episode, stars)
                   orderby (episode.powerRequirement?.requiredPower ?? 0) + stars * MightPerStar
                   select (Episode: episode, Stars: stars);
        return open.FirstOrDefault() is ({ } next, var count)
            ? Named($"Overtime {next.episodeNumber}{new string('*', count)}", mode.TryStart(next, count))
            : null;
    }

    /// <summary>The hardest that is open and not beyond his might.</summary>
    static string? StartCleaning(Scope dock)
    {
        int[] mights = [600, 900, 1300, 1800, 2400];
        var grind = dock.Get<GigaGrindModule>();
        int might = dock.Get<Meta.Might.MightModule>().GetCurrentMight().defaultMight;
        var cupboard = dock.Get<GigaGrindTemporaryBoostersModule>();
        foreach (var booster in cupboard.All) cupboard.ActivateFree(booster);
        grind.SetDifficulty(Math.Min(grind.PassedCount + 1, mights.Count(asked => asked <= might)));
        return Named($"cleaning {grind.GetDifficulty()}", dock.Get<GigaGrindMode>().TryStart());
    }

    static string? StartDare(Scope dock)
    {
        var dares = dock.Get<EndlessChallengeModule>();
        dares.TryFillChallenge(raiseEvent: true);
        return Named($"Double Dare {dares.GetCurrentStage() + 1}", dock.Get<EndlessChallengeMode>().TryStart());
    }
}
