/*
 * Builds the window of a won episode and its entrance. The constructor stacks the texts, the two
 * time chips, the loot, the coins bonus and the claim button, whose contents and click are set
 * elsewhere in the class. Appear then fades the window in while the panel and the button move into
 * place.
 */
namespace UI.Battles;

partial class WinScreen
{
    readonly RibbonPanel panel;
    readonly Element times;
    readonly Text subtitle, timeText, bestTimeText;
    readonly RewardsContainer rewardsContainer;
    readonly CoinsBonusButton bonus;
    readonly Button claimButton;

    /// <summary>
    /// Arguments are evaluated from top to bottom, so rewardsContainer is assigned by the time the
    /// bonus button receives it. Swapped, the button would get null.
    /// </summary>
    public WinScreen() => this.With(
        Backdrop(),
        panel = new RibbonPanel("trophy", "win_title").Holding(
            subtitle = Label().Wide(Full).Colored(Skin.Highlight),
            times = Row(gap: 40).With(
                Chip("stopwatch", timeText = Number()),
                Chip("star", bestTimeText = Number())),
            rewardsContainer = new RewardsContainer(columns: 4, mostRows: 3) { MostSmallRows = 4 },
            bonus = new CoinsBonusButton("victoryBonus", "adVictoryWindow", rewardsContainer, Tone.Gold),
            claimButton = Button(Tone.Green, "claim", letters: Skin.Title).Size(540, 136)));

    static Element Chip(string icon, Text text) =>
        new Box(Skin.Chip).Size(320, 62).With(Icon(icon, 76).At(Left, -16), text.Wide(230).At(Right, 20));

    protected override void Appear()
    {
        Alpha = 0;
        this.FadeTo(1, 0.15f);
        panel.Arrive();
        claimButton.ComeFrom(0, -60, 0.25f);
    }
}
