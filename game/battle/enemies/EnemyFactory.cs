namespace Battle;

/// <summary>Brings enemies into the scene.</summary>
public sealed class EnemyFactory(ObjectPool pool, EnemiesContainer container)
{
    /// <summary>Places one, starts its life and registers it. It shows after `delay` and its spawn effect.</summary>
    public Enemy Spawn(
        EnemyTemplate template, Vector3 position, SpawnPoint? point = null, IEnumerable<BoosterEffectData>? boosters = null,
        IEnumerable<(BoosterEffectData Data, int Count)>? stackedBoosters = null,
        bool shouldBeIgnored = false, float delay = 0, DropData? drop = null,
        FSMDataObject? overrideAI = null, float heading = 0)
    {
        var enemy = pool.Get(template, static t => new Enemy(t));
        enemy.Position = enemy.NearestWalkable(position);
        enemy.Heading = heading;
        enemy.OverrideAI = overrideAI;
        if (enemy.RotateToPlayerOnSpawn) enemy.RotateTo(enemy.P.Position, instantly: true);
        enemy.Initialize(point, boosters, stackedBoosters, shouldBeIgnored, delay, drop);
        container.TryAddEnemy(enemy);
        return enemy;
    }
}
