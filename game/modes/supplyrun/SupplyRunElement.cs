/*
 * Presents the supply run as one of the daily trials and opens its window. Its answers are read
 * from the modules at each call, so it holds no state that could grow stale.
 */
namespace UI.SupplyRun;

sealed class SupplyRunElement(SupplyRunsModule supplyRuns, SupplyRunLeaderboardModule board, TemporaryEventsModule schedules)
    : DailyTrialElement(40, "supply_run", "station_soup_icon")
{
    public override IRewardCellData Reward => new ResourceRewardData(board.LeaderboardConfig.templateResource, 60);
    public override Lock? OpenLock => board.LeaderboardConfig.activationLock;
    /// <summary>
    /// Once the board's own lock is open, only the schedule can still bar the way, so the text
    /// speaks of a break.
    /// </summary>
    public override string LockedKey => board.IsLeaderboardLocked() ? base.LockedKey : "timetable_break";
    public override DateTime? OpensAt => schedules.NextStartOf<SupplyRunTemporaryEventConfig>();
    public override bool ShowsPoi =>
        supplyRuns.AvailableTriesCount > 0 && board.IsActivePeriod()
            || board.IsLastDayOfActivePeriod() && !board.WasShopOpened() || board.IsPrizeWaiting;

    public override bool IsUnlocked(LocksResolver locks) =>
        supplyRuns.SupplyRunTemporaryEventConfig != null && board.IsLeaderboardUnlocked();

    public override void Open(UiWindowsManager windows) => windows.Show<SupplyRunWindow>();
}
