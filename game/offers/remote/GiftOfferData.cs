namespace Data.GiftOffers;

/// <summary>
/// A present. It goes through the shop as an item of the store, and so counts as a purchase, but the store never sees it.
/// </summary>
public abstract class GiftOfferBase : ByRealShopData, IWithOwnGoods, IUIOverridePrefabName
{
    public IReadOnlyList<ResourceRewardData> RewardDatas { get; init; } = [];
    /// <summary>One that is open is enough.</summary>
    public IReadOnlyList<Lock> ShowConditions { get; init; } = [];
    /// <summary>The lowest comes first.</summary>
    public int GiftPriority { get; init; }
    public bool IsRemoteConfigControlled { get; init; }
    public string? RemoteConfigOfferId { get; init; }
    public string? OverridePrefabName { get; init; }
    public GiftOfferVisualData Visual { get; init; } = new();

    public override IEnumerable<Product> GetProducts() => [];

    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.GiftOffer;

    protected override void Check(Action<string> fault)
    {
        if (RewardDatas.Count == 0) fault("the gift gives nothing");
    }
}

public sealed class DefaultGiftOffer : GiftOfferBase;

/// <summary>What the window shows. It is not tied to what is given.</summary>
public sealed class GiftOfferVisualData
{
    public string HeaderText { get; init; } = "";
    public bool IsHeaderLocalized { get; init; }
    [Names(Asset.Picture)] public string? HeaderImage { get; init; }
    [Names(Asset.Picture)] public string? FooterImage { get; init; }
    public string DescriptionText { get; init; } = "";
    public bool IsDescriptionLocalized { get; init; }
    [Names(Asset.Text)] public string? HeaderKey => IsHeaderLocalized ? HeaderText : null;
    [Names(Asset.Text)] public string? DescriptionKey => IsDescriptionLocalized ? DescriptionText : null;
    public IReadOnlyList<OfferRewardVisual> Rewards { get; init; } = [];
}

public sealed class GlobalGiftOffersConfig : Definition, IDefinitionSingle
{
    public required string RemoteConfigKey { get; init; }
    public IReadOnlyList<GiftOfferBase> GiftOffers { get; init; } = [];
}
