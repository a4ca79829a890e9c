/*
 * Draws the gift box and the signs for the hub, prompts and sound, as named functions that build
 * an icon when called. The two sound icons share Speaker and add their own sign to its right.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The gift box, and the signs of the hub, its prompts and the sound.</summary>
sealed class RewardIcons : ArtSet
{
    /// <summary>
    /// In "sound_off" the red shape is an upright plus centred on (98, 64); the 45 degree turn
    /// about that point makes it a cross. Turn follows Speaker, so the speaker itself stays
    /// upright. In "hub_dock" the clapper comes before the bell and its rim, which hide its upper
    /// part.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["gift"] = () => new IconKit()
            .Part("M64 40 Q40 4 26 18 Q14 34 46 42 Z", Gold, 4).Part("M64 40 Q88 4 102 18 Q114 34 82 42 Z", Gold, 4)
            .Part(Rect(20, 56, 88, 60, 8), Blue, 7).Flat(Rect(53, 56, 22, 60, 0), 0xFFC93E).Flat(Rect(20, 56, 88, 13, 0), 0x123070, 0.35f)
            .Part(Rect(12, 38, 104, 25, 7), Blue, 5).Flat(Rect(52, 38, 24, 25, 0), 0xFFDE52)
            .Part(Rect(54, 27, 20, 17, 7), Amber, 3),

        ["prompt_arrow"] = () => new IconKit().Part(Poly(8, 64, 14, 120, 100, 8, 100), White, 6),
        ["hub_menu"] = () => new IconKit().Part(Rect(12, 16, 104, 22, 11), White, 3)
            .Part(Rect(12, 53, 104, 22, 11), White, 3).Part(Rect(12, 90, 104, 22, 11), White, 3),

        ["hub_dock"] = () => new IconKit()
            .Part(Ring(64, 14, 12, 5), Iron, 2).Part(Disc(64, 108, 12), Amber, 3)
            .Part("M64 20 Q98 22 99 62 Q100 84 112 94 L16 94 Q28 84 29 62 Q30 22 64 20 Z", Gold, 8)
            .Flat("M74 20 L66 44 L76 54 L66 76 L84 52 L74 42 L84 20 Z", 0x7C3A0B).Shine(Oval(46, 48, 5, 15, 16), 0.8f)
            .Part(Rect(10, 88, 108, 16, 8), Amber, 4),

        ["sound_on"] = () => Speaker().Part("M82 42 Q100 64 82 86 L74 78 Q86 64 74 50 Z", White, 2)
            .Part("M98 24 Q132 64 98 104 L90 96 Q117 64 90 32 Z", White, 2),
        ["sound_off"] = () => Speaker().Turn(45, 98, 64)
            .Part(Poly(2, 92, 40, 104, 40, 104, 58, 122, 58, 122, 70, 104, 70, 104, 88, 92, 88, 92, 70, 74, 70, 74, 58, 92, 58), Red, 3),
    };

    /// <summary>
    /// The outline ends at x 64, leaving the right half free for the waves or the cross.
    /// </summary>
    static IconKit Speaker() => new IconKit().Part(Poly(5, 8, 46, 32, 46, 64, 18, 64, 110, 32, 82, 8, 82), White, 5);
}
