namespace Util;

/// <summary>A pulse that rests at `endScale`.</summary>
public sealed class ScaleAnimation(Vector2 startScale, Vector2 endScale, float scaleDuration) : WidgetAnimation(scaleDuration)
{
    Vector2? from;

    public ScaleAnimation(float startScale, float endScale, float scaleDuration)
        : this(new Vector2(startScale), new Vector2(endScale), scaleDuration) { }

    /// <summary>Whether Setup goes on in a pause. In reverse, a loop always does, and a single run never does.</summary>
    public bool setUpdate { get; init; } = true;

    /// <summary>Pulses to another size from now on.</summary>
    public Sequence Setup(float overrideStartScale)
    {
        startScale = new(overrideStartScale);
        return Setup();
    }

    /// <summary>Rests at another size from now on.</summary>
    public Sequence SetupReverse(float overrideEndScale)
    {
        endScale = new(overrideEndScale);
        return SetupReverse();
    }

    /// <summary>Goes to `endScale` once: from `startScale`, or without the reset from its present size.</summary>
    public Sequence SetupReverseWithoutLoop(bool withResetToStartValues = true)
    {
        var sequence = Play(reverse: true, loops: false);
        from = withResetToStartValues ? null : Target.Scale;
        return sequence;
    }

    protected override bool IsInRealTime(bool loops, bool reverse) => reverse ? loops : setUpdate;

    protected override Sequence MakeRound(float duration, Func<float, float> curve, bool reverse)
    {
        from = null;
        return base.MakeRound(duration, curve, reverse);
    }

    protected override void Show(float progress) => Target.Scale = Vector2.Lerp(endScale, from ?? startScale, progress);
}

/// <summary>Turns its element over like a card.</summary>
public sealed class FlipAnimation(float flipDuration, float endScaleX = 1) : Component
{
    Sequence? running;

    Element Target => (Element)Node;

    /// <summary>`onFlipped` is called when it stands on edge: the moment to change its face.</summary>
    public Sequence AnimateFlip(Action? onFlipped = null)
    {
        running?.Stop();
        return running = this.Sequence().Append(AnimateFlipIn()).Call(() => onFlipped?.Invoke()).Append(AnimateFlipOut());
    }

    public Tween AnimateFlipIn() => Target.ScaleTo(Target.Scale with { X = 0 }, flipDuration / 2, Ease.OutQuad);
    public Tween AnimateFlipOut() => Target.ScaleTo(Target.Scale with { X = endScaleX }, flipDuration / 2, Ease.OutQuad);

    public void StopAnimate()
    {
        running?.Stop();
        Target.Scale = new(endScaleX);
    }
}
