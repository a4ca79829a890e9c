namespace UI.Hub;

/// <summary>The part of the screen in which the dock is seen.</summary>
static class DockScreen
{
    /// <summary>What the HUD hides.</summary>
    public static readonly Edges Hud = new(0, 300, 0, 240);

    public static bool Shows(View view, Vector3 place)
    {
        var at = view.ToCanvas(place);
        return at.X > 0 && at.X < Canvas.Whole.X && at.Y > Hud.Bottom && at.Y < Canvas.Whole.Y - Hud.Top;
    }
}
