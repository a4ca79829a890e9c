/*
 * Holds the pop-ups in which an episode offer is paid for, with the shared flow in the base class
 * and two variants below it. The caller passes the offer through SetParameters before the window
 * shows, since nearly all of the window reads it. Declining, watching an advertisement and paying
 * each end in controller.CloseCallback, which learns whether the offer was claimed and by which
 * means. The variants choose the advertisement placement and what happens to a player who cannot
 * pay.
 */
namespace UI.EpisodeOffers;

/// <summary>Sells an offer for an advertisement or a price. The fight is paused until the player has decided.</summary>
public abstract class EpisodeOfferWindowBase : PopUpOfferWindow, IPausable
{
    protected const string Placement = "popUpOfferCore";

    [Inject] protected readonly EpisodeOfferController controller = null!;
    [Inject] protected readonly GameResourcesModule resources = null!;
    [Inject] readonly PauseManager pauses = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly AfterPauseWaitController afterPause = null!;
    [Inject] readonly PlayerFinder hero = null!;
    readonly Picture offerIcon = Icon("heart", 260);
    readonly Text descText = Heading().Wide(Full);

    protected EpisodeOfferWindowBase(OfferColor color) => Layout(new OfferStage(320, color).Holding(offerIcon), descText, Payment);

    protected AdOrPrice Payment { get; } = new();
    protected EpisodeOffer Offer { get; private set; } = null!;

    protected override string OfferId => Offer.defId;
    protected override string Place => "core";
    protected abstract string AdPlacement { get; }

    public void SetParameters(EpisodeOffer offer) => Offer = offer;

    protected virtual void OnShortOfPrice() { }

    protected override void Awake()
    {
        Payment.BuyButton.Clicked = TryBuy;
        // Resources can change while the window is open, for instance through a shortage offer, so
        // Refresh has to judge the price again.
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    /// <summary>
    /// Pausing hangs on enabling and disabling, not on the buttons, so each way of closing the
    /// window also releases the pause.
    /// </summary>
    protected override void OnEnable() => pauses.Pause(this, true);

    protected override void OnDisable() => pauses.Pause(this, false);

    protected override void OnShow()
    {
        base.OnShow();
        Caption.Say(Offer.TitleLocalizationKey);
        offerIcon.Art = Offer.iconImage;
        if (Offer is ResourceEpisodeOffer paid) descText.Say(Offer.DescLocalizationKey, controller.AmountOf(paid));
        else descText.Say(Offer.DescLocalizationKey);
        Payment.Price = Offer.offerPrice;
        Payment.Ad.Setup(AdPlacement, TryAds);
    }

    protected override void OnDeclined()
    {
        Report("closed");
        controller.CloseCallback(Offer, claimed: false);
    }

    protected override void OnClose()
    {
        base.OnClose();
        // A fallen hero has nothing to steer, so the wait for input is started only for a living
        // one.
        if (Offer.shouldWaitInputAfterClose && hero.P.IsAlive) afterPause.StartWaitInput();
    }

    void TryAds(AdShowResultData result)
    {
        Report(result);
        controller.CloseCallback(Offer, claimed: true, byAd: true);
        Close();
    }

    void TryBuy()
    {
        // Held until the method returns, so that the spending and the claim belong to the same
        // step of the saves.
        using var step = saves.InOneStep();
        if (!resources.TrySpend(Offer.offerPrice, "BuyEpisodeOffer"))
        {
            // Nothing was spent or claimed. The window stays open, and the player can still choose
            // the advertisement or come back with enough.
            OnShortOfPrice();
            return;
        }
        Report("crystals");
        controller.CloseCallback(Offer, claimed: true);
        Close();
    }
}

public sealed class BuyEpisodeOfferWindow() : EpisodeOfferWindowBase(OfferColor.Blue)
{
    protected override string AdPlacement => Placement + Offer.defId;

    /// <summary>
    /// The button is dead while the price is out of reach, so this variant can leave OnShortOfPrice
    /// empty.
    /// </summary>
    protected override void Refresh() => Payment.BuyButton.Interactable = resources.Has(Offer.offerPrice);
}

/// <summary>
/// Leaves the buy button active even without enough resources, because the tap is what leads to the
/// shortage offer. Its advertisements are limited by the offer's adLimit.
/// </summary>
public sealed class HpBuyEpisodeOfferWindow() : EpisodeOfferWindowBase(OfferColor.Green)
{
    [Inject] readonly ShortageOffers shortages = null!;

    protected override string AdPlacement => Placement;

    protected override void OnShortOfPrice()
    {
        Payment.BuyButton.Shake();
        shortages.Offer<HealingChipOfferWindow>();
    }

    protected override void OnShow()
    {
        base.OnShow();
        // The offer must be an HpEpisodeOffer, or the cast throws. With a limit of 3 and one
        // advertisement watched the counter reads 2/3; at 3 or more watched, Max keeps it at 0/3
        // and the advertisement is disabled.
        int limit = ((HpEpisodeOffer)Offer).adLimit, left = Math.Max(0, limit - controller.GetAdWatchedCount(Offer));
        Payment.Ad.SetCounter($"{left}/{limit}");
        Payment.Ad.SetInteractable(left > 0);
    }
}
