namespace Battle;

/// <summary>How an enemy wanders.</summary>
public class RandomMoveAIStateData : FSMStateData
{
    public RandomMoveArea randomMoveArea;
    /// <summary>Way points within this radius of the enemy are preferred.</summary>
    public float? pickWaypointsPriorityRadius;
    public string? waypointGroup;
    public float radiusToMove = 10;
    /// <summary>Links that lead straight to a state are never taken.</summary>
    public bool exitOnlyBuTrigger = true;
    public bool isWalkNotRun;
    public float afterReachedDestinationDelay;
    /// <summary>With so many metres left it counts as arrived.</summary>
    public float destinationChangeDistance = 0.5f;
    public float moveSpeedModifier = 1;
    public KeepDistanceSettings? keepDistanceSettings;
    /// <summary>Seconds after which it gives a destination up.</summary>
    public float? changeDestinationAlsoByTimer;

    internal override void CheckAgainst(SceneCheck scene, string mind) => scene.CheckGroup<WayPoint>(waypointGroup, mind);
}

/// <summary>Wandering, while the weapon attacks whenever it can.</summary>
public sealed class AttackRandomMoveAIStateData : RandomMoveAIStateData
{
    public string? transformToActivate;
    public bool rotateToTarget = true;
    public TargetPriority[] priorityOfTargets = [];
}

/// <summary>When `avoidingTarget` comes nearer than `distance`, a wandering enemy steps `runAwayDistance` away from it.</summary>
public sealed class KeepDistanceSettings
{
    public float distance = 1, runAwayDistance = 1;
    public FollowingTarget avoidingTarget = FollowingTarget.Player;
}

public enum RandomMoveArea { InSpawnRadius = 0, Waypoints = 1, InPlayerRadius = 2 }

public enum FollowingTarget { EnemyFraction = 0, Player = 1 }
