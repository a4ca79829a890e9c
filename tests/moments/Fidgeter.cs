namespace Moments;

/// <summary>Presses everything: buttons, the bare screen, keys, Escape. `jumpClock` is one more thing that he does now and then.</summary>
public sealed class Fidgeter(GameHost game, Random random, Action? jumpClock = null)
{
    const float Frame = 1 / 30f;
    const int ActsBetweenLooks = 8;

    static readonly string[] keys = ["1", "2", " ", "e", "<b>"];

    public HashSet<Type> WindowsMet { get; init; } = [];

    /// <summary>
    /// States that had changed without SetChanged, looked for after every few acts. Windows are left out, because his presses change them.
    /// </summary>
    public SortedSet<string> Faults { get; } = [];

    int acts;

    UiWindowsManager? Windows => game.Scenes.Scope.TryGet<UiWindowsManager>();

    public void FidgetFor(float seconds)
    {
        for (double end = game.Loop.RealTime + seconds; game.Loop.RealTime < end;) Fidget();
    }

    /// <summary>At the dock, Escape alone has to close whatever is open.</summary>
    public void FindTheWayOut()
    {
        for (int press = 0; game.Scenes.Scene is HubScene && !Windows!.IsHudOnTop; press++)
        {
            if (press == 60) throw new TimeoutException($"Escape does not leave {Windows.Top}");
            game.Input.Back = true;
            Play(1.5f);
            if (press > 20) Thread.Sleep(100);      // a save goes to the server on another thread, which needs real time
        }
    }

    void Fidget()
    {
        var input = game.Input;
        switch (random.Next(100))
        {
            case < 60 when game.Canvas.FindAll<Button>().Where(IsInReach).ToArray() is { Length: > 0 } buttons:
                Press(random.Pick(buttons).CanvasPosition, default, 0.07f);
                break;
            case < 68: Press(Anywhere(), default, 0.07f); break;
            case < 76: Press(Anywhere(), AnyVector() * 40, 0.6f); break;
            case < 84: Walk(); break;
            case < 94: input.Back = true; break;
            case < 97: input.Enter = true; break;
            case < 99: input.Typed = random.Pick(keys); break;
            default: jumpClock?.Invoke(); break;
        }
        if (++acts % ActsBetweenLooks == 0) Faults.UnionWith(UpToDate.StatesOf(new(game)));
        Play(Frame + random.NextSingle() * 0.6f);
        game.Canvas.Draw();
        if (Windows?.Top is { } top) WindowsMet.Add(top.GetType());
    }

    /// <summary>Buttons of the main screen are left alone while a window lies over them.</summary>
    bool IsInReach(Button button) => button.ActiveInTree && button.FindUp<Window>() is var window
        && (Windows is not { IsHudOnTop: false } windows || window == windows.Top);

    void Press(Vector2 place, Vector2 step, float seconds)
    {
        game.Input.Pointer = place;
        game.Input.Down = true;
        for (float time = 0; time < seconds; time += Frame)
        {
            game.Input.Pointer += step;
            game.Frame(Frame);
        }
        game.Input.Down = false;
    }

    void Walk()
    {
        game.Input.Move = AnyVector() * 2;
        Play(1.5f);
        game.Input.Move = default;
    }

    void Play(float seconds)
    {
        for (float time = 0; time < seconds; time += Frame) game.Frame(Frame);
    }

    Vector2 AnyVector() => new(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f);

    /// <summary>Also beside the canvas, as in a wide window.</summary>
    Vector2 Anywhere() => (AnyVector() * new Vector2(1.4f, 1) + new Vector2(0.5f)) * Canvas.Whole;
}
