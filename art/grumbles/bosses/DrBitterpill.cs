/*
 * Builds a boss on the part names that BossClips.Upright moves, with a cork as a part of its own,
 * and adds three clips to a copy of that set. Build works from the bottle outwards: the coat goes
 * round it, and shirt, lapels and bow tie are stacked in front. The spoon comes last because it
 * belongs to the arm that the loop finishes on.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>
/// The bottling plant's boss: a crimson medicine bottle in a white coat, with the shard on his cork and a spoon at the ready.
/// </summary>
static class DrBitterpill
{
    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 1.5f;
        kit.Creases = 0.6f;
        kit.Part("body", 0, 0.7f, 0);
        kit.Lathe(Boss, 18, (0, 0.6f), (1.05f, 0.6f), (1.12f, 2.5f), (0.92f, 2.95f), (0.48f, 3.25f), (0.46f, 3.6f), (0, 3.6f))
            .Fade(BossLight, 1.6f).Gloss();
        // This profile starts and ends away from radius 0, so the coat is an open shell; it closes
        // on the bottle at y 1.95, where both have a radius of about 1.1.
        kit.Lathe(Bone, 18, (1, 0.5f), (1.36f, 0.5f), (1.2f, 1.85f), (1.1f, 1.95f)).Fade(White);
        kit.Plate(Boss, 0.12f, (0, -1.1f), (0.42f, 0), (-0.42f, 0)).Turn(-7, 0, 0).At(0, 1.92f, 1.18f).Line(0.4f);
        kit.Plate(White, 0.12f, (0.2f, -0.75f), (0.9f, 0.1f), (0.42f, 0.12f)).Turn(-12, 16, 0).At(0, 1.9f, 1.32f).Line(0.6f).Mirror();
        kit.Plate(Violet, 0.16f, (0, 0), (0.36f, -0.18f), (0.36f, 0.18f)).Turn(-20, 0, 0).At(0, 1.85f, 1.34f).Line(0.5f).Mirror();
        Fittings.Hoop(kit, BossDark, 0.5f, 0.11f, 14).At(0, 3.55f, 0);
        kit.Glare(0.42f, 2.78f, 0.9f, 0.31f, Bone, frown: 22);
        Fittings.Hoop(kit, Lava, 0.38f, 0.06f, 12).Turn(64, 0, 0).At(0.43f, 2.76f, 1.08f).Line(0.5f);
        kit.Part("jaw", 0, 2.35f, 1);
        // The first point lies at x 0, so the mirrored half joins it there in one mouth.
        kit.Limb(BossDark, 7, (0, 2.32f, 1.2f, 0.12f), (0.35f, 2.24f, 1.2f, 0.17f),
            (0.72f, 2.26f, 1.08f, 0.1f), (0.92f, 2.48f, 1, 0)).Mirror();
        kit.Part("cork", 0, 3.6f, 0);
        kit.Cylinder(0.36f, 0.5f, 0.5f, 0.06f, 12, Orange).Fade(Amber).At(0, 3.6f, 0);
        kit.BellShard(0, 4.35f, -0.05f, 0.6f);
        kit.Legs(0.5f, 0.7f, BossDark, BossDark);
        foreach (int side in Sides)
        {
            kit.Part(side < 0 ? "armL" : "armR", 1.15f * side, 1.9f, 0);
            kit.Limb(Bone, 8, (1.1f * side, 1.85f, 0, 0.28f),
                (1.65f * side, 1.55f, 0.1f, 0.25f), (1.75f * side, 1.15f, 0.45f, 0.28f)).Fade(White);
            kit.Ball(0.34f, 10, Violet).Fade(VioletLight).Gloss().At(1.76f * side, 0.98f, 0.62f);
        }
        // No part is opened for the spoon, so it joins the arm made last. Its x of 1.76 fits the
        // right hand, so Sides must end on the positive side for sip to carry it with armR.
        kit.Tube(Amber, 6, (1.76f, 0.98f, 0.2f, 0.09f), (1.76f, 1.1f, 1.6f, 0.07f));
        kit.Ball(0.42f, 10, Amber).Scale(1, 0.3f, 1.3f).Gloss().At(1.76f, 1.12f, 2);
        kit.Ball(0.3f, 10, Magenta).Scale(1, 0.3f, 1.3f).Glow(0.5f).At(1.76f, 1.22f, 2).Line(0);
    }

    /// <summary>
    /// The cork's key at 0.6 keeps it still until the body has squatted; it then rises 1.4 by 0.8,
    /// with the prescribe event on the way at 0.68.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new(BossClips.Upright)
    {
        ["prescribe"] = new Clip(1.1f).Size("body", (0.6f, 0.12f, -0.18f, 0.12f), (0.72f, -0.06f, 0.14f, -0.06f, Ease.OutBack))
            .Move("cork", (0.6f, 0, 0, 0), (0.8f, 0, 1.4f, 0, Ease.OutQuad)).Event(0.68f, "prescribe"),

        ["sip"] = new Clip(1, loops: true).Turn("armR", (0, 0, -20, 0), (0.45f, -42, -72, 0), (0.7f, -42, -72, 0))
            .Turn("body", (0, -4, 0, 0), (0.6f, -16, 0, 0)).Size("eyes", (0, 0, 0, 0), (0.6f, 0.1f, -0.7f, 0)).Event(0.5f, "sip"),

        ["splutter"] = new Clip(0.3f, loops: true).Turn("body", (0, 8, 0, 5), (0.15f, -4, 0, -5)).Size("eyes", (0, 0.25f, 0.25f, 0.1f))
            .Move("cork", (0, 0, 0, 0), (0.15f, 0, 0.35f, 0)),
    };
}
