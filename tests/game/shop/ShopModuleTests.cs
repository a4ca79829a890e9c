/*
 * Takes ShopModule through its sales: which price pays, when an item is refused, what is handed
 * out and what the preview promises. Buy goes through Process and pays a price, while ProcessFree
 * hands the goods out without one. Some items are built in the test to isolate one rule, others
 * come from the game's definitions.
 */
using Art;
using Moments;

namespace Tests.Game.Shop;

public sealed class ShopModuleTests : Customer
{
    [Fact]
    public void Each_kind_is_paid_by_the_first_price_that_can_pay_or_refused_with_nothing_taken()
    {
        var ticket = Price(Tokens, 1);
        var fallback = Price(Coins, 10);
        var goods = Reward(Sandwiches, 1);
        // The prices are tried in the order ticket, low-priority price, own price. One price must
        // cover the whole count: three packs with two tickets held leave the tickets alone and
        // cost 3 * 5 = 15 crystals.
        var forCrystals = new ByInGameShopData
        {
            price = Price(Crystals, 5), alternativePrice = ticket, lowPriorityAlternativePrice = fallback, reward = goods,
        };
        // A ticket goes first here too, unless the advertisement was watched. The low-priority
        // price opens only when the period's advertisement is used up; before that, ten coins in
        // hand buy nothing.
        var forAd = new ByAdShopData
        {
            maxCountPerPeriod = 1, alternativePrice = ticket, lowPriorityAlternativePrice = fallback, reward = goods,
        };
        var once = new ByInGameShopData { price = Price(Crystals, 5), maxBuyCount = 1, reward = goods };
        var empty = new ByInGameShopData { price = Price(Crystals, 5) };
        // In this order: the one advertisement of the period is used up on the way.
        (string Case, Purchase Purchase, (int, int, int) Before, (int, int, int) After, int Given)[] table =
        [
            ("the only one", new(once), (0, 0, 10), (0, 0, 5), 1),
            ("sold out", new(once), (0, 0, 5), (0, 0, 5), 0),
            ("ticket first", new(forCrystals), (1, 10, 5), (0, 10, 5), 1),
            ("then the low-priority price", new(forCrystals), (0, 10, 5), (0, 0, 5), 1),
            ("then the price", new(forCrystals), (0, 9, 5), (0, 9, 0), 1),
            ("too poor", new(forCrystals), (0, 9, 4), (0, 9, 4), 0),
            ("three packs, tickets for two", new(forCrystals) { Count = 3 }, (2, 0, 15), (2, 0, 0), 3),
            ("a discount", new(forCrystals) { Price = Price(Crystals, 2) }, (0, 0, 5), (0, 0, 3), 1),
            ("no rewards", new(empty), (0, 0, 5), (0, 0, 5), 0),
            ("no advertisement seen", new(forAd), (0, 10, 0), (0, 10, 0), 0),
            ("a ticket spares it", new(forAd), (1, 10, 0), (0, 10, 0), 1),
            ("seen: the ticket stays", new(forAd) { AdWatched = true }, (1, 10, 0), (1, 10, 0), 1),
            ("seen, but none was left", new(forAd) { AdWatched = true }, (0, 10, 0), (0, 10, 0), 0),
            ("none left: the low-priority price", new(forAd), (0, 10, 0), (0, 0, 0), 1),
            ("none left and too poor", new(forAd), (0, 9, 0), (0, 9, 0), 0),
            ("the store has been paid", new(new ByRealShopData { reward = goods }), (1, 10, 5), (1, 10, 5), 1),
        ];
        foreach (var (name, purchase, (tokens, coins, crystals), after, given) in table)
        {
            SetCount(Tokens, tokens);
            SetCount(Coins, coins);
            SetCount(Crystals, crystals);
            SetCount(Sandwiches, 0);
            // Holds for each row only because the one item sold for real money stands last in the
            // table.
            Assert.False(ShopModule.AnyRealPurchase);
            bool bought = Buy(purchase);
            // The name is part of the comparison so that a failure tells which row it was.
            Assert.Equal((name, given > 0, after, given),
                (name, bought, (Count(Tokens), Count(Coins), Count(Crystals)), Count(Sandwiches)));
        }
        // The remaining count can fall below zero, so "any left" has to be asked as greater than
        // zero.
        Assert.Equal((true, -1, 3), (ShopModule.AnyRealPurchase, ShopModule.AdRemainedCount(forAd), ShopModule.AdWatchCount(forAd)));
    }

    [Fact]
    public void Each_button_says_that_its_good_was_had_as_often_as_it_can_be()
    {
        // A maxBuyCount of 0 is a real limit and not the absence of one: these items are sold out
        // before their first sale.
        var price = Price(Crystals, 5);
        var goods = Reward(Sandwiches, 1);
        (BaseMetaShopElement Button, IShopData Item)[] table =
        [
            (new ByAdShopElement(), new ByAdShopData { reward = goods, maxBuyCount = 0 }),
            (new ByInGameShopElement(), new ByInGameShopData { price = price, reward = goods, maxBuyCount = 0 }),
            (new LevelOffer(), new ByInGameBossShopData { price = price, reward = goods, maxBuyCount = 0 }),
            (new VIPByInGameShopElement(0), new VIPByInGameShopData { price = price, reward = goods, maxBuyCount = 0 }),
        ];
        SetCount(Crystals, 0);
        var window = Tester.Open<MonthlyCardsWindow>();
        foreach (var (button, item) in table)
        {
            Tester.Do(() => window.Add(button).Setup(item));
            Tester.Wait();
            Assert.True(button.IsSoldOut, button.GetType().Name);
            Assert.DoesNotContain(button.FindAll<Text>(), text => text.Style.Top == Skin.Lack);         // crystals would not help
        }
    }

    [Fact]
    public void Advertisements_come_back_with_their_day_or_week()
    {
        var daily = Def<ByAdShopData>("DailyTreat_Shop");
        var weekly = Def<ByAdShopData>("WeeklyTreat_Shop");
        IRewardCellData? came = null;
        // Tries five times and counts the successes, which gives the number of advertisements left
        // in the period.
        int Watch(ByAdShopData item) => Enumerable.Range(0, 5).Count(_ => Buy(new Purchase(item) { AdWatched = true }));
        Game.Get<EventBroker>().Listen<RewardsClaimedEvent>(e => came = e.rewards.First());
        // The weekly item goes first, so that the last reward heard, kept in came, is from the
        // daily one that is compared next.
        Assert.Equal((1, 3), (Watch(weekly), Watch(daily)));
        Assert.Equal(came, ShopModule.Preview(daily).Single());     // its card is ticked off, and shows what it held
        Assert.True(Game.Get<RewardSaveModule>().HasSavedRewards(daily, daily.rewards));
        NextDay();
        Assert.False(Game.Get<RewardSaveModule>().HasSavedRewards(daily, daily.rewards));
        Assert.Equal((3, 0), (Watch(daily), Watch(weekly)));
        var shown = ShopModule.Preview(weekly);     // tokens buy it all week long
        // Together with the day before this makes seven, so a week has ended as well. The preview
        // stays, while the advertisement is back.
        NextDay(6);
        Assert.Equal(shown, ShopModule.Preview(weekly));
        Assert.Equal((3, 1), (Watch(daily), Watch(weekly)));
    }

    [Fact]
    public void Packs_hold_specials_then_single_pass_entries_then_rolls_and_the_bonus_comes_once()
    {
        var pack = new InGameShopDataWithSinglePassRewards
        {
            price = Price(Crystals, 10),
            rewards = [Setting(Sandwiches, 1)],
            singlePassRewards = [new() { rewards = [Setting(Sandwiches, 100)] }],
            firstPurchaseReward = Reward(Tokens, 7),
            lockedRewards = [new() { LockedReward = Reward(Earplugs, 1) },
                new() { ClaimLock = new ByVipCardActiveLock(), LockedReward = Reward(Tokens, 1) }],
        };
        List<object> heard = [];
        Game.Get<EventBroker>().Listen<RewardsClaimedEvent>(e => heard.Add(e.source));
        Game.Get<EventBroker>().Listen<ItemPurchasedEvent>(e => heard.Add(e.Count));
        SetCount(Crystals, 60);
        SetCount(Sandwiches, 0);
        int specials = 2;
        bool OpenSpecial(List<ResourceRewardData> rewards)
        {
            // From 2 the counter goes to 1, 0 and -1: the first two calls add a reward and return
            // true, the third adds nothing and returns false.
            if (specials-- > 0) rewards.Add(Reward(Sandwiches, 1000));
            return specials >= 0;
        }

        Buy(new Purchase(pack) { Count = 5, TryOpenSpecial = OpenSpecial });
        // Five packs cost 50 of the 60 crystals. Two are specials (2000), one takes the
        // single-pass entry (100) and two are rolled (2), together 2102. The bonus of 7 comes
        // once, the open extra reward once a pack, and the one behind the card's lock not at all.
        Assert.Equal((10, 2102, 7, 5), (Count(Crystals), Count(Sandwiches), Count(Tokens), Count(Earplugs)));
        // Five packs bought together are announced as one claim and one purchase, in that order.
        Assert.Equal(["MetaShop_", 5], heard);
        Buy(pack);
        Tester.Do(() => ShopModule.ProcessFree(pack, RewardSource.MetaShop));
        // The paid pack and the free one add a sandwich each, but only the paid one brings the
        // extra reward. The count is 2 because it goes by purchases, not packs, and leaves out the
        // free one.
        Assert.Equal(
            (0, 2104, 7, 6, 2),
            (Count(Crystals), Count(Sandwiches), Count(Tokens), Count(Earplugs), ShopModule.PurchaseCount(pack)));
    }

    [Fact]
    public void What_was_shown_is_given_and_the_next_purchase_is_rolled_anew()
    {
        var item = Def<ByInGameShopData>("ClubGearL_Shop");
        // Select is lazy: the eight rounds and their checks run when Distinct walks through them
        // below. Walking through shown twice would give out eight more.
        var shown = Enumerable.Range(0, 8).Select(_ =>
        {
            string id = ShopModule.Preview(item).Single().Id;
            int before = Count(id);
            Tester.Do(() => ShopModule.ProcessFree(item, RewardSource.VIPCard));
            Assert.Equal(before + 1, Count(id));
            return id;
        });
        // Eight equal items in a row would mean that the roll is not renewed after a purchase.
        Assert.True(shown.Distinct().Count() > 1);
    }

    [Fact]
    public void Coins_cost_the_same_over_the_counter_and_for_a_player_who_is_short_of_them()
    {
        var sack = Def<ByInGameShopData>("Coins_Shop");
        Game.Host.Scenes.Scope.ForceOpen("Won_E05_Lock");
        int held = ShopModule.Preview(sack).Single().Count;
        Assert.True(held > sack.reward!.resCount, "this player's coins are scaled");
        // With no coins at all the player lacks the full price, so the deal has to cover exactly
        // one sack.
        SetCount(Coins, 0);
        Assert.True(Game.Get<ResourceExchangeDealFinder>().TryFindClosestDeal(Price(Coins, (uint)held), out var deal, out _));
        Assert.Equal((held, sack.price.count), (deal.reward.resCount, deal.price.count));
    }
}
