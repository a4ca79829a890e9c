/*
 * Moves an enemy in legs: a destination, at most one step away from a target that is too near,
 * then an optional rest. UpdateTargetPosition begins a leg and clears its timers and flags;
 * OnUpdate advances the walk or the rest and calls it again once the rest is over. The attacking
 * variant wraps this loop with shooting and turning, and relies on the base methods for the walk
 * itself.
 */
namespace Battle;

/// <summary>Walks from one random destination to the next.</summary>
public abstract class RandomMoveStateBase<T>(Enemy enemy, T data, WayPointManager wayPoints)
    : BaseEnemyAIState<T>(enemy, data) where T : RandomMoveAIStateData
{
    readonly BurstMovement pace = new(enemy);
    readonly List<string> lastVisited = [];
    /// <summary>
    /// Taken on entry and before the first destination is picked, because InSpawnRadius picks
    /// around it. Each entry therefore moves the centre of that area.
    /// </summary>
    Vector3 startPosition;
    float walkTime, restTime;
    bool reachedDestination, hasSteppedAway;

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        PlaySteps(true, Data.isWalkNotRun);
        startPosition = Enemy.Position;
        FacesMovement = true;
        UpdateTargetPosition();
    }

    public override void OnUpdate()
    {
        if (reachedDestination)
        {
            if ((restTime += Delta) > Data.afterReachedDestinationDelay) UpdateTargetPosition();
            return;
        }
        if (!pace.Step(Data.moveSpeedModifier)) return;
        // Counts only updates in which the pace allowed a step, so the timer limit below measures
        // walking, not time since the leg began.
        walkTime += Delta;
        if (!IsDestinationDue()) return;
        if (!hasSteppedAway && Data.keepDistanceSettings is { } settings) KeepDistance(settings);
        reachedDestination = Mover.Remaining < Data.destinationChangeDistance || walkTime > Data.changeDestinationAlsoByTimer;
        // With a delay of 0 the pace is not stopped, and the next update with a positive Delta
        // picks a new destination.
        if (reachedDestination && Data.afterReachedDestinationDelay != 0) pace.DontMove();
    }

    /// <summary>
    /// Without the flag the walk counts as done at any moment, even in the middle of a leg.
    /// </summary>
    protected override bool IsDone(FSMEntity next) => !Data.exitOnlyBuTrigger || next is FSMStateThroughTransition;

    public override void OnExit(FSMEntity? next) => Halt();

    void UpdateTargetPosition()
    {
        reachedDestination = false;
        hasSteppedAway = false;
        walkTime = 0;
        restTime = 0;
        Vector3? place = Data.randomMoveArea switch
        {
            RandomMoveArea.InSpawnRadius => Enemy.RandomPlaceAround(startPosition, Data.radiusToMove),
            RandomMoveArea.InPlayerRadius => Enemy.RandomPlaceAround(HeroPosition, Data.radiusToMove),
            RandomMoveArea.Waypoints => NextWayPoint(),
            _ => throw new ArgumentOutOfRangeException(nameof(Data.randomMoveArea)),
        };
        // When no place was found no new course is set, but the timers have restarted, so the next
        // try comes after another arrival or timeout.
        if (place is { } destination) GoTo(destination);
    }

    Vector3? NextWayPoint()
    {
        // Only the search by radius is given the last visited name. The fallback covers the group
        // without it and may return the same point again.
        if (!(Data.pickWaypointsPriorityRadius is { } radius
                && wayPoints.TryGetNearestRandom(Data.waypointGroup, Enemy.Position, radius, out var point, lastVisited, Enemy.Tag))
            && !wayPoints.TryGetRandomWayPoint(Data.waypointGroup, out point, Enemy.Tag)) return null;
        lastVisited.Clear();
        lastVisited.Add(point.Name);
        return Enemy.NearestWalkable(point.Position);
    }

    void KeepDistance(KeepDistanceSettings settings)
    {
        var avoided = settings.avoidingTarget == FollowingTarget.Player ? Enemy.P : Enemy.FindTargetInRange(float.MaxValue);
        if (avoided == null) return;
        float distance = Vector3.Distance(Enemy.Position, avoided.Position);
        if (distance >= settings.distance) return;
        // Set only on a real step away: until then the distance is tested again on later updates,
        // afterwards not before the next leg.
        hasSteppedAway = true;
        // At distance 3, with a limit of 5 and a runAwayDistance of 4, it asks for a place 7 away
        // from the target.
        GoTo(Enemy.PlaceAwayFrom(avoided.Position, distance + settings.runAwayDistance));
    }
}

public sealed class RandomMoveState(Enemy enemy, RandomMoveAIStateData data, WayPointManager wayPoints)
    : RandomMoveStateBase<RandomMoveAIStateData>(enemy, data, wayPoints);

public sealed class AttackRandomMoveState(Enemy enemy, AttackRandomMoveAIStateData data, WayPointManager wayPoints)
    : RandomMoveStateBase<AttackRandomMoveAIStateData>(enemy, data, wayPoints)
{
    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        Enemy.OpenFire(Data.transformToActivate, Data.priorityOfTargets);
    }

    public override void OnUpdate()
    {
        // TurnToAttack runs only if rotateToTarget is set; when it returns false, the enemy faces
        // the way it walks.
        FacesMovement = !(Data.rotateToTarget && Enemy.TurnToAttack());
        base.OnUpdate();
    }

    public override void OnExit(FSMEntity? next)
    {
        base.OnExit(next);
        Enemy.CeaseFire();
    }
}
