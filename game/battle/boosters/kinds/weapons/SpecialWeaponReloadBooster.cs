/*
 * Reloads the hero's charged weapons at the moment Reactivate runs; the effect keeps no state of
 * its own, and two flags in the data pick the weapons.
 */
namespace Battle;

/// <summary>Charges for the hero's special weapon, the ultimate one, or both.</summary>
public sealed class SpecialWeaponReloadBoosterData : BoosterEffectData
{
    public int chargesCount { get; init; }
    /// <summary>Also beyond what the weapon holds by itself.</summary>
    public bool allowExtraCharges { get; init; }
    public bool reloadSpecial { get; init; }
    public bool reloadUltimate { get; init; }
    public Lock? @lock { get; init; }

    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new SpecialWeaponReloadBooster(this, grant);
}

public sealed class SpecialWeaponReloadBooster(SpecialWeaponReloadBoosterData data, BoosterGrant grant)
    : InstantBooster<SpecialWeaponReloadBoosterData>(data, grant)
{
    public override float NormalizedTime => 1;

    public override void Reactivate()
    {
        // While the lock is closed, this returns before any weapon is touched.
        if (!LocksResolver.IsUnlocked(EffectData.@lock)) return;
        var weapons = Scope.Get<SpecialWeapons>();
        // The flags are independent and the count is not split: with both set, a count of 2 asks
        // for 2 charges on each weapon. A slot without a weapon is skipped.
        if (EffectData.reloadSpecial) weapons.Get(WeaponType.Special)?.Reload(EffectData.chargesCount, EffectData.allowExtraCharges);
        if (EffectData.reloadUltimate) weapons.Get(WeaponType.Ultimate)?.Reload(EffectData.chargesCount, EffectData.allowExtraCharges);
    }
}
