/*
 * Plays the places in a run and in the hub where an advertisement is offered, and checks what
 * watching or declining it changes. Each test builds its own game around a moment, lets the moment
 * bring the player to the offer, and then compares resources, run data or windows. Whatever shapes
 * the offer, such as films already watched or a grant, is set before the window that shows it
 * opens.
 */
using Moments;

namespace Tests.Game.Ads;

public class AdsInBattleTests
{
    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void An_end_screen_doubles_the_coins_or_may_show_an_interstitial(bool wins, bool watches)
    {
        var moment = new CoinsBonusMoment();
        using var game = new TestGame(moment);
        game.Host.Frame(60);
        moment.Reach(game.Tester, wins);
        var resources = game.Get<GameResourcesModule>();
        // Both numbers are read before the film, since the reward is checked as a difference: with
        // 30 coins collected, watching must add exactly 30 and declining 0.
        int before = resources.Count("Coins_Res"), collected = game.Get<BattleRunData>().collectedResources["Coins_Res"];
        if (watches) game.Tester.WatchAd();
        Assert.Equal((watches ? collected : 0, !watches),
            (resources.Count("Coins_Res") - before, game.Tester.Find<RibbonPanel>().Find<CoinsBonusButton>()!.Active));

        game.Tester.Tap(wins ? "CLAIM" : "TO THE DOCK");
        // Only a player who did not watch gets an interstitial on leaving. It has to be closed
        // with Back before the hub can be reached.
        Assert.Equal(!watches, game.Tester.Break() != null);
        if (!watches) game.Tester.Back();
        game.Tester.WaitUntil(() => game.Host.Scenes.Scene is UI.Hub.HubScene);
    }

    [Fact]
    public void Cards_are_dealt_anew_for_two_advertisements_a_run()
    {
        var moment = new CardsForAnAdMoment();
        using var game = new TestGame(moment);
        var tester = game.Tester;
        moment.Play(tester);
        tester.WatchAd();
        // The advertisement is counted in its own counter, and the free shuffles stay at 0 instead
        // of being lent one.
        Assert.Equal((1, 0), (game.Get<BattleRunData>().adsReRollsCount, game.Get<BattleRunData>().freeReRollsCount));
        Assert.DoesNotContain(tester.Find<ProgressionWindow>().FindAll<AdvertisementContainer>(), button => button.ActiveInTree);

        // Stands for two films watched in this run, which is the limit, without playing the second
        // one.
        game.Get<BattleRunData>().adsReRollsCount = 2;
        tester.Wait();
        tester.Tap(tester.Find<ProgressionElement>());
        tester.Offer("9_Breakfast", "5_Grenade", "17_Skunk");
        tester.Wait(2);
        // The button is tapped although the limit is reached, and no advertisement may begin.
        tester.Tap(tester.Find<AdvertisementContainer>().AdsButton);
        Assert.False(game.Get<AdvertisementManager>().IsBusy);
    }

    [Fact]
    public void All_three_cards_can_be_watched_for()
    {
        var moment = new CardsForAnAdMoment();
        using var game = new TestGame(moment);
        moment.Enter(game.Tester);
        game.Get<BattleRunData>().freeReRollsCount = 0;
        // Taking all may be behind a lock. A null lock means there is nothing to open.
        if (game.Get<ProgressionWindowConfig>().takeAllLock is { } door) game.Get<Meta.Locks.LocksResolver>().ForceOpen(door);
        QuickBuff[] cards = [game.Tester.Card("9_Breakfast"), game.Tester.Card("5_Grenade"), game.Tester.Card("17_Skunk")];
        // Reads the levels afresh at each call, so the same function serves before and after the
        // film.
        int[] Levels() => [.. cards.Select(card => game.Get<QuickBuffsController>().GetLevel(card))];
        int[] before = Levels();
        game.Tester.Open<ProgressionWindow>(w => w.SetParameters(new(() => [.. cards.Zip(before)], ShowTakeAll: true)));
        game.Tester.Wait();
        game.Tester.WatchAd();
        Assert.Equal(before.Select(level => level + 1), Levels());
    }

    [Fact]
    public void The_stock_of_energy_is_no_larger_than_what_the_day_still_allows()
    {
        var moment = new EnergyForAnAdMoment();
        using var game = new TestGame(moment);
        // Marked before the window is opened: two of three films are gone, so 3 - 2 = 1 is left in
        // stock.
        for (int film = 0; film < 2; film++) game.Get<AdsLimitModule>().MarkAdWatched("BuyEnergy_Res");
        moment.Play(game.Tester);
        game.Tester.Find<Text>(text => text.Value == "In stock: 1/3");
    }

    [Fact]
    public void Who_is_spared_advertisements_gets_up_for_free()
    {
        var moment = new ReviveForAnAdMoment();
        using var game = new TestGame(moment);
        game.Get<NoAdsModule>().Grant();
        moment.Play(game.Tester);
        // Passes whether the label is missing or merely hidden, as only texts active in the tree
        // count.
        Assert.DoesNotContain(game.Tester.Find<LoseScreen>().FindAll<Text>(), text => text is { ActiveInTree: true, Key: "ad_revive" });
    }

    [Fact]
    public void Energy_can_be_watched_for()
    {
        var moment = new EnergyForAnAdMoment();
        using var game = new TestGame(moment);
        moment.Play(game.Tester);
        int before = game.Get<GameResourcesModule>().Count("Energy_Res");
        game.Tester.WatchAd();
        // Besides the 10 energy, the window must have closed by itself, since nothing here closes
        // it.
        Assert.Equal((before + 10, false), (game.Get<GameResourcesModule>()
            .Count("Energy_Res"), game.Get<UiWindowsManager>().IsActive<UI.GameResources.BuyRestorableResourceWindow>()));
    }
}
