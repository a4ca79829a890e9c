/*
 * Builds the roof stage: its floor, the town below, the walls, and the props that stand on it.
 * Floor and Town start with Paving's Begin, which marks the kit as ground and returns a seeded
 * random, so their scatter repeats from build to build. Vent and Washing split their solids into
 * named parts, and the clips beside them turn one part while the other stays still.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The roof of St Snooze's, high above the town.</summary>
static class HospitalRoof
{
    public static void Floor(ShapeKit kit)
    {
        var random = Begin(kit, 9);
        Tiles(kit, new(2, 1.5f), 1, 0x62789E, (_, _) => Mix(0x7CA0CC, 0x90B2D8, random.NextSingle()));
        Disc(kit, 0xC8D0B8, 3.7f, 1, 48).At(0, 0, -1);
        Disc(kit, 0x5C90B8, 3.48f, 2, 48).At(0, 0, -1);
        // Two uprights and a crossbar make an H. The bar reaches x = 0.75 and the uprights begin
        // at 0.675, so they overlap; one colour on one layer hides the joint.
        Patch(kit, 0xBCD4DA, 0.55f, 3.3f, 3).At(0.95f, 0, -1).Mirror();
        Patch(kit, 0xBCD4DA, 1.5f, 0.55f, 3).At(0, 0, -1);
        // A dash is pushed out to radius 2.95, swung about the origin, and then moved to the pad's
        // centre at z = -1. Moving it to the centre before the turn would swing the ring about the
        // wrong point. Twenty steps of 18 degrees close the circle.
        for (int i = 0; i < 20; i++) Patch(kit, 0x9DBFCA, 0.5f, 0.14f, 3).At(0, 0, 2.95f).Turn(0, i * 18, 0).At(0, 0, -1);
        for (int i = 0; i < 12; i++) kit.Ball(0.1f, 8, 0xFFE08A).Glow().At(0, 0.02f, 3.9f).Turn(0, i * 30, 0).At(0, 0, -1);
        // Puddle derives its outline from its place: here -2.8 * 7 + 6 * 3 = -1.6, cut to seed -1.
        // Moving a puddle can therefore reshape it.
        Puddle(kit, 0x6C8CB0, 0x86C0DC, 0.8f, -2.8f, 6);
        Puddle(kit, 0x6C8CB0, 0x86C0DC, 0.55f, 3, -6.4f);
    }

    /// <summary>Streets and roofs, far below; none where a building of that half width stands.</summary>
    public static void Town(ShapeKit kit, float halfWidth)
    {
        var random = Begin(kit, 2);
        kit.Box(70, 0.2f, 90, 0.01f, 0x555A9C).At(0, -12, -10);
        for (int row = 0; row < 16; row++)
            for (int column = -5; column <= 5; column++)
            {
                float x = column * 3.1f, z = 12 - row * 3.3f, height = 1.5f + random.NextSingle() * 2.2f;
                // The test looks at a house's centre: with a half width of 6, columns at 0 and 3.1
                // either side go, while those at 6.2 stay. From row 8, z = -14.4, the full width
                // is built. The height is drawn before the skip and two more numbers after it, so
                // another half width also changes the look of later houses.
                if (MathF.Abs(x) < halfWidth && z > -14) continue;
                kit.Box(2.1f, height, 2.2f, 0.03f, 0x7470B4).Fade(0xA594CC).At(x, height / 2 - 12, z);
                kit.Plate(new[] { 0xC4829Cu, 0x7890CCu, 0x8C7CC0u }[random.Next(3)],
                    2.4f, (-1.2f, 0), (1.2f, 0), (0, 0.9f)).At(x, height - 12, z);
                kit.Box(0.4f, 0.5f, 0.05f, 0.01f, 0xFFDF96).Glow().At(x + random.Next(-1, 2) * 0.55f, height - 12.6f, z + 1.12f);
            }
    }

    /// <summary>The parapet, and the little house of the lift.</summary>
    public static void Walls(ShapeKit kit)
    {
        EndWall(kit, 2.9f, 3.6f, 0xB9D2DC, Ward.Plaster, Paper);
        kit.Box(6.3f, 0.3f, 2.4f, 0.08f, 0x4F79B8).At(0, 3.7f, -1.05f);
        kit.Box(1.3f, 1, 0.1f, 0.03f, Ward.Mint).At(2.22f, 0.5f, 0.02f).Line(0.4f).Mirror();
        Ward.Cross(kit, 0, 4.3f, 0.8f);
        kit.Tube(Ward.Chrome, 6, (2.3f, 3.8f, -1, 0.05f), (2.3f, 5.4f, -1, 0.04f));
        for (int i = 0; i < 3; i++) kit.Box(1 - i * 0.25f, 0.06f, 0.06f, 0.02f, Ward.Chrome).At(2.3f, 4.7f + i * 0.25f, -1);
        // The sides run along z; the next pair fills from the lift house's edge at x = 2.9 out to
        // them, and the last pair meets at x = 0 to close the far end.
        Parapet(0.5f, 21, 6.2f, 10);
        Parapet(3.5f, 0.5f, 4.65f, -0.3f);
        Parapet(6.4f, 0.5f, 3.2f, 20.4f);
        kit.Box(12.6f, 9, 0.3f, 0.02f, 0x8F9CC8).Fade(0xB9D2DC).At(0, -4.6f, 20.4f);

        void Parapet(float width, float length, float x, float z)
        {
            kit.Box(width, 0.7f, length, 0.04f, 0xB8735E).Fade(0xD69478).At(x, 0.2f, z).Mirror();
            kit.Box(width + 0.2f, 0.16f, length + 0.2f, 0.05f, 0xCBD2E4).At(x, 0.6f, z).Mirror();
        }
    }

    public static void Vent(ShapeKit kit)
    {
        kit.Footprint = 0.9f;
        kit.Part("box");
        kit.Box(1.3f, 0.8f, 1.3f, 0.08f, 0x93A3BE).Fade(Ward.Plaster).At(0, 0.42f, 0);
        for (int i = 0; i < 3; i++) kit.Box(0.9f, 0.07f, 0.05f, 0.01f, Steel).At(0, 0.25f + i * 0.16f, 0.65f).Line(0);
        kit.Cylinder(0.5f, 0.5f, 0.04f, 0.01f, 16, Dark).At(0, 0.81f, 0).Line(0);
        Hoop(kit, Ward.Mint, 0.52f, 0.06f).At(0, 0.87f, 0).Line(0.5f);
        kit.Part("fan");
        for (int i = 0; i < 2; i++) kit.Box(0.86f, 0.04f, 0.2f, 0.015f, Ward.Chrome).Turn(0, i * 90, 0).At(0, 0.89f, 0).Line(0);
        kit.Ball(0.1f, 8, Yellow).At(0, 0.91f, 0).Line(0.5f);
    }

    public static readonly Dictionary<string, Clip> VentClips = new()
    {
        ["idle"] = new Clip(1.1f, loops: true).Turn("fan", (0, 0, 0, 0, Ease.Linear), (1.099f, 0, 360, 0, Ease.Linear)),
    };

    public static void WaterTank(ShapeKit kit)
    {
        kit.Footprint = 1;
        // Sides gives front and back and Mirror left and right, so two tubes make four legs. Their
        // tops at y = 1 end inside the tank, whose bottom is at 0.95.
        foreach (int s in Sides) kit.Tube(Iron, 6, (0.7f, 0, 0.7f * s, 0.08f), (0.55f, 1, 0.55f * s, 0.08f)).Mirror();
        kit.Cylinder(0.95f, 0.9f, 1.4f, 0.05f, 14, Wood).Facets().Fade(WoodLight).At(0, 0.95f, 0);
        foreach (float y in new[] { 1.2f, 2 }) Hoop(kit, Iron, 0.94f, 0.05f).At(0, y, 0).Line(0);
        kit.Lathe(0x4F79B8, 14, (0, 2.33f), (1.08f, 2.33f), (0.1f, 2.95f), (0, 3.1f)).Fade(0x7FA6E0);
    }

    /// <summary>Sheets on a line along x.</summary>
    public static void Washing(ShapeKit kit)
    {
        kit.Part("line");
        kit.Tube(Iron, 6, (1.4f, 0, 0, 0.06f), (1.4f, 1.75f, 0, 0.05f)).Mirror();
        kit.Tube(Paper, 5, (-1.4f, 1.65f, 0, 0.025f), (1.4f, 1.65f, 0, 0.025f)).Line(0.4f);
        // The part's origin is at the rope's height, so the sheets swing from the line and not
        // from the ground. The pegs belong to this part too and swing along.
        kit.Part("sheets", 0, 1.65f, 0);
        (float X, float Width, float Length, uint Color)[] sheets =
            [(-0.8f, 0.85f, 1.1f, Paper), (0.1f, 0.65f, 0.8f, 0x7FB2FF), (0.88f, 0.7f, 1, 0x9FE8D0)];
        foreach (var (x, width, length, color) in sheets)
        {
            kit.Box(width, length, 0.05f, 0.02f, color).At(x, 1.65f - length / 2, 0);
            foreach (int s in Sides) kit.Box(0.06f, 0.18f, 0.1f, 0.02f, Yellow).At(x + s * width * 0.35f, 1.66f, 0).Line(0.4f);
        }
    }

    public static readonly Dictionary<string, Clip> WashingClips =
        new() { ["idle"] = new Clip(2.6f, loops: true).Turn("sheets", (0, -8, 0, 0), (1.3f, -34, 0, 0)) };
}
