namespace Battle;

/// <summary>How a weapon aims.</summary>
public abstract class AttackDirectionData : Definition;

public enum TargetType { Closest = 0, MaxHp = 1 }

/// <summary>Aims at a unit.</summary>
public sealed class TargetAttackDirectionData : AttackDirectionData
{
    public TargetType targetType;
}

/// <summary>
/// Aims along listed angles, cycle after cycle, however far the target is: for bosses, whose minds say when to attack. For an enemy that is
/// to come near before it attacks, use AccuracyAngle and SplitProjectilesByAccuracyAngle instead, which make a fan or a whole ring.
/// </summary>
public abstract class AngleAttackDirectionData : AttackDirectionData
{
    public AbsAngleCycle[] absAnglesCycles = [];
    public float cooldownAfterCycle;
    /// <summary>Shots go between two neighbouring angles instead of onto one.</summary>
    public bool shouldAttackBetweenAngles;
    /// <summary>Each projectile takes the next angle; else all of one attack share one.</summary>
    public bool shouldSplitProjectilesByAngles;
    /// <summary>A cycle ends with the projectiles of one attack. Its angles repeat until then.</summary>
    public bool shouldGoToNextCycleAfterProjectileCount;
    /// <summary>The closest target is tracked as well: without that, an attacking owner turns to nobody.</summary>
    public bool shouldCalcAttackTarget;

    protected override void Check(Action<string> fault)
    {
        int least = shouldAttackBetweenAngles ? 2 : 1;
        if (absAnglesCycles.Length == 0 || absAnglesCycles.Any(c => c.absAngles.Length < least))
            fault($"needs a cycle, and at least {least} angles in each");
    }
}

public sealed class AbsAngleCycle
{
    public int[] absAngles = [];
}

/// <summary>Angles in the world: 0 is along +x.</summary>
public sealed class AbsAngleAttackDirectionData : AngleAttackDirectionData;

/// <summary>Angles from where the owner looks.</summary>
public sealed class RelativeAngleAttackDirectionData : AngleAttackDirectionData;

/// <summary>A sweep to and fro within the accuracy angle.</summary>
public sealed class SequentialAngleChangeByAccuracyAngleData : Definition
{
    /// <summary>Degrees a second.</summary>
    public float rotationSpeed;
    public float StartAngle { get; init; }
    public bool ShouldAlwaysStartFromStartAngle { get; init; }
}

/// <summary>Whom a creature would rather aim at.</summary>
public sealed class TargetPriority
{
    public Fraction[] targetFractions = [];
    /// <summary>None: any.</summary>
    public EnemyTag[]? targetEnemyTags;

    public bool Fits(Enemy unit) => targetFractions.Contains(unit.Fraction) && targetEnemyTags?.Contains(unit.Tag) != false;
}
