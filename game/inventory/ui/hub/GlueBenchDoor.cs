/*
 * Decides whether the merge window may open, or a hint about its lock is shown instead, and
 * whether its button is marked. The search for something to merge is cached until resource counts
 * or equipment change, as HasWork is read often.
 */
namespace UI.Inventory;

/// <summary>The way to the merge window, from the inventory.</summary>
public sealed class GlueBenchDoor(
    InventoryConfig config, LocksResolver locks, MergeSystemModule merging,
    VisualTutorialsModule tutorials, UiWindowsManager windows, Scope hub) : IStart, IGearSection
{
    bool? anyToMerge;

    public Lock? Lock => config.mergeLock;
    public bool IsOpen => locks.IsUnlocked(Lock);
    public bool AwaitsIntroduction => IsOpen && !tutorials.IsShown("GlueBench");
    public bool HasWork => IsOpen && !AwaitsIntroduction && (anyToMerge ??= merging.HasAnyToMerge());

    void IStart.Start()
    {
        hub.Listen<GameResourceCountChanged>(_ => anyToMerge = null);
        hub.Listen<EquipmentChanged>(_ => anyToMerge = null);
    }

    public void Enter()
    {
        if (IsOpen) windows.Show<MergeWindow>();
        else windows.ShowHint(Lock!.DescLocalizationKey);
    }
}
