namespace UI;

/// <summary>Swings the tint of its picture between two colours, in game time. `transitionSpeed`: seconds for each way.</summary>
public sealed class ColorChangeByTime(uint firstColor, uint secondColor, float transitionSpeed) : Component
{
    protected override void Awake() =>
        this.Animate(transitionSpeed, t => ((Picture)Node).Tint = Skin.Mix(firstColor, secondColor, t)).InGameTime().Loop(Repeat.Yoyo);
}
