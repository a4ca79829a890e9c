using System.Runtime.CompilerServices;

namespace Moments;

/// <summary>Plays by touch and key, many times faster than real time. `draw` is called after each frame.</summary>
public sealed class Tester(GameHost game, Action<string>? snap = null, Action? draw = null)
{
    const float Frame = 1 / 60f;

    static readonly Dictionary<string, string> english =
        Engine.Content.TextTable.Read(Path.Combine(AppContext.BaseDirectory, "content", "texts", "en")).Texts;

    /// <summary>Keeps a picture of this very moment, when pictures are being made.</summary>
    public void Snap(string name) => snap?.Invoke(name);

    public GameHost Game => game;

    void Play(float seconds)
    {
        game.Frame(seconds);
        draw?.Invoke();
    }

    public T Get<T>() where T : class
    {
        if (game.Scenes.Scene == null) Play(Frame);                 // the first one is loaded at a frame's end
        return game.Scenes.Scope.Get<T>();
    }

    /// <summary>
    /// Plays on for so many seconds. The world stands still while a window pauses it, and a dozen gems are enough for a choice of cards.
    /// </summary>
    public void Wait(float seconds = 0.5f)
    {
        for (int i = (int)MathF.Round(seconds / Frame); i-- > 0;) Play(Frame);
    }

    /// <summary>Plays on until something is so; fails when that takes longer than `seconds` of the game's time.</summary>
    public void WaitUntil(Func<bool> condition, float seconds = 10, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (float time = 0; !condition(); time += Frame)
            if (time < seconds) Play(Frame); else throw TimeoutAfter(seconds, what);
    }

    /// <summary>
    /// The same for what other threads or processes bring about: it waits by the machine's clock, and the game's hardly runs.
    /// </summary>
    public void WaitInRealTimeUntil(
        Func<bool> condition, float seconds = 60, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (long until = Environment.TickCount64 + (long)(seconds * 1000); !condition(); Thread.Sleep(4))
            if (Environment.TickCount64 < until) Play(Frame / 4); else throw TimeoutAfter(seconds, what);
    }

    TimeoutException TimeoutAfter(float seconds, string what) =>
        new($"waited {seconds} s for {what}; in front is {InFront?.GetType().Name ?? "no window"}");

    /// <summary>Calls the game, and plays on until the answer is there.</summary>
    public T Await<T>(Func<Task<T>> call)
    {
        Task<T> answer = null!;
        Do(() => answer = call());
        WaitInRealTimeUntil(() => answer.IsCompleted);
        return answer.GetAwaiter().GetResult();
    }

    /// <summary>Types into a field, after a tap on it.</summary>
    public void Type(TextInput field, string letters)
    {
        Tap(field);
        game.Input.Typed = letters;
        Wait(0.1f);
    }

    /// <summary>Until the scene that was asked for stands, and the loading screen is gone.</summary>
    public void WaitForScene() => WaitUntil(() => !game.Application.Get<SceneLoaderScreen>().Active);

    /// <summary>Calls the game between two frames.</summary>
    public void Do(Action work) => game.Loop.Do(work);

    /// <summary>Takes a resource from the player, who gets nothing for it.</summary>
    public void Spend(string id, int count) => Do(() =>
    {
        using var step = Get<SavesManager>().InOneStep();
        Get<GameResourcesModule>().TrySpend(id, count);
    });

    /// <summary>The element of a kind that is on the screen; `which` tells several apart. `what` is said when there is none.</summary>
    public T Find<T>(Func<T, bool>? which = null, [CallerArgumentExpression(nameof(which))] string? what = null) where T : Element =>
        game.Canvas.FindAll<T>().FirstOrDefault(e => e.ActiveInTree && (which == null || which(e)))
            ?? throw new InvalidOperationException(
                $"no {typeof(T).Name} is on the screen{(what == null ? "" : $" for {what}")}; "
                    + $"in front is {InFront?.GetType().Name ?? "no window"}");

    /// <summary>The topmost window that takes taps. The guide's hand lies above all others, and takes none.</summary>
    Window? InFront => game.Canvas.FindAll<Window>().LastOrDefault(window => window is { ActiveInTree: true, Touchable: true });

    /// <summary>
    /// Taps the middle of an element, as a finger would: whatever lies above it gets the tap. A list is scrolled there first.
    /// </summary>
    public void Tap(Element element)
    {
        ScrollTo(element);
        Tap(element.CanvasPosition);
    }

    void ScrollTo(Element element)
    {
        if (element.FindUp<Scroll>()?.Covers(element.CanvasPosition) == false) Reveal(element);
    }

    /// <summary>Scrolls to it, in the main list of its window.</summary>
    public T Reveal<T>(T element) where T : Element
    {
        if (element.FindUp<Window>()!.Find<Scroll>() is { } scroll) scroll.Offset += scroll.CanvasPosition.Y - element.CanvasPosition.Y;
        Wait(0.1f);
        return element;
    }

    /// <summary>Taps where a place of the world is seen.</summary>
    public void TapAt(Vector3 place) => Tap(Get<Engine.World.View>().ToCanvas(place));

    void Tap(Vector2 point)
    {
        game.Input.Pointer = point;
        game.Input.Down = true;
        Wait(0.05f);
        game.Input.Down = false;
        Wait();
    }

    /// <summary>The button that says this in English, whatever language is shown. Of several, it is one in the window in front.</summary>
    public Button FindButton(string words)
    {
        return InFront?.FindAll<Button>().FirstOrDefault(button => button.ActiveInTree && Says(button))
            ?? Find<Button>(Says, $"\"{words}\"");

        bool Says(Button button) => button.FindAll<Text>()
            .Any(text => text.Value == words || text.Key != null && english.GetValueOrDefault(text.Key) == words);
    }

    public void Tap(string words)
    {
        var button = FindButton(words);
        ScrollTo(button);
        if (game.Canvas.Under(button.CanvasPosition).FirstOrDefault()?.FindUp<Window>() is { } above && above != button.FindUp<Window>())
            throw new InvalidOperationException($"\"{words}\" lies under the {above.GetType().Name}: close that first");
        Tap(button);
    }

    public void Drag(Element from, Vector2 move, float seconds = 0.3f)
    {
        var start = from.CanvasPosition;
        game.Input.Pointer = start;
        game.Input.Down = true;
        for (float t = 0; t < seconds; t += Frame)
        {
            game.Input.Pointer = start + move * (t / seconds);
            Play(Frame);
        }
        game.Input.Down = false;
        Wait(Frame);
    }

    /// <summary>Turns the game's clock. `meetsSales`: by then a sale may come up by itself again.</summary>
    public void Later(TimeSpan span, bool meetsSales = true)
    {
        var time = Get<ITimeProvider>();
        time.SyncTime(SystemTimer.GetTicks(), time.GetTime() + span);
        if (!meetsSales) Game.Scenes.Scope.PutOffSales();
        Wait();
    }

    public void Back()
    {
        game.Input.Back = true;
        Wait();
    }
}
