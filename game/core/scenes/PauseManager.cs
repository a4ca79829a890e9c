namespace Core;

/// <summary>Whoever makes the world stand still.</summary>
public interface IPausable;

/// <summary>The world stands still for as long as anybody wants it to. While the player does something else, it does.</summary>
public sealed class PauseManager(MainLoop loop, Scope scope) : IPausable, IStart, IDisposable
{
    readonly HashSet<IPausable> pausers = [];

    void IStart.Start()
    {
        scope.Listen<GameAside>(e => Pause(this, e.Aside));
        if (loop.IsAside) Pause(this, true);        // since the loading screen
    }

    public bool IsPause => loop.TimeScale == 0;

    /// <summary>How fast the world of this scene goes while nobody holds it. Only testers change it.</summary>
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
