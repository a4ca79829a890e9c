/*
 * Turns the goods of level and dock shops into rows that can be shown and bought. The base class
 * handles the lock, and passes a purchase on to the derived Buy once the row is open. Each derived
 * row reads its stock from a shared place: the run's booster counts, the bought locks or the
 * resource stock. Rows can therefore be made anew at any time without losing what was bought;
 * IsSeen is the exception and has to be set again.
 */
namespace Meta.Shop;

/// <summary>While it is locked, it hides its name and says what opens it.</summary>
public abstract class LockableShopElement(LocksResolver locks, Lock? buyLock, string titleKey, string descriptionKey)
    : IShopElement, ILockable
{
    public const string LockedNameLocalizationKey = "defaultLockedName";

    public Lock? BuyLock => buyLock;
    /// <summary>
    /// Asked anew on each read, so name, description and TryBuy follow as soon as the lock opens.
    /// </summary>
    public bool IsLocked => !locks.IsUnlocked(buyLock);
    public bool IsSeen { get; set; }
    public string NameLocalizationKey => IsLocked ? LockedNameLocalizationKey : titleKey;

    public virtual int Count => 1;
    public virtual PriceType PriceType => PriceType.Resources;
    public virtual string? ExtraInfo => null;
    public virtual bool IsRestocked => false;
    public virtual bool IsSoldOut => false;
    public virtual string SoldOutKey => "shop_sold_out";
    public abstract IPriceData Price { get; }
    public abstract string Icon { get; }

    /// <summary>
    /// The lock is checked before Buy is called, so a derived Buy need not check it again.
    /// </summary>
    public bool TryBuy() => !IsLocked && Buy();
    public string GetTitle(ILocalizationManager texts) => texts.Localize(NameLocalizationKey);
    /// <summary>
    /// A locked row is taken to have a lock, whose own text then tells what opens it.
    /// </summary>
    public string GetDescription(ILocalizationManager texts) => texts.Localize(IsLocked ? buyLock!.DescLocalizationKey : descriptionKey);

    protected abstract bool Buy();
}

/// <summary>Sells a booster that works at once. The row says what the ones bought in this run add up to.</summary>
public sealed class BoosterShopElement(
    BuyableBoosterData item, GameResourcesModule resources, LocksResolver locks, ITexts texts, BattleRunData run, Func<Player> player)
    : LockableShopElement(locks, item.buyLock, item.TitleLocalizationKey, item.DescLocalizationKey)
{
    public override IPriceData Price => item.price;
    public override string Icon => item.icon;

    /// <summary>A booster that only heals is not sold to a hero who is unhurt.</summary>
    public override bool IsSoldOut => IsAllBought || (item.booster is InstantHealthBoosterData && player().Health is { IsUnhurt: true });
    /// <summary>
    /// The purchase limit wins over health: an unhurt hero who has bought all reads the usual
    /// sold-out text.
    /// </summary>
    public override string SoldOutKey => IsAllBought ? base.SoldOutKey : "shop_unhurt";

    /// <summary>What the boosters bought so far add up to; null for one that works only once, or no longer.</summary>
    public override string? ExtraInfo =>
        BoughtCount > 0 && player().EffectsHolder.Find(item.booster) is IStackable held
        && item.booster.GetInfoForLevel(Math.Min(BoughtCount, held.StackCount), useParamName: false) is { Length: > 0 } sum
            ? texts.Fill("shop_so_far", sum)
            : null;

    /// <summary>
    /// Kept in the run by item and not in this row; an item not bought yet counts as 0.
    /// </summary>
    int BoughtCount => run.boughtBoosters.GetValueOrDefault(item);
    /// <summary>
    /// Two limits apply, purchases in this run and stacks on the player, and reaching either one
    /// ends the sale.
    /// </summary>
    bool IsAllBought => BoughtCount >= item.maxBuyCount || player().EffectsHolder.HasMaxStacks(item.booster);

    protected override bool Buy()
    {
        // The order matters: a sold-out booster returns before TrySpend, so nothing is paid for
        // it, and a failed payment leaves count and player untouched.
        if (IsSoldOut || !resources.TrySpend(item.price, nameof(BoosterShopElement))) return false;
        // With maxBuyCount 3, the third purchase turns 2 into 3, and IsAllBought is true from then
        // on.
        run.boughtBoosters[item] = BoughtCount + 1;
        player().AddEffect(item.booster);
        return true;
    }
}

/// <summary>
/// Sells an unlock by its Id. BoughtLocksModule both carries out the purchase and tells whether it
/// was made, so this row spends nothing itself.
/// </summary>
public sealed class BuyableLocksShopElement(BuyableLocksDefs item, BoughtLocksModule bought, LocksResolver locks)
    : LockableShopElement(locks, item.buyLock, ((ILocalizableItem)item).TitleLocalizationKey,
        ((ILocalizableItem)item).DescLocalizationKey), IAnalyticsTrackable
{
    public override PriceType PriceType => item.priceType;
    public override IPriceData Price => item.Price;
    public override string Icon => item.icon ?? "key";
    public override bool IsSoldOut => bought.IsBought(item.Id);
    public override string SoldOutKey => "shop_bought";

    public string AnalyticsEventName => "BuyUnlock";
    public (string Name, object? Value)[] EventParams => [("ID", item.Id)];

    protected override bool Buy() => bought.Buy(item.Id);
}

/// <summary>
/// Sells a pack from a limited stock that comes back with time. The notes under shopName remember
/// that a pack ran out, which lets the row tell a refilled pack from one that never sold out.
/// </summary>
public sealed class GameResourceShopElement(
    GameResourceShopItem item, LocksResolver locks, GameResourcesShopModule stock, ShopNotificationHelper notifications, ITexts texts,
    string shopName)
    : LockableShopElement(locks, item.buyLock, ((ILocalizableItem)item).TitleLocalizationKey,
        ((ILocalizableItem)item).DescLocalizationKey), IAnalyticsTrackable
{
    public override int Count => item.resourceData.Count;
    public override PriceType PriceType => item.priceType;
    public override IPriceData Price => item.Price;
    public override string Icon => item.resourceData.Icon;
    public override bool IsSoldOut => stock.AvailableToBuy(item) < 1;
    /// <summary>
    /// Needs both stock and an old sold-out note; the note outlives the refill until a purchase or
    /// the closing of the shop removes it.
    /// </summary>
    public override bool IsRestocked => !IsSoldOut && notifications.IsOutOfStock(shopName, item.Id);

    /// <summary>
    /// A locked row says nothing, an empty one gives the waiting time, and 3 left of 5 reads "3/5".
    /// </summary>
    public override string? ExtraInfo =>
        IsLocked ? null
        : IsSoldOut ? texts.Write(stock.GetTimeToNextAvailable(item))
        : texts.Fill("refill_stock", $"{stock.AvailableToBuy(item)}/{item.maxPurchasesCount}");

    public string AnalyticsEventName => "BuyGameResource";
    public (string Name, object? Value)[] EventParams => [("shopItem", item.Id)];

    protected override bool Buy()
    {
        if (IsSoldOut) return false;
        notifications.RemoveItemFromOutOfStock(shopName, item.Id);
        if (!stock.TryBuy(item)) return false;
        // Checked again after the purchase: if it took the last one, the pack is noted, and
        // IsRestocked turns true once there is stock again.
        if (IsSoldOut) notifications.AddOutOfStockItem(shopName, item.Id);
        return true;
    }
}
