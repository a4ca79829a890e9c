/*
 * Registers the sculptures and the picture of this episode under the names by which they are
 * looked up, and builds the small model for the map itself. An entry pairs a builder with its
 * clips where it has any, and a lambda fills in the extra argument where a builder takes more than
 * the kit. Clips work only on a builder that makes the parts they name. Both properties build a
 * new dictionary whenever they are read.
 */
using Art.Episodes;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Episode 7: its place and its address on the map.</summary>
sealed class BottlingArt : ArtSet
{
    /// <summary>
    /// These are indexer assignments, so a name entered twice raises no error: the later entry
    /// replaces the earlier one.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["bottling_line"] = new(Bottling.Line),
        ["bottling_cellar"] = new(Bottling.Cellar),
        ["bottling_laboratory"] = new(Bottling.Laboratory),
        ["label_room"] = new(LabelRoom.Floor),
        ["label_roll"] = new(LabelRoom.Roll, LabelRoom.RollClips),
        ["label_wall"] = new(LabelRoom.Partition),
        ["label_rack"] = new(LabelStore.Rack),
        ["label_spools"] = new(kit => LabelStore.Spools(kit, 0)),
        ["label_spools_yellow"] = new(kit => LabelStore.Spools(kit, 2)),
        ["label_sheep"] = new(LabelRoom.Mislabelled, HillProps.SheepClips),
        ["bottling_walls"] = new(Bottling.Walls),
        ["bottling_belt"] = Conveyor.Of(Bottling.Copper, 3, BottlingProps.Bottle),
        ["bottling_crate"] = new(BottlingProps.Crate),
        ["bottling_still"] = new(BottlingProps.Still),
        ["bottling_flask"] = new(BottlingProps.Flask, BottlingProps.FlaskClips),
        ["bottling_cask"] = new(BottlingProps.Cask),
        ["cellar_safe"] = new(kit => BottlingProps.Safe(kit, open: false)),
        ["cellar_safe_open"] = new(kit => BottlingProps.Safe(kit, open: true)),
        ["address_bottling"] = new(Address),
    };

    /// <summary>
    /// The picture refers to the sculpture "address_bottling" by its name in Shapes, so both have
    /// to be renamed together.
    /// </summary>
    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["episode_bottling"] = Addresses.Picture("address_bottling"),
    };

    static void Address(ShapeKit kit)
    {
        Addresses.Island(kit, 0x88A8B4);
        kit.Box(3.6f, 1.8f, 2.6f, 0.1f, 0x2C7468).Fade(0x58B098).At(-0.9f, 0.9f, -0.8f);
        // Three saw-tooth roofs, 1.24 wide and 1.2 apart, run from -2.72 to 0.92 and so just cover
        // the house, which reaches from -2.7 to 0.9.
        for (int i = 0; i < 3; i++)
        {
            kit.Plate(Bottling.Copper, 2.7f, (-0.62f, 0), (0.62f, 0), (0.62f, 0.8f))
                .Fade(Bottling.CopperLight).At(i * 1.2f - 2.1f, 1.8f, -0.8f);
            // The middle one is the door, dark and 1.3 high with its foot on the ground. The
            // others are lit windows. All stand out a little from the house front at z = 0.5.
            kit.Box(0.7f, i == 1 ? 1.3f : 0.7f, 0.1f, 0.03f, i == 1 ? Navy : 0xFFE08A)
                .Glow(i == 1 ? 0 : 0.6f).At(i * 1.15f - 2.05f, i == 1 ? 0.65f : 1, 0.52f).Line(0.5f);
        }
        BottlingProps.Bottle(kit, 0, solid => solid.Scale(3.7f, 4.2f, 3.7f).At(1.8f, 0, -1));
        // The bubbles start at 4.5, the height of the big bottle's cap (1.07 times 4.2), and
        // shrink as they drift to the left.
        for (int i = 0; i < 3; i++) kit.Ball(0.32f - i * 0.06f, 8, Bottling.Tonic).Glow(0.5f).At(1.1f - i * 0.6f, 4.5f + i % 2 * 0.2f, -1);
        kit.Box(4, 0.35f, 0.8f, 0.08f, Iron).At(0, 0.2f, 2);
        // The kinds run 0, 1, 2, 0, 1. The remainder matters, as Bottle knows only three. The
        // height 0.38 is the top of the belt.
        for (int i = 0; i < 5; i++) BottlingProps.Bottle(kit, i % 3, solid => solid.At(i * 0.75f - 1.5f, 0.38f, 2));
    }
}
