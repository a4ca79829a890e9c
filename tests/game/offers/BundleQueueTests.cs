/*
 * Checks which offer of the queue opens by itself, which one waits behind a hub button, and what
 * the regular questions about readiness cost. The tests unlock offers by id, then move the clock,
 * the purse or the event schedule, and read the outcome from Bundles or from the open windows.
 * Readiness is a result of those steps, so each question has to come after the change that it
 * judges.
 */
using Moments;

namespace Tests.Game.Offers;

public sealed class BundleQueueTests : OfferTest
{
    [Fact]
    public void Of_two_new_bundles_a_pass_shows_one_and_leaves_a_button_for_the_other()
    {
        var first = Unlock("BakersDozen_Bundle");
        var second = Unlock("PennysPockets_Bundle");
        Task pass = null!;
        // The task is kept rather than awaited, as it runs on while the first window is open. Back
        // closes that window, and the pass must then complete without opening the second.
        Tester.Do(() => pass = Game.Get<BundleOffersDisplayManager>().ShowBundles(hudOnTop: true));
        Tester.Wait();
        Tester.Back();
        Assert.Equal((true, true, false), (pass.IsCompletedSuccessfully, Bundles.IsInProgress(first), Bundles.IsInProgress(second)));
        Assert.True(Game.Get<UI.Hub.HubEntries>().Contains(second.Id));
    }

    [Fact]
    public void The_soup_offer_comes_up_by_itself_in_the_window_of_its_event_and_only_on_the_second_day()
    {
        var offer = (TemporaryEventBundleOffer)Unlock("SecondHelping_Bundle");
        var schedules = Game.Get<TemporaryEventsModule>();
        // Goes day by day until schedule 0 runs the offer's own event, starting the next event
        // whenever one is due. The loop ends only on that event, so the rotation has to contain
        // it.
        while (!(schedules.TryGetCurrentEvent(0, out var current) && current == offer.Event))
        {
            NextDay();
            if (schedules.ShouldEventStart(0)) Tester.Do(() => schedules.StartNextEvent(0));
        }
        Tester.CloseAllPopUps();        // on some days another event is announced, too
        Tester.Open<SupplyRunWindow>();
        Assert.False(Bundles.IsReadyToShow(offer));

        NextDay();
        Tester.WaitUntil(Windows.IsActive<DefaultBundleWindow>);
        Assert.True(Bundles.IsInProgress(offer));

        // Both purchases are held as objects so that IsInVain can be read after delivery: the
        // first is delivered during the event, the second when the next event has taken its place.
        var inTime = new Purchase(offer);
        Buy(inTime);
        NextDay(4);
        Tester.Do(() => schedules.StartNextEvent(0));
        var late = new Purchase(offer);
        Buy(late);
        Assert.Equal((false, true), (inTime.IsInVain, late.IsInVain));
    }

    [Fact]
    public void School_fees_are_offered_when_the_next_talent_is_open_and_too_dear()
    {
        var offer = Unlock("SchoolFees_Bundle");
        Game.Host.Scenes.Scope.BeOfLevel(3);
        Tester.Wait();
        // The elements run from left to right: 100,000 coins pay for the talent, so nothing is
        // offered, and 0 coins bring the offer. Refilling the purse must then withdraw it without
        // another tree event.
        Assert.Equal([false, true], [Learn(coinsLeft: 100_000), Learn(coinsLeft: 0)]);
        SetCount(Coins, 100_000);
        Tester.Wait();
        Assert.False(Bundles.IsReadyToShow(offer));         // by now he can pay

        bool Learn(int coinsLeft)
        {
            SetCount(Coins, coinsLeft);
            Game.Get<EventBroker>().Publish(new AccountProgressionTreeUpdatedEvent(TreeType.First));
            return Bundles.IsReadyToShow(offer);
        }
    }

    [Fact]
    public void Asking_whether_an_offer_is_due_allocates_nothing()
    {
        foreach (var offer in Game.Get<GlobalBundleOffersConfig>().bundleOffers.Where(offer => offer.@lock != null)) Unlock(offer.Id);
        Bundles.OnShowedBundle(Bundle("Hamper_Bundle"));
        UI.Hub.IStartWindow[] queue =
            [Game.Get<BundleOffersDisplayManager>(), Game.Get<SpecialOffersDisplayManager>(), Game.Get<GiftOffersDisplayManager>()];
        var listeners = Game.Get<MetaBundleOfferListenerCreator>();
        // Two rounds go unmeasured, so that one-time allocations such as compilation are over
        // before the bytes of this thread are read.
        Ask();
        Ask();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Ask();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void Ask()
        {
            listeners.Tick(1);
            // The single | evaluates both properties even when the first is true, so both are
            // measured.
            foreach (var one in queue) _ = one.CanShow | one.CanShowWhenHudNotOnTop;
        }
    }
}
