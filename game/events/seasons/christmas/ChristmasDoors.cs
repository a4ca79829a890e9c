/*
 * Lets the player into the winter festival. The starter binds the shared start logic to the
 * Christmas start window, and two interaction points open the pass window and the sea battle
 * window. Both can open only while the festival is on, and take their marks from the modules
 * behind them.
 */
namespace UI.Festivals;

sealed class ChristmasStarter(ChristmasModule christmas, SeasonEventModule season, UiWindowsManager windows)
    : FestivalStarter<ChristmasStartWindow>(christmas, season, windows)
{
    public override WindowType Type => WindowType.ChristmasStartWindow;
}

public sealed class OpenChristmasEventTrigger : OpenFullScreenInteractionPointBase
{
    [Inject] readonly ChristmasModule christmas = null!;
    [Inject] readonly ChristmasQuestsModule quests = null!;
    [Inject] readonly ChristmasBattlePassModule pass = null!;

    protected override bool CanOpen => christmas.IsOn;
    /// <summary>
    /// CanOpen comes first, so that a reward left over after the festival can't light a mark on a
    /// door that no longer opens.
    /// </summary>
    protected override bool HasPoi => CanOpen && (christmas.ShouldShowOfferPoi || quests.ShouldShowPoi || pass.ShouldShowPoi);

    protected override void Show()
    {
        ui.Show<ChristmasBattlePassWindow>();
        StopPlayerMove();
    }
}

public sealed class OpenChristmasSeaBattleEventTrigger : OpenFullScreenInteractionPointBase
{
    [Inject] readonly ChristmasModule christmas = null!;
    [Inject] readonly SeaBattleModule seaBattle = null!;
    [Inject] readonly MatchTwoModule matchTwo = null!;

    protected override bool CanOpen => christmas.IsOn;
    /// <summary>
    /// News from either game lights the mark, but Show leads to the sea battle window in both
    /// cases.
    /// </summary>
    protected override bool HasPoi => CanOpen && (seaBattle.ShouldShowPoi || matchTwo.ShouldShowPoi);

    protected override void Show()
    {
        ui.Show<SeaBattleWindow>();
        StopPlayerMove();
    }
}
