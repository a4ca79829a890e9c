namespace UI.NoAds;

sealed class NoAdsShelf : IShopShelf
{
    public int Place => 20;
    public string TitleKey => "no_ads_title";

    public Element Make() => new NoAdsShopView();
}

/// <summary>The shop's card for the end of advertisements: at today's price, or ticked off.</summary>
public sealed class NoAdsShopView : Box
{
    [Inject] readonly NoAdsModule module = null!;
    [Inject] readonly NoAdsPerk perk = null!;

    readonly NoAdsSaleShopElement buyButton;
    readonly Element owned;
    readonly Text reason;

    public NoAdsShopView() : base(Skin.Card) => this.Wide(1000).Pad(new(28, 40, 40, 36)).Row(gap: 24).With(
        Icon("no_ads", 180),
        Column(gap: 6).Wide(Full).With(
            Label("no_ads_promise").Wide(Full).Aligned(Align.Left).Colored(Skin.Highlight),
            Body("no_ads_at_once").Wide(Full).Aligned(Align.Left)),
        buyButton = new NoAdsSaleShopElement().Size(290, 124),
        owned = Column().Wide(290).With(Icon("check", 96), reason = Label().Wide(Full)));

    protected override void Awake()
    {
        RefreshEvery = 1;           // a sale may begin while the shop is open
        Listen<NoAdsChangedEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        owned.Active = perk.IsActive;
        buyButton.Active = !owned.Active;
        reason.Say(module.NoAds ? "no_ads_owned" : "no_ads_by_club");        // unlike the purchase, the club's perk runs out
        buyButton.Kind = module.GetActualNoAdsWindowInMeta();
    }
}

/// <summary>Sells the end of advertisements. In a sale it shows how much is off, and the full price crossed out.</summary>
public sealed class NoAdsSaleShopElement : ByRealShopElement
{
    [Inject] readonly NoAdsConfig config = null!;

    readonly Element sticker;
    readonly Text discount;

    public NoAdsSaleShopElement() =>
        this.With(sticker = new Box(Skin.Badge) { Touchable = false }.Pad((16, 6))
            .At(TopRight, -22, -42).Turned(-8).Hidden().With(discount = Label()));

    public NoAdsInMeta Kind
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (config != null) Choose();
        }
    }

    protected override void Awake() => Choose();

    void Choose()
    {
        (NoAdsShopData item, discount.Value) = Kind switch
        {
            NoAdsInMeta.Offer50 => (config.noAds50ShopData, "-50%"),
            NoAdsInMeta.Offer80 => (config.noAds80ShopData, "-80%"),
            _ => (config.noAdsShopData, ""),
        };
        sticker.Active = Kind != NoAdsInMeta.None;
        OldInAppId = sticker.Active ? config.noAdsShopData.InAppId : null;
        Setup(item);
    }
}
