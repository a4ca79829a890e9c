/*
 * Compares where enemies end up, or where those they call appear, with tables of expected places.
 * Both theories receive only the name of a case and look up its state and places in the static
 * tables moves and calls. The enemy starts at (0.5, -1) with a small mind built around the state
 * in question, and AssertNear then compares positions on the ground plane. The places in a table
 * must be in the order in which the test meets them: visit by visit for moves, from left to right
 * for calls.
 */
using Moments;
using Tests.Game.Boosters;
using JumpTo = Battle.JumpStateData.JumpTo;
using Mode = Battle.SpawnStateData.Mode;

namespace Tests.Game.Enemies;

/// <summary>
/// Where enemies leap and vanish to, and where those appear whom they call. The yard's way points lie 2.4 m apart across and 4 m along.
/// </summary>
public class EnemyPlaceTests : EnemyTest
{
    /// <summary>
    /// From (0.5, -1), while the hero stands or runs to the right: the places at which it is after each visit of the state.
    /// </summary>
    sealed record Move(FSMStateData State, (float X, float Z)[] Places, bool HeroRuns = false);

    /// <summary>Called from (0.5, -1): the places of all that came, from left to right.</summary>
    sealed record Call(SpawnStateData State, (float X, float Z)[] Places);

    /// <summary>
    /// These two must stay above the tables: static fields are set in the order of the text, and
    /// calls would otherwise take in null. Called also recognizes what came by them.
    /// </summary>
    static readonly SceneObject crate = new() { shape = "bolt" };
    static readonly EnemyTemplate minion = FiringRange.DummyOf(10);

    /// <summary>
    /// Jumps with no offset from the target and a limit of 20, so that the place depends on the
    /// kind of jump, the lead and the delay that a case sets.
    /// </summary>
    static JumpStateData Jump(JumpTo to, float ahead = 0.5f, float delay = 0, params string[] names) => new()
    {
        jumpTo = to, targetDistanceOffset = 0, maxJumpDistanceLimit = 20,
        predictDistanceModifier = ahead, delayBeforeJump = delay, wayPointNames = [.. names],
        overrideJumpSpeed = 3,
    };

    /// <summary>
    /// Worked cases: from (0.5, -1) the way point (0, -2) is 1.1 m away and (2.4, -2) is 2.1 m, so
    /// a teleport with radius 1.5 has only the first to choose. The jump by its own wind-up expects
    /// x = 2 for 0.4 s, where the default lead of 0.5 would carry it further.
    /// </summary>
    static readonly Cases<Move> moves = new()
    {
        ["a jump takes the nearest way point that it has not had"] = new(
            Jump(JumpTo.Waypoint, names: ["Way1", "Way6", "Way10"]), [(0, -2), (2.4f, -2)]),
        ["a jump takes only the way points that it names"] = new(Jump(JumpTo.Waypoint, names: "Way9"), [(2.4f, -6)]),
        ["a predicted jump leads the hero"] = new(Jump(JumpTo.PredictedPlayerDirection, ahead: 0.6f), [(2.9f, 5.5f)], HeroRuns: true),
        ["a jump where she runs leads the hero by its own wind-up"] = new(
            Jump(JumpTo.InMoveDirection, delay: 0.4f), [(2, 5.5f)], HeroRuns: true),
        ["a jump where she runs stays short of a wall in her way"] = new(
            Jump(JumpTo.InMoveDirection, ahead: 0.25f, delay: 2), [(1.4f, 5.5f)], HeroRuns: true),
        ["a teleport takes a way point in its radius"] = new(Teleport(1.5f, nearHero: false), [(0, -2)]),
        ["a teleport near the hero takes a way point around her"] = new(Teleport(1, nearHero: true), [(0, 6)]),
    };

    /// <summary>
    /// The two expected spawn points lie about 2.5 m from the caller, so a radius of 3 reaches them
    /// both and a radius of 1 reaches none.
    /// </summary>
    static readonly Cases<Call> calls = new()
    {
        ["enemies at the spawn points in reach"] = new(
            new() { ToSpawn = [minion], Count = 2, EnemySpawnMode = Mode.Spawnpoints, RadiusToSpawn = 3 }, [(0, -3.4f), (3, -1.4f)]),
        ["nobody without a spawn point in reach"] = new(
            new() { ToSpawn = [minion], Count = 2, EnemySpawnMode = Mode.Spawnpoints, RadiusToSpawn = 1 }, []),
        ["enemies at the free points of a group, in turn"] = new(
            new() { ToSpawn = [minion], Count = 2, EnemySpawnMode = Mode.SpawnGroup, spawnGroupName = "Ahead" }, [(0, -7), (3, -7)]),
        ["objects at the points with their tag"] = new(
            new()
            {
                ToSpawnObjectsWithObjectTags = [new() { objectToSpawn = crate, objectTag = "supply" }],
                CountObjects = 2,
                ObjectSpawnMode = Mode.Spawnpoints,
            },
            [(-1.8f, -2), (1.8f, 2.6f)]),
        ["objects in a group"] = new(
            new()
            {
                ToSpawnObjects = [crate], CountObjects = 2, ObjectSpawnMode = Mode.SpawnGroup, objectSpawnGroupName = "Ahead",
            }, [(0, -7), (3, -7)]),
        ["an object that it carries stays where it came"] = new(
            new()
            {
                ToSpawnObjects = [crate], CountObjects = 1,
                ObjectSpawnMode = Mode.SpawnGroup, objectSpawnGroupName = "Ahead", shouldHasParent = true,
            },
            [(0, -7)]),
    };

    /// <summary>
    /// Only names go to xUnit, which keeps the cases readable in the list of tests and leaves the
    /// state objects in their table.
    /// </summary>
    public static TheoryData<string> Moves => moves.Names;
    public static TheoryData<string> Calls => calls.Names;

    static TeleportAIStateData Teleport(float radius, bool nearHero) =>
        new()
        {
            teleportMode = TeleportAIStateData.Mode.WayPoints, radius = radius,
            shouldCalcRadiusFromPlayer = nearHero, delayBeforeSpawn = 0.1f,
        };

    [Theory, MemberData(nameof(Moves))]
    public void It_goes_where_its_state_says(string name)
    {
        var (state, places, heroRuns) = moves[name];
        // Idles for 0.2 s, enters the state and comes back to idling, so one lap is one visit and
        // a case with two places gets two.
        var enemy = SpawnReady("Snapper", 0.5f, -1, Mind((new IdleAIStateData { exitDelay = 0.2f }, [1]), (state, [0])));
        var stand = Hero.Position;
        Tester.Game.Input.Move = heroRuns ? Vector2.UnitX : default;
        foreach (var place in places)
        {
            // The condition also puts the hero back each time it is asked. She keeps running by
            // the input but stays at her stand until the state begins, so the lead is measured
            // from a known place.
            Tester.WaitUntil(() => (Hero.Position = stand) == stand && enemy.CurrentState is JumpState or TeleportAIState);
            Tester.WaitUntil(() => enemy.CurrentState is IdleAIState);
            AssertNear([place], [enemy]);
        }
        // However it moved, it must have given back each way point that it had occupied.
        Assert.All(Tester.Get<WayPointManager>().Points, point => Assert.Equal(0, point.EnemiesCount));
    }

    [Theory, MemberData(nameof(Calls))]
    public void What_it_calls_comes_at_its_places_and_goes_with_it(string name)
    {
        var (state, places) = calls[name];
        // Must be set before the caller spawns and runs the state, since the second half of the
        // test expects all that came to vanish with the caller.
        state.shouldRemovedWhenEnemyRemoved = true;
        // The idle state has no successor, so the call is made only once.
        var caller = SpawnReady("Snapper", 0.5f, -1, Mind((state, [1]), (new IdleAIStateData(), [])));
        Tester.Wait(0.1f);
        AssertNear(places, Called());

        Hit(caller, 1000);
        Tester.Wait(0.1f);
        Assert.Empty(Called());

        // Sorted by x because AssertNear pairs by index. The caller has another template and drops
        // out; objects are known by the crate's id and by having a model.
        Body[] Called() => [.. Tester.Game.Scenes.Root.FindAll<Body>().OrderBy(body => body.WorldPosition.X)
            .Where(body => body.Active
                && (body is Enemy enemy ? enemy.Template == minion : body.Name == crate.Id && body.Get<Model>() != null))];
    }

    /// <summary>
    /// The lengths are compared first, because Zip stops at the shorter list and would overlook a
    /// missing or surplus body. Height is ignored, and on failure the message lists the places
    /// really found.
    /// </summary>
    static void AssertNear((float X, float Z)[] places, Body[] bodies) => Assert.True(
        places.Length == bodies.Length && places.Zip(bodies)
            .All(pair => pair.Second.WorldPosition.FastXZDist(new(pair.First.X, 0, pair.First.Z)) < 0.35f),
        string.Join(' ', bodies.Select(body => body.WorldPosition)));
}
