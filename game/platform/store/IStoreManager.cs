namespace Purchasing;

public enum ProductType { Consumable = 0, NonConsumable = 1, Subscription = 2 }

/// <summary>Something that the store sells. Prices are in US dollars; the rest is for subscriptions only.</summary>
public sealed record Product(string InAppId, decimal Price, ProductType Type = ProductType.Consumable)
{
    public TimeSpan Period { get; init; }
    public TimeSpan FreeTrial { get; init; }
    public decimal? IntroductoryPrice { get; init; }
}

/// <summary>
/// What the player wants to buy. The store shows `Icon`, and hands `ItemId` and `Note` back unchanged, however late it delivers.
/// </summary>
public sealed record Order(string InAppId, string ItemId, string Icon, string? Note = null);

public readonly record struct SubscriptionInfo(
    bool IsSubscribed, bool IsExpired, bool IsFreeTrial, DateTime ExpireDate, decimal? IntroductoryPrice, string IntroductoryPriceText);

/// <summary>On the global bus, when the store knows its prices.</summary>
public readonly record struct StoreInitializedMessage;

/// <summary>Published once for each completed purchase, after its goods were given.</summary>
public readonly record struct BuyForRealEvent(string InAppId, float LocalizedPrice, float ConvertedToUSDPrice);

/// <summary>Where things are bought for money.</summary>
public interface IStoreManager
{
    bool IsInitialized { get; }

    /// <summary>A purchase is under way; there is only one at a time.</summary>
    bool InProcess { get; }

    /// <summary>US dollars for one unit of the store's currency.</summary>
    float ToUSDLocalPriceModifier { get; }

    string GetCurrencySymbol();

    /// <summary>In the store's currency; 0 and an empty text until it is ready, and for what it does not sell.</summary>
    decimal GetPrice(string inAppId);
    string GetLocalizedPrice(string inAppId);

    /// <summary>Any amount of its currency, written as its prices are.</summary>
    string Write(decimal price);

    SubscriptionInfo GetSubscriptionInfo(string inAppId);

    /// <summary>What is paid and not yet delivered.</summary>
    Order[] OnTheirWay { get; }

    /// <summary>
    /// True when the goods were delivered within the call. What is paid is delivered in any case, if need be after a restart.
    /// </summary>
    Task<bool> Buy(Order order, UiWindowsManager windows);

    /// <summary>Reports the last purchase of each product once more, and delivers what is still owed.</summary>
    void RestorePurchases();
}

/// <summary>The game, as the store sees it.</summary>
public interface IStoreClient
{
    IEnumerable<Product> Products { get; }

    /// <summary>True while late goods may be given without disturbing the player: not in a fight.</summary>
    bool CanTakeLateDelivery { get; }

    /// <summary>Called once for each purchase. For goods that cannot be given, the game has to compensate the player.</summary>
    void Deliver(Order order, decimal paid);

    /// <summary>Reports an earlier purchase, whose goods were given at that time.</summary>
    void Restored(Order order);
}
