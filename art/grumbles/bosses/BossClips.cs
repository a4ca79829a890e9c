/*
 * Gives bosses a common set of clips and a pair of legs to go with them. A boss builds its parts
 * under the names used here, calls Legs for legL and legR, and copies Upright into its own clips.
 */
namespace Art.Shapes;

/// <summary>How a boss moves that has the parts body, eyes, jaw, armL, armR, legL and legR, with its arms hanging down.</summary>
static class BossClips
{
    /// <summary>
    /// Each read builds a new dictionary, so one boss's additions don't reach another. In run the
    /// legs step half a cycle apart, and so do the two step events, 0.4 apart in 0.8. The slam
    /// event shares its time, 0.86, with the keys that bring the arms down.
    /// </summary>
    public static Dictionary<string, Clip> Upright => new()
    {
        ["idle"] = new Clip(1.6f, loops: true).Turn("body", (0, -8, 0, 2), (0.8f, -8, 0, -2))
            .Size("body", (0, 0, 0, 0), (0.8f, 0.02f, 0.03f, 0.02f))
            .Swing("armL", 8).Swing("armR", 8, phase: 0.5f),

        ["run"] = new Clip(0.8f, loops: true)
            .Turn("body", (0, -7, 5, 6), (0.4f, -7, -5, -6))
            .Move("body", (0, 0, -0.06f, 0), (0.2f, 0, 0.08f, 0), (0.4f, 0, -0.06f, 0), (0.6f, 0, 0.08f, 0))
            .Swing("armL", 24).Swing("armR", 24, phase: 0.5f).Step("legL", 32, 0.3f, phase: 0.5f).Step("legR", 32, 0.3f)
            .Event(0.01f, "step").Event(0.41f, "step"),

        ["slam"] = new Clip(1.45f)
            .Turn("armL", (0.5f, -165, 0, -15, Ease.OutBack), (0.76f, -180, 0, -15), (0.86f, -45, 0, 0, Ease.InCubic), (1.15f, -45, 0, 0))
            .Turn("armR", (0.5f, -165, 0, 15, Ease.OutBack), (0.76f, -180, 0, 15), (0.86f, -45, 0, 0, Ease.InCubic), (1.15f, -45, 0, 0))
            .Turn("body", (0.76f, -18, 0, 0), (0.86f, 24, 0, 0, Ease.InCubic), (1.15f, 18, 0, 0))
            .Size("body", (0.76f, -0.05f, 0.1f, -0.05f), (0.86f, 0.12f, -0.15f, 0.1f, Ease.InCubic), (1, 0, 0, 0))
            .Turn("jaw", (0.76f, 24, 0, 0), (0.95f, 0, 0, 0))
            .Event(0.86f, "slam"),

        ["roar"] = new Clip(1.3f).Roar()
            .Turn("armL", (0.5f, 0, 0, -110, Ease.OutBack), (1, 0, 0, -100)).Turn("armR", (0.5f, 0, 0, 110, Ease.OutBack), (1, 0, 0, 100)),

        ["hurt"] = new Clip(0.2f).Size("eyes", (0.04f, 0.06f, -0.25f, 0)),
        ["appear"] = Shared.Appear,
        ["pop"] = Faces.Deflate,
    };

    /// <summary>The parts legL and legR: a thigh from (x, hip) down to a broad foot.</summary>
    public static void Legs(this ShapeKit kit, float x, float hip, uint leg, uint foot)
    {
        foreach (int side in Tints.Sides)
        {
            kit.Part(side < 0 ? "legL" : "legR", x * side, hip, 0);
            kit.Tube(leg, 8, (x * side, hip, 0, 0.24f), (x * side, 0.15f, 0, 0.17f));
            // The foot is 0.28 high and centred at 0.14, so its sole rests at y 0. The sign of
            // side turns the toes outwards on both feet.
            kit.Box(0.62f, 0.28f, 0.95f, 0.13f, foot).Gloss(0.6f).Turn(0, side * 14, 0).At(x * side * 1.1f, 0.14f, 0.28f);
        }
    }
}
