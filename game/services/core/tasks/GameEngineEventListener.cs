using System.Collections.Concurrent;

namespace Services;

public interface IGameEngineUpdater
{
    event Action OnUpdate;
}

/// <summary>
/// The same tick for a developer's tool that has no scene, and calls Invoke itself. A change of subscribers counts from the next.
/// </summary>
public sealed class EditorEngineUpdater(BuildMode build, Log log) : IGameEngineUpdater
{
    readonly List<Action> actions = [];

    public event Action OnUpdate
    {
        add => Actions.Add(value);
        remove => Actions.Remove(value);
    }

    List<Action> Actions => build.IsDevelopment ? actions : throw new InvalidOperationException("it needs --dev");

    public void Invoke()
    {
        foreach (var action in actions.ToArray()) action.SafeInvoke(log);
    }
}

/// <summary>Frames and pauses for services, which are in no scope's list themselves; and their way back from other threads.</summary>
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
