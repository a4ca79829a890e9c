/*
 * Draws the icons of abilities, talents and a few cards, looked up by name. The entries are
 * functions, so reading Icons builds just the table, and a drawing is put together on a new
 * IconKit when its entry is called. Parts are laid in the order of the chain, so a backing shape
 * has to come before the details on it. Outlines come from helpers such as Rect, Poly and Star, or
 * from path strings.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>Icons of Penny's and Otto's abilities, and of the talents.</summary>
sealed class HeroIcons : ArtSet
{
    /// <summary>
    /// A name set twice would quietly keep the later entry. Many shapes are centred on (64, 64). In
    /// talent_aim, discs of radius 54, 38 and 20 share that centre, and laying the largest first
    /// keeps the smaller ones in view. In talent_book the pages end at y = 116 and the cover at 98,
    /// so 18 of the pages look out below it. Turn comes first for the magnet and the card, but
    /// after three bars in ability_express, so keep its place when adding parts.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["ability_express"] = () => new IconKit()
            .Part(Rect(4, 40, 34, 10, 5), Blue, 2).Part(Rect(10, 60, 28, 10, 5), Blue, 2).Part(Rect(4, 80, 34, 10, 5), Blue, 2)
            .Turn(-10)
            .Part(Rect(32, 28, 90, 72, 9), White, 6)
            .Part(Poly(5, 34, 30, 120, 30, 77, 72), Steel, 3)
            .Part(Poly(3, 82, 44, 60, 76, 75, 76, 70, 102, 98, 66, 82, 66, 92, 44), Gold, 3),

        ["ability_apron"] = () => new IconKit()
            .Part(Ring(64, 28, 22, 13), White, 3)
            .Part("M42 30 L86 30 Q88 56 108 62 L104 108 Q103 118 92 118 L36 118 Q25 118 24 108 L20 62 Q40 56 42 30 Z", Blue, 7)
            .Part(Rect(12, 60, 104, 12, 5), Gold, 3)
            .Part(Rect(44, 82, 40, 24, 7), White, 3),

        ["ability_flour"] = () => new IconKit()
            .Part(Disc(26, 42, 20), White, 5).Part(Disc(102, 40, 20), White, 5).Part(Disc(64, 28, 24), White, 6)
            .Part("M36 50 L92 50 Q116 88 106 108 Q102 118 88 118 L40 118 Q26 118 22 108 Q12 88 36 50 Z", Wood, 7)
            .Part(Rect(28, 42, 72, 16, 7), Gold, 3)
            .Part(Star(64, 88, 21, 5, 0.52f, 3), White, 3),

        ["ability_bun"] = () => new IconKit()
            .Part("M10 80 Q10 26 64 26 Q118 26 118 80 Q118 104 96 104 L32 104 Q10 104 10 80 Z", Amber, 8)
            .Part("M56 42 L72 42 L72 57 L88 57 L88 73 L72 73 L72 88 L56 88 L56 73 L40 73 L40 57 L56 57 Z", White, 3),

        ["talent_damage"] = () => new IconKit()
            .Part(Star(64, 64, 60, 8, 0.62f, 3), Orange, 6)
            .Part(Star(64, 64, 35, 8, 0.6f, 2), Gold, 4),

        ["talent_speed"] = () => new IconKit()
            .Part("M22 20 L66 20 L68 58 Q112 62 116 92 L116 98 L18 98 Z", Blue, 7)
            .Part(Rect(16, 12, 56, 18, 7), Gold, 3)
            .Part(Rect(12, 92, 108, 20, 8), White, 4),

        ["talent_magnet"] = () => new IconKit().Turn(30)
            .Part("M20 22 L48 22 L48 68 Q48 86 64 86 Q80 86 80 68 L80 22 L108 22 L108 70 Q108 114 64 114 Q20 114 20 70 Z", Red, 7)
            .Part(Rect(18, 12, 32, 26, 5), Steel, 4).Part(Rect(78, 12, 32, 26, 5), Steel, 4),

        ["talent_aim"] = () => new IconKit()
            .Part(Disc(64, 64, 54), Red, 7).Part(Disc(64, 64, 38), White, 3).Part(Disc(64, 64, 20), Red, 4),

        ["talent_book"] = () => new IconKit()
            .Part(Rect(22, 24, 88, 92, 9), White, 4)
            .Part(Rect(16, 10, 94, 88, 10), Teal, 7)
            .Flat(Rect(16, 10, 16, 88, 0), 0x128A8A)
            .Part(Star(70, 54, 26, 5, 0.52f, 3), Gold, 3.5f),

        ["otto_card"] = () => new IconKit().Turn(-8)
            .Part(Rect(18, 8, 92, 112, 12), Lime, 6)
            .Part(Disc(64, 80, 27), Orange, 5)
            .Part("M32 58 A17 17 0 0 1 42 27 A23 23 0 0 1 86 27 A17 17 0 0 1 96 58 Z", White, 5)
            .Part(Rect(37, 54, 54, 13, 4), Blue, 2)
            .Part("M64 84 Q78 76 92 86 Q82 104 64 94 Q46 104 36 86 Q50 76 64 84 Z", Wood, 2),

        ["account_exp"] = () => new IconKit()
            .Part(Poly(8, 64, 6, 115, 35, 115, 93, 64, 122, 13, 93, 13, 35), Blue, 7)
            .Part(Star(64, 65, 36, 5, 0.52f, 3), White, 4),
    };
}
