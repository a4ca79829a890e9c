using static Data.GameResources.PriceData;

namespace Data.Farm;

/// <summary>Comes for a while with three trades: his own first one, and one out of each pool.</summary>
public sealed class Trader : Definition, IRandomByWeight, IWithRewards, ILocalizableItem
{
    public int Weight { get; init; } = 1;
    [Names(Asset.Picture)] public required string Icon { get; init; }
    public required SerializedTime Duration { get; init; }
    public bool ShouldFirstTradeBeAds { get; init; }
    /// <summary>Without one the first trade is free.</summary>
    public PriceElement? FirstTradePrice { get; init; }
    public required RewardSetting FirstTrade { get; init; }
    public required IReadOnlyList<Trade> SecondTradesPool { get; init; }
    public required IReadOnlyList<Trade> ThirdTradesPool { get; init; }

    public string SOId => Id;
    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [[FirstTrade]];

    /// <summary>What the first trade really takes: an advertisement stands in for its price.</summary>
    public PriceElement? ChargedPrice => ShouldFirstTradeBeAds ? null : FirstTradePrice;

    protected override void Check(Action<string> fault)
    {
        if (SecondTradesPool.Count == 0 || SecondTradesPool.Any(second => ThirdTradesPool.All(third => third == second)))
            fault("the pools must always give two different trades");
    }
}

public sealed class Trade : Definition, IRandomByWeight, IWithRewards, IPriceData
{
    public int Weight { get; init; } = 1;
    public required IReadOnlyList<PriceElement> Prices { get; init; }
    public required RewardSetting Product { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [[Product]];

    IReadOnlyList<IPriceElement> IPriceData.Price => Prices;

    protected override void Check(Action<string> fault)
    {
        if (!this.IsValid) fault("it must ask for something that can be paid");
    }
}
