using System.Collections.Concurrent;

namespace Services;

public interface IGameEngineUpdater
{
    event Action OnUpdate;
}

/// <summary>Tells services of frames and pauses, as no scope ticks them. Brings actions from other threads to the game's.</summary>
public sealed class GameEngineEventListener : IGameEngineUpdater, ITick
{
    readonly int mainThreadId = Environment.CurrentManagedThreadId;
    readonly ConcurrentQueue<Action> singleActionQueue = new();
    readonly Log log;

    public GameEngineEventListener(Scope application, Log log)
    {
        this.log = log;
        application.Listen<GameAside>(e => OnPause.SafeInvoke(log, e.Aside));
    }

    /// <summary>True when the game is put aside, false when the player comes back.</summary>
    public event Action<bool>? OnPause;
    public event Action? OnUpdate;

    /// <summary>At once on the game's thread; from another one, in the next frame.</summary>
    public void SingleOnUpdate(Action action)
    {
        if (Environment.CurrentManagedThreadId == mainThreadId) action();
        else SingleOnNextUpdate(action);
    }

    public void SingleOnNextUpdate(Action action) => singleActionQueue.Enqueue(action);

    void ITick.Tick(float dt)
    {
        OnUpdate.SafeInvoke(log);
        while (singleActionQueue.TryDequeue(out var action)) action.SafeInvoke(log);
    }
}
