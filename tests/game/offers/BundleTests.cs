/*
 * Follows bundles and special offers from their trigger through window, hub button and store to
 * their end, against a whole running game. Triggers are real game actions or published events, and
 * Bundles then tells whether an offer is ready, in progress or shown. Many tests hide their
 * sequence in a local function whose calls stand in an array; the elements are evaluated from left
 * to right, so their order is part of the test. Clock jumps are chosen to land just before or just
 * after a limit.
 */
using Moments;

namespace Tests.Game.Offers;

public sealed class BundleTests : OfferTest
{
    /// <summary>
    /// Only offers of the one group are kept, so that others cannot disturb the comparison. The
    /// order is the one Bundles returns, and the tests compare it as well.
    /// </summary>
    string[] Active() => [.. Bundles.GetActiveBundleOffers(true, true)
        .Where(Def<BundleOfferGroup>("Goods_Bundles").BundleOffers.Contains).Select(offer => offer.Id)];

    [Fact]
    public void A_bundle_shows_itself_once_waits_behind_its_button_and_stays_gone_when_it_has_run_out()
    {
        var offer = Unlock("BakersDozen_Bundle");
        Tester.Do(() => _ = Game.Get<BundleOffersDisplayManager>().ShowBundles(hudOnTop: true));
        Tester.Wait();
        Assert.True(Windows.IsActive<FirstOfferBobWindow>());
        Tester.Back();

        // Half a day leaves 12 hours, so the offer lasts one day; the later 0.51 brings the total
        // to 1.01 and ends it. The restart between them shows that the remaining time is saved,
        // while the mark of having been shown belongs to the session.
        NextDay(0.5);
        Restart();
        Tester.CloseAllPopUps();
        Tester.Do(() => _ = Game.Get<BundleOffersDisplayManager>().ShowBundles(hudOnTop: true));
        Assert.False(Bundles.WasShownDuringThisSession(offer));
        Assert.Equal(12, Bundles.TimeLeft(offer).TotalHours, precision: 1);
        Tester.CloseAllPopUps();
        Tester.Tap(Tester.Find<BundleOfferButton>(button => button.Bundle.Id == offer.Id));
        NextDay(0.51);
        Tester.Wait();
        Assert.False(Windows.IsActive<FirstOfferBobWindow>());
        Assert.DoesNotContain(Windows.Get<UI.Hub.ResourcesHud>()!.FindAll<BundleOfferButton>(), button => button.Bundle.Id == offer.Id);

        // Unlocking again after a restart must not revive an offer whose time has run out.
        Restart();
        Unlock(offer.Id);
        Assert.DoesNotContain(offer.Id, Active());
    }

    [Fact]
    public void A_full_group_admits_nothing_drops_a_trigger_and_keeps_what_runs()
    {
        foreach (string id in new[] { "Hamper_Bundle", "PennysPockets_Bundle", "BakersDozen_Bundle", "NearlyThere_Bundle" }) Unlock(id);
        Bundles.AddReadyToShowAdaptiveBundle("NearlyThere_Bundle");
        // The question is put twice because asking must not change the answer. The group has two
        // places, so the adaptive bundle is not among the active ones although it was triggered.
        for (int times = 0; times < 2; times++) Assert.Equal(["BakersDozen_Bundle", "PennysPockets_Bundle"], Active());
        Assert.Empty(Bundles.GetActiveBundleOffers(true, hudOnTop: false));

        // A bundle that is running holds its place, so PennysPockets, which only waited, gives
        // way. The adaptive trigger survives as long as one place is not taken by a running
        // bundle; once BakersDozen runs too, it is dropped.
        Bundles.OnShowedBundle(Bundle("Stapler_Bundle"));       // its lock is closed, and its priority low
        Assert.Equal(["BakersDozen_Bundle", "Stapler_Bundle"], Active());
        Assert.True(Bundles.IsReadyToShow(Bundle("NearlyThere_Bundle")));
        Bundles.OnShowedBundle(Bundle("BakersDozen_Bundle"));   // the last place
        Assert.False(Bundles.IsReadyToShow(Bundle("NearlyThere_Bundle")));
    }

    [Fact]
    public void An_adaptive_bundle_follows_its_trigger_and_comes_again_only_after_its_cooldown()
    {
        var offer = Unlock("NearlyThere_Bundle");
        Assert.False(Upgrade(enoughForNext: true));
        Assert.True(Upgrade(enoughForNext: false));
        Bundles.OnShowedBundle(offer);
        Buy(offer);
        // After 6.9 days the trigger is still refused, and after 6.9 + 0.2 = 7.1 days it is
        // accepted, so the two steps enclose the end of the cooldown.
        NextDay(6.9);
        Assert.False(Upgrade(enoughForNext: false));
        NextDay(0.2);
        Assert.True(Upgrade(enoughForNext: false));

        bool Upgrade(bool enoughForNext)
        {
            Tester.Wait();
            Game.Get<EventBroker>().Publish(new ItemUpgradedEvent(enoughForNext, new BaseInventoryData("Riveter_Wpn", Grade.Common)));
            // Read directly after Publish with no wait, so the trigger has to take effect within
            // that call.
            return Bundles.IsReadyToShow(offer);
        }
    }

    [Fact]
    public void Spending_counts_only_within_one_stay_in_the_shop()
    {
        var offer = Unlock("Regular_Bundle");
        SetCount(Crystals, 1000);
        // Two visits with 200 each make 400 and still bring nothing, while 300 in a single visit
        // does. The sum therefore has to begin anew with each stay. The 1000 crystals cover all
        // 700, so no spending fails for want of them.
        Assert.Equal([false, false, true], [Stay(200), Stay(200), Stay(300)]);

        bool Stay(int spent)
        {
            Tester.Open<MetaShopWindow>();
            Game.Get<GameResourcesModule>().TrySpend(Crystals, spent);
            Tester.Back();
            return Bundles.IsReadyToShow(offer);
        }
    }

    [Fact]
    public void The_missing_piece_is_given_even_when_its_offer_runs_out_while_the_store_asks()
    {
        var offer = Unlock("MissingPiece_Bundle");
        // One rare copy makes no pair; the second does, and from then on the offer can be found by
        // the id of its shop data.
        Assert.False(Find());
        Assert.True(Find());
        Assert.True(Bundles.TryGetShopData("MissingPiece_Rare", out var sold) && sold == offer);

        Tester.ShowBundle(offer.Id);
        Tester.Tap(Tester.ButtonFor(offer.Id));
        // The store's question is still unanswered when 1.1 days pass, so the offer ends and its
        // window closes. The payment must still deliver: two copies found and one bought make 3.
        NextDay(1.1);
        Tester.Wait();
        Assert.False(Bundles.IsInProgress(offer) || Windows.IsActive<ItemMergeBundleWindow>());
        Tester.Tap("Pretend to pay");
        Assert.Equal(3, Count("HotSauce_Wpn"));

        bool Find()
        {
            Tester.Wait();
            Game.Get<GameResourcesModule>().Add("HotSauce_Wpn", 1, Grade.Rare);
            Tester.Wait();
            return Bundles.IsReadyToShow(offer);
        }
    }

    [Fact]
    public void The_missing_piece_is_looked_for_on_leaving_the_gear_and_no_longer_offered_when_the_pair_is_gone()
    {
        var offer = Unlock("MissingPiece_Bundle");
        var resources = Game.Get<GameResourcesModule>();
        Tester.Open<MergeWindow>();
        // The pair arrives while the merge window is open, and even after a wait nothing is
        // offered. The search happens on leaving, which is why each later change is also made
        // inside the window and judged after Back.
        var pair = new[] { resources.Add("HotSauce_Wpn", 1, Grade.Rare), resources.Add("HotSauce_Wpn", 1, Grade.Rare) };
        Tester.Wait();
        Assert.False(Bundles.IsReadyToShow(offer));
        Tester.Back();
        Assert.True(Bundles.IsReadyToShow(offer));

        Tester.Open<MergeWindow>();
        // With three copies no piece is missing any more, so the offer goes; taking the third away
        // leaves a pair and brings it back.
        var third = resources.Add("HotSauce_Wpn", 1, Grade.Rare);
        Tester.Back();
        Assert.False(Bundles.IsReadyToShow(offer));

        Tester.Open<MergeWindow>();
        resources.RemoveUnStackable(third);
        Tester.Back();
        Assert.True(Bundles.IsReadyToShow(offer));

        Tester.Open<MergeWindow>();
        foreach (var item in pair) resources.RemoveUnStackable(item);
        Tester.Back();
        Assert.False(Bundles.IsReadyToShow(offer));
    }

    [Fact]
    public void The_missing_piece_claims_no_pair_that_the_player_does_not_have()
    {
        var offer = Unlock("MissingPiece_Bundle");
        var resources = Game.Get<GameResourcesModule>();
        // Returns the id of the added copy, so that the test can later remove exactly that one and
        // keep the others.
        Guid Add() => resources.Add("HotSauce_Wpn", 1, Grade.Rare);
        Tester.Wait();
        Guid[] pair = [Add(), Add()];
        Tester.Wait();
        Assert.True(Bundles.IsReadyToShow(offer));
        var loader = Game.Get<SceneLoader>();
        Tester.Do(() => loader.LoadInFreshRun(Game.Host.Scenes.Scope.Episode(1), 0, EpisodeType.EpisodeDefault));
        Tester.WaitForScene();
        // The third copy is gained during a run, away from the hub. Readiness must be judged again
        // on the return and not be left over from before the run.
        var third = Add();
        Tester.Do(loader.LoadMeta);
        Tester.WaitForScene();
        Assert.False(Bundles.IsReadyToShow(offer));

        resources.RemoveUnStackable(third);
        Tester.Wait();
        Tester.CloseAllPopUps();
        Tester.ShowBundle(offer.Id);
        Assert.Equal(offer.DescLocalizationKey, Sentence());
        Bundles.RemoveBundle(Bundle("BakersDozen_Bundle"));
        Tester.Wait();
        Assert.True(Windows.IsActive<ItemMergeBundleWindow>());         // another offer's end is none of its business
        Tester.Back();
        // The window can still be opened without the pair, but its text must then change from the
        // offer's own description to the one that says there is no pair.
        foreach (var item in pair) resources.RemoveUnStackable(item);
        Tester.ShowBundle(offer.Id);
        Assert.Equal("offers_merge_no_pair", Sentence());

        // Looks for either of the two possible keys and returns the first found, or null when the
        // window shows neither.
        string? Sentence() => Tester.Find<ItemMergeBundleWindow>().FindAll<Text>()
            .Select(text => text.Key).FirstOrDefault(key => key == offer.DescLocalizationKey || key == "offers_merge_no_pair");
    }

    [Fact]
    public void A_bag_is_sold_when_full_keeps_its_choices_over_a_restart_and_gives_what_it_showed()
    {
        Game.Host.Scenes.Scope.ForceOpen("Won_E05_Lock");
        Tester.ShowBundle("PickAndMix_Bundle");
        // One choice does not fill the bag, so the purchase stays disabled. The picked coins are
        // kept to compare them with what is delivered in the end.
        var coins = Pick(place: 1);
        Assert.False(Tester.Find<BundleOfferShopElement>().IsPurchaseEnabled);
        Assert.True(coins is { Id: Coins, Count: > 800 }, "this player's coins are scaled");

        Restart();
        Tester.CloseAllPopUps();
        Game.Host.Scenes.Scope.ForceOpen("Won_E05_Lock");
        var offer = Tester.ShowBundle("PickAndMix_Bundle");
        // Only the other place is filled after the restart, so the sale can succeed only if the
        // first choice was saved. The coins are set to 0 beforehand, which makes the final count
        // equal to the amount once shown.
        var joker = Pick(place: 0);
        SetCount(Coins, 0);
        Tester.BuyInStore(Tester.ButtonFor(offer.Id));
        Assert.Equal((coins.Count, 1, true), (Count(Coins), Count(joker.Id), Bundles.IsShown(offer)));

        ResourceRewardData Pick(int place)
        {
            var view = Tester.Find<VariableBundleWindow>().FindAll<VariableItemView>().ElementAt(place);
            Tester.Tap(view);
            Tester.Tap(Tester.Find<ChoosePanel>().Cells[0]);
            // Read after the tap on the cell, since the choice is made by that tap.
            return view.ChosenItem!;
        }
    }

    [Theory]
    [InlineData("BakersDozen_Bundle")]
    [InlineData("Kettle_Offer")]
    [InlineData("Teapot_Offer")]
    public void A_window_closes_with_its_own_offer_and_no_other(string id)
    {
        var offer = Tester.ShowBundle(id);
        // The foreign offer has to come first, because the window is gone after its own.
        Assert.Equal([true, false], [IsOpenWithout(Bundle("Hamper_Bundle")), IsOpenWithout(offer)]);

        bool IsOpenWithout(BundleOfferBase removed)
        {
            // Only the event is published and no offer is really removed, so the result depends on
            // how the open window reacts to it.
            Tester.Do(() => Game.Get<EventBroker>().Publish(new OnBundleRemoved(removed)));
            return Windows.Top is BundleOfferWindowBase;
        }
    }

    [Fact]
    public void A_tap_that_was_meant_for_the_dock_does_not_end_a_trial_unseen()
    {
        // The tap follows with no wait between, so it meets a window that has only just opened and
        // must not close it.
        Tester.Do(() => Game.Get<BundleOffersDisplayManager>().ShowWindow(Bundle("TeapotTrial_Offer")));
        Tester.Tap(Windows.Top!);
        Assert.True(Windows.IsActive<AttackDroneFreeTrialWindow>());
    }

    [Fact]
    public void A_trial_ends_with_its_window_and_a_subscribed_drone_leaves_when_its_month_is_over()
    {
        var trial = Tester.ShowBundle("TeapotTrial_Offer");
        Tester.Back();
        Assert.True(Bundles.IsShown(trial));

        Tester.ShowBundle("Teapot_Offer");
        Tester.BuyInStore(Tester.Find<BundleOfferShopElement>(button => button.InAppId == "Teapot_Month"));
        Tester.Open<MetaShopWindow>();
        // A minute may turn between the sale and this reading, so the full month and one minute
        // less are both accepted.
        Assert.Contains(
            Tester.Find<DroneShopView>().FindAll<Text>(), text => text is { ActiveInTree: true, Value: "30d 00:00" or "29d 23:59" });
        // The days add up: the drone is active after 29 and gone after 29 + 2 = 31, beyond its 30
        // days.
        Assert.Equal([true, false], [HasItAfter(29), HasItAfter(2)]);

        bool HasItAfter(int days)
        {
            NextDay(days);
            Tester.Wait(1.2f);
            return Game.Get<DroneModule>().IsAnySubDronesActive();
        }
    }

    [Fact]
    public void The_sale_of_the_club_gives_all_of_its_card_on_the_same_day_and_ends()
    {
        var card = Game.Get<VIPCardConfig>();
        var trams = Game.Get<PatrolModule>();
        var missions = Game.Get<MissionsModule>();
        // Counted before the sale, since the card's ticket must come on top of whatever is left
        // today.
        int tickets = missions.GetMissionTicketRemainCount();
        var sale = Tester.ShowBundle("ClubSale_Offer");
        Tester.Tap("TO THE CLUB");
        Tester.BuyInStore(Tester.Find<VipSaleShopElement>(button => button.Item == sale));
        Assert.True(Game.Get<VipCardModule>().IsCardActive && Bundles.IsShown(sale));
        Assert.Equal((1, tickets + 1), (trams.RemainingFreeQuickPatrols.Left, missions.GetMissionTicketRemainCount()));
        // One payment is booked under both the sale and the card.
        Assert.Equal((1, 1), (ShopModule.PurchaseCount(sale), ShopModule.PurchaseCount(card)));
    }

    [Fact]
    public void The_frame_comes_up_by_itself_says_what_it_is_and_is_given()
    {
        var offer = Unlock("BiscuitFrame_Bundle");
        Tester.Wait();
        Assert.True(Bundles.IsReadyToShow(offer));
        Tester.ShowBundle(offer.Id);
        // Single also requires that the window shows exactly one avatar.
        Tester.Tap(Tester.Find<FrameBundleWindow>().FindAll<AvatarView>().Single());
        var tooltip = Tester.Find<FrameRewardTooltipView>();
        Assert.IsType<FrameBundleWindow>(tooltip.Parent);
        Tester.Tap(Tester.ButtonFor(offer.Id));         // this touch only closes it
        Assert.False(tooltip.Active);
        Tester.BuyInStore(Tester.ButtonFor(offer.Id));
        Assert.Equal(1, Count("Biscuit_Frame"));
    }

    [Fact]
    public void A_subscription_shows_its_introductory_price_only_to_one_who_never_had_it()
    {
        var store = Game.Get<IStoreManager>();
        var offer = Tester.ShowBundle("Teapot_Offer");
        Assert.Contains("0.99", store.GetSubPrice(offer.InAppId));
        // The subscription is bought through the button without a store id of its own, yet the
        // price asked for afterwards is that of the offer's id. Having subscribed once must raise
        // it from 0.99 to 1.99, also eight days later.
        Tester.BuyInStore(Tester.Find<BundleOfferShopElement>(button => button.InAppId == null));
        NextDay(8);
        Assert.Contains("1.99", store.GetSubPrice(offer.InAppId));
    }
}
