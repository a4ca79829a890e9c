namespace UI.Hub;

/// <summary>Walks the hero onto a station's doormat, round the others. Whoever steers or presses anything has taken over.</summary>
public sealed class DockWalk(Player hero, Ground ground, InputProvider steering, Input input, UiWindowsManager windows) : ITick
{
    const float Reached = 0.35f, Berth = 0.3f, LongestWalk = 15;

    readonly Queue<Vector3> corners = [];
    DockStation[] passed = [];
    float secondsLeft;

    public bool IsWalking => corners.Count > 0;

    public void To(DockStation goal, IEnumerable<DockStation> all)
    {
        var at = hero.Position with { Y = 0 };
        var lanes = DockLanes.Between(at, goal.Position);
        DockStation[] others = [.. all.Where(other => other != goal && !other.IsLocked && !other.IsUnderfoot)];
        corners.Clear();
        secondsLeft = LongestWalk;
        Pass([.. all.Where(other => other != goal)]);

        // A doormat answers once for each entry: one on which she stands, she leaves first.
        if (goal.IsUnderfoot)
            corners.Enqueue(at = goal.Position + Vector3.Normalize(lanes[0] - goal.Position) * (goal.Spot.radius + 2 * Reached));
        for (int next = 0; next < lanes.Length; next++)
        {
            int furthest = Array.FindLastIndex(lanes, corner => IsClear(at, corner, others));
            if (furthest >= next) corners.Enqueue(lanes[next = furthest]);
            else GoRound(at, lanes[next]);
            at = lanes[next];
        }
    }

    void ITick.Tick(float dt)
    {
        if (!IsWalking)
        {
            Leave();
            return;
        }
        if (input.Down || input.Move != default || !windows.IsHudOnTop || (secondsLeft -= dt) <= 0) corners.Clear();
        while (IsWalking && WayTo(corners.Peek()).Length() < Reached) corners.Dequeue();
        var way = IsWalking ? WayTo(corners.Peek()) : default;
        steering.SetInput(way.X, -way.Z);
    }

    /// <summary>Where a doormat fills the only way, she crosses it: these don't open under her feet.</summary>
    void Pass(DockStation[] stations)
    {
        foreach (var station in passed) station.Point.isPassed = false;
        foreach (var station in stations) station.Point.isPassed = true;
        passed = stations;
    }

    /// <summary>The one that she was just crossing stays shut until she is off it: who stopped her there did not ask for it.</summary>
    void Leave()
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
        ground.IsStraight(from, to) && Array.TrueForAll(others, other => Miss(from, to, other.Position) > other.Spot.radius + Berth);

    static float Miss(Vector3 from, Vector3 to, Vector3 place)
    {
        float along = from == to ? 0 : Vector3.Dot(place - from, to - from) / Vector3.DistanceSquared(from, to);
        return Vector3.Distance(Vector3.Lerp(from, to, Math.Clamp(along, 0, 1)), place);
    }
}
