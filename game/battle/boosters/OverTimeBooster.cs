namespace Battle;

/// <summary>
/// An effect that acts a number of times with a delay before each, and ends with the last. A repeated add leaves the running delay alone.
/// </summary>
public abstract class OverTimeBooster<TData>(TData data, BoosterGrant grant, float tickDelay)
    : BoosterEffect<TData>(data, grant), IStackable, IWithTimer
    where TData : BoosterEffectData
{
    readonly float firstDelay = tickDelay;
    double timeLeft, currentDelay = tickDelay;

    public int StackCount { get; protected set; } = grant.StackCount;
    public bool HasTime => TotalTime > 0;
    public override int TimeLeft => (int)Math.Ceiling(Math.Max(timeLeft, 0));
    public override float NormalizedTime => HasTime ? (float)Math.Max(timeLeft / TotalTime, 0) : 0;

    /// <summary>What its timer shows at the start.</summary>
    protected abstract float TotalTime { get; }
    protected int TicksLeft { get; private set; }

    protected void ResetDelay() => currentDelay = firstDelay;

    /// <summary>Acts once, and gives the seconds until the next time.</summary>
    protected abstract double OnTick();

    /// <summary>Starts the time and the ticks again. When the carrier's resists leave no time, it gets no new ticks.</summary>
    protected void RestartTicks(string? effectTag, double ticks)
    {
        timeLeft = Resisted(effectTag, TotalTime, ResistModifier.Time);
        if (timeLeft != 0) TicksLeft = (int)Resisted(effectTag, ticks, ResistModifier.Time);
    }

    public sealed override bool Tick(float deltaTime)
    {
        if (!base.Tick(deltaTime)) return false;
        timeLeft -= Math.Min(deltaTime, currentDelay);
        currentDelay -= deltaTime;
        if (TicksLeft > 0 && currentDelay <= 0)
        {
            currentDelay = OnTick();
            TicksLeft--;
        }
        return TicksLeft > 0;
    }

    public override void Stop()
    {
        base.Stop();
        timeLeft = 0;
        TicksLeft = 0;
    }
}
