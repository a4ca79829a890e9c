namespace UI.Shop;

/// <summary>One item on a shelf, however it is paid: what it gives, what its first purchase adds, and the button that buys it.</summary>
public partial class ShopCell : IShows<IShopData>
{
    /// <summary>The most things of a pack that are shown. A larger pack shows its first thing, and how many more there are.</summary>
    const int MostPacked = 4;

    [Inject] readonly ShopModule shop = null!;

    bool goodsAreStale;

    /// <summary>Null until the cell shows an item, unless it was made with a button.</summary>
    public BaseMetaShopElement? Button { get; private set; }

    /// <summary>A purchase through this cell has succeeded.</summary>
    public Action? Bought { get; set; }

    public RewardSource RewardSource { get; set; } = RewardSource.MetaShop;

    /// <summary>A few letters in the corner, such as a discount; null for none.</summary>
    public string? Sticker
    {
        set
        {
            sticker.Active = value != null;
            stickerText.Value = value ?? "";
        }
    }

    /// <summary>For an item that gives something else than rewards: its picture.</summary>
    protected (string Icon, Grade Grade)? Portrait { get; set; }

    public void Show(IShopData item)
    {
        if (Button?.Sells(item) != true) Put(BaseMetaShopElement.For(item));
        Button!.RewardSource = RewardSource;
        Button.Setup(item);
        RenewGoods();
    }

    protected override void Awake()
    {
        RefreshEvery = 0.25f;
        Listen<ItemPurchasedEvent>(e => { if (e.ShopData == Button?.Item) RenewGoods(); });
    }

    protected override void OnEnable() => RenewGoods();

    protected override void Refresh()
    {
        if (Button?.Item is not { } item) return;
        bool wasSoldOut = soldOut.Active;
        goods.Grey = pack.Grey = soldOut.Active = Button.IsSoldOut;
        goodsAreStale |= wasSoldOut && !soldOut.Active;         // the item is on sale again, with other contents
        if (!goodsAreStale) return;
        goodsAreStale = false;
        firstPurchase.Setup(item);
        var rewards = shop.Preview(item, RewardSource);
        string? icon = (item as BaseShopData)?.icon;
        bool isPack = rewards.Count > 1;
        goods.Contents = isPack
            ? new TooltipDataList([.. rewards.Select(reward => new TooltipImageData(reward.Icon, reward.Count))])
            : null;
        if (rewards is [var first, ..]) goods.Setup(first, icon, isPack && icon != null ? "" : null);
        else goods.Show(Portrait?.Icon ?? icon ?? "gift", Portrait?.Grade ?? Grade.Legendary, "");
        goods.PictureShare = icon == null && Portrait == null ? 0.64f : 0.8f;
        moreText.Value = $"+{rewards.Count - 1}";
        pack.Active = isPack && icon == null && rewards.Count <= MostPacked;
        pack.Show(pack.Active ? rewards : []);
        bool isBelowBonus = rewards.Count > 2 && firstPurchase.Active;       // the bonus covers the upper edge
        pack.Scale = new(rewards.Count == 2 ? pairScale : isBelowBonus ? 0.84f : 1);
        pack.Position = new(0, isBelowBonus ? -17 : 0);
        goods.Active = !pack.Active;
        more.Active = isPack && icon == null && !pack.Active;
    }

    void RenewGoods()
    {
        goodsAreStale = true;
        RefreshSoon();
    }

    void Put(BaseMetaShopElement button)
    {
        Button?.Destroy();
        Button = buttonPlace.Add(button.Fill());
        button.Bought = OnBought;
        button.ShowsFirstPurchaseReward = false;
    }

    void OnBought()
    {
        RenewGoods();
        Bought?.Invoke();
    }
}
