namespace Meta.Shop;

/// <summary>Between shop and store: it tells the store what there is, passes orders on, and takes what was paid to the shop.</summary>
public sealed class StoreCounter(
    IStoreManager store, ShopModule shop, DefinitionsProvider definitions, Current<UiWindowsManager> windows, Current<MetaSceneStarter> hub,
    EventBroker events, Log log) : IStoreClient
{
    IEnumerable<Product> IStoreClient.Products => definitions.GetAllOf<ByRealShopData>().SelectMany(item => item.GetProducts());
    bool IStoreClient.CanTakeLateDelivery => hub.OrNull != null;

    public bool CanBuy(ByRealShopData item) =>
        store is { IsInitialized: true, InProcess: false } && !store.IsPending(item.Id) && shop.CanSell(item);

    /// <summary>`inAppId`: another of the item's products than its usual one.</summary>
    public Task<bool> Buy(ByRealShopData item, string? inAppId = null)
    {
        if (!CanBuy(item)) return Task.FromResult(false);
        return store.Buy(new(inAppId ?? item.InAppId, item.Id, item.Icon, shop.NoteFor(item)?.Write()), windows.Value);
    }

    void IStoreClient.Deliver(Order order)
    {
        if (definitions.TryGet<ByRealShopData>(order.ItemId) is { } item)
            shop.Process(new Purchase(item) { Note = OrderNote.Read(order.Note, log) });
        else log.Error($"{order.ItemId} was paid for, but the game no longer has it");
    }

    void IStoreClient.Restored(Order order)
    {
        if (definitions.TryGet<ByRealShopData>(order.ItemId) is { } item) events.Publish(new PurchaseRestoredEvent(item));
    }
}
