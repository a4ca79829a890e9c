/*
 * Gives the promenade's sculptures, its map picture and its crumbs their string keys. Shapes ties
 * keys to builders in Promenade and BeachProps, with lambdas choosing the colour for windbreaks
 * and huts. Pictures names "address_promenade", the key under which Shapes holds Address, a small
 * beach with the chip shop on it.
 */
using Art.Episodes;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Episode 4: its place and its address on the map.</summary>
sealed class PromenadeArt : ArtSet
{
    /// <summary>
    /// Built anew at each read; a repeated key would quietly replace the earlier builder.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["promenade_boards"] = new(Promenade.Boards),
        ["promenade_sands"] = new(Promenade.Sands),
        ["promenade_mosaic"] = new(Promenade.Mosaic),
        ["promenade_railing"] = new(Promenade.Railing),
        ["chip_shop"] = new(Promenade.ChipShop),
        ["windbreak"] = new(kit => BeachProps.Windbreak(kit, Blue)),
        ["windbreak_green"] = new(kit => BeachProps.Windbreak(kit, Promenade.Mint)),
        ["beach_hut"] = new(kit => BeachProps.Hut(kit, Promenade.Mint)),
        ["beach_hut_yellow"] = new(kit => BeachProps.Hut(kit, Yellow)),
        ["deckchair"] = new(BeachProps.Deckchair),
        ["parasol"] = new(BeachProps.Parasol),
        ["sandcastle"] = new(BeachProps.Sandcastle),
        ["beach_ball"] = new(BeachProps.Ball),
        ["chip_cone"] = new(BeachProps.ChipCone),
        ["dropped_chips"] = new(BeachProps.DroppedChips),
        ["address_promenade"] = new(Address),
    };

    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["episode_promenade"] = Addresses.Picture("address_promenade"),
    };

    /// <summary>
    /// The crumbs take their colour from the light end of the chips, so a change to ChipLight shows
    /// in both.
    /// </summary>
    public override Dictionary<string, Effect> Effects => new()
    {
        ["crumbs"] = new(new Spray(Dot.Shard, Promenade.ChipLight, 0.14f, 0.6f)
        {
            Count = 6, Speed = 2.5f, Rise = 2, Gravity = 12, Spin = 2,
        }),
    };

    static void Address(ShapeKit kit)
    {
        Addresses.Island(kit, 0xF0D898);
        kit.Box(6.04f, 0.4f, 1.3f, 0.14f, Promenade.Sea).At(0, -0.16f, 2.38f);
        kit.Box(3.2f, 2, 2.2f, 0.1f, 0x58B4C8).Fade(0x9CE0E4).At(-1, 1, -1.4f);
        kit.Box(3.5f, 0.25f, 2.5f, 0.08f, Navy).At(-1, 2.1f, -1.4f);
        kit.Box(2.4f, 0.7f, 0.1f, 0.03f, 0xFFE08A).Glow(0.6f).At(-1, 0.9f, -0.28f).Line(0.5f);
        // Six strips 0.55 apart run from -2.38 to 0.37, which centres the awning on the shop at x
        // -1.
        for (int i = 0; i < 6; i++)
            kit.Box(0.55f, 0.12f, 0.9f, 0.05f, i % 2 == 0 ? Blue : Paper).Turn(25, 0, 0).At(i * 0.55f - 2.38f, 1.6f, 0.05f);
        // Set at 2.05, a little under the roof's top at 2.225, so that the leaning bag sinks in
        // and shows no gap beneath it.
        BeachProps.Chips(kit, solid => solid.Scale(1.5f, 1.35f, 1.5f).Turn(0, 0, -8).At(-1.1f, 2.05f, -1.3f));
        for (int i = -1; i <= 1; i++) kit.Box(0.45f, 1.3f, 1.3f, 0.02f, i == 0 ? Paper : Red).At(1.9f + i * 0.45f, 0.65f, -1.5f);
        // The gable is 1.8 wide over walls of 1.35, which makes the eaves.
        kit.Plate(Red, 1.6f, (-0.9f, 0), (0.9f, 0), (0, 0.75f)).At(1.9f, 1.3f, -1.5f);
        kit.Tube(Paper, 6, (1.7f, 0, 0.9f, 0.06f), (1.7f, 1.6f, 0.9f, 0.06f));
        // The canopy of BeachProps.Parasol again, on a pole of 1.6 instead of 2.2.
        Joinery.Canopy(kit, 1, 0.45f, 8, [Yellow, Paper], solid => solid.At(1.7f, 1.25f, 0.9f));
        kit.Ball(0.35f, 12, Red).Fade(RedLight).Gloss().At(-1.6f, 0.35f, 1.3f);
    }
}
