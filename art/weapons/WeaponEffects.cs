/*
 * Holds the effects of the weapons by name: what shows at the muzzle, along a jet and where a shot
 * lands. An effect is a list of layers that play together, and its look comes from their different
 * sizes and lifetimes. Sparks, Star and Bits make the three layers that recur, so a change to one
 * of them alters all the effects that call it. Layers that differ too much are written out as a
 * Spray in the table.
 */
using static Art.Shapes.Tints;
using static Art.Weapons.WeaponParts;

namespace Art.Weapons;

/// <summary>Muzzle fire, jets and impacts of the heroes' weapons. None of it is pink.</summary>
sealed class WeaponEffects : ArtSet
{
    /// <summary>
    /// Shared by both bolt impacts and the knocker's muzzle. The field is readonly but its elements
    /// are not, so writing to the array would recolour all three.
    /// </summary>
    static readonly uint[] embers = [0xFFB52E, 0xFFE45C, 0xFF7A1F];

    /// <summary>
    /// Small shining discs that live 0.28 s whatever the caller asks for; only count, colours,
    /// speed, spread and size vary. The single colour is 0 because Colors supplies the palette.
    /// Heavy drag stops them soon after a fast start, and Stretch is tied to the look of speed, so
    /// slow sparks need other settings. For example, the small bolt impact asks for 8 embers at
    /// speed 8 with a spread of 75, and the large one for 14 at speed 11 with a spread of 110.
    /// </summary>
    static Spray Sparks(int count, uint[] colors, float speed, float spread, float size = 0.075f) =>
        new(Dot.Disc, 0, size, 0.28f)
        {
            Count = count, Colors = colors, Coat = Coat.Shines, Speed = speed, Spread = spread, Drag = 5, Stretch = 0.04f,
        };

    /// <summary>
    /// A flash that sets no Count and so keeps Spray's own default. Impacts often pair two: a large
    /// coloured one and a smaller pale one that ends sooner, as in "bolt_hit" with 0.62 for 0.13 s
    /// and 0.40 for 0.11 s. The pale heart then goes out first and the colour is what remains.
    /// </summary>
    static Spray Star(uint color, float size, float seconds) => new(Dot.Star, color, size, seconds) { Grow = 1.4f, Spin = 0.4f };

    /// <summary>
    /// Chips that are thrown up and fall, with size, lift and weight fixed here. A caller that
    /// needs others takes a copy through "with", which leaves the remaining callers as they are:
    /// the popper's 90 pieces of confetti get Gravity 4 in place of 9 and so float, and the jam's
    /// leaves get a smaller Size and Rise. Count is the main cost, so watch it in effects that may
    /// overlap.
    /// </summary>
    static Spray Bits(int count, uint[] colors, float speed, float spread, float seconds = 0.6f) =>
        new(Dot.Shard, 0, 0.12f, seconds)
        {
            Count = count, Colors = colors, Speed = speed, Spread = spread, Rise = 2.5f, Gravity = 9, Drag = 2.5f, Spin = 2,
        };

    /// <summary>
    /// "muzzle" calls up the shape "muzzle_fire" by name, so that key must stay the same in the
    /// table of shots. A jet's reach follows from Speed, Drag and lifetime together: with drag
    /// taken as exponential decay, the foam puffs travel 19 / 3 * (1 - e^(-3 * 0.45)), about 4.7,
    /// as noted at the entry. The ring of "jam_splat" likewise fits its blast of one metre: 0.35 *
    /// 2.85 is just under 1. Tune such numbers as a set. The horn's fog lives 1.7 s, far longer
    /// than its other layers, and is kept faint for that reason.
    /// </summary>
    public override Dictionary<string, Effect> Effects => new()
    {
        ["shot_fizzle"] = new(new Spray(Dot.Puff, 0xFFF3DC, 0.13f, 0.2f) { Count = 2, Speed = 2, Spread = 40, Drag = 6, Alpha = 0.7f }),

        ["muzzle"] = new(
            new Apparition("muzzle_fire", 0.07f, 1.05f),
            new Spray(Dot.Glow, 0xFF9E2E, 1.15f, 0.10f) { Alpha = 0.7f },
            new Flare(0xFFA040, 2.8f, 0.09f, 0.8f)),
        ["bolt_hit"] = new(
            new Spray(Dot.Glow, 0xFF8026, 1, 0.14f) { Alpha = 0.5f },
            Star(0xFF9A1F, 0.62f, 0.13f), Star(0xFFF7C8, 0.40f, 0.11f), Sparks(8, embers, 8, 75)),
        ["big_bolt_hit"] = new(
            new Spray(Dot.Ring, 0xFFE45C, 0.4f, 0.2f) { Grow = 2.8f },
            Star(0xFFC42E, 1, 0.17f), Star(0xFFFFFF, 0.6f, 0.14f), Sparks(14, embers, 11, 110)),

        ["knock_muzzle"] = new(
            new Spray(Dot.Puff, 0xFFF3DC, 0.28f, 0.36f) { Count = 8, Speed = 9, Spread = 40, Drag = 8, Alpha = 0.9f },
            new Spray(Dot.Ring, 0xFFE9A8, 0.35f, 0.18f) { Grow = 3.2f },
            Star(0xFFE45C, 0.95f, 0.1f), Sparks(10, embers, 20, 24, 0.06f),
            new Flare(0xFFC060, 3.6f, 0.12f), new Shake(0.05f, 0.16f)),
        ["knock_hit"] = new(
            new Spray(Dot.Ring, 0xFFFFFF, 0.2f, 0.16f) { Grow = 2.6f },
            Star(0xFFD23E, 0.4f, 0.11f), Bits(3, [Wood, WoodLight], 5, 70, 0.45f)),

        ["staple_muzzle"] = new(
            new Spray(Dot.Glow, 0x4AC8FF, 0.8f, 0.07f) { Alpha = 0.6f }, Star(0xD8FBFF, 0.5f, 0.06f),
            new Spray(Dot.Shard, 0xFFFFFF, 0.13f, 0.6f) { Speed = 4, Rise = 3, Gravity = 8, Drag = 3, Spin = 1.5f },
            new Flare(0x7DD8FF, 2.4f, 0.06f, 0.6f)),
        ["staple_hit"] = new(Star(Cyan, 0.45f, 0.09f), Sparks(5, [Cyan, 0xFFFFFF], 8, 60, 0.05f), Bits(2, [0xFFFFFF], 4, 80)),

        // One puff of a jet that reaches 2.7 m from where it is first seen.
        ["sauce_jet"] = new(
            new Spray(Dot.Puff, 0, 0.1f, 0.3f)
            {
                Count = 3, Colors = [0xF0481A, 0xFF7A1F], Speed = 17,
                Spread = 27, Drag = 3.5f, Grow = 3.4f, Fades = true, Coat = Coat.Shines,
            },
            new Spray(Dot.Disc, 0, 0.2f, 0.24f)
            {
                Count = 3, Colors = [0xFF9A1F, 0xFFC42E], Speed = 16, Spread = 20, Drag = 3, Stretch = 0.045f, Coat = Coat.Shines,
            },
            new Spray(Dot.Disc, 0xFFF2A8, 0.14f, 0.15f) { Speed = 13, Spread = 8, Drag = 3, Stretch = 0.05f, Coat = Coat.Shines },
            new Flare(0xFF7A28, 3.6f, 0.05f, 0.45f)),

        ["beam_on"] = new(new Spray(Dot.Rays, 0xFFF2A8, 1.5f, 0.22f) { Coat = Coat.Adds, Spin = 0.6f }),
        ["beam_glow"] = new(
            new Spray(Dot.Glow, 0xFFD866, 0.9f, 0.08f) { Alpha = 0.45f }, Star(0xFFFFFF, 0.42f, 0.06f),
            new Spray(Dot.Star, 0xFFF7C8, 0.15f, 0.38f) { Speed = 16, Spread = 4, Within = 0.3f, Spin = 1 },
            new Flare(0xFFE08A, 3, 0.06f, 0.45f)),
        ["beam_end"] = new(new Spray(Dot.Glow, 0xFFD866, 0.8f, 0.08f) { Alpha = 0.4f }, Sparks(1, [0xFFF7C8], 5, 180, 0.05f)),

        ["jam_muzzle"] = new(
            new Spray(Dot.Ring, White, 0.25f, 0.2f) { Grow = 2.6f },
            new Spray(Dot.Puff, 0, 0.1f, 0.5f)
            {
                Count = 7, Colors = [White, JamLight], Speed = 3, Spread = 50, Rise = 4.5f, Gravity = 16,
            }),
        // For a blast of one metre. With cream and leaves: red alone would look like a wound.
        ["jam_splat"] = new(
            new Spray(Dot.Disc, White, 0.6f, 0.9f) { Flat = true, Grow = 1.1f, Fades = true },
            new Spray(Dot.Puff, White, 0.24f, 0.8f) { Count = 16, Flat = true, Speed = 13, Spread = 90, Drag = 14, Grow = 1, Fades = true },
            new Spray(Dot.Puff, 0, 0.15f, 0.8f)
            {
                Count = 9, Colors = [JamLight, 0xFF8A4A], Flat = true, Speed = 10, Spread = 90, Drag = 14, Grow = 1, Fades = true,
            },
            new Spray(Dot.Ring, 0xFFFFFF, 0.35f, 0.22f) { Grow = 2.85f, Flat = true },
            new Spray(Dot.Puff, 0, 0.11f, 0.55f)
            {
                Count = 16, Colors = [White, White, JamLight, 0xFFB23C], Speed = 2.6f, Spread = 85, Rise = 2.2f, Gravity = 22,
            },
            Bits(5, [0x3FB84A, 0x7FE02B], 3, 85, 0.7f) with { Size = 0.08f, Rise = 1.6f },
            new Shake(0.04f, 0.16f)),
        ["cream_drip"] = new(new Spray(Dot.Puff, White, 0.12f, 0.55f) { Count = 2, Within = 0.55f, Speed = 0.6f, Gravity = 7 }),

        ["plate_muzzle"] = new(
            new Spray(Dot.Ring, 0xC8E4FF, 0.4f, 0.2f) { Grow = 2.4f, Flat = true }, Sparks(4, [White, 0x9CCBFF], 10, 30, 0.05f)),
        ["plate_hit"] = new(Star(0x66B0FF, 0.5f, 0.12f), Star(0xFFFFFF, 0.32f, 0.1f), Bits(5, [0xFFFFFF, 0xFFFFFF, Blue], 6, 120, 0.5f)),
        ["plate_catch"] = new(Star(0xFFFFFF, 0.45f, 0.14f)),

        ["popper_muzzle"] = new(
            new Spray(Dot.Puff, 0xFFF3DC, 0.36f, 0.4f) { Count = 7, Speed = 8, Spread = 50, Drag = 7 },
            Star(Yellow, 1.1f, 0.13f), Star(0xFFFFFF, 0.7f, 0.11f),
            Bits(90, Confetti, 17, 38, 1.3f) with { Gravity = 4, Rise = 3 },
            new Flare(0xFFE08A, 5, 0.16f)),
        ["confetti_hit"] = new(Star(0xFFFFFF, 0.4f, 0.1f), Bits(7, Confetti, 5, 180, 0.8f)),

        ["foam_burst"] = new(
            new Spray(Dot.Ring, Foam, 0.3f, 0.2f) { Grow = 3 },
            new Spray(Dot.Puff, Foam, 0.2f, 0.4f) { Count = 5, Speed = 5, Spread = 80, Drag = 5 }),
        // One puff of a jet that reaches 4.7 m.
        ["foam_jet"] = new(
            new Spray(Dot.Puff, 0, 0.15f, 0.45f)
            {
                Count = 5, Colors = [Foam, Foam, 0x9CE8FF, Soda], Speed = 19, Spread = 22, Drag = 3, Gravity = 4, Grow = 2.8f, Fades = true,
            },
            new Spray(Dot.Ring, 0xFFFFFF, 0.16f, 0.9f) { Speed = 14, Spread = 28, Drag = 3, Rise = 1.5f, Grow = 1.5f },
            Sparks(2, [Soda, Cyan], 28, 16, 0.06f)),

        ["horn_muzzle"] = new(
            new Spray(Dot.Ring, 0xFFFFFF, 0.8f, 0.5f) { Grow = 7, Flat = true, Alpha = 0.5f },
            new Spray(Dot.Puff, 0xE8F4FF, 0.4f, 0.7f) { Count = 6, Speed = 4, Spread = 60, Rise = 3, Drag = 3, Alpha = 0.8f },
            new Spray(Dot.Puff, 0xE8F4FF, 0.25f, 1.7f)          // the fog that it leaves
            {
                Count = 4, Speed = 6, Spread = 85, Drag = 2.2f, Alpha = 0.36f, Fades = true, Swells = new(MaxSize: 1.2f, GrowthSpeed: 2.2f),
            },
            new Flare(0x9CE0FF, 6, 0.25f, 0.7f)),
        ["pipes_skirl"] = new(
            new Spray(Dot.Ring, Yellow, 0.7f, 0.5f) { Grow = 5, Flat = true, Alpha = 0.5f }, new Flare(0xFFE08A, 5, 0.25f, 0.6f)),
        ["leaf_gust"] = new(
            new Spray(Dot.Puff, 0xE8FBFF, 0.14f, 0.3f)
            {
                Count = 3, Speed = 20.5f, Spread = 24, Drag = 3.2f, Grow = 3.4f, Fades = true, Alpha = 0.55f,
            },
            new Spray(Dot.Disc, 0xFFFFFF, 0.045f, 0.2f) { Count = 2, Speed = 23, Spread = 23, Drag = 2, Stretch = 0.05f },
            new Spray(Dot.Shard, 0, 0.17f, 0.6f)
            {
                Count = 3, Colors = [0xFFC42E, 0xFF9A1F, 0xB8703A], Speed = 18.5f, Spread = 27, Drag = 4, Gravity = 3, Spin = 2,
            }),
        ["honk_hit"] = new(new Spray(Dot.Ring, Cyan, 0.35f, 0.25f) { Grow = 3 }, Star(0xFFFFFF, 0.6f, 0.13f)),
    };
}
