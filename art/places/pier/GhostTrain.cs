/*
 * Builds the hall of a ghost train that has broken down: the floor with its web and rails, the
 * station wall, the way into the dark, the engine and car, and a ghost with a cup. Floor draws its
 * bends through Rails, and Engine and Car both stand on the Bogie found here, which also sets
 * their footprint. Ghost is made of parts hung on one another, and GhostClips moves them by name.
 * Engine, Car and Ghost face +z.
 */
using System.Numerics;
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The pier's ghost train. It is out of order, and those who work on it have put the kettle on.</summary>
static class GhostTrain
{
    const uint Night = 0x48388C, NightLight = 0x7C68C0, Web = 0x9CC8C8, Sheet = 0xE4F0FF, Sleeper = 0x3C5C74;

    /// <summary>Flagstones under a web as wide as the hall, and the rails on which the train broke down.</summary>
    public static void Floor(ShapeKit kit)
    {
        const int Threads = 12;
        var random = Begin(kit, 13);
        kit.Box(60, 0.2f, 70, 0.01f, 0x2C2C60).At(0, -0.3f, 0);
        kit.Box(14.4f, 0.1f, 22, 0.01f, 0x487484).At(0, -0.1f, 0);
        for (int row = 0; row < 12; row++)
            for (int column = 0; column < 7; column++)
            {
                // The colour is drawn once, before the slab is made, so that the callback below
                // returns the same one however often it is asked.
                var paint = Mix(0x588C94, 0x689CA0, random.NextSingle());
                float left = column * 2.06f - 7.2f + (row % 2 == 0 ? 0 : 0.5f), near = row * 1.83f - 11;
                // Each call draws anew, and each result moves a corner inwards by less than 0.12.
                // The slabs thus stay within their own 1.98 by 1.75 and cannot overlap, though no
                // two edges need be parallel.
                float Jitter() => random.NextSingle() * 0.12f;
                kit.Slab(0, 0.08f, 0.035f, (left + Jitter(), near + Jitter()), (left + 1.98f - Jitter(), near + Jitter()),
                    (left + 1.98f - Jitter(), near + 1.75f - Jitter()), (left + Jitter(), near + 1.75f - Jitter())).Paint((_, _) => paint);
            }
        for (int i = 0; i < Threads; i++)
        {
            var way = Around(i, Threads, 1);
            Line(kit, Web, 0.07f, new(0, -1), new(way.X * 9, way.Y * 9 - 1));
            // Between two threads the strand dips to nine tenths of its radius: at 4 the middle is
            // 3.6 out, where a straight line would pass at 3.86, so it sags towards the centre.
            // The last strand ends at Knot(12), which is Knot(0) again.
            foreach (float radius in new[] { 2.6f, 4, 5.6f, 7.4f })
                Line(kit, Web, 0.06f, Knot(i, radius), Knot(i + 0.5f, radius * 0.9f), Knot(i + 1, radius));
        }
        Rails(kit, new(-5.2f, -7.4f), new(-2, -6.2f), new(-0.3f, -5), new(-0.2f, -2.6f));
        // This bend starts at z = 0.6 and the other stops at -2.6; the gap between them is where
        // the line is broken.
        Rails(kit, new(0, 0.6f), new(0, 3.6f), new(2.4f, 3.8f), new(6.2f, 1.2f));

        static Vector2 Knot(float i, float radius)
        {
            // The web's centre is at z = -1, here and in the threads above; both must move
            // together.
            var (x, z) = Around(i, Threads, radius);
            return new(x, z - 1);
        }
    }

    /// <summary>A bend from the first point to the last, drawn towards the two between them.</summary>
    static void Rails(ShapeKit kit, Vector2 from, Vector2 first, Vector2 second, Vector2 to)
    {
        const int Sleepers = 13;
        for (int i = 0; i < Sleepers; i++)
        {
            var place = At((i + 0.5f) / Sleepers);
            // The direction is that of the straight line across this thirteenth of the bend, and
            // its length sizes the rail pieces. The cast matters: whole-number division would give
            // 0 for every i.
            var way = At((i + 1f) / Sleepers) - At((float)i / Sleepers);
            // Y holds z here, and a turn of 0 faces along z, hence X first: a way of (0, 1) gives
            // 0 degrees and (1, 0) gives 90.
            float turn = float.RadiansToDegrees(MathF.Atan2(way.X, way.Y));
            Patch(kit, Sleeper, 1.5f, 0.24f, 2).Turn(0, turn, 0).At(place.X, 0, place.Y);
            foreach (int side in Sides)
                Patch(kit, 0xB0C4D4, 0.1f, way.Length() + 0.16f, 3).At(side * 0.5f, 0, 0).Turn(0, turn, 0).At(place.X, 0, place.Y);
        }

        // Three rounds of blending give a cubic curve that is at `from` for 0 and at `to` for 1.
        // Halfway it is (from + 3 first + 3 second + to) / 8, which for the first bend in Floor is
        // about (-1.54, -5.45).
        Vector2 At(float t) =>
            Vector2.Lerp(Vector2.Lerp(Vector2.Lerp(from, first, t), Vector2.Lerp(first, second, t), t),
                Vector2.Lerp(Vector2.Lerp(first, second, t), Vector2.Lerp(second, to, t), t), t);
    }

    /// <summary>Crooked boards, and windows behind which the light is on by mistake.</summary>
    public static void Station(ShapeKit kit)
    {
        EndWall(kit, 9.5f, 4.4f, Night, NightLight, Pier.Teal);
        for (int i = 0; i < 3; i++)
        {
            float x = 2.7f + i * 2.2f;
            // Board, pane and bar share one tilt, -7 or 7 degrees by turns, and step forward in z
            // so that each shows before the last. Change the tilt in all three.
            kit.Box(1.1f, 1.5f, 0.12f, 0.04f, Dark).Turn(0, 0, i % 2 * 14 - 7).At(x, 2.2f, 0.03f).Mirror();
            kit.Box(0.8f, 1.2f, 0.14f, 0.02f, Pier.Bulb).Glow(0.7f).Turn(0, 0, i % 2 * 14 - 7).At(x, 2.2f, 0.06f).Line(0).Mirror();
            kit.Box(0.12f, 1.3f, 0.12f, 0.02f, Dark).Turn(0, 0, i % 2 * 14 - 7).At(x, 2.2f, 0.12f).Line(0).Mirror();
        }
        for (int i = 0; i < 26; i++)
        {
            // The remainder goes through 0, 2, 4, 1, 3, giving heights of 0.8, 1, 1.2, 0.9 and
            // 1.1: uneven boards that come out the same on each build. Boxes are centred, so half
            // the height below keeps their feet on the floor.
            float height = 0.8f + i * 37 % 5 * 0.1f;
            kit.Box(0.24f, height, 0.76f, 0.04f, i % 2 == 0 ? Night : 0x5C4C9C).Turn(i * 53 % 14 - 7, 0, 0)
                .At(6.2f, height / 2, i * 0.8f + 0.4f).Line(0.7f).Mirror();
        }
    }

    /// <summary>A face of plaster around the way into the dark, three metres high. It looks along z.</summary>
    public static void Mouth(ShapeKit kit)
    {
        kit.Ball(1.9f, 16, Night).Scale(1, 1, 0.6f).Fade(NightLight).At(0, 1.45f, -0.7f);
        kit.Plate(0x14183C, 0.1f, (-1.1f, 0), (1.1f, 0), (1.1f, 1), (0.7f, 1.65f), (0, 1.9f), (-0.7f, 1.65f), (-1.1f, 1))
            .At(0, 0, 0.42f).Line(0);
        kit.Limb(Pier.Teal, 8, (-1.2f, 0, 0.42f, 0.2f), (-1.15f, 1.1f, 0.42f, 0.18f), (0, 2, 0.42f, 0.18f), (1.15f, 1.1f, 0.42f, 0.18f),
            (1.2f, 0, 0.42f, 0.2f));
        foreach (var (x, y) in new[] { (0.3f, 1.86f), (0.8f, 1.5f) })
            kit.Lathe(Bone, 6, (0, -0.5f), (0.17f, 0)).At(x, y, 0.5f).Line(0.6f).Mirror();
        kit.Ball(0.36f, 12, Eye).Scale(1, 1, 0.6f).Glow(0.9f).At(0.7f, 2.5f, 0.35f).Mirror();
        // The pupils sit 0.08 nearer the middle than the eyes and are mirrored with them, so the
        // face squints at whoever stands before it.
        kit.Ball(0.13f, 8, Dark).At(0.62f, 2.45f, 0.6f).Line(0).Mirror();
        kit.Box(0.8f, 0.16f, 0.2f, 0.05f, Navy).Turn(0, 0, 18).At(0.75f, 2.95f, 0.4f).Mirror();
    }

    /// <summary>It looks along z, and has a teapot for a chimney.</summary>
    public static void Engine(ShapeKit kit)
    {
        Bogie(kit, VioletDark);
        kit.Cylinder(0.62f, 0.62f, 1.3f, 0.06f, 14, Night).Fade(NightLight).Turn(90, 0, 0).At(0, 0.95f, -0.5f);
        Joinery.Round(kit, Paper, 0.6f, 0.16f).Glow(0.25f).At(0, 0.95f, 0.85f);
        kit.Ball(0.16f, 8, Dark).Scale(1, 1.2f, 0.4f).At(0.22f, 1.08f, 0.95f).Line(0).Mirror();
        for (int i = -1; i <= 1; i++) kit.Box(0.15f, 0.2f, 0.05f, 0.02f, Dark).At(i * 0.2f, 0.66f, 0.95f).Line(0);
        kit.Ball(0.42f, 14, Blue).Scale(1, 0.85f, 1).Fade(0x7CBCFF).Gloss().At(0, 1.85f, 0);
        kit.Lathe(Paper, 12, (0.24f, 2.16f), (0.2f, 2.26f), (0.05f, 2.3f), (0.08f, 2.4f), (0, 2.44f));
        kit.Limb(Blue, 7, (0.35f, 1.75f, 0, 0.12f), (0.6f, 1.85f, 0, 0.09f), (0.72f, 2.12f, 0, 0.07f));
        Hoop(kit, Blue, 0.2f, 0.05f, 10).Turn(90, 0, 0).At(-0.5f, 1.9f, 0);
        // The steam begins just above the spout's last point at (0.72, 2.12); reshape the spout
        // and this must follow.
        Joinery.Puffs(kit, Sheet, 0.2f, 0.75f, 2.2f, 0);
    }

    public static readonly Dictionary<string, Clip> EngineClips = new() { ["idle"] = Joinery.Rising(2.6f, 1.1f) };

    public static void Car(ShapeKit kit)
    {
        Bogie(kit, Pier.Teal);
        kit.Box(1.5f, 0.75f, 0.2f, 0.08f, Pier.Teal).Fade(0x74D8D0).At(0, 0.85f, 0.72f);
        kit.Box(1.5f, 1.1f, 0.2f, 0.08f, Pier.Teal).Fade(0x74D8D0).At(0, 1, -0.72f);
        kit.Box(0.18f, 0.6f, 1.5f, 0.06f, Pier.Teal).Fade(0x74D8D0).At(0.68f, 0.78f, 0).Mirror();
        kit.Box(1.3f, 0.2f, 1.3f, 0.04f, Navy).At(0, 0.62f, 0).Line(0);
    }

    static void Bogie(ShapeKit kit, uint color)
    {
        kit.Footprint = 1;
        kit.Box(1.45f, 0.3f, 1.7f, 0.06f, color).At(0, 0.4f, 0);
        // The loop sets the wheels fore and aft and Mirror doubles them across, which makes four.
        // Their radius equals their height, so they touch the floor at 0.
        foreach (int side in Sides)
            kit.Cylinder(0.3f, 0.3f, 0.16f, 0.04f, 12, Brass).Turn(0, 0, 90).At(0.85f, 0.3f, side * 0.5f).Mirror();
    }

    /// <summary>One of the staff, with a cup.</summary>
    public static void Ghost(ShapeKit kit)
    {
        kit.Part("sheet", 0, 0.3f, 0);
        kit.Lathe(Sheet, 14, (0.5f, 0), (0.46f, 0.35f), (0.42f, 0.9f), (0.34f, 1.2f), (0.18f, 1.38f), (0, 1.42f))
            .Fade(0xFFFFFF).Glow(0.45f);
        kit.Ball(0.085f, 8, Dark).Scale(1, 1.5f, 0.5f).At(0.15f, 1.08f, 0.37f).Line(0).Mirror();
        kit.Ball(0.07f, 8, Dark).Scale(1.2f, 1, 0.5f).At(0, 0.86f, 0.42f).Line(0);
        foreach (int side in Sides)
        {
            // The arms hang on "sheet" and turn at the shoulder, where the limb starts, so they
            // follow the body's sway.
            kit.Part(side < 0 ? "left" : "right", side * 0.38f, 0.75f, 0.1f, on: "sheet");
            kit.Limb(Sheet, 7, (side * 0.36f, 0.75f, 0.1f, 0.14f), (side * 0.5f, 0.62f, 0.35f, 0.12f), (side * 0.3f, 0.66f, 0.6f, 0.1f))
                .Glow(0.45f);
        }
        // The cup hangs on "right", so it rises with that hand when the arm turns. That part must
        // exist before it.
        kit.Part("cup", 0.28f, 0.75f, 0.66f, on: "right");
        // The profile comes back in over the rim and falls to 0.8, which leaves a hollow in the
        // top of the cup.
        kit.Lathe(Yellow, 10, (0, 0.64f), (0.12f, 0.66f), (0.17f, 0.86f), (0.12f, 0.86f), (0, 0.8f)).At(0.28f, 0, 0.66f).Line(0.6f);
    }

    /// <summary>
    /// In "idle" the right arm lifts by 34 degrees, holds from 1.5 to 2.2 and sinks again, a sip,
    /// while the sheet turns from side to side. In "boo" the arms wave in opposite time, the sheet
    /// hops by 0.3, and a size change of -1 shrinks the cup to nothing.
    /// </summary>
    public static readonly Dictionary<string, Clip> GhostClips = new()
    {
        ["idle"] = new Clip(3.4f, loops: true)
            .Turn("right", (0, 0, 0, 0), (1, 0, 0, 0), (1.5f, -34, 0, 0), (2.2f, -34, 0, 0), (2.7f, 0, 0, 0))
            .Turn("sheet", (0, 0, -14, 0), (1.5f, -6, 0, 0), (2.7f, 0, 14, 0)),
        ["boo"] = new Clip(0.9f, loops: true)
            .Turn("left", (0, -95, 0, 0), (0.45f, -70, 0, 0)).Turn("right", (0, -70, 0, 0), (0.45f, -95, 0, 0))
            .Size("cup", (0, -1, -1, -1)).Move("sheet", (0, 0, 0, 0), (0.45f, 0, 0.3f, 0)),
    };
}
