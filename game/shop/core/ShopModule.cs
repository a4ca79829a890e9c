namespace Meta.Shop;

/// <summary>
/// Sells every IShopData: a purchase is paid, passed to the item's handlers, given and counted, all saved in one step.
/// </summary>
public sealed partial class ShopModule(
    ShopModuleState state, GameResourcesModule resources, RewardsApplier applier, RewardSaveModule rolls, LocksResolver locks,
    Lazy<IReadOnlyList<IPurchaseHandler>> handlers, DefinitionsProvider definitions,
    ITimeProvider time, SavesManager saves, EventBroker events, Log log)
    : MetaModuleBase<ShopModuleState>(state), IDailyResettable, IWeeklyResettable
{
    readonly Dictionary<IShopData, IPurchaseHandler[]> handlersByItem = [];

    public bool AnyRealPurchase => State.anyRealPurchase;

    /// <summary>Not set if nothing was bought yet.</summary>
    public TimeMark LastPurchaseDate
    {
        get
        {
            TimeMark last = default;
            foreach (var date in State.lastPurchaseTime.Values) last = date.Time > last.Time ? date : last;
            return last;
        }
    }

    public int PurchaseCount(IShopData item) => State.purchasesCount.GetValueOrDefault(item.Id);
    public int AdWatchCount(IShopData item) => State.adWatchedCount.GetValueOrDefault(item.Id);
    public int AdRemainedCount(ByAdShopData item) => State.adRemainedCount.GetValueOrDefault(item.Id, item.maxCountPerPeriod);
    public bool HasAdsLeft(ByAdShopData item) => item.maxCountPerPeriod <= 0 || AdRemainedCount(item) > 0;
    public bool HasFirstPurchaseBonus(IShopData item) => item.HasFirstPurchaseReward && PurchaseCount(item) == 0;

    /// <summary>The player has bought it as often as it can be bought.</summary>
    public bool IsBoughtOut(IShopData item) => PurchaseCount(item) >= item.MaxPurchases;

    /// <summary>True if it is not sold out, gives something, and no handler refuses. Whether the player can pay is not checked.</summary>
    public bool CanSell(IShopData item)
    {
        if (IsBoughtOut(item) || !GivesAnything(item)) return false;
        foreach (var handler in HandlersOf(item))
            if (!handler.CanSell(item)) return false;
        return true;
    }

    /// <summary>What the item's handler wants to keep until the store delivers.</summary>
    public OrderNote? NoteFor(IShopData item) =>
        HandlersOf(item).Select(handler => handler.Note(item)).FirstOrDefault(note => note != null);

    public bool Process(IShopData data, RewardSource source = RewardSource.MetaShop) => Process(new Purchase(data, source));

    /// <summary>False: nothing was taken. An item of the store counts as paid, and is never refused.</summary>
    public bool Process(Purchase purchase)
    {
        var item = purchase.Item;
        using var step = saves.InOneStep();
        if (!TryPay(purchase)) return false;
        State.SetChanged();
        foreach (var handler in HandlersOf(item)) RunHandler(handler, purchase);
        if (purchase.GrantsOwnRewards) Collect(purchase);
        Claim(purchase);
        State.lastPurchaseTime[item.Id] = time.GetTime();
        // A purchase that is paid back must not use up the item's first purchase.
        if (!purchase.IsInVain) State.purchasesCount[item.Id] = PurchaseCount(item) + 1;
        events.Publish(new ItemPurchasedEvent(item, purchase.Count));
        if (GoodsOf(item) is var goods && goods != item)
        {
            var goodsPurchase = new Purchase(goods, purchase.Source);
            Process(goodsPurchase);
            purchase.IsInVain |= goodsPurchase.IsInVain;
        }
        return true;
    }

    /// <summary>True if `ordered`, which is still on its way, and `item` could make each other worthless.</summary>
    public bool MustWaitFor(IShopData ordered, IShopData item)
    {
        foreach (var handler in HandlersOf(GoodsOf(item)))
            if (handler.SellsOneAtATime && handler.Handles(GoodsOf(ordered))) return true;
        return false;
    }

    void IDailyResettable.Reset() => RefillAds(IByAd.ResetMode.Day);
    void IWeeklyResettable.Reset() => RefillAds(IByAd.ResetMode.Week);

    void RefillAds(IByAd.ResetMode period)
    {
        foreach (var item in definitions.GetAllOf<ByAdShopData>())
        {
            if (item.PeriodType != period) continue;
            if (IsUsedUp(item) && !IsBoughtOut(item)) rolls.RemoveAllRewards(item);      // until now, its card showed what was bought
            State.adRemainedCount[item.Id] = item.maxCountPerPeriod;
        }
        State.SetChanged();
    }

    /// <summary>The price is gone by now: a handler that fails must not cost the player the rest.</summary>
    void RunHandler(IPurchaseHandler handler, Purchase purchase)
    {
        try { handler.Handle(purchase); }
        catch (Exception e)
        {
            log.Error(handler, e);
            purchase.IsInVain = true;
        }
    }

    IShopData GoodsOf(IShopData item)
    {
        foreach (var handler in HandlersOf(item))
            if (handler.IncludedItem(item) is { } goods) return goods;
        return item;
    }

    IPurchaseHandler[] HandlersOf(IShopData item) => handlersByItem.GetValueOrDefault(item) ?? FindHandlers(item);

    IPurchaseHandler[] FindHandlers(IShopData item) =>
        handlersByItem[item] = [.. handlers.Value.Where(handler => handler.Handles(item))];
}
