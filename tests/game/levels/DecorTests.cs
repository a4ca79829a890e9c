/*
 * Tries out small scene components, such as timers, movers, facings and shakes, by what they do to
 * the stage in game time. A test puts components on objects with stage.Put, lets the stage's
 * Tester run the clock, then compares positions, headings or active flags with values worked out
 * from the settings. Some components find their objects by the names given to stage.Thing, so
 * those names must match. xUnit makes a new instance for each test, so each has its own stage,
 * which Dispose ends. Near compares vectors with a tolerance, since time moves in steps.
 */
namespace Tests.Game.Stages;

/// <summary>The small components that scenes can put on their objects.</summary>
public sealed class DecorTests : IDisposable
{
    readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Timers_switch_and_remove_objects_when_their_time_has_come()
    {
        // The order here is the order of the flags in the expected rows: late, delayed, twin.
        Body[] things = [stage.Thing("late", active: false), stage.Thing("delayed"), stage.Thing("twin", active: false)];
        stage.Put(new ActivateAfterScript { lifeTime = 1, OBJToActivate = "late" }, 0, 0);
        stage.Put(new EnableDelayMaker { time = 0.5f, delayObjects = ["delayed"] }, 0, 0);
        var doomed = stage.Put(new DestroyAfterScript { lifeTime = 1.5f }, 0, 0);
        // The twin copies the state of the doomed object: it comes on when this component is added
        // and goes off when its object is destroyed at 1.5 s.
        stage.Tester.Do(() => doomed.Node.Add(new ActivateBySelfState { refOGJs = ["twin"], OnEnabled = true }));
        var flash = stage.Put(new ShotFlash(), 0, 0);

        // Samples fall at 0.4, 0.8, 1.2 and 1.6 s, each between two events: "delayed" returns at
        // 0.5, "late" comes on at 1, and the twin goes off at 1.5. A changed time must keep clear
        // of the samples.
        foreach (var expected in new bool[][] { [false, false, true], [false, true, true], [true, true, true], [true, true, false] })
        {
            stage.Tester.Wait(0.4f);
            Assert.Equal(expected, things.Select(thing => thing.Active));
        }
        Assert.False(doomed.Alive || flash.Alive);
    }

    [Fact]
    public void Movers_go_by_game_time()
    {
        var mover = stage.Put(new LinearMoveScript { moveVector = Vector3.UnitX, speed = 2 }, 0, 0);
        var spinner = stage.Put(new Rotate { rotationSpeed = 90 }, 0, 0);
        var road = stage.Put(new InfinityRoad { prototypes = [new()], spawnInterval = 0.3f, lifeTime = 0.65f, speed = 10 }, 0, 0);
        stage.Tester.Wait(1);
        // Two units a second for one second make 2 along X, and 90 degrees a second turn the
        // forward direction from +Z to +X.
        Near(new(2, 0, 0), mover.Position, 0.2f);
        Near(Vector3.UnitX, spinner.Body.Forward, 0.15f);
        // Pieces appear at 0.3, 0.6 and 0.9 s. At 1 s the first is 0.7 s old, past its 0.65, and
        // the others have moved for 0.4 and 0.1 s at speed 10, so they are at 4 and 1. Rounding
        // absorbs the time step.
        Assert.Equal([1, 4], road.Node.Children.OfType<Body>()
            .Where(piece => piece.Active).Select(piece => MathF.Round(piece.Position.Z)).Order());
    }

    [Fact]
    public void Random_turns_keep_to_their_axes_and_limits()
    {
        var turned = stage.Put(new RandomRotation { y = true, degreeLimit = 60 }, 0, 0);
        var left = stage.Put(new RandomRotation(), 0, 0);
        var shuffled = stage.Put(new ObjectRandomRotator(), 0, 0);
        var part = shuffled.Node.Add(new Body());
        shuffled.rotate = true;
        stage.Tester.Wait(0.1f);
        var heading = part.Forward;
        stage.Tester.Wait(0.1f);

        // With no axis switched on nothing turns, and a turn about y alone leaves the forward
        // direction level.
        Assert.Equal((Quaternion.Identity, 0f), (left.Body.Rotation, turned.Body.Forward.Y));
        // The limit of 60 degrees is the whole span, 30 to either side, hence cos 30° as the lower
        // bound. The upper bound, just under 1, demands that it did turn.
        Assert.InRange(turned.Body.Forward.Z, MathF.Cos(MathF.PI / 6), 0.999999f);
        // The child is turned once and then left alone: its heading differs from the start but is
        // the same after the second wait.
        Assert.True(heading != Vector3.UnitZ && heading == part.Forward);
    }

    [Fact]
    public void A_pattern_flows_and_never_leaves_its_tile()
    {
        // The speed counts tiles: 2 a second for 1.25 s are 2.5 tiles. The two whole ones drop
        // out, and half a tile of 4 moves the belt from z 1 to z 3.
        var belt = stage.Put(new TextureTileAnimate { scrollSpeed = 2, tileLength = 4 }, 3, 1);
        stage.Tester.Wait(1.25f);
        Near(new(3, 0, 3), belt.Position, 0.3f);
    }

    [Fact]
    public void A_ring_shows_the_share_that_it_is_told()
    {
        var bar = stage.Put(new ActivationProgressBar(), 0, 0);
        var ring = bar.Node.Get<GroundMark>()!;
        bar.SetProgress(3, 4);
        bar.Hide();
        // Hiding switches the ring off but keeps its fill of 3/4.
        Assert.Equal((0.75f, false), (ring.Fill, ring.Enabled));
        bar.Show();
        Assert.True(ring.Enabled);
    }

    [Fact]
    public void Obstacles_in_range_show_their_outer_corners_from_right_to_left()
    {
        var obstacles = stage.Get<Obstacles>();
        var viewer = new Vector3(100, 0, 0);
        // Range is measured to the box and not to its centre. The centres at 97 and 103 are 5
        // away, but their nearest corners, 2 across and 3 ahead, are about 3.6 away and within 4.
        // The third box begins 5 ahead and stays out.
        foreach (var (x, z) in new[] { (97, 4), (103, 4), (100, 6) })
            stage.Tester.Do(() => stage.Level.Add(new Body { Position = new(x, 0, z) }).Add(new BoxAttackIndicatorObstacle(new(2))));
        Assert.Equal(2, obstacles.GetObstaclesCountInRange(viewer, 4));
        // Sorting inside each pair leaves only the order of the obstacles to be checked, and not
        // which end is called left.
        Assert.Equal([104, 102, 98, 96], obstacles.GetObstaclesOuterPointsXZInRange(viewer, Vector3.UnitZ, 4)
            .SelectMany(ends => new[] { ends.Left.X, ends.Right.X }.OrderDescending()));
    }

    [Fact]
    public void A_trigger_can_be_rid_of_all_its_listeners()
    {
        var triggers = stage.Get<TriggersResolver>();
        var shake = new CameraShakeTrigger();
        var heard = "";
        triggers.Subscribe(shake, () => heard += "old");
        // Without a handler given, every listener of this trigger goes; had the first stayed, the
        // text would be "oldnew".
        triggers.Unsubscribe(shake);
        triggers.Subscribe(shake, () => heard += "new");
        triggers.Push(shake);
        Assert.Equal("new", heard);
    }

    [Fact]
    public void Facings_hold_however_their_parent_turns()
    {
        var camera = stage.Get<View>().Camera!.Body;
        var toCamera = Vector3.Normalize(camera.WorldPosition);
        (SceneBehaviour Facing, Vector3 Way)[] cases =
        [
            (new IgnoreParentRotationComponent(), Vector3.UnitZ),
            (new IgnoreParentRotationComponent { constantRotation = new(0, 90, 0) }, Vector3.UnitX),
            (new ObjectRotator { distance = new(3, 5, 0) }, -Vector3.UnitX),
            (new LookAtCameraXZ(), -Vector3.UnitZ),
            (new RotateToCamera { axisToRotate = RotateToCamera.Axis.Z }, toCamera),
            (new RotateToCamera { axisToRotate = RotateToCamera.Axis.X }, Vector3.Normalize(toCamera with { Y = 0 })),
        ];
        var parent = stage.Thing("parent");
        stage.Tester.Do(() => Array.ForEach(cases, c => parent.Add(new Body()).Add(c.Facing)));
        // The parent turns only after the facings are in place, so one that was set once and then
        // carried along would be 130 degrees off.
        parent.Heading = 130;
        stage.Tester.Wait(0.1f);
        Assert.All(cases, c => Near(c.Way, Vector3.TransformNormal(Vector3.UnitZ, c.Facing.Body.ToWorld), 0.05f));
    }

    [Fact]
    public void A_shake_ends_where_it_began_and_a_cutscene_gives_the_camera_back()
    {
        var shaker = stage.Put(new CameraShakeController(), 1, 2);
        var camera = stage.Get<Node>().Find<CameraMover>()!;
        // Target and speed are read before the actor comes, because it takes both over for its one
        // second.
        var target = camera.Target;
        float speed = camera.Speed;
        var actor = stage.Put(new CameraCutsceneActor { time = 1, newCameraSpeed = 3 }, 0, -5);
        shaker.Shake(0.8f, 0.5f, 1);
        stage.Tester.Wait(0.5f);
        // At 0.5 s the shake of 0.8 s is still running, so the shaker must be off its place, but
        // by no more than the strength of 0.5. At 1.2 s both shake and cutscene are over.
        Assert.InRange(Vector3.Distance(shaker.Position, new(1, 0, 2)), 0.001f, 0.501f);
        Assert.Equal((actor.Body, 3f), (camera.Target, camera.Speed));

        stage.Tester.Wait(0.7f);
        Assert.Equal((new Vector3(1, 0, 2), target, speed), (shaker.Position, camera.Target, camera.Speed));
    }

    [Fact]
    public void A_camera_shake_switches_itself_off_to_be_used_again()
    {
        var camera = stage.Get<View>().Camera!.Body;
        // The camera gets two seconds to settle, or its own movement would pass for a shake.
        stage.Tester.Wait(2);
        var rest = camera.WorldPosition;
        // The object is off as soon as it is put, yet the camera must still shake, so the shake
        // can't depend on that object staying active.
        Assert.False(stage.Put(new StartCameraShake(), 0, 0).Node.Active);
        stage.Tester.WaitUntil(() => Vector3.Distance(camera.WorldPosition, rest) > 0.01f, seconds: 1);
    }

    static void Near(Vector3 expected, Vector3 actual, float within) =>
        Assert.True(Vector3.Distance(expected, actual) < within, $"{actual} is not {expected}");
}
