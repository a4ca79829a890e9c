namespace Battle;

/// <summary>An obstacle that knows its footprint, so that attack indicators can leave out what lies behind it.</summary>
public abstract class AttackIndicatorObstacle : LocationObstacle
{
    /// <summary>The outermost points of its footprint as seen from a point on the ground.</summary>
    public (Vector2 Left, Vector2 Right) GetOuterPointsXZ(Vector2 viewer)
    {
        Span<Vector2> candidates = stackalloc Vector2[4];
        GetCandidates(viewer, candidates);
        var middle = Position.XZ();
        var left = middle;
        var right = middle;
        foreach (var point in candidates)
        {
            if (IsRightOf(point, right)) right = point;
            else if (!IsRightOf(point, left)) left = point;
        }
        return (left, right);

        bool IsRightOf(Vector2 point, Vector2 other) => VectorUtils.IsPointXZOnRightOfLine(point, viewer, other);
    }

    protected abstract void GetCandidates(Vector2 viewer, Span<Vector2> candidates);

    protected Vector2 OnGround(Vector3 local) => Vector3.Transform(local, Body.ToWorld).XZ();
}

/// <summary>A box around its body's origin.</summary>
public sealed class BoxAttackIndicatorObstacle(Vector3 size) : AttackIndicatorObstacle
{
    protected override void GetCandidates(Vector2 viewer, Span<Vector2> candidates)
    {
        for (int i = 0; i < 4; i++) candidates[i] = OnGround(size * new Vector3(i % 2 - 0.5f, 0, i / 2 - 0.5f));
    }
}

/// <summary>A post; or, with `halfAxis` from its middle to the middle of a round end, a capsule that lies on the ground.</summary>
public sealed class CapsuleAttackIndicatorObstacle(float radius, Vector3 halfAxis = default) : AttackIndicatorObstacle
{
    protected override void GetCandidates(Vector2 viewer, Span<Vector2> candidates)
    {
        (candidates[0], candidates[1]) = GetBorderPositions(viewer, OnGround(-halfAxis));
        (candidates[2], candidates[3]) = GetBorderPositions(viewer, OnGround(halfAxis));
    }

    /// <summary>Where the lines of sight touch a circle. From inside there are none, and it hides nothing.</summary>
    (Vector2, Vector2) GetBorderPositions(Vector2 viewer, Vector2 middle)
    {
        var way = middle - viewer;
        float size = Vector3.TransformNormal(Vector3.UnitX * radius, Body.ToWorld).Length(), far = way.Length();
        if (far <= size) return (middle, middle);
        float angle = MathF.Asin(size / far);
        way *= MathF.Cos(angle);
        return (viewer + Vector2.Transform(way, Matrix3x2.CreateRotation(angle)), viewer +
            Vector2.Transform(way, Matrix3x2.CreateRotation(-angle)));
    }
}
