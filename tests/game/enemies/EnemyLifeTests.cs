/*
 * Plays out whole enemy lives in a running game: the spawn, the time before it shows itself, hits,
 * death and the reuse of its object. A test spawns through Tester or SpawnReady, acts with Hit or
 * inside Tester.Do, lets game time pass with Wait or WaitUntil, then reads the enemy, the
 * Container or the recorded Kills. Where reuse matters, the first enemy must be inactive before
 * the next spawn, and comparing the two references proves that the second life runs in the same
 * object. Without that proof, a check for leftovers of the first life would say nothing.
 */
using Moments;

namespace Tests.Game.Enemies;

public class EnemyLifeTests : EnemyTest
{
    [Fact]
    public void One_that_is_killed_before_it_shows_never_comes_and_its_object_lives_again()
    {
        var first = Tester.Spawn("Tantrum", 0, 4.5f);
        Tester.Wait(0.3f);
        // Even a definite hit is refused as long as the enemy has not shown itself.
        Assert.False(Hit(first, 1, definitely: true));
        Tester.Do(() => first.AutoKill(silently: true));
        Tester.Wait(2);
        // Two seconds later the spawn has not completed behind the kill: nobody is counted, the
        // object is free, and the hero still has all 1000 health.
        Assert.Equal((0, false, 1000), (Container.EnemiesCount, first.Active, Hero.Health!.CurrentValue));

        var second = SpawnReady("Tantrum");
        Assert.Same(first, second);
        Assert.Equal(0, HealthLost(second));
        Hit(second, 100);
        // Both deaths are on record in order, the silent removal before it showed and then the
        // ordinary kill.
        Assert.Equal([true, false], Kills.Select(kill => kill.Silently));
    }

    [Fact]
    public void Nobody_comes_out_of_a_spawn_effect_that_is_long_over()
    {
        // Both calls use the same point, 0.4 s apart. The second enemy must show itself 0.68 to
        // 0.75 s after its own call, and less than 0.2 s after the end of the effect noted at the
        // point. An end still reckoned from the first call would lie 0.4 s further back.
        var point = Tester.Get<SpawnPointManager>().Points[0];
        Come();
        Tester.Wait(0.4f);
        var late = Come();
        double called = Tester.Game.Loop.GameTime;
        Tester.WaitUntil(() => late.CurrentState != null);
        double shown = Tester.Game.Loop.GameTime;
        Assert.InRange(shown - called, 0.68, 0.75);
        Assert.True(shown - point.SpawnEffectUntil < 0.2);

        // Goes to the factory directly because the point itself has to be handed over. The enemy
        // is assigned within the callback that Tester.Do runs, hence the null! before it.
        Enemy Come()
        {
            Enemy enemy = null!;
            Tester.Do(() => enemy = Tester.Get<EnemyFactory>().Spawn(Tester.Template("Snapper"), point.Position, point));
            return enemy;
        }
    }

    [Fact]
    public void A_wind_up_does_not_strike_in_the_next_life()
    {
        // This mind has one state and no way out of it, so the enemy is still winding up when it
        // is killed, at the moment its weapon is told to strike.
        var first = SpawnReady("Snapper", mind: Mind((new PreparingAttackAIStateData { preparingTime = 0 }, [])));
        Tester.WaitUntil(() => first.MainWeapon!.ShouldAttackForward);
        Hit(first, 1000);
        Tester.WaitUntil(() => !first.Active);

        // The numbers beside a state are the indexes of those that may follow it. This life goes
        // from idling to the attack state, where a strike order left from the first life would
        // show up as an attack.
        var second = SpawnReady("Snapper", mind: Mind((new IdleAIStateData(), [1]), (new AttackAIStateData(), [])));
        Tester.Wait();
        Assert.Equal((first, 0), (second, second.MainWeapon!.AttackCount));
    }

    [Fact]
    public void One_that_falls_on_its_way_walks_no_more()
    {
        var boss = Tester.Spawn("MatronNope", 0, -8);
        // It must really be moving when it dies, or the idle motion at the end would prove
        // nothing.
        Tester.WaitUntil(() => boss.Mover.Velocity.Length() > 1);
        Hit(boss, 1e9);
        Tester.Wait(0.1f);
        Assert.Equal((false, "idle"), (boss.IsAlive, boss.Model.Motion));
    }

    [Fact]
    public void A_hit_is_forgotten_in_the_next_life()
    {
        var weapon = Tester.Get<DefinitionsProvider>().Get<BaseWeaponCharacteristics>("Popcorn1_Atk");
        // No burn delay or burn time, so the object is soon free again. The slow-down of 60 s
        // outlasts the first life by far, so one that was carried over would still hold
        // moveModifier away from 1.
        var kind = new EnemyTemplate
        {
            enemyData = new() { Tag = EnemyTag.Regular, MaxHealth = 50 }, shape = "snapper", burnDelay = 0, burnTime = 0,
            canSlowDown = true, slowDownTime = 60,
        };
        var first = SpawnReady(kind);
        // 100 damage against 50 health: one hit brings the weapon, the knock-back and the death
        // together.
        Tester.Do(() => first.GetDamage(new(100, "test", "Player") { Weapon = weapon, KnockBackForce = 1 }));
        Tester.WaitUntil(() => !first.Active);
        var second = SpawnReady(kind);
        Assert.Equal((first, 1), (second, second.moveModifier));
        // This death has no weapon, so the second record must hold null and not the weapon that
        // ended the first life.
        Tester.Do(() => second.Explode(null));
        Assert.Equal([weapon, null], Kills.Select(kill => kill.KilledByWeapon));
    }

    [Fact]
    public void One_that_has_not_shown_itself_draws_no_boosters_and_goes_with_who_called_it()
    {
        var caller = SpawnReady("Huff");
        var call = new SpawnBoosterData
        {
            ToSpawn = [Tester.Template("Snapper")], Count = 1, RadiusToSpawn = 2, shouldRemovedWhenEnemyRemoved = true,
        };
        Tester.Do(() => caller.AddEffect(call));
        Tester.Wait(0.1f);
        // After 0.1 s the called enemy is registered behind its caller, at index 1, but has not
        // come out yet.
        var hidden = Container.GetAvailableEnemies[1];
        var zap = new InstantDamageHealthChangeBoosterData { amount = 10 };
        Tester.Do(() =>
        {
            // The search starts at the hidden enemy's own position, yet the 10 damage lands on the
            // caller. The hero's loss of 0 shows that the death booster, which would hurt him, did
            // not go off.
            hidden.AddEffect(new MobDeathBoosterData { boostersOnDeath = [new() { target = BoosterTarget.Player, boosters = [zap] }] });
            caller.BoosterEffectsApplier.Process(BoosterTarget.ClosestEnemies, hidden.Position, null, 1, [zap]);
        });
        Assert.Equal((10, 0), (HealthLost(caller), HealthLost(Hero)));

        Hit(caller, 1000);
        Assert.Empty(Container.GetAvailableEnemies);
    }

    [Fact]
    public void The_register_counts_only_who_must_be_beaten_and_reports_each_death_once()
    {
        List<(int, bool)> removed = [];
        Container.OnEnemyRemoved += (strength, ignored) => removed.Add((strength, ignored));
        var snapper = SpawnReady("Snapper");
        var luggage = SpawnReady("LostLuggage", 2);
        var huff = SpawnReady("Huff", -2);
        var drone = SpawnReady(new EnemyCharacteristics { Tag = EnemyTag.Drone, Fraction = Fraction.Allies, MaxHealth = 10 }, 0, -3);
        // Set after the spawn, so the register has to heed the flag when it is asked and not just
        // when the enemy is added.
        huff.KillNotRequiredForLevelCompletion = true;
        // Adding the snapper a second time must change neither the counts nor the list below.
        Container.TryAddEnemy(snapper);

        Assert.Equal((1, 2), (Container.EnemiesCount, Container.CurrentEnemiesStrength));
        Assert.Equal([snapper, huff, drone, luggage], Container.GetAllAvailableEnemies);
        Assert.Equal([Hero], Strike(Fraction.Enemy, 0));
        // The allied drone is no target for the player's side. The lost luggage is struck too, but
        // its end is missing from the reports below.
        Assert.Equal([huff, snapper, luggage], Strike(Fraction.Player, 1000));
        Assert.Equal([(8, true), (2, false)], removed);

        // Strikes while the enumeration is still running, so the register has to bear losing
        // enemies in the middle of it.
        List<Unit> Strike(Fraction side, double damage)
        {
            List<Unit> found = [];
            foreach (var unit in Container.EnumerateTargetsByOwnerFraction(side))
            {
                found.Add(unit);
                if (unit is Enemy enemy) Hit(enemy, damage);
            }
            return found;
        }
    }

    [Theory, InlineData("Snapper", 0), InlineData("Huff", 1)]
    public void A_knock_stops_all_but_the_heavy(string kind, float pace)
    {
        var enemy = SpawnReady(kind);
        Hit(enemy, 1, knockBack: 1);
        Tester.Wait(1 / 60f);
        Assert.Equal(pace, enemy.moveModifier);
    }

    [Fact]
    public void Its_time_runs_out_whatever_its_armor()
    {
        // The armor of 100 must not hold up the end: alive at 0.9 s, gone at 1.1 s, with the limit
        // at 1 s.
        var enemy = SpawnReady(new EnemyCharacteristics
        {
            Tag = EnemyTag.Regular, MaxHealth = 50, Armor = 100, EnableSelfDestruction = true, TimeInSecUntilDeath = 1,
            ShouldRemoveSilentlyAfterSelfDestruction = true,
        });
        Tester.Wait(0.9f);
        Assert.True(enemy.IsAlive);
        Tester.Wait(0.2f);
        Assert.True(Assert.Single(Kills).Silently);
    }

    [Fact]
    public void Only_a_fighter_that_stands_out_of_sight_is_taken_away()
    {
        var seen = SpawnReady("Snapper");
        var stuck = SpawnReady("Snapper");
        var luggage = SpawnReady("LostLuggage");
        // With their movers off the two cannot walk back from x = 40. The luggage stands in the
        // very same place as the snapper, so only their kind can make the difference.
        stuck.Mover.Enabled = luggage.Mover.Enabled = false;
        stuck.Position = luggage.Position = new(40, 0, 0);
        Tester.Wait(21);

        Assert.Equal((true, false, true), (seen.IsAlive, stuck.IsAlive, luggage.IsAlive));
        Assert.Equal(Unit.AutoKillTag, Assert.Single(Kills).UnitDamageTag);
    }

    [Fact]
    public void It_dodges_at_each_threshold_in_every_life()
    {
        for (int life = 0; life < 2; life++)
        {
            var excuse = SpawnReady("Excuse", 0, 2.5f);
            double full = excuse.Health!.MaxValue;
            // Half the health goes without a dodge. Another 7 % leaves about 43 %, which crosses a
            // threshold: it is away and even a definite hit fails. The second round shows that the
            // threshold is armed again in a new life.
            Hit(excuse, full * 0.5);
            Assert.True(excuse.IsActive);
            Hit(excuse, full * 0.07);
            Assert.False(Hit(excuse, 1, definitely: true));
            // Only the first life waits for the return, beyond the hero. The second is killed
            // while it is still away.
            if (life == 0)
            {
                Tester.WaitUntil(() => excuse.IsActive, seconds: 1);
                Assert.True(excuse.Position.Z > Hero.Position.Z);
            }
            Tester.Do(() => excuse.AutoKill(silently: true));
            Tester.Wait(1);
            Assert.False(excuse.Active);
        }
    }

    [Fact]
    public void One_that_is_killed_while_it_is_away_stays_away()
    {
        // The wait of 1 s passes the 0.5 s after which it would return, but not the burn delay of
        // 5 s, so being inactive does not come from an ordinary burning away.
        var enemy = SpawnReady(new EnemyTemplate
        {
            enemyData = new() { Tag = EnemyTag.Regular, MaxHealth = 50 }, shape = "snapper", burnDelay = 0, burnTime = 0,
            burnDelayOnDeath = 5,
        });
        Tester.Do(() => enemy.Vanish(enemy.Position, 0.5f, []));
        Tester.Do(() => enemy.AutoKill(silently: true));
        Tester.Wait(1);
        Assert.False(enemy.Active);
    }

    [Theory, InlineData(0, 0, 0, -1), InlineData(-2.6f, -2.6f, 0, -1), InlineData(4.5f, 0, 1, 0)]
    public void A_blast_throws_it_onto_free_ground_also_towards_a_crate_or_the_fence(float x, float z, float wayX, float wayZ)
    {
        var snapper = SpawnReady("Snapper", x, z);
        var from = snapper.Position;
        var way = new Vector3(wayX, 0, wayZ);
        // The blast sits one metre behind it, so the throw goes along way: from (4.5, 0) with way
        // (1, 0) it bursts at (3.5, 0).
        snapper.HandleImpulse(from - way, 3, new() { throwHeight = 1.5f, throwDistance = 1 });
        // It has to be seen in the air first, since IsAirborne may still be false just after the
        // impulse and the next wait would end at once.
        Tester.WaitUntil(() => snapper.Position.Y > 0.3f, seconds: 1);
        Tester.WaitUntil(() => !snapper.IsAirborne, seconds: 2);

        // The dot product is the ground gained in the direction of the blast. The next check
        // allows 1 cm between where it stands and the nearest walkable spot.
        Assert.True(Vector3.Dot(snapper.Position - from, way) > 0.1f);
        Assert.True(Vector3.Distance(snapper.NearestWalkable(snapper.Position), snapper.Position) < 0.01f);
    }

    [Fact]
    public void A_knock_back_stops_it_for_a_quarter_of_a_second()
    {
        var snapper = SpawnReady("Snapper");
        Hit(snapper, 1, knockBack: 1);
        Tester.Wait(1 / 60f);
        Assert.Equal(0, snapper.moveModifier);
        // Together with the first frame this is about 0.3 s after the hit, just past the quarter
        // of a second.
        Tester.Wait(0.28f);
        Assert.Equal(1, snapper.moveModifier);
    }

    [Fact]
    public void A_barrel_that_the_hero_shoots_hurts_both_sides()
    {
        var barrel = SpawnReady("FizzBarrel", 0, 3.6f);
        var huff = SpawnReady("Huff", 1, 1.8f);
        Tester.HoldFire(false);
        Tester.WaitUntil(() => !barrel.IsAlive);

        Assert.Equal((150, 150), (HealthLost(Hero), HealthLost(huff)));
    }
}
