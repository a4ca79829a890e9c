namespace Meta.Shop;

/// <summary>
/// Every purchase of the game ends here: it is paid, handed to whoever owns its class, given and counted, all in one step on the disk.
/// </summary>
public sealed partial class ShopModule(
    ShopModuleState state, GameResourcesModule resources, RewardsApplier applier, RewardSaveModule rolls, LocksResolver locks,
    Lazy<IReadOnlyList<IPurchaseHandler>> handlers, DefinitionsProvider definitions,
    ITimeProvider time, SavesManager saves, EventBroker events, Log log)
    : MetaModuleBase<ShopModuleState>(state), IDailyResettable, IWeeklyResettable
{
    readonly Dictionary<IShopData, IPurchaseHandler[]> handlersByItem = [];

    public bool AnyRealPurchase => State.anyRealPurchase;

    /// <summary>The least of all dates when nothing was bought yet.</summary>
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

    /// <summary>He has had it as often as it can be had.</summary>
    public bool IsBoughtOut(IShopData item) => PurchaseCount(item) >= item.MaxPurchases;

    /// <summary>It is not sold out, and gives something. Whether the player can pay is not asked.</summary>
    public bool CanSell(IShopData item)
    {
        if (IsBoughtOut(item) || !GivesAnything(item)) return false;
        foreach (var handler in HandlersOf(item))
            if (!handler.CanSell(item)) return false;
        return true;
    }

    /// <summary>What the item's owner wants kept until the store delivers.</summary>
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
        foreach (var handler in HandlersOf(item)) Tell(handler, purchase);
        if (purchase.GrantsOwnRewards) Collect(purchase);
        Claim(purchase);
        State.lastPurchaseTime[item.Id] = time.GetTime();
        if (!purchase.IsInVain) State.purchasesCount[item.Id] = PurchaseCount(item) + 1;       // or its first purchase would be lost
        events.Publish(new ItemPurchasedEvent(item, purchase.Count));
        if (GoodsOf(item) is var goods && goods != item)
        {
            var ofGoods = new Purchase(goods, purchase.Source);
            Process(ofGoods);
            purchase.IsInVain |= ofGoods.IsInVain;
        }
        return true;
    }

    /// <summary>The order is on its way, and its goods could make the item worthless, or the item them.</summary>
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
            if (IsUsedUp(item) && !IsBoughtOut(item)) rolls.RemoveAllRewards(item);      // its card went on showing what was bought
            State.adRemainedCount[item.Id] = item.maxCountPerPeriod;
        }
        State.SetChanged();
    }

    /// <summary>The price is gone by now: a handler that fails must not cost the player the rest.</summary>
    void Tell(IPurchaseHandler handler, Purchase purchase)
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
            if (handler.StandsFor(item) is { } goods) return goods;
        return item;
    }

    IPurchaseHandler[] HandlersOf(IShopData item) => handlersByItem.GetValueOrDefault(item) ?? FindHandlers(item);

    IPurchaseHandler[] FindHandlers(IShopData item) =>
        handlersByItem[item] = [.. handlers.Value.Where(handler => handler.Handles(item))];
}
