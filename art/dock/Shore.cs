using static Art.Shapes.Fittings;
using static Art.Shapes.Joinery;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The land across the water, on which the town stands, and what sails in front of it.</summary>
static class Shore
{
    const float Wall = -21.4f, Half = 34;

    /// <summary>
    /// A harbour wall, a promenade with lamps and trees, and a lawn. The ground behind the roofs has the sky's colour.
    /// </summary>
    public static void Promenade(ShapeKit kit)
    {
        var random = new Random(7);
        kit.Ground = true;
        kit.Creases = 0;
        kit.Box(Half * 2, 0.9f, 2.2f, 0.08f, 0x6A5A9C).Fade(0xF0C4A0).At(0, -0.55f, Wall - 1.1f);
        kit.Box(Half * 2, 0.9f, 3.6f, 0.08f, 0x4C7F86).Fade(0x6FA078).At(0, -0.6f, Wall - 4);
        kit.Box(Half * 2, 0.9f, 19, 0.08f, 0xE890A0).At(0, -0.62f, Wall - 15);
        kit.Box(Half * 2, 0.04f, 0.4f, 0.01f, 0xFFF0DC).Glow(0.6f).At(0, -0.86f, Wall + 0.15f).Sway(-5, -4);
        for (float x = -21; x <= 21; x += 3)
        {
            Rod(kit, Navy, 0.05f, (x, -0.1f, Wall - 0.3f), (x, 1.1f, Wall - 0.3f));
            kit.Ball(0.17f, 6, Lit).Glow().At(x, 1.2f, Wall - 0.3f);
            kit.Slab(0xFFD890, 0.01f, 0.002f, (-0.3f, 0), (0.3f, 0), (0, 1.5f)).Glow(0.8f).At(x, -0.86f, Wall + 0.5f).Sway(-5, -4);
            kit.Ball(random.Between(0.45f, 0.7f), 6, 0x3F7F6A).Fade(0x9CC870).At(x + random.Between(1, 2), 0.45f, Wall - 1.9f);
        }
    }

    public static void Dinghy(ShapeKit kit)
    {
        kit.Part("boat");
        kit.Lathe(Teal, 10, (0, -0.1f), (0.7f, -0.05f), (1, 0.35f), (0, 0.3f)).Scale(1.1f, 1, 0.45f);
        Rod(kit, Wood, 0.04f, (0.1f, 0.3f, 0), (0.1f, 2.2f, 0));
        kit.Plate(White, 0.04f, (-0.95f, 0.55f), (0.03f, 0.55f), (0.03f, 2.15f)).Fade(0xFFD8B0).Glow(0.3f);
        kit.Plate(CherryLight, 0.04f, (0.18f, 0.55f), (0.9f, 0.55f), (0.18f, 1.8f)).Glow(0.3f);
    }
}
