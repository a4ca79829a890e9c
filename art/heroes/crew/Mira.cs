/*
 * Builds Mira in two poses, armed and at home with a spanner. HeroRig runs Figure for the legs,
 * trunk, radio and head, then calls Arm for each arm, and at home Spanner for the right hand.
 * Radio and Head open parts on "body", so Figure opens that one before it calls them. The lead,
 * the set and the aerials use the names "scarf", "bag" and "tail", which lets the shared clips
 * swing them.
 */
using System.Numerics;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>
/// Mira Volt, who repairs radios: two clouds of hair, headphones, yellow overalls, and a set on her back whose aerials spark.
/// </summary>
static class Mira
{
    const uint Skin = 0xB0703F, SkinLight = 0xD99A62, Hair = 0x2A2450, HairLight = 0x5560B8, YellowLight = 0xFFDD70, Chrome = 0xDDE7F6;

    static readonly HeroRig rig = new(Figure, Arm, Shoulders: 0.32f);

    /// <summary>
    /// She leans 14 degrees into her run, with a short bounce of 0.06; head and arms are turned
    /// back by the same 14.
    /// </summary>
    public static Sculpture Armed =>
        new(rig.Armed, CrewClips.Armed(CrewClips.Run(0.5f, stride: 60, bounce: 0.06f, roll: 2, lean: 14), breath: 1.8f));

    // a hand at the headphones, nodding along
    public static Sculpture AtHome => new(rig.AtHome(Spanner), CrewClips.AtHome(breath: 2.4f, wave: new Clip(2.2f)
        .Turn("armL", (0.3f, -10, 0, -140, Ease.OutBack), (1.8f, -10, 0, -140))
        .Turn("head", [.. Enumerable.Range(2, 8).Select(beat => new Key(beat * 0.2f, beat % 2 * 16 - 4, 0, 8))])
        .Move("hips", [.. Enumerable.Range(2, 8).Select(beat => new Key(beat * 0.2f, 0, beat % 2 * -0.05f, 0))])));

    static void Arm(ShapeKit kit, ArmPose arm)
    {
        arm.Sleeve(kit, Skin, 0.09f, 0.085f, 0.075f).Fade(SkinLight);
        // The balls are wider than the arm, 0.135 against 0.09 here, so they cover its ends as a
        // short sleeve and a glove.
        kit.Ball(0.135f, 14, White).Fade(0xFFFFFF).At(arm.Shoulder);
        kit.Ball(0.125f, 14, Blue).Fade(0x5FA4FF).At(arm.Hand);
    }

    static void Spanner(ShapeKit kit, Vector3 hand)
    {
        // The shaft reaches from 0.17 below the hand to 0.45 above it. The jaws start at 0.42, so
        // the pieces overlap without a gap.
        kit.Box(0.09f, 0.62f, 0.06f, 0.02f, Chrome).Gloss().At(hand + Vector3.UnitY * 0.14f);
        foreach (int s in Sides)
            kit.Limb(Chrome, 8, (0, 0.42f, 0, 0.06f), (0.11f * s, 0.52f, 0, 0.055f), (0.08f * s, 0.68f, 0, 0.035f)).Gloss().At(hand);
    }

    static void Figure(ShapeKit kit)
    {
        kit.Footprint = 0.6f;
        kit.Creases = 0.3f;
        HeroRig.Legs(kit, 0.16f, 0.125f, Yellow, x =>
        {
            kit.Box(0.26f, 0.2f, 0.42f, 0.08f, Blue).Taper(0.9f, 0.7f).Fade(0x5FA4FF).At(x, 0.13f, 0.06f);
            // Centred at half its height of 0.07, the sole stands exactly on the floor.
            kit.Box(0.28f, 0.07f, 0.45f, 0.025f, White).At(x, 0.035f, 0.06f).Line(0.7f);
        });
        kit.Part("body", 0, 0.68f, 0);
        kit.Lathe(White, 20, (0, 0.9f), (0.28f, 0.9f), (0.3f, 1.1f), (0.2f, 1.23f), (0, 1.26f)).Scale(1, 1, 0.8f);
        // The overalls end at 0.98 and the shirt starts at 0.9, so no gap shows at the waist.
        kit.Cylinder(0.31f, 0.3f, 0.42f, 0.05f, 20, Yellow).Scale(1, 1, 0.82f).Fade(YellowLight).At(0, 0.56f, 0);
        kit.Box(0.34f, 0.26f, 0.08f, 0.03f, Yellow).Fade(YellowLight).At(0, 1.03f, 0.22f).Line(0.7f);
        // Each of the first three points returns with both signs changed, which makes the flash
        // look the same upside down. At z = 0.27 it lies just before the bib, whose front is at
        // 0.26.
        kit.Plate(Navy, 0.03f, (0.04f, 0.13f), (-0.08f, -0.02f), (-0.01f, -0.02f), (-0.04f, -0.13f), (0.08f, 0.02f), (0.01f, 0.02f))
            .At(0, 1, 0.27f).Line(0);
        kit.Cylinder(0.325f, 0.325f, 0.09f, 0.03f, 20, Navy).Scale(1, 1, 0.84f).At(0, 0.66f, 0).Line(0.7f);
        kit.Part("scarf", 0.2f, 0.8f, -0.4f, on: "body");               // a lead with its plug
        kit.Limb(Navy, 6, (0.2f, 0.82f, -0.4f, 0.03f), (0.28f, 0.64f, -0.5f, 0.03f), (0.2f, 0.48f, -0.54f, 0.03f));
        kit.Box(0.14f, 0.14f, 0.1f, 0.03f, White).At(0.19f, 0.42f, -0.54f);
        Radio(kit);
        Head(kit);
    }

    static void Radio(ShapeKit kit)
    {
        kit.Part("bag", 0, 1.1f, -0.25f, on: "body");
        kit.Box(0.66f, 0.46f, 0.3f, 0.08f, Blue).Fade(0x5FA4FF).Gloss(0.5f).At(0, 1.02f, -0.38f);
        // The turn lays the cylinder down to face backwards. From -0.52 to -0.56 it stands 0.03
        // out of the set, whose back is at -0.53.
        kit.Cylinder(0.15f, 0.15f, 0.04f, 0.015f, 14, White).Turn(-90, 0, 0).At(-0.13f, 1.02f, -0.52f).Line(0.6f);
        kit.Box(0.18f, 0.1f, 0.04f, 0.015f, Cyan).Glow(0.8f).At(0.17f, 1.11f, -0.53f).Line(0.5f);
        kit.Ball(0.055f, 8, Yellow).At(0.17f, 0.95f, -0.53f).Line(0.5f);
        // Hung on "bag", the aerials sway with the set and also kick when the "shoot" clip turns
        // "tail".
        kit.Part("tail", 0, 1.24f, -0.42f, on: "bag");                  // the aerials
        kit.Tube(Chrome, 6, (0.2f, 1.22f, -0.44f, 0.03f), (0.52f, 2.02f, -0.56f, 0.025f)).Mirror();
        // The knob sits at the upper end of the aerial, so both have to be moved together. Mirror
        // supplies the other side.
        kit.Ball(0.095f, 10, Cyan).Glow().At(0.53f, 2.06f, -0.565f).Mirror();
    }

    static void Head(ShapeKit kit)
    {
        kit.Part("head", 0, 1.24f, 0, on: "body");
        kit.Ball(0.3f, 26, Skin, 16).Scale(1.04f, 0.98f, 1).Fade(SkinLight, 0.7f).At(0, 1.47f, 0.07f);
        kit.Ball(0.045f, 10, Skin).Scale(1.1f, 0.7f, 0.9f).At(0, 1.44f, 0.37f).Line(0);
        HeroRig.Smile(kit, 1.345f, 0.345f, 0xE0785A);
        kit.Blob(0.32f, 18, Hair, 0.04f, 3).Scale(1.04f, 0.86f, 1).Fade(HairLight).At(0, 1.59f, -0.02f);
        kit.Blob(0.21f, 14, Hair, 0.08f, 5).Fade(HairLight).At(0.29f, 1.89f, -0.06f).Mirror();
        kit.Limb(Yellow, 8, (-0.35f, 1.5f, 0.07f, 0.04f),
            (-0.27f, 1.76f, 0.13f, 0.045f), (0, 1.86f, 0.15f, 0.05f), (0.27f, 1.76f, 0.13f, 0.045f),
            (0.35f, 1.5f, 0.07f, 0.04f)).Line(0.7f);
        // Turned on its side, the cup runs from x = 0.29 to 0.42. It hides the end of the band at
        // 0.35, and the light at 0.425 sits on its outer face.
        kit.Cylinder(0.15f, 0.12f, 0.13f, 0.04f, 14, Yellow).Turn(0, 0, -90).Fade(YellowLight).Gloss().At(0.29f, 1.47f, 0.06f).Mirror();
        kit.Ball(0.06f, 8, Cyan).Glow(0.8f).Scale(0.5f, 1, 1).At(0.425f, 1.47f, 0.06f).Line(0).Mirror();
        // Stays last, because it opens the part "eyes", and a solid added after it would join the
        // eyes.
        HeroRig.Eyes(kit, 0.12f, 1.51f, 0.345f, 0.056f);
    }
}
