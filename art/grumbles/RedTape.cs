/*
 * Builds the spool, the beam that goes with it and the clips. Reel and jaw are parts of their own,
 * opened after the body, so that the spool can spin and the tape can move while legs and end
 * plates keep still. Beam is a separate model that opens no parts and is not touched by Build.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Needs that in triplicate: a red spool on thin legs, which sticks its tape out as far as it will go.</summary>
static class RedTape
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        kit.Part("body", 0, 0.4f, 0);
        // The same leg four times, swung round to 45, 135, 225 and 315 degrees.
        for (int i = 0; i < 4; i++)
            kit.Tube(Maroon, 6, (0, 0.5f, 0.3f, 0.08f), (0, 0.6f, 0.76f, 0.07f), (0, 0, 0.9f, 0.09f)).Turn(0, 45 + i * 90, 0);
        kit.Cylinder(0.66f, 0.66f, 0.13f, 0.04f, 16, Orange).At(0, 0.38f, 0);
        kit.Cylinder(0.6f, 0.6f, 0.13f, 0.04f, 16, Orange).Fade(Amber).At(0, 1.3f, -0.06f);
        kit.Cylinder(0.17f, 0.17f, 0.2f, 0.03f, 8, Maroon).At(0, 1.36f, -0.16f);
        kit.Ball(0.24f, 8, Red).Scale(1.3f, 0.7f, 0.5f).Turn(0, 0, 25).At(0.32f, 1.66f, -0.2f).Mirror();
        kit.Part("reel", 0, 0.9f, 0);
        // Discs 0.21 high stand 0.2 apart, so they overlap slightly and leave no gap.
        for (int i = 0; i < 4; i++)
            kit.Cylinder(0.52f, 0.52f, 0.21f, 0.04f, 14, i % 2 == 0 ? Red : 0xD82C38)
                .Gloss(0.6f).Turn(5, i * 100, 0).At(0, 0.5f + i * 0.2f, 0).Line(0.4f);
        kit.Glare(0.22f, 1.4f, 0.44f, 0.19f, Maroon, frown: 12);
        kit.Part("jaw", 0, 0.85f, 0.45f);
        kit.Box(0.56f, 0.2f, 0.14f, 0.05f, Pupil).At(0, 0.88f, 0.49f).Line(0);
        // The tape belongs to jaw, the part opened last, which is why wind can draw it in by
        // shrinking jaw along z.
        kit.Strap(RedLight, 0.05f, (0, 0.88f, 0.45f, 0.2f), (0, 0.9f, 0.78f, 0.2f), (0, 0.72f, 1.02f, 0.2f));
    }

    /// <summary>One metre along z.</summary>
    public static void Beam(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Ground = true;
        // The tops of the three strips lie at 0.02, 0.03 and 0.05, so each narrower one shows
        // above the wider.
        kit.Box(0.64f, 0.04f, 1, 0.001f, DangerEdge).Glow().At(0, 0, 0.5f);
        kit.Box(0.5f, 0.06f, 1, 0.001f, Danger).Glow().At(0, 0, 0.5f);
        kit.Box(0.14f, 0.08f, 1, 0.001f, 0xFFD0E4).Glow().At(0, 0.01f, 0.5f);
    }

    /// <summary>
    /// unroll fires its event at 0.05 seconds, before the body is squeezed flattest at 0.08.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = new Clip(1.6f, loops: true).Turn("body", (0, -8, 0, 2), (0.8f, -8, 0, -2)).Swing("jaw", 10),
        ["wind"] = Joinery.Turning("reel", 0.3f, 1, 0).Turn("body", (0, -14, 0, 3), (0.15f, -14, 0, -3)).Size("jaw", (0, 0, 0, -0.6f)),
        ["unroll"] = new Clip(0.3f).Size("body", (0.08f, 0.08f, -0.1f, 0.08f)).Turn("reel", (0.15f, 0, 90, 0)).Event(0.05f, "unroll"),
        ["hurt"] = Shared.Hurt,
        ["appear"] = Shared.Appear,
        ["pop"] = Shared.Pop,
    };
}
