using System.Runtime.CompilerServices;

namespace Server;

/// <summary>Knows the player by his account with Play Games, or after SwitchToDeviceId by the id of this installation.</summary>
public sealed class GooglePlaySocialClient(
    IPlayGames platform, ByDeviceIdProvider device, BuildMode build, GameFolders folders, Scope application)
    : IIdProvider, IStart
{
    const string NoUserId = "0";

    /// <summary>A sign-in that was reported as cancelled may still succeed within so many seconds.</summary>
    const float GraceSeconds = 5;

    static readonly ConditionalWeakTable<IPlayGames, object> availability = [];

    (string Id, string NickName) user = ("", "");
    bool switchedToDevice;

    public bool Initialized => switchedToDevice || platform.IsAuthenticated && user.Id != "";

    /// <summary>The platform is asked once.</summary>
    public static bool IsAvailable(IPlayGames platform, BuildMode build, Log log) =>
        !build.IsDevelopment && availability.GetValue(platform, _ =>
    {
        int result = platform.Availability;
        log.Info($"GALogController Log IsPlayServicesAvailable value:{result}");
        return result;
    }) is 0;

    public void Start()
    {
        platform.DebugLogEnabled = build.IsDevelopment;
        platform.Activate();
    }

    public async Task<bool> Initialize()
    {
        var loop = application.Loop;
        var log = application.Loop.Log;
        platform.DebugLogEnabled = File.Exists(Path.Combine(folders.Player, "PlayGamesPlatformDebug.txt"));
        var status = await platform.Authenticate();
        if (status == SignInStatus.Success)
        {
            log.Info($"GP success {status}");
            return Adopt();
        }
        log.Error($"GP errror {status}");
        if (status != SignInStatus.Canceled) return false;
        double until = loop.GameTime + GraceSeconds;
        while (!platform.IsAuthenticated && loop.GameTime <= until) await application.NextFrame();
        if (!platform.IsAuthenticated) return false;
        log.Info("But auth success");
        return Adopt();
    }

    public (string Id, string NickName) GetIdAndNickName() => switchedToDevice ? device.GetIdAndNickName() : user;

    public Task<T> AsSomebodyNew<T>(Func<Task<T>> signIn) => switchedToDevice ? device.AsSomebodyNew(signIn) : signIn();

    public void SwitchToDeviceId() => switchedToDevice = true;

    /// <summary>Takes over the platform's account. False if the platform names nobody, even after a successful sign-in.</summary>
    bool Adopt()
    {
        if (platform.UserId is NoUserId or "") return false;
        user = (platform.UserId, platform.UserDisplayName);
        return true;
    }
}

/// <summary>The game cannot sign in with Game Center yet; there it plays without a server.</summary>
public sealed class GameCenterSocialClient : IIdProvider
{
    public static bool IsAvailable => false;
    public bool Initialized => false;

    public Task<bool> Initialize() => throw new NotImplementedException();
    public (string Id, string NickName) GetIdAndNickName() => ("", "");
}
