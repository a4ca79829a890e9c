/*
 * Puts single scene behaviours into a running yard level and reads what they have done after the
 * hero has walked about and time has passed. xUnit builds a new instance of the class for each
 * test case and disposes it afterwards, so no level is shared between cases. Put adds the
 * behaviour, Stand moves the hero and lets the game run, and an assertion follows. Positions,
 * radii and seconds depend on one another: a change to a delay needs a look at the waits around
 * it.
 */
using Moments;

namespace Tests.Game.Stages;

public sealed class SceneBehaviourTests : IDisposable
{
    readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Standing_on_a_point_fills_it_leaving_drains_it_and_it_starts_the_wave_of_its_name()
    {
        var bell = stage.Level.Find<ActivationPoint>()!.Position;
        // The hero crosses a trigger with another name first, so the count of 0 further down also
        // shows that "Other" has not started the wave.
        stage.Put(new TriggerCollider(), 0, 0, "Other");
        stage.Stand(0, 0, 0.2f);
        // The two stays on the bell add up to 1.3 s before the first assertion, and still no wave
        // has come. It takes another 0.2 s, because the 0.2 s spent away in between cost some of
        // the fill.
        stage.Stand(bell.X, bell.Z, 0.6f);
        stage.Stand(0, 5, 0.2f);
        stage.Stand(bell.X, bell.Z, 0.7f);
        Assert.Equal(0, stage.Enemies.EnemiesCount);
        stage.Tester.Wait(0.2f);
        Assert.Equal(5, stage.Enemies.EnemiesCount);
    }

    [Fact]
    public void A_point_that_is_undone_takes_its_enemies_out_of_the_count()
    {
        stage.Tester.Truce();
        // The guard is placed inactive, so it enters the count when the point below names it in
        // enemiesToActivate.
        stage.Tester.Do(() => new Placement
        {
            what = new() { enemy = stage.Foe("Snapper") }, name = "Guard", active = false,
        }.AddTo(stage.Level));
        var point = new ReActivationPoint
        {
            activationDuration = 4, activationTime = 0.5f, maxCountOfActivation = 2, enemiesToActivate = ["Guard"],
        };
        stage.Put(point, 0, 9).activationDurationTimer = new();
        // In a round, 0.7 s covers the activation time of 0.5 s, and 5.2 s elsewhere covers the 4
        // s that the activation lasts. Two rounds use up maxCountOfActivation, after which the
        // point itself is gone.
        for (int round = 0; round < 2; round++)
        {
            stage.Stand(0, 9, 0.7f);
            Assert.Equal(1, stage.Enemies.EnemiesCount);
            stage.Stand(0, 3, 5.2f);
            Assert.Equal(0, stage.Enemies.EnemiesCount);
        }
        Assert.False(point.Alive);
    }

    [Fact]
    public void A_point_that_runs_out_keeps_its_time_while_the_hero_stands_in_it()
    {
        // The stay of 3 s is longer than selfDestructTime but far below the activationTime of 10,
        // so the point can end here through its own clock alone. Had that clock run during the
        // stay, the point would be dead before the first assertion. Away from it, 1.8 s are too
        // few and 2.2 s are enough.
        var point = stage.Put(
            new ActivationPointWithSelfDestruct { selfDestructTime = 2, activationTime = 10, gameObjectsToDeactivateOnDestroy = ["Bell"] },
            0, 0);
        stage.Stand(0, 0, 3);
        stage.Stand(0, 6, 1.8f);
        Assert.True(point.Alive);
        stage.Tester.Wait(0.4f);
        Assert.Equal((false, false), (point.Alive, stage.Level.RecursiveFindChild("Bell")!.Active));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 2)]
    [InlineData(-1, 3)]
    public void A_pick_up_comes_back_as_often_as_it_should(int activationCount, int taken)
    {
        // With a delay of 1 s, a stay of 2.6 s has room for three takings, at about 0, 1 and 2 s.
        // A count of 2 stops after the second, 0 still gives one, and -1 sets no limit within that
        // time.
        var pickUp = new Counted
        {
            activationCount = activationCount, delay = 1, timerSettings = new() { spawnTimer = true, useRadialProgress = true },
        };
        stage.Tester.Do(() => stage.Put(pickUp, 0, 0).Node.Add(new Body { Name = "Body" }));
        stage.Stand(0, 0, 2.6f);
        Assert.Equal(taken, pickUp.Taken);
    }

    [Fact]
    public void Spawn_points_are_chosen_by_tag_group_distance_and_room()
    {
        var points = stage.Get<SpawnPointManager>();
        var near = Point(1);
        var far = Point(4);
        // Both points carry the Drone tag alone, so asking for All finds none, and neither does
        // the right tag with a foreign group.
        Assert.Null(points.RandomPointInRadius(EnemyTag.All));
        Assert.Null(points.RandomPointInRadius(EnemyTag.Drone, "other"));
        // The near point at distance 1 lies inside minRadius, while the far one at 4 lies just on
        // maxRadius and still counts.
        Assert.Same(far, points.RandomPointInRadius(EnemyTag.Drone, "test", default, maxRadius: 4, minRadius: 2));
        far.AddEnemy(stage.Hero);
        // The far point is now occupied and drops out. With maxRadius 0 the near one is returned
        // although its distance of 1 is below minRadius. The choice is random, so it is repeated
        // ten times to make a lucky pass unlikely.
        Assert.All(Enumerable.Range(0, 10),
            _ => Assert.Same(near, points.RandomPointInRadius(EnemyTag.Drone, "test", default, maxRadius: 0, minRadius: 2)));
        // With the near point disabled, the occupied one is returned after all: being occupied
        // makes a point second choice and does not rule it out.
        near.Enabled = false;
        Assert.Same(far, points.RandomPointInRadius(EnemyTag.Drone));

        SpawnPoint Point(float x) => stage.Put(new SpawnPoint { tags = [EnemyTag.Drone], group = "test" }, x, 0);
    }

    [Fact]
    public void Way_points_admit_by_tag_and_name_and_targeting_points_rest()
    {
        var wayPoints = stage.Get<WayPointManager>();
        stage.Put(new WayPoint { group = "test", tags = [EnemyTag.Boss] }, 1, 0, "throne");
        stage.Put(new WayPoint { group = "test" }, 2, 0, "stool");
        // The throne at distance 1 wins for Boss and for All. It does not admit Ranged, and in the
        // last call it is excluded by name, so both of these go to the stool, which has no tags
        // and turns neither away.
        Assert.Equal(["throne", "throne", "stool", "stool"],
            new[] { Nearest(EnemyTag.Boss), Nearest(EnemyTag.All), Nearest(EnemyTag.Ranged), Nearest(EnemyTag.Boss, "throne") });

        var targets = stage.Get<TargetingPointManager>();
        var target = stage.Put(new TargetingPoint { weaponTags = ["X", "Y"] }, 3, 0);
        // Tags match regardless of case, and a target at distance 3 is still within a radius of 3.
        // The next call fails because the point has X but lacks Z: one matching tag is not enough.
        Assert.Same(target, targets.RandomPointInRadius(["x"], null, default, 3));
        Assert.Null(targets.RandomPointInRadius(["X", "Z"], null, default, 3));
        // The dictionary holds the game time until which a target rests. An entry one second ahead
        // keeps the sole candidate out.
        Assert.Null(targets.RandomPointInRadius(
            null, null, default, 3, new Dictionary<TargetingPoint, double> { [target] = stage.Level.Loop.GameTime + 1 }));

        string Nearest(EnemyTag tag, params string[] except) =>
            wayPoints.TryGetNearest("test", default, out var point, null, except, tag) ? point.Name : "";
    }

    [Fact]
    public void A_trail_keeps_its_length_and_shrinks_away_when_its_spawner_is_gone()
    {
        var spawner = stage.Put(new VFXWithDAHSpawner
        {
            PrefabToSpawn = stage.Def<SceneObject>("Gull_Thing"), SpawnTime = 1, ShouldKeepConstantLength = 2,
        }, 0, 0);
        stage.Tester.Wait(2);
        Assert.Equal(2, Gulls());
        spawner.Node.Active = false;
        stage.Tester.Wait(0.7f);
        Assert.Equal(0, Gulls());

        // Bodies that are switched off do not count, so a gull counts as gone whether it was
        // removed or merely deactivated.
        int Gulls() => stage.Get<Node>().FindAll<Body>().Count(body => body is { Name: "Gull_Thing", Active: true });
    }

    [Fact]
    public void Triggers_reach_their_subscribers_until_these_leave()
    {
        var resolver = stage.Get<TriggersResolver>();
        var heard = new List<string>();
        var shake = stage.Def<CameraShakeTrigger>("BossFury_Trigger");
        var subscription = resolver.Subscribe(shake, () => heard.Add("shake"));
        // Subscribers of a StartWaveTrigger receive a text, here the name of the collider that was
        // entered, which is how "Door" gets into the list.
        resolver.Subscribe(stage.Def<StartWaveTrigger>("StartExtraWave_Trigger"), heard.Add);
        var invoker = stage.Put(new TriggerInvokerOnEnable { triggers = [shake] }, 0, 0);
        stage.Put(new TriggerCollider { isRepeatable = false }, 3, 0, "Door");
        // The hero enters the door, leaves it and enters again. As it is not repeatable, "Door" is
        // heard once.
        foreach (float x in new[] { 3, -3, 3 }) stage.Stand(x, 0, 0.2f);
        subscription.Dispose();
        invoker.Node.Active = true;
        Assert.Equal(["shake", "Door"], heard);
    }

    /// <summary>
    /// Leaves the delay and the number of repeats to LocationObject and counts how often that base
    /// class gets as far as ActivateAction.
    /// </summary>
    sealed class Counted : LocationObject
    {
        public int Taken { get; private set; }

        protected override void ActivateAction(Player player) => Taken++;
    }
}
