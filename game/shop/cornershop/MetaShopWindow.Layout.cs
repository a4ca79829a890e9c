/*
 * Lays out the fixed parts of the shop window and defines the view of a single shelf. The
 * constructor leaves the column in the scroll empty; Awake then adds one ShelfView per shelf. From
 * there on Refresh has each view ask its shelf whether it is available.
 */
namespace UI.Shop;

partial class MetaShopWindow
{
    readonly Scroll scroll;
    readonly Element stack;
    readonly Button crossBtn, infoButton;

    /// <summary>
    /// The panel behind the title ends at 240 - 10 = 230, and the scroll starts at 236, just below
    /// it.
    /// </summary>
    public MetaShopWindow() => this.With(
        new Box(new(0x2A2488, 0x7A48C4, 0, 0, 0)) { Solid = true }.Fill((-2000, 0)),
        scroll = new Scroll().Fill(new(0, 236, 0, 0)).With(stack = Column(gap: 36).Wide(Full).Pad(new(0, 76, 0, 48))),
        Awning().At(Top, 0, 110),
        new Box(Skin.Panel with { Radius = 0, Shadow = 0 }).Size(5000, 240).At(Top, 0, -10),
        Title("shop_title").Wide(700).At(Top, 0, 30),
        Row(gap: 44).At(Top, 8, 112).With(
            new GameResourceView("Coins_Res", 290), new GameResourceView("Crystals_Res", 270), new GameResourceView("Token_Res", 230)),
        infoButton = HelpButton().At(TopLeft, 24, 20),
        crossBtn = IconButton(Tone.Red, "close").At(TopRight, 24, 20));

    /// <summary>
    /// 33 stripes of 125 that overlap by 5 make 33 * 125 - 32 * 5 = 3965.
    /// </summary>
    static Element Awning() => Row(gap: -5).With([.. Enumerable.Range(0, 33).Select(stripe =>
        new Box(stripe % 2 == 0 ? new(0xC81E48, 0xFF6A5E, Skin.Ink, 5, 52) : new(0xB9C2E0, 0xFFF8EA, Skin.Ink, 5, 52)).Size(125, 180))]);

    /// <summary>A shelf below its sign. Its goods are made when the shelf is first available.</summary>
    sealed class ShelfView : Element
    {
        readonly IShopShelf shelf;
        Element? goods;

        public ShelfView(IShopShelf shelf)
        {
            this.shelf = shelf;
            this.Wide(Full).Column(gap: 36).Hidden()
                .With(Row(gap: 24).Wide(1032).With(Rule(), Heading(shelf.TitleKey).Colored(Skin.Highlight), Rule()));
        }

        public void UpdateAvailability()
        {
            Active = shelf.Available;
            // Goods are kept while the shelf is hidden, so one that becomes available again shows
            // the same element.
            if (Active) goods ??= Add(shelf.Make());
        }

        static Box Rule() => new Box(new(Skin.Highlight, Skin.Highlight, 0, 0, 3)).Size(Full, 6).Faded(0.45f);
    }
}
