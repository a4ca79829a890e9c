using IronwakeServerShared.Services;

namespace Roulettes;

/// <summary>Tickets for the Golden Goose can be used nowhere else, so once it has gone, a letter pays back the bought ones.</summary>
public sealed class GooseTicketRefund(
    STierRoulette roulette, DefinitionsProvider definitions, BundleOffersModule bundles, ShopModule shop, GameResourcesModule resources,
    PaidBackConfig paidBack, GlobalCurrencySettings currencies, ITimeProvider time) : IUnclaimedRewardsToMailModule
{
    public bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems)
    {
        mailItems = [];
        if (!definitions.GetAllOf<STierRouletteBundleOffer>().All(bundles.IsShown)) return false;
        var ticket = roulette.openPrice!.res;
        decimal paid = TicketPricesPaid().OrderDescending().Take(resources.Count(ticket)).Sum();
        resources.TakeAllSilently(ticket);
        int worth = (int)Math.Ceiling(paid * paidBack.CountPerDollar);
        return worth > 0 && paidBack.LocalMailItemTemplate.TryWrite(
            [new ResourceRewardData(currencies.hardCurrency, worth)], time.GetTime(), out mailItems);
    }

    /// <summary>What was paid for each ticket ever bought. Free and cheaper ones were used first, so the dearest are left.</summary>
    IEnumerable<decimal> TicketPricesPaid() =>
        from goods in roulette.STierRouletteTicketPrices.Select(tier => tier.ByRealShopData).Distinct()
        let tickets = goods.reward?.resCount ?? 1
        from price in Enumerable.Repeat(goods.priceTag / tickets, shop.PurchaseCount(goods) * tickets)
        select price;
}
