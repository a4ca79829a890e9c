using static Art.Shapes.Fittings;

namespace Art.Shapes;

/// <summary>A belt along one side of a factory, with the goods passing on it.</summary>
static class Conveyor
{
    const float Spacing = 1.5f;

    /// <summary>The ribs of the rubber, half a metre apart. A scene lets them flow under the goods.</summary>
    public static void Ribs(ShapeKit kit)
    {
        kit.Creases = 0;
        for (int i = 0; i < 47; i++) kit.Box(0.9f, 0.02f, 0.09f, 0, 0x8E9BB5).At(0, 0.635f, i * 0.5f - 11.9f).Line(0);
    }

    /// <summary>The goods repeat after `kinds` of them, and the belt begins again after as many.</summary>
    public static Sculpture Of(uint frame, int kinds, Action<ShapeKit, int, Action<Solid>> addItem) => new(kit =>
    {
        kit.Creases = 0;
        kit.Part("belt");
        kit.Box(1.3f, 0.7f, 24, 0.08f, frame).At(0, 0.25f, 0);
        kit.Box(0.95f, 0.1f, 24, 0.01f, Iron).At(0, 0.58f, 0).Line(0);
        kit.Part("goods");
        for (int i = 0; i < 14 + kinds; i++) addItem(kit, i % kinds, solid => solid.At(0, 0.62f, (i - kinds) * Spacing - 10.5f));
    }, new() { ["idle"] = Tram.Passing("goods", kinds * 1.6f, 0, kinds * Spacing) });
}
