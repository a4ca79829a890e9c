namespace UI;

/// <summary>
/// Where a tooltip goes: above the touch where there is room, else below it and towards the middle; always on the screen.
/// </summary>
public static class TooltipExtensions
{
    public enum ShowVariant { Top = 2, DownRight = 6, DownLeft = 7 }

    static Vector2 Screen => Canvas.Whole;

    public static Vector2 GetClampedScreenPosition(Vector2 point, Vector2 offset = default)
    {
        for (int axis = 0; axis < 2; axis++)
            point[axis] = point[axis] < 0 ? offset[axis] : point[axis] > Screen[axis] ? Screen[axis] - offset[axis] : point[axis];
        return point;
    }

    public static ShowVariant GetShowVariant(Vector2 position, Vector2 size, Vector2 padding, float offsetY) =>
        position.Y + size.Y + offsetY + padding.Y <= Screen.Y
            ? ShowVariant.Top : position.X <= Screen.X / 2 ? ShowVariant.DownRight : ShowVariant.DownLeft;

    /// <summary>The place of the tooltip's middle.</summary>
    public static Vector2 GetPositionBySize(Vector2 position, Vector2 size, Vector2 padding, Vector2 offset, float clearance = 0)
    {
        var away = size / 2 + offset;
        var place = position + GetShowVariant(position, size, padding, offset.Y + clearance) switch
        {
            ShowVariant.Top => new(0, away.Y + clearance),
            ShowVariant.DownRight => new(away.X, -away.Y),
            _ => -away,
        };
        float half = size.X / 2;
        return place with { X = place.X < half ? half + padding.X : place.X > Screen.X - half ? Screen.X - half - padding.X : place.X };
    }
}
