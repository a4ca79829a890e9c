/*
 * Furnishes a school by adding simple solids to the ShapeKit it is handed. The builders return
 * nothing and leave their result in the kit. Transforms chained on a solid work from left to
 * right, so moving before turning swings a piece round the origin. Books hands its placing to Book
 * as a delegate, while Globe and GlobeClips meet only through the name of a part.
 */
using static Art.Shapes.Fittings;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What a school is furnished with.</summary>
static class SchoolProps
{
    const uint Green = 0x2FB07C;

    /// <summary>
    /// Fence and Books index this up to 3 and Hoops takes entries 1 and 2, so it needs four
    /// colours, and a new order repaints them all.
    /// </summary>
    static readonly uint[] paints = [Blue, Yellow, Green, 0x58C8E8];

    /// <summary>A fence of coloured pencils, along z for the length of a stage.</summary>
    public static void Fence(ShapeKit kit)
    {
        kit.Creases = 0;
        for (int i = 0; i < 30; i++)
        {
            // Heights repeat after three pencils and colours after four, so a pair returns only
            // after twelve. For i = 5 the height is 0.8 + 2 * 0.14 = 1.08 and z is 3.5 - 9.8 =
            // -6.3.
            float height = 0.8f + i % 3 * 0.14f, z = i * 0.7f - 9.8f;
            kit.Lathe(paints[i % 4], 6, (0.24f, 0), (0.24f, height)).At(0, 0, z).Line(0.7f);
            kit.Lathe(0xF4DCAC, 6, (0.24f, height), (0.1f, height + 0.3f)).At(0, 0, z).Line(0.7f);
            kit.Lathe(paints[i % 4], 6, (0.1f, height + 0.3f), (0, height + 0.52f)).At(0, 0, z).Line(0.5f);
        }
    }

    public static void Desk(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        kit.Box(1.4f, 0.2f, 0.9f, 0.05f, Wood).Fade(WoodLight).At(0, 0.8f, 0);
        foreach (int z in Sides) kit.Tube(Iron, 6, (0.58f, 0, z * 0.34f, 0.06f), (0.58f, 0.75f, z * 0.34f, 0.06f)).Mirror();
        kit.Box(0.34f, 0.05f, 0.48f, 0.01f, Paper).Turn(0, 0, 7).At(0.17f, 0.93f, 0.08f).Line(0.4f).Mirror();
        kit.Ball(0.13f, 8, 0x8CD848).Gloss().At(0.52f, 1.02f, -0.25f).Line(0.5f);
        kit.Box(0.66f, 0.1f, 0.5f, 0.04f, Blue).At(0, 0.45f, 0.75f);
        kit.Box(0.66f, 0.8f, 0.1f, 0.04f, Blue).At(0, 0.42f, 1);
    }

    public static void Books(ShapeKit kit)
    {
        kit.Footprint = 0.7f;
        // The remainder gives turns of -15, -8, -1 and 6 degrees, untidy but the same each time.
        // The largest book is 0.27 * 1.15 = 0.31 thick, about the step of 0.3.
        for (int i = 0; i < 4; i++)
            Book(kit, paints[i], 1.15f - i * 0.08f, solid => solid.Turn(0, i * 47 % 40 - 15, 0).At(0, 0.15f + i * 0.3f, 0));
    }

    /// <summary>Lying, about its middle, with its pages towards z.</summary>
    public static void Book(ShapeKit kit, uint cover, float size, Action<Solid> put)
    {
        // put comes last and once for each piece, so it must move them all alike or the book falls
        // apart.
        foreach (int side in Sides) put(kit.Box(size, size * 0.06f, size * 0.8f, 0.02f, cover).At(0, side * size * 0.105f, 0).Line(0.7f));
        put(kit.Box(size * 0.93f, size * 0.17f, size * 0.72f, 0.01f, Paper).Glow(0.2f).Line(0));
        put(kit.Box(size * 0.08f, size * 0.26f, size * 0.8f, 0.02f, cover).At(-size * 0.48f, 0, 0).Line(0.5f));
    }

    public static void Globe(ShapeKit kit)
    {
        kit.Footprint = 0.5f;
        kit.Part("stand");
        kit.Lathe(Brass, 10, (0, 0), (0.42f, 0), (0.1f, 0.2f), (0.07f, 0.6f), (0, 0.6f));
        Hoop(kit, Brass, 0.64f, 0.045f).Turn(90, 0, 0).At(0, 1.15f, 0).Line(0.5f);
        // The pivot is the middle of the ball, so the globe spins in place while its stand keeps
        // still.
        kit.Part("globe", 0, 1.15f, 0);
        kit.Ball(0.55f, 14, Blue).Fade(0x68C0FF).Gloss().At(0, 1.15f, 0);
        for (int i = 0; i < 5; i++)
            kit.Blob(0.27f, 7, LeafLight, 0.15f, i).Scale(1, 1, 0.45f).At(0, 0, 0.46f).Turn(i % 2 * -50, i * 72, 0).At(0, 1.15f, 0).Line(0);
    }

    public static readonly Dictionary<string, Clip> GlobeClips = new() { ["idle"] = Joinery.Turning("globe", 7, 1, 0) };

    public static void Satchel(ShapeKit kit)
    {
        kit.Footprint = 0.4f;
        kit.Box(0.7f, 0.55f, 0.36f, 0.1f, Yellow).At(0, 0.28f, 0);
        kit.Box(0.74f, 0.3f, 0.42f, 0.08f, Blue).At(0, 0.46f, 0.01f);
        Hoop(kit, Navy, 0.15f, 0.04f, 8).Turn(90, 0, 0).At(0, 0.64f, 0).Line(0.4f);
    }

    public static void VaultingBox(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        // Tiers 0.3 high stand 0.3 apart and end at 0.9; the cushion starts at 0.89, so no gap
        // shows.
        for (int i = 0; i < 3; i++)
            kit.Box(1.05f - i * 0.1f, 0.3f, 1.7f - i * 0.08f, 0.03f, Wood).Fade(WoodLight).At(0, 0.15f + i * 0.3f, 0).Line(0.6f);
        kit.Box(0.85f, 0.26f, 1.6f, 0.12f, Blue).Fade(0x68B0FF).At(0, 1.02f, 0);
    }

    public static void Hoops(ShapeKit kit)
    {
        for (int i = 0; i < 2; i++) Hoop(kit, paints[i + 1], 0.55f, 0.05f).At(i * 0.4f, 0.06f + i * 0.06f, i * 0.3f).Line(0.4f);
    }
}
