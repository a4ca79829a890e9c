namespace Meta.Shop;

/// <summary>Connects shop and store: tells the store what is for sale, passes orders on, and has the shop deliver what was paid.</summary>
public sealed class StoreConnector(
    IStoreManager store, ShopModule shop, PaidBackConfig paidBack, GlobalCurrencySettings currencies, LocalMailModule mailbox,
    DefinitionsProvider definitions, Current<UiWindowsManager> windows, Current<MetaSceneStarter> hub, EventBroker events, Log log)
    : IStoreClient
{
    IEnumerable<Product> IStoreClient.Products => definitions.GetAllOf<ByRealShopData>().SelectMany(item => item.GetProducts());
    bool IStoreClient.CanTakeLateDelivery => hub.OrNull != null;

    public bool CanBuy(ByRealShopData item) =>
        store is { IsInitialized: true, InProcess: false } && !WaitsForAnOrder(item) && shop.CanSell(item);

    /// <summary>`inAppId`: another of the item's products than its usual one.</summary>
    public Task<bool> Buy(ByRealShopData item, string? inAppId = null)
    {
        if (!CanBuy(item)) return Task.FromResult(false);
        return store.Buy(new(inAppId ?? item.InAppId, item.Id, item.Icon, shop.NoteFor(item)?.Write()), windows.Value);
    }

    /// <summary>The player has paid: where the goods cannot be given, for whatever reason, a letter brings their worth.</summary>
    void IStoreClient.Deliver(Order order, decimal paid)
    {
        if (TryGive(order)) return;
        int worth = (int)Math.Ceiling(paid * paidBack.CountPerDollar);
        if (worth > 0) mailbox.Post(paidBack.LocalMailItemTemplate, [new ResourceRewardData(currencies.hardCurrency, worth)]);
    }

    void IStoreClient.Restored(Order order)
    {
        if (definitions.TryGet<ByRealShopData>(order.ItemId) is { } item) events.Publish(new PurchaseRestoredEvent(item));
    }

    bool TryGive(Order order)
    {
        if (definitions.TryGet<ByRealShopData>(order.ItemId) is not { } item)
        {
            log.Warn($"{order.ItemId} was paid for, but the game no longer has it");
            return false;
        }
        var purchase = new Purchase(item) { Note = OrderNote.Read(order.Note, log) };
        try { shop.Process(purchase); }
        catch (Exception e)
        {
            log.Error(this, e);
            return false;
        }
        return !purchase.IsInVain;
    }

    bool WaitsForAnOrder(ByRealShopData item)
    {
        foreach (var order in store.OnTheirWay)
        {
            if (order.ItemId == item.Id) return true;
            if (definitions.TryGet<ByRealShopData>(order.ItemId) is { } ordered && shop.MustWaitFor(ordered, item)) return true;
        }
        return false;
    }
}
