namespace Battle;

/// <summary>The settings that both kinds of chase share.</summary>
public abstract class ChaseStateData : FSMStateData
{
    public float animSpeedMultiplier = 1;
    public bool isWalkNotRun, shouldChangeTargetOnUpdate, shouldAutoKillIfNoTargets;
    public TargetPriority[] priorityOfTargets = [];

    /// <summary>For escorts: the place that it walks to, relative to its target. Without one it walks up to the target itself.</summary>
    public Vector3? station;
}

public sealed class MoveToTargetAIStateData : ChaseStateData;

public sealed class AttackMoveAIStateData : ChaseStateData
{
    public string? transformToActivate;
    public bool rotateToTarget = true;
    /// <summary>Whom the weapon aims at meanwhile.</summary>
    public TargetPriority[] attackPriorityOfTargets = [];
}

/// <summary>Walks up to the best target of its list.</summary>
public abstract class ChaseState<T>(Enemy enemy, T data) : BaseEnemyAIState<T>(enemy, data) where T : ChaseStateData
{
    const float StopDistance = 0.15f;

    readonly BurstMovement pace = new(enemy);
    readonly TargetSelector selector = new(enemy, data.priorityOfTargets);

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        PlaySteps(true, Data.isWalkNotRun);
        Animator.MoveSpeed = Data.animSpeedMultiplier;
        FacesMovement = true;
        Enemy.SetPace(Enemy.Parameters.MoveSpeed);
        SelectTarget();
        Follow();
    }

    public override void OnUpdate()
    {
        if (!pace.Step() || !IsDestinationDue()) return;
        if (Data.shouldChangeTargetOnUpdate) SelectTarget();
        Follow();
    }

    public override void OnExit(FSMEntity? next)
    {
        Animator.MoveSpeed = 1;
        Halt();
    }

    void Follow()
    {
        if (selector.Target is not { } target) return;
        if (Data.station is { } station) GoTo(Enemy.NearestWalkable(target.Position + station), StopDistance);
        else GoTo(target.Position, Enemy.Size + target.Size + StopDistance);
    }

    void SelectTarget() { if (!selector.Select() && Data.shouldAutoKillIfNoTargets) Enemy.AutoKill(silently: false); }
}

/// <summary>The plain chase.</summary>
public sealed class MoveToTargetAIState(Enemy enemy, MoveToTargetAIStateData data) : ChaseState<MoveToTargetAIStateData>(enemy, data);

/// <summary>A chase during which the weapon attacks whenever it can.</summary>
public sealed class AttackMoveAIState(Enemy enemy, AttackMoveAIStateData data) : ChaseState<AttackMoveAIStateData>(enemy, data)
{
    public override void OnEnter(FSMEntity previous)
    {
        Animator.AttackSpeed = Data.animSpeedMultiplier;
        Enemy.OpenFire(Data.transformToActivate, Data.attackPriorityOfTargets);
        base.OnEnter(previous);
    }

    public override void OnUpdate()
    {
        FacesMovement = !(Data.rotateToTarget && Enemy.TurnToAttack());
        base.OnUpdate();
    }

    public override void OnExit(FSMEntity? next)
    {
        base.OnExit(next);
        Enemy.CeaseFire();
    }
}
