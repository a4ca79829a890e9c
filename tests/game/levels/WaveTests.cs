/*
 * Plays short battles and follows their waves from start to finish: when one begins, how many
 * enemies it makes, how progress is counted and when the stage ends. A test describes the waves
 * with the Stage helpers, starts them with Play, removes enemies with Beat and compares counts.
 * The numbers rest on strength: Fidgets weigh 1 and Snappers 2, and a capacity is filled with
 * these weights. Changing a template's strength or a capacity therefore shifts the expected counts
 * and percentages too.
 */
using static Tests.Game.Stages.Stage;

namespace Tests.Game.Stages;

public sealed class WaveTests : IDisposable
{
    readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Waves_follow_their_conditions_and_the_last_enemy_wins_the_stage()
    {
        var waves = stage.Record<SpawnNewWaveEvent>();
        stage.Play(stage.Battle(WhenLeft(0, Wave(4)), WhenLeft(2, Wave(3, EnemyTag.Regular)), After("2.5", Wave(3))));
        Assert.Equal(4, stage.Enemies.EnemiesCount);
        stage.Beat(1);
        // The three capacities make 4 + 3 + 3 = 10, so one beaten Fidget is 10%. Three are left,
        // and the second wave waits for two.
        Assert.Equal((0.1f, "10%"), stage.Scenario.ProgressData);
        Assert.Single(waves);

        stage.Beat(1);
        Assert.Equal((2, 3, 1), (waves[1].Current, waves[1].Total, waves[1].UnSpawnedStrength));       // one Snapper fits into 3
        stage.Beat();
        // The field is empty here, but the third wave is still to come after its delay, so the
        // stage must not count as won.
        Assert.Equal(0, stage.Finishes);
        stage.Tester.WaitUntil(() => waves.Count == 3, 2.5f);
        stage.Beat();
        Assert.Equal((1, (1f, "100%")), (stage.Finishes, stage.Scenario.ProgressData));
    }

    [Fact]
    public void What_a_foe_bursts_into_is_part_of_it()
    {
        var wave = WhenLeft(0, Wave(10, EnemyTag.Regular));
        stage.Play(new BattleLevelData { EnemyTemplates = [stage.Foe("Gossip")], LevelStagesData = [wave] });
        // The list is copied first because the bursts add new enemies while the loop runs.
        foreach (var gossip in stage.Enemies.GetAvailableEnemies.ToArray())
        {
            stage.Tester.WaitUntil(() => gossip.Initialized);
            // The foe dies of ordinary damage to its full health, and the 1.5 s after it give the
            // burst time to put its enemies down.
            stage.Tester.Do(() => gossip.GetDamage(new(gossip.Health!.MaxValue, "test", null)));
            stage.Tester.Wait(1.5f);
        }
        Assert.Equal(6, stage.Enemies.EnemiesCount);
        stage.Beat(4);
        // Two of the six are left and still stand for 2 of the wave's 10, so 80% is done. The
        // enemies from a burst share the weight of their foe and add none.
        Assert.Equal("80%", stage.Scenario.ProgressData.Text);
    }

    [Fact]
    public void A_wave_waits_at_the_cap_and_is_scaled_by_the_run()
    {
        var level = stage.Battle(WhenLeft(0, Wave(10)));
        level.overridenMaxEnemiesCount = 6;
        stage.Play(level, run => run.Begin(run.Entry with { waveCapacityMultiplier = 1.5f }));
        // The run raises the capacity from 10 to 15 and the cap lets 6 in at a time, which gives
        // 6, 6 and 3. The stage stays open until the last of these groups is beaten.
        foreach (int expected in new[] { 6, 6, 3 })
        {
            Assert.Equal((expected, 0), (stage.Enemies.EnemiesCount, stage.Finishes));
            stage.Beat();
        }
        Assert.Equal(1, stage.Finishes);
    }

    [Fact]
    public void Extra_waves_come_in_their_cycles_and_hold_nothing_up()
    {
        // A capacity of 2 fits one Snapper per cycle, and cycles 2 to 3 make two of them.
        var extra = new ExtraWaveData { WaveCapacity = 2, EnemyTags = [EnemyTag.Regular], startCycleNum = 2, endCycleNum = 3 };
        stage.Play(new BattleLevelData
        {
            EnemyTemplates = stage.Foes,
            StartSpawnData = [Wave(1)],
            ExtraStagesDataList = [new(
                ) { ExtraLevelStagesData = [new() { ConditionType = WaveStartConditionType.TimeDelay, ConditionValue = "0.5",
                WaveData = extra }] }],
        });
        stage.Tester.Wait(4);
        // Extra enemies are among the available ones but not in EnemiesCount: one Fidget counts,
        // and the two Snappers make it three in all. Beating the Fidget is thus enough to finish,
        // and the Snappers are cleared away.
        Assert.Equal((1, 3), (stage.Enemies.EnemiesCount, stage.Enemies.GetAvailableEnemies.Count));
        stage.Beat(which: enemy => enemy.Tag == EnemyTag.Swarm);
        Assert.Equal(1, stage.Finishes);
        Assert.Empty(stage.Enemies.GetAvailableEnemies);
    }

    [Fact]
    public void A_wave_can_take_its_things_along_when_the_next_begins()
    {
        var first = new WaveData
        {
            WaveCapacity = 3,
            EnemyTags = [EnemyTag.Swarm],
            shouldRemoveSilentlySpawnThingsWhenWaveFinished = true,
            ObjectsToSpawn = [stage.Def<SceneObject>("Anchor_Thing")],
            objectsSpawnCount = 2,
            objectTag = "supply",
        };
        stage.Play(stage.Battle(WhenLeft(0, first), After("4", Wave(2, EnemyTag.Regular))));
        // The anchors are collected while the first wave lasts, so that these same objects can be
        // checked after the next has begun.
        Body[] anchors = [.. stage.Level.FindAll<Body>().Where(body => body.Name == "Anchor_Thing")];
        Assert.Equal(2, anchors.DistinctBy(anchor => anchor.Position).Count());
        stage.Tester.Wait(4.2f);
        // Nobody was beaten, yet one Snapper is the sole enemy: the three Fidgets left with their
        // wave, as the anchors did.
        Assert.Equal(EnemyTag.Regular, Assert.Single(stage.Enemies.GetAvailableEnemies).Tag);
        Assert.DoesNotContain(anchors, anchor => anchor.Alive);
    }

    [Fact]
    public void Weaker_enemies_come_more_often()
    {
        var level = stage.Battle(WhenLeft(0, new() { WaveCapacity = 200, EnemyTags = [EnemyTag.Swarm, EnemyTag.Regular] }));
        level.overridenMaxEnemiesCount = 200;
        stage.Play(level);
        Assert.Equal(200, stage.Enemies.CurrentEnemiesStrength);
        // If strength 1 is drawn twice as often as strength 2, Fidgets make up 2/3 of the heads,
        // about 0.67. The draw is random, so 0.1 is allowed either way. The capacity and cap of
        // 200 give a crowd large enough for that.
        Assert.InRange(stage.Enemies.GetAvailableEnemies.Average(enemy => enemy.Tag == EnemyTag.Swarm ? 1 : 0), 0.57, 0.77);
    }

    [Fact]
    public void A_last_wave_that_finds_no_place_still_ends_the_stage()
    {
        stage.Play(stage.Battle(After("1", new() { WaveCapacity = 3, EnemyTags = [EnemyTag.Swarm], GroupName = "nowhere" })));
        Assert.Contains("in the group \"nowhere\"", stage.TakeFault());
        // The wave is due after 1 s but puts nobody down, so there is no last enemy whose fall
        // could end the stage. It has to finish without one.
        stage.Tester.Wait(1.2f);
        Assert.Equal(1, stage.Finishes);
    }

    [Fact]
    public void A_booster_can_count_the_progress_of_the_stage()
    {
        stage.Play(stage.Battle(WhenLeft(0, Wave(10))));
        stage.Tester.Do(() => stage.Hero.BoosterEffectsApplier.Process(stage.Hero, new ByCounterDependentBoosterData
        {
            CounterType = ByCounterDependentBoosterData.Type.ByLevelProgress,
            CounterValue = 0.25f,
            MaxActivationsCount = -1,
            Boosters = [new() { target = BoosterTarget.Player, boosters = [MoreHealth(1)] }],
        }, 1, "Player"));
        // Out of 10 Fidgets, 2 beaten are 20% and below the step of 0.25. At 30% the booster works
        // once and turns 1 into 2, at 50% it is still 2, and at 60% the second turns it into 3.
        foreach (var (beaten, expected) in new[] { (2, 1), (1, 2), (2, 2), (1, 3) })
        {
            stage.Beat(beaten);
            Assert.Equal(expected, stage.Hero.EffectsHolder.Modified(ParamType.MaxHealth, 1));
        }
    }

    [Fact]
    public void Enemies_get_the_boosters_of_the_stage_and_of_the_run()
    {
        var level = stage.Battle(WhenLeft(0, Wave(2, EnemyTag.Regular)));
        level.enemyBoostersForStage = [MoreHealth(1)];
        stage.Play(level, run =>
        {
            run.AddEnemyBoosters(new() { Tag = EnemyTag.Regular, Boosters = [MoreHealth(0.5)] });
            run.AddEnemyBoosters(new() { Tag = EnemyTag.Swarm, Boosters = [MoreHealth(9)] });
            var all = MoreHealth(0.5);
            run.AddForAllBooster(all);
            run.AddForAllBooster(all);
        });
        // The stage doubles health, the booster for regular enemies makes it 1.5 times as much,
        // and the one for all, added twice, gives 1 + 0.5 + 0.5 = 2, so six times in all. The one
        // for swarms must leave a Snapper alone.
        Assert.Equal(stage.Foe("Snapper").enemyData.MaxHealth * 2 * 1.5 * 2, stage.HealthOfFirstEnemy(), 1);
    }
}
