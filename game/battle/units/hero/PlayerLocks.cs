namespace Battle;

/// <summary>Compares something about the hero in battle with a limit.</summary>
public abstract class ByPlayerValueLock : Lock
{
    public enum Type { LessOrEqual = 0, Great = 1 }

    public Type CompareType { get; init; }

    public bool Admits(double value, float limit) => value > limit == (CompareType == Type.Great);
}

/// <summary>The share of the hit points that are left.</summary>
public sealed class ByPlayerHpLock : ByPlayerValueLock
{
    public float HP { get; init; }
}

/// <summary>The share of the shield that is left; 0 without one.</summary>
public sealed class ByPlayerShieldLock : ByPlayerValueLock
{
    public float Shield { get; init; }
}

/// <summary>The speed of the hero, in metres a second.</summary>
public sealed class ByPlayerSpeedLock : ByPlayerValueLock
{
    public float Speed { get; init; }
}

/// <summary>The move bar stands within these bounds.</summary>
public sealed class ByPlayerMoveBarLock : Lock
{
    public float Min { get; init; }
    public float Max { get; init; }
}

/// <summary>The move bar has been full and is not yet empty again.</summary>
public sealed class ByMoveBarMaxReachedLock : Lock;

/// <summary>Where there is no hero, such a lock is closed.</summary>
abstract class PlayerLockEvaluator<T>(Current<Player> player) : LockEvaluator<T> where T : ILock
{
    protected abstract bool IsOpen(T condition, Player hero);

    protected sealed override bool IsOpen(T condition) =>
        player.OrNull is { Alive: true, Health: not null } hero && IsOpen(condition, hero);
}

sealed class ByPlayerHpLockEvaluator(Current<Player> player) : PlayerLockEvaluator<ByPlayerHpLock>(player)
{
    protected override bool IsOpen(ByPlayerHpLock condition, Player hero) =>
        condition.Admits((float)(hero.Health!.CurrentValue / hero.Health.MaxValue), condition.HP);
}

sealed class ByPlayerShieldLockEvaluator(Current<Player> player) : PlayerLockEvaluator<ByPlayerShieldLock>(player)
{
    protected override bool IsOpen(ByPlayerShieldLock condition, Player hero) =>
        condition.Admits(hero.Health!.ShieldsMaxValue is > 0 and var most ? (float)(hero.Health.ShieldsValue / most) : 0, condition.Shield);
}

sealed class ByPlayerSpeedLockEvaluator(Current<Player> player) : PlayerLockEvaluator<ByPlayerSpeedLock>(player)
{
    protected override bool IsOpen(ByPlayerSpeedLock condition, Player hero) =>
        condition.Admits(hero.Mover.Velocity.Length(), condition.Speed);
}

sealed class ByPlayerMoveBarLockEvaluator(Current<Player> player) : PlayerLockEvaluator<ByPlayerMoveBarLock>(player)
{
    protected override bool IsOpen(ByPlayerMoveBarLock condition, Player hero) =>
        condition.Min <= hero.Mover.MoveBarValue && hero.Mover.MoveBarValue <= condition.Max;
}

sealed class ByMoveBarMaxReachedLockEvaluator(Current<Player> player) : PlayerLockEvaluator<ByMoveBarMaxReachedLock>(player)
{
    protected override bool IsOpen(ByMoveBarMaxReachedLock condition, Player hero) => hero.Mover.MoveBarMaxReached;
}
