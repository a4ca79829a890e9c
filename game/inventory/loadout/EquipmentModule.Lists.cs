namespace Meta.EquipmentSystem;

// Weapons, gadgets and extra items are each listed in the order in which their slots were first filled.
// Items whose definition is gone are left out.
partial class EquipmentModule
{
    public IEnumerable<ResourceData> GetEquippedWeapons() =>
        Rows(Worn<InventoryItemConfigBase>().Where(worn => worn.Definition.EquipType.IsWeapon()));
    public IEnumerable<ResourceData> GetEquippedGadgets() => Rows(Worn<GadgetObject>());
    public IEnumerable<ResourceData> GetEquippedExtraItems() => Rows(Worn<ExtraItemObject>());
    public IEnumerable<ResourceData> GetEquippedWeaponsAndGadgets() => GetEquippedWeapons().Concat(GetEquippedGadgets());
    public IEnumerable<ResourceData> GetEquippedItems() => GetEquippedWeaponsAndGadgets().Concat(GetEquippedExtraItems());

    /// <summary>Every item that the player has: those of the ledger, then those worn.</summary>
    public IEnumerable<ResourceData> GetAllItems() =>
        resources.GetAllResources().Where(row => row.inventoryData != null).Concat(GetEquippedItems());

    public IEnumerable<(GadgetObject Gadget, IInventoryData Data, Guid Guid)> GetGadgets() =>
        Worn<GadgetObject>().Select(worn => (worn.Definition, worn.Item.ItemData, worn.Item.Guid));

    public IEnumerable<(ExtraItemObject Item, IInventoryData Data, Guid Guid)> GetExtraItems() =>
        Worn<ExtraItemObject>().Select(worn => (worn.Definition, worn.Item.ItemData, worn.Item.Guid));

    public IEnumerable<(ExtraItemObject Item, Grade Grade, Guid Guid)> GetEquippedExtraItemsObjects() =>
        GetExtraItems().Select(worn => (worn.Item, worn.Data.Grade, worn.Guid));

    /// <summary>The worn items of one kind, in somebody else's loadout or else in the player's.</summary>
    public IEnumerable<(T Definition, UnStackableGameResourceItem Item)> Worn<T>(EquipmentModuleState? state = null)
        where T : GameResourceBase
    {
        foreach (var item in GetData(state).Values)
            if (item != null && definitions.TryGet<T>(item.ItemData.DefId) is { } definition) yield return (definition, item);
    }

    static IEnumerable<ResourceData> Rows<T>(IEnumerable<(T Definition, UnStackableGameResourceItem Item)> items)
        where T : GameResourceBase =>
        items.Select(worn => new ResourceData(worn.Definition, 1, false, worn.Item, true));
}
