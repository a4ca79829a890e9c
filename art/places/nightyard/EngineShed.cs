/*
 * Builds an engine shed: a stone floor with tracks radiating from a pit, the turntable that fits
 * the pit, and the surrounding walls. Floor lays rings of stones, then calls Ray for the tracks
 * and covers the centre with discs. Floor and Turntable share the radii and put their rails 0.5
 * from the middle line, so the rails meet when the table is turned to a ray. Walls has its own
 * origin at the face of the end wall, with the room reaching towards positive z.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The shed where engines sleep, noses to the turntable, which lies around the origin. The way out is at the far end.</summary>
static class EngineShed
{
    const float FarTrackZ = -6.9f, HalfWidth = 7.4f;
    /// <summary>
    /// The table is 0.3 smaller than the pit, which leaves a dark ring around it.
    /// </summary>
    const float PitRadius = 3.3f, TableRadius = 3;
    const uint Stone = 0x7C94AC, StoneLight = 0x90A8BC, Joint = 0x4C5C84, Bed = 0x687C9C, Rail = 0xC4D0E0;

    /// <summary>Rings of stones, and tracks like the rays of a star.</summary>
    public static void Floor(ShapeKit kit)
    {
        const float Course = 1.15f, Gap = 0.03f;
        var random = Begin(kit, 21);
        kit.Box(60, 0.1f, 70, 0.01f, Joint).At(0, -0.1f, 0);
        for (float inner = PitRadius; inner < 13; inner += Course)
        {
            // The count grows with the radius to keep stones about 1.45 wide: 14 in the first ring
            // at 3.3, 19 in the next at 4.45.
            int count = (int)(inner * 4.4f);
            for (int i = 0; i < count; i++)
            {
                var (x, z) = Around(i + 0.5f, count, inner);
                // Drawn before the bounds check, so stones that are skipped still use up a number
                // and changing the bounds leaves the other colours alone. Keeping it in a local
                // gives the whole stone one colour.
                var paint = Mix(Stone, StoneLight, random.NextSingle());
                if (MathF.Abs(x) > HalfWidth + 1 || MathF.Abs(z) > 11) continue;
                // Dividing the gap by the radius turns a width into an angle. The joint therefore
                // stays about equally wide from the inner to the outer edge instead of opening
                // like a wedge.
                float half = MathF.PI / count, near = half - Gap / inner, far = half - Gap / (inner + Course);
                kit.Slab(0, 0.08f, 0.035f, Corner(-near, inner + Gap), Corner(-far, inner + Course - Gap),
                    Corner(far, inner + Course - Gap), Corner(near, inner + Gap))
                    .Paint((_, _) => paint).Turn(0, (i + 0.5f) * 360 / count, 0);
            }
        }
        for (int i = 0; i < 8; i++) Ray(kit, i * 45, i % 2 == 0 ? 4 : 5.4f);
        Disc(kit, 0xCCBCA4, PitRadius + 0.16f, 3, 48);
        Disc(kit, 0x405078, PitRadius, 4, 48);
        RailYard.Track(kit, random, FarTrackZ, HalfWidth);

        // Angle 0 points along positive z, the same direction in which Ray lays its track before
        // turning it.
        static (float, float) Corner(float angle, float radius) => (MathF.Sin(angle) * radius, MathF.Cos(angle) * radius);
    }

    static void Ray(ShapeKit kit, float degrees, float length)
    {
        float middle = PitRadius + length / 2;
        Patch(kit, Bed, 1.7f, length).At(0, 0, middle).Turn(0, degrees, 0);
        // Sleepers start 0.4 from the pit: five on a ray of length 4, seven on one of 5.4.
        for (float distance = 0.4f; distance < length; distance += 0.75f)
            Patch(kit, 0x988C90, 1.5f, 0.26f, 2).At(0, 0, PitRadius + distance).Turn(0, degrees, 0);
        foreach (int side in Sides) Patch(kit, Rail, 0.11f, length, 3).At(side * 0.5f, 0, middle).Turn(0, degrees, 0);
    }

    /// <summary>Flush with the floor. The scene turns it.</summary>
    public static void Turntable(ShapeKit kit)
    {
        Begin(kit, 0);
        Disc(kit, 0x4C8C94, TableRadius, 5, 48);
        for (int i = -4; i <= 4; i++)
        {
            // The length of the circle's chord at x, less 0.5 to keep the plank's corners inside
            // the rim: 4.96 at x = 1.24. The three middle planks are left out, as the track bed
            // lies there.
            float x = i * 0.62f, length = 2 * MathF.Sqrt(TableRadius * TableRadius - x * x) - 0.5f;
            if (MathF.Abs(i) > 1) Patch(kit, i % 2 == 0 ? 0x5CA0A4u : 0x54989Eu, 0.56f, length, 6).At(x, 0, 0);
        }
        Patch(kit, Bed, 1.8f, TableRadius * 2 - 0.2f, 6);
        // Bed, sleepers and rails share layer 6, so the small heights of 0.002 and 0.004 set their
        // order.
        for (int i = -3; i <= 3; i++) Patch(kit, 0xB09C94, 1.5f, 0.3f, 6).At(0, 0.002f, i * 0.8f);
        foreach (int side in Sides) Patch(kit, 0xE0E4F0, 0.12f, TableRadius * 2 - 0.2f, 6).At(side * 0.5f, 0.004f, 0);
    }

    /// <summary>The wall at the far end, with the moon in its windows, and what lies along the other sides.</summary>
    public static void Walls(ShapeKit kit)
    {
        const uint Plaster = 0x50608C, Light = 0x8094BC;
        EndWall(kit, 10, 4.8f, Plaster, Light, RailYard.Paint);
        foreach (float x in new[] { 3.2f, 5.5f, 7.8f })
        {
            kit.Box(1.5f, 1.7f, 0.1f, 0.01f, 0x8CB4F0).Fade(0xD8ECFF).Glow(0.6f).At(x, 1.7f, 0).Line(0).Mirror();
            // The disc is turned upright, and its upper half rounds off the window as an arch of
            // the same width.
            kit.Cylinder(0.75f, 0.75f, 0.05f, 0.01f, 16, 0xD8ECFF).Glow(0.6f).Turn(90, 0, 0).At(x, 2.5f, 0).Line(0).Mirror();
            kit.Box(0.1f, 2.4f, 0.1f, 0.01f, Iron).At(x, 1.95f, 0.06f).Line(0).Mirror();
            kit.Box(1.6f, 0.1f, 0.1f, 0.01f, Iron).At(x, 1.9f, 0.06f).Line(0).Mirror();
            kit.Box(1.8f, 0.2f, 0.4f, 0.05f, Light).At(x, 0.75f, 0.1f).Mirror();
        }
        QuietSign(kit);
        for (int i = 0; i < 8; i++)
            kit.Box(0.5f, 1.3f, 0.5f, 0.05f, RailYard.Paint).Fade(RailYard.PaintLight)
                .At(HalfWidth + 0.75f, 0.65f, 1.2f + i * 2.7f).Mirror();
        kit.Box(4, 0.9f, 22, 0.05f, Plaster).Fade(Light).At(HalfWidth + 2.7f, 0.45f, 10.5f).Mirror();
        kit.Box(22, 0.4f, 0.5f, 0.05f, Plaster).Fade(Light).At(0, 0.15f, 20.7f);
    }

    /// <summary>A board above the door that asks for quiet in any language.</summary>
    static void QuietSign(ShapeKit kit)
    {
        Put(kit.Box(3.2f, 1.15f, 0.12f, 0.05f, RailYard.Paint));
        Put(kit.Box(2.95f, 0.9f, 0.14f, 0.02f, Navy).Line(0));
        // Four points, top left, top right, bottom left and bottom right, draw a Z; half is half
        // its size, so the three letters grow from left to right.
        foreach (var (x, half) in new[] { (-0.95f, 0.16f), (-0.1f, 0.23f), (0.9f, 0.32f) })
            Put(kit.Tube(0xFFE9A0, 6, (x - half, half, 0.1f, 0.06f), (x + half, half, 0.1f, 0.06f),
                (x - half, -half, 0.1f, 0.06f), (x + half, -half, 0.1f, 0.06f)).Glow().Line(0));

        static void Put(Solid solid) => solid.Turn(-25, 0, 0).At(0, 3.7f, 0.35f);
    }
}
