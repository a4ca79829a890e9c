/*
 * Shows one of three things: the advertisement button, a price button, or a countdown to the next
 * reset. Refresh chooses among them several times a second from what the shop module says. Both
 * ways of buying run through the base class's Attempt, which blocks a second purchase while one is
 * under way.
 */
namespace UI.Shop;

/// <summary>Buys for an advertisement, or for a price if the player has the ticket or this period's advertisements are used up.</summary>
public sealed class ByAdShopElement : BaseMetaShopElement<ByAdShopData>
{
    [Inject] readonly ResettableModule resets = null!;

    readonly AdvertisementContainer adContainer = new() { WithAdsButtonOff = true };
    readonly ShopPriceButton purchaseBtn = new();
    readonly CountdownView refillTimer = new();
    (ByAdShopData? Item, int Left) shown;

    public ByAdShopElement()
    {
        this.With(adContainer.Fill().Hidden(), purchaseBtn.Hidden(), refillTimer.Hidden());
        purchaseBtn.Clicked = Purchase;
        refillTimer.TimeLeft = () =>
            Data!.PeriodType == IByAd.ResetMode.Week ? resets.GetTimeUntilWeekReset() : resets.GetTimeUntilDayReset();
    }

    /// <summary>
    /// The timer's state dates from the last Refresh, so this is only as recent as that.
    /// </summary>
    public override bool IsSoldOut => base.IsSoldOut || refillTimer.Active;

    protected override void Refresh(ByAdShopData data)
    {
        var payablePrice = shop.AlternativePriceOf(data);
        // The low-priority price appears only once the advertisements are used up, even if the
        // player cannot pay it. With none left and no such price, only the timer remains.
        var price = payablePrice ?? (shop.HasAdsLeft(data) ? null : data.lowPriorityAlternativePrice);
        adContainer.Active = price == null && shop.HasAdsLeft(data);
        purchaseBtn.Active = price != null;
        refillTimer.Active = !adContainer.Active && !purchaseBtn.Active;
        purchaseBtn.Interactable = !base.IsSoldOut;
        // Equal values mean that the button is in the wrong state, so it is set only when that has
        // to change.
        if (adContainer.IsInteractable == base.IsSoldOut) adContainer.SetInteractable(!base.IsSoldOut);
        if (price != null) purchaseBtn.Show(price, isAlternative: price == data.alternativePrice);
        // Binds again only for another item or another count; the first refresh always does, as
        // nothing was shown yet.
        if (shown != (data, shop.AdRemainedCount(data))) Bind(data);
    }

    protected override Task<bool> TryPurchase()
    {
        if (shop.Process(Data!, RewardSource)) return Task.FromResult(true);
        // The purchase failed at the low-priority price, so the button shows the refusal.
        if (Data!.lowPriorityAlternativePrice is { } price && !shop.HasAdsLeft(Data)) purchaseBtn.Refuse(price);
        return Task.FromResult(false);
    }

    void Bind(ByAdShopData data)
    {
        shown = (data, shop.AdRemainedCount(data));
        // The callback keeps the item it was bound with, and marks the purchase as paid by a
        // watched advertisement.
        adContainer.Setup(
            data.Id, _ => Attempt(data, () => Task.FromResult(shop.Process(new Purchase(data, RewardSource) { AdWatched = true }))));
        // A limit of 0 or less means none, so there is no counter. With 2 of 3 left it reads
        // "2/3".
        if (data.maxCountPerPeriod > 0) adContainer.SetCounter($"{Math.Max(0, shown.Left)}/{data.maxCountPerPeriod}");
    }
}
