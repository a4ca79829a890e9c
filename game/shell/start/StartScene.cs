namespace Core;

/// <summary>The first scene. It lies outside of any account, so its services can't load a state.</summary>
public sealed class StartScene : Scene
{
    protected override void Install(ServiceList services) => services
        .Add<UiWindowsManager>()
        .Add<PauseManager>()
        .Add<SignIn>()
        .Add<ServerConnection>()
        .Add<LoadSavedSceneStarter>();

    protected override void Build(Node root) => root.Scope.Get<UiWindowsManager>().Show<TitleScreen>();
}

sealed class TitleScreen : Window
{
    public TitleScreen() => this.With(new TitlePicture(), new AppVersionText().At(BottomRight, 24, 20));
    protected override Layer Layer => Layer.Hud;
}

/// <summary>
/// From a cold start to the first scene that is played: services, server and terms first, and only then the player's account.
/// </summary>
sealed class LoadSavedSceneStarter(
    AppRoot root, UiWindowsManager windows, ServicesManager services, ServerLink link, ServerConnection connection, SavesManager saves,
    IAnalyticsProvider analytics, IGameSettingsProvider settings, Log log) : IStart
{
    /// <summary>The game's window appears only with its second picture, which no work here may delay.</summary>
    const int HiddenFrames = 2;

    public async void Start()
    {
        for (int i = 0; i < HiddenFrames; i++) await services.Scope.NextFrame();
        bool acceptsNow = !link.TermsAccepted;
        if (acceptsNow && link.Host != null) await AskTerms();      // before anything is sent there
        await services.InitializeStartupServices(timeoutSec: 0);       // advertisements go on in the background
        if (services.GetService<CheckVersionService>() is { IsTooOld: true })
        {
            await windows.ShowInfo("version_too_old").DisplayTask;
            services.Scope.Get<Machine>().End();
            return;
        }
        await connection.Run();
        if (connection.IsBanned)
        {
            saves.disableSave = true;
            windows.Show<BanWindow>();
            return;
        }
        if (!link.TermsAccepted) await AskTerms();
        if (acceptsNow) analytics.TrackEvent("PlayButton");
        Continue();
    }

    async Task AskTerms()
    {
        await windows.Show<LicenseAgreementWindow>(w => w.SetParameters(link.Host)).AwaitPlayClick();
        link.AcceptTerms();
    }

    void Continue()
    {
        try
        {
            var loader = root.OpenAccount().Get<SceneLoader>();
            analytics.TrackEvent("StartGame", ("RAM", Machine.MemoryMegabytes), ("Quality", settings.IsHighEndDevice));
            loader.LoadMetaOrTutor();
            if (link.Host != null) _ = saves.Save(sendToServer: true);      // so that the host, too, has the save that was chosen
        }
        catch (Exception e)
        {
            log.Error(this, e);
            windows.Show<ErrorWindow>(w => w.SetFatal(e));
        }
    }
}
