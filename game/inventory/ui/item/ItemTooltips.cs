namespace UI.Inventory;

/// <summary>The way to an item's details from wherever one is offered or won.</summary>
public static class ItemTooltips
{
    /// <summary>`levels`: those of the player who wears it, where that is somebody else.</summary>
    public static void ShowItemTooltip(
        this UiWindowsManager windows, InventoryItemConfigBase item, Grade grade, SlotsUpgradeState? levels = null)
    {
        var data = item.ToUnStackableInventoryData(grade);
        if (item is GadgetObject) windows.Show<GadgetTooltipWindow>(w => w.SetParameters(data, levels));
        else windows.Show<WeaponTooltipWindow>(w => w.SetParameters(data, levels));
    }
}
