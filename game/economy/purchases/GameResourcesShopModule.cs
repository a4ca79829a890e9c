/*
 * Sells packs from a stock that is worked out on demand, with no tick: the state holds the time of
 * the last purchase and what was left just after it. TryBuy checks the stock, takes the payment
 * and calls Buy, which stores a new pair.
 */
namespace Meta.GameResources;

public sealed class GameResourcesShopState : StateBase
{
    /// <summary>
    /// By item id. A pack without an entry has its full stock.
    /// </summary>
    public Dictionary<string, ItemData> Data { get; set; } = [];

    public sealed record ItemData(TimeMark lastPurchaseTime, int availableToBuy);
}

/// <summary>Sells packs while they last. Each purchase begins the wait for the next one anew.</summary>
public sealed class GameResourcesShopModule(
    GameResourcesShopState state, GameResourcesModule resources, ITimeProvider time, SavesManager saves)
    : MetaModuleBase<GameResourcesShopState>(state)
{
    /// <summary>
    /// With 2 left after a purchase, a limit of 5 and an hour per pack, two and a half hours give
    /// 4.5, cut to 4. The limit applies before the cast, so a long absence cannot overflow it.
    /// </summary>
    public int AvailableToBuy(GameResourceShopItem item) => State.Data.TryGetValue(item.Id, out var stock)
        ? (int)Math.Min(item.maxPurchasesCount, stock.availableToBuy +
            stock.lastPurchaseTime.Since(time) / (TimeSpan)item.timeToRestoreOnePurchaseSeconds)
        : item.maxPurchasesCount;

    /// <summary>
    /// Zero as soon as one pack is there, even if the stock is not full.
    /// </summary>
    public TimeSpan GetTimeToNextAvailable(GameResourceShopItem item) =>
        AvailableToBuy(item) <= 0 && State.Data.TryGetValue(item.Id, out var stock)
            ? stock.lastPurchaseTime.Left(item.timeToRestoreOnePurchaseSeconds, time) : TimeSpan.Zero;

    /// <summary>`grant` false: the caller gives the pack himself.</summary>
    public bool TryBuy(GameResourceShopItem item, bool grant = true)
    {
        if (!Enum.IsDefined(item.priceType)) throw new ArgumentOutOfRangeException(nameof(item), item.priceType, null);
        using var step = saves.InOneStep();
        // Stock comes first, so a sold-out pack costs nothing. Other price types take no payment
        // here.
        if (AvailableToBuy(item) <= 0 || item.priceType == PriceType.Resources && !resources.TrySpend(item.Price, "OldShopWindow"))
            return false;
        Buy(item, grant);
        return true;
    }

    /// <summary>Takes one pack off the shelf. It is paid for already.</summary>
    public void Buy(GameResourceShopItem item, bool grant = true)
    {
        // The stock is worked out from the old entry before it is replaced. The time that had
        // passed towards the next pack is dropped.
        State.Data[item.Id] = new(time.GetTime(), AvailableToBuy(item) - 1);
        State.SetChanged();
        if (grant) resources.Add(item.resourceData);
    }
}
