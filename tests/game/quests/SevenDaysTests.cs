/*
 * Checks the seven-day event: how its days turn, what is sent by letter when a run ends, and how a
 * second run follows the first. The constructor opens the event at Monday noon, so a run of seven
 * calendar days has only 6.5 left. `SkipDays` moves time in the same game, while `ComeBack` does
 * it over a restart.
 */
using Moments;

namespace Tests.Game.Quests;

public class SevenDaysTests : QuestTest
{
    const string LeftOfAGoodDay = "300 Coins, 5 AttackCard, 300 Coins, 5 ArmorCard, 8 Sandwich, 800 Coins";

    public SevenDaysTests()
    {
        Dock.OpenDoors("Week");
        Week.TryInitEvent();
    }

    ICalendar Calendar => Game.Get<DailyRewardsModule>().OldiesCalendar;
    SevenDaysEventQuestModule Week => Game.Get<SevenDaysEventQuestModule>();

    [Fact]
    public void Days_turn_at_midnight_and_a_clock_set_back_does_not_end_the_run()
    {
        Do(Dock.DoMostOfADay);
        Assert.Equal((0, true), (Week.CurrentDay, Week.HasCompletedQuests(1)));
        Do(() => Assert.Equal((10, 0), (Week.Claim(0, "FirstWeekCheer300_Task"), Week.Claim(0, "FirstWeekCheer300_Task"))));
        Assert.Equal((10, 5), (Week.Points, Ledger.Count("AttackCard_Res")));
        // The restart three days early is made up by the 3.6: together noon plus 0.6, past one
        // midnight, so day 1. Another 5.8 gives 6.9 days since Monday began, still day 6, and 0.2
        // more passes the end.
        ComeBack(-3);
        Assert.Equal((0, 0), (Week.CurrentDay, Letters.Length));
        SkipDays(3.6);
        Assert.Equal(1, Week.CurrentDay);
        SkipDays(5.8);
        Assert.Equal(6, Week.CurrentDay);
        SkipDays(0.2);
        Assert.Equal((null, null), (Week.CurrentDay, Week.GetSevenDaysEventQuestConfig()));
    }

    [Fact]
    public void Twenty_days_away_give_one_letter_in_which_the_last_points_still_count()
    {
        Do(Dock.DoMostOfADay);
        ComeBack(20);
        Assert.Equal([LeftOfAGoodDay], Letters);
        ComeBack(-19);
        Assert.Equal((null, 1), (Week.CurrentDay, Letters.Length));
    }

    [Fact]
    public void The_second_run_settles_the_first_and_keeps_its_own_milestones()
    {
        Do(Dock.DoMostOfADay);
        // 0.5 + 6.9 is 7.4 days, so the first run is over before the second starts.
        SkipDays(6.9);
        Dock.ForceOpen("Day9_Lock");
        Week.TryInitEvent();
        Assert.Equal((false, 0, 0, 1), (Week.IsStartEvent, Week.CurrentDay, Week.Points, Letters.Length));
        Game.Get<SevenDaysEventQuestModuleState>().points = 40;
        Game.Get<SevenDaysEventQuestModuleState>().SetChanged();
        ComeBack(1);
        Assert.Equal((true, 1), (Week.CanGetRewards(40), Letters.Length));
        ComeBack(7, account => account.ForceOpen("Day9_Lock"));
        Assert.Equal((null, 2), (Week.GetSevenDaysEventQuestConfig(), Letters.Length));
    }

    /// <summary>
    /// Claimed on Monday, the next gift is ready within the run and is sent. Claimed 6.2 days
    /// later, on Sunday, it would be ready only after the end.
    /// </summary>
    [Theory, InlineData(0, true), InlineData(6.2, false)]
    public void The_second_week_sends_the_gift_that_lay_ready_on_its_last_day(double claimedOn, bool layReady)
    {
        SkipDays(7);
        Dock.ForceOpen("Day9_Lock");
        Week.TryInitEvent();
        SkipDays(claimedOn);
        Do(Calendar.Claim);
        var gift = Calendar.GiftOf(2).Single();
        ComeBack(7.5 - claimedOn, account => account.ForceOpen("Day9_Lock"));
        Assert.Equal((layReady, layReady), (Calendar.WasClaimed(2), Letters[^1].Contains($"{gift.Count} {gift.Id[..^4]}")));
    }
}
