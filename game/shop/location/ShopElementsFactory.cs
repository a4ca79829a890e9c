/*
 * Picks the row class by the definition's type and gives it the modules it needs. It then sets the
 * row's seen mark from the notes saved for the shop.
 */
namespace Meta.Shop;

/// <summary>Makes the row that sells a definition.</summary>
public sealed class ShopElementsFactory(
    BoughtLocksModule bought, GameResourcesModule resources, LocksResolver locks, ShopNotificationHelper notifications,
    GameResourcesShopModule stock, ITexts texts, BattleRunData run, Scope scene)
{
    public IShopElement CreateShopElementFor(IOldShopData? shopData, string shopName)
    {
        // A null or unknown definition throws. The booster gets a function instead of a player, so
        // the player is looked up at each use.
        LockableShopElement element = shopData switch
        {
            BuyableLocksDefs unlock => new BuyableLocksShopElement(unlock, bought, locks),
            BuyableBoosterData booster => new BoosterShopElement(booster, resources, locks, texts, run, () => scene.Get<PlayerFinder>().P),
            GameResourceShopItem pack => new GameResourceShopElement(pack, locks, stock, notifications, texts, shopName),
            _ => throw new ArgumentOutOfRangeException(nameof(shopData)),
        };
        // Locked rows count as seen and are not framed as new. Open ones are matched by title key,
        // the same key the enter points save, not by Id.
        element.IsSeen = element.IsLocked || notifications.GetSeenItemsForShop(shopName).Contains(element.NameLocalizationKey);
        return element;
    }
}
