/*
 * Offers two ways into the missions window, an interaction point in the world and an element among
 * the daily trials. Both take their marker from CanShowPoi, so they show it under the same
 * conditions.
 */
namespace UI.Modes;

/// <summary>The post van at the dock.</summary>
public sealed class OpenDailyTrialTrigger : OpenFullScreenInteractionPointBase
{
    [Inject] readonly MissionsModule missions = null!;

    protected override bool HasPoi => missions.CanShowPoi;

    protected override void Show()
    {
        ui.Show<MissionHUBWindow>();
        StopPlayerMove();
    }
}

public sealed class DailyMissionsElement(MissionsModule missions, MissionsConfig config) : DailyTrialElement(10, "missions", "mode_parcels")
{
    /// <summary>What the last chest holds that is not marked as the club's.</summary>
    public override IRewardCellData Reward => LastChest.reward ?? LastChest.rewardSetting!.GetFirstReward();
    public override Lock? OpenLock => missions.OpenLock;
    public override bool ShowsPoi => missions.CanShowPoi;

    /// <summary>
    /// With chests at 2, 4 and 5 and four stages of the player's own, 5 is the club's, so this
    /// gives the chest at 4. If all are the club's it falls back to the last one, which needs at
    /// least one milestone in the config.
    /// </summary>
    ProgressReward LastChest =>
        config.Milestones.LastOrDefault(chest => !missions.IsMonthlyCardPoint(chest.requiredCount)) ?? config.Milestones[^1];

    public override void Open(UiWindowsManager windows) => windows.Show<MissionHUBWindow>();
}
