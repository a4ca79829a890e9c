/*
 * Opens windows that carry a countdown, one after another in a single game, and lets their time
 * run out while they stand open. Each function in the list opens one window, and the test hands it
 * to UpToDate, which returns the faults it read. All rounds share the game and its clock, so the
 * time that one window uses up is gone for those after it.
 */
using Moments;

namespace Tests.Game.Dock;

public class CountdownTests
{
    /// <summary>The windows of a player's first days come first, because weeks go by in this test.</summary>
    static readonly Func<UiWindowsManager, Window>[] withClocks =
    [
        windows => windows.Show<BossRushChooseWindow>(),
        windows => windows.Show<SevenDaysEventQuestWindow>(),
        windows => windows.Show<DonateQuestWindow>(),
        windows => windows.Show<UI.Farm.FarmTradersWindow>(),
        windows => windows.Show<BossShopWindow>(),
        windows => windows.Show<PiggyBankWindow>(),
        windows => windows.Show<MetaRouletteWindow>(),
        windows => windows.Show<DailyOffersWindow>(),
        windows => windows.Show<DailyQuestsWindow>(),
        windows => windows.Show<MissionHUBWindow>(),
        windows => windows.Show<MonthlyCardsWindow>(),
        windows => windows.Show<WeeklyQuestsWindow>(),
        windows => windows.Show<QuestBattlePassWindow>(),
        windows => windows.Show<SeasonTasksWindow>(),
    ];

    [Fact]
    public void A_window_whose_time_runs_out_before_the_player_s_eyes_shows_what_is_so_now_or_closes()
    {
        using var game = new TestGame(new FullDockMoment());
        var events = game.Get<Meta.TemporaryEvents.TemporaryEventsModule>();
        List<string> faults = [];
        foreach (var show in withClocks)
        {
            // Earlier rounds may have outlived an event, so schedules whose current event is empty
            // or past get their next one; the others run on.
            foreach (int schedule in Enumerable.Range(0, events.ScheduleCount).Where(events.WasCurrentEventEmptyOrPast))
                game.Tester.Do(() => events.StartNextEvent(schedule));
            FullDockMoment.Arrive(game.Tester);
            Window window = null!;
            game.Tester.Do(() => window = show(game.Get<UiWindowsManager>()));
            game.Tester.Wait();
            // Faults are gathered instead of asserted here, so that one stale window doesn't hide
            // those after it.
            faults.AddRange(UpToDate.ReadAsTimeRunsOut(game.Tester, window));
        }
        Assert.Empty(faults);
    }
}
