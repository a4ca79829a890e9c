/*
 * Draws portraits of the neighbours from a shared bust. Shoulders starts a new kit with the coat,
 * the entry adds what lies behind the head, Face paints the head over that, and the parts chained
 * after Face end up in front. A part's place inside or outside the Face call therefore decides
 * whether it is hair behind the head or a hat on it. The cat is the exception and draws its own
 * head on the shoulders.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The neighbours who drop in at the garden, and the others who are met on the boards.</summary>
sealed class TownsfolkIcons : ArtSet
{
    const uint Ink = IconKit.Ink;

    /// <summary>
    /// The vicar's glasses are centred on 50, 60 and 78, 60, where Face puts the eyes, so the two
    /// must move together. The ferryman's white oval goes in before Face and reaches y 114, while
    /// the face ends at 99, so it shows as a beard around the chin. The cat's pupils likewise sit
    /// at the middles of its eye patches, 45, 62 and 83, 62.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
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

        ["folk_mayor"] = () => Face(Shoulders(Red)).Part(Disc(64, 113, 11), Gold, 3)
            .Part(Poly(6, 10, 42, 40, 8, 88, 8, 118, 42), Iron, 5).Part(Disc(64, 25, 9), Gold, 2),

        ["folk_ferryman"] = () => Face(Shoulders(Gold).Part(Oval(64, 82, 42, 32), White, 5))
            .Part(Oval(64, 24, 44, 17), White, 5).Part(Rect(28, 32, 72, 13, 6), Blue, 3),

        ["folk_tram_driver"] = () => Face(Shoulders(Lime))
            .Part(Poly(5, 22, 10, 106, 10, 96, 38, 32, 38), Lime, 5).Part(Oval(64, 41, 40, 7), Iron, 3).Part(Disc(64, 23, 7), Gold, 2),

        ["folk_nurse"] = () => Face(Shoulders(Teal).Part(Oval(64, 58, 44, 40), Wood, 6))
            .Part(Poly(5, 28, 8, 100, 8, 92, 38, 36, 38), White, 4).Part(Star(64, 23, 11), Blue, 2),

        ["folk_chip_lady"] = () => Face(Shoulders(White).Part(Disc(26, 60, 17), Orange, 4).Part(Disc(102, 60, 17), Orange, 4))
            .Part("M26 44 Q28 12 64 12 Q100 12 102 44 Z", Red, 5).Flat(Disc(46, 32, 4), 0xFFFFFF).Flat(Disc(64, 24, 4), 0xFFFFFF)
            .Flat(Disc(82, 32, 4), 0xFFFFFF),
    };

    /// <summary>
    /// The coat's top is at y 92 and the face reaches 99, so the chin overlaps it and no gap shows
    /// at the neck.
    /// </summary>
    static IconKit Shoulders(Ramp coat) => new IconKit().Part("M14 126 Q16 92 64 92 Q112 92 114 126 Z", coat, 6);

    /// <summary>
    /// The skin oval is one unit larger each way than the amber one and so covers its face.
    /// Features mirror about x 64: eyes at 50 and 78, cheeks at 40 and 88. The mouth lies between
    /// two curves with the same ends, at y 81.5 and 87.5 in the middle, which makes a smile 6 units
    /// thick there. Adds to the given kit and returns it for hats and glasses.
    /// </summary>
    static IconKit Face(IconKit icon) => icon
        .Part(Oval(64, 62, 35, 36), Amber, 5).Flat(Oval(64, 62, 36, 37), 0xFFD2A8)
        .Flat(Oval(50, 60, 4, 6), Ink).Flat(Oval(78, 60, 4, 6), Ink).Flat(Oval(40, 74, 7, 5), 0xFF9C8A).Flat(Oval(88, 74, 7, 5), 0xFF9C8A)
        .Flat("M53 79 Q64 84 75 79 Q64 96 53 79 Z", Ink);
}
