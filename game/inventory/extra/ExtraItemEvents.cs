namespace Meta.ExtraInventory;

public readonly record struct ExtraItemCraftedEvent(IReadOnlyList<IRewardCellData> craftedItems);
public readonly record struct ExtraItemDisassembledEvent(
    IReadOnlyList<IRewardCellData> extraItems, IReadOnlyList<ResourceRewardData> rewards);
public readonly record struct ExtraItemSlotUpgraded;

/// <summary>The pockets' step, or what is paid towards it.</summary>
public readonly record struct ExtraItemModuleUpdated;
