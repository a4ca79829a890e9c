/*
 * Looks through the held effects to answer what a unit's boosters allow or change right now.
 * Queries built on HeldEffects walk each holder that HolderAt gives, so a subclass can let auras
 * or weapon slots count, and they skip dormant effects. Queries that loop over OwnEffects see this
 * holder alone and do not check for dormancy.
 */
namespace Battle;

// What others ask of the held effects.
partial class BoosterEffectsHolder
{
    /// <summary>How many holders count together, this one included. `HolderAt` gives null for one that is missing.</summary>
    internal virtual int HolderCount => 1;
    internal virtual BoosterEffectsHolder? HolderAt(int index) => this;

    /// <summary>Those whose lock is open.</summary>
    public HeldEffects<WeaponBooster> WeaponBoosters => new(this);
    public HeldEffects<CriticalBooster> CriticalBoosters => new(this);
    public HeldEffects<ParamModificatorBooster> ParamModificatorBoosters => new(this);

    /// <summary>
    /// Includes the data of dormant effects. The result is lazy: adding or removing an effect while
    /// it is being walked makes the list enumerator throw.
    /// </summary>
    public IEnumerable<T> BoostersDataOf<T>() =>
        Enumerable.Range(0, HolderCount).SelectMany(i => HolderAt(i)?.OwnEffects ?? []).Select(e => e.Data).OfType<T>();

    /// <summary>One more would change nothing.</summary>
    public bool HasMaxStacks(BoosterEffectData booster) => Find(booster) is { } held
        && (booster.Repeat == RepeatedAdd.BeginAgain
            || (booster.StackLimit > 0 && held is IStackable { StackCount: var stacks } && stacks >= booster.StackLimit));

    public bool TeleportEnabled => !OwnEffects.Exists(static e => e is NoTeleportBooster);

    public bool PierceEnabled(BaseWeaponCharacteristics? weapon)
    {
        foreach (var effect in OwnEffects)
            if (effect is PierceBooster pierce && pierce.Enabled(TagsOf(weapon))) return true;
        return false;
    }

    public bool DoubleCriticalEnabled(BaseWeaponCharacteristics? weapon)
    {
        foreach (var booster in new HeldEffects<DoubleCriticalBooster>(this))
            if (booster.Enabled(TagsOf(weapon))) return true;
        return false;
    }

    public bool HasBoosterWithTag(string? tag)
    {
        // Without this check a null tag would match a booster whose own tag is null.
        if (string.IsNullOrEmpty(tag)) return false;
        foreach (var effect in new HeldEffects<BoosterEffect>(this))
            if (effect.Data is IWithTagBooster tagged && tagged.EffectTag == tag) return true;
        return false;
    }

    public void ProcessResist(string? tag, ref double value, ResistModifier modifier)
    {
        if (string.IsNullOrEmpty(tag)) return;
        // Several resists with the same tag act in turn, each on the value that the one before it
        // left.
        foreach (var effect in OwnEffects)
            if (effect is ResistBooster resist && resist.ResistTag == tag) resist.Process(ref value, modifier);
    }
}
