namespace Data.Inventory;

/// <summary>The slots of the loadout. The numbers lie in saves.</summary>
public enum EquipType
{
    MainWeapon = 0,
    SpecialWeapon = 1,
    UltimateWeapon = 2,
    AttackGadget = 3,
    ArmorGadget = 4,
    SupportGadget = 5,
    None = 6,
    ExtraItem1 = 7,
    ExtraItem2 = 8,
    ExtraItem3 = 9,
    ExtraItem4 = 10,
    ExtraItem5 = 11,
    ExtraItem6 = 12,
}

/// <summary>The three families of slots.</summary>
public static class EquipTypeExtensions
{
    public static readonly IReadOnlyList<EquipType> Slots = [.. Enum.GetValues<EquipType>().Where(type => type != EquipType.None)];

    /// <summary>The slots that have a level and whose items can be merged.</summary>
    public static readonly IReadOnlyList<EquipType> WeaponsAndGadgets = [.. Slots.Where(type => !type.IsExtraType())];

    public static bool IsWeapon(this EquipType type) => type is >= EquipType.MainWeapon and <= EquipType.UltimateWeapon;
    public static bool IsDefaultGadget(this EquipType type) => type is >= EquipType.AttackGadget and <= EquipType.SupportGadget;
    public static bool IsExtraType(this EquipType type) => type is >= EquipType.ExtraItem1 and <= EquipType.ExtraItem6;

    /// <summary>Whether that is something to wear, and made for this slot.</summary>
    public static bool CanEquip(this EquipType slot, GameResourceBase? definition) => definition switch
    {
        ExtraItemObject => slot.IsExtraType(),
        InventoryItemConfigBase item => slot == item.EquipType,
        _ => false,
    };
}
