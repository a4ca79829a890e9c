using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The Ice-Cream Works: mint tiles, a cold store and a hall of vats, between two belts that never stop.</summary>
static class IceCreamWorks
{
    public const uint Mint = 0x6FD8B8, Vanilla = 0xFFF0C8, Chocolate = 0x7A4A3A, Berry = 0x6C9CF0, Wafer = 0xD89C50, WaferLight = 0xF4C878;
    public const uint Tin = 0x8C9CBC, TinLight = 0xDCE8F4;

    public static readonly uint[] Flavours = [Mint, Vanilla, Chocolate, Berry];

    public static void Floor(ShapeKit kit)
    {
        var random = BeginHall(kit, 2);
        Tiles(kit, new(1.2f, 1.2f), 0, 0x5CA4A4,
            (column, row) => Mix(0x70B4C8, 0xACCCE0, (column + row) % 2 * 0.8f + random.NextSingle() * 0.2f), 0.02f);
        Disc(kit, 0xC4DCE0, 3.1f, 1, 40).At(0, 0, -1.4f);
        Disc(kit, 0x5C9CC0, 2.9f, 2, 40).At(0, 0, -1.4f);
        kit.Plate(0xCCB890, 0.004f, (0, -2.4f), (1, 0.1f), (-1, 0.1f)).Turn(-90, 0, 0).At(0, 0.026f, -1.4f);
        Disc(kit, 0xD4DCD4, 0.85f, 4).At(0, 0, -3);
        foreach (int side in Sides) Disc(kit, side < 0 ? 0x88D4C0u : 0x9CC0ECu, 0.8f, side < 0 ? 5 : 6).At(side * 0.6f, 0, -1.95f);
        Sprinkles(kit, random);
    }

    public static void ColdStore(ShapeKit kit)
    {
        var random = BeginHall(kit, 3);
        Tiles(kit, new(2, 2), 1, 0x6C9CC8, (_, _) => Mix(0x88B8E0, 0x9CC8E8, random.NextSingle()), 0.025f);
        for (int i = 0; i < 22; i++)
            Blot(kit, 0xD0E4F4, 0.8f + random.NextSingle() * 0.6f, i).At(Sides[i % 2] * 5.3f, i * 0.0002f, i - 10.5f);
        foreach (var (size, x, z) in new[] { (2.3f, 0f, -1.5f), (0.9f, -2.6f, 5f), (0.8f, 2.8f, 6.5f), (0.9f, 2.4f, -6.8f) })
            for (int i = 0; i < 6; i++)
            {
                Arm(Patch(kit, 0xD0E4F4, 0.09f, 1, 2).At(0, 0, 0.5f));
                foreach (int side in Sides)
                    Arm(Patch(kit, 0xD0E4F4, 0.07f, 0.36f, 2).At(0, 0, 0.18f).Turn(0, side * 50, 0).At(0, 0, 0.55f));

                void Arm(Solid solid) => solid.Scale(size, 1, size).Turn(0, i * 60, 0).At(x, 0, z);
            }
    }

    /// <summary>A floor that looks like a waffle.</summary>
    public static void VatHall(ShapeKit kit)
    {
        var random = BeginHall(kit, 4);
        Tiles(kit, new(1, 1), 0, 0x98C0D8, (_, _) => Mix(0x70ACC8, 0x7CB4D0, random.NextSingle()), 0.09f);
        Sprinkles(kit, random);
    }

    /// <summary>Let into the floor and frozen over, so that one can walk on it.</summary>
    public static void SunkenVat(ShapeKit kit, uint color, uint swirl)
    {
        Begin(kit, 0);
        Disc(kit, 0x54688C, 1.55f, 3);
        Hoop(kit, TinLight, 1.4f, 0.11f, 24).Scale(1, 0.6f, 1).At(0, 0.04f, 0);
        Disc(kit, color, 1.35f, 4);
        kit.Tube(swirl, 4, [.. Enumerable.Range(0, 26)
            .Select(i => (MathF.Sin(i * 0.5f) * i * 0.044f, 0f, MathF.Cos(i * 0.5f) * i * 0.044f + 0.01f, 0.12f))])
            .Scale(1, 0.1f, 1).At(0, 0.04f, 0);
    }

    static Random BeginHall(ShapeKit kit, int seed)
    {
        var random = Begin(kit, seed);
        kit.Box(60, 0.2f, 70, 0.01f, 0x4C8C98).At(0, -0.3f, 0);
        return random;
    }

    static void Sprinkles(ShapeKit kit, Random random)
    {
        for (int i = 0; i < 48; i++)
            Patch(kit, new uint[] { 0xE8D890, 0x6C9CE0, 0xE4ECEC }[i % 3], 0.09f, 0.32f, 1)
                .Turn(0, i * 67, 0).At(random.NextSingle() * 10 - 5, 0, i * 0.42f - 10);
    }

    public static void Walls(ShapeKit kit)
    {
        EndWall(kit, 9.5f, 6, Wafer, WaferLight, Paper);
        for (int i = 0; i < 9; i++)
        {
            kit.Box(0.1f, 3, 0.06f, 0.02f, 0xB87C3C).At(1.9f + i * 0.85f, 1.5f, 0.02f).Line(0).Mirror();
            kit.Tube(Mint, 8, (2.05f + i * 0.85f, 6, 0, 0.46f),
                (2.05f + i * 0.85f, 2.3f - i * 7 % 3 * 0.45f, 0, 0.46f), (2.05f + i * 0.85f, 2.05f - i * 7 % 3 * 0.45f, 0, 0.25f))
                .Scale(1, 1, 0.5f).Fade(0xB0F4DC).Gloss().Line(0.5f).Mirror();
        }
        foreach (float y in new[] { 0.5f, 1.2f }) kit.Box(7.8f, 0.1f, 0.06f, 0.02f, 0xB87C3C).At(5.6f, y, 0.02f).Line(0).Mirror();
        Clock(kit, 0, 3.7f, 0.65f, Chocolate);
        kit.Box(13, 0.55f, 0.5f, 0.05f, Tin).Fade(TinLight).At(0, 0.2f, 20.4f);
    }
}
