/*
 * Plays short battles on a Stage and checks how a run ends: through the exit, by defeat, revive or
 * giving up, and what each ending pays or shows. xUnit builds a new instance for each test and
 * disposes it afterwards, so no test sees another's Stage. The usual path is Play with one or more
 * Fidgets levels, then Beat for fallen enemies or KnockOutHero for a fallen hero, then a wait
 * until windows and payments have come through. Lists from Record have to exist before the action
 * whose events they are to hold. The later tests turn to pausing, touch input and the choice of
 * cards.
 */
using Moments;
using static Tests.Game.Stages.Stage;

namespace Tests.Game.Stages;

public sealed class WinLoseTests : IDisposable
{
    readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// The count matters to the payment tests: with Fidgets(4), one beaten enemy is a quarter of
    /// the level.
    /// </summary>
    BattleLevelData Fidgets(int count) => stage.Battle(WhenLeft(0, Wave(count)));
    UiWindowsManager Windows => stage.Get<UiWindowsManager>();

    /// <summary>
    /// Two stages make one episode. Clearing the enemies counts the win, but only standing at the
    /// exit moves the run on or opens the win screen.
    /// </summary>
    [Fact]
    public void An_episode_leads_through_its_exits_to_the_win_screen()
    {
        var episodes = stage.Record<EpisodeStartedEvent>();
        var stages = stage.Record<StageStartedEvent>();
        var passed = stage.Record<EpisodePassedEvent>();
        stage.Play([Fidgets(1), Fidgets(2)]);
        // The position is read from the first level and used again in the second, so the test
        // needs both stages to have their exit at the same place.
        var exit = stage.Level.Find<ExitPoint>()!.Position;
        stage.Stand(exit.X, exit.Z, 2);
        Assert.Equal(0, stage.Run.currentLevelDataIndex);          // shut while the fight lasts
        stage.Beat();
        // The stage counts as won as soon as its fight is over, before the exit is used, while the
        // episode is not passed yet.
        Assert.Equal((1, 0), (stage.Get<LevelPassStatisticModule>().WinCount("L0", 0), passed.Count));

        stage.AwaitNextScene();
        // Two enemies show that the second level's own data was loaded and not the first's again.
        Assert.Equal(("E-4_L-1_D-0", 2), (stage.Level.GetCurrentLevel(), stage.Enemies.EnemiesCount));
        stage.Beat();
        Assert.True(stage.Get<EpisodePassStatisticModule>().Passed("Test"));
        stage.Stand(exit.X, exit.Z, 1);
        Assert.True(Windows.IsActive<WinScreen>());
        // One episode start covers both stages, whereas each stage reports its own start with a
        // number that counts from 0.
        Assert.Equal((1, 1), (episodes.Count, passed.Count));
        Assert.Equal([("L0", 0), ("L1", 1)], stages.Select(e => (e.sceneName, e.stageNumber)));
    }

    /// <summary>
    /// The hero already stands in the exit when the fight ends, so leaving at once would lose the
    /// gem that lies 16 units away and the card it brings. The scene has to hold until both are
    /// settled.
    /// </summary>
    [Fact]
    public void Who_waits_at_the_exit_gets_the_last_gems_and_their_card()
    {
        stage.Play([Fidgets(1), Fidgets(1)]);
        var first = stage.Level;
        var exit = first.Find<ExitPoint>()!.Position;
        stage.Stand(exit.X, exit.Z, 1);
        stage.Tester.Do(() => stage.Get<DropSpawnController>().Drop(stage.Def<DropData>("Strength8_Drop"), exit + new Vector3(0, 0, 16)));
        stage.Beat();
        stage.Tester.WaitUntil(() => Windows.IsActive<ProgressionWindow>(), seconds: 3);
        stage.Tester.Wait(2);
        // The old level must still be alive two seconds after the window opened, which proves that
        // the open choice holds back the scene change. Typing "1" then picks a card and lets the
        // change go on.
        Assert.True(first.Alive);
        stage.Tester.Game.Input.Typed = "1";
        stage.AwaitNextScene();
        Assert.Equal(1, stage.Get<ExperienceController>().CurrentLevel);
    }

    /// <summary>
    /// A stage of this kind is worth 20 experience in full. Two of four enemies beaten is half, so
    /// 10 is paid; with a star on the entry a defeat pays nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 1f, 10)]
    [InlineData(0, 2f, 10)]         // a quarter of twice as much
    [InlineData(1, 1f, 0)]
    public void A_defeat_pays_for_the_progress_once(int stars, float multiplier, int exp)
    {
        // Begin is called with a copy of the run's own entry in which only the two values under
        // test differ.
        stage.Play(Fidgets(4), run => run.Begin(run.Entry with { starsCount = stars, waveCapacityMultiplier = multiplier }));
        stage.Beat(2);
        var paid = stage.Record<GameResourceCountChanged>();
        stage.Tester.Do(stage.Get<WinLoseController>().GiveUp);
        // The remaining enemies fall after the run was given up. They must neither add to the
        // payment nor turn the defeat into a counted win.
        stage.Beat();
        Assert.Equal(exp, paid.Where(e => e.Resource == stage.Get<EpisodeRewards>().ExpRes).Sum(e => e.Diff));
        Assert.Equal(0, stage.Get<LevelPassStatisticModule>().WinCount("L0", stars));
    }

    /// <summary>
    /// The two cases differ only in whether the Gear door is known, so the expected text key hangs
    /// on that door alone.
    /// </summary>
    [Theory]
    [InlineData(true, "lose_keep")]
    [InlineData(false, "lose_keep_first")]
    public void A_defeat_speaks_of_better_gear_to_those_who_know_it(bool knowsGear, string key)
    {
        stage.Play(Fidgets(1));
        stage.Tester.Do(() => stage.Tester.Game.Scenes.Scope.KnowDoors(except: knowsGear ? [] : ["Gear"]));
        stage.Tester.Do(stage.Get<WinLoseController>().GiveUp);
        stage.Tester.Wait(2);
        stage.Tester.Find<Text>(text => text.Value == stage.Tester.Game.Canvas.Texts[key]);
    }

    /// <summary>
    /// One of four enemies is beaten before the fall, so 20 * 0.25 = 5 experience and 0.25 of a
    /// stage are booked at once. The win after the revive adds the other 15 and 0.75, which makes
    /// 20 and 1 rather than 25 and 1.25.
    /// </summary>
    [Fact]
    public void What_a_stage_has_earned_is_paid_before_a_revive_is_offered_and_the_rest_with_the_win()
    {
        stage.Play(Fidgets(4));
        stage.Beat(1);
        var paid = stage.Record<GameResourceCountChanged>();
        var played = stage.Record<StagesPlayedEvent>();
        // Paid reads both recorded lists afresh on each call, so it gives running totals and not
        // the change since the last call.
        var experience = stage.Get<EpisodeRewards>().ExpRes;
        (int, float) Paid() => (paid.Where(e => e.Resource == experience).Sum(e => e.Diff), played.Sum(e => e.Count));
        stage.KnockOutHero();
        Assert.Equal((5, 0.25f), Paid());
        // The pattern matches notes that are active but carry no count; the payment at the fall
        // must leave none of them on screen.
        Assert.DoesNotContain(stage.Tester.Game.Canvas.FindAll<WorldNotificationObj>(), note => note is { Active: true, Data.Count: null });

        stage.Tester.WaitUntil(Windows.IsActive<LoseScreen>);
        // A tap right after the lose screen opens is ignored, so the test lets a second go by
        // before it presses the button.
        stage.Tester.Wait(1);
        stage.Tester.Tap("GET UP");
        stage.Beat();
        Assert.Equal((20, 1), Paid());
    }

    /// <summary>
    /// Putting the game aside is enough to pay, since the game may not come back: a quarter of 20
    /// is 5, with no defeat and no return to the game.
    /// </summary>
    [Fact]
    public void Who_closes_the_game_in_a_fight_keeps_what_giving_up_would_pay()
    {
        stage.Play(Fidgets(4));
        stage.Beat(1);
        var paid = stage.Record<GameResourceCountChanged>();
        stage.Tester.Game.PutAside(true);
        Assert.Equal(5, paid.Where(e => e.Resource == stage.Get<EpisodeRewards>().ExpRes).Sum(e => e.Diff));
    }

    /// <summary>
    /// The same button is tapped twice. The first tap comes 0.1 seconds after the screen opens and
    /// must do nothing, so the revive is still on offer; the second, later one leads on to the way
    /// home.
    /// </summary>
    [Fact]
    public void A_touch_that_was_still_meant_for_the_stick_does_not_end_the_run()
    {
        stage.Play([Fidgets(1), Fidgets(1)]);
        stage.KnockOutHero();
        stage.Tester.WaitUntil(Windows.IsActive<LoseScreen>);
        stage.Tester.Wait(0.1f);
        stage.Tester.Tap("Home for tea");
        Assert.True(stage.Tester.FindButton("GET UP").ActiveInTree);
        stage.Tester.Tap("Home for tea");
        stage.Tester.FindButton("TO THE DOCK");
    }

    /// <summary>
    /// The cleared first stage has paid its 20 already. Giving up before the exit is used must
    /// leave the sum at 20, without a second payment for the same progress.
    /// </summary>
    [Fact]
    public void A_stage_that_was_won_is_paid_once_though_the_run_is_given_up_at_its_exit()
    {
        stage.Play([Fidgets(1), Fidgets(1)]);
        var paid = stage.Record<GameResourceCountChanged>();
        stage.Beat();
        stage.Tester.Do(stage.Get<WinLoseController>().GiveUp);
        stage.Tester.Wait(1);
        Assert.Equal(20, paid.Where(e => e.Resource == stage.Get<EpisodeRewards>().ExpRes).Sum(e => e.Diff));
    }

    /// <summary>
    /// On the first round the free revive is used up: the hero stands again and no lose screen
    /// shows. On the second none is left, so the lose screen opens and the count stays at 0 instead
    /// of falling to -1.
    /// </summary>
    [Fact]
    public void A_free_revive_comes_before_the_lose_screen()
    {
        stage.Play(Fidgets(1), run => run.freeRevives = 1);
        foreach (bool lost in new[] { false, true })
        {
            stage.KnockOutHero();
            stage.Tester.Wait(1.7f);
            Assert.Equal((lost, !lost, 0), (Windows.IsActive<LoseScreen>(), stage.Hero.IsAlive, stage.Run.freeRevives));
        }
    }

    [Fact]
    public void Enter_revives_by_the_golden_button_and_spends_no_crystals()
    {
        stage.Play(Fidgets(1));
        stage.Get<LocksResolver>().ForceOpen(stage.Get<ReviveConfig>().showLock!);
        // Crystals are put in the purse so that a lack of them cannot be the reason why no crystal
        // revive is counted.
        stage.Get<GameResourcesModule>().Add("Crystals_Res", 100);
        stage.KnockOutHero();
        stage.Tester.WaitUntil(Windows.IsActive<LoseScreen>);
        stage.Tester.Wait(1);
        stage.Tester.Game.Input.Enter = true;
        stage.Tester.WaitUntil(() => stage.Hero.IsAlive, seconds: 30);
        Assert.Equal((1, 0), (stage.Run.revivesCountAds, stage.Run.revivesCountRes));
    }

    /// <summary>
    /// Whichever comes first decides. If the hero falls first, the enemy's end must not count as a
    /// finish; if the enemy falls first, the hero's fall must not open the lose screen.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void When_hero_and_last_enemy_fall_together_the_first_outcome_stands(bool heroFirst)
    {
        stage.Play(Fidgets(1));
        stage.Tester.Wait(3);
        if (heroFirst) stage.KnockOutHero();
        stage.Beat();
        if (!heroFirst) stage.KnockOutHero();
        stage.Tester.Wait(2);
        Assert.Equal((heroFirst, heroFirst ? 0 : 1), (Windows.IsActive<LoseScreen>(), stage.Finishes));
    }

    /// <summary>
    /// The card window opens just before the hero falls. It has to give way while he is down and
    /// return once the free revive has raised him.
    /// </summary>
    [Fact]
    public void A_card_that_was_earned_in_the_moment_of_the_fall_is_offered_after_the_revive()
    {
        stage.Play(Fidgets(1), run => run.freeRevives = 1);
        // The level, the window and the fall share one Do, so no wait lets the choice be made
        // before the hero is down.
        stage.Tester.Do(() =>
        {
            stage.Get<ExperienceController>().AddBonusLvl();
            var cards = stage.Get<QuickBuffsController>();
            var set = stage.Level.QuickBuffsSet!.quickBuffs;
            Windows.Show<ProgressionWindow>(w => w.SetParameters(new(() => cards.TakeThreeRandom(set), IsArena: true)));
            stage.KnockOutHero();
        });
        stage.Tester.Wait(1);
        Assert.False(Windows.IsActive<ProgressionWindow>());
        stage.Tester.Wait(1);
        // Two choices are pending, one from the bonus level and one from the window shown
        // directly. They come one after the other, and none may be left after the second card.
        for (int left = 2; left > 0; left--)
        {
            Assert.True(stage.Hero.IsAlive && Windows.IsActive<ProgressionWindow>());
            stage.Tester.WaitUntil(() => Windows.Get<ProgressionWindow>()!.IsReady);
            stage.Tester.Tap(Windows.Get<ProgressionWindow>()!.Cards[0]);
            stage.Tester.Wait(1);
        }
        Assert.False(Windows.IsActive<ProgressionWindow>());
    }

    /// <summary>
    /// The announcement is raised in the same step as the level. It must stay invisible while the
    /// cards are up, even for five seconds, and not run out unseen behind them.
    /// </summary>
    [Fact]
    public void What_is_announced_as_a_level_is_reached_is_still_to_be_seen_after_the_choice()
    {
        stage.Play(Fidgets(1));
        stage.Tester.Do(() =>
        {
            stage.Hero.Publish(new AirdropEvent());
            stage.Get<ExperienceController>().AddBonusLvl();
        });
        stage.Tester.Wait(5);
        // If the window did not exist, the expression would give null, which is not equal to 0, so
        // the check also requires the window to be there.
        Assert.Equal(0, Windows.Get<NotificationsWindow>()?.Alpha);
        stage.Tester.Tap(Windows.Get<ProgressionWindow>()!.Cards[0]);
        // One enemy is left, so the battle waits for input after the card; without a move it would
        // stay paused.
        stage.Tester.Game.Input.Move = new(1, 0);
        stage.Tester.Wait(1);
        Assert.Equal(1, Windows.Get<NotificationsWindow>()?.Alpha);
    }

    /// <summary>
    /// Loot is what came in, not what is left: 3 + 3 coins make 6 although 2 were spent in between.
    /// A weapon added with count 2 becomes two separate items.
    /// </summary>
    [Fact]
    public void What_is_gained_in_a_stage_is_the_loot_of_the_run()
    {
        stage.Play(Fidgets(1));
        var resources = stage.Get<GameResourcesModule>();
        stage.Tester.Do(() =>
        {
            resources.Add("Coins_Res", 3);
            resources.TrySpend("Coins_Res", 2);
            resources.Add("Coins_Res", 3);
            resources.Add("Riveter_Wpn", 2, Grade.Rare);
        });
        Assert.Equal(6, stage.Run.collectedResources["Coins_Res"]);
        Assert.Equal([("Riveter_Wpn", Grade.Rare), ("Riveter_Wpn", Grade.Rare)],
            stage.Run.collectedItems.Select(item => (item.Id, item.Grade)));
    }

    [Fact]
    public void A_chest_is_kept_among_the_items_of_the_run()
    {
        stage.Play(Fidgets(1));
        // The chest's contents are left blank because only its place is checked: two chests become
        // two items and leave the resource counts empty.
        stage.Run.AddResource(new Chest { icon = "", chestTop = "", chestBottom = "", rewardsList = null! }, 2);
        Assert.Equal((2, 0), (stage.Run.collectedItems.Count, stage.Run.collectedResources.Count));
    }

    /// <summary>
    /// The direction is already held when the wait begins, so it does not count as a press. Only
    /// the change to another direction at the end resumes the battle.
    /// </summary>
    [Fact]
    public void After_a_pause_only_a_new_press_goes_on()
    {
        var input = stage.Tester.Game.Input;
        input.Move = new(1, 0);
        stage.Tester.Do(stage.Get<AfterPauseWaitController>().StartWaitInput);
        stage.Tester.Wait();
        Assert.True(stage.Get<PauseManager>().IsPause);
        // Back opens the pause menu over the wait, and a second Back returns to the wait. Closing
        // the menu must not resume the battle by itself.
        stage.Tester.Back();
        Assert.True(Windows.Top is InGamePauseWindow);
        stage.Tester.Back();
        Assert.True(Windows.Top is ContinueWindow && stage.Get<PauseManager>().IsPause);
        input.Move = new(0, 1);
        stage.Tester.Wait();
        Assert.False(stage.Get<PauseManager>().IsPause);
    }

    /// <summary>
    /// Coming back pauses the game. The finger that ends the pause must also work as the stick in
    /// the same touch, without being lifted and set down again.
    /// </summary>
    [Fact]
    public void Back_from_elsewhere_the_first_touch_steers()
    {
        var game = stage.Tester.Game;
        game.PutAside(true);
        game.PutAside(false);
        stage.Tester.Wait();
        Assert.True(stage.Get<PauseManager>().IsPause);
        game.Input.Pointer = new(500, 500);
        game.Input.Down = true;
        stage.Tester.Wait(0.1f);
        // The finger drags 80 units to the right while still down, which is what makes it a
        // steering input.
        game.Input.Pointer = new(580, 500);
        stage.Tester.Wait(0.1f);
        Assert.True(stage.Get<InputProvider>().IsInputPressed && !stage.Get<PauseManager>().IsPause);
    }

    [Fact]
    public void After_the_menu_an_early_finger_goes_on_only_as_it_is_lifted()
    {
        var game = stage.Tester.Game;
        game.PutAside(true);
        game.PutAside(false);
        stage.Tester.Wait();
        stage.Tester.Back();
        // Back is set on the input directly and followed by only 0.05 seconds, so the finger lands
        // almost as the menu closes. Such a touch keeps the pause while it is held and ends it
        // when lifted.
        game.Input.Back = true;
        stage.Tester.Wait(0.05f);
        game.Input.Pointer = new(500, 500);
        game.Input.Down = true;
        stage.Tester.Wait();
        Assert.True(stage.Get<PauseManager>().IsPause);
        game.Input.Down = false;
        stage.Tester.Wait(0.1f);
        Assert.False(stage.Get<PauseManager>().IsPause);
    }

    [Fact]
    public void Giving_up_takes_two_presses_in_one_visit()
    {
        stage.Play(Fidgets(1));
        stage.Tester.Back();
        stage.Tester.Tap("Give up");
        // The first Back closes the menu and the second opens it anew. The button has to read
        // "Give up" again, so the earlier press is forgotten.
        stage.Tester.Back();
        stage.Tester.Back();
        stage.Tester.Game.Input.Pointer = stage.Tester.FindButton("Give up").CanvasPosition;
        // Each half of a click lasts 0.06 seconds, so both clicks are over in about a quarter of a
        // second. The first brings up the question and the second must not answer it.
        foreach (bool down in new[] { true, false, true, false })       // a double click is too quick to have read the question
        {
            stage.Tester.Game.Input.Down = down;
            stage.Tester.Wait(0.06f);
        }
        stage.Tester.Wait();
        Assert.True(Windows.Top is InGamePauseWindow);
        stage.Tester.Tap("Sure?");
        stage.Tester.WaitUntil(Windows.IsActive<LoseScreen>);
    }

    [Fact]
    public void A_bonus_level_has_no_number()
    {
        var tower = stage.Tester.Game.Scenes.Scope.Episode(12);
        // The bonus level is found by its flag, so the order of levels may change, but the episode
        // must hold one: FindIndex gives -1 when nothing matches.
        int luggage = tower.levels.ToList().FindIndex(level => level.isBonus);
        stage.Tester.Do(() => stage.Get<SceneLoader>().LoadInFreshRun(tower, luggage, EpisodeType.EpisodeDefault));
        stage.AwaitNextScene();
        Assert.Equal("Left Luggage", stage.Run.Mode.StageTitle(stage.Run, stage.Level, stage.Get<ITexts>()));
    }

    /// <summary>
    /// One enemy is killed and a card is taken. With one at the start nobody is left and play goes
    /// on; with two, one is left, so the game stays paused behind the ContinueWindow until it is
    /// touched.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void After_a_card_the_battle_asks_for_a_touch_only_while_somebody_is_left(int enemies, bool asks)
    {
        stage.Play([Fidgets(enemies), Fidgets(1)]);
        stage.Tester.WaitUntil(() => stage.Enemies.GetAvailableEnemies.All(enemy => enemy.IsActive));
        stage.Tester.Do(() =>
        {
            stage.Enemies.GetAvailableEnemies[0].AutoKill(silently: true);
            stage.Get<ExperienceController>().AddBonusLvl();
        });
        stage.Tester.WaitUntil(() => Windows.Get<ProgressionWindow>() is { IsReady: true });
        stage.Tester.Tap(Windows.Get<ProgressionWindow>()!.Cards[0]);
        stage.Tester.WaitUntil(() => !Windows.IsActive<ProgressionWindow>());
        Assert.Equal((asks, asks), (Windows.IsActive<ContinueWindow>(), stage.Get<PauseManager>().IsPause));
    }

    /// <summary>
    /// The step count is rounded down. Abs takes the step as it is: 250 / 100 = 2.5 gives 2. Pct
    /// takes it as a share of the 1000: 150 / (0.1 * 1000) = 1.5 gives 1. With no difference,
    /// PctStack gives 0.
    /// </summary>
    [Theory]
    [InlineData(ModificatorType.Abs, 250, 100, 2)]
    [InlineData(ModificatorType.Pct, 150, 0.1f, 1)]
    [InlineData(ModificatorType.PctStack, 0, 0.1f, 0)]
    public void A_power_requirement_counts_whole_steps(ModificatorType kind, float difference, float step, int steps) =>
        Assert.Equal(steps, Level.GetCountOfStep(kind, difference, 1000, step));
}
