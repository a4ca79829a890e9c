/*
 * SpawnWave places the wave's objects at once and then hands the budget to the inherited Spend,
 * which calls SpawnEnemy for each template it has paid for. Only enemies are tied to the hero's
 * position; objects take a point by tag and group alone.
 */
namespace Levels;

/// <summary>Spawns the waves of an endless level, in a ring around the hero.</summary>
public sealed class EndlessUnitSpawner(Node owner, EndlessBattleLevelData data, int maxEnemiesCount, EnemyBoosterRule boosters)
    : WaveSpawner(owner, maxEnemiesCount)
{
    /// <summary>Gives the budget that was left over.</summary>
    public Task<int> SpawnWave(EndlessWaveData wave, float capacityMultiplier, bool isExtraWave)
    {
        for (int i = 0; i < wave.objectsSpawnCount; i++)
            PlaceObject(random.Pick(wave.objectsToSpawn),
                points.RandomPointInRadius(wave.objectTag, wave.objectsGroupName), wave.objectTag, isExtraWave, null);
        // The product is cut to a whole number: 25 at a multiplier of 1.5 gives 37.
        return Spend((int)(wave.waveCapacity * capacityMultiplier), wave.enemies, (template, _) => SpawnEnemy(wave, template, isExtraWave));
    }

    void SpawnEnemy(EndlessWaveData wave, EnemyTemplate template, bool isExtraWave)
    {
        var point = points.RandomPointInRadius(template.Tag, wave.groupName, playerFinder.P.Position, data.maxFromPlayerSpawnDistance,
            data.minFromPlayerSpawnDistance);
        // Spend has already taken the strength off, so an enemy without a usable point is lost to
        // the wave.
        if (point == null || !CanUse(point, template)) return;
        factory.Spawn(template, point.Position, point, boosters.For(template.Tag),
            run.forAllEnemyBoosters, isExtraWave, wave.waveRegularity?.RegularityTime ?? 0,
            heading: random.Between(0, 360));
    }
}
