namespace Services;

public abstract class AbstractService : IService
{
    static readonly Task<bool> cachedInitializeResult = Task.FromResult(true);

    /// <summary>The application's scope: what waits in it ends with the game.</summary>
    [Inject] protected readonly Scope Scope = null!;
    [Inject] protected readonly Log Log = null!;

    public event Action<ServiceState> OnChangeState = delegate { };

    public abstract bool IsNecessary { get; }

    /// <summary>Raises OnChangeState at each assignment, also of the same value.</summary>
    public ServiceState State
    {
        get;
        protected internal set
        {
            field = value;
            OnChangeState(value);
        }
    }

    public virtual void Inject(ServicesManager manager) { }
    public virtual Task<bool> Initialize() => cachedInitializeResult;

    public virtual bool IsEnoughSettings(ServiceSettings settings, List<Exception>? exceptions = null)
    {
        exceptions?.Clear();
        return IsEnoughSettingsHandler(settings, exceptions ?? []);
    }

    protected virtual bool IsEnoughSettingsHandler(ServiceSettings settings, List<Exception> exceptions) => true;

    /// <summary>The last step of Initialize.</summary>
    protected bool EndInitialization(bool success)
    {
        State = success ? ServiceState.Success : ServiceState.Failed;
        return success;
    }
}

/// <summary>Does nothing but tell that its turn has come.</summary>
public class FinallyInitializedService : AbstractService
{
    public event Action? OnInitialize;

    public override bool IsNecessary => true;

    public override async Task<bool> Initialize()
    {
        OnInitialize?.Invoke();
        return await Task.FromResult(EndInitialization(true));
    }
}

public sealed class MissingDependencyException(string name)
    : Exception($"Implementation is disabled: required dependency '{name}' is not installed");
