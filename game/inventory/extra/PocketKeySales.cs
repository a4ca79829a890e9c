namespace Meta.ExtraInventory;

/// <summary>Whoever has all steps of the pockets is sold no more of what only they take.</summary>
sealed class PocketKeySales(ExtraItemModule pockets, GlobalExtraItemConfig config) : IPurchaseHandler<BaseShopData>
{
    public bool CanSell(BaseShopData item) => !pockets.IsMaxStep;
    public void Handle(BaseShopData item, Purchase purchase) { }

    bool IPurchaseHandler.Handles(IShopData item) =>
        item is BaseShopData goods && goods.Contents.Any() && goods.Contents.All(PaysForSteps);

    bool PaysForSteps(GameResourceBase thing) => config.UpgradeSlotsData.Any(step => step.PriceElement?.res == thing);
}
