/*
 * Builds the owl out of named parts and keeps the clips that move them. Build opens a part and
 * then adds the pieces that belong to it, so the order of calls decides what moves with what. The
 * clips find parts by name, so body, wingL, wingR, legL and legR must read the same in both
 * places.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>
/// Has read about this: a violet owl with orange glasses and a mortarboard, which protects the Grumbles near it.
/// </summary>
static class KnowItAll
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 0.75f;
        kit.Part("body", 0, 0.3f, 0);
        kit.Lathe(VioletDark, 14, (0, 0.15f), (0.45f, 0.2f), (0.66f, 0.6f), (0.62f, 1.15f), (0.42f, 1.5f), (0, 1.6f)).Fade(Violet, 0.6f);
        kit.Ball(0.42f, 10, VioletLight).Scale(1, 1, 0.6f).At(0, 0.62f, 0.45f).Line(0.4f);
        kit.Tube(Violet, 6, (0.4f, 1.35f, 0, 0.17f), (0.78f, 1.75f, -0.05f, 0)).Fade(VioletLight).Mirror();
        // Turned 45 degrees first, so that a corner points forward, and only then tipped about x;
        // the other way round the board would lean off to one side.
        kit.Box(0.72f, 0.08f, 0.72f, 0.02f, Plum).Turn(0, 45, 0).Turn(-20, 0, 0).At(0, 1.68f, -0.2f);
        kit.Tube(Amber, 5, (0, 1.74f, -0.2f, 0.04f), (0.44f, 1.74f, -0.2f, 0.04f), (0.48f, 1.5f, -0.15f, 0.08f)).Line(0.4f);
        Fittings.Hoop(kit, Orange, 0.27f, 0.06f, 12).Turn(62, 0, 0).At(0.29f, 1.27f, 0.55f).Line(0.6f).Mirror();
        kit.Tube(Amber, 6, (0, 1.05f, 0.55f, 0.12f), (0, 0.98f, 0.8f, 0.07f), (0, 0.84f, 0.86f, 0));
        kit.Glare(0.28f, 1.25f, 0.44f, 0.22f, Plum, frown: 8);
        // A loop rather than Mirror, since each side needs part names of its own for the clips to
        // move them separately.
        foreach (int side in Sides)
        {
            kit.Part(side < 0 ? "wingL" : "wingR", 0.58f * side, 1.05f, 0);
            kit.Ball(0.45f, 8, VioletDark).Scale(0.32f, 1, 0.75f).Fade(VioletLight).Turn(0, 0, 16 * side).At(0.72f * side, 0.7f, 0);
            kit.Part(side < 0 ? "legL" : "legR", 0.24f * side, 0.3f, 0);
            kit.Box(0.26f, 0.14f, 0.42f, 0.06f, Orange).At(0.25f * side, 0.07f, 0.25f);
        }
    }

    /// <summary>
    /// peck draws back to -26 degrees at 0.35 seconds and swings to 38 by 0.45, the moment its
    /// event fires. In run the right leg is half a cycle, 0.3 seconds, behind the left, in time
    /// with the sway of the body.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = new Clip(1.6f, loops: true).Turn("body", (0, -10, 0, 4), (0.8f, -10, 0, -4))
            .Turn("wingR", (0, 0, 0, 130), (0.8f, 0, 0, 150)),

        ["run"] = new Clip(0.6f, loops: true).Turn("body", (0, -10, 0, 8), (0.3f, -10, 0, -8))
            .Turn("wingR", (0, 0, 0, 120), (0.3f, 0, 0, 150))
            .Step("legL", 35, 0.12f).Step("legR", 35, 0.12f, phase: 0.5f),

        ["peck"] = new Clip(0.75f).Turn("body", (0.35f, -26, 0, 0), (0.45f, 38, 0, 0, Ease.InCubic))
            .Turn("wingL", (0.35f, 0, 0, -80)).Turn("wingR", (0.35f, 0, 0, 80)).Event(0.45f, "peck"),

        ["hurt"] = Shared.Hurt,
        ["appear"] = Shared.Appear,
        ["pop"] = Shared.Pop,
    };
}
