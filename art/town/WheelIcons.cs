/*
 * Draws the prize wheel, tombola, goose and lost property box as flat icons. Three are chains of
 * parts laid back to front, while PrizeWheel computes its slices in a loop. Each call gives a new
 * kit.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The machines of chance.</summary>
sealed class WheelIcons : ArtSet
{
    /// <summary>
    /// In "lost_property_box" umbrella, bottle and star all end at y 64, behind the lid that spans
    /// 50 to 70, so they seem to stand inside. The goose's beak comes before the body, whose large
    /// arc of radius 19 forms the head and covers the beak's base.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["prize_wheel"] = PrizeWheel,
        ["tombola"] = () => new IconKit()
            .Part(Poly(4, 18, 118, 48, 56, 68, 56, 98, 118, 80, 118, 58, 76, 36, 118), Wood, 4).Part(Rect(8, 110, 100, 14, 5), Wood, 4)
            .Part(Rect(96, 48, 24, 10, 3), Steel, 2).Part(Rect(112, 48, 12, 34, 5), Red, 3)
            .Part(Star(58, 54, 52, 8, 0.93f, 3), Red, 7).Part(Disc(58, 54, 36), Blue, -4).Shine(Oval(36, 34, 12, 5, -40))
            .Part(Disc(43, 66, 12), Gold, 4).Part(Disc(68, 71, 12), White, 4)
            .Part(Disc(74, 48, 12), Lime, 4).Part(Disc(51, 43, 11), Violet, 4),
        ["golden_goose"] = () => new IconKit()
            .Part(Poly(3, 102, 20, 126, 31, 102, 39), Orange, 3)
            .Part("M4 58 Q24 72 44 64 Q62 58 74 66 Q70 46 70 28 A19 19 0 1 1 98 44 Q100 58 110 76 Q118 112 66 112 Q12 112 4 58 Z", Gold, 8)
            .Part("M28 78 Q56 70 80 80 Q82 102 56 100 Q36 98 28 78 Z", Amber, 4).Flat(Disc(93, 24, 4), IconKit.Ink)
            .Part(Rect(16, 106, 96, 18, 9), Wood, 4).Part(Oval(24, 102, 12, 15, -14), Gold, 5).Shine(Oval(82, 17, 6, 3, -35)),
        ["lost_property_box"] = () => new IconKit()
            .Part(Rect(22, 14, 8, 50, 3), Wood, 2).Part("M4 34 A23 26 0 0 1 50 34 Z", Red, 4)
            .Part(Rect(84, 10, 22, 54, 6), Teal, 4).Part(Rect(82, 8, 26, 12, 4), White, 3)
            .Part(Star(62, 38, 26), Gold, 5)
            .Part(Rect(14, 56, 100, 66, 8), Wood, 7).Part(Rect(6, 50, 116, 20, 6), Amber, 5)
            .Part(Rect(38, 80, 52, 30, 6), White, 3).Part(Disc(54, 95, 8), Violet, 2).Part(Rect(66, 91, 18, 8, 3), Violet, 2),
    };

    static IconKit PrizeWheel()
    {
        // White takes every second place, and the even count keeps the last slice from meeting the
        // first in the same colour.
        Ramp[] colors = [Red, White, Blue, White, Lime, White, Violet, White];
        var kit = new IconKit().Part(Disc(64, 68, 57), Gold, 6);
        for (int i = 0; i < colors.Length; i++)
        {
            // Angles run clockwise from the top, hence sine for x and minus cosine for y. The half
            // step back centres slice 0 under the pointer: with 8 colours it spans -22.5 to 22.5
            // degrees, from about 45.3, 22.7 to 82.7, 22.7.
            var (sin, cos) = MathF.SinCos((i - 0.5f) * MathF.Tau / colors.Length);
            var (nextSin, nextCos) = MathF.SinCos((i + 0.5f) * MathF.Tau / colors.Length);
            kit.Part(Poly(1, 64, 68, 64 + 49 * sin, 68 - 49 * cos, 64 + 49 * nextSin, 68 - 49 * nextCos), colors[i], 2);
        }
        // The hub goes on after the slices to hide the point where they meet. The pointer's tip at
        // y 32 reaches into the first slice.
        return kit.Part(Disc(64, 68, 12), Gold, 4).Part(Poly(3, 50, 2, 78, 2, 64, 32), Orange, 4);
    }
}
