/*
 * Lays out both phases of the chest window: the closed chest with its words, and the rewards
 * panel, which stays hidden until the opening sequence in GoOn activates it. The handlers are
 * attached in Awake.
 */
namespace UI.Battles;

partial class StageCompleteWindow
{
    readonly ChestPopPanel chestPanel;
    readonly Element closedWords, gearWords;
    readonly RibbonPanel rewardsPanel;
    readonly GiftGrid gifts;
    readonly Button screenButton, claimButton;

    public StageCompleteWindow()
    {
        this.With(
            Backdrop(),
            screenButton = new Button(default).FillScreen(),
            chestPanel = new ChestPopPanel(),
            closedWords = Stack().Size(Full, 1040).With(
                new Text(Skin.Hero, "stage_chest_title").At(Top),
                Heading("stage_chest_open").Colored(Skin.Pale).At(Bottom)),
            rewardsPanel = new RibbonPanel("chest", "stage_chest_title").Hidden().Holding(
                gifts = new GiftGrid(),
                gearWords = Body("stage_chest_gear").Wide(660),
                claimButton = Button(Tone.Green, "claim", letters: Skin.Title).Size(540, 136)));
        rewardsPanel.ContentPanel.Width = Fit;
    }

    /// <summary>
    /// Only the closed chest pops in here; the gifts have their own arrival, started once the chest
    /// is open.
    /// </summary>
    protected override void Appear()
    {
        Alpha = 0;
        this.FadeTo(1, 0.2f);
        chestPanel.Pop(0.45f);
    }
}
