/*
 * Builds the furniture of the exchange from solids added to the kit. Desk and Monument share
 * Telephone, which draws the phone at a given size and opens the part "receiver" for its handset;
 * Ringing makes the clip that shakes that part, so it suits whatever was built through Telephone.
 * The other props are still, and are modelled standing on y = 0.
 */
using static Art.Shapes.Exchange;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The furniture of the Telephone Exchange.</summary>
static class OfficeProps
{
    /// <summary>With a lamp, a telephone that rings, and nobody to answer.</summary>
    public static void Desk(ShapeKit kit, uint phone)
    {
        kit.Footprint = 1;
        kit.Part("desk");
        kit.Box(1.9f, 0.13f, 1.05f, 0.04f, WalnutLight).At(0, 0.8f, 0);
        kit.Box(1.6f, 0.04f, 0.8f, 0.015f, Baize).At(0, 0.86f, 0).Line(0);
        kit.Box(0.55f, 0.74f, 0.9f, 0.04f, Walnut).At(0.62f, 0.37f, 0).Mirror();
        for (int i = 0; i < 2; i++) kit.Box(0.2f, 0.06f, 0.06f, 0.02f, Brass).At(0.62f, 0.25f + i * 0.3f, 0.46f).Line(0).Mirror();
        for (int i = 0; i < 2; i++)
            kit.Box(0.32f, 0.03f, 0.42f, 0.01f, Paper).Turn(0, 14 - i * 24, 0).At(-0.38f, 0.89f + i * 0.03f, 0.16f).Line(0.3f);
        kit.Cylinder(0.13f, 0.04f, 0.4f, 0.01f, 8, Brass).At(-0.62f, 0.87f, -0.28f).Line(0.5f);
        kit.Ball(0.16f, 10, 0x2FAE7C).Scale(1.6f, 0.7f, 1).Fade(0x8FF0B8).Glow(0.45f).At(-0.62f, 1.32f, -0.24f);
        // This comes last because Telephone leaves the part "receiver" open: solids added after it
        // would shake with the handset.
        Telephone(kit, phone, 1, 0.36f, 0.87f);
    }

    /// <summary>A large brass telephone on a plinth, for the main hall.</summary>
    public static void Monument(ShapeKit kit)
    {
        kit.Footprint = 1;
        kit.Part("plinth");
        kit.Cylinder(0.95f, 0.88f, 0.5f, 0.06f, 12, 0x9AA3C0).Facets().Fade(0xCBD2E4);
        Telephone(kit, Brass, 2.2f, 0, 0.5f);
    }

    /// <summary>
    /// Measures are those of a phone of size 1 standing at the origin; Put scales a solid there
    /// first and then moves it, so the pieces stay together at any size. The receiver's origin must
    /// be scaled by hand: on the monument it is 0.5 + 0.35 * 2.2 = 1.27. The phone's body joins the
    /// part the caller has open.
    /// </summary>
    static void Telephone(ShapeKit kit, uint color, float size, float x, float y)
    {
        Put(kit.Box(0.56f, 0.28f, 0.52f, 0.08f, color).Taper(0.7f, 0.6f).Gloss(0.6f).At(0, 0.14f, 0));
        Put(kit.Cylinder(0.17f, 0.17f, 0.05f, 0.015f, 12, Paper).Turn(42, 0, 0).At(0, 0.19f, 0.17f).Line(0.4f));
        Put(kit.Cylinder(0.06f, 0.06f, 0.07f, 0.01f, 8, Dark).Turn(42, 0, 0).At(0, 0.19f, 0.17f).Line(0));
        kit.Part("receiver", x, y + 0.35f * size, 0);
        Put(kit.Limb(color, 8, (-0.3f, 0.33f, -0.05f, 0.07f),
            (-0.16f, 0.42f, -0.05f, 0.06f), (0.16f, 0.42f, -0.05f, 0.06f), (0.3f, 0.33f, -0.05f, 0.07f))
            .Gloss(0.6f));
        foreach (int side in Sides) Put(kit.Cylinder(0.13f, 0.09f, 0.13f, 0.03f, 10, color).At(side * 0.31f, 0.22f, -0.05f));

        void Put(Solid solid) => solid.Scale(size, size, size).At(x, y, 0);
    }

    /// <summary>
    /// Eleven keys 0.06 seconds apart rock the handset 11 degrees to either side, with 0 at both
    /// ends so that it starts and stops level. The lift of 0.1 is over at 0.62, and the rest of the
    /// loop is silence: 2.48 seconds when `every` is 3.1. `every` must exceed 0.62 for the ring to
    /// fit.
    /// </summary>
    public static Dictionary<string, Clip> Ringing(float every) => new()
    {
        ["idle"] = new Clip(every, loops: true)
            .Turn("receiver", [.. Enumerable.Range(0, 11).Select(i => new Key(i * 0.06f, 0, 0, i is 0 or 10 ? 0 : Sides[i % 2] * 11))])
            .Move("receiver", (0, 0, 0, 0), (0.08f, 0, 0.1f, 0), (0.52f, 0, 0.1f, 0), (0.62f, 0, 0, 0)),
    };

    public static void Chair(ShapeKit kit)
    {
        kit.Footprint = 0.35f;
        kit.Cylinder(0.3f, 0.05f, 0.14f, 0.02f, 8, Iron);
        kit.Tube(Iron, 6, (0, 0.1f, 0, 0.05f), (0, 0.45f, 0, 0.05f), (0, 0.48f, 0.3f, 0.04f), (0, 0.8f, 0.33f, 0.04f));
        kit.Cylinder(0.3f, 0.3f, 0.13f, 0.05f, 12, 0xD9A840).At(0, 0.46f, 0);
        kit.Box(0.5f, 0.3f, 0.11f, 0.05f, 0xD9A840).At(0, 0.88f, 0.31f);
    }

    public static void FilingCabinet(ShapeKit kit)
    {
        kit.Footprint = 0.6f;
        kit.Box(0.85f, 1.3f, 0.8f, 0.05f, 0x5E8494).Fade(0x92B8C0).At(0, 0.65f, 0);
        for (int i = 0; i < 3; i++)
        {
            // The top drawer stands open by 0.3, which makes room between the cabinet and the
            // drawer's front for the papers below.
            float pulled = i == 2 ? 0.3f : 0;
            kit.Box(0.7f, 0.34f, 0.4f, 0.03f, 0x7CA4B0).At(0, 0.26f + i * 0.4f, 0.23f + pulled).Line(0.5f);
            kit.Box(0.24f, 0.07f, 0.06f, 0.02f, Brass).At(0, 0.28f + i * 0.4f, 0.45f + pulled).Line(0);
        }
        // The sheets lean by -9, 0 and 9 degrees. Their upper edges reach about 1.37, above the
        // drawer front's 1.23, so they show from the front.
        for (int i = 0; i < 3; i++)
            kit.Box(0.5f, 0.26f, 0.03f, 0.01f, Paper).Turn(0, 0, i * 9 - 9).At(0, 1.24f, 0.47f + i * 0.08f).Line(0.3f);
    }

    public static void CableDrum(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        foreach (float y in new[] { 0, 0.75f }) kit.Cylinder(0.62f, 0.62f, 0.11f, 0.03f, 16, Wood).Fade(WoodLight).At(0, y, 0);
        for (int i = 0; i < 4; i++) Hoop(kit, Blue, 0.42f, 0.09f, 14).At(0, 0.19f + i * 0.16f, 0).Line(0.4f);
        Paving.Disc(kit, Dark, 0.13f, around: 10).At(0, 0.86f, 0).Line(0);
    }

    public static void Alarm(ShapeKit kit)
    {
        kit.Cylinder(0.32f, 0.3f, 0.14f, 0.03f, 12, Iron);
        kit.Lathe(Red, 12, (0.25f, 0.14f), (0.25f, 0.42f), (0.15f, 0.58f), (0, 0.62f)).Fade(RedLight).Glow();
        kit.Ball(0.13f, 8, Paper).Glow().At(0, 0.34f, 0.17f).Line(0);
    }

    public static void Papers(ShapeKit kit)
    {
        // These are the two settings Paving.Begin makes, without a random, since nothing here is
        // scattered. Layers 6, 7 and 8 keep the lower sheet, the upper sheet and its lines of
        // writing from sharing a height.
        kit.Ground = true;
        kit.Creases = 0;
        Paving.Patch(kit, 0xB9C6D2, 0.3f, 0.4f, 6).Turn(0, 30, 0).At(0.16f, 0, 0.1f);
        Paving.Patch(kit, 0xCFD9DE, 0.3f, 0.4f, 7);
        for (int i = -1; i <= 1; i++) Paving.Patch(kit, 0x93A6BA, 0.2f, 0.03f, 8).At(0, 0, i * 0.09f);
    }

    /// <summary>A post with two metres of rope along z: the queue begins here.</summary>
    public static void QueueRope(ShapeKit kit)
    {
        foreach (int side in Sides)
            kit.Lathe(Brass, 10, (0, 0), (0.24f, 0), (0.06f, 0.12f), (0.05f, 0.8f), (0.12f, 0.88f), (0.09f, 0.98f), (0, 1.01f))
                .Fade(0xFFE8A0).Gloss()
                .At(0, 0, side * 0.9f);
        // The rope is tied at z = -0.9 and 0.9, where the posts stand, and sags from 0.78 to 0.5
        // between them.
        kit.Limb(Blue, 6, (0, 0.78f, -0.9f, 0.06f), (0, 0.5f, -0.4f, 0.06f), (0, 0.5f, 0.4f, 0.06f), (0, 0.78f, 0.9f, 0.06f));
    }
}
