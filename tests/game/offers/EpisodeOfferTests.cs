/*
 * Tests the offers made in the middle of a fight: the panel that beckons, the window for the
 * decision, and the effect of buying or declining. The moments bring a running game to the point
 * where an offer appears, and the tests then tap through it and compare health, crystals and the
 * pause with values noted before. The last test needs no game time, as it gives EpisodeOfferData
 * its seconds directly.
 */
using Moments;

namespace Tests.Game.Offers;

public sealed class EpisodeOfferTests : IDisposable
{
    readonly TestGame game = new(new CupOfTeaMoment());

    Tester Tester => game.Tester;
    Player Hero => game.Get<Player>();
    double HealthShare => Hero.Health!.CurrentValue / Hero.Health.MaxValue;
    bool Beckons => game.Get<UiWindowsManager>().IsActive<EpisodeOfferEnticingPanel>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_fight_stops_only_for_the_decision_and_a_declined_tea_costs_and_heals_nothing()
    {
        int crystals = Crystals();
        CupOfTeaMoment.RunLow(Tester);
        // The panel alone leaves the fight running; the pause begins only when it is tapped.
        Assert.Equal((true, false), (Beckons, game.Get<PauseManager>().IsPause));
        Tester.Tap(Tester.Find<EpisodeOfferEnticingPanel>().BuyButton);
        Assert.True(game.Get<PauseManager>().IsPause);
        Tester.Back();
        Tester.Tap("LEAVE IT");
        Tester.TapAt(Hero.Position);
        Assert.Equal((crystals, true, false), (Crystals(), HealthShare < 0.25, game.Get<PauseManager>().IsPause));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Tea_heals_and_just_after_a_fall_it_lets_her_get_up(bool falls)
    {
        int crystals = Crystals();
        CupOfTeaMoment.RunLow(Tester);
        // The damage is far beyond her health and flagged to be taken in any case, so she is sure
        // to fall before the tea is bought.
        if (falls) Tester.Do(() => Hero.GetDamage(new(1e6, "test", null) { DefinitelyTakeDamageIfAlive = true }));
        // After a fall the share may lie below zero, and healing is then expected to start from
        // zero. RunLow leaves less than a quarter, so adding 0.4 never reaches full health, which
        // would hide a wrong amount.
        double before = Math.Max(0, HealthShare);
        Tester.Tap(Tester.Find<EpisodeOfferEnticingPanel>().BuyButton);
        Tester.Tap(Tester.Find<AdOrPrice>().BuyButton);
        Assert.Equal(before + 0.4, HealthShare, precision: 2);
        Tester.TapAt(Hero.Position);
        Tester.Wait(2);
        Assert.Equal((crystals - 10, true), (Crystals(), game.Get<UiWindowsManager>().IsHudOnTop));
    }

    [Fact]
    public void Nothing_is_sold_once_the_last_stage_is_won_and_what_was_paid_just_then_is_given()
    {
        CupOfTeaMoment.RunLow(Tester);
        Tester.Tap(Tester.Find<EpisodeOfferEnticingPanel>().BuyButton);
        // The stage is won while the decision is open, which must close the window. The callback
        // below then reports a purchase that was already paid, and its healing must still arrive.
        Tester.Do(game.Get<Level>().LevelScenario.ForceFinish);
        Assert.False(game.Get<UiWindowsManager>().IsActive<EpisodeOfferWindowBase>());
        double before = HealthShare;
        Tester.Do(() => game.Get<EpisodeOfferController>().CloseCallback(Tester.Def<EpisodeOffer>("CupOfTea_Offer"), claimed: true));
        Assert.Equal(before + 0.4, HealthShare, precision: 2);
    }

    [Fact]
    public void Loose_change_pays_what_its_window_says_also_to_who_had_no_crystals_when_it_opened()
    {
        var purse = game.Get<GameResourcesModule>();
        // The purse is emptied before the window opens and filled while it is open, so the button
        // has to follow the purse and not its state at opening.
        Tester.Do(() => purse.TrySpend("Crystals_Res", Crystals()));
        new LooseChangeMoment().Play(Tester);
        Tester.Do(() => purse.Add("Crystals_Res", 10));
        Tester.Wait();
        // Asked just before the purchase, to compare the coins received with the amount promised
        // at that time.
        int promised = game.Get<EpisodeOfferController>().AmountOf(Tester.Def<ResourceEpisodeOffer>("LooseChange_Offer"));
        int before = purse.Count("Coins_Res");
        Tester.Tap(Tester.Find<AdOrPrice>().BuyButton);
        Tester.TapAt(Hero.Position);
        Tester.Wait(2);
        Assert.Equal(before + promised, purse.Count("Coins_Res"));
    }

    [Fact]
    public void The_second_stage_of_a_late_episode_offers_the_magnet()
    {
        // Stages count from 0, so 1 is the second.
        Tester.Do(() => game.Get<SceneLoader>().LoadInFreshRun(game.Host.Scenes.Scope.Episode(5), 1, EpisodeType.EpisodeDefault));
        Tester.Wait(0.2f);
        Tester.WaitForScene();
        // Keeps her unhurt for a minute, so that the wait for the panel is not ended by a fall.
        Tester.Do(() => Hero.SetInvulnerability(60));
        Tester.WaitUntil(() => Beckons);
        Assert.Equal("Magnet_Offer", Tester.Find<EpisodeOfferEnticingPanel>().Offer.Id);
    }

    [Fact]
    public void Offers_keep_their_gap_their_delay_their_order_and_their_limit()
    {
        var tea = Offer("CupOfTea_Offer");
        var magnet = Offer("Magnet_Offer");
        var change = Offer("LooseChange_Offer");
        var data = new EpisodeOfferData();
        var gap = TimeSpan.FromSeconds(15);
        data.NoteClosed(tea, claimed: false, byAd: false, gap, now: 0);
        // Five seconds after a refusal lies within the gap of 15, so nothing is chosen, but the
        // triggers are remembered.
        Assert.Null(After(5, change, magnet, tea));
        Assert.Null(After(59, tea));
        // The triggers of second 5 bear fruit at 60, when the magnet goes before the change. At 61
        // nothing is waiting any more, and at 62 a new trigger brings the tea.
        Assert.Equal([magnet, null, tea], [After(60), After(61), After(62, tea)]);
        data.NoteClosed(tea, claimed: true, byAd: true, gap, now: 70);
        // Once claimed, the tea does not return even after 430 seconds, and the advertisement has
        // been counted.
        Assert.Equal((null, 1), (After(500, tea), data.GetAdWatchedCount(tea)));

        EpisodeOffer Offer(string id) => Tester.Def<EpisodeOffer>(id);

        EpisodeOffer? After(double seconds, params EpisodeOffer[] triggered)
        {
            foreach (var offer in triggered) data.Check(offer, seconds);
            // The fixed seed makes the choice the same on every run.
            return data.Choose(seconds, new Random(1));
        }
    }

    int Crystals() => game.Get<GameResourcesModule>().Count("Crystals_Res");
}
