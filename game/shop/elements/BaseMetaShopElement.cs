namespace UI.Shop;

/// <summary>The button that buys one item. It shows what the item costs now, and keeps up with that by itself.</summary>
public abstract class BaseMetaShopElement : Element
{
    /// <summary>Buttons of at least this width have room beside them; narrower ones stand in a row.</summary>
    const float RoomyWidth = 400;

    [Inject] protected readonly ShopModule shop = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly NoAdsPerk noAds = null!;

    FirstPurchaseReward? firstPurchase;
    bool isBuying;

    protected BaseMetaShopElement()
    {
        this.Size(420, 124);
        RefreshEvery = 0.25f;
    }

    public IShopData? Item { get; private set; }
    public RewardSource RewardSource { get; set; } = RewardSource.MetaShop;

    /// <summary>The bonus for a first purchase is shown beside the button. False if the button's owner shows it elsewhere.</summary>
    public bool ShowsFirstPurchaseReward { get; set; } = true;

    /// <summary>A purchase through this button has succeeded.</summary>
    public Action? Bought { get; set; }

    /// <summary>There is nothing more to be had here, for now or for good.</summary>
    public virtual bool IsSoldOut => Item != null && !shop.CanSell(Item);

    /// <summary>The button for the way in which that item is paid, still to be set up.</summary>
    public static BaseMetaShopElement For(IShopData item) => item switch
    {
        ByAdShopData => new ByAdShopElement(),
        ByInGameShopData => new ByInGameShopElement(),
        ByRealShopData => new ByRealShopElement(),
        _ => throw new ArgumentOutOfRangeException(nameof(item), $"no button sells {item.Id}"),
    };

    public abstract bool Sells(IShopData item);

    public void Setup(IShopData item)
    {
        Item = Sells(item) ? item : throw new ArgumentException($"{GetType().Name} cannot sell {item.Id}");
        RefreshSoon();
    }

    /// <summary>What a tap does. A second one meanwhile does nothing.</summary>
    public void Purchase()
    {
        if (Item != null) Attempt(Item, TryPurchase);
    }

    protected abstract Task<bool> TryPurchase();

    protected void ShowFirstPurchaseReward(IShopData item)
    {
        if (firstPurchase == null && ShowsFirstPurchaseReward && item.HasFirstPurchaseReward)
        {
            firstPurchase = Add(new FirstPurchaseReward());
            if (Size.X < RoomyWidth) firstPurchase.At(Bottom, 0, -72);
            else firstPurchase.At(Right, -128, 4);
        }
        firstPurchase?.Setup(item);
    }

    protected async void Attempt(IShopData item, Func<Task<bool>> buy)
    {
        if (isBuying) return;
        isBuying = true;
        try
        {
            if (!await buy()) return;
            analytics.TrackEvent(
                "paymentCompleted", ("itemName", item.Id), ("currency", item.GetType().Name), ("noAdsActive", noAds.IsActive));
            if (item.TriggerChestOpenedEvent && !item.IsChest(out _)) Publish(new ChestOpenedEvent(item.Id));
            OnSuccessfulPurchase();
        }
        finally
        {
            isBuying = false;
            RefreshSoon();
        }
    }

    protected virtual void OnSuccessfulPurchase() => Bought?.Invoke();
}

public abstract class BaseMetaShopElement<T> : BaseMetaShopElement where T : class, IShopData
{
    public T? Data => (T?)Item;

    public override bool Sells(IShopData item) => item is T;

    protected abstract void Refresh(T data);

    /// <summary>The item whose bonus for a first purchase is shown: another one if `data` sells that on special terms.</summary>
    protected virtual IShopData GoodsOf(T data) => data;

    protected sealed override void Refresh()
    {
        if (Data is not { } data) return;
        Refresh(data);
        ShowFirstPurchaseReward(GoodsOf(data));
    }
}
