/*
 * Opens the pumpkin window from a point in the level and stops the player, only while the
 * Halloween module is on.
 */
namespace Levels;

public sealed class OpenPumpkinFarmTrigger : OpenFullScreenInteractionPointBase
{
    [Inject] readonly HalloweenModule halloween = null!;
    [Inject] readonly PumpkinFarmModule farm = null!;

    protected override bool CanOpen => halloween.IsOn;
    protected override bool HasPoi => CanOpen && farm.ShouldShowPoi;

    protected override void Show()
    {
        ui.Show<PumpkinFarmWindow>();
        StopPlayerMove();
    }
}
