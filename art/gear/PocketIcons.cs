/*
 * Supplies the icon recipes for the pocket and its rooms, along with signs such as "minus", "swap"
 * and "lucky_unknown". Icons maps a name to a function that starts a new IconKit and chains shapes
 * onto it, so reading the table draws nothing and two calls never share a kit.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The signs of the pockets and their rooms.</summary>
sealed class PocketIcons : ArtSet
{
    /// <summary>
    /// Call order is layer order. In "pocket" the gold head reaches down to y 48, and the white
    /// hem, drawn later from y 40, covers its lower edge, so it seems to peep out. In "swap" the
    /// second arrow is the first given a half turn about (64, 64): the tip at (122, 36) becomes (6,
    /// 92). Change both arrows together to keep them matched.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["pocket"] = () => new IconKit()
            .Part(Oval(96, 30, 13, 7, 8), Red, 2).Part(Disc(70, 26, 22), Gold, 6).Flat(Disc(78, 21, 4), IconKit.Ink)
            .Part(Poly(8, 14, 44, 114, 44, 108, 102, 64, 124, 20, 102), Blue, 7).Part(Rect(10, 40, 108, 20, 6), White, 3)
            .Flat(Disc(36, 80, 4), 0xFFDE52).Flat(Disc(50, 92, 4), 0xFFDE52).Flat(Disc(64, 98, 4), 0xFFDE52)
            .Flat(Disc(78, 92, 4), 0xFFDE52).Flat(Disc(92, 80, 4), 0xFFDE52),
        ["junk_drawer"] = () => new IconKit()
            .Part(Poly(4, 20, 40, 108, 40, 120, 66, 8, 66), Wood, -4)
            .Part(Disc(30, 50, 16), Teal, 4).Part(Disc(64, 48, 20), White, 6).Part(Poly(3, 88, 66, 100, 22, 110, 25, 100, 68), Steel, 3)
            .Part(Rect(4, 62, 120, 52, 8), Wood, 6).Part(Rect(16, 72, 96, 32, 6), Wood, -3).Part(Disc(64, 88, 11), Gold, 4),
        ["scissors"] = () => new IconKit()
            .Part(Poly(3, 26, 4, 44, 18, 84, 80, 72, 88), Steel, 3).Part(Poly(3, 102, 4, 84, 18, 44, 80, 56, 88), Steel, 3)
            .Part(Ring(36, 100, 24, 11), Orange, 4).Part(Ring(92, 100, 24, 11), Orange, 4).Part(Disc(64, 60, 7), Gold, 2),
        ["scrapbook"] = () => new IconKit().Turn(-6)
            .Part(Rect(24, 14, 90, 104, 8), White, 3).Part(Rect(14, 8, 92, 104, 10), Violet, 6).Part(Rect(12, 8, 18, 104, 7), Amber, 3)
            .Part(Rect(42, 28, 52, 56, 4), White, 2).Part(Star(68, 56, 21), Gold, 2),
        ["funnel"] = () => new IconKit().Part(Poly(6, 6, 14, 122, 14, 78, 70, 78, 106, 50, 122, 50, 70), White, 6),
        ["minus"] = () => new IconKit().Part(Rect(10, 48, 108, 32, 10), White, 4),
        ["swap"] = () => new IconKit()
            .Part(Poly(4, 14, 24, 82, 24, 82, 4, 122, 36, 82, 68, 82, 48, 14, 48), Gold, 4)
            .Part(Poly(4, 114, 80, 46, 80, 46, 60, 6, 92, 46, 124, 46, 104, 114, 104), Lime, 4),
        ["lucky_unknown"] = () => new IconKit()
            .Part(Poly(4, 60, 64, 68, 64, 78, 124, 66, 124), Lime, 2)
            .Part(Disc(40, 36, 27), Lime, 6).Part(Disc(88, 36, 27), Lime, 6).Part(Disc(40, 82, 27), Lime, 6).Part(Disc(88, 82, 27), Lime, 6)
            .Part(Star(64, 59, 24, 4, 0.4f), Gold, 2),
    };
}
