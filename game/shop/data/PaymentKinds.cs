namespace Data.Shop;

/// <summary>Paid by watching an advertisement.</summary>
public class ByAdShopData : BaseShopData, IByAd, IWithAlternativePrice
{
    public int maxCountPerPeriod { get; init; } = -1;
    public PriceData.PriceElement? alternativePrice { get; init; }
    public PriceData.PriceElement? lowPriorityAlternativePrice { get; init; }
    public IByAd.ResetMode PeriodType { get; init; }

    public int MaxCountPerPeriod => maxCountPerPeriod;
    public PriceData.PriceElement? AlternativePrice => alternativePrice;
    public PriceData.PriceElement? LowPriorityAlternativePrice => lowPriorityAlternativePrice;

    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.MetaShopAds;

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        base.Audit(all, fault);
        if (Contents.OfType<AdvertisementResource>().FirstOrDefault() is { } ticket)
            fault($"one {ticket.Id} pays for it in place of the advertisement: it cannot hold them");
    }
}

/// <summary>Paid with something that the player owns.</summary>
public class ByInGameShopData : BaseShopData, IByInGame, IWithAlternativePrice
{
    public required PriceData.PriceElement price { get; init; }
    public PriceData.PriceElement? alternativePrice { get; init; }
    public PriceData.PriceElement? lowPriorityAlternativePrice { get; init; }

    public PriceData.PriceElement Price => price;
    public PriceData.PriceElement? AlternativePrice => alternativePrice;
    public PriceData.PriceElement? LowPriorityAlternativePrice => lowPriorityAlternativePrice;
}

/// <summary>Bought in the store.</summary>
public class ByRealShopData : BaseShopData, IByReal
{
    /// <summary>The id of its product in the store. By default, that is the item's own id.</summary>
    public string? inAppId { get; init; }

    /// <summary>What the store asks for it, in US dollars.</summary>
    public decimal priceTag { get; init; }

    /// <summary>For the designers' reference only.</summary>
    public float PriceRUB { get; init; } = 1.5f;

    public string InAppId => inAppId ?? Id;
    public virtual ProductType ProductType => ProductType.Consumable;

    /// <summary>Its products in the store, one for each of its ids. A subscription adds its terms to them.</summary>
    public virtual IEnumerable<Product> GetProducts()
    {
        yield return new(InAppId, priceTag, ProductType);
        foreach (string other in (this as IByRealWithMultipleIDs)?.MultipleInAppIds ?? []) yield return new(other, priceTag, ProductType);
    }

    protected override void Check(Action<string> fault)
    {
        if (priceTag <= 0 && GetProducts().Any()) fault("it needs its \"priceTag\"");
    }
}
