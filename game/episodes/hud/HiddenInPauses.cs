namespace UI.Battles;

/// <summary>
/// Takes an announcement out of sight while the battle stands still. Who comes just as a level is reached would else be named behind the
/// cards; so the announcement also keeps the game's time.
/// </summary>
public sealed class HiddenInPauses : Component
{
    const float FadeTime = 0.15f;

    protected override void Update(float dt)
    {
        var sign = (Element)Node;
        sign.Alpha = Math.Clamp(sign.Alpha + (Loop.TimeScale > 0 ? dt : -dt) / FadeTime, 0, 1);
    }
}
