namespace Levels;

/// <summary>A place that a weapon may aim at instead of a unit.</summary>
public sealed class TargetingPoint : ScenePoint
{
    [Inject] readonly TargetingPointManager manager = null!;

    /// <summary>It serves a weapon if it has all of that weapon's tags; without any, it serves all.</summary>
    public string[] weaponTags = [];

    public bool ContainsTag(string tag) => weaponTags.Contains(tag, StringComparer.InvariantCultureIgnoreCase);

    public bool Serves(IEnumerable<string>? tags) =>
        weaponTags.Length == 0 || tags == null || tags.All(tag => string.IsNullOrEmpty(tag) || ContainsTag(tag));

    protected override void OnEnable() => manager.Add(this);
    protected override void OnDisable() => manager.Remove(this);
}

public sealed class TargetingPointManager(Random random, MainLoop loop) : PointManager<TargetingPoint>(random)
{
    /// <summary>`timings`: until which game time each point rests for the weapon that asks.</summary>
    public TargetingPoint? RandomPointInRadius(IEnumerable<string>? weaponTags, string? group, Vector3 from, float radius,
        IReadOnlyDictionary<TargetingPoint, double>? timings = null)
    {
        foreach (var p in Points)
            if (p.IsIn(group) && p.DistanceTo(from) <= radius
                && loop.GameTime >= (timings?.GetValueOrDefault(p) ?? 0) && p.Serves(weaponTags)) AddCandidate(p);
        return PickCandidate();
    }
}
