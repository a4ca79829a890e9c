namespace Meta.MergeSystem;

public readonly record struct ItemMergedEvent(Grade mergedGrade);

/// <summary>Why a merge cannot be done. The texts are "MergeRefusal_" and the name.</summary>
public enum MergeRefusal { Vanished, OwnPartner, RepeatedPartner, Starred, TopGrade, WrongPartners }

/// <summary>
/// The Glue Bench: an item rises by one grade and stays the same item; its partners are used up. Worn items can take part on either side.
/// </summary>
public sealed class MergeSystemModule(
    GameResourcesModule resources, EquipmentModule equipment,
    SlotsUpgradeModule slots, GlobalGradeSettings grades, DefinitionsProvider definitions,
    CanUpgradeHelper progressions, SavesManager saves, EventBroker events)
{
    /// <summary>The ledger first: a worn item is only taken as a partner when no other will do.</summary>
    IEnumerable<UnStackableGameResourceItem> Items => resources.GetAllUnStackableResources().Concat(WornItems);
    IEnumerable<UnStackableGameResourceItem> WornItems => equipment.Data.Values.OfType<UnStackableGameResourceItem>();

    /// <summary>For many questions in a row. It is out of date once an item changes.</summary>
    public MergeStock CreateStock() => new(Items.Where(item => !equipment.IsStarred(item.Guid)), grades, definitions);

    public bool CanMerge(UnStackableGameResourceItem item) => CreateStock().CanMerge(item);

    public bool CanMerge(UnStackableGameResourceItem item, out List<Guid> partners)
    {
        var stock = CreateStock();
        partners = stock.ChoosePartners(item);
        return stock.CanMerge(item);
    }

    public bool CanMerge(IInventoryData item, IReadOnlyList<Guid> partnerGuids)
    {
        var partners = partnerGuids.Select(guid => equipment.Find(guid)?.ItemData).OfType<IInventoryData>().ToArray();
        return partners.Length == partnerGuids.Count && grades.GetSettingsForGrade(item.Grade).CanMergeToNext(definitions, item, partners);
    }

    public bool HasAnyToMerge(Func<UnStackableGameResourceItem, InventoryItemConfigBase, bool>? filter = null, MergeStock? stock = null)
    {
        stock ??= CreateStock();
        return Items.Any(item => DefinitionOf(item) is { } definition && filter?.Invoke(item, definition) != false && stock.CanMerge(item));
    }

    /// <summary>Null when the merge can be done.</summary>
    public MergeRefusal? GetRefusal(Guid item, IReadOnlyList<Guid> partnerGuids)
    {
        if (partnerGuids.Contains(item)) return MergeRefusal.OwnPartner;
        if (partnerGuids.Distinct().Count() < partnerGuids.Count) return MergeRefusal.RepeatedPartner;
        if (equipment.Find(item) is not { } main || partnerGuids.Any(guid => equipment.Find(guid) == null)) return MergeRefusal.Vanished;
        if (partnerGuids.Append(item).Any(equipment.IsStarred)) return MergeRefusal.Starred;
        if (DefinitionOf(main)?.CanRiseFrom(main.ItemData.Grade) != true) return MergeRefusal.TopGrade;
        return CanMerge(main.ItemData, partnerGuids) ? null : MergeRefusal.WrongPartners;
    }

    public bool TryMerge(Guid item, IReadOnlyList<Guid> partnerGuids)
    {
        if (GetRefusal(item, partnerGuids) != null) return false;
        var main = equipment.Find(item)!;
        using (saves.InOneStep())
        {
            main.ItemData.Grade = main.ItemData.Grade.Increase(DefinitionOf(main)!.EquipType);
            // The hero is never left without what she wore: the merged item takes its place.
            foreach (var partner in partnerGuids)
                if (equipment.IsEquipped(partner, out var slot, out _)) TakeSlot(item, slot);
            foreach (var partner in partnerGuids) equipment.Discard(partner);
        }
        events.Publish(new EquipmentChanged(EquipType.MainWeapon));
        events.Publish(new ItemMergedEvent(main.ItemData.Grade));
        return true;
    }

    void TakeSlot(Guid item, EquipType slot)
    {
        if (equipment.IsEquipped(item, out var own, out _)) equipment.SwitchWeaponFrom(own, slot);
        else equipment.Equip(slot, item);
    }

    /// <summary>"Merge all" leaves the precious grades to the player.</summary>
    public static bool MergesInBulk(UnStackableGameResourceItem item) => item.ItemData.Grade.IsLess(Grade.Epic);

    /// <summary>
    /// Merges the low grades of those slots until nothing is left to merge. Returns the items that rose and are still there.
    /// </summary>
    public List<UnStackableGameResourceItem> MergeAll(Func<EquipType, bool> wanted)
    {
        var risen = new List<UnStackableGameResourceItem>();
        using var step = saves.InOneStep();
        var stock = CreateStock();
        while (NextInBulk(stock, wanted) is { } main)
        {
            var partners = stock.ChoosePartners(main);
            if (!TryMerge(main.Guid, partners)) break;
            stock.NoteMerge(main, partners);
            risen.RemoveAll(item => partners.Contains(item.Guid));
            if (!risen.Contains(main)) risen.Add(main);
        }
        return risen;
    }

    /// <summary>What is worn goes first, then what has the highest level.</summary>
    UnStackableGameResourceItem? NextInBulk(MergeStock stock, Func<EquipType, bool> wanted)
    {
        return Best(WornItems) ?? Best(stock.FirstOfEachPile);

        UnStackableGameResourceItem? Best(IEnumerable<UnStackableGameResourceItem> items) => items
            .Where(item => MergesInBulk(item) && stock.CanMerge(item) && wanted(DefinitionOf(item)!.EquipType))
            .MaxBy(item => slots.GetLevelFromGradeAndEquipType(item.ItemData.DefId, item.ItemData.Grade));
    }

    /// <summary>Takes an item of a sub-grade apart again. Returns the items that come back.</summary>
    public IReadOnlyList<(string Id, Grade Grade, Guid Guid)> Deconstruct(UnStackableGameResourceItem item) =>
        progressions.ProgressionOf(item.ItemData)?.Deconstruct(item.ItemData).Created ?? [];

    InventoryItemConfigBase? DefinitionOf(UnStackableGameResourceItem item) =>
        definitions.TryGet<InventoryItemConfigBase>(item.ItemData.DefId);
}
