using System.Numerics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>One rectangle of the interface: a piece of the atlas.</summary>
[StructLayout(LayoutKind.Sequential)]
struct Quad
{
    public Vector4 Box;             // middle x, y, half width, half height, in pixels of the window
    public Vector4 Matrix;          // direction of its x and of its y axis
    public Vector4 Clip;            // left, top, right, bottom
    public Vector4 Uv;              // u0 v0 u1 v1
    public Vector4 Look;            // width of stripes, saturation, white flash, part of the clock cut off
    public Vector4 Stretch;         // half of the middle that is stretched: on the screen, and in the atlas
    public Vector4 Crop;            // the pixels that are worth drawing, for one that is not turned
    public uint Tint;
    public float ClipFade;

    public readonly bool IsTurned => Matrix.Y != 0;

    /// <summary>To whole degrees. Rays that fill a window turn so slowly that most pictures then need not draw them again.</summary>
    public readonly Quad TurnedInSteps()
    {
        if (!IsTurned) return this;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(MathF.Round(float.RadiansToDegrees(MathF.Atan2(Matrix.Y, Matrix.X)))));
        return this with { Box = Vector4.Round(Box * 4) / 4, Matrix = new(cos, sin, -sin, cos) };
    }

    /// <summary>Left, top, right and bottom of all that it can touch.</summary>
    public readonly Vector4 Bounds
    {
        get
        {
            var half = Vector2.Abs(new(Matrix.X, Matrix.Y)) * Box.Z + Vector2.Abs(new(Matrix.Z, Matrix.W)) * Box.W;
            return Rectangles.Intersect(new(Box.X - half.X, Box.Y - half.Y, Box.X + half.X, Box.Y + half.Y), Crop);
        }
    }

    public static bool Same(in Quad a, in Quad b) =>
        MemoryMarshal.AsBytes(new ReadOnlySpan<Quad>(in a)).SequenceEqual(MemoryMarshal.AsBytes(new ReadOnlySpan<Quad>(in b)));
}

/// <summary>Rectangles of pixels as left, top, right, bottom.</summary>
static class Rectangles
{
    public static Vector4 Intersect(Vector4 a, Vector4 b) =>
        new(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y), MathF.Min(a.Z, b.Z), MathF.Min(a.W, b.W));
    public static Vector4 Union(Vector4 a, Vector4 b) =>
        new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.Z, b.Z), MathF.Max(a.W, b.W));
    public static float Area(Vector4 a) => MathF.Max(0, a.Z - a.X) * MathF.Max(0, a.W - a.Y);
}
