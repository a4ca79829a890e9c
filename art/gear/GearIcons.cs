/*
 * Supplies the icons for the equipment slots, a joker for each slot, and the marks and tools
 * around them. The slots table holds a name, a colour ramp and a function that makes the sign's
 * path. Icons starts from the hand-drawn entries in Marks and adds two icons per table row, a
 * plain white sign and a jester's cap that carries the same sign. A new row in the table is
 * therefore enough to get both.
 */
using SkiaSharp;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The signs of the slots, their jokers, and the marks and tools of the gear windows.</summary>
sealed class GearIcons : ArtSet
{
    /// <summary>One solid shape each, so that it reads in a cell's corner and can be printed on a joker.</summary>
    static readonly (string Name, Ramp Ramp, Func<SKPath> Sign)[] slots =
    [
        ("main", Blue, () => Poly(6, 8, 26, 120, 26, 120, 62, 76, 62, 70, 78, 56, 78, 48, 112, 12, 112, 24, 62, 8, 56)),
        ("special", Orange, () => Star(64, 64, 60, 8, 0.58f, 3)),
        ("ultimate", Violet, () => Poly(5, 8, 28, 38, 58, 64, 14, 90, 58, 120, 28, 108, 108, 20, 108)),
        ("attack", Red, () => Poly(
            4, 118, 10, 114, 42, 66, 86, 80, 100, 68, 112, 48, 94, 24, 120, 8, 104, 34, 80, 16, 60, 28, 48, 42, 62, 86, 14)),
        ("armor", Teal, () => SKPath.ParseSvgPathData("M64 8 L114 24 Q116 86 64 120 Q12 86 14 24 Z")),
        ("support", Lime, () => Poly(
            6, 44, 10, 84, 10, 84, 44, 118, 44, 118, 84, 84, 84, 84, 118, 44, 118, 44, 84, 10, 84, 10, 44, 44, 44)),
    ];

    public override Dictionary<string, Func<IconKit>> Icons
    {
        get
        {
            // Marks returns a new dictionary on each read, so adding to it here leaves nothing
            // behind for the next call.
            var icons = Marks;
            // A row named "main" becomes "slot_main" and "joker_main". The indexer replaces an
            // existing key silently, so a row must not be called "pocket" or "all", which Marks
            // already uses with "slot_".
            foreach (var (name, ramp, sign) in slots)
            {
                icons["slot_" + name] = () => new IconKit().Part(sign(), White, 6);
                // The sign's function runs inside the lambda, so each drawing gets a path of its
                // own. Joker needs that, because it changes the path it receives.
                icons["joker_" + name] = () => Joker(ramp, sign());
            }
            return icons;
        }
    }

    /// <summary>A jester's cap with the slot's sign on it.</summary>
    static IconKit Joker(Ramp ramp, SKPath sign)
    {
        // Shrinks the path in place to 0.34 and moves it onto the cap: the middle (64, 64) lands
        // near (63.8, 77.8), and a sign from 8 to 120 ends up between about 59 and 97 in height.
        // That keeps it above the white band, which starts at 101.
        sign.Transform(SKMatrix.CreateScaleTranslation(0.34f, 0.34f, 42, 56));
        // The sign comes after the coloured cap so that it shows, and the band comes last to cover
        // the lower edges of both cap shapes at 104.
        return new IconKit()
            .Part("M30 104 Q34 62 10 56 Q22 26 52 52 L76 52 Q106 26 118 56 Q94 62 98 104 Z", Gold, 6)
            .Part("M34 104 Q36 40 64 16 Q92 40 94 104 Z", ramp, 7)
            .Part(Disc(10, 62, 10), ramp, 3).Part(Disc(118, 62, 10), ramp, 3).Part(Disc(64, 14, 10), Gold, 3)
            .Part(sign, White, 2)
            .Part(Rect(24, 101, 80, 19, 8), White, 4);
    }

    /// <summary>
    /// Painting order builds the depth here as well: the toolbox covers the foot of its handle, and
    /// the thumb of "might" comes last to lie across palm and fingers. In "glue" the drop stands
    /// before Turn, so only the bottle leans.
    /// </summary>
    static Dictionary<string, Func<IconKit>> Marks => new()
    {
        ["slot_pocket"] = () => new IconKit()
            .Part(Poly(9, 16, 20, 112, 20, 112, 90, 64, 118, 16, 90), White, 6)
            .Part(Poly(5, 12, 14, 116, 14, 116, 40, 64, 58, 12, 40), White, 4).Part(Disc(64, 42, 8), Steel, 0),

        ["slot_all"] = () => new IconKit()
            .Part(Rect(10, 10, 48, 48, 10), White, 5).Part(Rect(70, 10, 48, 48, 10), White, 5)
            .Part(Rect(10, 70, 48, 48, 10), White, 5).Part(Rect(70, 70, 48, 48, 10), White, 5),

        ["item_special"] = () => new IconKit().Part(Star(64, 64, 60, 4, 0.42f, 4), Violet, 6),
        ["item_up"] = () => new IconKit().Part(Poly(6, 64, 6, 120, 68, 88, 68, 88, 120, 40, 120, 40, 68, 8, 68), Lime, 7),
        ["item_next"] = () => new IconKit().Part(Poly(6, 122, 64, 62, 120, 62, 88, 8, 88, 8, 40, 62, 40, 62, 8), Gold, 7),

        ["toolbox"] = () => new IconKit()
            .Part(Holed(Rect(38, 14, 52, 40, 12), Rect(49, 25, 30, 26, 4)), Iron, 3)
            .Part(Rect(10, 60, 108, 54, 9), Red, 7)
            .Part(Poly(7, 20, 38, 108, 38, 122, 70, 6, 70), Red, 6).Shine(Rect(26, 45, 34, 5, 2), 0.6f)
            .Part(Rect(26, 60, 17, 26, 4), Gold, 3).Part(Rect(85, 60, 17, 26, 4), Gold, 3),

        ["glue"] = () => new IconKit()
            .Part("M14 26 Q30 46 24 55 Q14 64 5 55 Q0 46 14 26 Z", White, 3)
            .Turn(-32)
            .Part(Poly(4, 62, -4, 70, -4, 78, 28, 54, 28), Orange, 4)
            .Part("M38 58 Q38 38 56 38 L76 38 Q94 38 94 58 L94 112 Q94 122 84 122 L48 122 Q38 122 38 112 Z", White, 7)
            .Flat(Rect(38, 62, 56, 44, 0), 0x2E9BFA)
            .Part(Rect(47, 24, 38, 17, 5), Orange, 4)
            .Part(Star(66, 85, 18, 5, 0.52f, 2), Gold, 3),

        ["glue_line"] = () => new IconKit()
            .Part("M6 62 Q8 46 26 50 Q44 56 62 49 Q82 42 100 51 Q122 48 122 64 Q120 78 104 77 Q100 77 99 88 Q92 98 86 88 Q85 76 70 75"
                + " Q54 74 51 80 Q48 104 40 103 Q31 101 31 82 Q28 76 18 77 Q6 76 6 62 Z", White, 4)
            .Shine(Rect(22, 56, 62, 4, 2), 0.6f),

        ["recycle"] = () => new IconKit()
            .Part("M60 14 A52 52 0 1 1 12 72 L36 68 A28 28 0 1 0 60 38 L60 56 L22 26 L60 -4 Z", White, 5),

        ["might"] = () => new IconKit()
            .Part(Rect(34, 94, 62, 26, 6), Blue, 5)
            .Part(Rect(22, 34, 86, 66, 20), Gold, 7)
            .Part(Rect(86, 22, 22, 42, 10), Gold, 4).Part(Rect(65, 13, 22, 50, 10), Gold, 4)
            .Part(Rect(44, 9, 22, 52, 10), Gold, 4).Part(Rect(23, 14, 22, 46, 10), Gold, 4)
            .Part(Rect(14, 54, 56, 24, 12), Gold, 4),
    };
}
