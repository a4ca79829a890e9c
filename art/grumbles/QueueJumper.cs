/*
 * Builds the model with the folded legs and the clips that move it. Build adds the head to the
 * body, then the finger, then a leg and a shin for each side. The shin is opened on the leg, so a
 * turn at the hip carries it along, while a turn of the shin bends only the knee; the leg must
 * therefore come first. The clips use the same part names, side letter included.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Only has one question: a small magenta head between two enormous folded legs, one finger always raised.</summary>
static class QueueJumper
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        kit.Part("body", 0, 0.72f, 0);
        kit.Ball(0.36f, 16, Magenta).Scale(1.05f, 0.88f, 1.15f).Fade(MagentaLight, 1.5f).Gloss(0.8f).At(0, 0.86f, 0.06f);
        kit.Ball(0.27f, 10, Plum).Scale(1.1f, 0.34f, 0.7f).At(0, 0.80f, 0.32f).Line(0.4f);
        kit.Box(0.12f, 0.16f, 0.06f, 0.02f, Bone).At(0.07f, 0.78f, 0.51f).Line(0.4f).Mirror();
        // Three spikes from front to back. The square makes the roots drop faster and faster,
        // 1.10, 1.05 and 0.90, round the curve of the head, while the tips sink evenly from 1.36
        // to 1.10.
        for (int i = 0; i < 3; i++)
            kit.Tube(Bone, 6, (0, 1.10f - i * i * 0.05f, -0.04f - i * 0.14f, 0.08f), (0, 1.36f - i * 0.13f, -0.14f - i * 0.2f, 0));
        kit.Glare(0.18f, 1.12f, 0.26f, 0.16f, Plum, frown: 14);
        kit.Part("finger", 0.3f, 0.8f, 0.24f);
        kit.Tube(Plum, 6, (0.28f, 0.78f, 0.26f, 0.055f), (0.46f, 0.82f, 0.48f, 0.05f), (0.48f, 1.10f, 0.56f, 0.05f));
        kit.Ball(0.105f, 8, Bone).At(0.48f, 1.16f, 0.57f);
        kit.Tube(Bone, 6, (0.47f, 1.2f, 0.57f, 0.05f), (0.47f, 1.44f, 0.55f, 0.045f), (0.47f, 1.48f, 0.55f, 0));
        foreach (int s in Sides)
        {
            string side = s < 0 ? "L" : "R";
            kit.Part("leg" + side, 0.28f * s, 0.78f, -0.05f);
            kit.Tube(Magenta, 8, (0.26f * s, 0.78f, -0.05f, 0.17f),
                (0.48f * s, 1.12f, -0.24f, 0.16f), (0.66f * s, 1.42f, -0.36f, 0.10f)).Fade(MagentaLight);
            kit.Ball(0.14f, 8, Plum).At(0.67f * s, 1.44f, -0.37f);
            // The pivot is the centre of the knee ball, where thigh and shin meet. Placed
            // elsewhere, the joint would come apart when the shin turns.
            kit.Part("shin" + side, 0.67f * s, 1.44f, -0.37f, on: "leg" + side);
            kit.Tube(Magenta, 7, (0.67f * s, 1.42f, -0.37f, 0.09f), (0.62f * s, 0.7f, -0.26f, 0.08f), (0.54f * s, 0.14f, -0.12f, 0.07f));
            kit.Box(0.27f, 0.17f, 0.56f, 0.07f, Plum).At(0.54f * s, 0.11f, 0.06f);
            kit.Box(0.28f, 0.12f, 0.18f, 0.05f, Bone).At(0.54f * s, 0.08f, 0.29f).Line(0.5f);
        }
    }

    /// <summary>
    /// In crouch the body sinks by 0.36 and goes back by 0.1, and both legs move up and forward by
    /// as much, which keeps the feet on the ground; change one and the others must follow. In leap
    /// the legs swing to -105 degrees and the shins to 140 the other way, so the knees open. The
    /// tapping foot in idle is shinL alone, twice in 0.8 seconds. leap, land and stomp fire their
    /// events within the first 0.02 seconds, at the start of the motion rather than its peak.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = new Clip(0.8f, loops: true)
            .Turn("body", (0, -6, 0, 3), (0.4f, -6, 0, -3)).Swing("finger", 0, 0, 16)
            .Turn("shinL", (0, 0, 0, 0), (0.2f, -8, 0, 0), (0.4f, 0, 0, 0), (0.6f, -8, 0, 0)),

        ["run"] = new Clip(0.56f, loops: true)
            .Move("body", (0, 0, -0.07f, 0), (0.14f, 0, 0.08f, 0), (0.28f, 0, -0.07f, 0), (0.42f, 0, 0.08f, 0))
            .Turn("body", (0, -4, 6, 4), (0.28f, -4, -6, -4))
            .Step("legL", 12, 0.3f).Step("legR", 12, 0.3f, phase: 0.5f).Step("shinL", 10, 0).Step("shinR", 10, 0, phase: 0.5f)
            .Swing("finger", 14, phase: 0.25f),

        ["crouch"] = new Clip(0.6f) { Holds = true }
            .Move("body", (0.25f, 0, -0.36f, -0.1f, Ease.OutBack))
            .Move("legL", (0.25f, -0.06f, 0.36f, 0.1f, Ease.OutBack)).Move("legR", (0.25f, 0.06f, 0.36f, 0.1f, Ease.OutBack))
            .Turn("body", (0.3f, 0, 7, 0), (0.38f, 0, -7, 0), (0.46f, 0, 7, 0), (0.54f, 0, -7, 0), (0.6f, 0, 0, 0)),

        ["leap"] = new Clip(0.45f)
            .Size("body", (0.08f, -0.15f, 0.25f, -0.15f, Ease.OutQuad))
            .Turn("legL", (0.1f, -105, 0, 0), (0.3f, -95, 0, 0)).Turn("legR", (0.1f, -105, 0, 0), (0.3f, -95, 0, 0))
            .Turn("shinL", (0.1f, 140, 0, 0), (0.3f, 125, 0, 0)).Turn("shinR", (0.1f, 140, 0, 0), (0.3f, 125, 0, 0))
            .Event(0.01f, "leap"),

        ["fall"] = new Clip(0.3f, loops: true)
            .Turn("body", (0, -20, 0, 0)).Turn("legL", (0, 0, 0, -14))
            .Turn("legR", (0, 0, 0, 14)).Swing("shinL", 14).Swing("shinR", 14, phase: 0.5f),

        ["land"] = new Clip(0.36f)
            .Size("body", (0.06f, 0.22f, -0.3f, 0.22f, Ease.OutQuad), (0.2f, -0.05f, 0.08f, -0.05f)).Move("body", (0.06f, 0, -0.2f, 0))
            .Event(0.01f, "land"),

        ["stomp"] = new Clip(0.2f).Turn("finger", (0.06f, 70, 0, 0)).Event(0.02f, "stomp"),

        ["hurt"] = Shared.Hurt,
        ["appear"] = Shared.Appear,
        ["pop"] = Shared.Pop,
    };
}
