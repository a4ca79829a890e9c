/*
 * Two ways into the train window: an interaction point in the world and the train's line on the
 * Timetable, which takes its lock, mark and reward from TrainEnterModule.
 */
namespace UI.TrainEnter;

public sealed class OpenTrainWindowTrigger : OpenFullScreenInteractionPointBase
{
    protected override void Show() => ui.Show<TrainEnterWindow>();
}

sealed class TrainEnterElement(TrainEnterModule train) : DailyTrialElement(50, "train", "station_night_train_icon")
{
    public override IRewardCellData? Reward
    {
        get
        {
            // The index counts from 0 and carriages from 1. Once all have paid, it points at a
            // claimed one, and the reward is null.
            int next = train.GetIndexOfFirstUnclaimedRewardOrLastOpenedLevel() + 1;
            return train.WasLevelClaimed(next) ? null : train.GetRewards(next).FirstOrDefault();
        }
    }

    public override Lock? OpenLock => train.OpenLock;
    public override bool ShowsPoi => train.NeedShowPoi();

    public override void Open(UiWindowsManager windows) => windows.Show<TrainEnterWindow>();
}
