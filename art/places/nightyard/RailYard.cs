/*
 * Lays the grounds of the railway yard and puts up the end wall of its engine shed. Ballast and
 * Forecourt start with Begin, which gives them the random source for their tile colours. Ballast
 * passes the same source on to Track for each z it is given, so the stones differ from track to
 * track, and one more draw anywhere shifts those that come after it. Shed uses no chance. The
 * paint colours here also dress the engine in RailProps.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The Railway Yard: ballast and tracks, the forecourt where the bus never comes, and the engine shed.</summary>
static class RailYard
{
    public const uint Brick = 0x8C5850, BrickLight = 0xBC8068, Paint = 0x2C8C78, PaintLight = 0x58C0A0;
    const uint Marking = 0xF0E498;

    /// <summary>Tracks cross it from side to side at these z.</summary>
    public static void Ballast(ShapeKit kit, uint color, uint light, params float[] tracks)
    {
        var random = Begin(kit, 11);
        kit.Box(60, 0.2f, 70, 0.01f, 0x4F8A80).At(0, -0.3f, 0);
        Tiles(kit, new(1.5f, 1.1f), 0.75f, 0x506488, (_, _) => Mix(color, light, random.NextSingle()), 0.025f);
        foreach (float z in tracks) Track(kit, random, z);
        Puddle(kit, 0x6480A8, 0x6CACD8, 0.7f, 2.6f, 7.4f);
    }

    /// <summary>From side to side, marked as far as one can walk.</summary>
    public static void Track(ShapeKit kit, Random random, float z, float halfWidth = HalfWidth)
    {
        // The bed and the rails are 40 long whatever `halfWidth` is; it sets only the length of
        // the two marking lines.
        Patch(kit, 0x647488, 40, 2.1f).At(0, 0, z);
        foreach (int side in Sides)
        {
            Patch(kit, Marking, halfWidth * 2, 0.12f, 2).At(0, 0, z + side * 1.2f);
            kit.Box(40, 0.09f, 0.13f, 0.02f, 0x8898A8).Fade(0xF0F8FF).At(0, 0.05f, z + side * 0.52f);
        }
        // Sleepers run from x = -9 to 9. The remainder is 0 for negative multiples of three too,
        // so the darker ones keep their rhythm across the middle.
        for (int i = -12; i <= 12; i++) Patch(kit, i % 3 == 0 ? 0xA08C78u : 0xB09C80u, 0.34f, 1.7f, 3).At(i * 0.75f, 0, z);
        // Each stone takes three draws, for size, x and z in that order. They scatter over x from
        // -8 to 8 and 0.95 to either side of the track's middle, which keeps their centres on the
        // bed.
        for (int i = 0; i < 44; i++)
            Disc(kit, i % 2 == 0 ? 0x7890B0u : 0x485C80u, 0.06f + random.NextSingle() * 0.06f, 2, 5)
                .At(random.NextSingle() * 16 - 8, 0, z + random.NextSingle() * 1.9f - 0.95f);
    }

    public static void Forecourt(ShapeKit kit)
    {
        var random = Begin(kit, 12);
        kit.Box(60, 0.2f, 70, 0.01f, 0x4F8A80).At(0, -0.3f, 0);
        Tiles(kit, new(3, 2.75f), 0, 0x647C90, (_, _) => Mix(0x748C9C, 0x7C94A4, random.NextSingle()), 0.012f);
        for (int i = 0; i < 16; i++)
            kit.Box(0.9f, 0.2f, 1.33f, 0.04f, i % 2 == 0 ? 0xA4B8D0u : 0x94A8C4u).At(5.75f, -0.03f, i * 1.38f - 10.3f).Mirror();
        foreach (float x in new[] { 4.85f, 5.08f }) Patch(kit, Marking, 0.1f, 22).At(x, 0, 0).Mirror();
        for (int i = 0; i < 7; i++) Patch(kit, 0xB4C8DC, 0.65f, 2.2f).At(i * 1.3f - 3.9f, 0, 5.2f);
        // These dashes at x = 3.6 and its mirror image, with the rows at z = -6.8 and 2.5 below,
        // frame the bay around the letters.
        for (int i = 0; i < 8; i++) Patch(kit, Marking, 0.16f, 0.75f).At(3.6f, 0, i * 1.15f - 6.2f).Mirror();
        for (int i = 0; i < 6; i++)
            foreach (float z in new[] { -6.8f, 2.5f }) Patch(kit, Marking, 0.75f, 0.16f).At(i * 1.25f - 3.1f, 0, z);

        // B, U and S, as the road painters write them.
        Line(kit, Marking, 0.3f, new(-2.6f, -0.4f), new(-2.6f, -3.6f),
            new(-1.7f, -3.6f), new(-1.35f, -3.1f), new(-1.35f, -2.5f), new(-1.8f, -2),
            new(-2.6f, -2), new(-1.7f, -2), new(-1.25f, -1.5f), new(-1.25f, -0.9f), new(-1.7f, -0.4f), new(-2.6f, -0.4f));
        // The letters have their tops at z = -3.6 and their feet at -0.4, to be read from +z. Each
        // is a single line, so the B before this one runs back to its stem in the middle and ends
        // where it began.
        Line(kit, Marking, 0.3f, new(-0.6f, -3.6f), new(-0.6f, -0.9f),
            new(-0.25f, -0.4f), new(0.3f, -0.4f), new(0.65f, -0.9f), new(0.65f, -3.6f));
        Line(kit, Marking, 0.3f, new(2.6f, -3.2f), new(2.25f, -3.6f),
            new(1.7f, -3.6f), new(1.35f, -3.1f), new(1.45f, -2.4f), new(2.5f, -1.6f),
            new(2.6f, -0.9f), new(2.25f, -0.4f), new(1.7f, -0.4f), new(1.3f, -0.8f));
        Puddle(kit, 0x5C78A0, 0x6CACD8, 0.7f, -2.8f, 8);
    }

    public static void Shed(ShapeKit kit)
    {
        EndWall(kit, 9.5f, 5, Brick, BrickLight, Paint);
        foreach (int side in Sides)
        {
            float x = side * 4;
            // A box up to y = 1.8 and a disc of radius 1.4 around that height make one
            // round-headed opening, 3.2 high. Both end at z = 0.1, and neither has an outline that
            // would show the seam.
            kit.Box(2.8f, 1.8f, 0.2f, 0.02f, Dark).At(x, 0.9f, 0).Line(0);
            kit.Cylinder(1.4f, 1.4f, 0.1f, 0.01f, 18, Dark).Turn(90, 0, 0).At(x, 1.8f, 0).Line(0);
            kit.Cylinder(0.85f, 0.85f, 0.4f, 0.1f, 16, side < 0 ? Paint : Blue).Gloss().Turn(90, 0, 0).At(x, 1.5f, 0);
            kit.Ball(0.62f, 12, Iron).Scale(1, 1, 0.35f).At(x, 1.5f, 0.4f);
            kit.Ball(0.22f, 8, 0xFFE08A).Glow().At(x, 1.55f, 0.58f).Line(0.5f);
            kit.Cylinder(0.2f, 0.32f, 0.6f, 0.04f, 10, Iron).At(x, 2.3f, 0.3f);
            kit.Box(2.1f, 0.36f, 0.4f, 0.05f, Yellow).At(x, 0.4f, 0.2f);
        }
        // Pillars at 2.1, 5.85 and 9.6, and mirrored, stand clear of the openings, which reach
        // from 2.6 to 5.4.
        for (int i = 0; i < 3; i++) kit.Box(0.45f, 5, 0.3f, 0.04f, BrickLight).At(2.1f + i * 3.75f, 2.5f, 0.05f).Mirror();
        Clock(kit, 0, 3.75f, 0.7f, Paint);
        kit.Box(13, 0.4f, 0.4f, 0.05f, Brick).Fade(BrickLight).At(0, 0.15f, 20.4f);
    }
}
