using static Battle.BallisticWeaponCharacteristic;

namespace Battle;

/// <summary>Chooses the points at which one weapon shoots or throws, and remembers which targeting points it has to let rest.</summary>
sealed class AimPoints(Battlefield battlefield, BaseWeaponCharacteristics config, IAimsAtPoint aim)
{
    const int RANDOM_WALKABLE_POS_TRY_COUNT = 100;

    readonly Dictionary<TargetingPoint, double> targetingTimings = [];

    /// <summary>
    /// `target` matters only for the type Closest. Without a target, the point is anywhere in range. Null when no point was found.
    /// </summary>
    public Vector3? Choose(Vector3 from, Vector3? target, float accuracyVar) => aim.TargetType switch
    {
        Target.Closest when target is { } at => Scatter(at, accuracyVar),
        Target.Closest or Target.Random => Scatter(from, config.AttackDistance),
        Target.TargetingPoint => Reserve(from, accuracyVar),
        _ => throw new ArgumentOutOfRangeException(nameof(aim), aim.TargetType, null),
    };

    Vector3? Scatter(Vector3 middle, float radius)
    {
        if (!aim.MustAccuracyVarBeWithinPathfinder) return battlefield.Random.Around(middle, radius);
        for (int i = 0; i < RANDOM_WALKABLE_POS_TRY_COUNT; i++)
            if (battlefield.Random.Around(middle, radius) with { Y = 0 } is var point && battlefield.Ground.IsFree(point)) return point;
        return null;
    }

    Vector3? Reserve(Vector3 from, float seconds)
    {
        var point = battlefield.TargetingPoints.RandomPointInRadius(
            config.WeaponTags, aim.TargetGroup, from, config.AttackDistance, targetingTimings);
        if (point != null && seconds > 0) targetingTimings[point] = battlefield.Loop.GameTime + seconds;
        return point?.Position;
    }
}
