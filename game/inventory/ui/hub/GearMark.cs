namespace UI.Inventory;

/// <summary>
/// A service of the hub for something that is reached through the gear window. While it has work, the ways to that window are marked.
/// </summary>
public interface IGearSection
{
    /// <summary>Asked a few times a second.</summary>
    bool HasWork { get; }
}

/// <summary>The marks on the gear's tab and station: there is something to do inside, or an item that was not seen yet.</summary>
public sealed class GearMark(
    EquipmentModule equipment, CanUpgradeHelper upgrades, UnSeenResourcesModule unseen, IReadOnlyList<IGearSection> sections,
    Scope hub) : IStart
{
    bool? slotHasWork, hasNew;

    public bool HasNew => hasNew ??= unseen.AnyNew
        && equipment.GetAllItems().Any(row => row is { isNew: true, resource: InventoryItemConfigBase });

    public bool HasWorkInSlots => slotHasWork ??= EquipTypeExtensions.WeaponsAndGadgets.Any(HasWorkIn);

    public bool HasWork
    {
        get
        {
            for (int i = 0; i < sections.Count; i++)
                if (sections[i].HasWork) return true;
            return HasWorkInSlots;
        }
    }

    void IStart.Start()
    {
        hub.Listen<GameResourceCountChanged>(_ => Forget());
        hub.Listen<EquipmentChanged>(_ => Forget());
        hub.Listen<UnSeenChangedEvent>(_ => Forget());
    }

    void Forget() => slotHasWork = hasNew = null;

    /// <summary>A level that can be paid, or an empty slot that can be filled.</summary>
    bool HasWorkIn(EquipType slot) => equipment[slot] is { } item ? upgrades.CanUpgrade(item.ItemData, slot) : equipment.CanEquip(slot);
}
