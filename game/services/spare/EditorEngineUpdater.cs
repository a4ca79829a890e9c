namespace Services;

/// <summary>
/// The ticks of GameEngineEventListener for a tool without a scene, which calls Invoke itself. Subscribers may change during a call.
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
