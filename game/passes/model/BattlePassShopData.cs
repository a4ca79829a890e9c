namespace Data.BattlePass;

/// <summary>Opens lanes of one pass, until that is cleared.</summary>
public sealed class BattlePassShopData : ByRealShopData, IWithOwnGoods
{
    public required IReadOnlyList<BattlePassType> battlePassTypes { get; init; }
    public required BattlePassPlaceType battlePassPlaceType { get; init; }

    public override RewardSource GetRewardSource(RewardSource asked) => battlePassPlaceType switch
    {
        BattlePassPlaceType.Level => RewardSource.LevelBattlePass,
        BattlePassPlaceType.Quest => RewardSource.QuestBattlePass,
        BattlePassPlaceType.Halloween => RewardSource.HalloweenBattlePass,
        BattlePassPlaceType.Christmas => RewardSource.ChristmasBattlePass,
        _ => asked,
    };
}

/// <summary>What is on sale for a pass: each paid lane, and in some passes both at once.</summary>
public readonly record struct BattlePassGoods(BattlePassShopData Paid, BattlePassShopData Super, BattlePassShopData? Both = null)
{
    public BattlePassShopData For(BattlePassType lane) => lane == BattlePassType.BattlePass ? Paid : Super;
}
