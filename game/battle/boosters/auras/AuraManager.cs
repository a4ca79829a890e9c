namespace Battle;

/// <summary>
/// Knows who stands in which aura. What a unit has from auras lies in a holder of its own, and ends when the unit steps out.
/// </summary>
public sealed class AuraManager(Lazy<PlayerBoosterEffectsHolder> hero)
{
    readonly Dictionary<AuraBooster, HashSet<Unit>> auras = [];
    readonly Dictionary<Unit, BoosterEffectsHolder> holders = [];

    /// <summary>Called every frame with those who are inside now. Whoever is new among them gets the boosters.</summary>
    public void RegisterAura(AuraBooster auraBooster, ReadOnlySpan<Unit> units, BoosterEffectData[] auraBoosters)
    {
        if (!auras.TryGetValue(auraBooster, out var inside)) auras[auraBooster] = inside = [];
        foreach (var unit in units)
            if (unit.Alive && inside.Add(unit)) Enter(auraBooster, unit, auraBoosters);
        inside.Clear();
        foreach (var unit in units)
            if (unit.Alive) inside.Add(unit);
    }

    public void UnregisterAura(AuraBooster auraBooster) => auras.Remove(auraBooster);

    public bool ContainsInAura(AuraBooster auraBooster, Unit unit) =>
        auras.TryGetValue(auraBooster, out var inside) && inside.Contains(unit);

    public BoosterEffectsHolder? GetAuraBoosterEffectsHolder(Unit? unit) =>
        holders.Count > 0 && unit != null && holders.TryGetValue(unit, out var holder) ? holder : null;

    public void DisposeAuraBoosterEffectsHolder(Unit? unit)
    {
        if (unit == null || !holders.Remove(unit, out var holder)) return;
        foreach (var inside in auras.Values) inside.Remove(unit);       // so that it can enter again in its next life
        holder.Dispose();
    }

    void Enter(AuraBooster aura, Unit unit, BoosterEffectData[] boosters)
    {
        var whileInside = new ByContainsInAuraLock(this, aura, unit);
        foreach (var booster in boosters)
        {
            if (!unit.IsAlive && !booster.CanApplyOnDeadUnits) continue;
            if (!holders.TryGetValue(unit, out var holder)) holders[unit] = holder = new(unit, unit.Scope);
            holder.AddEffect(booster, hero.Value, runLock: whileInside);
        }
    }
}

/// <summary>
/// Open while the unit stands in the aura. It carries the run's AuraManager, because lock evaluators belong to the account and cannot reach
/// that.
/// </summary>
sealed class ByContainsInAuraLock(AuraManager manager, AuraBooster auraBooster, Unit unit) : ILock
{
    public bool IsOpen => manager.ContainsInAura(auraBooster, unit);
}

sealed class ByContainsInAuraLockEvaluator : LockEvaluator<ByContainsInAuraLock>
{
    protected override bool IsOpen(ByContainsInAuraLock condition) => condition.IsOpen;
}
