/*
 * Describes, by name, the short effects of cards as lists of sprays, flares, shakes and
 * apparitions. Nothing is played here: `Effects` only builds the descriptions, anew each time it
 * is read. Most entries are written out in place, while fire comes from `Flames` and the two
 * smelly clouds from `Cloud`, so that a change there reaches all their users. Names tie this to
 * other code: `glove_punch` shows `spring_glove`, which is a key in `CardShapes` and has to be
 * renamed in both places.
 */
using static Art.Shapes.Tints;

namespace Art.Cards;

/// <summary>The effects of cards, and of fighters that burn, shiver or itch. `Tints` says what the colours mean.</summary>
sealed class CardEffects : ArtSet
{
    /// <summary>
    /// `Ice` and `Frost` have the same values as in `CardShapes`, and `Mint` the same as in
    /// `PickupShapes`, so that sparks match the things they come from. Change them together.
    /// </summary>
    const uint Ice = 0x8FE3FF, Frost = 0xEAFCFF, Whiff = 0xD6E85A, Nettle = 0x7FE02B, Mint = 0x5FF0A0;

    /// <summary>
    /// Every spray of fire refers to this one array, also after a `with`, which copies the
    /// reference and not the colours. Its elements must therefore not be changed while the program
    /// runs.
    /// </summary>
    static readonly uint[] flames = [0xFF8A1F, 0xFFB52E, 0xFFE45C];

    /// <summary>
    /// A spray that picks from `Colors` passes 0 as its own colour. The size of a ring times its
    /// `Grow` is where it ends: 0.3 * 3.4 = 1.02 for `popcorn_burst`, about the metre of a blast,
    /// and 0.8 * 5.6 = 4.48 for `yawn_wave`, whose disc has the same two numbers so that it keeps
    /// filling its ring. `Cloud` derives speed from radius: `cheese_cloud` gets 2.2 * 2.4 = 5.28
    /// and `fridge_cloud` 8.4. Divided by the drag, also 2.4, that gives the radius back, so change
    /// both 2.4s together.
    /// </summary>
    public override Dictionary<string, Effect> Effects => new()
    {
        // Blasts are drawn for a radius of one metre.
        ["popcorn_burst"] = new(
            new Spray(Dot.Glow, 0xFFE08A, 1.1f, 0.16f) { Alpha = 0.6f },
            new Spray(Dot.Ring, White, 0.3f, 0.28f) { Grow = 3.4f, Flat = true },
            new Spray(Dot.Puff, 0, 0.1f, 0.8f)
            {
                Count = 26, Colors = [White, White, 0xFFE08A], Speed = 2.4f, Rise = 3.6f, Gravity = 17, Drag = 1, Spin = 1,
            },
            new Flare(0xFFE08A, 3.5f, 0.14f, 0.5f),
            new Shake(0.05f, 0.15f)),

        ["chili_smash"] = new(
            new Spray(Dot.Glow, 0xFF8A1F, 1.1f, 0.2f) { Alpha = 0.6f },
            new Spray(Dot.Disc, 0, 0.08f, 0.5f)
            {
                Count = 14, Colors = flames, Speed = 2.6f, Rise = 2.5f, Gravity = 14, Coat = Coat.Shines,
            },
            new Spray(Dot.Shard, Frost, 0.07f, 0.5f) { Count = 7, Speed = 2.5f, Rise = 3, Gravity = 16, Spin = 2 }),

        ["chili_simmer"] = new(Flames(4, 0.08f) with { Within = 0.9f, Rise = 1.1f }),

        ["spark_hit"] = new(
            new Spray(Dot.Glow, Cyan, 1.2f, 0.2f) { Alpha = 0.7f },
            new Spray(Dot.Star, Frost, 0.6f, 0.18f) { Grow = 1.3f, Spin = 1 },
            new Spray(Dot.Disc, Cyan, 0.06f, 0.3f) { Count = 9, Speed = 9, Drag = 6, Stretch = 0.06f, Coat = Coat.Shines },
            new Flare(Cyan, 3, 0.12f, 0.6f)),

        ["cheese_cloud"] = Cloud(2.2f, 2),
        ["fridge_cloud"] = Cloud(3.5f, 4),

        ["glove_punch"] = new(
            new Apparition("spring_glove", 0.5f, 1.2f) { Upright = true },
            new Spray(Dot.Disc, White, 0.05f, 0.22f) { Count = 8, Speed = 17, Spread = 36, Drag = 4, Stretch = 0.05f, Within = 0.3f },
            new Shake(0.04f, 0.12f)),

        ["torch_glare"] = new(new Spray(Dot.Glow, 0xFFF0A0, 1, 0.14f) { Alpha = 0.6f }, new Flare(0xFFF0A0, 4, 0.12f, 0.5f)),
        ["ice_beam_end"] = new(new Spray(Dot.Star, 0, 0.24f, 0.7f)
        {
            Count = 3, Colors = [Ice, Frost], Speed = 3, Spread = 25, Drag = 2, Within = 0.6f, Spin = 0.5f,
        }),

        ["card_ignite"] = new(new Spray(Dot.Glow, 0xFF8A1F, 0.9f, 0.22f) { Alpha = 0.6f }, Flames(6, 0.18f) with { Speed = 2.5f }),
        ["card_burn"] = new(Flames(2, 0.16f) with { Within = 0.55f }),
        ["card_chill"] = new(new Spray(Dot.Star, Frost, 0.14f, 0.6f) { Within = 0.8f, Rise = 0.6f, Gravity = 3, Spin = 0.5f }),
        ["card_freeze"] = new(
            new Spray(Dot.Shard, 0, 0.12f, 0.5f) { Count = 9, Colors = [Ice, Frost], Speed = 3, Rise = 4, Gravity = 14, Spin = 1.5f }),
        ["nettle_sting"] = new(
            new Spray(Dot.Shard, Nettle, 0.15f, 0.6f) { Count = 8, Speed = 4, Rise = 2, Gravity = 8, Drag = 2, Spin = 1.5f }),
        ["nettle_itch"] = new(new Spray(Dot.Star, Nettle, 0.17f, 0.3f) { Count = 2, Within = 0.7f, Spin = 2 }),

        ["deep_breath"] = new(new Spray(Dot.Ring, 0xB8FFF0, 0.7f, 1.5f) { Grow = 4.2f, Flat = true, Alpha = 0.3f }),

        ["yawn_wave"] = new(
            new Spray(Dot.Ring, 0xC9D8FF, 0.8f, 0.6f) { Grow = 5.6f, Flat = true },
            new Spray(Dot.Disc, 0x6C8AF0, 0.8f, 0.6f) { Grow = 5.6f, Flat = true, Alpha = 0.3f, Fades = true },
            new Spray(Dot.Star, 0xFFF6C0, 0.18f, 1.1f) { Count = 18, Speed = 9, Spread = 95, Drag = 2.5f, Spin = 0.3f }),

        ["umbrella_open"] = new(new Spray(Dot.Ring, Cyan, 0.4f, 0.3f) { Grow = 2.8f }),
        ["umbrella_break"] = new(
            new Spray(Dot.Shard, 0, 0.16f, 0.7f) { Count = 10, Colors = [Cyan, White], Speed = 4, Rise = 2, Gravity = 12, Spin = 1.5f }),

        ["card_heal"] = new(
            new Spray(Dot.Glow, Mint, 1.4f, 0.4f) { Alpha = 0.5f },
            new Spray(Dot.Star, 0, 0.2f, 0.9f) { Count = 16, Colors = [Mint, White], Speed = 6, Rise = 2, Drag = 3, Spin = 0.4f }),

        // Wide enough to come out from behind the hero, whom no dot covers.
        ["cocoa_steam"] = new(
            new Spray(Dot.Puff, White, 0.2f, 0.8f) { Speed = 5, Drag = 3, Rise = 1.5f, Grow = 1.3f, Fades = true, Alpha = 0.8f }),

        ["booster_taken"] = new(
            new Spray(Dot.Ring, Mint, 0.5f, 0.35f) { Grow = 3.2f, Flat = true },
            new Spray(Dot.Star, 0, 0.22f, 0.7f)
            {
                Count = 12, Colors = [Mint, White, Yellow], Speed = 3, Rise = 4, Gravity = 6, Drag = 2, Spin = 0.6f,
            }),
    };

    /// <summary>
    /// Callers adapt the result using `with`, which leaves the other values as they are:
    /// `chili_simmer` widens `Within` from 0.42 to 0.9 and halves `Rise` to 1.1, but keeps the
    /// colours, the shine and the spin.
    /// </summary>
    static Spray Flames(int count, float size) =>
        new(Dot.Puff, 0, size, 0.45f) { Count = count, Colors = flames, Coat = Coat.Shines, Rise = 2.2f, Within = 0.42f, Spin = 0.5f };

    /// <summary>Played at chest height. Thin enough to see the fight through it.</summary>
    static Effect Cloud(float radius, int puffs) => new(
        new Spray(Dot.Ring, Whiff, radius, 0.2f) { Grow = 1, Flat = true, Alpha = 0.22f },
        new Spray(Dot.Puff, Whiff, 0.34f, 1)
        {
            Count = puffs, Grow = 1.7f, Speed = radius * 2.4f, Spread = 100, Drag = 2.4f, Alpha = 0.25f, Fades = true, Spin = 0.1f,
        },
        new Spray(Dot.Disc, Dark, 0.045f, 0.5f) { Speed = 3, Within = radius * 0.7f });
}
