/*
 * Shows a won boss fight with its score view, and has the module clear the fight's statistic on
 * leaving.
 */
namespace UI.BossRush;

/// <summary>The end of a meeting that was won: its score, in place of the loot.</summary>
public sealed class BossRushWinScreen : VictoryWindow, INamedWindow
{
    [Inject] readonly BossRushModule module = null!;

    readonly RibbonPanel panel;
    readonly BossScoreView score;

    public BossRushWinScreen() => this.With(
        Backdrop(),
        panel = new RibbonPanel("trophy", "boss_rush_won").Holding(
            score = new BossScoreView(),
            Body("boss_rush_won_text").Wide(Full),
            Button(Tone.Green, "lose_home", letters: Skin.Title).Size(600, 136).Do(home => home.Clicked = OnClaim)));

    /// <summary>
    /// Gives the name of WinScreen, not of this class, so code that goes by WindowName takes both
    /// for the same window.
    /// </summary>
    public string WindowName => nameof(WinScreen);

    protected override void Start() => score.Setup();

    protected override void OnLeave() => module.ClearCoreStatistic();

    protected override void Appear()
    {
        this.Faded(0).FadeTo(1, 0.15f);
        panel.Arrive();
    }
}
