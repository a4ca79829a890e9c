namespace UI.Inventory;

/// <summary>The player's might at the hero's feet. It waits until no window hides it, so that a gain is seen.</summary>
public sealed class MightView : Element
{
    [Inject] readonly MightModule might = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly StatChip chip = new("might", 290, "hub_might") { ChangeAt = new(24, -92) };       // above it are the crystals

    public MightView() => this.With(chip);

    protected override void Awake()
    {
        chip.Show(might.GetCurrentMight().defaultMight);
        // Might changes in windows, and when a drone's time runs out.
        Listen<WindowClosed>(_ => RefreshSoon());
        Listen<DroneRemovedEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        if (windows.IsHudOnTop) chip.Show(might.GetCurrentMight().defaultMight);
    }
}
