using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The face that most Grumbles have, and what only bosses have.</summary>
static class Faces
{
    /// <summary>
    /// The parts "eyes" and "brows". (x, y, z) is the middle of the right eye; `frown` tilts the brows, below 0 to a sorry look.
    /// </summary>
    public static void Glare(this ShapeKit kit, float x, float y, float z, float radius, uint brows, float frown = 24, string? on = null)
    {
        kit.Part("eyes", 0, y, z, on);
        kit.Ball(radius, 12, Eye).Glow(0.5f).At(x, y, z).Mirror();
        kit.Ball(radius * 0.47f, 8, Pupil).Scale(1, 1.2f, 0.8f)
            .At(x - radius * 0.09f, y + radius * 0.25f, z + radius * 0.8f).Line(0).Mirror();
        kit.Part("brows", 0, y + radius, z, on);
        kit.Box(radius * 1.85f, radius * 0.55f, radius * 0.9f, radius * 0.22f, brows)
            .Turn(10, 0, frown).At(x + radius * 0.05f, y + radius * 1.02f, z).Mirror();
    }

    /// <summary>A shard of the bell. Bosses have one on them.</summary>
    public static void BellShard(this ShapeKit kit, float x, float y, float z, float size, float lean = -25) =>
        kit.Plate(Lava, 0.22f, (-0.5f, -0.44f), (0.34f, -0.44f),
            (0.14f, -0.14f), (0.34f, 0.08f), (0.06f, 0.6f), (-0.2f, 0.38f), (-0.28f, -0.18f))
            .Glow().Scale(size, size, size).Turn(lean, 0, 0).At(x, y, z).Line(0.6f);

    /// <summary>A boss draws breath and bellows. "bellow" comes at the loudest, "roar" near the end.</summary>
    public static Clip Roar(this Clip clip) => clip
        .Size("body", (0.3f, 0.08f, -0.12f, 0.08f), (0.5f, -0.03f, 0.12f, -0.03f, Ease.OutBack), (1.0f, 0, 0.08f, 0))
        .Turn("body", (0.3f, 8, 0, 0), (0.5f, -16, 0, 4), (0.62f, -16, 0, -4), (0.74f, -16, 0, 4), (0.86f, -16, 0, -4), (1.0f, -12, 0, 0))
        .Turn("jaw", (0.5f, 34, 0, 0), (1.0f, 30, 0, 0))
        .Event(0.48f, "bellow").Event(1.15f, "roar");

    /// <summary>A boss does not just pop: it shakes, swells, and only then lets go.</summary>
    public static readonly Clip Deflate = new Clip(1.7f) { Holds = true }
        .Turn("body", (0.15f, 0, 14, 6), (0.35f, 0, -14, -6), (0.55f, 0, 18, 8),
            (0.72f, 0, -18, -8), (0.87f, 0, 22, 9), (1.0f, 0, -22, -9), (1.12f, 0, 24, 9),
            (1.24f, 0, -24, -9), (1.36f, 0, 0, 0))
        .Size("body", (0.9f, 0.06f, -0.22f, 0.06f), (1.35f, -0.05f, -0.34f, -0.05f),
            (1.6f, 0.3f, 0.36f, 0.3f, Ease.OutQuad), (1.7f, -1, -1, -1, Ease.InExpo))
        .Size("eyes", (0.3f, 0.25f, 0.25f, 0.1f))
        .Event(0.1f, "leak").Event(0.5f, "leak").Event(0.9f, "leak").Event(1.25f, "leak").Event(1.63f, "pop");
}
