namespace Battle;

/// <summary>A booster that acts at a steady beat.</summary>
public abstract class TickableBoosterData : BoosterEffectData
{
    /// <summary>-1: without end.</summary>
    public int tickCount { get; init; }
    public float tickDelay { get; init; }
}

/// <summary>Acts at most once a frame, and carries over the time that is left. A repeated add starts the whole run again.</summary>
public abstract class TickableBooster<TData>(TData data, BoosterGrant grant)
    : BoosterEffect<TData>(data, grant), IWithTimer where TData : TickableBoosterData
{
    int passedTicks;
    float currentDelay, passedTime;

    public int TotalTime => IsEndless ? -1 : (int)(EffectData.tickDelay * EffectData.tickCount);
    public bool HasTime => TotalTime > 0;
    public bool HasTicks => IsEndless || passedTicks < EffectData.tickCount;
    public override int TimeLeft => IsEndless ? NoCountdown : (int)(TotalTime - passedTime);
    public override float NormalizedTime => HasTime ? (float)TimeLeft / TotalTime : 1;

    bool IsEndless => EffectData.tickCount == -1;

    protected abstract void OnTick();

    public override void Reactivate()
    {
        passedTicks = 0;
        currentDelay = 0;
        passedTime = 0;
    }

    public override bool Tick(float deltaTime)
    {
        if (!base.Tick(deltaTime)) return false;
        passedTime += deltaTime;
        if ((currentDelay += deltaTime) > EffectData.tickDelay && HasTicks)
        {
            passedTicks++;
            currentDelay -= EffectData.tickDelay;
            OnTick();
        }
        return HasTicks;
    }

    public override void Stop()
    {
        base.Stop();
        passedTicks = EffectData.tickCount;
        passedTime = TotalTime;
    }
}
