/*
 * Plans evening reminders from the board's period and the day's tries. Board updates and started
 * runs raise OnRescheduleNotifications, because both can make an earlier plan wrong. Schedule then
 * works everything out again from the present state.
 */
namespace Meta.SupplyRunTriesController;

/// <summary>
/// Reminds the player in the evening that a Soup Run has begun, that it is still on, and that soup is left for the wheel.
/// </summary>
sealed class SupplyRunPushNotifications(Scope account, SupplyRunLeaderboardModule board, SupplyRunsModule supplyRuns, ITimeProvider clock)
    : INotificationSource, IPushNotificationTrigger, IStart
{
    public event Action? OnRescheduleNotifications;

    public void Start()
    {
        account.Listen<OnSupplyRunLeaderboardsUpdated>(_ => OnRescheduleNotifications?.Invoke());
        account.Listen<OnSupplyRunLevelStarted>(_ => OnRescheduleNotifications?.Invoke());
    }

    public void Schedule(INotificationPlan plan)
    {
        if (!board.WasSupplyRunEverOpened()) return;
        var config = plan.Config;
        var today = clock.GetDay();
        var evening = config.localTimeToPushSupplyRun;
        bool isFirstDay = board.GetTodayNumberInPeriod() == 1;
        if (isFirstDay && !supplyRuns.HasPlayedToday()) plan.OnDay(config.newSupplyRunStartedText, today, evening);
        if (board.HasPlayedDuringCurrentLeaderboardCycle())
        {
            // Today is left out if the first-day message already covers it or the player has had
            // his run. On day 3 without a run the reminders begin today, after a run tomorrow.
            var first = isFirstDay || supplyRuns.HasPlayedToday() ? today.AddDays(1) : today;
            for (var day = first; day < board.GetActiveEndOfLeaderboard(); day = day.AddDays(1))
                plan.OnDay(config.supplyRunIsReadyText, day, evening);
        }
        // This one waits for the day on which the spins start, so it is planned apart from the
        // daily loop.
        if (board.HasEnoughPointsForRoulettePush(config.neededPointsForRoulettePush))
            plan.OnDay(config.supplyRunRouletteText, board.GetStartDayOfRouletteSpins(), evening);
    }
}
