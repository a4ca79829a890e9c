namespace Levels;

/// <summary>Something that stands in a scene: a prop, a marker, a gate, or a group of such things.</summary>
public sealed class SceneObject : Definition
{
    /// <summary>Makes it an enemy, a chest or a barrel. One that stands in a scene from the start must lie directly in it.</summary>
    public EnemyTemplate? enemy;

    [Names(Asset.Shape)] public string? shape;
    /// <summary>The clip that its shape plays all the time.</summary>
    public string motion = "idle";
    /// <summary>Degrees by which it is turned when a booster spawns it with its own rotation.</summary>
    public float ownHeading;

    /// <summary>What is in the way: a box of [width, height, depth], or a post of this radius.</summary>
    public Vector3? box;
    public float radius;
    /// <summary>Shots fly over it; only feet are stopped.</summary>
    public bool low;

    public SceneLight? light;
    public SceneBehaviour[] behaviours = [];
    public Placement[] objects = [];

    [Names(Asset.Clip)]
    public IEnumerable<string?> ClipNames => behaviours.OfType<AnimatorTrigger>()
        .SelectMany(
            trigger => objects.Where(part => trigger.animators.Contains(part.name)),
            (trigger, part) => part.what.NameOfClip(trigger.enterExitKey))
        .Append(NameOfClip(motion));

    /// <summary>Null for "idle", which every shape can do.</summary>
    string? NameOfClip(string motion) => shape == null || motion == "idle" ? null : $"{shape} {motion}";

    public Body Create()
    {
        var body = enemy == null ? new Body { Name = Label } : new Enemy(enemy);
        if (shape != null) body.Add(new Model(shape) { Motion = motion });
        if (box is { } size) AddObstacle(body, Solid.Box(size.X, size.Y, size.Z), new BoxAttackIndicatorObstacle(size));
        if (radius > 0)
            AddObstacle(body, Solid.Capsule(radius, 2 + radius * 2).At(0, -radius, 0), new CapsuleAttackIndicatorObstacle(radius));
        light?.AddTo(body);
        foreach (var behaviour in behaviours) body.Add(behaviour.Copy());
        foreach (var placement in objects) placement.AddTo(body);
        return body;
    }

    void AddObstacle(Body body, Solid solid, LocationObstacle cover)
    {
        body.Add(new Collider(solid.Standing(), low ? Layers.Default : Layers.ObstacleHit));
        if (!low) body.Add(cover);
    }

    protected override void Check(Action<string> fault)
    {
        if (this.LeadsToItself(static thing => thing.objects.Select(part => part.what))) fault("it holds itself");
        foreach (var placement in objects) placement.Check(fault);
        foreach (var behaviour in behaviours) behaviour.Check(fault);
    }
}

/// <summary>A lamp of a scene object. With angles it shines one way only.</summary>
public sealed class SceneLight
{
    public Vector3 at;
    /// <summary>As RRGGBB.</summary>
    public uint color = 0xFFAA38;
    public float range = 3.2f, power = 0.45f;
    /// <summary>The size of the glow in the air around it.</summary>
    public float halo;
    /// <summary>Degrees across: full light within the first, none outside the second.</summary>
    public float innerAngle, outerAngle;
    /// <summary>Where a lamp with angles shines.</summary>
    public Vector3 way = -Vector3.UnitY;

    public void AddTo(Body body)
    {
        var lamp = body.Add(new Body { Position = at });
        if (outerAngle > 0)
        {
            lamp.Forward = way;
            lamp.Add(new SpotLight(color, range, power) { Inner = innerAngle, Outer = outerAngle });
        }
        else lamp.Add(new PointLight(color, range, power));
        if (halo > 0) lamp.Add(new Halo(color, halo));
    }
}
