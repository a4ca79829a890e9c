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

    public void Pause(IPausable who, bool isPause)
    {
        if (isPause) pausers.Add(who); else pausers.Remove(who);
        loop.TimeScale = pausers.Count > 0 ? 0 : 1;
    }

    public void Dispose() => loop.TimeScale = 1;
}
