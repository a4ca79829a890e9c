namespace Battle;

/// <summary>Whom and what an enemy calls, and where they appear.</summary>
public sealed class SpawnStateData : ThroughStateData
{
    /// <summary>On free ground around it; at a spawn point within the radius; at any point of a group.</summary>
    public enum Mode { Navmesh = 0, Spawnpoints = 1, SpawnGroup = 2 }

    public List<EnemyTemplate> ToSpawn = [];
    public int Count;
    public Mode EnemySpawnMode;
    public string? spawnGroupName;
    public float RadiusToSpawn;
    public bool ShouldSpawnOnlyOnEdgeOfRadius;
    /// <summary>On the edge they keep equal distances, so that they are seen as a ring.</summary>
    public bool evenlyOnEdge;
    public bool applyLevelBoosters;

    public List<SceneObject> ToSpawnObjects = [];
    public List<SpawnObjectWithTag> ToSpawnObjectsWithObjectTags = [];
    public int CountObjects;
    public Mode ObjectSpawnMode;
    public string? objectSpawnGroupName;
    public float RadiusToSpawnObjects;

    /// <summary>Objects, and enemies that came from no spawn point, go wherever their caller goes.</summary>
    public bool shouldHasParent;
    /// <summary>All that it called disappears when it is beaten.</summary>
    public bool shouldRemovedWhenEnemyRemoved;

    public IReadOnlyList<SpawnObjectWithTag> AllObjects =>
        field ??= [.. ToSpawnObjectsWithObjectTags, .. ToSpawnObjects.Select(o => new SpawnObjectWithTag { objectToSpawn = o })];

    internal override void CheckAgainst(SceneCheck scene, string mind)
    {
        scene.AddThings(AllObjects.Select(thing => thing.objectToSpawn));
        scene.CheckGroup<SpawnPoint>(spawnGroupName, mind);
        scene.CheckGroup<SpawnPoint>(objectSpawnGroupName, mind);
        scene.AddEnemies(ToSpawn);
    }

    protected override void Check(Action<string> fault)
    {
        if (Count > 0 && ToSpawn.Count == 0 || CountObjects > 0 && AllObjects.Count == 0) fault("there is a count, but nothing to spawn");
    }
}

/// <summary>An object, and the tag that its spawn point must have.</summary>
public sealed class SpawnObjectWithTag
{
    public required SceneObject objectToSpawn;
    public string objectTag = "";
}
