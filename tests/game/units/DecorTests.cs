/*
 * Runs small scene behaviours one at a time in a live test game and compares a number read from
 * the scene with a list of expected ones. `cases` keeps the behaviour, the reading and an optional
 * action under a readable name, and the theory runs once per name. The test builds the object and
 * stores it in `thing` before a reader is called, because the readers and the helper properties
 * depend on that field. xUnit makes a new instance for each run, so `thing` and `jolts` start
 * fresh.
 */
using Tests.Game.Boosters;

namespace Tests.Game.Units;

/// <summary>The small behaviours of scene objects.</summary>
public sealed class DecorTests : Yard
{
    /// <summary>
    /// The behaviour sits on an object at (1, 0, 0) that has a "Part" 2 m to its left. `Expected`: what `Read` gives every half second.
    /// </summary>
    sealed record Case(SceneBehaviour Behaviour, Func<DecorTests, float> Read, float[] Expected, Action<DecorTests>? ThenEachTime = null);

    /// <summary>
    /// Has to stay above `cases`: static fields are initialised in textual order, and the road case
    /// puts this very instance into its prototypes. `Pieces` then recognises the copies by its Id.
    /// </summary>
    static readonly SceneObject piece = new() { shape = "bolt" };

    /// <summary>
    /// Samples fall at 0.5 s, 1 s, 1.5 s and so on, and durations such as 0.7 lie between two of
    /// them to keep clear of the edge. The glow, for example, climbs from 0.1 by 1 a second to 1
    /// and turns back: 0.6, then 0.9 on the way down, then 0.4. The vellum clock waits 0.3 s more
    /// after each reading, so it is read at 0.5, 1.3, 2.1 and 2.9 s.
    /// </summary>
    static readonly Cases<Case> cases = new()
    {
        ["a cutscene waits, moves, and keeps its last place"] = new(
            new CameraCutscene { CutscenePositions = [new(0, null, 1), new(1, "Part", 100), new(1, "Thing", 100)] },
            t => t.Focus, [0, 0, -1, -1, 1, 1]),
        ["an actor has the camera for its time"] = new(
            new CameraCutsceneActor { time = 0.7f, newCameraSpeed = 100 }, t => t.Focus, [1, 0, 0]),
        ["an actor gives the camera back when it is destroyed"] = new(
            new CameraCutsceneActor { time = 9, newCameraSpeed = 100 }, t => t.Focus, [1, 0], t => t.thing.Destroy()),
        ["a bait wobbles, rests and wobbles again"] = new(
            new BaitIndicator { icon = "Part", animDuration = 0.7f, delay = 0.6f, punch = 60, vibrato = 1 },
            t => t.Part.Rotation.IsIdentity ? 0 : 1, [1, 0, 1]),
        ["it rolls as the hero turns, also across the back"] = new(
            new CounterRotate(), t => Vector3.Transform(Vector3.UnitY, t.thing.Rotation).Z,
            [0, 1, 0, -1], t => t.Hero.Rotation *= Bearing.Turn(90)),
        ["it moves straight ahead"] = new(new LinearMoveScript { speed = 2 }, t => t.thing.Position.Z, [1, 2]),
        ["it spins"] = new(new Rotate { rotationSpeed = 180 }, t => t.thing.Forward.X, [1, 0, -1]),
        ["it keeps its heading"] = new(new IgnoreParentRotationComponent(), t => t.thing.Forward.Z, [1, 1], t => t.thing.Heading = 90),
        ["it looks where the camera does"] = new(new LookAtCameraXZ(), t => t.thing.Forward.Z, [-1]),
        ["it looks at the camera, upright"] = new(new RotateToCamera { axisToRotate = RotateToCamera.Axis.X }, t => t.thing.Forward.Z, [1]),
        ["it hides a part for a while"] = new(
            new EnableDelayMaker { delayObjects = ["Part"], time = 0.7f }, t => t.Part.Active ? 1 : 0, [0, 1]),
        ["it shows a part once"] = new(
            new ActivateAfterScript { OBJToActivate = "Part", lifeTime = 1.2f }, t => t.Part.Active
                ? 1 : 0, [1, 0, 1, 0], t => t.Part.Active = false),
        ["it goes after its time"] = new(new DestroyAfterScript { lifeTime = 0.7f }, t => t.thing.Alive ? 1 : 0, [1, 0]),
        ["a flash takes its object along"] = new(new ShotFlash { disappearDuration = 0.7f }, t => t.thing.Alive ? 1 : 0, [1, 0]),
        ["its clock counts whole seconds"] = new(
            new VellumTimer { time = 2 }, t => float.Parse(t.Game.Tester.Find<LocalizedTextPrompt>().Find<Text>()!.Value),
            [2, 1, 0, 0], t => t.Wait(0.3f)),
        ["a countdown stays away with its object"] = new(
            new TimerForBunker { TimeToOpen = 9 },
            t => t.Game.Host.Canvas.FindAll<LocalizedTextPrompt>().Count(prompt => prompt.ActiveInTree), [1, 0, 0, 0],
            t => t.thing.Active = false),
        ["its glow swells and fades"] = new(
            new EmissionPingPong { minEmission = 0.1f, maxEmission = 1, speed = 1 }, t => t.thing.Get<Model>()!.Emission,
            [0.6f, 0.9f, 0.4f]),
        ["it jolts the player's hands once"] = new(
            new VibrationCreator { emphasisVibrationSettings = new(0.5f, 1) }, t => t.jolts, [0.5f, 0.5f]),
        ["a road uses its pieces again"] = new(
            new InfinityRoad { prototypes = [piece], spawnInterval = 0.4f, lifeTime = 1 }, t => t.Pieces, [2, 3, 3, 3]),
    };

    Body thing = null!;
    /// <summary>
    /// A sum of strengths and not the last one, so a second jolt of 0.5 would show as 1.
    /// </summary>
    float jolts;

    public static TheoryData<string> Names => cases.Names;

    Body Part => (Body)thing.RecursiveFindChild("Part")!;
    /// <summary>
    /// The x of the point one step ahead of the camera. Without a camera rig it is NaN, which fails
    /// the comparison at the end, since no comparison with NaN is true.
    /// </summary>
    float Focus => Game.Host.Scenes.Root.Find<CameraRig>() is { } rig ? (rig.Position - rig.Ahead).X : float.NaN;
    /// <summary>
    /// Counts inactive pieces too. A new one is due every 0.4 s, so a count that stays at 3 shows
    /// that old ones are used again.
    /// </summary>
    int Pieces => Game.Host.Scenes.Root.FindAll<Body>().Count(body => body.Name == piece.Id && body != thing && body.Get<Model>() != null);

    [Theory, MemberData(nameof(Names))]
    public void It_does_its_one_thing(string name)
    {
        var (behaviour, read, expected, then) = cases[name];
        var part = new Placement { name = "Part", at = [[-2, 0]], what = new() };
        var what = new SceneObject { shape = "bolt", behaviours = [behaviour], objects = [part] };
        var placement = new Placement { name = "Thing", at = [[1, 0]], what = what };
        // Haptics and the rumble hook are set before the object is placed, so that a jolt at its
        // very start is counted.
        Game.Get<Haptics>().Enabled = true;
        Game.Get<Machine>().Rumble = (strength, _) => jolts += strength;
        Game.Tester.Do(() => placement.AddTo(Game.Get<Level>()));
        thing = (Body)Game.Get<Level>().RecursiveFindChild("Thing")!;
        // `ToArray` runs the samples once. A lazy query would wait and act all over again when the
        // message below lists the values.
        var seen = expected.Select(_ =>
        {
            Wait(0.5f);
            float value = read(this);
            // Acts after the reading, so the first value is undisturbed and the effect shows from
            // the second one on.
            Game.Tester.Do(() => then?.Invoke(this));
            return value;
        }).ToArray();
        // The tolerance leaves room for time that advances in whole frames; the message shows what
        // was really read.
        Assert.True(seen.Zip(expected).All(pair => Math.Abs(pair.First - pair.Second) < 0.11f), string.Join(", ", seen));
    }
}
