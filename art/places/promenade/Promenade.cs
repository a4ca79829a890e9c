/*
 * Builds three stretches of seaside floor, the chip shop at their end and a railing. The floors
 * begin with BeginShore, which lays sand, sea and foam and returns the Random they go on drawing
 * from, so its own draws come first and shift theirs. Fish is shared by the boards and the mosaic,
 * and BeachProps.Chips supplies the two bags on the shop. The colours here are also used by the
 * beach props and by the map address.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Chip Promenade: beach huts on the left, the sea on the right, and the chip shop at the end.</summary>
static class Promenade
{
    public const uint Chip = 0xF5B838, ChipLight = 0xFFE48A, Sand = 0xB0BCC0, Sea = 0x2FB0D0, Mint = 0x2FB8A0;

    public static void Boards(ShapeKit kit)
    {
        var random = BeginShore(kit, 4);
        kit.Box(7.6f, 0.1f, 24, 0.01f, 0x4F7C9C).At(0, -0.045f, 0);
        for (int i = 0; i < 40; i++)
        {
            // Drawn once per board and then captured, so that the whole board has one colour; a
            // draw inside the Paint callback would happen at every call. Two boards in eight take
            // the deeper blue.
            var paint = Mix(i % 8 < 2 ? 0x6CA8C8u : 0x98BCD8u, i % 8 < 2 ? 0x74B4D0u : 0xA8C8DCu, random.NextSingle());
            Patch(kit, 0, 7.7f + random.NextSingle() * 0.3f, 0.54f, 2).Paint((_, _) => paint).At(0, 0, i * 0.6f - 11.7f);
            Patch(kit, 0x5C84A4, 0.07f, 0.07f, 3).At(3.5f, 0, i * 0.6f - 11.7f).Mirror();
        }
        Fish(kit, 0xD0DCDC, 0x5C98C0, 0.85f, -1.6f);
    }

    public static void Sands(ShapeKit kit)
    {
        var random = BeginShore(kit, 5);
        // The lift of 0.0004 a step keeps overlapping blots out of the same plane, where they
        // would flicker.
        for (int i = 0; i < 10; i++)
            Blot(kit, i % 2 == 0 ? 0xA6B6BCu : 0xB8C2C4u, 1 + random.NextSingle(), i)
                .At(random.NextSingle() * 8 - 4, i * 0.0004f, i * 2 - 9);
        // Footprints: the side changes with each step, 0.17 off a path that winds as a sine, and
        // the discs are stretched along z.
        for (int i = 0; i < 22; i++)
            Disc(kit, 0x98ACB4, 0.09f, 2, 8).Scale(1, 1, 1.8f).At(MathF.Sin(i * 0.3f) * 1.6f + Sides[i % 2] * 0.17f, 0, 8 - i * 0.75f);
        foreach (var (color, x, z, turn) in new[]
        {
            (0x5C9CE0u, -2.9f, 5.4f, 14), (0x4CB8A8u, 2.4f, 0.6f, -18), (0x5C9CE0u, -1.4f, -5.6f, -30)
        })
        {
            Patch(kit, color, 1.2f, 2.1f, 2).Turn(0, turn, 0).At(x, 0, z);
            // The stripe is first moved along the unturned towel, then turned and carried off with
            // it. Its layer 3 lies over the towel's 2.
            for (int i = -1; i <= 1; i++) Patch(kit, 0xD8E4E8, 1.2f, 0.2f, 3).At(0, 0, i * 0.65f).Turn(0, turn, 0).At(x, 0, z);
        }
        Puddle(kit, 0x9CB8C0, 0x5CBCDC, 1.1f, 2.2f, -6.2f);
    }

    /// <summary>Tiles, with a fish on a plate laid into them.</summary>
    public static void Mosaic(ShapeKit kit)
    {
        // The level drops the sand 0.12 below the ground, so that it doesn't lie in the plane of
        // the tiles.
        var random = BeginShore(kit, 6, level: -0.12f);
        Tiles(kit, new(1, 1), 0, 0x6F94B0,
            (column, row) => Mix(0x80B0CC, 0xB0CCDC, (column + row) % 2 * 0.7f + random.NextSingle() * 0.3f), 0.02f);
        Disc(kit, 0xC8D8E0, 4, 1, 48).At(0, 0, -1);
        Disc(kit, 0x5C98C0, 3.75f, 2, 48).At(0, 0, -1);
        Disc(kit, 0x74ACCC, 3.1f, 3, 48).At(0, 0, -1);
        // Twenty dots at 18 degrees close the circle. The radius 3.42 puts them on the band left
        // between the discs of 3.1 and 3.75.
        for (int i = 0; i < 20; i++) Disc(kit, 0xC8D8E0, 0.13f, 3, 8).At(0, 0, 3.42f).Turn(0, i * 18, 0).At(0, 0, -1);
        Fish(kit, 0xD4CCA4, 0x5C98C0, 1, -1);
    }

    /// <summary>
    /// The top of the sand lies exactly at level, since the box is 0.2 high and centred 0.1 below
    /// it.
    /// </summary>
    static Random BeginShore(ShapeKit kit, int seed, float level = 0)
    {
        var random = Begin(kit, seed);
        kit.Box(30, 0.2f, 60, 0.01f, Sand).At(-8.9f, level - 0.1f, 0);
        // The sea starts at x 5 and the sand ends at 6.1, higher up, so the two overlap without a
        // gap. The foam at 5.8 is half hidden by that edge and shows as a fringe.
        kit.Box(30, 0.1f, 60, 0.01f, Sea).Glow(0.2f).At(20, -0.3f, 0);
        for (int i = 0; i < 16; i++)
        {
            Blot(kit, 0xD8F8F8, 1.1f, i, 0).Glow(0.3f).At(5.8f, -0.2f, i * 1.6f - 12);
            kit.Box(0.7f, 0.02f, 0.08f, 0.005f, 0xD8F8F0).Glow(0.35f)
                .At(7.2f + random.NextSingle() * 2, -0.24f, i * 1.6f - 12).Sway(-5, -4);
        }
        return random;
    }

    /// <summary>
    /// Drawn around the origin with the head towards -x, then scaled and moved by Put.
    /// </summary>
    static void Fish(ShapeKit kit, uint color, uint marks, float size, float z)
    {
        Put(Disc(kit, color, 1.1f, 4).Scale(1.65f, 1, 1).At(-0.6f, 0, 0));
        Put(kit.Plate(color, 0.004f, (0.8f, 0), (2.4f, -1), (2.1f, 0), (2.4f, 1)).Turn(-90, 0, 0).At(0, 0.03f, 0));
        Put(kit.Plate(color, 0.004f, (-1.1f, 0.8f), (0.5f, 0.6f), (0.3f, 1.6f)).Turn(-90, 0, 0).At(0, 0.03f, 0));
        Put(Disc(kit, marks, 0.17f, 5, 12).At(-1.7f, 0, -0.25f));
        for (int i = 0; i < 3; i++) Put(Patch(kit, marks, 0.1f, 1.3f - i * 0.3f, 5).At(i * 0.55f - 0.8f, 0, 0));

        // The height is left unscaled, so that eye, stripes and body keep their distances at any
        // size.
        void Put(Solid solid) => solid.Scale(size, 1, size).At(0, 0, z);
    }

    public static void ChipShop(ShapeKit kit)
    {
        EndWall(kit, 6.4f, 4.4f, 0x58B4C8, 0x9CE0E4, Paper);
        kit.Box(4.9f, 0.8f, 0.14f, 0.03f, Navy).At(3.95f, 0.4f, 0.02f).Mirror();
        foreach (int side in Sides) Window(kit, side * 3.9f, 1.6f, 3, 1, Paper, 0xFFD98A);
        for (int i = 0; i < 8; i++)
            kit.Box(0.55f, 0.12f, 1.1f, 0.05f, i % 2 == 0 ? Blue : Paper).Turn(28, 0, 0).At(2 + i * 0.55f, 2.6f, 0.45f).Line(0.5f).Mirror();
        kit.Box(13.2f, 0.3f, 1.2f, 0.08f, Navy).At(0, 4.5f, -0.35f);
        Clock(kit, 0, 3.6f, 0.55f, Chip);
        // Scaled and tilted before being moved, so the bags lean outwards, away from each other,
        // about their own feet.
        foreach (int side in Sides)
            BeachProps.Chips(kit, solid => solid.Scale(0.8f, 0.8f, 0.8f).Turn(0, 0, side * -16).At(side * 1.4f, 2.95f, 0.4f));
    }

    /// <summary>Along z, for the length of a stage.</summary>
    public static void Railing(ShapeKit kit)
    {
        foreach (float y in new[] { 0.45f, 0.88f }) kit.Tube(Mint, 6, (0, y, -10, 0.06f), (0, y, 11, 0.06f)).Line(0.6f);
        // The profile is given as radius and height. It starts 0.2 below the ground and ends at
        // radius 0, which closes the top.
        for (int i = 0; i < 12; i++)
            kit.Lathe(Paper, 8, (0.15f, -0.2f), (0.09f, 0.2f), (0.09f, 0.9f), (0.15f, 1), (0, 1.14f)).At(0, 0, i * 1.85f - 9.6f).Line(0.7f);
    }
}
