namespace Moments;

/// <summary>
/// Hours in one sitting, to find what stays in memory. Each hour is the same tour with other chances: every stage of the campaign, every
/// mode, every door, and random presses for the rest. The heap is weighed at the dock after each.
/// </summary>
public sealed class Marathon(Tester tester, int seed)
{
    const double MostGrowth = 0.05;
    const float Hour = 3600, SecondsPerStage = 15, SecondsOfFidgeting = 20;

    /// <summary>The clock leaps after each hour: to other events and fresh tries, and from Lantern Night into the snow.</summary>
    static readonly TimeSpan leap = TimeSpan.FromDays(13);
    static readonly DateTime firstDay = new(2027, 11, 5, 9, 0, 0, DateTimeKind.Utc);
    static readonly Type[] allWindows =
        [.. typeof(HubScene).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Window)) && !type.IsAbstract)];

    readonly Random random = new(seed);
    readonly HashSet<Type> windowsMet = [];
    readonly List<WeakReference<Scope>> endedScenes = [];
    readonly Outings outings = new();

    Rounds Rounds => field ??= new(tester, new DoorLog(), Fight);
    Scope Dock => tester.Game.Scenes.Scope;

    /// <summary>False when the heap has grown too much since the first hour, or anything went wrong.</summary>
    public static bool Run(string content, int hours, int seed)
    {
        var life = new Life(content);
        List<long> heaps = [];
        var troubles = life.PlaySitting(firstDay, seed, tester => heaps.AddRange(new Marathon(tester, seed).Play(hours)), "--dev");
        life.End();
        troubles.ForEach(Console.WriteLine);
        return troubles.Count == 0 && heaps[^1] <= heaps[0] * (1 + MostGrowth);
    }

    IEnumerable<long> Play(int hours)
    {
        using var noting = new Listeners(
            tester.Game.Loop.Events.Listen<WindowOpened>(opened => windowsMet.Add(opened.Window.GetType())),
            tester.Game.Loop.Events.Listen<SceneEnding>(_ => endedScenes.Add(new(Dock))));
        long first = 0;
        Cheat("Give Riches");
        Cheat("Unlock Everything");
        tester.Do(() => Dock.DressForDay(21));
        for (int hour = 1; hour <= hours; hour++)
        {
            Tour(until: hour * Hour);
            long heap = GC.GetTotalMemory(forceFullCollection: true);
            if (hour == 1) first = heap;
            Console.WriteLine($"after {tester.Game.Loop.RealTime / Hour:0.0} hours: {heap / 1048576.0:0.0} MB, "
                + $"{100.0 * heap / first - 100:+0.0;-0.0;0.0} %; {windowsMet.Count} of {allWindows.Length} kinds of window met; "
                + $"{endedScenes.Count(scene => scene.TryGetTarget(out _))} of {endedScenes.Count} ended scenes are still held");
            yield return heap;
        }
        Console.WriteLine($"not met: {string.Join(", ", allWindows.Except(windowsMet).Select(window => window.Name))}");
    }

    void Tour(double until)
    {
        Rounds.VisitEverything();
        Rounds.FollowHabits(Habits.BetweenBattles);
        foreach (var episode in tester.Get<DefinitionsProvider>().Campaign().levelsOrderConfigs)
        {
            tester.Do(() => tester.Get<SceneLoader>().LoadInFreshRun(episode, 0, EpisodeType.EpisodeDefault));
            FightAndTidy();
        }
        outings.NewDay();
        while (outings.StartNext(Rounds, withReplays: false) != null) FightAndTidy();
        while (tester.Game.Loop.RealTime < until) Fidget();

        tester.Later(leap);
        tester.Do(tester.Get<SceneLoader>().LoadMeta);
        Rounds.Tidy();
    }

    void FightAndTidy()
    {
        tester.AwaitBattle();
        Fight();
        Rounds.Tidy();
    }

    /// <summary>Fights a while in each stage, and then ends it as won.</summary>
    void Fight()
    {
        if (tester.Get<BattleRunData>().Mode.Type == EpisodeType.None) tester.Do(tester.Get<SceneLoader>().LoadMeta);
        else tester.WinRun(inEachStage: FightAWhile);
        tester.GoHome();
    }

    void FightAWhile()
    {
        var exit = tester.Get<Level>().Find<ExitPoint>()!;
        double end = tester.Game.Loop.RealTime + SecondsPerStage;
        new Pilot(tester, random.Next()) { IsInvulnerable = true }.PlayUntil(() => exit.IsOpen || tester.Game.Loop.RealTime >= end);
    }

    /// <summary>Presses at random behind one door, and wherever that leads.</summary>
    void Fidget()
    {
        var fidgeter = new Fidgeter(tester.Game, random);
        Rounds.EnterAny(random);
        fidgeter.FidgetFor(SecondsOfFidgeting);
        tester.WaitForScene();
        fidgeter.FindTheWayOut();
        tester.WaitForScene();
        tester.Do(tester.Get<SceneLoader>().LoadMeta);
        Rounds.Tidy();
    }

    void Cheat(string name) => tester.Do(() => CheatSheet.Of(Dock).Run(name));
}
