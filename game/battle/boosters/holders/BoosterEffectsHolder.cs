namespace Battle;

/// <summary>
/// The live boosters of one unit, and through them the modifier of its statistics. A holder without a unit takes only parameter modifiers,
/// since all other kinds act on a carrier.
/// </summary>
public partial class BoosterEffectsHolder(Unit? unit, Scope scope) : IParamsModifier, IDisposable
{
    readonly List<BoosterEffect> ticking = [];
    BoosterEffectsApplier? applier;
    SpentEffects? spent = unit == null ? null : scope.Get<SpentEffects>();

    /// <summary>In the order in which they were added.</summary>
    internal List<BoosterEffect> OwnEffects { get; } = [];

    public Unit? Unit { get; private set; } = unit;
    public Scope Scope { get; private set; } = scope;
    public virtual IEnumerable<BoosterEffect> Effects => OwnEffects;

    internal LocksResolver LocksResolver { get; } = scope.Get<LocksResolver>();
    internal BoosterEffectsApplier Applier => applier ??= Scope.Get<BoosterEffectsApplier>();

    /// <summary>Gives the effect that now stands for the booster, or null when it was refused.</summary>
    public BoosterEffect? AddEffect(BoosterEffectData? newEffect, IParamsModifier? casterHolder = null, int stackCount = 1,
        string? unitDamageTag = null, ILock? runLock = null)
    {
        if (newEffect == null)
        {
            Scope.Loop.Log.Error($"Try to add null effect for {Unit?.Name}");
            return null;
        }
        if (!newEffect.CanApplyTo(Unit) || (Unit == null && newEffect is not ParamModificatorBoosterData)) return null;
        if (newEffect.IsHeroOnly && this is not PlayerBoosterEffectsHolder)
            throw new ArgumentOutOfRangeException(newEffect.GetType().FullName, $"only the hero can carry {newEffect}");
        if (newEffect.TryJoin(this, stackCount, out var held)) return held;

        var grant = new BoosterGrant(this, casterHolder ?? EmptyParamsModifier.Instance, stackCount, unitDamageTag, runLock);
        var effect = spent?.Take(newEffect, grant) ?? newEffect.Create(grant);
        effect.IsHeld = true;
        OwnEffects.Add(effect);
        if (effect is ParamModificatorBooster modifier) ModifiersOf(modifier.ParameterType).Add(modifier);
        effect.Activate();
        OnAdd(effect);
        return effect;
    }

    /// <summary>The newest first. Effects may add and remove others meanwhile: what is added ticks from the next frame on.</summary>
    public virtual void Tick(float deltaTime)
    {
        if (OwnEffects.Count == 0) return;
        ticking.Clear();
        ticking.AddRange(OwnEffects);
        for (int i = ticking.Count; i-- > 0;)
            if (ticking[i] is { IsHeld: true } effect && !effect.Tick(deltaTime)) EndEffect(effect);
    }

    /// <summary>Removes the first effect made from this data, if there is one.</summary>
    public void Remove(BoosterEffectData data) { if (Find(data) is { } effect) EndEffect(effect); }

    public void Remove(BoosterEffect effect)
    {
        if (EndEffect(effect)) OnRemove(effect);
    }

    public void Clear() { while (OwnEffects.Count > 0) EndEffect(OwnEffects[0]); }

    public virtual void Dispose() => Clear();

    /// <summary>Moves a holder that outlives its scene to the unit of the next one.</summary>
    public virtual void ResetOwner(Unit unit, Scope scope)
    {
        Unit = unit;
        Scope = scope;
        applier = null;
        spent = scope.Get<SpentEffects>();
        foreach (var effect in OwnEffects.ToArray())
            if (!LocksResolver.IsUnlocked(effect.RunLock)) EndEffect(effect);        // or it would be announced, and copied by the drones
            else if (effect.IsHeld) effect.OnScopeChanged();
    }

    /// <summary>Announces all effects again, for the displays of a new scene.</summary>
    public void ResetVisualEffects() { foreach (var effect in OwnEffects.ToArray()) OnAdd(effect); }

    protected virtual void OnAdd(BoosterEffect effect) { }

    /// <summary>
    /// Called by Remove(BoosterEffect) alone: not when an effect runs out, is removed by its data or goes with all the others.
    /// </summary>
    protected virtual void OnRemove(BoosterEffect effect) { }

    internal BoosterEffect? Find(BoosterEffectData data)
    {
        foreach (var effect in OwnEffects)
            if (effect.Data == data) return effect;
        return null;
    }

    bool EndEffect(BoosterEffect effect)
    {
        if (!OwnEffects.Remove(effect)) return false;
        if (effect is ParamModificatorBooster modifier) ModifiersOf(modifier.ParameterType).Remove(modifier);
        effect.IsHeld = false;
        effect.Stop();
        spent?.Return(effect);
        return true;
    }
}
