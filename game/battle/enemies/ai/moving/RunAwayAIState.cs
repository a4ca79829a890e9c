/*
 * Makes an enemy retreat from the hero for a limited time, choosing its destination anew on every
 * update because the hero moves too. The time is fixed on entry, from the weapon or from the data,
 * and a jump that led here can prolong the stay.
 */
namespace Battle;

public sealed class RunAwayAIStateData : FSMStateData
{
    public enum DelayType { Weapon = 0, Time = 1 }

    public float runAwayDistance, moveSpeedModifier = 1, delayTime = 1.5f;
    /// <summary>Whether it stays away while its weapon reloads, or for `delayTime`.</summary>
    public DelayType delayType;
}

/// <summary>Keeps away from the hero while it cannot attack or jump.</summary>
public sealed class RunAwayAIState(Enemy enemy, RunAwayAIStateData data) : BaseEnemyAIState<RunAwayAIStateData>(enemy, data)
{
    JumpState? jump;
    float delayTime;

    bool ByWeapon => Data.delayType == RunAwayAIStateData.DelayType.Weapon;

    /// <summary>
    /// An attack in progress blocks entry, a missing main weapon does not. In Weapon mode there
    /// must also be something to wait for: a reloading jump or a remaining weapon delay.
    /// </summary>
    public override bool CanEnter(FSMEntity previous) =>
        Enemy.MainWeapon is not { IsAttacking: true } && (previous is JumpState { IsReloading: true } || !ByWeapon || Weapon.delayTime > 0);

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        PlaySteps(true);
        jump = previous as JumpState;
        FacesMovement = true;
        delayTime = ByWeapon ? Weapon.delayTime : Data.delayTime;
        Flee();
    }

    public override void OnUpdate()
    {
        delayTime -= Delta;
        Flee();
    }

    /// <summary>
    /// The jump is asked afresh each time, so it can hold the enemy here after the countdown has
    /// run out.
    /// </summary>
    protected override bool IsDone(FSMEntity next) => delayTime <= 0 && jump is not { IsReloading: true };

    public override void OnExit(FSMEntity? next) => Halt();

    void Flee()
    {
        Enemy.SetPace(Enemy.Parameters.MoveSpeed * Data.moveSpeedModifier);
        GoTo(Enemy.PlaceAwayFrom(HeroPosition, Data.runAwayDistance));
    }
}
