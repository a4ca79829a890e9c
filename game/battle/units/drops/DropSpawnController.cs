/*
 * Turns kills and requests for loot into items on the floor. Once Start has subscribed, a kill
 * must first pass Roll, while a ResourceDropEvent or a direct call to Drop skips the chance. Drop
 * draws from the sets whose locks are open, takes one variant of each, and has Spawn throw or lay
 * down its items.
 */
namespace Battle;

/// <summary>Decides what the beaten leave behind, and scatters loot.</summary>
public sealed class DropSpawnController(
    Scope scope, DropSpawnSettings dropSpawnSettings, ObjectPool pool, Node scene, LocksResolver locks, Random random) : IStart
{
    /// <summary>By kind of enemy: the chance that its kills so far have missed, so bad luck does not last.</summary>
    readonly Dictionary<UnitCharacteristics, float> accumulatedChances = [];
    /// <summary>
    /// Scratch list, refilled by each Drop, so its contents mean nothing between calls.
    /// </summary>
    readonly List<DropData.DropSetSettings> unlocked = [];

    void IStart.Start()
    {
        scope.Listen<EnemyKilledEvent>(OnKilled);
        scope.Listen<ResourceDropEvent>(e => Drop(e.dropData, e.from, e.to));
    }

    /// <summary>Thrown things land around `to`, or around `from` without one; laid ones always lie around `from`.</summary>
    public void Drop(DropData? dropData, Vector3 from, Vector3 to = default)
    {
        if (dropData == null) return;
        unlocked.Clear();
        for (int i = 0; i < dropData.DropSettings.Count; i++)
            if (locks.IsUnlocked(dropData.DropSettings[i].Lock)) unlocked.Add(dropData.DropSettings[i]);
        var centre = to.LengthSquared() < 1e-10f ? from : to;
        for (int i = 0; i < (dropData.DropAll ? unlocked.Count : dropData.DropCount); i++)
        {
            var set = dropData.DropAll ? unlocked[i] : unlocked.RandomElementByWeight(random);
            // A draw without a result ends the whole drop, not just this round.
            if (set?.DropSet.Variants.RandomElementByWeight(random) is not { } variant) return;
            foreach (var element in variant.Items)
                for (int n = 0; n < element.DropCount; n++)
                    Spawn(element.Item, dropData.BallisticsSettings, from, centre, variant.SpawnDistanceMultiplier);
        }
    }

    /// <summary>One kill of a kind: true when it drops.</summary>
    public bool Roll(UnitCharacteristics kind, float dropChance)
    {
        float chance = accumulatedChances.GetValueOrDefault(kind) + dropChance;
        // The draw lies between 0.01 and 1, so a chance of 0 or less cannot drop and one of 1 or
        // more must. With 0.3 a kill, misses raise it to 0.6, 0.9 and 1.2; the fourth kill surely
        // drops and carries over 0.2. An early drop at 0.3 leaves -0.7, which rules out the next
        // two kills.
        bool drops = random.Between(0.01f, 1) <= chance;
        accumulatedChances[kind] = drops ? chance - 1 : chance;
        return drops;
    }

    public Vector3 GetLootSpawnPositionInCycle(Vector3 position, int spawnRangeMultiplier) => position + Bearing.Along(random.Next(360))
        * random.Between(dropSpawnSettings.MinRadiusFromCenter, dropSpawnSettings.MaxRadiusFromCenter * spawnRangeMultiplier);

    void OnKilled(EnemyKilledEvent e)
    {
        // Roll comes last because it changes the stored chance: silent kills and enemies without
        // loot must not touch it.
        if (!e.Silently && e.EnemyUnit is { HasDrop: true, DropSettings: { DropSettings.Count: > 0 } drop } enemy
            && Roll(enemy.EnemyCharacteristics, drop.DropChance))
            Drop(drop, enemy.WorldPosition);
    }

    void Spawn(DropItemData kind, BallisticsSettings? flight, Vector3 from, Vector3 centre, int spread)
    {
        var item = kind.UsePool ? pool.Get(kind, static kind => kind.Make()) : scene.Add(kind.Make());
        if (flight is { doBallisticDrop: true })
        {
            var landing = GetLootSpawnPositionInCycle(centre, spread * flight.spawnDistanceMultiplier);
            item.BallisticDrop(from, BallisticsUtils.LaunchVelocity(from, landing, flight.launchVelocity, flight.dropGravity),
                flight, AttackLayers.DropCollisionLayer);
        }
        else item.Position = GetLootSpawnPositionInCycle(from, spread);
        item.Active = true;
    }
}
