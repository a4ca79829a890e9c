/*
 * Spawns enemies and objects around the carrier one frame after activation, once or anew in each
 * stage. Activate copies what it needs from the carrier, waits for the next frame, then lets
 * BoosterSpawner choose templates and places. The carrier is looked up again after the wait,
 * because it may be gone by then.
 */
namespace Battle;

/// <summary>Spawns in the next frame, even if it has left the holder or the carrier has died by then.</summary>
public sealed class SpawnBooster(SpawnBoosterData data, BoosterGrant grant) : InstantBooster<SpawnBoosterData>(data, grant)
{
    /// <summary>
    /// The caller gets control back at the await, so nothing has spawned yet when this call
    /// returns.
    /// </summary>
    public override async void Activate()
    {
        // By the next frame the carrier may be back in its pool.
        var data = EffectData;
        var scope = Scope;
        var from = Unit.WorldPosition;
        // Looked up again after the wait; the plain unit could by then be in use for something
        // else.
        var carrierRef = new Ref<Unit>(Unit);
        await scope.NextFrame();
        var spawner = scope.Get<BoosterSpawner>();
        var carrier = carrierRef.Get;
        // Prefers where the carrier is now, and falls back to where it was when activated.
        from = carrier?.WorldPosition ?? from;

        // An empty list yields nothing. In turn, a count of 5 over three templates takes the
        // first, second, third, first and second.
        foreach (var template in spawner.Pick(
            spawner.Resolve(data.ToSpawn, data.ToSpawnOverrides), data.Count, data.shouldSpawnWithoutRandom))
        {
            var enemy = spawner.SpawnEnemy(
                template, data.SpawnMode, from, data.RadiusToSpawn,
                data.applyLevelBoosters, carrier, data.Inherits, data.shouldEnemiesBeIgnored,
                Heading(template.ownHeading));
            TryAddFollower(enemy, carrier);
            // Enemies placed at spawn points do not ride on the carrier. The enemy is null when no
            // point was found.
            if (data.shouldHasParent && carrier != null && data.SpawnMode != SpawnBoosterData.Mode.SpawnPoints) enemy?.RideOn(carrier);
        }

        foreach (var template in spawner.Pick(data.ToSpawnObjects, data.CountObjects, data.shouldSpawnWithoutRandom))
        {
            // Objects ignore SpawnMode and use Navmesh, as ChoosePosition throws for SpawnPoints.
            var thing = spawner.SpawnObject(
                template, SpawnBoosterData.Mode.Navmesh, from, data.RadiusToSpawnObjects, Heading(template.ownHeading));
            TryAddFollower(thing, carrier);
            if (data.shouldHasParent) carrier?.Carry(thing);
        }
    }

    float Heading(float own) => EffectData.shouldSpawnWithOwnRotation ? own : 0;

    void TryAddFollower(Body? spawned, Unit? carrier)
    {
        // Works only for a carrier that is an Enemy; with a hero or a missing carrier the cast
        // gives null and nothing is linked.
        if (EffectData.shouldRemovedWhenEnemyRemoved && spawned != null) (carrier as Enemy)?.AddFollower(spawned);
    }
}

public sealed class SpawnEveryStageBooster(SpawnEveryStageBoosterData data, BoosterGrant grant)
    : BoosterEffect<SpawnEveryStageBoosterData>(data, grant)
{
    public override float NormalizedTime => 0;

    /// <summary>
    /// A new scope repeats the whole spawn, which makes it happen in every stage.
    /// </summary>
    public override void OnScopeChanged() => Activate();

    public override async void Activate()
    {
        var data = EffectData;
        var scope = Scope;
        var from = Unit.WorldPosition;
        var carrierRef = new Ref<Unit>(Unit);
        await scope.NextFrame();
        var spawner = scope.Get<BoosterSpawner>();
        from = carrierRef.Get?.WorldPosition ?? from;
        // The carrier is looked up for each enemy, so one that vanishes midway passes nothing on
        // to the rest.
        foreach (var template in spawner.Pick(spawner.Resolve(data.ToSpawn, data.ToSpawnOverrides), data.Count))
            spawner.SpawnEnemy(template, data.SpawnMode, from, data.RadiusToSpawn, data.applyLevelBoosters, carrierRef.Get, data.Inherits);
        foreach (var template in spawner.Pick(data.ToSpawnObjects, data.CountObjects))
            spawner.SpawnObject(template, SpawnBoosterData.Mode.Navmesh, from, data.RadiusToSpawnObjects);
    }
}
