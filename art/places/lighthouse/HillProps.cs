/*
 * Builds the props of the hill: a sheep, a standing stone, gorse, a telescope and a small
 * lighthouse. Solids are shaped around the origin and then placed by chained calls that act in the
 * order written, so At followed by Turn swings a solid around the vertical axis. Sheep also names
 * the parts that its clips, and those of the wafer store's guest, turn by name.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What stands in the wind on Lighthouse Hill.</summary>
static class HillProps
{
    public static void Sheep(ShapeKit kit)
    {
        kit.Footprint = 0.65f;
        kit.Part("body");
        kit.Blob(0.52f, 12, 0xD4DCE8, 0.1f, 2).Scale(0.95f, 0.85f, 1.2f).Fade(White).At(0, 0.68f, 0);
        for (int i = 0; i < 5; i++) kit.Ball(0.24f, 7, White).At(0, 0.95f, 0.28f).Turn(0, i * 72, 0).Line(0.4f);
        foreach (int z in Sides) kit.Tube(Navy, 6, (0.22f, 0.4f, z * 0.3f, 0.08f), (0.22f, 0, z * 0.3f, 0.07f)).Mirror();
        // This has to stay the last part opened here, because WaferStore.Guest adds the wafer to
        // whatever part is current. The point given lies at the neck, between body and head.
        kit.Part("head", 0, 0.75f, 0.45f);
        kit.Ball(0.25f, 10, Navy).Scale(0.9f, 1, 1.25f).Fade(0x4A5C9C).At(0, 0.8f, 0.74f);
        kit.Ball(0.14f, 6, Navy).Scale(1.3f, 0.45f, 0.7f).At(0.32f, 0.9f, 0.64f).Mirror();
        kit.Ball(0.07f, 6, White).At(0.12f, 0.98f, 0.86f).Line(0.3f).Mirror();
    }

    public static readonly Dictionary<string, Clip> SheepClips = new()
    {
        ["idle"] = new Clip(4.5f, loops: true)
            .Turn("head", (0, 0, 0, 0), (1.6f, -8, 20, 0), (2.2f, 55, 0, 0), (2.8f, 45, 0, 0), (3.4f, 55, 0, 0)),
    };

    public static void StandingStone(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        kit.Box(1, 1.7f, 0.75f, 0.2f, LighthouseHill.Granite).Taper(0.72f, 0.8f)
            .Lean(0.1f, -0.15f).Fade(LighthouseHill.GraniteLight).At(0, 0.8f, 0);
        kit.Blob(0.3f, 7, Leaf, 0.1f, 2).Scale(1.2f, 0.5f, 1).Fade(LeafLight).At(0.3f, 0.1f, 0.35f).Line(0.5f);
        Hoop(kit, Cyan, 0.17f, 0.035f, 10).Glow(0.6f).Turn(82, 0, 0).At(0.03f, 1, 0.29f).Line(0);
    }

    public static void Gorse(ShapeKit kit)
    {
        kit.Footprint = 0.55f;
        kit.Blob(0.48f, 9, 0x1F7868, 0.1f, 4).Scale(1.1f, 0.75f, 1).Fade(0x58B070).At(0, 0.28f, 0);
        // Even blossoms sit high and close in (0.62 up, 0.18 out), odd ones lower and further out
        // (0.47 up, 0.42 out).
        for (int i = 0; i < 8; i++)
            kit.Ball(0.08f, 5, Yellow).At(0, 0.62f - i % 2 * 0.15f, 0.18f + i % 2 * 0.24f).Turn(0, i * 47, 0).Line(0);
    }

    public static void Telescope(ShapeKit kit)
    {
        kit.Footprint = 0.4f;
        kit.Lathe(Navy, 8, (0, 0), (0.36f, 0), (0.12f, 0.25f), (0.1f, 1.1f), (0, 1.1f));
        kit.Tube(Brass, 10, (0, 1.05f, -0.5f, 0.1f), (0, 1.2f, 0, 0.17f), (0, 1.4f, 0.6f, 0.24f)).Gloss();
        kit.Ball(0.19f, 8, Glass).Glow(0.4f).At(0, 1.41f, 0.6f).Line(0);
    }

    /// <summary>A lighthouse for a garden, or for the map.</summary>
    public static void Beacon(ShapeKit kit, float size, float x = 0, float z = 0)
    {
        // A band's top radius is the next one's bottom radius, 0.4 for the first pair, so the
        // taper has no steps. Four bands of 0.3 end at 1.2, where the gallery starts.
        for (int i = 0; i < 4; i++)
            Put(kit.Cylinder(0.44f - i * 0.04f, 0.4f - i * 0.04f, 0.3f, 0.01f, 12, i % 2 == 0 ? Blue : Paper)
                .At(0, i * 0.3f, 0).Line(0.6f));
        Put(kit.Cylinder(0.42f, 0.42f, 0.08f, 0.02f, 12, Navy).At(0, 1.2f, 0));
        Put(kit.Cylinder(0.26f, 0.26f, 0.34f, 0.01f, 10, 0xFFE08A).Glow().At(0, 1.28f, 0));
        Put(kit.Lathe(Blue, 12, (0, 0), (0.3f, 0), (0.18f, 0.16f), (0, 0.3f)).At(0, 1.62f, 0));

        // Scaling comes before moving, so x and z are not multiplied by size and the foot stays at
        // height 0.
        void Put(Solid solid) => solid.Scale(size, size, size).At(x, 0, z);
    }
}
