/*
 * Keeps a saved shelf with one discounted item for each configured slot. RefreshSlots rolls it
 * when the saved roll is unusable at start, and from Tick once the refresh time has passed. TryBuy
 * sends a slot's item through the shop, which calls back into Handle to mark it as bought. The
 * slot index travels between the two in a field, because the shop passes on the item and not the
 * slot.
 */
namespace Meta.MonthlyCardSystem;

public readonly record struct VipShopRefreshedEvent;

public sealed class VIPShopState : StateBase
{
    /// <summary>By slot.</summary>
    public List<VIPShopData> vipShopDataList { get; set; } = [];
    public TimeMark lastRefreshDateTime { get; set; }

    public sealed record VIPShopData(string shopDataId, bool wasBought, int randomSale);
}

/// <summary>The club's shelf: each slot holds one thing at a discount, to be bought once before the next roll.</summary>
public sealed class VIPShopModule(
    VIPShopState state, VIPShopConfig config, DefinitionsProvider definitions, ShopModule shop, RewardSaveModule rolls, LocksResolver locks,
    ITimeProvider time, RandomStreams streams, EventBroker events)
    : MetaModuleBase<VIPShopState>(state), IPurchaseHandler<VIPByInGameShopData>, IStart, ITick
{
    const int SaleStep = 5;

    readonly Random random = streams["VIPShop"];

    /// <summary>The slot that is being bought; set only within TryBuy.</summary>
    int? vipShopSlotIndex;

    public int SlotCount => config.VIPByInGameShopSlots.Count;
    public TimeSpan TimeLeft => State.lastRefreshDateTime.Left(config.RefreshTime, time);

    public (VIPByInGameShopData? Item, int Sale, bool WasBought) GetVIPShopData(int slot)
    {
        // A slot outside the config or beyond a shorter saved list gives the default, whose null
        // item the callers treat as an empty slot.
        if (slot < 0 || slot >= Math.Min(SlotCount, State.vipShopDataList.Count)) return default;
        var (id, wasBought, sale) = State.vipShopDataList[slot];
        return (definitions.TryGet<VIPByInGameShopData>(id), sale, wasBought);
    }

    /// <summary>
    /// A price of 200 at multiplier 1 and a sale of 25 gives 150; an empty slot gives 0.
    /// </summary>
    public int GetPriceCount(int slot) =>
        GetVIPShopData(slot) is ({ } item, var sale, _)
            ? Discounted(item.price.count, config.GetPriceMultiplier(locks, item.price.res), sale) : 0;

    /// <summary>Calculated in single precision and rounded down, as prices have always been: 100 less 85 percent is 14.</summary>
    public static int Discounted(uint price, float multiplier, int sale) => (int)((sale / -100f + 1) * (multiplier * price));

    public bool TryBuy(int slot)
    {
        // Refuses an empty slot and one that is already bought.
        if (GetVIPShopData(slot) is not ({ } item, _, false)) return false;
        vipShopSlotIndex = slot;
        try
        {
            return shop.Process(
                new Purchase(item) { Price = new(item.price.res, (uint)GetPriceCount(slot)), SpendSource = nameof(RewardSource.VIPCard) });
        }
        finally { vipShopSlotIndex = null; }
    }

    public void RefreshSlots()
    {
        // Rewards rolled for the former shelf are dropped, so that they do not carry over to the
        // new one.
        foreach (var item in definitions.GetAllOf<VIPByInGameShopData>()) rolls.RemoveAllRewards(item);
        State.lastRefreshDateTime = time.GetTime();
        State.vipShopDataList = [.. config.VIPByInGameShopSlots.Select(Roll)];
        State.SetChanged();
        events.Publish(new VipShopRefreshedEvent());
    }

    /// <summary>
    /// These items can be sold through TryBuy alone, since Handle needs the slot index that it
    /// sets.
    /// </summary>
    bool IPurchaseHandler<VIPByInGameShopData>.CanSell(VIPByInGameShopData item) => vipShopSlotIndex != null;

    void IPurchaseHandler<VIPByInGameShopData>.Handle(VIPByInGameShopData item, Purchase purchase)
    {
        purchase.KeepsRolls = true;
        int slot = vipShopSlotIndex!.Value;
        State.vipShopDataList[slot] = State.vipShopDataList[slot] with { wasBought = true };
        State.SetChanged();
    }

    /// <summary>Rolls again if the saved roll lacks a slot, or holds an item that the game no longer has.</summary>
    void IStart.Start()
    {
        if (Enumerable.Range(0, SlotCount).Any(slot => GetVIPShopData(slot).Item == null)) RefreshSlots();
    }

    void ITick.Tick(float dt)
    {
        // RefreshSlots sets the mark to now, which makes TimeLeft positive again and stops a roll
        // on each tick.
        if (TimeLeft <= TimeSpan.Zero) RefreshSlots();
    }

    VIPShopState.VIPShopData Roll(VIPByInGameShopSlot slot)
    {
        var item = slot.VIPRandomShopDataList.RandomElementByWeight(random)!;
        // Integer division rounds the drawn percent down to a step of 5: a draw of 37 becomes 35.
        // The upper bound is not drawn, unless both bounds are equal, when that value is used.
        return new(item.Id, false, random.Next(item.MinSaleInclusive, item.MaxSaleExclusive) / SaleStep * SaleStep);
    }
}
