namespace Levels;

/// <summary>Leaves a trail of objects where it goes.</summary>
public sealed class VFXWithDAHSpawner : SceneBehaviour
{
    [Inject] readonly VFXWithDahSpawnController controller = null!;

    public required SceneObject PrefabToSpawn;
    /// <summary>The object at which they appear; without one, its own.</summary>
    [InScene<Body>] public string? SpawnPoint;
    public bool ShouldInheritRotation;
    /// <summary>The seconds between two objects, and how many seconds it goes on laying them.</summary>
    public float SpawnDelay = 0.25f, SpawnTime;
    /// <summary>The most that lie there at a time.</summary>
    public int? ShouldKeepConstantLength;
    /// <summary>All stay until the spawner is gone.</summary>
    public bool ShouldRemovedAfterThisObject;

    public Body Source => Find<Body>(SpawnPoint) ?? Body;

    protected override void OnEnable() => controller.StartSpawn(this);
}

/// <summary>Runs the trails of the scene, which shrink by one object at a time when their spawner is gone.</summary>
public sealed class VFXWithDahSpawnController(Scope scope, ObjectPool pool)
{
    public async void StartSpawn(VFXWithDAHSpawner spawner)
    {
        Ref<VFXWithDAHSpawner> spawnerRef = spawner;
        var objects = new List<Ref<Body>>();
        for (float passed = 0; passed < spawner.SpawnTime || objects.Count > 0; passed += spawner.SpawnDelay)
        {
            if (passed < spawner.SpawnTime && IsSpawnerActive()) objects.Add(Spawn(spawner));
            await scope.WaitGame(spawner.SpawnDelay);
            objects.RemoveAll(o => o.Get == null);
            bool tooLong = !spawner.ShouldRemovedAfterThisObject
                && spawner.ShouldKeepConstantLength is >= 1 and var keep && objects.Count > keep;
            if (objects.Count > 0 && (tooLong || !IsSpawnerActive())) objects[0].Get!.Release();
        }

        bool IsSpawnerActive() => spawnerRef.Get is { Node.ActiveInTree: true };
    }

    Body Spawn(VFXWithDAHSpawner spawner)
    {
        var body = pool.Get(spawner.PrefabToSpawn, static t => t.Create());
        var source = spawner.Source;
        body.Position = source.WorldPosition;
        body.Forward = spawner.ShouldInheritRotation ? Vector3.TransformNormal(Vector3.UnitZ, source.ToWorld) : Vector3.UnitZ;
        body.Active = true;
        return body;
    }
}
