/*
 * Puts the dock together as a scene. Install registers the services that live with it, among them
 * the scene data picked by name; Build then takes them from the root's scope and adds the level,
 * the hero, the camera rig and the HUD in turn. What happens afterwards is left to the added
 * components and to ticking services such as DockGuide and DockWalk.
 */
namespace UI.Hub;

/// <summary>Lantern Dock, the place between battles. `sceneName`: the dressing that it wears.</summary>
public class HubScene(string sceneName = HubScene.Everyday) : GameScene, IHomeScene
{
    /// <summary>
    /// Looked up among the SceneData definitions, so it must match the name of one.
    /// </summary>
    public const string Everyday = "LevelMeta1Default";

    protected override void Install(ServiceList services) => base.Install(services
        .Add(scope => scope.Get<DefinitionsProvider>().Get<SceneData>(sceneName))
        .Add<Level>()
        .Add<ScenarioResolver>()
        .Add<PlayerFinder>()
        .Add<InputProvider>()
        .Add<Player>()
        .Add<UnitMarks>()
        .Add<BoosterEffectsApplier>()
        .Add<Battlefield>()
        .Add<DockGuide>()
        .Add<DockWalk>());

    protected override void InstallFrom(Installer installer, ServiceList services) => installer.Hub(services);

    protected override void Build(Node root)
    {
        var scope = root.Scope;
        var data = root.Scope.Get<SceneData>();
        var windows = root.Scope.Get<UiWindowsManager>();
        var level = root.Add(scope.Get<Level>());
        data.Build(level);
        BattleScene.AddBoundaryWalls(level, data.bounds);
        level.Add(new IronBell { Position = new(-5, 0, -9.2f), Heading = 14, Scale = new(1.2f) });
        level.Add(new DockStations());

        var hero = root.Add(scope.Get<Player>());
        hero.Heading = 0;
        scope.Get<Ground>().Goal = hero;
        // The hero must carry both the health bar and the range visualizer, or building the dock
        // throws here.
        hero.Get<LocationHealthBar>()!.Enabled = false;
        hero.Find<RangeVisualizer>()!.Active = false;
        // Stops her while a window is open, since the dock itself keeps running.
        hero.Add(new DockHero());
        // Here the lamp is for the mood alone, and lighting every pixel is too dear for a slow machine.
        if (data.dark && scope.Get<IGameSettingsProvider>().Quality != GraphicQuality.Low)
            root.Add(new Body { Name = "hero's light" }).Add(new HeroLight(hero));

        var config = scope.Get<DockConfig>();
        var rig = root.Add(new CameraRig(StageLooks.All[data.look], config.cameraDistance, config.cameraPitch))
            .Shine(new(-0.5f, 0.9f, 0.8f));
        // Ahead is toward negative Z, where the backdrop lies, so a positive setting shows more of
        // what is in front of her.
        rig.Ahead = new(0, 0, -config.cameraAhead);
        // The limits are flat pairs whose Y is the world's Z.
        rig.Limits = (new(data.cameraLimits.from.X, 0, data.cameraLimits.from.Y), new(data.cameraLimits.to.X, 0, data.cameraLimits.to.Y));
        rig.Sun.Range = 34;
        rig.Add(new CameraMover());

        var prompts = windows.Show<PromptsContainer>();
        // The joystick shares the container of the signs and pointers, and goes to the back so
        // that it doesn't cover them. ResourcesHud has to be shown by now, because DockPointers
        // reads its joystick without a null check.
        prompts.Add(windows.Show<ResourcesHud>().Joystick).ToBack();
        windows.Show<GuideWindow>();
        scope.Get<AudioPlayer>().Music = data.levelMusic;
    }
}
