/*
 * Builds a lighthouse boss from the rocks upwards and holds its clips. The right arm carries a
 * second part, the finger, which holds the whole fist and turns on top of whatever the arm does.
 * Pointing uses the two together to hold the finger level for aim and beam, while the see clip
 * wags the finger alone. Parts and clips are tied by name.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The hill's boss: a lighthouse on a rock, with eyes in its lantern, one fist on its hip and one very large finger.</summary>
static class ToldYouSo
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.7f;
        kit.Creases = 0.6f;
        kit.Part("body", 0, 0.3f, 0);
        for (int i = 0; i < 8; i++)
            kit.Blob(0.55f, 7, Stone, 0.14f, i).Scale(1.1f, 0.7f, 1).Facets().Fade(StoneLight).At(0, 0.22f, 1.1f).Turn(0, i * 45, 0);
        // The top radius of a band is the bottom radius of the next (1.15 between the first two),
        // and each starts 0.55 higher, which is its own height, so the tower tapers without a
        // step.
        for (int i = 0; i < 4; i++)
            kit.Cylinder(1.25f - i * 0.1f, 1.15f - i * 0.1f, 0.55f, 0.02f, 18, i % 2 == 0 ? Boss : Bone)
                .Gloss(0.5f).At(0, 0.3f + i * 0.55f, 0).Line(0.7f);
        kit.Cylinder(0.9f, 1.2f, 0.22f, 0.05f, 18, BossDark).At(0, 2.45f, 0);
        kit.Cylinder(0.85f, 0.8f, 0.95f, 0.04f, 14, Orange).Fade(Lava).Glow(0.7f).At(0, 2.65f, -0.05f);
        kit.Lathe(Boss, 16, (0, 0), (1, 0), (0.95f, 0.14f), (0.55f, 0.5f), (0, 0.68f))
            .Fade(BossLight).Gloss().Turn(-16, 0, 0).At(0, 3.62f, -0.3f);
        kit.BellShard(0, 4.5f, -0.55f, 0.7f);
        kit.Glare(0.38f, 3.12f, 0.72f, 0.33f, BossDark, frown: 12);
        kit.Part("jaw", 0, 2.2f, 0.8f);
        kit.Box(0.95f, 0.32f, 0.3f, 0.12f, 0x3A1026).Turn(0, 0, 12).At(0.05f, 2.05f, 0.92f).Line(0.5f);
        // The teeth climb 0.05 for every 0.24 across, which is close to the 12° tilt of the mouth,
        // and share its shift of 0.05 to the right.
        for (int i = -1; i <= 1; i++) kit.Box(0.2f, 0.15f, 0.1f, 0.03f, White).At(i * 0.24f + 0.05f, 2.13f + i * 0.05f, 1.06f).Line(0.3f);

        kit.Part("armL", -0.95f, 2.1f, 0);
        kit.Limb(Boss, 8, (-0.9f, 2.1f, 0, 0.2f), (-1.85f, 1.7f, 0, 0.19f), (-1.45f, 1.1f, 0.3f, 0.19f)).Fade(BossLight);
        kit.Ball(0.38f, 10, Bone).At(-1.3f, 1.05f, 0.35f);
        kit.Part("armR", 0.95f, 2.1f, 0);
        kit.Limb(Boss, 8, (0.9f, 2.1f, 0, 0.2f), (1.6f, 1.6f, 0.4f, 0.19f), (1.5f, 1.4f, 1.1f, 0.2f)).Fade(BossLight);
        kit.Part("finger", 1.5f, 1.4f, 1.2f, on: "armR");
        kit.Box(0.8f, 0.7f, 0.7f, 0.24f, Bone).Fade(White).At(1.55f, 1.5f, 1.35f);
        for (int i = 0; i < 3; i++) kit.Ball(0.17f, 7, Bone).Scale(0.8f, 1.2f, 1).At(1.45f + i * 0.2f, 1.5f, 1.7f).Line(0.6f);
        kit.Tube(Bone, 9, (1.33f, 1.7f, 1.35f, 0.2f), (1.33f, 2.65f, 1.35f, 0.2f), (1.33f, 2.82f, 1.35f, 0.11f)).Fade(White);
        // No solid follows these parts, so a clip that turns legL or legR moves nothing that can
        // be seen.
        foreach (int side in Sides) kit.Part(side < 0 ? "legL" : "legR");
    }

    /// <summary>
    /// The finger stands upright at rest: 88° about x brings it level, and 48° about y undoes the
    /// arm's -48°, so it aims straight ahead. Equal keys at from and to hold the pose between those
    /// times.
    /// </summary>
    static Clip Pointing(Clip clip, float from, float to) => clip
        .Turn("armR", (from, 0, -48, 0), (to, 0, -48, 0)).Turn("finger", (from, 88, 48, 0), (to, 88, 48, 0));

    public static readonly Dictionary<string, Clip> Clips = new(BossClips.Upright)
    {
        ["aim"] = Pointing(new Clip(0.2f, loops: true), 0, 0.1f)
            .Size("eyes", (0, 0.15f, -0.3f, 0), (0.1f, 0.2f, -0.25f, 0)).Event(0.01f, "aim"),
        ["beam"] = Pointing(new Clip(4.3f), 0.12f, 4.1f)
            .Size("eyes", (0.1f, 0.25f, 0.25f, 0.2f), (4.1f, 0.25f, 0.25f, 0.2f)).Event(0.1f, "beam"),

        ["see"] = new Clip(2).Turn("body", (0.2f, -12, 0, 4), (1.7f, -12, 0, -4)).Size("eyes", (0.2f, 0, -0.6f, 0), (1.7f, 0, -0.6f, 0))
            .Turn("finger", (0.2f, 0, 0, 26), (0.45f, 0, 0, -26),
                (0.7f, 0, 0, 26), (0.95f, 0, 0, -26), (1.2f, 0, 0, 26), (1.45f, 0, 0, -26))
            .Event(0.2f, "see"),
    };
}
