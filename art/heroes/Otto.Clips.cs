/*
 * Gives Otto his movements in two tables, one for each way he is built: Clips for the armed
 * figure, HomeClips for the one with the tray. Both take their idle from HeroClips and add the
 * belly to it. The part names must match those made by Armed and AtHome, where scarf is the
 * apron's strings and tail the hat's crown.
 */
namespace Art.Shapes;

partial class Otto
{
    /// <summary>
    /// In the run, the right leg and shin repeat the left's keys half a loop later: legL is at -52
    /// at 0, legR at 0.24. The hips bounce twice a loop, and the belly is squashed at 0.16, 0.04
    /// after they are lowest. The step events are 0.24 apart too.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new(HeroClips.Armed)
    {
        ["idle"] = HeroClips.Breathe(3)
            .Size("belly", (0, 0, 0, 0), (1.5f, 0.035f, 0, 0.05f))
            .Swing("arms", 2, phase: 0.2f),

        // short quick steps, rolling from side to side; belly, bread and hat come a moment later
        ["run"] = new Clip(0.48f, loops: true)
            .Turn("legL", (0, -52, 0, 0), (0.12f, -10, 0, 0), (0.24f, 44, 0, 0), (0.36f, -16, 0, 0))
            .Turn("legR", (0, 44, 0, 0), (0.12f, -16, 0, 0), (0.24f, -52, 0, 0), (0.36f, -10, 0, 0))
            .Turn("shinL", (0, 8, 0, 0), (0.12f, 10, 0, 0), (0.24f, 38, 0, 0), (0.36f, 74, 0, 0))
            .Turn("shinR", (0, 38, 0, 0), (0.12f, 74, 0, 0), (0.24f, 8, 0, 0), (0.36f, 10, 0, 0))
            .Move("hips", (0, 0, 0.06f, 0), (0.12f, -0.04f, -0.04f, 0), (0.24f, 0, 0.06f, 0), (0.36f, 0.04f, -0.04f, 0))
            .Turn("hips", (0.12f, 0, 0, 6), (0.36f, 0, 0, -6))
            .Turn("body", (0, 2, 6, 0), (0.24f, 2, -6, 0))
            .Size("belly", (0.04f, -0.02f, 0.05f, -0.02f), (0.16f, 0.06f, -0.07f, 0.07f),
                (0.28f, -0.02f, 0.05f, -0.02f), (0.40f, 0.06f, -0.07f, 0.07f))
            .Turn("head", (0.14f, -6, 0, -5), (0.38f, -6, 0, 5))
            .Turn("arms", (0, -3, -5, 0), (0.24f, -3, 5, 0))
            .Turn("bag", (0.04f, -7, 0, 0), (0.16f, 3, 0, 6), (0.28f, -7, 0, 0), (0.40f, 3, 0, -6))
            .Turn("scarf", (0, 40, -16, 0), (0.12f, 62, 0, 0), (0.24f, 40, 16, 0), (0.36f, 62, 0, 0))
            .Turn("tail", (0.20f, -9, 0, 9), (0.44f, -9, 0, -9))
            .Event(0.09f, "step").Event(0.33f, "step"),

        ["shoot"] = new Clip(0.26f)
            .Move("arms", (0.03f, 0, 0.01f, -0.10f, Ease.OutQuad))
            .Turn("arms", (0.03f, -7, 0, 0, Ease.OutQuad))
            .Size("belly", (0.05f, 0.06f, 0, -0.06f), (0.14f, -0.03f, 0, 0.06f))
            .Turn("tail", (0.06f, 9, 0, 0), (0.16f, -6, 0, 0)),
    };

    /// <summary>
    /// In the bow the body tips 16° forward while armR, which hangs on it, turns back 16° at the
    /// same times, 1.5 and 1.85 s, so the tray of buns stays level. Keep the two in step. The eyes
    /// are shut from 1.45 to 1.9, which covers the bow.
    /// </summary>
    public static readonly Dictionary<string, Clip> HomeClips = new()
    {
        ["idle"] = HeroClips.Stand(3.8f)
            .Size("belly", (0, 0, 0, 0), (1.9f, 0.035f, 0, 0.05f)),

        // a small wave, then a bow, as if to say sorry
        ["wave"] = new Clip(2.3f)
            .Turn("armL", (0.3f, -20, 0, -96, Ease.OutBack), (0.52f, -20, 0, -116),
                (0.74f, -20, 0, -90), (0.96f, -20, 0, -114), (1.4f, -48, 30, 10), (1.9f, -48, 30, 10))
            .Turn("body", (0.3f, 0, 0, 3), (1.1f, 0, 0, 3), (1.5f, 16, 0, 0), (1.85f, 16, 0, 0))
            .Turn("armR", (1.1f, 0, 0, 0), (1.5f, -16, 0, 0), (1.85f, -16, 0, 0))
            .Turn("head", (0.3f, 0, -6, 8), (1.1f, 0, -6, 8), (1.5f, 12, 0, 0), (1.85f, 12, 0, 0))
            .Turn("tail", (1.3f, 0, 0, 0), (1.6f, 16, 0, 0), (2.05f, -8, 0, 0))
            .Size("eyes", (1.3f, 0, 0, 0), (1.45f, 0.15f, -0.8f, 0), (1.9f, 0.15f, -0.8f, 0)),

        ["cheer"] = HeroClips.Cheer,
    };
}
