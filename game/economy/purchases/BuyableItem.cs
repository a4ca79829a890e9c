namespace Data.GameResources;

public interface IBuyable
{
    string Id { get; }
    PriceType Type => PriceType.Resources;
    IPriceData Price { get; }

    /// <summary>An advertisement needs no price.</summary>
    bool IsOnSale => Type != PriceType.Resources || Price.IsValid;
}

/// <summary>What a shop in a level or at the dock can list.</summary>
public interface IOldShopData;

public abstract class BuyableItem : Definition, IBuyable, ILocalizableItem, IOldShopData
{
    /// <summary>It cannot be bought before this is open.</summary>
    public Lock? buyLock { get; init; }
    [Names(Asset.Text)] public string? OpensKey => buyLock?.DescLocalizationKey;

    public virtual PriceType Type => PriceType.Resources;
    public abstract IPriceData Price { get; }
}

/// <summary>Bought once, for good: a gate, a shortcut.</summary>
public sealed class BuyableLocksDefs : BuyableItem, IPurchasePromptData, IDefinitionRoot
{
    public PriceType priceType { get; init; } = PriceType.Resources;
    public PriceData price { get; init; } = new();
    [Names(Asset.Picture)] public string? icon { get; init; }

    public override PriceType Type => priceType;
    public override IPriceData Price => price;
    public string AdId => Id;
}

/// <summary>A pack with a limited stock, which refills one pack at a time.</summary>
public sealed class GameResourceShopItem : BuyableItem, IDefinitionRoot
{
    public PriceType priceType { get; init; } = PriceType.Resources;
    public PriceData priceData { get; init; } = new();
    public required ResourceRewardData resourceData { get; init; }
    public required int maxPurchasesCount { get; init; }
    public required SerializedTime timeToRestoreOnePurchaseSeconds { get; init; }

    public override PriceType Type => priceType;
    public override IPriceData Price => priceData;

    protected override void Check(Action<string> fault)
    {
        if (timeToRestoreOnePurchaseSeconds.Seconds < 1) fault("it must take a second at least to come back");
    }
}
