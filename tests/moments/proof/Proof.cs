namespace Moments;

/// <summary>
/// A moment, played without a screen in one language. Wherever it keeps a picture, and at its end, the windows in front are proofread.
/// </summary>
public sealed partial class Proof
{
    /// <summary>
    /// `Shown`: the game's windows that are in front. `Top`: the one that gets the keys. `Choices`: the kinds of things to choose there.
    /// `Seconds`: how long it takes to get there.
    /// </summary>
    public sealed record Picture(int Number, Type[] Shown, Type? Top, string[] Choices, double Seconds);

    sealed class PictureReached : Exception;

    readonly Type momentType;
    readonly LanguageType language;
    readonly string content;

    /// <summary>`content`: another folder than the shipped one.</summary>
    public Proof(Moment moment, LanguageType language, string? content = null)
    {
        momentType = moment.GetType();
        this.language = language;
        this.content = content ?? Path.Combine(AppContext.BaseDirectory, "content");
        Play(tester =>
        {
            var front = InFront(tester);
            var top = tester.Get<UiWindowsManager>().Top;
            Pictures.Add(new(
                Pictures.Count, [.. front.Select(window => window.GetType())],
                top?.GetType(), Choices.KindsIn(top), tester.Game.Loop.RealTime));
            Faults.UnionWith(front.SelectMany(Proofreader.Read));
            Faults.UnionWith(Proofreader.ReadHand(front));
            Promises.NoteAmounts(tester.Game, Pictures.Count - 1);
        }, begin: Promises.Watch, atEnd: tester =>
        {
            if (language == LanguageType.en) Faults.UnionWith(UpToDate.Read(tester));
            Faults.UnionWith(InFront(tester).SelectMany(window => UsedCells.Read(tester, window)));
        });
    }

    public static Type[] Windows
    {
        get;
    } = [.. typeof(IronwakeGame).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Window)) && !type.IsAbstract)];

    /// <summary>
    /// What was found in the windows, errors in the log, missing pictures, and prices that are not paid in one step with the goods.
    /// </summary>
    public SortedSet<string> Faults { get; } = [];

    public List<Picture> Pictures { get; } = [];
    public Promises Promises { get; } = new();

    /// <summary>
    /// `Faults`, and what is wrong with its windows when they are left alone, closed with Escape, or used to choose something. Plays the
    /// moment again for each of these.
    /// </summary>
    public IEnumerable<string> AllFaults()
    {
        foreach (var picture in Pictures.Where(picture => Windows.Contains(picture.Top)).DistinctBy(picture => picture.Top))
        {
            FaultsAtRest(picture);
            if (!ClosesWithEscape(picture)) Faults.Add($"{picture.Top!.Name} does not close with Escape");
            foreach (string things in picture.Choices) Faults.UnionWith(FaultsOfChoice(picture, things));
        }
        return Faults;
    }

    /// <summary>
    /// Plays again as far as that picture, and touches nothing. The window must then make no new elements, show the items of its lists in
    /// used cells as in new ones, and keep up with what happens around it.
    /// </summary>
    public IEnumerable<string> FaultsAtRest(Picture picture)
    {
        PlayTo(picture, (tester, window) =>
        {
            tester.Wait(2);
            var before = window.FindAll<Element>().ToHashSet();
            tester.Wait(1);
            if (window is not { Alive: true, Open: true }) return;
            foreach (var made in window.FindAll<Element>().Except(before))
                Faults.Add($"{window.GetType().Name} goes on making {made.GetType().Name}s");
            Faults.UnionWith(UsedCells.Read(tester, window));
            Faults.UnionWith(UpToDate.ReadThroughChanges(tester, window));
        });
        return Faults;
    }

    void PlayTo(Picture picture, Action<Tester, Window> then)
    {
        int number = 0;
        Play(tester =>
        {
            if (number++ < picture.Number) return;
            then(tester, tester.Get<UiWindowsManager>().Top!);
            throw new PictureReached();
        });
    }

    /// <summary>The top window with the tooltips over it, or all that make up the main screen.</summary>
    internal static Window[] InFront(Tester tester)
    {
        var windows = tester.Get<UiWindowsManager>();
        var open = tester.Game.Canvas.FindAll<Window>().Where(window => window.Open && window.ActiveInTree);
        if (windows is { Top: { } top, IsHudOnTop: false }) open = open.SkipWhile(window => window != top);
        return [.. open.Where(window => Windows.Contains(window.GetType()))];
    }

    void Play(Action<Tester> look, Action<Tester>? atEnd = null, Action<GameHost>? begin = null)
    {
        var moment = (Moment)Activator.CreateInstance(momentType)!;     // a new one, because the same moment is played several times
        var saves = Directory.CreateTempSubdirectory("ironwake").FullName;
        var painter = new TypesettingPainter();
        using (var game = moment.Start(painter, new GameFolders(content, saves)))
        {
            game.Loop.Log.Written += line => { if (line.Kind == LogKind.Error) Faults.Add(line.Error?.ToString() ?? line.Text); };
            var disk = game.Application.Get<SavesManager>();
            game.Loop.Events.Listen<GameResourceCountChanged>(change =>
            {
                if (change.Diff < 0 && !disk.IsInStep) Faults.Add($"{change.Resource.Id} is spent, and a kill now would lose what it buys");
            });
            if (language != LanguageType.en) game.Application.Get<GameSettingsProvider>().Language = language;
            begin?.Invoke(game);
            try
            {
                moment.Play(new Tester(game, _ => Look()));
                Look();
                atEnd?.Invoke(new(game));
            }
            catch (PictureReached) { }
            catch (Exception e) when (Faults.Count > 0) { Faults.Add(e.ToString()); }       // what was logged before says why

            void Look()
            {
                game.Canvas.Draw();
                look(new Tester(game));
            }
        }
        Directory.Delete(saves, true);
        Faults.UnionWith(painter.Missing.Select(name => $"there is no picture \"{name}\""));
    }
}
