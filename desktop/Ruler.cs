using System.Numerics;

namespace Desktop;

/// <summary>Measures texts with the real typefaces and needs no screen. One serves one thread.</summary>
public sealed class Ruler
{
    readonly Typesetter typesetter = new(new(VellumFontMaterialGuard.Shipped));

    /// <summary>
    /// The room that a text takes in an element so wide (0: any), and the size of its letters after they were made to fit.
    /// </summary>
    public (Vector2 Room, float Letters) Measure(string text, in TextStyle style, float width)
    {
        var lines = typesetter.Typeset(text, style, width, scale: 1);
        return (new(MathF.Ceiling(lines.Width), lines.Height(style)), lines.Size);
    }
}
