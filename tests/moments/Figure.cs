using System.Diagnostics;
using Desktop;

namespace Moments;

/// <summary>Something that `bench` measures and prints as lines of `name: figure`. Every class of this kind is found by itself.</summary>
public abstract class Figure
{
    public static IEnumerable<Figure> All =>
        typeof(Figure).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(Figure)) && !t.IsAbstract)
            .OrderBy(t => t.Name).Select(t => (Figure)Activator.CreateInstance(t)!);

    /// <summary>`content`: the folder of the game's content.</summary>
    public abstract void Measure(string content);

    public override string ToString() => GetType().Name.Replace("Figure", "");

    protected static void Print(string name, FormattableString figure) =>
        Console.WriteLine($"{name}: {FormattableString.Invariant(figure)}");

    public static double Median(IEnumerable<double> values)
    {
        double[] ordered = [.. values.Order()];
        return ordered[ordered.Length / 2];
    }

    /// <summary>Seconds that it takes once.</summary>
    protected static double Time(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    /// <summary>
    /// How many times as much `ours` costs as `plain`: the median of rounds that take turns, so that a busy machine slows both alike.
    /// </summary>
    protected static double Ratio(Action ours, Action plain, Func<Action, double> cost)
    {
        double CostOf(Action work)
        {
            work();
            return cost(() => { for (int i = 0; i < 6; i++) work(); });
        }
        return Enumerable.Range(0, 7).Select(_ => CostOf(ours) / CostOf(plain)).Order().ElementAt(3);
    }

    /// <summary>Starts the game in a scene, in a real window of that width.</summary>
    protected static void InWindow(string content, int width, Scene? scene, Action<GameWindow> measure, Action<Scope>? prepare = null) =>
        InWindow(content, width, (painter, folders) => IronwakeGame.Start(painter, folders, scene, prepare: prepare), measure);

    internal static void InWindow(string content, int width, Func<IPainter, GameFolders, GameHost> start, Action<GameWindow> measure)
    {
        var saves = Directory.CreateTempSubdirectory("ironwake").FullName;
        using (var window = new GameWindow(
            width, width * 16 / 9, "bench", () => IronwakeGame.Art, painter => start(painter, new(content, saves))))
        {
            new Tester(window.Game).Wait();
            measure(window);
        }
        Directory.Delete(saves, true);
    }

    /// <summary>What one call costs after warm-up, as the mean of `times` calls.</summary>
    protected static (double Seconds, long Bytes) Cost(Action work, int times = 1200)
    {
        Action repeat = () => { for (int i = 0; i < times; i++) work(); };
        repeat();
        Thread.Sleep(200);          // the compiler improves in the background what ran often
        repeat();
        long before = GC.GetAllocatedBytesForCurrentThread();
        double seconds = Time(repeat);
        return (seconds / times, (GC.GetAllocatedBytesForCurrentThread() - before) / times);
    }

    /// <summary>
    /// The same for a frame of a stage. The bytes leave out the few frames in which analytics reports progress or play time.
    /// </summary>
    protected static (double Seconds, double Bytes) FrameCost(GameHost game, Action frame, int times = 1200)
    {
        for (int i = 0; i < 180 * 60; i++) frame();         // until the pools hold as many shots and flames as chance asks for
        long bytes = 0L;
        int calls = 0;
        bool hasLogged = false;
        Action<LogLine> onLine = line => hasLogged |= line.Text.StartsWith("[Analytics] ", StringComparison.Ordinal);
        game.Loop.Log.Written += onLine;
        var (seconds, _) = Cost(times: times, work: () =>
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            hasLogged = false;
            frame();
            if (++calls > 2 * times && !hasLogged) bytes += GC.GetAllocatedBytesForCurrentThread() - before;
        });
        game.Loop.Log.Written -= onLine;
        return (seconds, (double)bytes / times);
    }
}
