namespace Data.BundleOffers;

/// <summary>The free trial and the lower first price of a subscription, for players who have never had it.</summary>
public sealed class SubscriptionTerms
{
    public static readonly TimeSpan Week = TimeSpan.FromDays(7);

    public SerializedTime freeTrial { get; init; }
    public decimal? introductoryPrice { get; init; }

    public Product For(string inAppId, decimal price, ProductType type, TimeSpan period) => type != ProductType.Subscription
        ? new(inAppId, price, type)
        : new(inAppId, price, type) { Period = period, FreeTrial = freeTrial, IntroductoryPrice = introductoryPrice };
}

public sealed class DroneBundleOffer : BundleOfferBase
{
    public required ResourceRewardData drone { get; init; }
    public ProductType productType { get; init; }
    public SubscriptionTerms terms { get; init; } = new();

    public override ProductType ProductType => productType;

    public override IReadOnlyList<ResourceRewardData> GetRewards() => [drone];

    public override IEnumerable<Product> GetProducts() => [terms.For(InAppId, priceTag, productType, SubscriptionTerms.Week)];
}

/// <summary>A weekly subscription with its trial. It is offered one time: closing its window ends it.</summary>
public sealed class FreeTrialDroneBundleOffer : BundleOfferBase
{
    public required ResourceRewardData drone { get; init; }
    public SubscriptionTerms terms { get; init; } = new();

    public override ProductType ProductType => ProductType.Subscription;

    public override IReadOnlyList<ResourceRewardData> GetRewards() => [drone];

    public override IEnumerable<Product> GetProducts() => [terms.For(InAppId, priceTag, ProductType, SubscriptionTerms.Week)];
}

/// <summary>A subscription by the week, which is sold under the offer's own id, or by the month or the year.</summary>
public sealed class SubscriptionDroneBundleOffer : AdaptiveBundleOfferBase, IMetaBundleOffer, IByRealWithMultipleIDs
{
    public required ResourceRewardData drone { get; init; }
    public required string monthlySubInAppId { get; init; }
    public required string yearlySubInAppId { get; init; }
    public decimal monthlyPriceTag { get; init; }
    public decimal yearlyPriceTag { get; init; }
    public ProductType productType { get; init; } = ProductType.Subscription;
    public SubscriptionTerms terms { get; init; } = new();

    public override ProductType ProductType => productType;
    public IReadOnlyList<string> MultipleInAppIds => [monthlySubInAppId, yearlySubInAppId];

    public override IReadOnlyList<ResourceRewardData> GetRewards() => [drone];

    public override IEnumerable<Product> GetProducts() =>
    [
        terms.For(InAppId, priceTag, productType, SubscriptionTerms.Week),
        new(monthlySubInAppId, monthlyPriceTag, productType) { Period = TimeSpan.FromDays(30) },
        new(yearlySubInAppId, yearlyPriceTag, productType) { Period = TimeSpan.FromDays(365) },
    ];
}
