namespace Meta.Shop;

/// <summary>A row of the shop's table of who owns which item.</summary>
public interface IPurchaseHandler
{
    bool Handles(IShopData item);
    bool CanSell(IShopData item);
    OrderNote? Note(IShopData item);
    ByRealShopData? StandsFor(IShopData item);
    bool SellsOneAtATime { get; }
    void Handle(Purchase purchase);
}

/// <summary>
/// A feature that is told when an item of its class, or of one below, was paid. Being a service of the account is all it takes.
/// </summary>
public interface IPurchaseHandler<in T> : IPurchaseHandler where T : IShopData
{
    /// <summary>Asked before anything is paid, and a few times a second by the item's button.</summary>
    bool CanSell(T item) => true;

    /// <summary>
    /// For what may change while the store takes its time: it is kept with the transaction and comes back as the purchase's Note.
    /// </summary>
    OrderNote? Note(T item) => null;

    /// <summary>The goods that the item sells on other terms than their own: they are then bought as well, for nothing.</summary>
    ByRealShopData? StandsFor(T item) => null;

    /// <summary>Its items are had once, and one can hold another: while one is on its way, the store sells none of the others.</summary>
    bool IPurchaseHandler.SellsOneAtATime => false;

    /// <summary>
    /// It is paid, so it must be honoured, or else marked as `IsInVain`; the item's own rewards follow, in the same step on the disk.
    /// </summary>
    void Handle(T item, Purchase purchase);

    bool IPurchaseHandler.Handles(IShopData item) => item is T;
    bool IPurchaseHandler.CanSell(IShopData item) => CanSell((T)item);
    OrderNote? IPurchaseHandler.Note(IShopData item) => Note((T)item);
    ByRealShopData? IPurchaseHandler.StandsFor(IShopData item) => StandsFor((T)item);
    void IPurchaseHandler.Handle(Purchase purchase) => Handle((T)purchase.Item, purchase);
}
