/*
 * Puts one optional sign-in behaviour behind a service, so that callers need not ask whether there
 * is one. Without it IsAuthorized is false, the asynchronous calls give a failed Callback with
 * NoBehaviourError, and Disconnect and DeclinePrompt do nothing. The behaviour is set at
 * construction only; Inject then hands it the manager, and Initialize makes its result the
 * service's own.
 */
namespace Services;

public enum SignInInteractivity { NoPrompt, CanPromptAlways, CanPromptOnce }

public readonly record struct UserData(string Id, string Name, bool IsGuest = false);

public interface IAuthenticationBehaviour
{
    ServiceState State { get; }
    bool IsAuthorized { get; }

    /// <summary>Null: the player is signed out.</summary>
    event Action<Callback?>? OnChangeAuthenticationState;

    void Inject(ServicesManager manager);
    Task<bool> Initialize();
    Task<Callback<UserData>> GetUserData();

    /// <summary>A player who declines is no failure: the data says whether he is signed in afterwards.</summary>
    Task<Callback<bool>> Connect(SignInInteractivity interactivity);
    void Disconnect();
}

/// <summary>
/// Optional for a behaviour: AuthenticationService finds it by a cast.
/// </summary>
public interface IPromptDeclinable
{
    void DeclinePromptForSession();
}

/// <summary>Signing in with the platform. That is not the player's identity with the game's server.</summary>
public sealed class AuthenticationService : AbstractService
{
    public const string NoBehaviourError = "Authentication behaviour is not available.";

    public IAuthenticationBehaviour? behaviour { get; init; }

    /// <summary>
    /// Handlers go straight to the behaviour's event. Without a behaviour a handler is not
    /// remembered anywhere.
    /// </summary>
    public event Action<Callback?> OnChangeAuthenticationState
    {
        add => behaviour?.OnChangeAuthenticationState += value;
        remove => behaviour?.OnChangeAuthenticationState -= value;
    }

    public override bool IsNecessary => false;
    public bool IsAuthorized => behaviour?.IsAuthorized ?? false;

    public override void Inject(ServicesManager manager) => manager.Prepare(behaviour)?.Inject(manager);

    public override async Task<bool> Initialize()
    {
        if (behaviour == null) Log.Error($"[AuthenticationService] {NoBehaviourError}");
        // The && skips the call when there is no behaviour, and the service then ends its
        // initialization with false.
        return EndInitialization(behaviour != null && await behaviour.Initialize());
    }

    /// <summary>
    /// The ?? stands in for the missing task, not for a failed result, so callers can await without
    /// a null check.
    /// </summary>
    public Task<Callback<UserData>> GetUserData() => behaviour?.GetUserData() ?? Callback<UserData>.Failed(NoBehaviourError).AsTask();

    public Task<Callback<bool>> ConnectAsync(SignInInteractivity interactivity) =>
        behaviour?.Connect(interactivity) ?? Callback<bool>.Failed(NoBehaviourError).AsTask();

    /// <summary>
    /// For callers that do not await. The callback may be null, and the sign-in runs all the same.
    /// </summary>
    public void Connect(SignInInteractivity interactivity, Action<Callback>? callback) =>
        ConnectAsync(interactivity).Then(result => callback?.Invoke(result));

    /// <summary>
    /// The cast gives null both for a missing behaviour and for one that cannot decline prompts,
    /// and then nothing happens.
    /// </summary>
    public void DeclinePrompt() => (behaviour as IPromptDeclinable)?.DeclinePromptForSession();
    public void Disconnect() => behaviour?.Disconnect();
}
