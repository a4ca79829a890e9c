/*
 * A confirmation panel with two ways to pay: a price with a buy button, or an advertisement.
 * Subclasses fill in the texts and call Offer, which stores the price and shows the controls for
 * one way. Both the button and the advertisement end in TryBuy, where the subclass completes the
 * purchase. The buy button follows the player's resources, and the game is paused while the panel
 * is enabled.
 */
namespace UI.Shop;

/// <summary>Asks before something in a level is bought, for a price or an advertisement.</summary>
public abstract class BuyConfirmationWindow : PanelWindow, IPausable
{
    [Inject] protected readonly GameResourcesModule resources = null!;
    [Inject] readonly PauseManager pauses = null!;

    protected readonly Text descText, buyBtnText = new(Skin.Heading.On(Tone.Green));
    readonly Picture icon;
    readonly PriceDataView priceView = new(Skin.Heading);
    readonly Button buyBtn;
    readonly AdvertisementContainer adContainer = new();
    /// <summary>
    /// An empty price until Offer runs, so that Refresh has something to ask about.
    /// </summary>
    IPriceData price = new PriceData();

    protected BuyConfirmationWindow()
    {
        Frame("shop_title", width: 820).With(
            Well().Wide(Full).Pad(32).Column(gap: 16).With(icon = Icon("key", 240), descText = Body().Wide(Full)),
            priceView,
            buyBtn = Button(Tone.Green).Size(460, 124).With(buyBtnText),
            adContainer);
        CloseOnTapBeside();
        buyBtn.Clicked = TryBuy;
    }

    protected abstract void TryBuy();

    protected void Offer(string? picture, PriceType priceType, IPriceData cost, string placement)
    {
        // Checked before anything is assigned, so a rejected type leaves the previous offer
        // untouched.
        if (priceType is not (PriceType.Resources or PriceType.Ad)) throw new ArgumentOutOfRangeException(nameof(priceType));
        icon.Art = picture ?? "key";
        price = cost;
        buyBtn.Active = priceView.Active = priceType == PriceType.Resources;
        adContainer.Active = priceType == PriceType.Ad;
        priceView.Setup(cost);
        adContainer.Setup(placement, _ => TryBuy());
    }

    protected override void Awake() => Listen<GameResourceCountChanged>(_ => RefreshSoon());
    /// <summary>
    /// Paired with OnDisable under the same key, this window; without the second call the pause
    /// would outlast it.
    /// </summary>
    protected override void OnEnable() => pauses.Pause(this, true);
    protected override void OnDisable() => pauses.Pause(this, false);
    protected override void Refresh() => buyBtn.Interactable = resources.Has(price);
}

/// <summary>Takes the price and leaves the rest to its caller.</summary>
public sealed class MultiBuyWindow : BuyConfirmationWindow
{
    [Inject] readonly SavesManager saves = null!;

    Data data = null!;

    /// <summary>The texts are shown as they are. `placement` names the advertisement, the same in every language.</summary>
    public sealed record Data(
        string title, string buyBtnText, string descText, PriceType priceType, PriceData priceData, string? icon, Action? successCallBack,
        string placement = nameof(MultiBuyWindow));

    public void SetParameters(Data offer)
    {
        data = offer;
        Caption.Value = offer.title;
        buyBtnText.Value = offer.buyBtnText;
        descText.Value = offer.descText;
        Offer(offer.icon, offer.priceType, offer.priceData, offer.placement);
    }

    protected override void TryBuy()
    {
        // Held to the end of the method, so the callback's changes fall into the same step as the
        // payment.
        using var step = saves.InOneStep();
        // An advertisement spends nothing here. If the spending fails, the window stays open and
        // the callback does not run.
        if (data.priceType == PriceType.Resources && !resources.TrySpend(data.priceData, nameof(MultiBuyWindow))) return;
        Close();
        data.successCallBack?.Invoke();
    }
}
