namespace Data.VipCard;

/// <summary>The club's shelf: what may lie in each of its slots.</summary>
public sealed class VIPShopConfig : Definition, IDefinitionSingle
{
    public required IReadOnlyList<VIPByInGameShopSlot> VIPByInGameShopSlots { get; init; }

    /// <summary>From one roll to the next.</summary>
    public required SerializedTime RefreshTime { get; init; }
    public RewardScalesConfig? priceScaleConfig { get; init; }

    public float GetPriceMultiplier(LocksResolver locks, GameResourceBase resource) =>
        priceScaleConfig?.GetRewardMultiplier(locks, resource) ?? 1;

    protected override void Check(Action<string> fault)
    {
        if (RefreshTime.Seconds < 1) fault("a roll must last a second at least");
        if (VIPByInGameShopSlots.Any(slot => slot.VIPRandomShopDataList.Count == 0)) fault("a slot has nothing to choose from");
    }
}

public sealed class VIPByInGameShopSlot
{
    public required IReadOnlyList<VIPByInGameShopData> VIPRandomShopDataList { get; init; }
}

/// <summary>Its price is the one before the discount, which is drawn between the two bounds, in percent.</summary>
public sealed class VIPByInGameShopData : ByInGameShopData, IRandomByWeight
{
    public int Weight { get; init; } = 1;
    public int MinSaleInclusive { get; init; }
    public int MaxSaleExclusive { get; init; }

    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.VIPCard;

    protected override void Check(Action<string> fault)
    {
        if (MinSaleInclusive < 0 || MaxSaleExclusive < MinSaleInclusive || MaxSaleExclusive > 100)
            fault("the discount must lie between 0 and 99");
    }
}
