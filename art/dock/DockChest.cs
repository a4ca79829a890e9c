/*
 * Provides a treasure chest with its clips, and a burst of light, discs and stars to go with it.
 * Build makes two parts, "box" and "lid", which the clips move by name. Box and lid take their
 * measures from Rim and Half, so both change together when one of these does.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

sealed class DockChest : ArtSet
{
    public override bool ShownFirst => true;

    const uint Wood = 0xD07A3C, WoodLight = 0xEBA45C, Brass = 0xFFB82A;
    const float Rim = 0.42f, Half = 0.28f;

    /// <summary>
    /// Each read makes a new dictionary, so changes to a returned one don't last. Size keys are
    /// offsets from full size: "arrive" starts at -0.9, a tenth, and ends at 0. In "open" the lid
    /// waits until 0.28, after the box's squash at 0.25, and its last key leaves it at -100.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["dock_chest"] = new(Build, new()
        {
            ["idle"] = new Clip(3, loops: true),
            ["eager"] = new Clip(1.8f, loops: true)
                .Move("box", (0.1f, 0, 0, 0), (0.26f, 0, 0.09f, 0, Ease.OutQuad), (0.42f, 0, 0, 0, Ease.InQuad))
                .Turn("box", (0.14f, 0, 0, 4), (0.28f, 0, 0, -4), (0.42f, 0, 0, 2), (0.56f, 0, 0, 0))
                .Turn("lid", (0.2f, 0, 0, 0), (0.36f, -14, 0, 0), (0.5f, 0, 0, 0, Ease.InQuad)),
            ["open"] = new Clip(0.8f) { Holds = true }
                .Size("box", (0.25f, 0.14f, -0.22f, 0.14f), (0.42f, -0.06f, 0.16f, -0.06f), (0.7f, 0, 0, 0))
                .Turn("lid", (0.28f, 0, 0, 0), (0.6f, -100, 0, 0, Ease.OutBack)),
            ["arrive"] = new Clip(0.5f).Size("box", (0.01f, -0.9f, -0.9f, -0.9f), (0.5f, 0, 0, 0, Ease.OutBack)),
        }),
    };

    public override Dictionary<string, Effect> Effects => new()
    {
        ["dock_chest_burst"] = new(
            new Spray(Dot.Glow, 0xFFD27A, 1.6f, 0.5f) { Alpha = 0.7f },
            new Spray(Dot.Disc, Yellow, 0.07f, 0.9f) { Count = 18, Speed = 1.4f, Rise = 4, Gravity = 8 },
            new Spray(Dot.Star, 0, 0.14f, 0.9f)
            {
                Count = 12, Colors = [Yellow, 0xFFF6C0, Cyan], Speed = 1.8f, Rise = 3.4f, Gravity = 6, Spin = 0.7f,
            },
            new Flare(0xFFD27A, 3, 0.5f, 0.6f)),
    };

    static void Build(ShapeKit kit)
    {
        kit.Footprint = 0.55f;
        kit.Creases = 0.2f;
        kit.Part("box");
        kit.Box(0.84f, Rim, Half * 2, 0.04f, Wood).Fade(WoodLight).At(0, Rim / 2, 0);
        kit.Box(0.11f, Rim, Half * 2 + 0.04f, 0.02f, Brass).Fade(Yellow).At(0.27f, Rim / 2, 0).Mirror();
        kit.Box(0.9f, 0.07f, Half * 2 + 0.06f, 0.02f, Brass).At(0, Rim - 0.03f, 0);
        // The gold reaches about 0.125 above the rim, and the closed lid's crown at 0.238 hides
        // it.
        kit.Blob(0.25f, 10, Yellow, 0.15f, 3).Scale(1.45f, 0.5f, 0.9f).Glow(0.5f).At(0, Rim, 0);

        // The hinge is the top edge at the back, so a negative turn about x lifts the front.
        kit.Part("lid", 0, Rim, -Half);
        // Vault lays a cylinder along x, then its warp flattens the lower half to the rim and
        // squeezes the upper half to 0.85. The warp has to come last, as it works on the lying
        // barrel.
        Vault(0.84f, Half, Wood).Fade(WoodLight);
        foreach (int side in Sides) Vault(0.11f, Half + 0.025f, Brass).Fade(Yellow).At(0.27f * side, 0, 0);
        // The lock is made in the lid's part, so it swings up with the lid though half of it
        // covers the box.
        kit.Box(0.18f, 0.22f, 0.07f, 0.03f, Yellow).Gloss().At(0, Rim, Half + 0.04f);
        kit.Ball(0.035f, 8, Dark).Scale(1, 1.5f, 0.5f).Line(0).At(0, Rim - 0.01f, Half + 0.075f);

        // Half a barrel, lying across.
        Solid Vault(float width, float radius, uint color) => kit.Cylinder(radius, radius, width, 0.02f, 16, color)
            .At(0, -width / 2, 0).Turn(0, 0, 90).Warp(p => p with { Y = Rim + MathF.Max(0, p.Y) * 0.85f });
    }
}
