namespace Levels;

/// <summary>Keeps its object turned a certain way in the world, however its parent turns.</summary>
public abstract class WorldFacing : SceneBehaviour
{
    [Inject] readonly View view = null!;

    protected Body? Camera => view.Camera?.Body;

    /// <summary>Null leaves it as it is.</summary>
    protected abstract Quaternion? WantedRotation { get; }

    protected static Quaternion WorldRotation(Node? node) =>
        node is Body body ? WorldRotation(body.Parent) * body.Rotation : Quaternion.Identity;

    /// <summary>Radians about x, y and z that make something look along a way.</summary>
    protected static Vector3 Angles(Vector3 way) =>
        new(-MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length()), MathF.Atan2(way.X, way.Z), 0);

    protected static Quaternion ToRotation(Vector3 angles) => Quaternion.CreateFromYawPitchRoll(angles.Y, angles.X, angles.Z);

    protected override void LateUpdate(float dt)
    {
        if (WantedRotation is { } rotation) Body.Rotation = Quaternion.Inverse(WorldRotation(Node.Parent)) * rotation;
    }
}

/// <summary>Keeps its object as it was turned when it was switched on, or at `constantRotation` in degrees.</summary>
public sealed class IgnoreParentRotationComponent : WorldFacing
{
    public Vector3? constantRotation;
    Quaternion cachedRotation;

    protected override Quaternion? WantedRotation =>
        constantRotation is { } degrees ? ToRotation(Vector3.DegreesToRadians(degrees)) : cachedRotation;

    protected override void OnEnable() => cachedRotation = WorldRotation(Node);
}

/// <summary>Turns its object against the direction `distance`, over the ground.</summary>
public sealed class ObjectRotator : WorldFacing
{
    public Vector3 distance;

    protected override Quaternion? WantedRotation => ToRotation(Angles(-distance with { Y = 0 }));
}

/// <summary>Gives its object the camera's heading.</summary>
public sealed class LookAtCameraXZ : WorldFacing
{
    protected override Quaternion? WantedRotation =>
        Camera is { } camera ? ToRotation(Angles(Body.Forward) with { Y = Angles(camera.Forward).Y }) : null;
}

/// <summary>
/// Turns its object towards the camera, except about one axis: that angle is 0, or without `lookAtCamera` stays as it was.
/// </summary>
public sealed class RotateToCamera : WorldFacing
{
    public enum Axis { X = 0, Y = 1, Z = 2 }

    public Axis axisToRotate = Axis.Y;
    public bool lookAtCamera = true;

    protected override Quaternion? WantedRotation
    {
        get
        {
            if (Camera is not { } camera) return null;
            var angles = Angles(camera.WorldPosition - Position);
            angles[(int)axisToRotate] = lookAtCamera ? 0 : Angles(Vector3.Transform(Vector3.UnitZ, WorldRotation(Node)))[(int)axisToRotate];
            return ToRotation(angles);
        }
    }
}
