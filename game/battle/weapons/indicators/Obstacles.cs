namespace Battle;

/// <summary>The obstacles of a scene that stop shots: aims ask whether any is near, attack indicators what they hide.</summary>
public sealed class Obstacles
{
    internal readonly List<LocationObstacle> All = [];
    internal readonly List<CrumblingCover> Crumbling = [];

    public bool IsAnyInRange(Vector3 point, float range)
    {
        foreach (var obstacle in All)
            if (obstacle.IsInRange(point, range)) return true;
        return false;
    }

    /// <summary>Called where a shot or a blast of any side ends. Wears away the obstacles there that can crumble.</summary>
    public void Knock(Vector3 place, float radius)
    {
        for (int i = Crumbling.Count; i-- > 0;)
            if (Crumbling[i].IsWithin(place, radius)) Crumbling[i].Knock();
    }

    public int GetObstaclesCountInRange(Vector3 point, float range) => GetObstaclesInRange(point, range).Count;

    /// <summary>Those that cut attack indicators, in the order in which they came.</summary>
    public List<AttackIndicatorObstacle> GetObstaclesInRange(Vector3 point, float range) =>
        [.. All.OfType<AttackIndicatorObstacle>().Where(cover => cover.IsInRange(point, range))];

    /// <summary>From right to left. It allocates a list, so code that runs in every frame asks the obstacles one by one instead.</summary>
    public IEnumerable<(Vector2 Left, Vector2 Right)> GetObstaclesOuterPointsXZInRange(Vector3 point, Vector3 forward, float range)
    {
        List<AttackIndicatorObstacle> found = [];
        GetObstaclesInRangeSortedFromRightToLeft(point, forward, range, found);
        foreach (var cover in found) yield return cover.GetOuterPointsXZ(point.XZ());
    }

    /// <summary>Fills `found`, as one sees them from the point when looking along `forward`.</summary>
    public void GetObstaclesInRangeSortedFromRightToLeft(Vector3 point, Vector3 forward, float range, List<AttackIndicatorObstacle> found)
    {
        found.Clear();
        float behind = Bearing.Yaw(-forward);
        foreach (var obstacle in All)
        {
            if (obstacle is not AttackIndicatorObstacle cover || !cover.IsInRange(point, range)) continue;
            int at = found.Count;
            while (at > 0 && Rightness(found[at - 1]) < Rightness(cover)) at--;
            found.Insert(at, cover);
        }

        float Rightness(LocationObstacle obstacle) => (Bearing.Yaw(obstacle.Position - point) - behind + 360) % 360;
    }
}

/// <summary>Marks its body as something that stops shots, for as long as it is switched on.</summary>
public class LocationObstacle : BodyPart
{
    [Inject] readonly Obstacles obstacles = null!;

    public Vector3 Position => Body.WorldPosition;

    /// <summary>Its middle counts, with a metre to spare for its size.</summary>
    public bool IsInRange(Vector3 point, float range) => Position.FastXZSqrDist(point) <= (range + 1) * (range + 1);

    protected override void OnEnable() => obstacles.All.Add(this);
    protected override void OnDisable() => obstacles.All.Remove(this);
}
