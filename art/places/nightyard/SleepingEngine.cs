/*
 * Builds an engine with a face, asleep or awake, the clips that move it, and the knitting that
 * goes with it. Build opens named parts, and what is made next belongs to the part opened last, so
 * the order of its calls matters. `awake` chooses between closed lids with a cap and open eyes
 * with pupils, and the clips have to be chosen to match. FaceX keeps the eyes, lids and pivots on
 * one plane.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>An engine off duty, its nose at +x. It sleeps in a nightcap; `awake`: it has none yet, and so can't sleep.</summary>
static class SleepingEngine
{
    const float FaceX = 1.2f;

    public static void Build(ShapeKit kit, uint paint, uint light, bool awake = false)
    {
        // The wheels are a part of their own, so that the breathing "body" swells above them while
        // they stay still.
        kit.Part("wheels");
        RailProps.Bogie(kit, _ => { });
        kit.Part("body", 0, 0.65f, 0);
        kit.Cylinder(0.68f, 0.68f, 2.3f, 0.16f, 14, paint).Turn(0, 0, -90).Fade(light).Gloss().At(-0.7f, 1.15f, 0);
        foreach (float x in new[] { 0, 0.75f }) Hoop(kit, Brass, 0.68f, 0.05f, 14).Turn(0, 0, 90).At(x, 1.15f, 0).Line(0.4f);
        kit.Box(1.05f, 1.35f, 1.5f, 0.1f, paint).Fade(light).At(-1.05f, 1.2f, 0);
        kit.Box(0.6f, 0.4f, 1.54f, 0.04f, Navy).At(-1.05f, 1.5f, 0).Line(0.4f);
        kit.Box(1.3f, 0.16f, 1.7f, 0.06f, Paper).At(-1.05f, 1.95f, 0);
        kit.Ball(0.2f, 10, Brass).Gloss().At(1.66f, 1.1f, 0);
        kit.Cylinder(0.2f, 0.3f, 0.5f, 0.05f, 10, Iron).At(0.3f, 1.7f, 0);
        if (awake) OpenEyes(kit);
        else
        {
            foreach (int side in Sides)
            {
                float z = side * 0.32f;
                kit.Ball(0.29f, 10, light).Fade(Paper).At(FaceX, 1.7f, z);
                // The lash line hangs from 1.92 at its ends to 1.87 in the middle, which reads as
                // a closed lid.
                kit.Tube(Dark, 5, (FaceX + 0.13f, 1.92f, z - 0.19f, 0.04f), (FaceX + 0.25f, 1.87f, z, 0.05f),
                    (FaceX + 0.13f, 1.92f, z + 0.19f, 0.04f)).Line(0);
            }
            Nightcap(kit);
        }
    }

    static void OpenEyes(ShapeKit kit)
    {
        kit.Part("eyes", FaceX, 1.68f, 0, on: "body");
        foreach (int side in Sides) kit.Ball(0.29f, 10, White).Glow(0.4f).At(FaceX, 1.7f, side * 0.32f);
        // The pupils hang on "eyes", so a blink flattens them along with the whites, while "looks"
        // can still shift them alone.
        kit.Part("looks", FaceX, 1.7f, 0, on: "eyes");
        foreach (int side in Sides) kit.Ball(0.13f, 8, Pupil).At(FaceX + 0.16f, 1.86f, side * 0.32f).Line(0);
    }

    static void Nightcap(ShapeKit kit)
    {
        // The cap sits on the chimney, whose top is at x = 0.3, y = 2.2. The pivot is just under
        // the brim, so the cap swings without leaving it.
        kit.Part("cap", 0.3f, 2.15f, 0, on: "body");
        Hoop(kit, Paper, 0.33f, 0.1f, 12).At(0.3f, 2.18f, 0);
        kit.Tube(Blue, 9, (0.3f, 2.2f, 0, 0.32f), (0.2f, 2.45f, 0.05f, 0.26f), (-0.1f, 2.6f, 0.16f, 0.18f),
            (-0.45f, 2.5f, 0.32f, 0.1f), (-0.62f, 2.25f, 0.42f, 0.05f));
        kit.Ball(0.16f, 8, Yellow).At(-0.66f, 2.14f, 0.44f);
    }

    public static readonly Dictionary<string, Clip> AsleepClips = new()
    {
        ["idle"] = new Clip(3.4f, loops: true).Size("body", (0, 0, 0, 0), (1.5f, 0.02f, 0.05f, 0.05f)).Swing("cap", 0, 0, 5),
    };

    /// <summary>It looks at the ceiling, at the others, at you.</summary>
    public static readonly Dictionary<string, Clip> AwakeClips = new()
    {
        ["idle"] = new Clip(6, loops: true)
            .Size("eyes", (0, 0, 0, 0), (2.8f, 0, 0, 0), (2.9f, 0, -0.9f, 0), (3, 0, 0, 0))
            .Move("looks", (0, 0, 0, -0.08f), (1.4f, 0, 0, -0.08f), (1.6f, 0.04f, -0.03f, 0.08f), (4.2f, 0.04f, -0.03f, 0.08f),
                (4.4f, 0, 0, 0)),
    };

    /// <summary>Its cap, still on the needles, and the wool for the rest.</summary>
    public static void Knitting(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        kit.Ball(0.6f, 12, Blue).Fade(0x6FB0FF).At(0, 0.55f, 0);
        // Hoops of 0.58 and thickness 0.05 break through the ball's surface at 0.6, so they show
        // as wound yarn.
        for (int i = 0; i < 3; i++) Hoop(kit, 0x6FB0FF, 0.58f, 0.05f, 14).Turn(35 + i * 50, 0, i * 40).At(0, 0.55f, 0).Line(0.3f);
        foreach (int side in Sides)
        {
            // Each needle starts on one side and ends on the other, so the pair crosses; the knobs
            // sit at the upper ends.
            kit.Tube(WoodLight, 6, (side * -0.5f, 0.5f, 0.2f, 0.05f), (side * 0.55f, 1.45f, 0.1f, 0.05f));
            kit.Ball(0.1f, 8, Yellow).At(side * 0.57f, 1.5f, 0.1f);
        }
        kit.Strap(Blue, 0.08f, (0.3f, 0.95f, 0.35f, 0.3f), (0.45f, 0.55f, 0.7f, 0.32f),
            (0.6f, 0.08f, 1, 0.34f), (0.8f, 0.06f, 1.4f, 0.34f));
    }
}
