/*
 * Draws the quest, badge and ticket icons as layered shapes, each made by a function when its name
 * is asked for. The three tickets share one base and differ in colour and in the mark laid on it.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The fridge's notes, the scout badges, and the tickets of the passes' lanes.</summary>
sealed class QuestIcons : ArtSet
{
    /// <summary>
    /// In quest_points the arcs of radius 50 and 16 leave legs 34 wide, at x 14 to 48 and 80 to
    /// 114; the steel tips repeat those numbers and have to change with them.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["quest_points"] = () => new IconKit().Turn(-20)
            .Part("M14 112 V58 A50 50 0 0 1 114 58 V112 H80 V58 A16 16 0 0 0 48 58 V112 Z", Red, 7)
            .Part(Rect(14, 88, 34, 28, 4), Steel, 4).Part(Rect(80, 88, 34, 28, 4), Steel, 4),
        ["week_points"] = () => new IconKit().Part(Star(64, 64, 60, 8, 0.76f, 4), Violet, 7).Part(Star(64, 66, 32), Gold, 4),
        ["quest_week"] = () => new IconKit()
            .Part(Poly(6, 8, 30, 88, 12, 108, 96, 26, 114), Teal, 5).Part(Rect(30, 26, 90, 94, 7), White, 6)
            .Part(Poly(2, 54, 50, 98, 50, 98, 63, 79, 106, 61, 106, 80, 65, 54, 65), Blue, 3).Part(Disc(75, 26, 13), Red, 5),
        ["scout_badge"] = () => new IconKit()
            .Part(Poly(3, 36, 70, 62, 82, 46, 126, 38, 112, 20, 114), Red, 3)
            .Part(Poly(3, 92, 70, 66, 82, 82, 126, 90, 112, 108, 114), Red, 3)
            .Part(Star(64, 52, 50, 14, 0.86f, 3), Gold, 6).Part(Disc(64, 52, 31), Lime, -3).Part(Star(64, 54, 22), White, 3),
        ["telly"] = () => new IconKit()
            .Part(Poly(2, 60, 34, 34, 8, 41, 3, 68, 34), Steel, 2).Part(Poly(2, 60, 34, 88, 3, 95, 8, 68, 34), Steel, 2)
            .Part(Rect(6, 30, 116, 90, 16), Orange, 7)
            .Part(Rect(18, 42, 74, 66, 12), Teal, -3).Part(Poly(4, 44, 58, 74, 75, 44, 92), White, 3)
            .Part(Disc(107, 58, 7), White, 2).Part(Disc(107, 82, 7), White, 2),
        ["ticket_free"] = () => Ticket(Teal).Part(Disc(78, 64, 19), White, 3),
        ["ticket_paid"] = () => Ticket(Gold).Part(Star(78, 65, 27), White, 3),
        ["ticket_super"] = () => Ticket(Violet).Part(Poly(3, 54, 84, 50, 46, 66, 60, 78, 40, 90, 60, 106, 46, 102, 84), Gold, 3),
    };

    /// <summary>
    /// The turn stays set, so marks added by the caller tilt with the ticket. The notches run from
    /// y 53 to 75, twice the arc's radius of 11, so each is an exact half circle, bent inwards by
    /// the sweep flag of 0. Marks go to the right of the tear line at x 33.
    /// </summary>
    static IconKit Ticket(Ramp paper) => new IconKit().Turn(-14)
        .Part(
            "M14 28 H114 Q122 28 122 36 V53 A11 11 0 0 0 122 75 V92 Q122 100 114 100 "
            + "H14 Q6 100 6 92 V75 A11 11 0 0 0 6 53 V36 Q6 28 14 28 Z", paper, 6)
        .Flat(Rect(33, 30, 5, 68, 0), IconKit.Ink, 0.25f);
}
