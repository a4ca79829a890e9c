/*
 * Turns the jump settings into a landing place and a launch velocity. `TryGetTargetPosition` picks
 * the raw point, `LimitTargetPosition` brings it within reach, and `TryGetLaunchVelocity` works
 * out the arc, so a caller goes through them in that order; `CanJump` runs the first two as a
 * trial. Trial and launch may both need the frame's one turn from the shared `ArcSearch`, and a
 * refused turn means asking again later. The visited way points and the last collision answer are
 * kept between calls.
 */
namespace Battle;

/// <summary>Finds the landing place and the arc of one enemy's jumps.</summary>
public sealed class JumpPlanner(Enemy enemy, JumpStateData data, WayPointManager wayPoints, ArcSearch arcs, DebugDrawer gizmos)
{
    const float SearchInterval = 0.2f;
    static readonly UnitBallisticJumpSettings defaultSettings = new();

    readonly UnitBallisticJumpSettings settings = enemy.EnemyCharacteristics.BallisticsSettings ?? defaultSettings;
    readonly List<string> visited = [];
    double nextSearch;
    bool wasClear;

    public float Gravity => settings.dropGravity;
    public float Speed => data.overrideJumpSpeed ?? settings.dropSpeed;

    /// <summary>May be asked in every frame: the answer of the arc search is kept for a moment.</summary>
    public bool CanJump() =>
        TryGetTargetPosition(out var target, isActualJump: false)
        && (data.distanceFromTargetToStartJump <= 0 || enemy.Position.FastXZDist(target) <= data.distanceFromTargetToStartJump)
        && WillAvoidCollision(LimitTargetPosition(target));

    public void ForgetWayPoints() => visited.Clear();

    public bool TryGetTargetPosition(out Vector3 point, bool isActualJump)
    {
        if (data.jumpTo != JumpStateData.JumpTo.Waypoint)
        {
            point = data.jumpTo switch
            {
                JumpStateData.JumpTo.Player => AddOffset(enemy.P.Position),
                JumpStateData.JumpTo.InMoveDirection => AheadOfHero(data.delayBeforeJump),
                JumpStateData.JumpTo.PredictedPlayerDirection => AheadOfHero(data.predictDistanceModifier),
                _ => throw new ArgumentOutOfRangeException(nameof(data.jumpTo)),
            };
            return true;
        }
        bool found = wayPoints.TryGetNearest(data.waypointGroup, enemy.Position, out var wayPoint, data.wayPointNames, visited, enemy.Tag);
        point = found ? AddOffset(wayPoint.Position) : default;
        // Recorded only for a real jump, so that mere trials, such as those of `CanJump`, do not
        // use up way points.
        if (found && isActualJump) visited.Add(wayPoint.Name);
        return found;
    }

    /// <summary>Where it will really come down: within its reach, and on free ground.</summary>
    public Vector3 LimitTargetPosition(Vector3 target)
    {
        var way = target - enemy.Position;
        float far = way.Length(), limit = data.maxJumpDistanceLimit;
        // With a limit of 4 and a target 10 m away, `way` is scaled by 0.4. The ground is looked
        // up after that, so the walkable place is sought near the shortened point. As `far` must
        // exceed a positive limit, the division never meets zero.
        return enemy.NearestWalkable(limit > 0 && far > limit ? enemy.Position + way * (limit / far) : target);
    }

    /// <summary>False while it is not its turn to search.</summary>
    public bool TryGetLaunchVelocity(Vector3 target, out Vector3 launch)
    {
        launch = default;
        if (data.adjustArch && !arcs.TryTakeTurn()) return false;
        // The fixed arc needs no turn. It also steps in when the search finds nothing clear, so
        // the jump still takes place.
        if (!data.adjustArch || !TryFindClearArc(target, out launch)) launch = FixedArc(target);
        return true;
    }

    bool WillAvoidCollision(Vector3 target)
    {
        if (!data.dontJumpIfWillCollideMidAir) return true;
        if (enemy.Loop.GameTime < nextSearch) return wasClear;
        // A refused turn leaves `nextSearch` alone, so the next frame may try again. A granted one
        // keeps its answer for 0.2 s, even if the target moves meanwhile.
        if (!arcs.TryTakeTurn()) return false;
        nextSearch = enemy.Loop.GameTime + SearchInterval;
        var launch = FixedArc(target);
        wasClear = data.adjustArch ? TryFindClearArc(target, out launch) : !Collides(launch);
        if (data.drawGizmos && gizmos.IsOn) Draw(target, launch);
        return wasClear;
    }

    /// <summary>The flight as far as it gets, and where it was meant to end.</summary>
    void Draw(Vector3 target, Vector3 launch)
    {
        Collides(launch, gizmos);
        gizmos.DrawCircle(target, enemy.Size, duration: 2);
    }

    bool Collides(Vector3 launch, DebugDrawer? drawer = null) =>
        BallisticsUtils.WillCollideMidAir(arcs.Colliders, enemy.Position, launch, AttackLayers.DropCollisionLayer, Speed, Gravity, drawer);

    bool TryFindClearArc(Vector3 target, out Vector3 launch) => BallisticsUtils.FindBestVelocityXYZ(
        arcs.Colliders, enemy.Position, target, data.velocity, Gravity,
        Speed, data.offsetForSafeArch, AttackLayers.DropCollisionLayer, out launch);

    Vector3 FixedArc(Vector3 target) =>
        BallisticsUtils.LaunchVelocityXYZ(enemy.Position, target, data.velocity, data.archModifier, Gravity);

    Vector3 AheadOfHero(float seconds)
    {
        var hero = enemy.P.Position;
        var point = AddOffset(hero + enemy.P.GetMovementDirection() * seconds);
        // A wall 6 m from the hero and a modifier of 0.5 give a point 3 m from him, before the
        // offset. `InMoveDirection` uses this share too, while its seconds come from
        // `delayBeforeJump`.
        return arcs.Colliders.Ray(hero + Vector3.UnitY * 0.1f, point - hero, AttackLayers.DropCollisionLayer, out var wall)
            ? AddOffset(Vector3.Lerp(hero, wall.Point, data.predictDistanceModifier)) with { Y = 0 }
            : point;
    }

    /// <summary>
    /// Shifts the point along the line from the enemy: an offset of 0.5 with a limit of 8 adds 0.5
    /// m. The result may be out of reach until `LimitTargetPosition` has run.
    /// </summary>
    Vector3 AddOffset(Vector3 point) =>
        point + Bearing.Normalized(point - enemy.Position) * MathF.Min(data.targetDistanceOffset, data.maxJumpDistanceLimit);
}
