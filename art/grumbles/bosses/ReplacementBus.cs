/*
 * Builds a bus that is also a face, the warning painted before its dash, and the clips for the
 * bus. Build gathers the solids under named parts: the body with the eyes and upper teeth, the
 * jaw, which is the bumper, and one part for each axle. The clips address the parts by name, and
 * Roll gives both axles the same spin. Lane makes a shape of its own and uses none of those parts.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The yard's boss: a double-decker with eyes for a windscreen and a bumper full of teeth. It is not in service.</summary>
static class ReplacementBus
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.9f;
        kit.Creases = 0.7f;
        kit.Part("body", 0, 0.5f, 0);
        kit.Box(2.3f, 1.5f, 3.4f, 0.26f, Boss).Fade(BossLight, 2).Glow(0.15f).Gloss(0.7f).At(0, 1.15f, 0);
        kit.Box(2.36f, 0.18f, 3.2f, 0.08f, Bone).At(0, 1.92f, -0.15f);
        kit.Box(2.2f, 1.15f, 2.8f, 0.3f, Boss).Fade(BossLight).Glow(0.15f).Gloss(0.7f).At(0, 2.55f, -0.3f);
        kit.Box(1.5f, 0.1f, 1.9f, 0.04f, Bone).At(0, 3.14f, -0.45f).Line(0.5f);
        // The boxes are wider than the bus (2.36 against 2.3 below and 2.2 above), so each shows
        // on both flanks: six boxes give twelve windows, at z = 0.5, -0.3 and -1.1.
        for (int i = 0; i < 3; i++)
            foreach (float y in new[] { 1.42f, 2.55f })
                kit.Box(2.36f, 0.48f, 0.6f, 0.06f, Lava).Glow(0.6f).At(0, y, 0.5f - i * 0.8f).Line(0.4f);
        kit.Box(1.6f, 0.44f, 0.2f, 0.06f, BossDark).Turn(-25, 0, 0).At(0, 2.9f, 1.08f);
        for (int i = -1; i <= 1; i++) kit.Box(0.3f, 0.1f, 0.06f, 0.01f, Lava).Glow().Turn(-25, 0, 0).At(i * 0.42f, 2.95f, 1.18f).Line(0);
        kit.Ball(0.22f, 8, Eye).Glow().At(0.92f, 1.25f, 1.68f).Mirror();
        kit.Box(1.35f, 0.6f, 0.2f, 0.08f, Pupil).At(0, 1, 1.66f).Line(0);
        for (int i = -2; i <= 2; i++) kit.Tube(Bone, 6, (i * 0.26f, 1.32f, 1.76f, 0.12f), (i * 0.26f, 0.98f, 1.82f, 0)).Line(0.4f);
        kit.Tube(BossDark, 6, (1.1f, 1.8f, 1.3f, 0.07f), (1.55f, 2.1f, 1.4f, 0.06f)).Mirror();
        kit.Box(0.3f, 0.5f, 0.14f, 0.06f, Orange).At(1.6f, 2.25f, 1.42f).Mirror();
        kit.Tube(Stone, 8, (0.7f, 0.6f, -1.6f, 0.15f), (0.7f, 0.75f, -2.05f, 0.2f));
        kit.BellShard(0, 3.6f, -0.4f, 0.85f);
        kit.Glare(0.5f, 2.08f, 1.4f, 0.42f, BossDark, frown: 20);
        kit.Part("jaw", 0, 0.7f, 1.4f);
        kit.Box(2.4f, 0.36f, 0.5f, 0.15f, BossDark).Fade(StoneLight).Gloss().At(0, 0.58f, 1.8f);
        foreach (float x in new[] { 0.28f, 0.8f }) kit.Tube(Bone, 6, (x, 0.72f, 1.92f, 0.13f), (x, 1.08f, 2, 0)).Line(0.5f).Mirror();
        foreach (int z in Sides)
        {
            // The pivot lies on the centre line of the wheels, so turning the part spins both in
            // place. Sides runs along z here, with -1 for the rear.
            kit.Part(z < 0 ? "rear" : "front", 0, 0.52f, z * 0.95f);
            kit.Cylinder(0.52f, 0.52f, 0.42f, 0.12f, 12, Dark).Turn(0, 0, -90).At(0.88f, 0.52f, z * 0.95f).Mirror();
            kit.Cylinder(0.27f, 0.22f, 0.48f, 0.04f, 6, Amber).Turn(0, 0, -90).At(0.88f, 0.52f, z * 0.95f).Line(0.4f).Mirror();
        }
    }

    /// <summary>The lane of a dash, painted on the ground ahead of the boss who is about to dash.</summary>
    public static void Lane(ShapeKit kit)
    {
        Paving.Begin(kit, 0);
        Paving.Patch(kit, DangerEdge, 0.26f, 18, 9).Glow(0.8f).At(1.7f, 0, 10).Mirror();
        Paving.Patch(kit, Danger, 0.18f, 18, 10).Glow(0.8f).At(1.7f, 0, 10).Mirror();
        Paving.Patch(kit, White, 0.06f, 18, 11).Glow(0.8f).At(1.7f, 0, 10).Mirror();
        // Half a chevron is drawn on the +x side, and Mirror adds the half that meets it at x = 0.
        // Turn lays it flat with its tip towards +z. The nine run from z = 2.8 to 17.2, so a
        // longer lane needs more of them.
        for (int i = 0; i < 9; i++)
            kit.Plate(Danger, 0.01f, (0, 0.9f), (1.3f, 0), (1.3f, -0.5f), (0, 0.4f))
                .Glow(0.8f).Turn(90, 0, 0).At(0, 0.085f, 2.8f + i * 1.8f).Mirror();
    }

    /// <summary>
    /// Starts empty, so the bus has just the clips listed here. In the slam the drop ends at 0.86
    /// s, when the body's height is back at 0; the slam event has the same time and must move with
    /// those keys.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = new Clip(0.24f, loops: true).Turn("body", (0, -4, 0, 0.7f), (0.12f, -4, 0, -0.7f)),
        ["run"] = Roll(new Clip(0.6f, loops: true)).Turn("body", (0, -4, 0, 3), (0.3f, -4, 0, -3)),
        ["doze"] = new Clip(1.4f, loops: true).Size("eyes", (0, 0, -0.8f, 0))
            .Size("body", (0, 0.03f, -0.07f, 0), (0.7f, 0, -0.01f, 0)).Event(0.7f, "doze"),

        ["rev"] = Roll(new Clip(0.2f, loops: true))
            .Turn("body", (0, -11, 0, 2), (0.1f, -11, 0, -2)).Turn("jaw", (0, 20, 0, 0)).Event(0.1f, "rev"),
        ["honk"] = new Clip(0.45f).Size("body", (0.1f, 0.1f, 0.12f, 0))
            .Turn("jaw", (0.1f, 34, 0, 0)).Event(0.05f, "toot").Event(0.4f, "honk"),

        ["slam"] = new Clip(1.45f)
            .Turn("body", (0.5f, -32, 0, 0, Ease.OutBack), (0.76f, -38, 0, 0), (0.86f, 5, 0, 0, Ease.InCubic), (1.1f, 0, 0, 0))
            .Move("body", (0.5f, 0, 0.7f, 0), (0.76f, 0, 0.85f, 0), (0.86f, 0, 0, 0, Ease.InCubic))
            .Turn("jaw", (0.76f, 30, 0, 0), (0.9f, 0, 0, 0))
            .Event(0.86f, "slam"),

        ["roar"] = new Clip(1.3f).Roar(),
        ["hurt"] = new Clip(0.2f).Size("eyes", (0.04f, 0.06f, -0.25f, 0)),
        ["appear"] = Shared.Appear,
        ["pop"] = Faces.Deflate,
    };

    /// <summary>The hubs have six corners, so a third of a turn ends as it began.</summary>
    static Clip Roll(Clip clip)
    {
        // The keys stretch with the clip while the angle stays 120°, so a shorter clip spins
        // faster: about 202° a second in the 0.6 s run, 606° in the 0.2 s rev. A mark on a wheel
        // that does not repeat every 120° would jump when the loop restarts.
        Key[] turn = [(0, 0, 0, 0), (clip.Seconds * 0.99f, 120, 0, 0, Ease.Linear)];
        return clip.Turn("front", turn).Turn("rear", turn);
    }
}
