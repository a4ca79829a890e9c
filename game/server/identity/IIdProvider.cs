namespace Server;

/// <summary>Who plays.</summary>
public interface IIdProvider
{
    static bool IsSupported => true;

    /// <summary>Whether this way to identify the player works on this device.</summary>
    bool Supported => true;

    /// <summary>Whether the player's identity is known.</summary>
    bool Initialized { get; }

    /// <summary>True when the player is signed in.</summary>
    Task<bool> Initialize();

    /// <summary>The id is half of his login: it is never shown or logged. The name is for others to see.</summary>
    (string Id, string NickName) GetIdAndNickName();

    /// <summary>
    /// Signs in with a new id, when a server does not accept the proof of the present one,
    /// as after a host has got another name. An account of the platform keeps its id.
    /// </summary>
    Task<T> AsSomebodyNew<T>(Func<Task<T>> signIn) => signIn();

    /// <summary>From now on, the player is known by the id of this installation.</summary>
    void SwitchToDeviceId() => throw new NotImplementedException();
}

public static class IdProviderChoice
{
    /// <summary>The player has chosen to do without the platform's account.</summary>
    public const string NoPlatformKey = "NoGpChosen";

    public static IIdProvider Make(Scope application) => Make(application, OperatingSystem.IsAndroid(), OperatingSystem.IsIOS());

    public static IIdProvider Make(Scope application, bool onAndroid, bool onIos)
    {
        var device = application.Get<ByDeviceIdProvider>();
        var build = application.Get<BuildMode>();
        var folders = application.Get<GameFolders>();
        if (!onAndroid && !onIos || build.IsDevelopment) return device;
        if (File.Exists(Path.Combine(folders.Player, "DEVICE_AUTH.txt")) || application.Get<PreferencesProvider>().Exists(NoPlatformKey))
            return device;
        if (onIos) return new GameCenterSocialClient();
        var platform = application.Get<IPlayGames>();
        return GooglePlaySocialClient.IsAvailable(platform, build, application.Get<Log>())
            ? new GooglePlaySocialClient(platform, device, build, folders, application)
            : device;
    }
}
