/*
 * Draws the advertisement signs as chains of filled shapes, handed out by name. The table holds
 * functions, so a drawing is made only when its entry is called, and from a new kit. Adding a
 * shape changes the kit in place and also returns it, which is why some results are chained and
 * others dropped. Later shapes cover earlier ones, so whatever lies behind has to come first, and
 * a turn holds for the shapes after it until the next turn replaces it.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The signs for advertisements, and the posters of the town's businesses.</summary>
sealed class AdvertArt : ArtSet
{
    /// <summary>
    /// Plain colours for flat fills; the shaded parts take a ramp instead.
    /// </summary>
    const uint Dark = IconKit.Ink, Paper = 0xFFFFFF;

    /// <summary>
    /// The dictionary is built anew on each read. A key entered twice would not throw: the later
    /// entry silently replaces the earlier one.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["ad_screen"] = () => Telly().Part(Poly(3, 50, 53, 86, 73, 50, 94), Red, 2),
        ["no_ads"] = () => Telly()
            .Flat("M32 66 Q43 80 54 66 L54 73 Q43 86 32 73 Z", Dark).Flat("M68 66 Q79 80 90 66 L90 73 Q79 86 68 73 Z", Dark)
            .Part(Poly(1, 86, 4, 120, 4, 120, 14, 103, 32, 120, 32, 120, 43, 86, 43, 86, 33, 103, 15, 86, 15), Blue, 2),
        ["advert_bakery"] = Loaf,
        ["advert_tram"] = Tram,
        ["advert_lost"] = Suitcase,
        ["advert_wool"] = Wool,
        ["advert_chips"] = Gull,
        ["advert_radio"] = Radio,
        ["advert_swim"] = Duck,
        ["advert_crows"] = Crow,
    };

    /// <summary>
    /// The aerials come first, so that the case, which starts at y 32, covers their lower ends at
    /// 34 to 40. Signs laid on the screen have to fit x 17 to 111 and y 43 to 104, as the triangle
    /// of ad_screen does with 50 to 86 and 53 to 94.
    /// </summary>
    static IconKit Telly() => new IconKit()
        .Part(Poly(2, 34, 12, 42, 7, 64, 34, 56, 40), Steel, 0).Part(Poly(2, 86, 12, 78, 7, 56, 34, 64, 40), Steel, 0)
        .Part(Rect(6, 32, 116, 84, 16), Orange, 5)
        .Part(Rect(17, 43, 94, 61, 10), White, -3);

    /// <summary>
    /// Everything scales with size: at size 5 the pupil's radii are 4 and 5, and a glint of radius
    /// 1.5 sits 1.25 to the left and 2 above the middle. The kit comes back, so calls can be nested
    /// for a pair of eyes or followed by more shapes.
    /// </summary>
    static IconKit Eye(IconKit kit, float x, float y, float size) =>
        kit.Flat(Oval(x, y, size * 0.8f, size), Dark).Flat(Disc(x - size * 0.25f, y - size * 0.4f, size * 0.3f), Paper);

    /// <summary>Looks sorry, in a baker's hat.</summary>
    static IconKit Loaf()
    {
        var kit = new IconKit()
            .Part(Rect(2, 106, 124, 11, 5), Wood, 3)
            .Part("M10 88 Q6 48 64 48 Q122 48 118 88 Q118 108 100 108 L28 108 Q10 108 10 88 Z", Amber, 6)
            .Flat(Oval(24, 70, 3, 9, 35), 0xFFE9B8).Flat(Oval(104, 70, 3, 9, -35), 0xFFE9B8)
            .Flat(Oval(38, 90, 7, 4), 0xFF7264, 0.7f).Flat(Oval(90, 90, 7, 4), 0xFF7264, 0.7f)
            .Flat(Oval(47, 70, 6, 1.5f, -22), 0x6E300A).Flat(Oval(81, 70, 6, 1.5f, 22), 0x6E300A)
            .Flat("M56 93 Q64 97 72 93 Q64 104 56 93 Z", 0x6E300A);
        // The turn comes after the face, so only the hat is tilted; set any earlier, it would tilt
        // the eyes as well.
        return Eye(Eye(kit, 49, 81, 5.5f), 79, 81, 5.5f).Turn(-8)
            .Part("M44 44 Q26 40 30 24 Q34 12 48 16 Q54 2 68 3 Q82 4 86 16 Q100 13 103 26 Q104 40 88 44 Z", White, 5)
            .Part(Rect(43, 40, 46, 15, 4), White, 3).Flat(Rect(43, 46, 46, 4, 0), 0xF23A45);
    }

    /// <summary>Asleep on its rails.</summary>
    static IconKit Tram() => new IconKit()
        .Part(Rect(8, 116, 112, 7, 3), Iron, 2)
        .Part(Rect(32, 104, 15, 14, 4), Iron, 2).Part(Rect(81, 104, 15, 14, 4), Iron, 2)
        .Part(Poly(1, 74, 22, 94, 3, 98, 6, 80, 24), Steel, 0)
        .Part(Rect(20, 28, 88, 80, 16), Red, 6).Flat(Rect(20, 76, 88, 7, 0), 0xFFE9B8).Flat("M55 90 Q64 93 73 90 Q64 102 55 90 Z", 0x5C0A28)
        .Part(Rect(17, 22, 94, 14, 7), White, 3)
        .Part(Rect(28, 42, 33, 29, 6), Blue, -2).Flat("M35 55 Q44 64 54 55 L54 59 Q44 68 35 59 Z", Dark)
        .Shine(Poly(0, 30, 50, 38, 42, 43, 42, 30, 55), 0.5f)
        .Part(Rect(67, 42, 33, 29, 6), Blue, -2).Flat("M74 55 Q83 64 93 55 L93 59 Q83 68 74 59 Z", Dark)
        .Part(Disc(37, 93, 7), Gold, 2).Part(Disc(91, 93, 7), Gold, 2)
        .Part(Disc(60, 19, 15), Gold, 3).Flat(Ring(60, 15.5f, 7, 3), Dark).Flat("M63 15 L67 15.5 Q68 29 55 29 L55 25 Q63 26 63 15 Z", Dark);

    /// <summary>Somebody has been waiting in it for a long time.</summary>
    static IconKit Suitcase() => new IconKit()
        .Part("M86 44 L98 6 Q102 -2 110 2 Q118 7 113 16 L108 13 Q110 8 106 7 Q104 7 103 10 L92 46 Z", Violet, 2)
        .Part(Rect(13, 48, 102, 30, 4), Iron, -3).Flat(Rect(13, 48, 102, 30, 0), Dark, 0.8f)
        .Flat(Oval(52, 64, 7, 6), 0xFFF27A).Flat(Oval(72, 64, 7, 6), 0xFFF27A).Flat(Disc(54, 65, 3), Dark).Flat(Disc(74, 65, 3), Dark)
        .Part(Rect(8, 72, 112, 44, 9), Wood, 5).Flat(Rect(28, 72, 9, 44, 0), 0x8C4820).Flat(Rect(91, 72, 9, 44, 0), 0x8C4820)
        .Flat(Disc(56, 98, 9), 0x5FF0CF).Flat(Star(56, 98, 6, 5, 0.5f, 0.5f), Paper).Flat(Rect(68, 86, 16, 11, 2), 0xFFDE52)
        .Part("M14 70 L28 70 L28 98 Q28 106 20 106 L8 106 Q0 104 3 96 Q5 92 14 92 Z", White, 2)
        .Flat(Rect(12, 76, 18, 4, 0), 0xF23A45).Flat(Rect(12, 84, 18, 4, 0), 0xF23A45)
        .Turn(-5)
        .Part(Holed(Rect(48, 14, 34, 22, 8), Rect(55, 20, 20, 10, 3)), Iron, 2)
        .Part(Rect(8, 30, 112, 26, 9), Wood, 5).Flat(Rect(28, 30, 9, 26, 0), 0x8C4820).Flat(Rect(91, 30, 9, 26, 0), 0x8C4820)
        .Part(Rect(58, 47, 12, 10, 3), Gold, 2);

    static IconKit Wool()
    {
        // Needles and knobs come before the ball, which hides their points. The left needle, 36
        // long each way and leaning 32 degrees, runs from its knob near (19, 5) down to about (57,
        // 65), well inside the disc of radius 43.
        var kit = new IconKit()
            .Part(Oval(38, 34, 3, 36, -32), Steel, 1).Part(Disc(19, 5, 6), Gold, 2)
            .Part(Oval(88, 34, 3, 36, 32), Steel, 1).Part(Disc(107, 5, 6), Gold, 2)
            .Part("M70 98 Q96 108 116 92 L126 112 Q98 128 62 118 Z", Teal, 3)
            .Flat(Oval(92, 112, 4, 16, -6), Paper).Flat(Oval(110, 106, 4, 16, -22), Paper)
            .Part(Disc(60, 76, 43), Red, 7);
        // Strands are arcs of rings 1.5 wide about (20, 130), a point outside the ball and some 67
        // from its middle. Circles about it cross the ball at radii from 24 to 110, so the five
        // radii of 52, 65, 78, 91 and 104 all mark it.
        for (int strand = 0; strand < 5; strand++) kit.Flat(Ring(20, 130, 52 + strand * 13, 50.5f + strand * 13), 0xB4183C, 0.6f);
        kit.Flat("M50 94 Q60 99 70 94 Q60 108 50 94 Z", 0x5C0A28);
        // Both pupils sit 1 to the right of their discs' middles, at 45 and 77, so the eyes look
        // the same way.
        foreach (float x in new[] { 44, 76 }) Eye(kit.Part(Disc(x, 74, 14), Gold, 2).Part(Disc(x, 74, 10), White, 0), x + 1, 75, 4.5f);
        return kit;
    }

    /// <summary>The insurer: a seagull in a bowler hat, with a chip in its beak.</summary>
    static IconKit Gull()
    {
        // The wing's outline runs past the body at the left and below, to x 0 and y 122, so a
        // change to the body's edge there has to be checked against it.
        var kit = new IconKit()
            .Part("M8 120 Q2 88 22 70 Q16 28 48 28 Q76 28 72 66 Q84 90 76 120 Z", White, 6)
            .Flat("M4 122 Q0 90 20 82 Q38 96 30 122 Z", 0x9DB0CE);
        // The chip in the beak is tilted about (90, 58), close to its own middle. The turn is then
        // set back to 0, so that the beak stays level and covers the chip where it is held.
        Eye(kit, 55, 48, 5).Flat(Oval(55, 42, 9, 2, 16), Dark)
            .Part(Poly(2, 54, 80, 64, 80, 62, 88, 68, 108, 60, 116, 52, 108, 56, 88), Red, 2)
            .Part("M28 28 Q28 6 48 6 Q68 6 68 28 Z", Iron, 4).Flat(Rect(26, 20, 44, 5, 0), 0xF23A45).Part(Rect(20, 26, 56, 7, 3), Iron, 2)
            .Turn(14, 90, 58).Part(Rect(86, 40, 8, 34, 2), Gold, 2).Turn(0)
            .Part("M64 52 Q90 48 102 60 Q104 66 98 64 L64 66 Q58 59 64 52 Z", Orange, 3);
        // Fans the chips out from (104, 120), on the middle line of each one: the angles are -16,
        // -5, 6 and 17 degrees. The odd ones start 5 lower, so the tops are uneven.
        for (int chip = 0; chip < 4; chip++) kit.Turn(chip * 11 - 16, 104, 120).Part(Rect(100, 74 + chip % 2 * 5, 8, 36, 2), Gold, 2);
        // The last chip leaves a turn of 17 degrees behind, so it is cleared before the bag is
        // drawn. The bag comes after the chips to hide their lower ends.
        return kit.Turn(0).Part(Poly(3, 83, 94, 125, 94, 118, 122, 90, 122), Red, 3)
            .Flat(Rect(93, 92, 6, 32, 0), Paper).Flat(Rect(108, 92, 6, 32, 0), Paper);
    }

    static IconKit Radio()
    {
        var kit = new IconKit()
            .Part(Poly(2, 22, 4, 38, 4, 30, 18, 40, 18, 18, 42, 23, 26, 13, 26), Gold, 2)
            .Part(Poly(1, 78, 46, 104, 12, 108, 15, 84, 48), Steel, 0).Part(Star(107, 12, 14, 8, 0.5f, 1), Gold, 2)
            .Part(Rect(20, 108, 16, 12, 4), Iron, 2).Part(Rect(92, 108, 16, 12, 4), Iron, 2)
            .Part(Rect(6, 44, 116, 68, 16), Teal, 6)
            .Part(Rect(32, 88, 64, 16, 7), White, -2);
        // Six lines part the mouth, x 32 to 96, into seven teeth. They start at 40, 49.5 and so on
        // to 87.5, which leaves gaps of 8 and a last one of 7.
        for (int tooth = 0; tooth < 6; tooth++) kit.Flat(Rect(40 + tooth * 9.5f, 88, 1.5f, 16, 0), 0x4A5780);
        // This eye is larger than the next, with radius 15 against 12, and the two pupils are
        // shifted towards each other.
        Eye(kit.Part(Disc(42, 68, 15), White, 3), 45, 66, 6);
        Eye(kit.Part(Disc(86, 69, 12), White, 3), 84, 72, 4);
        // The knob turns about (112, 52), the middle of its own rectangle, so it tilts without
        // moving away from its place.
        return kit.Turn(35, 112, 52).Part(Rect(98, 47, 28, 10, 4), Amber, 1).Flat(Rect(108, 47, 8, 10, 0), 0xFFE9B8);
    }

    /// <summary>The teacher wears a swimming ring.</summary>
    static IconKit Duck()
    {
        var kit = new IconKit()
            .Part("M8 62 Q22 76 44 70 L92 68 Q108 104 64 106 Q14 108 8 62 Z", Gold, 6)
            .Part(Disc(74, 48, 25), Gold, 5).Flat(Oval(72, 60, 6, 3.5f), 0xFF7264, 0.7f);
        // The order stacks the bather: the hat is tilted by itself and the turn cleared, then the
        // ring goes over the body, and the water comes last to cover the ring's lower edge.
        return Eye(kit, 81, 48, 5)
            .Part("M92 50 Q110 46 120 52 Q116 66 92 63 Q88 56 92 50 Z", Orange, 3).Flat(Oval(106, 56, 13, 0.9f, -4), 0x5E210B)
            .Turn(-10, 74, 30).Part(Rect(18, 26, 36, 8, 4), Iron, 2)
            .Part(Rect(51, 10, 48, 24, 7), Steel, 4).Part(Rect(47, 30, 56, 7, 3), Steel, 2).Turn(0)
            .Part(Rect(14, 84, 100, 25, 12), White, 4).Flat(Rect(30, 84, 18, 25, 0), 0xF23A45).Flat(Rect(78, 84, 18, 25, 0), 0xF23A45)
            .Part(
                "M2 106 Q12 98 22 106 Q32 112 43 105 Q54 99 64 106 Q75 112 85 105 "
                + "Q96 99 106 106 Q116 111 126 104 Q126 124 108 124 L20 124 Q2 124 2 106 Z", Blue, 4);
    }

    /// <summary>Very much at home on the scarecrow's hat.</summary>
    static IconKit Crow()
    {
        // The scarecrow is built first, since its hat and then the crow have to lie over it.
        var kit = new IconKit()
            .Part(Poly(2, 34, 76, 94, 76, 112, 108, 98, 102, 98, 116, 30, 116, 30, 102, 16, 108), Gold, 3)
            .Part(Disc(64, 96, 28), Amber, 5).Flat("M50 106 Q64 114 78 106 Q64 122 50 106 Z", 0x6E300A)
            .Flat(Poly(1, 64, 97, 69, 106, 59, 106), 0xF23A45);
        // These eyes are the scarecrow's. Their tops are at about y 90, just under the brim, which
        // ends at 86; moving either one can hide the eyes.
        Eye(Eye(kit, 52, 95, 4.5f), 76, 95, 4.5f)
            .Part(Poly(6, 44, 50, 84, 50, 92, 80, 36, 80), Lime, 4).Flat(Rect(34, 68, 60, 7, 0), 0xF23A45)
            .Part(Rect(14, 76, 100, 10, 5), Lime, 3)
            .Part(Poly(2, 88, 12, 106, 19, 88, 25), Orange, 2)
            .Part("M26 22 L50 30 Q60 28 62 16 Q66 2 80 4 Q94 8 91 26 Q90 52 64 53 Q42 52 26 22 Z", Iron, 4)
            .Flat("M46 34 Q62 30 74 36 Q64 52 46 34 Z", 0x3B466C)
            .Flat(Disc(80, 16, 5.5f), Paper);
        // The crow's pupil has to follow the white disc at (80, 16) that it lies on.
        return Eye(kit, 81, 16, 3);
    }
}
