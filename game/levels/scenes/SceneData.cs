namespace Levels;

/// <summary>
/// A place where stages are played. Its id is the scene name that episodes use. The camera looks along -z: ahead is the smaller z.
/// </summary>
public sealed class SceneData : Definition, Core.Bundles.ISceneDefinition
{
    /// <summary>Played where the episode names no other level data.</summary>
    public required BaseLevelData levelData;
    [Names(Asset.Song)] public string levelMusic = "BattleMusic_Loop";
    public float playerSpeedMultiplier = 1;

    /// <summary>The name of one of the stage looks: light, air and colour.</summary>
    public string look = "day";
    /// <summary>The hero carries a light.</summary>
    public bool dark;

    /// <summary>Places on the ground are [x, z].</summary>
    public Vector2 heroStart;
    /// <summary>The corners of the ground on which one can walk; invisible walls stand around it.</summary>
    public required Area bounds;
    /// <summary>The corners of the ground that the camera may look at.</summary>
    public required Area cameraLimits;

    public Placement[] objects = [];

    protected override void Check(Action<string> fault)
    {
        if (!StageLooks.All.ContainsKey(look)) fault($"there is no look \"{look}\"");
        if (!bounds.Contains(heroStart)) fault("the hero starts outside the bounds");
        foreach (var placement in objects) placement.Check(fault);
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        var check = new SceneCheck(Build(new Node { Name = Id }, fault), all, fault);
        check.CheckStart(heroStart);
        check.CheckLevel(levelData);
        if (levelData is not MetaLevelData) check.CheckWayOut();
    }

    /// <summary>Puts its objects below `level`. What they name is looked up before any of them comes to life.</summary>
    public T Build<T>(T level, Action<string> fault) where T : Node
    {
        var plan = new Node();
        foreach (var placement in objects) placement.AddTo(plan);
        foreach (var behaviour in plan.FindAll<SceneBehaviour>()) behaviour.FindNamed(fault);
        foreach (var thing in plan.Children.ToArray()) thing.MoveTo(level);
        return level;
    }

    /// <summary>The same for a scene that is played now. What is missing for that goes to the log.</summary>
    public void Build(Level level)
    {
        void Report(string message) => level.Loop.Log.Error($"{FaultOf(message)}");
        Build(level, Report);
        new SceneCheck(level, level.Scope.Get<DefinitionsProvider>(), Report).CheckLevel(level.Data);
    }
}

/// <summary>A rectangle of the ground, from its smaller x and z to its larger ones.</summary>
public sealed class Area
{
    public required Vector2 from, to;

    public bool Contains(Vector2 place) => Vector2.Clamp(place, from, to) == place;
}
