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
    /// <summary>What the last chest holds.</summary>
    public override IRewardCellData Reward => config.Milestones[^1].reward ?? config.Milestones[^1].rewardSetting!.GetFirstReward();
    public override Lock? OpenLock => missions.OpenLock;
    public override bool ShowsPoi => missions.CanShowPoi;

    public override void Open(UiWindowsManager windows) => windows.Show<MissionHUBWindow>();
}
