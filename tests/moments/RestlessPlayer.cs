namespace Moments;

/// <summary>
/// Somebody who presses everything. The clock jumps both ways, and the game is restarted between sittings. One seed is one life on one
/// save. `isNewcomer`: he begins as a newcomer, and has won one more episode each time he sits down; else the whole town is open.
/// </summary>
public sealed class RestlessPlayer(string content, int seed, bool isNewcomer = false) : IDisposable
{
    /// <summary>Enough for a newcomer, who wins an episode between two sittings, to win them all.</summary>
    const int SittingsOfALife = 14;

    /// <summary>Lives begin on any day of this year, so that some meet the festivals.</summary>
    static readonly DateTime firstDay = new(2027, 1, 1, 9, 0, 0, DateTimeKind.Utc);

    readonly Random random = new(seed);
    readonly Life life = new(content);
    DateTime? clock;
    int episodesWon;

    public HashSet<Type> WindowsMet { get; } = [];

    /// <summary>The stations and crates to which he has walked.</summary>
    public HashSet<string> SpotsReached { get; } = [];

    /// <summary>Prints what went wrong. True when nothing did.</summary>
    public static bool Run(string content, int sittings, int firstSeed, bool isNewcomer)
    {
        int troubled = 0;
        HashSet<Type> met = [];
        HashSet<string> reached = [];
        for (int first = 0; first < sittings; first += SittingsOfALife)
        {
            int lifeSeed = firstSeed + first / SittingsOfALife;
            using var player = new RestlessPlayer(content, lifeSeed, isNewcomer);
            for (int sitting = 0; sitting < Math.Min(SittingsOfALife, sittings - first); sitting++)
            {
                if (player.PlaySitting(seconds: 180) is not { Count: > 0 } found) continue;
                troubled++;
                foreach (string complaint in found) Console.WriteLine($"seed {lifeSeed}, sitting {sitting}: {complaint}");
            }
            met.UnionWith(player.WindowsMet);
            reached.UnionWith(player.SpotsReached);
        }
        Console.WriteLine(
            $"{troubled} of {sittings} sittings went wrong; they met {met.Count} kinds of window, and walked to {reached.Count} stations");
        return troubled == 0;
    }

    /// <summary>Plays one sitting, and returns what went wrong.</summary>
    public List<string> PlaySitting(float seconds) =>
        life.PlaySitting(clock + AnyTimeSpan() ?? firstDay.AddDays(random.Next(365)), seed, tester => Play(tester, seconds), "--dev");

    public void Dispose() => life.End();

    void Play(Tester tester, float seconds)
    {
        var fidgeter = new Fidgeter(tester.Game, random, () => tester.Later(AnyTimeSpan())) { WindowsMet = WindowsMet };
        if (isNewcomer)
        {
            if (clock != null) WinNextEpisode(tester);
            GoRound(tester, fidgeter);
        }
        else OpenTown(tester);
        fidgeter.FidgetFor(seconds);
        clock = tester.Get<ITimeProvider>().GetTime();
        fidgeter.FindTheWayOut();
        if (fidgeter.Faults.Count > 0) throw new InvalidOperationException(string.Join('\n', fidgeter.Faults));
    }

    void OpenTown(Tester tester)
    {
        string[] cheats = clock == null ? ["Give Riches", "Unlock Everything"] : ["Open All Doors"];
        foreach (string cheat in cheats) tester.Do(() => CheatSheet.Of(tester.Game.Scenes.Scope).Run(cheat));
    }

    /// <summary>He wins the next episode and comes home from it: its doors are still to be opened, its chests to be emptied.</summary>
    void WinNextEpisode(Tester tester)
    {
        var account = tester.Game.Scenes.Scope;
        tester.Do(() => account.Win(account.Episode(episodesWon++)));
        tester.Do(tester.Get<SceneLoader>().LoadMeta);
        tester.WaitForScene();
    }

    /// <summary>
    /// Walks to every station and crate. A window that opens there may stay open while a day, an event or a festival ends.
    /// </summary>
    void GoRound(Tester tester, Fidgeter fidgeter)
    {
        string[] spots =
            [.. tester.Get<Node>().Find<DockStations>()!.All.Where(station => station.IsInSight).Select(station => station.Spot.Id)];
        foreach (string spot in spots)
        {
            fidgeter.FindTheWayOut();
            if (tester.Game.Scenes.Scene is not HubScene) return;       // a step too far, and the battle has begun
            try
            {
                tester.WalkTo(spot);
                SpotsReached.Add(spot);
            }
            catch (InvalidOperationException) { }       // a window came up on the way, or the dock has another dressing now
            tester.Game.Input.Move = default;
            if (random.Next(3) == 0) WaitUntilSomethingEnds(tester);
        }
        fidgeter.FindTheWayOut();
    }

    void WaitUntilSomethingEnds(Tester tester)
    {
        var time = tester.Get<ITimeProvider>();
        var events = tester.Get<TemporaryEventsModule>();
        List<TimeSpan> timesLeft = [time.GetDay().AddDays(1) - time.GetTime(), tester.Get<SeasonEventModule>().GetTimeUntilReset()];
        for (int schedule = 0; schedule < events.ScheduleCount; schedule++)
            if (events.TryGetActiveTimeLeft(schedule, out var left)) timesLeft.Add(left);
        tester.Later(random.Pick(timesLeft.FindAll(left => left > TimeSpan.Zero)) - TimeSpan.FromSeconds(1));
        tester.Wait(2);
    }

    TimeSpan AnyTimeSpan() => TimeSpan.FromHours(random.Next(6) switch
    {
        0 => -random.NextDouble() * 72,
        1 => random.NextDouble() * 24 * 20,
        _ => random.NextDouble() * 30,
    });
}
