/*
 * Gives the icons of another group of cards, by card name, as functions that each draw on a new
 * `IconKit` when called. Unlike its sister classes it takes nothing from `CardMotifs`: every
 * picture is put together here from the basic shapes of `Brush` in the colours of `Ramp`.
 * Coordinates count from the upper left, with the middle near (64, 64). A chain goes from back to
 * front, so moving a call can hide a piece or bring a hidden one out.
 */
using Art.Pictures;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Cards;

/// <summary>The cards that wait for an occasion: a bite, a bang, a narrow escape.</summary>
sealed class OccasionCardIcons : ArtSet
{
    /// <summary>
    /// Shortens the kit's own ink for the headline of `card_good_news` and the pupils of
    /// `card_cat`, which thus follow when the kit changes it.
    /// </summary>
    const uint Ink = IconKit.Ink;

    /// <summary>
    /// `card_cat` shows the order: ears, then the head over their roots, then the eyes, each
    /// directly followed by its pupil. The halves mirror each other around x 64, with eyes at 41
    /// and 87, so move both sides by the same amount. In `card_good_news` the turn comes after the
    /// star and tilts only the paper. The pages of `card_cramming` reach past one edge of their
    /// book on purpose: the red one ends at 114 and its pages at 118, so the paper shows open on
    /// that side.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["card_cactus"] = () => new IconKit()
            .Part("M14 34 Q24 24 34 34 L34 52 L94 52 L94 24 Q104 14 114 24 L114 56 Q114 70 100 70 L28 70 Q14 70 14 56 Z", Lime, 4)
            .Part(Rect(46, 10, 36, 84, 18), Lime, 6).Flat(Rect(56, 24, 4, 56, 2), 0x38A332).Flat(Rect(68, 24, 4, 56, 2), 0x38A332)
            .Part(Star(66, 12, 13, 6, 0.6f, 2), Red, 2)
            .Part(Poly(5, 34, 92, 94, 92, 86, 124, 42, 124), Orange, 5).Part(Rect(28, 82, 72, 15, 5), Orange, 3),

        ["card_straw"] = () => new IconKit()
            .Part(Poly(3, 60, 60, 68, 14, 108, 2, 111, 14, 79, 24, 72, 60), White, 2)
            .Flat(Rect(84, 0, 9, 30, 0), 0xF23A45).Flat(Rect(56, 28, 30, 8, 0), 0xF23A45)
            .Part(Poly(7, 26, 44, 102, 44, 92, 124, 36, 124), Blue, 7).Flat(Rect(20, 44, 90, 14, 0), 0xD2F5FF)
            .Part("M64 108 Q34 88 46 74 Q56 66 64 78 Q72 66 82 74 Q94 88 64 108 Z", Lime, 3),

        ["card_last_minute"] = () => new IconKit().Turn(14)
            .Part("M30 16 L98 16 Q98 50 72 64 Q98 78 98 112 L30 112 Q30 78 56 64 Q30 50 30 16 Z", White, 5)
            .Flat("M26 114 L26 100 L64 80 L102 100 L102 114 Z", 0xFFB520).Flat("M52 52 L76 52 L66 66 L66 84 L62 84 L62 66 Z", 0xFFB520)
            .Part(Rect(20, 4, 88, 16, 6), Red, 4).Part(Rect(20, 108, 88, 16, 6), Red, 4),

        ["card_good_news"] = () => new IconKit()
            .Part(Star(64, 64, 63, 10, 0.72f, 2), Gold, 4).Turn(-10)
            .Part(Rect(26, 30, 76, 68, 7), White, 5).Flat(Rect(34, 38, 60, 11, 2), Ink)
            .Flat(Rect(70, 58, 24, 5, 1), 0x667AA3).Flat(Rect(70, 70, 24, 5, 1), 0x667AA3).Flat(Rect(70, 82, 24, 5, 1), 0x667AA3)
            .Part("M49 90 Q26 72 35 61 Q43 54 49 64 Q55 54 63 61 Q72 72 49 90 Z", Red, 2),

        ["card_note"] = () => new IconKit().Turn(8)
            .Part(Poly(6, 22, 8, 84, 8, 106, 30, 106, 120, 22, 120), White, 6)
            .Flat(Rect(34, 28, 38, 7, 3), 0x2E9BFA).Flat(Rect(34, 46, 60, 7, 3), 0x2E9BFA).Flat(Rect(34, 64, 52, 7, 3), 0x2E9BFA)
            .Part(Poly(2, 84, 8, 106, 30, 84, 30), Steel, 2)
            .Part("M80 116 Q48 96 61 82 Q72 74 80 87 Q88 74 99 82 Q112 96 80 116 Z", Red, 3),

        ["card_cramming"] = () => new IconKit()
            .Part(Rect(10, 92, 104, 28, 6), Red, 4).Flat(Rect(28, 100, 90, 12, 2), 0xFFFFFF)
            .Part(Rect(20, 64, 100, 28, 6), Blue, 4).Flat(Rect(16, 72, 86, 12, 2), 0xFFFFFF).Turn(-7)
            .Part(Rect(16, 34, 92, 26, 6), Teal, 4).Flat(Rect(34, 41, 80, 12, 2), 0xFFFFFF)
            .Part(Disc(64, 16, 17), Red, 5).Part(Oval(75, -2, 10, 5, -30), Lime, 2),

        ["card_cat"] = () => new IconKit()
            .Part(Poly(5, 14, 8, 56, 34, 16, 62), Orange, 4).Part(Poly(5, 114, 8, 112, 62, 72, 34), Orange, 4)
            .Part(Oval(64, 72, 55, 46), Orange, 8).Flat(Oval(64, 98, 28, 19), 0xFFF4E0).Flat(Poly(2, 55, 82, 73, 82, 64, 93), 0xF23A45)
            .Part(Oval(41, 66, 13, 12), Lime, 2).Flat(Oval(41, 66, 4, 10), Ink)
            .Part(Oval(87, 66, 13, 12), Lime, 2).Flat(Oval(87, 66, 4, 10), Ink),

        ["card_nagging"] = () => new IconKit()
            .Part(Rect(50, 18, 12, 24, 2), Steel, 2).Part(Rect(34, 8, 44, 13, 6), Red, 3)
            .Part("M14 38 L76 38 Q104 38 104 72 L80 72 Q80 62 70 62 L14 62 Z", Steel, 6).Part(Rect(6, 30, 14, 40, 5), Iron, 3)
            .Part("M92 80 Q112 104 106 114 Q92 130 78 114 Q72 104 92 80 Z", Blue, 4).Shine(Oval(86, 106, 3, 6, 20)),

        ["card_bow"] = () => new IconKit().Turn(-16)
            .Part(Poly(7, 28, 16, 100, 16, 94, 96, 34, 96), Iron, 7).Flat(Rect(20, 68, 90, 17, 0), 0xF23A45)
            .Part(Oval(64, 98, 58, 14), Iron, 4)
            .Part(Star(104, 24, 23, 5, 0.5f, 2), Gold, 3),
    };
}
