namespace Battle;

/// <summary>
/// The kind of an enemy. Waves are filled by it, and its name is the damage tag of the enemy's hits, unless the template overrides that.
/// </summary>
public enum EnemyTag
{
    Regular = 0,
    Swarm = 1,
    Ranged = 2,
    Tank = 3,
    Speedy = 4,
    Kamikaze = 5,
    Chest = 6,
    Boss = 7,
    Barrel = 8,
    Untargetable = 9,
    Chest2 = 10,
    Turret = 11,
    Static = 12,
    Drone = 13,

    /// <summary>For filters only; no enemy has it.</summary>
    All = int.MaxValue,
}

public static class EnemyTagExtensions
{
    /// <summary>A thing that stands about, not somebody who fights.</summary>
    public static bool IsObject(this EnemyTag tag) => tag is EnemyTag.Chest or EnemyTag.Chest2 or EnemyTag.Barrel or EnemyTag.Untargetable;
}
