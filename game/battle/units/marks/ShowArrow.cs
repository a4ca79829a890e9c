namespace Battle;

/// <summary>An arrow on the ground beside the hero that points the way to something.</summary>
public abstract class ShowArrow : Body
{
    const float Orbit = 2.4f, FromScale = 0.9f, ToScale = 1.15f, PulsationSpeed = 2;

    /// <summary>The arrow is hidden when its goal is nearer than this, because the hero has reached the ring around it by then.</summary>
    const float MinShowDistance = 2.6f;

    readonly Model arrow;

    protected ShowArrow(string shape) => arrow = Add(new Model(shape) { Enabled = false });

    /// <summary>Null hides it.</summary>
    public Body? ToLook { get; set; }
    public bool IsShown => arrow.Enabled;

    protected override void LateUpdate(float dt)
    {
        var hero = (Body)Parent!;
        var way = ToLook is { Alive: true, ActiveInTree: true } goal ? (goal.WorldPosition - hero.ShownPosition) with { Y = 0 } : default;
        arrow.Enabled = way.Length() > MinShowDistance;
        if (!arrow.Enabled) return;
        Forward = Vector3.Transform(way, Quaternion.Conjugate(hero.Rotation));
        Position = Forward * Orbit;
        Scale = new(float.Lerp(FromScale, ToScale, 1 - MathF.Abs((float)(Loop.GameTime * PulsationSpeed % 2) - 1)));
    }
}

/// <summary>Points to whatever it is told to.</summary>
public sealed class ShowGuideArrow() : ShowArrow("guide_arrow");

/// <summary>Points to the exit as soon as the stage is won.</summary>
public sealed class ShowExitArrow() : ShowArrow("exit_arrow")
{
    [Inject] readonly Level level = null!;

    protected override void Start()
    {
        if (!level.LevelScenario.ShowExitArrow) return;
        if (level.LevelScenario.IsFinished) PointToExit();
        else level.LevelScenario.OnFinished += PointToExit;
    }

    void PointToExit() => ToLook = level.Find<ExitPoint>()?.Body;
}
