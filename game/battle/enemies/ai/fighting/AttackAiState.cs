namespace Battle;

public sealed class AttackAIStateData : FSMStateData
{
    public float animSpeedMultiplier = 1;
    /// <summary>The attachment that warns: shown from the start of each attack until it strikes.</summary>
    public string? transformToActivate;
    public List<string> transformsToActivateThroughoutAttack = [];
    public bool rotateToTarget = true;
    /// <summary>-1: no limit.</summary>
    public int attackCountLimit = -1;
    public TargetPriority[] priorityOfTargets = [];

    internal override IEnumerable<string?> Warnings => [transformToActivate];
}

/// <summary>
/// Stands still and lets the weapon attack. Other states can follow after one attack, but a plain chase only when nobody is in reach or
/// `attackCountLimit` is used up.
/// </summary>
public sealed class AttackAiState(Enemy enemy, AttackAIStateData data) : BaseEnemyAIState<AttackAIStateData>(enemy, data)
{
    readonly List<Body> shownWhileAttacking = [.. data.transformsToActivateThroughoutAttack.Select(enemy.FindAttachment).OfType<Body>()];
    int lastAttackCount;

    bool HasSomethingToAttack => Weapon.FoundAttackDirection || Weapon.ShouldAttackForward;

    public override bool CanEnter(FSMEntity previous)
    {
        if (Data.priorityOfTargets.Length == 0) return HasSomethingToAttack;
        Weapon.AimBy(Data.priorityOfTargets);
        Weapon.TargetAttackDirectionBehaviour?.PriorityOfTargets = null;
        return HasSomethingToAttack;
    }

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        Halt();
        Animator.AttackSpeed = Data.animSpeedMultiplier;
        lastAttackCount = Weapon.AttackCount;
        Weapon.SetTransformsToActivateThroughoutAttack(shownWhileAttacking);
        Enemy.OpenFire(Data.transformToActivate, Data.priorityOfTargets);
    }

    public override void OnUpdate() { if (Data.rotateToTarget) Enemy.TurnToAttack(); }

    protected override bool IsDone(FSMEntity next)
    {
        if (Weapon.IsAttacking) return false;
        int attacks = Weapon.AttackCount - lastAttackCount;
        return Data.attackCountLimit != -1 && attacks >= Data.attackCountLimit
            || attacks != 0 && next is not MoveToTargetAIState || !HasSomethingToAttack;
    }

    public override void OnExit(FSMEntity? next)
    {
        Weapon.SetTransformsToActivateThroughoutAttack(null);
        Enemy.CeaseFire();
    }
}
