/*
 * Gives the pier's sculptures and its map picture their string keys. Shapes ties a key to a method
 * that draws on a ShapeKit; where that method also wants a colour or a flag, a lambda supplies it,
 * so one builder serves several keys. Pictures names the key "address_pier", under which Shapes
 * holds Address, the pier in miniature.
 */
using Art.Episodes;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Episode 10: its place and its address on the map.</summary>
sealed class PierArt : ArtSet
{
    /// <summary>
    /// A new dictionary is built whenever this is read. A key written twice would not throw: the
    /// later entry replaces the earlier one.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["pier_planks"] = new(Pier.Planks),
        ["pier_rink"] = new(Pier.Rink),
        ["pier_ring"] = new(Pier.Ring),
        ["pier_gateway"] = new(Pier.Gateway),
        ["pier_stall"] = new(kit => FairProps.Stall(kit, Pier.Teal)),
        ["pier_stall_blue"] = new(kit => FairProps.Stall(kit, Blue)),
        ["dodgem"] = new(kit => FairProps.Dodgem(kit, Yellow)),
        ["dodgem_teal"] = new(kit => FairProps.Dodgem(kit, Pier.Teal)),
        ["pier_balloons"] = new(FairProps.Balloons),
        ["big_wheel"] = new(FairProps.BigWheel, new() { ["idle"] = Joinery.Turning("wheel", 14, 0, 1) }),
        ["prize_podium"] = new(FairProps.Podium),
        ["prize_cage"] = new(FairProps.Cage),
        ["ghost_gate"] = new(kit => FairProps.GhostGate(kit, open: false)),
        ["ghost_gate_open"] = new(kit => FairProps.GhostGate(kit, open: true)),
        ["ghost_hall"] = new(GhostTrain.Floor),
        ["ghost_station"] = new(GhostTrain.Station),
        ["ghost_mouth"] = new(GhostTrain.Mouth),
        ["ghost_engine"] = new(GhostTrain.Engine, GhostTrain.EngineClips),
        ["ghost_car"] = new(GhostTrain.Car),
        ["ghost"] = new(GhostTrain.Ghost, GhostTrain.GhostClips),
        ["address_pier"] = new(Address),
    };

    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["episode_pier"] = Addresses.Picture("address_pier"),
    };

    static void Address(ShapeKit kit)
    {
        Addresses.Island(kit, 0x2468C0);
        // Five wide planks make the pier's head and two narrow ones the way onto it. They are 0.72
        // deep and 0.78 apart, which leaves gaps of 0.06.
        for (int i = 0; i < 7; i++) kit.Box(i < 5 ? 5.2f : 1.8f, 0.18f, 0.72f, 0.04f, WoodLight).At(0, 0.55f, i * 0.78f - 2.3f).Line(0.5f);
        foreach (var (x, z) in new[] { (2.4f, 1.1f), (2.4f, -2.3f), (0.85f, 2.6f) }) kit.Cylinder(0.14f, 0.14f, 0.95f, 0.04f, 8, Wood)
            .At(x, 0, z).Mirror();
        // The legs start at x -0.4 and 1.6 and meet at (0.6, 3), the point at which the wheel is
        // hung, 0.25 further forward.
        foreach (int side in Sides) kit.Tube(Paper, 6, (0.6f + side, 0.6f, -1.7f, 0.13f), (0.6f, 3, -1.7f, 0.1f));
        FairProps.Wheel(kit, solid => solid.Scale(1.25f, 1.25f, 1.25f).At(0.6f, 3, -1.45f));
        kit.Cylinder(0.85f, 0.85f, 0.95f, 0.04f, 12, Pier.Bulb).Glow(0.6f).At(-1.5f, 0.6f, 0);
        // The callback places the canopy's pieces. The booth below ends at 0.6 + 0.95 = 1.55, just
        // under the canopy at 1.6.
        Joinery.Canopy(kit, 1.2f, 1, 10, [Red, Paper], solid => solid.At(-1.5f, 1.6f, 0));
        kit.Ball(0.16f, 8, Yellow).At(-1.5f, 2.7f, 0);
    }
}
