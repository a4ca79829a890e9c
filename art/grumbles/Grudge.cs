/*
 * Models and animates the Grudge. Build makes a body, a head and four legs as separate parts, with
 * the eyes and brows hung on the head. Clips moves them by name: "run" trots, "stamp" rears and
 * drops, and "fume" paws the ground in a loop.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Has not forgotten: a dark red bull with a ring through its nose, and one plaster from years ago.</summary>
static class Grudge
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.05f;
        kit.Part("body", 0, 0.6f, 0);
        kit.Ball(0.8f, 14, Maroon).Scale(1, 0.88f, 1.15f).Fade(0xD0383C, 1.4f).At(0, 1.05f, -0.15f);
        foreach (int side in Sides)
            kit.Box(0.7f, 0.06f, 0.22f, 0.03f, Bone).Turn(0, side * 40, 0).At(0, 1.75f + side * 0.005f, -0.25f).Line(0.4f);
        kit.Limb(Maroon, 6, (0, 1.2f, -1, 0.07f), (0.15f, 1.5f, -1.25f, 0.06f), (0.1f, 1.8f, -1.2f, 0.13f), (0.1f, 2, -1.15f, 0));
        kit.Part("head", 0, 1.1f, 0.5f);
        kit.Box(0.9f, 0.75f, 0.7f, 0.24f, Maroon).Fade(Red).At(0, 1.15f, 0.8f);
        kit.Box(0.76f, 0.42f, 0.42f, 0.17f, RedLight).At(0, 0.92f, 1.2f);
        kit.Ball(0.08f, 6, Pupil).At(0.17f, 1.09f, 1.33f).Line(0).Mirror();
        Fittings.Hoop(kit, Amber, 0.17f, 0.045f, 10).Turn(60, 0, 0).At(0, 0.8f, 1.48f).Line(0.5f);
        kit.Limb(Bone, 7, (0.38f, 1.38f, 0.72f, 0.16f), (0.88f, 1.46f, 0.78f, 0.13f),
            (0.98f, 1.75f, 1.1f, 0.08f), (0.9f, 1.9f, 1.35f, 0)).Mirror();
        // Hung on "head" so that the face follows its turns.
        kit.Glare(0.21f, 1.4f, 1.06f, 0.15f, Pupil, frown: 28, on: "head");
        foreach (int side in Sides)
            foreach (int z in Sides)
            {
                // Digit 0 is the back pair and 1 the front, so "leg1L" is front left.
                kit.Part($"leg{(z < 0 ? 0 : 1)}{(side < 0 ? "L" : "R")}", 0.5f * side, 0.65f, 0.45f * z - 0.15f);
                kit.Cylinder(0.19f, 0.25f, 0.6f, 0.04f, 8, Maroon).At(0.52f * side, 0.15f, 0.45f * z - 0.15f);
                kit.Cylinder(0.25f, 0.2f, 0.2f, 0.04f, 8, Stone).At(0.52f * side, 0, 0.45f * z - 0.15f);
            }
    }

    /// <summary>
    /// "run" pairs diagonal legs: back left with front right, then the other two half a loop later.
    /// In "stamp" the front legs and the falling body land together at 0.8, where the event is.
    /// "hurt" is read from Huff's table as this one is initialised, so that key must exist there.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = new Clip(1.6f, loops: true).Turn("head", (0, -12, 0, 0), (0.8f, -5, 0, 0))
            .Size("body", (0, 0, 0, 0), (0.8f, 0.03f, 0.03f, 0)),

        ["run"] = new Clip(0.7f, loops: true).Turn("body", (0, -3, 0, 4), (0.35f, -3, 0, -4))
            .Turn("head", (0, -10, 6, 0), (0.35f, -10, -6, 0))
            .Step("leg0L", 32, 0.16f).Step("leg1R", 32, 0.16f).Step("leg0R", 32, 0.16f, phase: 0.5f).Step("leg1L", 32, 0.16f, phase: 0.5f),

        ["stamp"] = new Clip(1.25f)
            .Turn("body", (0.5f, -38, 0, 0, Ease.OutQuad), (0.7f, -44, 0, 0), (0.8f, 10, 0, 0, Ease.InCubic))
            .Move("body", (0.7f, 0, 0.35f, -0.15f), (0.8f, 0, -0.1f, 0.2f, Ease.InCubic))
            .Turn("leg1L", (0.4f, -60, 0, 0), (0.8f, 0, 0, 0)).Turn("leg1R", (0.6f, -60, 0, 0), (0.8f, 0, 0, 0))
            .Event(0.8f, "stamp"),

        ["fume"] = new Clip(0.45f, loops: true).Turn("head", (0, 8, 0, 0)).Swing("leg1R", 40).Event(0.01f, "fume"),
        ["hurt"] = Huff.Clips["hurt"],
        ["appear"] = Shared.Appear,
        ["pop"] = Shared.Pop,
    };
}
