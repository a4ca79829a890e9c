namespace Core;

/// <summary>Whoever makes the world stand still.</summary>
public interface IPausable;

/// <summary>Stops the world for as long as any IPausable asks for it, and while the game is put aside.</summary>
public sealed class PauseManager(MainLoop loop, Scope scope) : IPausable, IStart, IDisposable
{
    readonly HashSet<IPausable> pausers = [];

    void IStart.Start()
    {
        scope.Listen<GameAside>(e => Pause(this, e.Aside));
        if (loop.IsAside) Pause(this, true);        // it was put aside while the loading screen was shown
    }

    public bool IsPause => loop.TimeScale == 0;

    /// <summary>The speed of this scene's world while nobody pauses it. Only testers change it.</summary>
    public float Speed
    {
        get;
        set
        {
            field = value;
            Apply();
        }
    } = 1;

    public void Pause(IPausable who, bool isPause)
    {
        if (isPause) pausers.Add(who); else pausers.Remove(who);
        Apply();
    }

    public void Dispose() => loop.TimeScale = 1;

    void Apply() => loop.TimeScale = pausers.Count > 0 ? 0 : Speed;
}
