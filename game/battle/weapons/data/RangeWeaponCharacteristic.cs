namespace Battle;

/// <summary>Fires volleys of projectiles.</summary>
public class RangeWeaponCharacteristic : BaseWeaponCharacteristics, IAimsAtPoint
{
    public required ProjectileTemplate projectilePrefab;
    public ProjectileTemplate? projectilePrefabCritical;
    public ProjectileTemplate[] projectileVariants = [], projectileCriticalVariants = [];
    /// <summary>Played at the owner's feet with each attack. Burst weapons do not play it.</summary>
    [Names(Asset.Effect)] public string? Effect { get; init; }

    public int ProjectileCount { get; init; } = 1;
    /// <summary>Degrees to either side at random, or the whole width of an even fan; 360 makes a ring.</summary>
    public float AccuracyAngle { get; init; }
    public bool SplitProjectilesByAccuracyAngle { get; init; }
    /// <summary>A regular sweep instead of the random spread.</summary>
    public SequentialAngleChangeByAccuracyAngleData? SequentialAngleChangeByAccuracyAngleData { get; init; }

    public BallisticWeaponCharacteristic.Target TargetType { get; init; }
    public float AccuracyVar { get; init; }
    public bool MustAccuracyVarBeWithinPathfinder { get; init; }
    public string TargetGroup { get; init; } = "";

    /// <summary>Multiplied by Projectile.SpeedMultiplier it is metres a second. So is the top speed.</summary>
    public float ProjectileSpeed { get; init; }
    public float ProjectileMaxSpeed { get; init; }
    public float ProjectileAcceleration { get; init; }
    /// <summary>How far a projectile flies on beyond the attack distance.</summary>
    public float AttackAdditionalDistance { get; init; }
    public float OverrideProjectileLifeTime { get; init; }
    /// <summary>None: straight.</summary>
    public TrajectoryData? TrajectoryData { get; init; }
    /// <summary>Seconds between two turns towards the target.</summary>
    public float HomingSpeed { get; init; }
    public float HomingMaxAngle { get; init; }

    public float MinDistanceToCheck { get; init; }
    public bool RaycastAlwaysTarget { get; init; }
    /// <summary>Beyond so many metres of flight the damage grows with the distance; 0 for never.</summary>
    public float OverDistanceDamageModificator { get; init; }
    public WeaponBallisticImpulseSettings? ImpulseSettings { get; init; }

    public bool CanPierce { get; init; }
    /// <summary>Half the width and height of what a piercing projectile sweeps.</summary>
    public Vector2 PierceHalfExtents { get; init; } = new(0.001f, 3);
    /// <summary>Seconds until it may hit the same unit again; none: once a flight.</summary>
    public float? MinPierceIntervalSameEnemy { get; init; }
    public bool PierceIgnoreObstacle { get; init; }

    public int RicochetCount { get; init; }
    public float RicochetRadius { get; init; } = 3;
    /// <summary>The whole cone in which a ricochet looks for its next target.</summary>
    public float RicochetAngle { get; init; } = 288;
    /// <summary>Goes from enemy to enemy for as long as it lives, without using up its count.</summary>
    public bool ShouldRicochetByAttackDuration { get; init; }

    public override WeaponTypes WeaponType => WeaponTypes.Ranged;
    public bool HasHoming => HomingSpeed > 0 && HomingMaxAngle > 0;

    public ProjectileTemplate ProjectilePrefab(Random random) => PickAmong(projectilePrefab, projectileVariants, random);
    public ProjectileTemplate? ProjectilePrefabCritical(Random random) =>
        PickAmong(projectilePrefabCritical, projectileCriticalVariants, random);

    public override int GetBaseProjectileCount(UnitParameters parameters) => parameters.GetProjectileCount(this);
}

/// <summary>Fires several volleys for each reload.</summary>
public sealed class BurstRangedWeaponCharacteristic : RangeWeaponCharacteristic, IBurstCharacteristic
{
    public int ShotsPerBurst { get; init; }
    public float InBurstDelay { get; init; }
    public float PercentOfShotsToReload { get; init; }

    public override WeaponTypes WeaponType => WeaponTypes.BurstRanged;
    public override int GetProjectileCountWithBurst(UnitParameters parameters) =>
        GetBaseProjectileCount(parameters) * parameters.GetShotsPerBurst(this);
}
