/*
 * Drives the shop of a running game: Tester opens and taps its windows, other purchases go
 * straight through Buy or a shop element, and the outcome is read back as counts, active windows
 * and texts. Where a sum matters, the test sets the purse with SetCount first, so that what is
 * left shows which purchases were charged. Several assertions pack calls that change the game into
 * one tuple. C# evaluates a tuple from left to right, so the order inside it is part of the test.
 */
using Moments;

namespace Tests.Game.Shop;

public sealed class ShopWindowTests : Customer
{
    [Fact]
    public void Who_is_short_of_crystals_is_led_to_the_jars_and_back_to_his_talents()
    {
        SetCount(Crystals, 0);
        SetCount(Coins, 0);
        Tester.Open<AccountProgressionTreeWindow>();
        // With no coins this cannot be paid, which brings up the exchange window. As there are no
        // crystals to exchange either, its price button leads on to the shop.
        Tester.Do(() => Game.Get<GameResourcesModuleWithExchange>().TrySpend(Price(Coins, 100), "test"));
        Tester.Wait();
        Tester.Tap(Tester.Find<PriceButton>(button => button.FindUp<ResourceExchangeWindow>() != null));
        var shelves = Tester.Find<MetaShopWindow>().Find<Scroll>()!;
        Assert.Equal((1, false, false),
            (shelves.Part, Windows.IsActive<AccountProgressionTreeWindow>(), Windows.IsActive<ResourceExchangeWindow>()));

        var coins = Tester.ButtonFor("Coins_Shop");
        // The coins cost crystals, of which there are none: the tap must give nothing and leave
        // the shelves at the part where they stood.
        Tester.Tap(coins);
        Tester.Wait();
        Assert.Equal((1, 0), (shelves.Part, Count(Coins)));
        Tester.Back();
        Assert.IsType<AccountProgressionTreeWindow>(Windows.Top);
    }

    [Fact]
    public void A_shelf_goes_with_the_last_good_that_can_be_had()
    {
        var price = Price(Crystals, 5);
        // The two goods run out for different reasons: the treat by its maxBuyCount of 1, the
        // keys, which set no such limit, by what the player already holds.
        var treat = new ByInGameShopData { price = price, maxBuyCount = 1, reward = Reward(Sandwiches, 1) };
        var keys = new ByInGameShopData { price = price, reward = Reward("SpareKey_Res", 10) };
        var shelf = new GoodsShelf(
            new() { place = 0, items = [treat, keys] }, ShopModule, Game.Get<GameResourcesModule>(), Game.Get<Meta.Locks.LocksResolver>());
        SetCount(Crystals, 100);
        Assert.Equal((true, true, false), (Buy(treat), shelf.Available, Buy(treat)));
        Assert.True(Buy(keys));
        Tester.Do(() => Game.Get<GameResourcesModule>().Add("SpareKey_Res", 1000));         // more than all steps of the pockets cost
        // 100 crystals less 5 for the treat and 5 for the keys make 90, so neither of the refused
        // purchases took its price.
        Assert.Equal((false, false, 90), (shelf.Available, Buy(keys), Count(Crystals)));
    }

    [Fact]
    public void Any_purchase_closes_a_single_offer_and_every_such_window_has_its_goods()
    {
        SetCount(Crystals, 50);
        Tester.Open<GoldOfferWindow>();
        Tester.Tap(Tester.ButtonFor("Coins_Shop"));
        Assert.Equal((0, false), (Count(Crystals), Windows.IsActive<GoldOfferWindow>()));
        // Both sides are sorted because reflection promises no order. A subclass without an entry
        // in goods fails here, and so does an entry without a subclass.
        var kinds = typeof(SingleOfferWindowBase).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(SingleOfferWindowBase)));
        Assert.Equal(kinds.Select(type => type.Name).Order(), Game.Get<SingleOffersConfig>().goods.Keys.Order());
    }

    [Fact]
    public void A_row_buys_once_a_press_and_not_what_is_locked_or_sold_out()
    {
        GameResourceShopItem Pack(Data.Locks.Lock? buyLock) => new()
        {
            priceData = new([Price(Crystals, 5)]), resourceData = Reward(Sandwiches, 8),
            maxPurchasesCount = 2, timeToRestoreOnePurchaseSeconds = 3600, buyLock = buyLock,
        };
        var factory = Game.Get<ShopElementsFactory>();
        var pack = factory.CreateShopElementFor(Pack(null), "Stall");
        var locked = factory.CreateShopElementFor(Pack(new ByVipCardActiveLock()), "Stall");
        SetCount(Crystals, 50);
        Assert.Equal((false, null, "defaultLockedName"), (locked.TryBuy(), locked.ExtraInfo, locked.NameLocalizationKey));
        // The text is read before the first purchase. Two packs use up the stock, and the third is
        // refused although 40 crystals would pay for it.
        Assert.Equal(("In stock: 2/2", true, true, false), (pack.ExtraInfo, pack.TryBuy(), pack.TryBuy(), pack.TryBuy()));
        Assert.Equal((40, true, false), (Count(Crystals), pack.IsSoldOut, pack.IsRestocked));
        // 1.1 hours are 3960 seconds, enough to restore one purchase at 3600 seconds each but not
        // both.
        Game.Later(TimeSpan.FromHours(1.1));
        Assert.Equal(("In stock: 1/2", true), (pack.ExtraInfo, pack.IsRestocked));

        var goods = Game.Get<DefinitionsProvider>().GetAllOf<Data.LevelData.BuyableBoosterData>()[0];
        SetCount(Coins, 1000);
        Tester.Open<ShopWindow>(w => w.SetParameters(new("Stall", [goods])));
        var buy = Tester.Find<PriceButton>();
        // The second click comes with no wait after the first, yet just one price may leave the
        // purse.
        Tester.Do(buy.Click);
        Tester.Do(buy.Click);
        Tester.Wait();
        Assert.Equal(1000 - goods.price.price[0].count, (uint)Count(Coins));
    }

    [Fact]
    public void A_touch_on_a_pack_lists_all_that_is_in_it()
    {
        Tester.Open<MetaShopWindow>();
        var cell = Tester.Find<ShopCell>(cell => cell.Button?.Item?.Id == "Sandwiches_Shop");
        Tester.Do(() => cell.Show(new ByInGameShopData
        {
            price = Price(Crystals, 5),
            rewards = [Setting(Sandwiches, 8), Setting(Crystals, 2)],
            icon = "toolbox",
        }));
        Tester.Tap(cell.Find<ResourceItemView>()!);
        Assert.Equal(["x8", "x2"], Tester.Find<TooltipView>().FindAll<TooltipImageBlock>().Select(thing => thing.Find<Text>()!.Value));
    }

    [Fact]
    public void What_is_sold_out_comes_back_to_its_shelf_before_the_player_s_eyes()
    {
        var treat = Def<ByAdShopData>("DailyTreat_Shop");
        Tester.Open<MetaShopWindow>();
        // The view is found once and kept, so this same view has to turn grey and back while the
        // window stays open.
        var goods = Tester.ButtonFor(treat.Id).FindUp<ShopCell>()!.Find<ResourceItemView>()!;
        for (int i = 0; i < treat.maxCountPerPeriod; i++) Buy(new Purchase(treat) { AdWatched = true });
        Tester.Wait();
        Assert.True(goods.Grey);
        NextDay();
        Assert.False(goods.Grey);
    }

    [Fact]
    public void The_open_shop_allocates_nothing_of_its_own_while_it_stands_still()
    {
        Tester.Open<MetaShopWindow>();
        var parts = Tester.Find<MetaShopWindow>().FindAll<Element>()
            .Where(part => part is MetaShopWindow or ShopCell or BaseMetaShopElement).ToArray();
        // The parts are collected beforehand, so that the search for them is not measured, and the
        // count covers this thread alone.
        long RefreshAll()
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            foreach (var part in parts) part.RefreshSoon();
            Game.Host.Frame(0.001f);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // The smallest of nine runs counts: allocations that happen once, such as filling a cache,
        // spoil the early runs but not the minimum.
        Assert.Equal(0, Enumerable.Range(0, 9).Min(_ => RefreshAll()));
    }
}
