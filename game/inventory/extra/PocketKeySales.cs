namespace Meta.ExtraInventory;

/// <summary>Sells no more keys to a player who has paid for all steps of the pockets: he would have no use for them.</summary>
sealed class PocketKeySales(ExtraItemModule pockets, GlobalExtraItemConfig config) : IPurchaseHandler<BaseShopData>
{
    public bool CanSell(BaseShopData item) => pockets.NeedsMorePayment;
    public void Handle(BaseShopData item, Purchase purchase) { }

    bool IPurchaseHandler.Handles(IShopData item) =>
        item is BaseShopData goods && goods.Contents.Any() && goods.Contents.All(PaysForSteps);

    bool PaysForSteps(GameResourceBase thing) => config.UpgradeSlotsData.Any(step => step.PriceElement?.res == thing);
}
