/*
 * Registers the shapes, pictures and effects of the bell tower episode under the names by which
 * they are looked up. Shapes pairs a building method with its clips, if it has any; a lambda wraps
 * those methods that need more than a ShapeKit. Address, the tower's model for the map, is the one
 * shape built here, and it borrows the tower's colours and its bell from BellTower.
 */
using Art.Episodes;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Episode 12: its place and its address on the map.</summary>
sealed class BellTowerArt : ArtSet
{
    /// <summary>
    /// The getter builds a new dictionary each time it is read, so a caller that needs it often
    /// should keep the result. A clip's part name, such as "bell" or "cog", has to be one that the
    /// building method gives to kit.Part.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["tower_loft"] = new(BellTower.Loft),
        ["tower_works"] = new(BellTower.Works),
        ["tower_face"] = new(BellTower.Face),
        ["tower_belfry"] = new(BellTower.Belfry),
        ["gallery_floor"] = new(Gallery.Floor),
        ["gallery_walls"] = new(Gallery.Walls),
        ["gallery_stairhead"] = new(Gallery.Stairhead),
        ["gallery_town"] = new(kit => HospitalRoof.Town(kit, 2)),
        ["gallery_telescope"] = new(Gallery.Telescope),
        ["great_bell"] = new(Gallery.GreatBell, new() { ["idle"] = new Clip(4.4f, loops: true).Swing("bell", 0, 0, 5) }),
        ["sun_balloon"] = new(Gallery.SunBalloon, Gallery.SunBalloonClips),
        ["tower_sky"] = new(TowerProps.Sky),
        ["floor_cog"] = new(kit => BellTower.FloorCog(kit, 3, 18, 0x7C9CC8)),
        ["floor_cog_small"] = new(kit => BellTower.FloorCog(kit, 2, 12, 0x84A8B8)),
        ["hung_bell"] = new(TowerProps.HungBell, new() { ["idle"] = new Clip(2.8f, loops: true).Swing("bell", 12) }),
        ["standing_cog"] = new(TowerProps.Cog, new() { ["idle"] = Joinery.Turning("cog", 9, 0, 1) }),
        ["bell_rope"] = new(TowerProps.Rope),
        ["address_belltower"] = new(Address),
    };

    /// <summary>
    /// The picture is taken of a shape by name, so the argument must stay equal to the key in
    /// Shapes.
    /// </summary>
    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["episode_belltower"] = Addresses.Picture("address_belltower"),
    };

    public override Dictionary<string, Effect> Effects => new()
    {
        ["bell_hum"] = new(
            new Spray(Dot.Ring, 0xFFE08A, 0.6f, 2.2f) { Grow = 6, Alpha = 0.5f },
            new Spray(Dot.Star, 0xFFF2B8, 0.16f, 2) { Count = 6, Speed = 0.8f, Rise = 0.6f, Within = 0.6f, Spin = 0.5f }),
        ["bell_peal"] = new(
            new Spray(Dot.Ring, 0xFFF2B8, 0.8f, 0.9f) { Grow = 9, Alpha = 0.8f },
            new Spray(Dot.Shard, 0, 0.14f, 1.6f)
            {
                Count = 50, Colors = [Yellow, Cyan, Paper, Blue], Speed = 6, Rise = 5, Gravity = 8, Drag = 1.4f, Spin = 2,
            }),
    };

    static void Address(ShapeKit kit)
    {
        Addresses.Island(kit, 0x58B86A);
        kit.Box(2.7f, 3, 2.5f, 0.1f, BellTower.Masonry).Taper(0.88f, 0.88f).Fade(BellTower.MasonryLight).At(0, 1.5f, -1.15f);
        kit.Box(0.8f, 1, 0.14f, 0.05f, Navy).At(0, 0.5f, 0.1f);
        Clock(kit, 0, 2.05f, 0.8f, Yellow);
        kit.Box(2.8f, 0.25f, 2.6f, 0.06f, Paper).At(0, 3.1f, -1.15f);
        // The storeys are stacked by hand, and a box is placed by its centre. The pillars span
        // 3.15 to 4.65: their feet sink into the slab, whose top is at 3.225, and the roof, 1.3
        // high around 5.3, begins exactly at 4.65. Change one height and those above it must move.
        foreach (float z in new[] { -0.2f, -2.1f }) kit.Box(0.3f, 1.5f, 0.3f, 0.05f, BellTower.MasonryLight).At(1.05f, 3.9f, z).Mirror();
        // The tilt comes before At, so the bell leans about the middle of its lip and then goes up
        // between the pillars.
        BellTower.Bell(kit, solid => solid.Turn(0, 0, 12).At(0.1f, 3.35f, -0.7f));
        kit.Box(2.8f, 1.3f, 2.6f, 0.06f, Blue).Taper(0.08f, 0.08f).Fade(0x6FB0FF).At(0, 5.3f, -1.15f);
        kit.Ball(0.2f, 8, Yellow).At(0, 6.05f, -1.15f);
        foreach (int side in Sides)
        {
            kit.Box(1.2f, 0.9f, 1.2f, 0.06f, Paper).At(side * 2, 0.45f, 1.6f);
            // The gable starts at y = 0.9, the top of the walls, and is 1.6 by 1.4 over a house of
            // 1.2 by 1.2, which leaves eaves on all sides.
            kit.Plate(side < 0 ? Red : Yellow, 1.4f, (-0.8f, 0), (0.8f, 0), (0, 0.65f)).At(side * 2, 0.9f, 1.6f);
            kit.Box(0.4f, 0.4f, 0.08f, 0.03f, 0xFFE08A).Glow(0.6f).At(side * 2, 0.5f, 2.2f).Line(0.5f);
        }
    }
}
