/*
 * Holds five clips for a hero at rest, which HeroClips.Armed lists under names of its own. They
 * are shared objects, so a change here reaches each hero that takes that table. They find hips,
 * body, head, eyes and legs by name, so a hero needs those parts.
 */
namespace Art.Shapes;

/// <summary>What every hero does while waiting at the dock, and when tapped.</summary>
static class DockManners
{
    /// <summary>
    /// TapFoot and Giggle compute their keys: beat % 2 is 1 on odd beats and 0 on even ones. Beat 1
    /// puts the foot at -16 at 0.18 s, beat 2 brings it back to 0 at 0.36, and the tenth leaves it
    /// down at 1.8, inside the 2 s. Hop lands at 0.54, just before its squash at 0.56.
    /// </summary>
    public static readonly Clip
        LookAbout = new Clip(3)
            .Turn("head", (0.5f, -12, -38, 0), (1.2f, -14, -34, 0), (1.8f, -4, 32, 0), (2.5f, -4, 36, 0))
            .Turn("body", (0.6f, 0, -8, 0), (1.2f, 0, -8, 0), (1.9f, 0, 8, 0), (2.5f, 0, 8, 0)),

        TapFoot = new Clip(2)
            .Turn("legR", [.. Enumerable.Range(1, 10).Select(beat => new Key(beat * 0.18f, beat % 2 * -16, 10, 0))])
            .Turn("head", (0.3f, 8, 0, -9), (1.7f, 8, 0, -9)),

        Hop = new Clip(0.8f)
            .Size("hips", (0.1f, 0.08f, -0.16f, 0.08f), (0.24f, -0.06f, 0.12f, -0.06f),
                (0.56f, 0.1f, -0.14f, 0.1f), (0.68f, -0.02f, 0.04f, -0.02f))
            .Move("hips", (0.1f, 0, -0.08f, 0), (0.33f, 0, 0.36f, 0, Ease.OutQuad), (0.54f, 0, 0, 0, Ease.InQuad))
            .Turn("legL", (0.32f, 0, 0, -20), (0.54f, 0, 0, 0)).Turn("legR", (0.32f, 0, 0, 20), (0.54f, 0, 0, 0)),

        Giggle = new Clip(1)
            .Size("eyes", (0.08f, 0.15f, -0.8f, 0), (0.85f, 0.15f, -0.8f, 0))
            .Turn("head", (0.15f, -12, 0, 10), (0.8f, -10, 0, -6))
            .Size("body", [.. Enumerable.Range(1, 9).Select(beat => new Key(beat * 0.1f, beat % 2 * 0.04f, beat % 2 * -0.06f, 0))]),

        // 360° looks like 0°, so the last key can go back to 0 unseen.
        Twirl = new Clip(0.8f)
            .Turn("hips", (0.12f, 0, -25, 0), (0.7f, 0, 360, 0), (0.7f, 0, 0, 0))
            .Move("hips", (0.12f, 0, -0.06f, 0), (0.4f, 0, 0.25f, 0, Ease.OutQuad), (0.66f, 0, 0, 0, Ease.InQuad));
}
