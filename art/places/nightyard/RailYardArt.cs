/*
 * Ties the names of the yard's models to the code that builds them, and builds the little island
 * that shows the yard on the map. A Shapes entry holds a builder that takes a kit and, where
 * something moves, the clips for it. Clips find parts by name, so an entry must pair a builder
 * with clips whose parts it makes. Pictures refers back to one of the Shapes by its name.
 */
using Art.Episodes;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Episode 11: its place and its address on the map.</summary>
sealed class RailYardArt : ArtSet
{
    /// <summary>
    /// Each read makes a new dictionary. Lambdas fill in what a builder needs besides the kit. The
    /// sleeping engines have a "cap" for AsleepClips to swing; the waking one has "eyes" and
    /// "looks" instead, and so takes AwakeClips.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["railyard_sidings"] = new(kit => RailYard.Ballast(kit, 0x889CA8, 0x98ACB4, -4.6f, 1.4f)),
        ["railyard_junction"] = new(kit => RailYard.Ballast(kit, 0x74A4A0, 0x84B4AC, -5.8f, -1.6f, 2.6f)),
        ["railyard_forecourt"] = new(RailYard.Forecourt),
        ["engine_shed"] = new(RailYard.Shed),
        ["shed_floor"] = new(EngineShed.Floor),
        ["shed_turntable"] = new(EngineShed.Turntable),
        ["shed_walls"] = new(EngineShed.Walls),
        ["engine_asleep"] = new(kit => SleepingEngine.Build(kit, RailYard.Paint, RailYard.PaintLight), SleepingEngine.AsleepClips),
        ["engine_asleep_blue"] = new(kit => SleepingEngine.Build(kit, 0x3C64A8, 0x7CA4DC), SleepingEngine.AsleepClips),
        ["engine_awake"] = new(kit => SleepingEngine.Build(kit, 0x586890, 0xA0B0D0, awake: true), SleepingEngine.AwakeClips),
        ["engine_knitting"] = new(SleepingEngine.Knitting),
        ["goods_train"] = new(RailProps.Train),
        ["coal_wagon"] = new(kit => RailProps.Wagon(kit, Blue, _ => { })),
        ["shunter"] = new(kit => RailProps.Engine(kit, _ => { })),
        ["rail_signal"] = new(RailProps.Signal),
        ["rail_signal_lamps"] = new(RailProps.SignalLamps, RailProps.SignalLampClips),
        ["train_arrows"] = new(RailProps.Arrows),
        ["coal_heap"] = new(RailProps.Coal),
        ["traffic_cone"] = new(RailProps.Cone),
        ["bus_stop"] = new(RailProps.BusStop),
        ["address_nightyard"] = new(Address),
    };

    /// <summary>
    /// The string must equal the key under which Shapes lists Address.
    /// </summary>
    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["episode_nightyard"] = Addresses.Picture("address_nightyard"),
    };

    static void Address(ShapeKit kit)
    {
        Addresses.Island(kit, 0x7C8CB0);
        for (int i = 0; i < 8; i++) kit.Box(0.36f, 0.1f, 2, 0.03f, Wood).At(i * 0.72f - 2.52f, 0.04f, 1.3f).Line(0.4f);
        foreach (int side in Sides) kit.Box(5.9f, 0.12f, 0.14f, 0.03f, 0xD4E4F4).At(0, 0.13f, 1.3f + side * 0.62f).Line(0.5f);
        // This scale comes after each piece's own offset, so the gaps grow with the pieces and the
        // engine stays whole. The lift of 0.15 brings the wheels up to the rails.
        RailProps.Engine(kit, solid => solid.Scale(1.15f, 1.15f, 1.15f).At(0.2f, 0.15f, 1.3f));
        // The puffs grow from 0.32 to 0.58 as they climb and drift back. The first has its
        // underside at y = 2.93, just over the chimney, whose scaled top is at 2.91.
        for (int i = 0; i < 3; i++) kit.Ball(0.32f + i * 0.13f, 10, Paper).At(1.5f - i * 0.4f, 3.25f + i * 0.5f, 1.1f - i * 0.3f);
        kit.Box(2.2f, 2.2f, 1.8f, 0.08f, RailYard.Brick).Fade(RailYard.BrickLight).At(-1.4f, 1.1f, -1.8f);
        kit.Box(2.3f, 1, 1.9f, 0.05f, 0xFFE08A).Glow(0.6f).At(-1.4f, 2.7f, -1.8f);
        for (int i = -1; i <= 1; i++) kit.Box(0.14f, 1, 2, 0.03f, Paper).At(i * 1.1f - 1.4f, 2.7f, -1.8f).Line(0.4f);
        kit.Box(2.8f, 0.8f, 2.4f, 0.08f, Navy).Taper(0.5f, 0.2f).At(-1.4f, 3.6f, -1.8f);
        kit.Tube(Paper, 6, (2.3f, 0, -1.6f, 0.12f), (2.3f, 3.6f, -1.6f, 0.1f));
        kit.Box(1.2f, 0.3f, 0.1f, 0.03f, Red).Turn(0, 0, -20).At(1.9f, 3.4f, -1.45f);
    }
}
