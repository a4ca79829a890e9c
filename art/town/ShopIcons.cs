/*
 * Draws the shop's jars, bags, baskets, card and piggy banks as flat icons, each made by a
 * function that starts a new kit when called. Jar, Gem and Pig hold the shapes that several icons
 * share, and Gem and Pig take a kit and return it so that they can be nested or chained. Drawing
 * order is depth: whatever sticks out of a container is drawn first and the container then covers
 * its lower part.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The goods of the Corner Shop, the club's card and the piggy banks.</summary>
sealed class ShopIcons : ArtSet
{
    /// <summary>
    /// Each ramp runs from its lightest shade to its darkest. Both sit beside the shared ramps
    /// because only the jars and the pink pig use them.
    /// </summary>
    static readonly Ramp glass = new(0xFFFFFF, 0xDDF4FF, 0xA8DCF7, 0x6FA9DC, 0x28467F),
        piglet = new(0xFFEDE6, 0xFFC2B8, 0xFF9C98, 0xD9666E, 0x6E2434);

    /// <summary>
    /// The gems given to Jar are x, y and size on the whole icon, not within the jar, so a jar that
    /// changes size needs its gems placed again. In "crystal_jar_4" the two outer Gem calls run
    /// after Jar has returned, which puts those gems in front of the jar at its feet.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["crystal_jar_1"] = () => Jar(56, 66, Red, (64, 86, 20)),
        ["crystal_jar_2"] = () => Jar(72, 78, Teal, (64, 68, 16), (50, 94, 16), (79, 95, 15)),
        ["crystal_jar_3"] = () => Jar(88, 88, Blue, (50, 60, 15), (79, 62, 16), (40, 94, 15), (88, 95, 15), (64, 88, 19)),
        ["crystal_jar_4"] = () => Gem(
            Gem(Jar(100, 92, Gold, (40, 58, 15), (88, 58, 15), (64, 56, 17), (44, 84, 17), (84, 84, 17), (64, 92, 22)), 16, 108, 16),
            112, 108, 16),

        ["coin_sack"] = () => new IconKit()
            .Part(Poly(6, 38, 10, 64, 18, 90, 10, 76, 42, 52, 42), Wood, 5)
            .Part("M48 36 L80 36 Q118 70 112 102 Q108 120 64 120 Q20 120 16 102 Q10 70 48 36 Z", Wood, 8)
            .Part(Rect(42, 32, 44, 12, 6), Red, 3).Part(Disc(64, 82, 25), Gold, 4).Part(Star(64, 83, 15), Amber, -2),
        ["shop_bag"] = () => new IconKit()
            .Part(Disc(44, 36, 20), Gold, 4).Turn(20, 88, 34).Part(Rect(74, 6, 24, 56, 11), Amber, 5).Turn(0)
            .Part(Poly(5, 20, 44, 108, 44, 102, 120, 26, 120), Wood, 7)
            .Part(Rect(16, 40, 96, 16, 5), Amber, 3).Part(Star(64, 88, 21), Red, 3),
        ["shop_basket"] = () => Gem(new IconKit().Part(Ring(64, 58, 50, 39), Wood, 4).Part(Disc(42, 54, 20), Gold, 4), 82, 50, 24)
            .Part(Poly(8, 10, 64, 118, 64, 104, 118, 24, 118), Amber, 7).Flat(Rect(10, 88, 108, 5, 0), 0x8C4820, 0.6f)
            .Flat(Rect(44, 66, 5, 52, 0), 0x8C4820, 0.6f)
            .Flat(Rect(79, 66, 5, 52, 0), 0x8C4820, 0.6f).Part(Rect(6, 60, 116, 16, 7), Red, 4),
        ["first_gift"] = () => new IconKit()
            .Part("M64 40 Q40 4 26 18 Q14 34 46 42 Z", Red, 4).Part("M64 40 Q88 4 102 18 Q114 34 82 42 Z", Red, 4)
            .Part(Rect(20, 56, 88, 60, 8), Teal, 7).Part(Rect(12, 38, 104, 25, 7), Teal, 5)
            .Part(Rect(54, 27, 20, 17, 7), Red, 3).Part(Star(64, 87, 25), Gold, 4),
        ["shop_crate"] = () => Gem(new IconKit().Part(Disc(34, 40, 21), Gold, 4).Part(Disc(98, 42, 19), Gold, 4), 66, 32, 27)
            .Part(Rect(10, 50, 108, 68, 7), Wood, 7).Flat(Rect(10, 81, 108, 5, 0), 0x6E300A, 0.6f)
            .Part(Rect(6, 48, 20, 72, 5), Teal, 3).Part(Rect(102, 48, 20, 72, 5), Teal, 3).Part(Star(64, 85, 22), Gold, 3),

        ["club_card"] = () => new IconKit().Turn(10)
            .Part(Rect(4, 26, 120, 78, 11), Blue, 6).Flat(Rect(4, 84, 120, 8, 0), 0xFFDE52)
            .Flat(Rect(78, 46, 36, 7, 3), 0xFBFDFF).Flat(Rect(78, 60, 24, 7, 3), 0xFBFDFF)
            .Part(Star(42, 60, 31, 12, 0.84f, 3), Amber, 5).Part(Poly(2, 29, 71, 26, 49, 36, 58, 42, 44, 48, 58, 58, 49, 55, 71), White, 2),

        ["piggy_crystals"] = () => Pig(Gem(new IconKit(), 56, 22, 22), piglet),
        ["piggy_coins"] = () => Pig(new IconKit().Part(Disc(56, 22, 19), Gold, 4).Part(Star(56, 21, 11), Amber, -2), Gold),
    };

    /// <summary>
    /// The size is half the gem's width, and the gem reaches 0.75 of it above y and 0.9 below. At
    /// 16, 108 with size 16 it spans x 0 to 32 and y 96 to 122.4. The pale facet ends at the height
    /// of the side corners, y - 0.2 * size.
    /// </summary>
    static IconKit Gem(IconKit kit, float x, float y, float size) => kit
        .Part(Poly(2, x - size * 0.55f, y - size * 0.75f, x + size * 0.55f, y - size * 0.75f,
            x + size, y - size * 0.2f, x, y + size * 0.9f, x - size, y - size * 0.2f), Violet, 3)
        .Flat(Poly(0, x - size * 0.45f, y - size * 0.7f, x + size * 0.45f, y - size * 0.7f,
            x + size * 0.3f, y - size * 0.2f, x - size * 0.3f, y - size * 0.2f), 0xFFE3FF, 0.8f);

    static IconKit Jar(float width, float height, Ramp lid, params (float X, float Y, float Size)[] gems)
    {
        // Jars are centred on x 64 and stand on y 118, so a bigger one grows upwards and to both
        // sides. A jar of 56 by 66 starts at 36, 52.
        float left = 64 - width / 2, top = 118 - height;
        var kit = new IconKit().Part(Rect(left, top, width, height, width / 4), glass, 5);
        // The returned kit is dropped here, so this relies on Gem adding to the very kit it was
        // given. With no gems the jar stays empty.
        foreach (var (x, y, size) in gems) Gem(kit, x, y, size);
        // The lid starts 14 above the glass and is 20 tall, so it overlaps the jar by 6 and hides
        // its top edge.
        return kit.Part(Rect(left + 6, top - 14, width - 12, 20, 7), lid, 4);
    }

    /// <summary>
    /// The kit must already hold the coin or gem, because the body is drawn over it. The back's
    /// highest point is y 34 and a coin at y 22 with radius 19 reaches 41, so it looks half pushed
    /// into the slot. The hide colours tail, legs, body and ear, while snout and slot keep fixed
    /// colours.
    /// </summary>
    static IconKit Pig(IconKit kit, Ramp hide) => kit
        .Part(Ring(10, 62, 9, 3), hide, 2).Part(Rect(28, 94, 20, 26, 7), hide, 3).Part(Rect(72, 94, 20, 26, 7), hide, 3)
        .Part(Oval(62, 72, 50, 38), hide, 9).Shine(Oval(38, 54, 13, 6, -30), 0.6f).Flat(Rect(42, 40, 30, 6, 3), 0x6E2434)
        .Part(Poly(5, 74, 50, 88, 22, 100, 52), hide, 3).Flat(Oval(86, 82, 8, 5), 0xFF5A6A, 0.55f)
        .Part(Rect(102, 60, 23, 30, 9), Red, 3).Flat(Oval(110, 75, 2, 5), 0x5C0A28).Flat(Oval(118, 75, 2, 5), 0x5C0A28)
        .Flat(Disc(90, 64, 5.5f), 0x1A1B3F).Flat(Disc(88, 62, 1.8f), 0xFFFFFF);
}
