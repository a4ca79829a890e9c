/*
 * Shows a special offer as a step of the game's start. The manager decides whether a window may
 * open, takes the first available offer and hands it to the window, then waits until the window
 * and a rewards window after it are gone. The window fills itself in OnShow from the offer given
 * through SetParameters, and reports the showing to the module, which is what makes the manager's
 * CanShow false from then on. A purchase comes back as an event that closes the window.
 */
namespace UI.SpecialOffers;

/// <summary>One special offer at most for each start of the game.</summary>
public sealed class SpecialOffersDisplayManager(SpecialOffersModule module, UiWindowsManager windows, IStoreManager store) : IStartWindow
{
    public WindowType Type => WindowType.SpecialOffersWindow;
    public PopUpRank Rank => PopUpRank.Sale;
    public bool IsOncePerDay => true;

    /// <summary>
    /// The availability check comes last because it walks the offers and may write to the log; the
    /// two tests before it are cheap.
    /// </summary>
    public bool CanShow => module.OffersShownInSession.Count == 0 && store.IsInitialized && module.IsHasAvailableOffers;

    public async Task Show()
    {
        // This keeps the index [0] below from meeting an empty list if things changed since the
        // caller looked at CanShow.
        if (!CanShow) return;
        var offer = module.GetAvailableOffers()[0];
        await windows.Show<DefaultSpecialOfferWindow>(offer, window => window.SetParameters(offer)).DisplayTask;
        // The task stays unfinished while the rewards of a purchase are on screen, so whoever
        // awaits it does not go on over them.
        await windows.WaitWhileIsActive<RewardsWindow>();
    }
}

/// <summary>The window of a special offer. An offer can name a derived class to be shown in another way.</summary>
public class DefaultSpecialOfferWindow : PanelWindow
{
    [Inject] readonly SpecialOffersModule module = null!;
    [Inject] readonly GlobalSpecialOffersConfig config = null!;
    [Inject] readonly IStoreManager store = null!;
    readonly Rows<OfferRewardVisual, OfferRewardVisualView> rewards = new();
    readonly ByRealShopElement purchaseButton = new(Tone.Gold);
    readonly Picture picture = Icon("gift", 330);
    readonly Text discountText = Title(), oldPrice = Heading().Colored(Skin.Pale);
    readonly Element discountRoot, oldPriceRoot;
    DefaultSpecialOffer offer = null!;
    double showTimestamp;

    public DefaultSpecialOfferWindow() => Frame("hub_offer", width: 940).With(
        new OfferStage(400, OfferColor.Red).Holding(
            picture,
            discountRoot = Stack().At(TopRight, 24, 16).Turned(-12).With(Icon("offer_burst", 210), discountText.Wide(160))),
        Well().Wide(Full).Pad(28).With(rewards.Row(gap: 28)),
        oldPriceRoot = Stack().With(oldPrice, new Box(new(Skin.Lack, Skin.Lack, 0, 0, 3)).Size(Full, 7).Turned(6)),
        purchaseButton.Size(560, 140));

    /// <summary>
    /// Must run before OnShow, which reads the offer at once; until then the field is null.
    /// </summary>
    public void SetParameters(DefaultSpecialOffer offer) => this.offer = offer;

    /// <summary>
    /// Any received offer closes the window, since the event's offer is not compared with the one
    /// shown.
    /// </summary>
    protected override void Awake() => Listen<OnOfferRecived>(_ => Close());

    protected override void OnShow()
    {
        showTimestamp = Loop.RealTime;
        module.ProcessOfferShown(offer);
        purchaseButton.Setup(offer);
        picture.Art = offer.Icon;
        SetVisual(offer.Visual);
        // Both bounds are strict: 0 has nothing to show, and 100 would make ShowDiscount divide by
        // zero.
        discountRoot.Active = oldPriceRoot.Active = offer.Discount is > 0 and < 100;
        if (discountRoot.Active) ShowDiscount();
    }

    /// <summary>
    /// The close button works only when no purchase is in process and MinShowSeconds have passed
    /// since OnShow, 3 by default.
    /// </summary>
    protected override void Update(float dt) =>
        CloseButton!.Interactable = !store.InProcess && Loop.RealTime - showTimestamp >= config.MinShowSeconds;

    protected virtual void SetVisual(SpecialOfferVisual visual)
    {
        Caption.Write(visual.HeaderText, visual.IsHeaderTextLocalized);
        rewards.Show(visual.Rewards);
        this.PopInTurn(rewards.Cells);
    }

    void ShowDiscount()
    {
        // The store's price is the reduced one, so the old price is worked back from it: 6.00 at
        // 40 % gives 6.00 / 0.6 = 10.00.
        decimal before = store.GetPrice(offer.InAppId) / (decimal)(1 - offer.Discount / 100);
        // The cast cuts the fraction off, so 33.9 is shown as -33%.
        discountText.Value = $"-{(int)offer.Discount}%";
        oldPrice.Value = store.Write(before);
    }
}
