/*
 * Tests how prices are paid, lowered, exchanged and saved. Most cases fill the ledger, try a
 * purchase and compare the counts that are left, since a refused purchase must leave them as they
 * were. Modifiers and exchange deals are checked by their rounding, and shop packs by moving the
 * clock with Game.Later.
 */
using Lock = Data.Locks.Lock;

namespace Tests.Game.Economy;

public class PriceTests : EconomyTest
{
    /// <summary>
    /// Parts in the same resource are added up before the check: 60 + 40 takes the last of 100
    /// coins, 60 + 41 is refused. The row with uint.MaxValue would slip through if the count were
    /// turned into a negative int. A part of zero crystals does not stop the sandwich from being
    /// paid.
    /// </summary>
    [Theory]
    [InlineData(Coins, 60u, Sandwich, 5u, true, 40, 0)]
    [InlineData(Coins, 60u, Sandwich, 6u, false, 100, 5)]       // one is short: nothing is taken
    [InlineData(Coins, 60u, Coins, 40u, true, 0, 5)]
    [InlineData(Coins, 60u, Coins, 41u, false, 100, 5)]         // each alone could be paid
    [InlineData(Coins, uint.MaxValue, Sandwich, 1u, false, 100, 5)]
    [InlineData(Crystals, 0u, Sandwich, 1u, true, 100, 4)]
    public void A_price_is_paid_whole_or_not_at_all(string first, uint a, string second, uint b, bool paid, int coins, int sandwiches)
    {
        Ledger.AddRange([Reward(Coins, 100), Reward(Sandwich, 5)]);
        Assert.Equal(paid, Ledger.TrySpend(Price((first, a), (second, b)), "test"));
        Assert.Equal((coins, sandwiches), (Ledger.Count(Coins), Ledger.Count(Sandwich)));
    }

    [Fact]
    public void Nothing_and_items_are_no_price()
    {
        Ledger.Add(Weapon, 1);
        // The weapon is owned, so its price is refused for being an item and not for lack of it.
        // Each of the three refusals also logs a fault, which the count below relies on.
        Assert.All([Price(), Price((Coins, 0)), Price((Weapon, 1))], price => Assert.False(Ledger.TrySpend(price, "test")));
        Assert.Equal(3, Game.TakeFaults().Count(fault => fault.Text == "Try spend less then zero"));
    }

    [Fact]
    public void The_last_open_modifier_counts_and_is_rounded_up()
    {
        PriceModifierBase.Data By(float factor, Lock condition) => new() { Res = Res(Coins), Modifier = factor, Lock = condition };
        // The modifiers are read in order and the last open one decides: 0.1 is closed, so 0.5
        // applies and 5 coins become 2.5, rounded up to 3. The sandwiches keep their 5 because Res
        // names coins.
        var modifier = new SkinsUpgradePriceModifierData { Modifiers = [By(0.9f, Open), By(0.5f, Open), By(0.1f, Closed)] };
        Assert.Equal(
            [3u, 5u], modifier.Process(Game.Get<LocksResolver>(), Price((Coins, 5), (Sandwich, 5))).Price.Select(element => element.Count));

        var configured = Price((Coins, 5));
        int single = 1;
        // The lowered count is written into the copy, and configured must still total 5
        // afterwards. A copy that shared its elements would change the configured price for later
        // buyers.
        var copy = configured.Copy();
        uint count = copy.price[0].count;
        modifier.Process(Game.Get<LocksResolver>(), Res(Coins), ref count);
        // Half of 1 is rounded up to 1 again, so a modifier does not make a single coin free.
        modifier.Process(Game.Get<LocksResolver>(), Res(Coins), ref single);
        copy.price[0].count = count;
        Assert.Equal((3, 5, 1), (copy.Total(Res(Coins)), configured.Total(Res(Coins)), single));
    }

    /// <summary>
    /// With 100 of 250 coins held, 150 are missing, and at 40 per deal that takes 4 deals, which
    /// give 160. The price grows with them: 2 * 4 = 8 crystals or 3 * 4 = 12 sandwiches. With 7
    /// crystals the first deal is out of reach, and with 11 sandwiches the second is too, so the
    /// last is offered with isEnough false.
    /// </summary>
    [Theory]
    [InlineData(8, 0, Crystals, 8u, true)]
    [InlineData(7, 12, Sandwich, 12u, true)]
    [InlineData(7, 11, Sandwich, 12u, false)]
    public void The_first_deal_that_can_be_paid_is_offered_or_else_the_last(
        int crystals, int sandwiches, string paidIn, uint cost, bool enough)
    {
        ExchangeDeal Deal(string id, uint count) =>
            new() { reward = new() { resource = (GameResource)Res(Coins), resCount = 40 }, price = new(Res(id), count) };
        Ledger.AddRange([Reward(Coins, 100), Reward(Crystals, crystals), Reward(Sandwich, sandwiches)]);
        var config = new ResourceExchangeConfig { deals = [Deal(Crystals, 2), Deal(Sandwich, 3)] };
        var finder = new ResourceExchangeDealFinder(config, Ledger, Game.Get<RewardsApplier>());
        Assert.True(finder.TryFindClosestDeal(new PriceData.PriceElement(Res(Coins), 250), out var deal, out bool isEnough));
        Assert.Equal((160, paidIn, cost, enough), (deal.reward.resCount, deal.price.res.Id, deal.price.count, isEnough));
        // The 100 coins wanted are already there, so nothing is missing and no deal is found.
        Assert.False(finder.TryFindClosestDeal(new PriceData.PriceElement(Res(Coins), 100), out _, out _));
    }

    [Fact]
    public void A_player_who_is_short_can_buy_the_rest()
    {
        var exchange = Game.Get<GameResourcesModuleWithExchange>();
        Ledger.AddRange([Reward(Coins, 700), Reward(Crystals, 60)]);
        Assert.Equal(SpendResult.False, exchange.TrySpend(Price((Sandwich, 1)), "test"));
        // Each 600 alone is covered by the 700 coins, but together they make 1200. The shortage of
        // coins can be exchanged, unlike that of the sandwich above.
        Game.Host.Loop.Do(() => Assert.Equal(SpendResult.FalseCanExchange, exchange.TrySpend(Price((Coins, 600), (Coins, 600)), "test")));
        Game.Tester.Wait();
        Game.Tester.Tap(Game.Tester.Find<ResourceExchangeWindow>().Find<PriceButton>()!);
        // The tap buys 1000 coins for 50 crystals: 700 + 1000 and 60 - 50. The refused price of
        // 1200 stays unpaid.
        Assert.Equal((1700, 10), (Ledger.Count(Coins), Ledger.Count(Crystals)));
        Assert.True(Game.Get<UiWindowsManager>().IsActive<RewardsWindow>());
    }

    [Fact]
    public void No_save_holds_a_price_without_what_it_bought()
    {
        Ledger.Add(Crystals, 500);
        var saves = Game.Get<SavesManager>();
        var refills = Game.Get<Meta.RestorableResources.RestorableResourcesModule>();
        var pack = new GameResourceShopItem
        {
            priceData = Price((Crystals, 5)), resourceData = Reward(Coins, 10), maxPurchasesCount = 1, timeToRestoreOnePurchaseSeconds = 60,
        };
        (string, Action)[] purchases =
        [
            ("exchange", () => Game.Get<GameResourcesModuleWithExchange>().TryExchange(Game.Get<ResourceExchangeConfig>().deals[0])),
            ("energy", () => refills.AddByPrice(refills.Energy)),
            ("pack", () => Game.Get<GameResourcesShopModule>().TryBuy(pack)),
            ("chest", () => Game.Get<RewardsApplier>().ApplyRewards([Reward(Coins, 1), Reward(Crystals, 1)])),
        ];
        var ledger = Ledger;            // the last save comes when the game has ended
        string Purse() => $"{ledger.Count(Coins)} {ledger.Count(Crystals)} {ledger.Count(Energy)}";
        List<string> saved = [];
        saves.BeforeSave += () => saved.Add(Purse());
        // Asks for a save at each change of a count, also in the middle of a purchase, when the
        // price may be gone and the goods not yet there.
        using var eager = Game.Get<EventBroker>().Listen<GameResourceCountChanged>(change => saves.Save());
        foreach (var (name, buy) in purchases)
        {
            saved.Clear();
            Game.Tester.Do(buy);
            // One record that equals the final purse shows that the saves asked for on the way
            // were held back until the purchase was whole. The name stands on both sides so that a
            // failure tells which purchase it was.
            Assert.Equal((name, Purse()), (name, Assert.Single(saved)));
        }
    }

    [Fact]
    public void A_gate_is_paid_for_once_and_one_without_a_price_is_open()
    {
        var wares = Define(("GameResource", """{ "Coins_Res": { "icon": "coin" } }"""), ("BuyableLocksDefs", """
            { "Gate": { "price": { "price": [{ "res": "Coins_Res", "count": 30 }] } }, "Gap": {}, "Film": { "priceType": "Ad" } }
            """));
        var state = Game.Get<BoughtLocksState>();
        // This shop has its own wares but shares the game's BoughtLocksState, so the game's
        // LocksResolver sees what is bought here.
        var shop = new BoughtLocksModule(state, wares, Ledger, Game.Get<SavesManager>(), Game.Get<EventBroker>());
        bool IsOpen(string id) => Game.Get<LocksResolver>().IsUnlocked(new ByBoughtLockCondition { item = wares.Get<BuyableItem>(id) });

        // The tuple runs from left to right. Without coins the Gate is refused and stays closed;
        // the Gap has nothing to buy and is open all the same.
        Assert.Equal((false, false, false, true), (shop.Buy("Gate"), shop.Buy("Gap"), IsOpen("Gate"), IsOpen("Gap")));
        Assert.Equal((false, true, true, false), (IsOpen("Film"), shop.Buy("Film"), IsOpen("Film"), shop.Buy("Film")));
        Ledger.Add(Coins, 100);
        // The second try is refused and costs nothing: 100 - 30 leaves 70.
        Assert.Equal((true, false, true, 70), (shop.Buy("Gate"), shop.Buy("Gate"), IsOpen("Gate"), Ledger.Count(Coins)));
    }

    [Fact]
    public void Packs_come_back_one_at_a_time_from_the_last_purchase()
    {
        var shop = Game.Get<GameResourcesShopModule>();
        var pack = new GameResourceShopItem
        {
            priceType = PriceType.Free, resourceData = Reward(Coins, 10), maxPurchasesCount = 2, timeToRestoreOnePurchaseSeconds = 3600,
        };
        // The purchase with grant: false hands out nothing, hence 10 coins and not 20, but it uses
        // up the second of the two purchases.
        Assert.Equal((true, true, false, 10), (shop.TryBuy(pack), shop.TryBuy(pack, grant: false), shop.TryBuy(pack), Ledger.Count(Coins)));
        Game.Later(TimeSpan.FromMinutes(90));
        Assert.True(shop.TryBuy(pack));
        // After 90 minutes one pack is back. Buying it starts a new full hour, so the 30 minutes
        // that had run towards the next are lost.
        Assert.Equal(60, shop.GetTimeToNextAvailable(pack).TotalMinutes, 0.5);
        Game.Later(TimeSpan.FromDays(1));
        // A day would restore 24 packs, but the stock ends at maxPurchasesCount.
        Assert.Equal(2, shop.AvailableToBuy(pack));
        Assert.Equal((true, true, false), (shop.TryBuy(pack), shop.TryBuy(pack), shop.TryBuy(pack)));
    }
}
