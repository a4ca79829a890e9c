using Data.GameResources;
using Data.Inventory;

namespace UI.Inventory;

/// <summary>The way to an item's details from wherever one is offered or won.</summary>
public static class ItemTooltips
{
    public static void ShowItemTooltip(this UiWindowsManager windows, InventoryItemConfigBase item, Grade grade)
    {
        var data = item.ToUnStackableInventoryData(grade);
        if (item is GadgetObject) windows.Show<GadgetTooltipWindow>(w => w.SetParameters(data));
        else windows.Show<WeaponTooltipWindow>(w => w.SetParameters(data));
    }
}
