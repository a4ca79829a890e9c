namespace Battle;

/// <summary>
/// How a booster came to a holder. `Caster` has the statistics that can change its strength: the hero's, even for a booster on an enemy.
/// The booster ends when `RunLock` closes.
/// </summary>
public readonly record struct BoosterGrant(
    BoosterEffectsHolder Holder, IParamsModifier Caster, int StackCount, string? UnitDamageTag, ILock? RunLock);

/// <summary>
/// A booster at work on one unit: Activate once, Tick every frame, Reactivate for each repeated add, Stop once. Unit and services come
/// from its holder, so it follows the hero into the next scene; its subscription and its visual are renewed there and end with it.
/// </summary>
public abstract class BoosterEffect(BoosterEffectData data, BoosterGrant grant)
{
    public const int NoCountdown = -1;

    IDisposable? subscription;
    Ref<BoosterVisual> visual;

    public BoosterEffectData Data => data;
    public ILock? RunLock => Grant.RunLock;

    /// <summary>Whole seconds; NoCountdown for one that lasts until something ends it.</summary>
    public virtual int TimeLeft => 0;
    /// <summary>The part of its time that is left, from 1 down to 0.</summary>
    public virtual float NormalizedTime => 1;

    /// <summary>False from the moment it leaves its holder.</summary>
    public bool IsHeld { get; internal set; }
    /// <summary>When this is true, HeldEffects leaves it out, although it is held.</summary>
    internal virtual bool IsDormant => false;

    protected internal BoosterGrant Grant { get; internal set; } = grant;
    protected BoosterEffectsHolder Holder => Grant.Holder;
    protected Unit Unit => Holder.Unit ?? throw new InvalidOperationException($"{Data} needs a unit to carry it");
    protected Scope Scope => Holder.Scope;
    protected LocksResolver LocksResolver => Holder.LocksResolver;
    protected BoosterEffectsApplier Applier => Holder.Applier;

    /// <summary>What is seen on the carrier now.</summary>
    protected virtual BoosterVfx? Vfx => null;

    public virtual void Activate()
    {
        Resubscribe();
        ShowVisual();
        Reactivate();
    }

    public virtual void Reactivate() { }

    /// <summary>Returns false when the booster is to end.</summary>
    public virtual bool Tick(float deltaTime)
    {
        if (!LocksResolver.IsUnlocked(RunLock)) return false;
        ShowVisual();
        return true;
    }

    public virtual void Stop()
    {
        subscription?.Dispose();
        subscription = null;
        HideVisual();
    }

    /// <summary>The holder has passed to the hero of a new scene.</summary>
    public virtual void OnScopeChanged() => Resubscribe();

    /// <summary>Starts listening to the present carrier or scene.</summary>
    protected virtual IDisposable? Subscribe() => null;

    protected void Resubscribe()
    {
        subscription?.Dispose();
        subscription = Subscribe();
    }

    /// <summary>Brings what is seen in line with Vfx.</summary>
    protected void ShowVisual()
    {
        var wanted = IsHeld ? Vfx : null;
        if (visual.Get?.Look == wanted) return;
        HideVisual();
        if (Holder.Unit is { Alive: true } carrier) visual = wanted?.Show(Applier.ObjectPool, carrier);
    }

    protected void HideVisual()
    {
        visual.Get?.Release();
        visual = default;
    }

    /// <summary>A visual on the carrier that ends by itself.</summary>
    protected void ShowBriefly(BoosterVfx? look, float seconds = 0) => look?.Show(Applier.ObjectPool, Unit).EndAfter(seconds);

    /// <summary>What the carrier's resists leave of an amount or a time.</summary>
    protected double Resisted(string? effectTag, double value, ResistModifier modifier)
    {
        if (effectTag != null && Holder.Unit is { Alive: true } carrier)
            carrier.EffectsHolder.ProcessResist(effectTag, ref value, modifier);
        return value;
    }

    /// <summary>A weapon passes a filter that is empty or names one of its tags.</summary>
    protected static bool Admits(string[] filter, IReadOnlySet<string>? weaponTags)
    {
        foreach (var tag in filter)
            if (weaponTags?.Contains(tag) == true) return true;
        return filter.Length == 0;
    }

    /// <summary>One more, up to `most`; below 1 there is no limit.</summary>
    protected static int Stacked(int stacks, int most) => most < 1 || stacks < most ? stacks + 1 : most;

    /// <summary>Ends a subscription to a plain C# event when it is disposed.</summary>
    protected sealed class Undo(Action undo) : IDisposable
    {
        public void Dispose() => undo();
    }
}

public abstract class BoosterEffect<TData>(TData data, BoosterGrant grant) : BoosterEffect(data, grant) where TData : BoosterEffectData
{
    public TData EffectData { get; } = data;
}

public interface IStackable
{
    int StackCount { get; }
}

/// <summary>An effect that the hero's buff list leaves out while this lock is shut.</summary>
public interface IWithOwnLock
{
    Lock? Lock { get; }
}

public interface IWithTimer
{
    bool HasTime { get; }
    int TimeLeft { get; }
}
