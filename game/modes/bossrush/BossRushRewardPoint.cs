/*
 * Ties one chest on a progress bar to the score that earns it. The module answers by that score
 * whether the chest can be opened, is taken and what it holds, so nothing is cached here.
 */
namespace UI.BossRush;

/// <summary>The chest for one score.</summary>
public sealed class BossRushRewardPoint(int points, IWithProgressRewards module) : RewardPoint
{
    protected override void Refresh()
    {
        base.Refresh();
        PointsText.Value = $"{points}";
        PointsText.Alpha = IsCollected() ? 0.5f : 1;
    }

    protected override bool CanGetRewards() => module.CanGetRewards(points);

    protected override bool IsCollected() => module.IsCollected(points);

    protected override void TryGetRewards()
    {
        // SetupBase runs only after a successful claim; a refused one is just logged.
        if (module.TryClaimProgressReward(points)) SetupBase();
        else Loop.Log.Info("failed to get rewards");
    }

    protected override (IReadOnlyList<IRewardSetting>?, IReadOnlyList<ResourceRewardData>, RewardSource, IWithRewards?) GetRewards()
    {
        var (reward, setting) = module.GetReward(points);
        // A missing setting becomes null, a missing reward an empty list.
        return (setting == null ? null : [setting], reward is null ? [] : [reward], module.ProgressRewardSource, module.Config);
    }
}
