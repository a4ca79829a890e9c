namespace Battle;

/// <summary>
/// One search for the best unit around a point, through as many lists as it is given. It keeps the best with a free line and the best
/// behind an obstacle, and prefers the first. Of equals, the one met first stays. Without `lineCheck` all lines count as free.
/// </summary>
public struct TargetSearch(TargetType best, Vector3 point, float minRange, float maxRange, float ownerSize, Colliders? lineCheck = null)
{
    readonly record struct Candidate(Unit? Unit, double MaxHealth, float Distance)
    {
        public bool Beats(in Candidate other) =>
            other.Unit == null || MaxHealth > other.MaxHealth || MaxHealth == other.MaxHealth && Distance < other.Distance;
    }

    Candidate bestInSight, bestBehindObstacle;

    public readonly Unit? Found => bestInSight.Unit ?? bestBehindObstacle.Unit;
    public readonly float Distance => bestInSight.Unit != null ? bestInSight.Distance
        : bestBehindObstacle.Unit != null ? bestBehindObstacle.Distance : float.MaxValue;

    /// <summary>All who are not of the owner's side, the latest first.</summary>
    public void Scan(IReadOnlyList<Enemy> units, Fraction ownerFraction, Unit? except = null)
    {
        for (int i = units.Count; i-- > 0;)
            if (units[i] is var unit && unit.Fraction != ownerFraction && unit != except) Consider(unit);
    }

    /// <summary>Priority by priority, until there is somebody.</summary>
    public void Scan(IReadOnlyList<Enemy> units, IReadOnlyList<TargetPriority> priorities, Unit? except = null)
    {
        for (int p = 0; p < priorities.Count && (p == 0 || Found == null); p++) Scan(units, priorities[p], except);
    }

    /// <summary>Those whom one priority means, the earliest first.</summary>
    public void Scan(IReadOnlyList<Enemy> units, TargetPriority priority, Unit? except = null)
    {
        for (int i = 0; i < units.Count; i++)
            if (units[i] is var unit && unit != except && priority.Fits(unit)) Consider(unit);
    }

    void Consider(Enemy unit)
    {
        if (!unit.IsAlive || !unit.IsActive || !unit.IsCanBeTarget || unit.Tag == EnemyTag.Untargetable) return;
        var (hitPoint, distance) = unit.GetClosestHitPoint(point);
        bool touches = distance < unit.Size + ownerSize;
        if (!touches && distance <= minRange || distance >= unit.Size + maxRange) return;

        var candidate = new Candidate(unit, best == TargetType.MaxHp ? unit.Health!.MaxValue : 0, distance);
        if (!candidate.Beats(bestInSight)) return;            // whatever its line is like, it would not be chosen
        if (lineCheck?.Ray(
            point, Bearing.Normalized(hitPoint.WorldPosition - point) * distance, AttackLayers.ObstacleHitMask, out _) != true)
            bestInSight = candidate;
        else if (candidate.Beats(bestBehindObstacle)) bestBehindObstacle = candidate;
    }
}
