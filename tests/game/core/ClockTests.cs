using Moments;

namespace Tests.Game.Core;

public sealed class ClockTests
{
    const int YearsAhead = 3;

    /// <summary>Whatever goes by the clock, used once while that is years ahead.</summary>
    static TestGame PlayedYearsAhead()
    {
        var game = new TestGame(new FullDockMoment());
        game.Later(TimeSpan.FromDays(365 * YearsAhead));
        var schedules = game.Get<TemporaryEventsModule>();
        game.Tester.Do(() =>
        {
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
        if (!restarts) ahead.Later(TimeSpan.FromDays(-365 * YearsAhead));
        using var game = restarts ? ahead.Restart(new FullDockMoment()) : ahead;
        var schedules = game.Get<TemporaryEventsModule>();
        var carousel = game.Get<MetaRouletteModule>();
        var grease = game.Get<GigaGrindTemporaryBoostersModule>();
        Assert.False(carousel.TryGetAdsCooldownTimeLeft(out var left) && left > TimeSpan.FromDays(1));
        Assert.InRange(carousel.TimeLeft, TimeSpan.FromHours(1), TimeSpan.FromDays(7));
        Assert.InRange(game.Get<VIPShopModule>().TimeLeft, TimeSpan.Zero, TimeSpan.FromDays(1));
        Assert.InRange(game.Get<QuestBattlePassModule>().GetTimeUntilReset(), TimeSpan.FromDays(1), TimeSpan.FromDays(60));
        Assert.All(Enumerable.Range(0, schedules.ScheduleCount),
            i => Assert.False(schedules.TryGetCooldownTimeLeft(i, out var rest) && rest > TimeSpan.FromDays(14)));
        Assert.DoesNotContain(grease.All, grease.FreeAvailable);        // what was taken then is not had twice

        game.Later(TimeSpan.FromMinutes(11));
        Assert.Equal(10, game.Get<IdleGeneratorsModule>().CurrentCount("PennyPress"));
        int days = 0;
        game.Host.Scenes.Scope.Listen<DayResetEvent>(_ => days++);
        game.Later(TimeSpan.FromDays(1));
        Assert.Equal(1, days);
        Assert.Contains(grease.All, grease.FreeAvailable);
    }

    /// <summary>
    /// Paid by the right clock, or by the one that was ahead; that is put right at the next start, or while the game runs.
    /// </summary>
    [Theory]
    [InlineData(10, false, false)]
    [InlineData(20, false, true)]
    [InlineData(400, false, false)]
    [InlineData(400, false, true)]
    [InlineData(400, true, false)]
    [InlineData(20, true, true)]
    public void Paid_days_are_neither_lost_nor_won_by_a_clock_that_was_ahead(int days, bool isPaidThen, bool restarts)
    {
        const string Year = "Teapot_Year";
        var drone = "Teapot_Drone";
        var game = new TestGame(new FullDockMoment());
        if (isPaidThen) game.Later(TimeSpan.FromDays(days));
        game.Tester.Do(() =>
        {
            var now = game.Get<ITimeProvider>().GetTime();
            game.Get<StoreJournalState>().Pending.Add(
                new(Guid.NewGuid(), new(Year, "Teapot_Offer", ""), 9.99m, now, now.AddDays(365), false));
            game.Get<IStoreManager>().RestorePurchases();
            game.Get<ShopModule>().Process(game.Tester.Good<ByRealShopData>("CleaningPassMonth_Shop"));
            game.Get<LocalMailModule>().PostUnclaimed([new ResourceRewardData(game.Tester.Good<GameResourceBase>("Coins_Res"), 5)]);
        });
        if (!isPaidThen) game.Later(TimeSpan.FromDays(days));
        game.Get<LocalMailModule>().GetLocalMails();            // the mailbox is looked into meanwhile
        if (!restarts) game.Later(TimeSpan.FromDays(-days));
        using var after = restarts ? game.Restart(new FullDockMoment()) : game;
        after.Tester.Wait(2);

        var today = after.Get<ITimeProvider>().GetTime();
        Assert.InRange((after.Get<IStoreManager>().GetSubscriptionInfo(Year).ExpireDate - today).TotalDays, 364, 365.1);
        Assert.True(after.Get<GigaGrindModule>().TryGetRewardsPassTime(out var left));
        Assert.InRange(left.TotalDays, 29, 30.1);
        Assert.Equal(1, after.Get<GameResourcesModule>().Count(drone));
        Assert.InRange((after.Get<LocalMailModule>().GetLocalMails().Single().ExpiresDate - today).TotalDays, 13, 14.1);
    }
}
