/*
 * Builds a boss with parts named to suit BossClips.Upright, then adds clips of its own to a copy
 * of that set. Build makes the body, the legs through BossClips.Legs, and a head that eyes, jaw
 * and chip are attached to; Wing then runs for each side.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The promenade's boss: a stout gull in a crimson coat, the shard for a cockade, and always a chip in his beak.</summary>
static class AdmiralGull
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.6f;
        kit.Creases = 0.7f;
        kit.Part("body", 0, 0.8f, 0);
        kit.Ball(1.2f, 18, Boss).Scale(1.05f, 0.92f, 1.1f).Fade(BossLight, 1.3f).Gloss(0.6f).At(0, 1.55f, -0.1f);
        kit.Ball(0.85f, 14, Bone).Scale(0.85f, 1, 0.7f).At(0, 1.5f, 0.72f).Line(0.5f);
        // % and * run left to right, so only the middle button, i = 1, moves out by 0.06, to
        // follow the belly. Mirror makes the second row.
        for (int i = 0; i < 3; i++) kit.Ball(0.11f, 7, Lava).Gloss().At(0.6f, 1.15f + i * 0.35f, 1.08f + i % 2 * 0.06f).Line(0.5f).Mirror();
        // The feather is shifted back by 0.6 before it turns, so the three fan out from near their
        // front ends and not about their middles.
        for (int i = -1; i <= 1; i++)
            kit.Ball(0.7f, 8, BossDark).Scale(0.36f, 0.14f, 1).Fade(Boss).At(0, 0, -0.6f).Turn(28, i * 26, 0).At(0, 1.4f, -1);
        kit.Legs(0.5f, 0.75f, Orange, Orange);

        kit.Part("head", 0, 2.3f, 0.3f);
        kit.Ball(0.82f, 16, Bone).Fade(White).At(0, 2.85f, 0.35f);
        kit.Tube(Orange, 10, (0, 2.72f, 0.95f, 0.34f), (0, 2.74f, 1.6f, 0.25f),
            (0, 2.64f, 2, 0.15f), (0, 2.42f, 2.12f, 0)).Fade(Amber).Gloss();
        kit.Lathe(BossDark, 14, (0, 0), (1.45f, 0), (1.4f, 0.16f), (0.75f, 0.45f), (0.45f, 0.9f), (0, 1.02f)).Scale(1, 1, 0.36f).Fade(Stone)
            .Turn(-24, 0, 0).At(0, 3.45f, 0);
        // The trim is laid by hand along the tilted hat: the hat's tip at 1.02, turned by -24 and
        // raised by 3.45, lands at y 4.38 and z -0.42, the middle point here. Change the hat's
        // turn or place and these points must follow.
        kit.Limb(Lava, 6, (-1.42f, 3.56f, 0, 0.08f), (-0.7f, 3.88f, -0.18f, 0.08f), (0, 4.38f, -0.42f, 0.08f), (0.7f, 3.88f, -0.18f, 0.08f),
            (1.42f, 3.56f, 0, 0.08f)).Line(0.5f);
        kit.BellShard(0, 3.98f, 0.16f, 0.55f, lean: -38);
        kit.Glare(0.38f, 3.14f, 0.9f, 0.27f, BossDark, on: "head");
        kit.Part("jaw", 0, 2.5f, 0.9f, on: "head");
        kit.Tube(Orange, 8, (0, 2.42f, 0.9f, 0.24f), (0, 2.38f, 1.5f, 0.17f), (0, 2.38f, 1.85f, 0));
        kit.Part("chip", 0, 2.52f, 1.55f, on: "head");
        kit.Box(1.4f, 0.2f, 0.2f, 0.04f, Promenade.ChipLight).Turn(0, 14, 8).At(0.15f, 2.54f, 1.55f);

        foreach (int side in Sides) Wing(kit, side);
    }

    static void Wing(ShapeKit kit, int side)
    {
        kit.Part(side < 0 ? "armL" : "armR", 1.05f * side, 2.15f, 0);
        kit.Ball(0.8f, 10, Boss).Scale(0.3f, 1, 0.8f).Fade(BossLight).Turn(0, 0, 28 * side).At(1.45f * side, 1.6f, 0);
        // Each feather hangs 0.6 below the turning point, so the turns of -30, 0 and 30 spread the
        // tips while the tops stay together.
        for (int i = -1; i <= 1; i++)
            kit.Ball(0.62f, 8, BossDark).Scale(0.2f, 1, 0.36f).Fade(Bone, 0.6f)
                .At(0, -0.6f, 0).Turn(i * 30, 0, 34 * side).At(1.55f * side, 1.45f, 0);
        kit.Cylinder(0.46f, 0.36f, 0.18f, 0.06f, 10, Lava).Gloss().Turn(0, 0, -24 * side).At(1.08f * side, 2.26f, 0.05f);
    }

    /// <summary>
    /// Copying Upright keeps idle, run, slam and the rest; an entry here with the same key would
    /// replace the copied one. Raised arms take negative angles for armL and positive for armR,
    /// which lifts both outwards.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new(BossClips.Upright)
    {
        ["crouch"] = new Clip(0.55f) { Holds = true }.Size("body", (0.5f, 0.14f, -0.24f, 0.14f), (0.55f, 0.14f, -0.24f, 0.14f))
            .Turn("armL", (0.4f, 0, 0, -115), (0.55f, 0, 0, -120)).Turn("armR", (0.4f, 0, 0, 115), (0.55f, 0, 0, 120)),

        ["leap"] = new Clip(0.3f).Size("body", (0.08f, -0.1f, 0.2f, -0.1f)).Event(0.01f, "leap"),

        ["fall"] = new Clip(0.32f, loops: true).Turn("body", (0, 24, 0, 0)).Turn("jaw", (0, 25, 0, 0))
            .Turn("armL", (0, 0, 0, -115), (0.16f, 0, 0, -35)).Turn("armR", (0, 0, 0, 115), (0.16f, 0, 0, 35)),

        ["land"] = new Clip(0.35f).Size("body", (0.06f, 0.2f, -0.26f, 0.2f, Ease.OutQuad)).Event(0.01f, "land"),
        ["peck"] = new Clip(0.3f).Turn("head", (0.06f, 35, 0, 0)).Event(0.05f, "peck"),

        ["munch"] = new Clip(0.4f, loops: true).Turn("body", (0, -14, 0, 0)).Turn("head", (0, -24, 0, 4), (0.2f, -12, 0, -4))
            .Turn("jaw", (0, 26, 0, 0), (0.2f, 0, 0, 0)).Swing("chip", 0, 18).Size("eyes", (0, 0, -0.6f, 0)).Event(0.2f, "munch"),
    };
}
