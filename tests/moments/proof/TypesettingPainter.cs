using Desktop;

namespace Moments;

/// <summary>Paints nothing, but measures with the real typefaces: everything lies where it does on a screen.</summary>
public sealed class TypesettingPainter() : HeadlessPainter(IronwakeGame.Art)
{
    [ThreadStatic] static Ruler? ruler;
    [ThreadStatic] static Dictionary<(string, TextStyle, float), (Vector2, float)>? known;

    public static (Vector2 Room, float Letters) Set(string text, in TextStyle style, float width) =>
        (known ??= []).TryGetValue((text, style, width), out var set)
            ? set : known[(text, style, width)] = (ruler ??= new()).Measure(text, style, width);

    public override Vector2 Measure(string text, in TextStyle style, float width) => Set(text, style, style.Wrap ? width : 0).Room;
}
