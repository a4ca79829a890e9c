namespace Util;

/// <summary>Distances and sides; with XZ on the ground, where height does not count.</summary>
public static class VectorUtils
{
    public static Vector2 XZ(this Vector3 p) => new(p.X, p.Z);
    public static float FastXZSqrDist(this Vector3 a, Vector3 b) => (a.X - b.X) * (a.X - b.X) + (a.Z - b.Z) * (a.Z - b.Z);
    public static float FastXZDist(this Vector3 a, Vector3 b) => MathF.Sqrt(a.FastXZSqrDist(b));
    public static float FastXYZSqrDist(this Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b);
    public static float FastXYZDist(this Vector3 a, Vector3 b) => MathF.Sqrt(a.FastXYZSqrDist(b));

    /// <summary>A point on the line is not on the right.</summary>
    public static bool IsPointXZOnRightOfLine(Vector2 point, Vector2 linePoint1, Vector2 linePoint2) =>
        (point.X - linePoint1.X) * (linePoint2.Y - linePoint1.Y) - (point.Y - linePoint1.Y) * (linePoint2.X - linePoint1.X) > 0;
}
