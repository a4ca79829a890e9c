/*
 * Builds the tea garden's ground, house, fence, table, sleeper and tea light out of simple solids.
 * The methods add solids to the ShapeKit they are given, and the calls chained on a solid act in
 * the order written, so a Turn after an At swings the solid around the model's axis. Solids added
 * after kit.Part belong to that part, and the clip tables find parts by the same names, so the two
 * must be renamed together. Cup is shared by the fence, the table and the sleeper.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Where one sits down between two fights: a tablecloth as large as a lawn, and a teapot that is a house.</summary>
static class TeaGarden
{
    const uint Clay = 0x8C4A3C, ClayLight = 0xD08A5C, Tea = 0xB8683C;

    /// <summary>Checked, with lace, and with rings: somebody has put down a large cup, twice.</summary>
    public static void Cloth(ShapeKit kit)
    {
        const uint PaleBlue = 0xA0C0D4, MediumBlue = 0x84ACCC, DeepBlue = 0x6894C0, Lace = 0xB4D0DC;
        // The cloth is 8.4 by 20.4, which is 7 by 17 checks of 1.2, so the pattern ends on whole
        // squares: the last crosswise strip is centred on 9.6 and ends at 9.6 + 0.6 = 10.2. If
        // Check changes, both halves must follow.
        const float Check = 1.2f, HalfWidth = 4.2f, HalfLength = 10.2f;
        Begin(kit, 0);
        kit.Box(60, 0.2f, 70, 0.01f, 0x4C9C7C).At(0, -0.13f, 0);
        for (float z = -HalfLength; z <= HalfLength; z += 0.85f)
            foreach (int side in Sides) Disc(kit, Lace, 0.46f, 0, 12).At(side * HalfWidth, 0, z);
        for (float x = -HalfWidth; x <= HalfWidth; x += 0.84f) Disc(kit, Lace, 0.46f, 0, 12).At(x, 0, HalfLength);
        Patch(kit, PaleBlue, HalfWidth * 2, HalfLength * 2);
        for (int i = -1; i <= 1; i++) Patch(kit, MediumBlue, Check, HalfLength * 2, 2).At(i * Check * 2, 0, 0);
        for (int i = -4; i <= 4; i++)
        {
            Patch(kit, MediumBlue, HalfWidth * 2, Check, 2).At(0, 0, i * Check * 2);
            // The strips of both directions lie on layer 2 and cross at these squares, so the deep
            // blue needs layer 3 to cover the crossing. With k = 1 and i = -4 the square is at x =
            // 2.4, z = -9.6.
            for (int k = -1; k <= 1; k++) Patch(kit, DeepBlue, Check, Check, 3).At(k * Check * 2, 0, i * Check * 2);
        }
        // The centres are about 1.28 apart and the rings have radius 1, so they cross. Different
        // layers, at heights 0.032 and 0.04, keep them from sharing a plane and flickering.
        Ring(0.5f, 1.9f, 4);
        Ring(1.5f, 1.1f, 5);

        void Ring(float x, float z, int layer) =>
            kit.Lathe(0x8A8C88, 32, (1, 0), (1, 0.001f), (0.86f, 0.001f)).At(x, layer * 0.008f, z);
    }

    /// <summary>A house in the shape of a teapot with its cosy on. It looks along z.</summary>
    public static void House(ShapeKit kit)
    {
        // RadiusAt uses this too, so the cosy still narrows to its top if rows are added. The
        // bobble at y = 3.15 does not follow: it sits on the top of seven rows, 0.95 + 6 * 0.3 +
        // 0.31 = 3.06.
        const int Rows = 7;
        kit.Footprint = 1.8f;
        kit.Part("pot");
        kit.Lathe(Clay, 22, (0, 0), (1.25f, 0), (1.6f, 0.22f), (1.8f, 0.62f), (1.72f, 1.02f), (1.5f, 1.2f)).Fade(ClayLight).Gloss();
        Spout(kit.Limb(Clay, 10, (1.4f, 0.55f, 0, 0.5f), (1.95f, 0.95f, 0, 0.4f), (2.05f, 1.6f, 0, 0.3f), (2.35f, 2.05f, 0, 0.32f))
            .Fade(ClayLight).Gloss());
        Spout(kit.Lathe(0x5C2C2C, 10, (0.24f, 0), (0, 0.01f)).Turn(0, 0, -30).At(2.42f, 2.15f, 0).Line(0));
        kit.Limb(
            Clay, 9, (-1, 2.1f, -0.6f, 0.25f), (-1.75f, 2.3f, -1.1f, 0.25f), (-1.95f, 1.25f, -1.1f, 0.24f), (-1.2f, 0.6f, -0.6f, 0.22f))
            .Fade(ClayLight);
        for (int i = 0; i < Rows; i++)
        {
            // A band is 0.31 high at a pitch of 0.3 and ends at radius high - 0.04, just where the
            // next band begins, so no gap opens between them. The two middle points of its profile
            // bulge outwards and make the knitted ridge.
            float low = RadiusAt(i), high = RadiusAt(i + 1), y = 0.95f + i * 0.3f;
            uint wool = i % 4 == 1 ? Paper : i % 4 == 3 ? Joinery.Teal : Yellow;
            kit.Lathe(wool, 22, (low - 0.04f, y), (low + 0.08f, y + 0.08f), (high + 0.1f, y + 0.23f), (high - 0.04f, y + 0.31f));
        }
        kit.Blob(0.46f, 14, 0xC8D8E8, 0.05f, 5).Scale(1, 0.9f, 1).Fade(0xFFFFFF).At(0, 3.15f, 0);
        Front(kit.Cylinder(0.5f, 0.5f, 0.7f, 0.08f, 14, Paper).Turn(90, 0, 0).At(0, 0.95f, 1.4f));
        Front(kit.Box(0.92f, 1, 0.7f, 0.05f, Paper).At(0, 0.5f, 1.75f));
        Front(kit.Box(0.66f, 1.1f, 0.1f, 0.04f, Blue).Fade(0x68B0FF).At(0, 0.6f, 2.1f));
        foreach (int side in Sides)
        {
            // Frame and pane go through the same PlaceWindow, so they stay centred on each other.
            // It swings them 38 degrees to either side, and Front then adds its own -16, which
            // leaves them at 22 and -54.
            Front(PlaceWindow(Joinery.Round(kit, Paper, 0.36f, 0.2f, 14)));
            Front(PlaceWindow(Joinery.Round(kit, Joinery.Lit, 0.27f, 0.24f, 14).Glow(0.7f).Line(0)));

            Solid PlaceWindow(Solid solid) => solid.Turn(-24, 0, 0).At(0, 1.8f, 1.58f).Turn(0, side * 38, 0);
        }
        Joinery.Puffs(kit, 0xE8F0F4, 0.3f, 2.1f, 2.4f, 1.3f);

        static void Spout(Solid solid) => solid.Turn(0, -32, 0);
        static void Front(Solid solid) => solid.Turn(0, -16, 0);
        // Falls slowly at first and then fast, like a dome: row 0 gives 1.6 and row 7 about 0.38.
        // Dividing by slightly more than Rows keeps the top row from shrinking to nothing, and the
        // floor of 0.02 keeps a negative number out of the square root.
        static float RadiusAt(int row) => 1.6f * MathF.Sqrt(MathF.Max(0.02f, 1 - MathF.Pow(row / (Rows + 0.2f), 2.1f)));
    }

    public static readonly Dictionary<string, Clip> HouseClips = new() { ["idle"] = Joinery.Rising(3.4f, 1.6f) };

    /// <summary>White pickets, and a pile of cups on either side of the gate.</summary>
    public static void Fence(ShapeKit kit)
    {
        for (int i = 0; i < 17; i++)
            kit.Plate(Paper, 0.1f, (-0.16f, 0), (0.16f, 0), (0.16f, 1.15f), (0, 1.4f), (-0.16f, 1.15f))
                .At(2.9f + i * 0.44f, 0, -0.2f).Mirror();
        foreach (float y in new[] { 0.35f, 0.95f }) kit.Box(7.6f, 0.14f, 0.1f, 0.02f, 0xC4D4E0).At(6.3f, y, -0.3f).Mirror();
        // A cup of size 1.65 is 0.52 * 1.65 = 0.86 high but the pitch is 0.78, so each foot sinks
        // into the cup below. The top rim comes to 2.42, just under the ends of the iron arch.
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
                Cup(kit, new[] { Blue, Yellow, Joinery.Teal }[i], 1.65f, i * 70 - 40, side * (2.05f + i % 2 * 0.12f), i * 0.78f, -0.3f);
        kit.Limb(Iron, 6, (-2, 2.5f, -0.3f, 0.06f), (-1.1f, 3.3f, -0.3f, 0.06f), (0, 3.6f, -0.3f, 0.06f), (1.1f, 3.3f, -0.3f, 0.06f),
            (2, 2.5f, -0.3f, 0.06f));
        Clock(kit, 0, 3.6f, 0.55f, Blue);
    }

    /// <summary>For two. Both have just left.</summary>
    public static void Table(ShapeKit kit)
    {
        kit.Footprint = 0.9f;
        kit.Cylinder(0.3f, 0.1f, 0.6f, 0.04f, 10, Iron);
        kit.Lathe(0xC8DCE8, 18, (0.9f, 0.42f), (0.84f, 0.74f), (0.78f, 0.78f), (0, 0.78f)).Fade(0xFFFFFF);
        kit.Lathe(Yellow, 18, (0.93f, 0.38f), (0.95f, 0.42f), (0.92f, 0.5f), (0.88f, 0.5f)).Line(0.4f);
        Cup(kit, Blue, 0.42f, 30, -0.45f, 0.8f, 0.3f);
        kit.Cylinder(0.1f, 0.05f, 0.2f, 0.02f, 8, Paper).At(0.1f, 0.78f, -0.25f);
        kit.Cylinder(0.4f, 0.4f, 0.05f, 0.02f, 14, 0x9CD0F0).At(0.1f, 0.98f, -0.25f);
        for (int i = 0; i < 5; i++)
        {
            var (x, z) = Around(i, 5, 0.24f);
            kit.Ball(0.13f, 8, i % 2 == 0 ? 0xFFB8A0u : 0xFFE45C).Scale(1, 0.9f, 1).At(x + 0.1f, 1.1f, z - 0.25f).Line(0.5f);
        }
        kit.Cylinder(0.2f, 0.22f, 0.03f, 0.01f, 12, Yellow).At(0.42f, 0.78f, 0.36f).Line(0.5f);
        kit.Box(0.2f, 0.12f, 0.16f, 0.03f, Wood).Turn(0, 25, 0).At(0.42f, 0.86f, 0.36f).Line(0.5f);
        foreach (var (x, z) in new[] { (-1.1f, 0.5f), (1.15f, 0.6f) })
        {
            kit.Cylinder(0.3f, 0.3f, 0.36f, 0.04f, 10, Wood).At(x, 0, z);
            kit.Cylinder(0.34f, 0.32f, 0.14f, 0.06f, 12, x < 0 ? Yellow : Blue).At(x, 0.34f, z);
        }
    }

    /// <summary>A Grumble asleep in a teacup.</summary>
    public static void Sleeper(ShapeKit kit)
    {
        kit.Footprint = 1.3f;
        kit.Part("cup");
        kit.Lathe(Blue, 24, (0, 0), (0.7f, 0.02f), (1.26f, 0.16f), (1.28f, 0.22f), (1.16f, 0.2f)).Fade(0x68B0FF);
        kit.Lathe(0xC8DCF0, 24, (1.17f, 0.21f), (0.6f, 0.1f)).Line(0);
        // At size 2 the tea stands at 0.1 + 0.42 * 2 = 0.94 and the rim at 1.14. The body below
        // reaches down to about 0.57, so it looks sunk in the tea; moving the cup means moving the
        // body with it.
        Cup(kit, Blue, 2, 0, 0, 0.1f, 0);
        kit.Tube(Dark, 5, (0.7f, 1.16f, 0.78f, 0.03f), (0.86f, 0.75f, 0.98f, 0.03f)).Line(0);
        kit.Box(0.4f, 0.46f, 0.06f, 0.02f, Yellow).Turn(-28, 30, 0).At(0.88f, 0.55f, 1.04f);
        kit.Part("sleeper", 0, 0.8f, -0.1f);
        kit.Ball(0.66f, 18, Red, 10).Scale(1.08f, 0.95f, 1).Fade(RedLight, 2).Gloss(0.8f).At(0, 1.2f, -0.15f);
        kit.Tube(Dark, 5, (0.12f, 1.58f, 0.36f, 0.035f), (0.26f, 1.5f, 0.4f, 0.045f), (0.4f, 1.56f, 0.32f, 0.035f)).Line(0).Mirror();
        kit.Tube(Dark, 5, (-0.2f, 1.3f, 0.48f, 0.03f), (0, 1.23f, 0.52f, 0.04f), (0.2f, 1.3f, 0.48f, 0.03f)).Line(0);
        kit.Tube(Bone, 8, (0.42f, 1.52f, -0.2f, 0.18f), (0.74f, 1.78f, -0.2f, 0.14f), (0.82f, 2.1f, -0.06f, 0.08f), (0.74f, 2.3f, 0.08f, 0))
            .Mirror();
        kit.Limb(Red, 8, (0.3f, 1.05f, 0.3f, 0.15f), (0.34f, 1.25f, 0.7f, 0.14f), (0.34f, 1.22f, 0.98f, 0.13f)).Mirror();
        kit.Box(0.36f, 0.46f, 0.2f, 0.07f, Maroon).Turn(-14, 0, 0).At(0.36f, 1.34f, 1.08f).Mirror();
        kit.Part("cap", 0, 1.75f, -0.25f, on: "sleeper");
        Hoop(kit, Paper, 0.36f, 0.1f, 12).Turn(-10, 0, 0).At(0, 1.78f, -0.25f);
        kit.Tube(Blue, 9, (0, 1.8f, -0.25f, 0.35f), (0.08f, 2.1f, -0.3f, 0.27f), (0.4f, 2.2f, -0.2f, 0.17f), (0.72f, 1.95f, 0, 0.08f));
        kit.Ball(0.17f, 8, Yellow).At(0.78f, 1.85f, 0.04f);
    }

    public static readonly Dictionary<string, Clip> SleeperClips = new()
    {
        ["idle"] = new Clip(3.4f, loops: true).Size("sleeper", (0, 0, 0, 0), (1.5f, 0.03f, 0.07f, 0.03f)).Swing("cap", 0, 0, 5),
    };

    /// <summary>As large as the cups.</summary>
    public static void TeaLight(ShapeKit kit)
    {
        kit.Part("cup");
        kit.Lathe(0x8C9CB8, 14, (0, 0), (0.34f, 0), (0.36f, 0.3f), (0.4f, 0.32f), (0.33f, 0.32f), (0.32f, 0.2f)).Fade(0xE4ECF4);
        kit.Lathe(0xFFE8B0, 14, (0.33f, 0.22f), (0, 0.24f)).Glow(0.6f).Line(0);
        kit.Part("flame", 0, 0.24f, 0);
        kit.Lathe(Orange, 8, (0, 0.24f), (0.15f, 0.38f), (0.13f, 0.58f), (0, 1)).Fade(Eye).Glow().Line(0.4f);
    }

    /// <summary>
    /// Where the flame gets lower by 0.2 or 0.1 it also gets wider by 0.1, so it seems to flicker
    /// and not merely to shrink.
    /// </summary>
    public static readonly Dictionary<string, Clip> TeaLightClips = new()
    {
        ["idle"] = new Clip(0.7f, loops: true)
            .Size("flame", (0, 0, 0, 0), (0.2f, 0.1f, -0.2f, 0.1f), (0.35f, 0, 0.1f, 0), (0.5f, 0.1f, -0.1f, 0.1f)),
    };

    /// <summary>With tea in it.</summary>
    static void Cup(ShapeKit kit, uint color, float size, float turn, float x, float y, float z)
    {
        Put(kit.Lathe(color, 16, (0, 0), (0.22f, 0), (0.3f, 0.05f), (0.47f, 0.27f), (0.52f, 0.52f), (0.46f, 0.52f), (0.42f, 0.38f))
            .Fade(White, 6));
        // The edge of the tea, radius 0.45 at y = 0.41, ends within the thickness of the wall, so
        // no gap shows around it.
        Put(kit.Lathe(Tea, 14, (0.45f, 0.41f), (0, 0.42f)).Line(0));
        Put(Hoop(kit, color, 0.15f, 0.05f, 8).Turn(90, 0, 0).At(0.56f, 0.3f, 0));

        // The order matters. Scale works from the cup's foot, Turn then only swings the handle
        // round, and At comes last; if At came first, the position would be multiplied by size as
        // well.
        void Put(Solid solid) => solid.Scale(size, size, size).Turn(0, turn, 0).At(x, y, z);
    }
}
