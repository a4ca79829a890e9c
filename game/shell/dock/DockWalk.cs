namespace UI.Hub;

/// <summary>
/// Walks the hero onto a station's doormat, round the others. The walk ends as soon as the player steers or presses anything.
/// </summary>
public sealed class DockWalk(Player hero, Ground ground, InputProvider steering, Input input, UiWindowsManager windows) : ITick
{
    const float ArrivalDistance = 0.35f, LongestWalk = 15, LongestDetour = 20;

    /// <summary>The distance to other doormats. It is more than their `Reach`, because she turns a little before each corner.</summary>
    const float Clearance = DockStation.Reach + ArrivalDistance;

    readonly Queue<Vector3> corners = [];
    DockStation[] passed = [];
    float secondsLeft;

    public bool IsWalking => corners.Count > 0;

    public void To(DockStation goal, IEnumerable<DockStation> all)
    {
        var at = hero.Position with { Y = 0 };
        var lanes = DockLanes.Along(at, goal.Position);
        DockStation[] others = [.. all.Where(other => other != goal && !other.IsLocked && !other.IsUnderfoot)];
        corners.Clear();
        secondsLeft = LongestWalk;
        MarkPassed([.. all.Where(other => other != goal)]);

        // A doormat answers once for each entry, so she first leaves the one on which she already stands.
        if (goal.IsUnderfoot)
            corners.Enqueue(at = goal.Position + Vector3.Normalize(lanes[0] - goal.Position) * (goal.Spot.radius + 2 * ArrivalDistance));
        Vector3[] places = [at, .. lanes];
        int[] next = ShortestWay(places, others);
        for (int i = 0; i < lanes.Length; i = next[i])
        {
            if (IsClear(places[i], places[next[i]], others)) corners.Enqueue(places[next[i]]);
            else GoRound(places[i], places[next[i]]);
        }
    }

    /// <summary>For each place, the index of the next one on the shortest clear way to the last.</summary>
    int[] ShortestWay(Vector3[] places, DockStation[] others)
    {
        var next = new int[places.Length];
        var distanceLeft = new float[places.Length];
        for (int i = places.Length - 2; i >= 0; i--)
        {
            next[i] = i + 1;
            distanceLeft[i] = LongestDetour + distanceLeft[i + 1];
            for (int further = places.Length - 1; further > i; further--)
            {
                float length = Vector3.Distance(places[i], places[further]) + distanceLeft[further];
                if (length < distanceLeft[i] && IsClear(places[i], places[further], others)) (next[i], distanceLeft[i]) = (further, length);
            }
        }
        return next;
    }

    void ITick.Tick(float dt)
    {
        if (!IsWalking)
        {
            UpdatePassed();
            return;
        }
        if (input.Down || input.Move != default || !windows.IsHudOnTop || (secondsLeft -= dt) <= 0) corners.Clear();
        while (IsWalking && WayTo(corners.Peek()).Length() < ArrivalDistance) corners.Dequeue();
        var way = IsWalking ? WayTo(corners.Peek()) : default;
        steering.SetInput(way.X, -way.Z);
    }

    /// <summary>Keeps these stations from opening while she crosses their doormats, because some leave no way round.</summary>
    void MarkPassed(DockStation[] stations)
    {
        foreach (var station in passed) station.Point.isPassed = false;
        foreach (var station in stations) station.Point.isPassed = true;
        passed = stations;
    }

    /// <summary>
    /// A doormat on which the walk was stopped stays shut until she leaves it, because the player did not choose that station.
    /// </summary>
    void UpdatePassed()
    {
        bool isOnOne = false;
        foreach (var station in passed) isOnOne |= station.Point.isPassed = station.IsUnderfoot;
        if (!isOnOne) passed = [];
    }

    Vector3 WayTo(Vector3 corner) => (corner - hero.Position) with { Y = 0 };

    void GoRound(Vector3 from, Vector3 to)
    {
        Span<Vector3> path = stackalloc Vector3[16];
        foreach (var corner in path[..ground.FindPath(from, to, path)]) corners.Enqueue(corner);
    }

    bool IsClear(Vector3 from, Vector3 to, DockStation[] others) =>
        ground.IsStraight(from, to) && Array.TrueForAll(others, other => DistanceToWay(from, to, other.Position) > ClearanceOf(other));

    /// <summary>
    /// The distance to keep from a doormat. Where she already stands nearer, it is less, or else no way from there would be clear.
    /// </summary>
    static float ClearanceOf(DockStation other) => MathF.Min(other.Spot.radius + Clearance, 0.99f * other.HeroDistance);

    static float DistanceToWay(Vector3 from, Vector3 to, Vector3 place)
    {
        float along = from == to ? 0 : Vector3.Dot(place - from, to - from) / Vector3.DistanceSquared(from, to);
        return Vector3.Distance(Vector3.Lerp(from, to, Math.Clamp(along, 0, 1)), place);
    }
}
