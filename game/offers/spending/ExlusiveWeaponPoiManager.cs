namespace Meta.ResourceSpend;

/// <summary>
/// Marks the shop while the player can pay an alternative price of its exclusive item. For the low-priority price, it does so only during
/// one visit to the dock for each start of the game.
/// </summary>
public sealed class ExlusiveWeaponPoiManager(ExlusiveWeaponConfig config, GameResourcesModule resources, ResourceSpendModule spending)
    : IShopMark, IDisposable
{
    bool wasPoiShown;

    public bool ShouldShowPoi => (config.ShopData.alternativePrice is { } price && resources.Has(price)) || ShouldMetaShopPoiShow();

    public void Dispose() => spending.ShouldShowMetaShopDataPoi &= !wasPoiShown;

    bool ShouldMetaShopPoiShow()
    {
        bool shows = spending.ShouldShowMetaShopDataPoi && config.ShopData.lowPriorityAlternativePrice is { } price && resources.Has(price);
        wasPoiShown |= shows;
        return shows;
    }
}
