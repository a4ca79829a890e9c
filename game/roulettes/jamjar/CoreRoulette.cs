namespace Data.Roulettes;

/// <summary>A stop within a run: something for free, and a bundle on top for an advertisement or a price.</summary>
public sealed class CoreRoulette : Definition, IWithRewards
{
    public required RewardSetting FreeReward { get; init; }
    public required PriceData.PriceElement AdsAlternativePrice { get; init; }
    public required IReadOnlyList<RewardSetting> AdsRewards { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [[FreeReward], AdsRewards];
}

/// <summary>What a CoreRoulette offers in one visit to its level, and what the player has taken of it.</summary>
public sealed record CoreRouletteData(
    ResourceRewardData FreeReward, PriceData.PriceElement AdsAlternativePrice, IReadOnlyList<ResourceRewardData> AdsRewards)
{
    public bool WasFreeClaimed { get; set; }
    public bool WasAdsClaimed { get; set; }
}
