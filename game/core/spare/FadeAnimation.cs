/*
 * Sets the target's alpha linearly by progress; FlashAnimation passes its values on swapped, so
 * progress 0 gives its endAlpha and 1 its startAlpha.
 */
namespace Util;

public class FadeAnimation(float startAlpha, float endAlpha, float fadeDuration) : WidgetAnimation(fadeDuration)
{
    protected override void Show(float progress) => Target.Alpha = float.Lerp(startAlpha, endAlpha, progress);
}

/// <summary>Rests at `endAlpha`.</summary>
public sealed class FlashAnimation(float startAlpha, float endAlpha, float flashDuration)
    : FadeAnimation(endAlpha, startAlpha, flashDuration);
