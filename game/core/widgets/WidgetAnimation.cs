namespace Util;

/// <summary>
/// A motion that an element carries with it: by default it begins whenever the element is switched on, and goes back and forth for ever.
/// `duration` is there and back, so each way takes half of it. One that loops goes on in a pause; one that does not lives in game time.
/// </summary>
public abstract class WidgetAnimation(float duration, Repeat loopType = Repeat.Yoyo) : Component
{
    Sequence? running;
    /// <summary>The loop that was set up last. It rests while the element is hidden, and is taken up again.</summary>
    (bool Reverse, float Seconds, Ease? Ease)? looping;

    public float startDelay { get; set; }
    /// <summary>A rest at the beginning of every round.</summary>
    public float delayDuration { get; init; }
    public Ease ease { get; init; } = Ease.InOutSine;
    /// <summary>In place of `ease`: how far it is at each share of its time.</summary>
    public Func<float, float>? animationCurve { get; init; }
    public bool loop { get; init; } = true;
    public Repeat loopType { get; init; } = loopType;
    public bool enableOnEnable { get; init; } = true;

    protected Element Target => (Element)Node;

    /// <summary>Puts the element where it is at this share of the way; at 0 it rests.</summary>
    protected abstract void Show(float progress);

    public Sequence Setup() => Play(reverse: false, loop);
    public Sequence SetupReverse() => Play(reverse: true, loop);

    /// <summary>Comes to rest, and begins after that many seconds.</summary>
    public void SetupWithDelay(float delay)
    {
        startDelay = delay;
        Show(0);
        Setup().Delay(delay);
    }

    public void StopAnimate()
    {
        looping = null;
        running?.Stop();
        if (Alive) Show(0);
    }

    protected override void OnEnable()
    {
        if (enableOnEnable) SetupWithDelay(startDelay);
        else if (looping is var (reverse, seconds, otherEase)) Play(reverse, loops: true, seconds, otherEase);
    }

    protected override void OnDisable() => running?.Stop();

    /// <summary>0 seconds, and no `otherEase`, mean its own.</summary>
    protected Sequence Play(bool reverse, bool loops, float seconds = 0, Ease? otherEase = null)
    {
        running?.Stop();
        looping = loops ? (reverse, seconds, otherEase) : null;
        var curve = otherEase == null && animationCurve != null ? animationCurve : t => (otherEase ?? ease).At(t);
        running = MakeRound(seconds > 0 ? seconds : duration, curve, reverse);
        if (loops) running.Loop(loopType);
        if (!IsInRealTime(loops, reverse)) running.InGameTime();
        return running;
    }

    protected virtual bool IsInRealTime(bool loops, bool reverse) => loops;

    protected virtual Sequence MakeRound(float duration, Func<float, float> curve, bool reverse) =>
        this.Sequence().Wait(delayDuration).Append(this.Animate(duration / 2, t => Show(reverse ? 1 - curve(t) : curve(t))));
}
