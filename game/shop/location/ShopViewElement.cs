/*
 * Runs one shop row: Awake wires the buttons, Refresh derives what is visible from the element's
 * state, and a purchase ends in Buy. A tap on the buy or free button goes through Press, which
 * checks CanBuy and plays a short animation first; a watched advertisement goes straight to Buy.
 * Refresh runs twice a second, and also soon after a resource count changes or the row is marked
 * as seen.
 */
namespace UI.Shop;

/// <summary>A row of the ShopWindow. It shows a button to buy, watch or take, a padlock, or why it is sold out.</summary>
public sealed partial class ShopViewElement
{
    const float PressTime = 0.3f;

    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly ILocalizationManager texts = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly IShopElement data;
    /// <summary>
    /// True from an accepted press until Buy starts, so that a second tap during the animation
    /// can't buy twice.
    /// </summary>
    bool isBeingPressed;

    bool IsLocked => data is ILockable { IsLocked: true };
    /// <summary>
    /// The wallet matters only for a price in resources; advertisement and free rows need just to
    /// be unlocked and not sold out.
    /// </summary>
    bool CanBuy => !IsLocked && !data.IsSoldOut && (data.PriceType != PriceType.Resources || resources.Has(data.Price));

    protected override void Awake()
    {
        base.Awake();
        // An undefined price type would match none of the three buttons in Refresh and leave a row
        // on sale with nothing to press.
        if (!Enum.IsDefined(data.PriceType)) throw new ArgumentOutOfRangeException(null, data.PriceType, null);
        RefreshEvery = 0.5f;
        Clicked = MarkSeen;
        buyButton.Clicked = freeButton.Clicked = Press;
        buyButton.Setup(data.Price);
        adContainer.Setup("gameResourcesShop", _ => Buy());       // without Press, because the advertisement was watched already
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    /// <summary>
    /// Sold out wins over locked: a row that is both shows the sold-out text and no padlock.
    /// </summary>
    protected override void Refresh()
    {
        bool isSoldOut = data.IsSoldOut, isOnSale = !isSoldOut && !IsLocked;
        nameTxt.Value = data.GetTitle(texts);
        descText.Value = data.GetDescription(texts);
        extraInfoText.Value = data.ExtraInfo ?? "";
        extraInfoText.Active = extraInfoText.Value != "";
        soldOut.Say(data.SoldOutKey);
        Grey = soldOut.Active = isSoldOut;
        icon.Grey = padlock.Active = !isSoldOut && IsLocked;
        buyButton.Active = isOnSale && data.PriceType == PriceType.Resources;
        adContainer.Active = isOnSale && data.PriceType == PriceType.Ad;
        freeButton.Active = isOnSale && data.PriceType == PriceType.Free;
        // When the player can't pay, the button turns grey but stays active, so a tap still
        // reaches Press and gets the shake.
        buyButton.Style = Skin.Button(CanBuy ? Tone.Green : Tone.Grey);
        newFrame.Active = !isSoldOut && data is ILockable { IsSeen: false };
        poi.Mark = data.IsRestocked ? "!" : null;
    }

    void Press()
    {
        if (isBeingPressed) return;
        MarkSeen();
        if (!CanBuy)
        {
            buyButton.Shake();
            return;
        }
        isBeingPressed = true;
        sounds.Play("CardTake_Snd");
        this.Punch(0.1f, PressTime).Then(Buy);
    }

    void Buy()
    {
        // Cleared before TryBuy, so the row can be pressed again even if the purchase is refused.
        isBeingPressed = false;
        MarkSeen();
        using var step = saves.InOneStep();
        // CanBuy was checked before the animation and the state may have changed since, so a
        // refusal ends here, with nothing saved or tracked.
        if (!data.TryBuy()) return;
        saves.Save(sendToServer: true);
        if (data is IAnalyticsTrackable tracked) analytics.TrackEvent(tracked.AnalyticsEventName, tracked.EventParams);
    }

    void MarkSeen()
    {
        if (data is ILockable lockable) lockable.IsSeen = true;
        RefreshSoon();
    }
}
