/*
 * Builds the pause menu's element tree once, in the constructor, and keeps the elements that
 * change later. The other half of the class wires the two buttons in Awake and fills cards, loot
 * and the give-up text in OnShow, so nothing here depends on the run.
 */
namespace UI.Battles;

partial class InGamePauseWindow
{
    /// <summary>
    /// Five columns make two rows hold 10 cards. From the 11th card on, OnShow adds the 72, giving
    /// 472, so the top of a third row peeks out. A change of the column count must also change the
    /// 10 there.
    /// </summary>
    const float HeightOfTwoRows = 400, VisiblePartOfThirdRow = 72;

    readonly Element panel, cardsArea, noCards;
    readonly Rows<(QuickBuff Buff, int Level), QuickBuffElementView> cards;
    readonly RewardsContainer rewardsContainer;
    readonly Button resumeButton, giveUpButton;
    readonly Text giveUpText = new(Skin.Small.On(Tone.Red));

    public InGamePauseWindow() => this.With(
        Backdrop(),
        panel = new Box(Skin.Panel) { Solid = true }.Column(16).Pad(new(36, 32, 36, 52)).Wide(964).With(
            Stack().Wide(Full).With(
                giveUpButton = Button(Tone.Red).Size(220, 96).At(Left).With(giveUpText),       // far from RESUME
                Title("pause_title"),
                new SettingsBtn().At(Right)),
            Label("pause_cards").Colored(Skin.Highlight),
            cardsArea = Well().Size(Full, HeightOfTwoRows).With(
                new Scroll().Fill().Column(align: Top)
                    .With(cards = new Rows<(QuickBuff, int), QuickBuffElementView>().Grid(columns: 5, gap: 14)),
                noCards = Body("pause_no_cards").Wide(Full)),
            Label("run_loot").Colored(Skin.Highlight),
            rewardsContainer = new RewardsContainer(columns: 5, mostRows: 2),
            Space(8),
            resumeButton = Button(Tone.Gold, "pause_resume", letters: Skin.Title).Size(640, 136)));

    /// <summary>
    /// Opacity and scale get their starting values before the tweens run towards 1.
    /// </summary>
    protected override void Appear()
    {
        Alpha = 0;
        panel.Scale = new(0.8f);
        this.FadeTo(1, 0.12f);
        panel.ScaleTo(1, 0.3f, Ease.OutBack);
    }
}
