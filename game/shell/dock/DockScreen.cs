namespace UI.Hub;

/// <summary>The part of the screen in which the dock is seen.</summary>
static class DockScreen
{
    /// <summary>What the HUD hides: two rows of buttons with their names, and the banner over the tabs.</summary>
    public static readonly Edges Hud = new(0, 330, 0, 264);

    public static bool Shows(View view, Vector3 place)
    {
        var at = view.ToCanvas(place);
        return at.X > 0 && at.X < Canvas.Whole.X && at.Y > Hud.Bottom && at.Y < Canvas.Whole.Y - Hud.Top;
    }

    /// <summary>
    /// The alpha of a sign: 1 while it is seen whole, 0 once its middle is hidden. Else its end would peep out from under the HUD.
    /// </summary>
    public static float AlphaOf(Vector2 middle, Vector2 size)
    {
        var room = Vector2.Min(middle - new Vector2(0, Hud.Bottom), Canvas.Whole - new Vector2(0, Hud.Top) - middle) / (size / 2);
        return Math.Clamp(MathF.Min(room.X, room.Y), 0, 1);
    }
}
