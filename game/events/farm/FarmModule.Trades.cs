/*
 * Offers and sells the trades of the trader at a place: a first one, free or for a price, and two
 * more that are kept by id with a bought mark. A claim checks, pays, sets the mark, grants the
 * reward and then announces the change through `TradersChanged`. Claims need a running visit. Once
 * all the marks are set, `UpdateTraders` ends the visit early.
 */
namespace Meta.Farm;

// What a trader offers while he is there.
partial class FarmModule
{
    /// <summary>A trader is there whose first trade the player has not taken yet.</summary>
    public bool ShouldShowTraderPoi
    {
        get
        {
            for (int i = 0; i < State.places.Count; i++)
                if (TryGetTraderTimeLeft(i, out _) && !WasFirstTradeBought(i)) return true;
            return false;
        }
    }

    public Trade? GetTradeInfo(string tradeId) => definitions.TryGet<Trade>(tradeId);

    /// <summary>The second and the third trade of the trader at this place.</summary>
    public List<Trade> GetTrades(int placeIndex) =>
        HasPlace(placeIndex) ? [.. State.places[placeIndex].tradeIds.Keys.Select(GetTradeInfo).OfType<Trade>()] : [];

    public bool WasFirstTradeBought(int placeIndex) => HasPlace(placeIndex) && State.places[placeIndex].wasFirstTradeBought;

    /// <summary>
    /// The visit check must come first: it is true only where `TraderAt` finds a trader, and the
    /// price check relies on that. A trader without a charged price gives this trade for nothing.
    /// </summary>
    public bool CanClaimFirstTrade(int placeIndex) =>
        TryGetTraderTimeLeft(placeIndex, out _) && !WasFirstTradeBought(placeIndex)
        && (TraderAt(placeIndex)!.ChargedPrice is not { } price || Services.Resources.Has(price));

    public bool TryClaimFirstTrade(int placeIndex)
    {
        if (!CanClaimFirstTrade(placeIndex) || TraderAt(placeIndex) is not { } trader) return false;
        using var step = Services.Saves.InOneStep();
        if (trader.ChargedPrice is { } price && !Services.Resources.TrySpend(price, Source.ToString())) return false;
        // Set only after the payment went through, so a refused one leaves the trade open.
        State.places[placeIndex].wasFirstTradeBought = true;
        Services.Applier.Grant(Services.Rolls.GetReward(trader, trader.FirstTrade, Source), Source);
        TradersChanged();
        return true;
    }

    public bool WasTradeBought(int placeIndex, string tradeId) =>
        HasPlace(placeIndex) && State.places[placeIndex].tradeIds.GetValueOrDefault(tradeId);

    /// <summary>
    /// A place that does not exist has no time left, so the list is not indexed for it.
    /// </summary>
    public bool CanClaimTrade(int placeIndex, string tradeId) =>
        TryGetTraderTimeLeft(placeIndex, out _) && State.places[placeIndex].tradeIds.TryGetValue(tradeId, out bool bought) && !bought
        && GetTradeInfo(tradeId) is { } trade && Services.Resources.Has(trade);

    public bool TryClaimTrade(int placeIndex, string tradeId)
    {
        if (!CanClaimTrade(placeIndex, tradeId) || GetTradeInfo(tradeId) is not { } trade) return false;
        using var step = Services.Saves.InOneStep();
        if (!Services.Resources.TrySpend(trade, Source.ToString())) return false;
        State.places[placeIndex].tradeIds[tradeId] = true;
        Services.Applier.Grant(Services.Rolls.GetReward(trade, trade.Product, Source), Source);
        TradersChanged();
        return true;
    }

    /// <summary>
    /// The first check is false for a missing place and so guards the index. With the first trade
    /// bought and marks of true and false, the result is still false.
    /// </summary>
    public bool WasAllTradesBought(int placeIndex) =>
        WasFirstTradeBought(placeIndex) && !State.places[placeIndex].tradeIds.ContainsValue(false);
}
