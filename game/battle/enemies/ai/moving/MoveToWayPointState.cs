/*
 * Walks a set number of legs between way points. `OnUpdate` picks one when `next` is null, steers
 * to it, and on arrival notes it as visited and counts the leg down; `IsDone` is true once no legs
 * are left. An unfinished `next` outlasts an exit, so a later entry first walks on to the same
 * place. The visited names outlast it too, unless `clearPathOnExit` is set.
 */
namespace Battle;

public sealed class MoveToWaypointStateData : FSMStateData
{
    /// <summary>Empty: any.</summary>
    public List<string> wayPointNames = [];
    public string? waypointGroup;
    /// <summary>How many legs it walks.</summary>
    public int moveCount;
    public float moveSpeedModifier = 1;
    /// <summary>It forgets where it has just been.</summary>
    public bool clearPathOnExit;

    internal override void CheckAgainst(SceneCheck scene, string mind)
    {
        scene.CheckPoints<WayPoint>(wayPointNames, mind);
        scene.CheckGroup<WayPoint>(waypointGroup, mind);
    }
}

/// <summary>Walks from way point to way point: always to the nearest that is not one of its last two.</summary>
public sealed class MoveToWayPointState(Enemy enemy, MoveToWaypointStateData data, WayPointManager wayPoints, DebugDrawer debug)
    : BaseEnemyAIState<MoveToWaypointStateData>(enemy, data)
{
    const int VisitedLimit = 2;
    const float ArrivalDistance = 0.25f;

    readonly List<string> visited = [];
    WayPoint? next;
    Vector3 place;
    int legsLeft;

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        PlaySteps(true);
        legsLeft = Data.moveCount;
        FacesMovement = true;
    }

    public override void OnUpdate()
    {
        if (legsLeft < 1) return;
        if (next == null)
        {
            if (debug.IsOn) Enemy.Loop.Log.Info("Getting next waypoint");
            if (!wayPoints.TryGetNearest(Data.waypointGroup, Enemy.Position, out var found, Data.wayPointNames, visited, Enemy.Tag))
            {
                // With nowhere to go it gives up the remaining legs, so the state is done instead
                // of searching in each frame.
                legsLeft = 0;
                return;
            }
            if (debug.IsOn) Enemy.Loop.Log.Info($"Move to {found.Name} {found.Position}");
            next = found;
            place = Enemy.NearestWalkable(found.Position);
        }
        Enemy.SetPace(Enemy.Parameters.MoveSpeed * Data.moveSpeedModifier);
        GoTo(place);
        // Either sign of arrival is enough: the mover's own, or being within 0.25 m.
        if (!Mover.Reached && Enemy.Position.FastXZDist(place) >= ArrivalDistance) return;
        // Drops the oldest name: after A and B, arriving at C leaves B and C, and A may be chosen
        // again.
        if (visited.Count == VisitedLimit) visited.RemoveAt(0);
        visited.Add(next.Name);
        next = null;
        legsLeft--;
    }

    protected override bool IsDone(FSMEntity link) => legsLeft < 1;

    public override void OnExit(FSMEntity? link)
    {
        if (Data.clearPathOnExit) visited.Clear();
        Halt();
    }
}
