namespace UI;

/// <summary>Swings the tint of its picture between two colours, in game time. `transitionSpeed`: seconds for each way.</summary>
public sealed class ColorChangeByTime(uint firstColor, uint secondColor, float transitionSpeed) : Component
{
    protected override void Awake() => this.Animate(transitionSpeed, Mix).InGameTime().Loop(Repeat.Yoyo);

    void Mix(float t)
    {
        uint tint = 0;
        for (int shift = 0; shift < 24; shift += 8) tint |= (uint)MathF.Round(float.Lerp(firstColor >> shift & 255, secondColor >> shift & 255, t)) << shift;
        ((Picture)Node).Tint = tint;
    }
}
