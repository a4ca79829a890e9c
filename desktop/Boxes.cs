using System.Numerics;
using Desktop.Pipeline;
using Engine.World;

namespace Desktop;

/// <summary>
/// Boxes as pieces of the atlas. Each is painted once with its middle squeezed, and stretched when it is drawn: so a bar of any length is
/// one small piece, and drawing a box costs no more than drawing a picture.
/// </summary>
sealed class Boxes(Atlas atlas, OrvexRenderPipeline pipeline)
{
    const int FramesKept = 120;         // frames that an unused one is kept
    const float ShadowReach = 0.5f;     // as a share of its blur; further out a shadow cannot be seen
    static readonly Vector2 middle = new(1, 96);        // half the size of the kept middle, which is tall because a gradient runs down it

    /// <summary>
    /// `Room`: half of what the shadow adds; `Sink`: how far that moves the middle down; `Cap`: the corner, which is never stretched.
    /// </summary>
    public sealed record Piece(Region Region, Vector2 Room, float Sink, Vector2 Cap) { public int LastDrawn; }

    readonly Dictionary<(BoxStyle Style, Vector2 Size, bool Grey), Piece> pieces = [];
    int frame;

    public void Forget() => pieces.Clear();

    public void Sweep()
    {
        if (++frame % FramesKept != 0) return;
        foreach (var (key, piece) in pieces)
            if (frame - piece.LastDrawn > FramesKept && pieces.Remove(key)) atlas.Free(piece.Region);
    }

    /// <summary>`size` in whole pixels; `scale`: pixels to a unit of the canvas.</summary>
    public Piece Get(in BoxStyle style, Vector2 size, float scale, bool grey)
    {
        float corner = MathF.Min(MathF.Max(style.Radius, style.LineWidth) * scale, MathF.Min(size.X, size.Y) / 2);
        float blur = style.Shadow > 0 ? style.ShadowBlur * scale
            : 0, cap = MathF.Ceiling(corner * 1.1f + blur + style.LineWidth * scale + 2);
        size.X = MathF.Min(size.X, 2 * (cap + middle.X));
        if (!pieces.TryGetValue((style, size, grey), out var piece))
            pieces[(style, size, grey)] = piece = Paint(style, size, scale, grey, blur, cap);
        piece.LastDrawn = frame;
        return piece;
    }

    Piece Paint(in BoxStyle s, Vector2 size, float scale, bool grey, float blur, float cap)
    {
        float drop = blur > 0 ? s.ShadowDrop * scale : 0, reach = MathF.Ceiling(blur * ShadowReach), lip = s.LipHeight * scale;
        float above = MathF.Ceiling(MathF.Max(0, reach - drop)), below = MathF.Ceiling(MathF.Max(0, reach + drop));
        var room = new Vector2(reach, (above + below) / 2) + Vector2.One;       // and an empty rim, for smooth edges when it is turned
        var caps = new Vector2(cap, MathF.Ceiling(cap + lip + 2 * MathF.Abs(drop))) + room;
        var whole = size / 2 + room;
        var kept = Vector2.Min(whole, Vector2.Round(caps + middle));
        var region = atlas.Reserve((int)(kept.X * 2), (int)(kept.Y * 2));
        var from = Vector2.Max(whole - caps, default);
        var to = Vector2.Max(kept - caps, default);
        pipeline.Paint("box", atlas.Framebuffer, region,
            ("sizes", new Vector4(size / 2, kept.X, kept.Y)),
            ("squeezed", new Vector4(from, to.X, to.Y)),
            ("measures", new Vector4(s.Radius * scale, s.LineWidth * scale, lip, (below - above) / 2)),
            ("shadow", new Vector4(s.Shadow, blur, drop, 0)),
            ("shine", new Vector4(s.Rim, s.Gloss, 0, 0)),
            ("faceTop", Color(s.Top, s.FaceAlpha, grey)),
            ("faceBottom", Color(s.Bottom, s.FaceAlpha, grey)),
            ("lineColor", Color(s.Line, s.LineWidth > 0 ? 1 : 0, grey: false)),
            ("lipColor", Color(s.Lip, lip > 0 ? 1 : 0, grey)));
        return new(region, room, (below - above) / 2, caps);
    }

    static Vector4 Color(uint rgb, float alpha, bool grey) =>
        new(grey ? Vector3.Min(
            Vector3.Dot(rgb.Rgb(), new(0.3f, 0.55f, 0.15f)) * new Vector3(0.8f, 0.88f, 1.08f), Vector3.One) : rgb.Rgb(), alpha);
}
