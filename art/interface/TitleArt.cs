/*
 * Supplies three bell icons and a skyline under string keys, all drawn by code when asked for. The
 * icons are held as functions, so an IconKit is built only when one is called, and two of them
 * start from Bell. Skyline paints its rows of houses from a fixed seed, so one width gives the
 * same town again.
 */
using SkiaSharp;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The cracked bell and the town below it.</summary>
sealed class TitleArt : ArtSet
{
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["iron_bell"] = () => Bell(Steel)
            .Flat("M77 24 L70 40 L79 48 L68 63 L76 72 L69 88 L74 88 L83 71 L75 62 L86 47 L76 39 L81 27 Z", IconKit.Ink)
            .Flat("M73 40 L82.5 47.5 L71.5 62.5 L79.5 71.5 L80 71 L73.5 62.3 L84 47.3 Z", 0xFF7A52),
        ["whole_bell"] = () => Bell(Gold),
        ["bell_shard"] = () => new IconKit().Turn(-14)
            .Part("M62 8 C42 12 36 36 34 56 C32 74 26 86 16 98 L100 98 L84 76 L98 60 L72 44 L82 26 Z", Gold, 6)
            .Part(Poly(4, 12, 94, 98, 94, 108, 114, 10, 114), Orange, 4),
    };

    public override Dictionary<string, Drawing> Pictures => new() { ["skyline"] = new(Skyline, 1080 / 760f, Soft: 720) };

    /// <summary>
    /// Only the body takes the metal; ring, clapper and base stay Gold even on the Steel bell.
    /// </summary>
    static IconKit Bell(Ramp metal) => new IconKit()
        .Part(Ring(64, 16, 11, 5), Gold, 2)
        .Part(Disc(64, 107, 12), Gold, 4)
        .Part("M64 21 C42 21 34 38 33 58 C32 76 26 84 18 92 L110 92 C102 84 96 76 95 58 C94 38 86 21 64 21 Z", metal, 6)
        .Shine("M44 40 Q48 30 57 28 L57 33 Q50 37 48 56 L42 56 Z", 0.8f)
        .Part("M28 78 Q64 84 100 78 L105 86 Q64 92 23 86 Z", Blue, 1.5f)
        .Part(Rect(12, 88, 104, 15, 7), Gold, 3.5f);

    /// <summary>Three rows of gables with lit windows. Houses end at the picture's edges, so that copies of it fit side by side.</summary>
    static Pixels Skyline(int width) => Make(width, width * 760 / 1080, (canvas, paint) =>
    {
        // Everything below is in units of a picture 1080 wide, whatever width was asked for.
        canvas.Scale(width / 1080f);
        var random = new Random(12);
        // The far row comes first, so that nearer rows paint over its walls.
        foreach (var (color, eaves, houses) in new (uint, float, int)[] { (0x6B3A94, 210, 12), (0x3F2A7E, 340, 9), (0x1F1B58, 480, 6) })
            for (int i = 0; i < houses; i++)
            {
                float houseWidth = 1080f / houses, x = i * houseWidth, y = eaves + random.Between(-60, 50);
                paint.Color = Color(color);
                // Walls run 2 units past each side to hide seams, and down to 770, below the
                // bottom edge at 760.
                canvas.DrawPath(Poly(3, x - 2, 770, x - 2, y, x + houseWidth / 2,
                    y - houseWidth * random.Between(0.4f, 0.75f), x + houseWidth + 2, y, x + houseWidth + 2, 770), paint);
                // At this spot the steepest gable stands just under half a house width high, so
                // the chimney top shows above it.
                canvas.DrawRect(x + houseWidth * 0.68f, y - houseWidth * 0.5f, houseWidth * 0.13f, houseWidth * 0.5f, paint);
                paint.Color = Color(0xFFD27A, eaves / 520);
                foreach (float across in new[] { 0.22f, 0.6f })
                    if (random.Happens(0.55f))
                        canvas.DrawRoundRect(SKRect.Create(x + houseWidth * across, y + houseWidth * 0.05f,
                            houseWidth * 0.16f, houseWidth * 0.22f), 5, 5, paint);
            }
    });
}
