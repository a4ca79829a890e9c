/*
 * Plays one sequence at a time on its element: OnEnable and Disappear both stop the running one
 * first, so that two never drive scale and alpha together.
 */
namespace UI;

/// <summary>Lets its element swell into place each time it is switched on.</summary>
public sealed class AnimateAppear(float? overrideAppearTime = null) : Component
{
    const float AppearAnimationTime = 0.2f, FadeTime = 0.1f, SmallScale = 0.7f, LargeScale = 1.1f;

    Tween? running;
    Action? animationFinished;

    public float AppearTime => overrideAppearTime ?? AppearAnimationTime;
    Element Content => (Element)Node;

    public void SetActionInFinished(Action? finished) => animationFinished = finished;

    protected override void OnEnable()
    {
        running?.Stop();
        Content.Alpha = 0;
        Content.Scale = new(SmallScale);
        // Disappear switches touch off, and may be stopped before it switches it on again.
        Content.Touchable = true;
        // By default it grows from 0.7 to 1.1 in about 0.13 s and settles at 1 in 0.07 s; another
        // AppearTime stretches both steps, but not the fade.
        running = this.Sequence()
            .Append(Content.ScaleTo(LargeScale, AppearTime * 2 / 3)).Join(Content.FadeTo(1, FadeTime))
            .Append(Content.ScaleTo(1, AppearTime / 3))
            .Then(() => animationFinished?.Invoke());
    }

    public void Disappear(Action? gone = null)
    {
        running?.Stop();
        Content.Touchable = false;
        // Touch is back on before `gone` runs, while alpha stays 0 until the next OnEnable.
        running = this.Sequence()
            .Append(Content.ScaleTo(SmallScale, AppearAnimationTime / 2, Ease.InOutCirc)).Join(Content.FadeTo(0, AppearAnimationTime / 2))
            .Then(() => Content.Touchable = true).Then(() => gone?.Invoke());
    }
}
