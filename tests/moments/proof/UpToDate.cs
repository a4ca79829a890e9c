using System.Text.RegularExpressions;

namespace Moments;

/// <summary>
/// Finds what lags behind. A window that refreshes must look as before, or else it has missed a change; and a state that counts as
/// unchanged must be the one on the disk, or else a change was made without SetChanged.
/// </summary>
public static partial class UpToDate
{
    /// <summary>The slowest parts refresh once a second: after this time, all have.</summary>
    const float Settling = 1.1f;
    const float Pause = 0.1f;

    static readonly TimeSpan second = TimeSpan.FromSeconds(1);

    /// <summary>
    /// Left out, because most of them change without a refresh, as a fight, a caret or passing trees do. MightView lags on purpose while a
    /// window is open, and LeaderboardView until it looks at its simulated board again.
    /// </summary>
    static readonly Type[] changing =
    [
        typeof(HudScreen), typeof(PromptsContainer), typeof(TextInput), typeof(ResourcesHudFarmButton), typeof(ResourceHudPanelsController),
        typeof(OffersController), typeof(MightView), typeof(UI.Leaderboards.LeaderboardView), typeof(TrainTreesSpawner),
    ];

    /// <summary>
    /// These states update their times without SetChanged while nothing is being refilled or made, so times are left out of the comparison.
    /// </summary>
    static readonly Type[] withClocks = [typeof(RestorableResourcesModuleState), typeof(IdleGeneratorsModuleState)];

    public static IEnumerable<string> Read(Tester tester) => StatesOf(tester).Concat(WindowsOf(tester));

    /// <summary>
    /// Finds parts of the open windows that lag behind when the player grows rich, a day passes or the next clock runs out. Only at the
    /// dock.
    /// </summary>
    public static IEnumerable<string> ReadThroughChanges(Tester tester, Window window)
    {
        if (tester.Game.Scenes.Scene is not HubScene) yield break;
        tester.Do(() =>
        {
            using var step = tester.Get<SavesManager>().InOneStep();
            tester.Game.Scenes.Scope.GrowRich(1000);
        });
        foreach (string fault in WindowsOf(tester)) yield return $"grown rich, {fault}";
        tester.Later(TimeSpan.FromDays(1));
        foreach (string fault in WindowsOf(tester)) yield return $"a day later, {fault}";
        if (!IsShown(window) || NextEnd(window) == TimeSpan.Zero) yield break;
        foreach (string fault in ReadAsTimeRunsOut(tester, window)) yield return $"when its time is up, {fault}";
    }

    /// <summary>Finds parts of the open windows that lag behind when the next clock of `window` has run out.</summary>
    public static IEnumerable<string> ReadAsTimeRunsOut(Tester tester, Window window)
    {
        var next = NextEnd(window);
        if (next == TimeSpan.Zero) return [$"{window.GetType().Name} shows no time that could run out"];
        if (next > second) tester.Later(next - second);
        tester.Later(2 * second);       // so short that nothing else happens that would refresh the window
        return WindowsOf(tester);
    }

    public static IEnumerable<string> StatesOf(Tester tester) =>
        from state in tester.Game.Scenes.Scope.TryGet<MetaCore>()?.States ?? []
        where state.State is StateBase { IsChanged: false }
        let saved = Lasting(state, state.SavedText)
        let now = Lasting(state, state.SerializedState)
        where now != saved
        select $"{state.TypeName} changed without saying so: {Difference(saved, now)}";

    static string Lasting(IStateWrapper state, string text) =>
        withClocks.Contains(state.State.GetType()) ? Time().Replace(text, "") : text;

    static IEnumerable<string> WindowsOf(Tester tester)
    {
        tester.Wait(Settling);
        var open = Proof.InFront(tester);
        var before = open.Select(Looks).ToArray();
        tester.Wait(Pause);          // a number that is still counting may stand still for some frames
        var still = open.Select(Looks).ToArray();
        foreach (var part in open.SelectMany(window => window.FindAll<LifecycleObject>()).ToArray()) part.RefreshSoon();
        tester.Wait(2 / 60f);
        return
            from i in Enumerable.Range(0, open.Length)
            where IsShown(open[i])
            let after = Looks(open[i])
            from place in still[i].Keys.Union(after.Keys)
            let shown = still[i].GetValueOrDefault(place, "nothing")
            let now = after.GetValueOrDefault(place, "nothing")
            where now != shown && before[i].GetValueOrDefault(place, "nothing") == shown
            select $"{open[i].GetType().Name}{place} showed {shown}, and at a second look {now}";
    }

    /// <summary>The time until the next clock of the window runs out; zero if none is running.</summary>
    static TimeSpan NextEnd(Window window) =>
        window.FindAll<CountdownView>().Where(clock => clock.ActiveInTree)
            .Select(clock => clock.TimeLeft?.Invoke() ?? TimeSpan.Zero).Where(left => left > TimeSpan.Zero).DefaultIfEmpty().Min();

    static bool IsShown(Window window) => window is { Alive: true, Open: true, ActiveInTree: true };

    /// <summary>What each element shows, by its place in the tree, so that a cell made anew with the same content is no change.</summary>
    static Dictionary<string, string> Looks(Window window)
    {
        var looks = new Dictionary<string, string>();
        Add(window, "");
        return looks;

        void Add(Element element, string place)
        {
            if (!element.Active || !element.Alive || changing.Contains(element.GetType())) return;
            if (Look.Of(element, words => Clock().Replace(words, "")) is { } look) looks[place] = look;
            foreach (var (i, child) in element.Children.OfType<Element>().Where(child => child.Alive).Index())
                Add(child, $"{place} {child.GetType().Name}{i}");
        }
    }

    static string Difference(string before, string now)
    {
        int first = before.Zip(now).TakeWhile(pair => pair.First == pair.Second).Count();
        return $"{Around(before)} became {Around(now)}";

        string Around(string text) => text[Math.Max(0, first - 40)..Math.Min(text.Length, first + 40)];
    }

    [GeneratedRegex("(\\d+d )?\\d+(:\\d\\d)+")] private static partial Regex Clock();
    [GeneratedRegex("\"\\d{4}-\\d\\d-\\d\\dT[^\"]*\"")] private static partial Regex Time();
}
