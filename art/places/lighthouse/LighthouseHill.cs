/*
 * Builds three stretches of headland and the tower that closes the view. Path, Circle and Summit
 * first call BeginHeadland, which lays turf, sea and cliffs, and then put their own paving on top.
 * The Random it returns has already been drawn from, so changing its loops also shifts the stones
 * in Path; Circle and Summit ignore it and place by formula.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Lighthouse Hill: turf between two cliffs, with the foot of the tower at its end.</summary>
static class LighthouseHill
{
    public const uint Turf = 0x549C9C, Granite = 0x74809E, GraniteLight = 0xB4BED4, Flag = 0xA4BCC8;

    public static void Path(ShapeKit kit)
    {
        var random = BeginHeadland(kit, 2);
        for (int i = 0; i < 24; i++)
        {
            float z = i * 0.9f - 10, x = MathF.Sin((z + 10) * 0.36f) * 1.7f;
            // The blots overlap, being 0.9 apart with a size of 1.35, so a tiny rise from one to
            // the next keeps them from flickering at equal height.
            Blot(kit, 0x80A8B4, 1.35f, i, 2).At(x, i * 0.0002f, z);
            foreach (int side in Sides)
                Blot(kit, i % 3 == 0 ? 0x98B0C4u : Flag, 0.4f + random.NextSingle() * 0.1f, i + side, 4)
                    .At(x + side * 0.52f, side * 0.001f, z + side * 0.2f);
        }
    }

    public static void Circle(ShapeKit kit)
    {
        BeginHeadland(kit, 3);
        Disc(kit, 0x74B0A0, 3.9f, 2).At(0, 0, 0);
        // The distance grows with the root of i, which spreads the stones evenly over the area
        // instead of crowding the middle. The last lies at 0.3 + 6.71 * 0.47 = 3.45, still on the
        // disc of 3.9.
        for (int i = 0; i < 46; i++)
            Blot(kit, Flag, 0.16f + i * 0.004f, i, 4).At(0, 0, 0.3f + MathF.Sqrt(i) * 0.47f).Turn(0, MathF.Sqrt(i) * 150, 0);
    }

    /// <summary>A paved round with the lamp's rays laid into it.</summary>
    public static void Summit(ShapeKit kit)
    {
        BeginHeadland(kit, 4);
        Disc(kit, 0x5C84A4, 5.1f, 2, 48).At(0, 0, -2);
        Disc(kit, 0x88ACCC, 4.9f, 3, 48).At(0, 0, -2);
        // The plates stand upright when made; -90 lays them flat and i * 30 fans them out.
        for (int i = 0; i < 12; i++)
            kit.Plate(i % 3 == 0 ? 0xCCCCA8u : 0xA8C4DCu, 0.004f, (0, 0), (0.68f, 4.8f), (-0.68f, 4.8f))
                .Turn(-90, i * 30, 0).At(0, 0.032f, -2);
        Disc(kit, 0x5C84A4, 1.9f, 5).At(0, 0, -2);
        Disc(kit, 0xCCCCA8, 1.7f, 6).At(0, 0, -2);
        for (int i = 0; i < 6; i++) Blot(kit, Flag, 0.55f, i, 3).At(Sides[i % 2] * 0.3f, 0, 3.8f + i * 1.1f);
    }

    static Random BeginHeadland(ShapeKit kit, int seed)
    {
        var random = Begin(kit, seed);
        kit.Box(11.4f, 0.2f, 44, 0.01f, Turf).At(0, -0.1f, 0);
        kit.Box(60, 0.1f, 70, 0.01f, 0x2878B0).Glow(0.2f).At(0, -2.4f, 0);
        for (int i = 0; i < 14; i++)
            Blot(kit, i % 2 == 0 ? 0x5CA6A0u : 0x4C9498u, 1 + random.NextSingle(), i, 0)
                .At(random.NextSingle() * 7 - 3.5f, 0.002f + i * 0.0006f, i * 1.5f - 10);
        for (int i = 0; i < 30; i++)
        {
            // Integer division gives two neighbours the same z, one on either side, in 15 rows
            // from -12 to 11.8.
            float x = Sides[i % 2] * (5.4f + random.NextSingle() * 0.3f), z = i / 2 * 1.7f - 12;
            kit.Cylinder(1.3f, 0.95f, 2.4f, 0.05f, 6, Granite).Fade(0xD4DCE4).Facets().Turn(0, i * 37, 0).At(x, -2.44f, z);
            // The cap takes the column's turn, six sides and top radius, so that their corners
            // meet.
            Disc(kit, Turf, 0.95f, 0, 6).Turn(0, i * 37, 0).At(x, 0.001f, z);
            Blot(kit, 0xC8ECF4, 1.7f, i, 0).Glow(0.3f).At(x, -2.3f, z);
        }
        return random;
    }

    public static void Tower(ShapeKit kit)
    {
        EndWall(kit, 1.9f, 3.1f, Paper, White, Navy);
        for (int i = 0; i < 7; i++)
            kit.Cylinder(3.5f - i * 0.1f, 3.4f - i * 0.1f, 0.95f, 0.02f, 20, i % 2 == 0 ? Paper : Blue)
                .Scale(1, 1, 0.6f).At(0, i * 0.95f, -2.9f);
        kit.Box(4.2f, 0.25f, 1.3f, 0.08f, Navy).At(0, 3.2f, -0.3f);
        Clock(kit, 0, 3.9f, 0.5f, Brass);
        // Odd boulders lie 0.4 further out and 0.5 higher, resting between the lower ones.
        for (int i = 0; i < 10; i++)
            kit.Blob(0.5f, 7, Granite, 0.12f, i).Scale(1.15f, 0.7f, 0.8f).Facets()
                .Fade(GraniteLight).At(2.4f + i / 2 * 0.9f + i % 2 * 0.4f, 0.3f + i % 2 * 0.5f, -0.2f)
                .Mirror();
    }
}
