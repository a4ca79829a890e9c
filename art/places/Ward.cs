/*
 * Builds the hospital ward: its patterned floor, its walls and roof, and the furniture. The
 * methods add solids to the ShapeKit they are given and keep nothing between calls. Floor starts
 * with Begin, which also returns the random numbers for the tints, and Walls calls Cross and Roof
 * to finish the end wall. Bed is the one shape here that names parts, and SleeperClips drives its
 * "blanket" part.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The ward of St Snooze's Hospital.</summary>
static class Ward
{
    public const uint Mint = 0x4FC2A4, Plaster = 0xDCE9EC, Chrome = 0xC5D2E0;

    public static void Floor(ShapeKit kit)
    {
        var random = Begin(kit, 4);
        kit.Box(60, 0.2f, 70, 0.01f, 0x4E9E74).At(0, -0.3f, 0);
        // The two kinds of tile never meet in tint: the blend is 0.75 to 1 where column + row is
        // even and 0 to 0.25 where it is odd. A negative odd sum gives -1, which is not 0 either,
        // so the chequer also holds below zero.
        Tiles(kit, new(1.2f, 1.2f), 0, 0x6A93B2, (column, row) =>
            Mix(0x78A2C8, 0x92B8D6, ((column + row) % 2 == 0 ? 0.75f : 0) + random.NextSingle() * 0.25f), 0.02f);
        // This line and the next mirror each other in x, and each is symmetrical about z = -0.3,
        // the centre of the round mark. They swing out to 2.9 to pass its disc of radius 2.2, so
        // lines and mark have to move together.
        Line(kit, 0x68B4B4, 0.2f, new(-0.3f, 11), new(-0.3f, 5.6f), new(-2.9f, 3), new(-2.9f, -3.6f), new(-0.3f, -6.2f), new(-0.3f, -10));
        Line(kit, 0xC4C8A8, 0.2f, new(0.3f, 11), new(0.3f, 5.6f), new(2.9f, 3), new(2.9f, -3.6f), new(0.3f, -6.2f), new(0.3f, -10));
        Disc(kit, 0xAACADC, 2.2f).At(0, 0, -0.3f);
        Disc(kit, 0x62A6B8, 1.98f, 2).At(0, 0, -0.3f);
        Patch(kit, 0xAACADC, 2.5f, 0.85f, 3).At(0, 0, -0.3f);
        Patch(kit, 0xAACADC, 0.85f, 2.5f, 3).At(0, 0, -0.3f);
    }

    public static void Walls(ShapeKit kit)
    {
        EndWall(kit, 9, 4.2f, 0xB9D2DC, Plaster, Paper);
        kit.Box(7.4f, 1.1f, 0.1f, 0.03f, Mint).At(5.3f, 0.55f, 0.02f).Line(0.4f).Mirror();
        // The gap in the row at x = 3 is where the clock hangs.
        foreach (float x in new[] { -7.4f, -5.2f, -3f, 5.2f, 7.4f }) Window(kit, x, 2.4f, 1.3f, 1.5f, Paper);
        Clock(kit, 3f, 2.6f, 0.68f, Blue);
        Cross(kit, 0, 3.6f, 0.5f);
        // Must be the height given to EndWall above, or the roof floats over the wall or cuts into
        // it.
        Roof(kit, 4.2f);
        kit.Box(0.45f, 0.8f, 21, 0.05f, Mint).At(6.2f, 0.3f, 10.5f).Mirror();
        kit.Box(0.6f, 0.14f, 21, 0.05f, Plaster).At(6.2f, 0.75f, 10.5f).Mirror();
        kit.Box(13, 0.5f, 0.45f, 0.05f, Mint).At(0, 0.1f, 20.4f);
        kit.Box(13, 0.14f, 0.6f, 0.05f, Plaster).At(0, 0.4f, 20.4f);
    }

    static void Roof(ShapeKit kit, float height)
    {
        // Each row lies 0.2 higher and 0.7 further back than the one before. The boards are 0.85
        // deep, more than the step, so they overlap like shingles. At height 4.2 the first row is
        // at y = 4.3, z = -0.3 and the last at y = 5.5, z = -4.5.
        for (int row = 0; row < 7; row++)
            kit.Box(19, 0.16f, 0.85f, 0.05f, row % 2 == 0 ? 0x4F79B8u : 0x5A86C4u)
                .Turn(14, 0, 0).At(0, height + 0.1f + row * 0.2f, -0.3f - row * 0.7f).Line(0.5f);
    }

    public static void Cross(ShapeKit kit, float x, float y, float radius)
    {
        // Turned by 80 degrees and not 90, the disc tips slightly upwards. Its front then has its
        // centre 0.22 * cos 80 = 0.04 higher and at z = 0.1 + 0.22 * sin 80 = 0.32, which is why
        // the bars below sit at y + 0.04 and z = 0.36. These offsets follow the disc's thickness,
        // not its radius.
        kit.Cylinder(radius, radius, 0.22f, 0.05f, 20, Paper).Turn(80, 0, 0).At(x, y, 0.1f);
        kit.Box(radius * 1.35f, radius * 0.45f, 0.1f, 0.02f, 0x22B573).Glow(0.4f).At(x, y + 0.04f, 0.36f).Line(0);
        kit.Box(radius * 0.45f, radius * 1.35f, 0.1f, 0.02f, 0x22B573).Glow(0.4f).At(x, y + 0.04f, 0.36f).Line(0);
    }

    /// <summary>Its head is at -z. `taken`: somebody is asleep in it.</summary>
    public static void Bed(ShapeKit kit, uint blanket, bool taken)
    {
        kit.Part("bed");
        kit.Box(1.1f, 0.12f, 2, 0.04f, Steel).At(0, 0.36f, 0);
        kit.Box(1.08f, 0.22f, 1.94f, 0.09f, Paper).At(0, 0.52f, 0);
        kit.Ball(0.4f, 12, Paper).Scale(1.05f, 0.32f, 0.62f).Fade(0xFFFFFF).At(0, 0.7f, -0.66f);
        foreach (var (z, height) in new[] { (-1f, 1.15f), (1f, 0.85f) })
        {
            kit.Tube(Chrome, 8, (-0.54f, 0.1f, z, 0.05f),
                (-0.54f, height - 0.12f, z, 0.05f), (-0.42f, height, z, 0.05f), (0.42f, height, z, 0.05f),
                (0.54f, height - 0.12f, z, 0.05f),
                (0.54f, 0.1f, z, 0.05f));
            // The panel's lower edge comes out at 0.5 for either height, and its top at height -
            // 0.1: the head end, 1.15, spans 0.5 to 1.05 and the foot end 0.5 to 0.75. A height of
            // 0.6 or less would leave no panel.
            kit.Box(0.9f, height - 0.6f, 0.06f, 0.02f, Mint).At(0, height / 2 + 0.2f, z);
            kit.Ball(0.1f, 8, Dark).At(0.54f, 0.1f, z).Mirror();
        }
        if (taken)
        {
            kit.Ball(0.24f, 12, 0xF2BE98).At(0, 0.9f, -0.56f);
            kit.Limb(Blue, 10, (0, 0.98f, -0.66f, 0.21f), (0.1f, 1.08f, -0.82f, 0.13f), (0.34f, 0.95f, -0.86f, 0.04f));
            kit.Ball(0.08f, 8, Paper).At(0.4f, 0.92f, -0.85f);
            kit.Ball(0.07f, 8, 0xF09A86).At(0, 1.1f, -0.44f).Line(0.5f);
        }
        // From here on the solids belong to the part that breathes. The sleeper's head is added
        // before this call, so it stays still while the blanket rises.
        kit.Part("blanket", 0, 0.5f, 0.3f);
        kit.Box(1.16f, 0.26f, 1.26f, 0.1f, blanket).At(0, 0.57f, 0.32f);
        kit.Box(1.18f, 0.28f, 0.24f, 0.09f, Paper).At(0, 0.58f, -0.26f).Line(0.5f);
        // A sleeper gets a hump under the blanket. An empty bed gets two stripes instead, made
        // 0.01 larger than the blanket so that they show on its surface.
        if (taken) kit.Ball(0.46f, 12, blanket).Scale(1, 0.62f, 1.25f).At(0, 0.68f, 0.2f).Line(0.5f);
        else for (int i = 0; i < 2; i++) kit.Box(1.17f, 0.27f, 0.08f, 0.03f, Paper).At(0, 0.57f, 0.52f + i * 0.18f).Line(0);
    }

    public static readonly Dictionary<string, Clip> SleeperClips =
        new() { ["idle"] = new Clip(3.2f, loops: true).Size("blanket", (0, 0, 0, 0), (1.6f, 0.02f, 0.22f, 0)) };

    public static void Cabinet(ShapeKit kit)
    {
        kit.Footprint = 0.45f;
        kit.Box(0.62f, 0.7f, 0.56f, 0.05f, Plaster).At(0, 0.37f, 0);
        kit.Box(0.7f, 0.08f, 0.64f, 0.03f, WoodLight).At(0, 0.75f, 0);
        for (int i = 0; i < 2; i++) kit.Box(0.48f, 0.22f, 0.05f, 0.02f, Mint).At(0, 0.24f + i * 0.28f, 0.28f).Line(0.4f);
        kit.Lathe(Blue, 10, (0, 0), (0.1f, 0), (0.13f, 0.1f), (0.06f, 0.26f), (0, 0.26f)).At(-0.1f, 0.79f, -0.05f).Line(0.6f);
        // The flowers stand at x = -0.22, -0.1 and 0.02, centred on the vase at -0.1, with the
        // middle one 0.08 higher.
        for (int i = 0; i < 3; i++)
            kit.Ball(0.09f, 8, i == 1 ? Paper : Yellow).At(-0.22f + i * 0.12f, 1.14f + i % 2 * 0.08f, -0.05f).Line(0.6f);
        kit.Cylinder(0.07f, 0.08f, 0.13f, 0.01f, 8, Paper).At(0.19f, 0.79f, 0.14f).Line(0.6f);
    }

    public static void Drip(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Cylinder(0.28f, 0.08f, 0.12f, 0.02f, 8, Steel);
        kit.Tube(Chrome, 6, (0, 0.1f, 0, 0.04f), (0, 1.8f, 0, 0.04f), (0.3f, 1.86f, 0, 0.035f));
        kit.Box(0.3f, 0.44f, 0.16f, 0.07f, 0x5CD6E8).Fade(0xE0FBFF).Glow(0.25f).At(0.3f, 1.56f, 0);
        // The hose starts at y = 1.35, just inside the bag, whose lower edge is at 1.56 - 0.22 =
        // 1.34.
        kit.Limb(Glass, 5, (0.3f, 1.35f, 0, 0.025f), (0.34f, 0.9f, 0.1f, 0.025f),
            (0.15f, 0.7f, 0.16f, 0.025f), (0.03f, 0.95f, 0.04f, 0.025f)).Line(0.4f);
    }

    public static void Screen(ShapeKit kit)
    {
        for (int i = -1; i <= 1; i++)
        {
            kit.Box(0.62f, 1.15f, 0.06f, 0.02f, 0x7FD6C0).Fade(0xC8F2E4).Turn(0, i == 0 ? -22 : 22, 0).At(i * 0.6f, 0.85f, 0);
            kit.Box(0.66f, 0.08f, 0.09f, 0.03f, Chrome).Turn(0, i == 0 ? -22 : 22, 0).At(i * 0.6f, 1.45f, 0);
        }
        // The posts stand in the folds. A panel spans 0.6 in x and is turned by 22 degrees, so its
        // ends lie 0.3 * tan 22 = 0.12 before and behind the middle, and the posts alternate
        // between z = 0.12 and -0.12.
        for (int i = 0; i < 4; i++)
            kit.Tube(Chrome, 6, (i * 0.6f - 0.9f, 0, 0.12f - i % 2 * 0.24f, 0.045f),
                (i * 0.6f - 0.9f, 1.52f, 0.12f - i % 2 * 0.24f, 0.045f));
    }

    public static void Trolley(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        foreach (float y in new[] { 0.28f, 0.78f }) kit.Box(1.2f, 0.09f, 0.7f, 0.03f, Chrome).At(0, y, 0);
        foreach (int s in Sides)
        {
            // Sides gives the two values of z and Mirror the two of x, which makes four legs.
            kit.Tube(Steel, 6, (0.55f, 0.1f, 0.3f * s, 0.04f), (0.55f, 0.92f, 0.3f * s, 0.04f)).Mirror();
            kit.Ball(0.1f, 8, Dark).At(0.55f, 0.1f, 0.3f * s).Mirror();
        }
        kit.Box(0.8f, 0.2f, 0.5f, 0.07f, Paper).At(0, 0.43f, 0);
        kit.Ball(0.22f, 12, Blue).Fade(0x7FB2FF).Gloss().At(-0.24f, 1, 0);
        kit.Tube(Blue, 6, (-0.08f, 0.96f, 0, 0.06f), (0.1f, 1.14f, 0, 0.04f));
        kit.Ball(0.06f, 8, Paper).At(-0.24f, 1.24f, 0);
        foreach (int s in Sides) kit.Cylinder(0.08f, 0.1f, 0.13f, 0.01f, 8, Paper).At(0.34f, 0.82f, 0.15f * s).Line(0.6f);
    }

    public static void Slippers(ShapeKit kit)
    {
        kit.Box(0.18f, 0.06f, 0.42f, 0.028f, Paper).Turn(0, 10, 0).At(0.14f, 0.04f, 0).Line(0.5f).Mirror();
        kit.Ball(0.12f, 8, 0x7FB2FF).Scale(0.9f, 0.7f, 1.1f).At(0.16f, 0.08f, 0.1f).Line(0.5f).Mirror();
    }
}
