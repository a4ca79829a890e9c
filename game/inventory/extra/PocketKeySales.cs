namespace Meta.ExtraInventory;

/// <summary>The pockets swallow keys as they arrive. Whoever has paid all their steps is sold no more.</summary>
sealed class PocketKeySales(ExtraItemModule pockets, GlobalExtraItemConfig config) : IPurchaseHandler<BaseShopData>
{
    public bool CanSell(BaseShopData item) => pockets.TakesMore;
    public void Handle(BaseShopData item, Purchase purchase) { }

    bool IPurchaseHandler.Handles(IShopData item) =>
        item is BaseShopData goods && goods.Contents.Any() && goods.Contents.All(PaysForSteps);

    bool PaysForSteps(GameResourceBase thing) => config.UpgradeSlotsData.Any(step => step.PriceElement?.res == thing);
}
