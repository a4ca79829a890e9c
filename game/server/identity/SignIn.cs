/*
 * Settles who plays and remembers him for the next start. Run asks the identity provider, falls
 * back on Android to the installation's id once a window has been closed, and stores the id only
 * if that succeeded.
 */
namespace Server;

/// <summary>Finds out who plays, before the server is told.</summary>
sealed class SignIn(
    IIdProvider identity, IPlayGames platform, BuildMode build,
    PreferencesProvider preferences, UiWindowsManager windows, IAnalyticsProvider analytics,
    Log log)
{
    const string LastIdKey = "LastUsedId";

    public void ReportPlatform()
    {
        if (OperatingSystem.IsAndroid())
            analytics.TrackEvent("GpStatus", ("Supported", GooglePlaySocialClient.IsAvailable(platform, build, log)));
    }

    public async Task<bool> Run()
    {
        bool signedIn = await identity.Initialize();
        // True when the installation's id is in use though the player never agreed to it, so on
        // Android he sees the window even after a successful Initialize.
        bool unasked = identity is ByDeviceIdProvider && !preferences.Read(IdProviderChoice.NoPlatformKey, false);
        if (OperatingSystem.IsAndroid() && (!signedIn || unasked)) signedIn = await FallBackToDevice();
        analytics.TrackEvent("GP_Auth", ("result", signedIn));
        if (signedIn) Remember();
        return signedIn;
    }

    async Task<bool> FallBackToDevice()
    {
        await windows.Show<NoGpServicesWindow>().DisplayTask;
        // Makes IdProviderChoice pick the installation's id from the next start on. Returning true
        // leads Run to Remember, whose Save covers this entry too.
        preferences.Write(IdProviderChoice.NoPlatformKey, true);
        identity.SwitchToDeviceId();
        return true;
    }

    /// <summary>Another player than last time keeps the local saves, and gets a choice if the server has some of his.</summary>
    void Remember()
    {
        var (id, nickName) = identity.GetIdAndNickName();
        // Without a stored id the default equals the present one, so a first start does not count
        // as a change of player.
        log.Info(preferences.Read(LastIdKey, id) == id
            ? $"Signed in as {nickName}" : $"Signed in as {nickName}, who did not play here last");
        preferences.Write(LastIdKey, id);
        preferences.Save();
    }
}
