/*
 * Decorates the yard in code: a ground model, hand-placed things, two lamps, a row of walls and
 * scattered plants, closed in by invisible hedges. The local function Put makes all the visible
 * ones, and a shape blocks the way only if it has an entry in the solids table. Hedges are
 * colliders without a model.
 */
using Engine.Physics;
using Engine.World;

namespace Levels;

/// <summary>What stands around the battle. Nothing tall is between the camera and the fight.</summary>
static class Court
{
    /// <summary>What is in the way of hero, Grumbles and shots.</summary>
    static readonly Dictionary<string, Solid> solids = new()
    {
        ["crate"] = Solid.Box(1, 1, 1).Standing(),
        ["barrel"] = Solid.Capsule(0.42f, 1.6f).Standing(),
        ["rock"] = Solid.Ball(0.6f),
        ["tree"] = Solid.Capsule(0.25f, 2).Standing(),
        ["lime_tree"] = Solid.Capsule(0.25f, 2).Standing(),
        ["lamp"] = Solid.Capsule(0.2f, 2).Standing(),
        ["wall"] = Solid.Box(2.1f, 2, 0.7f).Standing(),
        ["hedge"] = Solid.Box(0.6f, 2, 26).Standing(),
    };

    public static void Build(Node root)
    {
        Put("court", 0, 0);
        (string Shape, float X, float Z, float Turn, float Size)[] things =
        [
            ("crate", -4.25f, 9.3f, 12, 1), ("crate", -4.55f, 8.15f, -8, 0.92f), ("barrel", -3.3f, 10, 0, 1),
            ("barrel", 4.3f, 7.7f, 0, 1), ("barrel", 4.55f, 8.65f, 0, 1), ("barrel", 3.75f, 8.5f, 0, 0.9f),
            ("crate", -1.9f, 1.2f, 24, 1), ("crate", -0.9f, 0.7f, 3, 0.9f), ("barrel", 2.2f, 3.1f, 0, 1), ("barrel", 2.3f, -3.4f, 0, 1), ("crate", -2.6f, -4.6f, 40, 1),
            ("tree", -5.6f, 3.4f, 20, 1.05f), ("lime_tree", 5.9f, -0.2f, 80, 1.1f), ("lime_tree", -6, -0.9f, 200, 1.1f), ("tree", 6.4f, -4.2f, 140, 1.2f),
            ("tree", 5.3f, 10, 10, 0.95f), ("lime_tree", -5.9f, -7.8f, 60, 1.15f), ("tree", 5.9f, -8, 60, 1.15f),
            ("rock", 5.4f, -1.8f, 30, 1.1f), ("rock", -4.95f, 6.3f, 200, 0.8f),
            ("bush", 5.15f, 2.4f, 0, 1), ("bush", -5.5f, -1.7f, 90, 1), ("bush", -5.1f, 5, 170, 1), ("bush", 4.95f, 6.3f, 40, 1), ("bush", -2.3f, 10.6f, 40, 1),
        ];
        foreach (var (shape, x, z, turn, size) in things) Put(shape, x, z, turn, size);
        // The light hangs 0.44 to the side of its post, and the heading turns it towards the
        // middle: the lamp at 5 is turned by 180 and shines from 4.56, the one at -5.15 from
        // -4.71.
        foreach (var (x, z, turn) in new[] { (5f, 3.8f, 180f), (-5.15f, -5.2f, 0f) })
            Put("lamp", x, z, turn).Add(new Body { Position = new(0.44f, 2.3f, 0) }).Add(new PointLight(0xFFAA38, 3.2f, 0.45f));
        // Nine walls from -8.2 to 8.2. The step of 2.05 is less than the solid's width of 2.1, so
        // neighbours overlap and leave no gap.
        for (int i = -4; i <= 4; i++) Put("wall", i * 2.05f, -10.2f);
        // The fixed seed repeats the same scatter on each build. The draws share one sequence, so
        // adding, removing or reordering one moves the plants that follow.
        var random = new Random(11);
        for (int i = 0; i < 90; i++)
        {
            // Next(2) * 2 - 1 gives -1 or 1, the side of the yard; the distance from the middle is
            // 4.6 to 7.2.
            float z = -11.6f + random.NextSingle() * 26, x = (random.Next(2) * 2 - 1) * (4.6f + random.NextSingle() * 2.6f);
            // Every sixth plant has its x halved and so lies 2.3 to 3.6 from the middle, inside
            // the fighting area. Such an index is even, so it is never one of the daisies.
            Put(i % 4 == 1 ? "daisies" : "grass", i % 6 == 0 ? x / 2 : x, z, random.NextSingle() * 360, 0.9f + random.NextSingle() * 0.6f);
        }

        // The fight stays between the bushes.
        foreach (float x in new[] { -5.2f, 5.2f }) root.Add(new Body { Position = new(x, 0, 2) }).Add(new Collider(solids["hedge"], Layers.Default));
        // Turned by 90, the hedge's length of 26 runs across the yard and closes the side at z
        // 12.6, between the two long ones, which reach from z -11 to 15.
        root.Add(new Body { Position = new(0, 0, 12.6f), Heading = 90 }).Add(new Collider(solids["hedge"], Layers.Default));

        Body Put(string shape, float x, float z, float turn = 0, float size = 1)
        {
            var body = root.Add(new Body { Name = shape, Position = new(x, 0, z), Heading = turn, Scale = new(size) });
            body.Add(new Model(shape));
            if (solids.TryGetValue(shape, out var solid)) body.Add(new Collider(solid, Layers.ObstacleHit));
            return body;
        }
    }
}
