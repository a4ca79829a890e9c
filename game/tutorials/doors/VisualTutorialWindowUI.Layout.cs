/*
 * Builds the window's element tree once, in the constructor, and keeps the parts that the rest of
 * the class fades, hides and flies. Texts, icon and starting alphas are set by Setup at each
 * showing, so the star is only there until then.
 */
namespace UI.VisualTutorials;

partial class VisualTutorialWindowUI
{
    /// <summary>
    /// The 190 offset belongs to the stack around iconGroup, because Setup resets iconGroup's own
    /// position to zero after a flight; an offset set on iconGroup itself would be lost there.
    /// </summary>
    readonly Element background, shine, header, iconGroup, lowerPart;
    readonly Picture rays, icon;
    readonly Text featureName, description;
    readonly Button closeButton, screenButton;
    readonly Sparkles placementEffect;

    /// <summary>
    /// Introduce creates windows through a new() constraint, so a derived window also needs a
    /// constructor without parameters, as StoryEndWindow has.
    /// </summary>
    public VisualTutorialWindowUI() : this("door_opened") { }

    protected VisualTutorialWindowUI(string headerKey) => this.With(
        background = Backdrop(),
        screenButton = new Button(default).FillScreen(),
        shine = Stack().At(Center, 0, 190).With(
            rays = Icon("rays", 1500).Tinted(0xFFC93A).Faded(0.5f),
            Icon("glow", 900).Tinted(0xFFC93A).Faded(0.5f)),
        header = Stack().At(Center, 0, 540).With(
            Icon("ribbon", 800),
            new Text(Skin.Title with { Line = 0x6E0C2C }, headerKey).Wide(570).At(Top, 0, 42)),
        Stack().At(Center, 0, 190).With(iconGroup = Stack().With(icon = Icon("star", 380))),
        featureName = new Text(Skin.Hero).Wide(960).At(Center, 0, -100),
        lowerPart = Column(gap: 56).At(Top, 0, 1150).With(
            description = new Text(Skin.Label with { Size = 44, Wrap = true }).Colored(Skin.Pale).Wide(860),
            closeButton = Button(Tone.Gold, "door_close", letters: Skin.Title).Size(540, 136)),
        placementEffect = new Sparkles(14, 220));

    /// <summary>The column with the close button, where derived windows can add another.</summary>
    protected Element Choices => lowerPart;

    protected Text Description => description;

    /// <summary>What is held up and flies: the icon, and whatever is added to it.</summary>
    protected Element IconGroup => iconGroup;
}
