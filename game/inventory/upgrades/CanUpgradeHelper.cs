namespace Meta.ItemProgression;

/// <summary>Finds the module that sells the levels of an item, and says whether the next level can be bought now.</summary>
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
