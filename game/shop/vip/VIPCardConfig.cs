/*
 * Holds the card's perks and gifts as data that is set once at creation. VipCardModule applies
 * them while the card is active, and MonthlyCardView lists them.
 */
namespace Data.VipCard;

/// <summary>What the Biscuit Club card gives while it is active.</summary>
public sealed class VIPCardConfig : ByRealShopData, IWithOwnGoods, IByRealWithMultipleIDs, IDefinitionSingle
{
    public required IReadOnlyList<ResourceRewardData> DailyRewards { get; init; }
    /// <summary>
    /// Null means that the mode has no gift: the claim is refused and its button is hidden.
    /// </summary>
    public ResourceRewardData? SupplyRunDailyReward { get; init; }
    public ResourceRewardData? BossRushDailyReward { get; init; }
    /// <summary>0.2: a fifth more.</summary>
    public float PatrolRewardsBonusPercent { get; init; }
    /// <summary>
    /// Null counts as 0 wherever the perks are read.
    /// </summary>
    public int? ExtraQuickPatrols { get; init; }
    public SerializedTime PatrolTimeLimitIncrease { get; init; }
    public SerializedTime QuickPatrolTimeLimitIncrease { get; init; }
    [Names(Asset.Picture)] public string? QuickPatrolIcon { get; init; }
    public int ExtraMaxEnergy { get; init; }
    public bool DisablesAds { get; init; }
    public int ExtraMissionTickets { get; init; }
    public int? ExtraMissionStageCount { get; init; }
    public int? ExtraMissionRefreshCount { get; init; }
    /// <summary>Other product ids under which it was sold.</summary>
    public IReadOnlyList<string> MultipleInAppIds { get; init; } = [];

    /// <summary>
    /// The same source whatever is asked.
    /// </summary>
    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.MonthlyCardOneReward;
}
