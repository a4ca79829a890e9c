/*
 * Builds Fern in two poses, armed and at home with a crow on her hand. HeroRig calls Figure first,
 * which adds legs, trunk, pole and head, and then Arm once for each arm in the part that it has
 * just opened. Solids join the part opened last but keep coordinates of the whole figure, so the
 * order of the calls decides what moves with what. The part names are those that the clips in
 * CrewClips turn.
 */
using System.Numerics;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Fern, a scarecrow on holiday: a sack for a head, a very wide hat, a flowery shirt, and still on her pole.</summary>
static class Fern
{
    const uint Sack = 0xE3BC84, SackLight = 0xF7DFB0, Straw = 0xF2B936,
        StrawLight = 0xFFE68A, Wood = 0xA9692F, Shirt = 0x1FA9D8, ShirtLight = 0x66D8F5;

    static readonly HeroRig rig = new(Figure, Arm, Shoulders: 0.31f);

    /// <summary>
    /// The negative lean tips her backwards as she runs; the clip turns head and arms the other way
    /// to keep them level.
    /// </summary>
    public static Sculpture Armed =>
        new(rig.Armed, CrewClips.Armed(CrewClips.Run(0.66f, stride: 62, bounce: 0.14f, roll: 7, lean: -4), breath: 3.4f));

    // as in a stiff breeze
    public static Sculpture AtHome =>
        new(rig.AtHome(CrowOnHand), CrewClips.AtHome(breath: 4, wave: CrewClips.Wave(2.2f, raised: 100, times: 2)
        .Turn("body", (0.5f, 0, 0, 12), (1.1f, 0, 0, -9), (1.7f, 0, 0, 7))
        .Turn("head", (0.7f, 0, 0, 16), (1.3f, 0, 0, -14), (1.9f, 0, 0, 8))));

    static void Arm(ShapeKit kit, ArmPose arm)
    {
        arm.Sleeve(kit, Shirt, 0.115f, 0.1f, 0.11f).Fade(ShirtLight);
        // The straw carries on along the forearm for 0.24, whatever the pose. Elbow and hand must
        // not coincide, or there is no direction to normalize.
        Tuft(kit, arm.Hand, Vector3.Normalize(arm.Hand - arm.Elbow) * 0.24f);
    }

    static void CrowOnHand(ShapeKit kit, Vector3 hand) => Crow.Perched(kit, hand + new Vector3(0.04f, 0.28f, 0));

    static void Tuft(ShapeKit kit, Vector3 root, Vector3 way)
    {
        for (int i = 0; i < 5; i++)
        {
            // Steps of 1.26 radians are about 72 degrees, so five tips go once round a circle of
            // 0.1. Nothing is random, and the tuft comes out the same each time.
            var tip = root + way + new Vector3(MathF.Sin(i * 1.26f), MathF.Cos(i * 1.26f), MathF.Sin(i * 2.5f)) * 0.1f;
            kit.Tube(i % 2 == 0 ? Straw : StrawLight, 5, (root.X, root.Y, root.Z, 0.06f), (tip.X, tip.Y, tip.Z, 0.015f)).Line(0.6f);
        }
    }

    /// <summary>
    /// `place` is called for the six petals and the heart in turn, so it must move each of them
    /// alike.
    /// </summary>
    static void Flower(ShapeKit kit, float radius, uint heart, Action<Solid> place)
    {
        for (int i = 0; i < 6; i++)
            place(kit.Ball(radius * 0.42f, 6, White).Scale(1, 1.2f, 0.35f).At(0, radius * 0.66f, 0).Turn(0, 0, i * 60).Line(0));
        place(kit.Ball(radius * 0.4f, 8, heart).Scale(1, 1, 0.7f).Line(0));
    }

    static void Figure(ShapeKit kit)
    {
        kit.Footprint = 0.66f;
        kit.Creases = 0.3f;
        HeroRig.Legs(kit, 0.16f, 0.06f, Wood, x =>
        {
            kit.Cylinder(0.11f, 0.13f, 0.28f, 0.03f, 12, Yellow).Fade(0xFFDD70).Gloss(0.6f).At(x, 0.02f, 0);
            kit.Box(0.23f, 0.15f, 0.38f, 0.07f, Yellow).Gloss(0.6f).At(x, 0.075f, 0.08f);
        });
        kit.Part("body", 0, 0.68f, 0);
        kit.Lathe(Shirt, 18, (0, 0.62f), (0.36f, 0.6f), (0.29f, 0.86f), (0.3f, 1.12f), (0.18f, 1.24f), (0, 1.26f))
            .Scale(1, 1, 0.82f).Fade(ShirtLight);
        // Moved to the front first and then turned about the body's axis, two flowers land on the
        // chest and two on the back.
        foreach (var (turn, y) in new[] { (-28, 1.02f), (30, 0.8f), (150, 1f), (205, 0.8f) })
            Flower(kit, 0.09f, Yellow, petal => petal.At(0, y, 0.275f).Turn(0, turn, 0));
        for (int i = 0; i < 9; i++) kit.Tube(Straw, 5, (0, 0.66f, 0.22f, 0.075f), (0, 0.44f, 0.35f, 0.015f)).Turn(0, i * 40, 0).Line(0.6f);
        kit.Cylinder(0.2f, 0.17f, 0.08f, 0.03f, 14, White).At(0, 1.21f, 0.03f);
        kit.Part("bag", 0, 1.1f, -0.28f, on: "body");                   // the pole
        kit.Box(0.1f, 0.95f, 0.1f, 0.02f, Wood).Fade(0xD9A066).At(0, 0.92f, -0.32f);
        kit.Box(1.5f, 0.1f, 0.1f, 0.02f, Wood).Fade(0xD9A066).At(0, 1.2f, -0.32f);
        // It hangs on "bag", so the towel follows the pole's sway and adds its own.
        kit.Part("scarf", -0.62f, 1.2f, -0.32f, on: "bag");             // a beach towel
        kit.Strap(White, 0.05f, (-0.6f, 1.27f, -0.34f, 0.12f), (-0.6f, 1.05f, -0.4f, 0.13f), (-0.6f, 0.82f, -0.4f, 0.13f));
        kit.Box(0.27f, 0.08f, 0.07f, 0.01f, Blue).At(-0.6f, 0.92f, -0.4f).Line(0);
        Head(kit);
    }

    static void Head(ShapeKit kit)
    {
        kit.Part("head", 0, 1.26f, 0, on: "body");
        kit.Blob(0.3f, 24, Sack, 0.012f, 2).Scale(1.08f, 1, 1).Fade(SackLight, 0.7f).At(0, 1.52f, 0.06f);
        kit.Tube(Orange, 8, (0, 1.5f, 0.33f, 0.05f), (0, 1.49f, 0.52f, 0)).Line(0.5f);
        HeroRig.Smile(kit, 1.385f, 0.335f, 0xFF9080);
        foreach (float x in new[] { -0.055f, 0, 0.055f }) kit.Box(0.014f, 0.075f, 0.02f, 0.004f, 0x7A2A33).At(x, 1.39f, 0.345f).Line(0);
        foreach (int s in Sides) Tuft(kit, new(0.28f * s, 1.62f, 0), new(0.12f * s, -0.26f, -0.02f));
        HeroRig.Eyes(kit, 0.125f, 1.57f, 0.335f, 0.058f);
        // Eyes has opened the part "eyes", so the hat needs its own part here. What should move
        // with the head alone goes before that call.
        kit.Part("tail", 0, 1.72f, 0, on: "head");                      // the hat
        PlaceOnHead(kit.Lathe(Straw, 22, (0, 0), (0.6f, -0.03f), (0.62f, 0.02f), (0.3f, 0.08f), (0, 0.08f)).Fade(StrawLight)
            .Warp(p => p with { Y = p.Y + MathF.Sin(p.X * 7) * p.Z * 0.06f }));
        PlaceOnHead(kit.Lathe(Straw, 16, (0, 0.05f), (0.29f, 0.05f), (0.22f, 0.28f), (0.11f, 0.46f), (0, 0.52f))
            .Lean(0.1f, -0.12f).Fade(StrawLight));
        PlaceOnHead(kit.Cylinder(0.305f, 0.275f, 0.11f, 0.02f, 16, Blue).At(0, 0.07f, 0).Line(0.7f));
        Flower(kit, 0.14f, Orange, petal => PlaceOnHead(petal.Turn(-25, 0, 0).At(0, 0.2f, 0.32f).Turn(0, -35, 0)));

        // The hat's pieces are modelled upright around the origin. Sending them all through this
        // one tilt and lift keeps them together.
        static void PlaceOnHead(Solid piece) => piece.Turn(-18, 0, 4).At(0, 1.73f, 0.01f);
    }
}
