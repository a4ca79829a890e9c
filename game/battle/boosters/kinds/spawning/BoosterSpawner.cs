namespace Battle;

/// <summary>Another list of enemies, for as long as its lock is open.</summary>
public sealed class OverrideSpawnListEnemy
{
    public Lock? Lock { get; init; }
    public EnemyTemplate[] List { get; init; } = [];
}

/// <summary>Which of the carrier's boosters are passed on to the enemies that it spawns.</summary>
readonly record struct Inheritance(bool ParamBoosters, bool AdditionalWeapons, bool WeaponBoosters);

/// <summary>Puts the enemies and objects of spawn boosters into the scene. From then on they belong to the stage.</summary>
sealed class BoosterSpawner(
    EnemyFactory factory, SpawnPointManager points, Level level, Ground ground, ObjectPool pool, LocksResolver locks, Random random)
{
    /// <summary>The first override that is open, or else the list itself.</summary>
    public EnemyTemplate[] Resolve(EnemyTemplate[] list, OverrideSpawnListEnemy[] overrides)
    {
        foreach (var other in overrides)
            if (locks.IsUnlocked(other.Lock)) return other.List;
        return list;
    }

    /// <summary>`count` entries of a list, by chance or in turn.</summary>
    public Picks<T> Pick<T>(T[] list, int count, bool inTurn = false) => new(list, list.Length == 0 ? 0 : count, inTurn ? null : random);

    /// <summary>Null when it wants a spawn point and there is none.</summary>
    public Enemy? SpawnEnemy(EnemyTemplate template, SpawnBoosterData.Mode mode, Vector3 from, float radius, bool applyLevelBoosters,
        Unit? carrier = null, Inheritance inherits = default, bool shouldBeIgnored = true, float heading = 0)
    {
        var point = mode == SpawnBoosterData.Mode.SpawnPoints ? points.RandomPointInRadius(template.Tag, null, from, radius) : null;
        if (mode == SpawnBoosterData.Mode.SpawnPoints && point == null) return null;

        var levelBoosters = applyLevelBoosters ? level.LevelScenario?.GetLevelBoostersForEnemy(template) : null;
        List<BoosterEffectData> boosters = [.. levelBoosters?.Boosters ?? []];
        List<(BoosterEffectData, int)> stacked = [.. levelBoosters?.ForAll ?? []];
        if (carrier is { IsAlive: true, EffectsHolder: var holder })
        {
            if (inherits.ParamBoosters) stacked.AddRange(holder.ParamModificatorBoosters.Select(held => (held.Data, held.StackCount)));
            if (inherits.AdditionalWeapons) boosters.AddRange(holder.BoostersDataOf<AdditionalWeaponBoosterData>());
            if (inherits.WeaponBoosters) boosters.AddRange(holder.BoostersDataOf<WeaponBoosterData>());
        }
        return factory.Spawn(template, point?.Position
            ?? ChoosePosition(mode, from, radius), point, boosters, stacked, shouldBeIgnored, heading: heading);
    }

    public Body SpawnObject(SceneObject template, SpawnBoosterData.Mode mode, Vector3 from, float radius, float heading = 0)
    {
        var thing = pool.Get(template, static t => t.Create());
        thing.Position = ChoosePosition(mode, from, radius);
        thing.Heading = heading;
        thing.Active = true;
        return thing;
    }

    Vector3 ChoosePosition(SpawnBoosterData.Mode mode, Vector3 from, float radius) => mode switch
    {
        SpawnBoosterData.Mode.UnderOwner => new(from.X, 0, from.Z),
        SpawnBoosterData.Mode.Navmesh => ground.Nearest(random.Around(from, radius) with { Y = 0 }),
        _ => throw new ArgumentOutOfRangeException(nameof(mode), mode, null),
    };

    public struct Picks<T>(T[] list, int count, Random? random)
    {
        int taken;

        public T Current { get; private set; } = default!;

        public readonly Picks<T> GetEnumerator() => this;

        public bool MoveNext()
        {
            if (taken >= count) return false;
            Current = list[random?.Next(list.Length) ?? taken % list.Length];
            taken++;
            return true;
        }
    }
}
