/*
 * Builds the floors, walls and switchboards of a telephone exchange. The floor methods start with
 * Begin, whose seeded Random tints the tiles; Floor then hands the same one to Cables. Floor
 * patterns lie flat at y = 0 and are told apart by a layer number that rises from the lowest piece
 * to the topmost. Switchboard names its lamp parts, and SwitchboardClips moves them by those
 * names.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The Telephone Exchange: its floors and walls.</summary>
static class Exchange
{
    public const uint Walnut = 0x7A4E42, WalnutLight = 0xAE7656, Baize = 0x3F8078;

    public static void Floor(ShapeKit kit)
    {
        var random = Begin(kit, 3);
        kit.Box(60, 0.2f, 70, 0.01f, 0x4A6A6A).At(0, -0.3f, 0);
        Tiles(kit, new(0.6f, 2.2f), 0, 0x5C6F8C, (_, _) => Mix(0x788EB0, 0x8CA2C0, random.NextSingle()), 0.018f);
        Patch(kit, 0xB5B896, 4.9f, 19).At(0, 0, 0.2f);
        Patch(kit, 0x5486A8, 4.66f, 18.76f, 2).At(0, 0, 0.2f);
        // Three diamonds, each smaller and one layer higher, repeat every 2.3. The small pairs sit
        // halfway between, 1.15 further on.
        for (int i = 0; i < 8; i++)
        {
            Patch(kit, 0x6498B6, 1.5f, 1.5f, 3).Turn(0, 45, 0).At(0, 0, i * 2.3f - 7.85f);
            Patch(kit, 0x5486A8, 1.1f, 1.1f, 4).Turn(0, 45, 0).At(0, 0, i * 2.3f - 7.85f);
            Patch(kit, 0x90B4C0, 0.3f, 0.3f, 5).Turn(0, 45, 0).At(0, 0, i * 2.3f - 7.85f);
            Patch(kit, 0x6498B6, 0.4f, 0.4f, 3).Turn(0, 45, 0).At(1.7f, 0, i * 2.3f - 6.7f).Mirror();
        }
        // Comes after the tiles and shares their Random, so a change in how many numbers the tiles
        // draw also bends the cables differently.
        Cables(kit, random);
    }

    /// <summary>Marble, with a telephone's dial laid into it.</summary>
    public static void HallFloor(ShapeKit kit)
    {
        var random = Begin(kit, 5);
        kit.Box(60, 0.2f, 70, 0.01f, 0x4A6A6A).At(0, -0.3f, 0);
        // Even squares get 0.8 to 1 of the lighter tint and odd ones 0 to 0.2, so the chequers
        // stay clear despite the chance in them. An even sum leaves 0 for negative columns and
        // rows as well.
        Tiles(kit, new(1.5f, 1.5f), 0, 0x5C6F8C, (column, row) =>
            Mix(0x7490B4, 0x94AECA, ((column + row) % 2 == 0 ? 0.8f : 0) + random.NextSingle() * 0.2f), 0.02f);
        Disc(kit, 0xBCBCA0, 4.1f, 1, 48).At(0, 0, -1);
        Disc(kit, 0x52829C, 3.9f, 2, 48).At(0, 0, -1);
        // Ten holes take ten of twelve places around the dial. The two left free make the gap
        // where the finger stop is laid.
        for (int i = 0; i < 10; i++)
        {
            var (x, z) = Around(i + 2.5f, 12, 2.9f);
            Disc(kit, 0xBCBCA0, 0.66f, 3, 22).At(x, 0, z - 1);
            Disc(kit, 0xA9C0C8, 0.56f, 4, 22).At(x, 0, z - 1);
            // Holes carry one to five pips, then one to five again. With i = 3 there are four,
            // turned 90 degrees apart at 0.26 from the hole's middle; a single pip sits in the
            // middle itself. The turn must come before the move to the hole, or the pips would
            // circle the dial.
            for (int pip = 0; pip <= i % 5; pip++)
                Disc(kit, 0x52829C, 0.09f, 5, 8).At(0, 0, i % 5 == 0 ? 0 : 0.26f).Turn(0, pip * 360f / (i % 5 + 1), 0).At(x, 0, z - 1);
        }
        Patch(kit, 0xBCBCA0, 0.3f, 1.5f, 3).At(0, 0, 3.1f).Turn(0, 32, 0).At(0, 0, -1);
        Disc(kit, 0xBCBCA0, 1.75f, 3).At(0, 0, -1);
        Disc(kit, 0x8AA6B8, 1.6f, 4).At(0, 0, -1);
        // A round receiver pressed flat to a twentieth of its height. It is raised only
        // afterwards, so the lift isn't scaled too.
        kit.Limb(0xBCD0D4, 8, (-0.85f, 0, 0.2f, 0.24f), (-0.5f, 0, -0.25f, 0.2f),
            (0.5f, 0, -0.25f, 0.2f), (0.85f, 0, 0.2f, 0.24f)).Scale(1, 0.05f, 1)
            .At(0, 0.036f, -1);
        Disc(kit, 0xBCD0D4, 0.38f, 6, 16).At(0.85f, 0, -0.75f).Mirror();
    }

    static void Cables(ShapeKit kit, Random random)
    {
        for (int i = 0; i < 10; i++)
        {
            // The bend is 0.5 to 1.5, so the innermost point is at 2.7 or more from the middle,
            // and the carpet ends at 2.45.
            float side = Sides[i % 2], z = i * 1.9f - 9, bend = 0.5f + random.NextSingle();
            kit.Limb(i % 3 == 0 ? 0x9CA8A8u : 0x4A5C84u, 6, (side * 6, 0.03f, z, 0.05f), (side * 4.4f, 0.03f, z + bend, 0.05f),
                (side * (2.4f + bend * 0.6f), 0.03f, z + 0.9f, 0.05f),
                (side * 3.6f, 0.03f, z + 2, 0.05f), (side * 6, 0.03f, z + 2.4f + bend, 0.05f));
        }
    }

    public static void Walls(ShapeKit kit)
    {
        kit.Part("walls");
        EndWall(kit, 9.5f, 6.6f, 0x3F7876, 0x66A098, Brass);
        // Starts at x = 1.6, just outside the door frame, which ends at 1.55.
        kit.Box(8, 1, 0.12f, 0.03f, Walnut).Fade(WalnutLight).At(5.6f, 0.5f, 0.02f).Mirror();
        Clock(kit, 0, 3.85f, 0.75f, Brass);
        for (int i = 0; i < 3; i++)
            kit.Limb(i == 1 ? Yellow : Navy, 6, (0.9f, 4.7f + i * 0.2f, 0.15f, 0.06f),
                (3, 4f + i * 0.3f, 0.2f, 0.06f), (5.5f, 4.8f + i * 0.1f, 0.15f, 0.06f),
                (9, 4.1f + i * 0.3f, 0.15f, 0.06f)).Line(0.5f).Mirror();
        kit.Box(0.5f, 1, 21, 0.05f, Walnut).Fade(WalnutLight).At(6.25f, 0.4f, 10.5f).Mirror();
        kit.Box(0.66f, 0.12f, 21, 0.04f, Baize).At(6.25f, 0.94f, 10.5f).Mirror();
        kit.Box(13, 0.55f, 0.5f, 0.05f, Walnut).Fade(WalnutLight).At(0, 0.2f, 20.4f);
    }

    /// <summary>Two metres of sockets, with lamps that blink all the time.</summary>
    public static void Switchboard(ShapeKit kit)
    {
        kit.Part("board");
        kit.Box(1.9f, 2.3f, 0.45f, 0.07f, Walnut).Fade(WalnutLight).At(0, 1.15f, -0.2f);
        kit.Box(1.62f, 1.15f, 0.1f, 0.02f, Dark).At(0, 1.56f, 0.02f).Line(0);
        kit.Box(1.9f, 0.14f, 0.6f, 0.04f, WalnutLight).At(0, 0.84f, 0.28f);
        kit.Box(1.6f, 0.05f, 0.4f, 0.02f, Baize).At(0, 0.91f, 0.3f).Line(0);
        for (int i = 0; i < 3; i++)
        {
            float x = i * 0.52f - 0.52f;
            kit.Limb(new[] { Yellow, Blue, Paper }[i], 5, (x, 0.92f, 0.36f, 0.035f), (x + 0.12f, 1.1f, 0.42f, 0.035f),
                (x + 0.13f, 1.45f + i % 2 * 0.28f, 0.08f, 0.035f)).Line(0.4f);
        }
        for (int group = 0; group < 2; group++)
        {
            kit.Part($"lamps{group}", 0, 1.5f, 0);
            // Lamps fill six columns of three. Lamp 5 goes to column 1, row 2, with colour 35 / 3
            // % 3 = 2. Since a column holds an odd number, even and odd lamps form a chequerboard,
            // and the two groups are always neighbours.
            for (int i = group; i < 18; i += 2)
                kit.Ball(0.075f, 6, new uint[] { 0xFFD65A, 0x7DF3FF, 0xFFF0C8 }[i * 7 / 3 % 3]).Glow()
                    .At(i / 3 * 0.27f - 0.675f, 1.25f + i % 3 * 0.32f, 0.08f).Line(0);
        }
    }

    /// <summary>
    /// A lamp goes out by sliding 0.12 back into the panel: its front drops to 0.035, behind the
    /// panel's face at 0.07. The groups hide at different times, 1.25 to 1.7 and 0.25 to 0.7, so
    /// one of them is always lit.
    /// </summary>
    public static readonly Dictionary<string, Clip> SwitchboardClips = new()
    {
        ["idle"] = new Clip(1.8f, loops: true)
            .Move("lamps0", (0, 0, 0, 0), (1.2f, 0, 0, 0), (1.25f, 0, 0, -0.12f), (1.7f, 0, 0, -0.12f))
            .Move("lamps1", (0.2f, 0, 0, 0), (0.25f, 0, 0, -0.12f), (0.7f, 0, 0, -0.12f), (0.75f, 0, 0, 0)),
    };
}
