/*
 * Describes named visual effects as data: an entry lists the Spray, Flare and Shake pieces that
 * together make one effect. Nothing is played here; a reader takes the dictionary from Effects and
 * picks an entry by its key. The pieces of an entry start together, unless a Delay holds one back
 * so that it follows on from the others. Colours come from the Tints constants or from plain RGB
 * numbers, and one longer list of them is kept in a field.
 */
using static Art.Shapes.Tints;

namespace Art.Effects;

/// <summary>How Grumbles come, go and let off steam.</summary>
sealed class GrumbleEffects : ArtSet
{
    /// <summary>
    /// Colours for the shards of boss_pop. The array is static, so each dictionary built by Effects
    /// is given this same one: readonly protects the reference, not the numbers in it, and a
    /// changed entry would reach the effects built later.
    /// </summary>
    static readonly uint[] glitter = [Yellow, 0xFFE45C, 0xFF5A6A, 0x3FD0FF, 0xB46CFF, 0x7FE02B];

    /// <summary>
    /// Builds a new dictionary with new pieces on each read, so a caller that needs it often does
    /// better to keep the result. Keys are set through the indexer: a repeated key replaces the
    /// earlier entry without an error. A spray with a list of Colors passes 0 as its single colour.
    /// Grow multiplies the starting size, as the one-metre hits show: 0.35 times 2.9 is about 1. A
    /// Grow below 1 closes a ring, and those rings have Fades off. In grumble_spawn the last puffs
    /// wait 0.68 seconds, to burst just as the ring of 0.7 seconds shuts.
    /// </summary>
    public override Dictionary<string, Effect> Effects => new()
    {
        // The bad mood gathers for 0.7 seconds; then the Grumble stands there.
        ["grumble_spawn"] = new(
            new Spray(Dot.Disc, VioletDark, 0.15f, 0.8f) { Grow = 4.5f, Flat = true, Alpha = 0.55f },
            new Spray(Dot.Ring, Violet, 1.1f, 0.7f) { Grow = 0.3f, Flat = true, Fades = false, Alpha = 0.9f },
            new Spray(Dot.Puff, VioletLight, 0.16f, 0.5f) { Count = 4, Rise = 1.6f, Within = 0.4f, Delay = 0.2f },
            new Spray(Dot.Puff, VioletLight, 0.3f, 0.4f) { Count = 7, Speed = 3.4f, Spread = 85, Drag = 5, Delay = 0.68f }),

        ["poof"] = new(
            new Spray(Dot.Puff, 0, 0.42f, 0.5f)
            {
                Count = 9, Colors = [Magenta, MagentaLight], Speed = 2.4f, Rise = 2.2f, Drag = 4, Within = 0.4f,
            },
            new Spray(Dot.Ring, MagentaLight, 0.4f, 0.3f) { Grow = 3, Flat = true }),

        ["poof_warning"] = new(
            new Spray(Dot.Ring, Magenta, 1.2f, 0.5f) { Grow = 0.25f, Flat = true, Fades = false, Coat = Coat.CoversFeet },
            new Spray(Dot.Puff, 0, 0.38f, 0.4f)
            {
                Count = 7, Colors = [Magenta, MagentaLight], Speed = 2.4f, Rise = 2, Drag = 4, Delay = 0.4f,
            }),

        ["balloon_bang"] = new(
            new Spray(Dot.Glow, 0xFF6A3A, 2.4f, 0.2f) { Alpha = 0.8f },
            new Spray(Dot.Star, 0xFFF7C8, 1.2f, 0.14f) { Grow = 1.5f, Spin = 0.4f },
            new Spray(Dot.Ring, Danger, 0.5f, 0.25f) { Grow = 3.4f, Flat = true },
            new Spray(Dot.Puff, 0xFFF3DC, 0.44f, 0.45f) { Count = 9, Speed = 6, Drag = 5, Within = 0.35f },
            new Spray(Dot.Shard, 0, 0.2f, 0.8f)
            {
                Count = 16, Colors = [0xE81E2E, RedLight, Yellow], Speed = 8, Rise = 4, Gravity = 14, Drag = 1.5f, Spin = 2,
            },
            new Flare(0xFF9050, 4, 0.16f), new Shake(0.14f)),

        ["fizz_bang"] = new(
            new Spray(Dot.Glow, Amber, 2.9f, 0.22f) { Alpha = 0.8f },
            new Spray(Dot.Ring, 0xFFF3DC, 0.65f, 0.3f) { Grow = 3.4f, Flat = true },
            new Spray(Dot.Puff, 0, 0.46f, 0.6f) { Count = 14, Colors = [0xFFF3DC, 0xFFE45C], Speed = 8, Rise = 2, Drag = 4 },
            new Spray(Dot.Shard, 0, 0.18f, 0.9f) { Count = 10, Colors = [Red, Stone], Speed = 6, Rise = 6, Gravity = 16, Spin = 2 },
            new Flare(0xFFC060, 5, 0.2f), new Shake(0.2f)),

        // These two are drawn for a blast of one metre.
        ["gloom_hit"] = new(
            new Spray(Dot.Ring, Danger, 0.35f, 0.3f) { Grow = 2.9f, Flat = true },
            new Spray(Dot.Puff, 0, 0.28f, 0.5f) { Count = 7, Colors = [Violet, VioletLight], Speed = 2.6f, Spread = 85, Drag = 4 },
            new Spray(Dot.Disc, Danger, 0.08f, 0.5f) { Count = 10, Speed = 2.5f, Rise = 3.5f, Gravity = 14, Coat = Coat.Shines }),

        ["ticket_hit"] = new(
            new Spray(Dot.Ring, Danger, 0.35f, 0.3f) { Grow = 2.9f, Flat = true },
            new Spray(Dot.Shard, 0, 0.13f, 0.7f)
            {
                Count = 12, Colors = [Danger, 0xFFD0E4], Speed = 3, Rise = 3, Gravity = 9, Drag = 2, Spin = 2,
            }),

        ["dust"] = new(new Spray(Dot.Puff, 0xDCE6EA, 0.24f, 0.4f)
        {
            Count = 7, Speed = 3.4f, Spread = 92, Drag = 5, Within = 0.3f, Alpha = 0.85f,
        }),

        ["steam"] = new(new Spray(Dot.Puff, 0xFFF3DC, 0.17f, 0.6f)
        {
            Count = 4, Speed = 1, Rise = 2.6f, Drag = 2, Within = 0.15f, Alpha = 0.9f,
        }),

        ["comfort"] = new(
            new Spray(Dot.Ring, Amber, 0.6f, 0.6f) { Grow = 6, Flat = true, Alpha = 0.6f },
            new Spray(Dot.Star, Amber, 0.16f, 0.7f) { Count = 5, Speed = 2.4f, Rise = 2, Drag = 2, Spin = 0.6f }),

        ["bellow"] = new(
            new Spray(Dot.Ring, BossLight, 1, 0.5f) { Grow = 6, Flat = true, Alpha = 0.8f },
            new Spray(Dot.Ring, Lava, 1, 0.5f) { Grow = 4.5f, Flat = true, Alpha = 0.8f, Delay = 0.15f },
            new Shake(0.25f, 0.6f)),

        ["boss_pop"] = new(
            new Spray(Dot.Glow, 0xFFC060, 5, 0.35f) { Alpha = 0.7f },
            new Spray(Dot.Ring, 0xFFFFFF, 1.2f, 0.5f) { Grow = 5, Alpha = 0.8f },
            new Spray(Dot.Puff, 0xFFF3DC, 0.9f, 0.8f) { Count = 14, Speed = 7, Drag = 4, Within = 1.2f },
            new Spray(Dot.Shard, 0, 0.19f, 1.8f)
            {
                Count = 90, Colors = glitter, Speed = 12, Rise = 7, Gravity = 11, Drag = 1.4f, Spin = 2,
            },
            new Spray(Dot.Star, 0, 0.42f, 1.4f)
            {
                Count = 20, Colors = [Yellow, 0xFFF6C0, Cyan], Speed = 8, Rise = 5, Gravity = 8, Drag = 1.5f, Spin = 0.7f,
            },
            new Flare(0xFFD27A, 9, 0.4f), new Shake(0.4f, 0.5f)),
    };
}
