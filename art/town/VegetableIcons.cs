/*
 * Draws the vegetables as flat icons, one function to each name, each starting a new kit. Most set
 * a Turn first, so that the whole vegetable leans, and then stack parts from back to front. Radish
 * and carrot pass their turned kit through Leaves before the root is drawn.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>What grows in the roof garden.</summary>
sealed class VegetableIcons : ArtSet
{
    /// <summary>
    /// The leek's root star is centred on y 124, where the white stem ends, and is drawn before it,
    /// so only its lower half shows. The marrow's three stripes lie at y 48, 64 and 80, evenly
    /// about the middle of its body.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["radish"] = () => Leaves(new IconKit().Turn(18))
            .Part("M64 42 Q102 44 100 76 Q98 98 72 108 L64 126 L56 108 Q30 98 28 76 Q26 44 64 42 Z", Red, 8)
            .Flat(Oval(64, 118, 40, 18), 0xFBFDFF).Shine(Oval(46, 64, 5, 10, 30)),

        ["pea"] = () => new IconKit().Turn(-32)
            .Part(Rect(108, 44, 18, 10, 4), Teal, 2).Part("M2 60 Q60 14 118 48 Q112 100 60 98 Q20 96 2 60 Z", Teal, 6)
            .Part(Disc(34, 65, 15), Lime, 5).Part(Disc(62, 64, 17), Lime, 5).Part(Disc(91, 60, 15), Lime, 5),

        ["leek"] = () => new IconKit().Turn(35)
            .Part(Poly(4, 50, 70, 24, 8, 46, 2, 68, 64), Teal, 4).Part(Poly(4, 78, 70, 104, 8, 82, 2, 60, 64), Teal, 4)
            .Part(Poly(4, 50, 72, 53, -6, 75, -6, 78, 72), Lime, 4).Part(Star(64, 124, 15, 6, 0.55f, 2), Wood, 2)
            .Part(Rect(46, 56, 36, 68, 15), White, 7).Flat(Rect(44, 54, 40, 20, 0), 0xCBFF45),

        ["carrot"] = () => Leaves(new IconKit().Turn(32))
            .Part("M64 40 Q92 40 88 62 L70 126 Q64 136 58 126 L40 62 Q36 40 64 40 Z", Orange, 7)
            .Flat(Rect(38, 66, 24, 5, 2), 0xC65013).Flat(Rect(66, 84, 22, 5, 2), 0xC65013).Flat(Rect(48, 102, 16, 5, 2), 0xC65013),

        ["marrow"] = () => new IconKit().Turn(-32)
            .Part(Rect(108, 55, 22, 18, 5), Wood, 3).Part(Rect(2, 36, 114, 56, 28), Teal, 8)
            .Flat(Oval(58, 48, 44, 4), 0xCBFF45).Flat(Oval(58, 64, 52, 5), 0xCBFF45).Flat(Oval(58, 80, 44, 4), 0xCBFF45),

        ["tomato"] = () => new IconKit()
            .Part(Oval(64, 72, 54, 46), Red, 8).Shine(Oval(32, 62, 6, 12, 30))
            .Part(Star(64, 36, 30, 5, 0.4f, 2), Lime, 3).Part(Rect(59, 8, 11, 28, 5), Lime, 2),
    };

    /// <summary>
    /// Must run before the root is drawn: the middle leaf reaches down to y 48, and the roots start
    /// at 42 and 40 and so cover the stalks. The leaves take whatever Turn the kit already has.
    /// </summary>
    static IconKit Leaves(IconKit icon) => icon
        .Part(Oval(44, 28, 11, 24, -32), Lime, 4).Part(Oval(84, 28, 11, 24, 32), Lime, 4).Part(Oval(64, 22, 12, 26), Lime, 4);
}
