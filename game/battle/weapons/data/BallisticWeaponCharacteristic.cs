namespace Battle;

/// <summary>Attack data that aims at a point rather than along a line.</summary>
public interface IAimsAtPoint
{
    BallisticWeaponCharacteristic.Target TargetType { get; }
    /// <summary>Radius of the scatter around the target; for targeting points, the seconds for which a chosen one rests.</summary>
    float AccuracyVar { get; }
    /// <summary>A scattered point must lie where one can walk.</summary>
    bool MustAccuracyVarBeWithinPathfinder { get; }
    /// <summary>The group of targeting points to choose from; empty for all.</summary>
    string TargetGroup { get; }
}

/// <summary>Lobs grenades, which deal the area damage where they land.</summary>
public sealed class BallisticWeaponCharacteristic : BaseWeaponCharacteristics, IAimsAtPoint
{
    public enum Target { Closest = 0, Random = 1, TargetingPoint = 2 }

    public required BallisticBulletTemplate bullet;
    public BallisticBulletTemplate[] bulletVariants = [];

    public float gravityForCalculationBallistic = 9.81f;
    /// <summary>Launch speed. The steeper of the two arcs is flown, so a higher speed throws higher.</summary>
    public float velocity = 12.83f;
    /// <summary>How many times faster than a real one the grenade runs through its arc.</summary>
    public float speed = 2;

    public Target TargetType { get; init; }
    public float AccuracyVar { get; init; }
    public bool MustAccuracyVarBeWithinPathfinder { get; init; }
    public string TargetGroup { get; init; } = "";
    public bool AttackRandomIfNoTarget { get; init; }

    public int shootsCount = 1;
    public float perShootDelay;
    public WeaponBallisticImpulseSettings? ballisticImpulseSettings;
    /// <summary>Explosions of one grenade; at least one.</summary>
    public int BounceCount { get; init; }
    /// <summary>Its speed is divided by this with each bounce.</summary>
    public float AttenuationPerBounce { get; init; } = 1.15f;

    public override WeaponTypes WeaponType => WeaponTypes.Ballistic;

    public BallisticBulletTemplate Bullet(Random random) => PickAmong(bullet, bulletVariants, random);
    public override int GetBaseProjectileCount(UnitParameters parameters) => parameters.GetBallisticProjectileCount(this);

    protected override void Check(Action<string> fault)
    {
        if (gravityForCalculationBallistic <= 0 || AttenuationPerBounce <= 0) fault("gravity and AttenuationPerBounce must be above 0");
    }
}
