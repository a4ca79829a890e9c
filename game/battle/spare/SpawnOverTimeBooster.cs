/*
 * Spawns a wave of enemies and objects around the carrier whenever a countdown runs out. The data
 * describes the two groups separately, but they share one timer and come in the same tick. Tick
 * runs the countdown and Spawn passes the choosing and placing to BoosterSpawner.
 */
namespace Battle;

/// <summary>Enemies and objects appear around the carrier at a steady beat.</summary>
public sealed class SpawnOverTimeBoosterData : BoosterEffectData
{
    public float boosterDuration { get; init; } = -1;
    public float timeBetweenSpawns { get; init; }
    public float delayBeforeFirstSpawn { get; init; }

    public float radiusToSpawn { get; init; }
    public EnemyTemplate[] enemiesToSpawn { get; init; } = [];
    public OverrideSpawnListEnemy[] ToSpawnEnemiesOverrides { get; init; } = [];
    public int enemyCount { get; init; }
    /// <summary>One of each in the list, instead of so many by chance.</summary>
    public bool spawnAllEnemies { get; init; }
    public SpawnBoosterData.Mode spawnMode { get; init; } = SpawnBoosterData.Mode.UnderOwner;
    public bool applyLevelBoosters { get; init; }

    public SpawnBoosterData.Mode spawnModeObjects { get; init; } = SpawnBoosterData.Mode.UnderOwner;
    public float radiusToSpawnObjects { get; init; }
    public SceneObject[] objectsToSpawn { get; init; } = [];
    public int objectsCount { get; init; }
    public bool spawnAllObjects { get; init; }
    public BoosterVfx? vfxOnSpawnObjects { get; init; }

    internal override BoosterEffect Create(BoosterGrant grant) => new SpawnOverTimeBooster(this, grant);

    protected override void Check(Action<string> fault)
    {
        // Only the mode for objects is restricted; enemies may use spawn points.
        if (spawnModeObjects == SpawnBoosterData.Mode.SpawnPoints) fault("objects cannot come at spawn points");
    }
}

public sealed class SpawnOverTimeBooster(SpawnOverTimeBoosterData data, BoosterGrant grant)
    : TimedBooster<SpawnOverTimeBoosterData>(data, grant, data.boosterDuration)
{
    float untilNextSpawn;

    public override void Reactivate()
    {
        base.Reactivate();
        // Each reactivation restarts the first delay, so a wave that was nearly due is put off.
        untilNextSpawn = EffectData.delayBeforeFirstSpawn;
    }

    public override bool Tick(float deltaTime)
    {
        if (!base.Tick(deltaTime)) return false;
        // With a first delay of 0 the countdown is already at 0, so the second test keeps a wave
        // from coming in a frame where time stands still.
        if ((untilNextSpawn -= deltaTime) > 0 || deltaTime == 0) return true;
        // Set anew, not added to, so overshoot is dropped: with a gap of 1 and frames of 0.3,
        // waves come 1.2 apart.
        untilNextSpawn = EffectData.timeBetweenSpawns;
        Spawn(EffectData, Scope.Get<BoosterSpawner>(), Unit.WorldPosition);
        return true;
    }

    void Spawn(SpawnOverTimeBoosterData data, BoosterSpawner spawner, Vector3 from)
    {
        // The overrides can change the list, so the count below comes from the resolved one.
        var enemies = spawner.Resolve(data.enemiesToSpawn, data.ToSpawnEnemiesOverrides);
        foreach (var template in spawner.Pick(
            enemies, data.spawnAllEnemies ? enemies.Length : data.enemyCount, inTurn: data.spawnAllEnemies))
            spawner.SpawnEnemy(template, data.spawnMode, from, data.radiusToSpawn, data.applyLevelBoosters);
        int count = data.spawnAllObjects ? data.objectsToSpawn.Length : data.objectsCount;
        foreach (var template in spawner.Pick(data.objectsToSpawn, count, inTurn: data.spawnAllObjects))
            spawner.SpawnObject(template, data.spawnModeObjects, from, data.radiusToSpawnObjects);
        // Shown once for each wave at the carrier's place, not once for each object.
        if (data.objectsToSpawn.Length > 0) data.vfxOnSpawnObjects?.ShowAt(Applier.ObjectPool, from);
    }
}
