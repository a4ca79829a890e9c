/*
 * Draws the signs for server state, saving, mail, codes and reports, each from a function that
 * returns a new kit. Most are chains of parts laid back to front, with two outlines kept as path
 * text. Cross supplies a plus-shaped path, and LifeRing builds its kit in a loop because its red
 * bands are one shape turned four times.
 */
using SkiaSharp;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The signs of the server, of mail and codes, and of what players think of each other.</summary>
sealed class SocialIcons : ArtSet
{
    /// <summary>
    /// Three icons share this outline, so a change here moves the cloud behind the tick, the cross
    /// and the arrow alike.
    /// </summary>
    const string Cloud = "M34 96 Q6 96 6 72 Q6 52 28 50 Q32 20 62 20 Q86 20 94 44 Q122 44 122 70 Q122 96 96 96 Z";
    const string Tick = "M40 66 L50 56 L59 66 L80 42 L90 52 L59 86 Z";

    /// <summary>
    /// Turn comes before the parts it tilts: in "server_off" the cloud is already down, so only the
    /// plus turns by 45 degrees into an X. In "mail_open" the letter ends at y 96 and the front
    /// fold dips to 92, so the letter's lower edge stays hidden. The pencil's gold body is drawn
    /// last to cover the joints with tip and rubber.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["server_on"] = () => new IconKit().Part(Cloud, White, 7).Part(Tick, Lime, 3),
        ["server_off"] = () => new IconKit().Part(Cloud, Steel, 7).Turn(45).Part(Cross(64, 64, 24, 7), Red, 3),
        ["save_away"] = () => new IconKit().Part(Cloud, White, 7)
            .Part(Poly(3, 54, 56, 74, 56, 74, 88, 90, 88, 64, 120, 38, 88, 54, 88), Blue, 4),
        ["save_here"] = () => new IconKit()
            .Part(Rect(52, 88, 24, 22, 3), Iron, 2).Part(Rect(32, 106, 64, 13, 6), Steel, 3)
            .Part(Rect(6, 12, 116, 82, 12), White, 6).Part(Rect(17, 22, 94, 60, 6), Blue, -3).Part(Star(64, 53, 22), Gold, 3),
        ["life_ring"] = LifeRing,
        ["mail_open"] = () => new IconKit()
            .Part(Poly(6, 8, 54, 64, 8, 120, 54, 120, 116, 8, 116), Steel, 4)
            .Part(Rect(24, 30, 80, 66, 4), White, 3).Flat(Rect(36, 44, 56, 6, 3), 0x93A5C2).Flat(Rect(36, 58, 40, 6, 3), 0x93A5C2)
            .Part(Poly(6, 8, 56, 64, 92, 120, 56, 120, 116, 8, 116), White, 5),
        ["promo_code"] = () => new IconKit().Turn(-18)
            .Part(Holed(Poly(7, 4, 64, 34, 30, 122, 30, 122, 98, 34, 98), Disc(30, 64, 7)), Gold, 6)
            .Part(Rect(48, 46, 62, 36, 7), White, -2)
            .Flat(Star(61, 64, 8), IconKit.Ink).Flat(Star(79, 64, 8), IconKit.Ink).Flat(Star(97, 64, 8), IconKit.Ink),
        ["pencil"] = () => new IconKit().Turn(-45)
            .Part(Poly(3, 0, 64, 32, 47, 32, 81), Wood, 3).Flat(Poly(1, 1, 64, 13, 57, 13, 71), IconKit.Ink)
            .Part(Rect(96, 47, 30, 34, 10), Red, 4).Part(Rect(30, 47, 72, 34, 3), Gold, 5),
        ["thumb_up"] = () => new IconKit()
            .Part("M36 58 Q54 44 56 14 Q58 4 68 6 Q84 12 76 48 L108 48 Q124 50 120 66 L110 106 Q107 116 96 116 L36 116 Z", White, 6)
            .Part(Rect(8, 54, 30, 66, 7), Blue, 4),
        ["report_flag"] = () => new IconKit()
            .Part("M28 16 Q50 4 70 16 Q90 28 116 16 L116 70 Q90 82 70 70 Q50 58 28 70 Z", Red, 6).Part(Rect(16, 6, 14, 116, 7), White, 3),
        ["paper_plane"] = () => new IconKit()
            .Part(Poly(4, 44, 72, 72, 86, 48, 114), Steel, 3).Part(Poly(5, 4, 58, 122, 12, 98, 108), White, 5)
            .Flat(Poly(1, 44, 76, 112, 22, 54, 82), 0x93A5C2),
    };

    static IconKit LifeRing()
    {
        var kit = new IconKit().Part(Ring(64, 64, 58, 28), White, 7);
        for (int quarter = 0; quarter < 4; quarter++)
        {
            // The wedge starts at the centre and ends 70 units above it, beyond the ring's radius
            // of 58, so the ring's own curves bound the band. It is about 44 degrees wide, which
            // leaves white gaps of about 46.
            var band = Ring(64, 64, 58, 28).Op(Poly(0, 64, 64, 36, -6, 92, -6), SKPathOp.Intersect);
            // Transform changes the path in place, so a new band is cut in each round. The bands
            // land at 45, 135, 225 and 315 degrees, clear of the top and the sides.
            band.Transform(SKMatrix.CreateRotationDegrees(45 + 90 * quarter, 64, 64));
            kit.Part(band, Red, 4);
        }
        return kit;
    }

    /// <summary>
    /// Walks the twelve corners clockwise from the top left; arm is the reach from the centre and
    /// half is half the bar's thickness. For 64, 64, 24, 7 it begins 57, 40, then 71, 40, then 71,
    /// 57. Corners out of order would make the outline cross itself.
    /// </summary>
    static SKPath Cross(float x, float y, float arm, float half) => Poly(3,
        x - half, y - arm, x + half, y - arm, x + half, y - half, x + arm, y - half, x + arm, y + half, x + half, y + half,
        x + half, y + arm, x - half, y + arm, x - half, y + half, x - arm, y + half, x - arm, y - half, x - half, y - half);
}
