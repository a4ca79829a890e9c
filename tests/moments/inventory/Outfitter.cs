namespace Moments;

/// <summary>Gives a made-up player gear.</summary>
public static class Outfitter
{
    public static UnStackableGameResourceItem Give(this Scope account, string id, Grade grade = Grade.Common, int count = 1) =>
        account.Get<GameResourcesModule>().AddUnStackable(id, count, grade)[^1].inventoryData!;

    public static UnStackableGameResourceItem Wear(this Scope account, string id, Grade grade = Grade.Common)
    {
        var item = account.Give(id, grade);
        account.Get<EquipmentModule>().Equip(account.Get<DefinitionsProvider>().Get<InventoryItemConfigBase>(id).EquipType, item.Guid);
        return item;
    }

    /// <summary>Puts a lucky thing into a pocket, open or not. `number` counts from 1 to 6.</summary>
    public static UnStackableGameResourceItem Pocket(this Scope account, int number, string id, Grade grade = Grade.Common)
    {
        var item = account.Give(id, grade);
        account.Get<EquipmentModule>().Equip(EquipType.ExtraItem1 + (number - 1), item.Guid);
        return item;
    }

    public static void RaiseSlots(this Scope account, int level) => account.Get<SlotsUpgradeModule>().HackUpgradeAll(level);

    /// <summary>Opens the Glue Bench and every slot that can be opened.</summary>
    public static void OpenSlots(this Scope account)
    {
        foreach (string level in new[] { "E00_L1", "E01_L2", "E01_L3", "E02_L4", "E03_L4" })
            account.Get<LevelPassStatisticModule>().OnLevelWin(level, 0, silence: true, EpisodeType.EpisodeDefault);
        account.KnowDoors();
        account.PutOffSales();
    }

    /// <summary>Keeps sales from coming up by themselves for now, because they would be in everybody's way.</summary>
    public static void PutOffSales(this Scope account) => account.Get<SalesPacing>().NoteShown(WindowType.TopUpWindow);

    /// <summary>
    /// Adds so much of every resource. Of those that lie singly in the save, such as drones, it adds only two: a thousand would take
    /// seconds.
    /// </summary>
    public static void GrowRich(this Scope account, int amount)
    {
        foreach (var resource in account.Get<DefinitionsProvider>().GetAllOf<GameResource>())
            account.Get<GameResourcesModule>().Add(resource, resource is IUnStackableItem ? 2 : amount);
    }

    /// <summary>Items of every kind, of the first `rungs` grades.</summary>
    public static void GiveHoard(this Scope account, int count, int rungs)
    {
        var kinds = account.Get<DefinitionsProvider>().GetAllOf<InventoryItemConfigBase>().Where(kind => kind.isActiveItem).ToArray();
        var random = new Random(3);
        for (int i = 0; i < count; i++) account.Give(kinds[random.Next(kinds.Length)].Id, GradeUtils.GetGrade(random.Next(rungs)));
    }
}
