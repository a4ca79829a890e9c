namespace Battle;

/// <summary>
/// An effect that runs out after `duration` seconds, or never when that is not above 0. A repeated add starts its time again.
/// </summary>
public abstract class TimedBooster<TData>(TData data, BoosterGrant grant, double duration) : BoosterEffect<TData>(data, grant), IWithTimer
    where TData : BoosterEffectData
{
    protected double SecondsLeft { get; set; }

    protected int WholeSecondsLeft => HasTime ? (int)Math.Max(SecondsLeft, 0) : NoCountdown;

    public bool HasTime => duration > 0;
    public override int TimeLeft => HasTime ? (int)Math.Ceiling(Math.Max(SecondsLeft, 0)) : NoCountdown;
    public override float NormalizedTime => HasTime ? (float)Math.Max(SecondsLeft / duration, 0) : 1;

    public override void Reactivate() => SecondsLeft = duration;

    public override bool Tick(float deltaTime) => base.Tick(deltaTime) && (!HasTime || (SecondsLeft -= deltaTime) >= 0);

    public override void Stop()
    {
        base.Stop();
        SecondsLeft = 0;
    }
}

/// <summary>An effect that does its work when it is added, and leaves its holder at the next Tick.</summary>
public abstract class InstantBooster<TData>(TData data, BoosterGrant grant)
    : BoosterEffect<TData>(data, grant) where TData : BoosterEffectData
{
    public override float NormalizedTime => 0;
    public override bool Tick(float deltaTime) => false;
}
