/*
 * Shows a lost boss fight with its score, then has the module clear the fight's statistic when the
 * player leaves.
 */
namespace UI.BossRush;

/// <summary>A meeting that was lost still scores for the damage done.</summary>
public sealed class BossRushSecondStateLoseScreen : DefeatSummary
{
    [Inject] readonly BossRushModule module = null!;

    readonly RibbonPanel panel;
    readonly BossScoreView score;

    public BossRushSecondStateLoseScreen() => this.Fill().With(
        panel = new RibbonPanel("cracked_bell", "boss_rush_lost", light: 0x7C9BFF, sparkles: false).Holding(
            score = new BossScoreView(),
            Body("boss_rush_lost_text").Wide(Full),
            Button(Tone.Gold, "lose_home", letters: Skin.Title).Size(600, 136).Do(b => b.Clicked = OnTryAgainBtnPressed)));

    protected override void Present()
    {
        // This reads the fight's result and saves the record, so it must come before OnLeave,
        // which calls ClearCoreStatistic.
        score.Setup();
        panel.Arrive();
    }

    protected override void OnLeave() => module.ClearCoreStatistic();
}
