namespace Battle;

/// <summary>Whether a point on the ground lies in a cone. `forward` has the length 1; `angle` is the whole opening, in degrees.</summary>
public static class InFOV
{
    public static bool IsInFOV(Vector2 origin, Vector2 forward, Vector2 target, float angle)
    {
        var way = target - origin;
        float length = way.Length(), cos = length > 1e-5f ? Vector2.Dot(forward, way) / length : 0;
        return cos >= 1 || float.RadiansToDegrees(MathF.Acos(MathF.Max(cos, -1))) <= angle / 2;
    }

    public static bool IsInFOV(Vector2 origin, Vector2 forward, Vector2 target, float angle, float distance) =>
        IsInFOV(origin, forward, target, angle, 0, distance);

    public static bool IsInFOV(Vector2 origin, Vector2 forward, Vector2 target, float angle, float minDistance, float maxDistance) =>
        Vector2.Distance(origin, target) is var far && far >= minDistance && far <= maxDistance && IsInFOV(origin, forward, target, angle);
}
