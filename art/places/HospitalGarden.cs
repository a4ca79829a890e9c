/*
 * Builds the pieces of the hospital garden by adding solids to the kit handed in, with the ground
 * at y = 0. Solids are shaped about the origin and then moved by chained calls, so the order in a
 * chain matters; Mirror supplies the twin across x = 0. Fountain opens a named part before filling
 * it, and FountainClips moves parts by those names, so the two must change together.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The garden of St Snooze's.</summary>
static class HospitalGarden
{
    const uint Stone = 0x9AA3C0, StoneLight = 0xCBD2E4;

    /// <summary>Brick, with two piers for the gate. It is low, so the path and the trees behind it show.</summary>
    public static void Wall(ShapeKit kit)
    {
        var random = new Random(3);
        kit.Box(8, 1.5f, 0.6f, 0.04f, 0xB8735E).Fade(0xD69478).At(5.7f, 0.75f, -0.3f).Mirror();
        kit.Box(8, 0.2f, 0.8f, 0.06f, StoneLight).At(5.7f, 1.58f, -0.3f).Mirror();
        // Thirteen raised bricks a side: i % 2 picks the side and i / 2, a whole division, the
        // column, so i = 7 gives 2.5 + 3 * 0.5 = 4. The wall's face lies at z = 0, so half of a
        // brick's 0.06 stands out.
        for (int i = 0; i < 26; i++)
            kit.Box(0.5f, 0.2f, 0.06f, 0.02f, i % 2 == 0 ? 0xA5614Fu : 0xE2A78Au)
                .At((2.5f + i / 2 * 0.5f) * Sides[i % 2], 0.25f + random.Next(4) * 0.3f, 0)
                .Line(0);
        kit.Box(0.8f, 2.3f, 0.9f, 0.06f, Stone).Fade(StoneLight).At(1.7f, 1.15f, -0.3f).Mirror();
        kit.Box(1, 0.2f, 1.1f, 0.06f, StoneLight).At(1.7f, 2.35f, -0.3f).Mirror();
        kit.Ball(0.3f, 12, Stone).Fade(StoneLight).At(1.7f, 2.7f, -0.3f).Mirror();
        kit.Limb(Iron, 6, (-1.4f, 2.4f, -0.3f, 0.06f), (-0.8f, 3.1f, -0.3f, 0.06f), (0, 3.3f, -0.3f, 0.06f), (0.8f, 3.1f, -0.3f, 0.06f),
            (1.4f, 2.4f, -0.3f, 0.06f));
        Ward.Cross(kit, 0, 3.25f, 0.42f);
        foreach (float x in new[] { -6.2f, -3.4f, 4.2f, 7f })
            for (int i = 0; i < 4; i++)
                kit.Blob(0.42f - i * 0.05f, 8, Leaf, 0.1f, i).Fade(LeafLight)
                    .At(x + i % 2 * 0.45f, 1.7f - i * 0.32f, i == 0 ? -0.2f : 0.02f);
    }

    /// <summary>Two metres of it, along z.</summary>
    public static void Hedge(ShapeKit kit)
    {
        // The extra 0.02 makes pieces set two metres apart overlap by that much, instead of
        // meeting in a visible seam.
        kit.Box(0.8f, 0.8f, 2.02f, 0.2f, Leaf).Fade(0x5FC45C).At(0, 0.38f, 0);
        for (int i = 0; i < 3; i++)
            kit.Blob(0.36f, 8, 0x3FA85F, 0.1f, i).Scale(1, 0.6f, 1)
                .Fade(LeafLight).At(i % 2 * 0.1f - 0.05f, 0.76f, i * 0.66f - 0.66f).Line(0.4f);
    }

    public static void FlowerBed(ShapeKit kit)
    {
        kit.Footprint = 0.9f;
        kit.Lathe(Stone, 12, (0.82f, 0), (0.85f, 0.3f), (0.78f, 0.36f), (0.66f, 0.36f), (0.64f, 0.26f)).Facets().Fade(StoneLight);
        kit.Blob(0.68f, 10, Leaf, 0.06f, 2).Scale(1, 0.4f, 1).Fade(0x4FB85C).At(0, 0.3f, 0).Line(0);
        for (int i = 0; i < 9; i++)
        {
            // Eight flowers stand in a ring and the ninth in the middle, where radius 0 makes the
            // angle irrelevant. For i = 2 the angle is a quarter turn, so x = 0.42 and z = 0.
            var (x, z) = Paving.Around(i, 8, i == 8 ? 0 : 0.42f);
            kit.Lathe(i % 2 == 0 ? Yellow : Paper, 6, (0, 0), (0.12f, 0.06f), (0.13f, 0.2f), (0.07f, 0.25f), (0, 0.2f))
                .At(x, i == 8 ? 0.68f : 0.55f, z)
                .Line(0.5f).Sway(0.3f, 1.2f);
        }
    }

    /// <summary>A bird bath with a jet of water and a duck.</summary>
    public static void Fountain(ShapeKit kit)
    {
        kit.Part("basin");
        kit.Lathe(Stone, 18, (1.05f, 0), (1.1f, 0.38f), (1.04f, 0.46f), (0.88f, 0.46f), (0.85f, 0.2f)).Fade(StoneLight);
        Paving.Disc(kit, 0x4FBDE0, 0.9f, around: 18).Glow(0.2f).At(0, 0.32f, 0).Line(0);
        kit.Lathe(Stone, 12, (0.2f, 0.3f), (0.12f, 0.7f), (0.42f, 0.9f), (0.42f, 0.97f), (0, 0.93f)).Fade(StoneLight);
        kit.Part("jet", 0, 0.93f, 0);
        kit.Lathe(0x8FE4F8, 10, (0.34f, 0.95f), (0.07f, 1), (0.06f, 1.2f), (0.17f, 1.32f), (0, 1.44f)).Fade(0xFFFFFF).Glow(0.3f).Line(0.4f);
        kit.Part("duck");
        kit.Ball(0.15f, 10, Yellow).Scale(0.9f, 0.75f, 1.2f).At(0.63f, 0.4f, 0).Line(0.6f);
        kit.Ball(0.1f, 10, Yellow).At(0.63f, 0.57f, -0.09f).Line(0.6f);
        kit.Ball(0.05f, 6, Orange).Scale(1, 0.5f, 1.3f).At(0.63f, 0.56f, -0.2f).Line(0.4f);
    }

    /// <summary>
    /// The duck is modelled 0.63 off the axis, so turning its part carries it round the basin. 360
    /// degrees looks like 0, which hides the restart. The jet's sixteen keys, half a second apart,
    /// fill the eight seconds; an even number keeps 0 and 0.3 alternating across the loop.
    /// </summary>
    public static readonly Dictionary<string, Clip> FountainClips = new()
    {
        ["idle"] = new Clip(8, loops: true).Turn("duck", (0, 0, 0, 0, Ease.Linear), (7.999f, 0, 360, 0, Ease.Linear))
            .Size("jet", [.. Enumerable.Range(0, 16).Select(i => new Key(i * 0.5f, 0, i % 2 * 0.3f, 0))]),
    };
}
