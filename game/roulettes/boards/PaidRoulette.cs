namespace Data.Roulettes;

/// <summary>One cell of a board. Its first setting decides how it is shown.</summary>
public sealed class RouletteRewards : IRandomByWeight
{
    public required int weight { get; init; }
    public required IReadOnlyList<RewardSetting> data { get; init; }

    public int Weight => weight;
}

/// <summary>A ring of cells of which each can be won once, until the board is reset.</summary>
public abstract class PaidRoulette : Definition, IWithRewards, ILocalizableItem
{
    /// <summary>Cells along one side of the ring.</summary>
    public const int Side = 5;
    public const int RingLength = 4 * (Side - 1);

    /// <summary>In the middle of the ring.</summary>
    [Names(Asset.Picture)] public required string rouletteBg { get; init; }
    public OfferColor color { get; init; } = OfferColor.Purple;

    /// <summary>None for a board whose rolls are not bought.</summary>
    public PriceData.PriceElement? openPrice { get; init; }

    /// <summary>Replaces `openPrice` while the player can pay it.</summary>
    public PriceData.PriceElement? alternativePrice { get; init; }
    public required IReadOnlyList<RouletteRewards> rouletteRewards { get; init; }

    public string SOId => Id;
    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    public string DescLocalizationKey => Id + "_desc";
    public int RewardCount => rouletteRewards.Count;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => field ??= [.. rouletteRewards.Select(cell => cell.data)];

    /// <summary>Given for each roll, as it is bought.</summary>
    public virtual ResourceRewardData? RewardPerRoll => null;

    protected virtual bool NeedsPrice => true;

    public bool CanUseAlternativePrice(GameResourcesModule resources) => alternativePrice != null && resources.Has(alternativePrice);
    public PriceData.PriceElement EffectivePrice(GameResourcesModule resources) =>
        CanUseAlternativePrice(resources) ? alternativePrice! : openPrice!;

    public int AffordableRolls(GameResourcesModule resources) =>
        EffectivePrice(resources) is { count: > 0 } price ? (int)(resources.Count(price.res) / price.count) : 0;

    protected override void Check(Action<string> fault)
    {
        if (RewardCount != RingLength) fault($"the ring has {RingLength} cells, not {RewardCount}");
        if (rouletteRewards.Any(cell => cell.weight < 0 || cell.data.Count == 0)) fault("a cell is empty, or its weight is below zero");
        if (NeedsPrice && openPrice is not { count: > 0 }) fault("a roll has no price");
    }
}
