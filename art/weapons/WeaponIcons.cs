/*
 * Draws the flat item pictures of the weapons, each as a chain of calls on an IconKit that adds
 * one piece after another. Later pieces cover earlier ones, so a chain runs from back to front,
 * and moving a call changes what is hidden. Turn sets the angle for the pieces that come after it
 * and replaces the angle before it. The four helpers start a kit or add a group of pieces and
 * return the kit, so that the chain can go on.
 */
using Art.Pictures;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Weapons;

/// <summary>The weapons as items.</summary>
sealed class WeaponIcons : ArtSet
{
    /// <summary>
    /// Makes a new kit on each call, so icons never share pieces. The angle is set before a piece
    /// is added, and so the whole weapon leans by 32 degrees unless a later Turn changes it.
    /// </summary>
    static IconKit Tilted() => new IconKit().Turn(-32);
    /// <summary>
    /// Adds the grip first, so that the body drawn afterwards covers its top. All four corners
    /// shift with x: at the default 22 the top runs from 28 to 50 and the bottom from 20 to 42, a
    /// slant of 8 to the left. The jam lobber passes 6 to bring the grip under its stock.
    /// </summary>
    static IconKit WithGrip(Ramp ramp, float x = 22) => Tilted().Part(Poly(5, x + 6, 70, x + 28, 70, x + 20, 108, x - 2, 108), ramp, 4);

    /// <summary>
    /// The values are functions, so reading the table draws nothing; an icon is made when its
    /// function is called, and made afresh each time. Keys are the weapon's shape name with "_icon"
    /// added, except for the plate rack, whose icon is "boomerang_plate_icon". The bagpipes show
    /// why the order of Turn matters: the drones and the blowpipe each set an angle about (60, 84),
    /// and Turn(0) then sets the kit upright before the bag is drawn over their lower ends. Without
    /// it the bag and its stripes would take the blowpipe's 118 degrees.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["riveter_icon"] = () => WithGrip(Iron)
            .Part(Rect(80, 49, 36, 20, 3), Iron, 3).Part(Poly(4, 106, 40, 122, 40, 136, 49, 136, 69, 122, 78, 106, 78), Gold, 4)
            .Part(Rect(8, 42, 80, 36, 9), Blue, 6).Part(Rect(14, 28, 66, 22, 8), White, 5).Flat(Rect(26, 35, 42, 7, 3), 0x2ED0FA)
            .Part(Disc(68, 84, 19), Gold, 5).Part(Disc(68, 84, 7), Amber, -3),

        ["door_knocker_icon"] = () => Tilted()
            .Part(Poly(6, -8, 58, 70, 46, 70, 76, 30, 78, -2, 98), Wood, 6).Part(Rect(44, 44, 12, 38, 3), Gold, 3)
            .Part(Rect(66, 14, 58, 96, 10), Blue, 7).Flat(Rect(75, 23, 40, 78, 6), 0x1D63CF, 0.55f)
            .Part(Ring(95, 70, 27, 15), Gold, 4).Part(Disc(95, 42, 13), Gold, 4).Shine(Oval(91, 38, 5, 3, -30)),

        ["twin_stapler_icon"] = () => Stapler(Stapler(Tilted(), 14, -6, Gold), 0, 48, Blue),

        ["leaf_blower_icon"] = () => Tilted()
            .Part(Oval(140, 46, 15, 8, -30), Lime, 2).Part(Oval(142, 76, 13, 7, 25), Orange, 2)
            .Part(Ring(34, 34, 24, 13), Iron, 3).Part(Rect(54, 49, 52, 24, 3), Blue, 4)
            .Part(Poly(3, 100, 48, 122, 42, 122, 80, 100, 74), White, 4)
            .Part(Disc(34, 70, 36), Gold, 7).Part(Disc(34, 70, 22), Iron, -3).Flat(Star(34, 70, 19, 5, 0.35f, 2), 0xFFFFFF),

        ["bagpipes_icon"] = () => DronePipe(DronePipe(DronePipe(new IconKit(), -42, 14), -14, -2), 16, 10).Turn(118, 60, 84)
            .Part(Rect(54, 20, 12, 50, 3), Wood, 3).Part(Poly(3, 46, 10, 74, 10, 66, 26, 54, 26), White, 3).Turn(0)
            .Part(Oval(56, 86, 44, 33, -12), Blue, 7)
            .Flat(Rect(34, 50, 8, 72, 0), 0xFFDE52).Flat(Rect(68, 50, 8, 72, 0), 0xFFDE52)
            .Flat(Rect(8, 72, 96, 7, 0), 0xFFFFFF, 0.7f).Flat(Rect(8, 94, 96, 7, 0), 0xFFFFFF, 0.7f),

        ["hot_sauce_icon"] = () => Tilted()
            .Part("M122 62 Q124 42 142 44 Q140 50 158 48 Q152 56 166 62 Q150 84 134 80 Q122 76 122 62 Z", Gold, 4)
            .Flat(Oval(134, 63, 9, 7), 0xFFF9C4)
            .Part("M12 34 L62 34 Q78 34 88 50 L98 50 L98 74 L88 74 Q78 90 62 90 L12 90 Q2 90 2 80 L2 44 Q2 34 12 34 Z", Orange, 7)
            .Part(Poly(3, 94, 46, 110, 46, 112, 55, 124, 58, 124, 66, 112, 69, 110, 78, 94, 78), Lime, 4)
            .Part(Rect(16, 34, 46, 56, 2), White, 4).Part("M30 46 Q44 42 48 54 Q52 74 26 82 Q38 68 30 56 Z", Red, 2.5f),

        ["pocket_lighthouse_icon"] = () => new IconKit().Turn(24)
            .Part(Poly(4, 64, 34, 122, 12, 122, 54), Gold, 0).Flat("M64 34 L124 24 L124 42 Z", 0xFFF9C4)
            .Part(Poly(3, 47, 48, 81, 48, 90, 116, 38, 116), White, 6)
            .Flat(Rect(30, 62, 70, 15, 0), 0x2E8BFA).Flat(Rect(30, 92, 70, 15, 0), 0x2E8BFA)
            .Part(Rect(31, 112, 66, 14, 5), Iron, 4).Part(Rect(49, 22, 30, 25, 2), Gold, -3).Flat(Disc(64, 35, 8), 0xFFFFFF)
            .Part(Rect(40, 44, 48, 10, 4), Iron, 3).Part(Poly(4, 41, 25, 64, 0, 87, 25), Blue, 4),

        ["jam_lobber_icon"] = () => WithGrip(Wood, 6).Part(Rect(-2, 54, 50, 24, 7), Wood, 5)
            .Part(Oval(131, 56, 13, 11), Red, 4).Shine(Oval(127, 52, 4, 3))
            .Part(Rect(30, 26, 72, 66, 16), Red, 8).Shine(Rect(40, 33, 40, 6, 3), 0.6f)
            .Part(Rect(46, 44, 34, 32, 6), White, 3)
            .Flat("M54 54 Q63 48 72 54 Q72 66 63 71 Q54 66 54 54 Z", 0xF23A45).Flat(Oval(63, 51, 7, 3), 0x38A332)
            .Part(Poly(3, 86, 18, 100, 28, 114, 28, 114, 88, 100, 88, 86, 100, 92, 78, 85, 60, 92, 40), Blue, 4)
            .Flat(Rect(99, 20, 5, 80, 0), 0xFFFFFF),

        ["boomerang_plate_icon"] = () => new IconKit()
            .Part("M6 62 Q8 116 66 120 L66 130 L90 112 L66 94 L66 104 Q22 102 6 62 Z", Gold, 3.5f)
            .Part(Oval(68, 52, 54, 44, -20), White, 6).Flat(Holed(Oval(68, 52, 48, 38, -20), Oval(68, 52, 41, 32, -20)), 0x2E8BFA)
            .Part(Oval(68, 52, 31, 24, -20), White, -4).Flat(Star(68, 52, 20, 6, 0.55f, 5), 0x2E8BFA).Flat(Disc(68, 52, 6), 0xFFC42E),

        ["party_popper_icon"] = () => Tilted()
            .Part("M92 50 Q104 26 116 34 Q122 38 128 24 L136 30 Q126 52 112 44 Q106 42 100 56 Z", Lime, 2.5f)
            .Part("M92 72 Q108 72 112 86 Q116 94 128 88 L131 97 Q110 108 103 90 Q101 82 92 82 Z", Orange, 2.5f)
            .Part(Star(128, 62, 17, 5, 0.5f, 2), Gold, 3)
            .Part(Poly(5, -4, 63, 86, 26, 86, 100), Blue, 7).Flat(Rect(22, 20, 15, 90, 0), 0xFFD23E).Flat(Rect(53, 20, 15, 90, 0), 0xFFD23E)
            .Part(Oval(86, 63, 13, 39), White, 4).Part(Oval(88, 63, 7, 29), Iron, -3),

        ["seltzer_icon"] = () => new IconKit().Turn(14)
            .Part(Disc(112, 24, 14), White, 4).Part(Disc(122, 47, 10), White, 3).Part(Disc(103, 52, 7), White, 2.5f)
            .Part(Poly(3, 52, 12, 20, 14, 12, 34, 22, 36, 28, 24, 52, 24), Gold, 3).Part(Poly(3, 60, 18, 98, 20, 98, 31, 60, 32), Steel, 3)
            .Part(
                "M44 36 L66 36 Q68 48 78 54 Q86 60 86 72 L86 114 Q86 126 74 126 L36 126 Q24 126 24 114 L24 72 Q24 60 32 54 Q42 48 44 36 Z",
                Blue, 7)
            .Flat(Disc(60, 82, 8), 0xD2F5FF).Flat(Disc(48, 104, 6), 0xD2F5FF)
            .Flat(Disc(69, 106, 4.5f), 0xD2F5FF).Shine(Rect(32, 66, 7, 30, 3.5f), 0.7f)
            .Part(Rect(41, 8, 28, 32, 7), Steel, 4),

        ["foghorn_icon"] = () => Tilted()
            .Part("M126 28 Q146 62 126 96 L136 102 Q160 62 136 22 Z", White, 3)
            .Part(Oval(14, 62, 26, 23), Blue, 7).Shine(Oval(6, 52, 9, 5, -20))
            .Part("M36 53 Q84 54 104 16 L104 108 Q84 70 36 71 Z", Gold, 7).Part(Rect(32, 47, 13, 30, 4), White, 3)
            .Part(Oval(105, 62, 15, 47), Gold, 4).Part(Oval(107, 62, 8, 36), Wood, -4),
    };

    /// <summary>
    /// Adds one stapler with its corner at x, y: base, steel strip, then the coloured arm over
    /// both. At the right the arm ends at y + 28 and the base begins at y + 48, which leaves the
    /// open mouth; at the left they overlap as a hinge. The twin icon nests two calls, and the
    /// inner one runs first, so the blue stapler lies over the gold.
    /// </summary>
    static IconKit Stapler(IconKit kit, float x, float y, Ramp ramp) => kit
        .Part(Rect(x + 4, y + 48, 112, 14, 6), Iron, 4)
        .Part(Poly(2, x + 16, y + 38, x + 108, y + 24, x + 109, y + 38, x + 16, y + 50), Steel, 3)
        .Part(Poly(9, x + 2, y + 26, x + 110, y + 4, x + 118, y + 28, x + 4, y + 52), ramp, 6);

    /// <summary>
    /// Adds a pipe and its white cap, turned about (60, 84), a point within the bag. The height of
    /// 64 - top keeps the lower end at 72 for each value, so a smaller top means a longer pipe: 14
    /// gives 50, and -2 gives 66. The cap covers the first 7 units of the wood. The kit is left at
    /// this angle, so the caller must set its own before it adds more.
    /// </summary>
    static IconKit DronePipe(IconKit kit, float lean, float top) =>
        kit.Turn(lean, 60, 84).Part(Rect(54, top + 8, 12, 64 - top, 3), Wood, 3).Part(Rect(50, top, 20, 15, 4), White, 3);
}
