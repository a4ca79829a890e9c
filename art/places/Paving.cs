using System.Numerics;

namespace Art.Shapes;

/// <summary>What the floors of stages are laid with. They reach from x = -6 to 6 and from z = -11 to 11, and lie at y = 0.</summary>
static class Paving
{
    public const float HalfWidth = 6, HalfLength = 11;

    public static Random Begin(ShapeKit kit, int seed)
    {
        kit.Ground = true;
        kit.Creases = 0;
        return new(seed);
    }

    public static Vector4 Mix(uint one, uint other, float share) => Vector4.Lerp(one.Rgba(0), other.Rgba(0), share);

    /// <summary>Tiles on a bed of `joints`; every second row is shifted by `stagger`. `color` is told column and row.</summary>
    public static void Tiles(ShapeKit kit, Vector2 size, float stagger, uint joints, Func<int, int, Vector4> color, float gap = 0.03f)
    {
        kit.Box(HalfWidth * 2, 0.1f, HalfLength * 2, 0.01f, joints).At(0, -0.1f, 0);
        for (int row = 0; row * size.Y < HalfLength * 2; row++)
            for (int column = -1; column * size.X < HalfWidth * 2; column++)
            {
                float x = column * size.X + row % 2 * stagger - HalfWidth, z = row * size.Y - HalfLength;
                float left = MathF.Max(x, -HalfWidth) + gap, right = MathF.Min(x + size.X, HalfWidth) - gap;
                float near = MathF.Min(z + size.Y, HalfLength) - gap;
                if (right - left < 0.2f || near - z < 0.2f) continue;
                var paint = color(column, row);
                kit.Slab(0, 0.08f, 0.035f, (left, z + gap), (right, z + gap), (right, near), (left, near)).Paint((_, _) => paint);
            }
    }

    /// <summary>Paint on the floor. Higher layers lie on lower ones; from the seventh on they hide the hero's ring and warnings.</summary>
    public static Solid Patch(ShapeKit kit, uint color, float width, float length, int layer = 1) =>
        kit.Slab(color, 0.02f, 0.004f, (-width / 2, -length / 2),
            (width / 2, -length / 2), (width / 2, length / 2), (-width / 2, length / 2))
            .At(0, layer * 0.008f, 0);

    public static Solid Disc(ShapeKit kit, uint color, float radius, int layer = 1, int around = 36) =>
        kit.Lathe(color, around, (radius, -0.02f), (radius, 0), (radius - 0.01f, 0.001f), (0, 0.001f)).At(0, layer * 0.008f, 0);

    /// <summary>A disc with an uneven edge: puddles, moss, rust.</summary>
    public static Solid Blot(ShapeKit kit, uint color, float radius, int seed, int layer = 1) =>
        Disc(kit, color, radius, layer, 22).Warp(p =>
    {
        float angle = MathF.Atan2(p.X, p.Z), reach = 1 + 0.16f * MathF.Sin(angle * 3 + seed) + 0.1f * MathF.Sin(angle * 2 - seed * 2.3f);
        return new(p.X * reach, p.Y, p.Z * reach * 0.8f);
    });

    public static void Puddle(ShapeKit kit, uint edge, uint water, float radius, float x, float z)
    {
        int seed = (int)(x * 7 + z * 3);
        Blot(kit, edge, radius + 0.1f, seed, 2).At(x, 0, z);
        Blot(kit, water, radius, seed, 3).At(x, 0, z);
        for (int i = 0; i < 2; i++)
            Patch(kit, 0xCDEBF2, radius * (0.6f - i * 0.3f), 0.06f, 4)
                .Turn(0, 20, 0).At(x - radius * 0.15f + i * 0.2f, 0, z - 0.15f + i * 0.2f);
    }

    /// <summary>A painted line through points (x, z), with round corners.</summary>
    public static void Line(ShapeKit kit, uint color, float width, params Vector2[] points)
    {
        foreach (var point in points) Disc(kit, color, width / 2, 1, 10).At(point.X, 0, point.Y);
        foreach (var (from, to) in points.Zip(points.Skip(1)))
        {
            var way = to - from;
            var middle = (from + to) / 2;
            Patch(kit, color, width, way.Length()).Turn(0, float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)), 0).At(middle.X, 0, middle.Y);
        }
    }

    /// <summary>Where the i-th of `count` things around a circle lies.</summary>
    public static (float X, float Y) Around(float i, int count, float radius)
    {
        var (sin, cos) = MathF.SinCos(i / count * MathF.Tau);
        return (sin * radius, cos * radius);
    }
}
