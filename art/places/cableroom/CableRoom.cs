using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The room behind the telephone desks, where all their leads end.</summary>
static class CableRoom
{
    public static readonly uint[] Leads = [Yellow, Blue, Paper, 0x3FC0A8];

    /// <summary>Metal plates on stilts; every few have holes, for the air or for whoever looks for a lead.</summary>
    public static void Floor(ShapeKit kit)
    {
        const float Step = 1.5f;
        var random = Begin(kit, 5);
        kit.Box(60, 0.2f, 70, 0.01f, 0x3C5068).At(0, -0.3f, 0);
        Tiles(kit, new(Step, Step), 0, 0x4C6488, (_, _) => Mix(0x86A0BE, 0x98B0CA, random.NextSingle()), 0.025f);
        for (int i = 0; i < 14; i++)
        {
            float x = (i * 5 % 8 + 0.5f) * Step - HalfWidth, z = (i + 0.5f) * Step - HalfLength;
            for (int slot = -2; slot <= 2; slot++) Patch(kit, 0x5C7898, 1.1f, 0.1f).At(x, 0, z + slot * 0.24f);
        }
        for (int i = 0; i < 4; i++) Bundle(kit, i);
    }

    /// <summary>Leads that run from rack to rack, side by side.</summary>
    static void Bundle(ShapeKit kit, int number)
    {
        uint[] colors = [0xC8B878, 0x6490D0, 0xC4D0D4];
        float side = Sides[number % 2], z = number * 3.4f - 7.2f;
        for (int lead = 0; lead < 3; lead++)
        {
            float spacing = lead * 0.16f;
            Line(kit, colors[lead], 0.11f, new(side * 5.9f, z + spacing), new(side * (2.9f + spacing), z + spacing),
                new(side * (0.9f + spacing), z + 2 + spacing), new(side * -5.9f, z + 2 + spacing));
        }
    }

    /// <summary>A scarf knitted from leads. It begins at the ball of leads, and goes on towards +z.</summary>
    public static void Scarf(ShapeKit kit)
    {
        uint[] colors = [0x6C98D0, 0xB4C4D0, 0xB8B088, 0xB4C4D0, 0x6CACB0, 0xB4C4D0];
        Begin(kit, 1);
        for (int i = 0; i < 18; i++)
        {
            float bend = MathF.Sin(i * 0.42f) * 0.45f;
            Patch(kit, colors[i % colors.Length], 1.25f, 0.44f, 3 + i % 2).Turn(0, MathF.Cos(i * 0.42f) * 20, 0).At(bend, 0.01f, i * 0.4f);
        }
        for (int i = -2; i <= 2; i++) Patch(kit, 0xB4C4D0, 0.09f, 0.5f, 3).At(MathF.Sin(18 * 0.42f) * 0.45f + i * 0.24f, 0.01f, 7.4f);
    }

    public static void Walls(ShapeKit kit)
    {
        EndWall(kit, 9.5f, 4.6f, 0x4C6890, 0x8CA8C8, Brass);
        for (int i = 0; i < 6; i++)
            kit.Limb(Leads[i % 4], 6, (1.7f, 3.3f + i * 0.17f, 0.15f, 0.07f), (3.2f, 3f + i * 0.2f, 0.2f, 0.07f),
                (5, 3.4f + i * 0.13f, 0.2f, 0.07f), (9, 2.9f + i * 0.2f, 0.15f, 0.07f)).Line(0.5f).Mirror();
        Clock(kit, 0, 3.7f, 0.55f, Brass);
        kit.Box(0.5f, 1.1f, 21, 0.05f, 0x4C6890).Fade(0x8CA8C8).At(6.25f, 0.5f, 10.5f).Mirror();
        for (int i = 0; i < 3; i++)
            kit.Tube(Leads[i], 6, (6.1f + i * 0.16f, 1.15f, 0.4f, 0.09f), (6.1f + i * 0.16f, 1.15f, 20.6f, 0.09f)).Line(0.5f).Mirror();
    }
}
