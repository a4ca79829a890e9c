namespace Battle;

/// <summary>Small things that several states let an enemy do.</summary>
static class EnemyMoves
{
    /// <summary>`speed` is as the statistics store it, not in metres a second.</summary>
    public static void SetPace(this Enemy enemy, double speed) =>
        enemy.Mover.Speed = (float)Math.Max(0, speed) * enemy.SpeedMultiplier * enemy.moveModifier;

    /// <summary>The free place that lies so far from a point, on the enemy's side of it.</summary>
    public static Vector3 PlaceAwayFrom(this Enemy enemy, Vector3 point, float distance) =>
        enemy.NearestWalkable(point + (enemy.Position == point ? -enemy.Forward : Bearing.Horizontal(enemy.Position - point)) * distance);

    public static Vector3 RandomPlaceAround(this Enemy enemy, Vector3 centre, float radius) =>
        enemy.NearestWalkable(enemy.Parameters.Random.Around(centre, radius));

    /// <summary>From now on its weapon attacks by itself, and shows that attachment as a warning each time.</summary>
    public static void OpenFire(this Enemy enemy, string? warning, TargetPriority[] priorities)
    {
        var weapon = enemy.MainWeapon!;
        weapon.SetTransformToActivateOnAttack(enemy.FindAttachment(warning));
        weapon.AimBy(priorities);
        weapon.IsEnable = true;
    }

    public static void CeaseFire(this Enemy enemy)
    {
        var weapon = enemy.MainWeapon!;
        weapon.SetTransformToActivateOnAttack(null);
        weapon.TargetAttackDirectionBehaviour?.PriorityOfTargets = null;
        weapon.IsEnable = false;
    }

    /// <summary>An empty list leaves the aim as it is.</summary>
    public static void AimBy(this Weapon weapon, TargetPriority[] priorities)
    {
        if (priorities.Length == 0 || weapon.TargetAttackDirectionBehaviour is not { } aim) return;
        aim.PriorityOfTargets = priorities;
        weapon.TryUpdateTarget(allowStop: true);
    }

    /// <summary>False when its weapon aims at nothing.</summary>
    public static bool TurnToAttack(this Enemy enemy)
    {
        var aim = enemy.MainWeapon!.AttackPosition;
        if (aim.LengthSquared() < 1e-10f && enemy.MainWeapon.Target == null) return false;
        enemy.RotateTo(aim);
        return true;
    }
}
