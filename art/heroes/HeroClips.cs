/*
 * Holds movements that heroes share. The fields are finished clips; Armed gathers them, all but
 * Cheer, with those of DockManners into a table that a hero copies and extends. Static fields are
 * set from top to bottom, so Armed must stay below the clips it lists, or it would store nulls.
 * Breathe makes a new loop of a given length, and Stand adds arms and legs to it. Breathe places
 * its keys at fractions of that length, but the blink takes a fixed 0.16 s: in a 3 s loop it
 * begins at 1.86, shuts at 1.92 and is over at 2.02.
 */
namespace Art.Shapes;

/// <summary>Clips that suit every hero: all have hips, legs and shins, a body, a head with eyes, and something that flutters.</summary>
static class HeroClips
{
    /// <summary>
    /// Rise begins at time 0 in the pose that Fall ends in and holds: hips 0.44 down, 0.58 back and
    /// turned -14, arms at 28, legs at -76 and 22 outwards. Change one and the other must follow,
    /// or the hero jumps on getting up. The died event at 0.6 comes just after the hips settle at
    /// 0.58. Recoil, Fall and Rise turn a part called arms, which carries both arms as in
    /// Otto.Armed, so they need a figure built that way. Sizes are offsets from the normal size:
    /// -0.85 leaves the eyes 0.15 of their height.
    /// </summary>
    public static readonly Clip
        Hurt = new Clip(0.35f)
            .Size("hips", (0.05f, 0.12f, -0.14f, 0.12f, Ease.OutQuad), (0.16f, -0.06f, 0.08f, -0.06f))
            .Turn("head", (0.06f, -18, 8, 10, Ease.OutQuad))
            .Size("eyes", (0.04f, 0.15f, -0.8f, 0), (0.25f, 0.15f, -0.8f, 0)),

        // of the big weapons
        Recoil = new Clip(0.36f)
            .Move("hips", (0.05f, 0, -0.04f, -0.16f, Ease.OutQuad))
            .Turn("body", (0.06f, -12, 0, 0, Ease.OutQuad))
            .Turn("arms", (0.06f, -14, 0, 0, Ease.OutQuad))
            .Size("eyes", (0.04f, 0.1f, -0.6f, 0), (0.2f, 0.1f, -0.6f, 0)),

        // knocked off the feet, and stays sitting
        Fall = new Clip(0.8f) { Holds = true }
            .Move("hips", (0.18f, 0, 0.35f, -0.25f, Ease.OutQuad),
                (0.38f, 0, -0.44f, -0.5f, Ease.InQuad), (0.48f, 0, -0.34f, -0.55f), (0.58f, 0, -0.44f, -0.58f))
            .Turn("hips", (0.2f, -38, 0, 0), (0.4f, -20, 0, 0), (0.8f, -14, 0, 0))
            .Turn("legL", (0.36f, -76, -22, 0)).Turn("legR", (0.36f, -76, 22, 0))
            .Turn("head", (0.2f, -24, 0, 0), (0.8f, 14, 0, 20))
            .Turn("arms", (0.2f, -60, 0, 0), (0.6f, 28, 0, 0))
            .Size("eyes", (0.1f, 0.2f, -0.85f, 0))
            .Event(0.6f, "died"),

        // out of the pose in which the fall ends
        Rise = new Clip(0.5f)
            .Move("hips", (0, 0, -0.44f, -0.58f), (0.26f, 0, 0.5f, -0.2f, Ease.OutQuad), (0.42f, 0, -0.06f, 0, Ease.InQuad))
            .Turn("hips", (0, -14, 0, 0), (0.26f, 0, 0, 0)).Turn("head", (0, 14, 0, 20), (0.26f, 0, 0, 0))
            .Turn("arms", (0, 28, 0, 0), (0.26f, 0, 0, 0)).Size("eyes", (0, 0.2f, -0.85f, 0), (0.12f, 0, 0, 0))
            .Turn("legL", (0, -76, -22, 0), (0.26f, 20, 0, 0)).Turn("legR", (0, -76, 22, 0), (0.26f, -20, 0, 0)),

        // with the hand that steadies the weapon
        ArmedWave = new Clip(1.7f)
            .Turn("armL", (0.3f, -72, -70, 0, Ease.OutBack), (0.5f, -72, -92, 0),
                (0.7f, -72, -58, 0), (0.9f, -72, -92, 0), (1.1f, -72, -58, 0), (1.3f, -72, -80, 0))
            .Turn("head", (0.3f, 0, -6, 9), (1.3f, 0, -6, 8))
            .Turn("body", (0.3f, 0, 0, 4), (1.3f, 0, 0, 4)),

        Cheer = new Clip(1.0f)
            .Size("hips", (0.14f, 0.08f, -0.16f, 0.08f), (0.28f, -0.06f, 0.14f, -0.06f),
                (0.62f, 0.10f, -0.14f, 0.10f), (0.76f, -0.02f, 0.04f, -0.02f))
            .Move("hips", (0.14f, 0, -0.08f, 0), (0.38f, 0, 0.34f, 0, Ease.OutQuad), (0.60f, 0, 0, 0, Ease.InQuad))
            .Turn("armL", (0.35f, -14, 0, -130, Ease.OutBack), (0.75f, -14, 0, -122))
            .Turn("legL", (0.36f, 40, 0, 0), (0.6f, 0, 0, 0)).Turn("legR", (0.36f, -40, 0, 0), (0.6f, 0, 0, 0));

    /// <summary>What all do alike with a weapon in hand. Each adds an idle, a run and a shoot of their own.</summary>
    public static readonly IReadOnlyDictionary<string, Clip> Armed = new Dictionary<string, Clip>
    {
        ["recoil"] = Recoil,
        ["hurt"] = Hurt,
        ["fall"] = Fall,
        ["rise"] = Rise,
        ["wave"] = ArmedWave,
        ["look_about"] = DockManners.LookAbout,
        ["tap_foot"] = DockManners.TapFoot,
        ["hop"] = DockManners.Hop,
        ["giggle"] = DockManners.Giggle,
        ["twirl"] = DockManners.Twirl,
    };

    /// <summary>Breathes, looks about, and blinks.</summary>
    public static Clip Breathe(float seconds) => new Clip(seconds, loops: true)
        .Size("body", (0, 0, 0, 0), (seconds / 2, 0.015f, 0.025f, 0.015f))
        .Move("head", (0, 0, 0, 0), (seconds * 0.54f, 0, 0.02f, 0))
        .Turn("head", (0, 0, 0, 0), (seconds * 0.3f, 0, 9, 2), (seconds * 0.5f, 0, 7, 1), (seconds * 0.8f, 2, -8, -2))
        .Swing("scarf", 5, 6, phase: 0.1f).Swing("tail", 4, 5, phase: 0.3f)
        .Size("eyes", (seconds * 0.62f, 0, 0, 0), (seconds * 0.62f + 0.06f, 0, -0.9f, 0), (seconds * 0.62f + 0.16f, 0, 0, 0));

    /// <summary>At ease, feet turned out.</summary>
    public static Clip Stand(float seconds) => Breathe(seconds)
        .Turn("armL", (0, 0, 0, -4), (seconds / 2, -4, 0, -9)).Turn("armR", (0, 0, 0, 0), (seconds / 2, -3, 0, 2))
        .Turn("legL", (0, 0, -14, -3)).Turn("legR", (0, 0, 14, 3));
}
