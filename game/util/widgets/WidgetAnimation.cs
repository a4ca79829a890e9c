namespace Util;

/// <summary>
/// A motion that an element carries with it: by default it begins whenever the element is switched on, and goes back and forth for ever. `duration` is
/// there and back, so each way takes half of it. One that loops goes on in a pause; one that does not lives in game time.
/// </summary>
public abstract class WidgetAnimation(float duration, Repeat loopType = Repeat.Yoyo) : Component
{
    Sequence? running;

    public float startDelay { get; set; }
    /// <summary>A rest at the beginning of every round.</summary>
    public float delayDuration { get; init; }
    public Ease ease { get; init; } = Ease.InOutSine;
    public bool loop { get; init; } = true;
    public Repeat loopType { get; init; } = loopType;
    public bool enableOnEnable { get; init; } = true;

    protected Element Target => (Element)Node;
    protected virtual bool InRealTime => loop;

    /// <summary>Puts the element where it is at this share of the way; at 0 it rests.</summary>
    protected abstract void Show(float way);

    public Sequence Setup() => Play(Show, loop);
    public Sequence SetupReverse() => Play(way => Show(1 - way), loop);
    public Sequence SetupReverseWithoutLoop() => Play(way => Show(1 - way), loops: false);

    public void StopAnimate()
    {
        running?.Stop();
        if (Alive) Show(0);
    }

    protected override void OnEnable()
    {
        if (!enableOnEnable) return;
        Show(0);
        Setup().Delay(startDelay);
    }

    protected override void OnDisable() => running?.Stop();

    /// <summary>0 seconds, and no curve, mean its own.</summary>
    protected Sequence Replay(float seconds, Ease? curve) => Play(Show, loop, seconds, curve);

    protected virtual Sequence Round(Action<float> show, float duration, Ease ease) =>
        this.Sequence().Wait(delayDuration).Append(this.Animate(duration / 2, show, ease));

    Sequence Play(Action<float> show, bool loops, float seconds = 0, Ease? curve = null)
    {
        running?.Stop();
        running = Round(show, seconds > 0 ? seconds : duration, curve ?? ease);
        if (loops) running.Loop(loopType);
        if (!InRealTime) running.InGameTime();
        return running;
    }
}
