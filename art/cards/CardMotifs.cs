/*
 * Draws the motifs that card icons have in common, as extension methods that add pieces to an
 * `IconKit` and return it, so that they fit into a chain. Most are drawn around (0, 0) and brought
 * to their place by `Put`; `Jumper` and `Mitten` have a fixed place, and a caller can only turn
 * them. `Put` scales a path but not the last number of `Part`, which is why many motifs multiply
 * that by `size` themselves.
 */
using Art.Pictures;
using SkiaSharp;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Cards;

/// <summary>What several cards show. A gold card repeats the motifs of the two it is made from.</summary>
static class CardMotifs
{
    /// <summary>A drawing around (0, 0), put somewhere at some size.</summary>
    public static SKPath Put(this SKPath path, float x, float y, float size)
    {
        // Scales first and then moves, so the place is not scaled: at size 0.5 and (64, 64), the
        // point (10, 0) lands on (69, 64).
        path.Transform(SKMatrix.CreateScaleTranslation(size, size, x, y));
        // This is the path that came in, changed in place. Putting one path twice would add up
        // both moves, so pass a new one each time.
        return path;
    }

    /// <summary>
    /// `ParseSvgPathData` returns null for text it can't read, and the other `Put` then throws, so
    /// a typing error shows up when the icon is drawn.
    /// </summary>
    public static SKPath Put(string svg, float x, float y, float size) => SKPath.ParseSvgPathData(svg).Put(x, y, size);

    /// <summary>
    /// Reaches 38 to each side, 29 up and 22 down before scaling. The rectangle fills the gap below
    /// the middle disc, which ends at 13, and makes the underside level.
    /// </summary>
    public static SKPath Cloud(float x, float y, float size) =>
        Joined(Disc(-22, 6, 16), Disc(-4, -8, 21), Disc(20, 3, 18), Rect(-22, 2, 44, 20, 8)).Put(x, y, size);

    public static IconKit Flame(this IconKit kit, float x, float y, float size) => kit
        .Part(Put("M2 -52 C6 -30 20 -28 24 -12 L31 -24 C48 0 42 46 0 46 C-40 46 -46 8 -28 -18 L-21 -6 C-22 -26 -12 -42 2 -52 Z",
            x, y, size), Orange, 6 * size)
        .Flat(Put("M1 -10 C8 6 21 12 21 27 C21 48 -21 48 -21 27 C-21 12 -4 8 1 -10 Z", x, y, size), 0xFFE45C);

    public static IconKit Zap(this IconKit kit, float x, float y, float size) =>
        kit.Part(Poly(3, 4, -40, -26, 6, -6, 6, -14, 42, 28, -10, 7, -10, 20, -40).Put(x, y, size), Gold, 4 * size);

    /// <summary>
    /// The three bars are 60 degrees apart and about 44 long from the centre: (38, 22) is 43.9
    /// away. Each of the six arms has its own chevron, so change all six alike.
    /// </summary>
    public static IconKit Flake(this IconKit kit, float x, float y, float size, Ramp ramp) => kit.Part(Rope(
        "M0 -44 V44 M-38 -22 L38 22 M-38 22 L38 -22 M-13 -39 L0 -27 L13 -39 M-13 39 L0 27 L13 39 M27 -31 L23 -13 L40 -8 " +
        "M-27 31 L-23 13 L-40 8 M-27 -31 L-23 -13 L-40 -8 M27 31 L23 13 L40 8", 9).Put(x, y, size), ramp, 3 * size);

    public static IconKit Kernel(this IconKit kit, float x, float y, float size) => kit
        .Part(Joined(Disc(-8, 3, 11), Disc(1, -7, 11), Disc(9, 4, 11)).Put(x, y, size), White, 3)
        .Flat(Disc(1, 4, 5).Put(x, y, size), 0xFFC94A);

    /// <summary>
    /// Kernels come before the bag, whose front hides their lower halves. They bypass `Put`, so
    /// their offsets are multiplied by `size` here: in a bag at y 82 of size 0.8, the top one sits
    /// at 82 - 42 * 0.8 = 48.4.
    /// </summary>
    public static IconKit PopcornBag(this IconKit kit, float x, float y, float size) => kit
        .Kernel(x, y - 42 * size, 1.15f * size).Kernel(x - 23 * size, y - 24 * size, 1.1f * size)
        .Kernel(x + 23 * size, y - 25 * size, 1.1f * size)
        .Kernel(x, y - 20 * size, size)
        .Part(Poly(5, -40, -14, 40, -14, 29, 56, -29, 56).Put(x, y, size), White, 6 * size)
        .Flat(Put("M-42 -14 H-24 L-17 56 H-32 Z M-8 -14 H8 L6 56 H-6 Z M42 -14 H24 L17 56 H32 Z", x, y, size), 0xF23A45);

    /// <summary>Lying level, its point to the right.</summary>
    public static IconKit Bolt(this IconKit kit, float x, float y, float size, Ramp ramp) => kit
        .Part(Put("M-34 -14 H36 L54 0 L36 14 H-34 Z", x, y, size), ramp, 4 * size)
        .Flat(Put("M-14 -14 h6 l-7 28 h-6 Z M2 -14 h6 l-7 28 h-6 Z M18 -14 h6 l-7 28 h-6 Z M33 -14 h5 l-7 28 h-5 Z", x, y, size), ramp.Dark)
        .Part(Rect(-54, -28, 26, 56, 7).Put(x, y, size), ramp, 5 * size).Flat(Rect(-54, -10, 26, 20, 0).Put(x, y, size), ramp.Hi, 0.55f);

    public static IconKit Jumper(this IconKit kit, Ramp wool) => kit
        .Part(Poly(6, 40, 20, 88, 20, 108, 34, 124, 88, 104, 94, 96, 66, 96, 108, 32, 108, 32, 66, 24, 94, 4, 88, 20, 34), wool, 7)
        .Flat(Rope("M0 50 L16 42 L32 52 L48 42 L64 52 L80 42 L96 52 L112 42 L128 50", 8), 0xFFFFFF)
        .Part(Rect(30, 100, 68, 14, 5), White, 3).Part(Rope("M46 20 Q64 40 82 20", 12), White, 3);

    /// <summary>
    /// The bright top repeats the upper edge of the wedge point by point; change both together.
    /// </summary>
    public static IconKit Cheese(this IconKit kit, float x, float y, float size) => kit
        .Part(Put("M-54 -2 L16 -36 Q46 -28 54 -2 V40 H-54 Z", x, y, size), Gold, 5 * size)
        .Flat(Put("M-54 -2 L16 -36 Q46 -28 54 -2 Z", x, y, size), 0xFFF0A0)
        .Flat(Joined(Disc(-26, 18, 10), Disc(8, 28, 7), Disc(30, 13, 9), Oval(14, -17, 11, 5)).Put(x, y, size), 0xD9780F);

    /// <summary>
    /// Thumb and hand are joined into one shape, so that no edge runs between them. The cuff comes
    /// last and covers the lower end of the hand.
    /// </summary>
    public static IconKit Mitten(this IconKit kit, Ramp ramp, Ramp cuff) => kit
        .Part(Joined(Rect(38, 14, 62, 84, 30), Rope("M26 54 L50 82", 26)), ramp, 8)
        .Flat(Rope("M44 40 L96 78 M58 20 L102 52 M40 64 L76 92 M96 36 L44 78 M80 18 L40 50 M102 58 L62 92", 3), ramp.Dark, 0.55f)
        .Part(Rect(36, 90, 66, 24, 8), cuff, 4);

    public static IconKit Chili(this IconKit kit, float x, float y, float size) => kit
        .Part(
            Put("M26 -26 C44 -8 24 34 -44 34 C-50 32 -48 27 -42 24 C-14 12 -8 -4 -4 -18 C0 -32 18 -34 26 -26 Z", x, y, size), Red, 5 * size)
        .Part(Joined(Oval(13, -27, 17, 8, 24), Rope("M14 -28 Q18 -42 30 -44", 8)).Put(x, y, size), Lime, 2);

    public static IconKit Snore(this IconKit kit, float x, float y, float size) =>
        kit.Part(Rope("M-12 -12 H12 L-12 12 H12", 9).Put(x, y, size), White, 2);
}
