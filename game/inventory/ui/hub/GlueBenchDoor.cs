using Data.Inventory;
using Data.Locks;
using Meta.EquipmentSystem;
using Meta.GameResources;
using Meta.Locks;
using Meta.MergeSystem;
using Meta.VisualTutorials;
using UI.Hub;

namespace UI.Inventory;

/// <summary>The way to the merge window, from the hub and from the inventory.</summary>
public sealed class GlueBenchDoor(
    InventoryConfig config, LocksResolver locks, MergeSystemModule merging, VisualTutorialsModule tutorials, UiWindowsManager windows, Scope hub) : IStart
{
    bool? anyToMerge;

    public Lock? Lock => config.mergeLock;
    public bool IsOpen => locks.IsUnlocked(Lock);
    public bool AwaitsIntroduction => IsOpen && !tutorials.IsShown("GlueBench");
    public bool HasWork => IsOpen && (anyToMerge ??= merging.HasAnyToMerge());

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

public sealed class GlueBenchButton() : HubTab("glue", "bench_title", "GlueBench_Door")
{
    [Inject] readonly GlueBenchDoor door = null!;

    protected override Lock? Lock => door.Lock;
    protected override string? Mark => door.HasWork ? "!" : null;
    protected override void Open() => door.Enter();
}
