/*
 * Throws grenades at chosen points, as a volley that can spread over several frames. Begin sets
 * grenadesLeft and throws the first at once; Tick throws the others as their pauses run out. Both
 * go through ThrowNext, which picks a point and passes it to Throw. While grenadesLeft is above 0
 * the attack counts as running, so setting it to 0 is how the volley is broken off.
 */
namespace Battle;

/// <summary>Throws a volley of grenades, one after another.</summary>
public sealed class BallisticWeaponAttack(
    Attacker attacker, BallisticWeaponCharacteristic config, Body projectileStartTr, Body grenadeLaunchPoint)
    : WeaponAttackBehaviour(attacker, projectileStartTr)
{
    readonly AimPoints aimPoints = new(attacker.Battlefield, config, config);
    readonly DevelopmentThrow? developmentThrow = attacker.Owner is Player hero ? hero.Scope.Get<DevelopmentThrow>() : null;
    AttackDirectionBehaviour? aim;
    Countdown pause;
    int grenadesLeft;

    public override bool IsRunning => grenadesLeft > 0;

    public override void Tick(float dt)
    {
        if (developmentThrow?.PressedGround() is { } pressed && base.CheckCanAttackConditions(null)) Throw(pressed);
        if (grenadesLeft == 0 || !pause.IsOver(dt)) return;
        // Only an angle aim moves on between grenades; a target aim keeps its target. With the
        // count at 0 ThrowNext does nothing, so PointAtTarget is not reached from here without an
        // owner.
        if (Attacker.Owner is not { IsAlive: true, CanAttack: true } || aim is AngleAttackDirectionBehaviour && !aim.TryAdvance())
            grenadesLeft = 0;
        ThrowNext();
    }

    public override void StopAttack(bool force)
    {
        grenadesLeft = 0;
        base.StopAttack(force);
    }

    protected override bool CheckCanAttackConditions(AttackDirectionBehaviour? aim) =>
        base.CheckCanAttackConditions(config.AttackRandomIfNoTarget ? null : aim);

    protected override void Begin(AttackDirectionBehaviour? aim)
    {
        if (!CheckCanAttackConditions(aim)) return;
        this.aim = aim;
        grenadesLeft = Math.Max(0, config.GetBaseProjectileCount(Parameters));
        pause = default;
        ThrowNext();
    }

    /// <summary>Grenades for which no point was found are skipped without a pause.</summary>
    void ThrowNext()
    {
        while (grenadesLeft > 0)
        {
            // Falls before the point is sought, so the loop ends even if no point is ever found.
            grenadesLeft--;
            if ((aim is TargetAttackDirectionBehaviour ? PointAtTarget(aim.AttackTarget) : PointAhead()) is not { } point) continue;
            // Adds to what the last pause left over: with a delay of 0.5 and an overshoot of 0.02,
            // the next grenade comes after 0.48 seconds.
            pause.Add(config.perShootDelay);
            Throw(point);
            return;
        }
    }

    void Throw(Vector3 point)
    {
        double damage = Parameters.GetAoeDamage(config);
        var critical = Attacker.CheckCritical(ref damage);
        BallisticBullet.Throw(Attacker, config, grenadeLaunchPoint.WorldPosition, point, damage, critical);
    }

    Vector3? PointAtTarget(Unit? target)
    {
        if (target == null && config is { TargetType: BallisticWeaponCharacteristic.Target.Closest, AttackRandomIfNoTarget: false })
            return null;
        var nearest = target?.GetClosestHitPoint(Attacker.Owner!.WorldPosition).Point.WorldPosition;
        var point = aimPoints.Choose(grenadeLaunchPoint.WorldPosition, nearest, (float)Parameters.GetAccuracyVar(config));
        // Keeps the previous position when no point was found.
        AttackPosition = point ?? AttackPosition;
        return point;
    }

    Vector3 PointAhead()
    {
        var point = Battlefield.Random.Around(
            ProjectileStartTr.WorldPosition + Heading(aim) * config.AttackDistance, (float)Parameters.GetAccuracyVar(config));
        return config.MustAccuracyVarBeWithinPathfinder ? Battlefield.Ground.Nearest(point with { Y = 0 }) : point;
    }
}
