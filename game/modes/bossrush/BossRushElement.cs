/*
 * Lists the Staff Meeting among the daily trials, open only while the schedule has a current boss
 * rush event.
 */
namespace UI.BossRush;

sealed class BossRushElement(
    BossRushModule module, BossShopConfig shop, GlobalTemporaryEventConfig events, TemporaryEventsModule schedules, LocksResolver locks)
    : DailyTrialElement(30, "boss_rush", "old_crabby_icon")
{
    public override IRewardCellData Reward => new ResourceRewardData(shop.Resource, 100);
    public override Lock? OpenLock => events.StartLock;
    /// <summary>
    /// With the lock already open, only the schedule can keep the entry shut, so the text speaks of
    /// a break instead.
    /// </summary>
    public override string LockedKey => locks.IsUnlocked(OpenLock) ? "timetable_break" : base.LockedKey;

    public override DateTime? OpensAt => schedules.NextStartOf<BossRushTemporaryEventConfig>();

    public override bool IsUnlocked(LocksResolver resolver) => module.BossRushTemporaryEventConfig != null;

    public override void Open(UiWindowsManager windows) => windows.Show<BossRushChooseWindow>();
}
