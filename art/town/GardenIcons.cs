using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The plots of the roof garden and of the pumpkin bed, and the neighbours who drop in.</summary>
sealed class GardenIcons : ArtSet
{
    const uint Ink = IconKit.Ink, Soil = 0x5A3420;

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
            .Part(Oval(118, 46, 8, 17, -42), Gold, 3).Part(Poly(8, 30, 42, 82, 42, 90, 112, 22, 112), Teal, 7).Shine(Oval(40, 70, 4, 15, 6)),

        ["garden_chair"] = () => new IconKit()
            .Part(Rect(24, 6, 10, 116, 4), Wood, 3).Part(Rect(94, 6, 10, 116, 4), Wood, 3)
            .Part(Poly(5, 32, 12, 96, 12, 96, 68, 110, 92, 18, 92, 32, 68), White, 5)
            .Flat(Poly(0, 42, 8, 56, 8, 56, 68, 52, 96, 32, 96, 42, 68), 0xF03C46).Flat(Poly(0, 72, 8, 86, 8, 86, 68, 96, 96, 76, 96, 72, 68), 0xF03C46)
            .Part(Rect(12, 88, 104, 11, 5), Wood, 3),

        ["trader_next_door"] = () => Face(Shoulders(Red).Part(Oval(64, 48, 46, 38), Violet, 6))
            .Part(Rect(26, 12, 24, 18, 8), Blue, 3).Part(Rect(52, 5, 24, 18, 8), Gold, 3).Part(Rect(78, 12, 24, 18, 8), Blue, 3),

        ["trader_vicar"] = () => Face(Shoulders(Iron).Flat(Rect(55, 98, 18, 16, 2), 0xFFFFFF))
            .Part(Ring(50, 60, 13, 9), Gold, 0).Part(Ring(78, 60, 13, 9), Gold, 0)
            .Part(Rect(36, 6, 56, 32, 14), Iron, 5).Part(Oval(64, 35, 50, 8), Iron, 3),

        ["trader_two_doors"] = () => Face(Shoulders(Blue))
            .Part(Oval(52, 75, 14, 7, -14), Wood, 2).Part(Oval(76, 75, 14, 7, 14), Wood, 2)
            .Part("M26 44 Q28 10 66 12 Q100 14 102 44 Z", Teal, 5).Part(Rect(18, 38, 76, 10, 5), Teal, 3),

        ["trader_cat"] = () => Shoulders(Orange)
            .Part(Poly(5, 20, 56, 22, 6, 58, 30), Orange, 4).Part(Poly(5, 108, 56, 106, 6, 70, 30), Orange, 4)
            .Part(Oval(64, 64, 48, 38), Orange, 7).Flat(Rect(60, 24, 8, 22, 3), 0xC65013).Flat(Oval(64, 84, 24, 15), 0xFFF4E0)
            .Flat(Rect(34, 56, 22, 12, 5), 0xCBFF45).Flat(Rect(72, 56, 22, 12, 5), 0xCBFF45)
            .Flat(Oval(45, 62, 3, 6), Ink).Flat(Oval(83, 62, 3, 6), Ink).Flat(Poly(2, 56, 74, 72, 74, 64, 84), Ink),
    };

    static IconKit Stem(float top) => new IconKit().Part(Rect(59, top, 10, 126 - top, 4), Teal, 2);

    static IconKit Pumpkin(Ramp skin) => new IconKit()
        .Part(Rect(57, 14, 15, 30, 5), Teal, 3)
        .Part(Oval(36, 78, 32, 40), skin, 6).Part(Oval(92, 78, 32, 40), skin, 6).Part(Oval(64, 78, 27, 44), skin, 6).Shine(Oval(53, 60, 4, 12, 12));

    static IconKit Shoulders(Ramp coat) => new IconKit().Part("M14 126 Q16 92 64 92 Q112 92 114 126 Z", coat, 6);

    static IconKit Face(IconKit icon) => icon
        .Part(Oval(64, 62, 35, 36), Amber, 5).Flat(Oval(64, 62, 36, 37), 0xFFD2A8)
        .Flat(Oval(50, 60, 4, 6), Ink).Flat(Oval(78, 60, 4, 6), Ink).Flat(Oval(40, 74, 7, 5), 0xFF9C8A).Flat(Oval(88, 74, 7, 5), 0xFF9C8A)
        .Flat("M53 79 Q64 84 75 79 Q64 96 53 79 Z", Ink);
}
