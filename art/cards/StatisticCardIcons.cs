/*
 * Gives the icons of a third group of cards, and also those of `reroll`, `cocoa` and
 * `mystery_parcel`, whose keys lack the `card_` in front. As in the sister classes, `Icons` holds
 * functions, and each starts a new `IconKit` when it is called. Motifs such as `Bolt`, `Zap` and
 * `Cloud` come from `CardMotifs`, and its `Put` places the heart that two of the icons show.
 * `Sock` is the one helper of its own, for the card that needs the same sock twice; `card_sock`
 * draws a different one and doesn't use it.
 */
using Art.Pictures;
using static Art.Cards.CardMotifs;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Cards;

/// <summary>The cards that raise statistics, the pick-ups of a stage, and the dice for a new draw.</summary>
sealed class StatisticCardIcons : ArtSet
{
    /// <summary>
    /// Angles replace each other here too: `card_plaster` lays the same strip at 42 and at -42
    /// degrees to make a cross, then goes back to 0 so that the heart stands upright. The outline
    /// of that heart is also in `card_breakfast`, so a change belongs in both. In `card_other_sock`
    /// the inner call runs first: the blue sock is drawn at 16 degrees, and the gold one at -8 lies
    /// over it. The rungs of `card_ladder` come before the rails, which cover their ends. The dot
    /// of the question mark in `mystery_parcel` is a rope half a unit long.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["card_bolts"] = () => new IconKit().Turn(-38).Bolt(60, 62, 1.12f, Gold).Turn(0)
            .Part(Poly(4, 100, 66, 122, 92, 109, 92, 109, 116, 91, 116, 91, 92, 78, 92), Lime, 4),

        ["card_espresso"] = () => new IconKit()
            .Part(Rope("M44 36 C34 26 54 20 44 8", 8), White, 2).Part(Rope("M70 36 C60 26 80 20 70 8", 8), White, 2)
            .Part(Oval(60, 104, 54, 13), Steel, 4).Part(Ring(100, 70, 20, 9), White, 3)
            .Part("M16 52 H100 C100 88 84 106 58 106 C32 106 16 88 16 52 Z", White, 7)
            .Part(Oval(58, 53, 42, 11), White, 0).Flat(Oval(58, 53, 35, 7.5f), 0x6E3516).Zap(58, 85, 0.38f),

        ["card_two_for_one"] = () => new IconKit().Turn(-58).Bolt(66, 40, 0.85f, Steel).Turn(-24).Bolt(66, 92, 0.85f, Gold),

        ["card_elbows"] = () => new IconKit().Turn(-32)
            .Part(Rect(-8, 56, 70, 16, 6), Gold, 4)
            .Part(Oval(58, 64, 26, 48), White, 6).Flat(Oval(58, 64, 19, 36), 0xF23A45)
            .Flat(Oval(58, 64, 12, 23), 0xFFFFFF).Flat(Oval(58, 64, 7, 13), 0x5C0A28)
            .Part(Poly(4, 58, 56, 104, 56, 104, 40, 138, 64, 104, 88, 104, 72, 58, 72), Gold, 4),

        ["card_bouncy"] = () => new IconKit()
            .Part(Rect(14, 102, 84, 15, 6), Iron, 4).Part(Rope("M12 34 Q40 44 52 94 Q62 66 80 54", 12), White, 3)
            .Part(Disc(92, 40, 29), Orange, 6).Flat(Rope("M62 34 Q94 50 122 30", 10), 0xFFE45C).Shine(Oval(82, 24, 9, 5, -30)),

        ["card_sock"] = () => new IconKit().Turn(12)
            .Part("M46 20 H94 V78 Q94 96 80 104 L46 120 C18 128 8 96 28 86 L46 74 Z", Lime, 7)
            .Flat("M40 40 H100 V50 H40 Z M40 60 H100 V70 H40 Z", 0xFFFFFF)
            .Flat(Disc(22, 110, 22), 0xFFB520).Flat(Disc(96, 96, 19), 0xFFB520)
            .Part(Rect(41, 8, 58, 21, 6), White, 4).Part(Star(20, 44, 21, 4, 0.42f), Gold, 3),

        ["card_breakfast"] = () => new IconKit()
            .Part(Rope("M90 90 L118 118", 17), Wood, 4).Part(Disc(56, 56, 52), Iron, 6).Flat(Disc(56, 56, 43), 0x2C3660)
            .Part(Joined(Disc(46, 46, 25), Disc(68, 52, 23), Disc(54, 70, 22)), White, 4)
            .Part(Put("M0 18 C-30 0 -18 -24 0 -10 C18 -24 30 0 0 18 Z", 55, 55, 1.05f), Amber, 3).Shine(Oval(46, 48, 4, 3, -30)),

        ["card_umbrella"] = () => new IconKit().Turn(14)
            .Part(Rope("M64 8 V104 C64 122 40 122 40 104", 10), Wood, 3)
            .Part("M6 70 C6 0 122 0 122 70 Q102 54 84 70 Q64 54 44 70 Q26 54 6 70 Z", Gold, 7)
            .Flat("M64 14 Q42 34 44 72 H84 Q86 34 64 14 Z", 0xFFFFFF).Shine(Oval(30, 40, 11, 4, -48)),

        ["card_shoes"] = () => new IconKit().Turn(-12)
            .Part(Rope("M-2 52 H20 M-8 72 H20", 8), White, 2)
            .Part("M24 32 Q42 44 58 26 L70 28 Q78 58 104 64 Q124 70 122 92 H22 Z", Red, 7).Flat(Disc(120, 92, 27), 0xFFFFFF)
            .Flat(Rope("M60 48 L76 42 M68 60 L82 52", 6), 0xFFFFFF)
            .Flat(Star(44, 66, 14), 0xFFE45C).Part(Rect(18, 86, 108, 18, 8), White, 4),

        ["card_plaster"] = () => new IconKit().Turn(42)
            .Part(Rect(0, 42, 128, 44, 20), Wood, 5).Turn(-42)
            .Part(Rect(0, 42, 128, 44, 20), Orange, 5)
            .Flat(Joined(Disc(16, 57, 3), Disc(16, 71, 3), Disc(28, 64, 3), Disc(112, 57, 3), Disc(112, 71, 3), Disc(100, 64, 3)), 0x9A3E10)
            .Part(Rect(41, 44, 46, 40, 6), White, 3).Turn(0)
            .Flat(Put("M0 18 C-30 0 -18 -24 0 -10 C18 -24 30 0 0 18 Z", 64, 63, 0.85f), 0xF23A45),

        ["card_encore"] = () => new IconKit()
            .Part(Joined(Rope("M100 40 A44 44 0 1 0 104 80", 17), Poly(4, 120, 16, 122, 64, 76, 54)), Teal, 5)
            .Part(Star(62, 64, 29, 5, 0.52f, 3), Gold, 4),

        ["card_not_in"] = () => new IconKit()
            .Part(Rect(22, 6, 84, 116, 9), Blue, 7).Flat(Rect(34, 84, 60, 28, 5), 0x1D63CF)
            .Part(Disc(94, 74, 8), Gold, 3).Turn(-10)
            .Part(Rect(32, 28, 60, 38, 6), White, 3).Flat(Disc(62, 47, 14), 0xF23A45).Flat(Rect(52, 44, 20, 6, 1), 0xFFFFFF),

        ["card_ladder"] = () => new IconKit()
            .Part(Rect(38, 40, 52, 11, 3), Gold, 3).Part(Rect(32, 66, 64, 11, 3), Gold, 3).Part(Rect(26, 92, 76, 11, 3), Gold, 3)
            .Part(Poly(4, 38, 14, 52, 14, 30, 122, 14, 122), Wood, 4).Part(Poly(4, 76, 14, 90, 14, 114, 122, 98, 122), Wood, 4)
            .Part(Rect(30, 6, 68, 17, 6), Blue, 4),

        ["card_manager"] = () => new IconKit()
            .Part(Rect(58, 26, 12, 22, 2), Steel, 2).Part(Rect(46, 18, 36, 13, 6), Steel, 3)
            .Part("M16 94 Q16 42 64 42 Q112 42 112 94 Z", Gold, 8).Shine(Oval(42, 62, 12, 5, -42))
            .Part(Rect(6, 90, 116, 20, 8), Iron, 4),

        ["card_other_sock"] = () => Sock(Sock(new IconKit().Turn(16), -14, Blue).Turn(-8), 22, Gold)
            .Part(Star(108, 22, 19, 4, 0.4f, 1.5f), White, 2),

        ["reroll"] = () => new IconKit().Turn(14).Part(Rect(16, 16, 96, 96, 20), White, 7)
            .Flat(Joined(Disc(40, 40, 10), Disc(88, 40, 10), Disc(40, 88, 10), Disc(88, 88, 10)), 0x2C3660)
            .Flat(Disc(64, 64, 10), 0xF23A45),

        ["cocoa"] = () => new IconKit()
            .Part(Cloud(54, 34, 0.95f), White, 4).Part(Ring(96, 76, 24, 11), Lime, 4)
            .Part(Rect(16, 42, 78, 74, 14), Lime, 7)
            .Flat("M10 40 H100 V56 Q84 70 76 56 Q62 76 48 56 Q32 66 10 54 Z", 0x7C3A0B).Zap(55, 90, 0.46f),

        ["mystery_parcel"] = () => new IconKit()
            .Part(Oval(46, 22, 20, 12, 24), Gold, 3).Part(Oval(82, 22, 20, 12, -24), Gold, 3)
            .Part(Rect(18, 46, 92, 72, 8), Lime, 7).Flat(Rope("M50 74 C50 58 78 58 78 73 C78 84 64 82 64 93 M64 107 V107.5", 10), 0xFFFFFF)
            .Part(Rect(10, 30, 108, 24, 6), Lime, 4).Flat(Rect(54, 28, 20, 28, 0), 0xFFDE52),
    };

    /// <summary>
    /// Only `x` moves the sock; its heights are fixed. The wool goes from `x + 6` at the toe to `x
    /// + 76` at the leg, so the sock at -14 covers -8 to 62 and the one at 22 covers 28 to 98, and
    /// they overlap between 28 and 62. The stripe is wider than the leg and relies on being cut off
    /// at the wool, so it has to follow that `Part` directly, before the white cuff. The kit is
    /// returned so that the caller can turn it and go on.
    /// </summary>
    static IconKit Sock(IconKit kit, float x, Ramp wool) => kit
        .Part(Poly(14, x + 40, 16, x + 76, 16, x + 76, 98, x + 22, 122, x + 6, 96, x + 40, 76), wool, 6)
        .Flat(Rect(x + 30, 44, 50, 9, 0), 0xFFFFFF)
        .Part(Rect(x + 36, 10, 44, 18, 5), White, 3);
}
