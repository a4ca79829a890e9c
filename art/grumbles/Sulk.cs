/*
 * Builds one figure and the clips that move it. Build adds solids to the kit part by part, and the
 * clips pose those parts by name, so the names have to agree. Plump squares off the cushion's two
 * balls before they are sized and placed.
 */
using System.Numerics;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Is not coming down for dinner: a violet cushion with tassels and a pout, under a rain cloud of its own.</summary>
static class Sulk
{
    const uint Cloud = 0x5C4C8C, CloudLight = 0xA596D0;

    public static void Build(ShapeKit kit)
    {
        kit.Footprint = 0.9f;
        kit.Part("body", 0, 0, 0);
        // Warp comes before Scale because Plump works on a ball of radius 1; sized first, the
        // corners would fall short.
        kit.Ball(1, 20, VioletDark, 10).Warp(Plump).Scale(0.74f, 0.20f, 0.68f).Fade(Violet).At(0, 0.18f, 0);
        kit.Ball(1, 20, Violet, 10).Warp(Plump).Scale(0.62f, 0.36f, 0.56f).Fade(VioletLight, 1.4f).At(0, 0.56f, 0);
        kit.Ball(0.10f, 8, Amber).Scale(1, 0.5f, 1).At(0, 0.92f, -0.12f).Line(0.5f);
        foreach (int z in Sides)
        {
            kit.Ball(0.09f, 7, Amber).At(0.63f, 0.60f, 0.57f * z).Mirror();
            kit.Tube(Orange, 6, (0.66f, 0.58f, 0.60f * z, 0.04f), (0.78f, 0.36f, 0.71f * z, 0.11f), (0.79f, 0.33f, 0.72f * z, 0)).Mirror();
        }
        kit.Glare(0.21f, 0.84f, 0.36f, 0.17f, VioletDark, frown: -18);
        kit.Part("jaw", 0, 0.56f, 0.56f);
        kit.Limb(VioletDark, 7, (-0.22f, 0.48f, 0.55f, 0.05f), (0, 0.60f, 0.62f, 0.085f), (0.22f, 0.48f, 0.55f, 0.05f));
        kit.Part("cloud", 0, 1.75f, -0.45f);
        (float X, float Y, float Z, float Size)[] puffs =
            [(0, 1.84f, -0.48f, 0.36f), (-0.38f, 1.72f, -0.42f, 0.27f), (0.40f, 1.73f, -0.44f, 0.29f), (0.1f, 1.68f, -0.24f, 0.23f)];
        foreach (var (x, y, z, size) in puffs) kit.Ball(size, 10, Cloud).Scale(1, 0.8f, 1).Fade(CloudLight).At(x, y, z);
        kit.Part("rain", 0, 1.4f, -0.3f, on: "cloud");
        // Squaring i treats both outer drops alike: they hang at y 1.22, the middle one at 1.32.
        for (int i = -1; i <= 1; i++)
            kit.Lathe(0xD9C4FF, 6, (0, 0), (0.055f, 0.06f), (0, 0.22f))
                .Glow(0.5f).At(i * 0.3f, 1.32f - i * i * 0.1f, -0.2f - i * i * 0.1f).Line(0.4f);
    }

    /// <summary>Draws a ball out to the four corners.</summary>
    static Vector3 Plump(Vector3 p)
    {
        float round = MathF.Sqrt(p.X * p.X + p.Z * p.Z), square = MathF.Max(MathF.Abs(p.X), MathF.Abs(p.Z));
        // At the rim of a unit ball (0.71, 0.71) has round 1 and square 0.71, so it stretches by
        // 1.41 to (1, 1), while (1, 0) stays put. The guard keeps the poles from dividing 0 by 0.
        float stretch = square < 0.01f ? 1 : 1 + (round / square - 1) * round;
        return new(p.X * stretch, p.Y, p.Z * stretch);
    }

    /// <summary>
    /// Rain falls for 0.59 seconds and jumps back in 0.01, four times a loop; the last key at 2.39
    /// leaves that jump to the restart. The lob event at 0.52 falls between squash and stretch.
    /// </summary>
    public static readonly Dictionary<string, Clip> Clips = new()
    {
        ["idle"] = new Clip(2.4f, loops: true)          // sighs
            .Size("body", (0, 0.03f, -0.05f, 0.03f), (1.5f, -0.02f, 0.06f, -0.02f))
            .Move("cloud", (0, -0.07f, 0, 0), (1.2f, 0.07f, 0.05f, 0))
            .Move("rain", (0, 0, 0.15f, 0), (0.59f, 0, -0.3f, 0, Ease.InQuad),
                (0.6f, 0, 0.15f, 0), (1.19f, 0, -0.3f, 0, Ease.InQuad), (1.2f, 0, 0.15f, 0),
                (1.79f, 0, -0.3f, 0, Ease.InQuad), (1.8f, 0, 0.15f, 0), (2.39f, 0, -0.3f, 0, Ease.InQuad)),

        ["lob"] = new Clip(0.95f)
            .Size("body", (0.42f, 0.16f, -0.3f, 0.16f, Ease.OutQuad),
                (0.55f, -0.12f, 0.28f, -0.12f, Ease.OutBack), (0.72f, 0.04f, -0.06f, 0.04f))
            .Size("cloud", (0.42f, 0.4f, 0.7f, 0.4f), (0.55f, -0.25f, -0.3f, -0.25f, Ease.OutQuad))
            .Size("jaw", (0.42f, 0.2f, 0.4f, 0.2f))
            .Event(0.52f, "lob"),

        ["hurt"] = Shared.Hurt,
        ["appear"] = Shared.Appear,
        ["pop"] = Shared.Pop,
    };
}
