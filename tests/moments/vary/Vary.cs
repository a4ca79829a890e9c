using IronwakeServer;

namespace Moments;

/// <summary>
/// Changes the content as an author could, and plays the game with the changes that `check` accepts. Many changes are played together; the
/// one that breaks something is found by bisection, told, and taken back.
/// </summary>
public sealed partial class Vary(string content, Action<string> tell)
{
    /// <summary>A moment is played once, so it is made anew each time.</summary>
    sealed record Act(string Name, Func<Moment> Make);

    /// <summary>`Cause`: the place in the game's code.</summary>
    sealed record Trouble(Act Act, string Cause, string Whole);

    const int ChangesTogether = 120, Threads = 3;
    /// <summary>The longest that one act may take; on a quiet machine it needs ten seconds.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(5);

    static readonly Act[] journeys =
        [.. Enumerable.Range(1, 12).Select(episode => new Act($"Episode {episode}", () => new Journey(episode)))];

    static readonly Act town = new("Town", () => new Town());

    static readonly Act[] all =
    [
        .. journeys,
        town,
        .. Moment.All.Where(moment => !moment.Online)
            .Select(moment => new Act($"{moment}", () => (Moment)Activator.CreateInstance(moment.GetType())!)),
    ];

    /// <summary>Lines of a stack trace with one of these are not the cause: that code only runs or reports what other code does.</summary>
    static readonly string[] relayingPlaces =
        [" Moments.Tester.", " Engine.Content.DefinitionsProvider.", " Engine.MainLoop.Do(", " Engine.Scope."];

    readonly HashSet<string> causes = [];

    /// <summary>
    /// Tries `count` changes after skipping `first`; the order is always the same. `area`: changes only files with this in their names.
    /// </summary>
    public static void Run(string content, int first, int count, string area, Action<string> tell) =>
        Run(content, first, count, area, area is "levels" or "enemies" ? journeys : all, tell);

    /// <summary>The same for one episode and the town, which takes seconds.</summary>
    public static void RunBriefly(string content, int first, int count, Action<string> tell) =>
        Run(content, first, count, area: "", [journeys[3], town], tell);

    static void Run(string content, int first, int count, string area, Act[] acts, Action<string> tell)
    {
        var vary = new Vary(content, tell);
        var edits = new Edits(content).All().Where(edit => edit.File.Contains(area, StringComparison.Ordinal)).Skip(first).Take(count);
        int tried = 0, sound = 0;
        Parallel.ForEach(edits.Chunk(ChangesTogether * 2), new ParallelOptions { MaxDegreeOfParallelism = Threads }, some =>
        {
            var left = vary.WithoutFaults([.. some]);
            vary.Play(left, acts);
            Interlocked.Add(ref sound, left.Count);
            Console.WriteLine($"-- {Interlocked.Add(ref tried, some.Length)} changes, {sound} of them sound");
        });
    }

    /// <summary>The changes that `check` finds nothing wrong with.</summary>
    public List<Edit> WithoutFaults(List<Edit> edits)
    {
        if (edits is []) return edits;
        try
        {
            var faults = With(edits, folder => IronwakeGame.Check(folder, new EmbeddedServer(playerFolder: "", folder)));
            if (faults.Count == 0) return edits;
            if (edits.Count > 1 && edits.RemoveAll(edit => faults.Any(edit.IsBlamedBy)) > 0) return WithoutFaults(edits);
        }
        catch (Exception fault) when (edits.Count == 1) { Tell(edits[0], "check", $"{fault}"); }
        catch (Exception) { }       // trying the halves finds the change at fault
        int half = edits.Count / 2;
        return edits.Count == 1 ? [] : [.. WithoutFaults(edits[..half]), .. WithoutFaults(edits[half..])];
    }

    void Play(List<Edit> edits, Act[] acts)
    {
        while (FirstTrouble(edits, acts) is { } trouble)
        {
            if (edits is []) throw new InvalidOperationException($"{trouble.Act.Name} fails without any change: {trouble.Whole}");
            // Finds the shortest beginning of the list that fails, and blames its last change. Halves alone would miss two changes that
            // fail only together.
            int fine = 0, failing = edits.Count;
            while (failing - fine > 1)
            {
                int middle = (fine + failing) / 2;
                if (FirstTrouble(edits[..middle], [trouble.Act])?.Cause == trouble.Cause) failing = middle;
                else fine = middle;
            }
            var last = edits[fine];
            bool isAlone = fine == 0 || FirstTrouble([last], [trouble.Act]) != null;
            Tell(last, trouble.Act.Name + (isAlone ? "" : ", with others"), trouble.Whole);
            edits = WithoutFaults([.. edits.Except([last])]);       // it may have hidden a fault of another change from `check`
            acts = [.. acts.SkipWhile(act => act != trouble.Act)];
        }
    }

    /// <summary>In full only once for each cause.</summary>
    void Tell(Edit edit, string where, string whole)
    {
        string cause = CauseOf(whole);
        lock (causes) tell($"{edit}\n    {where}: {(causes.Add(cause) ? whole : cause)}");
    }

    Trouble? FirstTrouble(List<Edit> edits, Act[] acts) => With(edits, folder =>
    {
        Trouble? found = null;
        var now = acts[0];
        long since = Environment.TickCount64;
        // In a thread of its own, because the content that a thread has read is kept until the thread ends.
        var play = new Thread(PlayAll) { IsBackground = true };
        play.Start();
        while (!play.Join(500))
            if (Environment.TickCount64 - since > patience.TotalMilliseconds)
                return new(now, $"{now.Name} does not end", $"{now.Name} does not end");
        return found;

        void PlayAll()
        {
            foreach (var act in acts)
            {
                (now, since) = (act, Environment.TickCount64);
                if ((found = TroubleIn(act, folder)) != null) return;
            }
        }
    });

    static Trouble? TroubleIn(Act act, string folder)
    {
        string? whole = null;
        var moment = act.Make();
        string saves = Directory.CreateTempSubdirectory("ironwake").FullName;
        try
        {
            using var game = moment.Start(new TypesettingPainter(), new(folder, saves));
            game.Loop.Log.Written += line => { if (line.Kind == LogKind.Error) whole ??= line.Error?.ToString() ?? line.Text; };
            moment.Play(new Tester(game, _ => game.Canvas.Draw()));
            game.Canvas.Draw();
        }
        catch (Exception fault)
        {
            // A moment may look for what a change has taken away: that is no fault of the game's.
            if (moment is Town or Journey || !CauseOf($"{fault}").Contains(" Moments.")) whole ??= $"{fault}";
        }
        finally
        {
            try { Directory.Delete(saves, true); }
            catch (IOException) { }     // the game's last save is still being written
        }
        return whole == null ? null : new(act, CauseOf(whole), whole);
    }

    static string CauseOf(string whole) =>
        whole.Split('\n').FirstOrDefault(line => line.Contains(".cs:line") && !relayingPlaces.Any(line.Contains), whole).Trim();

    T With<T>(List<Edit> edits, Func<string, T> use)
    {
        string folder = Directory.CreateTempSubdirectory("ironwake").FullName;
        Folders.Copy(content, folder);
        foreach (var edit in edits) edit.ApplyTo(folder);
        try { return use(folder); }
        finally { Directory.Delete(folder, true); }
    }
}
