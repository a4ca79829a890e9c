using Data.Inventory;
using Meta.Locks;
using Meta.MergeSystem;

namespace UI.Inventory;

/// <summary>The way to the merge window, from the hub and from the inventory.</summary>
public sealed class GlueBenchDoor(InventoryConfig config, LocksResolver locks, MergeSystemModule merging, UiWindowsManager windows)
{
    public bool IsOpen => locks.IsUnlocked(config.mergeLock);
    public bool HasWork => IsOpen && merging.HasAnyToMerge();

    public void Enter()
    {
        if (IsOpen) windows.Show<MergeWindow>();
        else windows.ShowHint(config.mergeLock!.DescLocalizationKey);
    }
}
