namespace Battle;

/// <summary>Arcs of what is thrown or jumps. The ground is y = 0, and gravity a positive number.</summary>
public static class BallisticsUtils
{
    const int ArchSteps = 40;
    const float LongestFlight = 100;

    /// <summary>The steep arc onto the ground below the target. A speed that is too low for it is raised.</summary>
    public static Vector3 LaunchVelocity(Vector3 launchPoint, Vector3 targetPoint, double velocity, float gravity)
    {
        var way = (targetPoint - launchPoint) with { Y = 0 };
        float x = way.Length(), v = (float)velocity, root;
        while ((root = v * v * v * v - gravity * (gravity * x * x - 2 * launchPoint.Y * v * v)) < 0) v += 2;
        var (sin, cos) = MathF.SinCos(MathF.Atan2(v * v + MathF.Sqrt(root), gravity * x));
        return (Bearing.Horizontal(way) * cos + Vector3.UnitY * sin) * v;
    }

    /// <summary>An arc that has covered `archDistance` when it is at its top.</summary>
    public static Vector3 LaunchVelocity(Vector3 direction, float archDistance, float archHeight, float gravity)
    {
        float along = archHeight == 0 ? 0 : archDistance / MathF.Sqrt(2 * archHeight / gravity);
        return Bearing.Normalized(direction) * along + Vector3.UnitY * MathF.Sqrt(2 * gravity * archHeight);
    }

    /// <summary>An arc through the target: the flattest for an `archModifier` of -1, the highest for 1.</summary>
    public static Vector3 LaunchVelocityXYZ(Vector3 launchPoint, Vector3 targetPoint, float velocity, float archModifier, float gravity)
    {
        var way = targetPoint - launchPoint;
        float b, root;
        for (; ; velocity++)
        {
            b = velocity * velocity - way.Y * gravity;
            root = b * b - way.LengthSquared() * gravity * gravity;
            if (root >= 0 && b >= 0 || float.IsNaN(root)) break;
        }
        float seconds = MathF.Sqrt(2 * (b + archModifier * MathF.Sqrt(root))) / gravity;
        return seconds > 0 ? way / seconds + Vector3.UnitY * (gravity * seconds / 2) : default;
    }

    /// <summary>The flattest arc that flies clear; with a `safeOffset`, one that is so much higher than that, where there is one.</summary>
    public static bool FindBestVelocityXYZ(
        Colliders colliders, Vector3 launchPoint, Vector3 targetPoint, float velocity, float gravity, float speed,
        float safeOffset, Layers layerMask, out Vector3 best)
    {
        best = default;
        for (int i = 0; i < ArchSteps; i++)
        {
            float arch = -1 + 2f * i / ArchSteps;
            if (!IsClear(arch, out var clear)) continue;
            best = clear;
            if (safeOffset <= 0) return true;
            if (!IsClear(arch + safeOffset, out var safe)) continue;
            best = safe;
            return true;
        }
        return best.LengthSquared() >= 1e-10f;

        bool IsClear(float arch, out Vector3 launch)
        {
            launch = LaunchVelocityXYZ(launchPoint, targetPoint, velocity, arch, gravity);
            return !WillCollideMidAir(colliders, launchPoint, launch, layerMask, speed, gravity);
        }
    }

    /// <summary>The flight meets something before it meets the ground.</summary>
    public static bool WillCollideMidAir(
        Colliders colliders, Vector3 launchPoint, Vector3 launchVelocity, Layers layerMask, float speed, float gravity,
        DebugDrawer? gizmos = null)
    {
        float step = MathF.Max(1, speed) * MainLoop.Step;
        var at = launchPoint;
        for (float time = step; time < LongestFlight; time += step)
        {
            var next = PointAt(launchPoint, launchVelocity, gravity, time);
            gizmos?.DrawPoint(at, radius: 0.08f, seconds: 2, color: 0xFF00FF);
            if (next.Y < 0) return false;
            if (colliders.Ray(at, next - at, layerMask, out _)) return true;
            at = next;
        }
        return false;
    }

    public static Vector3 PointAt(Vector3 launchPoint, Vector3 launchVelocity, float gravity, float time) =>
        launchPoint + launchVelocity * time - Vector3.UnitY * (gravity * time * time / 2);

    /// <summary>Seconds until the arc meets the ground.</summary>
    public static float FlightTime(Vector3 launchPoint, Vector3 launchVelocity, float gravity) =>
        (launchVelocity.Y + MathF.Sqrt(MathF.Max(0, launchVelocity.Y * launchVelocity.Y + 2 * gravity * launchPoint.Y))) / gravity;
}
