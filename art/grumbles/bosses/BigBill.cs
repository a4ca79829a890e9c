/*
 * Builds two figures, each with its own clips: the boss, from Build and Clips, and a small falling
 * tag, from Item and ItemClips. The boss uses the part names that BossClips.Upright moves and
 * starts from a copy of its clips. Eyes, jaw and roll are attached to the head, so the head is
 * opened first.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The Town Hall's boss: a duck in a bowler hat and a chain of office, whose bill goes on as a till roll.</summary>
static class BigBill
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.7f;
        kit.Creases = 0.8f;
        kit.Part("body", 0, 0.7f, 0);
        kit.Ball(1.25f, 18, Boss).Scale(1.08f, 0.85f, 1.12f).Fade(BossLight, 1.5f).Gloss(0.7f).At(0, 1.45f, -0.15f);
        for (int i = -1; i <= 1; i++)
            kit.Tube(BossLight, 8, (i * 0.3f, 1.6f, -1.1f, 0.42f), (i * 0.55f, 2.1f, -1.75f, 0.24f), (i * 0.7f, 2.6f, -1.9f, 0));
        Fittings.Hoop(kit, Bone, 0.72f, 0.17f).Turn(14, 0, 0).At(0, 2.3f, 0.15f);
        // The nine beads are raised and drawn in by i squared, then turned about the upright axis:
        // the middle one sits at y 1.7, the ends at 2.15 and 80 degrees round, so the chain sags
        // at the front.
        for (int i = -4; i <= 4; i++)
            kit.Ball(0.15f, 8, Lava).Gloss().At(0, 1.7f + i * i * 0.028f, 1.26f - i * i * 0.008f).Turn(0, i * 20, 0).At(0, 0, -0.05f);

        kit.Part("head", 0, 2.3f, 0.15f);
        kit.Ball(0.85f, 16, BossLight).Fade(0xFF9468).Gloss(0.6f).At(0, 2.95f, 0.2f);
        kit.Lathe(BossDark, 16, (0, 0), (0.85f, 0), (0.88f, 0.1f), (0.6f, 0.12f), (0.58f, 0.5f), (0.36f, 0.76f), (0, 0.84f))
            .Fade(StoneLight).Gloss()
            .Turn(-30, 0, 0).At(0, 3.56f, -0.12f);
        kit.BellShard(0.55f, 4.15f, -0.05f, 0.7f);
        kit.Box(1.1f, 0.3f, 1.6f, 0.14f, Orange).Fade(Amber).Gloss().At(0, 2.78f, 1.55f);
        kit.Ball(0.07f, 6, Maroon).At(0.2f, 2.93f, 1.35f).Line(0).Mirror();
        kit.Glare(0.37f, 3.28f, 0.8f, 0.3f, BossDark, frown: 18, on: "head");
        kit.Part("jaw", 0, 2.6f, 0.7f, on: "head");
        kit.Box(1, 0.2f, 1.45f, 0.09f, Orange).At(0, 2.48f, 1.45f);
        kit.Part("roll", 0, 2.6f, 2, on: "head");
        kit.Strap(Bone, 0.05f, (0, 2.6f, 1.9f, 0.42f), (0, 2.56f, 2.5f, 0.42f), (0, 1.9f, 2.9f, 0.42f), (0, 1.2f, 3.2f, 0.42f));
        kit.Cylinder(0.22f, 0.22f, 0.86f, 0.03f, 10, Bone).Turn(0, 0, 90).At(0.43f, 1.15f, 3.38f);
        // The lines step down 0.23 and forward 0.115 each to stay just in front of the sloping
        // strip, from z 2.63 to 3.09. Odd ones are 0.4 wide, the others 0.6.
        for (int i = 0; i < 5; i++)
            kit.Box(0.6f - i % 2 * 0.2f, 0.07f, 0.07f, 0.01f, i == 4 ? Red : BossDark).At(0, 2.42f - i * 0.23f, 2.63f + i * 0.115f).Line(0);

        foreach (int s in Sides)
        {
            kit.Part(s < 0 ? "armL" : "armR", 1.2f * s, 2, 0);
            for (int i = 0; i < 3; i++)
                kit.Ball(0.72f - i * 0.08f, 10, BossDark).Scale(0.34f, 1, 0.5f)
                    .Fade(Boss).Turn(i * 22 - 10, 0, 22 * s).At(1.5f * s, 1.45f, 0.15f - i * 0.3f);
        }
        kit.Legs(0.6f, 0.7f, Orange, Amber);
    }

    /// <summary>One line of the bill: a price tag that drops to the floor and goes off.</summary>
    public static void Item(ShapeKit kit)
    {
        kit.Creases = 0;
        kit.Part("body");
        kit.Plate(Danger, 0.08f, (-0.24f, -0.36f), (0.24f, -0.36f), (0.24f, 0.2f), (0, 0.44f), (-0.24f, 0.2f))
            .Glow(0.8f).Turn(-65, 25, 0).At(0, 0.3f, 0);
        // The dot is offset first and then given the tag's own turn and height, which keeps it on
        // the tag's face; change both together.
        kit.Ball(0.08f, 6, Bone).Glow().At(0, 0.18f, 0.04f).Turn(-65, 25, 0).At(0, 0.3f, 0).Line(0);
    }

    /// <summary>
    /// Pop takes away the tag's whole size by 0.06, the clip's full length, and Holds keeps it so.
    /// </summary>
    public static readonly Dictionary<string, Clip> ItemClips = new()
    {
        ["idle"] = new Clip(0.3f, loops: true).Swing("body", 0, 20),
        ["appear"] = new Clip(0.25f).Move("body", (0, 0, 3, 0), (0.25f, 0, 0, 0, Ease.InQuad)),
        ["pop"] = new Clip(0.06f) { Holds = true }.Size("body", (0.06f, -1, -1, -1)).Event(0.03f, "pop"),
    };

    /// <summary>
    /// The itemise event at 0.33 falls while the head comes forward and the roll shoots out to its
    /// longest at 0.38.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new(BossClips.Upright)
    {
        ["itemise"] = new Clip(0.7f).Turn("head", (0.2f, -26, 0, 0), (0.35f, 10, 0, 0)).Turn("jaw", (0.2f, 26, 0, 0), (0.4f, 0, 0, 0))
            .Size("roll", (0.2f, 0, -0.4f, -0.4f), (0.38f, 0, 0.35f, 0.35f, Ease.OutBack))
            .Turn("armL", (0.25f, 0, 0, -70)).Turn("armR", (0.25f, 0, 0, 70)).Event(0.33f, "itemise"),

        ["count"] = new Clip(0.3f, loops: true).Turn("head", (0, -14, 10, 0), (0.15f, -14, -10, 0))
            .Turn("jaw", (0, 16, 0, 0), (0.15f, 0, 0, 0))
            .Swing("roll", 12).Turn("armR", (0, -80, 0, 0), (0.15f, -60, 0, 0)),
    };
}
