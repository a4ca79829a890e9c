/*
 * Holds an enemy still for a set time before its attack and shows a warning meanwhile. CanEnter
 * tests the chosen cooldown, OnEnter shows the warning and starts the countdown, and OnUpdate
 * turns the enemy and, at the end, may tell the weapon to strike forward. OnExit hides the warning
 * and starts the enemy's own cooldown.
 */
namespace Battle;

public sealed class PreparingAttackAIStateData : FSMStateData
{
    public float preparingTime = 1;
    /// <summary>
    /// Seconds from its end until this enemy may wind up again. A `state` that waits for the weapon's cooldown ignores them.
    /// </summary>
    public float cooldown = 1;
    public TransitionToPreparationState state;
    public bool shouldCheckIsNotAttackingToEnter = true;
    /// <summary>Attachments that are shown during the wind-up, unless `weaponAttackIndicator` is set.</summary>
    public List<string> transformsToActivate = [];
    public WeaponAttackIndicator? weaponAttackIndicator;
    public bool rotateToPlayer = true, shouldAttackForwardAfter = true;
    public string? overrideAnimationClip;

    internal override IEnumerable<string?> Clips => [overrideAnimationClip];
    internal override IEnumerable<string?> Warnings => transformsToActivate;
}

public enum TransitionToPreparationState
{
    AlwaysWhenCooldownPassed = 0,
    AlwaysWhenCooldownPassedAndCanAttack = 1,
    AlwaysWhenWeaponCooldownPassedAndCanAttack = 2,
    AlwaysWhenWeaponCooldownPassed = 3,
}

/// <summary>The wind-up: it stands, turns to the hero and shows what is coming.</summary>
public sealed class PreparingAttackAIState(Enemy enemy, PreparingAttackAIStateData data)
    : BaseEnemyAIState<PreparingAttackAIStateData>(enemy, data)
{
    float timeLeft;

    /// <summary>
    /// An enemy without a weapon passes the first test, but then only AlwaysWhenCooldownPassed can
    /// accept it: the other cases need Weapon, which throws when there is none.
    /// </summary>
    public override bool CanEnter(FSMEntity previous) =>
        !(Data.shouldCheckIsNotAttackingToEnter && Enemy.MainWeapon is { IsAttacking: true }) && IsReady;

    bool IsReady => Data.state switch
    {
        TransitionToPreparationState.AlwaysWhenCooldownPassed => Enemy.PreparingToAttackCooldown <= 0,
        TransitionToPreparationState.AlwaysWhenCooldownPassedAndCanAttack =>
            Enemy.PreparingToAttackCooldown <= 0 && Weapon.FoundAttackDirection,
        TransitionToPreparationState.AlwaysWhenWeaponCooldownPassedAndCanAttack => Weapon.delayTime <= 0 && Weapon.FoundAttackDirection,
        TransitionToPreparationState.AlwaysWhenWeaponCooldownPassed => Weapon.delayTime <= 0,
        _ => throw new ArgumentOutOfRangeException(nameof(Data.state)),
    };

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        if (Data.weaponAttackIndicator is { } indicator)
            Weapon.ActivateAttackIndicator(indicator.shouldAlwaysUpdate, indicator.shouldConsiderObstacles);
        else Enemy.ShowAttachments(Data.transformsToActivate, true);
        Halt();
        timeLeft = Data.preparingTime;
        Animator.SpecialAnim = Data.overrideAnimationClip;
    }

    public override void OnUpdate()
    {
        // Stands still during a stun, as Delta is then 0. A preparingTime of 0 ends at the first
        // update.
        timeLeft -= Delta;
        if (Data.rotateToPlayer) Enemy.RotateTo(HeroPosition);
        // The machine calls OnUpdate before it tries the links, so in the same step AttackAiState
        // already sees this flag and can be entered without a target. A wind-up that is
        // interrupted early does not get here.
        if (timeLeft <= 0 && Data.shouldAttackForwardAfter) Weapon.ShouldAttackForward = true;
    }

    protected override bool IsDone(FSMEntity next) => timeLeft <= 0;

    public override void OnExit(FSMEntity? next)
    {
        if (Data.weaponAttackIndicator is { } indicator) Weapon.DeactivateAttackIndicator(indicator.hideDelay);
        else Enemy.ShowAttachments(Data.transformsToActivate, false);
        // Set after an interrupted wind-up too. The value belongs to the enemy, so it also holds
        // back its other preparing nodes that test this cooldown.
        Enemy.PreparingToAttackCooldown = Data.cooldown;
        Animator.SpecialAnim = null;
    }
}
