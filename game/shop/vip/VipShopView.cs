/*
 * Draws the club's shelf as a grid of cells and sells from it by slot index. The view makes a cell
 * and a buy button per slot once, in Awake; each Refresh then reads item and sale anew from the
 * module that the buttons also ask for price, purchase state and buying.
 */
namespace UI.MonthlyCards;

/// <summary>The club's shelf, with the time until it is filled anew.</summary>
public sealed class VipShopView : Element
{
    [Inject] readonly VIPShopModule module = null!;

    readonly CountdownView timer = new("resets_in");
    readonly Element slots = Grid(columns: 3, gap: 22);
    ShopCell[] cells = [];

    public VipShopView() => this.Wide(Full).Column(gap: 28).With(
        Row().Wide(Full).With(Heading("club_shelf").Colored(Skin.Highlight), Space(), timer),
        slots);

    protected override void Awake()
    {
        timer.TimeLeft = () => module.TimeLeft;
        // Refresh walks these cells only, so a later change of SlotCount adds or removes none.
        cells = [.. Enumerable.Range(0, module.SlotCount)
            .Select(slot => slots.Add(new ShopCell(280, button: new VIPByInGameShopElement(slot))))];
        Listen<VipShopRefreshedEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        foreach (var (slot, cell) in cells.Index())
        {
            var (item, sale, _) = module.GetVIPShopData(slot);
            cell.Show(item!);
            // A sale of 20 gives "-20%", and zero gives null.
            cell.Sticker = sale > 0 ? $"-{sale}%" : null;
        }
    }
}

/// <summary>Buys one slot of the club's shelf.</summary>
public sealed class VIPByInGameShopElement(int slotIndex) : ByInGameShopElement
{
    [Inject] readonly VIPShopModule module = null!;

    PriceData.PriceElement? price;

    /// <summary>
    /// A bought slot counts as sold out even without Data; the shop's own limit is asked only when
    /// Data is set.
    /// </summary>
    public override bool IsSoldOut => module.GetVIPShopData(slotIndex).WasBought || Data != null && shop.IsBoughtOut(Data);

    protected override PriceData.PriceElement MainPrice
    {
        get
        {
            // The element is kept between reads and replaced when the slot's item costs another
            // resource; its count is rewritten on every read.
            if (price?.res != Data!.price.res) price = Data.price * 1;
            price.count = (uint)module.GetPriceCount(slotIndex);
            return price;
        }
    }

    protected override bool Process() => module.TryBuy(slotIndex);
}
