namespace Platform;

public enum SignInStatus { Success, InternalError, Canceled }

/// <summary>The player's account with the platform. Achievements, saved games and statistics answer only while he is signed in.</summary>
public interface IPlayGames
{
    /// <summary>0 when the platform can be had on this device.</summary>
    int Availability { get; }

    /// <summary>True once it was activated.</summary>
    bool HasInstance { get; }

    bool DebugLogEnabled { get; set; }
    bool IsAuthenticated { get; }
    string UserId { get; }
    string UserDisplayName { get; }

    void Activate();

    /// <summary>Without asking the player.</summary>
    Task<SignInStatus> Authenticate();
    Task<SignInStatus> ManuallyAuthenticate();
}

/// <summary>
/// Signs in whoever sits at this machine, as soon as it is activated. The id names nobody, and is never the game's identity.
/// </summary>
sealed class LocalPlayGames(DummyDelays delays) : IPlayGames
{
    public int Availability => 0;
    public bool HasInstance { get; private set; }
    public bool DebugLogEnabled { get; set; }
    public bool IsAuthenticated => HasInstance;
    public string UserId => IsAuthenticated ? "local" : "0";
    public string UserDisplayName => IsAuthenticated ? "Player" : "";

    public void Activate() => HasInstance = true;
    public Task<SignInStatus> ManuallyAuthenticate() => Authenticate();

    public async Task<SignInStatus> Authenticate()
    {
        await delays.Network();
        return HasInstance ? SignInStatus.Success : SignInStatus.InternalError;
    }
}

/// <summary>Finds out whether the platform's servers can be reached. Both probes end when they are cancelled.</summary>
public interface INetworkProbe
{
    bool IsReachable { get; }

    /// <summary>Milliseconds there and back; negative without a reply.</summary>
    Task<int> Ping(string address, System.Threading.CancellationToken cancel);
    Task<bool> Request(string url, System.Threading.CancellationToken cancel);
}

/// <summary>The local platform lies on this machine, so it is always in reach and nothing is sent.</summary>
sealed class LocalNetworkProbe : INetworkProbe
{
    public bool IsReachable => true;

    public Task<int> Ping(string address, System.Threading.CancellationToken cancel) => Task.FromResult(0);
    public Task<bool> Request(string url, System.Threading.CancellationToken cancel) => Task.FromResult(true);
}
