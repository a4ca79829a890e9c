/*
 * Draws the gadget icons as stacks of simple shapes, in coordinates that run from about 0 to 128
 * with the middle at 64. The dictionary maps an icon's name to a function that makes a new IconKit
 * and chains calls on it. Part adds a shape in a colour ramp, Flat one in a plain colour and Shine
 * a highlight. The order of the chain is the order of painting, so later shapes cover earlier
 * ones.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The gadgets: household things from the Lost Property Office.</summary>
sealed class GadgetIcons : ArtSet
{
    /// <summary>
    /// Nothing is drawn until an entry's function is called, and each call starts with an empty
    /// kit. Many shapes run on beneath the next one to hide their joints, so keep the order and the
    /// overlap when moving them. In the wind-up key both rings end at x 64, under the amber block
    /// from 51 to 77 that is painted after them; the flask's handle likewise starts at 74, under a
    /// body that reaches 88. Where Turn stands matters too: the pepper mill's three loose corns
    /// come before it and stay out of the tilt.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["gadget_wind_up_key"] = () => new IconKit().Turn(28)
            .Part(Rect(55, 56, 18, 52, 4), Steel, 4).Flat(Rect(55, 84, 18, 4, 0), 0x667AA3)
            .Part(Rect(49, 98, 30, 22, 5), Iron, 4)
            .Part(Ring(36, 36, 28, 11), Gold, 6).Shine(Oval(22, 22, 8, 4, -45), 0.85f)
            .Part(Ring(92, 36, 28, 11), Gold, 6)
            .Part(Rect(51, 22, 26, 46, 10), Amber, 5)
            .Part(Disc(64, 42, 7), Red, 2.5f),

        ["gadget_pepper_mill"] = () => new IconKit()
            .Part(Disc(14, 108, 5), Iron, 0).Part(Disc(30, 121, 5), Iron, 0).Part(Disc(12, 124, 4), Iron, 0)
            .Turn(32)
            .Part(Disc(64, 3, 9), Steel, 3)
            .Part("M46 44 L82 44 Q72 68 90 100 L38 100 Q56 68 46 44 Z", Wood, 7).Shine("M54 54 Q58 72 50 92 L55 92 Q62 72 58 54 Z", 0.55f)
            .Part(Oval(64, 27, 26, 20), Red, 7).Shine(Oval(53, 19, 9, 5, -25), 0.8f)
            .Part(Rect(43, 42, 42, 10, 5), Steel, 3)
            .Part(Rect(34, 97, 60, 16, 6), Steel, 4),

        ["gadget_oven_glove"] = () => new IconKit().Turn(14)
            .Part("M38 96 Q30 86 12 66 Q2 52 14 45 Q24 41 36 58 L36 40 Q36 6 70 6 Q104 6 104 42 Q104 76 96 96 Z", Red, 8)
            .Flat(Disc(58, 28, 6), 0xFFF4E0).Flat(Disc(84, 30, 6), 0xFFF4E0).Flat(Disc(70, 52, 6), 0xFFF4E0).Flat(Disc(47, 54, 5), 0xFFF4E0)
            .Flat(Disc(94, 56, 6), 0xFFF4E0).Flat(Disc(56, 78, 6), 0xFFF4E0).Flat(Disc(82, 78, 6), 0xFFF4E0).Flat(Disc(22, 60, 5), 0xFFF4E0)
            .Part(Ring(104, 114, 13, 6), Gold, 3)
            .Part(Rect(32, 92, 70, 26, 9), White, 5).Flat(Rect(32, 102, 70, 6, 0), 0x2E9BFA),

        ["gadget_sofa_cushion"] = () => new IconKit().Turn(-8)
            .Part(Disc(15, 17, 9), Gold, 3).Part(Disc(113, 17, 9), Gold, 3).Part(Disc(15, 111, 9), Gold, 3).Part(Disc(113, 111, 9), Gold, 3)
            .Part(
                "M16 18 Q30 22 44 17 Q64 12 84 17 Q98 22 112 18 Q108 32 113 46 Q118 64 113 82 Q108 96 112 110 Q98 106 84 111 "
                + "Q64 116 44 111 Q30 106 16 110 Q20 96 15 82 Q10 64 15 46 Q20 32 16 18 Z", Teal, 9)
            .Flat(Poly(1, 34, 36, 64, 59, 94, 36, 70, 64, 94, 92, 64, 69, 34, 92, 58, 64), 0x128A8A, 0.8f)
            .Shine(Oval(54, 28, 15, 4, -5), 0.7f)
            .Part(Disc(64, 64, 12), Gold, 4),

        ["gadget_tea_flask"] = () => new IconKit().Turn(10)
            .Part(Holed(Rect(74, 48, 40, 50, 14), Rect(84, 59, 19, 28, 7)), Steel, 3)
            .Part(Rect(26, 36, 62, 86, 13), Lime, 8)
            .Flat(Rect(26, 108, 62, 5, 0), 0x1F7A2B, 0.7f).Flat(Rect(26, 50, 62, 5, 0), 0x1F7A2B, 0.7f).Shine(Rect(33, 60, 5, 42, 2), 0.6f)
            .Part("M30 38 L34 12 Q35 6 42 6 L72 6 Q79 6 80 12 L84 38 Z", White, 5)
            .Part(Rect(24, 32, 66, 11, 5), Steel, 3)
            .Part("M59 99 C51 92 42 86 42 77 C42 66 55 64 59 73 C63 64 76 66 76 77 C76 86 67 92 59 99 Z", Red, 4),

        ["gadget_magnet_hat"] = () => new IconKit()
            .Part("M30 4 L52 4 L52 30 Q52 42 64 42 Q76 42 76 30 L76 4 L98 4 L98 30 Q98 64 64 64 Q30 64 30 30 Z", Red, 6)
            .Part(Rect(28, 0, 26, 18, 4), White, 3.5f).Part(Rect(74, 0, 26, 18, 4), White, 3.5f)
            .Part("M26 108 Q24 58 64 58 Q104 58 102 108 Z", Blue, 7)
            .Flat(Rect(20, 90, 90, 14, 0), 0xFFC42E).Shine(Oval(46, 73, 10, 5, -35), 0.75f)
            .Part("M6 104 Q64 110 122 104 Q126 124 64 124 Q2 124 6 104 Z", Blue, 5),
    };
}
