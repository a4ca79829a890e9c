namespace Meta.Shop;

/// <summary>All by the item's id.</summary>
public sealed class ShopModuleState : StateBase
{
    public Dictionary<string, int> purchasesCount { get; set; } = [];

    /// <summary>Purchases of an item that is paid by advertisement, whatever paid for them.</summary>
    public Dictionary<string, int> adWatchedCount { get; set; } = [];

    /// <summary>Left in this period. Purchases for the low-priority price take it below zero.</summary>
    public Dictionary<string, int> adRemainedCount { get; set; } = [];
    public Dictionary<string, TimeMark> lastPurchaseTime { get; set; } = [];
    public bool anyRealPurchase { get; set; }
    public Dictionary<string, int> singlePassRewardCount { get; set; } = [];
}
