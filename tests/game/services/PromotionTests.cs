/*
 * Checks what brings players in or asks something of them: gift links, the invitation and the
 * rating window. The moments passed to TestGame set the state a game starts from, and the tests
 * then tap through the interface and compare crystal counts before and after. Several tests
 * restart the game to show that a reward or an answer is remembered in the saved data and not just
 * in the running game.
 */
using Moments;

namespace Tests.Game.PlatformServices;

public class PromotionTests
{
    const string Link = "ironwake://gift/ahoy";

    /// <summary>
    /// Starts the game as if it had been opened by a link, which arrives as a start argument.
    /// </summary>
    sealed class StartedBy(string link) : QuietDockMoment
    {
        public override StartOptions StartedWith => new("--seed", "1", "--link", link);
    }

    sealed class SixthEpisode() : RunMoment(6)
    {
        public override void Play(Tester tester) { }
    }

    static int Crystals(TestGame game) => game.Get<GameResourcesModule>().Count("Crystals_Res");

    [Fact]
    public void A_listed_link_pays_once_and_no_other_does()
    {
        var game = new TestGame(new StartedBy(Link.ToUpperInvariant()));
        // Read after the start with the upper-case link, so the 50 crystals that follow can come
        // only from the exact spelling.
        int before = Crystals(game);
        game = game.Restart(new StartedBy(Link));
        Assert.Equal(before + 50, Crystals(game));
        game.Tester.CloseAllPopUps();
        game.Get<GameResourcesModule>().Add("Crystals_Res", 7);         // a new player would be paid the same sum again
        int paid = Crystals(game);

        using var again = game.Restart(new StartedBy(Link));
        // The link is followed both at start and while running, and neither may pay again.
        again.Tester.Do(() => again.Get<LocalAppLinks>().Follow(Link));
        Assert.Equal(paid, Crystals(again));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_invitation_pays_once_when_the_player_is_back(bool quitsMeanwhile)
    {
        var game = new TestGame(new InvitationMoment());
        new InvitationMoment().Play(game.Tester);
        List<Uri> opened = [];
        game.Get<Machine>().Browse = opened.Add;
        int before = Crystals(game);
        game.Tester.Tap(game.Tester.Find<InviteHubButton>());
        game.Host.PutAside(true);
        // Opening the page is not enough: the reward waits until the player returns.
        Assert.Equal((1, before), (opened.Count, Crystals(game)));

        using var back = quitsMeanwhile ? game.Restart() : game;
        // The second pass repeats the return and expects the same total, so a reward paid twice
        // would show as 60.
        for (int i = 0; i < 2; i++)
        {
            // A game that kept running notices the return when it comes to the front again, while
            // a restarted one does so when its menu is shown.
            back.Tester.Do(quitsMeanwhile ? back.Host.Canvas.Find<MenuPanel>()!.Show : () => back.Host.PutAside(false));
            Assert.Equal(before + 30, Crystals(back));
        }
    }

    [Fact]
    public void Rate_us_comes_after_a_win_again_after_a_week_and_never_once_answered()
    {
        var game = new TestGame(new SixthEpisode());
        var tester = game.Tester;
        Assert.False(Asks(game));
        new SixthEpisode().Enter(tester);
        tester.WinRun();
        tester.Back();
        tester.Find<RateUsWindow>();
        tester.Tap("LATER");
        tester.WaitUntil(() => game.Host.Scenes.Scene is HubScene);
        tester.WaitForScene();
        tester.CloseAllPopUps();
        Assert.False(Asks(game));

        // Slightly more than seven days, so the test does not sit on the exact edge of the waiting
        // time.
        game.Get<ITimeProvider>().SyncTime(SystemTimer.GetTicks(), game.Get<ITimeProvider>().GetTime().AddDays(7.1));
        Assert.True(Asks(game));
        // Sending without a star leaves the window open and records nothing; the next tap on a
        // star still needs that window.
        tester.Tap("SEND");
        Assert.False(game.Get<RateUsModule>().IsRated);
        tester.Tap(tester.Find<RateUsStar>());
        tester.Tap("SEND");
        Assert.False(game.Get<UiWindowsManager>().IsActive<RateUsWindow>());

        using var later = game.Restart();
        // Thirty days is far beyond the week's wait, so the refusal can only come from the stored
        // answer.
        later.Later(TimeSpan.FromDays(30));
        Assert.Equal((true, false), (later.Get<RateUsModule>().IsRated, Asks(later)));

        // Not a mere question: when TryShow succeeds the window stays open, and the taps after a
        // true result rely on it.
        static bool Asks(TestGame game)
        {
            bool shown = false;
            game.Tester.Do(() => shown = game.Get<RateUsController>().TryShow(null));
            game.Tester.Wait();
            return shown;
        }
    }

    [Fact]
    public void The_gift_for_a_rating_comes_with_the_answer()
    {
        using var game = new TestGame(new RateUsGiftMoment());
        new RateUsGiftMoment().Play(game.Tester);
        int before = Crystals(game);
        game.Tester.Tap("SEND");

        Assert.Equal(before + 30, Crystals(game));
        // The window must also let go of the pause once it has been answered.
        Assert.False(game.Get<PauseManager>().IsPause);
    }
}
