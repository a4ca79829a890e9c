namespace Util;

/// <summary>Turns its element to `targetRotation`, in degrees, the short way round.</summary>
public sealed class RotateAnimation(float targetRotation, float rotateDuration) : WidgetAnimation(rotateDuration)
{
    float? restAngle;
    float? from;

    /// <summary>Turns to another angle from now on. Without the reset it begins at the present one.</summary>
    public Sequence Setup(float rotation, float duration = 0, bool shouldResetStartRot = true, Ease? ease = null)
    {
        restAngle ??= Target.Turn;
        targetRotation = rotation;
        from = shouldResetStartRot ? null : Target.Turn;
        return Play(reverse: false, loop, duration, ease);
    }

    public Sequence SetupReverse(float duration, Ease? ease = null) => Play(reverse: true, loop, duration, ease);

    protected override void Show(float progress)
    {
        float start = from ?? (restAngle ??= Target.Turn);
        Target.Turn = start + MathF.IEEERemainder(targetRotation - start, 360) * progress;
    }
}
