/*
 * Models a baker in two poses that share one figure. Armed and AtHome call Figure first, since
 * their arms hang on the body it makes. Armed puts both arms under one part, so they move together
 * with the weapon, while AtHome hangs armL and armR on the body. A solid joins the part named
 * last, and its position is given in the figure's own space, not from the part's pivot, so the
 * order of the Part calls matters. Left and right come from a factor of -1 or 1.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Otto Crumb, baker: a tall hat, a moustache, oven gloves, and the morning's bread on his back.</summary>
static partial class Otto
{
    const uint Skin = 0xF5B48C, Hair = 0x8A4A22, HairLight = 0xC47A38, Crust = 0xD98A3A, CrustLight = 0xF7C06A, Wicker = 0xB9793E;

    /// <summary>Ready for a fight; what he holds hangs on "grip".</summary>
    public static void Armed(ShapeKit kit)
    {
        Figure(kit);
        kit.Part("arms", 0, 1.10f, 0.04f, on: "body");
        // Goes straight into arms, so this pose has no armR for a clip to turn.
        Arm(kit, (0.44f, 1.15f, 0), (0.57f, 1.05f, 0.12f), (0.52f, 0.99f, 0.36f), (0.27f, 1.01f, 0.58f));
        kit.Part("grip", 0.14f, 1.08f, 0.60f, on: "arms");
        // Begun after grip, so that the left arm can leave the weapon and wave while the grip
        // stays with arms.
        kit.Part("armL", -0.44f, 1.15f, 0, on: "arms");
        Arm(kit, (-0.44f, 1.15f, 0), (-0.55f, 1.05f, 0.20f), (-0.42f, 0.99f, 0.52f), (-0.04f, 0.99f, 0.80f));
    }

    /// <summary>At home, with a tray of buns to offer.</summary>
    public static void AtHome(ShapeKit kit)
    {
        Figure(kit);
        kit.Part("armR", 0.44f, 1.15f, 0, on: "body");
        Arm(kit, (0.44f, 1.15f, 0), (0.60f, 1.00f, 0.02f), (0.68f, 0.90f, 0.16f), (0.66f, 0.96f, 0.38f));
        kit.Cylinder(0.25f, 0.30f, 0.055f, 0.02f, 22, 0xB9C6E2).Gloss(0.7f).At(0.68f, 1.08f, 0.40f);
        // The tray's top is at 1.08 + 0.055 = 1.135. A bun is squashed to a half-height of 0.115 ×
        // 0.8 = 0.092, so at 1.19 it sinks about 0.04 into the tray and does not seem to float.
        foreach (var (x, z) in new[] { (0.57f, 0.47f), (0.80f, 0.46f), (0.68f, 0.28f) })
        {
            kit.Ball(0.115f, 14, Crust).Scale(1, 0.8f, 1).Fade(CrustLight).At(x, 1.19f, z).Line(0.7f);
            kit.Ball(0.035f, 8, Red).Gloss().At(x, 1.295f, z).Line(0.5f);
        }
        kit.Part("armL", -0.44f, 1.15f, 0, on: "body");
        Arm(kit, (-0.44f, 1.15f, 0), (-0.59f, 1.01f, 0), (-0.66f, 0.86f, 0.05f), (-0.66f, 0.71f, 0.12f));
    }

    /// <summary>
    /// The limb runs from upper through elbow to hand; shoulder serves for the top of the sleeve
    /// and, by the sign of its x, for the side of the thumb.
    /// </summary>
    static void Arm(
        ShapeKit kit, (float X, float Y, float Z) shoulder, (float X, float Y, float Z) upper, (float X, float Y, float Z) elbow,
        (float X, float Y, float Z) hand)
    {
        kit.Limb(Skin, 14, (upper.X, upper.Y, upper.Z, 0.115f),
            (elbow.X, elbow.Y, elbow.Z, 0.12f), (hand.X, hand.Y, hand.Z, 0.10f)).Fade(0xFFD2AE);
        kit.Ball(0.18f, 18, White).Fade(0xFFFFFF).At(shoulder.X, shoulder.Y, shoulder.Z);
        kit.Ball(0.155f, 16, White).Fade(0xFFFFFF).At(upper.X, upper.Y + 0.02f, upper.Z);
        kit.Ball(0.145f, 16, Yellow).Fade(0xFFDD70).At(hand.X, hand.Y, hand.Z + 0.02f);
        // The thumb points to the figure's middle: a shoulder at x = 0.44 has sign 1 and puts it
        // 0.11 below the hand's x, one at -0.44 puts it 0.11 above.
        kit.Ball(0.06f, 10, Yellow).Fade(0xFFDD70).Scale(1, 1.4f, 1)
            .At(hand.X - MathF.Sign(shoulder.X) * 0.11f, hand.Y + 0.06f, hand.Z + 0.08f);
    }

    static void Figure(ShapeKit kit)
    {
        kit.Footprint = 0.74f;
        kit.Creases = 0.32f;
        kit.Part("hips", 0, 0.56f, 0);
        kit.Box(0.66f, 0.22f, 0.46f, 0.10f, Navy).At(0, 0.54f, 0);
        foreach (int s in Sides) Leg(kit, s, s < 0 ? "L" : "R");
        kit.Part("body", 0, 0.70f, 0);
        kit.Lathe(White, 28, (0, 0.84f), (0.49f, 0.84f), (0.47f, 1.00f), (0.41f, 1.15f), (0.28f, 1.27f), (0, 1.30f))
            .Scale(1, 1, 0.88f).Fade(0xFFFFFF);
        // The upper button sits further back, 0.365 against 0.40, because the coat narrows towards
        // the neck.
        foreach (int s in Sides)
        {
            kit.Ball(0.036f, 10, Navy).Gloss().At(0.12f * s, 1.00f, 0.40f).Line(0);
            kit.Ball(0.036f, 10, Navy).Gloss().At(0.12f * s, 1.11f, 0.365f).Line(0);
        }
        kit.Cylinder(0.33f, 0.28f, 0.13f, 0.06f, 22, Blue).Fade(0x5FA4FF).At(0, 1.19f, 0.02f);
        // A part of its own, so that clips can squash the belly without squashing the coat or the
        // head.
        kit.Part("belly", 0, 0.74f, 0, on: "body");
        kit.Lathe(Blue, 28, (0, 0.44f), (0.41f, 0.44f), (0.49f, 0.56f), (0.525f, 0.72f), (0.505f, 0.88f), (0, 0.88f))
            .Scale(1, 1, 0.9f).Fade(0x4C97FF, 1.2f).At(0, 0, 0.02f);
        kit.Cylinder(0.53f, 0.515f, 0.08f, 0.03f, 28, Yellow).Scale(1, 1, 0.9f).At(0, 0.83f, 0.02f).Line(0.7f);
        kit.Box(0.32f, 0.19f, 0.07f, 0.03f, White).Turn(8, 0, 0).At(0, 0.655f, 0.465f).Line(0.6f);
        kit.Ball(0.05f, 10, Crust).Scale(1.7f, 0.9f, 0.4f).Turn(0, 0, 20).At(0, 0.655f, 0.505f).Line(0);
        kit.Part("scarf", 0, 0.87f, -0.44f, on: "belly");               // the apron's strings
        foreach (int s in Sides)
            kit.Strap(Yellow, 0.05f, (0.03f * s, 0.86f, -0.45f, 0.05f),
                (0.14f * s, 0.74f, -0.54f, 0.065f), (0.20f * s, 0.56f, -0.58f, 0.075f));
        Basket(kit);
        Head(kit);
    }

    static void Basket(ShapeKit kit)
    {
        kit.Part("bag", 0, 1.10f, -0.32f, on: "body");
        kit.Box(0.52f, 0.34f, 0.24f, 0.05f, Wicker).Taper(1.18f, 1.2f).Fade(0xD9A066).At(0, 1.08f, -0.50f);
        kit.Box(0.67f, 0.08f, 0.34f, 0.035f, 0xE8BC80).At(0, 1.25f, -0.50f).Line(0.7f);
        // A loaf is built upright from the origin, tipped and then moved, so it leans about its
        // lower end. The shift in x has the opposite sign to lean, which is the side it tips to:
        // 34 gives -0.102 and -50 gives 0.15, so the loaves fan out.
        foreach (var (lean, length) in new[] { (34f, 0.62f), (-26f, 0.70f), (-50f, 0.56f) })
        {
            kit.Limb(Crust, 12, (0, 0, 0, 0.07f), (0, length * 0.5f, 0, 0.095f), (0, length * 0.9f, 0, 0.08f), (0, length, 0, 0.02f))
                .Fade(CrustLight).Turn(-14, 0, lean).At(-lean * 0.003f, 1.12f, -0.52f);
            // The cuts are set along the upright loaf and then take the loaf's own Turn and At.
            // Those must stay alike in both chains, or the cuts leave the crust.
            foreach (float along in new[] { 0.5f, 0.7f })
                kit.Ball(0.03f, 8, 0xFFEFC8).Scale(2.2f, 0.8f, 1).Turn(0, 0, 30)
                    .At(0, length * along, -0.075f).Turn(-14, 0, lean).At(-lean * 0.003f, 1.12f, -0.52f).Line(0);
        }
    }

    static void Head(ShapeKit kit)
    {
        kit.Part("head", 0, 1.27f, 0, on: "body");
        kit.Ball(0.31f, 28, Skin, 16).Scale(1.12f, 0.96f, 1).Fade(0xFFD9B8, 0.7f).At(0, 1.50f, 0.07f);
        kit.Ball(0.075f, 14, 0xF59A7E).Scale(1.1f, 0.9f, 0.9f).Gloss(0.4f).At(0, 1.47f, 0.395f).Line(0.5f);
        kit.Ball(0.05f, 10, 0x9C3F3A).Scale(1.2f, 0.7f, 0.4f).At(0, 1.325f, 0.315f).Line(0);
        kit.Ball(0.075f, 12, Skin).Scale(0.6f, 1, 0.8f).At(0.355f, 1.49f, 0.05f).Mirror();
        kit.Ball(0.29f, 18, Hair).Scale(1.16f, 0.62f, 0.9f).Fade(HairLight).At(0, 1.56f, -0.04f);
        foreach (int s in Sides)
        {
            kit.Ball(0.062f, 12, 0xFF9080).Glow(0.4f).Scale(1, 0.7f, 0.25f).Turn(0, 38 * s, 0).At(0.235f * s, 1.46f, 0.295f).Line(0);
            // Starts 0.005 from the middle with a radius of 0.045, so the two halves of the
            // moustache merge under the nose.
            kit.Limb(Hair, 10, (0.005f * s, 1.405f, 0.375f, 0.045f),
                (0.10f * s, 1.38f, 0.365f, 0.062f), (0.20f * s, 1.365f, 0.325f, 0.048f),
                (0.30f * s, 1.42f, 0.285f, 0)).Fade(HairLight).Line(0.7f);
            kit.Limb(Hair, 8, (0.06f * s, 1.672f, 0.325f, 0.018f),
                (0.13f * s, 1.662f, 0.312f, 0.028f), (0.20f * s, 1.622f, 0.29f, 0.014f)).Line(0);
        }
        kit.Cylinder(0.30f, 0.30f, 0.12f, 0.035f, 24, Blue).Fade(0x5FA4FF)
            .Gloss(0.4f).Scale(1.04f, 1, 0.96f).Turn(-10, 0, 0).At(0, 1.68f, 0.015f);

        // The pivot is at the height of the eyes, so a blink that shrinks y closes them in place.
        kit.Part("eyes", 0, 1.56f, 0.3f, on: "head");
        foreach (int s in Sides)
        {
            kit.Ball(0.052f, 16, 0x2A1B33).Scale(0.85f, 1.25f, 0.45f).At(0.12f * s, 1.555f, 0.352f).Line(0);
            kit.Ball(0.02f, 10, 0xFFFFFF).Glow().At(0.108f * s, 1.582f, 0.374f).Line(0);
        }
        kit.Part("tail", 0, 1.78f, 0, on: "head");                      // the hat's crown
        kit.Cylinder(0.27f, 0.30f, 0.16f, 0.03f, 24, White).Turn(-10, 0, 0).At(0, 1.78f, -0.005f);
        kit.Ball(0.24f, 18, White).Fade(0xFFFFFF).Scale(1, 0.8f, 1).At(0, 2.03f, -0.05f);
        // A puff is put 0.22 out, turned round in steps of 60°, tilted by the crown's -10° and
        // lifted last. In another order the ring would not sit round the tilted crown.
        for (int i = 0; i < 6; i++)
            kit.Ball(0.165f, 14, White).Fade(0xFFFFFF).At(0, 0.20f, 0.22f)
                .Turn(0, i * 60, 0).Turn(-10, 0, 0).At(0, 1.78f, -0.005f).Line(0.8f);
    }

    static void Leg(ShapeKit kit, int s, string side)
    {
        kit.Part("leg" + side, 0.20f * s, 0.56f, 0);
        kit.Tube(Navy, 14, (0.20f * s, 0.58f, 0, 0.16f), (0.20f * s, 0.44f, 0, 0.165f), (0.20f * s, 0.33f, 0, 0.15f));
        // The thigh ends at 0.33 and the shin begins at 0.37, so they overlap round the knee's
        // pivot at 0.35 and cover the joint when it bends.
        kit.Part("shin" + side, 0.20f * s, 0.35f, 0, on: "leg" + side);
        kit.Tube(Navy, 14, (0.20f * s, 0.37f, 0, 0.145f), (0.20f * s, 0.22f, 0, 0.14f));
        kit.Cylinder(0.155f, 0.16f, 0.08f, 0.03f, 16, White).At(0.20f * s, 0.18f, 0);
        kit.Box(0.29f, 0.20f, 0.44f, 0.09f, Yellow).Taper(0.90f, 0.72f).Fade(0xFFDD70).Gloss(0.5f).At(0.20f * s, 0.12f, 0.06f);
        // The sole is 0.06 high and centred at 0.03, so its underside is at 0, on the ground.
        kit.Box(0.31f, 0.06f, 0.46f, 0.025f, Wicker).At(0.20f * s, 0.03f, 0.06f).Line(0.7f);
    }
}
