namespace Battle;

/// <summary>Where an enemy leaps to, on which arc, and how it warns of that.</summary>
public sealed class JumpStateData : FSMStateData
{
    public enum TargetCalculationMode { BeforeDelay = 0, AfterDelay = 1 }
    public enum JumpTo { Player = 0, Waypoint = 1, InMoveDirection = 2, PredictedPlayerDirection = 3 }

    public JumpTo jumpTo;
    /// <summary>Whether the target is fixed before the wind-up, or follows until its end.</summary>
    public TargetCalculationMode targetCalculationMode;
    /// <summary>
    /// Seconds that it aims ahead of the hero. When a wall is in the way, it aims at this share of the distance to the wall instead.
    /// </summary>
    public float predictDistanceModifier = 0.5f;
    /// <summary>
    /// Metres that it lands beyond the target, at most `maxJumpDistanceLimit`. Without a limit that is -1, so it lands one metre short.
    /// </summary>
    public float targetDistanceOffset = 0.5f;
    /// <summary>0 or less: from anywhere, and however far.</summary>
    public float distanceFromTargetToStartJump = -1, maxJumpDistanceLimit = -1;

    public List<string> wayPointNames = [];
    public string? waypointGroup;
    /// <summary>It forgets the way points that it has jumped to.</summary>
    public bool clearPathOnExit;

    /// <summary>Counted from the take-off.</summary>
    public float cooldownBetweenJumps;
    public float delayBeforeJump;
    /// <summary>Played during the wind-up.</summary>
    public string? overrideAnimationClip;

    public float velocity = 5;
    /// <summary>How fast the flight's time runs, instead of the enemy's own factor.</summary>
    public float? overrideJumpSpeed;
    public bool dontJumpIfWillCollideMidAir;
    /// <summary>Draws the flights that `dontJumpIfWillCollideMidAir` tries, while the console shows gizmos.</summary>
    public bool drawGizmos;
    /// <summary>Searches an arc that flies clear; else `archModifier` chooses from the flat one (-1) to the high one (1).</summary>
    public bool adjustArch;
    public float archModifier = 1, offsetForSafeArch = 0.1f;

    public AttachmentData? targetPositionIndicatorToSpawn;
    public TargetCalculationMode targetPositionIndicatorShowMode;
    /// <summary>At which share of the way the marker lies.</summary>
    public float targetIndicatorPositionDistanceMultiplier = 0.5f;
    public bool shouldRotateTargetIndicator;

    public List<TriggerBase> jumpStartTriggers = [], jumpEndTriggers = [];

    internal override void CheckAgainst(SceneCheck scene, string mind)
    {
        scene.CheckPoints<WayPoint>(wayPointNames, mind);
        scene.CheckGroup<WayPoint>(waypointGroup, mind);
    }

    internal override IEnumerable<string?> Clips => [overrideAnimationClip];
}
