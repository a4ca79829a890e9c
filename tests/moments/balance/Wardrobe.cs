namespace Moments;

/// <summary>What a player does with the items that he finds.</summary>
static class Wardrobe
{
    /// <summary>
    /// The bench's one button stops at Epic. From there on he merges what he wears by hand, and one spare at a time to feed it.
    /// </summary>
    public static void Merge(Scope account)
    {
        if (!account.Get<LocksResolver>().IsUnlocked(account.Get<InventoryConfig>().mergeLock)) return;
        var equipment = account.Get<EquipmentModule>();
        account.Get<MergeSystemModule>().MergeAll(slot => !slot.IsExtraType());
        WearTheBest(account);
        foreach (var slot in EquipTypeExtensions.WeaponsAndGadgets)
            while (equipment[slot] is { } worn
                && (TryRaise(account, worn) || TryRaiseSpare(account, slot, below: worn.ItemData.Grade.MainGrade()))) { }
    }

    public static void WearTheBest(Scope account)
    {
        var equipment = account.Get<EquipmentModule>();
        foreach (var (item, kind) in account.Get<GameResourcesModule>().GetAllUnStackableWithDataOf<InventoryItemConfigBase>().ToArray())
            if (equipment.CanEquip(kind.EquipType, kind) && IsBetter(item, than: equipment[kind.EquipType]))
                equipment.Equip(kind.EquipType, item.Guid);
    }

    /// <summary>
    /// Opens the pockets that his keys pay for, wears the best lucky things, takes the worst apart, and crafts a better one.
    /// </summary>
    public static void FillPockets(Scope account)
    {
        var equipment = account.Get<EquipmentModule>();
        var pockets = account.Get<ExtraItemModule>();
        var drawer = account.Get<ExtraItemDisassembleMergeManager>();
        while (pockets.TryUpgradeSlots()) { }
        var open = EquipTypeExtensions.Slots.Where(slot => slot.IsExtraType() && pockets.TryGetGradeOfSlot(slot, out _)).ToArray();
        Wear();

        var worst = open.Select(pocket => equipment[pocket]?.ItemData.Grade ?? Grade.Common).Aggregate(GradeUtils.Min);
        drawer.Disassemble([.. Spares().Where(thing => thing.Grade.IsLessOrEqual(worst)).Cast<IRewardCellData>()]);
        var better = worst.Increase(open[0]);
        if (pockets.CanEquipToAnySlots(better) && drawer.TryCraftExtraItems(better, 1, out _)) Wear();

        IEnumerable<GameResourcesModule.ResourceData> Spares() =>
            account.Get<GameResourcesModule>().GetAllResources().Where(row => row.resource is ExtraItemObject);

        void Wear()
        {
            foreach (var thing in Spares().OrderByDescending(thing => thing.Grade.GetIndex()))
            {
                var poorest = open.OrderBy(pocket => equipment[pocket]?.ItemData.Grade.GetIndex())
                    .FirstOrDefault(pocket => pockets.CanEquipToSlot(pocket, thing.Grade), EquipType.None);
                if (poorest != EquipType.None && IsBetter(thing.inventoryData!, than: equipment[poorest]))
                    equipment.Equip(poorest, thing.Guid);
            }
        }
    }

    static bool IsBetter(UnStackableGameResourceItem item, UnStackableGameResourceItem? than) =>
        than == null || than.ItemData.Grade.IsLess(item.ItemData.Grade);

    static IEnumerable<UnStackableGameResourceItem> Spares(Scope account, EquipType slot) =>
        from spare in account.Get<GameResourcesModule>().GetAllUnStackableWithDataOf<InventoryItemConfigBase>()
        where spare.Definition.EquipType == slot
        select spare.Item;

    static bool TryRaiseSpare(Scope account, EquipType slot, Grade below) =>
        Spares(account, slot).Where(spare => spare.ItemData.Grade.IsLess(below)).OrderByDescending(spare => spare.ItemData.Grade.GetIndex())
            .ToArray().Any(spare => TryRaise(account, spare));

    /// <summary>
    /// Merges an item once. Where that takes a second one of its kind and he has none, this only swaps another item of the slot for one:
    /// the next call merges them.
    /// </summary>
    static bool TryRaise(Scope account, UnStackableGameResourceItem item)
    {
        var bench = account.Get<MergeSystemModule>();
        if (bench.CanMerge(item, out var partners)) return bench.TryMerge(item.Guid, partners);
        if (!item.ItemData.Grade.IsSubGrade()) return false;

        var kind = account.Get<DefinitionsProvider>().Get<InventoryItemConfigBase>(item.ItemData.DefId);
        var other = Spares(account, kind.EquipType).FirstOrDefault(spare => spare.ItemData.Grade == item.ItemData.Grade.MainGrade());
        return other != null && account.Get<CanUpgradeHelper>().ProgressionOf(other.ItemData)!.TryExchange(other.Guid, kind);
    }
}
