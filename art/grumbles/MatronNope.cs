/*
 * Builds the boss from named parts and gives her clips. Build makes trunk, head and jaw itself and
 * then calls Side once for each side, which opens an arm and a leg with L or R at the end of the
 * name. The clips start from those of Huff, so the part names must suit both the ones taken over
 * and the ones added here. The jaw hangs on the head, so a turn of the head carries it along.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The hospital's boss: a crimson ape in cap and apron, the bell's shard for a fob watch. She moves as a Huff does.</summary>
static class MatronNope
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.05f;
        kit.Part("body", 0, 0.62f, 0);
        kit.Lathe(BossDark, 16, (0, 0.34f), (0.62f, 0.34f), (0.64f, 0.42f), (0.44f, 0.86f), (0, 0.88f)).Scale(1, 1, 0.85f);
        kit.Box(0.98f, 0.68f, 0.70f, 0.22f, Boss).Taper(1.2f, 1.1f).Fade(BossLight, 1.5f).Gloss(0.6f).At(0, 1.08f, 0);
        kit.Box(0.66f, 0.86f, 0.14f, 0.06f, Bone).Taper(0.8f, 1).Turn(-12, 0, 0).At(0, 0.76f, 0.46f);
        kit.Box(0.14f, 0.06f, 0.80f, 0.02f, Bone).At(0.34f, 1.42f, 0).Line(0.4f).Mirror();
        kit.Ball(0.17f, 8, Bone).Scale(1.4f, 0.8f, 0.5f).At(0.2f, 0.86f, -0.44f).Mirror();
        // A cylinder stands along y, so 90 degrees would face it straight forward; less the 12
        // degrees by which the apron leans, that makes 78, and the disc lies flat on the cloth.
        kit.Cylinder(0.26f, 0.24f, 0.06f, 0.02f, 12, BossDark).Turn(78, 0, 0).At(0, 0.74f, 0.53f).Line(0.4f);
        kit.BellShard(0.02f, 0.74f, 0.6f, 0.34f, lean: -12);

        kit.Part("head", 0, 1.34f, 0.24f);
        kit.Box(0.66f, 0.52f, 0.52f, 0.17f, BossLight).Fade(0xFF9468).At(0, 1.54f, 0.36f);
        kit.Ball(0.10f, 8, BossLight).At(0.36f, 1.56f, 0.32f).Mirror();
        kit.Ball(0.23f, 10, BossDark).Fade(StoneLight).At(0, 1.74f, -0.04f);                                                 // the bun
        kit.Box(0.64f, 0.34f, 0.22f, 0.05f, Bone).Taper(1.3f, 0.8f).Turn(-24, 0, 0).At(0, 1.96f, 0.22f);
        // Follows the tilt of the cap in the same way: 90 - 24 = 66. The bar after it takes the
        // cap's own -24, since a box needs no quarter turn.
        kit.Cylinder(0.125f, 0.125f, 0.05f, 0.01f, 12, Boss).Turn(66, 0, 0).At(0, 2.0f, 0.30f).Line(0);     // the no-entry sign on her cap
        kit.Box(0.18f, 0.055f, 0.03f, 0.005f, Bone).Turn(-24, 0, 0).At(0, 2.025f, 0.352f).Line(0);
        kit.Glare(0.155f, 1.66f, 0.57f, 0.125f, BossDark, frown: 20, on: "head");
        kit.Part("jaw", 0, 1.38f, 0.40f, on: "head");
        kit.Box(0.62f, 0.19f, 0.32f, 0.08f, BossDark).At(0, 1.34f, 0.58f);
        kit.Tube(Bone, 7, (0.21f, 1.38f, 0.68f, 0.06f), (0.25f, 1.56f, 0.78f, 0)).Mirror();

        foreach (int s in Sides) Side(kit, s, s < 0 ? "L" : "R");
    }

    /// <summary>
    /// The sign s goes into each x position and side into the part names. The two must agree, or a
    /// clip for the left arm would move the right one.
    /// </summary>
    static void Side(ShapeKit kit, int s, string side)
    {
        kit.Part("arm" + side, 0.60f * s, 1.25f, 0);
        kit.Ball(0.31f, 14, BossDark).Fade(Boss).Gloss(0.6f).At(0.68f * s, 1.28f, 0.02f);
        kit.Tube(Boss, 10, (0.74f * s, 1.16f, 0.02f, 0.18f),
            (0.86f * s, 0.88f, 0.06f, 0.19f), (0.84f * s, 0.60f, 0.16f, 0.22f)).Fade(BossLight);
        kit.Cylinder(0.27f, 0.25f, 0.13f, 0.03f, 12, Bone).Turn(-14, 0, 0).At(0.85f * s, 0.70f, 0.12f);
        // rubber gloves
        kit.Box(0.56f, 0.48f, 0.56f, 0.18f, Orange).Fade(Amber).Gloss().At(0.84f * s, 0.44f, 0.20f);
        // i is not multiplied by s: the three balls lie evenly about the middle of the glove, so
        // both hands come out alike.
        for (int i = -1; i <= 1; i++) kit.Ball(0.115f, 8, Amber).Scale(0.85f, 1.3f, 1).At(0.84f * s + i * 0.17f, 0.38f, 0.48f).Line(0.6f);
        kit.Part("leg" + side, 0.24f * s, 0.56f, 0);
        kit.Cylinder(0.16f, 0.18f, 0.4f, 0.05f, 10, Boss).At(0.26f * s, 0.12f, 0);
        kit.Box(0.34f, 0.20f, 0.52f, 0.08f, Bone).At(0.26f * s, 0.10f, 0.10f);
    }

    /// <summary>
    /// Copies the entries of Huff.Clips into a new dictionary and then sets these three: a key
    /// already there is replaced, another is added, and Huff's own dictionary keeps its entries. In
    /// nope the arms mirror each other in y and z, but armR is 15 degrees further round x while
    /// they are crossed, -95 against -80, so one lies above the other. The event fires at 0.8
    /// seconds, just before the fling is complete at 0.82.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new(Huff.Clips)
    {
        ["nope"] = new Clip(1.3f)           // crosses her arms, shakes her head, and flings it all out
            .Turn("armL", (0.3f, -80, 55, 0, Ease.OutBack), (0.7f, -84, 60, 0), (0.82f, -30, 0, -85, Ease.InCubic), (1.05f, -30, 0, -80))
            .Turn("armR", (0.3f, -95, -55, 0, Ease.OutBack), (0.7f, -99, -60, 0), (0.82f, -30, 0, 85, Ease.InCubic), (1.05f, -30, 0, 80))
            .Turn("head", (0.25f, 0, 28, 0), (0.4f, 0, -28, 0), (0.55f, 0, 28, 0), (0.7f, 0, -20, 0), (0.82f, -16, 0, 0))
            .Size("body", (0.7f, 0.06f, -0.1f, 0.06f), (0.82f, -0.02f, 0.1f, -0.02f))
            .Turn("jaw", (0.7f, 0, 0, 0), (0.82f, 30, 0, 0))
            .Event(0.8f, "nope"),

        ["roar"] = new Clip(1.3f).Roar()
            .Turn("armL", (0.5f, -150, 0, -30, Ease.OutBack), (1.0f, -140, 0, -30))
            .Turn("armR", (0.5f, -150, 0, 30, Ease.OutBack), (1.0f, -140, 0, 30)),

        ["pop"] = Faces.Deflate,
    };
}
