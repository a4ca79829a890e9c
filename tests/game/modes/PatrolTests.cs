/*
 * Checks the patrol tram, which gathers rewards as the clock goes on, and the errands of
 * QuickFarmModule. The tests move the game's clock with Later, then compare previews, claims and
 * stock. The roll of a reward and the hours of the reminder are checked on objects built by hand,
 * without waiting in the game.
 */
using Moments;

namespace Tests.Game.Modes;

public class PatrolTests : RushTest
{
    PatrolModule Patrol => Game.Get<PatrolModule>();

    [Theory]
    [InlineData(1, 60, 1, 0)]
    [InlineData(48, 1440, 24, 3)]
    public void The_tram_pays_what_it_shows_and_is_full_after_a_day(int hours, int coins, int sandwiches, int invitations)
    {
        Assert.False(Patrol.CanClaimRewards(out _));
        Game.Later(TimeSpan.FromHours(hours));
        var shown = Patrol.GetPreviewRewards();
        var claims = Record<PatrolClaimedEvent>();
        Tester.Do(Patrol.ClaimRewards);
        Assert.Equal((coins, sandwiches, invitations), (Count(Coins), Count(Sandwich), Count("OttoCard_Res")));
        Assert.Equal(shown.Sum(reward => reward.Count), claims.Single().Rewards.Sum(reward => reward.Count));
        Assert.Empty(Patrol.GetPreviewRewards());
    }

    [Fact]
    public void A_clock_set_back_pays_nothing_twice()
    {
        Game.Later(TimeSpan.FromHours(5));
        Tester.Do(Patrol.ClaimRewards);
        // The clock goes to four hours before the last claim, and the time ridden must read 0 and
        // not fall below it. The claim made there must not move the start back, or the four hours
        // that follow would be paid a second time.
        Game.Later(TimeSpan.FromHours(-4));
        Assert.Equal(0, Patrol.GetPatrolTime());
        Tester.Do(Patrol.ClaimRewards);
        Game.Later(TimeSpan.FromHours(4));
        Assert.Empty(Patrol.GetPreviewRewards());
    }

    [Fact]
    public void Quick_trams_run_out_come_back_and_leave_the_ride_alone()
    {
        Game.Later(TimeSpan.FromHours(2));
        int energy = Count(Energy);
        Tester.Do(() =>
        {
            Assert.Equal([true, true, true, false], Enumerable.Range(0, 4).Select(_ => Patrol.TryBuyQuickPatrol()).ToArray());
            Assert.Equal((true, false, false),
                (Patrol.TryGetQuickPatrolForAd(), Patrol.TryGetQuickPatrolForAd(), Patrol.TryGetQuickPatrolForFree()));
            // Three trams at 10 energy and one for an advertisement bring 240 coins each, while
            // the ordinary ride keeps its two hours.
            Assert.Equal((energy - 30, 4 * 240, 2), (Count(Energy), Count(Coins), Patrol.GetPatrolTime() / 3600));
            Game.Get<ShopModule>().Process(Game.Get<DefinitionsProvider>().Get<VIPCardConfig>());
            Assert.True(Patrol.TryGetQuickPatrolForFree());
        });
        // This is the time a ride takes to fill up, not the two hours ridden so far; the card has
        // raised it above the 24 hours of other players.
        Assert.Equal(28 * 3600, Patrol.PatrolTime);
        Game.Later(TimeSpan.FromDays(1));
        Assert.Equal(((3, 3), (1, 1), (1, 1)),
            (Patrol.RemainingQuickPatrolsForEnergy, Patrol.RemainingQuickPatrolsForAds, Patrol.RemainingFreeQuickPatrols));
    }

    [Fact]
    public void A_saved_roll_fixes_what_comes_and_not_how_much()
    {
        var entry = new PatrolReward
        {
            shouldBeSaved = true, timeForOneIteration = 60, sets = [Set(Reward(Coins), Reward(Sandwich), Reward(Crystals))],
        };
        var cargo = new PatrolCargo(
            new() { Rewards = [entry] }, Game.Get<PatrolPerks>(),
            Game.Get<RewardsApplier>(), Game.Get<RewardSaveModule>(), Game.Get<LocksResolver>());
        // The preview at 60 seconds makes one roll among three resources. The claim at 1200
        // seconds covers 20 iterations and must give 20 of that same resource; the slice cuts the
        // four-letter ending off its id.
        var shown = cargo.GetRewardsByTime(60, RewardSource.Patrol).Single();
        Assert.Equal($"20 {shown.Id[..^4]}", Describe(cargo.ClaimRewardsByTime(1200, RewardSource.Patrol)));
    }

    /// <summary>
    /// The expected hours count from midnight of the same day, so 40 is 16:00 on the next one.
    /// 18:00 is still let through, while 19:00, 23:00 and 03:00 are put off to the next 16:00.
    /// </summary>
    [Theory, InlineData(18, 18), InlineData(19, 40), InlineData(23, 40), InlineData(3, 16)]
    public void The_reminder_waits_for_the_end_of_the_silence(int hour, int expected)
    {
        var day = new DateTime(2024, 3, 6, 0, 0, 0, DateTimeKind.Utc);
        Assert.Equal(day.AddHours(expected), new PatrolConfig().AfterSilence(day.AddHours(hour)));
    }

    [Fact]
    public void An_errand_costs_the_entry_gives_what_it_showed_and_doubles_coins_once()
    {
        var errands = Game.Get<QuickFarmModule>();
        var scope = Game.Host.Scenes.Scope;
        var order = new QuickFarmOrder(scope.Episode(3));
        Assert.Null(errands.TryQuickFarm(new(scope.Episode(1))));
        Assert.Null(errands.TryQuickFarm(order, enterCondition: () => false));
        int energy = Count(Energy);
        errands.DoublesCoins = true;
        Game.Get<SavesManager>().Save();
        Game.Get<SafeFolder>().Flush();
        using (var after = Game.AfterKill()) Assert.True(after.Get<QuickFarmModule>().DoublesCoins);
        // The preview is read after the doubling is switched on, so it has to show the doubled
        // coins as well.
        string shown = Describe(errands.GetPreview(order).Cast<ResourceRewardData>());
        Assert.Equal(shown, Describe(errands.TryQuickFarm(order)!));
        Assert.Equal((200, energy - 5), (Count(Coins), Count(Energy)));
        Ledger.TrySpend(Energy, Count(Energy));
        Assert.Null(errands.TryQuickFarm(order));
        errands.TryQuickFarm(order with { IgnoreEnterCost = true, Modifiers = _ => 1.5f });
        // The second errand adds 150, which is 100 × 1.5. Had the doubling not been used up by the
        // first, it would have added 300.
        Assert.Equal(350, Count(Coins));
    }
}
