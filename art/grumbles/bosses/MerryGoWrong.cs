/*
 * Builds a boss that has no arms or legs, so its clips are a set of its own and not a copy of
 * BossClips.Upright, and also a small shot. Body, hat and ride are separate parts that the clips
 * spin, tip or lift. Canopy, bulbs and horses get their final place from a function applied last:
 * Tilt for the hat, put for the horses.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>
/// The pier's boss: a roundabout that has come off its spindle. Its canopy is its hat, and the horses never agreed to this.
/// </summary>
static class MerryGoWrong
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.9f;
        kit.Creases = 0.6f;
        kit.Part("body", 0, 0.3f, 0);
        kit.Lathe(BossDark, 18, (0, 0), (0.5f, 0.05f), (1.75f, 0.4f), (1.8f, 0.62f), (0, 0.62f)).Fade(Boss).Glow(0.15f);
        kit.Cylinder(0.95f, 0.9f, 2.4f, 0.1f, 16, Boss).Fade(BossLight).Glow(0.25f).Gloss(0.6f).At(0, 0.6f, 0);
        kit.Glare(0.42f, 2.05f, 0.82f, 0.36f, BossDark, frown: 22);
        kit.Part("jaw", 0, 1.45f, 0.7f);
        kit.Box(1.15f, 0.52f, 0.3f, 0.12f, Pupil).At(0, 1.3f, 0.86f).Line(0.5f);
        // Teeth shorten away from the middle: 0.38, then 0.32, then 0.26 high.
        for (int i = -2; i <= 2; i++)
            kit.Box(0.17f, 0.38f - Math.Abs(i) * 0.06f, 0.1f, 0.03f, Bone).Glow(0.3f).At(i * 0.2f, 1.36f, 1.02f).Line(0.4f);

        kit.Part("hat", 0, 2.9f, 0);
        Joinery.Canopy(kit, 1.55f, 1, 12, [Red, Bone], solid => Tilt(solid.Glow(0.5f)));
        // Each bulb is set out at 1.55, the figure also given to the canopy, and turned to its
        // place. Tilt must come last, since it tips and lifts the finished ring as a whole, just
        // as it does the canopy.
        for (int i = 0; i < 12; i++) Tilt(kit.Ball(0.13f, 6, Lava).Glow().At(0, -0.05f, 1.55f).Turn(0, i * 30, 0).Line(0.4f));
        kit.BellShard(0, 4.35f, -0.95f, 0.8f);

        kit.Part("ride", 0, 0.6f, 0);
        // At before Turn carries each horse out to 1.55 and then round to 45, 135, 225 or 315
        // degrees. The lambda captures i, so it has to be used within the call, which Horse does.
        for (int i = 0; i < 4; i++)
            Horse(kit, i % 2 == 0 ? Orange : Violet, solid => solid.Glow(0.25f).At(0, 0.6f, 1.55f).Turn(0, 45 + i * 90, 0));

        static void Tilt(Solid solid) => solid.Turn(-24, 0, 0).At(0, 3.1f, -0.4f);
    }

    /// <summary>It gallops along +x.</summary>
    static void Horse(ShapeKit kit, uint color, Action<Solid> put)
    {
        put(kit.Tube(Lava, 6, (0, 0, 0, 0.05f), (0, 1.3f, 0, 0.05f)).Line(0.5f));
        put(kit.Ball(0.26f, 10, color).Scale(1.8f, 1, 0.9f).At(0, 0.55f, 0));
        put(kit.Tube(color, 7, (0.3f, 0.6f, 0, 0.17f), (0.46f, 1.02f, 0, 0.15f), (0.8f, 0.88f, 0, 0.11f)));
        put(kit.Tube(Bone, 5, (0.42f, 1.18f, 0, 0.08f), (0.2f, 0.82f, 0, 0.1f)).Line(0.5f));
        put(kit.Tube(Bone, 5, (-0.42f, 0.62f, 0, 0.09f), (-0.75f, 0.5f, 0, 0)).Line(0.5f));
        // Only the side at positive z has an eye, and that side faces outwards once put has moved
        // the horse out along z.
        put(kit.Ball(0.07f, 6, Eye).At(0.54f, 1.06f, 0.11f).Line(0.4f));
        foreach (int s in Sides) put(kit.Tube(color, 5, (0.25f * s, 0.45f, 0.08f, 0.08f), (0.55f * s, 0.15f, 0.08f, 0.06f)).Line(0.6f));
    }

    public static void Shot(ShapeKit kit)
    {
        kit.Creases = 0;
        Joinery.Star(kit, Danger, 0.42f, 0.14f).Glow(Alight).Turn(-90, 0, 0);
        kit.Ball(0.14f, 6, 0xFFD0E4).Glow().Line(0);
    }

    /// <summary>
    /// In slam the body lands at 0.86 together with the event, and the hat follows at 0.92,
    /// dropping 0.2 below its place. Halt repeats its pose at 0.9, the clip's length, so Holds has
    /// that pose to keep.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = Joinery.Turning("ride", 3, 1, 0).Swing("body", 0, 0, 3).Swing("hat", 0, 0, 4, phase: 0.2f),
        ["run"] = Joinery.Turning("ride", 1.1f, 1, 0).Swing("body", 3, 0, 6).Swing("hat", 0, 0, 8, phase: 0.2f),
        ["fall"] = Joinery.Turning("ride", 0.4f, 1, 0).Move("hat", (0, 0, 0.7f, 0)),
        ["dizzy"] = new Clip(0.9f, loops: true).Swing("body", 8).Swing("hat", 0, 0, 16, phase: 0.25f).Size("eyes", (0, 0, -0.55f, 0)),

        ["slam"] = new Clip(1.45f)
            .Move("body", (0.7f, 0, 1.1f, 0, Ease.OutQuad), (0.86f, 0, 0, 0, Ease.InCubic))
            .Move("hat", (0.8f, 0, 0.7f, 0), (0.92f, 0, -0.2f, 0, Ease.InCubic))
            .Size("body", (0.76f, -0.05f, 0.1f, -0.05f), (0.88f, 0.16f, -0.18f, 0.16f, Ease.InCubic), (1.05f, 0, 0, 0))
            .Event(0.86f, "slam"),

        ["fling"] = new Clip(0.3f).Size("ride", (0.1f, 0.25f, 0, 0.25f)).Move("hat", (0.1f, 0, 0.35f, 0)).Event(0.08f, "fling"),

        ["halt"] = new Clip(0.9f) { Holds = true }.Size("body", (0.8f, 0.14f, -0.24f, 0.14f), (0.9f, 0.14f, -0.24f, 0.14f))
            .Size("eyes", (0.1f, 0.25f, 0.25f, 0.1f), (0.9f, 0.25f, 0.25f, 0.1f)).Event(0.01f, "halt"),

        ["land"] = new Clip(0.35f).Size("body", (0.06f, 0.2f, -0.26f, 0.2f, Ease.OutQuad)).Event(0.01f, "land"),
        ["bump"] = new Clip(0.2f).Move("hat", (0.06f, 0, -0.3f, 0)).Event(0.04f, "bump"),
        ["roar"] = new Clip(1.3f).Roar().Move("hat", (0.5f, 0, 0.9f, 0, Ease.OutBack), (1, 0, 0.7f, 0)),
        ["hurt"] = new Clip(0.2f).Size("eyes", (0.04f, 0.06f, -0.25f, 0)),
        ["appear"] = Shared.Appear,
        ["pop"] = Faces.Deflate,
    };
}
