/*
 * Adds single pass rewards to shop goods and answers with its configured reward source, whatever
 * source is asked for.
 */
namespace Data.Shop;

public class ByRealShopDataWithSinglePassRewards : ByRealShopData, IWithSinglePassRewards
{
    public IReadOnlyList<SinglePassReward> singlePassRewards { get; init; } = [];
    public RewardSource RewardSource { get; init; }

    public IReadOnlyList<SinglePassReward> SinglePassRewards => singlePassRewards;

    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource;
}
