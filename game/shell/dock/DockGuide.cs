namespace UI.Hub;

/// <summary>The hero's green arrow at the dock. It points to one place at a time, until a window opens.</summary>
public sealed class DockGuide(Player hero, Level level, UiWindowsManager windows) : ITick
{
    Body? goal;

    /// <summary>Null while it points nowhere.</summary>
    public Vector3? Goal { get; private set; }

    public void PointTo(Vector3? place)
    {
        if (Goal == place) return;
        Goal = place;
        goal ??= level.Add(new Body { Name = "where the arrow points" });
        goal.Position = place ?? default;
        hero.SetActiveGreenArrow(place != null, goal);
    }

    void ITick.Tick(float dt)
    {
        if (Goal != null && !windows.IsHudOnTop) PointTo(null);
    }
}
