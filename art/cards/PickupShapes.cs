/*
 * Builds the boosters and their movement. `Hovering` wraps each build method, so that `Mug`, `Tin`
 * and `Parcel` only add solids while footprint, part and `idle` clip are the same for all. A new
 * booster needs a build method and an entry in `Shapes`.
 */
using Art.Shapes;
using static Art.Shapes.Tints;

namespace Art.Cards;

/// <summary>The boosters that lie on the floor. They hover and rock, and are green like most things that can be picked up.</summary>
sealed class PickupShapes : ArtSet
{
    const uint Green = 0x0FA765, Mint = 0x5FF0A0, Chocolate = 0x6E3516;

    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["cocoa_mug"] = Hovering(Mug),
        ["first_aid_tin"] = Hovering(Tin),
        ["mystery_box"] = Hovering(Parcel),
    };

    static Sculpture Hovering(Action<ShapeKit> build) => new(
        kit =>
        {
            kit.Footprint = 0.5f;
            // Must come before `build`, so that the solids belong to the part which the clip
            // moves. The clip ends at the height where it began, or the loop would jump.
            kit.Part("all", 0, 0.6f, 0);
            build(kit);
        },
        new() { ["idle"] = new Clip(2, loops: true).Swing("all", 0, 24, 6).Move("all", (0, 0, 0, 0), (1, 0, 0.2f, 0), (2, 0, 0, 0)) });

    static void Mug(ShapeKit kit)
    {
        // The profile climbs the outside, crosses the rim at 0.95 and goes down inside to 0.8,
        // which leaves a hollow for the cocoa at 0.81.
        kit.Lathe(Green, 16, (0, 0.25f), (0.3f, 0.25f), (0.39f, 0.36f),
            (0.42f, 0.95f), (0.34f, 0.95f), (0.33f, 0.8f), (0, 0.8f)).Fade(Mint).Gloss();
        kit.Cylinder(0.35f, 0.35f, 0.08f, 0, 16, Chocolate).At(0, 0.81f, 0).Line(0);
        kit.Limb(Green, 8, (0.38f, 0.82f, 0, 0.07f), (0.66f, 0.76f, 0, 0.07f),
            (0.62f, 0.48f, 0, 0.07f), (0.36f, 0.42f, 0, 0.07f)).Fade(Mint);
        for (int i = 0; i < 3; i++)
            kit.Box(0.17f, 0.15f, 0.17f, 0.04f, White).Turn(20, 30, 0).At(0.15f, 0.93f, 0).Turn(0, i * 120, 0).Line(0.6f);
    }

    static void Tin(ShapeKit kit)
    {
        kit.Box(0.95f, 0.34f, 0.72f, 0.08f, Green).Fade(Mint).Turn(22, 0, 0).At(0, 0.52f, 0);
        // Lifted first and then tilted, so the lid stays square on the tilted tin. The cross below
        // does the same.
        kit.Box(1.02f, 0.14f, 0.79f, 0.06f, White).At(0, 0.2f, 0).Turn(22, 0, 0).At(0, 0.52f, 0).Gloss();
        foreach (var (width, depth) in new[] { (0.52f, 0.17f), (0.17f, 0.52f) })
            kit.Box(width, 0.06f, depth, 0.02f, Green).At(0, 0.28f, 0).Turn(22, 0, 0).At(0, 0.52f, 0).Glow(0.25f).Line(0);
    }

    static void Parcel(ShapeKit kit)
    {
        kit.Box(0.78f, 0.66f, 0.78f, 0.06f, Green).Fade(Mint).At(0, 0.58f, 0);
        kit.Box(0.17f, 0.69f, 0.81f, 0.02f, Yellow).At(0, 0.58f, 0).Line(0);
        kit.Box(0.81f, 0.69f, 0.17f, 0.02f, Yellow).At(0, 0.58f, 0).Line(0);
        kit.Ball(0.16f, 10, Yellow).Scale(1.3f, 0.75f, 0.8f).Turn(0, 0, 28).At(0.19f, 1.03f, 0).Mirror();
    }
}
