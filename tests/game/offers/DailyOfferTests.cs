/*
 * Tests the daily board with its progress bar, the bottle offer that comes twice a day, and the
 * coins offered after a visit to the gear. Most cases turn on a change of day: what was shown or
 * watched before midnight must still be paid, while the new day starts with a fresh board.
 * Expected amounts are taken from what the game shows before the claim, so that the tests do not
 * depend on how rewards are scaled or drawn.
 */
using Moments;

namespace Tests.Game.Offers;

public sealed class DailyOfferTests : OfferTest
{
    DailyOffersModule Board => Game.Get<DailyOffersModule>();

    [Fact]
    public void A_slot_gives_what_it_shows_once_a_day()
    {
        Tester.Open<DailyOffersWindow>();
        var free = Def<IDailyOfferShopData>("SpecialsFree_Shop");
        var shown = Board.GetRewards(free).Single();
        int before = Count(shown.Id);
        Tester.Tap("FREE");
        Assert.Equal(before + shown.Count, Count(shown.Id));
        Tester.TakeRewards();
        Tester.WatchAd();
        SetCount(Crystals, 11);
        Assert.False(Buy(Def<IShopData>("SpecialsSmall_Shop")));

        Restart();
        // The definition is fetched again by its id after the restart, and the rewards are
        // compared in their saved form, because the objects from before and after need not be the
        // same.
        free = Def<IDailyOfferShopData>(free.Id);
        // No points after the free gift and the advertisement: neither of them moves the bar.
        Assert.Equal((false, false, false, 0),
            (Board.HasFreeSlotToClaim, Buy(free), Board.IsSlotAvailable(Def<Slot>("SpecialsAd_Slot")), Board.Points));
        Assert.Equal(shown.GetRewardForSave(), Board.GetRewards(free).Single().GetRewardForSave());
        Tester.Open<DailyOffersWindow>();
        // The day changes while the window is open, and the free slot must be for sale again
        // without reopening it.
        NextDay();
        Tester.Wait();
        Assert.True(Buy(free));
    }

    [Fact]
    public void What_is_delivered_after_midnight_is_what_was_shown_and_leaves_the_new_board_alone()
    {
        var snack = Def<IDailyOfferShopData>("SpecialsSnack_Shop");
        Tester.Open<DailyOffersWindow>();
        var shown = Board.GetRewards(snack).Single();
        int before = Count(shown.Id);
        Tester.Tap(Tester.ButtonFor(snack.Id));
        // The reward was noted before midnight and is paid for after it. The player gets the noted
        // one, and the same slot of the new day must remain unsold.
        NextDay();              // while the store asks
        Tester.Wait(1);
        Tester.Tap("Pretend to pay");
        Assert.Equal((before + shown.Count, true), (Count(shown.Id), Board.CanSell(snack)));
    }

    [Fact]
    public void An_advertisement_that_runs_past_midnight_pays()
    {
        Board.TryFillSlots();
        NextDay();
        var treat = Def<IShopData>("SpecialsAd_Shop");
        // The refusal is evaluated first: the slot cannot be sold at this moment, but an
        // advertisement already watched still counts.
        Assert.Equal((false, true), (ShopModule.CanSell(treat), Buy(new Purchase(treat) { AdWatched = true })));
    }

    [Fact]
    public void The_bar_counts_days_with_a_store_purchase_and_begins_anew_with_its_period()
    {
        // Starting an hour into a new period gives the test its full length. Two days of buying
        // and four idle ones make six, and the points are still there; the seventh day clears
        // them.
        Game.Later(Board.GetTimeToRefresh() + TimeSpan.FromHours(1));
        // Each day has two purchases but adds one point, as days are counted and not purchases.
        Assert.Equal([1, 2], [BuyBoth(), BuyBoth()]);
        // With 2 points the first milestone pays once, and the one at 4 is out of reach.
        Assert.Equal(
            [true, false, false], [Board.TryClaimProgressReward(2), Board.TryClaimProgressReward(2), Board.TryClaimProgressReward(4)]);
        NextDay(4);
        Assert.Equal(2, Board.Points);
        NextDay();
        Tester.Wait();
        Assert.Equal((0, false), (Board.Points, Board.IsCollected(2)));

        int BuyBoth()
        {
            Tester.Wait();
            // The board of the new day has to be filled before anything on it can be bought.
            Board.TryFillSlots();
            Buy(Def<IShopData>("SpecialsSnack_Shop"));
            Buy(Def<IShopData>("SpecialsDinner_Shop"));
            NextDay();
            return Board.Points;
        }
    }

    [Fact]
    public void A_long_bar_scrolls_to_the_milestone_that_can_be_claimed()
    {
        ProgressBarWithProgressRewards bar = new();
        var strip = bar.InScroll(3000).Wide(600);
        Tester.Open<DailyOffersWindow>();
        Tester.Do(() => Tester.Find<DailyOffersWindow>().Add(strip));
        // With 1 day no milestone is reached and the strip stays at its start. With 4 days it goes
        // to the milestone at 2, a third of the way, and once that is claimed to the one at 4, two
        // thirds along.
        Assert.Equal([0, 33, 67], [PercentAt(days: 1), PercentAt(days: 4), PercentAt(days: 4, claimed: 2)]);

        int PercentAt(int days, int claimed = 0)
        {
            // The count is written straight into the state, which spares the test several days of
            // purchases.
            Game.Get<DailyOffersState>().firstBuyCount = days;
            Tester.Do(() =>
            {
                Board.TryClaimProgressReward(claimed);
                bar.Setup(Board);
            });
            Tester.Wait(1);
            return (int)MathF.Round(100 * strip.Part);
        }
    }

    [Fact]
    public void The_bottle_comes_twice_a_day_with_a_delay_and_pays_once_or_threefold()
    {
        var bottle = Game.Get<MetaOffersModule>();
        Assert.Null(bottle.GetAvailableOfferToDisplay());
        Game.Get<LocksResolver>().ForceOpen(Game.Get<MetaOffersConfig>().startLock!);

        Assert.Equal(1, Open(leave: () => Tester.Tap(Tester.Find<Picture>(picture => picture.Art == "close"))));
        Assert.Null(bottle.GetAvailableOfferToDisplay());
        // A fifth of a day is enough for the second bottle. The same wait after it brings none,
        // because two are the limit until the next day.
        NextDay(0.2);
        Assert.Equal(3, Open(leave: () => Tester.WatchAd()));
        NextDay(0.2);
        Assert.Null(bottle.GetAvailableOfferToDisplay());
        NextDay();
        Assert.Equal(1, Open(leave: TapBeside));

        void TapBeside()
        {
            Tester.Do(Tester.Find<MetaOffersWindow>().Find<Button>()!.Click);
            Tester.Tap("LEAVE IT");
        }

        int Open(Action leave)
        {
            var offer = bottle.GetAvailableOfferToDisplay()!;
            // The reward is scaled in advance and its stock set to 0, so the final count divided
            // by the scaled amount is the multiple paid: 1 for leaving, 3 for the advertisement.
            var reward = Game.Get<RewardsApplier>().PickScaledReward(offer.offerRewards[0], RewardSource.PopUpOffer);
            SetCount(reward.Id, 0);
            Tester.Open<MetaOffersWindow>(window => window.SetParameters(offer, bottle.OnOfferDisplayed));
            leave();
            Tester.TakeRewards();
            return Count(reward.Id) / reward.Count;
        }
    }

    [Fact]
    public void Without_a_bottle_the_offer_comes_up_by_itself_and_counts_as_shown()
    {
        var offers = Game.Get<MetaOffersModule>();
        Game.Get<LocksResolver>().ForceOpen(Game.Get<MetaOffersConfig>().startLock!);
        Tester.Do(new MetaOffersController(offers, Windows).Start);
        Tester.Wait();
        Tester.WatchAd();
        Assert.Null(offers.GetAvailableOfferToDisplay());
    }

    [Fact]
    public void Coins_are_offered_after_the_gear_to_one_who_lacks_nothing_else_and_once_a_visit()
    {
        Game.Get<LocksResolver>().ForceOpen(Game.Get<NoResourceOfferConfig>().startLock!);
        SetCount(Coins, 0);
        SetCount(Sandwiches, 5);
        // Needing 6 sandwiches with 5 in stock means that more than coins is lacking, so there is
        // no offer. Needing 5 leaves only the coins short and brings it; the same question again
        // is refused, as it has been offered already.
        Assert.Equal([false, true, false], [IsOffered(sandwiches: 6), IsOffered(sandwiches: 5), IsOffered(sandwiches: 5)]);

        bool IsOffered(uint sandwiches)
        {
            Tester.Open<InventoryWindow>();
            Tester.Do(() => Game.Get<EventBroker>()
                .Publish(new UpgradeWindowShownEvent([Price(Coins, 100), Price(Sandwiches, sandwiches)])));
            Tester.Wait();
            // Nothing may appear while the gear is open; the offer comes only on the way out.
            Assert.False(Windows.IsActive<MetaOffersWindow>());
            Tester.Back();
            bool offered = Windows.IsActive<MetaOffersWindow>();
            Tester.CloseAllPopUps();
            return offered;
        }
    }
}
