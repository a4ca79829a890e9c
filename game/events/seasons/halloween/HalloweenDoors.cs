/*
 * Lets the player into the autumn festival: a starter bound to its start window, and an
 * interaction point that opens the pass window while the festival is on.
 */
namespace UI.Festivals;

sealed class HalloweenStarter(HalloweenModule halloween, SeasonEventModule season, UiWindowsManager windows)
    : FestivalStarter<HalloweenStartWindow>(halloween, season, windows)
{
    public override WindowType Type => WindowType.HalloweenStartWindow;
}

public sealed class OpenHalloweenEventTrigger : OpenFullScreenInteractionPointBase
{
    [Inject] readonly HalloweenModule halloween = null!;
    [Inject] readonly HalloweenQuestsModule quests = null!;
    [Inject] readonly HalloweenBattlePassModule pass = null!;
    [Inject] readonly HalloweenRouletteModule wheels = null!;

    protected override bool CanOpen => halloween.IsOn;
    /// <summary>
    /// One mark stands for the offers, quests, pass and wheels together. CanOpen comes first, so
    /// that none of them lights it once the door is shut.
    /// </summary>
    protected override bool HasPoi =>
        CanOpen && (halloween.ShouldShowOfferPoi || quests.ShouldShowPoi || pass.ShouldShowPoi || wheels.ShouldShowPoi);

    protected override void Show()
    {
        ui.Show<HalloweenBattlePassWindow>();
        StopPlayerMove();
    }
}
