namespace UI.Hub;

/// <summary>The ways that touch no doormat: down the middle of the square and of each pier, and across the bridges between them.</summary>
public static class DockLanes
{
    public const int MostCorners = 5;

    const float HalfSquare = 7, PierLane = 13;

    /// <summary>Where the lane of that place's square or pier meets the way across.</summary>
    public static Vector3 CrossingOf(Vector3 place) => new(MathF.Abs(place.X) < HalfSquare ? 0 : MathF.Sign(place.X) * PierLane, 0, 0);

    /// <summary>The distance from a place to the nearest lane.</summary>
    public static float DistanceFrom(Vector3 place) => MathF.Min(
        Vector3.Distance(place, NearestOnLane(place)),
        Vector3.Distance(place, new(Math.Clamp(place.X, -PierLane, PierLane), 0, 0)));

    /// <summary>The corners from one place to another, which is the last of them.</summary>
    public static Vector3[] Between(Vector3 from, Vector3 to)
    {
        Span<Vector3> corners = stackalloc Vector3[MostCorners];
        return corners[..Between(from, to, corners)].ToArray();
    }

    /// <summary>The same way with a place at each metre, so that a walker can cut corners.</summary>
    public static Vector3[] Along(Vector3 from, Vector3 to)
    {
        var corners = Between(from, to);
        List<Vector3> places = [corners[0]];
        foreach (var (last, corner) in corners.Zip(corners.Skip(1)))
        {
            int steps = Math.Max(1, (int)Vector3.Distance(last, corner));
            for (int step = 1; step <= steps; step++) places.Add(Vector3.Lerp(last, corner, (float)step / steps));
        }
        return [.. places];
    }

    /// <summary>The corners again, but written into a span, for calls in every frame. Returns how many there are.</summary>
    public static int Between(Vector3 from, Vector3 to, Span<Vector3> corners)
    {
        int count = 0;
        corners[count++] = NearestOnLane(from);
        if (CrossingOf(from) != CrossingOf(to))
        {
            corners[count++] = CrossingOf(from);
            corners[count++] = CrossingOf(to);
        }
        corners[count++] = NearestOnLane(to);
        corners[count++] = to;
        return count;
    }

    /// <summary>The place on the lane beside this one. A lane ends before the doormat at its head.</summary>
    static Vector3 NearestOnLane(Vector3 place)
    {
        var crossing = CrossingOf(place);
        return crossing with { Z = crossing.X == 0 ? MathF.Max(place.Z, -6.8f) : Math.Clamp(place.Z, -10.6f, 1) };
    }
}
