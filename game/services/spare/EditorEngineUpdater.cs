namespace Services;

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
