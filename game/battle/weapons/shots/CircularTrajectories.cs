/*
 * Computes curved paths for projectiles: a corkscrew or orbit, and a single closed loop. Begin
 * sets the centre and the starting angle, also after each bounce. In each step
 * TryGetFuturePosition gives the next point without moving the angle on, and Advance then commits
 * the same sums, so the two must be changed together.
 */
namespace Battle;

public sealed class SpiralTrajectoryBehaviour(SpiralTrajectoryData data) : TrajectoryBehaviour
{
    float angle, radius, speed;

    bool Orbits => data.Orientation == Orientation.Vertical;
    float NextSpeed => MathF.Min(speed + data.Acceleration, data.MaxRotationSpeed);

    protected override void Begin()
    {
        if (Orbits)
        {
            Center = OwnerPosition;
            var outwards = Body.Position - Center;
            radius = outwards.Length();
            // With the muzzle straight ahead of the owner the yaws cancel out and the angle is 90
            // degrees, which OnCircle turns into a point straight ahead.
            angle = float.DegreesToRadians(Bearing.Yaw(Body.Forward) - Bearing.Yaw(outwards)) + MathF.PI / 2;
        }
        else
        {
            Center = Body.Position + RotateOffset(Vector3.UnitY) * data.Radius;
            radius = data.Radius;
            // The lowest point of the circle. As the centre was put one radius above the muzzle,
            // the path starts at the muzzle.
            angle = -MathF.PI / 2;
        }
        speed = data.RotationSpeed;
        TryGetFuturePositionAndRotateBody(0, out _);
    }

    protected override bool TryGetFuturePosition(float step, out Vector3 future)
    {
        float nextRadius = data.ShouldHaveRadiusLimit && radius > data.Radius ? data.Radius : radius + data.RadiusIncreaseDelta;
        if (data.InFollow) Center = OwnerPosition;
        var point = OnCircle(nextRadius, angle + NextSpeed * MainLoop.Step, data.InCircle);
        future = Center + RotateOffset(Orbits ? new(point.X, 0, point.Y) : new(point, step));
        return true;
    }

    protected override void Advance(float step)
    {
        speed = NextSpeed;
        angle += speed * MainLoop.Step;
        if (!Orbits) Center += Ahead * step;
        radius += data.RadiusIncreaseDelta;
        if (data.ShouldHaveRadiusLimit) radius = MathF.Min(radius, data.Radius);
    }
}

public sealed class BoomerangTrajectoryBehaviour(BoomerangTrajectoryData data) : TrajectoryBehaviour
{
    const float StartAngle = 1.5f * MathF.PI;

    float turned;

    float AnglePerStep => data.RotationSpeed * MainLoop.Step;

    protected override void Begin()
    {
        Center = Body.Position + Bearing.Horizontal(Body.Forward) * data.Radius;
        turned = 0;
        TryGetFuturePositionAndRotateBody(0, out _);
    }

    protected override bool TryGetFuturePosition(float step, out Vector3 future)
    {
        var point = OnCircle(data.Radius, StartAngle + turned + AnglePerStep, data.InCircle);
        future = Center + RotateOffset(new(point.X * data.Width, 0, point.Y));
        // The step length plays no part; only the angle ends the path. At 0.1 radians a step, 62
        // steps fit into the circle (6.2 of 6.283) and the 63rd returns false, at which the
        // projectile expires.
        return turned + AnglePerStep <= MathF.Tau;
    }

    protected override void Advance(float step) => turned += AnglePerStep;
}
