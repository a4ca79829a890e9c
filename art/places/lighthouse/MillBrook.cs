using static Art.Shapes.Fittings;
using static Art.Shapes.Paving;
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The brook half-way up Lighthouse Hill: a meadow on either side, a footbridge, a mill, and sheep that help out.</summary>
static class MillBrook
{
    const uint Meadow = 0x8490B0, MeadowLight = 0x949EBE, Trodden = 0xB0C0CC, Water = 0x3F8FC4, WaterLight = 0xA8DCF0;
    const float HalfWidth = 1.4f, Reach = 10;
    /// <summary>Where one crosses.</summary>
    const float BridgeX = -1.75f, SheepX = 3.1f;

    /// <summary>Where the middle of the water lies. The scene's obstacles follow it.</summary>
    static float Middle(float x) => 0.18f * x - 1 + 0.35f * MathF.Sin(x * 0.75f);

    public static void Banks(ShapeKit kit)
    {
        const float Step = 0.5f;
        var random = Begin(kit, 9);
        for (float x = -Reach; x < Reach; x += Step)
            foreach (int side in Sides)
            {
                float far = side * 24, near = Middle(x) + side * HalfWidth, next = Middle(x + Step) + side * HalfWidth;
                kit.Slab(Meadow, 1, 0.001f, (x, far), (x + Step + 0.01f, far), (x + Step + 0.01f, next), (x, near));
            }
        for (int i = 0; i < 26; i++)
        {
            float x = random.NextSingle() * 11 - 5.5f, z = i * 0.85f - 11;
            float size = 0.8f + random.NextSingle();
            if (MathF.Abs(z - Middle(x)) > HalfWidth + 1.5f) Blot(kit, MeadowLight, size, i, 0).At(x, 0.002f + i * 0.0002f, z);
        }
        Footpath(kit, BridgeX, layer: 1);
        Footpath(kit, SheepX, layer: 2);
    }

    /// <summary>A path from the hero's start to the gate, over one of the crossings.</summary>
    static void Footpath(ShapeKit kit, float crossing, int layer)
    {
        const float Step = 0.5f, Half = 0.65f;
        float water = Middle(crossing);
        for (float z = -10; z < 14; z += Step)
        {
            if (MathF.Abs(z + Step / 2 - water) < HalfWidth) continue;
            float end = z + Step + 0.02f, x = Bend(z), next = Bend(end);
            kit.Slab(Trodden, 0.02f, 0.001f, (x - Half, z), (x + Half, z), (next + Half, end), (next - Half, end))
                .At(0, layer * 0.008f, 0);
        }

        float Bend(float z) => crossing * (1 + MathF.Cos(Math.Clamp((z - water) / (z > water ? 9 : 8), -1, 1) * MathF.PI)) / 2;
    }

    /// <summary>The water, and what swims on it. It flows along x, and begins again after four metres.</summary>
    public static void Stream(ShapeKit kit)
    {
        kit.Ground = true;
        kit.Creases = 0;
        kit.Part("bed");
        kit.Box(Reach * 2, 0.1f, 9, 0.01f, Water).Glow(0.2f).At(0, -0.6f, -1);
        kit.Part("ripples");
        for (int i = 0; i < 36; i++)
        {
            float x = i % 6 * 0.66f - Reach - 3 + i / 6 * 4, across = (i % 6 * 2 % 5 - 2) * 0.5f;
            Patch(kit, WaterLight, 1.1f - i % 3 * 0.3f, 0.1f).Glow(0.5f).At(x, -0.54f, Middle(x) + across);
        }
    }

    public static readonly Dictionary<string, Clip> StreamClips = new() { ["idle"] = Tram.Passing("ripples", 3.4f, 4, 0) };

    /// <summary>Stones along both banks, but not where one crosses.</summary>
    public static void Stones(ShapeKit kit)
    {
        for (int i = 0; i < 30; i++)
        {
            float x = i * 0.5f - 7.2f;
            if (MathF.Abs(x - BridgeX) < 1.4f || MathF.Abs(x - SheepX) < 1.35f) continue;
            foreach (int side in Sides)
                kit.Blob(0.32f + i * 7 % 5 * 0.025f, 7, LighthouseHill.Granite, 0.14f, i + side).Scale(1.1f, 0.8f, 0.85f).Facets()
                    .Fade(LighthouseHill.GraniteLight).At(x, -0.04f, Middle(x) + side * (HalfWidth + 0.02f)).Line(0.6f);
        }
        foreach (var (x, across) in new[] { (0, 0.6f), (1, -0.6f), (5.4f, 0.3f) })
        {
            kit.Cylinder(0.34f, 0.34f, 0.05f, 0.01f, 10, 0x3C9C74).At(x, -0.52f, Middle(x) + across).Line(0.5f);
            kit.Lathe(Paper, 7, (0, 0), (0.13f, 0.05f), (0.16f, 0.2f), (0, 0.1f)).At(x + 0.08f, -0.47f, Middle(x) + across).Line(0.4f);
        }
    }

    public static void Footbridge(ShapeKit kit)
    {
        for (int i = 0; i < 9; i++)
            kit.Box(2.2f, 0.12f, 0.36f, 0.03f, i % 2 == 0 ? 0x8C9CB4u : 0x9CACC0u).At(0, -0.03f, i * 0.4f - 1.6f).Line(0.5f);
        foreach (int z in Sides) kit.Box(0.2f, 0.85f, 0.2f, 0.05f, Paper).At(1.13f, 0.4f, z * 1.65f).Mirror();
        kit.Box(0.13f, 0.13f, 3.4f, 0.04f, Blue).At(1.13f, 0.68f, 0).Mirror();
    }

    /// <summary>Stands in the water, up to its back, and is stepped on. The head looks to the side.</summary>
    public static void SteppingSheep(ShapeKit kit)
    {
        const uint Wool = 0xB4C0D0, WoolLight = 0xD0D8E4;
        kit.Part("sheep", 0, -0.5f, 0);
        kit.Blob(0.55f, 12, Wool, 0.08f, 2).Scale(1.15f, 0.75f, 0.72f).Fade(WoolLight)
            .Warp(p => p with { Y = MathF.Min(p.Y, 0.28f) }).At(0, -0.26f, 0);
        kit.Part("head", 0.5f, -0.1f, 0, on: "sheep");
        kit.Ball(0.23f, 10, Navy).Scale(1.25f, 0.95f, 0.9f).Fade(0x4A5C9C).At(0.78f, 0.02f, 0);
        kit.Ball(0.2f, 8, WoolLight).Scale(0.9f, 0.6f, 1).At(0.66f, 0.2f, 0).Line(0.5f);
        foreach (int side in Sides)
        {
            kit.Ball(0.13f, 6, Navy).Scale(0.7f, 0.45f, 1.3f).At(0.64f, 0.1f, side * 0.28f);
            kit.Ball(0.075f, 6, White).At(0.88f, 0.16f, side * 0.1f).Line(0.3f);
            kit.Ball(0.035f, 5, Pupil).At(0.93f, 0.2f, side * 0.1f).Line(0);
        }
    }

    /// <summary>It chews; under a foot it gives way, and looks up to see whose that is.</summary>
    public static readonly Dictionary<string, Clip> SteppingSheepClips = new()
    {
        ["idle"] = new Clip(2.6f, loops: true)
            .Turn("head", (0, 0, 0, 0), (1.3f, 0, 14, 6)).Move("sheep", (0, 0, 0, 0), (1.3f, 0, -0.03f, 0)),
        ["trodden"] = new Clip(0.5f, loops: true)
            .Turn("head", (0, 0, -10, 34), (0.25f, 0, 10, 34)).Move("sheep", (0, 0, -0.13f, 0), (0.25f, 0, -0.1f, 0)),
    };
}
