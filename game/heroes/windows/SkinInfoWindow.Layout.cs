/*
 * Builds a scrolling list of star rows above a line with the price, the evolve button and a note,
 * and also the layout of a single row. Nothing here depends on a hero; Refresh and the row's Show
 * fill it in.
 */
namespace UI.Skins;

partial class SkinInfoWindow
{
    /// <summary>
    /// A row gets the hero along with the step, because it asks the progression module about that
    /// pair itself.
    /// </summary>
    readonly Rows<(PlayerBaseData Skin, int Step), StarInfoContainer> steps;
    readonly PriceDataView price;
    readonly Button evolve;
    readonly Text note;

    public SkinInfoWindow() => ContentPanel.With(
        new Scroll { ClipFade = 0 }.Fill()
            .With(steps = new Rows<(PlayerBaseData Skin, int Step), StarInfoContainer>().Wide(Full).Column(gap: 14)),
        Row(gap: 40).High(140).With(
            price = new PriceDataView(Skin.Heading),
            evolve = Button(Tone.Gold, "heroes_evolve", "star", Skin.Heading).Size(400, 140),
            note = Label().Colored(Skin.Highlight)));
}

partial class StarInfoContainer : Box
{
    readonly Picture star, done;
    readonly Text header, description;

    public StarInfoContainer() : base(Skin.Card) => this.Size(Full, 142).Pad(new(24, 10, 28, 19)).Row(gap: 20).With(
        star = Icon("star", 84),
        Column(align: Left).Wide(Full).With(
            header = Label(),
            description = new Text(Skin.Body with { Size = 30, Align = Align.Left }).Wide(Full)),
        done = Icon("check", 68));
}
