/*
 * Tells whether the pockets are open and have work, and leads into them or shows a hint about the
 * lock. Only the search for unseen items is cached, until the unseen marks or resource counts
 * change; upgrades and crafts are asked anew.
 */
namespace UI.Inventory;

/// <summary>The way to the pockets from the gear window, and what marks it.</summary>
public sealed class PocketsDoor(
    EquipmentModule equipment, GameResourcesModule resources, UnSeenResourcesModule unseen, ExtraItemModule pockets,
    ExtraItemDisassembleMergeManager crafts, UiWindowsManager windows, Scope hub) : IStart, IGearSection
{
    bool? hasUnseen;

    public bool IsOpen => equipment.IsExtraInventoryUnlocked();
    public bool HasAnyThing => resources.GetAllUnStackableOf<ExtraItemObject>().Any();
    public bool HasWork => IsOpen && (HasWorkInPockets || crafts.CanCraftAnyExtraItems());

    /// <summary>
    /// The search runs only when no upgrade step is possible and no cached answer exists.
    /// </summary>
    public bool HasWorkInPockets => pockets.CanUpgradeStep() || (hasUnseen ??= FindUnseen());

    void IStart.Start()
    {
        hub.Listen<UnSeenChangedEvent>(_ => hasUnseen = null);
        hub.Listen<GameResourceCountChanged>(_ => hasUnseen = null);
    }

    public void Enter(Window from)
    {
        if (IsOpen) windows.Switch<ExtraInventoryWindow>(from);
        else windows.ShowHint(equipment.GetLockDescKey()!);
    }

    bool FindUnseen() => resources.GetAllUnStackableWithDataOf<ExtraItemObject>().Any(owned => unseen.Contains(owned.Item.Guid));
}
