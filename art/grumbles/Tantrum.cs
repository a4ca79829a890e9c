/*
 * Builds a figure in named parts and gives the clips that pose them. Fists adds the swing of arms,
 * string and tuft that idle and run have in common, and those two clips then chain their own body
 * movement on to the result. Fuse does without it and swells the body instead.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Wanted the blue cup: a scarlet balloon with a lit tuft, two small fists and a very large scream.</summary>
static class Tantrum
{
    const uint Scarlet = 0xE81E2E, ScarletLight = 0xFF5E4A;

    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 0.5f;
        kit.Part("body", 0, 0.95f, 0);
        kit.Lathe(Scarlet, 18, (0, 0.48f), (0.10f, 0.50f), (0.32f, 0.68f),
            (0.49f, 0.95f), (0.53f, 1.16f), (0.46f, 1.38f), (0.26f, 1.54f), (0, 1.59f))
            .Fade(ScarletLight, 1.6f).Gloss();
        // The knot reaches up to 0.52, past the balloon's lowest point at 0.48, so the two overlap
        // and no gap shows.
        kit.Lathe(Maroon, 8, (0, 0.34f), (0.15f, 0.34f), (0.06f, 0.50f), (0, 0.52f));
        kit.Part("tuft", 0, 1.55f, -0.08f);
        kit.Tube(Maroon, 6, (0, 1.52f, -0.08f, 0.07f), (0, 1.74f, -0.14f, 0.05f), (0.10f, 1.86f, -0.24f, 0.045f));
        kit.Blob(0.12f, 6, Lava, 0.3f, 2).Glow().Facets().At(0.13f, 1.91f, -0.27f).Line(0.5f);
        kit.Glare(0.20f, 1.36f, 0.33f, 0.155f, Maroon, frown: 32);
        kit.Part("jaw", 0, 1.04f, 0.46f);
        kit.Ball(0.24f, 12, 0x4A1030).Scale(1.1f, 0.8f, 0.5f).At(0, 1.02f, 0.44f).Line(0.5f);
        kit.Ball(0.12f, 8, RedLight).Scale(1.1f, 0.5f, 0.6f).At(0, 0.92f, 0.52f).Line(0);
        kit.Box(0.11f, 0.11f, 0.06f, 0.02f, Bone).At(0.07f, 1.13f, 0.55f).Line(0.4f).Mirror();
        foreach (int s in Sides)
        {
            // The sign of s places the arm and also picks its name, because Fists swings armL and
            // armR by name.
            kit.Part(s < 0 ? "armL" : "armR", 0.46f * s, 1.0f, 0.08f);
            kit.Tube(Maroon, 6, (0.44f * s, 1.0f, 0.08f, 0.06f), (0.66f * s, 0.98f, 0.16f, 0.055f), (0.72f * s, 1.14f, 0.22f, 0.055f));
            kit.Ball(0.13f, 8, Scarlet).Fade(ScarletLight).At(0.73f * s, 1.22f, 0.24f);
        }
        kit.Part("string", 0, 0.36f, 0);
        kit.Limb(Bone, 5, (0, 0.36f, 0, 0.035f), (0.09f, 0.24f, -0.16f, 0.03f),
            (-0.09f, 0.16f, -0.38f, 0.03f), (0.05f, 0.14f, -0.64f, 0.03f)).Line(0.6f);
    }

    /// <summary>
    /// Fuse peaks at 0.24, 0.46 and 0.75 above normal width and sinks back only part of the way
    /// after the first two, so each gasp starts from a bigger body. Its hiss comes at the start, at
    /// 0.01.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = Fists(new Clip(0.9f, loops: true), 14)
            .Move("body", (0, 0, 0, 0), (0.45f, 0, 0.1f, 0)).Turn("body", (0, -10, 0, 4), (0.45f, -10, 0, -4)),

        ["run"] = Fists(new Clip(0.3f, loops: true), 46)
            .Move("body", (0, 0, -0.04f, 0), (0.15f, 0, 0.08f, 0)).Turn("body", (0, -2, 8, 0), (0.15f, -2, -8, 0))
            .Size("jaw", (0, 0.15f, 0.25f, 0), (0.15f, -0.1f, -0.1f, 0)),

        ["fuse"] = new Clip(0.72f)          // swells in three gasps
            .Size("body", (0.12f, 0.24f, 0.18f, 0.24f), (0.19f, 0.14f, 0.14f, 0.14f),
                (0.32f, 0.46f, 0.34f, 0.46f), (0.39f, 0.34f, 0.3f, 0.34f),
                (0.55f, 0.75f, 0.55f, 0.75f), (0.62f, 0.75f, 0.55f, 0.75f))
            .Turn("body", (0.1f, -8, 0, 8), (0.2f, -8, 0, -8), (0.3f, -12, 0, 10),
                (0.38f, -12, 0, -10), (0.45f, -16, 0, 10), (0.52f, -16, 0, -10))
            .Size("tuft", (0.55f, 0.3f, -0.5f, 0.3f))
            .Event(0.01f, "hiss"),

        ["hurt"] = Shared.Hurt,
        ["appear"] = Shared.Appear,
        ["pop"] = Shared.Pop,
    };

    /// <summary>
    /// The arms swing half a cycle apart. The string takes 0.6 of the given angle, so 14 gives 8.4
    /// and 46 gives 27.6, while the tuft keeps to 14 whatever is passed.
    /// </summary>
    static Clip Fists(Clip clip, float degrees) => clip
        .Swing("armL", degrees).Swing("armR", degrees, phase: 0.5f)
        .Swing("string", 0, degrees * 0.6f, phase: 0.2f).Swing("tuft", 0, 0, 14, phase: 0.3f);
}
