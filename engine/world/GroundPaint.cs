using System.Numerics;

namespace Engine.World;

public abstract class GroundPaint : Visible
{
    protected internal const float Height = 0.055f;

    /// <summary>
    /// A player who can't tell a warning's hue from the floor's sees its pale core on a dark floor, and its dark edge on a pale one.
    /// </summary>
    public const uint Core = 0xFFFFFF;

    public static uint EdgeOf(uint color) => color >> 2 & 0x3F3F3F;

    /// <summary>A warning: its lines cover the feet of those who stand there, so that no crowd hides them.</summary>
    public bool OverFeet { get; set; }

    internal abstract void Draw(List<Sprite> sprites);

    protected Sprite Line(Vector3 from, Vector3 to, float radius, Vector4 color) =>
        Sprite.Drawn(Dot.Disc, (from + to) / 2, radius, color, OverFeet ? Coat.CoversFeet : Coat.Covers, (to - from) / 2);
}

/// <summary>A ring on the ground: cyan under the hero, red under a boss, pink where a blow will fall.</summary>
public sealed class GroundMark(uint color, float radius) : GroundPaint
{
    public uint Color { get; set; } = color;
    public float Radius { get; set; } = radius;
    /// <summary>How much of it is filled from the middle, to show when the blow falls.</summary>
    public float Fill { get; set; }
    public float Alpha { get; set; } = 0.85f;
    /// <summary>Draws it as a warning even while nothing of it is filled.</summary>
    public bool Warns { get; set; }

    internal override void Draw(List<Sprite> sprites)
    {
        var place = Body.ShownToWorld.Translation with { Y = Height };
        if (OverFeet) DrawRing(Coat.CoversFeet);
        DrawRing(Coat.Covers);
        if (Fill > 0) sprites.Add(Sprite.Flat(Dot.Disc, place, Radius * Fill, Color.Rgba(Alpha * 0.45f)));

        void DrawRing(Coat coat)
        {
            if (Fill > 0 || Warns)
            {
                sprites.Add(Sprite.Flat(Dot.Ring, place, Radius * 1.04f, EdgeOf(Color).Rgba(Alpha), coat));
                sprites.Add(Sprite.Flat(Dot.Ring, place, Radius * 0.95f, Core.Rgba(Alpha), coat));
            }
            sprites.Add(Sprite.Flat(Dot.Ring, place, Radius, Color.Rgba(Alpha), coat));
        }
    }
}

/// <summary>A clock face on the ground: a ring, and within it a slice that grows clockwise from the far side.</summary>
public sealed class RadialFIllProgressRenderer(uint color, float radius) : GroundPaint
{
    const int Pieces = 32;
    const float SliceRadius = 0.84f;

    public uint Color { get; set; } = color;
    public float Alpha { get; set; } = 0.85f;
    /// <summary>Angle of the slice, 0 to 360.</summary>
    public float Degrees { get; private set; }

    public void Setup(float progress) => Degrees = Math.Clamp(progress, 0, 1) * 360;

    internal override void Draw(List<Sprite> sprites)
    {
        var middle = Body.ShownToWorld.Translation with { Y = Height };
        float size = radius * Body.Scale.X;
        sprites.Add(Sprite.Flat(Dot.Ring, middle, size, Color.Rgba(Alpha)));
        const float Step = 360f / Pieces;
        for (float from = 0; from < Degrees; from += Step)
            sprites.Add(Sprite.Triangle(middle, Rim(from), Rim(MathF.Min(from + Step, Degrees)), Color.Rgba(Alpha * 0.55f)));

        Vector3 Rim(float degrees)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            return middle + new Vector3(sin, 0, -cos) * (size * SliceRadius);
        }
    }
}

/// <summary>A patch on the ground with a line around it: the sector of a spray, the lane of a beam.</summary>
public sealed class GroundShape : GroundPaint
{
    const float EdgeRadius = 0.09f, LineRadius = 0.065f, CoreRadius = 0.03f;

    /// <summary>Corners in the world. From the first one, a straight line to each of the others must stay within the patch.</summary>
    public List<Vector3> Outline { get; } = [];
    public uint Color { get; set; }
    public float Alpha { get; set; } = 1;

    internal override void Draw(List<Sprite> sprites)
    {
        for (int i = 2; i < Outline.Count; i++)
            sprites.Add(Sprite.Triangle(Corner(0), Corner(i - 1), Corner(i), Color.Rgba(Alpha * 0.45f)));
        Surround(EdgeRadius, EdgeOf(Color));
        Surround(LineRadius, Color);
        Surround(CoreRadius, Core);

        void Surround(float radius, uint color)
        {
            for (int i = 0; i < Outline.Count; i++)
            {
                var from = Corner(i);
                var to = Corner((i + 1) % Outline.Count);
                if (from != to) sprites.Add(Line(from, to, radius, color.Rgba(Alpha)));
            }
        }
    }

    Vector3 Corner(int index) => Outline[index] with { Y = Height };
}

/// <summary>A ring of dashes, whose line keeps its width however large it is.</summary>
public sealed class GroundDashes(int count, float width) : GroundPaint
{
    const float Filled = 0.5f;
    const int LeastPieces = 16;

    public uint Color { get; set; }
    public float Alpha { get; set; } = 1;
    public float Radius { get; set; }
    /// <summary>Degrees.</summary>
    public float Turn { get; set; }

    internal override void Draw(List<Sprite> sprites)
    {
        if (Radius <= 0) return;
        var middle = Body.ShownToWorld.Translation with { Y = Height };
        int pieces = Math.Max(1, LeastPieces / count);
        for (int dash = 0; dash < count; dash++)
            for (int i = 0; i < pieces; i++)
                sprites.Add(Line(At(dash + Filled * i / pieces), At(dash + Filled * (i + 1) / pieces), width, Color.Rgba(Alpha)));

        Vector3 At(float dashes)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Turn) + dashes / count * MathF.Tau);
            return middle + new Vector3(sin, 0, cos) * Radius;
        }
    }
}
