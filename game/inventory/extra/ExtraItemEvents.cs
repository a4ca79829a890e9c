namespace Meta.ExtraInventory;

public readonly record struct ExtraItemCraftedEvent(IReadOnlyList<IRewardCellData> craftedItems);
public readonly record struct ExtraItemDisassembledEvent(
    IReadOnlyList<IRewardCellData> extraItems, IReadOnlyList<ResourceRewardData> rewards);
public readonly record struct ExtraItemSlotUpgraded;

/// <summary>The pockets' step, or what is paid towards it.</summary>
public readonly record struct ExtraItemModuleUpdated;

/// <summary>Knows the sets that the worn extra items make.</summary>
public interface IExtraItemSets
{
    /// <summary>How many set bonuses are active. It is asked within EquipmentChanged, and must already know of the change.</summary>
    int GetActiveSetCount();
}
