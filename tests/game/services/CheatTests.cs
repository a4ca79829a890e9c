/*
 * Checks that testers can use the console, the cheat actions and the hotkeys, and that players
 * cannot. The same battle exists twice, with and without the --dev start option, and several tests
 * run through both. Actions are started by name through Run, keys and the pointer through the
 * host's input followed by a frame. The results are read from the hero, the level, the saved
 * progress or the log. The last test records a stage and compares its end with that of the replay.
 */
using Moments;

namespace Tests.Game.PlatformServices;

public class CheatTests
{
    /// <summary>
    /// A battle started as a tester; Play is empty because each test acts by itself after Enter.
    /// </summary>
    sealed class TestersBattle() : RunMoment(1)
    {
        public override StartOptions StartedWith => new("--dev");       // without a seed: the replay has to bring its own
        public override void Play(Tester tester) { }
    }

    /// <summary>
    /// The same battle with the ordinary start options, to compare with a tester's.
    /// </summary>
    sealed class PlayersBattle() : RunMoment(1)
    {
        public override void Play(Tester tester) { }
    }

    /// <summary>
    /// Asks the current scene's scope for the sheet each time, since entering a battle changes the
    /// scene.
    /// </summary>
    static void Run(TestGame game, string action) => game.Tester.Do(() => CheatSheet.Of(game.Host.Scenes.Scope).Run(action));

    [Fact]
    public void A_player_has_no_way_to_the_console()
    {
        using var game = new TestGame(new SettingsMoment());
        new SettingsMoment().Play(game.Tester);
        game.Host.Input.Console = true;
        game.Tester.Wait();

        Assert.Null(game.Host.Canvas.Find<DebugConsole>());
        Assert.Null(game.Host.Canvas.Find<CheatsButton>());
        // For a player the service behind the cheats is still registered, but its methods are not
        // implemented.
        Assert.Throws<NotImplementedException>(game.Get<ICheatService>().LevelUp);
    }

    [Fact]
    public void The_console_gives_what_is_typed_and_unlocks_everything_for_good()
    {
        var game = new TestGame(new ConsoleMoment());
        var tester = game.Tester;
        new ConsoleMoment().Play(tester);
        tester.Tap("Give");
        int coins = game.Get<GameResourcesModule>().Count("Coins_Res");
        // Only 77 may arrive: had -5 been accepted too, the gain would be 72.
        foreach (var count in new[] { "-5", "0", "77" })
        {
            tester.Find<TextInput>().Value = count;
            tester.Tap("Give Resource");
        }
        Assert.Equal(coins + 77, game.Get<GameResourcesModule>().Count("Coins_Res"));

        tester.Tap(DebugConsole.FirstPage);
        tester.Tap("Unlock Everything");
        // Unlocking loads a scene again; the restart has to wait until that is done.
        tester.WaitForScene();
        using var next = game.Restart();
        // False means that there is no tutorial left to play; the lines below check the episodes,
        // the endless challenge and the doors in the restarted game, so the unlocking must have
        // been saved.
        Assert.False(next.Get<IWayHome>().TryLoadTutorial(next.Get<SceneLoader>()));
        var episodes = next.Get<DefinitionsProvider>().Get<Data.Episodes.EpisodesSet>("Main_Episodes").levelsOrderConfigs;
        Assert.All(episodes, episode => Assert.True(next.Get<LocksResolver>().IsUnlocked(episode.episodeLock)));
        Assert.True(next.Get<Meta.EndlessChallenge.EndlessChallengeModule>().TryFillChallenge(raiseEvent: false));
        Assert.All(next.Get<DefinitionsProvider>().GetAllOf<VisualTutorialItem>(),
            door => Assert.True(next.Get<VisualTutorialsModule>().IsShown(door.id)));
    }

    /// <summary>
    /// For a tester the object stays without a file. For a player it stays only if a file with the
    /// very name in fileNameToKeep lies in the player's folder; the file is empty, so its presence
    /// alone decides.
    /// </summary>
    [Theory]
    [InlineData(true, null, true)]
    [InlineData(false, null, false)]
    [InlineData(false, "other.txt", false)]
    [InlineData(false, "keep.txt", true)]
    public void What_stands_in_a_stage_for_testers_is_gone_for_players_unless_they_have_its_file(bool isTester, string? file, bool stays)
    {
        RunMoment battle = isTester ? new TestersBattle() : new PlayersBattle();
        using var game = new TestGame(battle);
        if (file != null) File.WriteAllText(Path.Combine(game.Get<GameFolders>().Player, file), "");
        battle.Enter(game.Tester);
        var thing = new SceneObject { shape = "barrel", behaviours = [new DestroyIfProductionBuild { fileNameToKeep = "keep.txt" }] };
        game.Tester.Do(() => new Placement { what = thing, name = "Yardstick" }.AddTo(game.Get<Level>()));
        // The object is removed, if at all, once it is in the level and a frame has passed.
        game.Tester.Wait();
        Assert.Equal(stays, game.Get<Level>().RecursiveFindChild("Yardstick") != null);
    }

    [Fact]
    public void The_actions_of_a_fight_work_there_and_do_nothing_at_the_dock()
    {
        using var game = new TestGame(new TestersBattle());
        // These can follow each other in one fight. Kill Self and Finish Scenario end it, so they
        // are added only at the dock and run one by one later.
        string[] actions = ["Level Up", "Kill All Enemies", "Heal/Damage Player", "Rerandom Endless Challenge"];
        // A negative amount hurts: Heal/Damage Player then takes 100 from the hero's health.
        game.Get<CheatsVariables>().Damage.Value = -100;
        foreach (var action in actions.Append("Kill Self").Append("Finish Scenario")) Run(game, action);
        Assert.True(game.Tester.Hero().IsAlive);

        new TestersBattle().Enter(game.Tester);
        var enemy = game.Tester.Spawn("Snapper", 0, -8);
        var health = game.Tester.Hero().Health!;
        // A new enemy is not at once among the available ones; without the wait, Kill All Enemies
        // could miss it.
        game.Tester.WaitUntil(() => game.Get<EnemiesContainer>().GetAvailableEnemies.Contains(enemy));
        double before = health.CurrentValue;
        foreach (var action in actions) Run(game, action);
        // One check for all four actions: level 1 reached, the enemy dead and exactly 100 health
        // lost, so rerandomizing the endless challenge must not disturb the fight.
        Assert.Equal((1, false, before - 100), (game.Get<ExperienceController>().CurrentLevel, enemy.IsAlive, health.CurrentValue));
        Run(game, "Kill Self");
        Assert.True(health.IsZero);

        // The hero has just died, so winning needs a new battle.
        new TestersBattle().Enter(game.Tester);
        Run(game, "Finish Scenario");
        game.Tester.WaitUntil(() => game.Get<Level>().LevelScenario.IsFightOver);
        Run(game, "Kill Self");
        Assert.True(game.Tester.Hero().IsAlive);        // the win stands
    }

    [Fact]
    public void The_states_and_boosters_of_enemies_can_be_written_into_the_log()
    {
        using var game = new TestGame(new YardMoment());
        var enemy = game.Tester.Spawn("Snapper", 0, -8);
        var lines = new List<string>();
        // Fixes the state that Print States will name; a newly spawned enemy may be in another.
        game.Tester.WaitUntil(() => enemy.CurrentState is MoveToTargetAIState);
        game.Tester.Do(() => enemy.AddEffect(game.Get<DefinitionsProvider>().Get<BoosterEffectData>("OttoPlasters_Boost")));
        // Listening starts after the preparations, so the list holds nothing but the lines of the
        // two actions.
        game.Host.Loop.Log.Written += line => lines.Add(line.Text);
        Run(game, "Print States");
        Run(game, "Print Boosters");
        Assert.Equal([$"{enemy.Name} is in MoveToTargetAIState", $"{enemy.Name} carries:\nOttoPlasters_Boost"], lines);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Keys_give_weapons_boosters_and_speed_to_testers_alone(bool isTester)
    {
        RunMoment battle = isTester ? new TestersBattle() : new PlayersBattle();
        using var game = new TestGame(battle);
        battle.Enter(game.Tester);
        var hero = game.Tester.Hero();
        // The hero may already carry modifiers, so the damage is compared with its value before
        // the keys, not with the bare 100.
        double damage = hero.EffectsHolder.Modified(ParamType.Damage, 100);
        foreach (var key in new[] { Hotkey.F2, Hotkey.Kp4, Hotkey.Kp9, Hotkey.KpMultiply, Hotkey.KpMultiply, Hotkey.KpDivide })
        {
            // A key is read during a frame, so each one needs its own, also the second KpMultiply.
            game.Host.Input.Hotkey = key;
            game.Host.Frame(0.01f);
        }
        // Pausing twice must give back the speed set by the keys, not the normal one.
        Run(game, "Pause/Unpause");
        Run(game, "Pause/Unpause");

        Assert.Equal(isTester, hero.WeaponDataConfig.Id == "HotSauce_Wpn");
        Assert.Equal(isTester, game.Get<SpecialWeapons>().Get(WeaponType.Special)?.Config.Id == "Seltzer_Spc");
        Assert.Equal(isTester, hero.EffectsHolder.Modified(ParamType.Damage, 100) > damage);
        // Two presses of KpMultiply and one of KpDivide leave a tester at twice the speed; a
        // player stays at 1.
        Assert.Equal(isTester ? 2 : 1, game.Host.Loop.TimeScale);
    }

    [Fact]
    public void An_immortal_hero_is_hurt_again_once_the_switch_is_off()
    {
        using var game = new TestGame(new TestersBattle());
        new TestersBattle().Enter(game.Tester);
        game.Tester.Truce();
        // On comes before off, so the second round proves that the protection ends and not merely
        // that it was never there.
        foreach (bool immortal in new[] { true, false })
        {
            game.Get<CheatsVariables>().ImmortalityEnabled.Value = immortal;
            game.Tester.Wait(2);
            Assert.Equal(immortal, game.Tester.Hero().IsInvulnerable);
        }
    }

    [Fact]
    public void The_pointer_finds_the_ground_that_lies_under_it()
    {
        using var game = new TestGame(new TestersBattle());
        new TestersBattle().Enter(game.Tester);
        var place = game.Tester.Hero().Position + new Vector3(1.5f, 0, -2);
        game.Get<CheatsVariables>().AllowBallisticAttackOnMouseClick.Value = true;
        // Goes from a known place on the ground to the canvas; PressedGround has to find the way
        // back, to within 0.2.
        game.Host.Input.Pointer = game.Get<View>().ToCanvas(place);
        game.Host.Input.Down = true;
        game.Host.Frame(0.001f);

        Assert.InRange(Vector3.Distance(place, game.Get<DevelopmentThrow>().PressedGround()!.Value), 0, 0.2f);
        // A press is handed out once: the second question in the same frame gets null.
        Assert.Null(game.Get<DevelopmentThrow>().PressedGround());
    }

    [Fact]
    public void A_recorded_stage_replays_to_the_same_end_at_another_frame_rate()
    {
        using var game = new TestGame(new TestersBattle());
        var tester = game.Tester;
        var replay = game.Get<ReplayManager>();
        new TestersBattle().Enter(tester);
        Run(game, "Record This Stage");
        // The action does not record at once; the pilot may start only when recording has begun,
        // or its first moves would be missing from the replay.
        tester.WaitUntil(() => replay.ReplayAction == ReplayAction.Record);
        new Pilot(tester).PlayFor(45);
        var recorded = End();
        // Guards the test itself: without a chosen card the replay would not show that choices are
        // repeated too.
        Assert.True(recorded.Cards > 0, "a card was to be chosen on the way");

        Run(game, "Replay");
        while (replay.ReplayAction != ReplayAction.Replay) game.Host.Frame(0.037f);
        // One frame for each recorded input, so that the replay is measured at the very point
        // where the recording ended.
        for (int i = 0; i < replay.ReplayState.input.Count; i++) game.Host.Frame(0.037f);
        // Compares exactly, the position included. Anything that depends on the frame's length or
        // on an unrecorded random number shows up here.
        Assert.Equal(recorded, End());

        (Vector3 Place, double Health, int Experience, int Cards, int Enemies) End() => (
            tester.Hero().Position, tester.Hero().Health!.CurrentValue, game.Get<ExperienceController>().ExpCount,
            game.Get<QuickBuffsController>().TotalLvlUps, game.Get<EnemiesContainer>().EnemiesCount);
    }
}
