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
}
