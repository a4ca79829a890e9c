using Engine.Files;
using Meta.Settings;
using Server;
using Services;

namespace Core;

/// <summary>The first scene. It lies outside of any account: nothing here can load a state.</summary>
public sealed class StartScene : Scene
{
    protected override void Install(ServiceList services) => services.Add<UiWindowsManager>().Add<PauseManager>().Add<LoadSavedSceneStarter>();
    protected override void Build(Node root) => root.Scope.Get<UiWindowsManager>().Show<TitleScreen>();
}

sealed class TitleScreen : Window
{
    public TitleScreen() => this.With(new TitlePicture(), new AppVersionText().At(BottomRight, 24, 20));
    protected override Layer Layer => Layer.Hud;
}

/// <summary>From a cold start to the first scene that is played: services, sign-in, the terms, and only then the player's account.</summary>
sealed class LoadSavedSceneStarter(
    AppRoot root, UiWindowsManager windows, ServicesManager services, IIdProvider identity, PreferencesProvider preferences,
    IAnalyticsProvider analytics, IGameSettingsProvider settings, Log log) : IStart
{
    const string TermsKey = "PrivacyPolicyAccept", BanKey = "IsBannedKey";

    public async void Start()
    {
        await services.Scope.NextFrame();       // the first picture does not wait for them
        await services.InitializeServices();
        await identity.Initialize();
        if (preferences.Read(BanKey, false))
        {
            windows.Show<BanWindow>();
            return;
        }
        if (!preferences.Exists(TermsKey))
        {
            await windows.Show<LicenseAgreementWindow>().AwaitPlayClick();
            analytics.TrackEvent("PlayButton");
            preferences.Write(TermsKey, 1);
            preferences.Save();
        }
        Continue();
    }

    void Continue()
    {
        try
        {
            var loader = root.OpenAccount().Get<SceneLoader>();
            analytics.TrackEvent("StartGame", ("RAM", Machine.MemoryMegabytes), ("Quality", settings.IsHighEndDevice));
            loader.LoadMetaOrTutor();
        }
        catch (Exception e)
        {
            log.Error(this, e);
            windows.Show<ErrorWindow>(w => w.SetFatal(e));
        }
    }
}
