namespace Levels;

/// <summary>A marked place of a scene.</summary>
public abstract class ScenePoint : SceneBehaviour
{
    /// <summary>Searches that name a group find only its points.</summary>
    public string? group;

    public bool IsIn(string? wanted) => string.IsNullOrEmpty(wanted) || wanted == group;
}

/// <summary>The points of one kind in the scene, in the order in which they came.</summary>
public abstract class PointManager<T>(Random random) where T : ScenePoint
{
    readonly List<T> points = [], cache = [];
    int leastLoad;

    public IReadOnlyList<T> Points => points;

    public void Add(T point) => points.Add(point);
    public void Remove(T point) => points.Remove(point);

    public bool TryGetByName(string name, out T point) => (point = points.Find(p => p.Name == name)!) != null;

    public bool TryGetNearest(
        Vector3 position, out T point, IReadOnlyList<string>? includeList = null, IReadOnlyList<string>? excludeList = null) =>
        (point = Nearest(position, includeList, excludeList, static _ => true)!) != null;

    /// <summary>The nearest point that fits; of equally near ones, the first.</summary>
    protected T? Nearest(Vector3 position, IReadOnlyList<string>? includeList, IReadOnlyList<string>? excludeList, Predicate<T> fits) =>
        points
        .Where(p => (includeList is not { Count: > 0 } || includeList.Contains(p.Name)) && excludeList?.Contains(p.Name) != true && fits(p))
        .MinBy(p => p.DistanceTo(position));

    /// <summary>Adds a point for the next pick, in which only those with the least load take part.</summary>
    protected void AddCandidate(T point, int load = 0)
    {
        if (load < leastLoad) cache.Clear();
        if (cache.Count == 0) leastLoad = load;
        if (load == leastLoad) cache.Add(point);
    }

    /// <summary>One of the candidates; null if there was none.</summary>
    protected T? PickCandidate()
    {
        var drawn = cache.Count > 0 ? random.Pick(cache) : null;
        cache.Clear();
        return drawn;
    }
}
