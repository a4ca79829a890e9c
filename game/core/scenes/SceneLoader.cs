namespace Core;

/// <summary>
/// Every way from one scene to another: the loading screen fades in, the old scene ends, the game is saved, the new scene is built. All
/// scenes but StartScene lie within a battle run, which ends with the return from the battle: so the hub can fill in what is to be played,
/// and nothing of it is left over the next time. Scenes.Load alone would end the run, and the account with it.
/// </summary>
public sealed class SceneLoader(
    Scope account, Scenes scenes, SceneLoaderScreen screen, SavesManager saves, SceneBundles bundles, FrameRateReport frameRate,
    Lazy<IWayHome> wayHome) : IPausable
{
    Scope? run;

    /// <summary>
    /// From the first request until the new scene stands. Further requests in that time are dropped: the first decision counts.
    /// </summary>
    public bool IsLoading { get; private set; }

    /// <summary>The dock is shown, in any of its dressings.</summary>
    public bool IsMetaScene => scenes.Scene is IHomeScene;

    /// <summary>Another scene of the same run.</summary>
    public void LoadScene(Scene scene) => Load(scene, run, null, []);

    /// <summary>
    /// Ends the run. `prepare` fills in the new one before the scene is built, once the bundles of all `later` scenes are there.
    /// </summary>
    public void LoadSceneAfterBattle(Scene scene, Action<Scope>? prepare = null, IReadOnlyList<string>? later = null)
    {
        wayHome.Value.CheckForMetaTutorsComplete();
        Load(scene, null, prepare, later ?? []);
    }

    /// <summary>A player who leaves the tutorial for the hub is not sent into it again.</summary>
    public void LoadMeta()
    {
        wayHome.Value.SkipTutorial();
        LoadSceneAfterBattle(wayHome.Value.Home());
    }

    /// <summary>
    /// The way in from the start, and back from a battle: the hub, or the first level of the tutorial that is still to be won.
    /// </summary>
    public void LoadMetaOrTutor()
    {
        if (!wayHome.Value.TryLoadTutorial(this)) LoadSceneAfterBattle(wayHome.Value.Home());
    }

    /// <summary>Enters the first scene without the loading screen: from the title, or with nothing before it.</summary>
    public void Enter(Scene scene, Action<Scope>? prepare = null)
    {
        var battleRun = OpenRun();
        prepare?.Invoke(battleRun);
        scenes.Load(scene, battleRun);
    }

    /// <summary>`battleRun` null: in a new run.</summary>
    async void Load(Scene scene, Scope? battleRun, Action<Scope>? prepare, IReadOnlyList<string> later)
    {
        // The title's picture stays until the scene stands: a loading screen would only cost time.
        if (scenes.Scene is null or StartScene && !bundles.Holds(scene))
        {
            Enter(scene, prepare);
            return;
        }
        if (IsLoading) return;
        IsLoading = true;
        try
        {
            frameRate.TrackSceneFps();
            scenes.Scope.TryGet<PauseManager>()?.Pause(this, true);
            await screen.Cover();
            battleRun ??= OpenRun();
            await Switch(new LoadingScene(), battleRun, progress: 0.3f);
            bool hasBundles = await bundles.Prepare(scene, later);
            if (hasBundles) prepare?.Invoke(battleRun);
            _ = saves.Save(sendToServer: true);
            if (!hasBundles || !await Switch(scene, battleRun, progress: 0.7f) && scene is not IHomeScene)
                await Switch(wayHome.Value.Home(), OpenRun(), progress: 0.7f);
            if (!hasBundles) bundles.TellFailure(scenes.Scope);
        }
        finally
        {
            IsLoading = false;
            screen.Uncover();
        }
    }

    /// <summary>False when the scene could not be built; the log says why.</summary>
    async ValueTask<bool> Switch(Scene scene, Scope battleRun, float progress)
    {
        bool isBuilt = false;
        using var listening = account.Loop.Events.Listen<SceneLoaded>(_ => isBuilt = true);
        screen.SetProgress(progress);
        scenes.Load(scene, battleRun);
        await account.EndOfFrame();
        await account.NextFrame();
        return isBuilt;
    }

    Scope OpenRun() =>
        run = account.Open("battle run", services => { foreach (var installer in Subsystems.All) installer.BattleRun(services); });
}

/// <summary>
/// The empty scene behind the loading screen, so that the old scene is gone before the game is saved and the next one is built.
/// </summary>
sealed class LoadingScene : Scene
{
    protected override void Install(ServiceList services) => services.Add<UiWindowsManager>();
    protected override void Build(Node root) { }
}
