namespace UI.Hub;

/// <summary>The part of the screen in which the dock is seen.</summary>
static class DockScreen
{
    /// <summary>What the HUD hides: two rows of buttons with their names, and the banner over the tabs.</summary>
    public static readonly Edges Hud = new(0, 330, 0, 264);

    public static bool Shows(View view, Vector3 place) => DepthOf(view, place) > 0;

    /// <summary>How far inside that part a place is seen, counted from the nearest edge; below zero outside.</summary>
    public static float DepthOf(View view, Vector3 place)
    {
        var at = view.ToCanvas(place);
        return MathF.Min(MathF.Min(at.X, Canvas.Whole.X - at.X), MathF.Min(at.Y - Hud.Bottom, Canvas.Whole.Y - Hud.Top - at.Y));
    }

    /// <summary>
    /// The alpha of a sign: 1 while the HUD hides nothing of it, 0 once its middle is hidden, so that no end of it sticks out from under
    /// the HUD.
    /// </summary>
    public static float AlphaOf(float middle, float height)
    {
        float room = MathF.Min(middle - Hud.Bottom, Canvas.Whole.Y - Hud.Top - middle);
        return Math.Clamp(room / (height / 2), 0, 1);
    }
}
