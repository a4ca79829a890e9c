namespace Levels;

/// <summary>A place that enemies walk or jump to.</summary>
public sealed class WayPoint : ScenePoint
{
    [Inject] readonly WayPointManager manager = null!;

    public bool ShouldBeUsedInRandomMove = true;
    /// <summary>The enemies that may use it; without any, all of them.</summary>
    public EnemyTag[] tags = [];

    List<Body> Enemies => field ??= [];
    public int EnemiesCount => Enemies.Count;

    /// <summary>Books it, so that others prefer free ones.</summary>
    public void AddEnemy(Body enemy) => Enemies.Add(enemy);
    public void RemoveEnemy(Body enemy) => Enemies.Remove(enemy);

    public bool Admits(EnemyTag tag) => tag == EnemyTag.All || tags.Length == 0 || tags.Contains(EnemyTag.All) || tags.Contains(tag);

    protected override void OnEnable() => manager.Add(this);
    protected override void OnDisable() => manager.Remove(this);
}

/// <summary>Finds way points. The random searches prefer those that nobody has booked.</summary>
public sealed class WayPointManager(Random random) : PointManager<WayPoint>(random)
{
    public bool TryGetNearest(string? group, Vector3 position, out WayPoint point,
        IReadOnlyList<string>? includeList = null, IReadOnlyList<string>? excludeList = null, EnemyTag tag = EnemyTag.All) =>
        (point = Nearest(position, includeList, excludeList, p => p.IsIn(group) && p.Admits(tag))!) != null;

    public bool TryGetRandomWayPoint(string? group, out WayPoint point, EnemyTag tag = EnemyTag.All) =>
        TryGetNearestRandom(group, default, float.MaxValue, out point, null, tag);

    public bool TryGetNearestRandom(string? group, Vector3 position, float radius, out WayPoint point,
        IReadOnlyList<string>? excludeList = null, EnemyTag tag = EnemyTag.All)
    {
        foreach (var p in Points)
            if (p.ShouldBeUsedInRandomMove && p.IsIn(group) && p.Admits(tag)
                && p.DistanceTo(position) <= radius && excludeList?.Contains(p.Name) != true)
                AddCandidate(p, Math.Min(p.EnemiesCount, 1));
        return (point = PickCandidate()!) != null;
    }
}
