/*
 * Checks the festival calendar twice over: as plain arithmetic on windows and schedules, and then
 * as a player meets it in a running game. The first class needs no game and compares computed
 * dates and positions. The second begins on a given day, moves the clock by SkipDays while the
 * game runs or by ComeBackOn for a return on another date, and then reads what is held, the
 * letters sent and the state of the pass. Begin has to come before anything is taken from Game,
 * and what a test puts in the Ledger carries over into its later steps.
 */
using System.Globalization;
using Moments;
using Lock = Data.Locks.Lock;
using static Meta.SeasonEvent.SeasonEventModule;

namespace Tests.Game.Events;

public sealed class SeasonCalendarTests
{
    /// <summary>
    /// The invariant culture keeps the dates in the rows from being read by the machine's own
    /// settings. A text without a time means midnight, and "0001-01-01" equals the default
    /// DateTime.
    /// </summary>
    static DateTime Date(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>
    /// The end is exclusive: a window through 7 February ends at 8 February 00:00, so 23:59 on the
    /// 7th is still inside. In December the window began this year, in February last year. Month 13
    /// is expected to count as December and 30 February as the last day of that leap month, which
    /// gives 1 March as the end. From 9 May to 8 May covers a whole year.
    /// </summary>
    [Theory]
    [InlineData(11, 29, 2, 7, "2024-12-15", "2024-11-29", "2025-02-08")]
    [InlineData(11, 29, 2, 7, "2025-02-07 23:59", "2024-11-29", "2025-02-08")]
    [InlineData(11, 29, 2, 7, "2025-02-08", "0001-01-01", "0001-01-01")]
    [InlineData(10, 20, 11, 3, "2024-10-20", "2024-10-20", "2024-11-04")]
    [InlineData(13, 1, 2, 30, "2024-01-10", "2023-12-01", "2024-03-01")]
    [InlineData(5, 9, 5, 8, "2024-01-10", "2023-05-09", "2024-05-09")]
    public void A_window_holds_its_last_day_and_may_be_last_years(
        int month, int day, int endMonth, int endDay, string now, string from, string to)
    {
        var window = new YearlySeasonWindow { StartMonth = month, StartDay = day, EndMonth = endMonth, EndDay = endDay };
        // Two equal dates in a row mean that no window is open, so from != to is also the expected
        // return value. The tuple is evaluated from left to right, hence start and end are read
        // after the call has set them.
        Assert.Equal((from != to, Date(from), Date(to)), (window.TryGetWindow(Date(now), out var start, out var end), start, end));
    }

    /// <summary>
    /// The first schedule takes 10 + 2 = 12 days, and a round of the others 6 + 3 = 9. Day 19 is 7
    /// days into the round, past the 6 of the first, so it is day 1 of index 2. Day 21 begins the
    /// next round, where the index goes on to 3 instead of returning to 1. Day 12 shows that a rest
    /// ends exactly where the next schedule starts.
    /// </summary>
    [Theory]
    [InlineData(3.5, 0, 3.5, 10)]
    [InlineData(12, 1, 0, 5)]
    [InlineData(19, 2, 1, 3)]
    [InlineData(21, 3, 0, 5)]
    public void Schedules_go_round_after_the_first(double day, int index, double elapsed, int duration)
    {
        // The config may be null because At has to find its place from the durations and rests
        // alone.
        static SeasonEventSchedule Of(int days, int rest) =>
            new() { SeasonEventConfig = null!, Duration = TimeSpan.FromDays(days), Cooldown = TimeSpan.FromDays(rest) };
        var at = new GlobalSeasonEventConfig
        {
            StartSchedule = Of(10, 2), CycleSchedules = [Of(5, 1), Of(3, 0)],
        }.At(TimeSpan.FromDays(day));
        Assert.Equal((index, elapsed, duration), (at.Index, at.Elapsed.TotalDays, ((TimeSpan)at.Schedule.Duration).Days));
    }
}

/// <summary>
/// Plays the festivals in a whole game, where scene, locks, shop, pass, tasks and letters must
/// agree about the date.
/// </summary>
public sealed class SeasonTests : FestivalTest
{
    [Fact]
    public void A_year_brings_both_festivals_each_with_its_dressing_its_rest_and_a_fresh_start()
    {
        Begin(month: 10, day: 9);
        var halloween = Game.Get<HalloweenModule>();
        var christmas = Game.Get<ChristmasModule>();
        // The order of the locks is the order of the marks in the table: Halloween, Christmas, and
        // Christmas once 86400 seconds, one day, have gone by since its start.
        Lock[] locks = [new ByHalloweenEventContinuesLock(), new ChristmasActiveLock(), new ChristmasActiveLock { TimeFromStart = 86400 }];
        (double Days, string Dressing, string Locks, bool Greets, int Lanterns)[] year =
        [
            (0, MetaSceneDefault, "---", false, 0),
            (1, MetaSceneHalloween, "x--", true, 0),
            (13.9, MetaSceneHalloween, "x--", false, 7),
            (0.2, MetaSceneDefault, "---", false, 24),          // with those of a task that was done
            (7, MetaSceneHalloween, "x--", true, 0),
            (11, MetaSceneDefault, "---", false, 0),          // the window has closed in the middle of a schedule
            (18, MetaSceneChristmas, "-x-", true, 0),
            (2, MetaSceneChristmas, "-xx", false, 7),
            (320, MetaSceneHalloween, "x--", true, 0),
        ];
        foreach (var (days, dressing, open, greets, lanterns) in year)
        {
            // A new recording for each row, begun before the clock moves, so that only windows
            // opened by this skip are counted.
            var opened = Record<WindowOpened>();
            SkipDays(days);
            string now = string.Concat(locks.Select(one => Game.Get<LocksResolver>().IsUnlocked(one) ? 'x' : '-'));
            // The days stand on both sides only so that a failure tells which row it was.
            Assert.Equal(
                (days, dressing, open, greets ? 1 : 0, lanterns),
                (days, Game.Get<Levels.SceneData>().Id, now,
                    opened.Count(e => e.Window is FestivalStartWindow), Ledger.Count("Lantern_Res")));
            // Added after the check, so the next row sees it. Lanterns are added during Christmas
            // as well, 14 in all, which lets the last row show that a new Halloween clears them.
            if (halloween.WasStarted || christmas.WasStarted) Ledger.Add("Lantern_Res", 7);
        }
    }

    [Fact]
    public void A_festival_s_clock_ends_with_its_season_though_its_schedule_would_go_on()
    {
        Begin(month: 10, day: 10);
        ComeBackOn(month: 11, day: 4);
        SkipDays(0.01);
        // Counted from 4 November, 6.5 days lead to about the 11th, where the season closes. The
        // last argument is a tolerance, a tenth of a day.
        Assert.Equal(6.5, Game.Get<SeasonEventModule>().GetTimeUntilReset().TotalDays, 0.1);
    }

    [Theory]
    [InlineData(10, BattlePassPlaceType.Halloween, "LanternNight", "Lantern_Res", true)]
    [InlineData(12, BattlePassPlaceType.Christmas, "SnowedIn", "Snowflake_Res", false)]
    public void What_is_held_opens_the_pass_and_the_next_schedule_takes_it_all(
        int month, BattlePassPlaceType place, string name, string held, bool both)
    {
        Begin(month, day: 12);
        IBattlePassModule Pass() => Game.Get<IReadOnlyList<IBattlePassModule>>().Single(pass => pass.Place == place);
        Ledger.Add(held, 120);
        // Levels are indexed from 0, so index 1 means that two are open. The second opens at 100
        // and the third at 150: of the 50 points between them, 120 has covered 20.
        Assert.Equal((1, (20, 50)), (Pass().GetIndexOfLastOpenedLevel(), Pass().GetLevelPointBorders(3)));
        foreach (string lane in new[] { "Gold", "Royal" })
            Do(() => Game.Get<ShopModule>().Process(Game.Get<DefinitionsProvider>().Get<BattlePassShopData>($"{name}{lane}_Shop")));
        // Both lanes are bought, but only the ordinary one is claimed here. Whether the other is
        // claimed along with it differs between the two passes, which is what the flag in the rows
        // says.
        Do(() => Pass().Claim(1, BattlePassType.BattlePass));
        Assert.Equal(both, Pass().GetActiveSteps()[0].Record.superBattlePassClaimed);

        // The next day still belongs to the same schedule, so the claim must have been kept.
        ComeBackOn(month, day: 13);
        Assert.True(Pass().GetActiveSteps()[0].Record.battlePassClaimed);
        // October goes on to 6 November of the same year, December to 6 January (12 - 11 = 1) of
        // the next.
        ComeBackOn(month + (month == 10 ? 1 : -11), day: 6, years: month == 10 ? 0 : 1);
        // With nothing held, not even the first level is open, hence -1. The purchase ends with
        // its schedule too.
        Assert.Equal(
            (0, -1, false), (Ledger.Count(held), Pass().GetIndexOfLastOpenedLevel(), Pass().IsPurchased(BattlePassType.BattlePass)));
        Assert.Equal(12, Pass().GetActiveSteps().Count);
        Assert.Single(Letters, letter => letter.Contains("5 MainCard"));
    }

    [Fact]
    public void A_pass_is_settled_before_that_of_the_next_schedule_takes_its_place()
    {
        Begin(month: 10, day: 12);
        Ledger.Add("Lantern_Res", 120);
        var state = Game.Get<HalloweenBattlePassState>();
        // A different pass is written into the state, so that the old and the new one can be told
        // apart by id. With the same id before and after, the test could not see which was
        // settled.
        state.configId = "SnowedIn_Pass";           // as if that had been this schedule's
        state.SetChanged();
        string? unsettled = null;
        // The look is taken on the way back in, and must still find the old pass. Once ComeBackOn
        // has returned, the state names the new one.
        ComeBackOn(month: 11, day: 4, look: account => unsettled = account.Get<HalloweenBattlePassModule>().BattlePassConfig?.Id);
        Assert.Equal(("SnowedIn_Pass", "LanternNight_Pass"), (unsettled, Game.Get<HalloweenBattlePassState>().configId));
        Assert.Single(Letters, "300 Coins, 5 MainCard");
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_festival_that_ends_sends_what_was_earned_there_but_not_its_own_goods(bool atDock)
    {
        Begin(month: 10, day: 12);
        Ledger.Add("Lantern_Res", 140);
        // 140 + 10 = 150 opens the third level, whose 8 Sandwich join the gifts of the first two
        // in one letter.
        Game.Host.Scenes.Scope.Repeat<Battle.EnemyKilledEvent>(500);        // a task with ten more, which reach the third level
        // The end is met in two ways: with the game running as the days pass, or by coming back
        // when it is already over. Both must send the same letter.
        if (atDock) SkipDays(14);
        else ComeBackOn(10, day: 27);
        SkipDays(0);
        Assert.Contains("300 Coins, 5 MainCard, 8 Sandwich", Letters);
        Assert.DoesNotContain(Letters, letter => letter.Contains("Lantern"));

        // Kills after the end must not finish a task, or a mark would show for a festival that is
        // gone.
        Game.Host.Scenes.Scope.Repeat<Battle.EnemyKilledEvent>(2000);
        Assert.False(Game.Get<HalloweenQuestsModule>().ShouldShowPoi);
    }

    [Theory]
    [InlineData(2, 0)]          // a week and a half back
    [InlineData(20, -1)]
    public void A_festival_and_what_was_paid_there_outlast_a_clock_that_is_set_back(int day, int years)
    {
        Begin(month: 12, day: 12);
        Ledger.Add("Snowflake_Res", 120);
        Do(() => Game.Get<ShopModule>().Process(Game.Get<DefinitionsProvider>().Get<BattlePassShopData>("SnowedInGold_Shop")));
        // Both dates lie before 12 December of the year in which the player paid: one by ten days,
        // the other by almost a year. Neither may be taken for a new schedule, which would clear
        // the snowflakes and the purchase.
        ComeBackOn(12, day, years);
        var pass = Game.Get<ChristmasBattlePassModule>();
        Assert.Equal(
            (120, 1, true), (Ledger.Count("Snowflake_Res"), pass.GetIndexOfLastOpenedLevel(), pass.IsPurchased(BattlePassType.BattlePass)));
    }

    [Fact]
    public void A_festival_that_an_update_puts_off_while_it_runs_goes_on_with_what_was_paid_there()
    {
        Begin(month: 12, day: 1);
        Ledger.Add("Snowflake_Res", 120);
        Do(() => Game.Get<ShopModule>().Process(Game.Get<DefinitionsProvider>().Get<BattlePassShopData>("SnowedInGold_Shop")));
        var state = Game.Get<SeasonEventState>();
        state.schedulePassedCount = 1;          // the rest before it was shorter then, and is not over now
        state.SetChanged();
        // Two returns in a row, because the first must also leave a state from which the second
        // goes on.
        ComeBackOn(12, day: 23);
        ComeBackOn(12, day: 24);
        var pass = Game.Get<ChristmasBattlePassModule>();
        Assert.Equal(
            (120, 1, true), (Ledger.Count("Snowflake_Res"), pass.GetIndexOfLastOpenedLevel(), pass.IsPurchased(BattlePassType.BattlePass)));
        Assert.Equal(13, Game.Get<SeasonEventModule>().GetTimeUntilReset().TotalDays, 0.1);
    }

    [Fact]
    public void Only_the_daily_tasks_and_the_offers_mark_come_back_each_day()
    {
        Begin();
        void KillAndClaim()
        {
            Game.Host.Scenes.Scope.Repeat<Battle.EnemyKilledEvent>(500);
            // The first task pays once, the second each day. Together they give 20 and 9, the
            // daily one alone 10 and 4, so the second day ends at 30 and 13.
            foreach (string id in new[] { "SnowedInCheer_Quest", "SnowedInDailyCheer_Quest" })
                Do(() => Game.Get<ChristmasQuestsModule>().GetRewards(id));
        }
        KillAndClaim();
        Game.Get<ChristmasModule>().MarkOfferWindowWasShown();
        Assert.Equal((20, 9), (Ledger.Count("Snowflake_Res"), Ledger.Count("Snowball_Res")));
        ComeBackOn(12, day: 2);
        KillAndClaim();
        Assert.Equal((30, 13), (Ledger.Count("Snowflake_Res"), Ledger.Count("Snowball_Res")));
        // The mark for the offers is back although it was seen the day before, while the start
        // window still counts as shown.
        Assert.True(Game.Get<ChristmasModule>() is { ShouldShowOfferPoi: true, WasStartWindowShown: true });

        ComeBackOn(12, day: 3);
        Game.Host.Scenes.Scope.Repeat<Battle.EnemyKilledEvent>(500);
        bool isLoot = false;            // the day may turn during a battle
        // Listens only while the day turns, and keeps a single loot event in mind however many
        // others follow. The reward for the unclaimed task must arrive in that time, but not as
        // battle loot.
        using (Game.Get<EventBroker>().Listen<GameResourceCountChanged>(e => isLoot |= e is { Resource.Id: "Snowflake_Res", IsLoot: true }))
            Game.Later(TimeSpan.FromDays(1));       // done, but not claimed that day
        Assert.Equal((40, 17, false), (Ledger.Count("Snowflake_Res"), Ledger.Count("Snowball_Res"), isLoot));
    }

    [Fact]
    public void A_list_of_tasks_stays_where_it_was_scrolled_while_energy_refills()
    {
        Begin(month: 10, day: 12);
        // Energy is emptied first, so that the one point found at the end can only come from the
        // refill that might have moved the list.
        Do(() => Ledger.TrySpend("Energy_Res", Ledger.Count("Energy_Res")));
        Tester.Open<UI.Festivals.HalloweenQuestsWindow>();
        var list = Tester.Find<Scroll>(scroll => scroll.Find<UI.Quests.EventTaskElementView>() != null);
        list.Offset = 100;
        Game.Later(TimeSpan.FromMinutes(7));
        Assert.Equal((1, 100), (Ledger.Count("Energy_Res"), list.Offset));
    }

    /// <summary>The player has the offers open while the day turns.</summary>
    [Fact]
    public void A_new_day_s_treat_is_shown_before_it_is_taken()
    {
        Begin();
        Tester.Open<ChristmasOffersWindow>();
        var treat = Tester.Find<HalloweenAdsOffer>();
        for (int day = 0; day < 4; day++)
        {
            // The offer is found once and the window never reopened, so its cells must follow the
            // turn of the day by themselves. The shop's preview says what they should show.
            Assert.Equal(
                Game.Get<ShopModule>().Preview(treat.Button.Item!).Select(gift => gift.Resource),
                treat.FindAll<ResourceItemView>().Select(cell => cell.Data!.Resource));
            if (day != 1)           // that day's is left, and waits
            {
                Tester.WatchAd(treat.Find<AdvertisementContainer>());
                Tester.TakeRewards();
            }
            Game.Later(TimeSpan.FromDays(1));
        }
    }
}
