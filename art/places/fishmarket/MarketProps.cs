using static Art.Shapes.Fittings;
using static Art.Shapes.FishMarket;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What stands in a fish market, and who shops there. Stalls lie along z.</summary>
static class MarketProps
{
    const uint Scale = 0x3F86CC, Belly = 0xB8E4F8;

    /// <summary>A striped roof over the ice.</summary>
    public static void Stall(ShapeKit kit, uint color)
    {
        kit.Box(1.35f, 0.62f, 2.3f, 0.05f, Wood).Fade(WoodLight).At(0, 0.31f, 0);
        kit.Box(1.2f, 0.12f, 2.15f, 0.04f, Ice).At(0, 0.64f, 0).Line(0.4f);
        foreach (int end in Sides) kit.Tube(Paper, 6, (0.62f, 0.5f, end * 0.95f, 0.05f), (0.62f, 1.3f, end * 0.95f, 0.05f)).Mirror();
        for (int i = 0; i < 6; i++)
            kit.Box(0.98f, 0.09f, 0.4f, 0.02f, i % 2 == 0 ? color : Paper)
                .Turn(0, 0, -24).At(0.43f, 1.42f, i * 0.4f - 1.1f).Line(0.5f).Mirror();
        for (int i = -1; i <= 1; i++) Fish(kit, 0.62f, solid => solid.Turn(0, i * 14, 0).At(i * 0.36f, 0.76f, 1));
    }

    /// <summary>A low counter full of ice, over which shots fly.</summary>
    public static void Counter(ShapeKit kit)
    {
        kit.Box(1.45f, 0.5f, 2.3f, 0.05f, 0x2E7F8F).Fade(0x4FB0B4).At(0, 0.25f, 0);
        foreach (int side in Sides) kit.Box(0.1f, 0.16f, 2.34f, 0.03f, Paper).At(side * 0.7f, 0.52f, 0).Line(0.5f);
        for (int i = 0; i < 4; i++)
            kit.Blob(0.55f, 8, Ice, 0.12f, i).Facets().Scale(1.1f, 0.34f, 0.9f).Fade(0xFFFFFF).At(0, 0.5f, i * 0.58f - 0.87f).Line(0.3f);
    }

    /// <summary>Four fish, to lie on a counter.</summary>
    public static void Catch(ShapeKit kit)
    {
        for (int i = 0; i < 4; i++) Fish(kit, 1, solid => solid.Turn(0, i % 2 * 30 + 75, 0).At(0, 0.12f, i * 0.52f - 0.78f));
    }

    /// <summary>The bones of those fish, once gulls have eaten them.</summary>
    public static void Leftovers(ShapeKit kit)
    {
        for (int i = 0; i < 4; i++)
        {
            float turn = i % 2 * 30 + 75, z = i * 0.52f - 0.78f;
            Put(kit.Tube(Bone, 5, (0, 0, -0.4f, 0.035f), (0, 0, 0.3f, 0.035f)));
            Put(kit.Ball(0.13f, 8, Bone).Scale(0.8f, 0.6f, 1.2f).At(0, 0, 0.38f));
            for (int rib = 0; rib < 3; rib++)
                Put(kit.Box(0.34f - rib * 0.07f, 0.05f, 0.05f, 0.01f, Bone).At(0, 0.01f, 0.14f - rib * 0.16f));
            Put(kit.Plate(Bone, 0.05f, (0, 0), (0.15f, 0.2f), (-0.15f, 0.2f)).Turn(-90, 0, 0).At(0, 0, -0.36f));

            void Put(Solid solid) => solid.Turn(0, turn, 0).At(0, 0.12f, z).Line(0.4f);
        }
    }

    /// <summary>Its head is at +z.</summary>
    static void Fish(ShapeKit kit, float size, Action<Solid> put)
    {
        Put(kit.Ball(0.42f, 10, Scale).Scale(0.42f, 0.34f, 1).Fade(Belly, 2));
        Put(kit.Plate(Scale, 0.07f, (0, 0), (0.2f, 0.26f), (-0.2f, 0.26f)).Turn(-90, 0, 0).At(0, 0, -0.36f).Line(0.5f));
        foreach (int side in Sides) Put(kit.Ball(0.045f, 6, Dark).At(side * 0.1f, 0.1f, 0.26f).Line(0));

        void Put(Solid solid) => put(solid.Scale(size, size, size));
    }

    /// <summary>Scales along x, with a huge fish in one pan. The other is for two gulls.</summary>
    public static void Scales(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        kit.Part("post");
        kit.Cylinder(0.55f, 0.42f, 0.3f, 0.05f, 12, Navy);
        kit.Lathe(Brass, 10, (0.2f, 0.3f), (0.12f, 0.5f), (0.1f, 1.9f), (0.2f, 2), (0.2f, 2.2f), (0, 2.35f)).Fade(0xFFE8A0).Gloss();
        kit.Part("beam", 0, 2.05f, 0);
        kit.Box(2.7f, 0.13f, 0.16f, 0.04f, Brass).Fade(0xFFE8A0).At(0, 2.05f, 0.02f);
        foreach (int side in Sides)
        {
            string pan = side < 0 ? "fish" : "gulls";
            kit.Part(pan, side * 1.25f, 2.05f, 0, on: "beam");
            foreach (int end in Sides)
                kit.Tube(Dark, 4, (side * 1.25f, 2.05f, 0, 0.025f), (side * 1.25f + end * 0.5f, 0.72f, 0.1f, 0.025f)).Line(0);
            kit.Lathe(Brass, 14, (0, 0.56f), (0.45f, 0.6f), (0.68f, 0.74f), (0.62f, 0.75f), (0.4f, 0.66f), (0, 0.64f))
                .Fade(0xFFE8A0).At(side * 1.25f, 0, 0);
        }
        kit.Part("tuna", -1.25f, 0.8f, 0, on: "fish");
        Fish(kit, 2.4f, solid => solid.Turn(0, 70, 0).At(-1.25f, 1, 0));
    }

    public static readonly Dictionary<string, Clip> ScalesClips = new()
    {
        ["idle"] = new Clip(3.4f, loops: true).Swing("beam", 0, 0, 5).Swing("fish", 0, 0, -5).Swing("gulls", 0, 0, -5)
            .Turn("tuna", (0, 0, 0, 0), (0.15f, 0, 9, 0), (0.3f, 0, -9, 0), (0.45f, 0, 9, 0), (0.6f, 0, 0, 0)),
    };

    /// <summary>A gull with a basket, as anybody on a Saturday.</summary>
    public static void Shopper(ShapeKit kit)
    {
        Gulls.Sitting(kit);
        kit.Part("basket", 0.2f, 0.2f, 0.1f);
        kit.Cylinder(0.1f, 0.14f, 0.14f, 0.02f, 8, Wood).Fade(WoodLight).At(0.26f, 0, 0.1f);
        Hoop(kit, WoodLight, 0.11f, 0.018f, 10).Turn(90, 0, 0).At(0.26f, 0.15f, 0.1f).Line(0.4f);
        kit.Plate(Scale, 0.04f, (0, 0), (0.07f, 0.13f), (-0.07f, 0.13f)).At(0.26f, 0.12f, 0.1f).Line(0.4f);
    }

    /// <summary>No gulls, it says.</summary>
    public static void NoGulls(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Tube(Paper, 6, (0, 0, 0, 0.06f), (0, 1.5f, 0, 0.05f));
        Put(kit.Cylinder(0.5f, 0.5f, 0.1f, 0.03f, 20, Navy));
        Put(kit.Cylinder(0.4f, 0.4f, 0.12f, 0.01f, 20, Paper).Line(0));
        Put(kit.Ball(0.2f, 10, 0x8C9AC8).Scale(1.2f, 0.2f, 0.7f).At(0, 0.13f, 0.03f).Line(0));
        Put(kit.Ball(0.1f, 8, 0x8C9AC8).Scale(1, 0.4f, 1).At(0.2f, 0.13f, -0.12f).Line(0));
        Put(kit.Box(0.82f, 0.05f, 0.1f, 0.01f, Navy).Turn(0, 45, 0).At(0, 0.16f, 0).Line(0));

        static void Put(Solid solid) => solid.Turn(62, 0, 0).At(0, 1.35f, 0.05f);
    }
}
