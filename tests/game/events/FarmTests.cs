/*
 * Plays through the farm event: sowing and claiming, visiting traders, exchange, offers, shop, and
 * what happens when the garden ends. The constructor starts the event in a new game for each test,
 * and the tests then move the clock with Later and let the game catch up with Tester.Wait. Modules
 * are fetched from the current game at each use, so they stay right after a restart. Actions that
 * need the tester's step go through Do, which hands back their result.
 */
using Moments;

namespace Tests.Game.Events;

public sealed class FarmTests : IDisposable
{
    static readonly TimeSpan hour = TimeSpan.FromHours(1);

    /// <summary>
    /// Not readonly, because the restart test puts a new game here; Dispose then releases whichever
    /// game is current.
    /// </summary>
    TestGame game = new(new GardenMoment());

    public FarmTests() =>
        game.Tester.Do(() => game.Get<Meta.TemporaryEvents.TemporaryEventsModule>().StartNextEvent(GardenerMoment.Schedule));

    FarmModule Farm => game.Get<FarmModule>();
    GameResourcesModule Resources => game.Get<GameResourcesModule>();
    int Vegetables => Farm.GetVegetablesInfo().Sum(one => one.Count);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_plot_is_paid_once_ripens_by_the_clock_or_an_advertisement_and_gives_one_vegetable()
    {
        int coins = Resources.Count("Coins_Res");
        // The elements run from left to right: plot 0 is refused once it is sown, and 6 lies past
        // the last plot, 5. The 100 coins below are therefore the price of two sowings, with
        // nothing taken for the refusals.
        Assert.Equal([true, false, true, false],
            [Farm.TrySowPumpkin(0), Farm.TrySowPumpkin(0), Farm.TrySowPumpkin(1), Farm.TrySowPumpkin(6)]);
        Assert.Equal(coins - 100, Resources.Count("Coins_Res"));
        Assert.True(Farm.TryClaimPumpkinByAds(1));
        Assert.True(Farm.TryGetAllEmptyPlaceIndices(out var empty));
        // Plot 1 is free again after its claim while plot 0 still grows, so the empty ones run
        // from 1 to the last.
        Assert.Equal(Enumerable.Range(1, Farm.FarmConfig!.MaxPumpkinCount - 1), empty);

        // Stops ten minutes short of ripeness, so the claim fails until ReduceGrowingTime takes
        // off at least that much.
        game.Later(Farm.GetPumpkinInfo(0).TimeLeft - hour / 6);
        Assert.False(Farm.TryClaimPumpkin(0));
        Farm.ReduceGrowingTime();
        Assert.Equal([true, false, false], [Farm.TryClaimPumpkin(0), Farm.TryClaimPumpkin(0), Farm.TryClaimPumpkinByAds(0)]);
        // One vegetable came from each plot, and the refused claims added none.
        Assert.Equal(2, Vegetables);
        Assert.True(Farm.TryGetAdsCooldownTimeLeft(out _));
        game.Later(4 * hour);
        Assert.False(Farm.TryGetAdsCooldownTimeLeft(out _));
    }

    [Fact]
    public void A_trader_who_has_sold_all_leaves_at_once_and_nobody_sits_in_two_places()
    {
        game.Tester.Wait();
        Assert.Equal("NextDoor_Trader", Farm.TraderAt(0)!.Id);
        Assert.Equal([true, false], [Farm.TryClaimTraderPlace(), Farm.TryClaimTraderPlace()]);
        foreach (var trade in Farm.GetTrades(0))
        {
            Assert.False(Farm.TryClaimTrade(0, trade.Id));
            // Twice the price is given, so that the second claim is refused because the trade is
            // done and not for want of resources.
            foreach (var price in trade.Prices) Resources.Add(price.Res, 2 * (int)price.Count);
            Assert.Equal([true, false], [Do(() => Farm.TryClaimTrade(0, trade.Id)), Do(() => Farm.TryClaimTrade(0, trade.Id))]);
        }
        // The present can be taken only now that the trades are sold, and only once. Taking it
        // sends the trader off, which starts the rest of about four hours measured below.
        Assert.Equal([true, false], [Do(() => Farm.TryClaimFirstTrade(0)), Do(() => Farm.TryClaimFirstTrade(0))]);
        game.Tester.Wait();
        Assert.True(Farm.TryGetTraderCooldownTimeLeft(0, out var rest));
        Assert.Equal(4, rest.TotalHours, precision: 1);

        game.Later(9 * hour);
        Assert.False(Farm.TryClaimFirstTrade(1));       // he has gone with his present
        for (int visit = 0; visit < 6; visit++)
        {
            game.Later(12 * hour);
            // Two empty places would fail here as well, since null equals null, so each check also
            // needs at least one trader to be present.
            Assert.NotEqual(Farm.TraderAt(0), Farm.TraderAt(1));
        }
    }

    [Fact]
    public void The_neighbours_page_offers_the_free_place_while_it_can_be_paid()
    {
        game.Tester.Open<UI.Farm.FarmTradersWindow>();
        Assert.True(Place().Interactable);
        game.Tester.Spend("Crystals_Res", Resources.Count("Crystals_Res"));
        // Gives the open page time to notice that the crystals are gone before its button is read
        // again.
        game.Tester.Wait();
        Assert.False(Place().Interactable);

        // The crystals are given back so that the refusal below comes from the time left, seven
        // hours against a visit of eight, and not from the price.
        game.Tester.Do(() => Resources.Add("Crystals_Res", 500));
        game.Later(Farm.TimeLeft - 7 * hour);           // a visit takes eight
        game.Tester.Open<UI.Farm.FarmTradersWindow>();
        game.Tester.Find<Text>(text => text.Key == "farm_place_late");
        Assert.False(Farm.TryClaimTraderPlace());

        // Looks the button up anew on each call, from its label through the parent, so no stale
        // button is held if the page is rebuilt.
        Button Place() => game.Tester.Find<Text>(text => text.Key == "farm_place").Parent!.Find<UI.PriceButton>()!;
    }

    [Fact]
    public void A_ripe_plant_stands_still()
    {
        Do(() => Farm.TrySowPumpkin(0));
        game.Tester.Open<UI.Farm.FarmWindow>();
        game.Later(4 * hour);
        game.Tester.Wait(1);
        string icon = Farm.GetPumpkinInfo(0).Icon!;
        // The plant is recognised by its art, the icon that the farm names for the ripe plot;
        // Single fails if the plot shows that picture twice.
        var plant = game.Tester.Find<UI.Farm.LandPlotView>().FindAll<Picture>().Single(picture => picture.Art == icon);
        // Twenty frames cover a third of a second, so a pulsing scale is caught even if it passes
        // through one at some moment.
        for (int frame = 0; frame < 20; frame++)
        {
            Assert.Equal(System.Numerics.Vector2.One, plant.Scale);
            game.Tester.Wait(1 / 60f);
        }
    }

    [Fact]
    public void A_garden_that_is_over_closes_its_pages_takes_no_coins_and_sends_what_was_ripe()
    {
        Do(() => Farm.TrySowPumpkin(0));
        game.Tester.Open<UI.Farm.FarmWindow>();
        Assert.True(game.Get<UiWindowsManager>().IsActive<UI.Farm.FarmWindow>());
        game.Later(Farm.TimeLeft);
        game.Tester.Wait();
        Assert.False(game.Get<UiWindowsManager>().IsActive<UI.Farm.FarmWindow>());
        Assert.Equal([false, false], [Farm.TrySowPumpkin(1), Farm.TryClaimTraderPlace()]);

        // Only asks, and leaves the ripe plant in its plot, because the start of the next garden
        // is what must clear it and post it as a letter.
        Assert.True(Farm.CanClaimPumpkin(0));
        game.Tester.Do(() => game.Get<Meta.TemporaryEvents.TemporaryEventsModule>().StartNextEvent(GardenerMoment.Schedule));
        Assert.Equal(1, game.Get<LocalMailModule>().GetLocalMails().Single().Items!.Single().count);
        Assert.True(Farm.TrySowPumpkin(0));
    }

    [Fact]
    public void What_is_sown_in_the_last_minute_ripens_after_the_end_and_comes_as_a_letter()
    {
        Assert.False(Farm.IsAboutToEnd);
        // Leaves one minute, too short for anything to ripen before the garden closes, yet sowing
        // is still allowed in all six plots.
        game.Later(Farm.TimeLeft - hour / 60);
        Assert.True(Farm.IsAboutToEnd);
        for (int place = 0; place < 6; place++) Assert.True(Do(() => Farm.TrySowPumpkin(place)));

        var schedules = game.Get<Meta.TemporaryEvents.TemporaryEventsModule>();
        // Later takes a span, so the date of the next start is turned into one by subtracting the
        // present time.
        game.Later(schedules.NextStartAfter<FarmTemporaryEventConfig>()!.Value - game.Get<ITimeProvider>().GetTime());
        game.Tester.Do(() => schedules.StartNextEvent(GardenerMoment.Schedule));
        // There must be a single letter, but its items may be split or grouped in any way, so
        // their counts are summed to six.
        Assert.Equal(6, game.Get<LocalMailModule>().GetLocalMails().Single().Items!.Sum(item => item.count));
    }

    [Fact]
    public void Pumpkins_are_not_sown_for_the_next_year()
    {
        using var autumn = new TestGame(new PumpkinBedMoment());
        autumn.Tester.WaitForScene();
        var bed = autumn.Get<PumpkinFarmModule>();
        var festival = autumn.Get<HalloweenModule>();
        Assert.False(bed.IsTooLateToSow);
        // Three hours before the reset the festival is still on, so it is the growing time and not
        // the end of the festival that forbids sowing.
        autumn.Later(festival.GetTimeUntilReset() - 3 * hour);
        Assert.True(festival.IsOn && bed.IsTooLateToSow);
    }

    [Fact]
    public void Saved_names_that_the_farm_does_not_know_are_an_empty_plot_and_a_new_visit()
    {
        var state = game.Get<FarmState>();
        state.pumpkinsData[0] = new() { pumpkinId = "Turnip_Vegetable" };
        // The visit is dated now, so it would count as under way if its trader were known. The
        // farm has to replace it with a new one, which brings two trades.
        state.places[0] = new()
        {
            startDate = game.Get<ITimeProvider>().GetTime(), traderId = "Stranger_Trader", tradeIds = { ["Gone_Trade"] = false },
        };
        game.Tester.Wait();
        Assert.True(Farm.TrySowPumpkin(0));
        Assert.Equal(2, Farm.GetTrades(0).Count);
    }

    [Theory, InlineData("Radish", 6, "Carrot", 1), InlineData("Carrot", 2, "Pea", 3), InlineData("Leek", 2, "Pea", 1)]
    public void The_exchange_takes_and_gives_the_smallest_counts_of_equal_worth(
        string give, int giveCount, string receive, int receiveCount)
    {
        Farm.SaveExchange(game.Get<DefinitionsProvider>().Get<Vegetable>(give + "_Vegetable"), InventoryMode.SellMode);
        Farm.SaveExchange(game.Get<DefinitionsProvider>().Get<Vegetable>(receive + "_Vegetable"), InventoryMode.BuyMode);
        // One less than two exchanges need: 11 radishes pay 6 once and leave 5, so the second
        // attempt must fail.
        Resources.Add(give + "_Res", 2 * giveCount - 1);
        Assert.Equal([true, false], [Farm.TryExchange(), Farm.TryExchange()]);
        Assert.Equal([giveCount - 1, receiveCount], [Resources.Count(give + "_Res"), Resources.Count(receive + "_Res")]);
    }

    [Fact]
    public void Offers_go_in_order_by_pages_and_the_last_set_of_the_shop_repeats()
    {
        var chain = game.Get<FarmOffersModule>();
        var shop = game.Get<FarmShopModule>();
        Assert.False(chain.TryClaimNoRealOffer(chain.Offers[1]));
        List<int> starts = [];
        foreach (var offer in chain.Offers)
        {
            // An offer without shop data is claimed directly. One with shop data refuses that way
            // and counts as claimed only after ShopModule has processed its item.
            game.Tester.Do(() => Assert.Equal(offer.ByRealShopData == null, chain.TryClaimNoRealOffer(offer)));
            if (offer.ByRealShopData is { } item) game.Tester.Do(() => game.Get<ShopModule>().Process(item));
            Assert.True(chain.WasOfferClaimed(offer));
            starts.Add(chain.GetStartOfferIndexToShow());
        }
        // The first offer shown after each of the nine claims: it stays at 0 for two, moves to 2
        // with the third and to 3 with the sixth, then stays there to the end.
        Assert.Equal([0, 0, 2, 2, 2, 3, 3, 3, 3], starts);

        // Plenty of each vegetable, so that a refused purchase can only mean that the item was
        // already taken.
        foreach (var (vegetable, _) in Farm.GetVegetablesInfo()) Resources.Add(vegetable.Resource, 100);
        List<FarmShopItem> firsts = [];
        for (int set = 0; set < 3; set++)
        {
            firsts.Add(shop.Items[0]);
            Assert.Equal([true, false], [Do(() => shop.TryClaimShopItem(0)), Do(() => shop.TryClaimShopItem(0))]);
            // Buying the other five empties the set, and Items then holds the next one, whose
            // first item the following round records.
            for (int index = 1; index < 6; index++) Assert.True(Do(() => shop.TryClaimShopItem(index)));
        }
        Assert.NotSame(firsts[0], firsts[1]);
        Assert.Same(firsts[1], firsts[2]);
    }

    [Fact]
    public void The_garden_outlasts_a_restart_and_the_next_one_reloads_the_idle_dock_and_begins_afresh()
    {
        game.Tester.Wait();
        Resources.Add("Radish_Res", 8);
        Assert.True(Do(() => Farm.TrySowPumpkin(0) && Farm.TryClaimTraderPlace() && game.Get<FarmShopModule>().TryClaimShopItem(0)));
        Assert.True(Do(() => game.Get<FarmOffersModule>().TryClaimNoRealOffer(game.Get<FarmOffersModule>().Offers[0])));
        // The first game is given up here; the new one must find all four kinds of progress in the
        // save.
        game = game.Restart(new GardenMoment());
        Assert.Equal([true, true, true, true], Progress());

        game.Later(24 * 4 * hour);
        game.Tester.CloseAllPopUps();
        Assert.False(game.Host.Canvas.FindAll<ResourcesHudFarmButton>().Single().Active);

        game.Tester.Do(() => game.Get<UiWindowsManager>().Show<UI.Settings.SettingsPanel>());
        game.Host.Scenes.Scope.OpenDoors("Events");
        // Kept for comparison by reference: a reload puts another scope in its place, which is how
        // the test sees that it happened.
        var dock = game.Host.Scenes.Scope;
        game.Later(24 * 3 * hour);
        game.Tester.Wait(5);
        Assert.Same(dock, game.Host.Scenes.Scope);          // not under an open window
        game.Tester.CloseAllPopUps();
        game.Tester.WaitUntil(() => game.Host.Scenes.Scope != dock && Farm.TimeLeft > TimeSpan.Zero);
        Assert.Equal([false, false, false, false], Progress());
        Assert.Equal(3, Vegetables);

        // In order: plot 0 was sown, the second trader place is held, shop item 0 is bought and
        // offer 0 is the last claimed.
        bool[] Progress() =>
            [Farm.WasPlaceSown(0), Farm.HasPlace(1), game.Get<FarmShopModule>()
                .WasShopItemClaimed(0), game.Get<FarmOffersState>().lastClaimedIndex == 0];
    }

    /// <summary>
    /// Runs the act inside Tester.Do and carries its answer out through a captured variable, which
    /// stays false if the act never runs.
    /// </summary>
    bool Do(Func<bool> act)
    {
        bool done = false;
        game.Tester.Do(() => done = act());
        return done;
    }
}
