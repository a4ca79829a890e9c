/*
 * Marks the tram's tab in the hub while something is worth claiming, and opens PatrolWindow.
 */
namespace UI.Patrol;

public sealed class PatrolTab() : HubTab("hub_tram", "patrol_title", "Tram_Door")
{
    [Inject] readonly PatrolModule patrol = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected override string? Mark => patrol.CanClaimAnything ? "!" : null;
    protected override void Open() => windows.Show<PatrolWindow>();
}
