/*
 * Builds two background models on the ShapeKit passed in; DockArt registers both, the ferry
 * together with its clips. FerryClips finds the hull by the part name "boat", so Ferry must keep
 * that name. Town lays out its houses from a random generator it makes itself, so no state lasts
 * between calls.
 */
using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>What is seen from the dock: a ferry that passes, and the town beyond.</summary>
static class Bay
{
    public static void Ferry(ShapeKit kit)
    {
        kit.Creases = 0.5f;
        kit.Part("boat", 0, 0, 0);
        // Profile points are radius and height. The warp lifts points by 0.05 times x squared,
        // nothing amidships and 0.34 at x = 2.6; the white rail repeats scale and warp to stay on
        // the hull.
        kit.Lathe(0xD8425A, 20, (0, -0.3f), (0.7f, -0.25f), (0.95f, 0.25f), (1, 0.42f), (0, 0.42f)).Scale(2.6f, 1, 0.9f)
            .Warp(p => p with { Y = p.Y + MathF.Abs(p.X) * MathF.Abs(p.X) * 0.05f });
        kit.Lathe(White, 20, (0.94f, 0.36f), (1.02f, 0.38f), (1.02f, 0.48f), (0, 0.48f)).Scale(2.6f, 1, 0.9f)
            .Warp(p => p with { Y = p.Y + MathF.Abs(p.X) * MathF.Abs(p.X) * 0.05f });
        kit.Box(2.6f, 0.62f, 1.05f, 0.10f, White).At(-0.1f, 0.85f, 0);
        kit.Box(2.8f, 0.12f, 1.2f, 0.05f, 0x4C97FF).At(-0.1f, 1.20f, 0);
        kit.Box(1.1f, 0.55f, 0.85f, 0.10f, White).At(-0.6f, 1.50f, 0);
        kit.Box(1.25f, 0.10f, 1, 0.04f, 0x4C97FF).At(-0.6f, 1.82f, 0);
        kit.Cylinder(0.24f, 0.20f, 0.75f, 0.04f, 14, 0xD8425A).At(0.6f, 1.25f, 0);
        kit.Cylinder(0.215f, 0.21f, 0.18f, 0.02f, 14, White).At(0.6f, 1.72f, 0).Line(0);
        for (int i = 0; i < 5; i++) kit.Box(0.26f, 0.26f, 0.05f, 0.05f, 0xFFD98A).Glow(0.9f).At(-1.1f + i * 0.5f, 0.90f, 0.52f).Line(0.5f);
        for (int i = 0; i < 2; i++)
            kit.Box(0.30f, 0.24f, 0.05f, 0.05f, 0xFFD98A).Glow(0.9f).At(-0.82f + i * 0.44f, 1.54f, 0.42f).Line(0.5f);
    }

    public static readonly Dictionary<string, Clip> FerryClips = new()
    {
        ["idle"] = new Clip(4.6f, loops: true).Swing("boat", 0, 0, 2).Move("boat", (0, 0, 0, 0), (2.3f, 0, 0.12f, 0)),
    };

    /// <summary>The town behind the harbour, a third of its windows lit, and its lighthouse.</summary>
    public static void Town(ShapeKit kit)
    {
        // The fixed seed gives the same town on each build. An added, removed or reordered draw
        // changes the houses after it.
        var random = new Random(12);
        kit.Ground = true;
        kit.Creases = 0;
        for (int i = 0; i < 34; i++)
        {
            float wide = 2.2f + random.NextSingle() * 2.4f, high = 2.5f + random.NextSingle() * 5.5f;
            float x = -38 + i * 2.3f, z = random.NextSingle() * 4;
            uint wall = new[] { 0x5A4C9Cu, 0x6B55A6u, 0x7A5BA8u }[random.Next(3)];
            kit.Box(wide, high, 2, 0.08f, wall).Fade(0x9A6BB0).At(x, high / 2 - 1, z);
            kit.Plate(0x4A3C86, 2.1f, (-wide * 0.58f, 0), (wide * 0.58f, 0), (0, 0.6f + random.NextSingle())).At(x, high - 1, z);
            // Rows stop 0.8 below the wall's top: a house 5 high gets rows at 0.3, 1.4 and 2.5.
            // The z of 1.02 puts the panes just proud of the wall, which is 2 deep.
            for (float y = 0.3f; y < high - 1.8f; y += 1.1f)
                for (float u = -wide / 2 + 0.5f; u < wide / 2 - 0.3f; u += 0.75f)
                    if (random.Next(3) == 0) kit.Box(0.34f, 0.5f, 0.05f, 0.01f, 0xFFDF96).Glow().At(x + u, y, z + 1.02f);
        }
        // A cylinder stands on its y, so this tower, 10 high from -1, ends at 9, where the dark
        // gallery begins.
        kit.Cylinder(1.1f, 0.7f, 10, 0.1f, 14, 0xFFE4D2).At(14, -1, 4);
        kit.Cylinder(1.0f, 0.9f, 1.7f, 0.1f, 14, 0xD8425A).At(14, 2, 4);
        kit.Cylinder(0.80f, 0.78f, 1.7f, 0.1f, 14, 0xD8425A).At(14, 5.6f, 4);
        kit.Cylinder(0.95f, 0.95f, 0.25f, 0.1f, 14, 0x4A3C86).At(14, 9, 4);
        kit.Ball(0.6f, 12, 0xFFF0B8).Glow().At(14, 9.7f, 4);
        kit.Cylinder(0.8f, 0.05f, 0.9f, 0.02f, 14, 0xD8425A).At(14, 10.2f, 4);
    }
}
