using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The fish market behind the quay: its wet floor, the market hall and the shops on both sides.</summary>
static class FishMarket
{
    public const uint Tarp = 0x2FA8A0, Ice = 0xDDF4FA;

    /// <summary>Tiles in a herringbone, of course.</summary>
    public static void Floor(ShapeKit kit)
    {
        const float Column = 1.5f, Row = 0.9f, Gap = 0.03f;
        var random = Begin(kit, 4);
        kit.Box(40, 0.2f, 60, 0.01f, 0x47787E).At(0, -0.2f, 0);
        for (int column = -4; column < 4; column++)
            for (int row = -14; row < 13; row++)
            {
                float left = column * Column + Gap, right = (column + 1) * Column - Gap;
                float atLeft = row * Row + (column % 2 == 0 ? Column : 0), atRight = row * Row + (column % 2 == 0 ? 0 : Column);
                const float Length = Row - 2 * Gap;
                var paint = Mix(0x5E92AC, 0x78A8BC, random.NextSingle());
                kit.Slab(0, 0.08f, 0.03f, (left, atLeft), (right, atRight), (right, atRight + Length), (left, atLeft + Length))
                    .Paint((_, _) => paint);
            }
        foreach (int side in Sides) Gutter(kit, side * 1.95f);
        for (int i = 0; i < 9; i++)
        {
            float size = 0.4f + random.NextSingle() * 0.4f, offset = random.NextSingle() - 0.5f;
            Puddle(kit, 0x5C90A0, 0x8CCAD8, size, (i % 3 - 1) * 3.9f + offset, i * 2.2f - 9);
        }
    }

    /// <summary>A gutter for the melted ice.</summary>
    static void Gutter(ShapeKit kit, float x)
    {
        const float Length = 24, Middle = 1.5f;
        Patch(kit, 0x47788A, 1.7f, Length, 2).At(x, 0, Middle);
        Patch(kit, 0x548A9A, 1.5f, Length, 3).At(x, 0, Middle);
    }

    public static void Hall(ShapeKit kit)
    {
        EndWall(kit, 6.6f, 4.2f, 0x3C8C94, 0x8CD0CC, Paper);
        kit.Box(5.2f, 0.9f, 0.14f, 0.03f, Navy).At(4, 0.45f, 0.02f).Mirror();
        foreach (int side in Sides) Window(kit, side * 4, 1.9f, 2.6f, 1, Paper, 0xFFD98A);
        Clock(kit, 0, 3.6f, 0.55f, Brass);
        for (int i = 0; i < 9; i++)
            kit.Box(0.54f, 0.12f, 1.3f, 0.04f, i % 2 == 0 ? Tarp : Paper)
                .Turn(28, 0, 0).At(1.9f + i * 0.54f, 2.85f, 0.5f).Line(0.5f).Mirror();
    }

    /// <summary>Shops along z, for the length of a stage, with their awnings towards the market.</summary>
    public static void Arcade(ShapeKit kit)
    {
        kit.Box(2.4f, 1.9f, 22, 0.05f, 0x3C7C8C).Fade(0x74B0B8).At(1.5f, 0.95f, 0);
        for (int i = 0; i < 28; i++)
            kit.Box(1.5f, 0.09f, 0.79f, 0.02f, i % 2 == 0 ? Paper : i / 7 % 2 == 0 ? Blue : Tarp)
                .Turn(0, 0, 32).At(0.6f, 1.75f, i * 0.79f - 10.7f).Line(i % 7 == 0 ? 0.6f : 0.2f);
        for (int i = 0; i < 5; i++)
        {
            kit.Tube(Paper, 6, (0, 0, i * 5.3f - 10.6f, 0.06f), (0, 1.45f, i * 5.3f - 10.6f, 0.06f)).Line(0.6f);
            kit.Box(0.5f, 0.6f, 3.4f, 0.04f, Wood).Fade(WoodLight).At(0.28f, 0.3f, i * 5.3f - 8);
            kit.Box(0.4f, 0.1f, 3.2f, 0.03f, Ice).At(0.26f, 0.62f, i * 5.3f - 8).Line(0);
        }
    }
}
