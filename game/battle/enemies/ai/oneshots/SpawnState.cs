/*
 * Brings enemies and then objects into the scene in a single call of Act, each drawn at random
 * from its list, so one entry may come up several times. Both kinds go the same way: find a spawn
 * point if the mode wants one, settle the place, create, then attach to the caller if asked. A
 * null point means free placement in Navmesh mode, but in the other modes that spawn is skipped,
 * so fewer than the count may appear.
 */
using Mode = Battle.SpawnStateData.Mode;

namespace Battle;

/// <summary>Calls other enemies and objects. The stage does not wait for those.</summary>
public sealed class SpawnState(Enemy enemy, SpawnStateData data, EnemyFactory factory, SpawnPointManager points) : OneShotState
{
    Random Random => enemy.Parameters.Random;

    protected override void Act()
    {
        for (int i = 0; i < data.Count; i++) SpawnEnemy(Random.Pick(data.ToSpawn), i);
        for (int i = 0; i < data.CountObjects; i++) SpawnObject(Random.Pick(data.AllObjects));
    }

    void SpawnEnemy(EnemyTemplate template, int number)
    {
        var point = data.EnemySpawnMode switch
        {
            Mode.Spawnpoints => points.RandomPointInRadius(template.Tag, data.spawnGroupName, enemy.Position, data.RadiusToSpawn),
            Mode.SpawnGroup => PointOfGroup(data.spawnGroupName, static p => p.EnemiesCount),
            _ => null,
        };
        if (point == null && data.EnemySpawnMode != Mode.Navmesh) return;
        var place = point?.Position
            ?? (data.ShouldSpawnOnlyOnEdgeOfRadius ? OnEdge(number) : enemy.RandomPlaceAround(enemy.Position, data.RadiusToSpawn));
        // The level is looked up only when its boosters are wanted; otherwise both values are
        // their defaults.
        var (boosters, stacked) = data.applyLevelBoosters
            ? enemy.Scope.Get<Level>().LevelScenario.GetLevelBoostersForEnemy(template) : default;
        var spawned = factory.Spawn(template, place, point, boosters, stacked, shouldBeIgnored: true);
        if (data.shouldHasParent && point == null) spawned.RideOn(enemy);
        TryAddFollower(spawned);
    }

    void SpawnObject(SpawnObjectWithTag entry)
    {
        var point = data.ObjectSpawnMode switch
        {
            Mode.Spawnpoints =>
                points.RandomPointInRadiusForObjects(entry.objectTag, data.objectSpawnGroupName, enemy.Position, data.RadiusToSpawnObjects),
            Mode.SpawnGroup => PointOfGroup(data.objectSpawnGroupName, static p => p.ObjectsCount),
            _ => null,
        };
        if (point == null && data.ObjectSpawnMode != Mode.Navmesh) return;
        // Counted at once, so that the next object of the same loop sees this point as taken when
        // PointOfGroup looks for a free one.
        point?.IncrementObjectCount();
        var body = enemy.Pool.Get(entry.objectToSpawn, static template => template.Create());
        body.Position = point?.Position ?? enemy.RandomPlaceAround(enemy.Position, data.RadiusToSpawnObjects);
        if (data.shouldHasParent) enemy.Carry(body);
        // Activated last, when the body already has its place and its carrier.
        body.Active = true;
        TryAddFollower(body);
    }

    /// <summary>
    /// With a Count of 4 the even bearings are 0, 90, 180 and 270 degrees. Count cannot be 0 here,
    /// since the call comes from the loop over it. Navmesh mode skips no number, so the ring has no
    /// gaps.
    /// </summary>
    Vector3 OnEdge(int number) =>
        enemy.Position + Bearing.Along(data.evenlyOnEdge ? 360f * number / data.Count : Random.Between(0, 360)) * data.RadiusToSpawn;

    /// <summary>The first free one, or else any.</summary>
    SpawnPoint? PointOfGroup(string? name, Func<SpawnPoint, int> getCount)
    {
        var group = points.Points.Where(p => p.group == name).ToList();
        // Counts of 1, 0, 0 give the second point; counts of 1, 2, 1 give a random one, so a full
        // group still accepts more.
        if (group.Count > 0) return group.Find(p => getCount(p) == 0) ?? Random.Pick(group);
        enemy.Loop.Log.Error($"Can not find spawn group with name {name}");
        return null;
    }

    void TryAddFollower(Body body)
    {
        if (data.shouldRemovedWhenEnemyRemoved) enemy.AddFollower(body);
    }
}
