/*
 * Draws the invitation cards and ability icons from simple shapes in flat coordinates. A name
 * leads to a function, so an icon is built when that function is called, with a new IconKit each
 * time. The cards begin with Invitation, which lays down the tilted sheet, and then add a motif
 * that stands for the hero. The abilities begin with an empty kit, which some of them turn first.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>Invitations and abilities of the heroes who join after Otto.</summary>
sealed class CrewIcons : ArtSet
{
    /// <summary>
    /// The order of the calls is the order of the layers: a face's disc comes before its eyes, and
    /// the sheet before the motif. Shapes are placed around (64, 64). In "ability_knit" the two
    /// zigzags follow the same x values, the first 14 high and the second 12, with 12 between them.
    /// In "ability_wool" the three rings share a centre at x = 10, left of the ball's own at 62, so
    /// that they cross its middle as arcs at x = 54, 72 and 90.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["mira_card"] = () => Invitation(Blue)
            .Part(Disc(42, 42, 17), Iron, 4).Part(Disc(86, 42, 17), Iron, 4)
            .Part(Disc(64, 76, 29), Wood, 5)
            .Part(Rect(26, 60, 16, 34, 7), Gold, 3).Part(Rect(86, 60, 16, 34, 7), Gold, 3)
            .Part(Poly(1.5f, 68, 56, 53, 79, 63, 79, 59, 97, 76, 72, 66, 72), White, 2),

        ["fern_card"] = () => Invitation(Blue)
            .Part(Disc(64, 82, 26), Wood, 5).Flat(Disc(54, 82, 4.5f), IconKit.Ink).Flat(Disc(74, 82, 4.5f), IconKit.Ink)
            .Part(Poly(5, 42, 60, 68, 16, 86, 60), Gold, 4)
            .Part(Oval(64, 62, 42, 10), Gold, 3),

        ["purl_card"] = () => Invitation(Violet)
            .Part(Disc(64, 34, 17), White, 4).Part(Disc(64, 70, 32), White, 5)
            .Part(Oval(64, 83, 27, 24), Orange, 4)
            .Part(Ring(50, 80, 13, 7), Iron, 0).Part(Ring(78, 80, 13, 7), Iron, 0),

        ["waddle_card"] = () => Invitation(Orange)
            .Part(Disc(62, 78, 29), Gold, 5).Flat(Disc(51, 74, 4.5f), IconKit.Ink).Flat(Disc(73, 74, 4.5f), IconKit.Ink)
            .Part(Oval(62, 92, 20, 9), Orange, 3)
            .Part(Rect(84, 48, 34, 10, 4), Iron, 2).Part(Rect(34, 28, 56, 32, 8), Steel, 4).Part(Rect(28, 54, 68, 9, 4), Steel, 2),

        ["ability_sparks"] = () => new IconKit()
            .Part(Star(24, 96, 22, 6, 0.5f, 2), Blue, 3).Part(Star(104, 34, 22, 6, 0.5f, 2), Blue, 3)
            .Part(Poly(4, 78, 6, 28, 72, 58, 72, 48, 122, 100, 52, 68, 52), Gold, 6),

        ["ability_radio"] = () => new IconKit()
            .Part(Poly(2, 34, 46, 92, 8, 97, 15, 46, 48), Steel, 2)
            .Part(Rect(8, 42, 112, 72, 14), Blue, 7)
            .Part(Disc(44, 78, 23), White, -3).Part(Rect(76, 56, 34, 16, 5), Teal, 2).Part(Disc(93, 92, 11), Gold, 3),

        ["ability_knit"] = () => new IconKit()
            .Part("M64 8 L112 24 Q114 94 64 122 Q14 94 16 24 Z", Blue, 8)
            .Flat(Poly(1, 8, 44, 36, 60, 64, 44, 92, 60, 120, 44, 120, 58, 92, 74, 64, 58, 36, 74, 8, 58), 0xFFFFFF)
            .Flat(Poly(1, 8, 70, 36, 86, 64, 70, 92, 86, 120, 70, 120, 82, 92, 98, 64, 82, 36, 98, 8, 82), 0xFFDE52),

        ["ability_wool"] = () => new IconKit().Turn(-30)
            .Part(Rect(0, 58, 128, 9, 4), Gold, 2).Part(Disc(124, 62, 9), Gold, 3)
            .Part(Disc(62, 64, 46), Teal, 8)
            .Flat(Ring(10, 64, 44, 39), 0x128A8A).Flat(Ring(10, 64, 62, 57), 0x128A8A).Flat(Ring(10, 64, 80, 75), 0x128A8A),

        ["ability_saucepan"] = () => new IconKit().Turn(-12)
            .Part(Rect(84, 78, 44, 15, 6), Iron, 3)
            .Part("M12 88 L18 42 Q20 30 32 30 L72 30 Q84 30 86 42 L92 88 Z", Steel, 7)
            .Part(Rect(6, 82, 92, 14, 6), Steel, 3)
            .Part("M52 76 Q28 58 38 48 Q46 42 52 51 Q58 42 66 48 Q76 58 52 76 Z", Red, 3),

        ["ability_quack"] = () => new IconKit()
            .Part(Star(98, 66, 30, 7, 0.55f, 2), White, 3)
            .Part(Oval(80, 56, 27, 10, -18), Orange, 3).Part(Oval(78, 80, 24, 9, 20), Orange, 3)
            .Part(Disc(40, 64, 35), Gold, 7).Flat(Disc(50, 52, 6), IconKit.Ink),
    };

    /// <summary>
    /// The sheet runs from 18 to 110 across and from 8 to 120 down, so its middle is (64, 64). The
    /// turn is set before the first part is added, which lets callers give the motif in upright
    /// coordinates.
    /// </summary>
    static IconKit Invitation(Ramp grade) => new IconKit().Turn(-8).Part(Rect(18, 8, 92, 112, 12), grade, 6);
}
