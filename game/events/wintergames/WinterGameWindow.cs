namespace UI.Festivals;

/// <summary>One of the two games in the bathtub. They have one size and one row of tabs, and close with the festival.</summary>
public abstract class WinterGameWindow : PanelWindow
{
    [Inject] readonly ChristmasModule christmas = null!;

    readonly CountdownView timer = new("ends_in", Skin.Small);

    /// <summary>Bath toys that are won fly there.</summary>
    protected Tab SeaTab { get; } = new SeaBattleTab();

    protected void Page(string titleKey, params ReadOnlySpan<Element?> parts)
    {
        Frame(titleKey, FestivalPage.FrameWidth).High(FestivalPage.FrameHeight).Column(gap: 14).With(
            timer,
            Column(gap: 14, align: Center).Fill().With(parts),
            new TabRow(SeaTab, new MatchTwoTab()));
    }

    protected override void Awake()
    {
        timer.TimeLeft = christmas.GetTimeUntilReset;
        Add(new ClosesWithFestival(christmas));
    }
}

sealed class SeaBattleTab() : WindowTab<SeaBattleWindow>("bath_duck", "Bathtub_Spot_title")
{
    [Inject] readonly SeaBattleModule game = null!;

    protected override bool ShouldShowPoi => game.ShouldShowPoi;
}

sealed class MatchTwoTab() : WindowTab<MatchTwoWindow>("snow_bauble", "pairs_title")
{
    [Inject] readonly MatchTwoModule game = null!;

    protected override bool ShouldShowPoi => game.ShouldShowPoi;
}
