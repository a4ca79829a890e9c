/*
 * Windows that sell drones, with the row of legal links they share. Two of them are picture
 * windows: one for a drone bundle, one with three subscription plans side by side. The free trial
 * is a staged poster whose start button only opens a panel with the terms; PurchaseButton sits in
 * that panel and does the buying.
 */
namespace UI.BundleOffers;

/// <summary>The small print below a subscription. A page whose address is not set has no button.</summary>
sealed class LegalLinks(bool withUnsubscribe = false) : Element
{
    [Inject] readonly ContactConfig contact = null!;
    [Inject] readonly GlobalBundleOffersConfig config = null!;
    [Inject] readonly Machine machine = null!;

    protected override void Awake() => this.Row(gap: 16).With(
        Link("terms_policy", contact.privacyPolicyUrl),
        Link("offers_terms", config.TermsOfUseUrl),
        Link("offers_unsubscribe", withUnsubscribe ? config.SubscriptionsUrl : null));

    Button? Link(string key, string? url) =>
        url == null ? null : Button(Tone.Blue, key, letters: Skin.Small)
            .Size(276, 96).Do(button => button.Clicked = () => machine.Open(url));
}

/// <summary>Also opened by the shop's shelf, where it has no countdown and outlasts the offer.</summary>
public sealed class DroneBundleOfferWindow : PictureBundleWindow<DroneBundleOffer>
{
    /// <summary>
    /// True when opened from the shelf. Only the SetParameters with two arguments sets it, and this
    /// must happen before OnShow reads it.
    /// </summary>
    bool isNotBundleOffer;

    public DroneBundleOfferWindow()
    {
        Stage.Holding(Picture);
        Layout(PurchaseButton, new LegalLinks(withUnsubscribe: true));
        // Opened from the shelf the window ignores the removal of its offer, so it has to close
        // itself after a purchase.
        PurchaseButton.Bought = Close;
    }

    public void SetParameters(DroneBundleOffer offer, bool isNotBundleOffer)
    {
        SetParameters(offer);
        this.isNotBundleOffer = isNotBundleOffer;
    }

    protected override void OnShow()
    {
        base.OnShow();
        // Must follow the base, which sets Timer.Active from the offer. `&=` can only hide the
        // countdown, not force it on.
        Timer.Active &= !isNotBundleOffer;
    }

    protected override void BundleOfferRemoved(BundleOfferBase removed)
    {
        if (!isNotBundleOffer) base.BundleOfferRemoved(removed);
    }
}

public sealed class AttackDroneSubscriptionWindow : PictureBundleWindow<SubscriptionDroneBundleOffer>
{
    /// <summary>
    /// The weekly plan uses the inherited PurchaseButton with the product that the module names;
    /// these two carry product ids of their own.
    /// </summary>
    readonly BundleOfferShopElement monthPurchaseBtn = new(Tone.Green), yearPurchaseBtn = new(Tone.Green);

    public AttackDroneSubscriptionWindow()
    {
        Stage.Holding(Picture);
        Layout(
            Row(gap: 16).Wide(Full).With(
                Plan("offers_week", PurchaseButton),
                Plan("offers_month", monthPurchaseBtn),
                Plan("offers_year", yearPurchaseBtn)),
            new LegalLinks());
    }

    protected override void OnShow()
    {
        base.OnShow();
        // Both ids are set before Setup, because the price text is made from InAppId and falls
        // back to the module's product while that is null.
        monthPurchaseBtn.InAppId = Offer.monthlySubInAppId;
        yearPurchaseBtn.InAppId = Offer.yearlySubInAppId;
        monthPurchaseBtn.Setup(Offer);
        yearPurchaseBtn.Setup(Offer);
    }

    static Element Plan(string periodKey, Element button) =>
        Card().Wide(Full).Column(gap: 12).With(Icon("calendar", 84), Label(periodKey).Wide(Full), button.Size(Full, 128));
}

/// <summary>The trial begins after a second look at its terms. However the window is left, the offer is over.</summary>
public sealed class AttackDroneFreeTrialWindow : StagedOfferWindow
{
    [Inject] readonly IStoreManager store = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    readonly Element confirmPanel;
    readonly Text afterTrialPriceText = Body().Wide(Full);

    /// <summary>
    /// Creates the start button first, so that the private constructor can both pass it to the
    /// base, which places it, and give it its click.
    /// </summary>
    public AttackDroneFreeTrialWindow() : this(Button(Tone.Gold, "offers_trial_start", letters: Skin.Title).Fill()) { }

    AttackDroneFreeTrialWindow(Button start) : base("FreeTrial_Show", start)
    {
        // PurchaseButton gets its parent here, so the base sets it up in OnShow even while the
        // panel is hidden.
        this.With(confirmPanel = Stack().Fill().Hidden().With(
            Backdrop(),
            Panel().Wide(940).Pad(new(36, 36, 36, 52)).Column(gap: 28).With(
                Title("offers_trial_title").Wide(Full),
                afterTrialPriceText,
                PurchaseButton,
                Button(Tone.Blue, "offers_back").Size(420, 112).Do(back => back.Clicked = HandleBackButton),
                new LegalLinks())));
        // Shown only to players who have never subscribed; others see the price on the button.
        PurchaseButton.TrialKey = "offers_trial_start";
        start.Clicked = () => confirmPanel.Active = true;
    }

    protected override void Refresh()
    {
        // The window accepts no other kind of offer: the cast throws.
        var trial = (FreeTrialDroneBundleOffer)Offer;
        // The price after the trial is that of the drone's subscription offer, whose first period is cheaper.
        var next = definitions.GetAllOf<SubscriptionDroneBundleOffer>()
            .FirstOrDefault(offer => offer.drone.resource == trial.drone.resource);
        // Whole days only: a trial of 3 days and 12 hours reads as 3.
        int days = ((TimeSpan)trial.terms.freeTrial).Days;
        // If no subscription offer has the same drone, the price is that of the trial offer's own
        // product.
        afterTrialPriceText.Say("offers_trial_terms", days, store.GetSubPrice(bundles.GetInAppId(next ?? Offer)));
    }

    protected override void HandleBackButton()
    {
        // Back leaves the terms first and the window only on the next press. The panel's own back
        // button takes the same path.
        if (confirmPanel.Active) confirmPanel.Active = false;
        else Close();
    }

    protected override void OnClose()
    {
        if (!bundles.IsShown(Offer)) bundles.RemoveBundle(Offer);
    }
}
