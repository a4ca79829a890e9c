/*
 * Adds a DroneInMeta to the level for each drone in DroneModule.Owned, at the start and again when
 * the ledger reports a change in a drone. Tick asks the module about once a second to remove
 * overdue ones. Each body then steers itself towards its offset from the hero.
 */
namespace Meta.Drones;

/// <summary>Lets the drones fly beside the hero at the dock, and removes those whose time is up.</summary>
sealed class DroneManager(DroneModule module, Level level, Player hero, Ground ground, Random random, Scope hub) : IStart, ITick
{
    const float CheckInterval = 1;

    static readonly Vector3[] offsets = [new(-1.5f, 0, 0.9f), new(1.5f, 0, 0.9f), new(0.9f, 0, 2.3f)];

    readonly List<DroneInMeta> drones = [];
    float timeToCheck;

    void IStart.Start()
    {
        hub.Listen<GameResourceCountChanged>(change => { if (change.Resource is BaseDronePersistentBuffItem) SpawnDrones(); });
        SpawnDrones();
    }

    void ITick.Tick(float dt)
    {
        // The timer starts at zero, so the first tick checks at once.
        if ((timeToCheck -= dt) > 0) return;
        timeToCheck = CheckInterval;
        module.CheckIfAnyDroneShouldBeDeactivated();
    }

    void SpawnDrones()
    {
        foreach (var drone in drones) drone.Destroy();
        drones.Clear();
        foreach (var owned in module.Owned)
        {
            var place = ground.Nearest(random.Around(hero.Position, 1) with { Y = 0 });
            // Count is read before Add, so the drones take offsets 0, 1 and 2, and a fourth (3 % 3
            // = 0) shares the first.
            drones.Add(level.Add(new DroneInMeta(owned.DronePrefab, offsets[drones.Count % offsets.Length]) { Position = place }));
        }
    }
}

/// <summary>A drone off duty: it only keeps to its place beside the hero.</summary>
public sealed class DroneInMeta : Body
{
    const float MinSpeed = 2, SpeedPerMetre = 2.2f;

    [Inject] readonly Player hero = null!;
    [Inject] readonly Ground ground = null!;

    readonly Walker walker;
    readonly Vector3 offsetFromHero;

    public DroneInMeta(string shape, Vector3 offsetFromHero)
    {
        this.offsetFromHero = offsetFromHero;
        Add(new Model(shape) { Motion = "idle", HidesNobody = true });
        walker = Add(new Walker(0.3f) { StopAt = 0.2f, TurnSpeed = 360 });
    }

    protected override void Update(float dt)
    {
        walker.Destination = ground.Nearest(hero.Position + offsetFromHero);
        // Measured to the hero, not to the destination: 5 m gives 11, and below about 0.9 m the
        // minimum of 2 holds.
        walker.Speed = MathF.Max(MinSpeed, Vector3.Distance(Position, hero.Position) * SpeedPerMetre);
    }
}
