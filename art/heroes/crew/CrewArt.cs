/*
 * Registers the crew's sculptures, portraits and battle effects by name. The heroes and the crow
 * come from classes of their own, while the shot and the wool are built here. Pictures names its
 * sculptures by their keys in Shapes, so a key that is renamed there has to change here too.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The heroes who join after Otto, and what shows around them in battle.</summary>
sealed class CrewArt : ArtSet
{
    const uint Wool = 0x35C4E8;

    /// <summary>
    /// The shield's turn reaches 360 degrees at 2.399 s, just before the 2.4 s loop starts again at
    /// 0, which looks the same; linear easing keeps the speed even across the seam.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["mira"] = Mira.Armed,
        ["mira_home"] = Mira.AtHome,
        ["fern"] = Fern.Armed,
        ["fern_home"] = Fern.AtHome,
        ["purl"] = Purl.Armed,
        ["purl_home"] = Purl.AtHome,
        ["waddle"] = Waddle.Armed,
        ["waddle_home"] = Waddle.AtHome,
        ["crow"] = Crow.Flying,
        ["conker_shot"] = new(kit => kit.Ball(0.14f, 8, 0xC47A38).Fade(Amber).Glow(0.5f)),
        ["wool_tangle"] = new(kit => Loops(kit, 0.62f, 3)),
        ["wool_shield"] = new(kit => Loops(kit, 0.95f, 2), new Dictionary<string, Clip>
        {
            ["float"] = new Clip(2.4f, loops: true).Turn("body", (0, 0, 0, 0, Ease.Linear), (2.399f, 0, 360, 0, Ease.Linear)),
        }),
    };

    /// <summary>
    /// The heroes' icons are cut down to the part "head". The crow's builder opens no such part, so
    /// its portrait takes in the whole bird.
    /// </summary>
    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["mira_icon"] = new Portrait("mira_home", Turn: 18) { Only = ("head", 1.3f) },
        ["fern_icon"] = new Portrait("fern_home", Turn: 18) { Only = ("head", 1.55f) },
        ["purl_icon"] = new Portrait("purl_home", Turn: 18) { Only = ("head", 1.45f) },
        ["waddle_icon"] = new Portrait("waddle_home", Turn: 18) { Only = ("head", 1.5f) },
        ["waddle_figure"] = new Portrait("waddle_home", Turn: 18),
        ["crow_icon"] = new Portrait("crow", Turn: 38),
    };

    public override Dictionary<string, Effect> Effects => new()
    {
        ["quack_wave"] = new(
            new Spray(Dot.Ring, Yellow, 0.7f, 0.4f) { Grow = 5.7f, Flat = true },
            new Spray(Dot.Ring, White, 0.5f, 0.55f) { Grow = 6.5f, Flat = true },
            new Spray(Dot.Shard, 0, 0.16f, 1)
            {
                Count = 14, Colors = [Yellow, White], Speed = 7, Rise = 3, Gravity = 4, Drag = 3, Spin = 1,
            },
            new Shake(0.07f, 0.2f)),

        ["seeing_stars"] = new(new Spray(Dot.Star, Yellow, 0.2f, 0.45f) { Count = 2, Within = 0.5f, Spin = 1.5f }),
        ["wool_unravels"] = new(
            new Spray(Dot.Puff, 0, 0.14f, 0.7f) { Count = 14, Colors = [Wool, White, Yellow], Speed = 5, Rise = 2, Gravity = 8, Drag = 2 }),
    };

    /// <summary>Threads that go round somebody, each a little askew.</summary>
    static void Loops(ShapeKit kit, float radius, int count)
    {
        kit.Creases = 0;
        // The shield's "float" clip turns the part of this name.
        kit.Part("body");
        (float, float, float, float)[] circle =
            [.. Enumerable.Range(0, 17)
                .Select(i => (MathF.Sin(i * MathF.Tau / 16) * radius, 0f, MathF.Cos(i * MathF.Tau / 16) * radius, 0.045f))];
        // The second loop is white. Three loops are turned to 0, 120 and 240 degrees, two to 0 and
        // 180.
        for (int i = 0; i < count; i++) kit.Tube(i == 1 ? White : Wool, 5, circle).Glow(0.4f).Turn(16, i * 360f / count, 0).Line(0.6f);
    }
}
