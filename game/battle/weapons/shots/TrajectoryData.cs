namespace Battle;

/// <summary>The path of a weapon's projectiles.</summary>
public abstract class TrajectoryData : Definition
{
    /// <summary>A projectile keeps it for all its flights with this data.</summary>
    public abstract TrajectoryBehaviour CreateTrajectoryBehaviour();
}

public sealed class StraightTrajectoryData : TrajectoryData
{
    public override TrajectoryBehaviour CreateTrajectoryBehaviour() => new StraightTrajectoryBehaviour();
}

/// <summary>A wave across the direction of flight.</summary>
public sealed class SinusoidalTrajectoryData : TrajectoryData
{
    /// <summary>Radians a second.</summary>
    public float Frequency { get; init; }
    public float Amplitude { get; init; }

    public override TrajectoryBehaviour CreateTrajectoryBehaviour() => new SinusoidalTrajectoryBehaviour(this);
}

/// <summary>Where the axis of a spiral points: along the flight, a corkscrew; or up, an orbit around the owner.</summary>
public enum Orientation { Horizontal = 0, Vertical = 1 }

public sealed class SpiralTrajectoryData : TrajectoryData
{
    public Orientation Orientation { get; init; }
    /// <summary>The centre goes with the owner.</summary>
    public bool InFollow { get; init; }
    /// <summary>Which way it turns.</summary>
    public bool InCircle { get; init; }
    public float Radius { get; init; }
    /// <summary>For each step, not each second; so is the acceleration.</summary>
    public float RadiusIncreaseDelta { get; init; }
    /// <summary>Radians a second.</summary>
    public float RotationSpeed { get; init; }
    public float Acceleration { get; init; }
    public float MaxRotationSpeed { get; init; }
    public bool ShouldHaveRadiusLimit { get; init; }

    public override TrajectoryBehaviour CreateTrajectoryBehaviour() => new SpiralTrajectoryBehaviour(this);
}

/// <summary>One full circle that lies ahead of the muzzle.</summary>
public sealed class BoomerangTrajectoryData : TrajectoryData
{
    /// <summary>Which way it turns.</summary>
    public bool InCircle { get; init; }
    public float Radius { get; init; }
    /// <summary>Below 1 the circle is squeezed from the sides, so that it goes out and back through whoever stands ahead.</summary>
    public float Width { get; init; } = 1;
    /// <summary>Radians a second.</summary>
    public float RotationSpeed { get; init; }

    public override TrajectoryBehaviour CreateTrajectoryBehaviour() => new BoomerangTrajectoryBehaviour(this);
}
