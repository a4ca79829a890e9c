/*
 * Checks purchases for real money against LocalStore, a store inside the game whose Behaviour
 * decides whether an order is delivered, delayed, cancelled, failed or left hanging. Orders reach
 * the game in three ways: by a tap in the shop, by a direct call of Deliver, or as entries in the
 * journal that RestorePurchases works off. The rule behind the tests is that an order is settled
 * once, in goods or in a letter, even across restarts and kills. The last test holds purchases
 * with crystals or adverts to the same rule.
 */
using Moments;

namespace Tests.Game.Shop;

public sealed class StoreTests : Customer
{
    const string Jar = "CrystalJar1_Shop";

    /// <summary>
    /// Fetched from Game at each use and not kept in a field, since tests go on using it after
    /// Restart.
    /// </summary>
    LocalStore Store => Game.Get<LocalStore>();

    [Fact]
    public void A_jar_gives_its_bonus_once_and_the_first_purchase_earns_one_gift_however_its_window_is_left()
    {
        SetCount(Crystals, 0);
        Tester.Open<MetaShopWindow>();
        Assert.Equal("$0.99", Tester.ButtonFor(Jar).FindAll<Text>().First().Value);
        // The numbers are totals, not gains: the first jar brings 41 crystals and the second adds
        // 1, so the bonus of 40 came once.
        foreach (int expected in new[] { 41, 42 })
        {
            Tester.BuyInStore(Tester.ButtonFor(Jar));
            Tester.TakeRewards();
            Assert.Equal(expected, Count(Crystals));
        }
        Tester.CloseAllPopUps();
        Restart();
        Tester.Do(Store.RestorePurchases);
        Tester.CloseAllPopUps();
        // 42 crystals from the jars and 40 from the gift make 82. A jar delivered again by the
        // restart or by RestorePurchases, or a second gift, would raise the sum.
        Assert.Equal((82, FirstPurchaseState.Status.Received), (Count(Crystals), Game.Get<FirstPurchaseModule>().Status));
    }

    [Fact]
    public void What_is_declined_cancelled_failed_or_hangs_gives_nothing_and_blocks_nothing()
    {
        Tester.Open<MetaShopWindow>();
        foreach (var behaviour in new[] { StoreBehaviour.Deliver, StoreBehaviour.Cancel, StoreBehaviour.Fail, StoreBehaviour.Hang })
        {
            // With Deliver the player goes back without paying, which is the declined order; with
            // Hang he pays and then goes back. Cancel and Fail are answered by the store itself.
            // The shop stays open throughout, so an order that left something blocked would also
            // spoil the next round.
            Store.Behaviour = behaviour;
            Tester.Tap(Tester.ButtonFor(Jar));
            // While one order is open, another jar cannot be bought either.
            Assert.False(Game.Get<StoreConnector>().CanBuy(Def<ByRealShopData>("CrystalJar2_Shop")));
            if (behaviour != StoreBehaviour.Deliver) Tester.Tap("Pretend to pay");
            if (behaviour is StoreBehaviour.Deliver or StoreBehaviour.Hang) Tester.Back();
            Game.Later(LocalStore.Lateness);
            Assert.Equal((false, false, true), (ShopModule.AnyRealPurchase, Store.InProcess, Windows.Top is MetaShopWindow));
        }
    }

    [Fact]
    public void A_late_delivery_outlasts_a_restart_comes_once_and_cannot_be_bought_twice_meanwhile()
    {
        var offer = Game.Get<OffersShelf>().GetOffers()[^1];
        Store.Behaviour = StoreBehaviour.DeliverLate;
        Tester.Open<MetaShopWindow>();
        Tester.BuyInStore(Tester.ButtonFor(offer.Id));
        // The order is paid but not delivered: it does not count as a purchase yet, and still it
        // already bars a second one.
        Assert.Equal((0, false), (ShopModule.PurchaseCount(offer), Game.Get<StoreConnector>().CanBuy(offer)));
        // The first start receives the late delivery. The second shows that the order was not kept
        // and delivered again, which would make the count 2.
        for (int start = 0; start < 2; start++)
        {
            Restart();
            Game.Later(LocalStore.Lateness);
            Assert.Equal(1, ShopModule.PurchaseCount(offer));
        }
        Assert.DoesNotContain(Game.Get<OffersShelf>().GetOffers(), left => left.Id == offer.Id);
    }

    /// <summary>In each pair, whoever has one of the goods has no use for the other.</summary>
    [Theory]
    [InlineData("BiscuitClub_Shop", "ClubSale_Offer")]
    [InlineData("SeasonTicketBoth_Shop", "SeasonTicketGold_Shop")]
    [InlineData("PeaceAndQuiet50_Shop", "PeaceAndQuiet_Shop")]
    public void Of_goods_that_are_had_once_only_one_order_is_on_its_way(string ordered, string other)
    {
        var connector = Game.Get<StoreConnector>();
        // Checked before the order, so that the refusal below can be put down to the order and not
        // to a lock.
        Assert.True(connector.CanBuy(Def<ByRealShopData>(other)));
        Store.Behaviour = StoreBehaviour.DeliverLate;
        // The task is dropped on purpose: the purchase waits for the tap on the next line, and
        // awaiting it here would never get there.
        Tester.Do(() => _ = connector.Buy(Def<ByRealShopData>(ordered)));
        Tester.Tap("Pretend to pay");
        Assert.Equal((false, true), (connector.CanBuy(Def<ByRealShopData>(other)), connector.CanBuy(Def<ByRealShopData>(Jar))));
    }

    /// <summary>The journal may hold an order that was paid in an earlier version of the game.</summary>
    [Theory]
    [InlineData("Piglet_Shop", "638000000000000000 45", Crystals, 45)]
    [InlineData("Hamper_Bundle", """[{"resourceDefId":"Coins_Res","grade":0,"resCount":77}]""", Coins, 77)]
    public void An_order_with_an_older_note_gives_what_that_says(string id, string note, string goods, int amount)
    {
        SetCount(goods, 0);
        // Deliver is called as the store would call it, with no purchase before it, so the note is
        // all that tells the amount: the number after the space, or resCount in the list.
        Tester.Do(() => ((IStoreClient)Game.Get<StoreConnector>()).Deliver(new Order(id, id, "", note), 0.99m));
        Assert.Equal(amount, Count(goods));
    }

    /// <summary>
    /// The game no longer has the item, or nothing is left to give: a second order of what is had once, a festival that is over, a bank's
    /// last turn without a note that tells what it held.
    /// </summary>
    [Theory]
    [InlineData("Retired_Shop", 4.99, 200)]
    [InlineData("LanternNightRoyal_Shop", 9.99, 400)]
    [InlineData("SeasonTicketBoth_Shop", 11.99, 480, true)]
    [InlineData("Fern_Shop", 4.99, 200, true)]
    [InlineData("PeaceAndQuiet80_Shop", 0.99, 40, true)]
    [InlineData("ThreeDays_Offer", 2.99, 120, true)]
    [InlineData("OvertimePass_Shop", 4.99, 200, true)]
    [InlineData("Piglet_Shop", 0.99, 40, false, "half a no")]
    [InlineData("Snowballs_Shop", 0.99, 40)]
    [InlineData("Hamper_Bundle", 4.99, 200, false, """{"Rewards":[{"resourceDefId":"Retired_Res","grade":0,"resCount":77}]}""")]
    [InlineData("Hamper_Bundle", 4.99, 200, false, """[{"resourceDefId":null,"grade":0,"resCount":77}]""")]
    public void What_was_paid_for_and_cannot_be_given_is_paid_back_by_letter(
        string id, double paid, int crystals, bool isHad = false, string? note = null)
    {
        var journal = Game.Get<StoreJournalState>();
        // Goods that are had once need two orders: the first gives them, the second finds nothing
        // left to give. In the other cases a single order is enough.
        for (int order = isHad ? 0 : 1; order < 2; order++)
        {
            // In the second round this also shows that the first order was settled in goods and
            // brought no letter.
            Assert.Empty(Game.Get<LocalMailModule>().GetLocalMails());
            var now = Game.Get<ITimeProvider>().GetTime();
            // Each entry gets an id of its own, so the second order is not taken for a repetition
            // of the first. The price arrives as a double because attributes cannot hold a
            // decimal.
            journal.Pending.Add(new(Guid.NewGuid(), new Order(id, id, "", note), (decimal)paid, now, now, false));
            Tester.Do(Store.RestorePurchases);
        }
        var letter = Assert.Single(Game.Get<LocalMailModule>().GetLocalMails());
        // The expected amounts come to 40 crystals for each dollar begun: 0.99 gives 40, 4.99
        // gives 200 and 11.99 gives 480.
        Assert.Equal((Crystals, crystals), (letter.Items!.Single().id, letter.Items!.Single().count));
        Assert.Empty(journal.Pending);
        Game.TakeFaults();
    }

    [Fact]
    public void What_comes_too_late_and_is_still_of_use_is_given_and_not_paid_back()
    {
        int owned = Count(Crystals);
        Tester.Do(() => ((IStoreClient)Game.Get<StoreConnector>()).Deliver(new Order("WinterJar_Shop", "WinterJar_Shop", ""), 2.49m));
        // The jar's 120 crystals arrive and the mailbox stays empty, so the order was not settled
        // twice.
        Assert.Equal((owned + 120, 0), (Count(Crystals), Game.Get<LocalMailModule>().GetLocalMails().Count));
    }

    /// <summary>
    /// At every change of the ledger somebody asks for a save, and the game is killed: the disk must hold either the price or the goods.
    /// All goods here stay in the purse, unlike keys, which the pockets use up on arrival.
    /// </summary>
    [Theory]
    [InlineData("Sandwiches_Shop", Crystals, 40, Sandwiches, 20)]
    [InlineData("DailyTreat_Shop", Earplugs, 1, null, 0)]
    [InlineData(Jar, null, 0, Crystals, 41)]
    public void A_kill_during_a_purchase_leaves_the_price_or_the_goods(string id, string? paidWith, int price, string? goods, int amount)
    {
        // The purse holds exactly one price, so it is either full or empty at every kill.
        if (paidWith != null) SetCount(paidWith, price);
        Tester.Open<MetaShopWindow>();
        // Where the row names no goods, the game is asked what the purchase will give. This has to
        // come before the purchase, since the counts noted below depend on it.
        if (goods == null) (goods, amount) = ShopModule.Preview(Def<IShopData>(id)).Select(gift => (gift.Id, gift.Count)).Single();
        if (goods == "Energy_Res") SetCount(goods, 100);    // above its cap, where the clock adds none
        int purse = paidWith == null ? 0 : Count(paidWith);
        int owned = Count(goods);
        List<string> kills = [];
        // Takes a picture of the disk as a kill at this moment would leave it. Flush comes before
        // the copy so that the save just asked for is really in the files.
        void Kill()
        {
            Game.Get<SavesManager>().Save();
            Game.Get<SafeFolder>().Flush();
            kills.Add(Game.CopyDisk());
        }
        var button = Tester.ButtonFor(id);
        // Puts the prepared purse on the disk before the first change is listened to.
        Game.Get<SavesManager>().Save();
        using (Game.Get<EventBroker>().Listen<GameResourceCountChanged>(_ => Kill()))
        {
            if (button is ByRealShopElement) Tester.BuyInStore(button);
            else if (button is ByAdShopElement) Tester.Tap(button.Find<AdvertisementContainer>()!.ResButton);
            else Tester.Tap(button);
            if (Windows.Top is NoAdsOfferWindow offer) Tester.Tap(offer.AdsButton);
        }
        // The listener is gone by now, so this adds the state after the whole purchase, and there
        // is at least one picture to check.
        Kill();

        Assert.Equal(1, ShopModule.PurchaseCount(Def<IShopData>(id)));
        foreach (string disk in kills)
        {
            using var after = new TestGame(saves: disk);
            // Lets the restarted game finish an order that was written down but not yet given, as
            // a real start would.
            after.Tester.Do(after.Get<IStoreManager>().RestorePurchases);
            var resources = after.Get<GameResourcesModule>();
            int bought = after.Get<ShopModule>().PurchaseCount(Def<IShopData>(id));
            // With the sandwiches, bought is 0 or 1: either 40 crystals and no new goods, or no
            // crystals and 20 more. Anything between the two fails one of the sums.
            Assert.Equal(owned + bought * amount, resources.Count(goods));
            if (paidWith == null) Assert.Equal(1, bought);          // it was written down before anything was given
            else Assert.Equal(purse - bought * price, resources.Count(paidWith));
        }
    }
}
