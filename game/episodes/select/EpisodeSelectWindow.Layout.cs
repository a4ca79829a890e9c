/*
 * Builds the select window's element tree once, in the constructor, and keeps in fields the parts
 * that the rest of the class wires up in Awake and updates as the carousel moves. The price is
 * nested in the start button, and the buttons get no handler here, so they lead nowhere until
 * Awake has run. Appear and Vanish fade the whole window in and out.
 */
namespace UI.Episodes;

partial class EpisodeSelectWindow
{
    readonly Carousel<EpisodeConfig, EpisodeCell> carousel;
    readonly UnlockGroupView unlocks;
    readonly EnterCostView cost;
    readonly QuickFarmButton quickFarmButton;
    readonly Button startButton, exitButton, nextButton, prevButton;

    public EpisodeSelectWindow() => this.With(
        new Box(new(0x1B1560, 0x7A3CB0, 0, 0, 0)) { Solid = true }.Fill((-2000, 0)),
        Title("episodes_title").Wide(440).At(Top, 0, 36),
        new GameResourceView("Energy_Res", 270).At(TopLeft, 44, 24),
        exitButton = IconButton(Tone.Red, "close").At(TopRight, 24, 24),

        carousel = new Carousel<EpisodeConfig, EpisodeCell>(step: 720).Size(Full, 1230).At(Top, 0, 130),
        prevButton = IconButton(Tone.Blue, "page_back", 112).At(TopLeft, 20, 620),
        nextButton = IconButton(Tone.Blue, "page_next", 112).At(TopRight, 20, 620),
        unlocks = new UnlockGroupView().At(Bottom, 0, 284),

        Icon("glow", 820).High(330).At(Bottom, 0, -30).Tinted(0xFFE45C).Faded(0.3f),
        quickFarmButton = new QuickFarmButton().At(BottomLeft, 28, 56),
        startButton = Button(Tone.Gold, "episode_start", letters: Skin.Hero)
            .Size(600, 176).At(Bottom, 0, 56).With(cost = new EnterCostView(Skin.Title)));

    protected override void Appear()
    {
        // The fade needs an invisible start: a window already at 1 would show no change.
        Alpha = 0;
        this.FadeTo(1, 0.15f);
        carousel.ComeFrom(0, -80, 0.3f);
    }

    protected override Tween Vanish() => this.FadeTo(0, 0.15f);
}
