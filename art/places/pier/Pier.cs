/*
 * Builds the pier's three floors, its gateway and the water around them as solids on a ShapeKit.
 * Planks and Ring start from Deck, while Rink lays tiles of its own. Each of these floors gets its
 * Random from Begin and passes it through the tiles to Water, so one more draw on the way changes
 * the scatter of everything after it. Gateway spaces its bulbs from loop counters instead. Flat
 * decorations are stacked by layer number, and what must stay visible needs the higher one.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The fairground at the end of the pier: its decks, its strings of bulbs and its gateway.</summary>
static class Pier
{
    public const uint Teal = 0x24B0B0, Bulb = 0xFFE08A, Sea = 0x1C5894;
    static readonly uint[] bulbColors = [Bulb, Cyan, 0xFFF8E8];

    public static void Planks(ShapeKit kit)
    {
        Deck(kit);
        for (int i = 0; i < 9; i++)
            Star(kit, i % 2 == 0 ? 0xE8E4A0u : 0x8CC8D0u, 0.55f + i % 3 * 0.14f, MathF.Sin(i * 2.4f) * 3.4f, i * 2.1f - 8.4f, 1);
        // The radii fall from 2.4 to 0.48 while the layers rise from 2 to 6, so a smaller disc
        // shows on the larger one beneath; the star after them takes layer 7 for the same reason.
        for (int i = 0; i < 5; i++) Disc(kit, i % 2 == 0 ? 0x4C9CB0u : 0xB0C8D8u, 2.4f - i * 0.48f, 2 + i).At(0, 0, -0.6f);
        Star(kit, 0xE8E4A0, 0.42f, 0, -0.6f, 7);
    }

    /// <summary>The steel floor of the dodgems, scribbled on by rubber.</summary>
    public static void Rink(ShapeKit kit)
    {
        var random = Begin(kit, 4);
        Tiles(kit, new(1.5f, 1.5f), 0, 0x44608C,
            (column, row) => Mix(0x6C9CAC, 0x88B8BC, (column + row) % 2 * 0.7f + random.NextSingle() * 0.2f), 0.02f);
        // Ten points of a sixteen-step circle make an arc of 202.5 degrees. Scaling the height by
        // 0.1 presses a tube of radius 0.08 down to 0.008, a mark instead of a pipe.
        for (int i = 0; i < 7; i++)
            foreach (float radius in new[] { 1.5f, 2.1f })
                kit.Tube(0x5C8498, 4, [.. Enumerable.Range(0, 10).Select(k => Around(k, 16, radius)).Select(p => (p.X, 0f, p.Y, 0.08f))])
                    .Scale(1, 0.1f, 1).Turn(0, i * 137, 0).At(MathF.Sin(i * 2.1f) * 2.6f, 0.006f, i * 2.4f - 7.2f);
        kit.Plate(0xE8E4A0, 0.01f, (0.9f, 2.2f), (-1.1f, -0.35f), (0.2f, -0.35f)).Turn(-90, 0, 0).At(0, 0.025f, -0.8f);
        // The first triangle with both coordinates negated, which is a half turn; the two together
        // make a lightning bolt.
        kit.Plate(0xE8E4A0, 0.01f, (-0.9f, -2.2f), (1.1f, 0.35f), (-0.2f, 0.35f)).Turn(-90, 0, 0).At(0, 0.025f, -0.8f);
        for (int i = 0; i < 22; i++) Patch(kit, i % 2 == 0 ? 0xD0C484u : 0x3C5080u, 0.4f, 1, 2).At(5.4f, 0, i - 10.5f).Mirror();
        Water(kit, random);
    }

    /// <summary>The place of the roundabout that has become the boss.</summary>
    public static void Ring(ShapeKit kit)
    {
        Deck(kit);
        Disc(kit, 0xD0C890, 5.15f, 1, 48).At(0, 0, -1);
        for (int i = 0; i < 16; i++)
        {
            kit.Slab(i % 2 == 0 ? 0x4CA0B4u : 0xA8C4D8u, 0.02f, 0.004f, (0, 0),
                Around(i, 16, 4.95f), Around(i + 0.5f, 16, 4.95f), Around(i + 1, 16, 4.95f))
                .At(0, 0.016f, -1);
            // The order counts: out to 2.85, round the origin in steps of 22.5 degrees, then over
            // to the ring's centre at z -1. Moved first, the bulb would swing round the wrong
            // point.
            Disc(kit, Bulb, 0.11f, 5, 8).Glow(0.7f).At(0, 0, 2.85f).Turn(0, i * 22.5f, 0).At(0, 0, -1);
        }
        Disc(kit, 0xD0C890, 3.05f, 3).At(0, 0, -1);
        Disc(kit, 0x5078B4, 2.65f, 4).At(0, 0, -1);
        Star(kit, 0x94B8D8, 2.2f, 0, -1, 5);
        Star(kit, 0xE8E4A0, 1.1f, 0, -1, 6);
    }

    public static void Gateway(ShapeKit kit)
    {
        EndWall(kit, 6.2f, 2.9f, Navy, 0x4060B0, Yellow);
        for (int i = 0; i < 8; i++)
            kit.Box(0.58f, 2.7f, 0.1f, 0.02f, i % 2 == 0 ? Paper : Teal).Glow(0.15f).At(1.85f + i * 0.58f, 1.35f, 0.03f).Line(0).Mirror();
        kit.Box(4.8f, 0.3f, 0.9f, 0.08f, Yellow).At(3.9f, 2.85f, -0.2f).Mirror();
        for (int i = 0; i <= 12; i++)
        {
            // Twelve of 24 steps make a half circle. Wedge i reaches on to point i + 1, so
            // thirteen bulbs need twelve wedges and the last bulb gets none.
            var (x, y) = Around(i - 6, 24, 1.9f);
            if (i < 12)
                kit.Plate(i % 2 == 0 ? Blue : Paper, 0.3f, (0, 0), (x, y), Around(i - 5, 24, 1.9f)).Glow(0.3f).At(0, 2.95f, 0).Line(0.4f);
            kit.Ball(0.13f, 6, Bulb).Glow().At(x, 2.95f + y, 0.2f).Line(0);
        }
        Joinery.Star(kit, Yellow, 0.7f, 0.2f).Glow(0.8f).At(0, 3.6f, 0.3f);
        for (int i = 0; i < 8; i++) kit.Ball(0.11f, 6, bulbColors[i % 3]).Glow().At(1.9f + i * 0.58f, 2.62f, 0.3f).Line(0).Mirror();

        kit.Box(0.14f, 0.12f, 21, 0.03f, Paper).At(5.9f, 0.8f, 10.5f).Mirror();
        kit.Box(12, 0.12f, 0.14f, 0.03f, Paper).At(0, 0.8f, 20.5f);
        for (int post = 0; post < 6; post++)
        {
            float z = 0.5f + post * 4;
            kit.Tube(Paper, 6, (5.9f, -1, z, 0.11f), (5.9f, 2.3f, z, 0.07f)).Mirror();
            kit.Ball(0.2f, 8, Bulb).Glow().At(5.9f, 2.4f, z).Line(0.4f).Mirror();
            // Six bulbs cut the 4 between two posts into sevenths. The product i * (7 - i) runs 6,
            // 10, 12, 12, 10, 6, so the middle ones hang 0.6 lower and 0.48 further in. The last
            // post has no next one to string to.
            for (int i = 1; i < 7 && post < 5; i++)
                kit.Ball(0.11f, 6, bulbColors[i % 3]).Glow()
                    .At(5.9f - i * (7 - i) * 0.04f, 2.3f - i * (7 - i) * 0.05f, z + i * 4 / 7f).Line(0).Mirror();
        }
    }

    static void Deck(ShapeKit kit)
    {
        var random = Begin(kit, 10);
        Tiles(kit, new(4, 0.62f), 2, 0x34546C, (_, _) => Mix(0x6494A4, 0x78A8B4, random.NextSingle()));
        Water(kit, random);
    }

    /// <summary>Black-blue, with the fair's lights in it.</summary>
    static void Water(ShapeKit kit, Random random)
    {
        // The surface lies at -0.95 and the glints start at -0.94, just clear of it.
        kit.Box(60, 0.1f, 70, 0.01f, Sea).Glow(0.1f).At(0, -1, 0);
        for (int i = 0; i < 70; i++)
            kit.Box(0.3f + random.NextSingle() * 0.6f, 0.02f, 0.09f, 0.005f, i % 3 == 0 ? Bulb : 0x4C9CD0).Glow(0.5f)
                .At(Sides[i % 2] * (6.6f + random.NextSingle() * 3), -0.93f, random.NextSingle() * 26 - 13).Sway(-5, -4);
    }

    /// <summary>
    /// Tips an upright star onto its back. Its heading comes from x, so stars in a row differ, and
    /// one at x 0 is not turned. A layer step of 0.008 leaves room for the thickness of 0.004.
    /// </summary>
    static void Star(ShapeKit kit, uint color, float radius, float x, float z, int layer) =>
        Joinery.Star(kit, color, radius, 0.004f).Turn(-90, x * 20, 0).At(x, layer * 0.008f, z);
}
