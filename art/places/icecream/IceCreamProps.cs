using static Art.Shapes.Fittings;
using static Art.Shapes.IceCreamWorks;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What ice cream is made in, and what comes out.</summary>
static class IceCreamProps
{
    public static void Cornet(ShapeKit kit, int flavour, Action<Solid> put)
    {
        put(kit.Lathe(Wafer, 8, (0.06f, 0), (0.27f, 0.55f), (0, 0.55f)).Fade(WaferLight).Line(0.7f));
        put(kit.Ball(0.32f, 9, Flavours[flavour]).At(0, 0.7f, 0).Line(0.7f));
    }

    public static void Sundae(ShapeKit kit, Action<Solid> put)
    {
        put(kit.Cylinder(0.5f, 0.4f, 0.18f, 0.04f, 12, Tin));
        put(kit.Lathe(Wafer, 12, (0.14f, 0.1f), (0.52f, 1.15f), (0, 1.15f)).Fade(WaferLight));
        put(kit.Blob(0.42f, 12, Mint, 0.05f, 1).At(-0.27f, 1.32f, 0.12f));
        put(kit.Blob(0.42f, 12, Berry, 0.05f, 2).At(0.27f, 1.32f, 0.08f));
        put(kit.Blob(0.4f, 12, Vanilla, 0.05f, 3).At(0, 1.75f, -0.1f));
        put(kit.Box(0.14f, 0.75f, 0.14f, 0.02f, Chocolate).Turn(0, 0, -28).At(0.35f, 2.05f, -0.1f));
    }

    public static void Churn(ShapeKit kit, uint flavour)
    {
        kit.Footprint = 0.95f;
        kit.Part("vat");
        kit.Lathe(Tin, 16, (0, 0), (0.7f, 0), (0.85f, 0.25f), (0.85f, 0.95f), (0, 0.95f)).Fade(TinLight).Gloss();
        Hoop(kit, Blue, 0.84f, 0.08f).At(0, 0.97f, 0);
        kit.Part("swirl");
        for (int i = 0; i < 3; i++)
            kit.Ball(0.76f - i * 0.22f, 12, flavour).Scale(1, 0.3f + i * 0.2f, 1).At(i * 0.04f, 0.98f + i * 0.17f, 0).Line(0.4f);
        kit.Tube(WoodLight, 6, (0.45f, 1, 0, 0.1f), (0.75f, 1.8f, 0, 0.06f));
    }

    public static readonly Dictionary<string, Clip> ChurnClips = new() { ["idle"] = Joinery.Turning("swirl", 3.5f, 1, 0) };

    /// <summary>With a lolly frozen onto it.</summary>
    public static void IceBlock(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        kit.Box(1.15f, 1, 1.15f, 0.13f, 0x4FA8E0).Fade(0xD0F4FF).Glow(0.25f).Gloss().At(0, 0.5f, 0);
        kit.Box(0.42f, 0.12f, 0.6f, 0.06f, Chocolate).At(0, 1.03f, -0.14f).Line(0.5f);
        kit.Box(0.11f, 0.06f, 0.34f, 0.02f, WoodLight).At(0, 1.02f, 0.3f).Line(0.4f);
    }

    /// <summary>Strawberry ice cream, in which the hero is slow, and so pink like all that harms him. One metre in radius.</summary>
    public static void Puddle(ShapeKit kit)
    {
        Paving.Begin(kit, 0);
        Paving.Disc(kit, 0xF4A8C4, 0.96f, 8, 24);
        Paving.Blot(kit, 0xFCCCDC, 0.55f, 2, 9).At(-0.1f, 0, -0.1f);
        kit.Ball(0.3f, 10, 0xF4A8C4).Scale(1, 0.55f, 1).Fade(0xFFE0EC).At(0.15f, 0.08f, 0.05f);
        kit.Lathe(Wafer, 8, (0.2f, 0), (0, 0.5f)).Fade(WaferLight).Turn(-25, 0, -30).At(0.2f, 0.16f, 0);
    }
}
