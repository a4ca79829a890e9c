namespace UI.Shop;

/// <summary>
/// The Corner Shop as the rest of the hub sees it: its shelves, its mark, and the way there for a player who is short of crystals.
/// </summary>
public sealed class MetaShopHelper(
    IReadOnlyList<IShopShelf> features, DefinitionsProvider definitions, GameResourcesModule resources, LocksResolver locks,
    ShopModule shop, ShortageOffers offers, GlobalCurrencySettings currencies, UiWindowsManager windows)
{
    public const string Door = "Shop_Door";

    readonly IShopShelf[] shelves =
        [.. features.Concat(definitions.GetAllOf<ShopShelfData>().Select(data => new GoodsShelf(data, shop, resources, locks)))
            .OrderBy(shelf => shelf.Place)];

    public IReadOnlyList<IShopShelf> Shelves => shelves;
    public bool IsOpen => offers.IsShopOpen;

    /// <summary>A shelf wants attention, as when something on it can be had for a ticket.</summary>
    public bool CanClaimForTicketsOr10Ads => Array.Exists(shelves, static shelf => shelf.Available && shelf.WantsAttention);

    /// <summary>False for a player to whom the shop has not opened yet.</summary>
    public bool TryShowCrystals(Action? closeCallback = null)
    {
        if (IsOpen) windows.Show<MetaShopWindow>(w => w.CloseCallback += closeCallback).SetScroll(0);
        return IsOpen;
    }

    /// <summary>Works for crystals only, because everything else in the shop is paid with them. Otherwise false.</summary>
    public bool TryShowMoreOf(GameResourceBase resource, Action? closeCallback = null) =>
        resource == currencies.hardCurrency && TryShowCrystals(closeCallback);
}
