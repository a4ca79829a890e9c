namespace Levels;

/// <summary>Sells the packs of resources in `items`, or all if there is no list. Shows "!" when a pack that was sold out is back.</summary>
public sealed class GameResourcesShopEnterPoint : MetaShopEnterPointBaseWithNotify<GameResourceShopItem>
{
    [Inject] readonly GameResourcesShopModule gameResourcesShopModule = null!;

    public required string shopName;
    public GameResourceShopItem[]? items;

    public override string WindowName => shopName;

    protected override bool HasPoi
    {
        get
        {
            foreach (var item in Items)
                if (IsRestocked(item)) return true;
            return false;
        }
    }

    protected override IEnumerable<GameResourceShopItem> ModifyShopData(IEnumerable<GameResourceShopItem> all) => items ?? all;

    protected override void OnWindowClosed()
    {
        var seen = Items.Where(IsRestocked).Select(item => item.Id);
        shopNotificationHelper.SaveOutOfStockItems(shopName, [.. shopNotificationHelper.GetOutOfStockItemsForShop(shopName).Except(seen)]);
    }

    bool IsRestocked(GameResourceShopItem item) =>
        shopNotificationHelper.IsOutOfStock(shopName, item.Id) && gameResourcesShopModule.AvailableToBuy(item) > 0;
}

/// <summary>Sells what is bought once and for good.</summary>
public sealed class UnlocksShopEnterPoint : MetaShopEnterPointBaseWithNotify<BuyableLocksDefs>
{
    public override string WindowName => "Unlocks";
}
