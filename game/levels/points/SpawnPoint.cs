namespace Levels;

/// <summary>A place where enemies and objects appear.</summary>
public sealed class SpawnPoint : ScenePoint
{
    [Inject] readonly SpawnPointManager manager = null!;

    /// <summary>The enemies it serves. There is no wildcard.</summary>
    public EnemyTag[] tags = [];
    public string[] objectTags = [];
    /// <summary>The name of the nest that it belongs to. It is switched off when the nest is beaten.</summary>
    [InScene<Enemy>] public string? enemy;

    List<Body> Enemies => field ??= [];
    public int EnemiesCount => Enemies.Count;
    public int ObjectsCount { get; set; }

    /// <summary>The game time until which a spawn effect plays here; a point shows one at a time.</summary>
    public double SpawnEffectUntil { get; set; }

    public void AddEnemy(Body unit) => Enemies.Add(unit);
    public void RemoveEnemy(Body unit) => Enemies.Remove(unit);
    public void IncrementObjectCount() => ObjectsCount++;

    public bool ContainsTag(string objectTag) => objectTags.Contains(objectTag, StringComparer.InvariantCultureIgnoreCase);

    protected override void OnEnable() => manager.Add(this);
    protected override void OnDisable() => manager.Remove(this);

    protected override void Start()
    {
        if (Find<Enemy>(enemy) is { } nest) nest.OnDead += _ => Enabled = false;
    }
}

/// <summary>Finds spawn points, empty ones first. With a `maxRadius` of 0 distances are not looked at.</summary>
public sealed class SpawnPointManager(Random random) : PointManager<SpawnPoint>(random)
{
    public SpawnPoint? RandomPointInRadius(
        EnemyTag tag, string? group = null, Vector3 from = default, float maxRadius = 0, float minRadius = 0)
    {
        foreach (var p in Within(group, from, maxRadius, minRadius))
            if (p.tags.Contains(tag)) AddCandidate(p, Math.Min(p.EnemiesCount, 1));
        return PickCandidate();
    }

    public SpawnPoint? RandomPointInRadius(
        string? objectTag, string? group = null, Vector3 from = default, float maxRadius = 0, float minRadius = 0)
    {
        foreach (var p in Within(group, from, maxRadius, minRadius))
            if (string.IsNullOrEmpty(objectTag) || p.ContainsTag(objectTag)) AddCandidate(p, Math.Min(p.EnemiesCount, 1));
        return PickCandidate();
    }

    /// <summary>One of those with the fewest objects.</summary>
    public SpawnPoint? RandomPointInRadiusForObjects(
        string? objectTag, string? group = null, Vector3 from = default, float maxRadius = 0, float minRadius = 0)
    {
        foreach (var p in Within(group, from, maxRadius, minRadius))
            if (string.IsNullOrEmpty(objectTag) || p.ContainsTag(objectTag)) AddCandidate(p, p.ObjectsCount);
        return PickCandidate();
    }

    IEnumerable<SpawnPoint> Within(string? group, Vector3 from, float maxRadius, float minRadius) =>
        Points.Where(p => p.IsIn(group)
            && (maxRadius == 0 || p.DistanceTo(from) is var distance && distance <= maxRadius && distance >= minRadius));
}
