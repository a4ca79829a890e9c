/*
 * Lays the floors of three halls and builds the end wall they can share. Each floor starts with
 * BeginHall, which gives the ground under it and the random numbers for its tiles, and then paints
 * flat patches and discs over the tiles. The layer number passed to Patch and Disc decides what
 * lies on top, so a new mark needs a higher one than whatever it covers. Spoon takes layers 4 and
 * 5 and expects the picture beneath to end at 3.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Bitterpill Bottling: the filling line, the cellar and the doctor's laboratory.</summary>
static class Bottling
{
    public const uint Copper = 0xB8703C, CopperLight = 0xF0B070,
        Green = 0x17805C, GreenLight = 0x58CC8C, Brown = 0x8A5424, Tonic = 0x9CF060;

    /// <summary>Steel plates, with a bottle painted down the middle.</summary>
    public static void Line(ShapeKit kit)
    {
        var random = BeginHall(kit, 2);
        Tiles(kit, new(2, 2), 0, 0x547880, (_, _) => Mix(0x78A4C0, 0x8CB4CC, random.NextSingle()), 0.03f);
        // With the mirrored copies the rivets form pairs 0.25 to either side of x = -4, -2, 0, 2
        // and 4, in 11 rows 2 apart.
        for (int i = 0; i < 66; i++) Disc(kit, 0x648890, 0.07f, 1, 6).At(i % 6 * 2 - 5.75f, 0, i / 6 * 2 - 10.75f).Mirror();
        Patch(kit, 0x4C6880, 0.5f, 21, 2).At(5.3f, 0, 0).Mirror();
        // Warp slants the bar by 0.7 of its x, which is ±0.175 at its ends. It has to come before
        // At, or the 5.3 would count as well and push the bar 3.7 along z.
        for (int i = 0; i < 26; i++)
            Patch(kit, 0xD0C478, 0.5f, 0.36f, 3).Warp(p => p with { Z = p.Z + p.X * 0.7f }).At(5.3f, 0, i * 0.8f - 10).Mirror();
        Patch(kit, 0x4C9488, 2.8f, 4, 2).At(0, 0, 0.4f);
        // The shoulder: its middle lies on the body's upper edge, z = -1.6, and its radius is half
        // the body's width, so the outlines meet.
        Disc(kit, 0x4C9488, 1.4f, 2).At(0, 0, -1.6f);
        Patch(kit, 0x4C9488, 0.95f, 2.4f, 2).At(0, 0, -3.8f);
        Patch(kit, 0xCCBC8C, 1.2f, 0.5f, 3).At(0, 0, -5.1f);
        Patch(kit, 0xBCD0CC, 2.2f, 2.1f, 3).At(0, 0, 0.4f);
        Spoon(kit, 0x4C9488, 0.75f, 0.4f);
    }

    public static void Cellar(ShapeKit kit)
    {
        var random = BeginHall(kit, 3);
        Tiles(kit, new(1.3f, 0.8f), 0.65f, 0x486878, (_, _) => Mix(0x6C94A4, 0x88A8B4, random.NextSingle()), 0.045f);
        // The gutter, from the bottom up: a dark channel, a narrower glowing stream on layer 2 and
        // the bars of the grating on layer 3.
        Patch(kit, 0x3C5868, 0.9f, 21).At(0, 0, 0);
        Patch(kit, 0x64B098, 0.6f, 21, 2).Glow(0.25f);
        for (int i = 0; i < 30; i++) Patch(kit, 0x587888, 0.9f, 0.16f, 3).At(0, 0, i * 0.7f - 10.2f);
        foreach (var (radius, x, z) in new[] { (0.8f, -3.4f, 5.6f), (0.6f, 3f, -0.2f), (0.7f, -2.2f, -6.6f) }) Puddle(
            kit, 0x5C8C90, 0x70B8A0, radius, x, z);
    }

    /// <summary>A bottle's cap, with a spoonful on it.</summary>
    public static void Laboratory(ShapeKit kit)
    {
        var random = BeginHall(kit, 4);
        // In even rows columns 0, 3, 6 and so on take the second colour, in odd rows 1, 4, 7. Only
        // the remaining tiles draw a random number.
        Tiles(kit, new(0.92f, 0.92f), 0.46f, 0x6C9498,
            (column, row) => Mix(0x9CC0DC, 0x78A8C0, (column + row % 2 * 2) % 3 == 0 ? 1 : random.NextSingle() * 0.2f), 0.02f);
        // The teeth of the cap. They are 1.2 across and about 1 apart, so they overlap, and they
        // share colour and layer with the disc of 3.5 that fills the middle. The last move comes
        // after the turn, to put the ring round z = -1.
        for (int i = 0; i < 21; i++) Disc(kit, 0xC4BC94, 0.6f, 1, 10).At(0, 0, 3.4f).Turn(0, i * 360f / 21, 0).At(0, 0, -1);
        Disc(kit, 0xC4BC94, 3.5f, 1, 40).At(0, 0, -1);
        Disc(kit, 0x488C88, 3.25f, 2, 40).At(0, 0, -1);
        Disc(kit, 0x589C94, 2.7f, 3, 40).At(0, 0, -1);
        Spoon(kit, 0xBCD0CC, 1.9f, -1);
    }

    static void Spoon(ShapeKit kit, uint color, float size, float z)
    {
        Put(Disc(kit, color, 0.38f, 4, 20).Scale(1.35f, 1, 1).At(-0.65f, 0, 0));
        Put(Patch(kit, color, 1.4f, 0.17f, 4).At(0.45f, 0, 0));
        Put(Disc(kit, 0x7CBC90, 0.27f, 5, 20).Scale(1.35f, 1, 1).At(-0.65f, 0, 0));

        // Height keeps its scale of 1, because the layers differ in height and a small spoon must
        // still lie above the label.
        void Put(Solid solid) => solid.Scale(size, 1, size).Turn(0, 28, 0).At(0, 0, z);
    }

    static Random BeginHall(ShapeKit kit, int seed)
    {
        var random = Begin(kit, seed);
        kit.Box(60, 0.2f, 70, 0.01f, 0x3C6068).At(0, -0.3f, 0);
        return random;
    }

    public static void Walls(ShapeKit kit)
    {
        EndWall(kit, 9.5f, 6, 0x2C6460, 0x4C9484, Copper);
        foreach (float y in new[] { 0.5f, 1.7f })
        {
            kit.Box(4.4f, 0.12f, 0.6f, 0.03f, WoodLight).At(4.1f, y, 0.2f).Mirror();
            // i % 2 picks the side and i / 2 the place, from 2.3 to 5.9 outwards. The whole part
            // of y, 0 or 1, shifts the kinds, so that no bottle stands above one of its own kind.
            // The extra 0.06 is half the board's thickness.
            for (int i = 0; i < 12; i++)
                BottlingProps.Bottle(kit, (i + (int)y) % 3, solid => solid.Scale(0.85f, 0.85f, 0.85f)
                    .At(Sides[i % 2] * (2.3f + i / 2 * 0.72f), y + 0.06f, 0.25f));
        }
        // The pipe starts at x = 0.8, which with its mirrored copy leaves the middle free for the
        // clock.
        kit.Tube(Copper, 8, (0.8f, 3.3f, 0.25f, 0.17f), (6.6f, 3.3f, 0.25f, 0.17f), (6.9f, 3, 0.25f, 0.17f), (6.9f, 0, 0.25f, 0.17f))
            .Fade(CopperLight).Gloss().Mirror();
        Clock(kit, 0, 3.7f, 0.7f, Copper);
        kit.Box(13, 0.55f, 0.5f, 0.05f, 0x2C6460).At(0, 0.2f, 20.4f);
    }
}
