namespace Battle;

/// <summary>Directions on the ground. An angle is in degrees and turns +z towards +x.</summary>
public static class Bearing
{
    public static Vector3 Along(float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new(sin, 0, cos);
    }

    /// <summary>From 0 to below 360.</summary>
    public static float Yaw(Vector3 way) => (float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)) + 360) % 360;

    public static Vector3 Turned(Vector3 way, float angle) => Vector3.Transform(way, Turn(angle));
    public static Quaternion Turn(float angle) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(angle));

    /// <summary>Of length 1, or zero for a way that has no length.</summary>
    public static Vector3 Normalized(Vector3 way) => way.Length() is var length and > 1e-5f ? way / length : default;

    /// <summary>A way along the ground, without its rise or fall: of length 1, or zero.</summary>
    public static Vector3 Horizontal(Vector3 way) => Normalized(way with { Y = 0 });

    /// <summary>Where a body looks in the world, without rise or fall.</summary>
    public static Vector3 Facing(Body body) => Horizontal(Vector3.TransformNormal(Vector3.UnitZ, body.ToWorld));

    /// <summary>The rotation that looks along a way, upright.</summary>
    public static Quaternion Look(Vector3 way) =>
        Quaternion.CreateFromYawPitchRoll(MathF.Atan2(way.X, way.Z), -MathF.Atan2(way.Y, MathF.Sqrt(way.X * way.X + way.Z * way.Z)), 0);
}
