using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Art.Shapes;

/// <summary>
/// How much of its surroundings a corner sees, by rays against the rough stand-in of the whole shape. Four rays are tried at a time.
/// </summary>
sealed class Creases(ShapeKit kit, ShapeKit rough)
{
    const int Rays = 32;

    /// <summary>A corner and two edges, with the box around them.</summary>
    readonly record struct Triangle(Vector3 A, Vector3 Ab, Vector3 Ac, Vector3 Low, Vector3 High);

    sealed record Obstacle(Vector3 Low, Vector3 High, Triangle[] Triangles);

    /// <summary>Over the half ball above a surface, more of them towards its top.</summary>
    static readonly Vector3[] directions = [.. Enumerable.Range(0, Rays).Select(i =>
    {
        float share = (i + 0.5f) / Rays;
        var (sin, cos) = MathF.SinCos(i * 2.39996f);
        return new Vector3(MathF.Sqrt(share) * cos, MathF.Sqrt(share) * sin, MathF.Sqrt(1 - share));
    })];

    readonly Obstacle[] obstacles = [.. rough.Pieces.SelectMany(piece => piece.Solids).Select(ObstacleOf)];

    /// <summary>1 in the open, 0 in a closed crease.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]      // it runs while the game starts, before anything else is optimised
    public float Openness(Vector3 place, Vector3 normal)
    {
        var from = place + normal * 0.012f;
        var side = Vector3.Normalize(Vector3.Cross(normal, MathF.Abs(normal.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY));
        var up = Vector3.Cross(normal, side);
        Span<float> x = stackalloc float[Rays], y = stackalloc float[Rays], z = stackalloc float[Rays], lengths = stackalloc float[Rays];
        for (int i = 0; i < Rays; i++)
        {
            var way = side * directions[i].X + up * directions[i].Y + normal * directions[i].Z;
            x[i] = way.X;
            y[i] = way.Y;
            z[i] = way.Z;
            lengths[i] = !kit.Ground && way.Y < -1e-4f && from.Y > 0 ? MathF.Min(kit.Creases, -from.Y / way.Y) : kit.Creases;
        }
        foreach (var obstacle in obstacles)
        {
            if (!Reaches(obstacle.Low, obstacle.High)) continue;
            foreach (ref readonly var triangle in obstacle.Triangles.AsSpan())
                if (Reaches(triangle.Low, triangle.High)) Shorten(triangle, from, x, y, z, lengths);
        }
        float sum = 0;
        foreach (float length in lengths) sum += length;
        return sum / kit.Creases / Rays;

        // Near enough, and not wholly behind the surface.
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        bool Reaches(Vector3 low, Vector3 high) =>
            Vector3.DistanceSquared(from, Vector3.Clamp(from, low, high)) < kit.Creases * kit.Creases &&
            Vector3.Dot((low + high) / 2 - from, normal) + Vector3.Dot((high - low) / 2, Vector3.Abs(normal)) > 0;
    }

    /// <summary>Ends the rays that meet the triangle there. As all start at one point, each costs three dot products.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Shorten(in Triangle triangle, Vector3 from, Span<float> x, Span<float> y, Span<float> z, Span<float> lengths)
    {
        from -= triangle.A;
        var across = Vector3.Cross(triangle.Ac, triangle.Ab);
        var forU = Vector3.Cross(triangle.Ac, from);
        var forV = Vector3.Cross(from, triangle.Ab);
        float height = Vector3.Dot(triangle.Ac, forV);
        for (int i = 0; i < Rays; i += 4)
        {
            var wx = Vector128.Create<float>(x[i..]);
            var wy = Vector128.Create<float>(y[i..]);
            var wz = Vector128.Create<float>(z[i..]);
            Vector128<float> scale = Vector128<float>.One / (wx * across.X + wy * across.Y + wz * across.Z), distance = scale * height;
            Vector128<float> u = (wx * forU.X + wy * forU.Y + wz * forU.Z) * scale, v = (wx * forV.X + wy * forV.Y + wz * forV.Z) * scale;
            var length = Vector128.Create<float>(lengths[i..]);
            var hit = Vector128.GreaterThanOrEqual(u, default) & Vector128.GreaterThanOrEqual(
                v, default) & Vector128.LessThanOrEqual(u + v, Vector128<float>.One)
                & Vector128.GreaterThan(distance, Vector128.Create(1e-4f)) & Vector128.LessThan(distance, length);
            Vector128.ConditionalSelect(hit, distance, length).CopyTo(lengths[i..]);
        }
    }

    static Obstacle ObstacleOf(Solid solid)
    {
        var triangles = new Triangle[solid.Indices.Count / 3];
        for (int i = 0; i < triangles.Length; i++)
        {
            var a = solid.Corners[solid.Indices[3 * i]];
            var b = solid.Corners[solid.Indices[3 * i + 1]];
            var c = solid.Corners[solid.Indices[3 * i + 2]];
            triangles[i] = new(a, b - a, c - a, Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)));
        }
        return new(solid.Corners.Aggregate(Vector3.Min), solid.Corners.Aggregate(Vector3.Max), triangles);
    }
}
