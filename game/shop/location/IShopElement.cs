namespace Meta.Shop;

/// <summary>One row of a shop in a level or at the dock. Its purchases do not go through ShopModule.</summary>
public interface IShopElement
{
    int Count => 1;
    PriceType PriceType => PriceType.Resources;
    IPriceData Price { get; }
    string Icon { get; }
    string NameLocalizationKey { get; }

    /// <summary>Its stock, or how long until there is one again.</summary>
    string? ExtraInfo => null;
    bool IsRestocked => false;
    bool IsSoldOut { get; }

    /// <summary>The text that takes the place of the price when it is sold out.</summary>
    string SoldOutKey { get; }

    /// <summary>If the price is an advertisement, the caller has shown it before.</summary>
    bool TryBuy();

    string GetTitle(ILocalizationManager texts);
    string GetDescription(ILocalizationManager texts);
}

public interface ILockable
{
    Lock? BuyLock { get; }
    bool IsLocked { get; }

    /// <summary>False: it is framed as new.</summary>
    bool IsSeen { get; set; }
}

public interface IAnalyticsTrackable
{
    string AnalyticsEventName { get; }
    (string Name, object? Value)[] EventParams { get; }
}
