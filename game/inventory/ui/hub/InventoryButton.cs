/*
 * Opens the gear window from a hub tab and from a station in the world, both marked by the shared
 * GearMark. The tab folds work and unseen items into one "!", while the station reports them apart
 * as HasPoi and HasNew.
 */
namespace UI.Inventory;

public sealed class InventoryButton() : HubTab("toolbox", "gear_title", "Gear_Door")
{
    [Inject] readonly GearMark mark = null!;
    [Inject] readonly InventoryConfig config = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected override Lock? Lock => config.gearLock;
    protected override string? Mark => mark.HasWork || mark.HasNew ? "!" : null;

    protected override void Open() => windows.Show<InventoryWindow>();
}

/// <summary>The Lost Property Office at the dock, which opens the gear window.</summary>
public sealed class OpenInventoryTrigger : OpenFullScreenInteractionPointBase
{
    [Inject] readonly GearMark mark = null!;

    protected override bool HasPoi => mark.HasWork;
    protected override bool HasNew => mark.HasNew;

    protected override void Show()
    {
        ui.Show<InventoryWindow>();
        StopPlayerMove();
    }
}
