/*
 * Plays the way between hub, battle and result screens as a player would, and checks what is paid,
 * counted and shown on it. Enter starts a battle through Veteran, while a test that needs the hub
 * makes a game with a Veteran and does not call Play. Pilot fights where a battle must really be
 * played; ForceFinish and KnockOut skip to a win or a fall. Leave goes back to the hub, and
 * Restart goes on with the same account in a new game. Changes go through Tester.Do, and a wait
 * follows where the game needs time to react.
 */
using Moments;

namespace Tests.Game.Episodes;

/// <summary>From the hub into a battle and back, by taps and keys.</summary>
public class RunTests
{
    /// <summary>
    /// Play goes straight into the battle and stops there, so that the test itself decides what
    /// comes next.
    /// </summary>
    sealed class Veteran(int episode, int stage = 1) : RunMoment(episode, stage)
    {
        public override void Play(Tester tester) => Enter(tester);
    }

    [Theory]
    [InlineData(1, 1), InlineData(1, 2), InlineData(2, 1), InlineData(2, 2), InlineData(3, 1), InlineData(3, 2)]
    public void Every_stage_of_an_episode_can_be_played_to_its_end(int episode, int seed)
    {
        using var game = Enter(episode, seed: seed);
        // With this many revives a weak moment of the pilot does not end the run. The test asks
        // whether each stage can be finished, not how hard it is.
        game.Host.Scenes.Scope.Get<BattleRunData>().freeRevives = 99;

        var run = new Pilot(game.Tester, seed).PlayRun();

        Assert.True(run.Won);
        Assert.InRange(run.Cards, 5, 40);
    }

    /// <summary>
    /// The night on the hill is a stage like any other. The school's three lessons together are one stage, and the tower's luggage room is
    /// none.
    /// </summary>
    [Theory, InlineData(5, 3, 0.6f, 2), InlineData(8, 2, 0.4f, 1), InlineData(12, 5, 0.8f, null), InlineData(12, 6, 1f, 4)]
    public void A_level_moves_the_run_on_by_its_own_share_and_opens_only_its_own_chest(int number, int level, float share, int? chest)
    {
        using var game = Enter(number, level);
        var progress = game.Get<LevelScenarioProgressModule>();
        var episode = game.Host.Scenes.Scope.Episode(number);
        // Neither a fall nor a long fight may get in the way: what counts here is how the win is
        // booked.
        game.Tester.Hero().Health!.CanIgnoreDamage = true;
        game.Tester.Do(() => game.Tester.Hero().AddEffect(new ParamModificatorBoosterData
        {
            parameterType = ParamType.Damage, modificationType = ModificatorType.Pct, value = 20,
        }));

        var pilot = new Pilot(game.Tester);
        pilot.PlayUntil(() => game.Get<Level>().LevelScenario.IsFinished);
        // A level with a chest is played on until the chest has been claimed. One without is
        // checked as soon as its scenario is finished.
        if (chest is { } due) pilot.PlayUntil(() => progress.WasRewardsClaimed(episode, due));

        Assert.False(game.Get<RunProgress>().IsChestComing);
        Assert.False(game.Get<UiWindowsManager>().IsActive<ContinueWindow>());
        // The count shows that no other chest was opened along with it. Level 5 of episode 12
        // gives 0.8 and none; level 6 completes the episode with 1 and opens chest 4.
        Assert.Equal(chest == null ? 0 : 1, progress.GetRewardsClaimedCount(episode));
        Assert.Equal(share, progress.GetMaxProgress(episode), 0.001f);
    }

    /// <summary>
    /// The defeat screen lists loot. The energy that grows back during a battle is none, and neither are a new day's tickets.
    /// </summary>
    [Fact]
    public void What_comes_by_the_clock_during_a_battle_is_no_loot()
    {
        using var game = Enter(3);
        var resources = game.Get<GameResourcesModule>();
        // Starts from nothing, so the 60 found a day later have all come by the clock.
        resources.TrySpend("Energy_Res", resources.Count("Energy_Res"));
        game.Later(TimeSpan.FromHours(24));
        Assert.Equal(60, resources.Count("Energy_Res"));
        Assert.Empty(game.Get<BattleRunData>().collectedResources);

        // The same resource is loot when it is added directly. So it is the way it comes that
        // decides, not its kind.
        game.Tester.Do(() => resources.Add("Energy_Res", 1));
        Assert.Equal(["Energy_Res"], game.Get<BattleRunData>().collectedResources.Keys);
    }

    [Fact]
    public void A_hero_already_has_the_hit_points_of_her_gear_while_she_picks_a_turret()
    {
        using var game = Enter(10);
        game.Tester.WaitUntil(game.Get<UiWindowsManager>().IsActive<ExtraItemTurretChooseWindow>);
        game.Tester.Wait(0.1f);
        // Read while the choice of turret is still open. Had her gear not been counted yet, the
        // value would change after the choice.
        double health = game.Tester.Hero().Health!.CurrentValue;

        game.Host.Input.Typed = "1";
        game.Tester.Wait(0.1f);
        Assert.Equal(health, game.Tester.Hero().Health!.CurrentValue);
        // The maximum may have a fraction, which is cut off before the two are compared.
        Assert.Equal(health, Math.Truncate(game.Tester.Hero().Health!.MaxValue));
    }

    [Theory, InlineData(0, 0), InlineData(2.8f, -30), InlineData(30, -8)]
    public void A_hero_who_stands_still_in_the_open_or_at_a_wall_hits_those_who_bite_her(float x, float z)
    {
        using var game = new TestGame(new YardMoment());
        // The wanted point may lie outside the ground, so she is put at the nearest place on it;
        // this is how she comes to stand at a wall.
        game.Tester.Hero().Position = game.Get<Ground>().Nearest(new(x, 0, z));
        game.Tester.Hero().Health!.CanIgnoreDamage = true;
        game.Tester.HoldFire();
        Ref<Enemy>[] biters = [.. Enumerable.Range(0, 5).Select(i => new Ref<Enemy>(game.Tester.Spawn("Fidget", i * 0.3f, 2)))];
        // Gives the five time to reach her while she cannot be hurt. The shooting begins only when
        // they are close.
        game.Tester.Wait(6);

        game.Tester.HoldFire(false);
        // A biter counts as beaten when its Ref yields nothing any more as well as when it is
        // found dead, since a fallen enemy may be gone by the next poll.
        game.Tester.WaitUntil(() => biters.All(biter => biter.Get is not { IsAlive: true }), seconds: 12);
    }

    [Fact]
    public void A_new_player_goes_from_the_terms_into_the_tutorial_and_only_once()
    {
        var game = new TestGame(new TermsMoment());
        game.Host.Input.Enter = true;
        game.Tester.WaitUntil(() => game.Host.Canvas.Find<BattleHintWindow>() != null);
        Assert.NotEqual("", game.Host.Canvas.Find<BattleHintWindow>()!.Find<Text>()!.Value);      // in its first picture

        Assert.True(new Pilot(game.Tester).PlayRun().Won);
        Leave(game, "CLAIM");
        int coins = Count(game, "Coins_Res");

        // Starts at the terms once more, with the account of the first game. It must end up in the
        // hub with the same coins, not in the tutorial.
        using var again = game.Restart(new TermsMoment());
        again.Tester.WaitUntil(() => again.Host.Canvas.Find<ResourcesHud>() != null);
        Assert.Equal(coins, Count(again, "Coins_Res"));
        Assert.InRange(coins, 150, 600);
    }

    [Fact]
    public void The_entry_is_paid_once_and_without_energy_a_refill_is_offered()
    {
        using var game = new TestGame(new Veteran(2));
        var resources = game.Get<GameResourcesModule>();
        game.Tester.Do(game.Get<UiWindowsManager>().HideAll);
        game.Tester.Wait();
        game.Tester.Tap("BATTLE");
        game.Tester.SeeThePrizes();
        // Leaves 4 energy, which is less than the entry costs, so the tap below must bring up the
        // refill and start nothing.
        game.Tester.Do(() => resources.TrySpend("Energy_Res", resources.Count("Energy_Res") - 4));

        game.Tester.Tap("START");
        Assert.True(game.Get<UiWindowsManager>().IsActive<BuyRestorableResourceWindow>());
        game.Tester.Back();
        var start = game.Tester.Find<EpisodeSelectWindow>().Find<EnterCostView>()!.FindUp<Button>()!;
        // Now there are 12. Both clicks fall into one step, before the scene can change; the 7
        // left and the single start counted below show that just one entry of 5 was paid.
        game.Tester.Do(() => { resources.Add("Energy_Res", 8); start.Click(); start.Click(); });
        game.Tester.WaitForScene();

        Assert.Equal((7, 1), (resources.Count("Energy_Res"), game.Get<EpisodeStartStatisticModule>().GetEpisodeStartedCount("Harbour")));
        Assert.Equal("E02_L1", game.Get<Level>().Data.Id);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_prizes_of_a_new_episode_wait_for_a_tap_or_a_key_which_starts_nothing(bool byKey)
    {
        using var game = new TestGame(new Veteran(2));
        var windows = game.Get<UiWindowsManager>();
        game.Tester.Do(windows.HideAll);
        game.Tester.Wait();
        game.Tester.Tap("BATTLE");
        var map = game.Tester.Find<EpisodeSelectWindow>();
        // The start button is invisible while the prizes are shown, yet a tap at its place is one
        // of the two ways on.
        Assert.Equal(0, map.StartButton.Alpha);
        // Ten seconds without a touch must not close the prizes: they wait for the player.
        game.Tester.Wait(10);
        Assert.True(windows.IsActive<UnlockPreview>());

        if (byKey) game.Tester.Back();
        else game.Tester.Tap(map.StartButton);

        game.Tester.WaitUntil(() => windows.Top == map && !windows.IsBlocked);
        Assert.All(map.Find<UnlockGroupView>()!.FindAll<Picture>(), picture => Assert.True(picture.Alpha > 0));
        game.Tester.WaitUntil(() => map.StartButton.Alpha == 1);
        // The tap that closed the prizes fell on the start button, so this makes sure that it did
        // not also begin the episode.
        Assert.Equal(0, game.Get<EpisodeStartStatisticModule>().GetEpisodeStartedCount("Harbour"));

        game.Tester.Back();
        game.Tester.Tap("BATTLE");
        Assert.Equal(1, game.Tester.Find<EpisodeSelectWindow>().StartButton.Alpha);         // they are shown once
    }

    [Fact]
    public void A_tap_takes_the_padlocks_off_at_once()
    {
        using var game = new TestGame(new Veteran(2));
        game.Tester.Do(game.Get<UiWindowsManager>().HideAll);
        game.Tester.Wait();
        game.Tester.Tap("BATTLE");
        // Taps the map at once, without waiting for the locks to fall by themselves, and the
        // preview must already be there.
        game.Tester.Tap(game.Tester.Find<EpisodeSelectWindow>());
        Assert.True(game.Get<UiWindowsManager>().IsActive<UnlockPreview>());
    }

    [Theory, InlineData(2, "unlock_glue_bench"), InlineData(5, "unlock_errands")]
    public void Locks_fall_off_what_the_last_episode_gave(int next, string prize)
    {
        using var game = new TestGame(new Veteran(next));
        game.Tester.Do(game.Get<VisualTutorialsModule>().OpenAllDoors);         // by now he has met them at the dock
        game.Tester.CloseAllPopUps();
        game.Tester.Tap("BATTLE");
        // Looks in after a mere tenth of a second, while the prizes are still locked. A longer
        // wait would find them open.
        game.Tester.Wait(0.1f);
        var prizes = game.Tester.Find<UnlockGroupView>().Prizes;
        Assert.Contains(prizes, shown => shown.NameKey == prize);
        Assert.All(prizes, shown => Assert.False(shown.Open));
    }

    [Fact]
    public void An_episode_promises_nothing_that_the_player_has_already()
    {
        using var game = new TestGame();
        var promenade = game.Get<DefinitionsProvider>().NumberedEpisodes().Single(episode => episode.episodeNumber == 4);
        // Uses the panel on its own in a plain window, so it can be set up twice for the same
        // episode, before and after the doors are opened.
        var panel = game.Get<UiWindowsManager>().Show<UI.InfoWindow>().Add(new UnlockGroupView());
        game.Tester.Do(() => panel.Setup(promenade, next: null, open: false));
        Assert.Contains(panel.Prizes, prize => prize.NameKey == "unlock_errands");
        game.Tester.Do(game.Get<VisualTutorialsModule>().OpenAllDoors);
        game.Tester.Do(() => panel.Setup(promenade, next: null, open: false));
        Assert.DoesNotContain(panel.Prizes, prize => prize.NameKey == "unlock_errands");
    }

    [Fact]
    public void One_revive_can_be_bought_one_watched_and_the_next_fall_ends_the_run()
    {
        using var game = Enter(2);
        // The first fall. The offer must not be marked as free, and without crystals the tap opens
        // the shop's offer and leaves her on the ground.
        RunMoment.KnockOut(game.Tester);
        Assert.DoesNotContain(
            game.Tester.FindButton("GET UP").FindAll<Text>(), text => text is { Key: "price_free", ActiveInTree: true });
        game.Tester.Tap("GET UP");
        Assert.False(game.Get<Player>().IsAlive);
        Assert.IsType<UI.Shop.ReviveOfferWindow>(game.Get<UiWindowsManager>().Top);
        game.Tester.Back();

        game.Tester.Do(() => game.Get<GameResourcesModule>().Add("Crystals_Res", 50));
        game.Tester.Wait();
        Assert.DoesNotContain(game.Tester.Find<LoseScreen>().FindAll<Text>(), text => text.Key == "revive_too_poor");
        game.Tester.Tap("GET UP");
        // Of the 50 crystals 30 are left, so the revive cost 20. The game stays paused after it,
        // which is why the pilot plays for a second before the next fall.
        Assert.Equal((true, 30, true), (game.Get<Player>().IsAlive, Count(game, "Crystals_Res"), game.Get<PauseManager>().IsPause));

        new Pilot(game.Tester).PlayFor(1);
        RunMoment.KnockOut(game.Tester);
        // The second fall cannot be paid for: the crystals stay at 30 and she gets up only after
        // the advertisement.
        game.Tester.Tap("GET UP");
        Assert.Equal((false, 30), (game.Get<Player>().IsAlive, Count(game, "Crystals_Res")));
        game.Tester.WatchAd();
        Assert.Equal((true, true), (game.Get<Player>().IsAlive, game.Get<PauseManager>().IsPause));

        new Pilot(game.Tester).PlayFor(1);
        RunMoment.KnockOut(game.Tester);
        Leave(game, "TO THE DOCK");
        // Three falls make one defeat in the count, because only the last one ended the run.
        Assert.Equal(1, game.Get<PlayerDeathCounterModule>().GetDeathCountOnEpisode("Harbour"));
    }

    [Fact]
    public void The_first_episode_revives_for_free_and_the_tutorial_begins_again()
    {
        using var hospital = Enter(1);
        RunMoment.KnockOut(hospital.Tester);
        hospital.Tester.Tap("GET UP");
        Assert.True(hospital.Get<Player>().IsAlive);

        // Here nothing is tapped after the fall. A different Player in the same first level shows
        // that the tutorial was loaded afresh and she was not revived.
        using var tutorial = Enter(0);
        var fallen = tutorial.Get<Player>();
        RunMoment.KnockOut(tutorial.Tester);
        tutorial.Tester.WaitForScene();
        Assert.NotSame(fallen, tutorial.Get<Player>());
        Assert.Equal("E00_L1", tutorial.Get<Level>().Data.Id);
    }

    [Fact]
    public void Giving_up_is_one_defeat_without_an_offer()
    {
        using var game = Enter(1);
        int defeats = 0;
        // Listens before anything happens, so that a second event would be caught too.
        game.Host.Scenes.Scope.Listen<DefeatEvent>(_ => defeats++);

        game.Tester.Back();
        game.Tester.Tap("Give up");
        game.Tester.Tap("Sure?");
        // Gives up again in code after the confirmed tap. Both counts must stay at 1.
        game.Tester.Do(game.Get<WinLoseController>().GiveUp);

        Assert.Equal((1, 1), (defeats, game.Get<PlayerDeathCounterModule>().GetAllDeathsCount()));
        Leave(game, "TO THE DOCK");
    }

    [Fact]
    public void Giving_up_after_the_last_win_is_no_defeat_and_leaves_no_chest_behind()
    {
        using var game = Enter(1, stage: 3);
        // Wins the last stage by force, so giving up now comes after the win but before its reward
        // has been handed out.
        game.Tester.Do(game.Get<Level>().LevelScenario.ForceFinish);

        game.Tester.Back();
        game.Tester.Tap("Give up");
        game.Tester.Tap("Sure?");

        Assert.Equal(0, game.Get<PlayerDeathCounterModule>().GetAllDeathsCount());
        // Giving up does not cut the win short: the run still goes on to its win screen, and the
        // chest is claimed by then.
        new Pilot(game.Tester).PlayUntil(game.Get<UiWindowsManager>().IsActive<WinScreen>);
        Assert.True(game.Get<LevelScenarioProgressModule>().WasRewardsClaimed(game.Host.Scenes.Scope.Episode(1), 2));
        Leave(game, "CLAIM");
    }

    [Fact]
    public void Quitting_between_the_win_and_the_exit_loses_nothing_and_doubles_nothing()
    {
        // What the account gets in crystals for the chest and for the first win.
        const int Chest = 20, FirstWin = 30;
        var game = Enter(1, stage: 3);
        game.Tester.Do(game.Get<Level>().LevelScenario.ForceFinish);
        game.Tester.Wait(0.1f);

        using var again = game.Restart();
        // Just the first win is booked when the game is left this early; the chest is still owed.
        Assert.Equal(FirstWin, Count(again, "Crystals_Res"));
        // The first round brings the missing chest, 30 + 20 = 50. The second must add nothing, and
        // neither may the win screen that is shown once more in each round.
        for (int run = 0; run < 2; run++)
        {
            new Veteran(1, 3).Enter(again.Tester);
            again.Tester.Do(again.Get<Level>().LevelScenario.ForceFinish);
            new Pilot(again.Tester).PlayRun();
            again.Tester.Do(() => again.Get<UiWindowsManager>().Show<WinScreen>());
            Assert.Equal(Chest + FirstWin, Count(again, "Crystals_Res"));
            Leave(again, "CLAIM");
        }
    }

    [Fact]
    public void The_stick_steers_from_the_first_pixel_and_lets_go_when_a_window_opens()
    {
        using var game = Enter(1);
        var input = game.Host.Input;
        var steering = game.Get<InputProvider>();
        input.Pointer = new(500, 500);
        input.Down = true;
        game.Tester.Wait(0.2f);
        // A finger that rests without moving does not steer yet.
        Assert.False(steering.IsInputPressed);

        input.Pointer = new(503, 500);
        game.Tester.Wait(0.2f);
        // Three pixels to the side already give the full 1: the direction counts, not the
        // distance.
        Assert.Equal(1, steering.GetMoveDirection().X, 0.001f);

        // The window opens and closes within one step while the finger stays down. That alone must
        // be enough to let go of the stick.
        game.Tester.Do(() => game.Get<UiWindowsManager>().Show<InGamePauseWindow>().Close());
        game.Tester.Wait();
        Assert.False(steering.IsInputPressed);
    }

    [Fact]
    public void A_finger_that_steers_through_the_door_steers_on_behind_it()
    {
        using var game = Enter(1);
        var input = game.Host.Input;
        var run = game.Get<BattleRunData>();
        input.Pointer = new(500, 500);
        input.Down = true;
        game.Tester.Wait(0.1f);
        // Pulls the stick just before the scene changes and does not touch the pointer again, so
        // the steering behind the door can come only from the finger still held down.
        input.Pointer = new(500, 580);
        game.Tester.Do(() => game.Get<SceneLoader>().LoadScene(new BattleScene(run.Mode.NextStage(run))));
        game.Tester.WaitForScene();
        // The pointer's y grew by 80 and Z is -1: the two axes run against each other.
        Assert.Equal(-1, game.Get<InputProvider>().GetMoveDirection().Z, 0.001f);
    }

    /// <summary>
    /// Gives back a game that already stands in the battle; the caller has to dispose of it. The
    /// seed goes in as an option, so that a run can be repeated.
    /// </summary>
    static TestGame Enter(int episode, int stage = 1, int seed = 1)
    {
        var veteran = new Veteran(episode, stage);
        var game = new TestGame(veteran, options: new("--seed", $"{seed}"));
        veteran.Play(game.Tester);
        return game;
    }

    static int Count(TestGame game, string id) => game.Get<GameResourcesModule>().Count(id);

    /// <summary>
    /// Waits a second before the tap, then for the new scene. The resource display shows that it
    /// was the hub that opened.
    /// </summary>
    static void Leave(TestGame game, string button)
    {
        game.Tester.Wait(1);
        game.Tester.Tap(button);
        game.Tester.WaitForScene();
        Assert.NotNull(game.Host.Canvas.Find<ResourcesHud>());
    }
}
