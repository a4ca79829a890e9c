using static Art.Shapes.BellTower;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What stands about in the Bell Tower, and what drifts past it.</summary>
static class TowerProps
{
    /// <summary>A bell in a frame of its own; the part "bell" swings.</summary>
    public static void HungBell(ShapeKit kit)
    {
        kit.Footprint = 0.9f;
        kit.Part("frame");
        kit.Box(0.2f, 1.9f, 0.7f, 0.05f, Wood).Taper(1, 0.35f).Fade(WoodLight).At(0.85f, 0.95f, 0).Mirror();
        kit.Box(2.05f, 0.2f, 0.24f, 0.05f, WoodLight).At(0, 1.9f, -0.05f);
        kit.Part("bell", 0, 1.85f, 0);
        Bell(kit, solid => solid.At(0, 0.55f, 0));
        kit.Ball(0.16f, 8, Iron).At(0, 0.45f, 0.1f);
    }

    /// <summary>An upright wheel on a bearing; the part "cog" turns.</summary>
    public static void Cog(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        kit.Part("bearing");
        kit.Box(1.1f, 1.1f, 0.6f, 0.06f, Iron).Taper(0.35f, 0.7f).At(0, 0.55f, -0.3f);
        kit.Part("cog", 0, 1.05f, 0);
        Hoop(kit, Bronze, 0.66f, 0.15f).Turn(90, 0, 0).Fade(BronzeLight).Gloss().At(0, 1.05f, 0.1f);
        for (int i = 0; i < 10; i++)
            kit.Box(0.24f, 0.28f, 0.24f, 0.03f, BronzeLight).At(0, 0.86f, 0).Turn(0, 0, i * 36).At(0, 1.05f, 0.1f).Line(0.6f);
        for (int i = 0; i < 2; i++) kit.Box(1.3f, 0.16f, 0.14f, 0.03f, Bronze).Turn(0, 0, i * 90).At(0, 1.05f, 0.1f).Line(0.6f);
        kit.Ball(0.2f, 8, Blue).Gloss().At(0, 1.05f, 0.16f);
    }

    /// <summary>A bell rope with its woolly grip, coiled where it meets the floor.</summary>
    public static void Rope(ShapeKit kit)
    {
        HarbourProps.RopeCoil(kit);
        kit.Tube(0xD8B888, 6, (0, 0.1f, 0, 0.05f), (0, 3.6f, 0, 0.05f)).Line(0.5f).Sway(0.2f, 2);
        for (int i = 0; i < 5; i++) kit.Ball(0.15f, 8, i % 2 == 0 ? Blue : Paper).At(0, 1.1f + i * 0.19f, 0).Line(0.5f).Sway(0.2f, 2);
    }

    /// <summary>Far below the tower: the morning's haze, with clouds in it.</summary>
    public static void Sky(ShapeKit kit)
    {
        Paving.Begin(kit, 0);
        kit.Box(80, 0.1f, 90, 0.01f, 0x8C9CE0).Glow(0.6f).At(0, -6, 0);
        for (int i = 0; i < 22; i++)
            kit.Ball(0.9f + i % 3 * 0.35f, 10, 0xB8B0E8).Scale(1.2f, 0.6f, 1).Fade(0xFFE4D4).Glow(0.5f)
                .At(Sides[i % 2] * (8.4f + i % 5 * 0.45f), -3 - i % 4 * 0.5f, i * 1.3f - 16);
    }
}
