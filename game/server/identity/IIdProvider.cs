namespace Server;

/// <summary>Who plays.</summary>
public interface IIdProvider
{
    static bool IsSupported => true;

    /// <summary>It can tell that on this device.</summary>
    bool Supported => true;

    /// <summary>It has an identity to give.</summary>
    bool Initialized { get; }

    /// <summary>True when he is signed in.</summary>
    Task<bool> Initialize();

    /// <summary>The id is half of his login: it is never shown or logged. The name is for others to see.</summary>
    (string Id, string NickName) GetIdAndNickName();

    /// <summary>
    /// For when a server knows his id with another proof, as a host does that had another name then: he is somebody new there, if it takes
    /// him. An account of the platform stays who it is.
    /// </summary>
    Task<T> AsSomebodyNew<T>(Func<Task<T>> signIn) => signIn();

    /// <summary>From now on he is whoever has this machine.</summary>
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
