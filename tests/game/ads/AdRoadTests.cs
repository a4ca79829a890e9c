/*
 * Follows advertisements through a complete game, from the press of a button or a request to the
 * service down to the break and the reward. The constructor opens the window with the buttons and
 * waits for an advertisement, so a test begins with one ready; troubles are then set on the local
 * mediation. Tests of failure, interruption and cancelling end in AssertThatAllGoesOn, which
 * watches one more advertisement to prove that nothing is stuck. The test framework builds a new
 * instance for each case, so games are not shared.
 */
using Moments;
using static Platform.Ads.AdTrouble;

namespace Tests.Game.Ads;

/// <summary>From the button down to the break, with nothing in between replaced.</summary>
public sealed class AdRoadTests : IDisposable
{
    const string Ticket = "SkipTicket_Res";

    readonly TestGame game = new(new HubMoment());
    readonly AdButtonsWindow window;

    public AdRoadTests()
    {
        window = Tester.Open<AdButtonsWindow>();
        Tester.WaitForAd();
    }

    public enum Player { Waits, ClosesEarly, PressesBack, LosesTheWindow, LosesTheScene, LooksAway }

    Tester Tester => game.Tester;
    LocalAdMediation Mediation => game.Get<LocalAdMediation>();
    AdvertisementManager Ads => game.Get<AdvertisementManager>();
    AdsService Service => game.Get<ServicesManager>().GetService<AdsService>()!;
    /// <summary>
    /// Gives -1 when there is no limit data, which keeps that apart from a real count of zero.
    /// </summary>
    int Watched => game.Get<AdsLimitModule>().GetLimitData("revive", out int watched, out _) ? watched : -1;
    int Tickets => game.Get<GameResourcesModule>().Count(Ticket);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_button_that_changes_hands_forgets_its_last_owners_count()
    {
        window.Limited.SetCounter("7/9");
        // The count must be visible first, or its absence after Setup would prove nothing.
        Assert.Contains(window.Limited.FindAll<Text>(), text => text.Value == "7/9" && text.ActiveInTree);
        window.Limited.Setup("reroll", null);
        Assert.DoesNotContain(window.Limited.FindAll<Text>(), text => text.Value == "7/9" && text.ActiveInTree);
    }

    [Theory]
    [InlineData(None, Player.Waits, true, 5.5f)]
    [InlineData(None, Player.ClosesEarly, false, 1)]
    [InlineData(None, Player.PressesBack, false, 1)]
    [InlineData(None, Player.LosesTheWindow, true, 5.5f)]
    [InlineData(None, Player.LosesTheScene, true, 5.5f)]
    [InlineData(None, Player.LooksAway, true, 5.5f)]
    [InlineData(Slow, Player.Waits, true, 14)]
    [InlineData(NeverReportsClose, Player.Waits, true, 10.5f)]
    [InlineData(NeverReportsClose, Player.ClosesEarly, false, 61)]
    public void A_break_stops_the_world_pays_once_if_it_was_watched_and_leaves_nothing_behind(
        AdTrouble trouble, Player player, bool pays, float within)
    {
        Mediation.Trouble = trouble;
        List<double> gameTimes = [];
        // Notes the game's clock, not real time, at each change of the flow, to show later whether
        // the world stood still.
        game.Get<EventBroker>().Listen<AdFlowChangedEvent>(_ => gameTimes.Add(game.Host.Loop.GameTime));
        Tester.Do(() =>
        {
            // Two clicks within one step: the second must neither start another break nor pay
            // again.
            window.Limited.AdsButton.Click();
            window.Limited.AdsButton.Click();
        });
        var card = Tester.AwaitBreak();
        Assert.True(game.Get<AudioPlayer>().Mixer.Muted);
        Act(player, card);
        Tester.WaitUntil(() => !Ads.IsBusy, within);

        // Demands two changes, the start and the end of the break, at the same game time. A third
        // change or a clock that moved on would both fail.
        Assert.Equal([gameTimes[0], gameTimes[0]], gameTimes);
        Assert.Equal(player is not (Player.LosesTheWindow or Player.LosesTheScene), window is { Alive: true, Open: true });
        // Gives a late report time to arrive, so that a second payment would show in the counts
        // below.
        Tester.Wait(7);
        // The test still holds the window object, so its rewards can be counted even after the
        // player has lost the window. Leaving the break early gives neither a reward nor a step
        // towards the limit.
        Assert.Equal(pays ? (1, 1) : (0, 0), (window.Rewards.Count, Watched));
        AssertThatAllGoesOn();
    }

    void Act(Player player, AdBreak card)
    {
        if (player == Player.ClosesEarly) Tester.Tap(card.CloseButton);
        if (player == Player.PressesBack) Tester.Back();
        if (player == Player.LosesTheWindow) Tester.Do(window.Close);
        if (player == Player.LosesTheScene) Tester.Do(game.Get<SceneLoader>().LoadMeta);
        // The other players are done here. Looking away means leaving the application and coming
        // back while the break is up.
        if (player != Player.LooksAway) return;
        game.Host.PutAside(true);
        game.Host.PutAside(false);
    }

    [Theory]
    [InlineData(NoFill)]
    [InlineData(FailsToShow)]
    public void When_there_is_none_the_player_is_told_and_loses_nothing(AdTrouble trouble)
    {
        // A ticket is put in the purse so that one wrongly spent would be noticed.
        Tester.Do(() => game.Get<GameResourcesModule>().Add(Ticket, 1));
        Mediation.Trouble = trouble;
        for (int press = 0; press < 3; press++)         // the loaded one fails; after it there may be none
        {
            Tester.Tap(window.Limited.AdsButton);
            Tester.Find<Text>(text => text.Value.StartsWith("The neighbours have nothing"));
            Tester.Wait(3);
        }
        Assert.Equal((0, 0, 1), (window.Rewards.Count, Watched, Tickets));
        // Also passes when no fault was recorded; those that were must be about a failed show.
        Assert.All(game.TakeFaults(), fault => Assert.Contains("Show < FAIL", fault.Text));
        AssertThatAllGoesOn();
    }

    void AssertThatAllGoesOn()
    {
        Assert.Equal((null, false, 1), (Tester.Break(), game.Get<UiWindowsManager>().IsBlocked, game.Host.Loop.TimeScale));
        Assert.False(game.Get<AudioPlayer>().Mixer.Muted);
        // Lifted before the closing check, which needs an advertisement that works.
        Mediation.Trouble = None;
        var again = Tester.Open<AdButtonsWindow>();
        // Rewards are compared with the count before, as the window may already hold some from the
        // test that called this.
        int before = again.Rewards.Count;
        Tester.WatchAd(again.Limited);
        Assert.Equal(before + 1, again.Rewards.Count);
    }

    [Fact]
    public void Tickets_and_the_perk_pay_at_once_and_the_day_s_limit_holds_for_all_of_them()
    {
        int events = 0;
        game.Get<EventBroker>().Listen<AdWatchEvent>(_ => events++);
        Tester.WatchAd(window.Limited);
        Tester.Do(() => game.Get<GameResourcesModule>().Add(Ticket, 2));
        Tester.Wait();
        Tester.Tap(window.Limited.ResButton);
        Tester.Do(game.Get<NoAdsModule>().Grant);
        Tester.Wait();
        // With the perk granted the ticket button goes away, though a ticket is left.
        Assert.False(window.Limited.ResButton.Active);
        Tester.Tap(window.Limited.AdsButton);
        Tester.Do(window.Limited.AdsButton.Clicked!);           // as if the button had not heard of the limit yet

        // One reward by watching, one by ticket and one by perk. The forced fourth click adds
        // none, since the limit of three is used up.
        Assert.Equal([new(false, false), new(true, false), new(false, true)], window.Rewards);
        Assert.Equal((3, 1, false), (events, Tickets, window.Limited.AdsButton.Interactable));
        var preferences = game.Get<PreferencesProvider>();
        // The first counter rises for the one advertisement really watched, the second for all
        // three payments.
        Assert.Equal((1, 3), (preferences.Read("adWatchedCount", 0), preferences.Read("CumulativeAdsWatched", 0)));
        Assert.Contains(window.Limited.FindAll<Text>(), text => text.ActiveInTree && text.Value == "0/3");

        // A day later the count starts again from zero and the button can be pressed.
        game.Later(TimeSpan.FromDays(1));
        Assert.Equal((0, true), (Watched, window.Limited.AdsButton.Interactable));
    }

    [Fact]
    public void Banners_and_app_open_advertisements_take_the_same_road_and_keep_their_spacing()
    {
        List<string> results = [];
        List<AdFormat> paid = [];
        Service.OnRevenue += revenue => paid.Add(revenue.AdFormat);
        foreach (string placement in new[] { "BannerDefault", "AppOpenDefault", "AppOpenDefault", "Nowhere" })
        {
            int before = results.Count;
            Tester.Do(() => Service.RequestAdvertise(placement, result => results.Add($"{result.IsSuccess} {result.Data}")));
            // Each result is awaited before the next request, so the second app-open one comes
            // right after the first has finished.
            Tester.WaitUntil(() => results.Count > before);
        }
        // Coming too soon is still a successful callback, with the failure in its data; an unknown
        // placement is an unsuccessful one.
        Assert.Equal(["True Finished", "True Finished", "True Failed (TooOften)", "False Failed (Internal)"], results);
        Assert.Equal([AdFormat.Banner], paid);
        Assert.Equal(750, Tester.Find<AdBanner>().Size.X);
        Assert.Single(game.TakeFaults());
    }

    [Fact]
    public void A_cancel_spoils_one_advertisement_and_not_the_unit()
    {
        Tester.Do(() => Service.Cancel("RewardedDefault"));
        Assert.False(Service.IsLoaded("RewardedDefault"));
        AssertThatAllGoesOn();

        Task<Callback<AdsData>> request = null!;
        Tester.Do(() =>
        {
            // Request and cancel share one step, so the cancel arrives before the request can be
            // answered. The request made afterwards must reach a break, which shows that the
            // cancel does not linger.
            request = Service.Request("AppOpenDefault");
            Service.Cancel("AppOpenDefault");
        });
        Tester.WaitUntil(() => request.IsCompleted);
        Assert.Equal("Was canceled", request.Answer().Error);
        Tester.Do(() => Service.Request("AppOpenDefault"));
        Tester.AwaitBreak();
    }

    [Fact]
    public void Open_buttons_allocate_nothing_while_nothing_changes()
    {
        // Made into an array beforehand, so that walking through it allocates nothing inside the
        // measured stretch. The wait below lets the new tickets be taken in first.
        var buttons = window.FindAll<AdvertisementContainer>().ToArray();
        Tester.Do(() => game.Get<GameResourcesModule>().Add(Ticket, 2));
        Tester.Wait();
        // The counter belongs to the current thread, so UpdateState is called directly on it.
        long before = GC.GetAllocatedBytesForCurrentThread();
        foreach (var button in buttons) button.UpdateState();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
