namespace Meta.Shop;

/// <summary>All collections are keyed by the item's id.</summary>
public sealed class ShopModuleState : StateBase
{
    public Dictionary<string, int> purchasesCount { get; set; } = [];

    /// <summary>How often an item that is paid by advertisement was bought, including purchases for a price.</summary>
    public Dictionary<string, int> adWatchedCount { get; set; } = [];

    /// <summary>Advertisements left in this period. Purchases for the low-priority price take the number below zero.</summary>
    public Dictionary<string, int> adRemainedCount { get; set; } = [];
    public Dictionary<string, TimeMark> lastPurchaseTime { get; set; } = [];
    public bool anyRealPurchase { get; set; }
    public Dictionary<string, int> singlePassRewardCount { get; set; } = [];
}
