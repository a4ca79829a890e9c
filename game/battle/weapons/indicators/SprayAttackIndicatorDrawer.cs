/*
 * Builds the outline of a spray attack: a sector with the areas behind obstacles cut out.
 * CalcVertices stores pivot, direction and reach, then lists points from right to left between the
 * two edges, where obstacles add their visible corners and the ends of their shadows. Smooth
 * copies that list and bends the stretches along the rim. It reads the stored fields, so
 * CalcVertices must run first.
 */
namespace Battle;

/// <summary>A sector, without what obstacles hide.</summary>
sealed class SprayAttackIndicatorDrawer(SprayWeaponCharacteristic config, Unit owner, Body origin) : AttackIndicatorDrawer(owner, origin)
{
    /// <summary>Degrees by which a shadow's edge passes the corner that throws it.</summary>
    const float ObstacleFarPointOffsetAngle = 1;
    const float ArcStepDegrees = 6;

    readonly List<AttackIndicatorObstacle> nearbyObstacles = [];
    Vector3 from, forward;
    float reach;

    public override void CalcVertices(List<Vector3> vertices, bool includeObstacles)
    {
        forward = Forward;
        reach = (float)Parameters.GetSprayLength(config);
        from = Position + forward * config.sprayCalculationPositionOffSet;
        // Needs an empty list: places 0 and 1 stay fixed, and the loops below start at 2.
        vertices.AddRange(Position, OnRim(config.sprayAngle / 2));
        if (includeObstacles) AddObstacles(vertices);
        vertices.Add(OnRim(-config.sprayAngle / 2));
    }

    /// <summary>Between two points of the rim it follows the rim, for that is how far the spray hurts.</summary>
    public override void Smooth(List<Vector3> vertices, List<Vector3> drawn)
    {
        drawn.AddRange(vertices[0], vertices[1]);
        for (int i = 2; i < vertices.Count; i++)
        {
            if (IsOnRim(vertices[i - 1]) && IsOnRim(vertices[i]))
            {
                // The edge's angle comes from the config because AngleOf wraps: for a spray of 360
                // degrees the right edge, 180, would read as (180 + 540) % 360 - 180 = -180, and
                // the arc would get no points.
                float start = i == 2 ? config.sprayAngle / 2 : AngleOf(vertices[i - 1]);
                float end = i == vertices.Count - 1 ? -config.sprayAngle / 2 : AngleOf(vertices[i]);
                // An unobstructed sector of 60 degrees gets nine points, from 24 down to -24; both
                // ends are in the list already.
                for (float angle = start - ArcStepDegrees; angle > end; angle -= ArcStepDegrees) drawn.Add(OnRim(angle));
            }
            drawn.Add(vertices[i]);
        }
    }

    Vector3 OnRim(float angle) => from + Bearing.Turned(forward, angle) * reach;
    bool IsOnRim(Vector3 point) => point.FastXZDist(from) > reach - 0.01f;

    /// <summary>Degrees to the right of straight ahead.</summary>
    float AngleOf(Vector3 point) => (Bearing.Yaw(point - from) - Bearing.Yaw(forward) + 540) % 360 - 180;

    void AddObstacles(List<Vector3> vertices)
    {
        Battlefield.Obstacles.GetObstaclesInRangeSortedFromRightToLeft(from, forward, reach, nearbyObstacles);
        foreach (var obstacle in nearbyObstacles)
        {
            var (left, right) = obstacle.GetOuterPointsXZ(from.XZ());
            if (VisibleCorner(right) is { } first)
            {
                // This edge lies further right than the corner, so it goes in first; at the left
                // corner the order is reversed.
                AddShadow(vertices, first, ObstacleFarPointOffsetAngle);
                AddVertexWithRemovingExtraVertices(vertices, first);
            }
            if (VisibleCorner(left) is not { } last) continue;
            AddVertexWithRemovingExtraVertices(vertices, last);
            AddShadow(vertices, last, -ObstacleFarPointOffsetAngle);
        }
    }

    Vector3? VisibleCorner(Vector2 corner) =>
        InFOV.IsInFOV(from.XZ(), forward.XZ(), corner, config.sprayAngle, reach) ? new(corner.X, from.Y, corner.Y) : null;

    void AddShadow(List<Vector3> vertices, Vector3 corner, float turn)
    {
        var way = Bearing.Turned(Bearing.Horizontal(corner - from), turn) * reach;
        // Only a hit on an AttackIndicatorObstacle ends the shadow's edge early; otherwise it runs
        // on to the rim.
        bool met = Battlefield.Colliders.Ray(from, way, AttackLayers.DropCollisionLayer, out var hit)
            && hit.Collider.Node.Get<AttackIndicatorObstacle>() != null;
        var far = met ? hit.Point : from + way;
        if (corner.FastXZSqrDist(from) < far.FastXZSqrDist(from)) AddVertexWithRemovingExtraVertices(vertices, far);
    }

    /// <summary>The outline goes from right to left. Where a point would lead back, the nearer of the two hides the other.</summary>
    void AddVertexWithRemovingExtraVertices(List<Vector3> vertices, Vector3 point)
    {
        float angle = AngleOf(point), far = point.FastXZSqrDist(from);
        // With points at 10 and 5 degrees, one at 7 is dropped unless it is nearer than the one at
        // 5; if it is, that one is removed and the new one follows the one at 10.
        for (int i = 2; i < vertices.Count; i++)
            if (angle >= AngleOf(vertices[i]) && far >= vertices[i].FastXZSqrDist(from)) return;
        for (int i = vertices.Count; --i > 1;)
            if (angle >= AngleOf(vertices[i])) vertices.RemoveAt(i);
        vertices.Add(point);
    }
}
