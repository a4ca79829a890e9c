namespace UI.Shop;

/// <summary>A shelf with nothing but cells on it. Hidden while its lock is shut, and when nothing on it can be bought any more.</summary>
public sealed class GoodsShelf(ShopShelfData data, ShopModule shop, GameResourcesModule resources, LocksResolver locks) : IShopShelf
{
    public int Place => data.place;
    public string TitleKey => data.TitleKey;

    public bool Available
    {
        get
        {
            if (!locks.IsUnlocked(data.openLock)) return false;
            for (int i = 0; i < data.items.Count; i++)
                if (shop.CanSell(data.items[i])) return true;
            return false;
        }
    }

    public bool WantsAttention
    {
        get
        {
            for (int i = 0; i < data.items.Count; i++)
                if (data.items[i] is IWithAlternativePrice { AlternativePrice: { } ticket }
                    && resources.Has(ticket) && shop.CanSell(data.items[i])) return true;
            return false;
        }
    }

    public Element Make() => data.Make();
}
