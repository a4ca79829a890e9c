/*
 * Checks the states and triggers that steer an enemy. Most tests hand SpawnReady a Mind, a list in
 * which each state comes with the indexes of those that may follow it, and the enemy begins with
 * the first. Others spawn a named kind and use the mind it brings along. Time then passes in
 * frames or longer waits, while the test counts entries into a state with Entries or watches
 * CurrentState, position and health. A state with an empty list has no successor, which several
 * tests use as a place to stop.
 */
using Moments;

namespace Tests.Game.Enemies;

public class EnemyMindTests : EnemyTest
{
    static IdleAIStateData Idle(float seconds = 0) => new() { exitDelay = seconds };

    /// <summary>How often it enters a kind of state within so many seconds.</summary>
    int Entries<TState>(Enemy enemy, float seconds)
    {
        // Looks at the state before and after every frame of 1/60 s and counts a change into
        // TState. A state that it is already in at the start does not count, nor does one that is
        // left and entered again within a single frame.
        int entries = 0;
        for (int frame = 0; frame < seconds * 60; frame++)
        {
            bool was = enemy.CurrentState is TState;
            Tester.Wait(1 / 60f);
            if (!was && enemy.CurrentState is TState) entries++;
        }
        return entries;
    }

    /// <summary>
    /// Within 2.5 s and with a period of 1 s, a trigger that fires at once passes at about 0, 1 and
    /// 2 s, which makes 3. One that waits first passes at 1 and 2 s. One that may not interrupt has
    /// to wait for the idle state of 100 s, so it never gets its turn here.
    /// </summary>
    [Theory, InlineData(true, true, 3), InlineData(false, true, 2), InlineData(true, false, 0)]
    public void A_periodic_trigger_passes_at_once_or_after_its_period_and_ends_a_state_only_if_it_interrupts(
        bool atOnce, bool interrupts, int passes)
    {
        var trigger = new PeriodicTriggerData
        {
            period = 1, maxPassCount = 0, globalTimer = true, firstEnterThenPeriod = atOnce, shouldInterruptPreviousState = interrupts,
        };
        var enemy = SpawnReady(
            "Snapper", mind: Mind((Idle(100), [1]), (trigger, [2]), (new PlaySpecialAnimationStateData { Clip = "run" }, [0])));

        Assert.Equal(passes, Entries<PlaySpecialAnimationState>(enemy, 2.5f));
    }

    [Fact]
    public void A_loop_runs_as_often_as_its_cyclic_trigger_allows_on_every_visit()
    {
        // Three loops through the clip, then the idle state of 1 s at index 3, then three more: 6
        // entries. Without the reset it would stay at 3, and 1.8 s is too short for a third round.
        var cycle = new CyclicTriggerData { maxCycleCount = 3, maxPassCount = 0, shouldResetAfterExitFromCycle = true };
        var enemy = SpawnReady("Snapper",
            mind: Mind((Idle(), [1, 3]), (cycle, [2]), (new PlaySpecialAnimationStateData { Clip = "run" }, [0]), (Idle(1), [0])));

        Assert.Equal(6, Entries<PlaySpecialAnimationState>(enemy, 1.8f));
    }

    [Fact]
    public void A_random_choice_passes_over_a_state_that_refuses()
    {
        // The attack state has no successor, so a single wrong pick would end the count. A round
        // of idling and clip takes two frames, which gives 29 or 30 entries in 60 frames.
        var enemy = SpawnReady("Snapper", mind: Mind((Idle(), [1]), (new RandomNextStateData(), [2, 3]), (new AttackAIStateData(), []),
            (new PlaySpecialAnimationStateData { Clip = "run" }, [0])));

        Assert.InRange(Entries<PlaySpecialAnimationState>(enemy, 1), 29, 30);
    }

    [Fact]
    public void A_leap_lands_on_its_mark_and_misses_a_hero_who_has_left_it()
    {
        var jumper = Tester.Spawn("QueueJumper", 0, 0);
        Tester.WaitUntil(() => jumper.CurrentState is JumpState);
        // The mark is a sibling of the jumper and not its child, so it keeps its place while the
        // jumper flies.
        var mark = jumper.Parent!.Children.OfType<Attachment>().Single(a => a.Active).Position;
        // The hero steps aside after the mark is laid and before the take-off, so the leap must
        // hold to the mark and not to the hero.
        Hero.Position += new Vector3(2.2f, 0, 0);
        Tester.WaitUntil(() => jumper.IsAirborne);
        Tester.WaitUntil(() => !jumper.IsAirborne);

        Assert.True(Vector3.Distance(mark, jumper.Position) < 0.15f);
        // Entries counts only new leaps, so one that is just ending does no harm. The 1.5 s also
        // give a late blow time to show in the hero's health.
        Assert.Equal(0, Entries<JumpState>(jumper, 1.5f));
        Assert.Equal(1000, Hero.Health!.CurrentValue);
    }

    [Fact]
    public void The_mark_of_a_leap_waits_for_who_is_frozen()
    {
        var jumper = Tester.Spawn("QueueJumper", 0, 0);
        Tester.WaitUntil(() => jumper.CurrentState is JumpState);
        var ring = jumper.Parent!.Children.OfType<Attachment>().Single(a => a.Active).Get<GroundMark>()!;
        Tester.Do(() => jumper.AddEffect(Tester.Get<DefinitionsProvider>().Get<BoosterEffectData>("Frozen_Boost")));
        Tester.WaitUntil(() => jumper.IsAirborne);
        // The ring is only partly full at take-off, with the flight still to come. Had it run on
        // during the freeze, it would be further along by then.
        Assert.InRange(ring.Fill, 0.3f, 0.8f);
    }

    [Fact]
    public void Who_backs_off_from_the_hero_looks_steadily_where_it_walks()
    {
        var enemy = SpawnReady("Backchat", 0, 3, Mind((new KeepDistanceToPlayerAIStateData { distance = 9 }, [])));
        // Lets it start walking. Normalizing a velocity of zero gives NaN, and the comparison
        // below would fail.
        Tester.Wait();
        for (int frame = 0; frame < 60; frame++)
        {
            Tester.Wait(1 / 60f);
            // A dot product of 0.98 allows about 11 degrees between look and path. It is checked
            // in each frame, so a single flick towards the hero fails the test.
            Assert.True(Vector3.Dot(enemy.Forward, Vector3.Normalize(enemy.Mover.Velocity)) > 0.98f);
        }
    }

    [Fact]
    public void A_forbidden_teleport_waits_until_it_is_allowed()
    {
        // Unhindered, it would be through after 0.2 + 0.5 = 0.7 s. The ban lasts 1 s, so at 0.9 s
        // it must still stand, visible, where it began.
        var teleport = new TeleportAIStateData
        {
            radius = 2, shouldCalcRadiusFromPlayer = true, startDelay = 0.2f, delayBeforeSpawn = 0.5f,
        };
        var enemy = SpawnReady("Snapper", 0, -6, Mind((teleport, [1]), (Idle(), [])));
        Tester.Do(() => enemy.AddEffect(new NoTeleportBoosterData { time = 1 }));
        Tester.Wait(0.9f);
        Assert.True(enemy.IsActive && enemy.Position.Z < -5);

        Tester.WaitUntil(() => enemy.CurrentState is IdleAIState, seconds: 1);
        Assert.True(FromHero(enemy) <= 2.2f);
    }

    [Fact]
    public void Minions_go_home_with_their_caller_but_not_who_has_their_object_since()
    {
        var fusspot = Tester.Spawn("Fusspot", 0, -7);
        // The caller and three minions. Only the caller is counted among those who must be beaten.
        Tester.WaitUntil(() => Container.GetAvailableEnemies.Count(e => e.IsAlive) == 4);
        Assert.Equal(1, Container.EnemiesCount);
        var minion = Container.GetAvailableEnemies[^1];
        Hit(minion, 100);
        Tester.Wait();
        // The dead minion's object now lives as a Fidget that nobody called, and the caller must
        // have let go of it.
        Assert.Same(minion, SpawnReady("Fidget"));

        Hit(fusspot, 1000);
        // The caller's death takes the two minions that are left, both silently, and spares the
        // newcomer in the reused object.
        Assert.Equal([minion], Container.GetAvailableEnemies);
        Assert.Equal(2, Kills.Count(kill => kill.Silently));
    }

    [Fact]
    public void A_weapon_that_is_taken_up_during_a_reload_is_loaded()
    {
        // The attack starts the reload, and the weapon is changed during it. The wind-up lets it
        // in only when the weapon's cooldown has passed, so getting there within 3 s shows that
        // the new weapon is not stuck in the old one's reload.
        var change = new ChangeMainWeaponStateData { weaponCharacteristics = new MeleeWeaponCharacteristic { AttackDistance = 3 } };
        var windUp = new PreparingAttackAIStateData { state = TransitionToPreparationState.AlwaysWhenWeaponCooldownPassed };
        var enemy = SpawnReady("Snapper", 0, 4.5f, Mind((new AttackAIStateData(), [1]), (change, [2]), (Idle(), [3]), (windUp, [])));

        Tester.WaitUntil(() => enemy.CurrentState is PreparingAttackAIState, seconds: 3);
    }

    [Fact]
    public void A_healer_heals_by_its_priorities_and_never_itself()
    {
        var snapper = SpawnReady("Snapper", 1.3f);
        var huff = SpawnReady("Huff", -3);
        var whinge = Tester.Spawn("Whinge", 0, 0);
        // A hit before it has shown itself would be refused, and the healer has to be hurt as well
        // to prove that it leaves itself out.
        Tester.WaitUntil(() => whinge.Initialized);
        foreach (var enemy in new[] { snapper, huff, whinge }) Hit(enemy, 50);
        Tester.Wait(2.5f);

        // Only the huff gets back 8 % of its full health, though the snapper stands nearer to the
        // healer. Rounding keeps tiny errors of the doubles out of the comparison.
        Assert.Equal(
            (50, Math.Round(50 - 0.08 * huff.Health!.MaxValue, 3), 50),
            (HealthLost(snapper), Math.Round(HealthLost(huff), 3), HealthLost(whinge)));
    }

    [Theory, InlineData(DashFinishCondition.ByTarget, 0, 3.4f, 4.6f), InlineData(DashFinishCondition.ByBurstDuration, -9, 0, 2)]
    public void A_dash_ends_at_the_hero_or_with_its_time(DashFinishCondition finish, float start, float leastZ, float mostZ)
    {
        var data = new EnemyCharacteristics
        {
            Tag = EnemyTag.Speedy, MaxHealth = 1, MoveSpeed = 0.3,
            MoveSpeedInBurst = 1.4f, MoveSpeedBurstDuration = 1, MoveSpeedBurstCooldown = 5,
        };
        var enemy = SpawnReady(data, 0, start,
            Mind((Idle(0.1f), [1]), (new DashAIStateData { dashFinishCondition = finish, offsetForCheckDistance = 2 }, [0])));

        // The cooldown of 5 s is longer than the 3 s watched, so there is just one dash and the
        // final position is where that one ended.
        Assert.Equal(1, Entries<DashAIState>(enemy, 3));
        Assert.InRange(enemy.Position.Z, leastZ, mostZ);
    }

    [Fact]
    public void A_dash_that_gets_nowhere_is_given_up_long_before_its_time()
    {
        // A burst of 100 s cannot run out during the test, so only the lack of progress can end
        // it.
        var data = new EnemyCharacteristics
        {
            Tag = EnemyTag.Speedy, MaxHealth = 1, MoveSpeed = 0.3,
            MoveSpeedInBurst = 3, MoveSpeedBurstDuration = 100, MoveSpeedBurstCooldown = 100,
        };
        var enemy = SpawnReady(data, 0, -6, Mind((Idle(0.1f), [1]), (new DashAIStateData(), [0])));
        var lines = new List<string>();
        enemy.Loop.Log.Written += line => lines.Add(line.Text);
        enemy.Forward = Vector3.UnitX;          // towards the yard's wall

        // The cooldown begins when the dash is over. The last line of the log then tells for what
        // reason.
        Tester.WaitUntil(() => enemy.DashCooldown > 0);
        Assert.EndsWith("dontMoveTicks were detected. Stopping dash..", lines[^1]);
    }

    [Fact]
    public void It_walks_its_legs_over_different_way_points()
    {
        var enemy = SpawnReady("Snapper", 0, -8.5f, Mind((new MoveToWaypointStateData { moveCount = 3 }, [1]), (Idle(), [])));
        HashSet<WayPoint> passed = [];
        // The condition also does the recording: whenever it is asked, it notes the points within
        // 0.6 m. The set keeps each point once, so three legs that return to a point already
        // passed would give fewer than 3.
        Tester.WaitUntil(() =>
        {
            passed.UnionWith(Tester.Get<WayPointManager>().Points.Where(point => point.DistanceTo(enemy.Position) < 0.6f));
            return enemy.CurrentState is IdleAIState;
        });

        Assert.Equal(3, passed.Count);
    }

    [Fact]
    public void A_wanderer_stays_in_its_circle_and_leaves_only_by_a_trigger()
    {
        // The idle state is a trap: if the wandering ended by itself, the enemy could get stuck
        // there and would not cover more than 6 m in the 5 s watched. The 2.3 m below are the
        // radius of 2 with a little slack.
        var wander = new RandomMoveAIStateData { radiusToMove = 2 };
        var enemy = SpawnReady("Snapper", mind: Mind((wander, [1, 2]), (Idle(), []), (new HpPercentTriggerData { percent = 0.5f }, [3]),
            (new AutoKillStateData(), [])));
        float walked = 0;
        for (int i = 0; i < 50; i++)
        {
            var before = enemy.Position;
            Tester.Wait(0.1f);
            walked += Vector3.Distance(before, enemy.Position);
            Assert.True(enemy.Position.Length() < 2.3f);
        }
        Assert.True(walked > 6);

        // Exactly half the health is left, which already satisfies the trigger at 0.5.
        Hit(enemy, enemy.Health!.MaxValue / 2);
        Tester.WaitUntil(() => !enemy.IsAlive, seconds: 0.1f);
    }

    [Fact]
    public void Old_Crabby_calls_twice_and_keeps_his_shell_shut_while_Fidgets_are_about()
    {
        Tester.Truce();
        var crabby = Tester.Spawn("OldCrabby", 0, -1);
        Tester.WaitUntil(() => crabby.CurrentState is MoveToTargetAIState);
        Assert.Equal([crabby], Container.GetAvailableBosses);
        foreach (float share in new[] { 0.59f, 0.29f })
        {
            // Takes him down to the given share of his full health: 41 % off at first, then 30 %
            // to get from 0.59 to 0.29. His shell has to be open again by the second round, or the
            // hit would be reduced and miss its mark.
            Hit(crabby, crabby.Health!.CurrentValue - crabby.Health.MaxValue * share);
            // Crabby himself and five Fidgets.
            Tester.WaitUntil(() => Container.GetAvailableEnemies.Count == 6);
            Tester.Wait(1.5f);
            Assert.Equal(3, crabby.Parameters.DamageReduceDelimiter);
            // Killing changes the list, so the loop runs over a copy. Crabby stands first in it
            // and is skipped.
            foreach (var fidget in Container.GetAvailableEnemies.Skip(1).ToArray()) Tester.Do(() => fidget.AutoKill(silently: true));
            Tester.Wait(0.1f);
            Assert.Equal(1, crabby.Parameters.DamageReduceDelimiter);
        }
    }
}
