namespace Meta.ItemProgression;

/// <summary>Knows which module an item grows in, and so whether a badge should point to it.</summary>
public sealed class CanUpgradeHelper(
    SimpleWeaponProgressionModule weapons, GadgetProgressionModule gadgets, DefinitionsProvider definitions)
{
    /// <summary>Null for what has no levels to buy.</summary>
    public ItemProgressionModule? ProgressionOf(IInventoryData item) => definitions.TryGet<InventoryItemConfigBase>(item.DefId) switch
    {
        null => null,
        GadgetObject => gadgets,
        _ => weapons,
    };

    public bool CanUpgrade(IInventoryData item, EquipType slot) => !slot.IsExtraType() && ProgressionOf(item)?.CanUpgrade(item) == true;
}
