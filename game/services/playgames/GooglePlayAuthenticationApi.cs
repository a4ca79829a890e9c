/*
 * Signs the player in to Google Play Games, one step for each call of Authenticate. The runtime
 * class first uses the sdk's automatic sign-in and on later calls the manual one, and it remembers
 * until Reset the results that end the asking. The editor class offers the same interface without
 * an sdk.
 */
namespace Services;

public interface IGooglePlayAuthenticationApi
{
    bool IsAuthenticated { get; }

    string GetUserId();
    string GetUserDisplayName();
    Task<SignInStatus> Authenticate();
    void Reset();
}

/// <summary>First without asking, then at most twice with the platform's screen. A player who has cancelled is not asked again.</summary>
public sealed class GooglePlayGamesAuthenticationRuntime(IPlayGames sdk, Log log) : IGooglePlayAuthenticationApi
{
    const string Prefix = "[GooglePlayGamesAuthenticationRuntime]";
    const int MaxManualAttempts = 2;

    readonly Gate gate = new();
    /// <summary>
    /// Null until the automatic step has been answered; after that, only an sdk that is already
    /// signed in keeps a call from the manual steps.
    /// </summary>
    bool? isAuthenticated;
    int manualAttempts;
    SignInStatus? lastManualResult;

    public bool IsAuthenticated => sdk.IsAuthenticated;

    public string GetUserId() => sdk.UserId;
    public string GetUserDisplayName() => sdk.UserDisplayName;
    public Task<SignInStatus> Authenticate() => gate.Pass(TakeNextStep);

    public void Reset()
    {
        // Does not sign out of the sdk. It only forgets the earlier answers, so the next call
        // starts with the automatic step.
        isAuthenticated = null;
        lastManualResult = null;
        manualAttempts = 0;
    }

    async Task<SignInStatus> TakeNextStep()
    {
        if (sdk.IsAuthenticated || isAuthenticated == null)
        {
            var automatic = sdk.IsAuthenticated ? SignInStatus.Success : await Ask(nameof(sdk.Authenticate), sdk.Authenticate);
            isAuthenticated = automatic == SignInStatus.Success;
            return automatic;
        }
        if (lastManualResult is { } remembered) return remembered;
        if (manualAttempts >= MaxManualAttempts) return SignInStatus.Canceled;
        // Counted before the wait, so an attempt that throws is used up too.
        manualAttempts++;
        var status = await Ask(nameof(sdk.ManuallyAuthenticate), sdk.ManuallyAuthenticate);
        // A cancel ends the asking at once, an InternalError only on the second attempt. After a
        // failed automatic step and two InternalErrors, a fourth call returns InternalError
        // without a screen. Other statuses are not kept, and once both attempts are spent the
        // answer is Canceled.
        if (status == SignInStatus.Canceled || status == SignInStatus.InternalError && manualAttempts == MaxManualAttempts)
            lastManualResult = status;
        return status;
    }

    async Task<SignInStatus> Ask(string step, Func<Task<SignInStatus>> signIn)
    {
        log.Info($"{Prefix} {step}");
        var status = await signIn();
        log.Info($"{Prefix} {step} status {status}");
        return status;
    }
}

/// <summary>Takes a second and always succeeds. Its names are this computer's and its user's: they must never be sent anywhere.</summary>
[DummyAPI]
public sealed class GooglePlayGamesAuthenticationEditor(Owner owner) : IGooglePlayAuthenticationApi
{
    public bool IsAuthenticated { get; private set; }

    public string GetUserId() => Environment.MachineName;
    public string GetUserDisplayName() => Environment.UserName;
    public void Reset() => IsAuthenticated = false;

    public async Task<SignInStatus> Authenticate()
    {
        await owner.Delay(1000);
        IsAuthenticated = true;
        return SignInStatus.Success;
    }
}
