using System.Numerics;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>Lantern Dock, an old ferry terminal, in the evening.</summary>
static class Dock
{
    const uint Iron = 0x3A3668, Wood = 0x625CA4, Wood2 = 0x827CC6;
    const int GarlandLamps = 10;

    public static void Deck(ShapeKit kit)
    {
        var random = new Random(5);
        (kit.Ground, kit.Creases) = (true, 0.2f);
        for (int row = 0; row < 24; row++)
        {
            var color = Vector4.Lerp(Wood.Rgba(0), Wood2.Rgba(0), random.NextSingle());
            kit.Box(14, 0.12f, 0.42f, 0.025f, 0).Paint((_, _) => color).At(0, -0.06f - random.NextSingle() * 0.008f, 4.5f - row * 0.46f);
        }
        kit.Box(15, 0.3f, 11.6f, 0.01f, 0x3D3975).At(0, -0.25f, -0.9f);
        kit.Box(15, 0.5f, 0.3f, 0.05f, 0x4B4789).At(0, -0.32f, -6.3f);
    }

    public static void Podium(ShapeKit kit)
    {
        kit.Creases = 0.3f;
        kit.Lathe(0x3A4FA8, 48, (0, 0), (1.62f, 0), (1.66f, 0.05f), (1.62f, 0.14f), (1.52f, 0.17f), (0, 0.17f)).Fade(0x5C74D6);
        kit.Lathe(0x86A4F5, 48, (1.50f, 0.16f), (1.50f, 0.20f), (1.46f, 0.215f), (0, 0.215f)).Line(0);
        kit.Lathe(Yellow, 48, (1.32f, 0.20f), (1.32f, 0.226f), (1.24f, 0.226f), (1.24f, 0.20f)).Line(0);
        kit.Lathe(0x7391EE, 48, (1.24f, 0.19f), (1.24f, 0.222f), (0, 0.222f)).Line(0);
    }

    /// <summary>Post with an arm and a lantern that sways on it.</summary>
    public static void Lantern(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Part("post");
        kit.Cylinder(0.22f, 0.17f, 0.24f, 0.05f, 14, Iron);
        kit.Limb(Iron, 10, (0, 0.1f, 0, 0.085f), (0, 1.6f, 0, 0.065f), (0.02f, 2.75f, 0, 0.055f), (0.22f, 3.12f, 0, 0.05f), (0.52f, 3.08f, 0, 0.045f));
        kit.Ball(0.07f, 10, Yellow).At(0.54f, 3.08f, 0);
        kit.Part("lamp", 0.52f, 3.04f, 0);
        kit.Tube(Iron, 6, (0.52f, 3.04f, 0, 0.02f), (0.52f, 2.86f, 0, 0.02f));
        kit.Lathe(Iron, 12, (0.20f, 2.70f), (0.22f, 2.72f), (0.10f, 2.88f), (0, 2.90f)).At(0.52f, 0, 0);
        kit.Lathe(0xFFD27A, 12, (0, 2.36f), (0.13f, 2.37f), (0.185f, 2.48f), (0.175f, 2.66f), (0.12f, 2.72f), (0, 2.72f)).Fade(0xFFF0B8).Glow()
            .At(0.52f, 0, 0);
        kit.Lathe(Iron, 12, (0, 2.30f), (0.12f, 2.31f), (0.15f, 2.38f), (0, 2.40f)).At(0.52f, 0, 0);
        for (int i = 0; i < 4; i++)
        {
            var (s, c) = MathF.SinCos((i + 0.5f) * MathF.PI / 2);
            kit.Tube(Iron, 5, (0.52f + s * 0.14f, 2.36f, c * 0.14f, 0.018f), (0.52f + s * 0.195f, 2.50f, c * 0.195f, 0.018f),
                (0.52f + s * 0.18f, 2.72f, c * 0.18f, 0.018f)).Line(0.4f);
        }
        kit.Part("light", 0.52f, 2.52f, 0, on: "lamp");
    }

    public static readonly Dictionary<string, Clip> LanternClips = new() { ["idle"] = new Clip(3.4f, loops: true).Swing("lamp", 3, 0, 5) };

    /// <summary>Bollards with a rope along the edge, and a stack of mail.</summary>
    public static void Mooring(ShapeKit kit)
    {
        for (int i = -3; i <= 3; i++)
        {
            kit.Lathe(Iron, 14, (0, 0), (0.17f, 0), (0.14f, 0.06f), (0.11f, 0.34f), (0.19f, 0.40f), (0.19f, 0.48f), (0.12f, 0.54f), (0, 0.55f))
                .Fade(0x5A569C).At(i * 1.9f, 0, 0);
            if (i < 3) kit.Limb(0xC9A27E, 7, (i * 1.9f, 0.38f, 0, 0.035f), (i * 1.9f + 0.5f, 0.20f, 0, 0.035f), (i * 1.9f + 0.95f, 0.14f, 0, 0.035f),
                (i * 1.9f + 1.4f, 0.20f, 0, 0.035f), (i * 1.9f + 1.9f, 0.38f, 0, 0.035f)).Line(0.6f);
        }
    }

    /// <summary>The mail that has to go out today.</summary>
    public static void Parcels(ShapeKit kit)
    {
        kit.Footprint = 0.8f;
        (float Size, float X, float Y, float Z, float Turn, uint Color)[] parcels =
            [(0.72f, 0, 0, 0, 8, 0xD9A066), (0.56f, -0.55f, 0, 0.42f, -20, 0xE9C08A), (0.54f, 0.06f, 0.62f, 0.02f, -14, 0xC98A5B),
                (0.34f, -0.50f, 0.48f, 0.40f, 24, 0x7FA8F0)];
        foreach (var (size, x, y, z, turn, color) in parcels)
        {
            float high = size * 0.86f;
            Put(kit.Box(size, high, size, 0.03f, color).Fade(0xFFDDB0, 2));
            Put(kit.Box(size + 0.02f, high + 0.02f, 0.07f, 0.012f, White).Line(0.4f));
            Put(kit.Box(0.07f, high + 0.02f, size + 0.02f, 0.012f, White).Line(0.4f));
            Put(kit.Ball(0.06f, 8, Red).Scale(1.4f, 0.6f, 1).At(0, high / 2 + 0.02f, 0).Line(0.5f));

            void Put(Solid solid) => solid.Turn(0, turn, 0).At(x, y + high / 2, z);
        }
    }

    /// <summary>A line of paper lanterns that hangs right across the dock.</summary>
    public static void Garland(ShapeKit kit)
    {
        uint[] colors = [0xFFC85A, 0xFF8A6A, 0xFFE9A8, 0x7DE3FF];
        (kit.Ground, kit.Creases) = (true, 0);
        kit.Tube(Iron, 5, [.. Enumerable.Range(-8, 17).Select(i => (i * 0.5f, Sag(i * 0.5f), 0f, 0.018f))]);
        for (int i = 0; i < GarlandLamps; i++)
        {
            float x = (i - (GarlandLamps - 1) / 2f) * 0.66f;
            kit.Part($"lamp{i}", x, Sag(x), 0);
            kit.Cylinder(0.06f, 0.04f, 0.09f, 0.01f, 8, Iron).At(x, Sag(x) - 0.09f, 0);
            kit.Ball(0.125f, 10, colors[i % colors.Length]).Scale(1, 1.1f, 1).Glow(0.8f).At(x, Sag(x) - 0.2f, 0);
        }

        static float Sag(float x) => x * x * 0.075f;
    }

    public static readonly Dictionary<string, Clip> GarlandClips = new()
    {
        ["idle"] = Enumerable.Range(0, GarlandLamps).Aggregate(new Clip(2.8f, loops: true), (clip, i) => clip.Swing($"lamp{i}", 0, 0, 9, phase: i * 0.13f)),
    };
}
