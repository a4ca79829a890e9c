/*
 * Brings saved items in line with the present definitions, where an id is known if it has a
 * definition. `Start` lets the gadgets be compensated first, then unequips unknown worn items,
 * renames or removes those in the ledger, and at last converts the stackable counts. `Successors`
 * walks the map for both kinds, and `changed` gathers whether a save is needed.
 */
namespace Meta.Migrations;

/// <summary>At every start, replaces the retired ids in what the player owns by their successors, and removes what has none.</summary>
public sealed class ItemsMigratorModule(
    GameResourcesState ledger, EquipmentModuleState loadout,
    DefinitionsProvider definitions, ItemsMigrationMap map, GadgetsMigrator gadgets,
    SavesManager saves, Log log) : IStart
{
    bool changed;

    public void Start()
    {
        // Must come first: the steps below would rename or drop a gadget without a definition
        // before it is paid for.
        gadgets.Migrate();
        // Must precede the pass over the ledger, which renames the worn items that this puts there
        // under their old ids.
        MigrateEquipment();
        ledger.UnStackableResourcesData.RemoveAll(item => !MigrateItem(item));
        // The keys are copied because the loop removes and adds entries.
        foreach (var id in ledger.ResourcesData.Keys.ToArray()) MigrateStackable(id);
        if (changed) saves.SaveSoon();
    }

    void MigrateEquipment()
    {
        foreach (var (slot, item) in loadout.equippedItems.ToArray())
        {
            if (item == null || IsKnown(item.ItemData.DefId)) continue;
            log.Info($"Migration - Unequip unexisted item {item.ItemData.DefId}");
            loadout.equippedItems[slot] = null;
            changed = true;
            // Without an entry in the map the worn item is dropped; otherwise it moves to the
            // ledger, unequipped.
            if (map.PairOf(item.ItemData.DefId) == null) log.Info($"Remove unexisted item {item.ItemData.DefId}");
            else ledger.UnStackableResourcesData.Add(item);
        }
    }

    /// <summary>False when it has no successor.</summary>
    bool MigrateItem(UnStackableGameResourceItem item)
    {
        foreach (var pair in Successors(item.ItemData.DefId))
        {
            log.Info($"Migrate unStackable {pair.before}=>{pair.after}");
            item.ItemData.DefId = pair.after;
        }
        if (IsKnown(item.ItemData.DefId)) return true;
        log.Error($"Remove item with not found migration {item.ItemData.DefId}");
        return false;
    }

    void MigrateStackable(string id)
    {
        if (IsKnown(id) || !ledger.ResourcesData.Remove(id, out int count)) return;
        foreach (var pair in Successors(id))
        {
            log.Info($"Migrate stackable {pair.before}=>{pair.after}");
            id = pair.after;
            // Applied at each step: 5 pieces through multipliers 2 and 3 become 30. A result too
            // large for an int stays at its maximum.
            count = int.CreateSaturating(pair.stackableMultiplier * count);
        }
        // Added to what the player already has of the successor, as a long so that the sum cannot
        // wrap around.
        if (IsKnown(id)) ledger.ResourcesData[id] = int.CreateSaturating((long)ledger.ResourcesData.GetValueOrDefault(id) + count);
        else log.Error($"Remove stackable item with not found migration {id}");
    }

    /// <summary>The steps to a known id: at most as many as the map has entries, so that a circle in the map ends, too.</summary>
    IEnumerable<ItemsMigrationMap.FromToData> Successors(string id)
    {
        changed |= !IsKnown(id);
        // With only A=>B and B=>A in the map, two steps lead back to A. It is still unknown, so
        // the caller removes it.
        for (int step = 0; step < map.data.Count && !IsKnown(id) && map.PairOf(id) is { } pair; step++)
        {
            yield return pair;
            id = pair.after;
        }
    }

    bool IsKnown(string id) => definitions.TryGet<GameResourceBase>(id) != null;
}
