/*
 * Builds the garden and the figures in it as solids in a ShapeKit. Lawn and Hedge are both laid
 * out about the origin and share HedgeRadius, so the court, the bed under the hedge and the hedge
 * itself move together. Statue splits its solids into named parts, and StatueClips moves those
 * parts by the same names. Local Put functions give several pieces one placing, so that they stay
 * in line.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The garden behind the Town Hall. From the middle outwards: a statue, a court, a hedge, and a lawn mown in rings.</summary>
static class MayorsGarden
{
    /// <summary>How far the hedge is from the statue.</summary>
    public const float HedgeRadius = 4.35f;
    const uint Yew = 0x1C7A68, YewLight = 0x58B88C, Gravel = 0x94B0CC, GravelDark = 0x7C9CBC;

    public static void Lawn(ShapeKit kit)
    {
        Begin(kit, 5);
        kit.Box(60, 0.2f, 70, 0.01f, 0x48887C).At(0, -0.12f, 0);
        // A ring's inner edge is the next one's outer edge, as both shrink by 0.9. The last starts
        // at 12.2 - 8 * 0.9 = 5, the radius of the bed drawn next. The u is needed: without it the
        // choice is an int, which does not turn into a uint by itself.
        for (int i = 0; i < 9; i++) Stripe(i % 2 == 0 ? 0x5C9C8Cu : 0x6CAC98u, 12.2f - i * 0.9f, 11.3f - i * 0.9f);
        Disc(kit, 0x3C7468, HedgeRadius + 0.65f, 1, 48);
        // Two crossing paths make four ways out, at the quarter turns that Hedge leaves open. The
        // rising numbers 1, 2 and 3 keep bed, paths and court in that order from below.
        foreach (int turn in new[] { 0, 90 }) Patch(kit, Gravel, 2.7f, 40, 2).Turn(0, turn, 0);
        Disc(kit, Gravel, HedgeRadius - 0.5f, 3, 48);
        // Wedge i ends where i + 1 begins, and the last ends at 16 of 16, which closes the ring.
        // The count must stay even, or two wedges of one colour meet.
        for (int i = 0; i < 16; i++)
            kit.Slab(i % 2 == 0 ? GravelDark : 0xA4BCD4, 0.02f, 0.004f,
                Around(i, 16, 1.5f), Around(i, 16, 3.1f), Around(i + 1, 16, 3.1f), Around(i + 1, 16, 1.5f)).At(0, 0.034f, 0);

        void Stripe(uint color, float outer, float inner) => kit.Lathe(color, 48, (outer, -0.02f), (outer, 0), (inner, 0));
    }

    /// <summary>The back of the Town Hall, where the sun shines on those who work there.</summary>
    public static void Terrace(ShapeKit kit)
    {
        EndWall(kit, 11.5f, 5.5f, TownHall.Marble, TownHall.MarbleLight, TownHall.Green);
        foreach (float x in new[] { 3.2f, 6, 8.8f }) Window(kit, x, 1.95f, 1.4f, 2, TownHall.Green);
        // These places are halfway between the windows: (3.2 + 6) / 2 = 4.6 and (6 + 8.8) / 2 =
        // 7.4. The blobs shrink from 0.55 to 0.35 as they climb and sway 0.15 to either side.
        foreach (float x in new[] { -7.4f, -4.6f, 4.6f, 7.4f })
            for (int i = 0; i < 5; i++)
                kit.Blob(0.55f - i * 0.05f, 8, Leaf, 0.1f, i).Scale(1, 1, 0.4f).Fade(YewLight)
                    .At(x + i % 2 * 0.3f - 0.15f, 0.4f + i * 0.6f, 0.1f);
        kit.Box(1.3f, 0.5f, 20, 0.12f, Yew).Fade(YewLight).At(8.7f, 0.25f, 10.5f).Mirror();
    }

    /// <summary>A quarter of the ring, between two gates.</summary>
    public static void Hedge(ShapeKit kit)
    {
        // Moved out first and then turned, the boxes circle the statue at 28, 45 and 62 degrees.
        // Steps of 17 degrees are about 1.29 long there, less than the width of 1.42, so the boxes
        // overlap without gaps.
        for (int i = -1; i <= 1; i++)
            kit.Box(1.42f, 1.05f, 0.85f, 0.1f, Yew).Fade(YewLight).At(0, 0.52f, HedgeRadius).Turn(0, 45 + i * 17, 0).Line(0.7f);
        foreach (int side in Sides)
        {
            Put(kit.Ball(0.56f, 12, Yew).Fade(YewLight).At(0, 1.4f, HedgeRadius), side);
            Put(kit.Ball(0.12f, 6, Yellow).At(0, 2, HedgeRadius), side);
        }

        static void Put(Solid solid, int side) => solid.Turn(0, 45 + side * 20, 0);
    }

    /// <summary>A bush cut in the shape of the mayor.</summary>
    public static void Topiary(ShapeKit kit)
    {
        kit.Footprint = 1.2f;
        // The ball reaches below the ground (0.75 - 1.05 * 0.85 = -0.14), so the bush seems to
        // grow out of it.
        kit.Ball(1.05f, 14, Yew).Scale(1, 0.85f, 1).Fade(YewLight).At(0, 0.75f, 0);
        kit.Ball(0.6f, 12, Yew).Fade(YewLight).At(0, 1.95f, 0);
        kit.Lathe(Yew, 12, (0, 0), (0.78f, 0), (0.78f, 0.12f), (0.44f, 0.16f), (0.48f, 0.75f), (0, 0.8f)).Fade(YewLight).At(0, 2.35f, 0);
    }

    /// <summary>The mayor in gold, with a gull under his hat.</summary>
    public static void Statue(ShapeKit kit)
    {
        const uint Gold = 0xD89830, GoldLight = 0xFFE08C;
        kit.Footprint = 1.3f;
        // Solids belong to the part named last, so moving a line past a Part call changes what the
        // clips carry along.
        kit.Part("mayor");
        kit.Cylinder(1.15f, 1.05f, 0.3f, 0.05f, 8, TownHall.Marble).Facets();
        kit.Cylinder(0.85f, 0.8f, 0.75f, 0.05f, 8, TownHall.MarbleLight).Facets().At(0, 0.3f, 0);
        kit.Box(0.7f, 0.3f, 0.06f, 0.02f, Gold).At(0, 0.68f, 0.8f).Line(0.5f);
        kit.Tube(Gold, 8, (0.24f, 1.05f, 0, 0.2f), (0.22f, 1.6f, 0, 0.2f)).Mirror();
        kit.Ball(0.68f, 14, Gold).Scale(1, 0.95f, 0.9f).Fade(GoldLight).Gloss().At(0, 1.95f, 0);
        Hoop(kit, GoldLight, 0.5f, 0.07f, 12).Turn(52, 0, 0).At(0, 2.2f, 0.2f).Line(0.5f);
        kit.Ball(0.42f, 14, Gold).Fade(GoldLight).Gloss().At(0, 2.85f, 0.05f);
        kit.Ball(0.15f, 8, GoldLight).Scale(1.6f, 0.6f, 0.7f).At(0.16f, 2.76f, 0.43f).Line(0.5f).Mirror();
        kit.Box(0.14f, 0.045f, 0.04f, 0.01f, Dark).At(0.16f, 2.98f, 0.42f).Line(0).Mirror();
        kit.Limb(Gold, 8, (-0.55f, 2.2f, 0, 0.18f), (-0.85f, 1.9f, 0.25f, 0.15f), (-0.4f, 1.85f, 0.65f, 0.13f));
        kit.Part("gull", 0, 3.2f, 0);
        kit.Ball(0.3f, 10, White).Glow(0.4f).At(0, 3.3f, 0);
        kit.Lathe(Orange, 6, (0.08f, 0), (0, 0.22f)).Turn(90, 0, 0).At(0, 3.34f, 0.26f).Line(0.5f);
        kit.Ball(0.04f, 6, Pupil).At(0.12f, 3.46f, 0.22f).Line(0).Mirror();
        kit.Part("hat", 0, 3.15f, 0);
        kit.Lathe(Gold, 14, (0, 0), (0.62f, 0), (0.62f, 0.08f), (0.38f, 0.1f), (0.42f, 0.66f), (0, 0.68f))
            .Fade(GoldLight).Gloss().At(0, 3.08f, 0);
        // The pivot is the start of the limb, so the arm swings from the shoulder. Its hand ends
        // at 3.08, the height of the hat's brim.
        kit.Part("arm", 0.55f, 2.2f, 0);
        kit.Limb(Gold, 8, (0.55f, 2.2f, 0, 0.18f), (0.95f, 2.5f, 0.1f, 0.15f), (0.6f, 3.08f, 0.1f, 0.13f));
    }

    /// <summary>
    /// Part names must match those in Statue. In idle the gull is made small enough for the hat; in
    /// greet it keeps its size while the hat is up. Hat and arm have their second keys at 0.8, half
    /// of the 1.6, so that the hand goes with the hat: change both together.
    /// </summary>
    public static readonly Dictionary<string, Clip> StatueClips = new()
    {
        ["idle"] = new Clip(1, loops: true).Size("gull", (0, -0.4f, -0.6f, -0.4f)),
        ["greet"] = new Clip(1.6f, loops: true).Move("hat", (0, 0.85f, 0.1f, -0.1f), (0.8f, 0.95f, 0.3f, -0.1f)).Turn("hat", (0, 0, 0, -40))
            .Turn("arm", (0, 0, 0, -36), (0.8f, 0, 0, -28)).Turn("gull", (0, 0, -40, 0), (0.8f, 0, 40, 0)),
    };

    /// <summary>A small board on a stick.</summary>
    public static void LawnSign(ShapeKit kit)
    {
        kit.Box(0.12f, 0.9f, 0.1f, 0.02f, Wood).At(0, 0.45f, 0);
        // Board and lines of writing go through the same Put, so the writing stays on the tilted
        // board, standing out just past its face at 0.05.
        Put(kit.Box(1, 0.66f, 0.1f, 0.04f, Paper));
        for (int i = 0; i < 3; i++)
            Put(kit.Box(0.7f - i * 0.16f, 0.07f, 0.03f, 0.01f, TownHall.Green).At(0, 0.16f - i * 0.16f, 0.06f).Line(0));

        static void Put(Solid solid) => solid.Turn(-20, 0, 0).At(0, 1, 0.02f);
    }
}
