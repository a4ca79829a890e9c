/*
 * Presents the summary of a lost run in a fixed order. Progress, keep text and advice are set
 * before the panel arrives; then the interludes play to their end, and only after them come the
 * loot and the coins bonus. The bonus button is built with the same rewards container that shows
 * the loot, and whether it was taken decides if an interstitial may be shown.
 */
namespace UI.Battles;

/// <summary>The summary of a lost run: how far it came and what it brought, all of which the player keeps.</summary>
public sealed class SecondStateLoseScreen : DefeatSummary
{
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly ITexts texts = null!;
    [Inject] readonly VisualTutorialsModule doors = null!;
    [Inject] readonly RunInterludes interludes = null!;

    readonly RibbonPanel panel;
    readonly Text stageNameText, keepText;
    readonly LevelProgressBar progressBar;
    readonly RewardsContainer rewardsContainer;
    readonly AdviceView advice;
    readonly CoinsBonusButton bonus;

    public SecondStateLoseScreen() => this.Fill().With(
        panel = new RibbonPanel("cracked_bell", "lose_title", light: 0x7C9BFF, sparkles: false).Holding(
            stageNameText = Label().Wide(Full).Colored(Skin.Highlight),
            progressBar = new LevelProgressBar(760),
            rewardsContainer = new RewardsContainer(columns: 3, mostRows: 2),
            keepText = Body().Wide(Full),
            advice = new AdviceView(),
            bonus = new CoinsBonusButton("loseBonus", "adLoseWindow", rewardsContainer, Tone.Blue),
            Button(Tone.Gold, "lose_home", letters: Skin.Title).Size(600, 136).Do(b => b.Clicked = OnTryAgainBtnPressed)));

    protected override bool CanShowInterstitial => !bonus.IsTaken;

    protected override async void Present()
    {
        var (index, count) = run.Mode.StageOf(run);
        // A bonus level passes null in place of a progress, so the bar gets the stage's index and
        // the count alone.
        progressBar.Setup(index, count, run.IsBonusLevel(run.CurrentLevelData) ? null : level.LevelScenario.ProgressData.Progress);
        keepText.Say(doors.IsShown("Gear") ? "lose_keep" : "lose_keep_first");
        advice.Setup();
        panel.Arrive();
        // Present returns to its caller at this await if an interlude takes time, so the rest runs
        // later. Loot and bonus must stay below it, or they would appear before the interludes are
        // done.
        await interludes.PlayOn(this);
        rewardsContainer.SetupCollected();
        bonus.Offer();
    }

    protected override void Refresh() => stageNameText.Value = run.Mode.StageTitle(run, level, texts);
}
