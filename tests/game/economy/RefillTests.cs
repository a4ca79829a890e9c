/*
 * Tests what comes back with time: energy, batches of energy for sale, and daily and weekly
 * resets. The tests move the clock forwards and backwards and compare counts, so the amounts
 * follow from intervals that began at a known moment. ResetsAfter drives a separate
 * ResettableModule with its own state, and Counter records what it calls.
 */
namespace Tests.Game.Economy;

public class RefillTests : EconomyTest
{
    RestorableResourcesModule Refills => Game.Get<RestorableResourcesModule>();

    [Fact]
    public void Energy_keeps_the_interval_that_has_begun_and_stops_at_the_cap()
    {
        Game.Later(TimeSpan.FromHours(3));      // time spent full counts for nothing
        Ledger.TrySpend(Price((Energy, 10)), "test");
        Game.Later(TimeSpan.FromMinutes(16));
        // The cap is 60, so 50 are left after spending. Sixteen minutes hold two intervals of 6
        // and 4 minutes of a third: 52 now, the next in 2 minutes, and the other seven points take
        // 7 * 6 more.
        Assert.Equal(52, Ledger.Count(Energy));
        Assert.Equal(2, Refills.GetTimeToRefresh(Refills.Energy).TotalMinutes, 0.5);
        Assert.Equal(2 + 7 * 6, Refills.GetTimeToFull(Refills.Energy).TotalMinutes, 0.5);
        Game.Later(TimeSpan.FromDays(3));
        Assert.Equal(60, Ledger.Count(Energy));
        Assert.Equal(default, Refills.GetTimeToRefresh(Refills.Energy));
    }

    [Fact]
    public void A_restart_refills_nothing()
    {
        Game.Later(TimeSpan.FromHours(-3));
        Game.Get<RestorableResourcesModuleState>().SetChanged();        // or the clock of three hours ago is not on the disk
        Game.Get<SavesManager>().Save();
        Game.Later(TimeSpan.FromHours(3));
        Ledger.TrySpend(Price((Energy, 10)), "test");
        Game = Game.Restart();
        // The save holds a clock three hours old, time enough to refill all ten, yet the count
        // stays at 50.
        Assert.Equal(50, Ledger.Count(Energy));
    }

    [Fact]
    public void A_clock_that_was_a_year_ahead_does_not_stop_the_refill()
    {
        Game.Later(TimeSpan.FromDays(365));
        Ledger.TrySpend(Price((Energy, 10)), "test");
        // The interval began a year ahead of the clock that now holds. It must start again from
        // the present, or seven minutes would not bring the one point.
        Game.Later(TimeSpan.FromDays(-365));
        Game.Later(TimeSpan.FromMinutes(7));
        Assert.Equal(51, Ledger.Count(Energy));
    }

    [Fact]
    public void Batches_are_sold_while_they_last_and_their_clock_drops_what_had_begun()
    {
        var time = Game.Get<ITimeProvider>();
        // Starts just after midnight, so the first three steps below stay within one day.
        Game.Later(time.GetDay().AddDays(1) - time.GetTime() + TimeSpan.FromMinutes(1));
        Assert.False(Refills.AddByPrice(Refills.Energy));
        Ledger.Add(Crystals, 1000);
        // Five of seven tries succeed, the whole stock, and they lift the energy above its cap of
        // 60.
        Game.Host.Loop.Do(() => Assert.Equal(5, Enumerable.Range(0, 7).Count(_ => Refills.AddByPrice(Refills.Energy))));
        var batch = Refills.Energy.priceSettings;
        Assert.Equal((60 + 5 * batch.countPerBuy, 1000 - 5 * (int)batch.price!.count), (Ledger.Count(Energy), Ledger.Count(Crystals)));
        // The checks fall 6, 9, 11 and 24 hours after the purchases. An interval of four hours
        // fits: six give one batch and drop two hours, three more are too few, and two more make
        // five.
        foreach (var (hours, stock) in new[] { (6, 1), (3, 1), (2, 2), (13, 5) })
        {
            Game.Later(TimeSpan.FromHours(hours));
            Assert.Equal(stock, Refills.GetBuyRecoveryPoints(Refills.Energy));
        }
    }

    sealed class Counter(bool fails = false) : IDailyResettable, IWeeklyResettable
    {
        public (int Days, int Weeks) Resets;

        /// <summary>
        /// Throws before the sum is stored, so a failing counter keeps its old number.
        /// </summary>
        void IDailyResettable.Reset() => Resets.Days += fails ? throw new InvalidOperationException() : 1;
        void IWeeklyResettable.Reset() => Resets.Weeks++;
    }

    (int Days, int Weeks) ResetsAfter(double[] hoursFromSaturdayNoon, params Counter[] others)
    {
        var time = Game.Get<ITimeProvider>();
        var counter = new Counter();
        var noon = new DateTime(2030, 1, 5, 12, 0, 0);
        // Saturday and the week from Monday, 31 December count as reset already, so no reset is
        // due at noon.
        var state = new ResettableModuleState { lastResetDay = noon.Date, lastResetWeek = new DateTime(2029, 12, 31) };
        // The others stand before the counter, so a failing one is called first.
        ITick resets = new ResettableModule(
            state, time, Game.Get<SavesManager>(), Game.Get<EventBroker>(), Game.Get<Log>(),
            new(() => [.. others, counter]), new(() => [counter]));
        foreach (double hours in hoursFromSaturdayNoon)
        {
            // The hours count from noon each time and do not add up; the second Tick must find
            // nothing left to do.
            time.SyncTime(SystemTimer.GetTicks(), noon.AddHours(hours));
            resets.Tick(0);
            resets.Tick(0);
        }
        return counter.Resets;
    }

    /// <summary>
    /// 11.9 hours after noon is still Saturday and 12.1 is Sunday; 36.1 is Monday, which adds a day
    /// and the week.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 11.9)]
    [InlineData(1, 0, 12.1)]
    [InlineData(2, 1, 12.1, 36.1)]                  // Monday
    [InlineData(1, 1, 24 * 30.0)]                   // a month away is one of each
    [InlineData(1, 1, 40.0, 0.0, 40.0)]             // set back and forth: nothing twice
    public void Days_and_weeks_begin_once(int days, int weeks, params double[] hours) => Assert.Equal((days, weeks), ResetsAfter(hours));

    [Fact]
    public void A_module_that_fails_keeps_nobody_from_their_reset()
    {
        Assert.Equal((1, 0), ResetsAfter([13], new Counter(fails: true)));
        // Two ticks leave one fault, so the failed reset is not tried again on the second.
        Assert.Single(Game.TakeFaults());
    }
}
