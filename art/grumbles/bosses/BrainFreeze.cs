/*
 * Builds a boss on the part names that BossClips.Upright moves, and adds three clips to a copy of
 * that set. Much of the body is placed by loops whose numbers follow the cone and the scoop
 * beneath them, so a change to either shape has to be carried into them.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The works' boss: a cornet with a crimson scoop that is all brain, two spoons for fists and the shard for a wafer.</summary>
static class BrainFreeze
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.5f;
        kit.Creases = 0.6f;
        kit.Part("body", 0, 0.7f, 0);
        kit.Lathe(Orange, 14, (0, 0.35f), (0.45f, 0.5f), (1.15f, 1.9f), (0, 1.9f)).Fade(Amber);
        // The cone widens by 0.5 for each 1 it rises, so hoops 0.36 apart grow by 0.18 to stay on
        // its surface.
        for (int i = 0; i < 3; i++) Fittings.Hoop(kit, 0xC8601C, 0.62f + i * 0.18f, 0.05f, 14).At(0, 0.85f + i * 0.36f, 0).Line(0);
        // Ten balls at 36 degrees close the ring, and an even count lets the low and tall ones
        // alternate all the way round.
        for (int i = 0; i < 10; i++)
            kit.Ball(0.38f, 8, Bone).Scale(1, 0.8f + i % 2 * 0.4f, 1).At(0, 1.9f, 1.08f).Turn(0, i * 36, 0).Line(0.6f);
        kit.Ball(1.25f, 16, Boss).Scale(1.05f, 0.85f, 1).Fade(BossLight, 2).At(0, 2.55f, 0);
        for (int i = 0; i < 5; i++)
        {
            // The radius shrinks the folds to the scoop's outline: 0.92 at z 0.5, 0.62 at z -1.02.
            // A sixth fold would have z -1.4, where the root is of a negative number and gives
            // NaN.
            float z = 0.5f - i * 0.38f, radius = MathF.Sqrt(1 - z * z / 1.7f);
            kit.Limb(Boss, 7, (0.22f, 2.55f + radius, z, 0.24f), (0.55f * radius, 2.55f + 0.98f * radius, z - 0.14f, 0.25f),
                (0.92f * radius, 2.55f + 0.72f * radius, z + 0.12f, 0.25f), (1.2f * radius, 2.55f + 0.3f * radius, z - 0.06f, 0.22f))
                .Fade(0xFF8468).Gloss(0.6f).Line(0.6f).Mirror();
        }
        kit.BellShard(0, 4.05f, -0.35f, 0.75f);
        kit.Glare(0.45f, 2.85f, 1.05f, 0.33f, BossDark, frown: 26);
        kit.Part("jaw", 0, 2.35f, 1.1f);
        kit.Box(1.1f, 0.36f, 0.3f, 0.12f, 0x3A1026).At(0, 2.28f, 1.3f).Line(0.5f);
        for (int i = 0; i < 4; i++)
            kit.Tube(0xE4F4FF, 5, (i * 0.26f - 0.39f, 2.45f, 1.44f, 0.11f), (i * 0.26f - 0.39f, 2.08f, 1.56f, 0)).Line(0.4f);
        kit.Legs(0.42f, 0.75f, Boss, BossDark);
        foreach (int side in Sides)
        {
            kit.Part(side < 0 ? "armL" : "armR", 1.2f * side, 2, 0);
            kit.Limb(Boss, 8, (1.2f * side, 2, 0, 0.19f),
                (1.8f * side, 1.7f, 0.1f, 0.16f), (1.9f * side, 1.2f, 0.4f, 0.15f)).Fade(BossLight);
            kit.Ball(0.5f, 12, Stone).Scale(0.9f, 1, 1).Fade(StoneLight).Gloss().At(1.9f * side, 0.9f, 0.55f);
            kit.Ball(0.36f, 10, Bone).At(1.9f * side, 1, 0.85f).Line(0.5f);
        }
    }

    /// <summary>
    /// The dive event at 0.15 marks the bottom of the dip, before the leap to 1.3 and the plunge to
    /// -1.5. Shiver raises its event at 0.58, as the body springs up from its squat.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new(BossClips.Upright)
    {
        ["dive"] = new Clip(0.6f).Move("body", (0.15f, 0, -0.2f, 0), (0.38f, 0, 1.3f, 0, Ease.OutQuad), (0.58f, 0, -1.5f, 0, Ease.InQuad))
            .Turn("body", (0.55f, 0, 180, 0)).Event(0.15f, "dive"),

        ["shiver"] = new Clip(0.8f)
            .Turn("body", (0.1f, 0, 8, 4), (0.2f, 0, -8, -4), (0.3f, 0, 10, 5), (0.4f, 0, -10, -5), (0.5f, 0, 0, 0))
            .Size("body", (0.5f, 0.1f, -0.16f, 0.1f), (0.6f, -0.04f, 0.12f, -0.04f, Ease.OutBack)).Event(0.58f, "shiver"),

        ["headache"] = new Clip(0.7f, loops: true).Turn("body", (0, -8, 0, 7), (0.35f, -8, 0, -7)).Size("eyes", (0, 0.1f, -0.7f, 0))
            .Turn("armL", (0, -20, 0, -135)).Turn("armR", (0, -20, 0, 135)),
    };
}
