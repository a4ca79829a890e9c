/*
 * Gives the fight effects that belong to no single weapon, such as a burst, a slam or a footstep,
 * as a table from name to Effect. An Effect is a stack of layers: sprays of particles, with a
 * light flare or a camera shake where the moment needs one. The table is built anew on each read
 * of the property, layers included, so a caller that needs it often should keep the result.
 */
using static Art.Shapes.Tints;

namespace Art.Effects;

/// <summary>What every fight shows.</summary>
sealed class BattleEffects : ArtSet
{
    /// <summary>
    /// Static, so the palette is made once although the table that uses it is rebuilt on each read.
    /// The shards of "pop" take their colours from here and pass 0 as their single colour.
    /// </summary>
    static readonly uint[] glitter = [Yellow, 0xFFE45C, 0xFF5A6A, 0x3FD0FF, 0xB46CFF, 0x7FE02B];

    /// <summary>
    /// Entries are set through the indexer, so a name written twice replaces the earlier effect
    /// without an error.
    /// </summary>
    public override Dictionary<string, Effect> Effects => new()
    {
        ["pop"] = new(
            new Spray(Dot.Glow, 0xFFC060, 1.7f, 0.16f) { Alpha = 0.55f },
            new Spray(Dot.Puff, 0xFFF3DC, 0.42f, 0.42f) { Count = 7, Speed = 3.2f, Drag = 5, Within = 0.35f },
            new Spray(Dot.Ring, 0xFFFFFF, 0.5f, 0.28f) { Grow = 3.4f, Alpha = 0.75f },
            new Spray(Dot.Shard, 0, 0.13f, 1) { Count = 20, Colors = glitter, Speed = 7, Rise = 5, Gravity = 14, Drag = 1.2f, Spin = 2 },
            new Spray(Dot.Star, 0, 0.24f, 0.85f)
            {
                Count = 7, Colors = [Yellow, 0xFFF6C0, Cyan],
                Speed = 4, Rise = 4, Gravity = 9, Drag = 1.5f, Spin = 0.7f,
            },
            new Flare(0xFFD27A, 3, 0.14f, 0.35f)),

        ["spit_hit"] = new(
            new Spray(Dot.Glow, Danger, 0.8f, 0.2f) { Alpha = 0.7f },
            new Spray(Dot.Disc, Danger, 0.10f, 0.4f) { Count = 9, Speed = 3.5f, Rise = 2, Gravity = 12, Coat = Coat.Shines }),

        ["slam"] = new(
            new Spray(Dot.Ring, 0xFFE2B8, 0.6f, 0.35f) { Grow = 3.4f, Flat = true, Alpha = 0.8f },
            new Spray(Dot.Puff, 0xCFC6D8, 0.34f, 0.6f) { Count = 12, Speed = 5, Spread = 95, Drag = 5, Within = 0.4f },
            new Spray(Dot.Shard, Stone, 0.12f, 0.7f)
            {
                Count = 8, Colors = [Stone, StoneLight], Speed = 3, Rise = 5, Gravity = 15, Spin = 1.5f,
            },
            new Shake(0.14f)),

        ["step"] = new(new Spray(Dot.Puff, 0xDCE6EA, 0.10f, 0.35f) { Count = 2, Speed = 0.8f, Drag = 3, Alpha = 0.7f }),

        ["gem"] = new(
            new Spray(Dot.Glow, 0x2EE68C, 0.6f, 0.25f) { Alpha = 0.7f },
            new Spray(Dot.Star, 0x5FF0A0, 0.18f, 0.45f) { Count = 5, Speed = 2.4f, Rise = 1.5f, Drag = 2, Spin = 0.6f }),

        ["hero_hurt"] = new(
            new Spray(Dot.Ring, 0xFF5A6A, 0.5f, 0.25f) { Grow = 2.2f, Alpha = 0.8f },
            new Shake(0.08f, 0.2f)),
    };
}
