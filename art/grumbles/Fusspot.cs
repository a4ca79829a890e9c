/*
 * Models and animates the Fusspot. Build turns the pot on a lathe, dresses it, and opens separate
 * parts for the spout, lid and legs, which Clips moves by name. The arm and apron get no part of
 * their own, so they go wherever "body" goes.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Has a list, and you are on it: a red teapot lady in an orange apron, her lid for a hat, one hand on her hip.</summary>
static class Fusspot
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 0.78f;
        kit.Part("body", 0, 0.3f, 0);
        kit.Lathe(Red, 18, (0, 0.22f), (0.40f, 0.22f), (0.60f, 0.44f), (0.66f, 0.72f), (0.58f, 1.04f), (0.38f, 1.26f), (0, 1.28f))
            .Fade(RedLight, 1.6f).Gloss();
        // This profile never touches the axis, so it makes a hollow belt around the pot's widest
        // point, 0.685 against 0.66.
        kit.Lathe(Bone, 18, (0.64f, 0.62f), (0.685f, 0.66f), (0.685f, 0.74f), (0.64f, 0.78f)).Line(0.4f);
        kit.Ball(0.42f, 12, Orange).Scale(1, 0.7f, 0.5f).Fade(Amber).At(0, 0.48f, 0.54f);
        // The frill follows the apron's round hem: i * i raises the outer beads from 0.25 to 0.39
        // and sets them back from z 0.68 to 0.60.
        for (int i = -2; i <= 2; i++) kit.Ball(0.09f, 6, Bone).At(i * 0.16f, 0.25f + i * i * 0.035f, 0.68f - i * i * 0.02f).Line(0.5f);
        kit.Ball(0.15f, 7, Bone).Scale(1.3f, 0.8f, 0.5f).At(0.17f, 0.74f, -0.70f).Mirror();                                // the bow
        kit.Limb(Maroon, 7, (-0.52f, 1.04f, 0, 0.085f), (-0.92f, 1.06f, 0, 0.08f), (-0.98f, 0.72f, 0, 0.08f), (-0.60f, 0.48f, 0, 0.085f));
        kit.Ball(0.10f, 8, Maroon).Scale(1.2f, 0.8f, 0.7f).At(0, 0.90f, 0.63f).Line(0.4f);
        kit.Glare(0.20f, 1.14f, 0.45f, 0.16f, Maroon);
        kit.Part("spout", 0.55f, 0.66f, 0);
        kit.Limb(Red, 8, (0.52f, 0.62f, 0, 0.2f), (0.86f, 0.76f, 0.06f, 0.14f),
            (0.94f, 1.10f, 0.1f, 0.1f), (1.10f, 1.28f, 0.14f, 0.09f)).Fade(RedLight);
        kit.Ball(0.11f, 8, Bone).At(1.11f, 1.29f, 0.14f);
        // The pivot lies near the lid's back edge, not at its centre, so a negative turn tips it
        // open like a hinge.
        kit.Part("lid", 0, 1.28f, -0.38f);
        kit.Lathe(Orange, 14, (0, 1.26f), (0.42f, 1.26f), (0.44f, 1.32f), (0.30f, 1.44f), (0.08f, 1.52f), (0, 1.52f))
            .Fade(Amber).Gloss().At(0, 0, -0.08f);
        kit.Ball(0.12f, 8, Bone).At(0, 1.60f, -0.08f);
        foreach (int s in Sides)
        {
            kit.Part(s < 0 ? "legL" : "legR", 0.2f * s, 0.42f, 0);
            // Starts at 0.08, inside the boot, and ends at 0.32, inside the pot, whose base is at
            // 0.22, so no gap shows when the leg swings.
            kit.Cylinder(0.08f, 0.1f, 0.24f, 0.02f, 6, Bone).At(0.22f * s, 0.08f, 0.05f);
            kit.Box(0.22f, 0.13f, 0.36f, 0.05f, Maroon).At(0.22f * s, 0.065f, 0.12f);
        }
    }

    /// <summary>
    /// In "run" the lid lifts at 0.1 and 0.3, together with the two hops of the body. In "call" the
    /// body squats until 0.5, the lid flies back by 0.66 with "whistle" at 0.6 on the way, and
    /// "call" comes at 0.85 while it is still open.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = new Clip(1.0f, loops: true)          // taps her foot
            .Turn("body", (0, -8, 6, 2), (0.5f, -8, -6, -2)).Swing("spout", 0, 10, 6)
            .Turn("legR", (0, 0, 0, 0), (0.25f, -22, 0, 0), (0.5f, 0, 0, 0), (0.75f, -22, 0, 0)),

        ["run"] = new Clip(0.4f, loops: true)
            .Turn("body", (0, -6, 5, 7), (0.2f, -6, -5, -7))
            .Move("body", (0, 0, 0, 0), (0.1f, 0, 0.06f, 0), (0.2f, 0, 0, 0), (0.3f, 0, 0.06f, 0))
            .Step("legL", 24, 0.16f).Step("legR", 24, 0.16f, phase: 0.5f)
            .Turn("lid", (0, 0, 0, 0), (0.1f, -9, 0, 0), (0.2f, 0, 0, 0), (0.3f, -9, 0, 0)),

        ["call"] = new Clip(1.2f)
            .Size("body", (0.5f, 0.18f, -0.16f, 0.18f), (0.66f, -0.1f, 0.2f, -0.1f, Ease.OutBack), (0.9f, 0, 0.05f, 0))
            .Turn("body", (0.15f, 0, 0, 6), (0.27f, 0, 0, -6), (0.38f, 0, 0, 7), (0.5f, 0, 0, -7), (0.66f, -10, 0, -14))
            .Turn("lid", (0.5f, -6, 0, 0), (0.66f, -70, 0, 0, Ease.OutBack), (0.95f, -55, 0, 0))
            .Move("lid", (0.5f, 0, 0, 0), (0.7f, 0, 0.35f, 0))
            .Event(0.6f, "whistle").Event(0.85f, "call"),

        ["hurt"] = Shared.Hurt,
        ["appear"] = Shared.Appear,
        ["pop"] = Shared.Pop,
    };
}
