/*
 * Rewrites two saved states, the equipment and the resources, from items with levels to items
 * without. Each `Execute` reads the old text into private classes of the old shape, passes the
 * items through `WithoutLevel` and serializes the present state. On the way `WithoutLevel` raises
 * the level of the item's slot in the shared `SlotsUpgradeState`, so both migrations feed the same
 * levels.
 */
namespace Meta.Migrations;

/// <summary>
/// Still has the level, which `BaseInventoryData` is built without.
/// </summary>
sealed record IInventoryDataOld(string DefId, int Lvl, Grade Grade);

sealed record OldUntackbaleItem(Guid Guid, IInventoryDataOld? ItemData);

/// <summary>Items once had levels of their own. Each slot now has the highest that an item of its kind had.</summary>
abstract class RemoveLvlMigration<TState>(DefinitionsProvider definitions, Lazy<SlotsUpgradeState> slots) : FirstMigration<TState>
    where TState : IWithVersionState
{
    /// <summary>Null for an item without data.</summary>
    protected UnStackableGameResourceItem? WithoutLevel(OldUntackbaleItem? old)
    {
        if (old?.ItemData is not var (id, level, grade)) return null;
        // A retired item has no slot whose level could be raised. ItemsMigratorModule deals with it later.
        if (definitions.TryGet<InventoryItemConfigBase>(id ?? "") is { EquipType: var slot })
        {
            // Only ever raised, so the order of items and of the two migrations does not matter:
            // items of levels 7, 12 and 9 leave the slot at 12.
            slots.Value.levelsBySlot[slot] = Math.Max(slots.Value.levelsBySlot.GetValueOrDefault(slot), level);
            slots.Value.SetChanged();
        }
        // The Guid is kept, so that the item stays the same one for whatever refers to it.
        return new(old.Guid, new BaseInventoryData(id!, grade));
    }
}

sealed class RemoveLvlMigrationEquip(StatesSerializer serializer, DefinitionsProvider definitions, Lazy<SlotsUpgradeState> slots)
    : RemoveLvlMigration<EquipmentModuleState>(definitions, slots)
{
    sealed class OldEquipmentModuleState
    {
        /// <summary>
        /// Keyed by text, because old saves can hold keys that are not names of an `EquipType`.
        /// </summary>
        public Dictionary<string, OldUntackbaleItem?> equippedItems { get; set; } = [];
    }

    public override string Execute(string text)
    {
        Dictionary<EquipType, OldUntackbaleItem?> bySlot = [];
        // A key that parses as an `EquipType` overwrites, while an old gadget key only fills a
        // slot not yet taken. So the parsed key wins, whichever of the two comes first.
        foreach (var (key, item) in serializer.DeserializeIgnoreType<OldEquipmentModuleState>(text).equippedItems)
            if (Enum.TryParse<EquipType>(key, out var named)) bySlot[named] = item;
            else if (GadgetSlot(key) is { } slot) bySlot.TryAdd(slot, item);

        var state = new EquipmentModuleState();
        // Slots that were empty, or whose item had no data, get no entry in the new state.
        foreach (var (slot, item) in bySlot)
            if (WithoutLevel(item) is { } worn) state.equippedItems[slot] = worn;
        return serializer.Serialize(state);
    }

    static EquipType? GadgetSlot(string key) => key switch
    {
        "Gadget1" => EquipType.AttackGadget,
        "Gadget2" => EquipType.ArmorGadget,
        "Gadget3" => EquipType.SupportGadget,
        _ => null,
    };
}

sealed class RemoveLvlMigrationGameResources(StatesSerializer serializer, DefinitionsProvider definitions, Lazy<SlotsUpgradeState> slots)
    : RemoveLvlMigration<GameResourcesState>(definitions, slots)
{
    sealed class OldGameResourcesState
    {
        public Dictionary<string, int> ResourcesData { get; set; } = [];
        public List<OldUntackbaleItem?> UnStackableResourcesData { get; set; } = [];
    }

    public override string Execute(string text)
    {
        var old = serializer.DeserializeIgnoreType<OldGameResourcesState>(text);
        // Stackable counts pass through unchanged, and list entries without data are dropped.
        return serializer.Serialize(new GameResourcesState
        {
            ResourcesData = old.ResourcesData,
            UnStackableResourcesData = [.. old.UnStackableResourcesData.Select(WithoutLevel).OfType<UnStackableGameResourceItem>()],
        });
    }
}
