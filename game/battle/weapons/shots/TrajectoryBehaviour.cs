namespace Battle;

/// <summary>Says where a projectile will be after its next step. It flies in a moving frame, which homing and ricochets turn.</summary>
public abstract class TrajectoryBehaviour
{
    Ref<Body> owner;

    public Vector3 Center { get; set; }
    public Quaternion CenterRotation { get; set; }

    protected Body Body { get; private set; } = null!;
    protected Vector3 Ahead => RotateOffset(Vector3.UnitZ);

    /// <summary>The owner's place at the projectile's height; where the centre is, once the owner is gone.</summary>
    protected Vector3 OwnerPosition => owner.Get is { } body ? body.WorldPosition with { Y = Body.Position.Y } : Center;

    /// <summary>`body` stands at the muzzle and looks along the shot.</summary>
    public void Initialize(Body? owner, Body body)
    {
        this.owner = owner;
        Body = body;
        Center = body.Position;
        CenterRotation = body.Rotation;
        Begin();
    }

    /// <summary>False when the path has ended.</summary>
    public bool TryGetFuturePositionAndRotateBody(float step, out Vector3 future)
    {
        if (!TryGetFuturePosition(step, out future)) return false;
        Turn(future - Body.Position);
        return true;
    }

    public void DoMoveStep(float step, Vector3 future)
    {
        Advance(step);
        Body.Position = future;
    }

    public void LevelOff() => CenterRotation = Bearing.Look(Ahead with { Y = 0 });

    /// <summary>After a bounce: the path starts afresh from where the projectile is.</summary>
    public void Redirect(Vector3 direction)
    {
        Body.Rotation = Bearing.Look(direction);
        Initialize(owner.Get, Body);
    }

    protected virtual void Begin() { }
    protected abstract bool TryGetFuturePosition(float step, out Vector3 future);
    protected abstract void Advance(float step);

    protected virtual void Turn(Vector3 way)
    {
        if (way.LengthSquared() > 1e-10f) Body.Forward = way;
    }

    protected Vector3 RotateOffset(Vector3 offset) => Vector3.Transform(offset, CenterRotation);

    /// <summary>A point of a circle around the origin, as x and y.</summary>
    protected static Vector2 OnCircle(float radius, float angle, bool inCircle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector2(inCircle ? cos : -cos, sin) * radius;
    }
}

public sealed class StraightTrajectoryBehaviour : TrajectoryBehaviour
{
    protected override bool TryGetFuturePosition(float step, out Vector3 future)
    {
        future = Center + Ahead * step;
        return true;
    }

    protected override void Advance(float step) => Center += Ahead * step;

    // The frame already looks that way. This is cheaper, and most projectiles fly straight.
    protected override void Turn(Vector3 way) => Body.Rotation = CenterRotation;
}

public sealed class SinusoidalTrajectoryBehaviour(SinusoidalTrajectoryData data) : TrajectoryBehaviour
{
    float flown;

    protected override void Begin() => flown = 0;

    protected override bool TryGetFuturePosition(float step, out Vector3 future)
    {
        future = Center + RotateOffset(new(-data.Amplitude * MathF.Sin(flown * data.Frequency), 0, step));
        return true;
    }

    protected override void Advance(float step)
    {
        Center += Ahead * step;
        flown += MainLoop.Step;
    }
}
