/*
 * Builds a playable stage from its SceneData: the level with its objects and fence, then the hero,
 * the light, the ground's goal and the camera. Install puts the SceneData into the scope by scene
 * name, and Build takes it and the services from there. The order in Build matters, since Level
 * chooses its data from the run while it is constructed, and the ground needs the finished hero.
 */
namespace Levels;

/// <summary>One stage of a run, built from the SceneData of that name. The run may replace the level data that is played there.</summary>
public class BattleScene(string sceneName = BattleScene.Yard) : GameScene
{
    /// <summary>A place to try things out.</summary>
    public const string Yard = "Yard_Scene";

    /// <summary>The camera looks at the ground this far ahead of the hero.</summary>
    static readonly Vector3 ahead = new(0, 0, -5.4f);

    public string SceneName => sceneName;

    public override string ToString() => sceneName;

    protected override void Install(ServiceList services) =>
        base.Install(services.Add(scope => scope.Get<DefinitionsProvider>().Get<SceneData>(sceneName)));

    protected override void InstallFrom(Installer installer, ServiceList services) => installer.Battle(services);

    protected override int ChooseSeed(Scope scope) => scope.Get<Cheats.ReplayManager>().BeginBattle(base.ChooseSeed(scope));

    protected override void Build(Node root)
    {
        var scope = root.Scope;
        var data = root.Scope.Get<SceneData>();
        // Comes before the Level is fetched, because Level reads run.CurrentLevelData in its
        // initialisers and does not look again.
        scope.Get<BattleRunData>().EnterScene(sceneName, scope.Get<DefinitionsProvider>());
        var level = root.Add(scope.Get<Level>());
        data.Build(level);
        AddBoundaryWalls(level, data.bounds);

        var hero = scope.Get<Player>();
        hero.Position = OnGround(data.heroStart);
        hero.Heading = 180;
        root.Add(hero);
        if (hero.MainWeapon?.Owner == null) throw new InvalidOperationException("the hero could not be made");      // the loader leads home
        if (data.dark) root.Add(new Body { Name = "hero's light" }).Add(new HeroLight(hero));
        var ground = scope.Get<Ground>();
        ground.Goal = hero;
        ground.GoalRadius = hero.Size;
        var rig = root.Add(new CameraRig(StageLooks.All[data.look]) { Ahead = ahead });
        rig.Limits = (OnGround(data.cameraLimits.from), OnGround(data.cameraLimits.to));
        rig.Add(new CameraMover());
        rig.Add(new CameraShake());
        rig.Add(new CameraLens());
    }

    /// <summary>
    /// The plan's Y becomes the depth Z, and the height is 0: (3, 7) turns into (3, 0, 7).
    /// </summary>
    static Vector3 OnGround(Vector2 place) => new(place.X, 0, place.Y);

    internal static void AddBoundaryWalls(Level level, Area bounds)
    {
        // Each wall's centre lies half a thickness outside the bounds, so its inner face is flush
        // with the edge. For bounds 10 wide the side walls stand at 0.5 * (10 + 2) = 6 from the
        // middle, and their inner faces at 5. They are also longer by two thicknesses, which
        // closes the corners.
        const float Thick = 2;
        var middle = OnGround(bounds.from + bounds.to) / 2;
        var size = bounds.to - bounds.from;
        var fence = level.Add(new Body { Name = "fence", Position = middle });
        foreach (float side in new[] { -0.5f, 0.5f })
        {
            fence.Add(new Collider(Solid.Box(Thick, 4, size.Y + Thick * 2).Standing().At(side * (size.X + Thick), 0, 0), Layers.Default));
            fence.Add(new Collider(Solid.Box(size.X, 4, Thick).Standing().At(0, 0, side * (size.Y + Thick)), Layers.Default));
        }
    }
}
