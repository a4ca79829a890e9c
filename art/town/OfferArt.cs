/*
 * Draws the offers' stickers and signs as layered shapes, and sets up posters as portraits of
 * models named by key. The stickers start from one shared burst and lay their own sign over it, so
 * its size bounds what they can add.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>Stickers, signs and posters of the offers.</summary>
sealed class OfferArt : ArtSet
{
    /// <summary>
    /// In offer_percent the turn comes after the two rings, so only the bar slants. Its rectangle
    /// has its middle at (64, 64), the point it turns about, so it stays centred between them.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["offer_burst"] = () => Burst(Gold),
        ["offer_percent"] = () => Burst(Red)
            .Part(Ring(47, 48, 14, 6), White, 2).Part(Ring(81, 80, 14, 6), White, 2)
            .Turn(35, 64, 64).Part(Rect(59, 26, 10, 76, 5), White, 2),
        ["offer_star"] = () => Burst(Red).Part(Star(64, 66, 36), Gold, 4),
        ["hub_specials"] = () => new IconKit()
            .Part(Rect(22, 80, 12, 44, 4), Wood, 3).Part(Rect(94, 80, 12, 44, 4), Wood, 3).Part(Rect(12, 8, 104, 96, 10), Wood, 6)
            .Part(Rect(24, 20, 80, 72, 5), Teal, -3).Part(Star(44, 42, 14), Gold, 2)
            .Flat(Rect(64, 38, 30, 8, 4), 0xFBFDFF).Flat(Rect(34, 62, 60, 7, 3), 0xFBFDFF).Flat(Rect(34, 76, 40, 7, 3), 0xFBFDFF),
        ["offer_tea"] = () => new IconKit()
            .Part(Rect(40, 6, 9, 28, 4), White, 2).Part(Rect(62, 2, 9, 32, 4), White, 2)
            .Part(Rect(6, 106, 108, 16, 8), Blue, 4).Part(Ring(100, 70, 24, 12), White, 4)
            .Part("M14 42 L98 42 Q100 108 56 110 Q12 108 14 42 Z", White, 8).Part(Rect(20, 42, 72, 12, 6), Amber, -2)
            .Part("M56 96 Q30 78 40 67 Q50 60 56 71 Q62 60 72 67 Q82 78 56 96 Z", Red, 3),
    };

    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["poster_otto"] = new Portrait("otto_home", Turn: 18) { Line = 0.45f },
        ["poster_penny"] = new Portrait("penny", Turn: 24) { Line = 0.45f },
        ["poster_snowman"] = new Portrait("dock_snowman", Turn: 14) { Line = 0.45f },
    };

    /// <summary>
    /// Returned without a turn set, so signs added to it stand upright.
    /// </summary>
    static IconKit Burst(Ramp color) => new IconKit().Part(Star(64, 64, 62, 12, 0.8f, 3), color, 6);
}
