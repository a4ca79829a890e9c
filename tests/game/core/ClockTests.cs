/*
 * Moves a game's clock to wrong dates and back, and checks that cooldowns, seasons, paid days,
 * letters and resets come out as if it had been right throughout. The clock is moved by Later,
 * with a negative span to go back, or by a Restart at another date. The tests of paid days share a
 * pattern: Pay starts the spans, DaysIn reads what is left of them, and once the clock has
 * returned this is compared with an earlier reading or a fixed count. The slack in those
 * comparisons takes up the hours that pass between visits.
 */
using Moments;

namespace Tests.Game.Core;

public sealed class ClockTests
{
    /// <summary>
    /// Counted in years of 365 days: 3 × 365 = 1,095 days are 156 weeks and 3 days, so the clock
    /// keeps its time of day but stands on another weekday.
    /// </summary>
    const int YearsAhead = 3;

    /// <summary>A game in which much that goes by the clock was used while the clock was years ahead.</summary>
    static TestGame PlayedYearsAhead()
    {
        var game = new TestGame(new FullDockMoment());
        game.Later(TimeSpan.FromDays(365 * YearsAhead));
        var schedules = game.Get<TemporaryEventsModule>();
        game.Tester.Do(() =>
        {
            // An event is started in each schedule while the date is wrong, so its start lies
            // three years ahead once the clock is right. The calls below leave such dates in the
            // pass, the roulette, the generator and the boosters too.
            for (int i = 0; i < schedules.ScheduleCount; i++) schedules.StartNextEvent(i);
            game.Get<QuestBattlePassModule>().TryInitEmptyBattlePass();
            game.Get<MetaRouletteModule>().TryFillStartPeriodTime();
            Assert.True(game.Get<MetaRouletteModule>().MarkUseAds());
            game.Get<IdleGeneratorsModule>().TakeItems("PennyPress");
            var grease = game.Get<GigaGrindTemporaryBoostersModule>();
            foreach (var booster in grease.All) grease.ActivateFree(booster);
        });
        return game;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nothing_waits_for_a_time_that_only_a_wrong_clock_has_seen(bool restarts)
    {
        var ahead = PlayedYearsAhead();
        // A running game goes back by exactly the days that it was put ahead. With restarts the
        // step is left out, and the correction has to happen while the saved game is loaded.
        if (!restarts) ahead.Later(TimeSpan.FromDays(-365 * YearsAhead));
        using var game = restarts ? ahead.Restart(new FullDockMoment()) : ahead;
        var schedules = game.Get<TemporaryEventsModule>();
        var carousel = game.Get<MetaRouletteModule>();
        var grease = game.Get<GigaGrindTemporaryBoostersModule>();
        // Passes when no cooldown runs as well as when a short one does. Only a wait of more than
        // a day, which a mark left in the future would cause, fails. The schedules below are
        // checked in the same way, with 14 days.
        Assert.False(carousel.TryGetAdsCooldownTimeLeft(out var left) && left > TimeSpan.FromDays(1));
        Assert.InRange(carousel.TimeLeft, TimeSpan.FromHours(1), TimeSpan.FromDays(7));
        Assert.InRange(game.Get<VIPShopModule>().TimeLeft, TimeSpan.Zero, TimeSpan.FromDays(1));
        Assert.InRange(game.Get<QuestBattlePassModule>().GetTimeUntilReset(), TimeSpan.FromDays(1), TimeSpan.FromDays(60));
        Assert.All(Enumerable.Range(0, schedules.ScheduleCount),
            i => Assert.False(schedules.TryGetCooldownTimeLeft(i, out var rest) && rest > TimeSpan.FromDays(14)));
        Assert.DoesNotContain(grease.All, grease.FreeAvailable);        // what was taken then is not had twice

        // The press was emptied at the wrong date. Had it gone on counting from there, it would
        // have made nothing in these eleven minutes.
        game.Later(TimeSpan.FromMinutes(11));
        Assert.Equal(10, game.Get<IdleGeneratorsModule>().CurrentCount("PennyPress"));
        int days = 0;
        // The listener comes only now, after the clock was put right, so it counts the coming day
        // and not the resets that the jumps may have raised.
        game.Host.Scenes.Scope.Listen<DayResetEvent>(_ => days++);
        game.Later(TimeSpan.FromDays(1));
        Assert.Equal(1, days);
        Assert.Contains(grease.All, grease.FreeAvailable);
    }

    [Theory, InlineData(5), InlineData(30), InlineData(365)]
    public void The_first_day_is_counted_from_also_when_the_clock_was_ahead_on_it(int days)
    {
        var today = Moment.OrdinaryDay;
        // The first start happens on the wrong date and the second on the right one, an hour after
        // the true beginning.
        using var game = new TestGame(options: Moment.Options.At(today.AddDays(days))).Restart(at: today.AddHours(1));
        // Eight days carry the clock past the wrong first date when it was 5 days ahead, but not
        // when it was 30 or 365. The true first day must be reported in both situations.
        game.Later(TimeSpan.FromDays(8));
        Assert.Equal(today, game.Get<ITimeProvider>().GetFirstStartGameTime(), TimeSpan.FromHours(2));
    }

    /// <summary>How many days are left of the Teapot, the pass, the club card, a letter and the season.</summary>
    static double[] DaysIn(TestGame game)
    {
        var now = game.Get<ITimeProvider>().GetTime();
        // The subscription counts only while its drone is owned. If the drone is lost the first
        // number falls to 0, and the comparison fails even though the store still knows an expiry
        // date.
        bool hasTeapot = game.Get<GameResourcesModule>().Count("Teapot_Drone") == 1;
        game.Get<GigaGrindModule>().TryGetRewardsPassTime(out var pass);
        game.Get<VipCardModule>().TryGetTimeLeft(out var club);
        // The letter from Pay is known by its five coins, and the last such letter is taken.
        // Without one, or without an expiry date on it, now stands in below and gives 0 days.
        var letter = game.Get<LocalMailModule>().GetLocalMails().LastOrDefault(mail => mail.Items is [{ count: 5 }]);
        // The order matters to the callers: [..^1] cuts off the season, and [1..3] picks the pass
        // and the club card.
        return
        [
            hasTeapot ? (game.Get<IStoreManager>().GetSubscriptionInfo(Year).ExpireDate - now).TotalDays : 0,
            pass.TotalDays, club.TotalDays, ((letter?.ExpiresDate ?? now) - now).TotalDays,
            game.Get<QuestBattlePassModule>().GetTimeUntilReset().TotalDays,
        ];
    }

    const string Year = "Teapot_Year";

    static void BuyPass(TestGame game) => game.Get<ShopModule>().Process(game.Tester.Def<ByRealShopData>("CleaningPassMonth_Shop"));

    static void Pay(TestGame game) => game.Tester.Do(() =>
    {
        var now = game.Get<ITimeProvider>().GetTime();
        // The year runs from the date that the clock shows at this moment, right or wrong. The
        // purchase has to be pending before RestorePurchases is called, which is what brings it
        // into the game.
        game.Get<StoreJournalState>().Pending.Add(new(Guid.NewGuid(), new(Year, "Teapot_Offer", ""), 9.99m, now, now.AddDays(365), false));
        game.Get<IStoreManager>().RestorePurchases();
        BuyPass(game);
        game.Get<ShopModule>().Process(game.Get<VIPCardConfig>());
        game.Get<LocalMailModule>().PostUnclaimed([new ResourceRewardData(game.Tester.Def<GameResourceBase>("Coins_Res"), 5)]);
    });

    /// <summary>
    /// The player pays while the clock is right, or while it is wrong. It is put right at the next start, or while the game runs.
    /// </summary>
    [Theory]
    [InlineData(10, false, false)]
    [InlineData(20, false, true)]
    [InlineData(400, false, false)]
    [InlineData(400, false, true)]
    [InlineData(400, true, false)]
    [InlineData(20, true, true)]
    [InlineData(-5, false, true)]
    [InlineData(-10, false, true)]
    [InlineData(-12, false, false)]
    [InlineData(-30, true, false)]
    [InlineData(-30, false, true)]
    [InlineData(-400, false, false)]
    [InlineData(-400, true, true)]
    public void Paid_days_are_neither_lost_nor_won_by_a_clock_that_was_wrong(int ahead, bool isPaidThen, bool restarts)
    {
        // Not declared with using, because GoTo may put a restarted game in its place. The last
        // one is disposed through after.
        var game = new TestGame(new FullDockMoment());
        var right = Moment.OrdinaryDay;
        if (!isPaidThen)
        {
            Pay(game);
            // Ten days pass between paying and the error, so the spans are partly used when they
            // are read: of the pass's 30 days about 20 are left. After a trip of 400 days and back
            // it must still be about 20.
            GoTo(right = right.AddDays(10));
        }
        double[] had = isPaidThen ? [] : DaysIn(game);
        GoTo(right.AddDays(ahead).AddHours(1));
        if (isPaidThen) Pay(game);
        game.Get<LocalMailModule>().GetLocalMails();            // the mailbox is looked into meanwhile
        // Read only now, since what was paid on the wrong date has no earlier reading. These days
        // were counted by the wrong clock and must survive its correction.
        if (isPaidThen) had = DaysIn(game);
        game.Tester.Wait(2);
        GoTo(right.AddHours(2));
        game.Tester.Wait(2);
        using var after = game;
        // Zip stops at the shorter list, so cutting the season from had is enough to leave it out
        // of the comparison.
        if (ahead > 0) had = had[..^1];         // that season has ended
        Assert.All(had.Zip(DaysIn(after)), days => Assert.Equal(days.First, days.Second, 1.1));
        Assert.Equal(Moment.OrdinaryDay, after.Get<ITimeProvider>().GetFirstStartGameTime(), TimeSpan.FromHours(3));

        // Restart takes the date itself, while Later needs the way to it, which is negative when
        // the date lies behind the clock.
        void GoTo(DateTime time)
        {
            if (restarts) game = game.Restart(new FullDockMoment(), at: time);
            else game.Later(time - game.Get<ITimeProvider>().GetTime());
        }
    }

    /// <summary>The pass and the club card are bought on the second of these days, as the clock shows them.</summary>
    [Theory]
    [InlineData(30, 0, -40, -80, 0)]            // set back twice, and right again
    [InlineData(15, 10, 0, 0, 25)]              // put right, then away for 25 days: only the ten that it was ahead are given again
    [InlineData(30, 0, 377, 13)]                // ahead when he comes back after twelve days
    [InlineData(30, 0, 377, 389, 25)]           // and away once more before it is put right
    [InlineData(30, 0, -353, 13)]               // the same with a clock that is behind
    public void Each_way_of_the_clock_counts_for_itself(int left, params int[] days)
    {
        using var game = new TestGame(new FullDockMoment());
        for (int visit = 0; visit < days.Length; visit++)
        {
            // An hour is added for each visit, so that time goes on even between two visits with
            // the same day number.
            game.Later(Moment.OrdinaryDay.AddDays(days[visit]).AddHours(visit) - game.Get<ITimeProvider>().GetTime());
            if (visit == 1) game.Tester.Do(() => Pay(game));
            game.Tester.Wait(2);
        }
        // In the second row the clock shows day 10, then day 0, where the pass is bought to last
        // until day 30. On day 25 five days are left, and the ten given again make 15.
        Assert.All(DaysIn(game)[1..3], days => Assert.Equal(left, days, 1.1));
    }

    [Fact]
    public void The_day_on_which_a_clock_is_put_right_brings_its_gifts()
    {
        using var game = new TestGame();
        game.Later(TimeSpan.FromDays(365));
        int days = 0;
        // Listening begins after the leap of a year, so only the way back can raise the reset.
        // That way ends one day after the start: 365 - 364 = 1.
        game.Host.Scenes.Scope.Listen<DayResetEvent>(_ => days++);
        game.Later(TimeSpan.FromDays(-364));
        Assert.Equal(1, days);
    }

    /// <summary>The earlier version deleted the jump that a return had undone, and noted the return with no days.</summary>
    [Fact]
    public void A_clock_that_was_half_put_right_by_an_earlier_version_is_put_right_by_this_one()
    {
        using var game = new TestGame(new FullDockMoment());
        game.Tester.Do(() => BuyPass(game));
        // The clock ends up 20, then 60, then again 20 days behind. Three jumps have to be noted
        // for the edit below, and the last 20 days then bring the sum to 0, which is why the whole
        // 30 days are expected.
        foreach (int days in (int[])[-20, -40, 40])
        {
            game.Later(TimeSpan.FromDays(days));
            game.Tester.Wait(2);
        }
        var jumps = game.Get<MetaCore>().SavesCounterState.SetBacks;
        // Takes out the jump of -40, which moves the return of 40 to index 1, where its days are
        // then cleared. The other order would clear the wrong entry.
        jumps.RemoveAt(1);
        jumps[1].Days = 0;
        game.Later(TimeSpan.FromDays(20));
        game.Tester.Wait(2);
        Assert.True(game.Get<GigaGrindModule>().TryGetRewardsPassTime(out var pass));
        Assert.Equal(30, pass.TotalDays, 1.1);
    }

    /// <summary>CLOCKS=500 tries so many ways.</summary>
    [Fact]
    public void Whatever_way_a_clock_took_as_much_is_left_as_if_it_had_been_right()
    {
        int ways = int.Parse(Environment.GetEnvironmentVariable("CLOCKS") ?? "6");
        // Parallel.For adds from several threads at once, which a plain list does not allow.
        var complaints = new System.Collections.Concurrent.ConcurrentBag<string>();
        Parallel.For(0, ways, seed => { if (LossOn(seed) is { } loss) complaints.Add(loss); });
        complaints.AssertNone();
    }

    /// <summary>The player looks in on right and wrong dates, hours apart, and pays on one of them. At last the clock is right.</summary>
    static string? LossOn(int seed)
    {
        // Every choice comes from this one generator, so a seed named in a complaint gives the
        // same dates and payday again.
        var chance = new Random(seed);
        // Two to seven visits, a third of them meant to be right and the others wrong by a
        // multiple of ten days from -60 to 60. The 0 at the end is the visit on which the clock is
        // right at last.
        int[] wrong = [.. Enumerable.Range(0, chance.Next(2, 8)).Select(_ => chance.Next(3) == 0 ? 0 : 10 * chance.Next(-6, 7)), 0];
        // The bound leaves out the last index, so at least one more visit follows the payment.
        int payday = chance.Next(wrong.Length - 1);
        double[] due = [];
        var game = new TestGame(new FullDockMoment());
        var right = Moment.OrdinaryDay;
        for (int visit = 0; visit < wrong.Length; visit++)
        {
            int hours = chance.Next(1, 6);
            right = right.AddHours(hours);
            // Real hours use up what was paid for, whatever date is shown. Before the payday the
            // list is empty and stays so. Dividing by 24.0 keeps the fraction, which a
            // whole-number division would turn into 0.
            due = [.. due.Select(days => days - hours / 24.0)];
            var shown = right.AddDays(wrong[visit]);
            if (chance.Next(3) == 0) game = game.Restart(new FullDockMoment(), at: shown);
            else game.Later(shown - game.Get<ITimeProvider>().GetTime());
            if (visit == payday)
            {
                Pay(game);
                due = DaysIn(game)[..^1];       // a season may end meanwhile
            }
            game.Tester.Wait(2);
        }
        using var after = game;
        double[] left = DaysIn(after)[..^1];
        return due.Zip(left).All(days => Math.Abs(days.First - days.Second) < 0.5) ? null
            : $"{seed}: wrong by {string.Join(", ", wrong)} days, paid on visit {payday}; "
                + $"due {Written(due)}, left {Written(left)}";

        static string Written(double[] days) => string.Join(" ", days.Select(each => $"{each:0.0}"));
    }

    [Fact]
    public void A_month_of_letters_outlasts_a_look_at_a_later_date()
    {
        using var game = new TestGame();
        var mailbox = game.Get<LocalMailModule>();
        for (int i = 0; i < 30; i++) Post();
        // The count is read from the mailbox instead of taken as 30, so the test holds for
        // whatever letters it keeps.
        int had = mailbox.GetLocalMails().Count;
        game.Later(TimeSpan.FromDays(40));
        Post();
        game.Later(TimeSpan.FromDays(-40));
        Assert.Equal(had + 1, mailbox.GetLocalMails().Count);

        void Post() => mailbox.PostUnclaimed([new ResourceRewardData(game.Tester.Def<GameResourceBase>("Coins_Res"), 5)]);
    }

    [Fact]
    public void Dates_that_a_clock_behind_has_made_alike_return_apart()
    {
        using var game = new TestGame();
        var behind = TimeSpan.FromDays(20);
        var now = game.Get<ITimeProvider>().GetTime();
        // One date lies 20 days back and the other is now. With the clock 20 days behind, pulling
        // the later date back to the present would make them equal, and a plain shift forward
        // could not part them again. They are compared without tolerance.
        var (praise, bottle) = (game.Get<RateUsState>(), game.Get<MetaOffersModuleState>());
        (praise.lastTimeShowed, bottle.lastDisplayedTime) = (now - behind, now);
        game.Later(-behind);
        game.Later(behind);
        Assert.Equal((now - behind, now), (praise.lastTimeShowed.Time, bottle.lastDisplayedTime.Time));
    }

    [Fact]
    public void A_board_has_lost_no_day_when_the_clock_is_right_again()
    {
        using var game = new TestGame(new FullDockMoment());
        var board = game.Get<SupplyRunLeaderboardModule>();
        board.GetStateWithStartDateUpdate();
        game.Later(TimeSpan.FromDays(20));
        game.Later(TimeSpan.FromDays(-19));
        // One day has passed in sum, 20 - 19, and the first day has number 1.
        Assert.Equal(2, board.GetTodayNumberInPeriod());
    }

    [Fact]
    public void The_next_day_and_the_next_week_begin_in_time_though_a_wrong_clock_showed_another_hour_and_weekday()
    {
        using var game = new TestGame(options: Moment.Options.At(Moment.OrdinaryDay));
        // 20.4 days are 20 days and 9.6 hours, so both the hour and the weekday differ. A reset
        // still set by the wrong hour would miss the 9 hours expected below by far more than the
        // tolerance of six minutes.
        var ahead = TimeSpan.FromDays(20.4);
        game.Later(TimeSpan.FromHours(5));
        game.Later(ahead);
        game.Later(-ahead);
        var resets = game.Get<ResettableModule>();
        Assert.Equal(9, resets.GetTimeUntilDayReset().TotalHours, 0.1);
        Assert.Equal(9 + 4 * 24, resets.GetTimeUntilWeekReset().TotalHours, 0.1);
    }

    /// <summary>The week's notes would be emptied on its last day.</summary>
    [Fact]
    public void No_week_ends_by_a_clock_that_was_behind()
    {
        using var game = new TestGame();
        game.Later(TimeSpan.FromDays(4));
        int weeks = 0;
        game.Host.Scenes.Scope.Listen<WeekResetEvent>(_ => weeks++);
        // From day 4 the clock falls to day -5, in an earlier week, and returns to day 4. Neither
        // way may count as a new week, which begins only with the step to day 5.
        game.Later(TimeSpan.FromDays(-9));
        game.Later(TimeSpan.FromDays(9));
        Assert.Equal(0, weeks);
        game.Later(TimeSpan.FromDays(1));
        Assert.Equal(1, weeks);
    }

    /// <summary>For a player who never opens a bottle, its periods are counted from the least of all dates.</summary>
    [Fact]
    public void A_date_that_counts_from_never_bears_the_return_of_the_clock()
    {
        using var game = new TestGame();
        game.Later(TimeSpan.FromDays(20));
        // Half an hour above the least date there is. Taking 20 days from it would throw, so the
        // test has no assertion and passes when the return goes through.
        game.Get<MetaOffersModuleState>().lastDisplayedTime = DateTime.MinValue.AddMinutes(30);
        game.Later(TimeSpan.FromDays(-20));
    }
}
