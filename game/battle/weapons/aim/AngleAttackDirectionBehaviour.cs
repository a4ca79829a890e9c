/*
 * Takes firing angles from lists in the attack data. For each shot TryFindAttackDirection reads an
 * angle into FoundAngle, then TryUpdateAttackDirection steps the counters, so they must run in
 * that order. Once a cycle is used up both return false, until Tick has counted out the pause and
 * opened the next cycle. The subclasses differ in how they make a world angle of FoundAngle: one
 * fixes it when the shot is taken, the other adds the owner's facing at each read.
 */
namespace Battle;

/// <summary>Goes through cycles of angles, shot by shot, with a pause after each cycle.</summary>
public abstract class AngleAttackDirectionBehaviour(AngleAttackDirectionData data, Unit owner, BaseWeaponCharacteristics config)
    : AttackDirectionBehaviour(owner, config)
{
    public const int INIT_ANGLE = 90;

    readonly ClosestTargetAttackDirectionBehaviour? closestTargetAim = data.shouldCalcAttackTarget ? new(owner, config) : null;
    int index, cycleIndex, projectileIndex;
    bool shouldGoToNextCycle;
    float pausedTime;

    /// <summary>Degrees in the world, from +z towards +x.</summary>
    public abstract int AttackAngle { get; }
    public bool ShouldSplitProjectilesByAngles => data.shouldSplitProjectilesByAngles;
    public override Unit? AttackTarget => closestTargetAim?.AttackTarget;

    /// <summary>The chosen angle, counted as in the data. AttackAngle gives it in the world.</summary>
    protected int FoundAngle { get; private set; }

    int[] Angles => data.absAnglesCycles[cycleIndex].absAngles;
    /// <summary>
    /// Between angles, the last one has no next neighbour: of three angles, only indexes 0 and 1
    /// can start a pair.
    /// </summary>
    bool IsOutOfAngles => index + (data.shouldAttackBetweenAngles ? 1 : 0) >= Angles.Length;
    bool IsCycleFinished => shouldGoToNextCycle || IsOutOfAngles;
    int ProjectileCount => WeaponCharacteristics.GetProjectileCountWithBurst(Owner.Parameters);

    public override bool TryFindAttackDirection()
    {
        if (IsCycleFinished) return false;
        FoundAngle = Angles[index];
        if (!data.shouldAttackBetweenAngles) return true;
        // Between 0 and 40, three projectiles get 1/4, 2/4 and 3/4 of the gap: 10, 20 and 30. When
        // split, each takes the middle of its own pair.
        float part = ShouldSplitProjectilesByAngles ? 0.5f : (projectileIndex + 1f) / (ProjectileCount + 1);
        FoundAngle = (int)(FoundAngle + part * (Angles[index + 1] - FoundAngle));
        return true;
    }

    public override bool TryUpdateAttackDirection()
    {
        if (IsCycleFinished) return false;
        bool isLast = ++projectileIndex >= ProjectileCount;
        if (isLast) projectileIndex = 0;
        if (isLast || ShouldSplitProjectilesByAngles) index++;
        if (!data.shouldGoToNextCycleAfterProjectileCount) return true;
        // Five split projectiles over two angles use indexes 0, 1, 0, 1, 0, and the fifth closes
        // the cycle.
        if (isLast) shouldGoToNextCycle = true;
        else if (IsOutOfAngles) index = 0;
        return true;
    }

    public override void Tick(float deltaTime)
    {
        closestTargetAim?.TryAdvance();
        // The pause grows only while the cycle is finished, as the left side is tested first.
        if (!IsCycleFinished || (pausedTime += deltaTime) <= Owner.Parameters.GetCooldown(WeaponCharacteristics, data.cooldownAfterCycle))
            return;
        pausedTime = 0;
        index = 0;
        shouldGoToNextCycle = false;
        cycleIndex = (cycleIndex + 1) % data.absAnglesCycles.Length;
    }

    public override void ResetAttackDirection()
    {
        FoundAngle = 0;
        pausedTime = 0;
        index = 0;
        cycleIndex = 0;
        projectileIndex = 0;
        shouldGoToNextCycle = false;
    }
}

/// <summary>Angles that are fixed in the world.</summary>
public sealed class AbsAngleAttackDirectionBehaviour(AbsAngleAttackDirectionData data, Unit owner, BaseWeaponCharacteristics config)
    : AngleAttackDirectionBehaviour(data, owner, config)
{
    int takenAngle;

    public override int AttackAngle => takenAngle;

    public override bool TryUpdateAttackDirection()
    {
        if (!base.TryUpdateAttackDirection()) return false;
        // 0 in the data is +x, which is 90 in the world. FoundAngle still belongs to this shot, as
        // the base call moved only the counters.
        takenAngle = FoundAngle + INIT_ANGLE;
        return true;
    }

    public override void ResetAttackDirection()
    {
        base.ResetAttackDirection();
        takenAngle = 0;
    }
}

/// <summary>Angles that turn with the owner.</summary>
public sealed class RelativeAngleAttackDirectionBehaviour(
    RelativeAngleAttackDirectionData data, Unit owner, BaseWeaponCharacteristics config)
    : AngleAttackDirectionBehaviour(data, owner, config)
{
    public override int AttackAngle => FoundAngle + (int)Bearing.Yaw(Bearing.Facing(Owner));
}
