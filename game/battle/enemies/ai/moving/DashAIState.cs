/*
 * Drives a timed charge. Each `OnUpdate` adds up the time spent and the time stood still, lets
 * `ShouldStop` decide, then sets the pace and a new destination straight ahead. `Stop` ends the
 * charge and starts the cooldown on the enemy, which `CanEnter` checks, and `IsDone` then lets the
 * machine move on. Until it does, the enemy keeps going ahead at its normal speed.
 */
namespace Battle;

public sealed class DashAIStateData : FSMStateData
{
    public float animSpeedMultiplier = 1;
    public bool enableAnimSpeedMultiplier;
    public bool withoutRotation = true;
    /// <summary>What ends it before the burst time is over.</summary>
    public DashFinishCondition dashFinishCondition;
    /// <summary>
    /// For `ByTarget` this is the distance to the hero. For `ByObstacles` it is added to half the
    /// enemy's size, so size 1 and offset 1 look 1.5 m ahead.
    /// </summary>
    public float offsetForCheckDistance = 1;
    /// <summary>Sixtieths of a second that it may stand blocked.</summary>
    public int dontMoveTicks = 50;
    public float skipDontMoveTimeAfterStart = 0.2f;
    public string? overrideAnimationClip;

    internal override IEnumerable<string?> Clips => [overrideAnimationClip];
}

public enum DashFinishCondition { ByBurstDuration = 0, ByObstacles = 1, ByTarget = 2 }

/// <summary>Charges straight ahead at its burst speed.</summary>
public sealed class DashAIState(Enemy enemy, DashAIStateData data) : BaseEnemyAIState<DashAIStateData>(enemy, data)
{
    const float TickSeconds = 1 / 60f;

    readonly Colliders colliders = enemy.Scope.Get<Colliders>();
    readonly EnemyCharacteristics characteristics = enemy.EnemyCharacteristics;
    float timeInBurst, blockedTime;
    bool isDashing;

    public override bool CanEnter(FSMEntity previous) => Enemy.DashCooldown <= 0;

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        if (Enemy.Parameters.MoveSpeedInBurst <= 0 && Enemy.Parameters.MoveSpeed > 0)
            Enemy.Loop.Log.Error($"MoveSpeedInBurst == {Enemy.Parameters.MoveSpeedInBurst}");
        timeInBurst = 0;
        blockedTime = 0;
        isDashing = true;
        FacesMovement = false;
        Animator.MoveSpeed = Data.enableAnimSpeedMultiplier ? Data.animSpeedMultiplier : 1;
        Animator.SpecialAnim = Data.overrideAnimationClip;
        PlaySteps(true);
        Enemy.PlayEffect(characteristics.BurstVfx, Enemy.Position);
    }

    public override void OnUpdate()
    {
        timeInBurst += Delta;
        // Slower than 0.1 m/s counts as blocked. The time is not reset when it moves again, so
        // separate halts add up; 50 ticks allow about 0.83 s.
        if (timeInBurst > Data.skipDontMoveTimeAfterStart && Mover.Velocity.LengthSquared() < 0.01f) blockedTime += Delta;
        if (isDashing && ShouldStop()) Stop();
        Enemy.SetPace(isDashing ? Enemy.Parameters.MoveSpeedInBurst : Enemy.Parameters.MoveSpeed);
        // One second's way at burst speed, renewed in each frame, so the goal keeps moving ahead
        // of it.
        GoTo(Enemy.Position + Enemy.Forward * (float)Enemy.Parameters.MoveSpeedInBurst);
        // Turning also bends the charge, as the next destination lies along the new `Forward`.
        if (!Data.withoutRotation) Enemy.RotateTo(HeroPosition);
    }

    protected override bool IsDone(FSMEntity next) => !isDashing;

    public override void OnExit(FSMEntity? next)
    {
        Animator.MoveSpeed = 1;
        Animator.SpecialAnim = null;
        Halt();
    }

    bool IsStuck => blockedTime > Data.dontMoveTicks * TickSeconds;

    void Stop()
    {
        if (IsStuck) Enemy.Loop.Log.Warn($"{MathF.Ceiling(blockedTime / TickSeconds)} dontMoveTicks were detected. Stopping dash..");
        isDashing = false;
        Enemy.DashCooldown = characteristics.MoveSpeedBurstCooldown;
    }

    /// <summary>
    /// The burst duration, a move speed of zero and being stuck end the dash under each condition,
    /// so `ByBurstDuration` needs no case of its own.
    /// </summary>
    bool ShouldStop() =>
        timeInBurst >= characteristics.MoveSpeedBurstDuration || Enemy.Parameters.MoveSpeed <= 0 || IsStuck
        || Data.dashFinishCondition switch
        {
            DashFinishCondition.ByTarget => Vector3.Distance(Enemy.Position, HeroPosition) < Data.offsetForCheckDistance,
            DashFinishCondition.ByObstacles => colliders.Ray(
                Enemy.Position + Vector3.UnitY * 0.1f,
                Enemy.Forward * (Enemy.Size / 2 + Data.offsetForCheckDistance), AttackLayers.DropCollisionLayer, out _),
            _ => false,
        };
}
