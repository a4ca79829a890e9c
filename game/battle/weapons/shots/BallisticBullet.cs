/*
 * Flies one pooled grenade along a ballistic arc and deals its area damage where it comes down.
 * Throw fills in the per-throw state and calls Launch, which needs attacker and config set first
 * because gravity, radius and battlefield are read through them. Update then moves it along the
 * arc until something is met or time runs out, and calls Explode. That either releases the bullet
 * or calls Launch again for the next bounce, with the same damage and critical.
 */
namespace Battle;

/// <summary>A grenade. It explodes at the first thing on its arc, the ground at the latest, and may bounce on to explode again.</summary>
public sealed class BallisticBullet : Body
{
    readonly BallisticBulletTemplate template;
    readonly Victims victims = new();
    Attacker attacker = null!;
    BallisticWeaponCharacteristic config = null!;
    Ref<LandingMark> mark;
    Vector3 launchPoint, launchVelocity;
    CriticalType critical;
    double damage;
    float speed, age, lifeTime, flightTime;         // age and flightTime are by the arc's clock, which runs `speed` times as fast
    int explosionsLeft;

    BallisticBullet(BallisticBulletTemplate template)
    {
        this.template = template;
        Scale = new(template.size);
        Add(new Model(template.shape) { HidesNobody = true });
        if (template.trail is { } trail) Add(trail.Make());
    }

    Battlefield Battlefield => attacker.Battlefield;
    float Gravity => config.gravityForCalculationBallistic;
    /// <summary>
    /// Worked out at each read: the landing mark takes the value at launch, the blast the one at
    /// impact.
    /// </summary>
    float Radius => (float)attacker.Parameters.GetAoeRadius(config);

    /// <summary>`damage` has the critical factor in it.</summary>
    public static void Throw(
        Attacker attacker, BallisticWeaponCharacteristic config, Vector3 from, Vector3 target, double damage, CriticalType critical)
    {
        var bullet = attacker.Battlefield.Pool.Get(config.Bullet(attacker.Battlefield.Random), static t => new BallisticBullet(t));
        bullet.attacker = attacker;
        bullet.config = config;
        bullet.damage = damage;
        bullet.critical = critical;
        bullet.speed = (float)attacker.Parameters.GetBallisticProjectileSpeed(config);
        bullet.lifeTime = 0;
        // BounceCount is the number of explosions: with 3 it explodes, bounces, explodes, bounces
        // and explodes for the last time. 0 and 1 both give a single explosion.
        bullet.explosionsLeft = config.BounceCount;
        bullet.Launch(from, BallisticsUtils.LaunchVelocity(from, target, config.velocity, config.gravityForCalculationBallistic));
        bullet.Active = true;
    }

    /// <summary>
    /// Also takes the mark away when the bullet is switched off in mid-flight, without an
    /// explosion.
    /// </summary>
    protected override void OnDisable() => mark.Get?.Release();

    protected override void Update(float dt)
    {
        if (dt == 0) return;
        age += dt * speed;
        lifeTime += dt;
        // Launch sets age back to 0 but not lifeTime, so lifeTime limits all bounces together and
        // age a single arc.
        if (age > template.maxLifeTime || lifeTime > template.maxLifeTime) { Explode(Position, null); return; }

        // Capped at flightTime, so that the last step ends at the landing point and not below it.
        // The ray then covers the whole way from the old position, and what it meets comes before
        // the ground.
        var next = BallisticsUtils.PointAt(launchPoint, launchVelocity, Gravity, MathF.Min(age, flightTime));
        var way = next - Position;
        // The velocity at this age: launched upwards at 10 under a gravity of 20, it is level at
        // age 0.5. Explode reflects Forward, so the bounce depends on this.
        Rotation = Bearing.Look(launchVelocity - Vector3.UnitY * (Gravity * age));
        mark.Get?.Fill = MathF.Min(1, age / flightTime);
        if (Battlefield.Colliders.Ray(Position, way, AttackLayers.GetMaskForFraction(attacker.Fraction), out var hit))
            Explode(hit.Point, hit.Normal);
        else if (age >= flightTime) Explode(next, Vector3.UnitY);
        else Position = next;
    }

    void Launch(Vector3 from, Vector3 velocity)
    {
        launchPoint = from;
        launchVelocity = velocity;
        age = 0;
        Position = from;
        Rotation = Bearing.Look(velocity);
        // At least one step long, because Update divides by it.
        flightTime = MathF.Max(MainLoop.Step, BallisticsUtils.FlightTime(from, velocity, Gravity));
        // Gravity changes only the height, so the landing point is plain velocity times time: from
        // (0, 1, 0) at (3, 5, 0) for 2 seconds gives (6, 0, 0).
        if (template.landVfx)
            mark = LandingMark.Show(Battlefield.Pool, (from + velocity * flightTime) with { Y = 0 }, Radius, attacker.Fraction);
    }

    /// <summary>`normal`: of what it met; none when its time ran out, which also ends its bounces.</summary>
    void Explode(Vector3 at, Vector3? normal)
    {
        float radius = Radius;
        Battlefield.Play(template.impactVfx, template.impactSound, at with { Y = MathF.Min(at.Y, 0.08f) }, size: radius);
        bool isUnitHit = HurtAround(at, radius);
        Battlefield.Obstacles.Knock(at, radius);
        // Must come before Launch, which puts the next mark in the same field.
        mark.Get?.Release();
        attacker.PublishImpact(at, isUnitHit, critical);
        // The bounce starts 0.02 off the surface, so that the next ray does not begin in it. Its
        // pace comes from the launch, not the impact: 12 with an attenuation of 1.5 gives 8.
        if (--explosionsLeft < 1 || normal is not { } surface) Release();
        else Launch(at + surface * 0.02f, Vector3.Reflect(Forward, surface) * (launchVelocity.Length() / config.AttenuationPerBounce));
    }

    bool HurtAround(Vector3 at, float radius)
    {
        var impulse = config.ballisticImpulseSettings is { makeImpulseOnHit: true } settings ? settings : null;
        var blow = attacker.MakeBlow(damage, critical, (attacker.Parameters.MainWeaponCharacteristics ?? config).Label);
        bool isUnitHit = false;
        victims.Gather(Battlefield, attacker.Fraction);
        if (impulse != null) victims.SortFarthestFirst(at);
        for (int i = 0; i < victims.Count; i++)
        {
            var unit = victims[i];
            // Distance goes by hit point, so a wide unit may fail it while its collider is at the
            // blast. Touches lets it in when the collider is within 0.1 of the centre.
            if (!unit.IsAlive || unit.GetClosestHitPoint(at).Distance > radius && !Touches(unit, at)) continue;
            isUnitHit = true;
            attacker.HitInArea(unit, blow, at);
            if (impulse != null) unit.HandleImpulse(at, radius, impulse);
        }
        return isUnitHit;
    }

    /// <summary>A boss can be wider than the blast that lands on it.</summary>
    static bool Touches(Unit unit, Vector3 at) =>
        Vector3.DistanceSquared(unit.GetClosestHitPoint(at).Point.Collider.Closest(at), at) < 0.01f;
}
