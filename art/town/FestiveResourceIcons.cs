/*
 * Draws the collectable things of two events as layered shapes, each by a function under its name,
 * run only when the picture is wanted. Simple ones are single chains inside the table, while the
 * snowflake needs a loop and so has its own method. Shapes lie in the order they are added, back
 * to front.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>What is collected on Lantern Night and while snowed in.</summary>
sealed class FestiveResourceIcons : ArtSet
{
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["festival_lantern"] = () => new IconKit()
            .Part(Ring(64, 20, 16, 8), Iron, 2).Part(Rect(44, 100, 40, 18, 5), Violet, 3)
            .Part(Oval(64, 68, 50, 40), Orange, 8).Flat(Oval(64, 68, 32, 40), 0xFFC42E).Flat(Oval(64, 68, 13, 40), 0xFFF9C4)
            .Part(Rect(42, 22, 44, 16, 5), Violet, 3),

        ["wick"] = () => new IconKit()
            .Part(Rect(42, 58, 44, 52, 7), White, 6).Part(Rect(22, 102, 84, 18, 9), Violet, 4)
            .Part("M66 2 Q92 34 80 50 Q64 64 48 50 Q38 34 66 2 Z", Orange, 4).Flat(Oval(64, 43, 8, 12), 0xFFF9C4),

        ["snowflake"] = Snowflake,

        ["snowball"] = () => new IconKit()
            .Part(Star(64, 64, 56, 10, 0.93f, 14), White, 9)
            .Flat(Oval(84, 84, 10, 6, -40), 0x9FD4F7).Flat(Oval(56, 96, 7, 4), 0x9FD4F7).Flat(Oval(96, 56, 4, 7), 0x9FD4F7),

        ["snow_bucket"] = () => new IconKit()
            .Part(Ring(64, 52, 46, 38), Steel, 2).Part(Star(64, 54, 36, 8, 0.85f, 8), White, 5)
            .Part(Poly(7, 20, 56, 108, 56, 96, 120, 32, 120), Red, 7).Flat(Rect(20, 84, 88, 12, 0), 0xFFDE52)
            .Part(Rect(14, 50, 100, 16, 7), Red, 3),

        ["bath_brush"] = () => new IconKit().Turn(-38)
            .Part(Rect(68, 62, 56, 32, 5), White, 3)
            .Flat(Rect(80, 62, 4, 32, 0), 0xA9B9D8).Flat(Rect(94, 62, 4, 32, 0), 0xA9B9D8).Flat(Rect(108, 62, 4, 32, 0), 0xA9B9D8)
            .Part(Rect(-4, 49, 80, 17, 8), Wood, 4).Part(Rect(62, 42, 68, 27, 12), Blue, 6),
    };

    static IconKit Snowflake()
    {
        var icon = new IconKit();
        // One arm, symmetrical about x 64 and with its foot at y 64, is repeated at 0, 60, 120,
        // 180, 240 and 300 degrees. Each turn replaces the last one, so the angle is given in
        // full.
        for (int arm = 0; arm < 6; arm++)
            icon.Turn(arm * 60)
                .Part(Poly(2, 58, 64, 58, 38, 43, 25, 51, 17, 58, 23, 58, 4, 70, 4, 70, 23, 77, 17, 85, 25, 70, 38, 70, 64), Blue, 3);
        // The turn is cleared from 300 degrees first; the star then covers the feet of the arms
        // where they meet.
        return icon.Turn(0).Part(Star(64, 64, 25, 6, 0.7f, 2), White, 4);
    }
}
