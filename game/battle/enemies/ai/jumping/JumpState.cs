/*
 * Runs one jump through its phases. `OnEnter` starts the wind-up, `OnUpdate` keeps aim and marker
 * current until the delay is over and a launch velocity is available, and `TakeOff` hands the
 * flight to the enemy. The planner supplies each target and arc. The state is done once the enemy
 * has landed or no target is found, and `OnExit` cleans up even in mid-air.
 */
using Mode = Battle.JumpStateData.TargetCalculationMode;

namespace Battle;

/// <summary>Marks a place, winds up, and leaps there.</summary>
public sealed class JumpState : BaseEnemyAIState<JumpStateData>
{
    enum Phase { Done, WindingUp, Flying }

    readonly JumpPlanner planner;
    readonly TriggersResolver triggers;
    readonly Action onLanded;
    Ref<Attachment> marker;
    Phase phase;
    Vector3 target;
    float elapsed;
    /// <summary>
    /// Makes the time since the last jump infinite, so the first jump waits for no cooldown.
    /// </summary>
    double lastJumpTime = double.NegativeInfinity;

    public JumpState(Enemy enemy, JumpStateData data, JumpPlanner planner, TriggersResolver triggers) : base(enemy, data)
    {
        this.planner = planner;
        this.triggers = triggers;
        onLanded = () => triggers.PushAll(data.jumpEndTriggers);
    }

    public bool IsReloading => Data.cooldownBetweenJumps > 0
        && (IsFlying || Enemy.Loop.GameTime - lastJumpTime < Data.cooldownBetweenJumps);

    /// <summary>
    /// Landing does not change `phase`; the flight is over when `IsAirborne` turns false.
    /// </summary>
    bool IsFlying => phase == Phase.Flying && Enemy.IsAirborne;

    public override bool CanEnter(FSMEntity previous) => !IsReloading && planner.CanJump();

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        Halt();
        phase = Phase.WindingUp;
        elapsed = 0;
        // A target fixed before the delay already counts as the real jump, so its way point is
        // recorded here; a following one is only tried.
        if (!Aim(isActualJump: Data.targetCalculationMode == Mode.BeforeDelay)) return;
        Animator.SpecialAnim = Data.overrideAnimationClip;
        if (Data.targetPositionIndicatorShowMode == Mode.BeforeDelay) ShowMarker();
    }

    public override void OnUpdate()
    {
        if (phase != Phase.WindingUp) return;
        bool follows = Data.targetCalculationMode == Mode.AfterDelay;
        if (follows && !Aim(isActualJump: false)) return;
        Enemy.RotateTo(target);
        PlaceMarker();
        // The launch is asked for last, because it may take the turn that all jumpers share. If
        // that is refused, the wind-up lasts another frame.
        if ((elapsed += Delta) < Data.delayBeforeJump || Enemy.IsAirborne || !planner.TryGetLaunchVelocity(target, out var launch)) return;
        // Records the way point once, at take-off; the aim of each frame would otherwise add one
        // to the visited list.
        if (follows) Aim(isActualJump: true);
        TakeOff(launch);
    }

    protected override bool IsDone(FSMEntity next) => phase != Phase.WindingUp && !IsFlying;

    public override void OnExit(FSMEntity? next)
    {
        if (Data.clearPathOnExit) planner.ForgetWayPoints();
        // Must come before `phase` is reset, since `IsFlying` reads it.
        if (IsFlying) Enemy.CancelJump();
        phase = Phase.Done;
        Animator.SpecialAnim = null;
        marker.Get?.Release();
    }

    bool Aim(bool isActualJump)
    {
        if (planner.TryGetTargetPosition(out var point, isActualJump)) target = planner.LimitTargetPosition(point);
        else phase = Phase.Done;
        return phase != Phase.Done;
    }

    void TakeOff(Vector3 launch)
    {
        Enemy.RotateTo(target, instantly: true);
        if (Data.targetPositionIndicatorShowMode == Mode.AfterDelay) ShowMarker();
        phase = Phase.Flying;
        lastJumpTime = Enemy.Loop.GameTime;
        Animator.SpecialAnim = null;
        Animator.PlayPreJumpAnimation();
        Enemy.Jump(launch, planner.Speed, planner.Gravity, onLanded);
        triggers.PushAll(Data.jumpStartTriggers);
    }

    void ShowMarker()
    {
        if (Data.targetPositionIndicatorToSpawn is not { } template) return;
        var shown = Attachment.From(Enemy.Pool, template);
        shown.AttackingEnemy = Enemy;
        marker = shown;
        // Placed before it becomes active, so that it does not first show up elsewhere.
        PlaceMarker();
        shown.Active = true;
    }

    void PlaceMarker()
    {
        if (marker.Get is not { } shown) return;
        shown.Position = Vector3.Lerp(Enemy.Position, target, Data.targetIndicatorPositionDistanceMultiplier);
        if (Data.shouldRotateTargetIndicator) shown.Rotation = Enemy.Rotation;
    }
}
