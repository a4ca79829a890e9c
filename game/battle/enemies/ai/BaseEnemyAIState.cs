namespace Battle;

/// <summary>A state of an enemy's mind. It holds on until it is done, or until a trigger interrupts it.</summary>
public abstract class BaseEnemyAIState<T>(Enemy enemy, T data) : FSMState where T : FSMStateData
{
    /// <summary>Seconds from one new destination to the next, at least.</summary>
    protected const float UpdateDestinationTime = 0.05f;
    const float DegreesPerRotationSpeed = 60;

    float sinceDestination;

    protected Enemy Enemy => enemy;
    protected T Data => data;
    protected Walker Mover => enemy.Mover;
    protected IUnitAnimator Animator => enemy.UnitAnimator;
    protected Weapon Weapon => enemy.MainWeapon ?? throw new InvalidOperationException($"{this} needs a weapon, and {enemy.Name} has none");
    protected Random Random => enemy.Parameters.Random;
    /// <summary>
    /// The seconds of this frame. 0 while the enemy is stunned, so that its wind-up and its warning wait until it can move again.
    /// </summary>
    protected float Delta => enemy.IsStunned ? 0 : enemy.Loop.Delta;
    protected Vector3 HeroPosition => enemy.P.Position;

    /// <summary>On: it looks where it walks. Off: the state turns it.</summary>
    protected bool FacesMovement
    {
        set => Mover.TurnSpeed = value ? (float)enemy.EnemyCharacteristics.RotationSpeed * DegreesPerRotationSpeed : 0;
    }

    public override bool CanExit(FSMEntity next) => IsDone(next) || CanImmediatelyExit(next);

    protected virtual bool IsDone(FSMEntity next) => true;

    protected bool CanImmediatelyExit(FSMEntity to) => to is TriggerBaseState { ShouldInterruptPreviousState: true } && to.CanEnter(this);

    /// <summary>To be asked once a frame.</summary>
    protected bool IsDestinationDue()
    {
        if ((sinceDestination += Delta) < UpdateDestinationTime) return false;
        sinceDestination = 0;
        return true;
    }

    protected void GoTo(Vector3 destination, float stopAt = 0)
    {
        Mover.Destination = destination;
        Mover.StopAt = stopAt;
    }

    protected void PlaySteps(bool play, bool isWalkNotRun = false)
    {
        if (isWalkNotRun) Animator.PlayWalkAnimation(play); else Animator.PlayMoveAnimation(play);
    }

    /// <summary>Stops the enemy. It goes on looking in the same direction.</summary>
    protected void Halt()
    {
        Mover.Speed = 0;
        FacesMovement = false;
        Animator.PlayMoveAnimation(false);
        Animator.PlayWalkAnimation(false);
    }
}
