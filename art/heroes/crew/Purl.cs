/*
 * Builds a knitting old lady out of simple solids and offers her as two sculptures, one armed and
 * one at home. Both read the same rig, which holds Figure and Arm as callbacks, so her body is
 * modelled once and the two differ in their clips and in what the hand holds. Figure works up from
 * the feet, opening named parts, and finishes with Head, which hangs on the body part. Clips find
 * parts by those names, so a part renamed here must be renamed there too.
 */
using System.Numerics;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Nana Purl: a bun with two needles in it, round glasses, slippers, and a ball of wool as big as herself.</summary>
static class Purl
{
    const uint Skin = 0xF7C3A5, Hair = 0xC3CBE8, Wool = 0x35C4E8, WoolLight = 0xA5F1FF, Cardigan = 0x3F63D8, CardiganLight = 0x7FA4FF;

    static readonly HeroRig rig = new(Figure, Arm, Shoulders: 0.36f, Height: 1.03f);

    public static Sculpture Armed =>
        new(rig.Armed, CrewClips.Armed(CrewClips.Run(0.34f, stride: 34, bounce: 0.02f, roll: 3, lean: 10), breath: 3.6f));

    // waves fast, her eyes nearly shut
    public static Sculpture AtHome =>
        new(rig.AtHome(Knitting), CrewClips.AtHome(breath: 4.2f, wave: CrewClips.Wave(2, raised: 112, times: 6)
        .Turn("head", (0.3f, 4, -8, 13), (1.6f, 4, -8, 13))
        .Size("eyes", (0.2f, 0.15f, -0.75f, 0), (1.6f, 0.15f, -0.75f, 0))));

    /// <summary>A ball of wool about the origin; `place` puts each of its pieces where it belongs.</summary>
    public static void Yarn(ShapeKit kit, float radius, Action<Solid> place)
    {
        // Everything is built about the origin and `place` comes last, so one call to it moves
        // ball and bands together.
        place(kit.Ball(radius, 16, Wool).Fade(WoolLight));
        for (int i = 0; i < 6; i++)
        {
            // The bands sit at three heights, -0.4, 0 and 0.4 of the radius, and i from 3 to 5
            // repeats them with the other colour and tilt. `girth` is the ball's own width at that
            // height: 1 in the middle, and sqrt(1 - 0.16), about 0.92, above and below. The factor
            // 1.07 then lifts a band just clear of the surface.
            float along = (i % 3 - 1) * 0.4f, girth = MathF.Sqrt(1 - along * along);
            // At comes before Turn, so the three bands of a colour tilt about the ball's centre as
            // one stack. The 0.1 taken from `along` is half the band's height of 0.2.
            place(kit.Cylinder(radius * girth * 1.07f, radius * girth * 1.07f, radius * 0.2f, radius * 0.07f, 16, i < 3 ? WoolLight : Wool)
                .At(0, (along - 0.1f) * radius, 0).Turn(i < 3 ? 20 : 70, 0, i < 3 ? 40 : -50).Line(0.5f));
        }
    }

    static void Arm(ShapeKit kit, ArmPose arm)
    {
        arm.Sleeve(kit, Cardigan, 0.13f, 0.125f, 0.09f).Fade(CardiganLight);
        kit.Ball(0.105f, 12, Skin).At(arm.Hand + Vector3.UnitZ * 0.03f);
    }

    static void Knitting(ShapeKit kit, Vector3 hand)
    {
        foreach (int s in Sides)
            kit.Tube(0xDDE7F6, 6, (-0.2f * s, -0.06f, 0.1f, 0.025f), (0.2f * s, 0.36f, 0.1f, 0.015f)).At(hand).Line(0.6f);
        // Rows step down by 0.12 but are 0.13 tall, so they overlap by 0.01 and leave no gap. The
        // sideways step of 0.012 adds up to 0.048 by the last row.
        for (int row = 0; row < 5; row++)
            kit.Box(0.3f, 0.13f, 0.06f, 0.025f, row % 2 == 0 ? Yellow : White)
                .At(hand + new Vector3(row * 0.012f, 0.02f - row * 0.12f, 0.14f)).Line(0.6f);
    }

    static void Figure(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        kit.Creases = 0.3f;
        HeroRig.Legs(kit, 0.16f, 0.085f, White, x =>
        {
            kit.Ball(0.13f, 12, Yellow).Scale(1, 0.65f, 1.7f).At(x, 0.08f, 0.08f);
            kit.Blob(0.07f, 8, White, 0.1f, 1).At(x, 0.18f, 0.2f).Line(0.6f);
        });
        kit.Part("body", 0, 0.62f, 0);
        kit.Lathe(Navy, 22, (0, 0.32f), (0.5f, 0.32f), (0.47f, 0.5f), (0.36f, 0.72f), (0, 0.72f)).Scale(1, 1, 0.9f).Fade(Cardigan);
        kit.Cylinder(0.52f, 0.51f, 0.07f, 0.025f, 22, White).Scale(1, 1, 0.9f).At(0, 0.3f, 0).Line(0.7f);
        kit.Ball(0.39f, 20, Cardigan).Scale(1, 0.85f, 0.88f).Fade(CardiganLight).At(0, 0.86f, 0.02f);
        foreach (float y in new[] { 0.74f, 0.86f }) kit.Ball(0.036f, 8, White).At(0, y, 0.355f).Line(0);
        // Ten beads 36 degrees apart close the full circle. The turn must follow the first At,
        // which moves the bead out from the axis; the last At shifts the finished ring forward.
        for (int i = 0; i < 10; i++)
            kit.Ball(0.1f, 8, i % 2 == 0 ? Yellow : White).At(0, 1.1f, 0.25f).Turn(0, i * 36, 0).At(0, 0, 0.04f).Line(0.6f);
        kit.Part("bag", 0, 1, -0.3f, on: "body");
        Yarn(kit, 0.34f, piece => piece.At(0, 0.95f, -0.56f));
        kit.Part("scarf", 0.1f, 0.72f, -0.7f, on: "bag");               // the loose end
        // The strand starts about 0.28 from the centre of a ball of radius 0.34, so its end is
        // hidden in the wool, close to the point given to the "scarf" part.
        kit.Limb(WoolLight, 6, (0.1f, 0.74f, -0.72f, 0.035f),
            (0.24f, 0.5f, -0.8f, 0.035f), (0.06f, 0.34f, -0.86f, 0.035f), (0.2f, 0.2f, -0.94f, 0.03f));
        Head(kit);
    }

    static void Head(ShapeKit kit)
    {
        kit.Part("head", 0, 1.16f, 0.04f, on: "body");
        kit.Ball(0.3f, 26, Skin, 16).Scale(1.08f, 0.95f, 1).Fade(0xFFDFC6, 0.7f).At(0, 1.39f, 0.11f);
        kit.Ball(0.05f, 10, 0xF5A58E).At(0, 1.36f, 0.41f).Line(0.4f);
        HeroRig.Smile(kit, 1.26f, 0.38f, 0xFF9080);
        kit.Ball(0.33f, 18, Hair).Scale(1.06f, 0.82f, 0.96f).Fade(0xFFFFFF).At(0, 1.5f, 0.02f);
        foreach (int s in Sides)
        {
            kit.Ball(0.15f, 12, Hair).Scale(1.25f, 0.7f, 0.9f).Turn(0, 0, -24 * s).Fade(0xFFFFFF).At(0.15f * s, 1.63f, 0.24f).Line(0.6f);
            kit.Ball(0.11f, 10, Hair).Fade(0xFFFFFF).At(0.32f * s, 1.42f, 0.08f).Line(0.6f);
            kit.Cylinder(0.115f, 0.115f, 0.03f, 0.01f, 16, Navy).Turn(90, 12 * s, 0).At(0.125f * s, 1.44f, 0.375f).Line(0);
            // The lens shares the rim's turn but is 0.023 smaller and 0.007 further forward, so a
            // navy edge stays visible round it. The eyes use nearly the same x and y, further
            // forward still; move all three together.
            kit.Cylinder(0.092f, 0.092f, 0.03f, 0.01f, 16, 0xE6FAFF).Glow(0.4f).Turn(90, 12 * s, 0).At(0.126f * s, 1.44f, 0.382f).Line(0);
        }
        HeroRig.Eyes(kit, 0.125f, 1.44f, 0.415f, 0.045f);
        kit.Part("tail", 0, 1.72f, -0.03f, on: "head");                 // the bun
        kit.Ball(0.2f, 14, Hair).Fade(0xFFFFFF).At(0, 1.87f, -0.05f);
        kit.Cylinder(0.17f, 0.17f, 0.07f, 0.025f, 14, Blue).At(0, 1.72f, -0.04f).Line(0.6f);
        // One needle is modelled, leaning from lower left to upper right, and Mirror supplies the
        // one that crosses it. The knob below sits just past the thick end, so it has to follow
        // any change to that end.
        kit.Tube(Yellow, 6, (-0.32f, 1.76f, -0.05f, 0.015f), (0.42f, 2.08f, -0.05f, 0.03f)).Line(0.7f).Mirror();
        kit.Ball(0.06f, 8, Blue).Gloss().At(0.44f, 2.09f, -0.05f).Mirror();
    }
}
