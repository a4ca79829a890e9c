namespace Battle;

/// <summary>What the camera sees.</summary>
public static class CameraUtils
{
    /// <summary>A `screenSizeModifier` above 1 widens the screen to the left and upwards.</summary>
    public static bool IsVisibleByCamera(Body body, View view, float screenSizeModifier)
    {
        var at = view.ToCanvas(body.WorldPosition) / Canvas.Whole;
        return at.X > 1 - screenSizeModifier && at.X < 1 && at.Y > 0 && at.Y < screenSizeModifier;
    }
}
