/*
 * Gathers the stages' models and two bursts of effects under the names by which they are looked
 * up. A Sculpture is given a method that takes a ShapeKit, and the table itself runs none of them;
 * a second argument supplies the clips for models that move. Those clips address parts by name, so
 * a builder and its clips must be paired with care: a clip for "receiver" needs a builder that
 * opens that part. Both tables are made afresh at each read, so a change to one copy does not
 * reach the next.
 */
namespace Art.Shapes;

/// <summary>The places of the first three episodes, the tea stops, and the ways out of a stage.</summary>
sealed class StageArt : ArtSet
{
    /// <summary>
    /// Entries are set by index, so a name used twice would not fail: the later entry would quietly
    /// replace the earlier. One builder can serve several names: `quay_wreck` is the boat in rust
    /// and without clips, so it lies still, while `quay_boat` and `quay_buoy` share AfloatClips.
    /// The two desks ring every 3.1 and 4.3 seconds; started together, they would ring together
    /// again only after 133.3 seconds. The 6 given to Town equals Paving.HalfWidth, so the houses
    /// leave room for the floor above them.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["glass_leaf"] = new(Gates.GlassLeaf),
        ["iron_leaf"] = new(Gates.IronLeaf),
        ["plank_leaf"] = new(Gates.PlankLeaf),
        ["lift_leaf"] = new(Gates.LiftLeaf),
        ["doorway"] = new(Gates.Doorway),
        ["exit_marker"] = new(Gates.Marker, Gates.MarkerClips),
        ["belt_ribs"] = new(Conveyor.Ribs),
        ["bell_plate"] = new(Gates.Plate),
        ["potted_plant"] = new(Fittings.PottedPlant),
        ["bench"] = new(Fittings.Bench),

        ["ward_floor"] = new(Ward.Floor),
        ["ward_walls"] = new(Ward.Walls),
        ["ward_bed"] = new(kit => Ward.Bed(kit, 0x5C94E8, taken: false)),
        ["ward_sleeper"] = new(kit => Ward.Bed(kit, 0xF2CE68, taken: true), Ward.SleeperClips),
        ["ward_cabinet"] = new(Ward.Cabinet),
        ["ward_drip"] = new(Ward.Drip),
        ["ward_screen"] = new(Ward.Screen),
        ["ward_trolley"] = new(Ward.Trolley),
        ["ward_slippers"] = new(Ward.Slippers),
        ["garden_wall"] = new(HospitalGarden.Wall),
        ["garden_hedge"] = new(HospitalGarden.Hedge),
        ["garden_flowers"] = new(HospitalGarden.FlowerBed),
        ["garden_fountain"] = new(HospitalGarden.Fountain, HospitalGarden.FountainClips),
        ["roof_floor"] = new(HospitalRoof.Floor),
        ["roof_town"] = new(kit => HospitalRoof.Town(kit, 6)),
        ["roof_walls"] = new(HospitalRoof.Walls),
        ["roof_vent"] = new(HospitalRoof.Vent, HospitalRoof.VentClips),
        ["roof_tank"] = new(HospitalRoof.WaterTank),
        ["roof_washing"] = new(HospitalRoof.Washing, HospitalRoof.WashingClips),

        ["quay_floor"] = new(Quay.Floor),
        ["quay_low_tide"] = new(Quay.LowTide),
        ["quay_warehouse"] = new(Quay.Warehouse),
        ["quay_bollard"] = new(HarbourProps.Bollard),
        ["quay_rope"] = new(HarbourProps.RopeCoil),
        ["quay_container"] = new(kit => HarbourProps.Container(kit, 0x2F6FA8, 0x5CA0D4)),
        ["quay_container_green"] = new(kit => HarbourProps.Container(kit, 0x2C8474, 0x5CBC9C)),
        ["quay_fish"] = new(HarbourProps.FishBox),
        ["quay_anchor"] = new(HarbourProps.Anchor),
        ["quay_boat"] = new(kit => HarbourProps.Boat(kit, 0x2F6FC8), HarbourProps.AfloatClips),
        ["quay_wreck"] = new(kit => HarbourProps.Boat(kit, Quay.Rust)),
        ["quay_buoy"] = new(HarbourProps.Buoy, HarbourProps.AfloatClips),
        ["quay_crane"] = new(HarbourProps.Crane, HarbourProps.CraneClips),
        ["quay_starfish"] = new(HarbourProps.Starfish),
        ["quay_seaweed"] = new(HarbourProps.Seaweed),
        ["quay_piles"] = new(HarbourProps.Piles),

        ["exchange_floor"] = new(Exchange.Floor),
        ["exchange_hall"] = new(Exchange.HallFloor),
        ["exchange_walls"] = new(Exchange.Walls),
        ["exchange_switchboard"] = new(Exchange.Switchboard, Exchange.SwitchboardClips),
        ["exchange_desk"] = new(kit => OfficeProps.Desk(kit, Tints.Yellow), OfficeProps.Ringing(3.1f)),
        ["exchange_desk_blue"] = new(kit => OfficeProps.Desk(kit, 0x5CA8F0), OfficeProps.Ringing(4.3f)),
        ["exchange_monument"] = new(OfficeProps.Monument, OfficeProps.Ringing(5)),
        ["exchange_chair"] = new(OfficeProps.Chair),
        ["exchange_files"] = new(OfficeProps.FilingCabinet),
        ["exchange_drum"] = new(OfficeProps.CableDrum),
        ["exchange_alarm"] = new(OfficeProps.Alarm),
        ["exchange_papers"] = new(OfficeProps.Papers),
        ["exchange_rope"] = new(OfficeProps.QueueRope),

        ["tea_cloth"] = new(TeaGarden.Cloth),
        ["tea_house"] = new(TeaGarden.House, TeaGarden.HouseClips),
        ["tea_fence"] = new(TeaGarden.Fence),
        ["tea_table"] = new(TeaGarden.Table),
        ["tea_sleeper"] = new(TeaGarden.Sleeper, TeaGarden.SleeperClips),
        ["tea_light"] = new(TeaGarden.TeaLight, TeaGarden.TeaLightClips),
        ["tea_angel"] = new(TeaStop.Angel, TeaStop.AngelClips),
        ["tea_kiosk"] = new(TeaStop.Kiosk),
    };

    /// <summary>
    /// An effect is a list of layers. `gate_open` joins puffs, stars, a flat ring, a flare and a
    /// shake; `farewell` has just puffs and stars, in smaller numbers, so it stays the quieter of
    /// the two. The stars and the ring take their green from Gates.ExitGreen, so a new colour there
    /// carries over to this burst, while the cream is written out in two places and must be changed
    /// in both. Properties left out, such as the ring's Count, keep the defaults of Spray.
    /// </summary>
    public override Dictionary<string, Effect> Effects => new()
    {
        ["gate_open"] = new(
            new Spray(Dot.Puff, 0xE8F0F4, 0.4f, 0.9f) { Count = 12, Speed = 4, Drag = 3, Within = 1.2f },
            new Spray(Dot.Star, Gates.ExitGreen, 0.24f, 1.3f)
            {
                Count = 22, Colors = [Gates.ExitGreen, 0xFFF2B8], Speed = 6, Rise = 3, Gravity = 5, Drag = 1.5f, Spin = 1,
            },
            new Spray(Dot.Ring, Gates.ExitGreen, 0.5f, 0.8f) { Grow = 9, Flat = true },
            new Flare(0xFFF2B8, 7, 0.8f),
            new Shake(0.08f, 0.5f)),
        ["farewell"] = new(
            new Spray(Dot.Puff, 0xFFFFFF, 0.45f, 0.6f) { Count = 10, Speed = 3, Drag = 3, Within = 0.6f },
            new Spray(Dot.Star, 0xFFE45C, 0.2f, 0.9f) { Count = 14, Speed = 4, Rise = 3, Gravity = 5 }),
    };
}
