namespace Battle;

/// <summary>Who gets a group of boosters, and what its `targetVariable` means.</summary>
public enum BoosterTarget
{
    Player = 0,
    /// <summary>The variable is the radius.</summary>
    EnemiesInRadius = 1,
    /// <summary>The variable is their number.</summary>
    RandomEnemies = 2,
    /// <summary>The unit that the group is about: the one that was hit, or the carrier.</summary>
    AttackTarget = 3,
    /// <summary>The variable is their number.</summary>
    ClosestEnemies = 4,
    PlayerAndAllies = 5,
}

/// <summary>Boosters that are handed out together, and to whom.</summary>
public sealed class BoostersForTargets
{
    public BoosterEffectData[] boosters { get; init; } = [];
    public BoosterTarget target { get; init; }
    public float targetVariable { get; init; }
}
