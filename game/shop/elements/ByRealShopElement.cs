namespace UI.Shop;

/// <summary>Orders an item from the store, and gives nothing itself. All such buttons are grey while a purchase is under way.</summary>
public class ByRealShopElement : BaseMetaShopElement<ByRealShopData>
{
    [Inject] protected readonly IStoreManager store = null!;
    [Inject] readonly StoreConnector connector = null!;

    readonly Button purchaseBtn;
    readonly Text oldPriceText;
    readonly Element oldPrice;

    public ByRealShopElement(Tone tone = Tone.Green)
    {
        this.With(
            purchaseBtn = new Button(Skin.Button(tone)).Fill().Pad(new(12, 2, 12, 19)).Column(gap: -6, align: Center).With(
                PriceText = new Text(Skin.Heading.On(tone)).Wide(Full),
                new Text(Skin.Small.On(tone) with { Size = 32 }, "store_play_money_short").Wide(Full)),
            oldPrice = new Box(Skin.Chip with { Radius = 20 }).Pad((16, 4)).At(TopLeft, -14, -36).Turned(6).Hidden().With(
                oldPriceText = Number().Colored(Skin.Pale),
                new Box(new(Skin.Lack, Skin.Lack, 0, 0, 2)).Size(Full, 5)));
        purchaseBtn.Clicked = Purchase;
    }

    /// <summary>Another of the item's products than its usual one.</summary>
    public string? OverrideInAppId { get; set; }

    /// <summary>In a sale: the product whose price is shown crossed out.</summary>
    public string? OldInAppId { get; set; }

    /// <summary>False: grey, whatever the store says.</summary>
    public bool IsPurchaseEnabled { get; set; } = true;

    protected Text PriceText { get; }

    protected virtual void SetupPriceText(ByRealShopData data) =>
        PriceText.Value = store.GetLocalizedPrice(OverrideInAppId ?? data.InAppId);

    protected override void Refresh(ByRealShopData data)
    {
        purchaseBtn.Interactable = IsPurchaseEnabled && connector.CanBuy(data);
        SetupPriceText(data);
        oldPrice.Active = OldInAppId != null;
        if (OldInAppId != null) oldPriceText.Value = store.GetLocalizedPrice(OldInAppId);
    }

    protected override Task<bool> TryPurchase() => IsPurchaseEnabled ? connector.Buy(Data!, OverrideInAppId) : Task.FromResult(false);
}
