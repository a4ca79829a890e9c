/*
 * Builds the school's three floors and the front wall. BeginGrounds lays the surroundings and
 * returns the Random for the floor's shades; the chalk drawings then come on top, from Line, Sun
 * and Write. Write turns text into patches by looking up each character in strokes, a table of
 * paths over a pad of nine keys. The chalk colours are public because the canteen's menu uses them
 * too.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Chalk Street School: the playground, a classroom whose floor is a blackboard, and the gym.</summary>
static class School
{
    public const uint Board = 0x4C8890, Chalk = 0xC8DCD8, ChalkYellow = 0xD4D08C, ChalkBlue = 0x94C8E8;

    public static void Playground(ShapeKit kit)
    {
        var random = BeginGrounds(kit, 2, 0x58A070);
        Tiles(kit, new(3, 2.75f), 0, 0x587898, (_, _) => Mix(0x6C8CAC, 0x7898B4, random.NextSingle()), 0.02f);
        // Hopscotch. Every third row has two squares, so the numbers run 1, 2, 3 and 4, 5, 6, 7
        // and 8; number lives across the rows. Squares of 1.26 at steps of 1.2 share their chalk
        // borders.
        for (int row = 0, number = 0; row < 6; row++)
            foreach (float x in row % 3 == 2 ? [-0.6f, 0.6f] : new[] { 0f })
            {
                float z = 2.6f - row * 1.2f;
                Patch(kit, Chalk, 1.26f, 1.26f).At(x, 0, z);
                Patch(kit, new uint[] { 0x74B0B0, 0x7CA4D8, 0xB0B894 }[number % 3], 1.1f, 1.1f, 2).At(x, 0, z);
                Write(kit, Chalk, $"{++number}", x, z, 0.32f);
            }
        Sun(kit, -3, -6);
        Sun(kit, 2.9f, 6);
        // A house in one unbroken line: wall, roof, wall, floor, then a diagonal and the ceiling.
        Line(kit, ChalkBlue, 0.09f, new(2.2f, -5), new(2.2f, -6.2f), new(3, -7),
            new(3.8f, -6.2f), new(3.8f, -5), new(2.2f, -5), new(3.8f, -6.2f), new(2.2f, -6.2f));
        Write(kit, ChalkYellow, "1+1=3", -3.6f, 4.2f, 0.26f);
    }

    public static void Classroom(ShapeKit kit)
    {
        var random = BeginGrounds(kit, 3, 0x8C7864);
        kit.Box(12, 0.1f, 22, 0.01f, Board).At(0, -0.05f, 0);
        for (int i = 0; i < 9; i++)
            Blot(kit, 0x549098, 1.2f + random.NextSingle(), i, 0).At(random.NextSingle() * 7 - 3.5f, 0.002f + i * 0.0004f, i * 2.2f - 9);
        Write(kit, Chalk, "2+2=5", -1.9f, -5.6f, 0.45f);
        Write(kit, ChalkYellow, "6x7=42", -2.1f, 3.4f, 0.4f);
        Write(kit, ChalkBlue, "8-1=7", -1.3f, 7.6f, 0.34f);
        // A triangle closed at its fourth point; the line then goes on to draw the small square
        // that marks the right angle in that corner.
        Line(kit, ChalkBlue, 0.09f, new(-2.8f, 0.6f), new(-0.4f, 0.6f), new(-2.8f, -2.6f),
            new(-2.8f, 0.6f), new(-2.8f, 0.1f), new(-2.3f, 0.1f), new(-2.3f, 0.6f));
        Sun(kit, 1.8f, -1.6f);
    }

    public static void Gym(ShapeKit kit)
    {
        var random = BeginGrounds(kit, 4, 0x8C7864);
        Tiles(kit, new(0.6f, 3.7f), 0, 0x5C88AC, (_, _) => Mix(0x74A4C8, 0x88B4D4, random.NextSingle()), 0.015f);
        Line(kit, Chalk, 0.13f, new(-4.2f, -8.6f), new(4.2f, -8.6f), new(4.2f, 7), new(-4.2f, 7), new(-4.2f, -8.6f));
        // Halfway between the ends at -8.6 and 7, which is where the circle and the star have
        // their centre too.
        Line(kit, Chalk, 0.13f, new(-4.2f, -0.8f), new(4.2f, -0.8f));
        foreach (float z in new[] { -7f, 5.4f })
        {
            // Chalk below and colour above, 0.26 smaller, leave a border of 0.13, as wide as the
            // lines; the circle does the same with its radii.
            Patch(kit, Chalk, 3.3f, 3.3f, 2).At(0, 0, z);
            Patch(kit, 0x4C9498, 3.04f, 3.04f, 3).At(0, 0, z);
        }
        Disc(kit, Chalk, 2.3f, 2).At(0, 0, -0.8f);
        Disc(kit, 0x4C9498, 2.17f, 3).At(0, 0, -0.8f);
        Joinery.Star(kit, ChalkYellow, 1.7f, 0.004f).Turn(-90, 0, 0).At(0, 0.034f, -0.8f);
    }

    static Random BeginGrounds(ShapeKit kit, int seed, uint around)
    {
        var random = Begin(kit, seed);
        // Its top lies at -0.06, below the floors, so it shows just beyond their edges.
        kit.Box(60, 0.2f, 70, 0.01f, around).At(0, -0.16f, 0);
        return random;
    }

    static void Sun(ShapeKit kit, float x, float z)
    {
        Disc(kit, ChalkYellow, 0.55f, 1, 16).At(x, 0, z);
        // Nine rays at 40 degrees make the full turn. They are pushed out first, then turned, then
        // moved to the sun's place.
        for (int i = 0; i < 9; i++) Patch(kit, ChalkYellow, 0.09f, 0.42f).At(0, 0, 0.95f).Turn(0, i * 40, 0).At(x, 0, z);
    }

    /// <summary>Strokes through the keys of a telephone's pad, 1 at the upper left; a space lifts the chalk.</summary>
    static readonly Dictionary<char, string> strokes = new()
    {
        ['1'] = "428", ['2'] = "136479", ['3'] = "1397 56", ['4'] = "146 39",
        ['5'] = "314697", ['6'] = "317964", ['7'] = "138", ['8'] = "13971 46",
        ['+'] = "46 28", ['-'] = "46", ['x'] = "19 37", ['='] = "46 79",
    };

    /// <summary>
    /// x and z are the middle of the first character, and the next ones follow at 2.1 times size.
    /// </summary>
    static void Write(ShapeKit kit, uint color, string text, float x, float z, float size)
    {
        foreach (var (place, symbol) in text.Index())
        {
            // Signs are lower than digits. The rows of '=' lie at 0 and 0.7, and raising them by
            // 0.35 puts the bars evenly about the middle.
            var (height, raised) = symbol == '=' ? (0.7f, 0.35f) : (char.IsDigit(symbol) ? 1 : 0.6f, 0);
            foreach (string stroke in strokes[symbol].Split(' '))
                foreach (var (from, to) in stroke.Zip(stroke.Skip(1)))
                {
                    var way = PointOf(to) - PointOf(from);
                    var middle = (PointOf(to) + PointOf(from)) / 2;
                    // The stroke is 0.1 longer than the way, half its width at either end, so that
                    // corners close. Atan2 takes X first because a patch lies along z when not
                    // turned.
                    Patch(kit, color, 0.1f, way.Length() + 0.1f, 3)
                        .Turn(0, float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)), 0).At(middle.X, 0, middle.Y);
                }

            // Key '6' is 5 from '1': 5 % 3 - 1 = 1 is the right column and 5 / 3 - 1 = 0 the
            // middle row.
            System.Numerics.Vector2 PointOf(char key) =>
                new(x + (place * 2.1f + ((key - '1') % 3 - 1) * 0.6f) * size, z + (((key - '1') / 3 - 1) * height - raised) * size);
        }
    }

    public static void Front(ShapeKit kit)
    {
        EndWall(kit, 9.5f, 5.5f, 0x9C5C4C, 0xCC8868, Paper);
        // The multiplier reaches each of the 14 places once. Even places fall in the lower course
        // and odd ones in the upper, so the bricks are staggered.
        for (int i = 0; i < 14; i++)
            kit.Box(0.6f, 0.22f, 0.06f, 0.02f, 0xDCA080).At(2 + i * 37 % 14 * 0.5f, 0.25f + i % 2 * 0.3f, 0.01f).Line(0).Mirror();
        foreach (float x in new[] { -6, -3.3f, 3.3f, 6 }) Window(kit, x, 1.9f, 1.6f, 1.5f, Paper);
        Clock(kit, 0, 3.7f, 0.65f, Navy);
        kit.Lathe(Brass, 12, (0, 0), (0.36f, 0), (0.26f, 0.16f), (0.2f, 0.46f), (0, 0.56f)).Gloss().At(1.95f, 2.5f, 0.4f);
    }
}
