using System.Diagnostics.CodeAnalysis;

namespace Meta.EquipmentSystem;

/// <summary>What the hero wears. An item is in the ledger or in a slot, never in both: equipping moves it.</summary>
public sealed partial class EquipmentModule(
    EquipmentModuleState state, GameResourcesModule resources,
    DefinitionsProvider definitions, EventBroker events, GlobalGradeSettings grades,
    LocksResolver locks, InventoryConfig config, SavesManager saves, Log log) : MetaModuleBase<EquipmentModuleState>(state), IStart
{
    public IReadOnlyDictionary<EquipType, UnStackableGameResourceItem?> Data => State.equippedItems;

    public UnStackableGameResourceItem? this[EquipType slot] => State.equippedItems.GetValueOrDefault(slot);

    /// <summary>Somebody else's loadout, or else the player's.</summary>
    public IReadOnlyDictionary<EquipType, UnStackableGameResourceItem?> GetData(EquipmentModuleState? state = null) =>
        (state ?? State).equippedItems;

    /// <summary>
    /// When one of the two states had to go back to its last good copy, a worn item may lie in the ledger as well. What the game does not
    /// know, or what does not fit its slot, is taken off: no hero could be made with it.
    /// </summary>
    void IStart.Start()
    {
        foreach (var (slot, item) in State.equippedItems.ToArray())
        {
            if (item != null) resources.Remove(item.Guid);
            bool isSlot = EquipTypeExtensions.Slots.Contains(slot);
            if (item != null && !(isSlot && slot.CanEquip(definitions.TryGet<GameResourceBase>(item.ItemData.DefId))))
                UnEquip(slot, silence: true);
            if (!isSlot) State.equippedItems.Remove(slot);
        }
    }

    /// <summary>Puts an item of the ledger on; what was there goes back. The caller checks whether the slot is open.</summary>
    public bool Equip(EquipType slot, Guid guid)
    {
        log.Info($"Try equip {slot}");
        if (!resources.TryGetByGuid(guid, out var item) || IsEquipped(guid, out _, out _)) return false;
        if (!slot.CanEquip(definitions.TryGet<GameResourceBase>(item.ItemData.DefId))) return false;
        using var step = saves.InOneStep();
        UnEquip(slot, silence: true);
        State.equippedItems[slot] = item;
        resources.RemoveUnStackable(item);
        RemoveFromStarred(guid);
        events.Publish(new EquipmentChanged(slot));
        return true;
    }

    public bool UnEquip(EquipType slot, bool silence = false)
    {
        if (this[slot] is not { } item) return false;
        State.equippedItems[slot] = null;
        resources.AddUnStackable(item);
        if (!silence) events.Publish(new EquipmentChanged(slot));
        return true;
    }

    /// <summary>Swaps the item under a value that is no real slot, as in an old save, with that in `weaponTo`. Else does nothing.</summary>
    public void SwitchWeaponFrom(EquipType equipType, EquipType weaponTo)
    {
        if (EquipTypeExtensions.Slots.Contains(equipType) || this[equipType] is not { } stray) return;
        State.equippedItems[equipType] = this[weaponTo];
        State.equippedItems[weaponTo] = stray;
        events.Publish(new EquipmentChanged(EquipType.MainWeapon));
    }

    /// <summary>An item of the player's, worn or not.</summary>
    public UnStackableGameResourceItem? Find(Guid guid) =>
        resources.TryGetByGuid(guid, out var item) || IsEquipped(guid, out _, out item) ? item : null;

    /// <summary>Removes an item, worn or not.</summary>
    public void Discard(Guid guid)
    {
        if (IsEquipped(guid, out var slot, out _)) UnEquip(slot);
        resources.RemoveUnStackable(guid);
    }

    public bool IsStarred(Guid guid) => State.starredItems.Contains(guid);

    public bool AddToStarred(Guid guid)
    {
        if (IsStarred(guid)) return false;
        State.starredItems.Add(guid);
        events.Publish(new StarredExtraItemsChanged());
        return true;
    }

    public bool RemoveFromStarred(Guid guid)
    {
        if (!State.starredItems.Remove(guid)) return false;
        events.Publish(new StarredExtraItemsChanged());
        return true;
    }

    public bool IsEquipped(EquipType slot) => this[slot] != null;

    public bool IsEquipped(Guid guid, out EquipType slot, [NotNullWhen(true)] out UnStackableGameResourceItem? item)
    {
        foreach (var worn in State.equippedItems)
        {
            (slot, item) = worn;
            if (item?.Guid == guid) return true;
        }
        slot = default;
        item = null;
        return false;
    }

    public bool IsEquipped(string id, Grade minGrade)
    {
        foreach (var item in State.equippedItems.Values)
            if (item?.ItemData.DefId == id && item.ItemData.Grade.IsGreatOrEqual(minGrade)) return true;
        return false;
    }

    /// <summary>The slot is open and empty, and the player has something for it.</summary>
    public bool CanEquip(EquipType slot) => !IsEquipped(slot) && IsEquipmentUnlocked(slot) && HasItemsToEquip(slot);

    /// <summary>Blueprints do not count: they name a slot, but can never be worn.</summary>
    public bool HasItemsToEquip(EquipType slot)
    {
        var items = resources.GetAllUnStackableResources();
        for (int i = 0; i < items.Count; i++) if (slot.CanEquip(definitions.TryGet<GameResourceBase>(items[i].ItemData.DefId))) return true;
        return false;
    }

    /// <summary>It fits the slot, and is not a weapon or gadget that is worn elsewhere already.</summary>
    public bool CanEquip(EquipType slot, GameResourceBase res) =>
        slot.CanEquip(res)
            && (slot.IsExtraType() || !State.equippedItems.Any(worn => worn.Key != slot && worn.Value?.ItemData.DefId == res.Id));

    public bool IsEquipmentUnlocked(EquipType slot) => locks.IsUnlocked(config.GetLock(slot));
    public bool IsExtraInventoryUnlocked() => locks.IsUnlocked(config.extraInventoryLock);
    public string? GetLockDescKey() => config.extraInventoryLock?.DescLocalizationKey;

    /// <summary>The highest grade that enough of the worn weapons and gadgets reach.</summary>
    public Grade GetActualGrade()
    {
        var descending = GetEquippedWeaponsAndGadgets().Select(row => row.Grade).OrderByDescending(GradeUtils.GetIndex);
        return GradeUtils.Min(descending.Skip(grades.itemCountForActualGrade - 1).FirstOrDefault(Grade.Common), grades.maxActualGrade);
    }
}
