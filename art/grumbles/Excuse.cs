/*
 * Models and animates the Excuse. Build lays out named parts, each opened by kit.Part with its
 * pivot and then filled by the pieces that follow. Clips moves those parts by name, and Drift
 * makes the looping "idle" and "run" from one recipe. Renaming a part in Build therefore means
 * renaming it in the clips too.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The dog ate its shadow: magenta smoke under a bowler hat, with a wide grin and two shrugging gloves.</summary>
static class Excuse
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 0.4f;
        kit.Part("body", 0, 0.9f, 0);
        kit.Ball(0.45f, 14, Magenta).Scale(1.05f, 0.95f, 0.95f).Fade(MagentaLight, 1.4f).At(0, 1.05f, 0);
        for (int i = 0; i < 5; i++)
        {
            // The angles are 64, 122, 180, 238 and 296 degrees, with 0 at the front. The puffs
            // thus ring the sides and back evenly and leave a gap of 128 degrees for the grin.
            var (s, c) = MathF.SinCos((i * 58 + 64) * MathF.PI / 180);
            kit.Ball(0.22f + i % 2 * 0.04f, 8, Magenta).Fade(MagentaLight, 2).At(s * 0.36f, 0.80f, c * 0.34f);
        }
        kit.Glare(0.18f, 1.24f, 0.31f, 0.15f, Plum, frown: 10);
        kit.Part("jaw", 0, 0.98f, 0.36f);
        kit.Ball(0.30f, 12, 0x4A1030).Scale(1.05f, 0.45f, 0.55f).At(0, 0.95f, 0.33f).Line(0.4f);
        // Five teeth on a curve: i * i sets the outer ones back, from z 0.46 in the middle to 0.38
        // at the ends. The end radius of 0 makes them pointed.
        for (int i = -2; i <= 2; i++)
            kit.Tube(Bone, 5, (i * 0.11f, 1.05f, 0.46f - i * i * 0.02f, 0.06f),
                (i * 0.11f, 0.88f + i * i * 0.01f, 0.52f - i * i * 0.022f, 0)).Line(0.4f);
        kit.Part("hat", 0, 1.42f, -0.1f);
        kit.Lathe(Plum, 14, (0, 0), (0.42f, 0), (0.44f, 0.07f),
            (0.28f, 0.07f), (0.28f, 0.26f), (0.18f, 0.40f), (0, 0.44f)).Fade(Stone).Gloss()
            .Turn(-22, 0, 10).At(0, 1.44f, -0.16f);
        // The first At seats the band on the upright hat; the Turn and At after it repeat the
        // hat's own, and must change with them.
        kit.Cylinder(0.295f, 0.295f, 0.09f, 0.01f, 14, Orange).At(0, 0.07f, 0).Turn(-22, 0, 10).At(0, 1.44f, -0.16f).Line(0);
        kit.Part("tail", 0, 0.7f, -0.05f);
        kit.Limb(Magenta, 8, (0, 0.76f, -0.02f, 0.30f), (0.05f, 0.46f, -0.16f, 0.21f),
            (-0.12f, 0.30f, -0.46f, 0.13f), (0.10f, 0.40f, -0.80f, 0));
        foreach (int s in Sides)
        {
            kit.Part(s < 0 ? "handL" : "handR", 0.4f * s, 0.95f, 0.1f);
            kit.Ball(0.14f, 8, Bone).Scale(1.1f, 0.6f, 1).At(0.74f * s, 1.0f, 0.22f);
            for (int i = -1; i <= 1; i++)
                kit.Tube(Bone, 5, (0.78f * s, 1.0f, 0.22f + i * 0.07f, 0.05f), (0.98f * s, 1.08f, 0.24f + i * 0.13f, 0.035f)).Line(0.6f);
        }
    }

    /// <summary>
    /// In "bite" the lunge ends at 0.44 and the jaw shuts at 0.45, where the event comes.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = Drift(1.4f, -10),
        ["run"] = Drift(0.7f, 2),

        ["bite"] = new Clip(0.75f)
            .Turn("body", (0.3f, -26, 0, 0, Ease.OutBack), (0.44f, 22, 0, 0, Ease.InQuad))
            .Move("body", (0.3f, 0, 0.2f, -0.2f), (0.44f, 0, 0, 0.6f, Ease.InQuad))
            .Size("jaw", (0.3f, 0.4f, 1.1f, 0.4f), (0.45f, 0.2f, -0.4f, 0.2f, Ease.InQuad))
            .Move("hat", (0.3f, 0, 0.35f, -0.1f), (0.5f, 0, 0.1f, -0.1f))
            .Event(0.45f, "bite"),

        ["vanish"] = new Clip(0.4f) { Holds = true }            // lifts its hat and twirls away
            .Turn("body", (0.4f, 0, 540, 0, Ease.InQuad))
            .Size("body", (0.12f, 0.1f, -0.1f, 0.1f), (0.4f, -0.85f, 0.3f, -0.85f, Ease.InQuad))
            .Move("hat", (0.15f, 0, 0.4f, 0)).Event(0.25f, "vanish"),

        ["hurt"] = Shared.Hurt,
        ["appear"] = Shared.Appear,
        ["pop"] = Shared.Pop,
    };

    /// <summary>
    /// The bob peaks at half the loop, whatever its length: 0.7 for "idle", 0.35 for "run".
    /// </summary>
    static Clip Drift(float seconds, float lean) => new Clip(seconds, loops: true)
        .Move("body", (0, 0, -0.05f, 0), (seconds / 2, 0, 0.08f, 0)).Turn("body", (0, lean, 0, 0))
        .Swing("tail", 0, 26, phase: 0.2f).Swing("handL", 0, 0, 16).Swing("handR", 0, 0, -16).Swing("hat", 0, 0, 6, phase: 0.3f);
}
