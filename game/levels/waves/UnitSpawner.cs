/*
 * SpawnWave starts the wave's objects and then lets the inherited Spend buy enemies with the
 * scaled budget. Enemies are delayed by the share of the budget used, objects by their number in
 * the wave. Both are recorded in the flow, if one is given, so that it can remove them later.
 */
namespace Levels;

/// <summary>Spawns the waves of a battle level: enemies by their tags, spread over the wave's time, and its objects.</summary>
public sealed class UnitSpawner(
    Node owner, IReadOnlyList<EnemyTemplate> enemyTemplates, int maxEnemiesCount, EnemyBoosterRule boosters, FSMDataObject? overrideAI)
    : WaveSpawner(owner, maxEnemiesCount)
{
    public event Action<Enemy>? OnEnemySpawned;

    /// <summary>Gives the budget that was left over.</summary>
    public Task<int> SpawnWave(ISpawnable? flow, WaveData wave, float capacityMultiplier, bool isExtraWave)
    {
        // These calls are not awaited, so the returned task says nothing about objects that are
        // still waiting.
        for (int i = 0; i < wave.objectsSpawnCount; i++) SpawnObject(flow, wave, i, isExtraWave);
        // With 8 seconds and a budget of 20, a first enemy of strength 5 has used a share of 0.25
        // and gets a delay of 2 seconds.
        float spread = wave.waveRegularity?.RegularityTime ?? 0;
        return Spend((int)(wave.WaveCapacity * capacityMultiplier), [.. wave.TemplatesAmong(enemyTemplates)],
            (template, usedShare) => SpawnEnemy(flow, wave, template, isExtraWave, usedShare * spread));
    }

    public (List<BoosterEffectData> Boosters, List<(BoosterEffectData Booster, int Count)> ForAll) GetBoosters(EnemyTemplate template) =>
        (boosters.For(template.Tag), run.forAllEnemyBoosters);

    void SpawnEnemy(ISpawnable? flow, WaveData wave, EnemyTemplate template, bool isExtraWave, float delay)
    {
        if (points.RandomPointInRadius(template.Tag, wave.GroupName) is not { } point || !CanUse(point, template)) return;
        var enemy = factory.Spawn(template, point.Position, point, boosters.For(template.Tag), run.forAllEnemyBoosters, isExtraWave, delay,
            heading: wave.DisableRandomRotationForEnemies
                ? 0 : random.Between(0, 360), overrideAI: template.Tag == EnemyTag.Boss ? overrideAI : null);
        OnEnemySpawned?.Invoke(enemy);
        flow?.SpawnedUnits.Add(enemy);
    }

    async void SpawnObject(ISpawnable? flow, WaveData wave, int number, bool isExtraWave)
    {
        // Without chance the templates take turns: of three, number 4 takes index 1.
        var template = wave.shouldDisableRandomForObjects
            ? wave.ObjectsToSpawn[number % wave.ObjectsToSpawn.Length] : random.Pick(wave.ObjectsToSpawn);
        var point = points.RandomPointInRadiusForObjects(wave.objectTag, wave.objectsGroupName);
        // Counted before the wait, while the caller's loop is still running, so the next object's
        // choice of point already finds the count raised.
        point?.IncrementObjectCount();
        // Six seconds and three objects give delays of 0, 2 and 4 seconds.
        float delay = (wave.objectsWaveRegularity?.RegularityTime ?? 0) * number / wave.objectsSpawnCount;
        if (delay > 0) await Owner.WaitGame(delay);
        // The spawner may have been switched off during the wait. A missing point is passed on,
        // and PlaceObject logs it.
        if (IsActive) PlaceObject(template, point, wave.objectTag, isExtraWave, flow);
    }
}
