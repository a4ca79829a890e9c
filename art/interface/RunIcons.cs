/*
 * Supplies the artwork for the battle screen and the windows around a run, in two tables. Icons
 * maps names to functions that stack vector shapes on an IconKit, while Pictures maps names to
 * drawings painted straight on a Skia canvas at a requested size. The stage chests are put
 * together from Trunk and Lid, which take a kit, add their shapes and return it, so the halves can
 * be drawn alone or one over the other.
 */
using Art.Pictures;
using SkiaSharp;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Episodes;

/// <summary>What the battle's screen and the windows around a run show.</summary>
sealed class RunIcons : ArtSet
{
    /// <summary>
    /// A stage chest has three entries: whole, top and bottom. The whole one runs Trunk first and
    /// passes its kit to Lid, while the halves start from an empty kit. As the same methods and
    /// coordinates are used, the separate halves line up with the whole chest when laid over each
    /// other. The colour pair is repeated in all three entries, so change it in all three or the
    /// halves will not match.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["level_badge"] = () => new IconKit()
            .Part(Poly(9, 34, 12, 94, 12, 124, 64, 94, 116, 34, 116, 4, 64), Blue, 7)
            .Flat(Poly(6, 41, 25, 87, 25, 109, 64, 87, 103, 41, 103, 19, 64), 0x1D63CF, 0.55f),

        ["stage_chest_wood"] = () => Lid(Trunk(new(), Wood, Steel), Wood, Steel),
        ["stage_chest_wood_top"] = () => Lid(new(), Wood, Steel),
        ["stage_chest_wood_bottom"] = () => Trunk(new(), Wood, Steel),
        ["stage_chest_blue"] = () => Lid(Trunk(new(), Blue, Steel), Blue, Steel),
        ["stage_chest_blue_top"] = () => Lid(new(), Blue, Steel),
        ["stage_chest_blue_bottom"] = () => Trunk(new(), Blue, Steel),
        ["stage_chest_violet"] = () => Lid(Trunk(new(), Violet, Gold), Violet, Gold),
        ["stage_chest_violet_top"] = () => Lid(new(), Violet, Gold),
        ["stage_chest_violet_bottom"] = () => Trunk(new(), Violet, Gold),
        ["stage_chest_gold"] = () => Lid(Trunk(new(), Orange, Gold), Orange, Gold),
        ["stage_chest_gold_top"] = () => Lid(new(), Orange, Gold),
        ["stage_chest_gold_bottom"] = () => Trunk(new(), Orange, Gold),

        ["cracked_bell"] = () => new IconKit().Turn(-12)
            .Part(Ring(64, 14, 13, 6), Iron, 3)
            .Part(Disc(64, 108, 13), Amber, 4)
            .Part("M64 18 C90 18 98 40 99 62 C100 78 106 84 113 92 L15 92 C22 84 28 78 29 62 C30 40 38 18 64 18 Z", Steel, 8)
            .Flat("M76 18 L66 42 L79 52 L68 74 L73 75 L87 50 L74 40 L83 20 Z", 0x2C3660)
            .Shine("M40 56 Q40 34 54 27 L56 32 Q46 40 46 56 Z")
            .Part(Rect(9, 86, 110, 16, 7), Iron, 4)
            .Turn(22, 76, 50).Part(Rect(54, 42, 46, 17, 7), Orange, 3).Flat(Rect(70, 42, 14, 17, 0), 0xFFE4AC),

        ["mended_heart"] = () => new IconKit()
            .Part(CommonIcons.Heart, Red, 8)
            .Shine(Oval(34, 35, 12, 7, -38), 0.85f)
            .Turn(-32, 68, 62).Part(Rect(32, 50, 72, 24, 10), Wood, 3).Flat(Rect(56, 50, 24, 24, 0), 0xFFF1DC)
            .Flat(Disc(42, 58, 2), 0x8C4820).Flat(Disc(47, 66, 2), 0x8C4820)
            .Flat(Disc(89, 58, 2), 0x8C4820).Flat(Disc(94, 66, 2), 0x8C4820),

        ["stopwatch"] = () => new IconKit()
            .Part(Rect(57, 12, 14, 16, 2), Iron, 3).Part(Rect(48, 4, 32, 12, 5), Gold, 3)
            .Part(Disc(64, 72, 50), Blue, 7)
            .Part(Disc(64, 72, 37), White, -4)
            .Flat("M64 72 L64 35 A37 37 0 0 1 99 60 Z", 0xFFC9BE)
            .Part(Poly(3, 60, 68, 88, 54, 91, 60, 66, 77), Red, 0).Part(Disc(64, 72, 7), Iron, 0),

        ["page_next"] = () => new IconKit().Part(Poly(7, 30, 28, 50, 8, 106, 64, 50, 120, 30, 100, 66, 64), White, 5),
        ["page_back"] = () => new IconKit().Part(Poly(7, 98, 28, 78, 8, 22, 64, 78, 120, 98, 100, 62, 64), White, 5),
        ["stick_arrow"] = () => new IconKit().Part(Poly(9, 64, 20, 120, 100, 64, 82, 8, 100), White, 4),

        ["running_shoe"] = () => new IconKit().Turn(-14)
            .Part("M16 34 L46 28 Q52 46 68 44 L84 62 Q116 66 118 90 L14 90 Z", Blue, 7)
            .Flat(Poly(2, 62, 48, 68, 44, 80, 60, 73, 64), 0xFFFFFF).Flat("M96 60 Q88 74 92 92 L124 92 L124 60 Z", 0xFFDE52)
            .Part(Rect(10, 84, 112, 18, 8), White, 4),

        ["finish_flag"] = () => new IconKit()
            .Part(Poly(4, 28, 14, 116, 14, 116, 80, 28, 80), White, 4)
            .Flat("M28 14 H57 V36 H28 Z M86 14 H116 V36 H86 Z M57 36 H86 V58 H57 Z M28 58 H57 V80 H28 Z M86 58 H116 V80 H86 Z", 0x2B3A67)
            .Part(Rect(16, 6, 16, 116, 7), Gold, 4),

        ["exp_gem"] = () => new IconKit().Turn(12)
            .Part(Poly(6, 64, 4, 106, 60, 64, 124, 22, 60), Lime, 6)
            .Flat("M64 4 L106 60 L64 124 L78 62 Z", 0x0FA765)
            .Shine("M60 20 L36 56 L48 58 Z", 0.8f),

        ["exit_sign"] = () => new IconKit()
            .Part(Poly(6, 64, 58, 114, 98, 98, 120, 64, 92, 30, 120, 14, 98), Lime, 5)
            .Part(Poly(6, 64, 8, 114, 48, 98, 70, 64, 42, 30, 70, 14, 48), White, 5),

        ["danger_sign"] = () => new IconKit()
            .Part(Oval(64, 64, 58, 58), White, 4)
            .Flat(Oval(64, 64, 56, 56), 0xFF3D8B).Flat(Oval(64, 64, 44, 44), 0xFFB8D6).Flat(Oval(64, 64, 28, 28), 0xFF3D8B),

        ["move_flame"] = () => new IconKit()
            .Part(
                "M62 6 C70 30 104 44 104 80 C104 106 86 120 64 120 C42 120 24 106 24 82 "
                + "C24 66 32 56 40 46 C42 56 46 60 52 62 C48 42 52 22 62 6 Z", Orange, 7)
            .Part("M66 62 C72 76 84 82 84 96 C84 106 76 112 64 112 C52 112 45 106 45 96 C45 84 60 78 66 62 Z", Gold, 3),

        ["time_bullet"] = () => new IconKit().Part("M42 116 L42 50 Q42 22 64 8 Q86 22 86 50 L86 116 Z", White, 5),

        ["pointing_hand"] = () => new IconKit().Turn(-18)
            .Part("M42 16 Q42 6 52 6 Q62 6 62 16 L62 48 Q80 44 102 58 Q108 62 107 74 L100 104 L50 104 L20 72 Q16 62 26 59 Q34 58 42 70 Z",
                White, 6)
            .Flat(Rect(62, 50, 3, 18, 1), 0xA9B9D8).Flat(Rect(77, 50, 3, 20, 1), 0xA9B9D8).Flat(Rect(91, 54, 3, 18, 1), 0xA9B9D8)
            .Part(Rect(46, 100, 58, 20, 6), Blue, 4),
    };

    /// <summary>
    /// These are painted in pixels, so their measures derive from `size`. The charge disc stops one
    /// pixel short of the border, with a radius of 31 at size 64, which leaves room for its
    /// smoothed edge.
    /// </summary>
    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["edge_shade"] = new(EdgeShade, Soft: 128),
        ["stick_ring"] = new(StickRing),
        ["charge_disc"] = new(size => Make(size, size, (canvas, paint) =>
        {
            paint.Color = SKColors.White;
            canvas.DrawCircle(size / 2f, size / 2f, size / 2f - 1, paint);
        })),
    };

    /// <summary>
    /// Order matters: the bands lie over the body, the lock plate over the bands' top bar, and the
    /// keyhole comes last. Details take the Ink of the ramps passed in, so they follow the chest's
    /// colours.
    /// </summary>
    static IconKit Trunk(IconKit kit, Ramp body, Ramp bands) => kit
        .Part(Rect(12, 56, 104, 56, 7), body, 6).Flat(Rect(12, 84, 104, 3, 0), body.Ink, 0.4f)
        .Part(Rect(22, 56, 15, 56, 2), bands, 3).Part(Rect(91, 56, 15, 56, 2), bands, 3)
        .Part(Rect(8, 55, 112, 11, 4), bands, 3)
        .Part(Poly(5, 50, 58, 78, 58, 78, 80, 64, 90, 50, 80), bands, 4)
        .Flat(Disc(64, 72, 5), bands.Ink).Flat(Rect(62, 72, 4, 10, 1), bands.Ink);

    /// <summary>
    /// The lid's lower bar runs from y 47 to 58 and the trunk's upper bar starts at 55, so the two
    /// overlap by 3 and no gap shows. Keep that overlap, and the shared sides at x 12 and 116, when
    /// reshaping either half.
    /// </summary>
    static IconKit Lid(IconKit kit, Ramp body, Ramp bands) => kit
        .Part("M12 56 L12 46 Q14 18 42 18 L86 18 Q114 18 116 46 L116 56 Z", body, 7).Shine("M44 24 L84 24 L84 28 L44 28 Z", 0.5f)
        .Part("M22 25 Q28 19 37 18 L37 56 L22 56 Z", bands, 3).Part("M91 18 Q100 19 106 25 L106 56 L91 56 Z", bands, 3)
        .Part(Rect(8, 47, 112, 11, 4), bands, 3);

    /// <summary>Clear in the middle, white towards the edges; tinted when shown.</summary>
    static Pixels EdgeShade(int size) => Make(size, size, (canvas, paint) =>
    {
        // The stops are fractions of the radius, 0.7 of the size. At size 128 the middle is clear
        // out to about 38 pixels, the shade is near 0.45 at the middle of a side, 64 pixels out,
        // and full white comes at about 90. The corners lie slightly further out, where Clamp
        // keeps them white. The clear stop is white with no opacity, so only the opacity changes
        // along the way.
        using var shade = SKShader.CreateRadialGradient(new(size / 2f, size / 2f), size * 0.7f,
            [Color(0xFFFFFF, 0), Color(0xFFFFFF, 0.45f), Color(0xFFFFFF)], [0.42f, 0.72f, 1], SKShaderTileMode.Clamp);
        paint.Shader = shade;
        // The shader is disposed when the lambda ends, so the drawing has to happen inside it.
        canvas.DrawRect(0, 0, size, size, paint);
    });

    static Pixels StickRing(int size) => Make(size, size, (canvas, paint) =>
    {
        // The radius leaves room for the outline, half of which falls outside it. At size 200 the
        // radius is 94 and the stroke 5, so the ring ends at 96.5, within the 100 available.
        float middle = size / 2f, radius = middle * 0.94f;
        paint.Color = Color(IconKit.Ink, 0.28f);
        canvas.DrawCircle(middle, middle, radius, paint);
        // The same paint serves both circles. The faint disc is filled before the style becomes
        // Stroke; in the other order it would come out as a second outline.
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = size * 0.025f;
        paint.Color = Color(0xFFFFFF, 0.85f);
        canvas.DrawCircle(middle, middle, radius, paint);
    });
}
