namespace Meta.ExtraInventory;

public readonly record struct ExtraItemCraftedEvent(IReadOnlyList<IRewardCellData> craftedItems);
public readonly record struct ExtraItemDisassembledEvent(
    IReadOnlyList<IRewardCellData> extraItems, IReadOnlyList<ResourceRewardData> rewards);
public readonly record struct ExtraItemSlotUpgraded;

/// <summary>The step of the pockets has changed, or the amount that is paid towards the next one.</summary>
public readonly record struct ExtraItemModuleUpdated;
