/*
 * Checks the Soup Run event: the tries that let a run begin, the soup it earns and the leaderboard
 * that counts this soup against bots. The constructor asks RushTest for the second event, so the
 * board is already running when a test starts. Later moves the clock through the end of the board
 * and the rest after it, and StartNextEvent moves the schedule by hand. Some tests write straight
 * into the saved period or call the bot planner, where a played run could not give exact numbers.
 */
using Moments;

namespace Tests.Game.Modes;

public class SupplyRunTests() : RushTest(eventsBegun: 2)
{
    const string Soup = "Soup_Res";

    SupplyRunsModule Tries => Game.Get<SupplyRunsModule>();
    SupplyRunLeaderboardModule Board => Game.Get<SupplyRunLeaderboardModule>();
    /// <summary>
    /// Read from the state on each use, so it follows a new period, and what a test writes to it is
    /// what the board works with.
    /// </summary>
    LeaderboardData Period => Game.Get<SupplyRunLeaderboardState>().leaderboard;

    [Fact]
    public void A_run_takes_a_try_its_soup_counts_and_bowls_that_are_left_go_cold()
    {
        Assert.True(Game.Get<LocksResolver>()
            .IsUnlocked([new SupplyRunLeaderboardEverOpenedLock(), new ByCurrentTemporaryEventTypeLock()]));
        Enter(Game.Get<SupplyRunMode>().TryStart);
        // Keeps a fall of the pilot from ending the run before all the bowls are out.
        Game.Get<BattleRunData>().freeRevives = 99;
        var pilot = new Pilot(Tester);
        pilot.PlayUntil(() => Game.Get<Node>().FindAll<ResourcePickup>().Count() == 12);
        // Counted before the finish, since the bowls still shown at that moment are the ones lost.
        // Twelve bowls of 5 make 60, so with two left the stock must be 50.
        int left = Game.Get<Node>().FindAll<ResourcePickup>().Count(bowl => bowl.IsShown);
        Tester.Do(Game.Get<Level>().LevelScenario.ForceFinish);
        pilot.PlayRun();
        Tester.Wait(1);
        Tester.GoHome();
        Assert.True(Windows.IsActive<SupplyRunWindow>());
        Assert.Equal((1, 60 - 5 * left, Count(Soup)), (Tries.AvailableTriesCount, Count(Soup), Board.GetLeaderboardPoints()));
    }

    [Fact]
    public void Soup_of_a_run_that_began_in_time_counts_after_the_end()
    {
        Enter(Game.Get<SupplyRunMode>().TryStart);
        Game.Later(TimeSpan.FromDays(3));
        // The run is still going on, so soup gained after the end of the board counts. Without
        // such a run it does not, as the test of the whole season shows.
        Ledger.Add(Soup, 45);
        Assert.Equal((LeaderboardState.Completed, 45), (Board.GetState(), Board.GetLeaderboardPoints()));
    }

    [Fact]
    public void Bought_tries_have_a_ceiling_those_for_advertisements_a_limit_and_midnight_forgets_both()
    {
        Ledger.Add(Crystals, 30);
        // The calls in the tuple run from left to right, and the order matters: buying is refused
        // while the two daily tries are there, one advertisement makes them three, and a second
        // one is not allowed.
        Assert.Equal((false, true, false, 3), (Tries.TryBuy(), Tries.TrySpendAds(), Tries.TrySpendAds(), Tries.AvailableTriesCount));
        while (Tries.TrySpend()) { }
        Assert.False(Game.Get<SupplyRunMode>().TryStart());
        Assert.Equal((true, false, 1), (Tries.TryBuy(), Tries.TryBuy(), Tries.AvailableTriesCount));
        Game.Later(TimeSpan.FromDays(1));
        Assert.Equal((2, true), (Tries.AvailableTriesCount, Tries.AdsAvailable));
    }

    [Fact]
    public void The_board_runs_ends_pays_its_prize_once_and_rests()
    {
        Windows.Show<UI.InfoWindow>(w => w.SetParameters("claim"));         // keeps the next event waiting
        Assert.Equal(29, Period.leaderboardBotDataList.DistinctBy(bot => bot.botName).Count());
        Assert.Equal(30, Board.GetActualPlaceOrderList().Single(row => row.isPlayer).placeNumber);
        Ledger.Add(Soup, 1000);
        // Spending must not lower the points: the board still shows 1000 later, though only 100 of
        // that soup is left.
        Ledger.TrySpend(Soup, 900);
        Assert.Null(Board.TryFinishSeasonWithGettingRewards());

        Game.Later(TimeSpan.FromDays(3));
        // No run is open now, so these 5 go to the stock and leave the points at 1000.
        Ledger.Add(Soup, 5);
        Assert.Equal((LeaderboardState.Completed, 1000), (Board.GetState(), Board.GetLeaderboardPoints()));
        Assert.False(Game.Get<SupplyRunMode>().TryStart());
        var soup = Tester.Def<SupplyRunShopConfig>("SoupCup_Shop");
        var till = Game.Get<ShopModule>();
        Assert.True(till.CanSell(soup));
        Assert.InRange(Board.GetActualPlaceOrderList()[1].leaderboardPoints, 350, 720);
        Assert.All(Period.leaderboardBotDataList, bot => Assert.Empty(bot.eventDayDataList));
        // Recording has to begin before the window opens, because opening it is what pays the
        // prize.
        var claims = Record<GameResourceCountChanged>();
        Tester.Do(() => Windows.Show<SupplyRunWindow>());
        Tester.Wait();
        Assert.True(Windows.IsActive<LeaderboardRewardsWindow>() && claims.Count > 0);
        // Two days back and three forward end one day later than before. The board must have gone
        // to rest, and the turned clock must not bring the prize back.
        Game.Later(TimeSpan.FromDays(-2));
        Game.Later(TimeSpan.FromDays(3));
        Assert.Equal((LeaderboardState.Inactive, null), (Board.GetState(), Board.TryFinishSeasonWithGettingRewards()));
        var late = new Purchase(soup);
        // A purchase that arrives after the offer has closed is still processed, but marked as in
        // vain, and it does not use up the first-purchase bonus.
        Assert.Equal((false, true, true, true), (till.CanSell(soup), till.Process(late), late.IsInVain, till.HasFirstPurchaseBonus(soup)));

        Game.Get<TemporaryEventsModule>().StartNextEvent(0);
        Game.Get<TemporaryEventsModule>().StartNextEvent(0);
        // With the new period the soup, the points and the mark of the claimed prize are all
        // cleared, and the days count from 1 again.
        Assert.Equal((0, 0, 1, false), (Count(Soup), Board.GetLeaderboardPoints(), Board.GetTodayNumberInPeriod(), Period.wasPrizeClaimed));
    }

    [Fact]
    public void A_lucky_thing_in_the_prize_follows_in_its_own_window()
    {
        ResourceRewardData Reward(string id, int count) => new(Game.Get<DefinitionsProvider>().Get<GameResourceBase>(id), count);
        List<ResourceRewardData> prize = [Reward(Crystals, 5), Reward("RubberDuck_Extra", 1), Reward(Crystals, 5)];
        Tester.Do(() => Windows.Show<LeaderboardRewardsWindow>(w => w.Announce(prize)));
        Tester.Wait(2);
        // Three rewards make only two views here; the duck is shown after the tap on CLAIM, in the
        // window for extra items.
        Assert.Equal(2, Tester.Find<LeaderboardRewardsWindow>().FindAll<ResourceItemView>().Count());
        Tester.Tap("CLAIM");
        Tester.Wait(1);
        Assert.Equal(["RubberDuck_Extra"], Tester.Find<ExtraItemRewardsWindow>().GetItems().Select(item => item.Id));
    }

    [Fact]
    public void A_prize_that_no_window_handed_over_is_paid_when_the_schedule_moves_on()
    {
        Windows.Show<UI.InfoWindow>(w => w.SetParameters("claim"));
        Game.Later(TimeSpan.FromDays(40));
        var claims = Record<RewardsClaimedEvent>();
        Tester.Do(() => Game.Get<TemporaryEventsModule>().StartNextEvent(0));
        Assert.Equal("leaderboardRewards", Assert.Single(claims).source);
    }

    /// <summary>
    /// The bots hold 110, 100, 90 and so on down to 10. With 95 points two bots are ahead, so the
    /// player takes place 3, the bots skip that number and his index is 2; the old place 9 becomes
    /// index 8. In the last row both indices stop at 10, the last of the eleven bots, though the
    /// place seen before was 40.
    /// </summary>
    [Theory]
    [InlineData(95, 9, "1 2 4 5 6 7 8 9 10 11 12", 8, 2)]
    [InlineData(90, 9, "1 2 3 5 6 7 8 9 10 11 12", 8, 3)]          // a tie is lost
    [InlineData(0, 40, "1 2 3 4 5 6 7 8 9 10 12", 10, 10)]
    public void A_change_of_place_leaves_a_gap_among_the_bots(int points, int seenAt, string numbers, int from, int to)
    {
        Period.leaderboardBotDataList =
            [.. Enumerable.Range(1, 11).Select(i => new LeaderboardBotData { id = 1, leaderboardPoints = 10 * i })];
        Period.leaderboardPoints = points;
        Period.lastPlayerPlace = seenAt;
        var change = Board.GetActualPlaceOrderListWithOldPlayerPlace();
        Assert.Equal((numbers, from, to),
            (string.Join(' ', change.Bots.Select(row => row.placeNumber)), change.IndexOfFakePlace, change.IndexOfPlayerPlace));
    }

    [Fact]
    public void Bots_get_names_of_their_own_from_a_short_list_and_no_more_progress_rewards_than_allowed()
    {
        // With a probability of 1 this bot would get a progress reward on each of the three days,
        // so only the limit of 2 can leave the third day empty. One name for three bots forces the
        // numbered endings.
        var keen = new LeaderboardBot
        {
            progressRewardsProbabilityPerDay = 1,
            defaultNamesConfig = new() { DefaultNames = ["Dot"] },
            activityPeriodList = new() { activityPeriods = [new()] },
        };
        var bots = Game.Get<LeaderboardBotPlanner>().CreateBotsForSave(new SupplyRunLeaderboardConfig
        {
            templateResource = Res(Soup),
            periodInDays = 3,
            maxProgressRewardsCount = 2,
            leaderboardBotsList = [new() { leaderboardBot = keen, botsCount = 3 }],
        });
        Assert.Equal(["Dot", "Dot 2", "Dot 3"], bots.Select(bot => bot.botName));
        Assert.Equal([1, 1, 0], bots[2].eventDayDataList.Values.Select(day => day.progressRewardsList.Count));
    }

    [Fact]
    public void The_next_board_begins_when_the_rest_after_the_spins_is_over()
    {
        Game.Later(Board.GetStartDayOfNewLeaderboard() - Game.Get<ITimeProvider>().GetTime() - TimeSpan.FromMinutes(1));
        // The tolerance of 0.2 minutes allows for time that passes while the clock is being moved.
        Assert.Equal(1, Board.GetTimeUntilEndOfLeaderboardCooldown().TotalMinutes, 0.2);
        Assert.False(Board.IsActivePeriod());
    }
}
