/*
 * Checks when interstitials, rewarded advertisements and the offers to be rid of them may appear,
 * by starting a game from a prepared moment, moving its clock and asking its managers. Ask starts
 * a flow and hands back its task while it may still be waiting, so a test can close, decline or
 * buy before it reads the answer. What happens in one step counts in the next: elapsed seconds,
 * advertisements seen and tickets spent add up, so steps cannot be reordered freely.
 */
using Moments;

namespace Tests.Game.Ads;

public class AdRulesTests
{
    static Task<bool> Ask(TestGame game, Func<AdvertisementManager, Task<bool>> flow)
    {
        // Do has run the flow's first part by the time it returns, so the task is set when it is
        // handed back.
        Task<bool> answer = null!;
        game.Tester.Do(() => answer = flow(game.Get<AdvertisementManager>()));
        return answer;
    }

    /// <summary>Asks for an interstitial after so many seconds, and closes it at once.</summary>
    static bool InterstitialComes(TestGame game, int after)
    {
        // Time passes in frames of ten seconds; the division drops a remainder, and zero asks at
        // once.
        for (int i = 0; i < after / 10; i++) game.Host.Frame(10);
        var answer = Ask(game, ads => ads.ShowInterstitialAd());
        game.Tester.Wait(0.1f);
        // Goes back only when a break is up, as the press would otherwise reach whatever lies
        // beneath.
        if (game.Tester.Break() != null) game.Tester.Back();
        game.Tester.Wait();
        // A task still open after the break counts as an interstitial that came; a finished one
        // gives its own answer.
        return !answer.IsCompleted || answer.Answer();
    }

    [Fact]
    public void Interstitials_spare_newcomers_keep_apart_and_the_fifth_offers_their_end()
    {
        using var newcomer = new TestGame(new HubMoment());
        Assert.False(InterstitialComes(newcomer, after: 100));

        using var game = new TestGame(new RegularMoment());
        var windows = game.Get<UiWindowsManager>();
        // Refusals do not restart the clock: 50 + 20 = 70 s is enough for the first. After that
        // 1700 s is too soon, and 1700 + 110 = 1810 s is enough.
        Assert.Equal([false, true, false, true], new[] { 50, 20, 1700, 110 }.Select(seconds => InterstitialComes(game, seconds)));

        game.Host.Frame(1800);
        _ = Ask(game, ads => ads.ShowRewardedAD("revive", isResPay: false));
        game.Tester.SitThroughBreak();
        // An interstitial was due after the 1800 s, but the rewarded one pushes it back: 110 s
        // later is too soon, 120 s is enough.
        Assert.Equal([false, true], new[] { 110, 10 }.Select(seconds => InterstitialComes(game, seconds)));

        game.Get<LocalAdMediation>().Trouble = AdTrouble.FailsToShow;
        // The failed show does not use up the interval, which is why one can come below without
        // further waiting.
        Assert.False(InterstitialComes(game, after: 1800));
        Assert.Single(game.TakeFaults());
        game.Get<LocalAdMediation>().Trouble = AdTrouble.None;
        // the first question only loads one
        Assert.Equal([false, true], new[] { 0, 0 }.Select(seconds => InterstitialComes(game, seconds)));
        // Four have come so far (two, one and one), so the offer must wait for the fifth, which
        // follows.
        Assert.False(windows.IsActive<NoAdsOfferWindow>());

        Assert.True(InterstitialComes(game, after: 1800));
        game.Tester.BuyInStore(game.Tester.ButtonFor("PeaceAndQuiet_Shop"));
        Assert.False(InterstitialComes(game, after: 1800));
    }

    [Fact]
    public void The_offer_before_an_advertisement_comes_twice_a_day_and_each_answer_is_kept_to()
    {
        var game = new TestGame(new RegularMoment());
        var tester = game.Tester;
        var module = game.Get<NoAdsModule>();
        game.Get<GameResourcesModule>().Add("SkipTicket_Res", 20);
        Task<bool> PayTicket() => Ask(game, ads => ads.ShowRewardedAD("any", isResPay: true));

        // The first payment meets the offer. Going back abandons the payment, so all 20 tickets
        // remain.
        var closed = PayTicket();
        tester.Back();
        Assert.Equal((false, 20), (closed.Answer(), game.Get<GameResourcesModule>().Count("SkipTicket_Res")));
        // Finishing within the step means that no offer stood in the way. Nine tickets go here,
        // one with the declined offer and ten in the next loop, which uses up the 20.
        for (int ad = 2; ad <= 10; ad++) Assert.True(PayTicket().IsCompletedSuccessfully);
        var declined = PayTicket();
        tester.Wait();
        tester.Tap("Earplugs will do");
        Assert.True(declined.Answer());
        for (int ad = 12; ad <= 21; ad++) Assert.True(PayTicket().IsCompletedSuccessfully);
        Assert.False(PayTicket().Answer());           // none is left

        tester.Do(module.Reset);
        // With an advertisement ready, the missing break below is due to the purchase and not to
        // an empty shelf.
        tester.WaitForAd();
        var bought = Ask(game, ads => ads.ShowRewardedAD("any", isResPay: false));
        tester.Wait();
        tester.BuyInStore(tester.ButtonFor("PeaceAndQuiet_Shop"));
        Assert.Equal((true, null), (bought.Answer(), tester.Break()));

        // ignoreNoAds brings a break even to an owner of the perk, and inGame leaves the game
        // paused after it.
        var sponsored = Ask(game, ads => ads.ShowRewardedAD("any", isResPay: false, inGame: true, ignoreNoAds: true));
        tester.SitThroughBreak();
        Assert.True(sponsored.Answer() && game.Get<PauseManager>().IsPause);
        // The purchase has to survive a restart.
        using var again = game.Restart();
        Assert.True(again.Get<AdvertisementManager>().HasNoAd);
    }

    [Fact]
    public void The_better_sale_wins_comes_up_once_and_ends_the_offer_before_advertisements()
    {
        using var game = new TestGame(new RegularMoment());
        var module = game.Get<NoAdsModule>();
        var config = game.Get<NoAdsConfig>();
        var locks = game.Get<LocksResolver>();
        (NoAdsInMeta, bool, bool) Now() => (module.GetActualNoAdsWindowInMeta(), module.CanShowActualOfferInMeta, module.CanShowNoAdsOffer);
        // Reads as the sale now on in the meta, whether it may come up there, and whether the
        // offer before advertisements may.
        Assert.Equal((NoAdsInMeta.None, false, true), Now());
        module.MarkNoAdsOfferShown();
        Assert.Equal((NoAdsInMeta.None, false, false), Now());          // the next one waits for the day's tenth advertisement
        locks.ForceOpen(config.noAdsWindow50Lock);
        Assert.Equal((NoAdsInMeta.Offer50, true, false), Now());
        locks.ForceOpen(config.noAdsWindow80Lock);
        game.Tester.Open<NoAdsOfferWindow>();
        // Both locks are open by now, and the 80 sale takes the place of the 50 one.
        Assert.Equal("PeaceAndQuiet80_Shop", game.Tester.Find<NoAdsSaleShopElement>().Item!.Id);
        game.Tester.Back();

        var starter = game.Get<IReadOnlyList<IStartWindow>>().Single(popUp => popUp.Type == WindowType.NoAdsOfferWindow);
        var shown = Task.CompletedTask;
        game.Tester.Do(() => shown = starter.Show());
        // The starter's task stays open as long as its window does, and the sale may not be
        // started a second time.
        Assert.Equal((false, false), (shown.IsCompleted, starter.CanShow));
        game.Tester.Wait();
        // The sale is still on but does not come up again by itself.
        Assert.Equal((NoAdsInMeta.Offer80, false, false), Now());
        game.Tester.BuyInStore(game.Tester.ButtonFor("PeaceAndQuiet80_Shop"));
        Assert.Equal((NoAdsInMeta.None, false, false), Now());
        // Buying ends the sale and also lets the starter's task finish.
        Assert.True(shown.IsCompletedSuccessfully);
    }
}
