/*
 * Draws the stages of a plant, pumpkins and garden things, each by a function that starts a new
 * kit. Plants and pumpkins share a base from a helper and add leaves or a star on top, so a change
 * to a helper shows in several pictures.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The plots of the roof garden and of the pumpkin bed.</summary>
sealed class GardenIcons : ArtSet
{
    /// <summary>
    /// Fills the bed, and at 0.6 also draws the seam between its planks.
    /// </summary>
    const uint Soil = 0x5A3420;

    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["plot_bed"] = () => new IconKit()
            .Part(Oval(64, 48, 54, 11), Wood, 3).Flat(Rect(0, 30, 128, 40, 0), Soil)
            .Part(Poly(4, 8, 52, 120, 52, 112, 92, 16, 92), Wood, 5).Flat(Rect(0, 74, 128, 2, 0), Soil, 0.6f)
            .Part(Rect(2, 47, 124, 12, 4), Wood, 3),

        ["plot_packet"] = () => new IconKit()
            .Part(Rect(22, 8, 84, 112, 8), White, 6).Flat(Rect(20, 6, 88, 24, 0), 0xF03C46)
            .Part(Rect(60, 66, 8, 38, 4), Teal, 0).Part(Oval(47, 64, 10, 18, -55), Lime, 3).Part(Oval(81, 58, 10, 19, 50), Lime, 3),

        ["plot_seed"] = () => Stem(60).Part(Oval(80, 56, 14, 25, 50), Lime, 5),
        ["plot_sprout"] = () => Stem(56).Part(Oval(40, 54, 15, 27, -58), Lime, 5).Part(Oval(88, 46, 16, 29, 52), Lime, 5),
        ["plot_bush"] = () => Stem(40)
            .Part(Oval(34, 88, 15, 30, -68), Teal, 5).Part(Oval(94, 88, 15, 30, 68), Teal, 5)
            .Part(Oval(38, 52, 15, 29, -42), Lime, 5).Part(Oval(90, 52, 15, 29, 42), Lime, 5).Part(Oval(64, 32, 16, 30), Lime, 5),

        ["patch_pumpkin"] = () => Pumpkin(Orange),
        ["patch_pumpkin_pale"] = () => Pumpkin(White),
        ["patch_pumpkin_gold"] = () => Pumpkin(Gold).Part(Star(106, 30, 20, 4, 0.35f), White, 2),

        ["watering_can"] = () => new IconKit().Turn(14)
            .Part(Ring(24, 68, 26, 15), Steel, 3).Part(Poly(3, 80, 100, 80, 80, 112, 46, 120, 54), Steel, 3)
            .Part(Oval(118, 46, 8, 17, -42), Gold, 3)
            .Part(Poly(8, 30, 42, 82, 42, 90, 112, 22, 112), Teal, 7).Shine(Oval(40, 70, 4, 15, 6)),

        ["garden_chair"] = () => new IconKit()
            .Part(Rect(24, 6, 10, 116, 4), Wood, 3).Part(Rect(94, 6, 10, 116, 4), Wood, 3)
            .Part(Poly(5, 32, 12, 96, 12, 96, 68, 110, 92, 18, 92, 32, 68), White, 5)
            .Flat(Poly(0, 42, 8, 56, 8, 56, 68, 52, 96, 32, 96, 42, 68), 0xF03C46)
            .Flat(Poly(0, 72, 8, 86, 8, 86, 68, 96, 96, 76, 96, 72, 68), 0xF03C46)
            .Part(Rect(12, 88, 104, 11, 5), Wood, 3),
    };

    /// <summary>
    /// The top is a height on the picture, not a length: the foot stays at y 126, so Stem(60) is 66
    /// long and Stem(40) is 86. Leaves are added after it and cover the stem.
    /// </summary>
    static IconKit Stem(float top) => new IconKit().Part(Rect(59, top, 10, 126 - top, 4), Teal, 2);

    /// <summary>
    /// The side lobes span x 4 to 68 and 60 to 124; the middle one comes last to hide where they
    /// overlap. It starts at y 34, so it also covers the stalk's last 10.
    /// </summary>
    static IconKit Pumpkin(Ramp skin) => new IconKit()
        .Part(Rect(57, 14, 15, 30, 5), Teal, 3)
        .Part(Oval(36, 78, 32, 40), skin, 6).Part(Oval(92, 78, 32, 40), skin, 6)
        .Part(Oval(64, 78, 27, 44), skin, 6).Shine(Oval(53, 60, 4, 12, 12));
}
