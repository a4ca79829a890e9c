/*
 * Lives a typical player's account day by day and prints how level, gear and wins develop. `Live`
 * holds two sittings a day; each starts a new game on the same player folder with its clock set
 * ahead, so the account passes on through the save alone, while this object keeps the tallies. In
 * a sitting, `Play` alternates chores at the dock with battles chosen by `Outings` until the
 * minutes run out, and `PlayBattle` charges each battle for its time. The evening sitting prints
 * the day's line, after which `KeepSave` copies the folder.
 */
using Data.Episodes;
using Data.Inventory;
using Episodes;
using IronwakeServer;
using Levels;
using Meta.AccountProgression;
using Meta.EquipmentSystem;
using Meta.GameResources;
using Meta.Might;
using Meta.Skins;
using Meta.SkinsProgression;
using Meta.VisualTutorials;
using UI.Hub;

namespace Moments;

/// <summary>
/// The typical player's days on one save: two sittings each, with the game restarted between them, no purchase and no advertisement. The
/// save of each evening is kept, to be opened with --player and a --clock that leads to its day.
/// </summary>
public sealed class Month(string content, int seed)
{
    const double MinutesPerSitting = 22.5, SecondsPerCard = 3, SecondsAtTheDock = 30;

    /// <summary>
    /// The last entry must be the evening: `Sit` takes stock only at that hour.
    /// </summary>
    static readonly int[] sittingHours = [9, 19];

    /// <summary>A Monday with no festival in sight.</summary>
    static readonly DateTime firstDay = new(2027, 3, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// The player folder is a new, empty one for each `Month`, so every life begins without a save.
    /// </summary>
    readonly GameFolders folders = new(content, Directory.CreateTempSubdirectory("ironwake").FullName);
    /// <summary>
    /// Handed to the `Rounds` of every sitting, so it gathers over the whole month.
    /// </summary>
    readonly Dictionary<string, HashSet<bool>> marks = [];
    /// <summary>
    /// Holds both the ids of episodes won and those of tutorials unlocked, so that each is news
    /// only once.
    /// </summary>
    readonly HashSet<string> met = [];
    readonly List<string> news = [];
    readonly List<(string Mode, bool Won)> battles = [];
    readonly Outings outings = new();
    Tester tester = null!;
    /// <summary>
    /// `runs` counts battles over the whole month: it varies the pilot's seed, and 0 tells `Play`
    /// that the save is brand new.
    /// </summary>
    int runs, complaints;
    /// <summary>
    /// May go below zero, when the last battle overran; the next sitting is then shorter.
    /// </summary>
    double minutesLeft;

    /// <summary>Prints a line for each day. False when anything went wrong.</summary>
    public bool Live(int days)
    {
        // The column widths must match those of the line that `TakeStock` prints.
        Console.WriteLine("day level episode might weapon             hero talents  heap  won of played; new");
        for (int day = 1; day <= days; day++)
        {
            outings.NewDay();
            battles.Clear();
            news.Clear();
            foreach (int hour in sittingHours) Sit(day, hour);
            KeepSave(day);
        }
        // A spot's set holds at most true and false, so two entries mean that it was seen both
        // with its mark and without.
        Console.WriteLine($"marks seen on and off: {string.Join(", ", marks.Where(spot => spot.Value.Count == 2).Select(spot => spot.Key))}");
        Console.WriteLine($"always on: {string.Join(", ", marks.Where(spot => !spot.Value.Contains(false)).Select(spot => spot.Key))}");
        Console.WriteLine($"{complaints} complaints; the saves are in {folders.Player}-day*");
        return complaints == 0;
    }

    void Sit(int day, int hour)
    {
        // Hours from the real present to the sitting, worked out anew each time because the
        // simulation itself takes time. Day 2 at 19 lies 43 hours after `firstDay`.
        double ahead = (firstDay.AddDays(day - 1).AddHours(hour) - System.TimeProvider.System.GetUtcNow().UtcDateTime).TotalHours;
        // Each sitting of a day gets its own seed: with seed 1, day 1 gives 1033 at 9 and 1043 at
        // 19. The invariant format keeps the decimal point whatever the machine's culture.
        var options = new StartOptions("--seed", $"{seed * 1000 + day * 24 + hour}", "--clock", FormattableString.Invariant($"{ahead}"));
        var server = new EmbeddedServer(folders.Player, folders.Content) { AlwaysAtOnce = true };
        // Disposed when this method returns, hence before `KeepSave` copies the folder or the next
        // sitting opens it.
        using var game = IronwakeGame.Start(new HeadlessPainter(IronwakeGame.Art), folders, new HubScene(), options, content: Moment.ContentOf(folders), server: server);
        game.Loop.Log.Written += line => { if (line.Kind == LogKind.Error) Complain($"day {day}: {line.Text} {line.Error}"); };
        tester = new(game);
        try
        {
            Play();
        }
        catch (Exception stuck) when (stuck is TimeoutException or InvalidOperationException)
        {
            // A stuck sitting is cut short and counted, but the month goes on. Exceptions of other
            // kinds pass through and end it.
            Complain($"day {day}: {stuck}");
        }
        foreach (var (id, _) in tester.Get<GameResourcesState>().ResourcesData.Where(held => held.Value < 0)) Complain($"day {day}: there is less than no {id}");
        // After a sitting that got stuck in a battle there is no dock to read from, so that day
        // has no line.
        if (hour == sittingHours[^1] && game.Scenes.Scene is HubScene) TakeStock(day);
    }

    void Play()
    {
        var rounds = new Rounds(tester, PlayBattle) { Marks = marks };
        tester.Wait();
        minutesLeft += MinutesPerSitting;
        // The first battle of a new save is episode 0, started directly before any walk round the
        // dock.
        if (runs == 0) Start(dock => dock.Get<EpisodeEntry>().TryStart(dock.Episode(0), EpisodeType.EpisodeDefault));
        rounds.Walk();
        do
        {
            // This body runs at least once, even when an earlier overrun has left no minutes for a
            // battle.
            rounds.Tidy();
            tester.Do(() => new Homework(tester.Game.Scenes.Scope).Do());
        }
        while (minutesLeft > 0 && Start(dock => outings.StartNext(dock) != null));
        rounds.Walk();
        tester.Do(() => new Homework(tester.Game.Scenes.Scope).DoWithSpareEnergy());
        // Unused minutes lapse, but an overrun is carried on: at -4 the next sitting has 18.5
        // minutes.
        minutesLeft = Math.Min(0, minutesLeft);
    }

    /// <summary>
    /// Starts a battle from the dock and plays it to the end. False means that nothing started,
    /// which ends the loop in `Play`.
    /// </summary>
    bool Start(Func<Scope, bool> battle)
    {
        bool started = false;
        tester.Do(() => started = battle(tester.Game.Scenes.Scope));
        if (!started) return false;
        tester.AwaitBattle();
        PlayBattle();
        return true;
    }

    /// <summary>
    /// Expects a battle that is already under way, since `Rounds` calls it too when a visit at the
    /// dock leads into one.
    /// </summary>
    void PlayBattle()
    {
        var (episode, began) = (tester.Get<BattleRunData>().levelsOrderConfig, tester.Game.Loop.RealTime);
        string mode = tester.Get<BattleRunData>().Mode.GetType().Name.Replace("Mode", "");
        // Null when the battle's episode is not among the numbered ones; such a win is never news.
        int? number = tester.Get<DefinitionsProvider>().NumberedEpisodes().Contains(episode) ? episode!.episodeNumber : null;
        var run = new Pilot(tester, seed * 1000 + runs++, Skill.Typical) { Revives = number == 1 ? 1 : 0 }.PlayRun();
        tester.Wait(3);
        tester.GoHome();

        // Adds the time a person needs for choosing and for the dock: 300 seconds with 20 cards
        // become 390, or 6.5 minutes.
        var spent = TimeSpan.FromSeconds(tester.Game.Loop.RealTime - began + run.Cards * SecondsPerCard + SecondsAtTheDock);
        tester.Later(spent);
        minutesLeft -= spent.TotalMinutes;
        battles.Add((mode, run.Won));
        // `met.Add` must come last, or a lost try would mark the episode as met and its first win
        // would go unnoticed.
        if (!run.Won || number == null || !met.Add(episode!.Id)) return;
        news.Add($"episode {number} won");
        outings.NoteFirstWin();
    }

    void TakeStock(int day)
    {
        var hero = tester.Get<PlayerSkinsModule>().GetCurrentSkin();
        var (_, heroLevel, _, _) = tester.Get<SkinsProgressionModule>().GetDataForSkin(hero);
        var talents = tester.Get<AccountProgressionTreeModule>();
        // Gives entries such as "Mission 2/4", two won of four played.
        var played = battles.GroupBy(battle => battle.Mode).Select(mode => $"{mode.Key} {mode.Count(battle => battle.Won)}/{mode.Count()}");
        news.AddRange(tester.Get<VisualTutorialsState>().unlocked.Where(met.Add));
        // The heap is measured after a forced collection, so garbage does not count; the shift by
        // 20 turns bytes into megabytes.
        Console.WriteLine($"{day,3} {tester.Get<AccountProgressionModule>().CurrentLevel,5} {tester.Get<EpisodeEntry>().Newest.episodeNumber,7} "
            + $"{tester.Get<MightModule>().GetCurrentMight().defaultMight,5} {tester.Get<EquipmentModule>()[EquipType.MainWeapon]?.ItemData.Grade,-18} {heroLevel,4} "
            + $"{talents.GetProgress(TreeType.First) + talents.GetProgress(TreeType.Second),7} "
            + $"{GC.GetTotalMemory(forceFullCollection: true) >> 20,2} MB  {string.Join(", ", played)}; {string.Join(", ", news)}");
    }

    void KeepSave(int day)
    {
        foreach (string file in Directory.GetFiles(folders.Player, "*", SearchOption.AllDirectories))
        {
            // The copy lies beside the player folder, not inside it, so later copies do not
            // contain earlier ones.
            string copy = Path.Combine($"{folders.Player}-day{day}", Path.GetRelativePath(folders.Player, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            // Throws if the file is already there, so a day can be kept only once.
            File.Copy(file, copy);
        }
    }

    /// <summary>
    /// Even one complaint makes `Live` return false.
    /// </summary>
    void Complain(string what)
    {
        complaints++;
        Console.WriteLine(what);
    }
}
