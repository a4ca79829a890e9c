/*
 * Builds beach furniture, a hut, toys and spilt food, standing on y 0 around the origin. Where
 * many pieces must move as one, a piece first gets its own place and then a transform shared by
 * the whole: Lean does this for the windbreak, and Chips takes the transform from its caller as a
 * callback. ChipCone passes an empty callback and so keeps the chips where they are built.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Promenade;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What people bring to the beach, and leave there.</summary>
static class BeachProps
{
    /// <summary>Along x.</summary>
    public static void Windbreak(ShapeKit kit, uint color)
    {
        kit.Creases = 0;
        // Strips 0.26 high are set 0.26 apart, so they touch. Just the lowest and the highest get
        // a line, and the cloth reads as one piece.
        for (int i = 0; i < 5; i++)
            Lean(kit.Box(2.3f, 0.26f, 0.14f, 0.01f, i % 2 == 0 ? color : Paper)
                .Glow(0.3f).At(0, 0.18f + i * 0.26f, 0).Line(i % 4 == 0 ? 0.7f : 0));
        for (int i = -1; i <= 1; i++) Lean(kit.Cylinder(0.09f, 0.09f, 1.55f, 0.04f, 8, WoodLight).At(i * 1.17f, 0, -0.04f));

        // Comes after a piece's own At, so strips and posts tilt about the same axis and stay
        // together.
        static void Lean(Solid solid) => solid.Turn(-16, 0, 0).At(0, 0, 0.15f);
    }

    public static void Deckchair(ShapeKit kit)
    {
        kit.Footprint = 0.6f;
        // The middle point at 0.3 lies below both ends, 0.42 and 1.08, and makes the cloth sag.
        // For negative odd i the remainder is -1, still not 0, so the stripes alternate across the
        // middle.
        for (int i = -2; i <= 2; i++)
            kit.Strap(i % 2 == 0 ? Blue : Paper, 0.05f, (i * 0.15f, 0.42f, 0.55f, 0.08f),
                (i * 0.15f, 0.3f, 0.05f, 0.08f), (i * 0.15f, 1.08f, -0.55f, 0.08f))
                .Line(0.3f);
        kit.Tube(WoodLight, 6, (0.43f, 0, 0.45f, 0.05f), (0.43f, 1.14f, -0.58f, 0.05f)).Mirror();
        // Runs against the first pair, low where that is high, so that the frame crosses when seen
        // from the side.
        kit.Tube(WoodLight, 6, (0.43f, 0.45f, 0.6f, 0.05f), (0.43f, 0, -0.55f, 0.05f)).Mirror();
        kit.Box(0.96f, 0.1f, 0.1f, 0.03f, WoodLight).At(0, 1.12f, -0.57f);
    }

    public static void Parasol(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Tube(Paper, 6, (0, 0, 0, 0.06f), (0, 2.2f, 0, 0.05f));
        Joinery.Canopy(kit, 1.05f, 0.45f, 8, [Yellow, Paper], solid => solid.At(0, 1.7f, 0));
    }

    public static void Hut(ShapeKit kit, uint color)
    {
        for (int i = -2; i <= 2; i++) kit.Box(0.36f, 1.6f, 1.5f, 0.02f, i % 2 == 0 ? color : Paper).At(i * 0.36f, 0.8f, 0).Line(0.4f);
        kit.Plate(Paper, 1.5f, (-0.9f, 0), (0.9f, 0), (0, 0.6f)).At(0, 1.6f, 0);
        // The gable rises 0.6 over 0.9, a slope of about 33.7 degrees, which the -33 follows;
        // Mirror makes the other half of the roof.
        kit.Box(1.25f, 0.13f, 1.8f, 0.04f, color).Turn(0, 0, -33).At(0.5f, 1.95f, 0).Mirror();
        kit.Box(0.66f, 1.2f, 0.1f, 0.04f, Navy).At(0, 0.62f, 0.76f).Line(0.5f);
    }

    public static void Sandcastle(ShapeKit kit)
    {
        const uint Wet = 0xC0A878, Dry = 0xEEDCAC;
        kit.Footprint = 0.9f;
        kit.Box(1, 0.45f, 1, 0.05f, Wet).Fade(Dry).At(0, 0.22f, 0);
        foreach (int z in Sides) kit.Cylinder(0.27f, 0.2f, 0.7f, 0.03f, 8, Wet).Fade(Dry).At(0.48f, 0, z * 0.48f).Mirror();
        kit.Cylinder(0.34f, 0.26f, 0.7f, 0.03f, 8, Wet).Fade(Dry).At(0, 0.4f, 0);
        kit.Box(0.26f, 0.3f, 0.05f, 0.02f, Navy).At(0, 0.15f, 0.5f).Line(0);
        kit.Tube(Paper, 5, (0, 1.1f, 0, 0.03f), (0, 1.65f, 0, 0.03f)).Line(0.5f);
        kit.Plate(Blue, 0.04f, (0, 0), (0.45f, 0.14f), (0, 0.3f)).At(0, 1.35f, 0).Line(0.5f);
    }

    public static void Ball(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Ball(0.32f, 12, Paper).Gloss().At(0, 0.32f, 0);
        // A shell of 0.335 squeezed to 0.55 of its width breaks through the white ball of 0.32
        // just near its middle plane, as a stripe about 0.13 wide. The second one is turned by 90
        // degrees to cross it.
        for (int i = 0; i < 2; i++)
            kit.Ball(0.335f, 12, i == 0 ? Blue : Yellow).Scale(0.55f, 1, 1).Turn(25, i * 90, 0).At(0, 0.32f, 0).Line(0);
    }

    /// <summary>The shop's sign, as tall as a child.</summary>
    public static void ChipCone(ShapeKit kit)
    {
        kit.Footprint = 0.6f;
        kit.Cylinder(0.5f, 0.42f, 0.2f, 0.05f, 12, Navy);
        Chips(kit, _ => { });
    }

    /// <summary>
    /// Calls put once for every piece, after the piece has its place in the bag, so a caller can
    /// scale, tilt and move the whole by treating each piece alike.
    /// </summary>
    public static void Chips(ShapeKit kit, Action<Solid> put)
    {
        put(kit.Cylinder(0.14f, 0.58f, 1.15f, 0.03f, 12, Paper));
        for (int i = 0; i < 2; i++)
            put(kit.Cylinder(0.33f + i * 0.15f, 0.4f + i * 0.15f, 0.17f, 0.01f, 12, Blue).At(0, 0.42f + i * 0.38f, 0).Line(0));
        // The first chip stands upright in the middle. The other seven are tilted by 16 degrees
        // and spread by 51, nearly a full turn, with lengths of 0.8, 0.94 and 1.08.
        for (int i = 0; i < 8; i++)
            put(kit.Box(0.18f, 0.8f + i % 3 * 0.14f, 0.18f, 0.03f, Chip)
                .Fade(ChipLight).At(0, 0.5f, i == 0 ? 0 : 0.2f).Turn(i == 0 ? 0 : 16, i * 51, 0)
                .At(0, 0.85f, 0).Line(0.6f));
    }

    public static void DroppedChips(ShapeKit kit)
    {
        for (int i = 0; i < 2; i++) kit.Box(0.1f, 0.08f, 0.42f, 0.02f, 0xE4CC8C).Turn(0, i * 55, 0).At(i * 0.28f, 0.08f, 0).Line(0.3f);
    }
}
