namespace Battle;

// Where a projectile goes after it has bounced off.
partial class Projectile
{
    /// <summary>How far a bounce off a unit strays when there is nobody to go for.</summary>
    const float StrayRadius = 0.8f;

    bool TryRicochet(Vector3 normal, Unit? hitUnit)
    {
        var direction = config is { ShouldRicochetByAttackDuration: true, AttackDirectionData: TargetAttackDirectionData aim }
            ? ToNextEnemy(aim.targetType, hitUnit) : Reflect(normal, hitUnit);
        if (direction.LengthSquared() < 1e-10f) return false;
        trajectory.Redirect(UsesBoxCast ? direction with { Y = 0 } : direction);
        distance = FullDistance;
        unitBouncedOff = hitUnit;
        return true;
    }

    Vector3 ToNextEnemy(TargetType best, Unit? hitUnit)
    {
        var search = new TargetSearch(best, Position, 0, config.RicochetRadius, 0, Battlefield.Colliders);
        search.Scan(Battlefield.Enemies.GetAvailableEnemies, attacker.Fraction, except: hitUnit);
        target = search.Found;
        return search.Found?.HitPoint.WorldPosition - Position ?? default;
    }

    Vector3 Reflect(Vector3 normal, Unit? hitUnit)
    {
        ricochetCount--;
        var reflected = Bearing.Horizontal(Vector3.Reflect(Forward, normal));
        (victims ??= new()).Gather(Battlefield, attacker.Fraction, Position, config.RicochetRadius);
        for (int i = 0; i < victims.Count; i++)
        {
            if (victims[i] == hitUnit || !victims[i].IsAlive) continue;
            var point = victims[i].GetClosestHitPoint(Position).Point.WorldPosition;
            if (!InFOV.IsInFOV(Position.XZ(), reflected.XZ(), point.XZ(), config.RicochetAngle)) continue;
            target = victims[i];        // or a homing shot would turn back to the one whom it has left
            return point - Position;
        }
        return hitUnit == null ? reflected : Battlefield.Random.Around(reflected, StrayRadius);
    }
}
