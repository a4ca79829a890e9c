/*
 * Adds star pictures up to the largest number asked for, then restyles them on each Show.
 */
namespace UI.Skins;

/// <summary>A hero's stars, and pale places for those to come.</summary>
public sealed class StarRow : Element
{
    readonly float size;

    public StarRow(float size)
    {
        this.size = size;
        Flow = new(FlowKind.Row);
    }

    public void Show(int filled, int all)
    {
        while (Children.Count < all) Add(Icon("star", size));
        // Surplus stars are hidden, not removed: after Show(1, 6), Show(2, 5) hides the sixth.
        for (int i = 0; i < Children.Count; i++)
        {
            var star = (Picture)Children[i];
            star.Active = i < all;
            star.Grey = i >= filled;
            star.Alpha = i < filled ? 1 : 0.5f;
        }
    }
}
