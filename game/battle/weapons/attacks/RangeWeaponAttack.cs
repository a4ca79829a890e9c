/*
 * Turns an attack into projectiles, in one volley or in a burst of them. RangeWeaponAttack checks
 * the conditions once and calls FireVolley, which finds the direction and launches each projectile
 * with its own spread and critical roll. BurstRangeWeaponAttack calls the same FireVolley, first
 * from Begin and then from Tick, while a Burst keeps the count, the aim and the pauses. StopAttack
 * breaks off a volley under way through isFiring, and in the burst class also ends the burst.
 */
namespace Battle;

/// <summary>Fires one volley of projectiles with each attack.</summary>
public class RangeWeaponAttack(Attacker attacker, RangeWeaponCharacteristic config, Body projectileStartTr)
    : WeaponAttackBehaviour(attacker, projectileStartTr)
{
    readonly AimPoints aimPoints = new(attacker.Battlefield, config, config);
    /// <summary>
    /// True only while FireVolley is at work. A stop that arrives during its loop clears this, and
    /// no further projectile is launched.
    /// </summary>
    bool isFiring;

    protected SequentialAngleChangeByAccuracyAngleBehaviour? AccuracyAngleBehaviour { get; } =
        config.SequentialAngleChangeByAccuracyAngleData is { } sweep ? new(sweep, attacker.Parameters, config) : null;

    public override void FixedTick(float dt) => AccuracyAngleBehaviour?.FixedTick(dt);

    public override void StopAttack(bool force)
    {
        isFiring = false;
        base.StopAttack(force);
    }

    protected override void Begin(AttackDirectionBehaviour? aim)
    {
        AccuracyAngleBehaviour?.TryResetAngle();
        if (CheckCanAttackConditions(aim)) FireVolley(aim, config.Effect);
    }

    protected void FireVolley(AttackDirectionBehaviour? aim, string? effect = null)
    {
        var start = ProjectileStartTr.WorldPosition;
        var target = (aim as TargetAttackDirectionBehaviour)?.AttackTarget;
        var way = Heading(aim);
        if (target != null)
        {
            // Without a point the volley is dropped before OnShoot, though a burst has already
            // counted it as a shot.
            if (AimPoint(start, target) is not { } point) return;
            AttackPosition = point;
            way = point - start;
        }
        Battlefield.Play(effect, null, Attacker.Owner!.WorldPosition, way);
        isFiring = true;
        OnShoot();

        int count = config.GetBaseProjectileCount(Parameters);
        for (int i = 0; i < count && isFiring; i++)
        {
            // The first projectile takes the aim as it stands; an angle aim moves on before each
            // later one, and the rest are dropped when it cannot.
            if (i > 0 && aim is AngleAttackDirectionBehaviour)
            {
                if (!aim.TryAdvance()) break;
                way = Heading(aim);
            }
            else if (i > 0 && target != null && AimPoint(start, target) is { } point) way = point - start;
            Launch(start, Bearing.Look(way) * Bearing.Turn(Spread(i, count)), target);
        }
        isFiring = false;
    }

    Vector3? AimPoint(Vector3 start, Unit target) => aimPoints.Choose(start, target.HitPoint.WorldPosition, config.AccuracyVar);

    float Spread(int index, int count)
    {
        if (AccuracyAngleBehaviour is { } sweep) return sweep.AttackAngle;
        float accuracy = (float)Parameters.GetAccuracyAngle(config);
        if (count < 2 || !config.SplitProjectilesByAccuracyAngle) return Battlefield.Random.Between(-accuracy, accuracy);
        // With an accuracy of 30, three projectiles get -15, 0 and 15. With 360, four get 0, 90,
        // 180 and 270; the first formula would send the first and last the same way. The check
        // above keeps count - 1 from being 0.
        return accuracy < 360 ? (index / (count - 1f) - 0.5f) * accuracy : index * 360f / count;        // a ring has no two ends
    }

    void Launch(Vector3 start, Quaternion rotation, Unit? target)
    {
        double damage = Attacker.Damage;
        var critical = Attacker.CheckCritical(ref damage);
        var template = (critical == CriticalType.None ? null : config.ProjectilePrefabCritical(Battlefield.Random))
            ?? config.ProjectilePrefab(Battlefield.Random);
        var projectile = Battlefield.Pool.Get(template, static t => new Projectile(t));
        projectile.Position = start;
        projectile.Rotation = rotation;
        projectile.Initialize(Attacker, config, target, critical, damage);
    }
}

/// <summary>Fires several volleys with each attack, with a pause after each.</summary>
public sealed class BurstRangeWeaponAttack(Attacker attacker, BurstRangedWeaponCharacteristic config, Body projectileStartTr)
    : RangeWeaponAttack(attacker, config, projectileStartTr)
{
    readonly Burst burst = new(attacker.Parameters, config);

    public override bool IsRunning => burst.IsRunning;
    public override bool CanShootWhenReloading => burst.RemainingShots > 0;

    public override void OnReload() => burst.RemainingShots = 0;

    public override void Tick(float dt)
    {
        if (burst.IsRunning && burst.IsPauseOver(dt)) FireNext();
    }

    public override void StopAttack(bool force)
    {
        // Repeated calls do no harm, since End keeps shots only for a running burst. With 10 shots
        // per burst and a share of 0.3, 4 left are carried over, but 3 are lost.
        burst.End();
        base.StopAttack(force);
    }

    protected override void Begin(AttackDirectionBehaviour? aim)
    {
        AccuracyAngleBehaviour?.TryResetAngle();
        burst.Begin(aim);
        FireNext();
    }

    void FireNext()
    {
        if (!burst.TryAim() || !CheckCanAttackConditions(burst.Aim)) { StopAttack(force: false); return; }
        burst.CountShot();
        // The last shot is followed by a pause too, so the burst still counts as running until
        // that is over and TryAim finds no shot left.
        burst.Pause();
        FireVolley(burst.Aim);
    }
}
