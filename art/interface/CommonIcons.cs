/*
 * Holds the drawings of general icons, each stacked up from vector shapes in a chain of calls on a
 * new IconKit. Icons maps a name to a function, so reading the table draws nothing; a kit is built
 * when its function is called. Shapes come either from helpers such as Disc, Rect and Poly or as
 * SVG path text, and both go into the same calls. Coordinates centre near (64, 64), with y growing
 * downwards. Later shapes cover earlier ones, so the order within a chain is part of the picture.
 * Heart is kept apart because another icon set draws it too.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>
/// Icons that many windows share.
/// </summary>
sealed class CommonIcons : ArtSet
{
    /// <summary>
    /// The outline starts at the bottom tip, climbs the left side to the notch at (64, 27) and
    /// comes back down the right. It is symmetrical about x 64: the sides lie at 12 and 116, both
    /// 52 away, and the control points pair up the same way, such as 40 with 88 and 27 with 101.
    /// Move a point on one side and its partner has to move as well. Both "heart" here and
    /// "mended_heart" among the run icons use this path, and they place their own shine on its
    /// upper left lobe, so a new outline means checking both.
    /// </summary>
    public const string Heart = "M64 112 C40 94 12 74 12 46 C12 26 27 14 42 14 C52 14 60 19 64 27 "
        + "C68 19 76 14 86 14 C101 14 116 26 116 46 C116 74 88 94 64 112 Z";

    /// <summary>
    /// Each read builds a new table. A name entered twice raises no error; the later entry replaces
    /// the earlier. Order carries the effects: in "coin" an amber disc at (66, 67) lies under a
    /// gold one of equal radius at (62, 61), leaving a darker rim at the lower right. In "gem"
    /// seven flat facets cover the violet base and share corners, so moving the point (40, 50)
    /// means editing five of them. Turn stands before the shapes it tilts, so in "close" an upright
    /// cross becomes a diagonal one. In "lock" the body comes after the shackle to hide its ends.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["coin"] = () => new IconKit()
            .Part(Disc(66, 67, 50), Amber, 0)
            .Part(Disc(62, 61, 50), Gold, 5)
            .Part(Disc(62, 61, 37), Amber, -4)
            .Part(Star(62, 62, 25, 5, 0.52f, 3), Gold, 3.5f)
            .Shine("M24 52 Q30 28 52 21 L56 26 Q36 33 30 53 Z", 0.0f),

        ["gem"] = () => new IconKit()
            .Part(Poly(5, 36, 20, 92, 20, 118, 50, 64, 114, 10, 50), Violet, 0)
            .Flat("M36 20 L10 50 L40 50 Z", 0xF7B4FF)
            .Flat("M36 20 L64 20 L40 50 Z", 0xFFE3FF).Flat("M64 20 L92 20 L88 50 L40 50 Z", 0xF29BFF)
            .Flat("M92 20 L118 50 L88 50 Z", 0xC65BF5).Flat("M10 50 L40 50 L64 114 Z", 0xDB6BFF)
            .Flat("M40 50 L88 50 L64 114 Z", 0xB23DF0).Flat("M88 50 L118 50 L64 114 Z", 0x7F24CF)
            .Shine("M40 27 L54 27 L42 42 L30 42 Z", 0.9f),

        ["energy"] = () => new IconKit()
            .Part(Poly(5, 70, 8, 22, 72, 54, 72, 42, 120, 106, 50, 72, 50, 92, 8), Lime, 6)
            .Shine("M68 18 L40 56 L48 56 L78 18 Z", 0.55f),

        ["heart"] = () => new IconKit()
            .Part(Heart, Red, 8)
            .Shine(Oval(36, 37, 13, 8, -38), 0.85f),

        ["key"] = () => new IconKit().Turn(45)
            .Part(Rect(57, 52, 15, 72, 4), Gold, 4)
            .Part(Rect(70, 92, 20, 11, 3), Gold, 3).Part(Rect(70, 109, 15, 11, 3), Gold, 3)
            .Part(Rect(52, 52, 25, 11, 4), Amber, 3)
            .Part(Ring(64, 28, 28, 11), Gold, 5),

        ["chest"] = () => new IconKit()
            .Part(Rect(12, 56, 104, 56, 7), Wood, 6)
            .Flat(Rect(12, 82, 104, 3, 0), 0x6E3516, 0.6f)
            .Part("M12 58 L12 46 Q14 18 42 18 L86 18 Q114 18 116 46 L116 58 Z", Wood, 7)
            .Flat("M12 38 L116 38 L116 41 L12 41 Z", 0x6E3516, 0.6f)
            .Part("M24 18.5 Q36 16 42 18 L42 112 L24 112 Z", Gold, 4).Part("M86 18 Q92 16 104 18.5 L104 112 L86 112 Z", Gold, 4)
            .Part(Rect(8, 53, 112, 12, 4), Gold, 3.5f)
            .Part(Poly(5, 47, 46, 81, 46, 81, 74, 64, 86, 47, 74), Gold, 4)
            .Part("M64 55 a6 6 0 0 1 4 10.5 L70 75 L58 75 L60 65.5 A6 6 0 0 1 64 55 Z", Iron, 0),

        ["medkit"] = () => new IconKit()
            .Part("M40 40 L40 26 Q40 14 52 14 L76 14 Q88 14 88 26 L88 40 L77 40 L77 29 Q77 25 73 25 L55 25 Q51 25 51 29 L51 40 Z", Iron, 4)
            .Part(Rect(10, 34, 108, 78, 14), White, 8)
            .Flat(Rect(10, 34, 16, 78, 0), 0xF23A45).Flat(Rect(102, 34, 16, 78, 0), 0xC9203F).Flat(Rect(10, 34, 108, 5, 0), 0xFFFFFF, 0.5f)
            .Part("M55 48 L73 48 L73 64 L89 64 L89 82 L73 82 L73 98 L55 98 L55 82 L39 82 L39 64 L55 64 Z", Red, 4),

        ["drone"] = () => new IconKit()
            .Part(Poly(3, 18, 42, 110, 42, 104, 54, 24, 54), Iron, 4)
            .Part(Rect(18, 28, 10, 22, 3), Steel, 3).Part(Rect(100, 28, 10, 22, 3), Steel, 3)
            .Part(Oval(23, 26, 21, 6), Blue, 3).Part(Oval(105, 26, 21, 6), Blue, 3)
            .Part(Poly(4, 40, 86, 50, 86, 44, 112, 32, 112), Iron, 3).Part(Poly(4, 88, 86, 78, 86, 84, 112, 96, 112), Iron, 3)
            .Part("M30 62 Q30 34 64 34 Q98 34 98 62 L98 70 Q98 96 64 96 Q30 96 30 70 Z", White, 8)
            .Flat("M30 72 Q64 84 98 72 L98 100 L30 100 Z", 0xFA7E20, 1).Flat("M30 72 Q64 84 98 72 L98 76 Q64 88 30 76 Z", 0xC65013, 1)
            .Part(Disc(64, 64, 19), Iron, 3).Part(Disc(64, 64, 12), Blue, 4)
            .Shine(Disc(59, 59, 4), 1),

        ["trophy"] = () => new IconKit()
            .Part("M36 26 L14 26 Q10 26 10 32 Q10 62 42 66 L40 55 Q22 50 22 37 L36 37 Z", Amber, 4)
            .Part("M92 26 L114 26 Q118 26 118 32 Q118 62 86 66 L88 55 Q106 50 106 37 L92 37 Z", Amber, 4)
            .Part(Rect(56, 72, 16, 24, 2), Amber, 4)
            .Part(Rect(34, 96, 60, 18, 5), Iron, 4).Part(Rect(42, 88, 44, 12, 4), Gold, 3)
            .Part("M30 16 L98 16 L98 42 Q98 78 64 78 Q30 78 30 42 Z", Gold, 7)
            .Part(Rect(26, 10, 76, 13, 6), Gold, 3.5f)
            .Part(Star(64, 46, 17, 5, 0.5f, 2), White, 2.5f),

        ["swords"] = () => new IconKit()
            .Turn(45).Part(Poly(3, 64, -2, 73, 10, 72, 84, 56, 84, 55, 10), Steel, 4).Flat(Rect(62.5f, 8, 3, 80, 0), 0x7688B2)
            .Part(Rect(58, 90, 12, 24, 4), Wood, 3).Part(Rect(44, 82, 40, 11, 5), Gold, 3.5f).Part(Disc(64, 117, 8), Gold, 3)
            .Turn(-45).Part(Poly(3, 64, -2, 73, 10, 72, 84, 56, 84, 55, 10), Steel, 4).Flat(Rect(62.5f, 8, 3, 80, 0), 0x7688B2)
            .Part(Rect(58, 90, 12, 24, 4), Wood, 3).Part(Rect(44, 82, 40, 11, 5), Gold, 3.5f).Part(Disc(64, 117, 8), Gold, 3),

        ["shop"] = () => new IconKit()
            .Part(Rect(20, 50, 88, 62, 5), Wood, 6).Part(Rect(30, 66, 30, 46, 3), Iron, 3)
            .Part(Rect(68, 66, 30, 24, 3), Blue, 3).Shine("M72 68 L82 68 L72 84 Z", 0.6f)
            .Part(
                "M16 18 L112 18 L122 50 Q122 62 111 62 Q101 62 100 52 Q99 62 88 62 Q77 62 76 52 Q75 62 64 62 "
                + "Q53 62 52 52 Q51 62 40 62 Q29 62 28 52 Q27 62 17 62 Q6 62 6 50 Z", White, 5)
            .Flat("M16 18 L35 18 L28 64 L4 64 L4 48 Z", 0xF23A45)
            .Flat("M54 18 L74 18 L76 64 L52 64 Z", 0xF23A45).Flat("M93 18 L112 18 L124 48 L124 64 L100 64 Z", 0xF23A45),

        ["gear"] = () => new IconKit().Part(Gear(64, 64, 54, 8, 13, 18), Steel, 6),

        ["mail"] = () => new IconKit()
            .Part(Rect(8, 26, 112, 78, 9), White, 6).Flat("M8 104 L50 66 L78 66 L120 104 Z", 0xC3D0EA)
            .Part("M14 26 L114 26 Q122 27 116 34 L72 74 Q64 80 56 74 L12 34 Q6 27 14 26 Z", White, 5)
            .Part(Disc(64, 70, 14), Red, 4).Shine(Star(64, 70, 8, 5, 0.5f, 1), 1),

        ["helmet"] = () => new IconKit()
            .Part("M14 70 Q14 16 66 16 Q114 16 114 66 L114 96 Q114 104 106 104 L92 104 L84 90 L48 90 L40 104 L22 104 Q14 104 14 96 Z",
                Blue, 7)
            .Part(
                "M30 56 Q64 46 100 56 Q106 58 105 64 L102 78 Q100 84 93 84 L76 84 L66 74 L56 84 L38 84 Q31 84 29 78 L25 64 Q24 58 30 56 Z",
                Iron, 4)
            .Flat("M32 60 Q50 54 60 54 L44 84 L36 84 Z", 0xFFC53A, 1)
            .Flat("M60 54 Q84 53 104 60 L96 84 L44 84 Z", 0xFF9C22, 1).Shine("M38 60 L52 57 L44 76 L38 76 Z", 0.7f)
            .Part(Rect(57, 8, 14, 34, 6), Gold, 4),

        ["calendar"] = () => new IconKit()
            .Part(Rect(12, 22, 104, 92, 11), White, 6).Flat(Rect(12, 22, 104, 30, 0), 0xF23A45)
            .Part(Rect(32, 10, 13, 26, 6), Iron, 3).Part(Rect(83, 10, 13, 26, 6), Iron, 3)
            .Part(Star(64, 81, 25, 5, 0.52f, 3), Gold, 4),

        ["armor"] = () => new IconKit()
            .Part("M64 10 L112 24 Q114 84 64 118 Q14 84 16 24 Z", Steel, 6)
            .Part("M64 24 L99 34 Q99 78 64 103 Q29 78 29 34 Z", Blue, 5).Flat("M64 20 L104 30 L104 110 L64 110 Z", 0x1D63CF, 0.55f)
            .Part(Star(64, 60, 22, 5, 0.5f, 3), Gold, 3.5f),

        ["close"] = () => new IconKit().Turn(45)
            .Part("M52 8 L76 8 L76 52 L120 52 L120 76 L76 76 L76 120 L52 120 L52 76 L8 76 L8 52 L52 52 Z", White, 4),
        ["pause"] = () => new IconKit().Part(Rect(26, 16, 28, 96, 7), White, 4).Part(Rect(74, 16, 28, 96, 7), White, 4),
        ["star"] = () => new IconKit().Part(Star(64, 66, 56, 5, 0.52f, 5), Gold, 6),
        ["skull"] = () => new IconKit()
            .Part("M64 10 Q116 10 116 58 Q116 84 96 92 L96 112 Q96 118 90 118 L38 118 Q32 118 32 112 L32 92 Q12 84 12 58 Q12 10 64 10 Z",
                White, 7)
            .Part(Oval(42, 62, 15, 17), Iron, 0).Part(Oval(86, 62, 15, 17), Iron, 0).Part(Poly(3, 64, 74, 73, 90, 55, 90), Iron, 0)
            .Flat(Rect(50, 100, 5, 20, 2), 0x4A5780).Flat(Rect(73, 100, 5, 20, 2), 0x4A5780),

        ["plus"] = () => new IconKit()
            .Part("M50 14 L78 14 L78 50 L114 50 L114 78 L78 78 L78 114 L50 114 L50 78 L14 78 L14 50 L50 50 Z", White, 4),
        ["check"] = () => new IconKit().Part(Poly(5, 8, 66, 28, 46, 50, 68, 100, 18, 120, 38, 50, 108), Lime, 6),
        ["lock"] = () => new IconKit()
            .Part("M32 60 L32 40 Q32 10 64 10 Q96 10 96 40 L96 60 L80 60 L80 40 Q80 26 64 26 Q48 26 48 40 L48 60 Z", Steel, 4)
            .Part(Rect(18, 54, 92, 62, 11), Gold, 7).Part("M64 70 a9 9 0 0 1 5 16 L72 102 L56 102 L59 86 A9 9 0 0 1 64 70 Z", Iron, 0),
    };
}
