/*
 * Builds the winged teapot and the kiosk of a pit stop from solids added to a ShapeKit. Angel
 * splits its solids into the parts "body", "left" and "right", and AngelClips moves them by those
 * names, while Kiosk has no named parts and stands still.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The angel and the kiosk of a pit stop.</summary>
static class TeaStop
{
    /// <summary>A teapot with wings and a halo.</summary>
    public static void Angel(ShapeKit kit)
    {
        kit.Footprint = 0.6f;
        kit.Part("body", 0, 1.3f, 0);
        kit.Ball(0.62f, 18, 0xDCE8FA).Scale(1, 0.88f, 0.95f).Fade(0xFFFFFF).Gloss().At(0, 1.3f, 0);
        kit.Lathe(Blue, 14, (0.36f, 1.72f), (0.3f, 1.86f), (0.06f, 1.94f), (0.11f, 2.04f), (0, 2.1f)).Gloss();
        kit.Limb(Paper, 8, (0.5f, 1.1f, 0.1f, 0.17f), (0.82f, 1.25f, 0.15f, 0.12f), (0.98f, 1.62f, 0.15f, 0.08f));
        Hoop(kit, Blue, 0.26f, 0.07f).Turn(90, 0, 0).At(-0.7f, 1.32f, 0.1f);
        Hoop(kit, 0xFFE45C, 0.36f, 0.055f).Glow().At(0, 2.42f, -0.1f).Line(0.5f);
        kit.Ball(0.075f, 8, Pupil).Scale(1, 1.3f, 0.6f).At(0.2f, 1.54f, 0.49f).Line(0).Mirror();
        kit.Ball(0.09f, 8, 0xFFB8A0).Scale(1.2f, 0.8f, 0.4f).At(0.35f, 1.38f, 0.48f).Line(0).Mirror();
        kit.Limb(Pupil, 5, (-0.12f, 1.38f, 0.58f, 0.022f), (0, 1.3f, 0.6f, 0.026f), (0.12f, 1.38f, 0.58f, 0.022f)).Line(0);
        foreach (int side in Sides)
        {
            kit.Part(side < 0 ? "left" : "right", side * 0.3f, 1.5f, -0.45f);
            // Three feathers fan out from one shoulder. The first At pushes a feather outwards,
            // Turn swings it about the origin, and the second At carries it to the shoulder. On
            // the right side the radii are 0.5, 0.43 and 0.36 and the angles 48, 24 and 0 degrees.
            for (int i = 0; i < 3; i++)
                kit.Ball(0.5f - i * 0.07f, 8, Glass).Scale(1, 0.32f, 0.16f)
                    .Fade(0xFFFFFF).At(side * 0.5f, 0, 0).Turn(-30, 0, side * (48 - i * 24))
                    .At(side * 0.3f, 1.55f, -0.45f);
        }
    }

    /// <summary>
    /// The wings swing by opposite signs, because they are mirror images and have to beat up and
    /// down together.
    /// </summary>
    public static readonly Dictionary<string, Clip> AngelClips = new()
    {
        ["idle"] = new Clip(1.4f, loops: true).Move("body", (0, 0, 0, 0), (0.7f, 0, 0.2f, 0))
            .Swing("left", 0, 0, 18).Swing("right", 0, 0, -18),
    };

    public static void Kiosk(ShapeKit kit)
    {
        kit.Footprint = 1.1f;
        kit.Box(1.9f, 0.8f, 1, 0.07f, 0x2E9A8C).Fade(0x4FC2A4).At(0, 0.6f, 0);
        kit.Box(2.1f, 0.1f, 1.2f, 0.04f, WoodLight).At(0, 1.03f, 0.05f);
        Hoop(kit, Wood, 0.28f, 0.08f).Turn(90, 0, 0).At(0.55f, 0.35f, 0.55f).Mirror();
        kit.Tube(Paper, 6, (0.92f, 1, -0.45f, 0.05f), (0.92f, 2.45f, -0.45f, 0.05f)).Mirror();
        // The step of 0.38 equals the width of a strip, so six strips from x = -0.95 to 0.95 close
        // the awning without gaps. The ball under each has radius 0.19, half a strip, and makes
        // its scallop.
        for (int i = 0; i < 6; i++)
        {
            uint color = i % 2 == 0 ? Yellow : Paper;
            kit.Box(0.38f, 0.08f, 0.9f, 0.02f, color).Turn(18, 0, 0).At(i * 0.38f - 0.95f, 2.42f, -0.35f).Line(0.6f);
            kit.Ball(0.19f, 8, color).Scale(1, 0.8f, 0.3f).At(i * 0.38f - 0.95f, 2.24f, 0.08f).Line(0.6f);
        }
        for (int i = -1; i <= 1; i++)
        {
            kit.Cylinder(0.17f, 0.2f, 0.3f, 0.04f, 10, new uint[] { 0x7FB2FF, 0xA8FFC0, Yellow }[i + 1])
                .Gloss().At(i * 0.58f, 1.08f, 0.3f).Line(0.6f);
            kit.Cylinder(0.18f, 0.16f, 0.08f, 0.02f, 10, Paper).At(i * 0.58f, 1.38f, 0.3f).Line(0.6f);
        }
    }
}
