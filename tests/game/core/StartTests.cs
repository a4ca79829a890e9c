/*
 * Follows the game from its start to the hub or a level, and through what may stop it on the way:
 * terms, a ban, a missing language table, a scene that fails to build. State that must outlive a
 * start is tested by Restart, which gives a second game that finds what the first one saved.
 * Whether the player has got past the entrance is read from the scope, where MetaCore is absent
 * until then.
 */
using Moments;

namespace Tests.Game.Core;

public class StartTests
{
    [Fact]
    public void The_terms_come_once_and_before_any_state_and_settings_stay()
    {
        var game = new TestGame(new TermsMoment());
        Assert.Null(game.Host.Scenes.Scope.TryGet<MetaCore>());
        // Going back must not get around the terms: PLAY is still there to be tapped afterwards.
        game.Tester.Back();
        game.Tester.Tap("PLAY");
        game.Tester.WaitForScene();
        Assert.True(game.Get<SceneNames>() is { IsGameScene: true, PrevSceneName: "StartScene" });
        var settings = game.Get<IGameSettingsProvider>();
        var language = game.Get<ILocalizationManager>().SupportedLanguages[^1];
        settings.MusicVolume = 0;
        settings.Language = language;

        using var again = game.Restart(new TermsMoment());
        // Nobody taps PLAY this time, so the game scene is reached only if the consent was saved.
        again.Tester.WaitForScene();
        Assert.True(again.Get<SceneNames>().IsGameScene);
        Assert.Equal(language, again.Get<ILocalizationManager>().CurrentLanguage);
        // Holds in both directions: the music group is silent, and no other group is.
        Assert.All(again.Get<AudioPlayer>().Groups, group => Assert.Equal(group.Name == "music", group.Volume == 0));
    }

    sealed class KeepsAccount : HubMoment
    {
        /// <summary>
        /// Null until Prepare has run, so it may be read only once the moment has been started, as
        /// in the callback below.
        /// </summary>
        public Scope Account { get; private set; } = null!;
        public override void Prepare(Scope account) => Account = account;
    }

    [Fact]
    public void A_run_is_filled_in_also_when_it_is_asked_for_before_the_first_picture()
    {
        var moment = new KeepsAccount();
        moment.Start(Path.Combine(AppContext.BaseDirectory, "content"), host =>
        {
            var tester = new Tester(host);
            var account = moment.Account;
            // Asked for before the first Wait, so no frame has been run by the tester yet. The
            // level index counts from zero: index 1 of episode 2 is "E02_L2".
            tester.Do(() => account.Get<SceneLoader>()
                .LoadInFreshRun(account.Episode(2), levelIndex: 1, Data.Episodes.EpisodeType.EpisodeDefault));
            tester.Wait();
            Assert.Equal("E02_L2", tester.Get<global::Levels.Level>().Data.Id);
        });
    }

    [Fact]
    public void A_banned_player_gets_no_further_than_being_told()
    {
        var game = new TestGame();
        // Written into the saved preferences, so the ban takes effect in the next start, here
        // without a server.
        game.Get<PreferencesProvider>().Write("IsBannedKey", true);
        using var again = game.Restart(new WithoutServer());
        // The window has to survive the back key, or the player would get past it.
        again.Tester.Back();
        Assert.True(again.Get<UiWindowsManager>().IsActive<BanWindow>());
        Assert.Null(again.Host.Scenes.Scope.TryGet<MetaCore>());
    }

    sealed class WithoutServer : TermsMoment
    {
        public override bool Online => false;
    }

    [Fact]
    public void A_language_without_a_table_is_never_chosen()
    {
        using var game = new TestGame();
        game.Get<IGameSettingsProvider>().Language = LanguageType.th;
        Assert.Equal(LanguageType.en, game.Get<ILocalizationManager>().CurrentLanguage);
    }

    sealed class BrokenScene : Scene
    {
        protected override void Build(Node root) => throw new InvalidOperationException("no floor");
    }

    [Fact]
    public void A_run_lasts_until_the_return_and_a_broken_scene_leads_back_to_the_hub()
    {
        using var game = new TestGame();
        var loader = game.Get<SceneLoader>();
        // The scope around the scene's own is the run. It is held here to see whether later scenes
        // still live in the same one.
        var run = game.Host.Scenes.Scope.Outer!;
        game.Tester.Do(() => { loader.LoadScene(new HubScene()); loader.LoadMeta(); });         // a second click changes nothing
        game.Tester.WaitForScene();
        Assert.Same(run, game.Host.Scenes.Scope.Outer);
        game.Tester.Do(() => loader.LoadScene(new BrokenScene()));
        game.Tester.WaitForScene();
        // The failed scene ends the run, and the time scale is back at 1, so the hub does not
        // stand still.
        Assert.True(game.Host.Scenes.Scene is HubScene && !run.Alive && game.Host.Loop.TimeScale == 1);
        Assert.Single(game.TakeFaults());
    }
}
