namespace UI.Guide;

/// <summary>An item for a slot that is still empty: the first gadget, the special weapon.</summary>
sealed class EquipLesson(EquipmentModule equipment, InventoryConfig config, LocksResolver locks) : ILesson
{
    public bool IsPossible => locks.IsUnlocked(config.gearLock) && Slot != EquipType.None;
    public bool IsNew => true;
    public Advice? Advice => new("toolbox", "advice_equip");

    EquipType Slot => EquipTypeExtensions.WeaponsAndGadgets.FirstOrDefault(equipment.CanEquip, EquipType.None);

    /// <summary>The main slot has a text of its own: it can be empty after its weapon was exchanged for one of another slot.</summary>
    string EquipKey => Slot == EquipType.MainWeapon ? "guide_equip_main" : Slot.IsWeapon() ? "guide_equip_weapon" : "guide_equip_gadget";

    public Step? StepIn(Window window) => window switch
    {
        ResourcesHud hud => Step.Through<InventoryButton>(hud, Slot.IsWeapon() ? "guide_new_weapon" : "guide_new_gadget"),
        InventoryWindow gear => Step.To(gear.SpareFor(Slot) ?? gear.PlaceOf(Slot), EquipKey),      // a tap there lists what fits
        InventoryItemWindowBase item when equipment.CanEquip(item.Slot) => Step.To(item.EquipButton),
        _ => null,
    };
}

/// <summary>A level for a slot.</summary>
sealed class SlotLevelLesson(
    EquipmentModule equipment, SlotsUpgradeModule slots, CanUpgradeHelper upgrades, InventoryConfig config, LocksResolver locks) : ILesson
{
    public bool IsPossible => locks.IsUnlocked(config.gearLock) && Slot != EquipType.None;
    public bool IsNew => slots.GetLevelsBySlot().Count == 0;
    public Advice? Advice => new("item_up", "advice_slot_level");
    public bool IsMastered => slots.GetLevelsBySlot().Values.Any(level => level >= ILesson.MasteryCount);

    EquipType Slot => EquipTypeExtensions.WeaponsAndGadgets.FirstOrDefault(CanRaise, EquipType.None);

    public Step? StepIn(Window window) => window switch
    {
        ResourcesHud hud => Step.Through<InventoryButton>(hud, "guide_can_upgrade"),
        InventoryWindow gear => Step.To(gear.PlaceOf(Slot), "guide_slot_level"),
        InventoryItemWithLvlWindowBase item when CanRaise(item.Slot) => Step.To(item.UpgradeButton),
        _ => null,
    };

    bool CanRaise(EquipType slot) => equipment[slot] is { } worn && upgrades.CanUpgrade(worn.ItemData, slot);
}

/// <summary>Two of a kind on the Glue Bench.</summary>
sealed class MergeLesson(
    MergeSystemModule merging, EquipmentModule equipment, OpenedWindowsTrackingModule seen, InventoryConfig config, LocksResolver locks)
        : ILesson
{
    public bool IsPossible => locks.IsUnlocked(config.mergeLock) && merging.HasAnyToMerge();
    public bool IsNew => !seen.WasWindowOpened(nameof(SuccessMergeWindow)) && !HasMergedAll;
    public Advice? Advice => new("glue", "advice_merge");
    public bool IsMastered => equipment[EquipType.MainWeapon] is { ItemData.Grade: >= Grade.Rare };

    /// <summary>"Merge all" opens no window to tell by, so this looks for its result.</summary>
    bool HasMergedAll => seen.WasWindowOpened(nameof(MergeWindow))
        && equipment[EquipType.MainWeapon] is { ItemData.Grade: not Grade.Common };

    public Step? StepIn(Window window) => window switch
    {
        ResourcesHud hud => hud.Scope.Get<GlueBenchDoor>().AwaitsIntroduction
            ? null : Step.Through<InventoryButton>(hud, "guide_can_merge"),
        InventoryWindow gear => Step.To(gear.MergeButton),
        MergeWindow bench => Step.To(bench.NextToTap),
        _ => null,
    };
}
