namespace Meta.Shop;

/// <summary>The store has completed a purchase. `LocalizedPrice` is in the store's own currency.</summary>
public readonly record struct BuyForRealEvent(string InAppId, float LocalizedPrice, float ConvertedToUSDPrice);
