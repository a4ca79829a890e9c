/*
 * Models a wafer warehouse: floor, shelves, end wall, a carton of wafers, a sheep holding one and
 * a warning sign. A method receives a ShapeKit and adds solids to it, and the two clip
 * dictionaries move those solids through the part names given to kit.Part, so the names must agree
 * on both sides. Floor draws on one random sequence for both tiles and crumbs; the other layouts
 * are fixed numbers or arithmetic on loop counters.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.IceCreamWorks;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Where the works keep their wafers: boxes upon boxes, and somebody who got in.</summary>
static class WaferStore
{
    const uint Grid = 0xA87444, Carton = 0x4468B8, CartonLight = 0x7CA0E4, Marking = 0xB8C8DC;

    /// <summary>Smooth concrete with lanes for the trolleys, and what has fallen off them.</summary>
    public static void Floor(ShapeKit kit)
    {
        var random = Begin(kit, 6);
        kit.Box(60, 0.2f, 70, 0.01f, 0x4C6488).At(0, -0.3f, 0);
        Tiles(kit, new(2.4f, 2.4f), 0, 0x6478A0, (_, _) => Mix(0x7C94BC, 0x88A0C8, random.NextSingle()), 0.02f);
        foreach (float x in new[] { 1.95f, 4.1f }) Patch(kit, Marking, 0.1f, 14.6f).At(x, 0, -1.2f).Mirror();
        // At 8.3 wide these reach 4.15 to either side, the outer edge of the lanes at 4.1. Their z
        // values are the ends of those lanes, -1.2 plus or minus 7.3.
        foreach (float z in new[] { 6.1f, -8.5f }) Patch(kit, Marking, 8.3f, 0.1f).At(0, 0, z);
        for (int i = 0; i < 70; i++)
            Disc(kit, i % 3 == 0 ? 0xC8B898u : 0xA8A8ACu, 0.05f + random.NextSingle() * 0.07f, 2, around: 5)
                .At(random.NextSingle() * 10 - 5, 0, random.NextSingle() * 18 - 9);
    }

    /// <summary>A carton, open at the top. It loses its wafers first.</summary>
    public static void Box(ShapeKit kit)
    {
        kit.Footprint = 0.75f;
        kit.Part("carton");
        kit.Box(1.14f, 0.66f, 1.14f, 0.03f, Carton).Fade(CartonLight).At(0, 0.33f, 0);
        Joinery.Label(kit, Paper, 0.66f, 0.36f).At(0, 0.33f, 0.56f);
        // A part of its own lets the "worn" clip resize the wafers without the carton. They span
        // 0.61 to 1.11 in height, so they start just inside the carton, whose top is at 0.66.
        kit.Part("wafers", 0, 0.6f, 0);
        kit.Box(1.02f, 0.5f, 1.02f, 0.03f, Wafer).Fade(WaferLight).At(0, 0.86f, 0);
        for (int i = -1; i <= 1; i++)
        {
            kit.Box(0.07f, 0.05f, 0.98f, 0, Grid).At(i * 0.3f, 1.1f, 0).Line(0);
            kit.Box(0.98f, 0.05f, 0.07f, 0, Grid).At(0, 1.1f, i * 0.3f).Line(0);
        }
    }

    public static readonly Dictionary<string, Clip> BoxClips = new()
    {
        ["knock"] = new Clip(0.16f).Turn("carton", (0.04f, 4, 0, 3), (0.1f, -3, 0, -2)),
        ["worn"] = new Clip(1, loops: true).Size("wafers", (0, -0.2f, -0.7f, -0.24f)).Turn("wafers", (0, 5, 17, 4)),
    };

    /// <summary>The sheep from Lighthouse Hill, with a wafer in her mouth.</summary>
    public static void Guest(ShapeKit kit)
    {
        HillProps.Sheep(kit);
        // Sheep leaves "head" as the current part, so the wafer and its bars join it and follow
        // the head's turns. The bars repeat the wafer's angles to lie along it.
        kit.Box(0.42f, 0.36f, 0.08f, 0.02f, WaferLight).Turn(-40, 0, 8).At(0.04f, 0.74f, 1.04f);
        foreach (float x in new[] { -0.07f, 0.1f }) kit.Box(0.05f, 0.34f, 0.1f, 0, Grid).Turn(-40, 0, 8).At(x, 0.75f, 1.05f).Line(0);
    }

    /// <summary>
    /// The last key returns to the pose of the first, so the loop closes without a jump.
    /// </summary>
    public static readonly Dictionary<string, Clip> GuestClips = new()
    {
        ["idle"] = new Clip(3.2f, loops: true)
            .Turn("head", (0, -24, 0, 0), (0.2f, -17, 0, 4), (0.4f, -24, 0, 0), (0.6f, -17, 0, -4), (0.8f, -24, 0, 0), (1, -17, 0, 4),
                (1.2f, -24, 0, 0), (1.8f, -20, 38, 0), (2.3f, -20, -38, 0), (2.8f, -24, 0, 0)),
    };

    /// <summary>Full to the ceiling. They stand with their face at x = 0 and reach away from the room.</summary>
    public static void Shelves(ShapeKit kit)
    {
        const float Bay = 2.4f;
        for (int i = 0; i < 9; i++) kit.Box(0.2f, 2.3f, 0.2f, 0.04f, Joinery.Teal).At(0.1f, 1.15f, i * Bay - 10.8f).Line(0.6f);
        kit.Box(1.2f, 1.1f, Bay * 8, 0.03f, Carton).At(0.72f, 0.5f, -1.2f).Line(0);
        kit.Box(1.3f, 0.14f, Bay * 8, 0.03f, 0x2C8C94).At(0.66f, 1.15f, -1.2f);
        // Two cartons to a bay, 1.2 apart, with gaps at i = 3 and i = 10. The angle cycles through
        // -4, 5, 2 and -1 degrees.
        for (int i = 0; i < 16; i++)
            if (i % 7 != 3)
                kit.Box(1, 0.85f, 0.98f, 0.03f, i % 3 == 0 ? Paper : Carton).Fade(CartonLight)
                    .Turn(0, i * 3 % 4 * 3 - 4, 0).At(0.66f, 1.65f, i * Bay / 2 - 10.2f);
    }

    public static void EndWall(ShapeKit kit)
    {
        // The class name is needed: a bare EndWall would find this class's own method.
        Fittings.EndWall(kit, 9.5f, 6, 0x5860A0, 0x8C98D0, Paper);
        // The stacks are 3, 2, 3 and 2 high. The angle depends on i alone, so a stack turns as
        // one.
        for (int i = 0; i < 4; i++)
            for (int row = 0; row < 3 - i % 2; row++)
                kit.Box(1.1f, 0.8f, 0.9f, 0.03f, row % 2 == 0 ? Carton : Wafer).Fade(row % 2 == 0 ? CartonLight : WaferLight)
                    .Turn(0, i * 7 % 5 * 3 - 6, 0).At(2.5f + i * 1.25f, 0.4f + row * 0.8f, 0.2f).Mirror();
        Clock(kit, 0, 3.7f, 0.65f, Blue);
    }

    /// <summary>"No nibbling". Somebody has nibbled at it.</summary>
    public static void NoNibbling(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Tube(Iron, 6, (0, 0, 0, 0.07f), (0, 0.8f, 0, 0.07f));
        Put(Joinery.Round(kit, Joinery.Cherry, 0.72f, 0.12f, 20));
        Put(Joinery.Round(kit, Paper, 0.56f, 0.16f, 18).Line(0));
        Put(kit.Box(0.58f, 0.58f, 0.06f, 0.02f, Wafer).At(0, 0, 0.08f).Line(0));
        foreach (float at in new[] { -0.1f, 0.1f })
        {
            Put(kit.Box(0.05f, 0.56f, 0.04f, 0, Grid).At(at, 0, 0.11f).Line(0));
            Put(kit.Box(0.56f, 0.05f, 0.04f, 0, Grid).At(0, at, 0.11f).Line(0));
        }
        // Discs in the colour of the sign's face cover the wafer's upper right corner, at (0.29,
        // 0.29), and so look like bites. They need a greater z than the bars.
        foreach (var (x, y) in new[] { (0.3f, 0.3f), (0.12f, 0.34f), (0.34f, 0.1f) })
            Put(Joinery.Round(kit, Paper, 0.14f, 0.04f, 9).At(x, y, 0.15f).Line(0));
        Put(kit.Box(1.2f, 0.13f, 0.05f, 0.01f, Joinery.Cherry).Turn(0, 0, -45).At(0, 0, 0.2f).Line(0));

        void Put(Solid solid) => solid.Turn(-24, 0, 0).At(0, 1.2f, 0.02f);
    }
}
