/*
 * Registers the models of the lighthouse episode under string keys and builds its island for the
 * map. Shapes pairs a building method with the clips that animate it, where there are any;
 * Pictures refers back to one of those shapes by its key. Both properties build a new dictionary
 * whenever they are read.
 */
using Art.Episodes;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Episode 5: its place and its address on the map.</summary>
sealed class LighthouseArt : ArtSet
{
    /// <summary>
    /// Beacon and Haystack are wrapped in lambdas because they take a size as well, and a method
    /// group can't fill in further arguments.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["hill_path"] = new(LighthouseHill.Path),
        ["hill_circle"] = new(LighthouseHill.Circle),
        ["hill_summit"] = new(LighthouseHill.Summit),
        ["hill_tower"] = new(LighthouseHill.Tower),
        ["hill_sheep"] = new(HillProps.Sheep, HillProps.SheepClips),
        ["hill_stone"] = new(HillProps.StandingStone),
        ["hill_gorse"] = new(HillProps.Gorse),
        ["hill_telescope"] = new(HillProps.Telescope),
        ["hill_beacon"] = new(kit => HillProps.Beacon(kit, 1.1f)),
        ["brook_banks"] = new(MillBrook.Banks),
        ["brook_stream"] = new(MillBrook.Stream, MillBrook.StreamClips),
        ["brook_stones"] = new(MillBrook.Stones),
        ["brook_bridge"] = new(MillBrook.Footbridge),
        ["brook_sheep"] = new(MillBrook.SteppingSheep, MillBrook.SteppingSheepClips),
        ["brook_sign"] = new(Mill.CrossingSign),
        ["brook_wall"] = new(Mill.FieldWall),
        ["lavender"] = new(Mill.Lavender),
        ["mill"] = new(Mill.House),
        ["haystack"] = new(kit => Mill.Haystack(kit, 1.35f)),
        ["mill_wheel"] = new(Mill.Wheel, Mill.WheelClips),
        ["address_lighthouse"] = new(Address),
    };

    /// <summary>
    /// The argument has to match the key in Shapes under which Address is registered.
    /// </summary>
    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["episode_lighthouse"] = Addresses.Picture("address_lighthouse"),
    };

    static void Address(ShapeKit kit)
    {
        Addresses.Island(kit, 0x4FB078);
        kit.Blob(2.2f, 14, Leaf, 0.04f, 2).Scale(1.1f, 0.35f, 1).Fade(LeafLight).At(0.2f, 0, -0.5f);
        HillProps.Beacon(kit, 2.7f, 0.5f, -0.8f);
        // The two beams start 0.7 from the tower's axis, at the surface of the lamp (0.26 * 2.7),
        // and widen outwards. Height 3.9 is about the lamp's middle, which spans 3.46 to 4.37 at
        // this size. Changing the beacon's size or place means changing these numbers too.
        foreach (int side in Sides) kit.Plate(0xFFF0B8, 0.1f, (0, 0), (side * 1.9f, -0.45f), (side * 1.9f, 0.55f))
            .Glow().At(0.5f + side * 0.7f, 3.9f, -0.8f).Line(0.4f);
        kit.Box(1.5f, 1.3f, 1.3f, 0.06f, Paper).At(-1.8f, 0.65f, 0);
        kit.Plate(Navy, 1.5f, (-1, 0), (1, 0), (0, 0.8f)).At(-1.8f, 1.3f, 0);
        kit.Box(0.5f, 0.5f, 0.1f, 0.03f, 0xFFE08A).Glow(0.6f).At(-1.8f, 0.8f, 0.66f).Line(0.5f);
        foreach (float x in new[] { -0.9f, 1.8f })
        {
            kit.Blob(0.45f, 10, White, 0.1f, 2).Scale(1.25f, 0.9f, 1).At(x, 0.45f, 2.1f);
            kit.Ball(0.24f, 8, Navy).At(x - 0.55f, 0.6f, 2.25f);
        }
    }
}
