/*
 * Builds the stalls, rides and fittings of a fair out of simple solids added straight to the kit.
 * Most methods stand alone and build around the origin. BigWheel is a stand and a turning part
 * filled by Wheel, which draws around its own hub and leaves the placing to `put`. Mirror adds a
 * twin across x = 0, so paired things are given once, for the +x side.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Pier;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Stalls and rides of the pier.</summary>
static class FairProps
{
    /// <summary>A round tent with a lit counter.</summary>
    public static void Stall(ShapeKit kit, uint color)
    {
        kit.Footprint = 1;
        kit.Cylinder(0.85f, 0.85f, 0.7f, 0.05f, 12, color).Fade(Paper, 3);
        kit.Cylinder(0.7f, 0.7f, 0.8f, 0.02f, 12, Bulb).Glow(0.8f).At(0, 0.7f, 0).Line(0);
        Joinery.Canopy(kit, 1.1f, 0.85f, 10, [color, Paper], solid => solid.Glow(0.25f).At(0, 1.6f, 0));
        // The turn comes after the move, so it carries each bulb round the tent; the other way
        // about, all ten would end up in one spot. Ten steps of 36 degrees close the ring, one
        // bulb to each side of the canopy.
        for (int i = 0; i < 10; i++) kit.Ball(0.08f, 6, Bulb).Glow().At(0, 1.55f, 1.1f).Turn(0, i * 36, 0).Line(0);
        Joinery.Star(kit, Yellow, 0.26f).Glow(0.7f).Turn(-30, 0, 0).At(0, 2.62f, 0);
    }

    public static void Dodgem(ShapeKit kit, uint color)
    {
        kit.Footprint = 0.9f;
        // Bumper and body are both stretched by 1.4 along z, so the rim stays even around the car,
        // whose lamps are at +z.
        Hoop(kit, Dark, 0.62f, 0.15f).Scale(1, 1, 1.4f).At(0, 0.17f, 0);
        kit.Ball(0.6f, 14, color).Scale(1, 0.62f, 1.4f).Fade(Paper, 4).Gloss().Glow(0.15f).At(0, 0.36f, 0);
        kit.Box(0.7f, 0.16f, 0.6f, 0.07f, Navy).At(0, 0.68f, -0.12f);
        kit.Box(0.76f, 0.45f, 0.18f, 0.08f, Paper).At(0, 0.82f, -0.48f);
        Hoop(kit, Paper, 0.15f, 0.04f, 10).Turn(-40, 0, 0).At(0, 0.85f, 0.18f).Line(0.5f);
        kit.Ball(0.11f, 6, Bulb).Glow().At(0.26f, 0.5f, 0.7f).Line(0.4f).Mirror();
        kit.Tube(Steel, 5, (0, 0.6f, -0.68f, 0.04f), (0, 2, -0.72f, 0.035f));
        kit.Ball(0.1f, 6, Cyan).Glow().At(0, 2.05f, -0.72f).Line(0);
    }

    public static void Balloons(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Cylinder(0.25f, 0.2f, 0.25f, 0.04f, 8, Navy);
        for (int i = 0; i < 4; i++)
        {
            var (x, z) = Paving.Around(i, 4, 0.36f);
            // The string ends at 1.3 and the balloon, 0.36 from centre to foot, begins at 1.24, so
            // they overlap. Both need the same Sway, or they would drift apart.
            kit.Tube(Paper, 4, (0, 0.2f, 0, 0.02f), (x, 1.3f + i * 0.16f, z, 0.02f)).Line(0).Sway(0.3f, 1.6f);
            // There is one colour for each turn of the loop; more balloons than colours would run
            // past the end of the array.
            kit.Ball(0.3f, 10, new[] { Blue, Yellow, Teal, Paper }[i])
                .Scale(1, 1.2f, 1).Gloss().Glow(0.3f).At(x, 1.6f + i * 0.16f, z).Sway(0.3f, 1.6f);
        }
    }

    /// <summary>Upright, facing the camera; its part "wheel" turns.</summary>
    public static void BigWheel(ShapeKit kit)
    {
        kit.Part("stand");
        kit.Tube(Paper, 6, (0.9f, 0, -0.2f, 0.11f), (0, 2, -0.2f, 0.09f)).Mirror();
        // The pivot must equal the offset given to Wheel, or the wheel would swing about a point
        // beside its hub. At height 2, the rim of 1.5 and its cabins of 0.27 clear the ground by
        // 0.23.
        kit.Part("wheel", 0, 2, 0);
        Wheel(kit, solid => solid.At(0, 2, 0));
    }

    public static void Wheel(ShapeKit kit, Action<Solid> put)
    {
        put(Hoop(kit, Paper, 1.5f, 0.07f, 20).Glow(0.4f).Turn(90, 0, 0));
        put(Joinery.Star(kit, Yellow, 0.42f, 0.3f).Glow(0.8f));
        for (int i = 0; i < 8; i++)
        {
            // Around gives a point on a level circle; reading its second value as y stands the
            // circle upright. With eight cabins, an even number, the two colours alternate all the
            // way round.
            var (x, y) = Paving.Around(i, 8, 1.5f);
            put(kit.Tube(Cyan, 4, (0, 0, 0, 0.04f), (x, y, 0, 0.04f)).Glow(0.6f).Line(0.4f));
            put(kit.Ball(0.27f, 8, i % 2 == 0 ? Yellow : Blue).Glow(0.4f).At(x, y, 0.08f));
        }
    }

    /// <summary>The hoopla's plinth, on which the prize stands.</summary>
    public static void Podium(ShapeKit kit)
    {
        kit.Cylinder(0.9f, 0.85f, 0.12f, 0.04f, 16, Blue).Glow(0.2f);
        for (int i = 0; i < 10; i++) kit.Ball(0.08f, 6, Bulb).Glow().At(0, 0.14f, 0.76f).Turn(0, i * 36, 0).Line(0);
    }

    /// <summary>A round cage, open at the top.</summary>
    public static void Cage(ShapeKit kit)
    {
        for (int i = 0; i < 10; i++)
            kit.Tube(Brass, 5, (0, 0, 0.92f, 0.045f), (0, 1.3f, 0.92f, 0.045f)).Glow(0.25f).Turn(0, i * 36, 0).Line(0.6f);
        Hoop(kit, Yellow, 0.92f, 0.07f).Glow(0.3f).At(0, 1.3f, 0);
    }

    /// <summary>The doors of the Ghost Train, two metres wide: shut, or with something looking out.</summary>
    public static void GhostGate(ShapeKit kit, bool open)
    {
        kit.Box(2.1f, 2.3f, 0.3f, 0.1f, Navy).At(0, 1.15f, 0);
        // The front of this panel is at z = 0.19 and the frame's at 0.15, so it is seen whole,
        // dark when shut and glowing when open.
        kit.Box(1.7f, 2, 0.3f, 0.02f, open ? VioletDark : Dark).Glow(open ? 0.8f : 0).At(0, 1, 0.04f).Line(0);
        kit.Ball(0.4f, 10, Paper).Scale(1, 1.2f, 0.6f).Glow(0.5f).At(0, 2.4f, 0.3f);
        kit.Ball(0.08f, 6, Dark).At(0.14f, 2.55f, 0.5f).Line(0).Mirror();
        if (open) kit.Ball(0.13f, 8, Eye).Glow().At(0.22f, 1.2f, 0.2f).Line(0).Mirror();
        // Shut, the bars spread over the doorway at 0.14, 0.42 and 0.7 on both sides; open, they
        // bunch at 0.8, 0.9 and 1, by its edges.
        for (int i = 0; i < 3; i++)
            kit.Box(0.12f, 1.9f, 0.1f, 0.03f, Brass).At(open ? 0.8f + i * 0.1f : 0.14f + i * 0.28f, 0.95f, 0.26f).Mirror();
    }
}
