/*
 * Measures what the services cost at the start and during a fight. The first game is stopped at
 * the terms, where the start-up services are made by hand and timed over as many frames as they
 * need. The second enters a fight and counts the bytes that one kill or one coin allocates, first
 * with only achievements and statistics listening, then with everything in the fight.
 */
namespace Moments;

sealed class ServicesFigure : Figure
{
    public override void Measure(string content)
    {
        new TermsMoment().Start(content, game =>
        {
            var services = game.Application.Get<ServicesManager>();
            // Two frames run before the count, so it includes the services made during them.
            game.Frame(0.016f);
            game.Frame(0.016f);
            Print("services made before the window appears", $"{services.ServiceInitializationData.TotalCount}");
            Task startup = Task.CompletedTask;
            // This times only the part that runs at once; the loop below adds the rest.
            double seconds = Time(() => game.Loop.Do(() => startup = services.InitializeStartupServices(0)));
            int frames = 0;
            // Adds up the time of each frame until the task completes. If it was complete already,
            // no frame runs and the count stays 0.
            for (; !startup.IsCompleted; frames++) seconds += Time(() => game.Frame(0.016f));
            Print("making and starting them",
                $"{seconds * 1000:0.0} ms and {frames} more frames (with compiling; a published game has that done)");
        });
        new FirstStepsMoment().Start(content, game =>
        {
            var tester = new Tester(game);
            new FirstStepsMoment().Enter(tester);
            // One event object serves for all publishing, so making it is not counted.
            var kill = new EnemyKilledEvent(tester.Spawn("Snapper", 0, -5), null, null, Silently: false);
            // Only the news of a coin: publishing it gives the player nothing.
            var coin = new GameResourceCountChanged(tester.Get<Data.GameResources.GlobalCurrencySettings>().softCurrency, 1, 1);
            var alone = ListenAlone(game.Scenes.Scope);
            Print("a kill, in achievements and statistics", $"{Cost(() => alone.Publish(kill)).Bytes} bytes");
            Print("a coin, in achievements", $"{Cost(() => alone.Publish(coin)).Bytes} bytes");
            Print("a coin, in the whole fight", $"{CoinBytes(tester, coin)} bytes");
        });
    }

    /// <summary>The bytes of the last of several coins, with time between them for what they set off to end.</summary>
    static long CoinBytes(Tester tester, GameResourceCountChanged coin)
    {
        // Overwritten in each turn, so the fifth coin alone is reported and the first four serve
        // as warm-up.
        long bytes = 0;
        tester.Truce();
        for (int i = 0; i < 5; i++)
        {
            // Counts this thread's allocations only, so work on other threads stays out of the
            // figure.
            long before = GC.GetAllocatedBytesForCurrentThread();
            tester.Game.Application.Publish(coin);
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            tester.Wait(1);
        }
        return bytes;
    }

    /// <summary>A loop where only these two listen: in the real one, a kill also drops loot.</summary>
    static Scope ListenAlone(Scope game)
    {
        // A fresh application scope with an empty set-up. The listeners are tied to its events,
        // but take their services and progress from the real game.
        var alone = Scope.Application(new(), _ => { });
        var services = game.Get<ServicesManager>();
        IStart[] listeners =
        [
            new AchievementSystem(alone, services, game.Get<PreferencesProvider>(), alone.Loop.Log),
            new GameStatsSystem(alone, services, game.Get<AccountProgressionModule>()),
        ];
        // Both are started before the scope is handed back, so that they are at work when the
        // first event is published.
        foreach (var listener in listeners) listener.Start();
        return alone;
    }
}
