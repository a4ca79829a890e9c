using Moments;

namespace Tests.Game.Dock;

using static UI.Hub.WindowType;

public sealed class PopUpTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<WindowType> shown = [];
    /// <summary>
    /// Null until the first Visit, so Stay can't be called before it.
    /// </summary>
    MetaSceneStarter? queue;

    public void Dispose() => game.Dispose();

    /// <summary>Due until it was shown so many times.</summary>
    sealed class PopUp(WindowType type, PopUpTests test, int times = 1) : IStartWindow
    {
        /// <summary>
        /// Only Show counts this down; being asked or passed over leaves the pop-up due.
        /// </summary>
        int left = times;

        public Func<ValueTask<bool>>? Asks { get; init; }
        public bool OverWindows { get; init; }

        public WindowType Type => type;
        /// <summary>
        /// Rank and daily limit are read from the game's own window of the same type, so the tests
        /// check the real ranking. First throws if the game has none of that type.
        /// </summary>
        IStartWindow Real => test.game.Get<IReadOnlyList<IStartWindow>>().First(real => real.Type == type);
        public PopUpRank Rank => Real.Rank;
        public bool IsOncePerDay => Real.IsOncePerDay;
        public bool CanShow => left > 0;
        public bool CanShowWhenHudNotOnTop => OverWindows && CanShow;

        /// <summary>
        /// The count is looked at first, so a pop-up that was shown often enough asks nobody. The
        /// try count is ignored.
        /// </summary>
        public async ValueTask<bool> CanShowAsync(bool considerTryCount) => CanShow && (Asks == null || await Asks());

        public Task Show()
        {
            left--;
            test.shown.Add(type);
            // A real window opens and closes at once, so the window manager sees one come and go
            // without the test having to close it.
            test.game.Get<UiWindowsManager>().Show<Blink>().Close();
            return Task.CompletedTask;
        }
    }

    sealed class Blink : Window;

    sealed class Gift : IFirstPurchaseGift
    {
        public bool CanShowWhenCanReceive { get; set; }

        public Task ShowFirstPurchaseWindow()
        {
            // The gift withdraws itself when shown, which lets a test read from the flag that its
            // window was called for.
            CanShowWhenCanReceive = false;
            return Task.CompletedTask;
        }
    }

    PopUp[] Due(params WindowType[] types) => [.. types.Select(type => new PopUp(type, this))];

    /// <summary>A queue as a visit to the hub has it, with these features in place of the game's.</summary>
    void Visit(IStartWindow[] features, params IFirstPurchaseGift[] gifts)
    {
        // The list speaks of the latest visit alone. Stay doesn't clear it, so a further Stay adds
        // to the same visit.
        shown.Clear();
        queue = new(game.Host.Scenes.Scope, game.Get<UiWindowsManager>(), game.Get<SceneLoader>(), game.Get<HubAttention>(),
            game.Get<SalesPacing>(), game.Get<UIWindowOrderConfig>(), features, gifts, game.Get<ITimeProvider>(), game.Host.Loop.Log);
        game.Tester.Do(((IStart)queue).Start);
        Stay();
    }

    void Stay()
    {
        // Thirty rounds give the queue three seconds in steps of 0.1, and the game runs just as
        // long beside it, so that windows and waiting tasks can move on.
        for (int i = 0; i < 30; i++)
        {
            game.Tester.Do(() => ((ITick)queue!).Tick(0.1f));
            game.Tester.Wait(0.1f);
        }
    }

    [Theory]
    [InlineData(new[] { GiftOffersWindow, DailyRewardsWindow, SevenDaysEventWindow }, new[] { DailyRewardsWindow, SevenDaysEventWindow })]
    [InlineData(new[] { DailyRewardsWindow, ChristmasStartWindow, TemporaryEventsInfoWindow, AccountLevelRewardsWindow },
        new[] { AccountLevelRewardsWindow, TemporaryEventsInfoWindow, ChristmasStartWindow })]
    [InlineData(new[] { PiggyBankWindow, DailyRewardsWindow }, new[] { DailyRewardsWindow })]
    [InlineData(new[] { TopUpWindow, PiggyBankWindow, AfterBattleWindows }, new[] { AfterBattleWindows, PiggyBankWindow })]
    public void A_visit_shows_all_that_is_owed_two_pieces_of_news_or_one_sale(WindowType[] due, WindowType[] expected)
    {
        // The order expected differs from the order given, so it has to come from the queue. In
        // the second case the account rewards come first, then two of the other three, and
        // DailyRewardsWindow is left out. In the last, one of two sales follows what is owed.
        Visit(Due(due));
        Assert.Equal(expected, shown);
    }

    [Fact]
    public void Sales_keep_their_distance_take_turns_and_spare_the_beaten()
    {
        PopUp[] sales = [new(PiggyBankWindow, this, times: 9), new(NoAdsOfferWindow, this, times: 9)];
        Visit(sales);
        Visit(sales);
        // Visit cleared the list, so this is about the second visit: no time has passed since the
        // first, and both sales are held back although they are still due.
        Assert.Empty(shown);
        game.Later(SalesPacing.Gap);
        Visit(sales);
        // Both sales are due and PiggyBankWindow is listed first, so the other one coming now
        // shows that they take turns.
        Assert.Equal([NoAdsOfferWindow], shown);

        // What was closed comes again the next day, and not with the next start of the game.
        PopUp[] same = [new(NoAdsOfferWindow, this, times: 9)];
        game.Later(SalesPacing.Gap);
        Visit(same);
        Assert.Empty(shown);
        game.Later(TimeSpan.FromDays(1));
        // The new day may bring the game's own pop-ups, and a window left open would hold back the
        // sale.
        game.Tester.CloseAllPopUps();
        Visit(same);
        Assert.Equal([NoAdsOfferWindow], shown);

        game.Later(SalesPacing.Gap);
        // The gap has passed and both sales are due, so the defeat is what keeps them away.
        game.Tester.Do(() => game.Get<EventBroker>().Publish(new DefeatEvent(default)));
        Visit(sales);
        Assert.Empty(shown);
    }

    [Fact]
    public void A_kind_that_stays_due_fails_or_asks_the_server_starves_none_after_it()
    {
        var hub = game.Host.Scenes.Scope;
        async ValueTask<bool> Slowly()
        {
            // The answer takes longer than one tick of 0.1 seconds, so the queue has to wait for
            // it across several ticks.
            await hub.WaitReal(0.3f);
            return true;
        }

        Visit([
            new PopUp(AccountLevelRewardsWindow, this, times: 99),
            new PopUp(TemporaryEventsInfoWindow, this) { Asks = () => throw new InvalidOperationException("broken") },
            new PopUp(HalloweenStartWindow, this) { Asks = Slowly }]);
        // The first kind is due 99 times, yet it returns only after the slow one had its turn. The
        // one that throws is passed over and leaves exactly one fault.
        Assert.Equal([AccountLevelRewardsWindow, HalloweenStartWindow, AccountLevelRewardsWindow], shown.Take(3));
        Assert.Single(game.TakeFaults());
    }

    [Fact]
    public void Nothing_opens_while_she_walks_and_over_a_window_only_the_answer_to_a_shortage()
    {
        // The stick is held during the whole visit, so even the pop-up that may open over windows
        // has to wait.
        game.Host.Input.Move = new(0, -1);
        Visit([.. Due(DailyRewardsWindow), new PopUp(BundleOffersWindow, this) { OverWindows = true }]);
        Assert.Empty(shown);

        game.Host.Input.Move = default;
        game.Tester.Do(() => game.Get<UiWindowsManager>().Show<SettingsPanel>());
        Stay();
        Assert.Equal([BundleOffersWindow], shown);
        game.Tester.Back();
        Stay();
        // The second entry was held back by the settings and comes once they are closed.
        Assert.Equal([BundleOffersWindow, DailyRewardsWindow], shown);
    }

    [Fact]
    public void An_earned_gift_comes_first_and_is_counted()
    {
        var gift = new Gift { CanShowWhenCanReceive = true };
        Visit(Due(DailyRewardsWindow, GiftOffersWindow), gift);
        Assert.False(gift.CanShowWhenCanReceive);
        Assert.Equal([DailyRewardsWindow], shown);
    }

    [Fact]
    public void Enter_leads_to_the_ferry_when_all_that_is_owed_was_shown()
    {
        // Both visits are a HubScene, so the scope is kept to tell the new one from the old.
        var lastVisit = game.Host.Scenes.Scope;
        game.Tester.Do(() => game.Get<AccountProgressionModule>().AddExp(130));
        game.Tester.Do(game.Get<SceneLoader>().LoadMeta);
        game.Tester.WaitUntil(() => game.Host.Scenes.Scene is UI.Hub.HubScene && game.Host.Scenes.Scope != lastVisit);
        Assert.True(game.Get<AccountPerLvlRewardsModule>().CanClaimAnyRewards);
        // The single equals sign is meant: each check presses Enter again and then looks for the
        // ferry's window. Presses that come too early must not skip the rewards, which the last
        // line finds claimed.
        game.Tester.WaitUntil(() => (game.Host.Input.Enter = true) && game.Get<UiWindowsManager>().IsActive<EpisodeSelectWindow>());
        Assert.False(game.Get<AccountPerLvlRewardsModule>().CanClaimAnyRewards);
    }
}
