namespace UI.Guide;

/// <summary>Finds a place on the screen where words hide nothing that can be read or tapped.</summary>
sealed class ClearSpace
{
    public const float ScreenMargin = 24;

    const float Step = 20, Gap = 6, FaintAlpha = 0.3f;

    /// <summary>How far words would rather move than hide one square unit: so far that they nearly always move.</summary>
    const float HiddenCost = 20;

    readonly List<Area> occupied = [];

    public void KeepClear(Area area) => occupied.Add(new(area.Left - Gap, area.Bottom - Gap, area.Right + Gap, area.Top + Gap));

    /// <summary>Keeps clear all that can be read or tapped in an element, as far as it can be seen.</summary>
    public void KeepClear(Element element, Area clip)
    {
        if (!element.Active || element.Alpha < FaintAlpha) return;
        var seen = AreaOf(element).Cut(clip);
        if (element is Preview) KeepClear(seen with { Bottom = (seen.Bottom + seen.Top) / 2 });       // the upper half, with the face
        if (element is Text { Value.Length: > 0 } or Button { Interactable: true } && !seen.Empty) KeepClear(seen);
        foreach (var child in element.Children)
            if (child is Element part) KeepClear(part, element.Clips ? seen : clip);
    }

    public bool IsFree(Vector2 middle, Vector2 size)
    {
        var least = size / 2 + new Vector2(ScreenMargin);
        return middle == Vector2.Clamp(middle, least, Canvas.Whole - least) && HiddenArea(middle, size) == 0;
    }

    /// <summary>The middle of the nearest place that is free; where none is, of the one that hides least.</summary>
    public Vector2 Find(Vector2 size, Vector2 near, out float cost)
    {
        var best = near;
        cost = float.MaxValue;
        var least = size / 2 + new Vector2(ScreenMargin);
        var most = Canvas.Whole - least;
        for (float y = least.Y; y <= most.Y; y += Step)
            for (float x = least.X; x <= most.X; x += Step)
            {
                var middle = new Vector2(x, y);
                float costHere = Vector2.Distance(middle, near);
                if (costHere < cost) costHere += HiddenCost * HiddenArea(middle, size);
                if (costHere >= cost) continue;
                cost = costHere;
                best = middle;
            }
        return best;
    }

    float HiddenArea(Vector2 middle, Vector2 size)
    {
        var low = middle - size / 2;
        var area = new Area(low.X, low.Y, low.X + size.X, low.Y + size.Y);
        float hidden = 0;
        foreach (var other in occupied)
            if (area.Cut(other) is { Empty: false } overlap) hidden += (overlap.Right - overlap.Left) * (overlap.Top - overlap.Bottom);
        return hidden;
    }

    static Area AreaOf(Element element)
    {
        var low = Vector2.Transform(Vector2.Zero, element.ToCanvas);
        var high = Vector2.Transform(element.Size, element.ToCanvas);
        return new(low.X, low.Y, high.X, high.Y);
    }
}
