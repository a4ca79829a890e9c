/*
 * Builds the furniture of the Town Hall as solids in the ShapeKit it is given. Each prop stands
 * alone, with its numbers chosen so that neighbouring pieces touch or sink a little into each
 * other. Boxes are placed by their middle, but cylinders and lathes by their foot, which matters
 * when a height changes. The colours and the lit sign come from TownHall, so a change there shows
 * here too.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;
using static Art.Shapes.TownHall;

namespace Art.Shapes;

/// <summary>What the Town Hall keeps people waiting with.</summary>
static class HallProps
{
    public static void Stamp(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        kit.Box(1.5f, 0.14f, 1.15f, 0.04f, Navy).At(0, 0.07f, 0);
        kit.Box(1.3f, 0.36f, 0.95f, 0.08f, Oak).Fade(OakLight).At(0, 0.32f, 0);
        kit.Box(0.7f, 0.18f, 0.04f, 0.01f, Paper).At(0, 0.32f, 0.48f).Line(0);
        // The profile starts at 0.5, the top of the wooden block (0.32 + 0.36 / 2), so it needs no
        // lifting.
        kit.Lathe(Green, 14, (0.34f, 0.5f), (0.16f, 0.7f), (0.15f, 1.05f), (0.4f, 1.3f), (0.42f, 1.5f), (0.25f, 1.7f), (0, 1.75f))
            .Fade(GreenLight).Gloss();
    }

    public static void Forms(ShapeKit kit)
    {
        kit.Footprint = 0.65f;
        // Turns run -15, -8, -1, 6, 13, -10 degrees and the sine shifts a bundle by at most 0.07,
        // so the pile looks careless without chance. Its top is at 1.2, where the loose sheet
        // below begins.
        for (int i = 0; i < 6; i++)
            kit.Box(0.8f, 0.2f, 1.02f, 0.03f, new uint[] { Paper, 0xA8D0EC, Paper, 0xF2DC90 }[i % 4]).Turn(0, i * 37 % 30 - 15, 0)
                .At(MathF.Sin(i * 1.3f) * 0.07f, 0.1f + i * 0.2f, 0).Line(0.5f);
        kit.Box(0.76f, 0.04f, 0.98f, 0.01f, Paper).At(0, 1.22f, 0).Line(0.4f);
        for (int i = 0; i < 4; i++) kit.Box(0.5f, 0.02f, 0.06f, 0.005f, 0x7C94B8).At(0, 1.245f, i * 0.19f - 0.28f).Line(0);
    }

    public static void Shelf(ShapeKit kit)
    {
        kit.Box(2.3f, 1.9f, 0.6f, 0.05f, Oak).Fade(OakLight).At(0, 0.95f, -0.1f);
        for (int i = 0; i < 12; i++)
        {
            float x = i % 6 * 0.35f - 0.875f;
            // Whole division picks the row: 0 to 5 give 0.5 and 6 to 11 give 1.35.
            float y = 0.5f + i / 6 * 0.85f;
            // Steps of 7 through five colours give 0, 2, 4, 1, 3, 0, and the upper row goes on
            // with 2, so no file has its own colour beside or above it.
            kit.Box(0.3f, 0.7f, 0.4f, 0.03f, new uint[] { Blue, GreenLight, Navy, Yellow, 0x8CC0E8 }[i * 7 % 5]).At(x, y, 0.16f).Line(0.4f);
            kit.Box(0.16f, 0.24f, 0.03f, 0.005f, Paper).At(x, y + 0.12f, 0.36f).Line(0);
        }
    }

    /// <summary>A machine for queue numbers, with a long strip of them hanging out.</summary>
    public static void TicketMachine(ShapeKit kit)
    {
        kit.Footprint = 0.45f;
        kit.Lathe(Brass, 10, (0, 0), (0.36f, 0), (0.08f, 0.16f), (0.08f, 1), (0, 1)).Gloss();
        // Sign applies this to all its pieces. Scaling comes before the tilt, so the extra depth
        // goes along the sign's own axis.
        Sign(kit, solid => solid.Scale(0.75f, 0.75f, 1.4f).Turn(-35, 0, 0).At(0, 1.4f, 0));
        kit.Strap(Paper, 0.03f, (0, 1, 0.25f, 0.14f), (0, 0.85f, 0.55f, 0.14f), (0.05f, 0.2f, 0.66f, 0.14f), (0.15f, 0.04f, 0.95f, 0.14f),
            (0.4f, 0.04f, 1.4f, 0.14f)).Line(0.5f);
    }

    /// <summary>A former mayor, asleep in marble.</summary>
    public static void Bust(ShapeKit kit)
    {
        kit.Footprint = 0.6f;
        kit.Box(0.95f, 0.2f, 0.95f, 0.05f, Green).At(0, 0.1f, 0);
        kit.Cylinder(0.38f, 0.34f, 0.8f, 0.03f, 10, Marble).Facets().At(0, 0.2f, 0);
        kit.Ball(0.45f, 12, Marble).Scale(1.2f, 0.7f, 0.8f).Fade(MarbleLight).At(0, 1.2f, 0);
        Hoop(kit, Brass, 0.34f, 0.06f, 12).Turn(40, 0, 0).At(0, 1.33f, 0.12f).Line(0.5f);
        kit.Ball(0.33f, 12, MarbleLight).At(0, 1.72f, 0);
        kit.Ball(0.13f, 8, Marble).Scale(1.5f, 0.6f, 0.7f).At(0.14f, 1.66f, 0.31f).Line(0.5f).Mirror();
        kit.Box(0.12f, 0.035f, 0.04f, 0.01f, Dark).At(0.13f, 1.84f, 0.28f).Line(0).Mirror();
        kit.Lathe(Navy, 12, (0, 0), (0.42f, 0), (0.42f, 0.05f), (0.24f, 0.07f), (0.27f, 0.45f), (0, 0.45f))
            .Turn(-24, 0, 0).At(0, 1.95f, -0.1f);
    }

    /// <summary>A metre of railing along x.</summary>
    public static void Balustrade(ShapeKit kit)
    {
        // The rails are 0.04 longer than their metre, so lengths set a metre apart overlap and
        // hide the joint. The balusters, from 0.1 to 0.8, end inside both rails.
        foreach (float y in new[] { 0.06f, 0.85f }) kit.Box(1.04f, 0.13f, 0.28f, 0.04f, OakLight).At(0, y, 0);
        for (int i = -1; i <= 1; i++) kit.Lathe(Oak, 6, (0.06f, 0.1f), (0.12f, 0.3f), (0.05f, 0.8f)).At(i * 0.33f, 0, 0).Line(0.5f);
    }

    /// <summary>Two metres of brass along x, with the slot for the fee.</summary>
    public static void PayGate(ShapeKit kit)
    {
        // The square lowers the bars outwards in an arch: 1.3 in the middle, then 1.27, 1.18 and
        // 1.03 at the ends.
        for (int i = -3; i <= 3; i++) kit.Tube(Brass, 6, (i * 0.28f, 0, 0, 0.05f), (i * 0.28f, 1.3f - i * i * 0.03f, 0, 0.05f)).Gloss();
        kit.Box(2, 0.12f, 0.14f, 0.03f, Brass).At(0, 0.8f, 0);
        kit.Cylinder(0.36f, 0.36f, 0.14f, 0.04f, 14, Yellow).Gloss().At(0, 1.32f, 0);
        kit.Box(0.36f, 0.04f, 0.09f, 0.01f, Dark).At(0, 1.46f, 0).Line(0);
    }

    public static void Strongbox(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        kit.Box(1.1f, 0.8f, 0.85f, 0.1f, Green).Fade(GreenLight).Gloss(0.5f).At(0, 0.42f, 0);
        // The bands are 0.06 deeper than the chest and stand out 0.03 at front and back; level
        // faces would flicker.
        kit.Box(0.16f, 0.86f, 0.91f, 0.04f, Brass).At(0.32f, 0.43f, 0).Mirror();
        kit.Box(0.24f, 0.28f, 0.1f, 0.04f, Yellow).At(0, 0.52f, 0.44f);
    }
}
