/*
 * Decides what a projectile's way runs into and deals the damage. SetupHits prepares each flight;
 * TryHit then searches one stretch, by ray or by swept box, and passes what it finds to
 * TryDamageWithRemove. That lets the shot fly on or calls Land, which plays the impact and tries a
 * ricochet before it releases the projectile. A result of true travels back up to stop the step,
 * as the projectile has then been moved or released. Expire ends a flight that met nothing.
 */
using System.Runtime.CompilerServices;

namespace Battle;

// What a projectile meets, and what follows: it flies on, bounces off, or ends.
partial class Projectile
{
    [InlineArray(24)] struct Hits { Hit first; }

    /// <summary>Whom it has hit in this flight, and when.</summary>
    readonly Dictionary<Unit, double> damagedUnits = new(capacity: 3);
    /// <summary>
    /// Shared with the ricochet search, which gathers it anew. Land is through with the blast by
    /// then.
    /// </summary>
    Victims? victims;
    Layers mask;
    CriticalType critical;
    double damage;
    float aoeRadius;
    int ricochetCount;
    bool canPierce;
    /// <summary>
    /// Left out of the casts, since the shot starts again right at its surface. A bounce off a wall
    /// sets it to null.
    /// </summary>
    Unit? unitBouncedOff;

    /// <summary>It looks with a box instead of a ray.</summary>
    bool UsesBoxCast => canPierce || config.PierceIgnoreObstacle;

    void SetupHits(CriticalType critical, double damage)
    {
        var parameters = attacker.Parameters;
        this.critical = critical;
        this.damage = damage;
        mask = AttackLayers.GetMaskForFraction(attacker.Fraction);
        unitBouncedOff = null;
        canPierce = parameters.GetCanPierce(config);
        ricochetCount = parameters.GetRicochetCount(config);
        aoeRadius = config.aoe ? (float)parameters.GetAoeRadius(config) : 0;
        damagedUnits.Clear();
    }

    /// <summary>True when it has ended or bounced off, and so does not go this way.</summary>
    bool TryHit(Vector3 from, Vector3 direction, float length)
    {
        bool met = Battlefield.Colliders.Ray(from, direction * length, mask, out var first, except: unitBouncedOff);
        if (!UsesBoxCast) return met && TryDamageWithRemove(first);

        // The ray finds the nearest wall or invulnerable part, and the box then searches only up
        // to there. With a length of 2 and a wall at 0.5, units behind the wall are not hit.
        bool blocked = met && !config.PierceIgnoreObstacle && (first.Collider.Unit() == null || first.Collider.IsNoDamagable());
        if (TryPierceEnemiesWithRemove(from, direction, blocked ? first.Distance : length)) return true;
        if (blocked) Land(first, null);
        return blocked;
    }

    bool TryPierceEnemiesWithRemove(Vector3 from, Vector3 direction, float length)
    {
        Hits buffer = default;
        Span<Hit> hits = buffer;
        var box = Solid.Box(2 * config.PierceHalfExtents.X, 2 * config.PierceHalfExtents.Y, 0.01f).At(from, Bearing.Look(direction));
        foreach (var hit in hits[..Battlefield.Colliders.CastAll(
            box, direction * length, mask & ~AttackLayers.ObstacleHitMask, hits, except: unitBouncedOff)])
        {
            if (hit.Collider.Unit() is not { IsAlive: true } unit) continue;
            // A piercing shot can overlap one unit for several steps. With an interval of 0.5, a
            // unit hit at 10.0 is passed over at 10.3 and can be hurt again at 10.5.
            bool mayHit = !damagedUnits.TryGetValue(unit, out double last) || Loop.GameTime - last >= config.MinPierceIntervalSameEnemy;
            if (mayHit && TryDamageWithRemove(hit)) return true;
        }
        return false;
    }

    bool TryDamageWithRemove(in Hit hit)
    {
        float bonusDistance = config.OverDistanceDamageModificator;
        var unit = hit.Collider.Unit();
        if (unit is { IsAlive: false } or { IsCanBeTarget: false }) return false;           // beaten and untargetable units give no cover
        if (hit.Collider.IsNoDamagable()) unit = null;
        // Past bonusDistance damage grows in proportion: 10 damage with a distance of 5 becomes 16
        // after 8 metres. A unit that refuses the damage counts as an obstacle from here on.
        if (unit != null && !TryTakeDamage(
            unit, bonusDistance > 0 && movedDistance > bonusDistance ? damage * movedDistance / bonusDistance : damage,
            hit.Point)) unit = null;

        if (unit != null) damagedUnits[unit] = Loop.GameTime;
        // Bounces come before piercing: while any are left, the shot lands on a unit it has hurt
        // instead of going through.
        if (canPierce && (unit != null ? ricochetCount < 1 : config.PierceIgnoreObstacle))
        {
            if (unit != null) Battlefield.Play(template.pierceImpact ?? template.impact, null, hit.Point with { Y = Position.Y }, -Forward);
            return false;
        }
        Land(hit, unit);
        return true;
    }

    bool TryTakeDamage(Unit unit, double amount, Vector3 at)
    {
        if (!attacker.TryTakeDamage(unit, amount, critical, at)) return false;
        if (config.ImpulseSettings is { makeImpulseOnHit: true } impulse)
            unit.HandleImpulse(at, Vector3.Distance(at, unit.HitPoint.WorldPosition), impulse);
        return true;
    }

    void Land(in Hit hit, Unit? unit)
    {
        var normal = hit.Normal == default ? -Forward : hit.Normal;
        // Set off the surface, so that the next cast does not start in it. Box shots keep their
        // height.
        Position = (UsesBoxCast ? hit.Point with { Y = Position.Y } : hit.Point) + normal * 0.02f;
        // Before the ricochet, which turns the body: the effect needs the old Forward.
        HandleImpact(unit != null);
        if (ricochetCount < 1 || !TryRicochet(normal, unit)) Release();
    }

    void Expire()
    {
        HandleImpact(isUnitHit: false, isSpent: true);
        Release();
    }

    void HandleImpact(bool isUnitHit, bool isSpent = false)
    {
        if (isSpent && template.fizzle != null) Battlefield.Play(template.fizzle, null, Position, Forward);
        else Battlefield.Play(template.impact, template.impactSound, Position, -Forward);
        attacker.PublishImpact(Position, isUnitHit, critical);
        // Even a shot without a blast knocks obstacles within 0.1.
        Battlefield.Obstacles.Knock(Position, MathF.Max(aoeRadius, 0.1f));
        if (aoeRadius <= 0) return;

        (victims ??= new()).Gather(Battlefield, attacker.Fraction, Position, aoeRadius);
        // Area damage is a value of its own, without the critical factor that `damage` already
        // has, so it is multiplied here. The unit hit directly is not left out below.
        double amount = attacker.Parameters.GetAoeDamage(config) * attacker.CriticalFactor(critical);
        for (int i = 0; i < victims.Count; i++)
            TryTakeDamage(victims[i], amount, victims[i].GetClosestHitPoint(Position).Point.Collider.Closest(Position));
    }
}
