/*
 * Draws the festival emblems, the winter pieces and the bath toys as flat icons, one function to
 * each name. Each call starts a new kit and paints back to front, so the order of a chain decides
 * what overlaps what. A Turn at the start tilts the whole icon, and a late one tilts only what
 * follows.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The emblems of the two festivals, the pieces of Snowball Pairs, and what swims in the bathtub.</summary>
sealed class WinterGameIcons : ArtSet
{
    /// <summary>
    /// Dark draws eyes, buttons and mouths, and takes the kit's own ink so that they match it.
    /// </summary>
    const uint Dark = IconKit.Ink, Candle = 0xFFF27A;

    /// <summary>
    /// The pumpkin's side lobes come before the middle one, which overlaps both and leaves the ribs
    /// visible. The snowman's head ends at y 81 over a scarf that spans 72 to 90, so the scarf
    /// shows beneath the chin; its Turn comes last and tilts only the hat. The cookie stacks stars
    /// of one shape with radii 64, 43 and 33, so the white one is left as a line of icing, 10 units
    /// wide at the points. The hat's red brim starts at y 90 and hides the blue edge at 100. The
    /// duck's beak goes in before the head, which covers its inner end from about x 19 to 35.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["festival_pumpkin"] = () => new IconKit()
            .Part(Poly(3, 56, 36, 58, 14, 76, 8, 72, 36), Lime, 3)
            .Part(Oval(38, 74, 32, 42), Orange, 7).Part(Oval(90, 74, 32, 42), Orange, 7).Part(Oval(64, 74, 44, 46), Orange, 8)
            .Part(Poly(2, 34, 70, 46, 50, 58, 70), Gold, -2).Part(Poly(2, 70, 70, 82, 50, 94, 70), Gold, -2)
            .Part("M32 82 L52 84 L56 92 L62 85 L96 82 Q90 106 76 107 L72 99 L66 108 Q40 108 32 82 Z", Gold, -2)
            .Flat(Oval(64, 100, 16, 10), Candle),

        ["festival_snowman"] = () => new IconKit()
            .Part(Oval(64, 100, 42, 27), White, 8).Flat(Disc(60, 104, 4), Dark).Flat(Disc(60, 117, 4), Dark)
            .Part(Rect(78, 80, 16, 32, 4), Red, 3).Part(Rect(34, 72, 60, 18, 9), Red, 4)
            .Part(Oval(64, 54, 30, 27), White, 7).Flat(Oval(53, 51, 3.5f, 5), Dark).Flat(Oval(75, 51, 3.5f, 5), Dark)
            .Flat("M50 66 Q64 80 78 66 Q64 73 50 66 Z", Dark)
            .Part(Poly(2, 61, 55, 88, 62, 61, 65), Orange, 2)
            .Turn(-10).Part(Poly(4, 50, 2, 86, 2, 92, 32, 44, 32), Teal, 5).Part(Rect(38, 27, 60, 11, 5), Teal, 3),

        ["snow_candy"] = () => new IconKit().Turn(-30)
            .Part(Poly(4, 40, 64, 0, 40, 6, 64, 0, 88), White, 4).Part(Poly(4, 88, 64, 128, 40, 122, 64, 128, 88), White, 4)
            .Part(Oval(64, 64, 38, 33), Red, 8)
            .Flat(Poly(0, 52, 28, 62, 28, 50, 100, 40, 100), 0xFFFFFF).Flat(Poly(0, 78, 28, 88, 28, 76, 100, 66, 100), 0xFFFFFF),

        ["snow_bauble"] = () => new IconKit()
            .Part(Ring(64, 14, 12, 6), Steel, 2).Part(Rect(50, 20, 28, 18, 4), Steel, 3)
            .Part(Disc(64, 78, 46), Gold, 9).Flat(Star(64, 80, 26), 0xE57E12).Shine(Oval(42, 54, 11, 6, -45)),

        ["snow_cookie"] = () => new IconKit()
            .Part(Star(64, 68, 64, 5, 0.58f, 11), Wood, 7).Flat(Star(64, 68, 43, 5, 0.58f, 6), 0xFFFFFF)
            .Flat(Star(64, 68, 33, 5, 0.58f, 4), 0xC37236).Part(Disc(64, 68, 9), Red, 2),

        ["snow_cat_toy"] = () => new IconKit()
            .Part("M106 92 Q132 70 112 44 L104 50 Q118 70 100 82 Z", Red, 2)
            .Part(Disc(34, 46, 17), Steel, 4)
            .Part("M6 92 Q28 44 72 46 Q110 50 108 88 Q106 106 84 106 L22 104 Q6 102 6 92 Z", Steel, 8).Flat(Oval(34, 80, 4.5f, 6), Dark)
            .Part(Disc(62, 50, 21), Steel, 4).Flat(Disc(62, 51, 12), 0xFF9FB4).Part(Disc(8, 94, 8), Red, 2),

        ["snow_hat"] = () => new IconKit()
            .Part("M16 100 Q14 30 64 30 Q114 30 112 100 Z", Blue, 8).Flat(Rect(10, 62, 108, 12, 0), 0xFFFFFF)
            .Part(Rect(10, 90, 108, 28, 11), Red, 5).Part(Star(64, 22, 20, 9, 0.84f, 4), Red, 4),

        ["bath_duck"] = () => new IconKit()
            .Part("M20 84 Q24 62 60 66 Q96 72 118 52 Q128 112 72 116 Q16 118 20 84 Z", Gold, 8)
            .Part("M58 84 Q80 78 100 82 Q92 104 72 102 Q58 98 58 84 Z", Amber, 3)
            .Part(Oval(18, 50, 17, 9, -6), Orange, 3)
            .Part(Disc(48, 42, 29), Gold, 7).Flat(Oval(40, 37, 5, 7), Dark).Flat(Disc(39, 34, 2), 0xFFFFFF),

        ["bath_bubbles"] = () => new IconKit()
            .Part(Disc(48, 74, 38), White, 7).Shine(Oval(34, 58, 10, 6, -45))
            .Part(Disc(98, 34, 22), White, 5).Part(Disc(106, 96, 14), White, 3),

        ["bath_drop"] = () => new IconKit().Part("M64 6 Q104 58 102 82 Q98 120 64 120 Q30 120 26 82 Q24 58 64 6 Z", Blue, 8),
    };
}
