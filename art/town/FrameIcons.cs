/*
 * Draws square frames with a blue field inside, either as a plain rim, a rim with corner stars or
 * a scalloped biscuit edge.
 */
using SkiaSharp;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The frames of a player's face, which is laid on top. All fill the same square, so that it sits alike in each.</summary>
sealed class FrameIcons : ArtSet
{
    /// <summary>
    /// Stars of radius 14 here reach out to 2 and 126, just the rim's outer edge.
    /// </summary>
    static readonly (float X, float Y)[] corners = [(16, 16), (112, 16), (16, 112), (112, 112)];

    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["frame_plain"] = () => Plate(White, 9),
        ["frame_brass"] = () => corners.Aggregate(Plate(Gold, 13), (kit, at) => kit.Part(Star(at.X, at.Y, 14, 4, 0.55f), Amber, 3)),
        ["frame_biscuit"] = Biscuit,
        ["frame_townsfolk"] = () => Plate(Wood, 11),
    };

    /// <summary>
    /// The width must stay below 26, as the inner corner's radius is what remains: 9 gives 17.
    /// </summary>
    static IconKit Plate(Ramp rim, float width) => new IconKit()
        .Part(Rect(2, 2, 124, 124, 26), rim, 4).Part(Rect(2 + width, 2 + width, 124 - 2 * width, 124 - 2 * width, 26 - width), Blue, -3);

    static IconKit Biscuit()
    {
        var edge = Rect(8, 8, 112, 112, 10);
        List<(float X, float Y)> scallops = [];
        // Six steps of 17.33 from 12 stop short of 116. Each side leaves its far corner to the
        // next, so the 24 discs have no duplicates.
        for (float along = 12; along < 116; along += 104f / 6)
            scallops.AddRange((along, 12), (116, along), (128 - along, 116), (12, 128 - along));
        foreach (var (x, y) in scallops) edge = edge.Op(Disc(x, y, 10), SKPathOp.Union);
        var biscuit = new IconKit().Part(edge, Amber, 3).Part(Rect(19, 19, 90, 90, 12), Blue, -3);
        return scallops.Aggregate(biscuit, (kit, at) => kit.Flat(Disc(at.X, at.Y, 2), 0x8C4820));
    }
}
