/*
 * Shows one chest on the missions' bar and lets the player collect it. The constructor fixes its
 * art and required count; Refresh decides whether it is marked as the club's, and the base class
 * asks the overrides what it holds and whether it can be taken. Claims and checks go to
 * MissionsModule by required count, not by place on the bar.
 */
namespace UI.Modes;

/// <summary>A chest on the missions' bar. One that is the club's has a mark, and a tooltip that leads there.</summary>
public sealed class MissionRewardPoint : RewardPoint
{
    [Inject] readonly MissionsModule missions = null!;

    readonly ProgressReward milestone;
    readonly Picture clubMark;
    readonly TooltipTouchHandler clubTooltip = new MonthlyCardMissionRewardImageTooltipTouchHandler();

    public MissionRewardPoint(ProgressRewardWithIcon entry)
    {
        milestone = entry.progressReward;
        ChestArt = entry.icon;
        PointsText.Value = $"{milestone.requiredCount}";
        this.With(clubMark = Icon("hub_club", 52).At(TopLeft, -14, -10));
        CollectButton.Add(clubTooltip);
    }

    protected override void Refresh()
    {
        base.Refresh();
        // Asked on each refresh, since the answer changes with the club's bonuses. Exactly one of
        // the two tooltips is enabled.
        clubMark.Active = clubTooltip.Enabled = missions.IsMonthlyCardPoint(milestone.requiredCount);
        Tooltip.Enabled = !clubTooltip.Enabled;
    }

    /// <summary>
    /// A fixed reward is handed over as it is, with no owner. Otherwise the milestone must have a
    /// reward setting, which goes with the config that owns it.
    /// </summary>
    protected override (IReadOnlyList<IRewardSetting>?, IReadOnlyList<ResourceRewardData>, RewardSource, IWithRewards?) GetRewards() =>
        milestone.reward is { } reward
            ? (null, [reward], missions.ProgressRewardSource, null)
            : ([milestone.rewardSetting!], [], missions.ProgressRewardSource, missions.Config);

    protected override bool CanGetRewards() => missions.CanGetRewards(milestone.requiredCount);
    protected override bool IsCollected() => missions.IsCollected(milestone.requiredCount);

    protected override void TryGetRewards()
    {
        if (missions.TryClaimProgressReward(milestone.requiredCount)) SetupBase();
        else Loop.Log.Info("failed to get rewards");
    }
}
