namespace Meta.ItemProgression;

public readonly record struct ItemDeconstructedEvent;
public readonly record struct ItemExchangedEvent;

// The two ways back from a choice: undoing the merges within a grade, and swapping an item for another.
partial class ItemProgressionModule
{
    public static bool CanDeconstruct(IInventoryData item) => item.Grade.IsSubGrade();

    /// <summary>
    /// The partners that its sub-grades used up, the last first. Where any item of the slot would have done, a blueprint comes back.
    /// </summary>
    public List<(string Id, Grade Grade)> GetDeconstructResources(IInventoryData item, out Grade newGrade)
    {
        var slot = SlotOf(item);
        var returned = new List<(string, Grade)>();
        for (newGrade = item.Grade; newGrade.IsSubGrade();)
        {
            newGrade = newGrade.Decrease(slot);
            var rule = services.Grades.GetSettingsForGrade(newGrade).GetMergeRule(slot);
            // They come back at the grade that the rule asked for, which may be lower than the item's. Otherwise, merging and recycling in
            // turn would create higher grades out of nothing.
            var grade = rule.ItemsGrade.Contains(newGrade) && rule.OnlySameItem ? newGrade : rule.GetLowerItemsGrade(slot);
            string id = rule.OnlySameItem
                ? item.DefId : services.Definitions.GetAllOf<ItemBlueprint>().Single(joker => joker.EquipType == slot).Id;
            returned.AddRange(Enumerable.Repeat((id, grade), rule.ItemsCount));
        }
        return returned;
    }

    /// <summary>The item stays where it is, at its main grade. One that the player no longer has gives nothing.</summary>
    public (bool Done, IReadOnlyList<(string Id, Grade Grade, Guid Guid)> Created) Deconstruct(IInventoryData item)
    {
        if (!CanDeconstruct(item) || services.Equipment.GetAllItems().All(row => row.inventoryData!.ItemData != item)) return (false, []);
        var returned = GetDeconstructResources(item, out var newGrade);
        List<(string, Grade, Guid)> created;
        using (services.Saves.InOneStep())
        {
            item.Grade = newGrade;
            created = [.. returned.Select(part => (part.Id, part.Grade, services.Resources.Add(part.Id, 1, part.Grade)))];
        }
        services.Events.Publish(new ItemDeconstructedEvent());
        services.Events.Publish(new EquipmentChanged(EquipType.MainWeapon));
        return (true, created);
    }

    public PriceData.PriceElement? GetExchangePrice(string id, Grade grade) =>
        services.ExchangePrices.GetPriceElement(grade, services.Definitions.Get<InventoryItemConfigBase>(id).isSItem);

    public bool CanExchange(string id, Grade grade) =>
        GetExchangePrice(id, grade) != null && !services.Definitions.Get<InventoryItemConfigBase>(id).isEventItem;

    /// <summary>The others of its slot; for a special item all special ones of its family.</summary>
    public List<InventoryItemConfigBase> GetExchangeCandidates(string id)
    {
        var own = services.Definitions.Get<InventoryItemConfigBase>(id);
        return
        [
            .. services.Definitions.GetAllOf<InventoryItemConfigBase>().Where(other =>
                other != own && other is { isActiveItem: true, isEventItem: false } && other.isSItem == own.isSItem
                && (own.isSItem ? other.EquipType.IsWeapon() == own.EquipType.IsWeapon() : other.EquipType == own.EquipType)),
        ];
    }

    /// <summary>Nothing is paid unless the swap can be made.</summary>
    public bool TryExchange(Guid old, InventoryItemConfigBase wanted)
    {
        if (services.Equipment.Find(old)?.ItemData is not { } item) return false;
        if (!CanExchange(item.DefId, item.Grade) || !GetExchangeCandidates(item.DefId).Contains(wanted)) return false;
        using var step = services.Saves.InOneStep();
        if (!services.Resources.TrySpend(GetExchangePrice(wanted.Id, item.Grade)!, "ExchangeItem")) return false;
        Exchange(old, wanted, item.Grade);
        return true;
    }

    /// <summary>The caller has taken the price. The new item is worn if the old one was.</summary>
    public void Exchange(Guid old, InventoryItemConfigBase wanted, Grade grade)
    {
        if (services.Equipment.Find(old) == null) throw new ArgumentOutOfRangeException(nameof(old), old, "the player has no such item");
        using (services.Saves.InOneStep())
        {
            bool wasWorn = services.Equipment.IsEquipped(old, out var slot, out _);
            var item = services.Resources.Add(wanted, 1, grade);
            services.Equipment.Discard(old);
            if (wasWorn) services.Equipment.Equip(slot, item);
        }
        services.Events.Publish(new ItemExchangedEvent());
    }
}
