namespace Meta.BundleOffersSystem;

/// <summary>All collections are keyed by the offer's id.</summary>
public sealed class BundleOffersState : StateBase
{
    /// <summary>Plain offers that are over for good.</summary>
    public HashSet<string> shownBundleOffers { get; set; } = [];
    /// <summary>Those that run, with the time of their first showing.</summary>
    public Dictionary<string, TimeMark> currentBundleOffers { get; set; } = [];
    /// <summary>When adaptive offers began. It is kept after they have ended, for their cooldown.</summary>
    public Dictionary<string, TimeMark> lastStartTime { get; set; } = [];
    public Dictionary<string, BundleOfferOverrideData> overrideData { get; set; } = [];
}

/// <summary>What an offer costs and gives this time, in place of what its definition says.</summary>
public sealed class BundleOfferOverrideData(string inAppId, List<BaseInventoryData> rewards, List<BaseInventoryData>? additionalData = null)
{
    public string InAppId { get; set; } = inAppId;
    public List<BaseInventoryData> Rewards { get; set; } = rewards;
    /// <summary>Only shown: the player's own item that the reward merges with.</summary>
    public List<BaseInventoryData> AdditionalData { get; set; } = additionalData ?? [];
}

/// <summary>The offer was bought, ran out or was ended. Published after the state has changed.</summary>
public readonly record struct OnBundleRemoved(BundleOfferBase Offer);

/// <summary>An adaptive offer has begun to run.</summary>
public readonly record struct OnBundleShowed(BundleOfferBase Offer);

/// <summary>A plain offer has begun to run.</summary>
public readonly record struct OnNotAdaptiveBundleShowed(BundleOfferBase Offer);

/// <summary>Marks the button of its feature's offer. It is a service of the account, and is asked a few times a second.</summary>
public interface IBundleOfferMark
{
    bool ShouldShowPoi(BundleOfferBase offer);
}
