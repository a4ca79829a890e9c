using SkiaSharp;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The frames around a player's face. All fill the same square, so that the face sits alike in each.</summary>
sealed class FrameIcons : ArtSet
{
    static readonly (float X, float Y)[] corners = [(16, 16), (112, 16), (16, 112), (112, 112)];

    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["frame_plain"] = () => new IconKit().Part(Border(9), White, 3),
        ["frame_brass"] = () => corners.Aggregate(new IconKit().Part(Border(12), Gold, 4), (kit, at) => kit.Part(Star(at.X, at.Y, 14, 4, 0.55f), Amber, 3)),
        ["frame_biscuit"] = Biscuit,
        ["frame_townsfolk"] = () => new IconKit().Part(Border(10), Wood, 3),
    };

    static SKPath Border(float width) => Holed(Rect(2, 2, 124, 124, 26), Rect(2 + width, 2 + width, 124 - 2 * width, 124 - 2 * width, 26 - width));

    static IconKit Biscuit()
    {
        var edge = Rect(8, 8, 112, 112, 10);
        List<(float X, float Y)> scallops = [];
        for (float along = 12; along < 116; along += 104f / 6) scallops.AddRange((along, 12), (116, along), (128 - along, 116), (12, 128 - along));
        foreach (var (x, y) in scallops) edge = edge.Op(Disc(x, y, 10), SKPathOp.Union);
        var biscuit = new IconKit().Part(edge.Op(Rect(18, 18, 92, 92, 12), SKPathOp.Difference), Amber, 3);
        return scallops.Aggregate(biscuit, (kit, at) => kit.Flat(Disc(at.X, at.Y, 2), 0x8C4820));
    }
}
