/*
 * Starts a whole game in one named scene for each test and checks what only that place does. Visit
 * tells TestGame which scene comes first and what the account has. The tests then move the hero
 * through the Tester, look up the scene's objects by type from its root, and use ForceFinish where
 * they need a win without a fight. Each game belongs to its test and is disposed of at the end of
 * it.
 */
using Art;
using Moments;

namespace Tests.Game.Stages;

/// <summary>What single places have of their own.</summary>
public sealed class PlaceTests
{
    sealed class Visit(string scene, string weapon = "Riveter_Wpn") : Moment
    {
        public override Scene FirstScene => new BattleScene(scene);

        public override void Prepare(Scope account)
        {
            // Scene and weapon come from the test, while the progress and the Epic grade are the
            // same for all visits; the dodgems test relies on that grade.
            account.Reach(3);
            account.Wear(weapon, Grade.Epic);
        }

        /// <summary>
        /// Empty because the tests drive the game themselves through the Tester.
        /// </summary>
        public override void Play(Tester tester) { }
    }

    [Fact]
    public void Nobody_comes_in_the_Town_Hall_until_the_bell_is_rung()
    {
        using var game = new TestGame(new Visit("TownHall_Scene"));
        // Five quiet seconds show that the foes don't come by time alone; standing at the
        // activation point must then bring them within three.
        game.Tester.Wait(5);
        Assert.Equal(0, game.Get<EnemiesContainer>().EnemiesCount);
        game.Tester.Hero().Position = game.Host.Scenes.Root.Find<ActivationPoint>()!.Position;
        game.Tester.WaitUntil(() => game.Get<EnemiesContainer>().EnemiesCount > 0, seconds: 3);
    }

    [Theory]
    [InlineData("TownHallArchive_Scene"), InlineData("Classroom_Scene")]
    public void A_side_room_can_be_walked_into_once_it_is_paid_for_and_stops_no_fight(string scene)
    {
        using var game = new TestGame(new Visit(scene));
        var tester = game.Tester;
        var ground = game.Get<Ground>();
        // One unit along X from the prompt is near enough to open it, and it is also the start of
        // the line whose way into the room is tested.
        var door = game.Host.Scenes.Root.Find<OpenByBuyEnterWithPrompt>()!.Position + Vector3.UnitX;
        var inside = new Vector3(-4.3f, 0, 4.9f);
        tester.Do(() => game.Get<Meta.GameResources.GameResourcesModule>().Add("Coins_Res", 100));
        tester.Hero().Position = door;
        tester.Wait(1);
        // Before the purchase the way in is blocked, and the open prompt must not have paused the
        // game.
        Assert.Equal((false, false), (ground.IsStraight(door, inside), game.Get<PauseManager>().IsPause));
        tester.Tap(tester.Find<PurchasePrompt>());
        tester.Wait(0.5f);
        Assert.True(ground.IsStraight(door, inside));
    }

    [Theory]
    [InlineData("Riveter_Wpn", "PrizeBoomerangPlate_Boost")]
    [InlineData("BoomerangPlate_Wpn", "SparePlates_Boost")]
    public void The_prize_of_the_dodgems_is_freed_by_the_win_and_is_of_the_grade_worn(string worn, string prizeOf)
    {
        using var game = new TestGame(new Visit("PierDodgems_Scene", worn));
        var tester = game.Tester;
        // The prize is found although it is inactive, and Single also demands that the scene has
        // just one booster.
        var prize = game.Host.Scenes.Root.FindAll<Booster>().Single();
        Assert.False(prize.Node.ActiveInTree);
        tester.Do(game.Get<Level>().LevelScenario.ForceFinish);
        tester.Wait(1);
        tester.Hero().Position = prize.Position;
        tester.Wait(0.5f);
        // Both rows end with the same weapon at the Epic grade that Visit put on. They differ in
        // the effect: who came with another weapon gets the prize's boost, and who already wore
        // the plate gets spare plates instead.
        Assert.Equal(("BoomerangPlate_Wpn", Grade.Epic), (tester.Hero().WeaponDataConfig!.Id, tester.Hero().CurrentData!.Grade));
        Assert.Contains(tester.Hero().EffectsHolder.Effects, effect => effect.Data.Id == prizeOf);
    }

    /// <summary>Each of these places shows a notice once, when the hero comes, and another after the win.</summary>
    [Theory]
    [InlineData("SchoolCanteen_Scene", "canteen_today", "canteen_tomorrow")]
    [InlineData("PierGhostTrain_Scene", "ghosts_break", "ghosts_back")]
    public void A_notice_is_read_once_and_another_hangs_there_after_the_win(string scene, string first, string second)
    {
        using var game = new TestGame(new Visit(scene));
        var tester = game.Tester;
        // Goes by the key and not by the shown words, and counts a text only if it and its parents
        // are active.
        bool Reads(string key) => game.Host.Canvas.FindAll<Text>().Any(text => text.Key == key && text.ActiveInTree);
        tester.Truce();
        tester.WaitUntil(() => Reads(first), seconds: 1);
        tester.WaitUntil(() => !Reads(first), seconds: 7);
        // Steps 3 units away and back, which would bring the notice up again if it were tied to
        // coming near and not to the first visit.
        tester.Hero().Position += Vector3.UnitX * 3;
        tester.Wait(0.5f);
        tester.Hero().Position -= Vector3.UnitX * 3;
        tester.Wait(0.5f);
        Assert.False(Reads(first));
        tester.Do(game.Get<Level>().LevelScenario.ForceFinish);
        tester.Hero().Position = game.Get<Level>().Find<ExitPoint>()!.Position;
        tester.WaitUntil(() => Reads(second), seconds: 2);
    }

    [Fact]
    public void Whoever_wins_the_cable_room_stands_in_the_dark()
    {
        using var game = new TestGame(new Visit("DesksCables_Scene"));
        var camera = game.Host.Scenes.Root.Find<CameraRig>()!.Camera;
        // Checked before the win too, so that a scene that was dark from the start would fail.
        Assert.Equal(StageLooks.All["cold"].globalLightPower, camera.settings.globalLightPower);
        game.Tester.Do(game.Get<Level>().LevelScenario.ForceFinish);
        game.Tester.Wait(0.1f);
        Assert.Equal(StageLooks.All["night"].globalLightPower, camera.settings.globalLightPower);
    }

    [Fact]
    public void A_train_takes_a_fifth_of_the_health_once_and_only_after_its_signal()
    {
        using var game = new TestGame(new Visit("NightYard_Scene"));
        var tester = game.Tester;
        var root = game.Host.Scenes.Root;
        var health = tester.Hero().Health!;
        tester.Truce();
        // Find gives null until the train's area exists, so this waits for one to appear.
        tester.WaitUntil(() => root.Find<DamageArea>() != null, seconds: 15);
        // With the foes off, a loss of health can only come from the train. ToList makes a copy
        // first, so switching foes off can't disturb the list being walked.
        tester.Do(() => game.Get<EnemiesContainer>().GetAvailableEnemies.ToList().ForEach(enemy => enemy.Active = false));
        // The hero must be open to damage, or the hit would leave no trace.
        health.CanIgnoreDamage = false;
        tester.Hero().Position = root.Find<DamageArea>()!.Position;
        tester.Wait(1.5f);
        // The area is there for at least 1.5 s before it hurts: that is the signal. By 3 s one hit
        // has taken a fifth, leaving 0.8; a second would push the share below 0.79.
        Assert.Equal(health.MaxValue, health.CurrentValue);
        tester.Wait(1.5f);
        Assert.InRange(health.CurrentValue / health.MaxValue, 0.79, 0.81);
    }
}
