/*
 * Fades an opaque, screen-filling box by changing the window's Alpha.
 */
namespace UI;

/// <summary>Darkens the whole screen, and clears it again.</summary>
public sealed class FadeScreen : Window
{
    const float FadeTime = 0.75f;

    Tween? fading;

    public FadeScreen() => this.Faded(0).With(new Box(Skin.Dim with { FaceAlpha = 1 }).FillScreen());

    protected override Layer Layer => Layer.Tooltip;

    public Tween FadeIn(Action? done = null) => Fade(0.1f, 1, done);
    public Tween FadeOut(Action? done = null) => Fade(1, 0, done);

    Tween Fade(float from, float to, Action? done)
    {
        // Two running fades would both write Alpha. The new one starts from its own first value,
        // not from where the old one stopped.
        fading?.Stop();
        Alpha = from;
        return fading = this.FadeTo(to, FadeTime).Then(() => done?.Invoke());
    }
}
