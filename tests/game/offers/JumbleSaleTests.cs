/*
 * Tests the sale that turns spending into leaderboard points, together with its stalls, its chain
 * of offers, its daily tasks and its marks in the hub. The constructor brings the game to the
 * first day of that sale, and every module is then asked by the schedule index in Sale. Progress
 * belongs to one sale: the tests check that it survives a restart, ends with its time and never
 * leaks into the next one.
 */
using Moments;

namespace Tests.Game.Offers;

public sealed class JumbleSaleTests : OfferTest
{
    /// <summary>
    /// Runs for each test, since xUnit makes a new instance for every one; none depends on the
    /// progress of another.
    /// </summary>
    public JumbleSaleTests() => GoToFirstDayOf("JumbleSale_Event");

    ResourceSpendModule Spending => Game.Get<ResourceSpendModule>();
    ResourceSpendQuestsModule Quests => Game.Get<ResourceSpendQuestsModule>();
    ResourceSpendOffersModule Stalls => Game.Get<ResourceSpendOffersModule>();
    ResourceSpendSnakeOffersModule Chain => Game.Get<ResourceSpendSnakeOffersModule>();
    /// <summary>
    /// Looked up on every use, because days and restarts can change which schedule is running.
    /// First throws when there is none.
    /// </summary>
    int Sale => Spending.ScheduleIndices.First();

    [Fact]
    public void Energy_spent_while_it_is_on_is_points_until_the_server_has_them()
    {
        Spend("Energy_Res", 30);
        Spend(Coins, 30);
        // Energy brings 30 points and coins none; taking off the 20 that were sent leaves 10,
        // which must be saved over the restart.
        Spending.RemoveLeaderboardPoints("Event", sent: 20);
        Restart();
        Assert.Equal(10, Spending.GetLeaderboardPoints("Event"));

        // Jumps to the end of the sale. The points are read only afterwards, so the check is that
        // later spending adds nothing.
        Game.Later(Spending.TimeLeft(Sale));
        int before = Spending.GetLeaderboardPoints("Event");
        Spend("Energy_Res", 5);
        Assert.Equal(before, Spending.GetLeaderboardPoints("Event"));
    }

    [Fact]
    public void It_keeps_its_own_time_beside_another_sale_with_the_same_board()
    {
        var current = Game.Get<LeaderboardEventsModule>().CurrentLeaderboardEventConfigs;
        var (sale, left) = (current[Sale], Spending.TimeLeft(Sale));
        // The same sale is entered under two indices, so a search by its content would find the
        // wrong one first. The time has to be looked up by index; the tolerance allows for the
        // clock running on.
        current.Clear();
        current[-1] = sale;         // one that is over comes first
        current[Sale] = sale;
        Assert.Equal(left.TotalSeconds, Spending.TimeLeft(Sale).TotalSeconds, tolerance: 1);
    }

    [Fact]
    public void The_free_stall_is_daily_and_the_others_once()
    {
        Assert.Equal([true, false], [Stalls.TryClaimFreeReward(Sale), Stalls.TryClaimFreeReward(Sale)]);
        Buy(Def<IShopData>("StallBooks_Shop"));
        NextDay();
        Assert.Equal((true, false, true),
            (Stalls.CanClaimFreeReward(Sale), Stalls.CanBuyResettableOffer(Sale, "StallBooks_Offer"),
                Stalls.CanBuyResettableOffer(Sale, "StallCakes_Offer")));
    }

    [Fact]
    public void The_chain_goes_in_order_and_a_bought_link_skips_those_before_it()
    {
        var links = Chain.GetOffers(Sale);
        // Link 1 is refused until link 0 is taken, and no link can be taken twice.
        Assert.Equal([false, true, false, true], [Take(1), Take(0), Take(0), Take(1)]);
        // Buying link 4 passes over 2 and 3, so 2 is lost and 5 is next. Link 6 cannot be taken
        // this way, so the chain has nothing to claim and its mark goes out.
        Buy(links[4].ByRealShopData!);
        Assert.Equal([false, true, false], [Take(2), Take(5), Take(6)]);
        Assert.False(Chain.ShouldShowPoi(Sale));

        var entry = Tester.Find<UI.ResourceSpend.ResourcesHudResourceSpendButton>();
        Assert.True(entry.WantsAttention);          // the free stall is left
        Stalls.TryClaimFreeReward(Sale);
        Assert.False(entry.WantsAttention);

        bool Take(int link) => Chain.TryClaimNoRealOffer(Sale, links[link]);
    }

    [Fact]
    public void A_link_that_is_delivered_after_its_sale_skips_none_of_the_next()
    {
        var links = Chain.GetOffers(Sale);
        var bought = links.First(link => link.ByRealShopData != null);
        foreach (var link in links.TakeWhile(link => link != bought)) Assert.True(Chain.TryClaimNoRealOffer(Sale, link));
        // The note is taken while the old progress stands and travels with the purchase. Delivered
        // after the progress is cleared, it must not move the new chain, whose first link stays
        // open.
        var note = ShopModule.NoteFor(bought.ByRealShopData!);
        Chain.ClearProgress(Sale);
        Buy(new Purchase(bought.ByRealShopData!) { Note = note });
        Assert.True(Chain.CanClaimOffer(Sale, links[0]));
    }

    [Fact]
    public void What_was_earned_and_left_comes_as_one_letter_and_the_next_sale_begins_afresh()
    {
        Spend("Energy_Res", 20);
        Spend(Coins, 5000);
        Game.Host.Scenes.Scope.Repeat<EnemyKilledEvent>(300);
        Assert.False(Quests.CanClaimPhaseReward(Sale, 0));
        // The missions complete the round that the spending and the kills left unfinished. One of
        // the four tasks is then claimed, so three and the prize of the round remain for the
        // letter.
        Game.Host.Scenes.Scope.Repeat(2, new MissionPassedEvent(Grade.Common));
        Quests.Phase(Sale, 0)!.Claim("SaleEnergy1_Task");
        Chain.TryClaimNoRealOffer(Sale, Chain.GetOffers(Sale)[0]);
        Assert.Equal(
            (1, 4), (Quests.GetDayQuests(Sale, 0).Count(row => row.IsClaimed), Quests.GetDayQuestsCompletedAndAllCount(Sale, 0).Completed));

        NextDay(8);
        // The second restart would show a letter sent twice, as Single accepts exactly one match.
        Restart();
        Restart();
        // These ids have to stand in sorted order, because the letter's items are sorted before
        // the comparison.
        string[] left = [Coins, Crystals, "MainCard_Res", Sandwiches];       // three tasks, and the prize of their round
        Assert.Single(Game.Get<LocalMailModule>().GetLocalMails(),
            letter => letter.Items!.Select(item => item.id).Order().SequenceEqual(left));
        Assert.Equal((0, 0, false), (Spending.GetLeaderboardPoints("Event"),
            Quests.GetDayQuestsCompletedAndAllCount(Sale, 0).Completed, Quests.ShouldShowPoi(Sale)));
        Assert.True(Chain.CanClaimOffer(Sale, Chain.GetOffers(Sale)[0]));
    }

    [Fact]
    public void In_the_other_week_each_box_is_a_point()
    {
        GoToFirstDayOf("BoxSale_Event");
        SetCount(Crystals, 1000);
        Spend("Energy_Res", 30);
        // Two boxes in one purchase make two points; the energy spent before must not add to this
        // board.
        Buy(new Meta.Shop.Purchase(Def<IShopData>("LostPropertyBox_Shop")) { Count = 2 });
        Assert.Equal(2, Spending.GetLeaderboardPoints("Boxes"));
    }

    [Fact]
    public void The_shop_is_marked_for_the_lesser_price_of_its_exclusive_good_on_one_visit_and_for_the_other_always()
    {
        ByAdShopData good = new() { alternativePrice = Price(Crystals, 10), lowPriorityAlternativePrice = Price(Coins, 10) };
        // 9 coins do not reach the price of 10. With 10 the mark shows once and not again on the
        // next visit, while 10 crystals, the main price, light it even after that.
        Assert.Equal([false, true, false, true], [Visit(0, coins: 9), Visit(0, coins: 10), Visit(0, coins: 10), Visit(10, coins: 0)]);

        // Each visit makes a new manager and disposes of it, so the memory of the earlier mark has
        // to be kept outside it.
        bool Visit(int crystals, int coins)
        {
            SetCount(Crystals, crystals);
            SetCount(Coins, coins);
            using ExlusiveWeaponPoiManager mark = new(new() { ShopData = good }, Game.Get<GameResourcesModule>(), Spending);
            return mark.ShouldShowPoi;
        }
    }

    void GoToFirstDayOf(string eventId)
    {
        // More than two days must be left, so that a test can pass a day and still be within the
        // sale. The starter runs after every step to let a due sale begin, and the search stops
        // after 28 days.
        for (int day = 0; day < 28 && !(Spending.ConfigOf(Sale)?.Id == eventId && Spending.TimeLeft(Sale).TotalDays > 2); day++)
        {
            NextDay();
            Tester.Do(Game.Get<ResourceSpendStarter>().Start);
        }
        Tester.Wait();
    }

    void Spend(string id, int count)
    {
        // The amount is added first, so the spending cannot fail for lack of it and the stock ends
        // as it was.
        Game.Get<GameResourcesModule>().Add(id, count);
        Game.Get<GameResourcesModule>().TrySpend(id, count);
    }
}
