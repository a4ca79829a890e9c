/*
 * Turns the carrier's impact messages into spawned enemies and objects. The data creates the
 * effect, and the effect listens for OnImpactMessage on the carrier's event bus. Each impact must
 * pass the cooldown, the limit and the weapon filter before BoosterSpawner picks templates and
 * places them around the point of impact. OnImpact starts the cooldown and counts; Tick runs the
 * cooldown down and ends the effect at the limit.
 */
namespace Battle;

/// <summary>Enemies and objects appear where the carrier's shots land.</summary>
public sealed class SpawnOnImpactBoosterData : BoosterEffectData
{
    public float cooldownTime { get; init; }
    /// <summary>How many impacts spawn something. 0 or less: there is no limit.</summary>
    public int maxSpawnCount { get; init; }
    /// <summary>Only impacts of the attack data with this id count.</summary>
    [Names<BaseWeaponCharacteristics>] public string? weaponCharacteristicName { get; init; }

    public float radiusToSpawn { get; init; }
    public EnemyTemplate[] toSpawn { get; init; } = [];
    public OverrideSpawnListEnemy[] ToSpawnOverrides { get; init; } = [];
    public int count { get; init; }
    public bool applyLevelBoosters { get; init; }
    public bool copyParamBoostersFromSpawner { get; init; }
    public bool copyAwbBoostersFromSpawner { get; init; }
    public bool copyWeaponBoostersFromSpawner { get; init; }

    public float radiusToSpawnObjects { get; init; }
    public SceneObject[] toSpawnObjects { get; init; } = [];
    public int countObjects { get; init; }

    internal override RepeatedAdd Repeat => RepeatedAdd.BeginAgain;
    internal override bool NeedsImpacts => weaponCharacteristicName == null;

    internal override BoosterEffect Create(BoosterGrant grant) => new SpawnOnImpactBooster(this, grant);
}

public sealed class SpawnOnImpactBooster(SpawnOnImpactBoosterData data, BoosterGrant grant)
    : BoosterEffect<SpawnOnImpactBoosterData>(data, grant)
{
    float cooldown;
    int spawns;

    /// <summary>
    /// With maxSpawnCount 2 this turns true at the second impact that spawns.
    /// </summary>
    bool IsUsedUp => EffectData.maxSpawnCount > 0 && spawns >= EffectData.maxSpawnCount;

    /// <summary>
    /// Ends the wait but leaves the number of spawns as it is, so the limit still holds.
    /// </summary>
    public override void Reactivate() => cooldown = 0;

    public override bool Tick(float deltaTime)
    {
        if (cooldown > 0) cooldown -= deltaTime;
        return base.Tick(deltaTime) && !IsUsedUp;
    }

    protected override IDisposable Subscribe() => Unit.UnitEventBus.Subscribe<OnImpactMessage>(OnImpact);

    void OnImpact(in OnImpactMessage impact)
    {
        var data = EffectData;
        // The limit is asked here as well as in Tick, because several impacts can arrive between
        // two ticks.
        if (cooldown > 0 || IsUsedUp) return;
        if (data.weaponCharacteristicName is { Length: > 0 } requiredName
            && !requiredName.Equals(impact.WeaponCharacteristic.Label, StringComparison.OrdinalIgnoreCase)) return;
        cooldown = data.cooldownTime;
        // Counts impacts, not units: one impact that spawns five enemies uses up one.
        spawns++;

        var spawner = Scope.Get<BoosterSpawner>();
        var inherits = new Inheritance(
            data.copyParamBoostersFromSpawner, data.copyAwbBoostersFromSpawner, data.copyWeaponBoostersFromSpawner);
        // Enemies and objects are picked separately, each with its own count and radius.
        foreach (var template in spawner.Pick(spawner.Resolve(data.toSpawn, data.ToSpawnOverrides), data.count))
            spawner.SpawnEnemy(template, SpawnBoosterData.Mode.Navmesh,
                impact.Position, data.radiusToSpawn, data.applyLevelBoosters, Unit, inherits);
        foreach (var template in spawner.Pick(data.toSpawnObjects, data.countObjects))
            spawner.SpawnObject(template, SpawnBoosterData.Mode.Navmesh, impact.Position, data.radiusToSpawnObjects);
    }
}
