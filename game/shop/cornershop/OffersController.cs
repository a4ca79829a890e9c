/*
 * Puts the configured offers on a shelf and shows them as a carousel. OffersShelf decides what is
 * on sale; OffersController, which it makes, asks it for the list at each refresh. A purchase of
 * an offer asks for a new refresh, so that a card which is bought out goes away.
 */
namespace UI.Shop;

public sealed class MetaShopOffersConfig : Definition, IDefinitionSingle
{
    /// <summary>The carousel begins at the last that is open.</summary>
    public IReadOnlyList<MetaShopOffer> offers { get; init; } = [];
}

/// <summary>The shelf at the top: the offers that are open and not bought out.</summary>
public sealed class OffersShelf(MetaShopOffersConfig config, LocksResolver locks, ShopModule shop) : IShopShelf
{
    public int Place => 10;
    public string TitleKey => "shop_offers";

    public bool Available
    {
        get
        {
            for (int i = 0; i < config.offers.Count; i++)
                if (IsOnSale(config.offers[i])) return true;
            return false;
        }
    }

    public Element Make() => new OffersController();
    public List<MetaShopOffer> GetOffers() => [.. config.offers.Where(IsOnSale)];

    /// <summary>
    /// Available and GetOffers share this test, so an available shelf has at least one card to
    /// show.
    /// </summary>
    bool IsOnSale(MetaShopOffer offer) => locks.IsUnlocked(offer.@lock) && shop.CanSell(offer);
}

public sealed class OffersController : Element
{
    [Inject] readonly OffersShelf shelf = null!;

    readonly Carousel<MetaShopOffer, OfferCell> offersCarousel = new(step: 920);
    readonly Button nextBtn, prevBtn;
    List<MetaShopOffer> data = [];

    public OffersController() => this.Size(1080, 460).With(
        offersCarousel.Fill(),
        prevBtn = IconButton(Tone.Blue, "page_back", 88).At(Left, 12),
        nextBtn = IconButton(Tone.Blue, "page_next", 88).At(Right, 12));

    protected override void Awake()
    {
        nextBtn.Clicked = () => offersCarousel.Next();
        prevBtn.Clicked = () => offersCarousel.Previous();
        offersCarousel.Changed = ShowArrows;
        Listen<ItemPurchasedEvent>(e => { if (e.ShopData is MetaShopOffer) RefreshSoon(); });
    }

    protected override void Refresh()
    {
        // The list must be replaced before the carousel moves, because ShowArrows, its Changed
        // callback, compares with the new count.
        data = shelf.GetOffers();
        offersCarousel.Show(data);
        offersCarousel.GoTo(data.Count - 1);
        ShowArrows(data.Count - 1);
    }

    /// <summary>
    /// With three offers the carousel starts at 2: back is shown, next is not. An empty list gives
    /// -1, which hides both.
    /// </summary>
    void ShowArrows(int current)
    {
        prevBtn.Active = current > 0;
        nextBtn.Active = current + 1 < data.Count;
    }
}
