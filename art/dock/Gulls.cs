/*
 * Models a gull twice, as a detailed one that sits and a simple one for the distance, each with a
 * dictionary of clips. A clip finds its parts by name, so the names in a builder and in its clips
 * must match. DockArt registers each builder with its own clips.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

static class Gulls
{
    public static void Sitting(ShapeKit kit)
    {
        kit.Part("body", 0, 0.1f, 0);
        kit.Limb(White, 14, (0, 0.14f, -0.26f, 0), (0, 0.16f, -0.16f, 0.07f), (0, 0.18f, 0, 0.12f), (0, 0.22f, 0.11f, 0.09f),
            (0, 0.26f, 0.13f, 0.05f)).Fade(0xFFFFFF);
        foreach (int s in Sides)
        {
            kit.Ball(0.12f, 10, 0x8C9AC8).Scale(0.28f, 0.62f, 1.25f).Turn(8, 6 * s, 0).At(0.10f * s, 0.20f, -0.04f);
            kit.Tube(0xFFA51F, 5, (0.045f * s, 0.08f, 0.01f, 0.014f), (0.045f * s, 0, 0.01f, 0.014f)).Line(0.4f);
        }
        // The pivot lies at the end of the neck, so the head turns there and not about the model's
        // origin.
        kit.Part("head", 0, 0.27f, 0.12f);
        kit.Ball(0.085f, 14, White).Fade(0xFFFFFF).At(0, 0.34f, 0.14f);
        kit.Tube(0xFFA51F, 7, (0, 0.335f, 0.20f, 0.032f), (0, 0.325f, 0.28f, 0.024f), (0, 0.305f, 0.33f, 0)).Line(0.6f);
        kit.Ball(0.017f, 8, Pupil).At(0.062f, 0.365f, 0.19f).Line(0).Mirror();
    }

    /// <summary>
    /// Equal keys in a row hold a pose: the head looks to 50 from 0.6 to 1.6, then to -35 until
    /// 2.9. It nods twice and rests from 3.7 to the end.
    /// </summary>
    public static readonly Dictionary<string, Clip> SittingClips = new()
    {
        ["idle"] = new Clip(5, loops: true)
            .Turn("head", (0.4f, 0, 0, 0), (0.6f, 0, 50, 0), (1.6f, 0, 50, 0), (1.75f, 0, -35, 12), (2.9f, 0, -35, 12), (3.1f, 14, 0, 0),
                (3.3f, -6, 0, 0), (3.5f, 14, 0, 0), (3.7f, 0, 0, 0))
            .Size("body", (0, 0, 0, 0), (2.5f, 0.02f, 0.05f, 0.02f)),
    };

    /// <summary>Seen from afar, as it comes towards the dock and drifts sideways.</summary>
    public static void Flying(ShapeKit kit)
    {
        kit.Ground = true;
        kit.Creases = 0;
        kit.Part("body");
        kit.Ball(0.11f, 8, White).Scale(1, 0.9f, 2).Glow(0.3f);
        foreach (int s in Sides)
        {
            // The wings start at the body's middle and hang on it, so they share its rise and
            // fall.
            kit.Part(s < 0 ? "wingL" : "wingR", on: "body");
            kit.Limb(White, 6, (0, 0, 0, 0.07f), (0.34f * s, 0.16f, 0, 0.06f), (0.75f * s, 0.05f, 0, 0.01f)).Glow(0.3f);
        }
    }

    /// <summary>
    /// Opposite signs make the mirrored wings beat up and down together; with equal signs one would
    /// rise while the other sank.
    /// </summary>
    public static readonly Dictionary<string, Clip> FlyingClips = new()
    {
        ["idle"] = new Clip(0.9f, loops: true).Swing("wingL", 0, 0, 24)
            .Swing("wingR", 0, 0, -24).Move("body", (0, 0, 0.06f, 0), (0.45f, 0, -0.06f, 0)),
    };
}
