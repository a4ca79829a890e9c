/*
 * Builds the canteen's floor, its serving wall with the sleeping cook, and the table, pot and menu
 * that stand in it. Floor takes random shades from Begin, while trays get their crooked angles
 * from remainders of the loop counter and so lie the same way at each build. Pot divides its
 * solids into named parts, and PotClips turns one of them by that name. The gruel colours run
 * through floor, counter, table, pot and menu, and the menu borrows its chalk from School.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The canteen of Chalk Street School. It has one dish, in one colour.</summary>
static class Canteen
{
    const uint Gruel = 0xA4A8B4, GruelLight = 0xC4C8D0, Tile = 0xDCE8EC, TileShade = 0xA8C4CC;

    /// <summary>Honeycomb lino, as far as the side walls, and what was spilt on it.</summary>
    public static void Floor(ShapeKit kit)
    {
        // Hexagons with corners at a distance of Radius: columns lie 1.5 radii apart, rows the
        // root of 3, about 1.732. Change Radius and the steps follow. Gap shrinks the drawn tile,
        // not the grid, and lets the dark ground show as joints.
        const float Radius = 0.8f, ColumnStep = Radius * 1.5f, RowStep = Radius * 1.732f, Gap = 0.025f;
        var random = Begin(kit, 8);
        kit.Box(60, 0.2f, 70, 0.01f, 0x50688C).At(0, -0.3f, 0);
        kit.Box(12.8f, 0.1f, 25, 0.01f, 0x5C7C94).At(0, -0.1f, -1.2f);
        for (int column = -6; column <= 6; column++)
            for (int row = -9; row <= 8; row++)
            {
                // Picks one tile in three so that no two mint ones touch. In column 0 these are
                // rows 0, 3 and 6, in column 1 rows 1, 4 and 7. The test for 0 also holds for
                // negative rows and columns, and column & 1 is 1 for negative odd columns, where %
                // would give -1.
                bool isMint = (row * 2 + (column & 1) + column * 3) % 6 == 0;
                var paint = isMint ? Mix(0x68A0A4, 0x74A8A8, random.NextSingle()) : Mix(0x7C9CB8, 0x88A6BE, random.NextSingle());
                // Odd columns are shifted by half a row, which makes the honeycomb interlock. The
                // colour 0 is replaced by Paint.
                kit.Slab(0, 0.08f, 0.035f, [.. Enumerable.Range(0, 6).Select(i => Around(i + 0.5f, 6, Radius - Gap))])
                    .Paint((_, _) => paint).At(column * ColumnStep, 0, row * RowStep + (column & 1) * RowStep / 2 - 1);
            }
        foreach (var (x, z, radius) in new[] { (1.6f, 0.3f, 0.75f), (2.7f, 1.1f, 0.35f), (-2.4f, -4.9f, 0.6f), (3.3f, 5.4f, 0.5f) })
        {
            // The same spill twice: both get the same number from x, and the darker one below is
            // 0.06 wider and leaves a rim.
            Blot(kit, 0x94A0B0, radius + 0.06f, (int)(x * 5), 2).At(x, 0, z);
            Blot(kit, GruelLight, radius, (int)(x * 5), 3).At(x, 0, z);
        }
    }

    /// <summary>White tiles, a hatch on either side of the door, and the counter where one queues.</summary>
    public static void Counter(ShapeKit kit)
    {
        EndWall(kit, 9.5f, 5.5f, TileShade, Tile, Blue);
        kit.Box(4.8f, 0.85f, 1, 0.05f, 0x7C90A8).Fade(0xB8C8D8).At(4.2f, 0.43f, 0.5f).Mirror();
        kit.Box(5, 0.12f, 1.2f, 0.04f, 0xD4E0E8).Gloss().At(4.2f, 0.92f, 0.5f).Mirror();
        kit.Box(4.2f, 1.3f, 0.12f, 0.03f, 0x4C6484).At(4.3f, 1.95f, 0.02f).Mirror();
        kit.Box(4.6f, 0.2f, 0.7f, 0.05f, Yellow).Glow(0.3f).At(4.3f, 2.7f, 0.3f).Mirror();
        for (int i = 0; i < 4; i++)
        {
            kit.Box(0.9f, 0.12f, 0.7f, 0.03f, Steel).At(2.6f + i * 1.08f, 1, 0.5f).Line(0.5f).Mirror();
            kit.Ball(0.36f, 8, Gruel).Scale(1.1f, 0.5f, 0.8f).Fade(GruelLight).At(2.6f + i * 1.08f, 1.05f, 0.5f).Line(0.5f).Mirror();
        }
        kit.Box(0.5f, 0.9f, 24, 0.05f, 0x6C90A8).Fade(Tile).At(6.15f, 0.45f, 11.5f).Mirror();
        kit.Box(0.7f, 0.12f, 24, 0.04f, 0xA8C8DC).At(6.15f, 0.94f, 11.5f).Mirror();
        // Six stacks of three trays. i / 3 is a whole number and picks the stack, its side and its
        // z from 4 to 21; i % 3 picks the height within it. For i = 7 that is stack 2, z 10.8,
        // second tray.
        for (int i = 0; i < 18; i++)
            kit.Box(0.6f, 0.05f, 0.8f, 0.02f, i % 2 == 0 ? Yellow : 0x8CC8E0).Turn(0, i * 41 % 16 - 8, 0)
                .At(6.15f * Sides[i / 3 % 2], 1.03f + i % 3 * 0.07f, 4 + i / 3 * 3.4f).Line(0.5f);
        Clock(kit, 0, 3.6f, 0.6f, Navy);
        // One cook, to the right of the door; the hatch on the left stays empty.
        Cook(kit, 3.4f);
    }

    /// <summary>Asleep in the hatch, standing up.</summary>
    static void Cook(ShapeKit kit, float x)
    {
        kit.Ball(0.5f, 12, Paper).Scale(1.1f, 1, 0.5f).At(x, 1, 0.1f);
        kit.Ball(0.4f, 14, 0xF0B890).At(x, 1.55f, 0.3f);
        kit.Ball(0.1f, 8, 0xE09070).At(x, 1.5f, 0.7f).Line(0.5f);
        // Offsets from x instead of Mirror, which reflects across the middle of the room and would
        // put the second eye in the other hatch.
        foreach (int side in Sides)
            kit.Box(0.18f, 0.04f, 0.04f, 0.01f, Dark).Turn(0, 0, side * 12).At(x + side * 0.17f, 1.64f, 0.67f).Line(0);
        kit.Lathe(Paper, 12, (0.34f, 0), (0.36f, 0.3f), (0.52f, 0.5f), (0.44f, 0.75f), (0, 0.8f))
            .Fade(0xFFFFFF).Turn(12, 0, 8).At(x, 1.8f, 0.25f);
    }

    /// <summary>Six metres of table along x, with a bench on either side. Everybody has left everything.</summary>
    public static void Table(ShapeKit kit)
    {
        kit.Box(6, 0.14f, 0.95f, 0.05f, Wood).Fade(WoodLight).At(0, 0.8f, 0);
        foreach (int side in Sides)
        {
            kit.Box(5.8f, 0.1f, 0.32f, 0.04f, Blue).Fade(0x68B0FF).At(0, 0.45f, side * 0.68f);
            foreach (float x in new[] { 0.9f, 2.6f }) kit.Box(0.12f, 0.8f, 0.12f, 0.02f, Iron).At(x, 0.4f, side * 0.3f).Mirror();
        }
        // The trays change sides of the table in turn. Their angles, i * 53 % 20 - 10, come out as
        // -10, 3, -4, 9, 2, -5 and 8 degrees: untidy, but repeatable.
        for (int i = 0; i < 7; i++)
        {
            float x = i * 0.86f - 2.58f, z = i % 2 == 0 ? 0.16f : -0.14f;
            kit.Box(0.62f, 0.05f, 0.46f, 0.02f, i % 3 == 0 ? Yellow : 0x8CC8E0).Turn(0, i * 53 % 20 - 10, 0).At(x, 0.9f, z).Line(0.5f);
            kit.Ball(0.17f, 8, Gruel).Scale(1.1f, 0.6f, 1).Fade(GruelLight).At(x, 0.95f, z).Line(0.5f);
        }
    }

    /// <summary>A large pot of gruel, whose ladle stirs all the time.</summary>
    public static void Pot(ShapeKit kit)
    {
        kit.Footprint = 1.2f;
        // Solids belong to the part named last, so the order of these calls decides what turns
        // with the ladle.
        kit.Part("pot");
        kit.Lathe(0x64789C, 20, (0.7f, 0.86f), (1.02f, 1), (1.08f, 1.9f), (1.2f, 1.96f), (1.2f, 2.06f), (1, 2.06f), (1, 1.8f))
            .Fade(0xC0D0E4).Gloss();
        Hoop(kit, Iron, 0.22f, 0.07f, 10).Turn(0, 0, 90).At(1.2f, 1.6f, 0).Mirror();
        // Starts at radius 1.02, slightly inside the pot's wall at 1, so that no gap opens around
        // the gruel.
        kit.Lathe(Gruel, 20, (1.02f, 1.8f), (0.7f, 1.92f), (0, 1.96f)).Fade(GruelLight).Line(0);
        foreach (var (x, z, size) in new[] { (0.3f, 0.45f, 0.2f), (-0.5f, 0.2f, 0.15f), (0.1f, -0.5f, 0.17f) })
            kit.Ball(size, 8, GruelLight).At(x, 1.95f, z).Line(0.4f);
        // The pivot lies on the pot's axis and the ladle beside it, so a turn about y carries the
        // ladle round the pot.
        kit.Part("ladle", 0, 1.9f, 0);
        kit.Tube(WoodLight, 7, (0.35f, 1.7f, 0, 0.09f), (0.75f, 3.1f, 0, 0.07f));
        kit.Ball(0.13f, 8, Yellow).At(0.78f, 3.15f, 0);
        Joinery.Puffs(kit, GruelLight, 0.24f, 0, 2, 0, 0.4f);
    }

    /// <summary>
    /// The name "ladle" must match the one in Pot. A full turn at an even pace ends where it began,
    /// so the repeat shows no jerk; the last key comes just short of the 3 given to Rising.
    /// </summary>
    public static readonly Dictionary<string, Clip> PotClips = new()
    {
        ["idle"] = Joinery.Rising(3, 1.3f).Turn("ladle", (0, 0, 0, 0, Ease.Linear), (2.999f, 0, 360, 0, Ease.Linear)),
    };

    /// <summary>A board with three courses, all of them the same gruel.</summary>
    public static void Menu(ShapeKit kit)
    {
        kit.Footprint = 0.6f;
        kit.Tube(Wood, 6, (0.62f, 0, 0.3f, 0.06f), (0.42f, 2.1f, -0.25f, 0.06f)).Mirror();
        Put(kit.Box(1.5f, 1.7f, 0.1f, 0.04f, Wood).Fade(WoodLight));
        Put(kit.Box(1.3f, 1.5f, 0.12f, 0.01f, 0x2C5C5C).Line(0));
        for (int i = 0; i < 3; i++)
        {
            // Rows at 0.48, 0 and -0.48, measured from the middle of the board.
            float y = 0.48f - i * 0.48f;
            Put(kit.Box(0.42f, 0.07f, 0.02f, 0.005f, i == 1 ? School.ChalkBlue : School.ChalkYellow).At(-0.32f, y, 0.07f).Line(0));
            Put(Joinery.Round(kit, School.Chalk, 0.21f, 0.03f).At(0.3f, y, 0.07f).Line(0));
            Put(Joinery.Round(kit, Gruel, 0.14f, 0.04f, 9).At(0.3f, y, 0.09f).Line(0));
        }

        // The board is laid out upright around its own middle, and what goes on it leans back by
        // the same 24 degrees.
        static void Put(Solid solid) => solid.Turn(-24, 0, 0).At(0, 1.2f, 0.1f);
    }
}
