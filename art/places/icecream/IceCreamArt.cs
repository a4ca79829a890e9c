using Art.Episodes;
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Episode 6: its place and its address on the map.</summary>
sealed class IceCreamArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["works_floor"] = new(IceCreamWorks.Floor),
        ["works_cold_store"] = new(IceCreamWorks.ColdStore),
        ["works_vat_hall"] = new(IceCreamWorks.VatHall),
        ["wafer_store"] = new(WaferStore.Floor),
        ["wafer_store_end"] = new(WaferStore.EndWall),
        ["wafer_shelves"] = new(WaferStore.Shelves),
        ["wafer_box"] = new(WaferStore.Box, WaferStore.BoxClips),
        ["wafer_guest"] = new(WaferStore.Guest, WaferStore.GuestClips),
        ["wafer_sign"] = new(WaferStore.NoNibbling),
        ["works_walls"] = new(IceCreamWorks.Walls),
        ["works_vat_vanilla"] = new(kit => IceCreamWorks.SunkenVat(kit, 0xC8C8A8, 0xE0E0CC)),
        ["works_vat_berry"] = new(kit => IceCreamWorks.SunkenVat(kit, 0x6C94DC, 0xA0C0F0)),
        ["works_belt"] = Conveyor.Of(IceCreamWorks.TinLight, 4, IceCreamProps.Cornet),
        ["works_sundae"] = new(kit => IceCreamProps.Sundae(kit, _ => { })),
        ["works_churn_mint"] = new(kit => IceCreamProps.Churn(kit, IceCreamWorks.Mint), IceCreamProps.ChurnClips),
        ["works_churn_chocolate"] = new(kit => IceCreamProps.Churn(kit, IceCreamWorks.Chocolate), IceCreamProps.ChurnClips),
        ["works_ice"] = new(IceCreamProps.IceBlock),
        ["strawberry_puddle"] = new(IceCreamProps.Puddle),
        ["address_icecream"] = new(Address),
    };

    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["episode_icecream"] = Addresses.Picture("address_icecream"),
    };

    public override Dictionary<string, Effect> Effects => new()
    {
        ["wafer_crumbs"] = new(
            new Spray(Dot.Shard, 0, 0.1f, 0.5f)
            {
                Count = 5, Colors = [IceCreamWorks.Wafer, IceCreamWorks.WaferLight], Speed = 3, Rise = 4, Gravity = 14, Spin = 2,
                Within = 0.4f,
            }),
        ["wafer_crash"] = new(
            new Spray(Dot.Puff, IceCreamWorks.Vanilla, 0.45f, 0.5f) { Count = 7, Speed = 2.5f, Drag = 4, Within = 0.5f },
            new Spray(Dot.Shard, 0, 0.2f, 0.9f)
            {
                Count = 16, Colors = [IceCreamWorks.Wafer, IceCreamWorks.WaferLight, 0x7CA0E4], Speed = 4, Rise = 5, Gravity = 14, Spin = 2,
                Within = 0.5f,
            }),
        ["vat_splash"] = new(
            new Spray(Dot.Puff, 0, 0.55f, 0.6f)
            {
                Count = 14, Colors = [0xF4A8C4, IceCreamWorks.Vanilla], Speed = 4, Rise = 5, Gravity = 12, Within = 0.8f,
            },
            new Spray(Dot.Ring, IceCreamWorks.Vanilla, 1, 0.4f) { Grow = 2.5f, Flat = true }),
        ["vat_warning"] = new(
            new Spray(Dot.Ring, DangerEdge, 2.7f, 0.8f) { Grow = 0.5f, Flat = true, Fades = false, Coat = Coat.CoversFeet },
            new Spray(Dot.Ring, White, 2.46f, 0.8f) { Grow = 0.5f, Flat = true, Fades = false, Coat = Coat.CoversFeet },
            new Spray(Dot.Ring, Danger, 2.6f, 0.8f) { Grow = 0.5f, Flat = true, Fades = false, Coat = Coat.CoversFeet },
            new Spray(Dot.Puff, 0xF4A8C4, 0.3f, 0.7f) { Count = 8, Rise = 2, Within = 1 }),
    };

    static void Address(ShapeKit kit)
    {
        Addresses.Island(kit, 0x8CDCC4);
        kit.Box(4.4f, 1.9f, 2.6f, 0.1f, IceCreamWorks.Wafer).Fade(IceCreamWorks.WaferLight).At(0, 0.95f, -1);
        kit.Box(4.7f, 0.5f, 2.9f, 0.22f, 0xFFA8C8).Gloss().At(0, 2, -1);
        for (int i = 0; i < 7; i++)
            kit.Ball(0.3f, 8, 0xFFA8C8).Scale(1, 1.2f + i % 2 * 0.7f, 0.5f).At(i * 0.66f - 1.98f, 1.75f, 0.36f).Line(0.4f);
        kit.Box(1, 1.1f, 0.14f, 0.05f, Navy).At(0, 0.55f, 0.32f);
        kit.Box(0.7f, 0.5f, 0.1f, 0.03f, 0xFFE08A).Glow(0.6f).At(1.4f, 0.75f, 0.32f).Line(0.5f).Mirror();
        IceCreamProps.Sundae(kit, solid => solid.Scale(1.6f, 1.25f, 1.6f).At(-0.8f, 2.05f, -1));
        IceCreamProps.Cornet(kit, 2, solid => solid.Scale(1.7f, 1.7f, 1.7f).At(1.4f, 2.2f, -1));
        kit.Box(1.9f, 1, 0.95f, 0.2f, Blue).Fade(Paper).At(1.3f, 0.7f, 1.9f);
        kit.Box(1.1f, 0.36f, 1, 0.04f, Navy).At(1.3f, 0.85f, 1.9f).Line(0);
        foreach (int side in Sides) Joinery.Wheel(kit, Yellow, 0.26f, 1.3f + side * 0.55f, 2.38f);
    }
}
