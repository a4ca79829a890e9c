namespace UI.Festivals;

/// <summary>
/// Leads the hero to a festival's station until she has been there. Any window removes the arrow, and other pop-ups follow the start
/// window, so it is set again whenever the DockGuide points nowhere.
/// </summary>
public sealed class FestivalArrow(DockGuide guide, Player hero, UiWindowsManager windows, DefinitionsProvider definitions) : ITick
{
    DockSpot? goal;

    public void LeadTo(string spotId) => goal = definitions.Get<DockSpot>(spotId);

    void ITick.Tick(float dt)
    {
        if (goal == null) return;
        var mat = new Vector3(goal.mat.X, 0, goal.mat.Y);
        if (Vector3.Distance(hero.Position, mat) <= goal.radius) goal = null;
        else if (guide.Goal == null && windows.IsHudOnTop) guide.PointTo(mat);
    }
}
