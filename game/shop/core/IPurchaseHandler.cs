namespace Meta.Shop;

/// <summary>What ShopModule calls, whatever the class of the items. Features implement the generic interface below.</summary>
public interface IPurchaseHandler
{
    bool Handles(IShopData item);
    bool CanSell(IShopData item);
    OrderNote? Note(IShopData item);
    ByRealShopData? IncludedItem(IShopData item);
    bool SellsOneAtATime { get; }
    void Handle(Purchase purchase);
}

/// <summary>A feature that is told when an item of class `T` was paid. ShopModule finds it among the services of the account.</summary>
public interface IPurchaseHandler<in T> : IPurchaseHandler where T : IShopData
{
    /// <summary>Asked before anything is paid, and a few times a second by the item's button.</summary>
    bool CanSell(T item) => true;

    /// <summary>
    /// Notes what may change before the store delivers. It is saved with the order, and comes back as the purchase's Note.
    /// </summary>
    OrderNote? Note(T item) => null;

    /// <summary>Another item that this one sells on special terms, if any: the buyer gets that, too, at no further cost.</summary>
    ByRealShopData? IncludedItem(T item) => null;

    /// <summary>True for items that could make each other worthless: while one of them is ordered, none of them is sold.</summary>
    bool IPurchaseHandler.SellsOneAtATime => false;

    /// <summary>The item has been paid: gives its goods, or sets `IsInVain`. Its own rewards follow in the same save step.</summary>
    void Handle(T item, Purchase purchase);

    bool IPurchaseHandler.Handles(IShopData item) => item is T;
    bool IPurchaseHandler.CanSell(IShopData item) => CanSell((T)item);
    OrderNote? IPurchaseHandler.Note(IShopData item) => Note((T)item);
    ByRealShopData? IPurchaseHandler.IncludedItem(IShopData item) => IncludedItem((T)item);
    void IPurchaseHandler.Handle(Purchase purchase) => Handle((T)purchase.Item, purchase);
}
