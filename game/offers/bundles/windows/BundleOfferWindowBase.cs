namespace UI.BundleOffers;

/// <summary>
/// What the windows of all bundles do: start the offer's clock, count it down, sell it, and close when it ends. A layout places
/// Timer below the title and PurchaseButton where it wants it, or leaves them out.
/// </summary>
public abstract class BundleOfferWindowBase : PanelWindow
{
    [Inject] protected readonly BundleOffersModule bundles = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;

    public BundleOfferBase BundleOffer { get; private set; } = null!;

    protected CountdownView Timer { get; } = new("ends_in");
    protected BundleOfferShopElement PurchaseButton { get; } = new BundleOfferShopElement().Size(560, 140);

    public void SetParameters(BundleOfferBase offer) => BundleOffer = offer;

    protected override void Awake()
    {
        Timer.TimeLeft = () => bundles.TimeLeft(BundleOffer);
        Listen<OnBundleRemoved>(removed => BundleOfferRemoved(removed.Offer));
    }

    protected override void OnShow()
    {
        analytics.TrackEvent("offerWindowShowed", ("offerName", BundleOffer.Id));
        bundles.OnShowedBundle(BundleOffer);
        Caption?.Say(BundleOffer.TitleLocalizationKey);
        Timer.Active = BundleOffer.displayTimeEnabled;
        if (PurchaseButton.Parent != null) PurchaseButton.Setup(BundleOffer);
    }

    protected virtual void BundleOfferRemoved(BundleOfferBase removed)
    {
        if (removed == BundleOffer) Close();
    }
}

public abstract class BundleOfferWindowBase<TBundle> : BundleOfferWindowBase where TBundle : BundleOfferBase
{
    protected TBundle Offer => (TBundle)BundleOffer;
}

/// <summary>Prices and buys an offer under the id that it has now. A subscription shows what its first period costs.</summary>
public sealed class BundleOfferShopElement(Tone tone = Tone.Gold) : ByRealShopElement(tone)
{
    [Inject] readonly BundleOffersModule bundles = null!;

    /// <summary>Another of the offer's products than the one that the module names.</summary>
    public string? InAppId { get; set; }

    /// <summary>The text in place of the price for players who have never subscribed, because their first days are free.</summary>
    public string? TrialKey { get; set; }

    public override bool Sells(IShopData item) => item is BundleOfferBase;

    protected override void SetupPriceText(ByRealShopData data)
    {
        OverrideInAppId = InAppId ?? bundles.GetInAppId((BundleOfferBase)data);
        if (TrialKey != null && store.GetSubscriptionInfo(OverrideInAppId) is { IsSubscribed: false, IsExpired: false })
            PriceText.Say(TrialKey);
        else PriceText.Value = store.GetSubPrice(OverrideInAppId);
    }
}
