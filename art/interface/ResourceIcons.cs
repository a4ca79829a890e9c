/*
 * Draws the cards and other things a player collects, as named functions that build an icon when
 * called. The card icons start from Card, which lays down two tilted cards and returns the kit,
 * and the sign is then chained on top. Since Card's last turn comes before the sign, the sign
 * leans with the upper card. The main card goes through Weapon instead, which sets a turn of its
 * own first.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>What the player collects, besides the currencies.</summary>
sealed class ResourceIcons : ArtSet
{
    /// <summary>
    /// Signs are centred on the card's middle, not the icon's: the support cross spans x 40 to 96,
    /// which centres on 68. A new sign should do the same or it will sit off the coloured field.
    /// Card must run first, as whatever is drawn before it would be covered.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["card_main"] = () => Weapon(Card(Blue)),
        ["card_special"] = () => Card(Violet).Part(Star(68, 62, 33, 8, 0.6f, 2), Gold, 4).Part(Disc(68, 62, 11), White, 2),
        ["card_ultimate"] = () => Card(Orange).Part(Poly(3, 40, 84, 38, 42, 55, 58, 68, 34, 81, 58, 98, 42, 96, 84), White, 4)
            .Flat(Rect(36, 74, 64, 12, 0), 0xFFC93E),
        ["card_attack"] = () => Card(Red).Part(Poly(3, 68, 26, 78, 38, 76, 76, 60, 76, 58, 38), White, 3)
            .Part(Rect(62, 80, 12, 18, 4), Wood, 2).Part(Rect(47, 72, 42, 11, 5), Gold, 3),
        ["card_armor"] = () => Card(Iron).Part("M68 30 L95 39 Q96 76 68 96 Q40 76 41 39 Z", White, 4)
            .Flat(Rect(68, 28, 30, 70, 0), 0x66D0FF),
        ["card_support"] = () => Card(Teal)
            .Part(Poly(3, 58, 35, 78, 35, 78, 53, 96, 53, 96, 73, 78, 73, 78, 91, 58, 91, 58, 73, 40, 73, 40, 53, 58, 53), White, 4),
        // Stands for a card whose kind is not known yet.
        ["card_any"] = () => Card(Gold)
            .Part("M46 50 Q45 29 68 29 Q92 29 92 50 Q92 63 79 69 Q76 71 76 79 L60 79 " +
                "Q59 64 71 58 Q77 55 77 50 Q77 43 68 43 Q60 43 61 52 Z", White, 4)
            .Part(Disc(68, 92, 8), White, 4),

        ["sandwich"] = () => new IconKit().Turn(-10)
            .Part(Rect(12, 80, 104, 26, 12), Wood, 5)
            .Part(Rect(8, 68, 112, 17, 8), Red, 3)
            .Part(Poly(3, 14, 62, 114, 62, 114, 72, 92, 72, 76, 94, 58, 72, 14, 72), Gold, 3)
            .Part("M8 54 L120 54 Q124 70 108 68 Q98 76 88 66 Q76 74 64 66 Q52 76 42 66 Q30 76 20 68 Q4 70 8 54 Z", Lime, 3)
            .Part("M12 50 Q10 22 44 22 L84 22 Q118 22 116 50 Q116 58 106 58 L22 58 Q12 58 12 50 Z", Amber, 7)
            .Flat(Oval(44, 38, 4, 10, 30), 0xFFE9B8).Flat(Oval(64, 38, 4, 10, 30), 0xFFE9B8).Flat(Oval(84, 38, 4, 10, 30), 0xFFE9B8),

        ["parcel_token"] = () => new IconKit()
            .Part(Rect(16, 40, 96, 72, 8), Wood, 7).Flat(Rect(55, 40, 18, 72, 0), 0xFFE9B8)
            .Part(Rect(10, 24, 108, 26, 7), Wood, 5).Flat(Rect(55, 24, 18, 26, 0), 0xFFF4D8)
            .Part(Rect(78, 76, 26, 24, 3), White, 2).Flat(Disc(91, 88, 6), 0xF23A45),

        ["sport_token"] = () => new IconKit()
            .Part(Poly(3, 24, 8, 52, 8, 76, 58, 52, 66), Blue, 4).Part(Poly(3, 104, 8, 76, 8, 52, 58, 76, 66), Red, 4)
            .Part(Disc(64, 84, 36), Gold, 6).Part(Star(64, 85, 21, 5, 0.52f, 2), White, 2.5f),
    };

    /// <summary>Two playing cards; the sign goes on the upper one, about (68, 62).</summary>
    static IconKit Card(Ramp color) => new IconKit()
        .Turn(-16, 64, 110).Part(Rect(24, 14, 76, 98, 11), Steel, 4)
        .Turn(6, 64, 110).Part(Rect(26, 10, 84, 106, 12), White, 4).Part(Rect(33, 17, 70, 92, 7), color, -3);

    /// <summary>
    /// The turn comes first so that the three shapes tilt together about (73, 62). The white body
    /// is drawn last and covers the top 8 units of the grip and the inner 5 of the front piece,
    /// which hides the joints.
    /// </summary>
    static IconKit Weapon(IconKit card) => card
        .Turn(-26, 73, 62).Part(Poly(3, 52, 60, 68, 60, 64, 88, 48, 88), Gold, 3)
        .Part(Rect(88, 50, 16, 13, 3), Gold, 2).Part(Rect(45, 45, 48, 23, 7), White, 4);
}
