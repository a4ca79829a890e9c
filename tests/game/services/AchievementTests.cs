/*
 * Runs the game in tests to check how achievements are earned, counted, sent to the platform and
 * shown. Most tests start a TestGame, bring about a gain through the tester, the event loop or
 * AchievementSystem, then look for an AchievementToast on the canvas or read the steps from
 * LocalAchievements. Tests that need saved progress restart the game on the same data. One test
 * puts an Achieve in front of a platform whose answers it holds back, and the last two compare
 * settings with what a platform reports.
 */
using Moments;

namespace Tests.Game.PlatformServices;

public class AchievementTests
{
    /// <summary>
    /// A platform that answers when the test says so: each call is noted in Sent and stays pending
    /// until the test dequeues its source and sets the result.
    /// </summary>
    sealed class Slow : IAchievement
    {
        public Queue<TaskCompletionSource<bool>> Waiting { get; } = [];
        public List<int> Sent { get; } = [];
        public string Id => "slow";

        public Task<bool> Reveal() => Task.FromResult(false);
        /// <summary>
        /// Noted as -1, so that Sent shows unlocks and steps in one order.
        /// </summary>
        public Task<bool> Unlock() => Increment(-1);

        public Task<bool> Increment(int value)
        {
            Sent.Add(value);
            Waiting.Enqueue(new());
            return Waiting.Last().Task;
        }
    }

    /// <summary>
    /// Play is empty because the test wins the run itself, after it has begun to watch for notices.
    /// </summary>
    sealed class FirstEpisode() : RunMoment(1)
    {
        public override void Play(Tester tester) { }
    }

    [Fact]
    public void Winning_the_first_episode_shows_its_achievement_once_at_the_dock_also_after_a_restart()
    {
        var game = new TestGame(new FirstEpisode());
        Assert.Equal(1, Win(game));
        Assert.Contains(AnalyticsTests.Journal(game), line => (string)line["event"]! == "episodePassed");

        using var again = game.Restart();
        Assert.Equal(0, Win(again));
        Assert.True(again.Get<LocalAchievements>().IsUnlocked("Achievement_TheFirstStep"));

        // Gives the number of notices seen on the way from the run to the dock. The set takes a
        // Text that stays up for many updates once, and the handler is added before the run starts
        // so that an early notice would count too.
        static int Win(TestGame game)
        {
            HashSet<Text> toasts = [];
            game.Get<Services.GameEngineEventListener>().OnUpdate += () => toasts.UnionWith(game.Host.Canvas.FindAll<AchievementToast>()
                .SelectMany(toast => toast.FindAll<Text>()).Where(text => text.Key == "Achievement_TheFirstStep_title"));
            new FirstEpisode().Enter(game.Tester);
            game.Tester.WinRun();
            game.Tester.GoHome();
            game.Tester.CloseAllPopUps();
            game.Tester.Wait(2);
            return toasts.Count;
        }
    }

    [Fact]
    public void A_notice_waits_until_the_docks_menu_is_closed()
    {
        var game = new TestGame();
        var menu = game.Host.Canvas.Find<MenuPanel>()!;
        // The menu has to be open before the unlock; otherwise the notice could appear at once and
        // the wait would prove nothing.
        game.Tester.Do(menu.Show);
        game.Tester.Do(() => game.Get<AchievementSystem>().Unlock(AchievementSystem.AchievementTheFirstStep));
        game.Tester.Wait(1);
        Assert.Null(game.Host.Canvas.Find<AchievementToast>());
        game.Tester.Do(menu.Close);
        game.Tester.WaitUntil(() => game.Host.Canvas.Find<AchievementToast>() != null, seconds: 1);

        var toast = game.Host.Canvas.Find<AchievementToast>()!;
        float first = toast.Position.Y;
        game.Tester.Wait();
        // One frame later the notice must be lower than in its first picture, so it has to be
        // still on its way when it appears.
        Assert.True(toast.Position.Y < first, "its first picture shows it where it ends");
    }

    [Fact]
    public void A_notice_waits_until_the_camera_is_back_from_a_new_door()
    {
        var game = new TestGame();
        var menu = game.Host.Canvas.Find<MenuPanel>()!;
        game.Tester.Do(menu.Show);
        game.Tester.Do(() => game.Host.Scenes.Scope.Reach(1, knowsDoors: false));
        game.Tester.Do(() => game.Get<AchievementSystem>().Unlock(AchievementSystem.AchievementTheFirstStep));
        game.Tester.Do(menu.Close);
        // Ends at whichever comes first, the notice or the door's window; the next line then
        // proves that it was the window.
        game.Tester.WaitUntil(() => HasNotice() || game.Get<UiWindowsManager>().IsActive<VisualTutorialWindowUI>());
        Assert.False(HasNotice());
        game.Tester.MeetDoor("IronBell_Door_title");
        game.Tester.WaitUntil(HasNotice, seconds: 3);

        bool HasNotice() => game.Host.Canvas.Find<AchievementToast>() != null;
    }

    [Fact]
    public void Kills_count_when_an_episode_is_passed_and_coins_by_the_whole_thousands_of_one_gain()
    {
        var game = new TestGame();
        // No episode is passed here, so the kills are kept but not yet counted as steps. The
        // restart below shows that they are also saved.
        game.Host.Scenes.Scope.Repeat(2500, new EnemyKilledEvent(null!, null, null, false));
        Assert.Equal(0, game.Get<LocalAchievements>().StepsOf("Achievement_DidAnyoneCountIII"));
        game.TakeFaults();

        using var next = game.Restart();
        next.Tester.Do(() => next.Host.Loop.Events.Publish(new EpisodePassedEvent(EpisodeType.Mission, "any")));
        // Gains are not added up: 999 and 999 give no step, 2500 gives two. Their sum of 4498
        // would have given four.
        foreach (int gain in new[] { 999, 999, 2500 }) next.Tester.Do(() => next.Get<GameResourcesModule>().Add("Coins_Res", gain));

        string[] counted = ["DidAnyoneCountI", "DidAnyoneCountIII", "DidAnyoneCountIV", "ForARainyDayI"];
        Assert.Equal([500, 2500, 2, 2], counted.Select(name => next.Get<LocalAchievements>().StepsOf("Achievement_" + name)));
        // DidAnyoneCountIV takes a step for each whole thousand, so 2500 kills make two steps and
        // the remaining 500 are kept for later.
        Assert.Equal(500, next.Get<PreferencesProvider>().Read(AchievementSystem.AchievementDidAnyoneCountIV, 0));
    }

    /// <summary>
    /// While a call is pending, further steps are gathered. 3 goes out alone and is refused, so it
    /// joins the waiting 2 and 4 as 9, which is accepted. Then 5 and the unlock (-1) are both
    /// refused; a new Achieve on the same preferences sends them again, and after their acceptance
    /// the last one finds nothing left to send.
    /// </summary>
    [Fact]
    public void Steps_that_overlap_or_are_refused_arrive_exactly_once()
    {
        using var game = new TestGame();
        var platform = new Slow();
        var cached = new Achieve(platform, game.Get<PreferencesProvider>());
        game.Tester.Do(() => _ = Task.WhenAll(cached.Increment(3), cached.Increment(2), cached.Increment(4)));
        Answer(false, true);
        game.Tester.Do(() => _ = Task.WhenAll(cached.Increment(5), cached.Unlock()));
        Answer(false, false);
        game.Tester.Do(() => _ = new Achieve(platform, game.Get<PreferencesProvider>()).Initialize());
        Answer(true, true);
        game.Tester.Do(() => _ = new Achieve(platform, game.Get<PreferencesProvider>()).Initialize());

        Assert.Equal([3, 9, 5, -1, 5, -1], platform.Sent);

        void Answer(params bool[] answers)
        {
            foreach (bool accepted in answers)
            {
                game.Tester.Do(() => platform.Waiting.Dequeue().SetResult(accepted));
                // Gives Achieve time to react and send its next call; without it the next Dequeue
                // could meet an empty queue and throw.
                game.Tester.Wait(0.1f);
            }
        }
    }

    [Fact]
    public void A_notice_that_a_window_covers_before_it_can_be_read_comes_again_later()
    {
        var game = new TestGame();
        var menu = game.Host.Canvas.Find<MenuPanel>()!;
        game.Tester.Do(() => game.Get<AchievementSystem>().Unlock(AchievementSystem.AchievementTheFirstStep));
        game.Tester.WaitUntil(HasNotice, seconds: 2);
        // The order matters: the second call covers the notice that the first one brought back.
        // After 0.8 seconds in view it returns, after 2.5 more it counts as read.
        Assert.True(ComesAgainAfter(0.8f));
        Assert.False(ComesAgainAfter(2.5f));

        bool ComesAgainAfter(float seen)
        {
            game.Tester.Wait(seen);
            game.Tester.Do(menu.Show);
            game.Tester.Wait();
            game.Tester.Do(menu.Close);
            game.Tester.Wait(2);
            Assert.False(HasNotice());
            // With the 2 seconds above, about half a minute passes; the notice must be absent at
            // the start of it and, if unread, present at its end.
            game.Tester.Wait(29);
            return HasNotice();
        }

        bool HasNotice() => game.Host.Canvas.Find<AchievementToast>() != null;
    }

    /// <summary>
    /// A percentage has to be a whole number of steps: 50 percent of 4 is 2, but 60 percent is 2.4.
    /// With a single step, a partial 30 percent means that the platform counts steps where the
    /// settings do not.
    /// </summary>
    [Theory]
    [InlineData(4, 50, null)]
    [InlineData(4, 60, "does not match")]
    [InlineData(1, 30, "is incremental")]
    public void Steps_that_the_platform_contradicts_are_found(int steps, double percent, string? fault)
    {
        var found = GoogleBehaviour.Mismatch(new("a", "b", steps), new("b", Completed: false, percent));

        if (fault == null) Assert.Null(found);
        else Assert.Contains(fault, found);
    }

    [Fact]
    public void The_settings_and_the_local_platform_agree_on_every_achievement()
    {
        using var game = new TestGame();
        var behaviour = (GoogleBehaviour)game.Get<Services.ServicesManager>().GetService<AchievementService>()!.behaviour!;

        // Sorting both sides leaves only the content to compare, so an achievement missing on
        // either side or a different step count fails. Settings with 0 steps count as 1, as the
        // local platform has it.
        Assert.Equal(
            game.Get<LocalAchievements>().All.Select(one => (one.Id, one.steps)).Order(),
            behaviour.googlePlayAchieveConfig.Select(config => (config.PlatformId, Math.Max(1, config.Steps))).Order());
    }
}
