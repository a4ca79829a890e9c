/*
 * Gives the icons of a group of cards as a dictionary from the card's name to a function that
 * draws it. Reading `Icons` draws nothing: a picture comes about only when its function is called,
 * and each call starts from a new `IconKit`, so no two pictures share state. The functions chain
 * calls on that kit, some with shapes of their own and some with the motifs of `CardMotifs`, such
 * as `Flame`, `Zap` or `Cheese`. The order in a chain matters, because later pieces lie over
 * earlier ones and a `Turn` holds for what follows it.
 */
using Art.Pictures;
using static Art.Cards.CardMotifs;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Cards;

/// <summary>The cards that act by themselves, each followed by the gold cards that it leads to.</summary>
sealed class ActingCardIcons : ArtSet
{
    /// <summary>
    /// A `Turn` sets the angle anew rather than adding to it, so `Turn(0)` is level again. In
    /// `card_popcorn_festival` two bags lean 22 degrees each way around (64, 130); the third stands
    /// level in front and reaches down to 82 + 56 * 0.8 = 126.8. What should be half hidden comes
    /// first: the bolts of `card_cardigan` before the jumper, the flames of `card_barbecue` before
    /// the bowl. A `Flat` may reach past the `Part` before it, like the stripes of
    /// `card_ice_lighthouse`, and counts on being cut off there. A key given twice raises no error;
    /// the later entry wins.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["card_popcorn"] = () => new IconKit().Turn(8).PopcornBag(64, 64, 1),

        ["card_popcorn_festival"] = () => new IconKit()
            .Turn(-22, 64, 130).PopcornBag(52, 62, 0.66f).Turn(22, 64, 130).PopcornBag(76, 62, 0.66f).Turn(0).PopcornBag(64, 82, 0.8f)
            .Part(Star(64, 100, 15), Gold, 2).Kernel(64, 8, 0.75f),

        ["card_jumper"] = () => new IconKit().Jumper(Teal).Zap(66, 74, 0.66f),

        ["card_cardigan"] = () => new IconKit().Turn(-20).Zap(22, 6, 0.62f).Turn(24).Zap(104, 6, 0.62f).Turn(0)
            .Jumper(Blue).Part(Rect(55, 32, 18, 82, 4), White, 2).Flat(Joined(Disc(64, 50, 5), Disc(64, 72, 5), Disc(64, 94, 5)), 0xEB8A16),

        ["card_cheese"] = () => new IconKit()
            .Part(Rope("M28 54 C16 42 40 34 28 20", 9), Lime, 2)
            .Part(Rope("M58 38 C46 26 70 18 58 4", 9), Lime, 2).Part(Rope("M100 40 C88 28 112 22 100 8", 9), Lime, 2)
            .Cheese(64, 78, 1),

        ["card_fridge"] = () => new IconKit()
            .Part(Cloud(92, 42, 0.95f), Lime, 4).Turn(-7).Part(Rect(16, 8, 68, 112, 13), White, 7).Flat(Rect(14, 46, 72, 5, 0), 0x667AA3)
            .Flat(Rope("M29 22 V36 M29 62 V84", 7), 0x56658F).Turn(0).Part(Cloud(88, 80, 0.62f), Lime, 3).Cheese(88, 102, 0.52f),

        ["card_glove"] = () => new IconKit().Turn(38)
            .Part(Rope("M64 96 L46 106 L82 116 L46 126 L64 134", 8), Steel, 2)
            .Part("M38 80 C16 50 26 2 68 2 C108 2 112 50 92 80 Z", Red, 8).Shine(Oval(54, 20, 14, 7, -28))
            .Part(Oval(32, 56, 14, 22, -18), Red, 4).Part(Rect(38, 76, 54, 22, 6), White, 4),

        ["card_oven_mitt"] = () => new IconKit().Flame(84, 40, 0.95f).Turn(-16).Mitten(Red, White),

        ["card_nettle_mitten"] = () => new IconKit()
            .Turn(34)
            .Part(Poly(2, 84, -22, 96, -4, 92, -2, 104, 12, 97, 14, 106, 30, 84, 52, 62, 30, 71, 14, 64, 12, 76, -2, 72, -4), Lime, 4)
            .Flat(Rope("M84 -10 V48", 3), 0x38A332).Turn(-16).Mitten(Teal, Lime),

        ["card_chili"] = () => new IconKit()
            .Part(Rect(20, 26, 88, 94, 22), White, 7).Flat(Rect(27, 48, 74, 66, 16), 0xFFAC45).Shine(Rect(30, 38, 8, 34, 4))
            .Part(Rect(28, 8, 72, 24, 7), Gold, 4)
            .Flat(Rope("M44 14 V26 M57 14 V26 M71 14 V26 M84 14 V26", 3), 0xE57E12).Chili(68, 82, 0.74f),

        ["card_vindaloo"] = () => new IconKit()
            .Flame(56, 44, 0.95f).Chili(98, 48, 0.62f).Part(Rope("M6 80 H122", 11), Iron, 3)
            .Part("M14 68 H114 C114 104 96 120 64 120 C32 120 14 104 14 68 Z", Iron, 7).Flat(Star(64, 98, 14), 0xFFDE52)
            .Part(Oval(64, 68, 52, 11), Red, 3),

        ["card_hot"] = () => new IconKit().Flame(64, 66, 1.1f),

        ["card_barbecue"] = () => new IconKit()
            .Flame(32, 42, 0.5f).Flame(96, 42, 0.5f).Flame(64, 32, 0.72f).Part(Rope("M48 92 L34 122 M80 92 L94 122", 9), Steel, 2)
            .Part("M12 62 H116 C112 114 16 114 12 62 Z", Red, 7)
            .Flat("M64 78 C50 66 46 86 34 78 C40 96 58 92 64 85 C70 92 88 96 94 78 C82 86 78 66 64 78 Z", 0x45200F)
            .Part(Rect(6, 56, 116, 12, 5), Iron, 3),

        ["card_cold"] = () => new IconKit().Flake(64, 64, 1.2f, White).Part(Star(64, 64, 19, 6, 0.8f), Blue, 3),

        ["card_snow_day"] = () => new IconKit()
            .Part(Disc(54, 92, 34), White, 7).Flat(Joined(Disc(54, 94, 4), Disc(54, 108, 4)), 0x2C3660)
            .Part(Disc(54, 46, 27), White, 5).Flat(Joined(Disc(44, 42, 4), Disc(62, 42, 4)), 0x2C3660)
            .Part(Rope("M32 68 Q54 78 76 68 M72 72 L78 92", 10), Red, 2).Part(Poly(2, 52, 47, 78, 53, 52, 58), Orange, 0)
            .Part(Joined(Rect(36, -2, 36, 28, 4), Rect(26, 20, 56, 9, 4)), Iron, 3).Flake(106, 32, 0.46f, Blue),

        ["card_breath"] = () => new IconKit()
            .Part(Rope("M66 72 H104 C124 72 122 44 104 50 M66 90 H96 C116 90 114 116 96 110", 9), Teal, 2)
            .Part(Joined(Cloud(52, 52, 1.4f), Disc(48, 76, 28)), White, 7)
            .Flat(Rope("M28 56 Q35 64 42 56 M56 56 Q63 64 70 56", 4.5f), 0x2C3660)
            .Flat(Oval(56, 80, 7, 8), 0x2C3660).Flat(Disc(30, 72, 7), 0xFFB0A0),

        ["card_yawn"] = () => new IconKit()
            .Part(Disc(54, 74, 48), Blue, 7).Flat(Rope("M24 58 Q33 67 42 58 M60 58 Q69 67 78 58", 5), 0x123070)
            .Flat(Oval(52, 92, 17, 20), 0x123070).Flat(Oval(52, 103, 11, 8), 0xFF7264).Snore(96, 40, 0.8f).Snore(112, 8, 1.05f),

        ["card_torch"] = () => new IconKit().Turn(-24)
            .Part(Holed(Oval(36, 64, 42, 30), Oval(36, 61, 30, 16)), Teal, 4).Part(Poly(5, 80, 52, 132, 26, 132, 102, 80, 76), Gold, 0)
            .Flat(Poly(2, 80, 60, 134, 50, 134, 78, 80, 68), 0xFFF9C4)
            .Part(Rect(50, 38, 32, 52, 11), Iron, 5).Part(Oval(82, 64, 11, 25), White, 3),

        ["card_ice_lighthouse"] = () => new IconKit()
            .Part(Poly(4, 64, 36, 2, 14, 2, 58), Blue, 0).Part(Poly(4, 64, 36, 126, 14, 126, 58), Blue, 0)
            .Part(Poly(4, 48, 50, 80, 50, 90, 118, 38, 118), White, 6)
            .Flat("M30 72 L100 62 V78 L30 88 Z M30 104 L100 94 V108 L30 118 Z", 0x2E9BFA)
            .Part(Rect(50, 24, 28, 26, 4), Gold, 3).Part(Poly(4, 64, 2, 88, 26, 40, 26), Iron, 3)
            .Part(Rect(41, 46, 46, 10, 4), Iron, 2).Flake(102, 98, 0.46f, White),
    };
}
