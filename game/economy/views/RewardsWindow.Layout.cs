/*
 * Builds the window's controls once, in the constructor; Awake, Refresh and ShowPage then wire,
 * label and fill them.
 */
namespace UI.GameResources;

partial class RewardsWindow
{
    readonly GiftGrid grid;
    readonly Text pageNumber, claimText;
    readonly Button claim, screenButton;

    public RewardsWindow()
    {
        // screenButton fills the screen and shares its Next handler with claim, so a tap beside
        // the button counts too.
        this.With(
            Backdrop(),
            screenButton = new Button(default).FillScreen(),
            Frame = new RibbonPanel("gift", "rewards_title").Holding(
                grid = new GiftGrid(),
                pageNumber = Number().Colored(Skin.Pale),
                claim = Button(Tone.Green).Size(540, 136).With(claimText = new(Skin.Title.On(Tone.Green)))));
        Frame.ContentPanel.Width = Fit;
        Frame.ContentPanel.Solid = false;
    }

    protected RibbonPanel Frame { get; }
}
