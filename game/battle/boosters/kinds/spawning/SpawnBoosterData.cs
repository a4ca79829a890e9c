namespace Battle;

/// <summary>Enemies and objects that appear around the carrier, a frame after they are called.</summary>
public abstract class SpawnAroundBoosterData : BoosterEffectData
{
    public float RadiusToSpawn { get; init; }
    public EnemyTemplate[] ToSpawn { get; init; } = [];
    public OverrideSpawnListEnemy[] ToSpawnOverrides { get; init; } = [];
    public int Count { get; init; }
    public SpawnBoosterData.Mode SpawnMode { get; init; }
    public bool CopyParamBoostersFromSpawner { get; init; }
    public bool CopyAwbBoostersFromSpawner { get; init; }
    public bool CopyWeaponBoostersFromSpawner { get; init; }
    public bool applyLevelBoosters { get; init; }

    public float RadiusToSpawnObjects { get; init; }
    public SceneObject[] ToSpawnObjects { get; init; } = [];
    public int CountObjects { get; init; }

    public bool canApplyOnDeadUnits { get; init; }
    public override bool CanApplyOnDeadUnits => canApplyOnDeadUnits;

    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal Inheritance Inherits => new(CopyParamBoostersFromSpawner, CopyAwbBoostersFromSpawner, CopyWeaponBoostersFromSpawner);
}

/// <summary>Spawns once.</summary>
public sealed class SpawnBoosterData : SpawnAroundBoosterData
{
    /// <summary>Anywhere walkable within the radius, at a spawn point within it, or where the carrier stands.</summary>
    public enum Mode { Navmesh = 0, SpawnPoints = 1, UnderOwner = 2 }

    /// <summary>What is spawned goes with the carrier, unless it came from a spawn point.</summary>
    public bool shouldHasParent { get; init; }
    /// <summary>When the carrier is an enemy, all that this booster has spawned disappears when the carrier dies.</summary>
    public bool shouldRemovedWhenEnemyRemoved { get; init; }
    public bool shouldSpawnWithoutRandom { get; init; }
    public bool shouldSpawnWithOwnRotation { get; init; }
    /// <summary>They do not count for the stage.</summary>
    public bool shouldEnemiesBeIgnored { get; init; } = true;

    internal override BoosterEffect Create(BoosterGrant grant) => new SpawnBooster(this, grant);
}

/// <summary>Spawns now, and again in every stage.</summary>
public sealed class SpawnEveryStageBoosterData : SpawnAroundBoosterData
{
    internal override BoosterEffect Create(BoosterGrant grant) => new SpawnEveryStageBooster(this, grant);
}
