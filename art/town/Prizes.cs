/*
 * Builds the battle prizes out of simple solids, each method filling the kit it is given. Where
 * parts are named, solids belong to the part opened last, so body and lid have to be built in
 * turn. Heights are measured from the floor, in the lid too.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What the modes put on the floor. Those that are shot open have the parts "body" and "lid", and move like luggage.</summary>
static class Prizes
{
    const uint Gold = 0xF5A81C, GoldLight = 0xFFE45C, CrystalDark = 0x9B3FF0, CrystalLight = 0xF0A8FF;
    const uint Rock = 0x56618C, RockLight = 0x9AA6CC, Wrap = 0x0FA765, WrapLight = 0xA8FFC0;

    public static void Cup(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        kit.Part("body");
        kit.Box(0.8f, 0.26f, 0.8f, 0.05f, Navy).At(0, 0.13f, 0);
        // The outline starts at 0.26, the top of the base, and ends at 1.2 on the axis, below the
        // rim at 1.3, which leaves a hollow.
        kit.Lathe(Gold, 14, (0, 0.26f), (0.3f, 0.26f), (0.1f, 0.42f), (0.1f, 0.6f), (0.42f, 0.82f), (0.54f, 1.3f), (0.46f, 1.3f), (0, 1.2f))
            .Fade(GoldLight).Gloss();
        kit.Limb(Gold, 6, (0.48f, 1.2f, 0, 0.06f), (0.8f, 1.12f, 0, 0.06f), (0.7f, 0.86f, 0, 0.06f), (0.38f, 0.82f, 0, 0.06f)).Mirror();
        kit.Part("lid", 0, 1.25f, 0);
        // Coins stand at 20, 110, 200 and 290 degrees.
        for (int i = 0; i < 4; i++)
            kit.Cylinder(0.2f, 0.2f, 0.07f, 0.02f, 10, GoldLight).Glow(0.4f)
                .Turn(0, 0, -24).At(0.2f, 1.32f, 0).Turn(0, i * 90 + 20, 0).Line(0.5f);
    }

    public static void Geode(ShapeKit kit)
    {
        kit.Footprint = 0.75f;
        kit.Part("body");
        kit.Blob(0.62f, 10, Rock, 0.12f, 4).Scale(1.1f, 0.7f, 1).Fade(RockLight).At(0, 0.3f, 0);
        kit.Part("lid", 0, 0.5f, 0);
        Spike(kit, 0.24f, 1).At(0, 0.5f, 0);
        // The order counts: a spike is tilted at its foot, moved 0.22 outwards, then swung round
        // the middle. Swung before the move, all four would stand in one place.
        for (int i = 0; i < 4; i++) Spike(kit, 0.16f, 0.7f).Turn(0, 0, -34).At(0.22f, 0.45f, 0).Turn(0, i * 90 + 30, 0);
    }

    public static void GoldLuggage(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        kit.Part("body");
        kit.Box(1.25f, 0.6f, 0.84f, 0.09f, Gold).Fade(GoldLight).Gloss().At(0, 0.3f, 0);
        kit.Box(0.14f, 0.64f, 0.89f, 0.03f, Navy).At(0.4f, 0.31f, 0).Line(0.4f).Mirror();
        kit.Part("lid", 0, 0.6f, 0);
        // Its underside is at 0.73 - 0.13 = 0.6, the top of the body and the height of the lid's
        // pivot.
        kit.Box(1.3f, 0.26f, 0.9f, 0.1f, GoldLight).Glow(0.25f).At(0, 0.73f, 0);
        kit.Box(0.24f, 0.3f, 0.08f, 0.03f, White).At(0, 0.62f, 0.46f).Line(0.5f);
        kit.Limb(Navy, 6, (-0.22f, 0.84f, 0, 0.05f), (-0.16f, 1.02f, 0, 0.05f), (0.16f, 1.02f, 0, 0.05f), (0.22f, 0.84f, 0, 0.05f));
    }

    public static void Crystal(ShapeKit kit) =>
        kit.Lathe(CrystalDark, 6, (0, 0), (0.24f, 0.34f), (0.16f, 0.5f), (0, 0.5f)).Fade(CrystalLight).Glow(0.6f).At(0, 0.15f, 0);

    public static void Key(ShapeKit kit)
    {
        // Moving back by 0.045, half the thickness, brings the ring in line with the shaft.
        kit.Cylinder(0.19f, 0.19f, 0.09f, 0.03f, 10, GoldLight).Glow(0.3f).Turn(90, 0, 0).At(0, 0.72f, -0.045f);
        kit.Box(0.1f, 0.46f, 0.09f, 0.02f, Gold).At(0, 0.36f, 0);
        kit.Box(0.18f, 0.14f, 0.09f, 0.02f, Gold).At(0.11f, 0.22f, 0);
    }

    public static void LuckyBox(ShapeKit kit)
    {
        kit.Box(0.56f, 0.44f, 0.56f, 0.05f, Wrap).Fade(WrapLight).Glow(0.3f).At(0, 0.3f, 0);
        // Both ribbons are slightly larger than the box, 0.6 against 0.56, or they would vanish
        // inside it.
        kit.Box(0.6f, 0.47f, 0.14f, 0.02f, GoldLight).At(0, 0.3f, 0).Line(0.3f);
        kit.Box(0.14f, 0.47f, 0.6f, 0.02f, GoldLight).At(0, 0.3f, 0).Line(0.3f);
        kit.Ball(0.12f, 8, GoldLight).Scale(1.3f, 0.9f, 0.8f).Glow(0.4f).At(0.14f, 0.62f, 0).Mirror();
    }

    /// <summary>
    /// Stands with its foot at 0 for the caller to place; it is widest at 0.7 of its height.
    /// </summary>
    static Solid Spike(ShapeKit kit, float radius, float height) =>
        kit.Lathe(CrystalDark, 6, (0, 0), (radius * 0.8f, 0), (radius, height * 0.7f), (0, height)).Fade(CrystalLight).Glow(0.6f);
}
