/*
 * Builds two stage props, a trunk and a barrel, and the clips they share. Both methods open the
 * same two parts, body and then lid, because one Clips table moves either prop; a part renamed in
 * one of them would no longer follow the clips. Pieces added after a Part call belong to that
 * part, so the lid pieces come last.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Things that stand about in a stage until somebody shoots them.</summary>
static class LostProperty
{
    const uint Leather = 0x9A5A34, LeatherLight = 0xD08E52, Strap = 0x5A3226, Brass = 0xFFD04A;

    /// <summary>A trunk that has been everywhere, with a hatbox on top.</summary>
    public static void Luggage(ShapeKit kit)
    {
        kit.Footprint = 0.85f;
        kit.Part("body");
        kit.Box(1.3f, 0.62f, 0.86f, 0.09f, Leather).Fade(LeatherLight).At(0, 0.31f, 0);
        kit.Box(1.34f, 0.06f, 0.90f, 0.02f, Strap).At(0, 0.42f, 0).Line(0);
        kit.Box(0.13f, 0.66f, 0.91f, 0.03f, Strap).At(0.42f, 0.32f, 0).Line(0.4f).Mirror();
        kit.Box(0.2f, 0.17f, 0.06f, 0.02f, Brass).Gloss().At(0.42f, 0.42f, 0.47f).Line(0.5f).Mirror();
        foreach (int z in Sides) kit.Ball(0.11f, 7, Brass).Gloss().At(0.59f, 0.56f, 0.37f * z).Line(0.5f).Mirror();
        kit.Limb(Strap, 6, (-0.18f, 0.3f, 0.42f, 0.04f), (-0.12f, 0.27f, 0.58f, 0.045f),
            (0.12f, 0.27f, 0.58f, 0.045f), (0.18f, 0.3f, 0.42f, 0.04f));
        kit.Box(0.26f, 0.02f, 0.18f, 0.005f, 0x5FF0A0).Turn(0, 20, 0).At(0.16f, 0.625f, 0.27f).Line(0);
        kit.Part("lid", -0.1f, 0.62f, -0.08f);
        kit.Cylinder(0.29f, 0.29f, 0.3f, 0.03f, 14, 0x0FA765).At(-0.1f, 0.62f, -0.1f);
        kit.Cylinder(0.32f, 0.32f, 0.1f, 0.03f, 14, 0xA8FFC0).At(-0.1f, 0.88f, -0.1f);
        kit.Cylinder(0.17f, 0.17f, 0.05f, 0.015f, 10, Brass).Glow(0.5f).At(-0.1f, 0.98f, -0.1f).Line(0.5f);
    }

    /// <summary>A barrel of lemonade that explodes.</summary>
    public static void Barrel(ShapeKit kit)
    {
        kit.Footprint = 0.66f;
        kit.Part("body");
        // The profile climbs to 1.1, then steps inwards and back down to 1.04, which leaves a
        // raised rim round a sunken top.
        kit.Lathe(Red, 14, (0, 0), (0.40f, 0), (0.50f, 0.3f), (0.52f, 0.55f),
            (0.50f, 0.8f), (0.40f, 1.1f), (0.34f, 1.1f), (0.33f, 1.04f), (0, 1.04f))
            .Fade(RedLight).Gloss();
        foreach (float y in new[] { 0.16f, 0.84f }) kit.Cylinder(0.51f, 0.51f, 0.1f, 0.02f, 14, Stone).At(0, y, 0).Line(0.4f);
        kit.Cylinder(0.535f, 0.535f, 0.3f, 0.02f, 14, Amber).At(0, 0.4f, 0).Line(0.3f);
        // Boxes are placed by their middle and cylinders by their foot: the amber band covers 0.4
        // to 0.7, so 0.55 centres the marks on it. The first Turn slants a mark in place, the last
        // swings it round the barrel in steps of 360 / 7, about 51.4 degrees; the f keeps the
        // division from dropping the fraction.
        for (int i = 0; i < 7; i++)
            kit.Box(0.13f, 0.3f, 0.03f, 0.005f, Stone).Turn(0, 0, 25).At(0, 0.55f, 0.525f).Turn(0, i * 360f / 7, 0).Line(0);
        kit.Part("lid", 0, 1.04f, 0);
        kit.Cylinder(0.11f, 0.16f, 0.24f, 0.03f, 8, LeatherLight).At(0, 1.04f, 0);
        for (int i = 0; i < 5; i++) kit.Ball(0.08f + i % 3 * 0.025f, 7, Bone).Glow(0.3f).At(0.22f, 1.09f, 0).Turn(0, i * 67, 0).Line(0.4f);
    }

    /// <summary>
    /// Size keys are offsets from full size: -0.95 leaves a twentieth and -1 nothing. appear is
    /// fully grown at 0.38 seconds and shakes until 0.84. pop swells to 1.3 at 0.14, fires its
    /// event at 0.15 and ends at nothing; it is marked Holds, as it does not end at rest.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = new Clip(1.6f, loops: true)
            .Move("lid", (0, 0, 0, 0), (1.2f, 0, 0, 0), (1.32f, 0, 0.09f, 0, Ease.OutQuad), (1.44f, 0, 0, 0, Ease.InQuad)),
        ["hurt"] = new Clip(0.24f).Size("body", (0.04f, 0.1f, -0.12f, 0.1f), (0.13f, -0.04f, 0.06f, -0.04f))
            .Move("lid", (0.1f, 0, 0.16f, 0)),
        // A barrel shakes for so long that the player can get away: the hero shoots at it as soon as it stands still.
        ["appear"] = new Clip(0.9f)
            .Size("body", (0, -0.95f, -0.95f, -0.95f), (0.16f, -0.15f, 0.35f, -0.15f, Ease.OutQuad),
                (0.28f, 0.16f, -0.20f, 0.16f), (0.38f, 0, 0, 0))
            .Turn("body", (0.38f, 0, 0, 0), (0.46f, 0, 0, 9), (0.56f, 0, 0, -8), (0.66f, 0, 0, 6), (0.76f, 0, 0, -4), (0.84f, 0, 0, 0)),
        ["pop"] = new Clip(0.2f) { Holds = true }
            .Size("body", (0.14f, 0.3f, 0.3f, 0.3f), (0.2f, -1, -1, -1, Ease.InExpo)).Event(0.15f, "pop"),
    };
}
