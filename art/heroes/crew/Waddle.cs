/*
 * Models a duck in kitchen armour and offers it as two sculptures that share one rig, armed and at
 * home with a spoon. The rig holds Figure and Wing as callbacks, while Spoon is handed over just
 * for the home pose. Figure opens the named parts from the body outwards and ends with Head, whose
 * "tail" part carries the saucepan. That is why the salute turns "tail" to tip the pan, and why
 * part names and clips must change together.
 */
using System.Numerics;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Sir Waddle: a duck with a saucepan for a helmet, its lid for a shield and a tea towel for a cape.</summary>
static class Waddle
{
    const uint Down = 0xFFD23E, DownLight = 0xFFF09A, Bill = 0xFF9A1F, Pan = 0x8FA3C8, PanLight = 0xE6EEFA;

    static readonly HeroRig rig = new(Figure, Wing, Shoulders: 0.38f, Height: 1.02f);

    public static Sculpture Armed =>
        new(rig.Armed, CrewClips.Armed(CrewClips.Run(0.42f, stride: 46, bounce: 0.04f, roll: 13, lean: 0), breath: 2));

    // a salute, which knocks the pan over his eyes
    public static Sculpture AtHome => new(rig.AtHome(Spoon), CrewClips.AtHome(breath: 2.8f, wave: new Clip(2)
        .Turn("armL", (0.3f, -30, 0, -150, Ease.OutBack), (1.5f, -30, 0, -146))
        .Turn("body", (0.3f, -9, 0, 0), (1.5f, -9, 0, 0))
        .Turn("tail", (0.3f, 0, 0, 0), (0.45f, 24, 0, -10, Ease.OutBack), (1.3f, 22, 0, -10), (1.5f, -8, 0, 0))));

    static void Wing(ShapeKit kit, ArmPose arm)
    {
        arm.Sleeve(kit, Down, 0.11f, 0.135f, 0.09f).Fade(DownLight);
        // Three flattened balls, 0.07 apart and about 0.096 tall, overlap into one wing tip that
        // still shows separate feathers.
        foreach (float up in new[] { -0.07f, 0, 0.07f })
            kit.Ball(0.06f, 8, DownLight).Scale(1, 0.8f, 1.9f).At(arm.Hand + new Vector3(0, up, 0.04f)).Line(0.6f);
        kit.Ball(0.16f, 14, Pan).Scale(1, 0.7f, 1).Fade(PanLight).Gloss().At(arm.Shoulder + Vector3.UnitY * 0.05f);
    }

    static void Spoon(ShapeKit kit, Vector3 hand)
    {
        kit.Tube(0xC98A4B, 8, (0, -0.6f, 0, 0.035f), (0, 0.6f, 0, 0.04f)).At(hand);
        // The bowl's centre is 0.72 above the hand and it reaches about 0.2 down, to 0.52, so it
        // swallows the end of the handle at 0.6.
        kit.Ball(0.14f, 14, 0xD9A066).Scale(1, 1.4f, 0.4f).Fade(0xF0C088).At(hand + Vector3.UnitY * 0.72f);
    }

    static void Figure(ShapeKit kit)
    {
        kit.Footprint = 0.68f;
        kit.Creases = 0.3f;
        // The foot is drawn as a flat outline, laid down by the 90 degree turn. Its toes point
        // outwards in step with x: 0.2 gives 14 degrees, -0.2 gives -14.
        HeroRig.Legs(kit, 0.2f, 0.06f, Bill, x =>
            kit.Plate(Bill, 0.08f, (0, -0.14f), (0.2f, 0.3f), (0.08f, 0.26f), (0, 0.35f), (-0.08f, 0.26f), (-0.2f, 0.3f))
                .Turn(90, x * 70, 0).At(x, 0.05f, 0));
        kit.Part("body", 0, 0.62f, 0);
        kit.Ball(0.44f, 24, Down).Scale(1, 0.9f, 1.12f).Fade(DownLight).At(0, 0.74f, -0.03f);
        kit.Limb(Down, 12, (0, 0.66f, -0.3f, 0.27f), (0, 0.7f, -0.6f, 0.17f), (0, 0.94f, -0.8f, 0)).Fade(DownLight);
        kit.Cylinder(0.3f, 0.26f, 0.12f, 0.05f, 18, Blue).Fade(0x5FA4FF).At(0, 1.06f, 0.04f);
        kit.Part("bag", 0, 1, 0.4f, on: "body");                        // the lid
        // The lid is turned 84 degrees, not 90, so it leans back a little. Its tip, 0.11 along the
        // axis, lands near y 0.77 and z 0.51, where the knob below is set by hand; a new angle
        // means moving the knob.
        kit.Lathe(Pan, 20, (0, 0), (0.25f, 0), (0.25f, 0.04f), (0.15f, 0.09f), (0, 0.11f))
            .Turn(84, 0, 0).Fade(PanLight).Gloss().At(0, 0.76f, 0.4f);
        kit.Ball(0.06f, 10, Blue).Gloss().At(0, 0.775f, 0.53f).Line(0.6f);
        kit.Part("scarf", 0, 1.12f, -0.2f, on: "body");
        kit.Strap(Blue, 0.05f, (0, 1.13f, -0.2f, 0.22f), (0, 1.08f, -0.42f, 0.33f), (0, 0.96f, -0.6f, 0.38f)).Fade(0x5FA4FF);
        kit.Strap(White, 0.06f, (0, 1.06f, -0.47f, 0.35f), (0, 1.01f, -0.545f, 0.37f)).Line(0);
        Head(kit);
    }

    static void Head(ShapeKit kit)
    {
        kit.Part("head", 0, 1.16f, 0.04f, on: "body");
        kit.Ball(0.34f, 26, Down, 14).Scale(1.06f, 0.98f, 1).Fade(DownLight, 0.8f).At(0, 1.42f, 0.08f);
        kit.Ball(0.2f, 16, Bill).Scale(1.05f, 0.32f, 1.15f).Fade(Amber).Gloss(0.5f).Turn(-6, 0, 0).At(0, 1.35f, 0.45f);
        kit.Ball(0.16f, 14, 0xE87A14).Scale(1, 0.28f, 1.1f).Turn(8, 0, 0).At(0, 1.285f, 0.42f).Line(0.7f);
        kit.Tube(Navy, 6, (0.07f, 1.575f, 0.385f, 0.02f), (0.22f, 1.62f, 0.32f, 0.024f)).Line(0).Mirror();
        HeroRig.Eyes(kit, 0.15f, 1.5f, 0.385f, 0.058f);
        kit.Part("tail", 0, 1.58f, 0.04f, on: "head");                  // the saucepan
        PlaceOnHead(kit.Cylinder(0.38f, 0.34f, 0.3f, 0.05f, 24, Pan).Fade(PanLight).Gloss());
        PlaceOnHead(kit.Cylinder(0.42f, 0.42f, 0.055f, 0.02f, 24, PanLight).Line(0.7f));
        // The handle is 0.56 long and centred at x -0.66, so its inner end meets the pan's radius
        // of 0.38. Turning after At swings it round the pan's axis.
        PlaceOnHead(kit.Box(0.56f, 0.07f, 0.13f, 0.03f, Navy).At(-0.66f, 0.07f, 0).Turn(0, -24, 0));
        PlaceOnHead(kit.Limb(Blue, 10, (0, 0.28f, 0.08f, 0.04f), (0, 0.52f, 0.02f, 0.1f),
            (0, 0.56f, -0.2f, 0.12f), (0, 0.38f, -0.44f, 0)).Fade(Cyan));

        // The pan's pieces are modelled upright about a common origin and get the same tilt and
        // lift here, last, so they stay fitted together. Change the pan's seat on the head here,
        // not piece by piece.
        static void PlaceOnHead(Solid piece) => piece.Turn(-15, 0, -6).At(0, 1.6f, 0.02f);
    }
}
