/*
 * Gives each test case a game of its own, created by the property initializer before the
 * constructor clears the pop-ups and grants the removal of advertisements. Derived classes reach
 * modules through Get and enter battles through Enter, and Dispose ends the game.
 */
using Moments;

namespace Tests.Game.Modes;

/// <summary>The player of `ModeMoment` at the dock, with every door open and no advertisement in the way.</summary>
public abstract class ModeTest : IDisposable
{
    protected ModeTest()
    {
        Tester.CloseAllPopUps();
        Tester.Do(Get<NoAdsModule>().Grant);
    }

    protected TestGame Game { get; set; } = new(new TimetableMoment());
    protected Tester Tester => Game.Tester;
    protected DefinitionsProvider All => Get<DefinitionsProvider>();
    protected UiWindowsManager Windows => Get<UiWindowsManager>();

    protected T Get<T>() where T : class => Game.Get<T>();
    protected int Count(string id) => Get<GameResourcesModule>().Count(id);
    protected void JoinClub() => Tester.Do(() => Get<ShopModule>().Process(All.Get<VIPCardConfig>()));

    protected void Enter(Func<bool> start)
    {
        // The assertion stops the test at a refused start, which would otherwise only show as a
        // battle that never comes.
        Tester.Do(() => Assert.True(start()));
        Tester.AwaitBattle();
    }

    protected void LoseAndGoHome()
    {
        Tester.Do(Get<WinLoseController>().GiveUp);
        Tester.Wait(1);
        Tester.GoHome();
    }

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }
}
