/*
 * Decides whom a spray reaches, while StreamWeaponAttack runs the ticks and deals the damage.
 * Spray sets the radius and starts the stream; at each tick the base class calls UpdateReach, then
 * Covers for each living victim, and OnCovered after a hit. BurstSprayWeaponAttack strings several
 * sprays together with a Burst. Its burst goes on running between two streams, and Tick uses that
 * gap to time the pause.
 */
namespace Battle;

/// <summary>Hurts all in a sector before the muzzle.</summary>
public class SprayWeaponAttack(Attacker attacker, SprayWeaponCharacteristic config, Body attackPoint)
    : StreamWeaponAttack(attacker, config.effect, attackPoint)
{
    float radius;

    protected override float Duration => config.sprayTime;
    protected override float TickTime => config.AttackTickTime(Parameters.ParamsModifier);
    protected override float OriginOffset => config.sprayCalculationPositionOffSet;
    protected override bool ThrowsBack => config.ballisticImpulseSettings is { makeImpulseOnHit: true };
    protected override bool AddsBonusFirst => true;

    /// <summary>Neither a cloud all round nor a wave.</summary>
    bool IsJet => config is { sprayAngle: < 180, SprayWidth: null, StartSprayLength: null };

    public override void FixedTick(float dt)
    {
        // Haste shortens the stream, so the radius must grow faster to match. From 2 to 10 in 4
        // seconds is 2 per second; at a haste of 2 it is 4 per second, for 2 seconds.
        if (IsStreaming && config is { StartSprayLength: { } start, sprayTime: > 0 })
            radius += (config.sprayLength - start) * Haste * dt / config.sprayTime;
    }

    protected override void Begin(AttackDirectionBehaviour? aim) => Spray(aim, reaimsEachTick: aim is AngleAttackDirectionBehaviour);

    protected void Spray(AttackDirectionBehaviour? aim, bool reaimsEachTick)
    {
        OnShoot();
        float length = (float)Parameters.GetSprayLength(config);
        // Must be set before BeginStream, which already hurts with this radius.
        radius = config.StartSprayLength ?? length;
        BeginStream(aim, reaimsEachTick);
        Stream?.Size = length / config.sprayLength;
    }

    protected override void UpdateReach(Vector3 origin, Vector3 forward) => DamageCover(origin, forward * radius);

    protected override bool Covers(Vector3 origin, Vector3 forward, Unit unit)
    {
        var hitPoint = unit.GetClosestHitPoint(origin).Point;
        var point = hitPoint.WorldPosition;
        // A radius of 6 and a width of 2 cover only the ring from 4 to 6.
        float inner = config.SprayWidth is { } width ? radius - width : 0;
        if (!InFOV.IsInFOV(origin.XZ(), forward.XZ(), point.XZ(), config.sprayAngle, inner, radius)
            && !(IsJet && unit == Target && Touches(origin, forward, hitPoint))) return false;
        // Other units are hit even through obstacles.
        bool canHide = unit.NoDamagable || config.enableCollision && point.Y > 0;
        return !canHide || !Battlefield.IsBlocked(Attacker.Owner!, unit, by: AttackLayers.ObstacleHitMask);
    }

    protected override void OnCovered(Vector3 origin, Unit unit)
    {
        if (ThrowsBack) unit.HandleImpulse(origin, radius, config.ballisticImpulseSettings!);
    }

    /// <summary>
    /// True when the jet's middle line meets the body. IsInFOV looks only at the middle of the body: that can be out of reach when the rim
    /// of a boss is in range, and behind the muzzle when the hero stands on a small enemy.
    /// </summary>
    bool Touches(Vector3 origin, Vector3 forward, HitCollider body)
    {
        // Finds the point of the jet nearest to the body, taking `jet` as a unit vector. With a
        // jet along (0, 1), a radius of 5 and a body at (1, 6), the clamp gives (0, 5), about 1.41
        // away, so a body radius of 1.5 touches.
        Vector2 way = (body.WorldPosition - origin).XZ(), jet = forward.XZ();
        return Vector2.Distance(way, jet * Math.Clamp(Vector2.Dot(way, jet), 0, radius)) <= body.Radius;
    }
}

/// <summary>Several sprays with each attack, with a pause between them.</summary>
public sealed class BurstSprayWeaponAttack(Attacker attacker, BurstSprayWeaponCharacteristic config, Body attackPoint)
    : SprayWeaponAttack(attacker, config, attackPoint)
{
    readonly Burst burst = new(attacker.Parameters, config);
    bool pausing;

    public override bool IsRunning => burst.IsRunning;
    public override bool CanShootWhenReloading => burst.RemainingShots > 0;

    public override void OnReload() => burst.RemainingShots = 0;

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (!burst.IsRunning || IsStreaming) return;
        // A pause starts once, after the stream has ended. When a full burst has been fired there
        // is none: SprayNext runs at once, finds no shot left and ends the burst.
        if (!pausing && burst.Fired < burst.ShotsPerBurst)
        {
            pausing = true;
            burst.Pause();
        }
        else if (!pausing || burst.IsPauseOver(dt)) SprayNext();
    }

    public override void StopAttack(bool force)
    {
        burst.End();
        base.StopAttack(force);
    }

    protected override void Begin(AttackDirectionBehaviour? aim)
    {
        burst.Begin(aim);
        SprayNext();
    }

    void SprayNext()
    {
        pausing = false;
        if (!burst.TryAim() || !CheckCanAttackConditions(burst.Aim)) { burst.End(); return; }
        burst.CountShot();
        // TryAim has already moved the aim on for this spray, so its ticks must not do so again.
        Spray(burst.Aim, reaimsEachTick: false);
    }
}
