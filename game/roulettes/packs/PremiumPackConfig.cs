namespace Data.Shop;

public sealed class EpicOpenData
{
    public Lock? openLock { get; init; }
    public required int epicOpenCount { get; init; }
}

/// <summary>A box of the shop. Every few boxes, an epic or a legendary reward takes the place of the usual ones.</summary>
public sealed class PremiumPackConfig : InGameShopDataWithSinglePassRewards, IDefinitionSingle
{
    public required IReadOnlyList<EpicOpenData> epicOpenDataList { get; init; }
    public required int legendaryOpenCount { get; init; }
    public required RewardSetting epicRewardSet { get; init; }

    /// <summary>The legendary rewards to choose from. After each one that is given, the next is picked from them.</summary>
    public required RewardSetting legendaryRewardSet { get; init; }
    public required ResourceRewardData LegendaryDefaultReward { get; init; }

    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.PremiumPackWindow;

    /// <summary>The lowest number whose lock is open; 0 while none is.</summary>
    public int GetMinAvailableEpicOpenCount(LocksResolver locks) =>
        epicOpenDataList.Where(entry => locks.IsUnlocked(entry.openLock)).Min(entry => (int?)entry.epicOpenCount) ?? 0;
}
