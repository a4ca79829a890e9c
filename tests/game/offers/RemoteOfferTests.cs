/*
 * Tests offers switched by a remote text, special offers and gifts. The first test needs only a
 * new switch table, a list of known ids and a fixed time. The other two play through the game of
 * the base class: they force locks open, let a display manager show its windows, tap through them,
 * and then read counts and modules to see what was given.
 */
using Moments;

namespace Tests.Game.Offers;

public sealed class RemoteOfferTests : OfferTest
{
    sealed class Written(string text) : RemoteConfigValue("offers", isValid: true)
    {
        public override string GetString() => text;
        public override long GetLong() => 0;
        public override double GetDouble() => 0;
        public override bool GetBool() => false;
    }

    /// <summary>
    /// The time asked about is noon on 1 January 2030. A start at that very moment is On and an end
    /// at that moment is OutOfDates, so the start belongs to the span and the end does not; 14:00
    /// at +02:00 is the same noon. Of two entries for one id the first decides, here without
    /// isEnabled and so Disabled, and the null before it is passed over.
    /// </summary>
    [Fact]
    public void Only_a_sound_entry_within_its_dates_switches_an_offer_on()
    {
        (string Text, RemoteOfferStatus Status)[] cases =
        [
            (Entry("2030-01-01T12:00:00", "2030-01-02"), RemoteOfferStatus.On),
            (Entry("2030-01-01T14:00:00+02:00", "2030-01-02"), RemoteOfferStatus.On),
            (Entry("2029-01-01", "2030-01-01T12:00:00Z"), RemoteOfferStatus.OutOfDates),
            (Entry("soon", "2030-01-02"), RemoteOfferStatus.BadDates),
            ("""{ "offers": [null, { "id": "a" }, { "id": "a", "isEnabled": true }] }""", RemoteOfferStatus.Disabled),
            ("""{ "offers": [{ "id": "b", "isEnabled": true }] }""", RemoteOfferStatus.NoEntry),
            ("[1", RemoteOfferStatus.NoEntry),
            ("", RemoteOfferStatus.NoEntry),
        ];
        foreach (var (text, status) in cases)
        {
            var switches = new RemoteOfferSwitches();
            switches.Read(new Written(text), ["a"], Game.Get<Log>());
            // The text stands on both sides so that a failure shows which case broke.
            Assert.Equal((text, status), (text, switches.StatusOf("a", new(2030, 1, 1, 12, 0, 0))));
        }

        static string Entry(string from, string to) =>
            $$"""{ "offers": [{ "id": "a", "isEnabled": true, "startDate": "{{from}}", "endDate": "{{to}}" }] }""";
    }

    [Fact]
    public void A_special_offer_comes_once_for_each_start_until_it_is_bought_and_a_flawed_one_never()
    {
        var offer = Def<DefaultSpecialOffer>("Flotsam_Special");
        var module = Game.Get<SpecialOffersModule>();
        Assert.StartsWith("lock ", module.GetUnavailableReason(offer));
        Assert.Equal("no rewards", module.GetUnavailableReason(new() { ConfigOfferId = "flotsam" }));
        Assert.NotNull(module.GetUnavailableReason(new() { ConfigOfferId = "flotsam", RewardDatas = offer.RewardDatas, Discount = 100 }));

        Assert.True(TryShow());
        Tester.Back();
        Assert.False(TryShow());

        Restart();
        Tester.CloseAllPopUps();
        // From zero, the 60 Crystals counted below can only have come with the purchase.
        SetCount(Crystals, 0);
        Assert.True(TryShow());
        Tester.BuyInStore(Tester.ButtonFor(offer.Id));
        Assert.Equal((60, Guid.Empty), (Count(Crystals), offer.RewardDatas[0].Guid));
        Restart();
        Assert.False(TryShow());

        // Opens the offer's condition on each call, so that a false answer comes from an earlier
        // showing or a purchase and not from a shut lock.
        bool TryShow()
        {
            Game.Get<LocksResolver>().ForceOpen(Def<DefaultSpecialOffer>(offer.Id).ShowConditions[0]);
            Tester.Do(() => _ = Game.Get<SpecialOffersDisplayManager>().Show());
            Tester.Wait();
            return Windows.IsActive<DefaultSpecialOfferWindow>();
        }
    }

    [Fact]
    public void Gifts_come_in_turn_one_left_lying_waits_and_none_is_given_twice()
    {
        var mayor = Def<GiftOfferBase>("Mayor_Gift");
        var monday = Def<GiftOfferBase>("Monday_Gift");
        SetCount(Crystals, 0);
        Game.Host.Scenes.Scope.ForceOpen("Level6_Lock");
        Game.Host.Scenes.Scope.ForceOpen("Level8_Lock");
        Task shown = null!;
        Tester.Do(() => shown = Game.Get<GiftOffersDisplayManager>().Show());
        Tester.Wait();
        // Back leaves the mayor's gift unclaimed; CLAIM then takes Monday's, and the Buy after it
        // must add nothing to the 15 Crystals.
        Tester.Back();
        Tester.Tap("CLAIM");
        Tester.TakeRewards();
        Buy(monday);

        Assert.Equal((true, 15, true), (shown.IsCompletedSuccessfully, Count(Crystals), ShopModule.AnyRealPurchase));
        Assert.Equal([mayor], Game.Get<GiftOffersModule>().GetAvailableBundleOffers());
        Assert.False(Game.Get<GiftOffersDisplayManager>().CanShow);
    }
}
