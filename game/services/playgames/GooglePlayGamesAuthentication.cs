/*
 * Gives the game its player's identity by way of the Play Games client. Inject must come before
 * Initialize, which waits for GooglePlayGamesService to try activating the client and then picks
 * the api that Connect asks. GetUserData and IsAuthorized read the client directly, while Connect
 * turns to the api only if the interactivity allows it and no account is signed in yet. Disconnect
 * clears what was remembered and raises the event.
 */
namespace Services;

/// <summary>Signs in with the player's platform account, and prompts him no more than the caller allows.</summary>
public sealed class GooglePlayGamesAuthentication : IAuthenticationBehaviour
{
    const string Prefix = "[GooglePlayGamesAuthentication]";

    [Inject] readonly IPlayGames client = null!;
    [Inject] readonly Scope application = null!;

    GooglePlayGamesService? googlePlayService;
    IGooglePlayAuthenticationApi? api;

    /// <summary>How the one prompt of CanPromptOnce went.</summary>
    bool? isConnected;

    public event Action<Callback?>? OnChangeAuthenticationState;

    /// <summary>For a build without the platform.</summary>
    public bool useSubstitute { get; init; }

    public ServiceState State => ServiceState.Null;
    public bool IsAuthorized => client is { HasInstance: true, IsAuthenticated: true };

    public void Inject(ServicesManager manager) => googlePlayService = manager.GetService<GooglePlayGamesService>();

    public async Task<bool> Initialize()
    {
        await (googlePlayService ?? throw new MissingDependencyException(nameof(GooglePlayGamesService))).Connect();
        api = useSubstitute
            ? new GooglePlayGamesAuthenticationEditor(application)
            : new GooglePlayGamesAuthenticationRuntime(client, application.Loop.Log);
        return true;
    }

    public Task<Callback<UserData>> GetUserData() => (IsAuthorized
        ? Callback.Success.With(new UserData(client.UserId, client.UserDisplayName))
        : Callback<UserData>.Failed("No authenticated account")).AsTask();

    public async Task<Callback<bool>> Connect(SignInInteractivity interactivity)
    {
        if (interactivity == SignInInteractivity.NoPrompt || IsAuthorized) return Callback.Success.With(IsAuthorized);
        bool once = interactivity == SignInInteractivity.CanPromptOnce;
        // A refusal is remembered too: after one cancelled prompt, the next CanPromptOnce gets
        // false here without asking. Other levels neither read nor write isConnected.
        if (once && isConnected is { } earlier) return Callback.Success.With(earlier);
        var status = api == null ? SignInStatus.InternalError : await api.Authenticate();
        if (once) isConnected = status == SignInStatus.Success;
        // Cancelling is an answer and not an error, so it returns a successful callback that holds
        // false. InternalError, which also stands for a Connect before Initialize, returns a
        // failed one.
        return status switch
        {
            SignInStatus.Success or SignInStatus.Canceled => Callback.Success.With(status == SignInStatus.Success),
            SignInStatus.InternalError => Callback.Failed.With($"{Prefix} {nameof(Connect)} {status}", false),
            _ => throw new ArgumentOutOfRangeException(nameof(interactivity), status, nameof(status)),
        };
    }

    /// <summary>Forgets how the prompts went. The platform has no signing out.</summary>
    public void Disconnect()
    {
        // Without an instance, the remembered answer stays and no event is raised.
        if (!client.HasInstance) return;
        api?.Reset();
        isConnected = null;
        OnChangeAuthenticationState?.Invoke(null);
    }
}
