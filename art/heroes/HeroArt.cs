/*
 * Registers the heroes' shapes, their portraits and the effects around them by name. A Sculpture
 * pairs a build method with the clips for that figure, so the armed and the home version are
 * separate entries with separate clips. The portraits refer to the home shapes by name, so those
 * names have to agree between Shapes, Pictures and PortrayedFirst. The tables are properties that
 * build a new dictionary on each read.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Penny and Otto, and what shows around any hero in battle.</summary>
sealed class HeroArt : ArtSet
{
    public override bool ShownFirst => true;
    public override string[] PortrayedFirst => ["penny_home"];

    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["penny"] = new(Penny.Armed, Penny.Clips),
        ["penny_home"] = new(Penny.AtHome, Penny.HomeClips),
        ["otto"] = new(Otto.Armed, Otto.Clips),
        ["otto_home"] = new(Otto.AtHome, Otto.HomeClips),
        ["exit_arrow"] = new(kit => Arrow(kit, 0xFFD84A)),
        ["guide_arrow"] = new(kit => Arrow(kit, 0x6FEA7A)),
    };

    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["penny_icon"] = new Portrait("penny_home", Turn: 18) { Only = ("head", 1.25f) },
        ["otto_icon"] = new Portrait("otto_home", Turn: 18) { Only = ("head", 1.45f) },
    };

    /// <summary>
    /// Where a Spray lists several tints in Colors, its single colour is given as 0.
    /// </summary>
    public override Dictionary<string, Effect> Effects => new()
    {
        ["hero_revive"] = new(
            new Spray(Dot.Ring, Cyan, 0.6f, 0.5f) { Grow = 5, Flat = true },
            new Spray(Dot.Glow, 0xFFF0B0, 1.8f, 0.35f) { Alpha = 0.5f },
            new Spray(Dot.Star, 0, 0.22f, 0.9f)
            {
                Count = 16, Colors = [Yellow, Cyan, White], Speed = 2.5f, Rise = 5, Drag = 2, Within = 0.8f, Spin = 0.6f,
            },
            new Flare(0xFFF0B0, 4, 0.4f, 0.6f)),

        ["hero_level_up"] = new(
            new Spray(Dot.Ring, Yellow, 0.6f, 0.45f) { Grow = 3.4f, Flat = true },
            new Spray(Dot.Star, 0, 0.18f, 0.7f)
            {
                Count = 10, Colors = [Yellow, White], Speed = 1.5f, Rise = 5, Drag = 2, Within = 0.8f, Spin = 0.6f,
            }),

        ["hero_cheer"] = new(
            new Spray(Dot.Star, 0, 0.11f, 0.9f)
            {
                Count = 18, Colors = [Yellow, Cyan, White], Speed = 3, Rise = 2, Gravity = 4, Drag = 2, Within = 0.5f, Spin = 0.8f,
            }),

        ["flour_cloud"] = new(
            new Spray(Dot.Ring, White, 0.6f, 0.3f) { Grow = 4.6f, Flat = true },
            new Spray(Dot.Puff, 0xFFF8EA, 0.3f, 0.5f) { Count = 18, Speed = 14, Drag = 5, Within = 0.5f, Alpha = 0.85f }),
    };

    /// <summary>Lies on the ground and points along z.</summary>
    static void Arrow(ShapeKit kit, uint color)
    {
        kit.Creases = 0;
        kit.Part("body");
        // The outline is drawn upright with its tip at y = 0.55. Turning it 90° about x lays it
        // flat and brings the tip to z = 0.55; At then lifts it to 0.2.
        kit.Plate(color, 0.1f, (0, 0.55f), (0.48f, -0.05f), (0.2f, -0.05f),
            (0.2f, -0.4f), (-0.2f, -0.4f), (-0.2f, -0.05f), (-0.48f, -0.05f))
            .Glow(0.4f).Turn(90, 0, 0).At(0, 0.2f, 0);
    }
}
