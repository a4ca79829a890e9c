/*
 * Lets the player pay for the contents of a safe with a price or an advertisement while the game
 * is paused. SafeSeller opens the window and hands over the parameters, which carry the texts, the
 * price and the callback to the safe. Both ways of paying meet in Sell, which reports the sale and
 * closes the window. The window itself grants nothing; it only tells the safe through
 * closeBuyCallback.
 */
namespace UI.EpisodeOffers;

/// <summary>Sells what a safe in a level holds. Closing it always reports "not bought" to the safe, even after a purchase.</summary>
public sealed class GoldSafeWindow : PanelWindow, IPausable
{
    const string AdLimiterKey = "OnLevelPopupAdCoinsVendingMachine";

    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly ShortageOffers shortages = null!;
    [Inject] readonly PauseManager pauses = null!;
    [Inject] readonly SavesManager saves = null!;
    readonly AdOrPrice payment = new();
    readonly Picture offerIcon = Icon("coin", 200);
    readonly Text count = new(Skin.Hero), descText = Body().Wide(Full);
    OpenSafeWindowParameters safe = null!;

    public GoldSafeWindow()
    {
        Frame("GoldSafe_title", width: 880)
            .With(new OfferStage(320, OfferColor.Yellow).Holding(Row(gap: 20).With(offerIcon, count)), descText, payment);
        CloseOnTapBeside();
        payment.BuyButton.Clicked = TryBuy;
    }

    public void SetParameters(OpenSafeWindowParameters safe) => this.safe = safe;

    protected override void OnEnable() => pauses.Pause(this, true);

    protected override void OnDisable() => pauses.Pause(this, false);

    protected override void OnShow()
    {
        Caption.Say(safe.TitleKey);
        descText.Say(safe.descKey);
        offerIcon.Art = safe.Icon;
        count.Value = safe.count.ToString();
        payment.Price = safe.price;
        payment.Ad.Setup(AdLimiterKey, _ => Sell(byAd: true), inGame: true);
    }

    protected override void OnClose() => safe.closeBuyCallback(false, false);

    void TryBuy()
    {
        // Stays open through Sell, so the payment and whatever the callback does at once share one
        // step of the saves.
        using var step = saves.InOneStep();
        if (resources.TrySpend(safe.price, "GoldSafe"))
        {
            Sell(byAd: false);
            return;
        }
        // Too few resources: the window stays open behind the offer of lock picks, so the purchase
        // can be tried again.
        payment.BuyButton.Shake();
        shortages.Offer<LockPicksOfferWindow>();
    }

    void Sell(bool byAd)
    {
        // Has to come before Close, whose OnClose calls back once more. A sale paid by price
        // arrives as (true, false), then (false, false), so the receiver must act on the first
        // call.
        safe.closeBuyCallback(true, byAd);
        Close();
    }
}

sealed class SafeSeller(UiWindowsManager windows) : ISafeSeller
{
    public void Offer(OpenSafeWindowParameters safe) => windows.Show<GoldSafeWindow>(window => window.SetParameters(safe));
}
