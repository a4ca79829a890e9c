using Data.Inventory;
using Data.Locks;
using Meta.EquipmentSystem;
using Meta.GameResources;
using Meta.ItemProgression;
using UI.Hub;

namespace UI.Inventory;

/// <summary>Marked while there is something to do inside: a level that can be paid, a slot that can be filled, an item not yet seen.</summary>
public sealed class InventoryButton() : HubTab("toolbox", "gear_title", "Gear_Door")
{
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly CanUpgradeHelper upgrades = null!;
    [Inject] readonly UnSeenResourcesModule unseen = null!;
    [Inject] readonly InventoryConfig config = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    bool? hasWork;

    protected override Lock? Lock => config.gearLock;
    protected override string? Mark => (hasWork ??= FindWork()) ? "!" : null;

    protected override void Awake()
    {
        base.Awake();
        Listen<GameResourceCountChanged>(_ => hasWork = null);
        Listen<EquipmentChanged>(_ => hasWork = null);
        Listen<UnSeenChangedEvent>(_ => hasWork = null);
    }

    protected override void Open() => windows.Show<InventoryWindow>();

    bool FindWork() =>
        EquipTypeExtensions.WeaponsAndGadgets.Any(slot => equipment[slot] is { } item ? upgrades.CanUpgrade(item.ItemData, slot) : equipment.CanEquip(slot))
        || (unseen.AnyNew && equipment.GetAllItems().Any(row => row is { isNew: true, resource: InventoryItemConfigBase }));
}
