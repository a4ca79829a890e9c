/*
 * Settles how an item is paid. TryPay chooses by the item's type: an advertisement or a price in
 * its place, an in-game price, or the real store, for which nothing is spent here and only the
 * payer flag is set. Both spending paths ask AlternativePriceOf, so they take the price that a
 * button shows.
 */
namespace Meta.Shop;

partial class ShopModule
{
    /// <summary>The alternative price that `count` of the item would be paid with now, if any: what a button must show.</summary>
    public PriceData.PriceElement? AlternativePriceOf(IShopData item, int count = 1)
    {
        if (item is not IWithAlternativePrice prices) return null;
        if (CanPay(prices.AlternativePrice, count)) return prices.AlternativePrice;
        // While advertisements are left they come before the low-priority price.
        if (item is ByAdShopData byAd && HasAdsLeft(byAd)) return null;
        return CanPay(prices.LowPriorityAlternativePrice, count) ? prices.LowPriorityAlternativePrice : null;
    }

    /// <summary>
    /// A price of zero counts as no alternative, not as a free one.
    /// </summary>
    bool CanPay(PriceData.PriceElement? price, int times) => price is { count: > 0 } && resources.Count(price.res) >= price.count * times;

    bool TryPay(Purchase purchase)
    {
        switch (purchase.Item)
        {
            case ByAdShopData byAd:
                // A watched advertisement counts even if the sale has ended meanwhile.
                return (purchase.AdWatched || IsOnSale(byAd)) && TryPayByAd(byAd, purchase);
            case IByInGame inGame:
                return IsOnSale(purchase.Item) && TryPayInGame(inGame, purchase);
            case IByReal:
                State.anyRealPurchase = true;
                return true;
            default:
                throw new ArgumentOutOfRangeException("data", $"{purchase.Item.Id} does not say how it is paid");
        }
    }

    bool IsOnSale(IShopData item)
    {
        if (!GivesAnything(item)) WarnOfNoRewards(item);
        return CanSell(item);
    }

    bool TryPayByAd(ByAdShopData item, Purchase purchase)
    {
        var price = purchase.AdWatched ? null : AlternativePriceOf(item);
        bool paid = purchase.AdWatched ? HasAdsLeft(item) : price != null && resources.TrySpend(price, purchase.SpendSource);
        if (!paid) return false;
        // Paying with the first alternative price leaves the period's advertisements untouched,
        // but adWatchedCount rises either way.
        if (price != null && price == item.alternativePrice) events.Publish(new OpenShopItemByKeyEvent());
        else if (item.maxCountPerPeriod > 0) State.adRemainedCount[item.Id] = AdRemainedCount(item) - 1;
        State.adWatchedCount[item.Id] = AdWatchCount(item) + 1;
        return true;
    }

    bool TryPayInGame(IByInGame item, Purchase purchase)
    {
        // Zero packs would make the total zero, which passes as free below.
        if (purchase.Count < 1) return false;
        var alternative = AlternativePriceOf(purchase.Item, purchase.Count);
        // An alternative price wins over the purchase's own, and that over the item's: 50 each for
        // 3 packs takes 150. A total of zero spends nothing and succeeds.
        var price = (alternative ?? purchase.Price ?? item.Price) * purchase.Count;
        if (price.count > 0 && !resources.TrySpend(price, purchase.SpendSource)) return false;
        if (alternative != null) events.Publish(new OpenShopItemByKeyEvent());
        return true;
    }
}
