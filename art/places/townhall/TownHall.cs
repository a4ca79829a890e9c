/*
 * Builds the floors and end wall of the Town Hall, and the sign with the 7 that other props
 * borrow. The three floors begin with BeginHall, which lays the ground and returns the random
 * source for their tile tints. Markings then go on in thin layers, the later ones higher. Sign and
 * Seven take a delegate that places each of their pieces, so callers can scale, tilt and move the
 * whole as one.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The Town Hall: its floors and its row of windows, of which only number 7 is open.</summary>
static class TownHall
{
    /// <summary>
    /// MayorsGarden, HallProps and TownHallArt paint with these too, so a new tint reaches beyond
    /// the hall.
    /// </summary>
    public const uint Green = 0x3E7A66, GreenLight = 0x66A88C,
        Marble = 0xB4C0D0, MarbleLight = 0xE4E8EC, Oak = 0x9A6440, OakLight = 0xCC9860;
    const uint Gilt = 0xBCC4B4;

    /// <summary>Chequered marble, with the way of the queue painted on it.</summary>
    public static void Lobby(ShapeKit kit)
    {
        var random = BeginHall(kit);
        // The sum of column and row makes the chequers; chance only shifts a tile within its own
        // narrow range of tints.
        Tiles(kit, new(1.2f, 1.2f), 0, 0x7C94A8, (column, row) =>
            (column + row) % 2 == 0 ? Mix(0xA4C0E4, 0xACC8E8, random.NextSingle()) : Mix(0x84A8C8, 0x8CB0CC, random.NextSingle()), 0.015f);
        // The feet below are set by hand on these corners, so a change to the route must be made
        // there as well.
        Line(kit, 0x4C849C, 1.1f, new(0, 11), new(0, 4.2f), new(3, 4.2f),
            new(3, 1.2f), new(-3, 1.2f), new(-3, -1.8f), new(3, -1.8f), new(3, -4.8f),
            new(0, -4.8f), new(0, -10));
        for (int i = 0; i < 5; i++)
        {
            Feet(kit, i * 1.25f - 2.5f, 1.2f, 90);
            Feet(kit, i * 1.25f - 2.5f, -1.8f, -90);
            // Five pairs share the two straight ends of the route: 5, 6.6 and 8.2 on the way in,
            // then -6 and -4.8 on the way out.
            Feet(kit, 0, i < 3 ? 5 + i * 1.6f : i * 1.2f - 9.6f, 0);
        }
        // These and the next pair stand in the middle of the short legs, as (4.2 + 1.2) / 2 = 2.7.
        foreach (float z in new[] { 2.7f, -3.3f }) Feet(kit, 3, z, 0);
        Feet(kit, -3, -0.3f, 0);
    }

    /// <summary>Green lino under forms as large as rugs.</summary>
    public static void Archive(ShapeKit kit)
    {
        var random = BeginHall(kit);
        Tiles(kit, new(2, 0.74f), 1, 0x487090, (_, _) => Mix(0x5890AC, 0x689CB8, random.NextSingle()), 0.018f);
        foreach (var (x, z, turn) in new[] { (-1.6f, -5.2f, 14f), (1.9f, -2.2f, -18), (-1.8f, 1.2f, -9), (1.7f, 5.4f, 22) })
        {
            // The shadow lies lowest and a little aside; the paper and its print follow with
            // rising layer numbers, or they would hide one another.
            Put(Patch(kit, 0x4A7C9C, 3.1f, 4.1f).At(0.1f, 0, 0.1f));
            Put(Patch(kit, 0x9CBCDC, 3, 4, 2));
            Put(Patch(kit, 0x7094B4, 1.6f, 0.3f, 3).At(-0.4f, 0, -1.5f));
            for (int i = 0; i < 4; i++)
            {
                Put(Patch(kit, 0x7094B4, 0.32f, 0.32f, 3).At(-1.05f, 0, i * 0.55f - 0.8f));
                Put(Patch(kit, 0xBCD0DC, 0.2f, 0.2f, 4).At(-1.05f, 0, i * 0.55f - 0.8f));
                Put(Patch(kit, 0x88A6C0, 1.8f, 0.09f, 3).At(0.25f, 0, i * 0.55f - 0.75f));
            }
            Put(Disc(kit, 0x6888C0, 0.55f, 4, 18).At(0.7f, 0, 1.25f));
            Put(Disc(kit, 0x9CBCDC, 0.45f, 5, 18).At(0.7f, 0, 1.25f));
            foreach (int side in Sides) Put(Patch(kit, 0x6888C0, 0.12f, 0.7f, 6).Turn(0, 45 * side, 0).At(0.7f, 0, 1.25f));

            // Pieces are first placed from the middle of their form, then turned and moved with
            // it, so one call keeps a form whole.
            void Put(Solid solid) => solid.Turn(0, turn, 0).At(x, 0, z);
        }
    }

    /// <summary>The great seal of Window 7.</summary>
    public static void Chamber(ShapeKit kit)
    {
        var random = BeginHall(kit);
        Tiles(kit, new(2, 2), 0, 0x7C94A8, (_, _) => Mix(0x90B0D8, 0xA0BCE0, random.NextSingle()), 0.02f);
        for (int row = 1; row < 11; row++)
            for (int column = 1; column < 6; column++)
                Patch(kit, 0x5888A0, 0.42f, 0.42f).Turn(0, 45, 0).At(column * 2 - 6, 0, row * 2 - 11);
        // The tiny lift of 0.001 to either side keeps the crossing ribbons out of one plane, where
        // they would flicker.
        foreach (int side in Sides) Patch(kit, 0x6C98C0, 1.3f, 4, 2).At(0, 0, 3.8f).Turn(0, 17 * side, 0).At(0, side * 0.001f, -1);
        // The discs stand 18 degrees or about 1.1 apart and are 1.24 wide, so they overlap. The
        // larger disc covers their inner halves and leaves a scalloped edge.
        for (int i = 0; i < 20; i++) Disc(kit, Gilt, 0.62f, 3, 12).At(0, 0, 3.5f).Turn(0, i * 18, 0).At(0, 0, -1);
        Disc(kit, 0x4C849C, 3.6f, 4, 48).At(0, 0, -1);
        Disc(kit, Gilt, 2.6f, 5).At(0, 0, -1);
        Disc(kit, 0x6098B0, 2.48f, 6).At(0, 0, -1);
        for (int i = 0; i < 12; i++)
            Joinery.Star(kit, Gilt, 0.3f, 0.01f).Turn(-90, 0, 0).At(0, 0.045f, 3.1f).Turn(0, i * 30, 0).At(0, 0, -1);
        // Scaled while still upright, the 7 gets three times as large but only 0.008 thick, and is
        // then laid flat.
        Seven(kit, 0xC4D4D0, solid => solid.Scale(3, 3, 0.1f).Turn(-90, 0, 0).At(0, 0.055f, -1));
    }

    public static void Windows(ShapeKit kit)
    {
        EndWall(kit, 9.5f, 6.6f, Marble, MarbleLight, Brass);
        kit.Box(8, 1, 0.7f, 0.05f, Green).Fade(GreenLight).At(5.6f, 0.5f, 0).Mirror();
        kit.Box(8, 0.12f, 0.9f, 0.04f, OakLight).At(5.6f, 1.04f, 0).Mirror();
        for (int i = 0; i < 3; i++)
        {
            // Windows at 2.9, 5.1 and 7.3 are mirrored to make six, which leaves the middle for
            // the seventh. Columns at x + 1.1 fall halfway between them.
            float x = 2.9f + i * 2.2f;
            kit.Box(1.7f, 1.6f, 0.16f, 0.05f, Oak).At(x, 1.9f, 0.02f).Mirror();
            for (int slat = 0; slat < 5; slat++)
                kit.Box(1.4f, 0.24f, 0.1f, 0.03f, 0x8CA0B8).At(x, 1.34f + slat * 0.27f, 0.1f).Line(0.3f).Mirror();
            kit.Box(0.8f, 0.34f, 0.06f, 0.03f, Paper).Turn(0, 0, 8).At(x, 1.9f, 0.18f).Line(0.5f).Mirror();
            kit.Cylinder(0.22f, 0.2f, 5, 0.03f, 10, MarbleLight).At(x + 1.1f, 1.1f, 0.15f).Mirror();
        }
        kit.Plate(MarbleLight, 0.5f, (-2.4f, 0), (2.4f, 0), (0, 1.7f)).At(0, 3, 0.05f);
        Sign(kit, solid => solid.Turn(-20, 0, 0).At(0, 3.55f, 0.5f));
        kit.Box(0.6f, 1, 21, 0.05f, Green).Fade(GreenLight).At(6.2f, 0.4f, 10.5f).Mirror();
        kit.Box(0.85f, 0.12f, 21, 0.04f, OakLight).At(6.2f, 0.94f, 10.5f).Mirror();
        kit.Box(13, 0.55f, 0.5f, 0.05f, Green).Fade(GreenLight).At(0, 0.2f, 20.4f);
    }

    /// <summary>A lit 7 in a brass ring.</summary>
    public static void Sign(ShapeKit kit, Action<Solid> put)
    {
        put(kit.Cylinder(0.68f, 0.68f, 0.14f, 0.04f, 20, Brass).Turn(90, 0, 0));
        // Smaller but 0.03 deeper than the brass, so the green shows inside the ring; the 7 sits
        // on its face at 0.17.
        put(kit.Cylinder(0.56f, 0.56f, 0.17f, 0.01f, 20, Green).Turn(90, 0, 0).Line(0));
        // The 7 gets its own size and place first and the caller's put after that; the other way
        // round it would leave the ring.
        Seven(kit, 0xFFF0B8, solid => put(solid.Scale(0.72f, 0.72f, 1).Glow(0.8f).At(0, 0, 0.17f)));
    }

    /// <summary>A metre high, upright around the origin.</summary>
    static void Seven(ShapeKit kit, uint color, Action<Solid> put)
    {
        put(kit.Plate(color, 0.08f, (-0.38f, 0.27f), (0.38f, 0.27f), (0.38f, 0.5f), (-0.38f, 0.5f)).Line(0));
        put(kit.Plate(color, 0.08f, (-0.22f, -0.52f), (0.06f, -0.52f), (0.38f, 0.28f), (0.12f, 0.28f)).Line(0));
    }

    static Random BeginHall(ShapeKit kit)
    {
        var random = Begin(kit, 9);
        kit.Box(60, 0.2f, 70, 0.01f, 0x4E7A66).At(0, -0.3f, 0);
        return random;
    }

    /// <summary>
    /// At turn 0 the soles lie towards -z and the heels towards +z, so the feet walk to -z; 90
    /// points them to -x.
    /// </summary>
    static void Feet(ShapeKit kit, float x, float z, float turn)
    {
        foreach (int side in Sides)
        {
            Disc(kit, Gilt, 0.12f, 2, 8).Scale(1, 1, 1.5f).At(side * 0.17f, 0, -0.1f).Turn(0, turn, 0).At(x, 0, z);
            Disc(kit, Gilt, 0.09f, 2, 6).At(side * 0.15f, 0, 0.22f).Turn(0, turn, 0).At(x, 0, z);
        }
    }
}
