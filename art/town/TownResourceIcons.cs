/*
 * Draws the tokens, tickets and other goods of the town's modes as flat icons, one function to
 * each name, with a new kit at every call. The parts of a chain are painted in order, so backs and
 * handles come first and marks last. Where an icon holds several tilted things, each Turn gives
 * its own pivot and lasts until the next one.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>What the town's modes and machines are paid with, and what they pay.</summary>
sealed class TownResourceIcons : ArtSet
{
    /// <summary>
    /// Each A command draws a half circle of radius 12 between points 24 apart, here y 52 and 76.
    /// The last flag, 0, bends it inwards, so the notches reach x 110 and x 18. Moving a notch
    /// means changing its start and end together, or the radius no longer fits the gap.
    /// </summary>
    const string Ticket = "M14 30 L114 30 Q122 30 122 38 L122 52 A12 12 0 0 0 122 76 L122 90 Q122 98 114 98 L14 98 Q6 98 6 90 L6 76 "
        + "A12 12 0 0 0 6 52 L6 38 Q6 30 14 30 Z";

    /// <summary>
    /// The second earplug is the first moved by 46, 4, so a change to one outline has to be
    /// repeated in the other. The memo's amber triangle shares the slanted edge from 110, 88 to 86,
    /// 114 with the sheet, which makes the cut corner look folded over. The soup's white oval goes
    /// over the bowl and the orange one, 10 narrower at each side, leaves it showing as a rim. Each
    /// crouton turns about its own middle, or close to it, so its specks tilt with it and it stays
    /// in place.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["brass_token"] = () => new IconKit()
            .Part(Star(64, 64, 60, 12, 0.86f, 5), Amber, 7).Part(Disc(64, 64, 40), Teal, -4)
            .Part("M64 36 Q82 38 82 62 L88 78 L40 78 L46 62 Q46 38 64 36 Z", Gold, 3).Part(Disc(64, 84, 7), Gold, 2),

        ["gold_ticket"] = () => new IconKit().Turn(-18)
            .Part(Ticket, Gold, 6).Flat(Rect(28, 30, 4, 68, 0), 0xC2600F, 0.7f).Part(Star(72, 65, 26, 5, 0.5f, 2), White, 3),

        ["earplugs"] = () => new IconKit()
            .Turn(-22, 42, 70).Part("M20 104 L25 44 Q42 8 59 44 L64 104 Z", Orange, 7).Part(Rect(15, 94, 54, 18, 8), Gold, 3)
            .Turn(18, 88, 70).Part("M66 108 L71 48 Q88 12 105 48 L110 108 Z", Orange, 7).Shine(Oval(82, 52, 4, 12, 8))
            .Part(Rect(61, 98, 54, 18, 8), Gold, 3),

        ["fluff"] = () => new IconKit()
            .Part(Star(64, 68, 56, 11, 0.76f, 7), Steel, 8).Part(Star(46, 54, 26, 7, 0.72f, 5), White, 5)
            .Part(Disc(86, 84, 19), Red, 4).Flat(Disc(80, 84, 3.5f), 0x5C0A28).Flat(Disc(92, 84, 3.5f), 0x5C0A28),

        ["memo"] = () => new IconKit().Turn(-8)
            .Part(Poly(4, 18, 20, 110, 20, 110, 88, 86, 114, 18, 114), Gold, 6)
            .Flat(Rect(32, 50, 64, 7, 3), 0x7C3A0B).Flat(Rect(32, 68, 64, 7, 3), 0x7C3A0B).Flat(Rect(32, 86, 36, 7, 3), 0x7C3A0B)
            .Part(Poly(2, 110, 88, 86, 114, 86, 88), Amber, 2).Part(Disc(64, 22, 14), Red, 4),

        ["cheer"] = () => new IconKit().Turn(-20)
            .Part(Rect(34, 70, 18, 38, 6), Iron, 3).Part(Rect(8, 46, 32, 34, 8), Gold, 4)
            .Part(Poly(4, 32, 46, 98, 18, 98, 108, 32, 80), Red, 7).Flat(Rect(62, 10, 14, 108, 0), 0xFBFDFF)
            .Part(Rect(92, 12, 22, 102, 10), Gold, 4),

        ["grease"] = () => new IconKit()
            .Part("M32 52 Q28 30 50 30 Q54 12 72 10 Q68 22 80 28 Q100 30 96 52 Z", Gold, 6)
            .Part(Rect(18, 54, 92, 62, 10), Teal, 7).Part(Rect(12, 46, 104, 18, 8), Steel, 4)
            .Part("M64 70 Q82 92 76 102 Q64 114 52 102 Q46 92 64 70 Z", Gold, 3),

        ["soup"] = () => new IconKit()
            .Part(Poly(4, 76, 52, 100, 8, 114, 16, 90, 58), Steel, 3).Part(Rect(42, 100, 44, 16, 6), Red, 3)
            .Part("M8 54 L120 54 Q118 108 64 108 Q10 108 8 54 Z", Red, 7)
            .Flat(Disc(34, 84, 7), 0xFBFDFF).Flat(Disc(64, 92, 7), 0xFBFDFF).Flat(Disc(94, 84, 7), 0xFBFDFF)
            .Part(Oval(64, 54, 57, 19), White, 3).Part(Oval(64, 54, 47, 12), Orange, -2).Flat(Oval(48, 54, 7, 4), 0x7FE02B),

        ["crouton"] = () => new IconKit()
            .Turn(12, 64, 40).Part(Rect(38, 12, 52, 52, 10), Amber, 7).Flat(Disc(56, 32, 4), 0x8C4820).Flat(Disc(74, 42, 3), 0x38A332)
            .Turn(-14, 36, 86).Part(Rect(10, 60, 52, 52, 10), Wood, 7).Flat(Disc(28, 80, 4), 0x8C4820).Flat(Disc(44, 94, 3), 0x38A332)
            .Turn(8, 92, 88).Part(Rect(66, 62, 52, 52, 10), Amber, 7).Flat(Disc(84, 94, 4), 0x8C4820).Flat(Disc(100, 80, 3), 0x38A332),
    };
}
