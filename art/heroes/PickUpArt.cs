/*
 * Builds the models that lie on the floor and the bursts for a coin or heart that is taken. Shapes
 * ties a name to a builder and a set of clips. The builders call Begin before they add a solid,
 * because it opens the part "body", which the clips move by name. Both clip dictionaries are
 * static, so sculptures share them.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What lies on the floor to be picked up. Coins and hearts lean back, so that the camera sees more than their edge.</summary>
sealed class PickUpArt : ArtSet
{
    /// <summary>
    /// The heart beats twice while it hovers: its size swells by 0.16 at 0.12 s and by 0.1 at 0.42
    /// s, then rests from 0.6 s on.
    /// </summary>
    static readonly Dictionary<string, Clip>
        hoverClips = new() { ["idle"] = Hover() },
        heartClips = new()
        {
            ["idle"] = Hover()
                .Size("body", (0, 0, 0, 0), (0.12f, 0.16f, 0.16f, 0.16f), (0.3f, 0, 0, 0), (0.42f, 0.1f, 0.1f, 0.1f), (0.6f, 0, 0, 0)),
        };

    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["gem"] = new(kit => Gem(kit, 1.15f, 0x0FC765, 0xA8FFC0), hoverClips),
        ["gem_large"] = new(kit => Gem(kit, 1.5f, 0x0ABC86, 0x9CFFE4), hoverClips),
        ["gem_cluster"] = new(Cluster, hoverClips),
        ["coin_drop"] = new(Coin, hoverClips),
        ["heart_drop"] = new(Heart, heartClips),
    };

    public override Dictionary<string, Effect> Effects => new()
    {
        ["coin_taken"] = new(new Spray(Dot.Star, 0xFFE45C, 0.16f, 0.35f) { Count = 4, Speed = 2.4f, Rise = 1.5f, Drag = 2, Spin = 0.6f }),
        ["heart_taken"] = new(
            new Spray(Dot.Ring, 0x7FF0A0, 0.5f, 0.35f) { Grow = 2.6f, Alpha = 0.8f },
            new Spray(Dot.Star, 0xA8FFC0, 0.18f, 0.7f) { Count = 8, Speed = 1.2f, Rise = 3, Drag = 2, Within = 0.6f }),
    };

    static Clip Hover() => new Clip(1.6f, loops: true).Move("body", (0, 0, 0, 0), (0.8f, 0, 0.12f, 0));

    static void Begin(ShapeKit kit, float footprint)
    {
        kit.Footprint = footprint;
        kit.Creases = 0;
        kit.Part("body", 0, 0.3f, 0);
    }

    static Solid Crystal(ShapeKit kit, float size, uint foot, uint tip) =>
        kit.Lathe(foot, 5, (0, 0), (0.19f * size, 0.30f * size), (0, 0.56f * size)).Fade(tip, 0.8f).Facets().Glow(0.55f);

    static void Gem(ShapeKit kit, float size, uint foot, uint tip)
    {
        Begin(kit, 0.24f * size);
        // For size 1.15 the height is 0.56 * 1.15 * 1.5, about 0.97, starting 0.05 above the
        // floor.
        Crystal(kit, size, foot, tip).Scale(0.85f, 1.5f, 0.85f).At(0, 0.05f, 0);
    }

    static void Cluster(ShapeKit kit)
    {
        Begin(kit, 0.45f);
        Crystal(kit, 1.7f, 0x0FA765, 0xE4FFB0).At(0, 0.05f, 0);
        for (int i = 0; i < 3; i++) Crystal(kit, 1.15f, 0x0A9C86, 0xA8FFC0).Turn(52, i * 120, 0).At(0, 0.1f, 0);
    }

    static void Coin(ShapeKit kit)
    {
        Begin(kit, 0.24f);
        // Lowering the disc by half its height of 0.09 centres it, so that it tips about its own
        // middle before it is lifted.
        kit.Cylinder(0.24f, 0.24f, 0.09f, 0.025f, 18, 0xFFB21C).Glow(0.2f).Gloss().At(0, -0.045f, 0).Turn(48, 0, 0).At(0, 0.3f, 0);
        // With 0.12 against 0.09 it stands out by 0.015 on both faces, as long as turn and lift
        // match the disc's.
        kit.Cylinder(0.15f, 0.15f, 0.12f, 0.015f, 14, 0xFFE45C).Glow(0.3f).At(0, -0.06f, 0).Turn(48, 0, 0).At(0, 0.3f, 0).Line(0.4f);
    }

    static void Heart(ShapeKit kit)
    {
        Begin(kit, 0.34f);
        foreach (int s in Sides)
            Lean(kit.Limb(0x16B85E, 14, (0, -0.30f, 0, 0.03f),
                (0.09f * s, -0.12f, 0, 0.14f), (0.17f * s, 0.07f, 0, 0.20f), (0.19f * s, 0.20f, 0, 0.15f),
                (0.19f * s, 0.27f, 0, 0)).Scale(1, 1, 0.62f).Fade(0x9CFFA8).Glow(0.25f).Gloss());
        // At 0.30 the bars are deeper than the heart, about 0.25 at its thickest, so the cross
        // shows.
        Lean(kit.Box(0.24f, 0.08f, 0.30f, 0.02f, 0xFFFFFF).Glow(0.5f).Line(0));
        Lean(kit.Box(0.08f, 0.24f, 0.30f, 0.02f, 0xFFFFFF).Glow(0.5f).Line(0));

        static void Lean(Solid solid) => solid.Turn(-40, 0, 0).At(0, 0.45f, 0);
    }
}
