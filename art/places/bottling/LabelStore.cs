/*
 * Builds the wall of rolls and the pair left standing about. Both take their colours from bands by
 * remainder, so the list may grow, but the mix in Rack relies on its length of three.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The label room's stock of rolls.</summary>
static class LabelStore
{
    static readonly uint[] bands = [0x3C78B8, 0x2C9C8C, 0xD8A038];

    /// <summary>A rack as high as the wall. The rolls lie in it with their ends to the room.</summary>
    public static void Rack(ShapeKit kit)
    {
        const float Column = 1.3f, Row = 1.25f;
        EndWall(kit, 9.5f, 5.4f, 0x9C94B4, 0xD8D0E0, Paper);
        for (int column = 0; column < 5; column++)
            for (int row = 0; row < 3; row++)
            {
                // One column further adds 1 and one row up adds 2. Neither is a multiple of 3, so
                // neighbours always differ. With two bands a whole column would have one colour.
                uint band = bands[(column + row * 2) % bands.Length];
                // Columns run from 2.75 to 7.95 and rows from 0.75 to 3.25. The middle of the wall
                // stays free.
                float x = 2.75f + column * Column, y = 0.75f + row * Row;
                foreach (int side in Sides)
                {
                    Joinery.Round(kit, Paper, 0.54f, 0.5f).At(side * x, y, 0.16f);
                    // Each disc is smaller and further forward than the one behind it, so the
                    // three show as rings.
                    Joinery.Round(kit, band, 0.36f, 0.1f).At(side * x, y, 0.44f).Line(0);
                    Joinery.Round(kit, Dark, 0.14f, 0.1f, 10).At(side * x, y, 0.48f).Line(0);
                }
            }
        // Four boards for three rows, as the last closes the top. Their length, Column * 5, and
        // their middle, 5.35, follow from the five columns above and must change with them. A
        // roll's underside, 0.75 - 0.54, just clears the board.
        for (int row = 0; row < 4; row++) kit.Box(Column * 5, 0.12f, 0.8f, 0.03f, Wood).At(5.35f, 0.14f + row * Row, 0.2f).Mirror();
    }

    /// <summary>Two rolls that nobody has put away, one on the other.</summary>
    public static void Spools(ShapeKit kit, int first)
    {
        kit.Footprint = 0.85f;
        for (int i = 0; i < 2; i++)
        {
            // The second roll is smaller, 0.6 against 0.72, and starts at 0.62, a little above the
            // first one's height of 0.6.
            float bottom = i * 0.62f, size = 0.72f - i * 0.12f;
            Put(kit.Cylinder(size, size, 0.6f, 0.05f, 16, 0xB8C4DC).Fade(Paper), bottom);
            // The band is 0.02 wider than the roll, or it would vanish inside it. A first of 2
            // gives the lower roll the last colour and the upper one the first again.
            Put(kit.Cylinder(size + 0.02f, size + 0.02f, 0.24f, 0.01f, 16, bands[(first + i) % bands.Length]).Line(0), bottom + 0.18f);
            Put(kit.Cylinder(0.22f, 0.22f, 0.06f, 0.01f, 10, bands[(first + i) % bands.Length]).Line(0), bottom + 0.58f);

            // Shifts everything on roll i by the same amount, so that the upper one sits slightly
            // askew with its band and hub still centred.
            void Put(Solid solid, float height) => solid.At(i * 0.08f, height, i * -0.06f);
        }
    }
}
