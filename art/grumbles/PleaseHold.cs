/*
 * Builds the switchboard boss and its clips. Build adds the case and the face, and calls Dial once
 * and Side for the left and the right; all of them work on the same kit. A piece goes to the part
 * opened last, so pieces of the body must come before the call to Dial, which opens a part of its
 * own. The clips address the parts by name, and Hum gives idle, run and dance the motion they have
 * in common.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>
/// The exchange's boss: a switchboard with a receiver for a hat, a dial for a belly, two horns full of music and cables for arms.
/// </summary>
static class PleaseHold
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.9f;
        kit.Creases = 0.8f;
        kit.Part("body", 0, 0.7f, 0);
        kit.Box(2.7f, 0.9f, 2.0f, 0.24f, BossDark).Fade(Boss, 2).At(0, 0.95f, 0.1f);
        kit.Box(2.4f, 1.7f, 1.2f, 0.28f, Boss).Taper(0.9f, 0.8f).Fade(BossLight, 1.3f).Gloss(0.8f).Turn(-10, 0, 0).At(0, 2.1f, -0.3f);
        kit.Box(2.4f, 0.12f, 0.7f, 0.05f, Stone).Turn(12, 0, 0).At(0, 1.44f, 0.72f);
        Dial(kit);
        kit.Glare(0.52f, 2.52f, 0.20f, 0.36f, BossDark, frown: 16);
        kit.Part("jaw", 0, 1.95f, 0.3f);
        kit.Box(1.4f, 0.42f, 0.24f, 0.1f, 0x3A1026).Turn(-14, 0, 0).At(0, 1.84f, 0.32f).Line(0.5f);
        // Seven teeth from x -0.54 to 0.54, in a mouth that reaches 0.7 to either side and has the
        // same tilt.
        for (int i = -3; i <= 3; i++) kit.Box(0.13f, 0.3f, 0.08f, 0.03f, Bone).Turn(-14, 0, 0).At(i * 0.18f, 1.87f, 0.45f).Line(0.4f);
        foreach (int group in Sides)
        {
            kit.Part(group < 0 ? "lampsA" : "lampsB", 0, 1.5f, 0.72f);
            for (int i = 0; i < 6; i++)
            {
                // Switches between the two rows from lamp to lamp, and the other way round in the
                // second group. Each of the six columns thus gets one lamp from either group, on
                // opposite rows, and the groups blink as a chequered pattern.
                int row = Sides[i % 2] * group;
                // Columns run from x -0.95 to 0.95. Row 1 is the back one, 1.57 high at z 0.58,
                // against 1.51 at z 0.90 for row -1, which follows the slope of the desk.
                kit.Ball(0.105f, 8, Lava).Glow().At((i - 2.5f) * 0.38f, 1.54f + row * 0.03f, 0.74f - row * 0.16f).Line(0.5f);
            }
        }
        kit.Part("receiver", 0, 3.0f, -0.5f);
        kit.Limb(BossDark, 10, (-1.05f, 3.18f, -0.5f, 0.2f),
            (-0.55f, 3.42f, -0.5f, 0.2f), (0.55f, 3.42f, -0.5f, 0.2f), (1.05f, 3.18f, -0.5f, 0.2f))
            .Fade(StoneLight).Gloss();
        kit.Lathe(BossDark, 12, (0, 0), (0.42f, 0), (0.44f, 0.14f), (0.26f, 0.40f), (0, 0.46f)).Fade(StoneLight).Gloss().Turn(0, 0, 16)
            .At(1.16f, 2.86f, -0.5f).Mirror();
        kit.BellShard(0, 3.82f, -0.56f, 0.75f);
        foreach (int s in Sides) Side(kit, s, s < 0 ? "L" : "R");
    }

    static void Dial(ShapeKit kit)
    {
        kit.Part("dial", 0, 0.95f, 1.12f);
        kit.Cylinder(0.52f, 0.48f, 0.16f, 0.04f, 16, Bone).Turn(90, 0, 0).At(0, 0.95f, 1.08f);
        for (int i = 0; i < 8; i++)
        {
            // Sine goes to x and cosine to y, so the first dot is at the top. A step of 0.7
            // radians is about 40 degrees: the eighth dot sits at about 281, which leaves a gap
            // before the circle closes.
            var (s, c) = MathF.SinCos(i * 0.7f);
            kit.Ball(0.085f, 6, BossDark).Scale(1, 1, 0.4f).At(s * 0.33f, 0.95f + c * 0.33f, 1.25f).Line(0);
        }
        kit.Ball(0.14f, 8, Orange).Scale(1, 1, 0.5f).At(0, 0.95f, 1.25f).Line(0.4f);
    }

    static void Side(ShapeKit kit, int s, string side)
    {
        kit.Part("horn" + side, 1.0f * s, 2.2f, -0.5f);
        kit.Lathe(Orange, 12, (0, 0), (0.14f, 0), (0.16f, 0.5f), (0.30f, 0.9f), (0.62f, 1.2f), (0.64f, 1.27f), (0.52f, 1.25f), (0, 0.95f))
            .Gloss().Fade(Amber).Turn(28, 0, -52 * s).At(1.0f * s, 2.15f, -0.55f);
        // Lifted 1.0 along the horn's axis first, then given the same turn and place as the horn,
        // so that it sits in the mouth. The two must be changed together.
        kit.Ball(0.24f, 8, BossDark).At(0, 1.0f, 0).Turn(28, 0, -52 * s).At(1.0f * s, 2.15f, -0.55f).Line(0);
        kit.Part("arm" + side, 1.3f * s, 1.2f, 0.2f);
        kit.Limb(Boss, 8, (1.25f * s, 1.2f, 0.2f, 0.15f), (1.9f * s, 1.45f, 0.3f, 0.14f),
            (2.2f * s, 0.95f, 0.7f, 0.14f), (2.0f * s, 0.9f, 1.25f, 0.14f))
            .Fade(BossLight);
        // The limb ends at z 1.25, this plug covers 1.2 to 1.9 and the tip starts at 1.85: the
        // overlaps leave no gap in the arm.
        kit.Cylinder(0.28f, 0.36f, 0.7f, 0.1f, 10, BossDark).Turn(90, 0, 0).Fade(StoneLight).At(2.0f * s, 0.9f, 1.2f);
        kit.Tube(Amber, 8, (2.0f * s, 0.9f, 1.85f, 0.14f), (2.0f * s, 0.9f, 2.2f, 0.11f),
            (2.0f * s, 0.9f, 2.32f, 0.17f), (2.0f * s, 0.9f, 2.52f, 0)).Gloss();
        foreach (int z in Sides)
        {
            // Gives leg0L, leg1L, leg0R and leg1R, with 0 for the back pair and 1 for the front.
            kit.Part($"leg{(z < 0 ? 0 : 1)}{side}", 0.95f * s, 0.75f, 0.1f + 0.6f * z);
            kit.Tube(Boss, 8, (0.95f * s, 0.7f, 0.1f + 0.6f * z, 0.24f), (1.1f * s, 0.2f, 0.1f + 0.72f * z, 0.14f));
            kit.Ball(0.26f, 8, Bone).Scale(1, 0.6f, 1.25f).At(1.12f * s, 0.14f, 0.16f + 0.74f * z);
        }
    }

    /// <summary>
    /// Hum sinks one lamp group by 0.16, into the desk, while the other stands up, and has them
    /// swapped at half of clip.Seconds, 0.6 for idle. The other times are plain seconds and do not
    /// follow a changed clip length. run steps leg0L with leg1R and the other diagonal half a cycle
    /// later, hence the step events at 0 and 0.35. slam fires as the arms come down at 0.86, dial
    /// as the receiver reaches its highest point at 0.55.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = Hum(new Clip(1.2f, loops: true), 6).Turn("body", (0, -4, 0, 2), (0.6f, -4, 0, -2)),

        ["run"] = Hum(new Clip(0.7f, loops: true), 14)
            .Turn("body", (0, -4, 3, 3), (0.35f, -4, -3, -3))
            .Move("body", (0, 0, -0.06f, 0), (0.175f, 0, 0.04f, 0), (0.35f, 0, -0.06f, 0), (0.525f, 0, 0.04f, 0))
            .Step("leg0L", 30, 0.3f).Step("leg1R", 30, 0.3f).Step("leg0R", 30, 0.3f, phase: 0.5f).Step("leg1L", 30, 0.3f, phase: 0.5f)
            .Event(0, "step").Event(0.35f, "step"),

        ["dance"] = Hum(new Clip(0.5f, loops: true), 30)
            .Turn("body", (0, -8, 0, 8), (0.25f, -8, 0, -8))
            .Move("receiver", (0, 0, 0, 0), (0.125f, 0, 0.3f, 0), (0.25f, 0, 0, 0), (0.375f, 0, 0.3f, 0)),

        ["slam"] = new Clip(1.45f)
            .Turn("armL", (0.5f, -100, 20, 0, Ease.OutBack), (0.76f, -110, 20, 0), (0.86f, 16, 14, 0, Ease.InCubic), (1.15f, 14, 14, 0))
            .Turn("armR", (0.5f, -100, -20, 0, Ease.OutBack), (0.76f, -110, -20, 0), (0.86f, 16, -14, 0, Ease.InCubic), (1.15f, 14, -14, 0))
            .Turn("body", (0.76f, -16, 0, 0), (0.86f, 12, 0, 0, Ease.InCubic), (1.15f, 8, 0, 0))
            .Move("receiver", (0.76f, 0, 0.9f, 0), (0.86f, 0, -0.1f, 0, Ease.InCubic))
            .Event(0.86f, "slam"),

        ["tune"] = new Clip(1.1f)
            .Size("hornL", (0.55f, -0.25f, -0.25f, -0.25f), (0.7f, 0.45f, 0.45f, 0.45f, Ease.OutBack))
            .Size("hornR", (0.55f, -0.25f, -0.25f, -0.25f), (0.7f, 0.45f, 0.45f, 0.45f, Ease.OutBack))
            .Size("body", (0.55f, 0.08f, -0.12f, 0.08f), (0.7f, -0.04f, 0.1f, -0.04f))
            .Event(0.66f, "tune"),

        ["dial"] = new Clip(1.0f)
            .Turn("dial", (0.45f, 0, 0, -220), (0.9f, 0, 0, 0, Ease.Linear))
            .Move("receiver", (0.4f, 0, 0, 0), (0.55f, 0, 0.8f, 0, Ease.OutBack), (0.8f, 0, 0.6f, 0))
            .Turn("receiver", (0.55f, 0, 0, 12), (0.63f, 0, 0, -12), (0.71f, 0, 0, 12), (0.79f, 0, 0, -12))
            .Event(0.55f, "dial"),

        ["roar"] = new Clip(1.3f).Roar().Move("receiver", (0.5f, 0, 1, 0, Ease.OutBack), (1.0f, 0, 0.8f, 0)),
        ["hurt"] = new Clip(0.2f).Size("eyes", (0.04f, 0.06f, -0.25f, 0)).Turn("receiver", (0.04f, 0, 0, 3)),
        ["appear"] = Shared.Appear,
        ["pop"] = Faces.Deflate,
    };

    /// <summary>Lamps blink in turn, horns and cables sway to the tune.</summary>
    static Clip Hum(Clip clip, float degrees) => clip
        .Move("lampsA", (0, 0, 0, 0), (clip.Seconds / 2, 0, -0.16f, 0)).Move("lampsB", (0, 0, -0.16f, 0), (clip.Seconds / 2, 0, 0, 0))
        .Swing("hornL", 0, 0, degrees / 2).Swing("hornR", 0, 0, degrees / 2).Swing("armL", degrees).Swing("armR", degrees, phase: 0.5f);
}
