namespace Levels;

/// <summary>Crosses the scene along x, again and again.</summary>
public sealed class Drift : SceneBehaviour
{
    public float speed = 1;
    /// <summary>So far from the middle it jumps to the other side; it must be out of sight there.</summary>
    public float reach = 20;

    protected override void Update(float dt) =>
        Body.Position = Body.Position with { X = MathF.IEEERemainder(Body.Position.X + speed * dt, 2 * reach) };
}

/// <summary>Flies round the place where it was put, as gulls do. Its heading there says where on the circle it begins.</summary>
public sealed class Wheel : SceneBehaviour
{
    public float radius = 5;
    /// <summary>For one round; below zero, the other way.</summary>
    public float seconds = 15;

    Vector3 middle;
    float degrees;

    protected override void Awake()
    {
        middle = Body.Position;
        degrees = float.RadiansToDegrees(MathF.Atan2(Body.Forward.X, Body.Forward.Z));
        foreach (var model in Body.FindAll<Model>()) model.HidesNobody = true;
    }

    protected override void Update(float dt)
    {
        degrees = (degrees + 360 * dt / seconds) % 360;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        Body.Position = middle + new Vector3(sin * radius, 0.8f * sin * cos, cos * radius);
        Body.Heading = degrees + MathF.Sign(seconds) * 90;
    }
}
