namespace UI.Battles;

/// <summary>
/// Hides an announcement while the battle is paused. Else one that comes just as a level is reached would play behind the cards. For the
/// same reason its motion must run in game time.
/// </summary>
public sealed class HiddenInPauses : Component
{
    const float FadeTime = 0.15f;

    protected override void Update(float dt)
    {
        var element = (Element)Node;
        element.Alpha = Math.Clamp(element.Alpha + (Loop.TimeScale > 0 ? dt : -dt) / FadeTime, 0, 1);
    }
}
