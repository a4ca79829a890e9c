using System.Runtime.Serialization;

namespace Meta.EquipmentSystem;

/// <summary>`equipType`: the slot in which an item was put on or taken off. After any other change of gear, it is MainWeapon.</summary>
public readonly record struct EquipmentChanged(EquipType equipType);

public readonly record struct StarredExtraItemsChanged;

public sealed class EquipmentModuleState : IState, IWithVersionState
{
    /// <summary>A slot that was emptied keeps its key, and with it its place in the order.</summary>
    public Dictionary<EquipType, UnStackableGameResourceItem?> equippedItems { get; set; } = [];
    public List<Guid> starredItems { get; set; } = [];
    public int Version => 1;

    /// <summary>Empties slots whose item has no data, or else a single one would make the whole loadout count as damaged.</summary>
    [OnDeserialized]
    void DropEmptyItems(StreamingContext _)
    {
        foreach (var (slot, item) in equippedItems?.ToArray() ?? [])
            if (item is { ItemData: null }) equippedItems![slot] = null;
    }
}

/// <summary>A new player wears the default equipment.</summary>
sealed class EquipmentModuleStateBuilder(
    StatesMigrator migrator, StatesSerializer serializer, LocalSaveProvider saves, DefaultEquipmentData defaults)
    : StateProvider<EquipmentModuleState>(migrator, serializer, saves)
{
    protected override EquipmentModuleState MakeDefaultState()
    {
        var state = new EquipmentModuleState();
        foreach (var entry in defaults.defaultEquipment)
            if (entry.item is IUnStackableItem item)
                state.equippedItems[entry.type] = UnStackableGameResourceItem.New(item, entry.grade);
        return state;
    }
}
