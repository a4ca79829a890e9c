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
}
